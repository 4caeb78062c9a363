#pragma once
#include "player/pantry/store_reproduction.h"
#include "player/sortable_data_source.h"
#include "player/staff/unlocked_slot.h"
#include "player/views/store_view_data.h"
#include "ui/shell/controllers.h"

struct ScrollerReloadData { // how the list of the stock stands after it was filled anew
    enum Type { KeepPosition, SetPosition, SetPositionByIndex } ReloadType = KeepPosition;
    double Value = 0;
};

// What the player moves between stock and shelves lives here only, until the moves are sent together.
class StoreModel : public BaseModel {
public:
    using Food = std::shared_ptr<FoodCellData>; // shared by the list and what shows of it

    StoreModel();
    SortableDataSource<Food> StockDataSource;
    ::StoreViewData StoreViewData;
    DataSlot UnlockDataSlot; // the next shelf that can be opened, if there is one

    const std::vector<FoodCellData>& ShelfDataList() const { return _shelfCellDataList; }
    int ShelfTotalCount() const;
    int64_t Takings() const; // when all of it is sold
    bool HasEmptyShelf() const;
    Stream<ScrollerReloadData> OnUpdateStore() const { return _onUpdateStore; }
    Stream<> OnSelectCell() const { return _onSelectCell; }
    Stream<> OnReproduceShelf() const { return _onReproduceShelf; }
    Stream<> OnFilterDisabled() const { return _onFilterDisabled; }
    Stream<int> OnCancelAddToShelf() const { return _onCancelAddToShelf; } // no room for so many

    void Init() override;
    void UpdateStockList();
    // After a look at one food: the selection stays, and the list shows that food, or stands where it stood.
    void UpdateStockListKeepState(int targetFoodId, double position);
    void UpdateStoreView();
    void UpdateShelfCapacity();
    void CheckFoodIsFiltered(int foodId);

    void SelectCell(int cellIndex, bool isShelf);
    int GetSelectedCellIndex(bool isShelf) const;
    int PlaceOf(int foodId, bool onShelf) const; // its row; -1: none
    void ShowInStock(int foodId);                // the list scrolls to it
    FoodCellData* GetStockCellData(int foodId) const;
    FoodCellData* GetShelfCellData(int foodId);

    void ToShelf(int count);
    void ToStock(int count);
    void ResetShelf();
    void ChangeStockTab(FilterType filterType);

    Task<bool> RequestUpdateShelf(); // false: it failed, and the moves are kept
    Task<> RequestUnlockShelf(int unlockConditionsId);
    Task<int> RequestExpandShelfCapacity(int unlockCount); // how many more pieces there is room for
    struct ReproductionPlan { // the shelves of the last sales day, as far as they can be had again
        std::vector<StoreReproductionFoodData> Foods;
        std::string Message;
        bool IsNothingLeft = false;
    };
    Task<std::optional<ReproductionPlan>> RequestReproductionPlan();
    Task<bool> RequestLoadShelf();

private:
    void CreateShelfDataList();
    void CreateStockDataList();
    void refresh();
    void clearSelection();
    std::vector<FoodCellData> _shelfCellDataList; // one a place; an empty place has no food
    Subject<ScrollerReloadData> _onUpdateStore;
    Subject<> _onSelectCell, _onReproduceShelf, _onFilterDisabled;
    Subject<int> _onCancelAddToShelf;
};
