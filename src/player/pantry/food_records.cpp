// The foods as the screens show them, and the player's favourites.
#include "api/schema/store.h"
#include "base/convert.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/foods.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/views/food_cell_data.h"
#include "player/word.h"
#include "store_reproduction.h"

// Without a master row this logs and returns before touching the record, so the caller keeps
// whatever it passed in. The favourite mark is looked up by item id, not by the food id given.
void FoodInventory::SetFoodCellData(FoodCellData& record, int foodId) {
    auto* row = DataManager::GetFoodsMaster(foodId);
    if (!row) return logWarningOnce("no row for food ", foodId);
    record.SetFood(*row, UserManager::Instance().FoodInventory.IsFavoriteFood(row->item_id));
    record.Count = 0;
}

FoodCellData FoodInventory::CreateFoodCellData(int foodId) const {
    auto& user = UserManager::Instance();
    FoodCellData record;
    // Must run before the count is set, because it writes zero to Count. The lookups below then go
    // by the record's ItemId.
    SetFoodCellData(record, foodId);
    record.Count = GetStockCount(foodId);
    record.SoldCount = GetFoodSoldCount(record.ItemId);
    auto* craft = findBy(DataManager::Master.FoodCrafts, &FoodCraftsMaster::crafted_item_id, record.ItemId);
    // Zero stands for a food that no craft row produces.
    record.IngredientFoodId = craft ? DataManager::GetFoodIdByItemId(craft->base_item_id) : 0;
    record.IsPurchaseUnlocked = IsFoodPurchaseUnlocked(foodId, record.SoldCount);

    const GameDay today = user.Today();
    record.SetAttributes(user.Restaurant.Weather, today.SeasonType, today.WeekDayType);
    record.IsEventFood = contains(user.ChallengeEvent.GetEventFoodList(DateUtil::ServerUnixTime()), foodId);
    return record;
}

std::vector<UIViewData> FoodInventory::ShelvesToViewData() const {
    std::vector<UIViewData> views;
    for (auto& shelf : _shelves) {
        auto& view = views.emplace_back(UIViewData::EmptyData());
        // An empty slot keeps its EmptyData entry instead of being skipped, so place i in the
        // views is still shelf i.
        if (!shelf.IsEmpty())
            view = {
                .Asset = std::to_string(shelf.FoodsId), .Name = Word::FoodName(shelf.FoodsId), .Count = shelf.Count};
    }
    return views;
}

StoreReproductionData FoodInventory::GetReproductionData() const {
    auto stocks = _stocks;
    // Works on a copy, so the real stock stays as it is. Units on the shelf count as available
    // again: 5 in stock and 3 on the shelf make 8 to hand out.
    for (auto& stock : stocks) stock.Count += GetShelfCount(stock.FoodId);
    return CalculateReproduction(_shelves, stocks, UnlockedPurchaseFoodIds, UserManager::Instance().Currency.Coin());
}

bool FoodInventory::IsFavoriteFood(int itemId) const { return contains(_clientFavoriteFoodItemIds, itemId); }
void FoodInventory::AddFavoriteFood(int itemId) { addOnce(_clientFavoriteFoodItemIds, itemId); }
void FoodInventory::RemoveFavoriteFood(int itemId) { std::erase(_clientFavoriteFoodItemIds, itemId); }

void FoodInventory::UpdateFavoriteFoods(const List<std::optional<int>>& favoriteItemIds) {
    // Both lists become equal, so there is nothing to send until the next edit.
    _clientFavoriteFoodItemIds = _serverFavoriteFoodItemIds = ConvertToInt(favoriteItemIds);
}

// Ids of the first list that the second lacks, in their order and without repeats.
static List<std::optional<int>> without(const std::vector<int>& ids, const std::vector<int>& others) {
    List<std::optional<int>> out;
    for (int id : ids)
        if (!contains(others, id)) addOnce(out, std::optional(id));
    return out;
}

Task<> FoodInventory::sendFavorites() {
    // With server ids {1, 2} and client ids {2, 3}, added is {3} and removed is {1}.
    auto added = without(_clientFavoriteFoodItemIds, _serverFavoriteFoodItemIds);
    auto removed = without(_serverFavoriteFoodItemIds, _clientFavoriteFoodItemIds);
    if (added.empty() && removed.empty()) co_return;
    auto answer = co_await send<ApiName::FoodBulkLike>({added, removed});
    // After a failure both lists stay as they were, so the next call finds the difference again
    // and sends it.
    if (answer) UpdateFavoriteFoods(answer->favorite_item_ids);
}

Call<> FoodInventory::RequestUpdateFavoriteFoods() { return onPlayer(sendFavorites()); }
