/*
 * Describes the calls that change staff, their decks and their equipment. One change often shows
 * in several places: equipping and reinforcing answer with both equipments and staff_statuses, so
 * a caller has to take over each list and not just the thing it acted on. DeckGet sends nothing
 * and fetches the decks with both capacities. Places for cooks and sellers are unlocked by
 * separate calls.
 */
#pragma once
// Staff, decks and equipment.
#include "definition.h"

namespace Request {
// staff_id is optional in each request that has it, equipment_id in none. Equipping names both,
// while EquipmentUnequipWithCoin names the staff alone. The elements of deck_cooks and
// deck_sellers are optional, so a gap keeps its place: in {3, empty, 8} the 8 stays at index 2.
RECORD(StaffPromote, (std::optional<int>, staff_id))
RECORD(StaffJoin, (std::optional<int>, staff_id))
RECORD(StaffIncreaseLikeability, (std::optional<int>, staff_id), (List<Definition::Item>, likeability_items))
RECORD(DeckBuild, (int, deck_id), (std::string, deck_name), (List<std::optional<int>>, deck_cooks),
       (List<std::optional<int>>, deck_sellers))
RECORD(DeckUnlockCook, (int, condition_id))
RECORD(DeckUnlockSeller, (int, condition_id))
RECORD(EquipmentEquip, (int, equipment_id), (std::optional<int>, staff_id))
RECORD(EquipmentUnequipWithCoin, (std::optional<int>, staff_id))
RECORD(EquipmentSell, (int, equipment_id))
RECORD(EquipmentSellEach, (List<int>, equipment_ids))
RECORD(EquipmentLike, (int, equipment_id))
RECORD(EquipmentUnlike, (int, equipment_id))
RECORD(EquipmentReinforce, (int, equipment_id), (std::optional<int>, glue_item_id), (int, client_bp),
       (List<int>, material_equipment_ids))
RECORD(EquipmentReinforceForPromoted, (int, equipment_id), (int, orb_count), (int, client_bp))

EMPTY_RECORD(DeckGet)
} // namespace Request

namespace Response {
// succeeded is a member of an ordinary answer: items, equipments and staff_statuses come with it,
// whether it is true or false. DeckUnlockCook and DeckUnlockSeller have the same members, so only
// the call tells whose current_capacity and unlocked_condition_ids they are; DeckGet keeps the two
// apart by name. The list of StaffStatus is staff_statuses here but staffs in other headers.
RECORD(StaffPromote, (std::optional<Definition::Items>, items), (List<Definition::StaffStatus>, staff_statuses),
       (List<Definition::Equipment>, equipments), (List<Definition::ReceivedOrGiftedReward>, received_rewards),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(StaffJoin, (std::optional<Definition::Items>, items), (List<Definition::StaffStatus>, staff_statuses),
       (List<Definition::UpdatedChallenge>, updated_challenges), (List<int>, unlocked_condition_ids))
RECORD(StaffIncreaseLikeability, (int, likeability), (std::optional<Definition::Items>, items),
       (List<Definition::LikeabilityReward>, received_rewards),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(DeckGet, (int, cook_capacity), (int, seller_capacity), (List<Definition::Deck>, decks),
       (List<int>, cook_unlocked_condition_ids), (List<int>, seller_unlocked_condition_ids))
RECORD(DeckBuild, (int, deck_id), (std::string, deck_name), (List<std::optional<int>>, deck_cooks),
       (List<std::optional<int>>, deck_sellers))
RECORD(DeckUnlockCook, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::Deck>, decks), (List<int>, unlocked_condition_ids),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(DeckUnlockSeller, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::Deck>, decks), (List<int>, unlocked_condition_ids),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(EquipmentEquip, (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staff_statuses),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(EquipmentUnequipWithCoin, (std::optional<Definition::Items>, items), (List<Definition::Equipment>, equipments),
       (List<Definition::StaffStatus>, staff_statuses))
RECORD(EquipmentSell, (std::optional<Definition::Items>, items), (List<Definition::Equipment>, equipments))
RECORD(EquipmentSellEach, (std::optional<Definition::Items>, items), (List<Definition::Equipment>, equipments))
RECORD(EquipmentLike, (List<Definition::Equipment>, equipments))
RECORD(EquipmentUnlike, (List<Definition::Equipment>, equipments))
RECORD(EquipmentReinforce, (bool, succeeded), (std::optional<Definition::Items>, items),
       (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staff_statuses))
RECORD(EquipmentReinforceForPromoted, (bool, succeeded), (std::optional<Definition::Items>, items),
       (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staff_statuses))
} // namespace Response
