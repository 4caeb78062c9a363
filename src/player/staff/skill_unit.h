#pragma once
#include "data/enums.h"
#include <memory>
#include <optional>
#include <vector>

struct DataTableProperty;

enum class SkillRangeType { Self, Ally };

// One skill of a staff member, of a piece of equipment or of the room, with the condition under which it works.
class SkillUnit {
public:
    SkillUnit(int skillId, int sourceStaffId, int skillType, int effectValue, int conditionsType,
              std::vector<int> conditionsValues);

    int SkillId, StaffId; // the owner; 0 for the room
    ::SkillType SkillType;
    SkillConditionsType ConditionsType;
    std::vector<int> ConditionsValues;
    float ConditionsRate, EffectRate;
    SkillRangeType SkillRange;
    bool IsActive = false; // what the last look at conditions that change during the day said

    int GetAbilityBoost(AbilityType type) const;
    int GetPartyAbilityBoost(AbilityType type) const;
    float GetOrderBoost(FoodCategory category, FoodType type) const;

    bool IsUnConditional() const { return ConditionsType == SkillConditionsType::Always; }
    bool IsActiveWeekDay(WeekDayType weekDay) const { return holds(SkillConditionsType::Day, int(weekDay)); }
    bool IsActiveWeather(WeatherType weather) const { return holds(SkillConditionsType::Weather, int(weather)); }
    bool IsActiveTimePeriod(int hour) const { return holds(SkillConditionsType::TimePeriod, hour); }
    bool IsActiveFoodCategory(FoodCategory category) const {
        return holds(SkillConditionsType::FoodCategory, int(category));
    }
    bool IsActiveFoodType(FoodType type) const { return holds(SkillConditionsType::FoodType, int(type)); }
    bool IsActiveExplorablePoint(int pointId) const { return holds(SkillConditionsType::ExplorablePoint, pointId); }
    bool IsActiveHealth(float healthRate) const;
    bool IsActiveCustomerCount(int customerCount) const;
    bool IsMultipleOrder(int orderCount) const;
    // For a staff member outside of a sales day: in a list, or on the way to a point (0: none).
    bool IsActiveFor(float healthRate, WeatherType weather, WeekDayType weekDay, int explorablePointId) const;
    bool CompareConditionValue(int value) const { return value >= firstValue(); }
    bool IsSkillActive(FoodCategory category, FoodType type) const; // for an order of such a food
    bool IsExploreSkill() const { return int(SkillType) >= 2000; }

    // Rates are single precision: a day must end the same everywhere.
    static int Multiply(int value, float rate);
    static int MultiplyRound(int value, float rate); // halves away from zero

private:
    int _effectValue;
    int firstValue() const { return ConditionsValues.empty() ? 0 : ConditionsValues.front(); }
    bool holds(SkillConditionsType type, int value) const;
};

struct SkillHelper { // none for 0 and for missing rows
    static std::optional<SkillUnit> MakeSkillUnit(const DataTableProperty& master, int skillId, int staffId);
    static std::shared_ptr<SkillUnit> CreateSkillUnit(int skillId, int staffId); // from the tables in use
};
