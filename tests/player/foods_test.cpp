/*
 * Feeds the food inventory with server data and reads back its stock, shelves, unlocked foods and
 * favourites. The tables tie three kinds of number together: a food's id, its item id, and the
 * recipe that produces the item.
 */
#include "data/tables/foods.h"
#include "player_state.h"

TEST_F(PlayerState, FoodsOnShelvesAndInStock) {
    DataManager::Master.Foods = Datatable<FoodsMaster>(
        {{.id = 1, .item_id = 101}, {.id = 2, .item_id = 102, .from_beginning = 1}, {.id = 3, .item_id = 103}});
    DataManager::Master.FoodRecipes = Datatable<FoodRecipesMaster>({{.id = 8, .produced_item_id = 103}});
    auto& foods = user.FoodInventory;
    foods.UpdateStockAndShelves({{.item_id = 101, .count = 60}},
                                {{.item_id = 101, .count = 39}, {.item_id = 103, .count = 5}, {}}, 4);
    // Recipe 8 makes item 103 and so unlocks food 3; no table knows recipe 9, and it adds nothing.
    // Food 2 is there from the beginning.
    foods.UpdateUnlockedFoods({8, 9});
    EXPECT_EQ(foods.AvailableShelfSlot, 4);
    // 60 in stock and 39 on a shelf, asked for by food id 1 and not by item id 101.
    EXPECT_EQ(foods.GetTotalFoodCount(1), 99);
    EXPECT_EQ(foods.UnlockedPurchaseFoodIds, (std::vector{3, 2}));
    EXPECT_EQ(foods.DiscoveredFoodCount(), 3);
    EXPECT_FALSE(foods.HasEnoughStockToUnlockPurchase(101));
    foods.SetSoldFoods({{.item_id = 101, .count = 1}, {.count = 7}});
    EXPECT_TRUE(foods.HasEnoughStockToUnlockPurchase(101)); // 99 and one sold
    EXPECT_FALSE(foods.IsFoodPurchaseUnlocked(1, 99));
    user.UpdateResponseItems(Definition::Items{.foods = {{.item_id = 101, .count = 1}}}); // as after a gift
    EXPECT_EQ(foods.GetStockData(3).ItemId, 103); // still on a shelf: the sales day asks for it
}

TEST_F(PlayerState, FavouritesSendTheirDifference) {
    auto& foods = user.FoodInventory;
    foods.UpdateFavoriteFoods({5, 7});
    foods.AddFavoriteFood(9);
    foods.RemoveFavoriteFood(5);
    answer({});
    foods.RequestUpdateFavoriteFoods();
    EXPECT_TRUE(foods.IsFavoriteFood(9)); // a failed request keeps the difference
    // Three requests are tried and two go out: the failed one and this one. The body names just 9
    // and 5, since 7 was a favourite before and still is.
    answer({{"/food/bulk_like", R"({"favorite_item_ids": [7, 9]})"}});
    foods.RequestUpdateFavoriteFoods();
    foods.RequestUpdateFavoriteFoods(); // nothing is left to send
    ASSERT_EQ(world.requests.size(), 2u);
    EXPECT_EQ(world.requests[1].body, R"({"item_ids":[9],"removed_item_ids":[5]})");
}
