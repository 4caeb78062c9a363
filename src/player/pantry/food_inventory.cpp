/*
 * Holds what the player has in stock, on the shelves, sold and unlocked. Stock and shelf lists
 * arrive with item ids, which are translated to food ids once, when they are stored; sales stay
 * under item ids. The setters for these lists replace the old content rather than add to it, so
 * they need the full list each time. HasEnoughStockToUnlockPurchase brings the three counts
 * together.
 */
#include "food_inventory.h"
#include "api/schema/store.h"
#include "base/find.h"
#include "base/log.h"
#include "base/numbers.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include <set>

// A missing item id is looked up as 0.
static int foodOf(const std::optional<int>& itemId) { return DataManager::GetFoodIdByItemId(itemId.value_or(0)); }

void FoodInventory::SetShelfData(const Response::ShelfGet& response) {
    UpdateShelfCapacity(response.current_level);
    UpdateStockAndShelves(response.foods, response.shelves, response.current_capacity);
}

// An unknown level is still stored, while ShelfCapacity keeps its former value.
void FoodInventory::UpdateShelfCapacity(int shelfLevel) {
    ShelfLevel = shelfLevel;
    auto* row = DataManager::GetShelfLevelsMaster(shelfLevel);
    if (row) ShelfCapacity = row->max_capacity;
    else logWarningOnce("no row for shelf level ", shelfLevel);
}

void FoodInventory::UpdateStockAndShelves(const List<Definition::Item>& foods, const List<Definition::Item>& shelves,
                                          int slotCount) {
    UpdateFoodStock(foods, shelves);
    UpdateShelves(shelves, slotCount);
}

void FoodInventory::UpdateFoodStock(const List<Definition::Item>& foods, const List<Definition::Item>& shelves) {
    _stocks.clear();
    for (auto& food : foods) _stocks.push_back({food.item_id.value_or(0), foodOf(food.item_id), food.count});
    // The search also sees entries added by this loop, so an item on two shelves gets one entry.
    for (auto& shelf : shelves) // what lies on a shelf is known, even when none is in stock
        if (shelf.item_id && !findBy(_stocks, &Stock::ItemId, *shelf.item_id))
            _stocks.push_back({*shelf.item_id, foodOf(shelf.item_id), 0});
}

void FoodInventory::UpdateShelves(const List<Definition::Item>& shelves, int slotCount) {
    // slotCount decides the number of slots, a negative one counting as 0. With 4 slots and 2
    // entries the last two stay empty; entries beyond the slots are dropped.
    _shelves.assign(size_t(std::max(slotCount, 0)), {});
    for (size_t i = 0; i < std::min(_shelves.size(), shelves.size()); ++i)
        _shelves[i] = {shelves[i].item_id.value_or(0), foodOf(shelves[i].item_id), shelves[i].count};
    AvailableShelfSlot = int(_shelves.size());
}

// Keeps the number of slots from the last sized update; while there are none, nothing is stored.
void FoodInventory::UpdateShelves(const List<Definition::Item>& shelves) {
    UpdateShelves(shelves, int(_shelves.size()));
}

void FoodInventory::UpdateUnlockedFoods(const List<int>& recipes) {
    UnlockedFoodRecipes = recipes;
    UnlockedPurchaseFoodIds.clear();
    for (int id : recipes) {
        auto* recipe = DataManager::GetFoodRecipesMaster(id);
        // An unknown recipe gives 0 and is left out, as is a product for which no food is found.
        const int food = recipe ? DataManager::GetFoodIdByItemId(recipe->produced_item_id) : 0;
        if (food != 0) UnlockedPurchaseFoodIds.push_back(food);
    }
    // A recipe may already have brought in the same food, hence addOnce.
    for (auto& food : DataManager::Master.Foods)
        if (food.from_beginning > 0) addOnce(UnlockedPurchaseFoodIds, food.id);
}

void FoodInventory::SetSoldFoods(const List<Definition::Food>& soldFoods) {
    FoodLogs.clear();
    for (auto& food : soldFoods)
        if (food.item_id.value_or(0) > 0) FoodLogs.push_back({*food.item_id, food.count});
}

Stock FoodInventory::GetStockData(int foodId) const {
    if (auto* stock = findBy(_stocks, &Stock::FoodId, foodId)) return *stock;
    auto* food = DataManager::GetFoodsMaster(foodId);
    return {food ? food->item_id : 0, foodId, 0}; // on a shelf, with none left in stock
}

int FoodInventory::GetStockCount(int foodId) const {
    auto* stock = findBy(_stocks, &Stock::FoodId, foodId);
    return stock ? stock->Count : 0;
}

int FoodInventory::GetShelfCount(int foodId) const {
    auto* shelf = findBy(_shelves, &Shelf::FoodsId, foodId);
    return shelf ? shelf->Count : 0;
}

int FoodInventory::GetTotalFoodCount(int foodId) const {
    // Added in 64 bits, as the sum of two int counts may not fit an int.
    return toInt(int64_t(GetStockCount(foodId)) + GetShelfCount(foodId));
}

int FoodInventory::GetFoodSoldCount(int itemId) const {
    auto* log = findBy(FoodLogs, &FoodLog::ItemId, itemId);
    return log ? log->SoldCount : 0;
}

int FoodInventory::DiscoveredFoodCount() const {
    // The set counts a food once even if it is both unlocked and in stock.
    std::set<int> ids(UnlockedPurchaseFoodIds.begin(), UnlockedPurchaseFoodIds.end());
    for (auto& stock : _stocks) ids.insert(stock.FoodId);
    return int(ids.size());
}

bool FoodInventory::IsUnlockedPurchase(int foodId) const { return contains(UnlockedPurchaseFoodIds, foodId); }

bool FoodInventory::IsDiscovered(int foodId) const {
    return findBy(_stocks, &Stock::FoodId, foodId) || IsUnlockedPurchase(foodId);
}

bool FoodInventory::IsFoodPurchaseUnlocked(int foodId, int soldCount) const {
    return soldCount >= PurchaseRequiredCount || IsUnlockedPurchase(foodId);
}

bool FoodInventory::HasEnoughStockToUnlockPurchase(int itemId) const {
    const int foodId = foodOf(itemId), sold = GetFoodSoldCount(itemId);
    // What is still held counts as if it were sold: if 100 were required, 60 sold with 30 in stock
    // and 10 on the shelf would be enough.
    return IsFoodPurchaseUnlocked(foodId, sold) || int64_t(sold) + GetTotalFoodCount(foodId) >= PurchaseRequiredCount;
}
