#pragma once
#include "player/staff/skill_unit.h"

class TeamStaff;
struct DataTableProperty;

// The skills that apply to one question, and what they add up to. Filled anew for every question.
class AvailableSkillList {
public:
    void Reset(size_t most) { // how many may come
        _skills.clear();
        _skills.reserve(most);
    }
    void AddSkill(const SkillUnit& skill) { _skills.push_back(&skill); }
    void AddSkillList(const AvailableSkillList& more) {
        _skills.insert(_skills.end(), more._skills.begin(), more._skills.end());
    }

    float GetCookBoost(StaffJobType job) const;
    float GetReduceCustomerTime() const { return sum(SkillType::ResetCustomerTime); }
    float GetAttractCustomerRate() const { return sum(SkillType::AttractCustomer); }
    float GetBlockDamageRate() const { return sum(SkillType::BlockDamage); }
    int GetCustomerAttractBoost(CustomerType type) const; // only whole rates count
    int GetAbilityBoost(AbilityType type) const;
    float GetOrderBoost(FoodCategory category, FoodType type) const;
    const SkillUnit* GetSkill(SkillType type, SkillConditionsType condition) const;
    bool IsSkillActive(int skillId, int staffId) const;

private:
    float sum(SkillType type) const;
    std::vector<const SkillUnit*> _skills;
};

// All skills of a sales day: of the staff, of what they wear and of the room.
class SkillPool {
public:
    explicit SkillPool(int gameSpeed = 1) : _gameSpeed(gameSpeed) {}
    void AddSkill(SkillUnit skill) { _skills.push_back(std::move(skill)); }
    void InitConditions(WeatherType weather, WeekDayType weekDay); // after the last one: who takes part today
    // Looks again at all that changes during the day. True: some skill began or ceased to work.
    bool UpdateSkillState(const std::vector<TeamStaff*>& staffList, int currentTicks, int maxOrderCount,
                          int waitingCustomerCount);

    void GetAvailableSkillList(int staffId, FoodCategory category, FoodType type, AvailableSkillList& result) const;
    const AvailableSkillList& GetAvailableSkillListForAll() const { return _forAll; }

private:
    void listForAll();

    std::vector<SkillUnit> _skills; // after InitConditions those of today
    AvailableSkillList _forAll;     // changes only with their state
    int _gameSpeed;
};
