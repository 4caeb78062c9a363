/*
 * Builds skills from their table rows and answers what each one adds and whether its condition is
 * met. MakeSkillUnit joins a skill's row with its condition's, and the constructor turns
 * whole-number values into rates once, so later questions need no tables. Amounts and conditions
 * are separate: the boost methods do not look at the condition, so a caller has to ask for it as
 * well. Conditions that change during a day are kept in IsActive, which starts false and is set
 * from outside, while those on food are compared at each question.
 */
#include "skill_unit.h"
#include "base/find.h"
#include "base/log.h"
#include "base/numbers.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include <cmath>
#include <limits>

// Works for its owner alone or for allies too. The first test relies on the own boosts standing
// without a gap from JapaneseBoost to AllBoost in the enum.
static SkillRangeType rangeOf(SkillType type) {
    using enum SkillType;
    const bool self = (type >= JapaneseBoost && type <= AllBoost) || type == SupportCook || type == BlockDamage;
    return self ? SkillRangeType::Self : SkillRangeType::Ally;
}

// The tolerance is a millionth of the larger number. The tiny floor is there for two zeros, whose
// difference of 0 would not be less than a tolerance of 0.
static bool nearly(float a, float b) {
    const float most = std::max(std::abs(a), std::abs(b));
    return std::abs(a - b) < std::max(0.000001f * most, 8 * std::numeric_limits<float>::denorm_min());
}

// Members are set in the order of their declaration. SkillRange can therefore read SkillType, but
// EffectRate has to use the parameter, as _effectValue is set last.
SkillUnit::SkillUnit(int skillId, int sourceStaffId, int skillType, int effectValue, int conditionsType,
                     std::vector<int> conditionsValues)
    : SkillId(skillId), StaffId(sourceStaffId), SkillType(::SkillType(skillType)),
      ConditionsType(SkillConditionsType(conditionsType)), ConditionsValues(std::move(conditionsValues)),
      ConditionsRate(0), EffectRate(float(effectValue) * DataManager::RateToFloat), SkillRange(rangeOf(SkillType)),
      _effectValue(effectValue) {
    // Only the health conditions compare with a rate; for the others ConditionsRate stays 0 and
    // the values are used as they are.
    if (ConditionsType == SkillConditionsType::MoreHealth || ConditionsType == SkillConditionsType::LessHealth)
        ConditionsRate = float(firstValue()) * DataManager::RateToFloat;
}

bool SkillUnit::holds(SkillConditionsType type, int value) const {
    return ConditionsType == type && contains(ConditionsValues, value);
}

// The boosts stand in the order of the abilities.
static SkillType boostOf(AbilityType ability, SkillType first) {
    // The ability's distance from Japanese is added to the first boost, so the ability two places
    // after Japanese gets the boost two places after first. Both enums must keep the same order.
    return SkillType(int(first) + int(ability) - int(AbilityType::Japanese));
}
int SkillUnit::GetAbilityBoost(AbilityType type) const {
    const bool boosts = SkillType == boostOf(type, ::SkillType::JapaneseBoost) || SkillType == ::SkillType::AllBoost;
    return boosts ? _effectValue : 0;
}
int SkillUnit::GetPartyAbilityBoost(AbilityType type) const {
    return SkillType == boostOf(type, ::SkillType::PartyJapaneseBoost) ? _effectValue : 0;
}

float SkillUnit::GetOrderBoost(FoodCategory category, FoodType type) const {
    switch (SkillType) {
    case ::SkillType::OrderBoostJapanese: return category == FoodCategory::Japanese ? EffectRate : 0;
    case ::SkillType::OrderBoostWestern: return category == FoodCategory::Western ? EffectRate : 0;
    case ::SkillType::OrderBoostOriental: return category == FoodCategory::Oriental ? EffectRate : 0;
    case ::SkillType::OrderBoostDrink: return type == FoodType::Drink ? EffectRate : 0;
    case ::SkillType::OrderBoostSnack: return type == FoodType::Snack ? EffectRate : 0;
    case ::SkillType::OrderBoostSideDish: return type == FoodType::SideDish ? EffectRate : 0;
    case ::SkillType::OrderBoostMainDish: return type == FoodType::MainDish ? EffectRate : 0;
    case ::SkillType::OrderBoostDessert: return type == FoodType::Dessert ? EffectRate : 0;
    default: return 0;
    }
}

// The limit itself counts on both sides. The comparison with nearly keeps a rate that rounding has
// put just beside the limit from failing.
bool SkillUnit::IsActiveHealth(float healthRate) const {
    if (ConditionsType == SkillConditionsType::MoreHealth)
        return healthRate > ConditionsRate || nearly(healthRate, ConditionsRate);
    if (ConditionsType == SkillConditionsType::LessHealth)
        return healthRate < ConditionsRate || nearly(healthRate, ConditionsRate);
    return false;
}
bool SkillUnit::IsActiveCustomerCount(int customerCount) const {
    if (ConditionsType == SkillConditionsType::PopularRestaurant) return customerCount >= firstValue();
    return ConditionsType == SkillConditionsType::NotPopularRestaurant && customerCount <= firstValue();
}
bool SkillUnit::IsMultipleOrder(int orderCount) const {
    return ConditionsType == SkillConditionsType::MultipleOrder && CompareConditionValue(orderCount);
}

// A skill has one condition type, so at most one of these tests can hold. Conditions on food,
// hours, customers or orders give false here.
bool SkillUnit::IsActiveFor(float healthRate, WeatherType weather, WeekDayType weekDay, int explorablePointId) const {
    return IsUnConditional() || IsActiveHealth(healthRate) || IsActiveWeather(weather) || IsActiveWeekDay(weekDay) ||
           IsActiveExplorablePoint(explorablePointId);
}

bool SkillUnit::IsSkillActive(FoodCategory category, FoodType type) const {
    switch (ConditionsType) {
    case SkillConditionsType::MoreHealth:
    case SkillConditionsType::LessHealth:
    case SkillConditionsType::TimePeriod:
    case SkillConditionsType::PopularRestaurant:
    case SkillConditionsType::NotPopularRestaurant:
    // These six depend on the course of the day, so the caller must have brought IsActive up to
    // date before asking.
    case SkillConditionsType::MultipleOrder: return IsActive;
    case SkillConditionsType::FoodCategory: return IsActiveFoodCategory(category);
    case SkillConditionsType::FoodType: return IsActiveFoodType(type);
    // Other types, such as weather and weekday, are not tested here.
    default: return true;
    }
}

// Down to the next whole number: 10 at a rate of 0.25 is 2.5 and gives 2, where MultiplyRound
// gives 3.
int SkillUnit::Multiply(int value, float rate) { return truncated(std::floor(float(value) * rate)); }
int SkillUnit::MultiplyRound(int value, float rate) { return truncated(std::round(float(value) * rate)); }

std::optional<SkillUnit> SkillHelper::MakeSkillUnit(const DataTableProperty& master, int skillId, int staffId) {
    if (skillId <= 0) return {};
    auto* skill = master.Skills.ByID(skillId);
    if (!skill) return logWarningOnce("no skill ", skillId), std::nullopt;
    // Without a condition id the skill gets type 0 and no values.
    if (skill->skill_condition_id <= 0)
        return SkillUnit(skillId, staffId, skill->skill_type, skill->effect_value, 0, {});
    auto* condition = master.SkillConditions.ByID(skill->skill_condition_id);
    // A condition that is named but missing yields no skill at all, rather than one that works
    // without its condition.
    if (!condition)
        return logWarningOnce("skill ", skillId, " without its condition ", skill->skill_condition_id), std::nullopt;
    return SkillUnit(skillId, staffId, skill->skill_type, skill->effect_value, condition->condition_type,
                     condition->values);
}

std::shared_ptr<SkillUnit> SkillHelper::CreateSkillUnit(int skillId, int staffId) {
    auto unit = MakeSkillUnit(DataManager::Master, skillId, staffId);
    return unit ? std::make_shared<SkillUnit>(std::move(*unit)) : nullptr;
}
