#pragma once
#include "item_view_data.h"
#include <tuple>
#include <vector>

// What the shop, the chances of a draw and the event market show.

struct ShopCellItemData { // one thing of a product
    ::ItemViewData ItemViewData;
    int OwnCount = 0;
    bool ShowOwnCount = false;
};

struct ShopCellData { // one product
    ::ShopType ShopType = ::ShopType::Diamond;
    int Price = 0; // pearls
    std::string ProductName, ProductDescription;
    std::vector<ShopCellItemData> ItemDataList;
    int ShopMasterId = 0;
    int64_t FinishedAt = 0; // 0: for ever
    int StockCount = 0;     // how often it may be bought; 0: without limit
    int BoughtCount = 0;
    bool IsWhiteStyle = false;
    std::string AssetName;
    int Priority = 0;

    bool IsPackage() const { return ItemDataList.size() > 1; }
    bool IsLimitedPurchaseCount() const { return StockCount > 0; }
    bool IsSoldOut() const { return StockCount > 0 && BoughtCount >= StockCount; }
    bool IsLimitedDuration() const { return FinishedAt > 0; }
    int AvailablePurchaseCount() const { return StockCount - BoughtCount; }
    void IncrementBoughtCount() { ++BoughtCount; }
    bool operator<(const ShopCellData& other) const { // the order of the shelf
        return std::tuple(-Priority, ShopMasterId) < std::tuple(-other.Priority, other.ShopMasterId);
    }
};

struct ShopStaminaViewData {
    int RecoverValue = 0, RecoverCost = 0;
};

struct GachaCellData { // the chance of one staff member
    int Staffid = 0;
    std::string StaffName;
    StaffJobType JobType = StaffJobType::Cook;
    std::string JobTypeString;
    int Rarity = 0;
    std::string Probability;
    bool IsPickUp = false;
    bool operator<(const GachaCellData& other) const { // who is featured comes first, then the rare ones
        const auto order = [](auto& data) {
            return std::tuple(!data.IsPickUp, -data.Rarity, data.JobType, -data.Staffid);
        };
        return order(*this) < order(other);
    }
};

struct BazaarCellData { // a dish of the event market
    int _baseStockCount = 0, _boughtCount = 0;
    int ItemId = 0, FoodId = 0;
    FoodCategory Category{};
    FoodType Type{};
    std::string FoodName, FoodAsset;
    int PurchaseCost = 0; // coins, for one
    int RestaurantStockCount = 0;
    int PurchaseCount = 0;    // chosen
    int MaxPurchaseCount = 0; // that the player can pay
    int StockCount() const { return _baseStockCount - _boughtCount; }
    void UpdateStatus(int boughtCount) {
        _boughtCount = boughtCount;
        PurchaseCount = 0;
    }
};
