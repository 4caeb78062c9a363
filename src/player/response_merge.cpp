// What many answers carry, merged in one place.
#include "api/schema/definition.h"
#include "base/find.h"
#include "base/log.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "user_manager.h"

void UserManager::UpdateResponseItems(const std::optional<Definition::Items>& items) {
    if (!items) return;
    // Currency from purchases is optional on its own; when absent, its amounts stay while the
    // coins are still set.
    if (items->vc) Currency.Set(items->vc->paid_amount, items->vc->free_amount);
    Currency.SetCoin(items->coin);
    // Has to be counted before the stock update, as the report at the end compares the numbers
    // before and after.
    const int discovered = FoodInventory.DiscoveredFoodCount();
    FoodInventory.UpdateFoodStock(items->foods, {});
    ItemInventory.SetItemResponse(*items);
    DecorationInventory.UpdateUnlockedDecorations(items->decorations);
    outside.discoveredFoods(discovered, FoodInventory.DiscoveredFoodCount());
}

static StaffData staffOf(const Definition::StaffStatus& status) {
    // Dereferences the optional id, so callers must check it first, as UpdateResponseStaffs does.
    StaffData staff{.StaffId = *status.id,
                    .Rarity = status.level,
                    .Health = status.hp,
                    .MaxHealth = status.max_hp,
                    .EquipmentId = status.eq.value_or(0),
                    .Spirit = status.spirit,
                    .JoinedAt = status.joined_at};
    // Parameters are looked up by staff and rarity together; without a row the abilities keep
    // their defaults.
    if (auto* row = DataManager::GetStaffParametersMaster(staff.StaffId, staff.Rarity))
        staff.Abilities = StaffAbilities::of(*row);
    return staff;
}

void UserManager::UpdateResponseStaffs(const List<Definition::StaffStatus>& staffs) {
    // The room is rebuilt from the answer, so staff missing from the list are gone afterwards. The
    // list must therefore be complete, not just the changes.
    StaffRoom.Clear();
    for (auto& status : staffs)
        if (status.id) StaffRoom.AddNewStaff(staffOf(status));

    for (int resting : BreakRoom.GetRestingStaffList()) {
        auto rests = [&](auto& status) {
            // An entry without an id compares unequal to any number, so no extra check is needed.
            return status.id == resting && StaffShiftType(status.shift) == StaffShiftType::BreakRoom;
        };
        // Someone stays in the break room only if the answer lists them with that shift.
        if (std::ranges::none_of(staffs, rests)) BreakRoom.RemoveStaff(resting);
    }
    // Comes after the refill, so that the badge is given the new staff and not the cleared room.
    Badge.UpdateStaffSpirit(StaffRoom);
    LargeArea.UpdateAreaStaffStatus(staffs);
}

void UserManager::UpdateEquipmentList(const List<Definition::Equipment>& equipments) {
    EquipmentInventory.UpdateEquipmentListByResponse(equipments);
    std::vector<int> ids;
    for (auto& equipment : equipments) ids.push_back(equipment.id);
    auto& save = User.EquipmentDataSave;
    // Total of both lists before the merge. If it is the same afterwards, for example 13 and 13,
    // the save is skipped.
    const size_t known = save.NewEquipments.size() + save.KnownItems.size();
    save.AddNewEquipmentIds(ids);
    for (int item : EquipmentInventory.DiscoveredEquipmentItemIdList) addOnce(save.KnownItems, item);
    if (save.NewEquipments.size() + save.KnownItems.size() != known) User.Save();
}

void UserManager::UpdateGiftedEquipment(bool gifted) {
    EquipmentInventory.IsLastGifted = gifted;
    if (gifted) Badge.UpdateTrayCount(Badge.TrayCount() + 1);
}

void UserManager::UpdateAssistantStaff(int costumeItemId) {
    constexpr int firstStaff = 1;
    auto costumeOf = [](int itemId) {
        return findBy(DataManager::Master.StaffCostumes, &StaffCostumesMaster::item_id, itemId);
    };
    // Zero means no costume was chosen. That case, and a costume id without a row, falls back to
    // the first staff member in the costume named by their own row.
    auto* costume = costumeItemId == 0 ? nullptr : costumeOf(costumeItemId);
    auto* staff = DataManager::GetStaffsMaster(costume ? costume->staff_id : firstStaff);
    if (!costume && staff) costume = costumeOf(staff->staff_costume_item_id);
    // Returns before the restaurant is changed, so the present assistant stays.
    if (!staff || !costume) return logWarningOnce("no rows for the assistant in costume ", costumeItemId);
    Restaurant.UpdateAssistantStaff(staff->id, staff->asset_id, staff->default_standing, costume->item_id,
                                    costume->asset_id);
}

// Who enters one kind of place leaves the others.
void UserManager::UpdateStaffDeckStatus(StaffSelectDeckType deckType) {
    // The place named by deckType wins and must already hold its new members, because the lists
    // are read from it. If staff 7 has just entered the break room, that case takes 7 out of the
    // franchise and the deck. Lists left empty remove nobody.
    std::vector<int> leaveBreakRoom, leaveFranchise, leaveDeck;
    switch (deckType) {
    case StaffSelectDeckType::CookDeck:
    case StaffSelectDeckType::SellerDeck:
        // Cooks and sellers are handled together, whichever of the two decks changed.
        leaveBreakRoom = StaffRoom.GetDeck().SellerStaffs;
        leaveBreakRoom.insert(leaveBreakRoom.end(), StaffRoom.GetDeck().CookStaffs.begin(),
                              StaffRoom.GetDeck().CookStaffs.end());
        leaveFranchise = leaveBreakRoom;
        break;
    case StaffSelectDeckType::ExploreDeck: leaveBreakRoom = StaffRoom.ExploringStaffs(); break;
    case StaffSelectDeckType::BreakRoom: leaveFranchise = leaveDeck = BreakRoom.GetRestingStaffList(); break;
    case StaffSelectDeckType::AreaExplore: leaveBreakRoom = LargeArea.AreaExploreStaffs(); break;
    case StaffSelectDeckType::Franchise: leaveBreakRoom = leaveDeck = LargeArea.FranchiseStaffs(); break;
    default: return;
    }
    // Ids of zero or below are skipped in all three loops.
    for (int id : leaveBreakRoom)
        if (id > 0) BreakRoom.RemoveStaff(id);
    for (int id : leaveFranchise)
        if (id > 0) LargeArea.ResetFranchiseStaff(id);
    for (int id : leaveDeck)
        if (id > 0) StaffRoom.GetDeck().RemoveFromDeck(id);
}

void UserManager::UpdateChallengeNotifications(const std::vector<Definition::UpdatedChallenge>& updatedChallenges) {
    std::vector<int> achieved;
    for (auto& challenge : updatedChallenges)
        if (challenge.achieved) addOnce(achieved, int(challenge.id));
    outside.achievedBanners(achieved);
    // The badge receives the full list, including challenges not yet achieved.
    Badge.AddUpdatedChallenges(updatedChallenges);
}
