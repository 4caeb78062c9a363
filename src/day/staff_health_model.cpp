/*
 * Decides when health is lost and how much, and notes under which food a protecting skill was at
 * work. Ticks add up to the interval; then a loss is drawn by weight, provided AddOrderCount
 * reported an order since the last check. The notes gather per staff member until
 * ResetDamageBlockStaff.
 */
#include "staff_health_model.h"
#include "base/find.h"

SalesStaffHealthModel::SalesStaffHealthModel(RestaurantEngine& engine, int checkIntervalTicks,
                                             std::vector<LootBox::Data> losses)
    : _interval(checkIntervalTicks),
      _losses(std::move(losses), LootBox::TableType::Weight, LootBox::StockType::Unlimited, engine) {
    _blocks.reserve(8); // two full teams
}

int SalesStaffHealthModel::CheckStaffHealth(int elapsedTicks) {
    _ticks += elapsedTicks;
    if (_ticks < _interval) return 0;
    // The surplus is dropped: with an interval of 30, steps of 20 bring a check every 40 ticks.
    _ticks = 0;
    if (std::exchange(_orders, 0) == 0) return 0;
    return _losses.DrawOne();
}

void SalesStaffHealthModel::CheckDamageBlockStaff(int staffId, const AvailableSkillList& skills) {
    const auto food = [&](SkillConditionsType condition) {
        auto* skill = skills.GetSkill(SkillType::BlockDamage, condition);
        return skill && !skill->ConditionsValues.empty() ? skill->ConditionsValues.front() : 0;
    };
    const auto type = FoodType(food(SkillConditionsType::FoodType));
    const auto category = FoodCategory(food(SkillConditionsType::FoodCategory));
    if (type == FoodType::None && category == FoodCategory::None) return;
    auto& block = findOrAdd(_blocks, &SkillCondition::StaffId, staffId);
    // Each half is written only when known, so a later action can add a type without wiping the
    // category.
    if (category != FoodCategory::None) block.Category = category;
    if (type != FoodType::None) block.Type = type;
}

SalesStaffHealthModel::SkillCondition SalesStaffHealthModel::GetDamageBlockSkillCondition(int staffId) const {
    auto* block = findBy(_blocks, &SkillCondition::StaffId, staffId);
    return block ? *block : SkillCondition{};
}
