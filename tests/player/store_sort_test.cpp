/*
 * Checks how StoreSort filters and orders a pantry by running each setting over the same five
 * foods and comparing the resulting ids, joined into one string. Attribute filters resolve ids
 * through the global master table, so that table is filled before each sort, while the demand
 * filters depend on the trend held by the user manager. Both are shared state that outlives a
 * single call.
 */
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "player/pantry/store_sort.h"
#include "player/user_manager.h"
#include <gtest/gtest.h>

namespace {
using enum FilterType;

FoodCellData food(int id, FoodCategory category, FoodType type, int count, int price, int sold = 0,
                  bool favourite = false, int second = 0) {
    FoodCellData f;
    f.FoodId = id;
    f.FoodName = "Dish " + std::to_string(id);
    f.Category = category;
    f.Type = type;
    f.Count = count;
    f.Price = price;
    f.SoldCount = sold;
    f.IsFavorite = favourite;
    f.Second.Id = second;
    return f;
}

std::string order(const SortSetting& setting) {
    DataManager::Master.FoodAttributes = Datatable<FoodAttributesMaster>(
        {{.id = 1, .condition_type = int(FoodAttributeConditionsType::WeekDay), .condition_values = {1, 3}},
         {.id = 2, .condition_type = int(FoodAttributeConditionsType::Weather), .condition_values = {2}},
         {.id = 3, .condition_type = int(FoodAttributeConditionsType::Weather), .condition_values = {1}},
         {.id = 4, .condition_type = int(FoodAttributeConditionsType::Season), .condition_values = {6}}});
    using enum FoodCategory;
    // In this function Japanese, Western and Oriental are FoodCategory values, hiding the
    // FilterType names used by the tests below.
    std::vector<std::shared_ptr<FoodCellData>> foods;
    for (auto& f :
         {food(1, Japanese, FoodType::Drink, 5, 40, 1000, false, 1),
          food(2, Western, FoodType::SideDish, 0, 40, 150, false, 2),
          food(3, Oriental, FoodType::Dessert, 9, 10, 149, true, 3),
          food(4, Western, FoodType::MainDish, 9, 70, 0, false, 4), food(5, Japanese, FoodType::Snack, 2, 20, 0)})
        foods.push_back(std::make_shared<FoodCellData>(f));
    foods[0]->First.Id = 2; // only the second attribute is asked
    std::string ids;
    for (auto& f : StoreSort::ApplySortSetting(foods, setting)) ids += std::to_string(f->FoodId);
    return ids;
}
} // namespace

TEST(StoreSort, Filters) {
    const auto with = [](List<FilterType> filters, FilterType tab = None, bool ignored = false) {
        return order({.SortType = SortType::SelPrice,
                      .IsDescending = false,
                      .FilterTypes = filters,
                      .IgnoreFiltering = ignored,
                      .TabFilter = tab});
    };
    EXPECT_EQ(with({}), "35124");
    EXPECT_EQ(with({Exist}), "3514");
    EXPECT_EQ(with({SellUnder999}), "3524");
    // Food 2 sold exactly 150 and drops out while food 3 with 149 stays, so the limit is
    // exclusive.
    EXPECT_EQ(with({SellUnder150}), "354");
    EXPECT_EQ(with({Exist}, Japanese, true), "51"); // the tab stays
    // The tab joins the category filters instead of narrowing them: Japanese gives 1 and 5,
    // Western 2 and 4, Oriental 3.
    EXPECT_EQ(with({Western, Oriental}, Japanese), "35124");
    EXPECT_EQ(with({Drink, Dessert}), "31");
    EXPECT_EQ(with({Drink, Souvenir, SideDish, MainDish, Dessert}), "35124");
    EXPECT_EQ(with({MondayFood}), "1");
    EXPECT_EQ(with({TuesdayFood, SundayFood}), "");
    // Food 1 also carries attribute 2, but as its first, so only food 2 is listed.
    EXPECT_EQ(with({RainDay}), "2");
    EXPECT_EQ(with({RainDay, FoodCountry6}), "24");
    EXPECT_EQ(with({NormalPopularity}), "35124");
    EXPECT_EQ(with({IncreasedPopularity}), "");
    UserManager::Instance().Restaurant.Trend = FoodCategory::Western; // what is in fashion is in demand
    EXPECT_EQ(with({IncreasedPopularity}), "24");
    // The user manager is a shared instance, so a trend left set would carry over into later
    // checks.
    UserManager::Instance().Restaurant.Trend = {};
    EXPECT_EQ(with({Favorite}), "3");
}

TEST(StoreSort, Orders) {
    const auto by = [](SortType type, bool descending, bool favourites = false) {
        return order({.SortType = type, .IsDescending = descending, .SortFavorite = favourites});
    };
    EXPECT_EQ(by(SortType::FoodType, false), "15432");
    EXPECT_EQ(by(SortType::FoodCategory, false), "15324");
    EXPECT_EQ(by(SortType::SelPrice, true), "41253"); // equal prices: by id
    // Foods 3 and 4 both have 9 in stock; the lower id still goes first although counts descend.
    EXPECT_EQ(by(SortType::Count, true), "34152");
    // Food 3 is the cheapest yet leads as the favourite.
    EXPECT_EQ(by(SortType::SelPrice, true, true), "34125");
    EXPECT_EQ(by(SortType::Name, true), "54321");
    // The lower-case text finds "Dish 4", so case is ignored.
    EXPECT_EQ(order({.HasFilterText = true, .FilterText = "dish 4"}), "4");
}
