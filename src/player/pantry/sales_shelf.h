#pragma once
#include "data/enums.h"

// One food on sale during a sales day.
class SalesShelf {
public:
    static constexpr float TrendBonus = 1.4f; // on the popularity of a food in fashion

    SalesShelf(int itemId, int foodId, int stockCount, int soldCount)
        : ItemId(itemId), FoodId(foodId), SoldCount(soldCount), StockCount(stockCount) {}

    int ItemId, FoodId;
    int SoldCount;            // before this day
    int StockCount;           // dishes on the shelf
    int OrderedCount = 0;     // of them, ordered and not yet served
    int SoldCountInSales = 0; // today
    ::FoodCategory FoodCategory{};
    ::FoodType FoodType{};
    int CookTime = 0, FoodPopularity = 0; // as they are today
    int Price = 0, Cost = 0;
    int Attribute1Type = 0, Attribute2Type = 0; // FoodAttributeType of the attributes that apply today
    int AttributeFoodPopularity = 0;            // what they add
    int AttributeCookEfficiency = 0;            // what they take off the cook time, in basis points

    // Restocking during the day.
    int ReserveCount = 0;    // dishes that one restock adds
    int ReserveCapacity = 0; // restocks that are left
    int ReservedAmount = 0;  // dishes restocked today

    void SetData(::FoodCategory category, ::FoodType type, int cookTime, int foodPopularity, int sellPrice,
                 int reserveCost);
    void SetFoodAttribute(int attribute1Type, int attribute1Value, int attribute2Type, int attribute2Value);
    void SetTrend(::FoodCategory trend); // after the attributes

    int OrderableCount() const { return StockCount - OrderedCount; }
    void AddOrderedCount(int count) { OrderedCount += count; }
    void AddSoldCount(int count) { SoldCountInSales += count; }
    void MinusStock(int count);

    void SetReserve(int count, int capacity);
    bool CanReStock() const { return StockCount == 0 && ReserveCapacity > 0 && ReserveCount > 0; }
    void ReStock(int count);

private:
    int _baseCookTime = 0, _baseFoodPopularity = 0;
};
