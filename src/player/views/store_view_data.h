#pragma once
#include "food_cell_data.h"

// What the screens of the pantry draw.

struct StoreViewData {
    int SelectingIndex = -1; // none
    bool IsSelectingShelf = false;
    bool IsExistSelectingStock = false; // the chosen food has pieces left in stock
    int ShelfCapacity = 0;              // pieces on all shelves together
    bool IsMaxShelfLevel = false;
    int ShelfTotalCount = 0;
    bool EnableOperationOption = false; // the player wants the wider row of buttons

    bool IsSelecting() const { return SelectingIndex >= 0; }
    int ShelfAvailableCapacity() const { return ShelfCapacity - ShelfTotalCount; }
    bool IsShelfFull() const { return ShelfAvailableCapacity() <= 0; }
};

struct FoodDetailViewData {
    FoodOperationRestrictType PurchaseRestrictType = FoodOperationRestrictType::None;
    int PurchaseCost = 0;
    bool IsFavorite = false;
    int PurchaseCount = 0; // chosen
    int PurchaseMax = 0;
    int StockCount = 0; // or on the shelf that it is bought for
    bool ShowFavoriteButton = true;
    bool HasLockRecipe = false; // an unknown recipe needs this food
};

struct CompostCellData {
    ::FoodCellData FoodCellData;
    int Count = 0;        // in stock
    int CompostCount = 0; // chosen
    operator const ::FoodCellData&() const { return FoodCellData; }
};

struct CompostViewData {
    int CompostCount = 0;
    int CurrentFarmLevel = 0, EstimatedFarmLevel = 0; // now, and with what is chosen
    int RemainingToNextLevel = 0;
    float FarmLevelProgress = 0, ProgressCurrent = 0; // with and without what is chosen
    bool IsMaxLevel = false;
    int RequiredSoldCount = 0; // before a food may go to the farm
    bool IsLevelUp() const { return CurrentFarmLevel < EstimatedFarmLevel; }
};

struct CookBookCellData {
    FoodCellData FoodData;
    int EventId = 0;
    bool IsDiscovered = false;
    bool IsEvent() const { return EventId != 0; }
};
