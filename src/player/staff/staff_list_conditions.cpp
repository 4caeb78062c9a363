/*
 * Collects where staff members are already placed, so that a selection list can tell who is taken
 * and by what. Each factory function builds the rules for one kind of list: it names the staff of
 * the deck being edited, adds those busy elsewhere from the player's data, and then allows some of
 * the busy groups to be chosen after all. The deck being edited has to come first, because the
 * lists of explorers, area explorers and franchises leave out whoever is in it at that moment.
 */
#include "staff_list_conditions.h"
#include "base/find.h"
#include "player/user_manager.h"

static void append(std::vector<int>& list, const std::vector<int>& ids) {
    list.insert(list.end(), ids.begin(), ids.end());
}

// Adds to the list, as the other setters here do; a second call does not replace the first.
void StaffListConditions::SetConditions(const std::vector<int>& staffsInDeck) { append(StaffsInDeck, staffsInDeck); }
void StaffListConditions::AddStaffsInRestaurantDeck(const std::vector<int>& staffs) {
    append(StaffsInRestaurantDeck, staffs);
}
void StaffListConditions::SetInBreakRoom(const std::vector<int>& staffs) { append(StaffsInBreakRoom, staffs); }

// Keeps a staff member of the edited deck from also counting as busy elsewhere. With 4 in the
// deck, the ids 4 and 7 add only 7. Ids placed later are not taken out again, so SetConditions
// must run before.
static void appendOthers(std::vector<int>& list, const std::vector<int>& ids, const std::vector<int>& placed) {
    std::ranges::copy_if(ids, std::back_inserter(list), [&](int id) { return !contains(placed, id); });
}
void StaffListConditions::AddStaffsInExploreDeck(const std::vector<int>& staffs) {
    appendOthers(StaffsInExploreDeck, staffs, StaffsInDeck);
}
void StaffListConditions::AddStaffInAreaExplore(const std::vector<int>& staffs) {
    appendOthers(StaffsInAreaExplore, staffs, StaffsInDeck);
}
void StaffListConditions::AddStaffInFranchise(const std::vector<int>& staffs) {
    appendOthers(StaffsInFranchise, staffs, StaffsInDeck);
}
// There is room for one restriction; a later call replaces it.
void StaffListConditions::AddRestrict(StaffRestrictType type, int value) {
    RestrictType = type;
    RestrictValue = value;
}

bool StaffListConditions::IsPlacedInDeck(int staffId) const { return contains(StaffsInDeck, staffId); }
bool StaffListConditions::IsInRestaurantDeck(int staffId) const { return contains(StaffsInRestaurantDeck, staffId); }
bool StaffListConditions::IsInExploreDeck(int staffId) const { return contains(StaffsInExploreDeck, staffId); }
bool StaffListConditions::IsInBreakRoom(int staffId) const { return contains(StaffsInBreakRoom, staffId); }
bool StaffListConditions::IsInAreaExplore(int staffId) const { return contains(StaffsInAreaExplore, staffId); }
bool StaffListConditions::IsInFranchise(int staffId) const { return contains(StaffsInFranchise, staffId); }
// Looks only at the lists that were filled, so the answer depends on which factory function made
// the rules. The permissions to select do not matter here.
bool StaffListConditions::IsInAnyDeck(int staffId) const {
    return IsPlacedInDeck(staffId) || IsInRestaurantDeck(staffId) || IsInExploreDeck(staffId) ||
           IsInBreakRoom(staffId) || IsInAreaExplore(staffId) || IsInFranchise(staffId);
}

namespace StaffListConditionsFactory {
static UserManager& user() { return UserManager::Instance(); }

// These ids are added without a look at the edited deck, so one staff member can be in both lists.
// Empty places come along as 0.
static void addRestaurant(StaffListConditions& rules) {
    rules.AddStaffsInRestaurantDeck(user().StaffRoom.GetDeck().SellerStaffs);
    rules.AddStaffsInRestaurantDeck(user().StaffRoom.GetDeck().CookStaffs);
}
static void addTravellers(StaffListConditions& rules) {
    rules.AddStaffsInExploreDeck(user().StaffRoom.ExploringStaffs());
    rules.AddStaffInAreaExplore(user().LargeArea.AreaExploreStaffs());
}
static void addFranchises(StaffListConditions& rules) {
    rules.AddStaffInFranchise(user().LargeArea.FranchiseStaffs());
}
static void addResting(StaffListConditions& rules) { rules.SetInBreakRoom(user().BreakRoom.GetRestingStaffList()); }

// Those in franchises or in the break room are marked and yet may be chosen. Explorers are not
// marked in these rules.
StaffListConditions CreateForStaffDeck(StaffJobType jobType, const std::vector<int>& staffs) {
    StaffListConditions rules;
    rules.TargetType =
        jobType == StaffJobType::Cook ? StaffSelectDeckType::CookDeck : StaffSelectDeckType::SellerDeck;
    rules.SetConditions(staffs);
    addFranchises(rules);
    addResting(rules);
    rules.SetEnableSelectInFranchise();
    rules.SetEnableSelectInBreakRoom();
    return rules;
}

// No deck is being edited, so none of the travellers is left out of the lists.
StaffListConditions CreateForEquipmentList() {
    StaffListConditions rules;
    rules.TargetType = StaffSelectDeckType::Equipment;
    addTravellers(rules);
    rules.SetEnableSelectInBreakRoom();
    return rules;
}

StaffListConditions CreateForLargeArea(int staffId, StaffRestrictType restrictType, int requiredAbility) {
    StaffListConditions rules;
    rules.TargetType = StaffSelectDeckType::AreaExplore;
    // The one staff member now in the place is the whole deck here, and must be set before the
    // travellers, who may include the same id.
    rules.SetConditions({staffId});
    rules.AddRestrict(restrictType, requiredAbility);
    addTravellers(rules);
    addFranchises(rules);
    addResting(rules);
    rules.SetEnableSelectInBreakRoom();
    return rules;
}

// The other deck is handed in by the caller instead of being read from the staff room. The resting
// are marked, but unlike for a large area no permission to choose them is given.
StaffListConditions CreateForExplore(const std::vector<int>& staffs, const std::vector<int>& otherDeck,
                                     int explorablePointId, int requiredHp) {
    StaffListConditions rules;
    rules.TargetType = StaffSelectDeckType::ExploreDeck;
    rules.SetConditions(staffs);
    addResting(rules);
    rules.AddRestrict(StaffRestrictType::InsufficientHp, requiredHp);
    rules.AddStaffsInExploreDeck(otherDeck);
    rules.AddStaffInAreaExplore(user().LargeArea.AreaExploreStaffs());
    addFranchises(rules);
    rules.ExplorablePointId = explorablePointId;
    return rules;
}

// Fills the lists of the restaurant, travellers, franchises and resting, and permits none of them.
// TargetType keeps its default, and with no edited deck nobody is left out.
StaffListConditions CreateForBreakRoom() {
    StaffListConditions rules;
    addRestaurant(rules);
    addTravellers(rules);
    addFranchises(rules);
    addResting(rules);
    return rules;
}

StaffListConditions CreateForFranchise(int tempStaff) {
    StaffListConditions rules;
    rules.TargetType = StaffSelectDeckType::Franchise;
    // Set first, so that the staff member chosen for now is not listed as busy in a franchise or
    // on a journey.
    rules.SetConditions({tempStaff});
    addRestaurant(rules);
    addTravellers(rules);
    addFranchises(rules);
    addResting(rules);
    rules.SetEnableSelectInBreakRoom();
    rules.SetEnableSelectInRestaurantDeck();
    return rules;
}
} // namespace StaffListConditionsFactory
