/*
 * Turns the finished day into a report, sends it and keeps the answer. FinishRequest reads the
 * model without changing it. RequestFinishGame hands that report to finishDay, which writes a
 * successful answer to a file before it returns, and then stores the answer in
 * RestaurantFinishResult.
 */
#include "data/local_data.h"
#include "player/send.h"
#include "sales_model.h"

Request::RestaurantFinish SalesModel::FinishRequest() const {
    Request::RestaurantFinish request{.token = RestaurantToken,
                                      .sold_customer_count = CustomerModel.TotalSuccessCount,
                                      .unsold_customer_count = CustomerModel.TotalReturnCount,
                                      .staff_recovery_used_count = BoosterRecovery.UsedCount,
                                      .cooking_speed_booster_used_count = BoosterSpeed.UsedCount};
    for (auto* staff : _allStaffList) request.staff_hps.push_back({.id = staff->StaffId(), .hp = staff->Health});
    for (auto& shelf : Shelves) {
        // Only shelves that sold or restocked get an entry in those two lists, while the
        // popularity of every shelf is reported.
        if (shelf.SoldCountInSales > 0)
            request.sold_foods.push_back({.item_id = shelf.ItemId, .count = shelf.SoldCountInSales});
        if (shelf.ReservedAmount > 0)
            request.auto_stocked_foods.push_back({.item_id = shelf.ItemId, .count = shelf.ReservedAmount});
        request.popularities.push_back(
            {.item_id = shelf.ItemId,
             .popularity = int(DataManager::FoodPopularityToRankType(shelf.FoodPopularity))});
    }
    return request;
}

// What the night brought reaches the player's records with the next home; until one has told it, it lies in a file.
static Task<Answer<Response::RestaurantFinish>> finishDay(Request::RestaurantFinish day) {
    const auto answer = co_await ask<ApiName::RestaurantFinish>(std::move(day));
    if (answer) LocalData::Save(*answer, LocalSavePath::Night, true);
    co_return answer;
}

Task<> SalesModel::RequestFinishGame() {
    const auto answer = co_await onPlayer(finishDay(FinishRequest()));
    // Leaves before the assignment, so RestaurantFinishResult is set here only by a successful
    // answer.
    if (!answer) throw Cancelled{};
    RestaurantFinishResult = *answer;
}
