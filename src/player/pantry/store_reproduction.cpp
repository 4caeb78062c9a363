/*
 * Plans how to refill a shelf layout from stock and coins without changing the player's state. One
 * pass over the shelves draws on a shared remainder of stock and coins, then the totals choose the
 * state and message.
 */
#include "store_reproduction.h"
#include "base/find.h"
#include "base/numbers.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/text_manager.h"
#include "player/word.h"
#include <map>

using State = StoreReproductionData::ReproductionState;

std::string StoreReproductionData::GetReproductionMessage(ReproductionState state, int cost) {
    auto withCost = [&](const char* key) {
        return TextManager::ReplaceWithKey(key, "count", Word::FormatNumber(cost));
    };
    switch (state) {
    case State::Success: return TextManager::Get("ui_shelf_reproduction_normal");
    case State::SuccessWithPurchase: return withCost("ui_shelf_reproduction_buy");
    case State::LackOfStock: return withCost("ui_shelf_reproduction_buy_2");
    }
    return {};
}

StoreReproductionData CalculateReproduction(const std::vector<Shelf>& shelves, const std::vector<Stock>& stocks,
                                            const std::vector<int>& purchasableFoodIds, int coins) {
    StoreReproductionData plan;
    std::map<int, int> left; // of each food in stock
    // If a food is listed twice, emplace keeps the first count.
    for (auto& stock : stocks) left.emplace(stock.FoodId, stock.Count);
    int64_t spent = 0;
    for (auto& shelf : shelves) {
        if (shelf.IsEmpty() || shelf.Count <= 0) continue;
        StoreReproductionFoodData food{.FoodId = shelf.FoodsId, .RequiredCount = shelf.Count};
        // A food missing from the stock starts at zero. The reference lowers the shared remainder:
        // with 10 in stock, two shelves of 6 get 6 and 4.
        int& stock = left[shelf.FoodsId];
        food.FromStockCount = std::min(stock, shelf.Count);
        stock -= food.FromStockCount;

        auto* row = DataManager::GetFoodsMaster(shelf.FoodsId);
        // The cost check also prevents a division by zero.
        if (row && row->cost > 0 && contains(purchasableFoodIds, shelf.FoodsId)) {
            // With 250 coins left, a cost of 100 and 3 units lacking, 2 are bought.
            food.FromBuyCount = int(std::min<int64_t>((coins - spent) / row->cost, food.LackCount()));
            spent += int64_t(food.FromBuyCount) * row->cost;
        }
        // One short shelf decides the state of the whole plan.
        if (food.LackCount() > 0) plan.State = State::LackOfStock;
        plan.Foods.push_back(food);
    }
    plan.RequiredCoin = toInt(spent);
    if (plan.State != State::LackOfStock && spent > 0) plan.State = State::SuccessWithPurchase;
    plan.Message = plan.GetReproductionMessage(plan.State, plan.RequiredCoin);
    return plan;
}
