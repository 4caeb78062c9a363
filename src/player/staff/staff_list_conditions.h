#pragma once
#include "data/enums.h"
#include <vector>

// The rules of a list that puts a staff member somewhere: who is there already, where all others are, and which of
// these assignments may be broken.
struct StaffListConditions {
    StaffSelectDeckType TargetType = StaffSelectDeckType::None;
    StaffRestrictType RestrictType = StaffRestrictType::None;
    int RestrictValue = 0;
    std::vector<int> StaffsInDeck; // of the deck being edited
    std::vector<int> StaffsInRestaurantDeck, StaffsInExploreDeck, StaffsInBreakRoom;
    std::vector<int> StaffsInAreaExplore, StaffsInFranchise;
    bool EnableSelectInRestaurantDeck = false;
    bool EnableSelectInFranchise = false;
    bool EnableSelectInBreakRoom = false;
    int ExplorablePointId = 0; // whose conditions decide which skills are active

    void SetConditions(const std::vector<int>& staffsInDeck);
    void AddStaffsInRestaurantDeck(const std::vector<int>& staffs);
    void SetInBreakRoom(const std::vector<int>& staffs);
    // These leave out who is in the edited deck, so that one is set first.
    void AddStaffsInExploreDeck(const std::vector<int>& staffs);
    void AddStaffInAreaExplore(const std::vector<int>& staffs);
    void AddStaffInFranchise(const std::vector<int>& staffs);
    void AddRestrict(StaffRestrictType type, int value);
    void SetEnableSelectInBreakRoom() { EnableSelectInBreakRoom = true; }
    void SetEnableSelectInRestaurantDeck() { EnableSelectInRestaurantDeck = true; }
    void SetEnableSelectInFranchise() { EnableSelectInFranchise = true; }
    void SetExplorablePointId(int pointId) { ExplorablePointId = pointId; }

    bool IsPlacedInDeck(int staffId) const;
    bool IsInRestaurantDeck(int staffId) const;
    bool IsInExploreDeck(int staffId) const;
    bool IsInBreakRoom(int staffId) const;
    bool IsInAreaExplore(int staffId) const;
    bool IsInFranchise(int staffId) const;
    bool IsInAnyDeck(int staffId) const;
};

namespace StaffListConditionsFactory { // by the player's present assignments
StaffListConditions CreateForStaffDeck(StaffJobType jobType, const std::vector<int>& staffs);
StaffListConditions CreateForEquipmentList();
StaffListConditions CreateForLargeArea(int staffId, StaffRestrictType restrictType, int requiredAbility);
StaffListConditions CreateForExplore(const std::vector<int>& staffs, const std::vector<int>& otherDeck,
                                     int explorablePointId, int requiredHp);
StaffListConditions CreateForBreakRoom();
StaffListConditions CreateForFranchise(int tempStaff);
} // namespace StaffListConditionsFactory
