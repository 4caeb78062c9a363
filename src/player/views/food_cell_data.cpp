/*
 * Turns master rows into the food record that the player sees, and works out what its two
 * attributes do under today's weather, season and weekday. SetFood fills the fixed values and
 * starts both attributes afresh; SetAttributes then looks up their rows by the ids it left and
 * adds the modifiers. The sums of those modifiers feed the popularity and cook time shown.
 */
#include "food_cell_data.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "player/user_manager.h"
#include "player/word.h"
#include <cmath>

std::string CookBookNumber::DisplayNumber() const { return Word::FormatFoodNumber(FoodNumber); }

// Assigning First and Second whole also resets their modifiers to 0. SetAttributes relies on this:
// it skips a condition that fails and doesn't clear an earlier result.
void FoodCellData::SetFood(const FoodsMaster& row, bool isFavorite) {
    ItemId = row.item_id;
    FoodId = row.id;
    FoodName = Word::ItemName(row.item_id);
    FoodDescription = Word::ItemDescription(row.item_id);
    Asset = std::to_string(row.id);
    Type = FoodType(row.type);
    Category = FoodCategory(row.category);
    Price = row.price;
    Cost = row.cost;
    Popularity = row.popularity;
    CookTime = row.time;
    First = {.Id = row.first_attribute, .Name = Word::FoodAttributeName(row.first_attribute)};
    Second = {.Id = row.second_attribute, .Name = Word::FoodAttributeName(row.second_attribute)};
    // Reads the member Category, so that must be set before this line.
    CookBookNumber = {Category, row.food_number, row.event_id};
    IsFavorite = isFavorite;
}

// What a condition looks at, as it is today; none: at nothing.
static std::optional<int> valueToday(FoodAttributeConditionsType type, WeatherType weather, SeasonType season,
                                     WeekDayType weekDay) {
    switch (type) {
    case FoodAttributeConditionsType::Season: return int(season);
    case FoodAttributeConditionsType::WeekDay: return int(weekDay);
    case FoodAttributeConditionsType::Weather: return int(weather);
    default: return {};
    }
}

void FoodCellData::SetAttributes(WeatherType weather, SeasonType season, WeekDayType weekDay) {
    for (auto* attribute : {&First, &Second}) {
        auto* row = DataManager::GetFoodAttributesMaster(attribute->Id);
        if (!row) continue;
        attribute->ConditionsType = FoodAttributeConditionsType(row->condition_type);
        const auto& values = row->condition_values;
        const auto today = valueToday(attribute->ConditionsType, weather, season, weekDay);
        // With the values 2 and 3, a today of 3 shows 3, while a today of 5 shows 2, the first. An
        // empty list shows 0.
        attribute->ShownCondition = today && contains(values, *today) ? *today : values.empty() ? 0 : values.front();
        if (!IsAttributeConditionPassed(*row, weather, season, weekDay)) continue;
        attribute->ModifierType = FoodAttributeType(row->type);
        if (attribute->ModifierType == FoodAttributeType::FoodPopularity) attribute->Modifier = row->attribute_value;
        if (attribute->ModifierType == FoodAttributeType::CookEfficiency)
            attribute->Modifier = CalcCookTimeEfficiencyModifier(CookTime, row->attribute_value);
    }
}

// Two attributes of the same type add up: 5 and 3 give 8.
int FoodCellData::modifier(FoodAttributeType type) const {
    return (First.ModifierType == type ? First.Modifier : 0) + (Second.ModifierType == type ? Second.Modifier : 0);
}
// Tests the attributes one by one, not their sum, so 5 and -5 still count as modified.
bool FoodCellData::modified(FoodAttributeType type) const {
    return (First.ModifierType == type && First.Modifier != 0) ||
           (Second.ModifierType == type && Second.Modifier != 0);
}

int WantedToday(const FoodCellData& food) {
    return (food.Category == UserManager::Instance().Restaurant.Trend) + food.IsPopularityModified();
}

// A condition of type None passes on every day; another type without a value for today fails.
bool IsAttributeConditionPassed(const FoodAttributesMaster& row, WeatherType weather, SeasonType season,
                                WeekDayType weekDay) {
    const auto type = FoodAttributeConditionsType(row.condition_type);
    const auto today = valueToday(type, weather, season, weekDay);
    return today ? contains(row.condition_values, *today) : type == FoodAttributeConditionsType::None;
}

int CalcCookTimeEfficiencyModifier(int baseCookTime, int cookTimeEfficiency) {
    // The product is taken in 64 bits because 100000 times 30000 would overflow an int. floor
    // rounds downwards for negative results too: -2.5 becomes -3, where the cast alone would give
    // -2.
    return int(std::floor(float(int64_t(baseCookTime) * cookTimeEfficiency) * DataManager::RateToFloat));
}
