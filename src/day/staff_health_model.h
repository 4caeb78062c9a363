#pragma once
#include "restaurant_engine.h"
#include "skill_pool.h"

// How much health the staff lose: nothing while nobody comes, else a little every half hour of the game.
class SalesStaffHealthModel {
public:
    struct SkillCondition { // food under which a protecting skill of a staff member was at work
        int StaffId = 0;
        FoodCategory Category{};
        FoodType Type{};
    };

    SalesStaffHealthModel(RestaurantEngine& engine, int checkIntervalTicks, std::vector<LootBox::Data> losses);

    int CheckStaffHealth(int elapsedTicks); // the loss that is due now, mostly 0
    void AddOrderCount(int count) { _orders += count; }
    void CheckDamageBlockStaff(int staffId, const AvailableSkillList& skills); // after each of their actions
    SkillCondition GetDamageBlockSkillCondition(int staffId) const;
    void ResetDamageBlockStaff() { _blocks.clear(); }

private:
    int _interval;
    LootBox _losses;
    std::vector<SkillCondition> _blocks;
    int _ticks = 0, _orders = 0; // since the last check
};
