/*
 * Looks up and changes the player's staff rows, their bonds and the places they stand in. A row
 * may exist at level 0, holding nothing but spirit; from level 1 its member counts as joined.
 * Joining sets the level first, since the health limit is worked out from level and bond together.
 * Where somebody stands is derived by shiftOf from parties, trips, beds, deck and franchises, and
 * the leave functions empty such places directly.
 */
#include "members.h"
#include "base/find.h"
#include "calendar.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/staffs.h"
#include "holdings.h"
#include "player/staff/likeability_helper.h"

Definition::StaffStatus* staffOf(Player& player, int staffId) {
    return findBy(player.staffs, &Definition::StaffStatus::id, staffId);
}

const Definition::StaffStatus* joinedStaff(const Player& player, int staffId) {
    auto* staff = findBy(player.staffs, &Definition::StaffStatus::id, staffId);
    return staff && staff->level > 0 ? staff : nullptr;
}

Definition::StaffStatus& spiritOf(Player& player, int staffId) {
    return findOrAdd(player.staffs, &Definition::StaffStatus::id, staffId);
}

void joinStaff(Player& player, int staffId) {
    auto* row = DataManager::GetStaffsMaster(staffId);
    // Calling this for somebody already joined changes nothing, so level and health are not reset.
    if (!row || joinedStaff(player, staffId)) return;
    spiritOf(player, staffId).level = row->initial_rarity;
    welcomeStaff(player, staffId);
}

// The amount follows the rarity the member starts with, not the level reached since; without a
// rarity row it is 0.
int giveSpiritOfTwin(Player& player, const StaffsMaster& staff) {
    auto* rarity = DataManager::GetRaritiesMaster(staff.initial_rarity);
    const int spirit = rarity ? rarity->gacha_duplicated_spirit : 0;
    spiritOf(player, staff.id).spirit += spirit;
    return spirit;
}

// The row must exist before this is called, as its pointer is used unchecked; joinStaff adds it
// first.
void welcomeStaff(Player& player, int staffId) {
    auto& staff = *staffOf(player, staffId);
    staff.joined_at = now();
    // The limit has to be current before hp is filled up to it.
    updateHealthLimit(player, staffId);
    staff.hp = staff.max_hp;
    auto* row = DataManager::GetStaffsMaster(staffId);
    if (row && row->staff_costume_item_id > 0 && owned(player, row->staff_costume_item_id) == 0)
        give(player, {.item = row->staff_costume_item_id}, OriginType::StaffJoin);
}

int& likeability(Player& player, int characterId) {
    return findOrAdd(player.likeabilities, &Definition::LikeabilityStatus::character_id, characterId).likeability;
}

int bondLevel(const Player& player, int characterId) {
    auto* bond = findBy(player.likeabilities, &Definition::LikeabilityStatus::character_id, characterId);
    return LikeabilityHelper::CalcLikeability(characterId, bond ? bond->likeability : 0).Level;
}

void updateHealthLimit(Player& player, int staffId) {
    auto* staff = staffOf(player, staffId);
    auto* row = DataManager::GetStaffsMaster(staffId);
    if (!staff || !row) return;
    auto* parameters = DataManager::GetStaffParametersMaster(staffId, staff->level);
    const int most =
        (parameters ? parameters->max_hp : 0) + LikeabilityHelper::HealthOf(bondLevel(player, row->character_id));
    // With hp 40 and the limit going from 100 to 120, hp becomes 60. If the limit falls from 120
    // to 100, hp 110 is cut to 100. The old max_hp is needed here, so it is overwritten
    // afterwards.
    staff->hp = std::min(staff->hp + std::max(0, most - staff->max_hp), most); // what is new is healthy
    staff->max_hp = most;
}

// The first match wins. Ask with a real id: 0 marks an empty bed or franchise and would be found
// there.
StaffShiftType shiftOf(const Player& player, int staffId) {
    for (auto& party : player.exploration.parties)
        if (contains(party.staffs, staffId)) return StaffShiftType::Explorer;
    if (findBy(player.map.trips, &AreaTrip::staff, staffId)) return StaffShiftType::AreaExplore;
    if (contains(player.breakroom.beds, staffId)) return StaffShiftType::BreakRoom;
    if (contains(player.deck.deck.cooks, std::optional(staffId))) return StaffShiftType::Cook;
    if (contains(player.deck.deck.sellers, std::optional(staffId))) return StaffShiftType::Seller;
    if (findBy(player.map.franchises, &Franchise::staff, staffId)) return StaffShiftType::Franchise;
    return StaffShiftType::None;
}

bool isOnTheWay(const Player& player, int staffId) {
    const auto shift = shiftOf(player, staffId);
    return shift == StaffShiftType::Explorer || shift == StaffShiftType::AreaExplore;
}

// The bed stays in the list as 0, so the number of beds does not shrink.
void leaveBreakroom(Player& player, int staffId) { std::ranges::replace(player.breakroom.beds, staffId, 0); }
void leaveFranchises(Player& player, int staffId) {
    for (auto& franchise : player.map.franchises)
        if (franchise.staff == staffId) franchise.staff = 0;
}
void leaveDeck(Player& player, int staffId) {
    for (auto* side : {&player.deck.deck.cooks, &player.deck.deck.sellers})
        for (auto& place : *side)
            if (place == staffId) place.reset();
}

// Works on a copy: shift and eq are filled in for the answer while the player's own rows stay as
// they are.
List<Definition::StaffStatus> staffsOf(const Player& player) {
    List<Definition::StaffStatus> staffs = player.staffs;
    for (auto& staff : staffs) {
        staff.shift = int(shiftOf(player, *staff.id));
        auto* worn = findBy(player.equipments, &Definition::Equipment::staff_id, staff.id);
        staff.eq = worn ? std::optional(worn->id) : std::nullopt;
    }
    return staffs;
}

Refusal unlockPlace(Player& player, UnlockedConditionType type, int conditionId, int& capacity, List<int>& unlocked,
                    int most) {
    struct Codes {
        ApiErrorCode missing, already, full;
    };
    using enum ApiErrorCode;
    const Codes codes =
        type == UnlockedConditionType::Explore
            ? Codes{ExplorationConditionNotFound, ExplorationAlreadyUnlocked, ExplorableCountUpperLimit}
        : type == UnlockedConditionType::BreakRoom
            ? Codes{BreakroomConditionNotFound, BreakroomAlreadyUnlocked, BreakroomCapacityUpperLimit}
        : type == UnlockedConditionType::Shelf
            ? Codes{ShelfConditionNotFound, ShelfAlreadyUnlocked, ShelfCapacityUpperLimit}
            : Codes{DeckConditionNotFound, DeckAlreadyUnlocked, DeckAlreadyUnlocked};
    auto* condition = DataManager::GetUnlockedConditionsMaster(conditionId);
    // A condition of another type is refused as missing, so it cannot open a place of this kind.
    if (!condition || condition->condition_type != int(type)) return codes.missing;
    if (contains(unlocked, conditionId)) return codes.already;
    if (capacity >= most) return codes.full;
    // Payment is the last check because it is the one that changes the player.
    if (!take(player, condition->required_item_id, condition->required_item_count)) return ItemNotEnough;
    unlocked.push_back(conditionId);
    ++capacity;
    return {};
}
