#pragma once
#include "food_inventory.h"
#include <string>
#include <vector>

struct StoreReproductionFoodData { // one shelf of an earlier layout, and where its units come from
    int FoodId = 0;
    int RequiredCount = 0;
    int FromStockCount = 0, FromBuyCount = 0, FromCraftCount = 0;

    std::string FoodAsset() const { return std::to_string(FoodId); }
    int Count() const { return FromStockCount + FromBuyCount + FromCraftCount; }
    int LackCount() const { return RequiredCount - Count(); }
};

struct StoreReproductionData {
    enum class ReproductionState { Success, SuccessWithPurchase, LackOfStock };

    std::vector<StoreReproductionFoodData> Foods;
    int RequiredCoin = 0;
    ReproductionState State = ReproductionState::Success;
    std::string Message;

    static std::string GetReproductionMessage(ReproductionState state, int cost);
};

// How a shelf layout can be filled again: earlier shelves are served first, from stock, then for coins.
StoreReproductionData CalculateReproduction(const std::vector<Shelf>& shelves, const std::vector<Stock>& stocks,
                                            const std::vector<int>& purchasableFoodIds, int coins);
