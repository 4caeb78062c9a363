/*
 * Decides which foods a list shows and in what order. The setting is turned into a list of tests,
 * and a food must pass all of them; the survivors are then sorted by one key with fixed
 * tie-breaks. The result holds positions in the input rather than foods, which lets the header's
 * template pick the matching entries from its own source.
 */
#include "store_sort.h"
#include "base/collation.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/text_manager.h"

namespace StoreSort {
using Test = std::function<bool(const FoodCellData&)>;

// Foods whose second attribute works in one of the chosen seasons, on one of the chosen days, or in the rain.
static Test conditions(const List<FilterType>& active) {
    const bool rainy = contains(active, FilterType::RainDay);
    std::vector<int> seasons, weekDays;
    for (auto filter : active) {
        // FoodCountry3 becomes season 3. The arithmetic needs the six filters to have consecutive
        // values.
        if (filter >= FilterType::FoodCountry1 && filter <= FilterType::FoodCountry6)
            seasons.push_back(int(filter) - int(FilterType::FoodCountry1) + 1);
        if (filter == FilterType::SundayFood) weekDays.push_back(int(WeekDayType::Sunday));
        // Needs Monday to Saturday in the same unbroken order in both enums; Sunday is mapped on
        // its own above.
        if (filter >= FilterType::MondayFood && filter <= FilterType::SaturdayFood)
            weekDays.push_back(int(filter) - int(FilterType::MondayFood) + int(WeekDayType::Monday));
    }
    // An empty function means no condition was chosen, and dishFilters checks for that before
    // adding it.
    if (!rainy && seasons.empty() && weekDays.empty()) return {};
    // Captures by value because the test outlives this function and its local lists.
    return [=](const FoodCellData& food) {
        auto* row = DataManager::GetFoodAttributesMaster(food.Second.Id);
        if (!row) return false;
        // An empty list matches nothing, so a kind of condition that was not chosen lets no food
        // through.
        auto anyOf = [&](const std::vector<int>& values) {
            return std::ranges::any_of(values, [&](int value) { return contains(row->condition_values, value); });
        };
        // The chosen conditions are alternatives across kinds: with RainDay and SundayFood both
        // active, a rain food passes and so does a Sunday food.
        switch (FoodAttributeConditionsType(row->condition_type)) {
        case FoodAttributeConditionsType::Weather: return rainy && anyOf({int(WeatherType::Rainy)});
        case FoodAttributeConditionsType::WeekDay: return anyOf(weekDays);
        case FoodAttributeConditionsType::Season: return anyOf(seasons);
        default: return false;
        }
    };
}

static std::vector<Test> dishFilters(const SortSetting& setting) {
    // IgnoreFiltering empties the chosen filters here and skips the text search below, but the
    // tab's cuisine is still applied.
    const auto active = setting.IgnoreFiltering ? List<FilterType>() : setting.FilterTypes;
    auto chosen = [&](FilterType filter) { return contains(active, filter); };
    std::vector<Test> tests;
    if (chosen(FilterType::Exist)) tests.push_back([](auto& food) { return food.Count > 0; });
    if (chosen(FilterType::SellUnder999)) tests.push_back([](auto& food) { return food.SoldCount < 999; });
    // With both sales limits chosen both tests apply, so the limit of 150 decides.
    if (chosen(FilterType::SellUnder150)) tests.push_back([](auto& food) { return food.SoldCount < 150; });

    auto cuisine = [&](FilterType filter) { return chosen(filter) || setting.TabFilter == filter; }; // the tab stays
    const bool japanese = cuisine(FilterType::Japanese), oriental = cuisine(FilterType::Oriental),
               western = cuisine(FilterType::Western);
    if (SortSetting::IsActiveFilters({japanese, oriental, western}))
        tests.push_back([=](auto& food) {
            return (food.Category == FoodCategory::Japanese && japanese) ||
                   (food.Category == FoodCategory::Oriental && oriental) ||
                   (food.Category == FoodCategory::Western && western);
        });

    static constexpr std::pair<FilterType, FoodType> types[] = {{FilterType::Drink, FoodType::Drink},
                                                                {FilterType::Souvenir, FoodType::Snack},
                                                                {FilterType::MainDish, FoodType::MainDish},
                                                                {FilterType::SideDish, FoodType::SideDish},
                                                                {FilterType::Dessert, FoodType::Dessert}};
    std::vector<FoodType> kinds;
    for (auto& [filter, type] : types)
        if (chosen(filter)) kinds.push_back(type);
    // None or all five chosen adds no test, so foods of a type outside the table also stay in.
    if (!kinds.empty() && kinds.size() < std::size(types))
        tests.push_back([=](auto& food) { return contains(kinds, food.Type); });

    if (auto days = conditions(active)) tests.push_back(days);
    const bool raised = chosen(FilterType::IncreasedPopularity), normal = chosen(FilterType::NormalPopularity);
    // Choosing both or neither means no restriction. With only normal chosen, raised is false and
    // foods with nothing above zero pass.
    if (raised != normal) tests.push_back([=](auto& food) { return (WantedToday(food) > 0) == raised; });
    if (chosen(FilterType::EventFood)) tests.push_back([](auto& food) { return food.IsEventFood; });
    if (chosen(FilterType::Favorite)) tests.push_back([](auto& food) { return food.IsFavorite; });
    // The lambda keeps its own copy of the text, as the setting is only borrowed.
    if (!setting.IgnoreFiltering && setting.HasFilterText && !setting.FilterText.empty())
        tests.push_back([text = setting.FilterText](auto& food) { return containsText(food.FoodName, text); });
    return tests;
}

// The number to sort by. SortType::Name never gets its order from here, and a sort type without a
// case falls back to the count held.
static int keyOf(const FoodCellData& food, SortType type) {
    switch (type) {
    case SortType::SellCount: return food.SoldCount;
    case SortType::SelPrice: return food.Price;
    case SortType::FoodCategory:
        // Gives a display order independent of the enum's values; whatever is neither Oriental nor
        // Western shares the first place.
        return food.Category == FoodCategory::Oriental ? 2 : food.Category == FoodCategory::Western ? 3 : 1;
    case SortType::FoodType:
        switch (food.Type) {
        case FoodType::Drink: return 1;
        case FoodType::Snack: return 2;
        case FoodType::MainDish: return 3;
        case FoodType::Dessert: return 4;
        case FoodType::SideDish: return 5;
        default: return 10;
        }
    case SortType::FoodPopularity: return food.ModifiedPopularity();
    case SortType::FoodCookTime: return food.ModifiedCookTime();
    default: return food.Count;
    }
}

static bool comesBefore(const FoodCellData& a, const FoodCellData& b, const SortSetting& setting) {
    // Decided before the direction is applied, so favourites lead in descending order too.
    if (setting.SortFavorite && a.IsFavorite != b.IsFavorite) return a.IsFavorite;
    const auto type = setting.SortType;
    // Gives -1, 0 or 1 by comparing, since subtracting the keys could overflow: 5 against 3 gives
    // 1 - 0 = 1.
    int order = type == SortType::Name ? compareTexts(a.FoodName, b.FoodName, Language::Current)
                                       : (keyOf(a, type) > keyOf(b, type)) - (keyOf(a, type) < keyOf(b, type));
    if (setting.IsDescending) order = -order;
    // Equal keys fall back to the smaller food id, in either direction, so the order does not
    // depend on the input.
    return order != 0 ? order < 0 : a.FoodId < b.FoodId;
}

std::vector<size_t> shown(const std::vector<const FoodCellData*>& foods, const SortSetting& setting) {
    const auto tests = dishFilters(setting);
    std::vector<size_t> places;
    for (size_t i = 0; i < foods.size(); i++)
        if (std::ranges::all_of(tests, [&](auto& test) { return test(*foods[i]); })) places.push_back(i);
    // Sorts the positions only; the foods themselves are not moved.
    std::ranges::stable_sort(places, [&](size_t a, size_t b) { return comesBefore(*foods[a], *foods[b], setting); });
    return places;
}
} // namespace StoreSort
