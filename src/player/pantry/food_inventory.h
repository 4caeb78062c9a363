#pragma once
#include "base/record.h"
#include "base/task.h"
#include "player/views/food_cell_data.h"
#include "player/views/item_view_data.h"
#include <optional>
#include <vector>

struct StoreReproductionData;
namespace Definition {
struct Food;
struct Item;
} // namespace Definition
namespace Response {
struct ShelfGet;
}

struct Stock {
    int ItemId = 0;
    int FoodId = 0;
    int Count = 0;
};

struct Shelf { // one shelf slot
    int ItemId = 0;
    int FoodsId = 0;
    int Count = 0;
    bool IsEmpty() const { return FoodsId <= 0; }
};

struct FoodLog { // how many of a food were ever sold
    int ItemId = 0;
    int SoldCount = 0;
};

// Foods have two ids: server lists carry item ids, stock and shelves are asked for by food id.
class FoodInventory {
public:
    static constexpr int PurchaseRequiredCount = 100; // sold or held, they unlock buying the food

    int ShelfCapacity = 0; // units on all shelves together
    int ShelfLevel = 0;
    int AvailableShelfSlot = 0;
    std::vector<int> UnlockedFoodRecipes;
    std::vector<int> UnlockedPurchaseFoodIds;
    std::vector<FoodLog> FoodLogs;

    const std::vector<Stock>& Stocks() const { return _stocks; }
    const std::vector<Shelf>& Shelves() const { return _shelves; }

    void SetShelfData(const Response::ShelfGet& response);
    void UpdateShelfCapacity(int shelfLevel);
    void UpdateStockAndShelves(const List<Definition::Item>& foods, const List<Definition::Item>& shelves,
                               int slotCount);
    void UpdateFoodStock(const List<Definition::Item>& foods, const List<Definition::Item>& shelves);
    void UpdateShelves(const List<Definition::Item>& shelves, int slotCount);
    void UpdateShelves(const List<Definition::Item>& shelves); // as many slots as now
    void UpdateUnlockedFoods(const List<int>& recipes);
    void SetSoldFoods(const List<Definition::Food>& soldFoods);

    Stock GetStockData(int foodId) const;
    int GetStockCount(int foodId) const;
    int GetShelfCount(int foodId) const; // of the first slot that holds it
    int GetTotalFoodCount(int foodId) const;
    int GetFoodSoldCount(int itemId) const;
    int DiscoveredFoodCount() const;
    bool IsUnlockedPurchase(int foodId) const;
    bool IsDiscovered(int foodId) const;
    bool IsFoodPurchaseUnlocked(int foodId, int soldCount) const;
    bool HasEnoughStockToUnlockPurchase(int itemId) const;

    // What the screens show.
    FoodCellData CreateFoodCellData(int foodId) const;
    static void SetFoodCellData(FoodCellData& record, int foodId);
    std::vector<UIViewData> ShelvesToViewData() const;
    StoreReproductionData GetReproductionData() const; // how the present shelves can be filled again

    // Screens change the client's favourites; leaving them sends the difference.
    bool IsFavoriteFood(int itemId) const;
    void AddFavoriteFood(int itemId);
    void RemoveFavoriteFood(int itemId);
    void UpdateFavoriteFoods(const List<std::optional<int>>& favoriteItemIds);
    Call<> RequestUpdateFavoriteFoods();

private:
    Task<> sendFavorites();

    std::vector<Stock> _stocks;
    std::vector<Shelf> _shelves;
    std::vector<int> _serverFavoriteFoodItemIds, _clientFavoriteFoodItemIds;
};
