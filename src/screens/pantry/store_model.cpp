/*
 * Keeps a working copy of the player's shelves and stock, and lets pieces move between the two
 * without a request. Init builds both lists from the player's data; ToShelf, ToStock and
 * ResetShelf then change only the copies and push an update to the listeners. RequestUpdateShelf
 * sends the moves as differences from the player's data. Rebuilding the lists discards moves that
 * were not sent, so the order of sending and refreshing matters. The two lists share one
 * selection, held as a row number plus a flag for the side.
 */
#include "store_model.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include "data/text_manager.h"
#include "player/pantry/pantry_requests.h"
#include "player/pantry/store_sort.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "ui/shell/canvas.h"

StoreModel::StoreModel()
    : StockDataSource(SortGroupType::Food, StoreSort::ApplySortSetting<FoodCellData>, SortSaveType::FoodStock) {}

void StoreModel::Init() {
    auto& user = UserManager::Instance().User;
    // The selection is a row number, and a new order would put another food under it, so it is
    // dropped before the sort changes.
    StockDataSource.OnBeforeChangeSort().subscribe(mine, [this] { StoreViewData.SelectingIndex = -1; });
    auto setting = user.Sort.GetSortSetting(SortSaveType::FoodStock);
    setting.HasFilterText = setting.SortFavorite = true;
    setting.TabFilter = FilterType::None; // the screen opens on all foods
    StockDataSource.SetSortSetting(setting);
    CreateShelfDataList();
    CreateStockDataList();
    UpdateShelfCapacity();
    StoreViewData.EnableOperationOption =
        user.Restaurant.IsOptionEnabled(SettingOptionType::EnableStoreOperationOption);
    StoreViewData.ShelfTotalCount = ShelfTotalCount();
    UpdateStoreView();
}

int StoreModel::ShelfTotalCount() const {
    int total = 0;
    for (auto& shelf : _shelfCellDataList)
        if (!shelf.IsEmpty()) total += shelf.Count;
    return total;
}

// The count is widened before it is multiplied: 999 pieces at 3,000,000 make 2,997,000,000, which
// no longer fits in 32 bits.
int64_t StoreModel::Takings() const {
    int64_t coins = 0;
    for (auto& shelf : _shelfCellDataList)
        if (!shelf.IsEmpty()) coins += int64_t(shelf.Count) * shelf.Price;
    return coins;
}

bool StoreModel::HasEmptyShelf() const { return std::ranges::any_of(_shelfCellDataList, &FoodCellData::IsEmpty); }

// An empty place keeps its entry, so an index here is also the index of the place among the
// player's shelves.
void StoreModel::CreateShelfDataList() {
    _shelfCellDataList.clear();
    for (auto& shelf : player().FoodInventory.Shelves()) {
        auto& place = _shelfCellDataList.emplace_back();
        if (shelf.IsEmpty()) continue;
        place = player().FoodInventory.CreateFoodCellData(shelf.FoodsId);
        // CreateFoodCellData also fills the stock list, where its count is left alone; here the
        // pieces on the shelf take its place.
        place.Count = shelf.Count;
    }
    // Cleared first, or a slot found earlier would remain once none can be unlocked.
    UnlockDataSlot = {};
    const auto places = UserManager::Instance().UnlockedSlot.ShelvesSlot();
    if (auto* next = findBy(places, &DataSlot::CanUnlock, true)) UnlockDataSlot = *next;
}

// Gathers the foods in stock, on the shelves and open for purchase, each shelf or purchase id
// added once. A food whose pieces all stand on the shelves needs a row too, since ToStock adds to
// an existing row and makes none.
void StoreModel::CreateStockDataList() {
    std::vector<int> ids;
    for (auto& stock : player().FoodInventory.Stocks()) ids.push_back(stock.FoodId);
    for (auto& shelf : player().FoodInventory.Shelves()) addOnce(ids, shelf.FoodsId); // they may go back
    for (int id : player().FoodInventory.UnlockedPurchaseFoodIds) addOnce(ids, id);
    std::vector<Food> foods;
    for (int id : ids)
        if (DataManager::GetFoodsMaster(id)) // an update may have taken it away
            foods.push_back(std::make_shared<FoodCellData>(player().FoodInventory.CreateFoodCellData(id)));
    // These are new cell objects, so row numbers and raw pointers taken from the old list must not
    // be used afterwards.
    StockDataSource.SetDataSource(std::move(foods));
    StockDataSource.ApplySortSetting();
}

void StoreModel::UpdateShelfCapacity() {
    StoreViewData.ShelfCapacity = player().FoodInventory.ShelfCapacity;
    // At the top when no level in the table has a higher id: with ids up to 10, that is so at
    // level 10.
    StoreViewData.IsMaxShelfLevel = std::ranges::none_of(
        DataManager::Master.ShelfLevels, [](auto& level) { return level.id > player().FoodInventory.ShelfLevel; });
}

// Both lists come anew from the player's data and lose moves not yet sent. Row numbers may change
// as well, so a caller with a selection has to find it again or clear it.
void StoreModel::refresh() {
    CreateStockDataList();
    CreateShelfDataList();
    StoreViewData.ShelfTotalCount = ShelfTotalCount();
}

// The empty value stands for KeepPosition, so moving pieces does not make the list jump.
void StoreModel::UpdateStoreView() { _onUpdateStore.push({}); }

void StoreModel::UpdateStockList() {
    refresh();
    UpdateStoreView();
}

int StoreModel::PlaceOf(int foodId, bool onShelf) const {
    const int count = onShelf ? int(_shelfCellDataList.size()) : StockDataSource.DataCount();
    for (int i = 0; i < count; i++)
        if ((onShelf ? _shelfCellDataList[size_t(i)] : *StockDataSource[i]).FoodId == foodId) return i;
    return -1;
}

// Does nothing for an id of 0 or less, or for a food that has no row in the list at present.
void StoreModel::ShowInStock(int foodId) {
    if (const int place = foodId > 0 ? PlaceOf(foodId, false) : -1; place >= 0)
        _onUpdateStore.push({ScrollerReloadData::SetPositionByIndex, double(place)});
}

void StoreModel::UpdateStockListKeepState(int targetFoodId, double position) {
    const bool isShelf = StoreViewData.IsSelectingShelf;
    int selected = StoreViewData.SelectingIndex;
    if (selected >= 0) { // the dish may stand elsewhere afterwards
        // The food is noted before the refresh because its row may change: chosen in row 4, it may
        // come back in row 2.
        const int food = (isShelf ? _shelfCellDataList[size_t(selected)] : *StockDataSource[selected]).FoodId;
        refresh();
        selected = PlaceOf(food, isShelf);
    } else refresh();
    if (selected >= 0) SelectCell(selected, isShelf);
    // Three outcomes: a target with a row is scrolled to, a target without one leaves the list
    // where it is, and with no target the given position is restored.
    const int target = targetFoodId > 0 ? PlaceOf(targetFoodId, false) : -1;
    if (target >= 0) _onUpdateStore.push({ScrollerReloadData::SetPositionByIndex, double(target)});
    else if (targetFoodId > 0) UpdateStoreView();
    else _onUpdateStore.push({ScrollerReloadData::SetPosition, position});
}

// Turns filtering off if the food is not among the listed rows. Call it before looking for the
// row, since PlaceOf gives -1 for a food that is not listed.
void StoreModel::CheckFoodIsFiltered(int foodId) {
    if (findBy(StockDataSource.DataList(), [](auto& food) { return food->FoodId; }, foodId)) return;
    StockDataSource.SetIsFiltering(false);
    _onFilterDisabled.push();
}

// Pushes no event and leaves IsSelectingShelf alone; the callers update the view afterwards.
void StoreModel::clearSelection() {
    StoreViewData.IsExistSelectingStock = false;
    StoreViewData.SelectingIndex = -1;
}

// An empty place cannot be chosen and gives -1, though the side still changes to the shelves. A
// stock row with 0 pieces can be chosen, and IsExistSelectingStock tells that nothing can be taken
// from it. An index outside the shelves throws, because of at().
void StoreModel::SelectCell(int cellIndex, bool isShelf) {
    if (isShelf) {
        const bool empty = _shelfCellDataList.at(size_t(cellIndex)).IsEmpty();
        StoreViewData.SelectingIndex = empty ? -1 : cellIndex;
        StoreViewData.IsExistSelectingStock = false;
    } else {
        StoreViewData.SelectingIndex = cellIndex;
        StoreViewData.IsExistSelectingStock = StockDataSource[cellIndex]->Count > 0;
    }
    StoreViewData.IsSelectingShelf = isShelf;
    _onSelectCell.push();
}

// With row 3 of the shelves chosen, asking for the shelves gives 3 and asking for the stock gives
// -1.
int StoreModel::GetSelectedCellIndex(bool isShelf) const {
    return isShelf == StoreViewData.IsSelectingShelf ? StoreViewData.SelectingIndex : -1;
}

// Searches Source() rather than the listed rows, so pieces can return to a food that the filter
// hides.
FoodCellData* StoreModel::GetStockCellData(int foodId) const {
    auto* food = findBy(StockDataSource.Source(), [](auto& f) { return f->FoodId; }, foodId);
    return food ? food->get() : nullptr;
}
FoodCellData* StoreModel::GetShelfCellData(int foodId) {
    return findBy(_shelfCellDataList, &FoodCellData::FoodId, foodId);
}

// Moves pieces of the chosen stock row to the place its food already has, or else to the first
// empty one. Without a chosen stock row it does nothing.
void StoreModel::ToShelf(int count) {
    auto& view = StoreViewData;
    if (view.IsSelectingShelf || !view.IsSelecting()) return;
    auto& stock = *StockDataSource[view.SelectingIndex];
    auto* shelf = GetShelfCellData(stock.FoodId); // a food has one place
    auto* place = shelf ? shelf : findBy(_shelfCellDataList, &FoodCellData::IsEmpty, true);
    // Refused only when there is no room or no place at all, and the count asked for goes to the
    // listeners. A partial fit is no refusal.
    if (view.IsShelfFull() || !place) return _onCancelAddToShelf.push(count);
    // The least of the three wins: 50 asked, room for 30 and 12 in stock move 12.
    const int moved = std::min({count, view.ShelfAvailableCapacity(), stock.Count});
    // Stands before the place is filled, so a food with nothing to move does not take up an empty
    // place.
    if (moved <= 0) return;
    if (!shelf) {
        *place = stock;
        // The copy brought along the count of the stock, which must go before the moved pieces are
        // added.
        place->Count = 0;
    }
    stock.Count -= moved;
    place->Count += moved;
    view.IsExistSelectingStock = stock.Count > 0;
    view.ShelfTotalCount = ShelfTotalCount();
    UpdateStoreView();
}

void StoreModel::ToStock(int count) {
    auto& view = StoreViewData;
    if (!view.IsSelectingShelf || !view.IsSelecting()) return;
    auto& shelf = _shelfCellDataList[size_t(view.SelectingIndex)];
    const int moved = std::min(count, shelf.Count);
    shelf.Count -= moved;
    // The stock row is found by the food of the shelf, so this has to come before the place is
    // emptied.
    if (auto* stock = GetStockCellData(shelf.FoodId)) stock->Count += moved;
    if (shelf.Count == 0) {
        shelf.SetEmptyShelf();
        // Choosing the same place again finds it empty, which sets the selection to -1 and tells
        // the listeners.
        SelectCell(view.SelectingIndex, true);
    }
    view.ShelfTotalCount = ShelfTotalCount();
    UpdateStoreView();
}

void StoreModel::ResetShelf() {
    for (auto& shelf : _shelfCellDataList) {
        if (shelf.IsEmpty()) continue;
        if (auto* stock = GetStockCellData(shelf.FoodId)) stock->Count += shelf.Count;
        shelf.SetEmptyShelf();
    }
    auto& view = StoreViewData;
    view.ShelfTotalCount = 0;
    if (view.IsSelectingShelf) clearSelection();
    else if (view.IsSelecting()) view.IsExistSelectingStock = StockDataSource[view.SelectingIndex]->Count > 0;
    UpdateStoreView();
}

void StoreModel::ChangeStockTab(FilterType filterType) {
    auto setting = StockDataSource.SortSetting();
    setting.TabFilter = filterType;
    StockDataSource.SetSortSetting(setting);
    UpdateStoreView();
}

// Ids come from the old and the new shelves, so a food taken off entirely still gets its negative
// difference. With 10 of one food and 5 of another before, and 0 and 8 now, -10 and 3 are sent.
// Foods without a change go along with 0, but if nothing changed at all no request is made and the
// result is true.
Task<bool> StoreModel::RequestUpdateShelf() {
    std::vector<int> ids; // what stood there first, in its old order
    for (auto& shelf : player().FoodInventory.Shelves())
        if (!shelf.IsEmpty()) addOnce(ids, shelf.FoodsId);
    for (auto& shelf : _shelfCellDataList)
        if (!shelf.IsEmpty()) addOnce(ids, shelf.FoodId);
    List<Definition::ShelfFood> foods;
    bool changed = false;
    for (int id : ids) {
        auto* shelf = GetShelfCellData(id);
        const int diff = (shelf ? shelf->Count : 0) - player().FoodInventory.GetShelfCount(id);
        foods.push_back({.item_id = player().FoodInventory.GetStockData(id).ItemId, .diff = diff});
        changed |= diff != 0;
    }
    if (!changed) co_return true;
    co_return co_await PantryRequests::UpdateShelf(std::move(foods), int(_shelfCellDataList.size()));
}

Task<> StoreModel::RequestUnlockShelf(int unlockConditionsId) {
    ConnectingScope connecting; // both requests as one
    // The moves go first, because the rebuild below would lose them. If sending them fails, the
    // shelf is not unlocked and the lists stay as they are.
    if (!co_await RequestUpdateShelf() || !co_await PantryRequests::UnlockShelf(unlockConditionsId)) co_return;
    UpdateStockList();
}

// Gives the gain in room, or 0 if the request failed. The lists are not rebuilt, so moves not yet
// sent remain.
Task<int> StoreModel::RequestExpandShelfCapacity(int unlockCount) {
    const int before = player().FoodInventory.ShelfCapacity;
    if (!co_await PantryRequests::ExpandShelf(player().FoodInventory.ShelfLevel + unlockCount)) co_return 0;
    UpdateShelfCapacity();
    UpdateStoreView();
    co_return player().FoodInventory.ShelfCapacity - before;
}

Task<std::optional<StoreModel::ReproductionPlan>> StoreModel::RequestReproductionPlan() {
    const auto answer = co_await send<ApiName::ShelfConfirm>();
    if (!answer) co_return std::nullopt;
    // An item missing from the list counts as 0.
    const auto countOf = [](const List<Definition::Item>& items, int id) {
        auto* item = findBy(items, &Definition::Item::item_id, std::optional(id));
        return item ? item->count : 0;
    };
    ReproductionPlan plan;
    for (auto& shelf : answer->prev_shelves) {
        const int id = shelf.item_id.value_or(0), food = DataManager::GetFoodIdByItemId(id);
        if (food == 0 || shelf.count == 0) continue; // an update may have taken it away
        const int bought = countOf(answer->expected_bought_items, id),
                  crafted = countOf(answer->expected_crafted_items, id),
                  missing = countOf(answer->expected_incomplete_items, id);
        // What is neither bought, crafted nor missing comes from stock: 20 needed with 5 bought, 3
        // crafted and 2 missing leave 10.
        plan.Foods.push_back({.FoodId = food,
                              .RequiredCount = shelf.count,
                              .FromStockCount = shelf.count - bought - crafted - missing,
                              .FromBuyCount = bought,
                              .FromCraftCount = crafted});
    }
    using enum StoreReproductionData::ReproductionState;
    const int cost = answer->expected_total_cost;
    // Also true for an empty plan, as when none of the old foods exist any more.
    plan.IsNothingLeft = std::ranges::all_of(plan.Foods, [](auto& food) { return food.Count() == 0; });
    // Missing items outweigh the cost: the purchase message is chosen only if nothing is missing
    // and the cost is above 0.
    plan.Message =
        plan.IsNothingLeft
            ? TextManager::Get("ui_shelf_reproduction_shortage")
            : StoreReproductionData::GetReproductionMessage(!answer->expected_incomplete_items.empty() ? LackOfStock
                                                            : cost > 0 ? SuccessWithPurchase
                                                                       : Success,
                                                            cost);
    co_return plan;
}

// On failure nothing changes here. On success the selection goes first, as its row may now hold
// another food, and the listeners hear of the new shelves after the lists are rebuilt.
Task<bool> StoreModel::RequestLoadShelf() {
    if (!co_await PantryRequests::LoadShelf()) co_return false;
    clearSelection();
    UpdateStockList();
    _onReproduceShelf.push();
    co_return true;
}
