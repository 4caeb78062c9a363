/*
 * Finds the dishes that may be composted and works out how the chosen amounts would move the farm
 * level. Init gathers the dishes, then recalculates and pushes the view data; a changed count
 * repeats only the second step. After a successful request Init runs again on the new stock, and
 * then the result is announced.
 */
#include "compost_model.h"
#include "data/data_manager.h"
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "engine/analytics.h"
#include "player/holdings/item_views.h"
#include "player/pantry/pantry_requests.h"
#include "player/pantry/store_sort.h"
#include "player/user_manager.h"

CompostModel::CompostModel()
    : FoodList(SortGroupType::Food, StoreSort::ApplySortSetting<CompostCellData>, SortSaveType::Compost) {}

void CompostModel::Init() {
    // The dishes come first, since the calculation sums over FoodList.
    UpdateSourceData();
    UpdateViewData();
    _onUpdateScroller.push();
}

void CompostModel::UpdateViewData() {
    CalculateFarmProgress();
    _onUpdateViewData.push(ViewData);
}

void CompostModel::UpdateSourceData() {
    ViewData.RequiredSoldCount = DataManager::General().required_sold_count_for_compost;
    std::vector<std::shared_ptr<CompostCellData>> foods;
    for (auto& stock : player().FoodInventory.Stocks()) {
        // Passes over dishes with no stock left and those the master data doesn't know.
        if (stock.Count <= 0 || !DataManager::GetFoodsMaster(stock.FoodId)) continue;
        const auto food = player().FoodInventory.CreateFoodCellData(stock.FoodId);
        // Reaching the number is enough: with 10 required, 10 sold gets a dish listed and 9 does
        // not.
        if (food.SoldCount < ViewData.RequiredSoldCount) continue;
        foods.push_back(std::make_shared<CompostCellData>(CompostCellData{food, food.Count}));
    }
    FoodList.SetDataSource(std::move(foods));
    FoodList.SetSortSetting(player().User.Sort.GetSortSetting(SortSaveType::Compost));
}

void CompostModel::CalculateFarmProgress() {
    auto& view = ViewData;
    auto& levels = DataManager::Master.FarmLevels;
    const int before = player().Restaurant.TotalCompostCount;
    view.CompostCount = 0;
    // Sums over the same list that GetCompostItemList reads, so the number shown and the request
    // agree.
    for (auto& cell : FoodList.DataList()) view.CompostCount += cell->CompostCount;
    const int total = before + view.CompostCount;
    view.CurrentFarmLevel = view.EstimatedFarmLevel = player().Restaurant.FarmLevel;
    view.RemainingToNextLevel = 0;
    view.FarmLevelProgress = view.ProgressCurrent = 0;

    // The first threshold above the total is the next level. A total of exactly 100 has reached a
    // level that needs 100. This relies on the rows being in rising order.
    auto next = std::ranges::find_if(levels, [=](auto& row) { return row.required_composted_count > total; });
    // No threshold is left, so the highest id is the estimate. Remaining and progress stay 0, and
    // the view draws a full bar from that.
    if (next == levels.end()) {
        for (auto& row : levels) view.EstimatedFarmLevel = std::max(view.EstimatedFarmLevel, row.id);
        view.IsMaxLevel = view.EstimatedFarmLevel == view.CurrentFarmLevel;
        return;
    }
    const auto from = [](int level) {
        auto* row = DataManager::GetFarmLevelsMaster(level);
        // A level without a row starts at 0.
        return row ? row->required_composted_count : 0;
    };
    const auto rate = [&](int count, int start) {
        // The share of the way from start to the next threshold: 150 between 100 and 200 gives
        // 0.5. The divisor is above zero as long as start lies below that threshold.
        return float(count - start) / float(next->required_composted_count - start);
    };
    view.IsMaxLevel = false;
    // Relies on level ids that follow each other without gaps.
    view.EstimatedFarmLevel = next->id - 1;
    view.RemainingToNextLevel = next->required_composted_count - total;
    view.FarmLevelProgress = rate(total, from(view.EstimatedFarmLevel));
    // Measured against the threshold after the estimated level, so it fits the bar only while no
    // level is gained; otherwise the view shows 0.
    view.ProgressCurrent = rate(before, from(view.CurrentFarmLevel));
}

void CompostModel::ChangeCompostValue(int dataIndex, int compostCount) {
    // The count is taken as it comes, without a check against the stock.
    FoodList[dataIndex]->CompostCount = compostCount;
    UpdateViewData();
}

std::vector<ItemViewData> CompostModel::GetCompostItemList() const {
    std::vector<ItemViewData> items;
    for (auto& cell : FoodList.DataList())
        if (cell->CompostCount > 0)
            items.push_back({.ItemMasterId = cell->FoodCellData.ItemId,
                             .Id = cell->FoodCellData.FoodId,
                             .ItemTypeInt = int(ItemType::Food),
                             .ItemCount = cell->CompostCount});
    return items;
}

void CompostModel::ExecuteCompost() {
    if (ViewData.CompostCount != 0) mine.start(RequestCompost());
}

std::vector<ItemViewData> CompostModel::CandidateItems(int beforeLevel, int afterLevel) {
    std::vector<ItemViewData> items;
    // Leaves out the starting level and includes the last: from 3 to 5 gives the items of 4 and 5,
    // and equal levels give none.
    for (int level = beforeLevel + 1; level <= afterLevel; level++)
        if (auto* row = DataManager::GetFarmLevelsMaster(level)) items.push_back(itemView(row->candidate_item_id, 1));
    return items;
}

Task<> CompostModel::RequestCompost() {
    List<Definition::Item> foods;
    for (auto& item : GetCompostItemList()) foods.push_back({.item_id = item.ItemMasterId, .count = item.ItemCount});
    const auto levels = co_await PantryRequests::Compost(std::move(foods));
    // Without a result the stock, the chosen counts and the screen stay as they were, and no
    // completion is announced.
    if (!levels) co_return;
    if (levels->After > levels->Before) AnalyticsManager::AfFarmLevel(levels->After);
    // Refreshes the screen before the level-up dialog can cover it. The result below is built from
    // the answer, as ViewData has been recalculated by then.
    Init();
    _onCompleteCompost.push({levels->Before, levels->After, CandidateItems(levels->Before, levels->After)});
}
