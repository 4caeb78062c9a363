/*
 * Lets staff join and rise in rarity for spirit, deepens bonds with gifts, and sets up the deck. A
 * member's level doubles as the rarity and as the mark of having joined: 0 means that only spirit
 * is held. Bond values are kept by character, so a gift to one member reaches the others who share
 * it. The deck rules check both sides before they store anything, and then free the chosen members
 * from their other places.
 */
#include "data/tables/bonds.h"
#include "data/tables/equipments.h"
#include "data/tables/staffs.h"
#include "player/staff/unlocked_slot.h"
#include "rules.h"

RULE(StaffJoin) {
    const int id = request.staff_id.value_or(0);
    auto* row = DataManager::GetStaffsMaster(id);
    auto* staff = staffOf(player, id);
    // Someone of whom the player holds neither the member nor any spirit has no entry, and is
    // refused just like an unknown id.
    if (!row || !staff) return ApiErrorCode::StaffNotFound;
    if (staff->level > 0) return ApiErrorCode::StaffAlreadyJoined;
    // The price of joining follows the rarity the member starts with, not the level, which is
    // still 0 here.
    auto* rarity = DataManager::GetRaritiesMaster(row->initial_rarity);
    if (!rarity || staff->spirit < rarity->required_joined_spirit) return ApiErrorCode::SpiritNotEnough;
    staff->spirit -= rarity->required_joined_spirit;
    joinStaff(player, id);
    return Answer{};
}

RULE(StaffPromote) {
    const int id = request.staff_id.value_or(0);
    auto* staff = staffOf(player, id);
    if (!staff || staff->level <= 0) return ApiErrorCode::StaffNotJoined;
    // The next rarity has to exist both in general and for this member. Someone at level 4 without
    // parameters for 5 has reached the top, even if others can go on.
    auto* next = DataManager::GetRaritiesMaster(staff->level + 1);
    if (!next || !DataManager::GetStaffParametersMaster(id, next->id))
        return ApiErrorCode::SpiritLevelAlreadyUpperLimit;
    if (staff->spirit < next->required_promoted_spirit) return ApiErrorCode::SpiritNotEnough;
    staff->spirit -= next->required_promoted_spirit;
    staff->level = next->id;
    // Has to come after the new level is set, since the limit depends on the rarity.
    updateHealthLimit(player, id);
    count(player, ChallengeType::PromteStaff, 1);

    Answer answer{};
    for (auto& row : DataManager::Master.PromotedStaffRewards) {
        if (row.staff_id != id || row.promoted_level != next->id) continue;
        auto* equipment = row.equipment_id > 0 ? DataManager::GetEquipmentsMaster(row.equipment_id) : nullptr;
        // Equipment is given as one piece, the default count of Gain, with the skill of the row.
        // Without an equipment row the plain item and its count are used.
        const Gain gain = equipment ? Gain{.item = equipment->item_id, .skill = row.skill_id}
                                    : Gain{.item = row.reward_item_id, .count = row.reward_item_count};
        // True means that the reward went into the gift box for want of room; the answer passes
        // this on for each reward.
        const bool gifted = give(player, gain, OriginType::StaffPromote);
        answer.received_rewards.push_back(told<Definition::ReceivedOrGiftedReward>(gain, OriginType::StaffPromote));
        answer.received_rewards.back().gifted = gifted;
    }
    return answer;
}

// Bonds belong to the character: several staff members may share one.

List<Definition::LikeabilityReward> giveBondRewards(Player& player, const LikeabilitiesMaster& level) {
    List<Definition::LikeabilityReward> given{};
    // Ids and counts are parallel columns, and only complete pairs are given: three ids with two
    // counts make two rewards.
    for (size_t i = 0; i < std::min(level.reward_item_ids.size(), level.reward_item_counts.size()); ++i) {
        const Gain gain{.item = level.reward_item_ids[i], .count = level.reward_item_counts[i]};
        give(player, gain, OriginType::StaffLikeability);
        given.push_back(told<Definition::LikeabilityReward>(gain, OriginType::StaffLikeability));
        given.back().likeability_id = level.id;
    }
    return given;
}

List<Definition::LikeabilityReward> deepenBond(Player& player, int staffId, int gain) {
    // The staff id must be in the tables, as the row is used without a check;
    // StaffIncreaseLikeability looks it up first.
    const int character = DataManager::GetStaffsMaster(staffId)->character_id;
    int& value = likeability(player, character);
    // Both values are kept as copies, because the levels passed are those between the old and the
    // new one. From 90 to 120, levels at 100 and 120 are rewarded, but one at 90 is not, having
    // been reached before.
    const int before = value, after = value = toInt(int64_t(value) + gain);
    List<Definition::LikeabilityReward> given{};
    for (auto& level : DataManager::Master.Likeabilities)
        if (level.character_id == character && level.required_value > before && level.required_value <= after) {
            const auto rewards = giveBondRewards(player, level);
            given.insert(given.end(), rewards.begin(), rewards.end());
            if (rewards.empty())
                given.push_back({.likeability_id = level.id}); // health, words or a story are news, too
        }
    // The bond is shared, so the health limit may change for each joined member of this character,
    // not just for the one who got the gift.
    for (auto& staff : DataManager::Master.Staffs)
        if (staff.character_id == character && joinedStaff(player, staff.id)) updateHealthLimit(player, staff.id);
    count(player, ChallengeType::GetLikeValue, gain, staffId);
    return given;
}

RULE(StaffIncreaseLikeability) {
    const int id = request.staff_id.value_or(0);
    auto* row = DataManager::GetStaffsMaster(id);
    if (!row || !joinedStaff(player, id)) return ApiErrorCode::StaffNotJoined;
    // The gifts are added up first and the bond deepened once, so one request may pass several
    // levels and brings the rewards of them all.
    int64_t gain = 0;
    for (auto& item : request.likeability_items) {
        const int itemId = item.item_id.value_or(0);
        auto* gift = findBy(DataManager::Master.LikeabilityItems, &LikeabilityItemsMaster::item_id, itemId);
        if (!gift || item.count <= 0) return ApiErrorCode::ItemIdInvalid;
        if (!take(player, itemId, item.count)) return ApiErrorCode::ItemNotEnough;
        gain += int64_t(gift->value) * item.count;
        count(player, ChallengeType::UseLikeItemCount, item.count, itemId);
    }
    // Done before the answer is built, so that the likeability read there is already the new one.
    auto rewards = deepenBond(player, id, toInt(gain));
    return Answer{.likeability = likeability(player, row->character_id), .received_rewards = std::move(rewards)};
}

// The deck of the restaurant: four places for cooks and four for sellers, empty ones included.

RULE(DeckGet) {
    auto& d = player.deck;
    return Answer{.cook_capacity = d.cook_capacity,
                  .seller_capacity = d.seller_capacity,
                  .decks = {d.deck},
                  .cook_unlocked_condition_ids = d.cook_unlocked,
                  .seller_unlocked_condition_ids = d.seller_unlocked};
}

static Refusal checkSide(const Player& player, const List<std::optional<int>>& side, int capacity, StaffJobType job) {
    for (size_t i = 0; i < side.size(); ++i) {
        // Blank places are passed over before the capacity is checked: with a capacity of 2, a
        // side of two members and two blanks is fine, while a member in the third place is
        // refused.
        if (!side[i]) continue;
        if (int(i) >= capacity)
            return job == StaffJobType::Cook ? ApiErrorCode::DeckCookLengthInvalid
                                             : ApiErrorCode::DeckSellerLengthInvalid;
        if (!joinedStaff(player, *side[i])) return ApiErrorCode::DeckStaffNotJoined;
        if (DataManager::GetStaffsMaster(*side[i])->job_type != int(job)) return ApiErrorCode::StaffJobInvalid;
        // Looking within one side is enough: the job check above keeps a member from standing on
        // both.
        if (std::ranges::count(side, side[i]) > 1) return ApiErrorCode::StaffDuplicated;
    }
    return {};
}

RULE(DeckBuild) {
    auto& state = player.deck;
    if (request.deck_id != state.deck.id) return ApiErrorCode::DeckIdInvalid;
    if (auto refused = checkSide(player, request.deck_cooks, state.cook_capacity, StaffJobType::Cook))
        return *refused;
    if (auto refused = checkSide(player, request.deck_sellers, state.seller_capacity, StaffJobType::Seller))
        return *refused;
    state.deck = {.id = request.deck_id,
                  .name = request.deck_name,
                  .cooks = request.deck_cooks,
                  .sellers = request.deck_sellers};
    for (auto* side : {&state.deck.cooks, &state.deck.sellers}) {
        // A request may send fewer places than the deck has; the rest are filled up with blanks.
        side->resize(UnlockedSlot::SlotCount);
        for (auto& id : *side)
            if (id) {
                leaveBreakroom(player, *id);
                leaveFranchises(player, *id);
            }
    }
    return Answer{.deck_id = state.deck.id,
                  .deck_name = state.deck.name,
                  .deck_cooks = state.deck.cooks,
                  .deck_sellers = state.deck.sellers};
}

template <class Answer> static Outcome<Answer> unlockDeck(Player& player, UnlockedConditionType type, int conditionId,
                                                          int& capacity, List<int>& unlocked) {
    // The capacity and the list are references into the player's deck, so the answer below reads
    // them as they are after the unlocking.
    if (auto refused = unlockPlace(player, type, conditionId, capacity, unlocked, UnlockedSlot::SlotCount))
        return *refused;
    return Answer{.current_capacity = capacity, .decks = {player.deck.deck}, .unlocked_condition_ids = unlocked};
}

RULE(DeckUnlockCook) {
    return unlockDeck<Answer>(player, UnlockedConditionType::Cook, request.condition_id, player.deck.cook_capacity,
                              player.deck.cook_unlocked);
}

RULE(DeckUnlockSeller) {
    return unlockDeck<Answer>(player, UnlockedConditionType::Seller, request.condition_id,
                              player.deck.seller_capacity, player.deck.seller_unlocked);
}
