#pragma once
#include "data/enums.h"
#include "data/tables.h"
#include <string>
#include <vector>

struct CookBookNumber {
    ::FoodCategory FoodCategory = ::FoodCategory::None;
    int FoodNumber = 0;
    int eventId = 0;
    std::string DisplayNumber() const; // the last three digits
    bool IsEventCategory() const { return eventId > 0; }
};

struct FoodAttribute { // what one of a food's two attributes does today
    int Id = 0;
    std::string Name;
    int Modifier = 0; // 0: nothing today
    FoodAttributeType ModifierType = FoodAttributeType::None;
    FoodAttributeConditionsType ConditionsType = FoodAttributeConditionsType::None;
    int ShownCondition = 0; // today, if it is one of them, else the first
};

// One food as the player sees it today.
struct FoodCellData {
    int ItemId = 0;
    int FoodId = 0; // 0: an empty place of the shelf
    std::string FoodName, FoodDescription;
    std::string Asset;
    int Price = 0, Cost = 0;
    int Popularity = 0, CookTime = 0;
    FoodAttribute First, Second;
    ::CookBookNumber CookBookNumber;
    bool IsFavorite = false;
    FoodType Type = FoodType::None;
    FoodCategory Category = FoodCategory::None;
    int SoldCount = 0;
    bool IsPurchaseUnlocked = false;
    int IngredientFoodId = 0; // the food it is made from; 0: none
    bool IsEventFood = false;
    int Count = 0;

    void SetFood(const FoodsMaster& row, bool isFavorite);
    // After SetFood: what an attribute takes off the cook time depends on that time.
    void SetAttributes(WeatherType weather, SeasonType season, WeekDayType weekDay);
    void SetEmptyShelf() { FoodId = Count = 0; }

    bool IsEmpty() const { return FoodId <= 0; }
    std::string IngredientFoodAsset() const { return IngredientFoodId > 0 ? std::to_string(IngredientFoodId) : ""; }
    int ModifiedPopularity() const { return Popularity + modifier(FoodAttributeType::FoodPopularity); }
    int ModifiedCookTime() const { return CookTime - modifier(FoodAttributeType::CookEfficiency); }
    bool IsPopularityModified() const { return modified(FoodAttributeType::FoodPopularity); }
    bool IsCookTimeModified() const { return modified(FoodAttributeType::CookEfficiency); }

private:
    int modifier(FoodAttributeType type) const;
    bool modified(FoodAttributeType type) const;
};

int WantedToday(const FoodCellData& food); // reasons to sell well: its kind is in fashion, an attribute raises it
bool IsAttributeConditionPassed(const FoodAttributesMaster& row, WeatherType weather, SeasonType season,
                                WeekDayType weekDay);
int CalcCookTimeEfficiencyModifier(int baseCookTime, int cookTimeEfficiency);
