/*
 * Works out a food's figures for the sales day and keeps its stock, orders and restocks in step.
 * SetData stores base values, SetFoodAttribute derives today's from them, and SetTrend comes last.
 */
#include "sales_shelf.h"
#include "player/staff/skill_unit.h"
#include "player/views/food_cell_data.h"
#include <algorithm>

void SalesShelf::SetData(::FoodCategory category, ::FoodType type, int cookTime, int foodPopularity, int sellPrice,
                         int reserveCost) {
    FoodCategory = category;
    FoodType = type;
    CookTime = _baseCookTime = cookTime;
    FoodPopularity = _baseFoodPopularity = foodPopularity;
    Price = sellPrice;
    Cost = reserveCost;
}

void SalesShelf::SetFoodAttribute(int attribute1Type, int attribute1Value, int attribute2Type, int attribute2Value) {
    // Two attributes of the same type add up: 10 and 5 give 15.
    const auto sum = [&](FoodAttributeType type) {
        return (attribute1Type == int(type) ? attribute1Value : 0) +
               (attribute2Type == int(type) ? attribute2Value : 0);
    };
    Attribute1Type = attribute1Type;
    Attribute2Type = attribute2Type;
    AttributeCookEfficiency = sum(FoodAttributeType::CookEfficiency);
    AttributeFoodPopularity = sum(FoodAttributeType::FoodPopularity);
    // Starts from the base value, so a repeated call does not stack; the time stops at zero.
    CookTime = std::max(0, _baseCookTime - CalcCookTimeEfficiencyModifier(_baseCookTime, AttributeCookEfficiency));
    FoodPopularity = _baseFoodPopularity + AttributeFoodPopularity;
}

void SalesShelf::SetTrend(::FoodCategory trend) {
    // With base 100 and attribute 20, a matching trend gives about 168.
    if (trend == FoodCategory)
        FoodPopularity = SkillUnit::Multiply(_baseFoodPopularity + AttributeFoodPopularity, TrendBonus);
}

void SalesShelf::MinusStock(int count) {
    // Both fall together, so OrderableCount stays the same.
    StockCount -= count;
    OrderedCount -= count;
}

void SalesShelf::SetReserve(int count, int capacity) {
    ReserveCount = count;
    ReserveCapacity = capacity;
}

void SalesShelf::ReStock(int count) {
    --ReserveCapacity;
    StockCount += count;
    ReservedAmount += count;
}
