#pragma once
#include "player/staff/staff_room.h"

struct StaffDeckData { // one deck of the restaurant, as far as its places are open
    std::vector<StaffCell> Staffs;
    int BoostAbilityA = 0, BoostAbilityB = 0, BoostAbilityC = 0; // what skills add for the whole party
    int StaffCount() const {
        return int(std::ranges::count_if(Staffs, [](auto& staff) { return !staff->IsEmpty(); }));
    }
};

struct ExploreStaffCellData { // one place of an exploration team
    StaffCell StaffCellData;
    int MaxHp = 0, CurrentHp = 0;
    int Mind = 0, Technique = 0, Power = 0; // as the team computes them
    bool IsMindBoosted = false, IsTechniqueBoosted = false, IsPowerBoosted = false;
    bool IsSkillActive = false;
};

struct StaffEquipmentViewData { // the equipment screen of one staff member
    ::StaffCellData StaffCellData;
    EquipmentCellData EquippedCellData;
    int Coin = 0;
    int EquipmentCount = 0, MaxEquipmentCount = 0;
    bool EmptyList = false;
    bool CanDetach() const { return Coin >= EquippedCellData.DetachCost; }
};
