/*
 * Computes what a staff member can do and carries their work on an order. AssignTarget binds them
 * to an order and starts progress at 0, Update gathers progress until an action is due, and
 * CalculateCookDamage gives the work of that action from ability, skills and number of dishes.
 * ReleaseTarget takes back the mark that AssignTarget left on the order, so it has to run before a
 * new target is given.
 */
#include "team.h"
#include "base/find.h"
#include "player/staff/abilities.h"
#include <array>
#include <cmath>

int TeamStaff::GetEnhanceValue(AbilityType type) const {
    const auto& worn = EquipmentCellData;
    return worn.IsEquipped() && worn.EnhanceType == enhancing(type) ? worn.EquipmentEnhancedValue() : 0;
}

int TeamStaff::GetAbility(AbilityType type, bool checkHealth) const {
    return checkHealth && IsResting() ? 0 : Abilities[type] + GetEnhanceValue(type);
}

int TeamStaff::GetAbility(AbilityType type, const AvailableSkillList& skills, bool checkHealth) const {
    return checkHealth && IsResting() ? 0 : skills.GetAbilityBoost(type) + GetAbility(type, false);
}

void TeamStaff::AssignTarget(CustomerOrder& order) {
    TargetOrder = &order;
    _progress = 0;
    if (JobType == StaffJobType::Cook) ++order.AssignCount;
    else order.IsStaffSupporting = true;
}

void TeamStaff::ReleaseTarget() {
    if (!TargetOrder) return;
    if (JobType == StaffJobType::Cook) --TargetOrder->AssignCount;
    else TargetOrder->IsStaffSupporting = false;
    TargetOrder = nullptr;
}

bool TeamStaff::Update(int elapsedTick, const AvailableSkillList& skills) {
    _progress += SkillUnit::Multiply(elapsedTick * _work.Speed, 1 + skills.GetCookBoost(JobType));
    if (_progress < _work.Interval) return false;
    _progress = 0; // what was too much is lost
    return true;
}

// √(dishes ÷ 10), to six decimals. A quotient of two whole numbers that single precision holds is exact everywhere.
static const std::array<float, 99> MultipleBonusCoefficient = [] {
    std::array<float, 99> table{};
    // Entry i stands for i + 1 dishes. The first stays 0, so a single dish brings no bonus.
    for (size_t i = 1; i < table.size(); ++i)
        table[i] = float(std::lround(std::sqrt(double(i + 1) / 10) * 1e6)) / 1e6f;
    return table;
}();

float TeamStaff::CoefficientForOrderCount(int count) const {
    const float coefficient = MultipleBonusCoefficient[size_t(std::clamp(count, 1, 99) - 1)];
    // With 10 dishes the coefficient is 1, so a rate of 5000 gives (5000 + 10000) × 0.0001 = 1.5.
    return (coefficient * float(_work.MultipleBonusRate) + 10000) * 0.0001f;
}

static AbilityType cookingAbility(FoodCategory category) {
    switch (category) {
    case FoodCategory::Oriental: return AbilityType::Oriental;
    case FoodCategory::Western: return AbilityType::Western;
    // A category not named above is cooked with the Japanese ability.
    default: return AbilityType::Japanese;
    }
}

int TeamStaff::CalculateCookDamage(const AvailableSkillList& skills, int boostValue) const {
    if (!TargetOrder) return 0;
    const auto type = JobType == StaffJobType::Seller ? AbilityType::Catering : cookingAbility(TargetOrder->Category);
    // Health is not asked for, so somebody resting still counts with their ability here.
    const int work = boostValue * GetAbility(type, skills, false);
    return TargetOrder->Count < 2 ? work
                                  : SkillUnit::MultiplyRound(work, CoefficientForOrderCount(TargetOrder->Count));
}

TeamStaff* Team::GetStaff(int staffId) { return findBy(StaffList, &TeamStaff::StaffId, staffId); }
