/*
 * Opens the game's real dialogs with fixed, made-up contents, so that they can be looked at
 * without playing up to them. Most previews push a dialog on the main stack, fill it and wait
 * until it is gone before the next one comes. The home report differs: it travels with a change of
 * scene.
 */
#include "api/schema/definition.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "debug_menu.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "screens/bonds/promotion.h"
#include "screens/bonus/open.h"
#include "screens/sales/result.h"
#include "ui/pages/films.h"
#include "ui/shell/scenes.h"

template <class T> static T* push(PrefabKey key, PushOptions options = {}) {
    return GlobalCanvas::MainStack()->Push<T>(key, std::move(options));
}

Task<> DebugMenu::ShowLoginBonus(int loginBonusId, int day) {
    // Uses the first pool entry that matches bonus and day; if there is none, the task ends
    // without a dialog.
    for (auto& pool : DataManager::Master.LoginBonusPools)
        if (pool.login_bonus_id == loginBonusId && pool.day == day) {
            const Definition::LoginBonusReward reward{
                .bonus_pool_id = pool.id, .login_bonus_id = loginBonusId, .item_id = pool.item_id, .count = 1};
            co_return co_await OpenLoginBonusDialog(reward);
        }
}

Task<> DebugMenu::ShowPromoteDialogs() {
    // Shows staff member 1 at rarities 2 to 6, one dialog after the other, and stops at the first
    // rarity without a parameter row.
    for (int rarity = 2; rarity <= 6; ++rarity) {
        const auto* row = DataManager::GetStaffParametersMaster(1, rarity);
        if (!row) co_return;
        const auto staff = StaffRoom::CreateDefaultStaffData(1);
        staff->UpdateData(true, rarity, row->max_hp, row->max_hp, 1, StaffAbilities::of(*row));
        auto* dialog = push<StaffPromoteDialog>(Prefab::StaffPromoteDialog);
        // Becomes null when the item is destroyed, so the wait below never touches a dialog that
        // is already gone.
        QPointer<QQuickItem> shown = dialog->Root;
        dialog->SetStaff(*staff);
        co_await until([shown] { return !shown; });
    }
}

Task<> DebugMenu::ShowRewardedAd() {
    setVisible(false); // it plays below the workshop
    const bool seen = co_await RewardedAdManager::Instance().ShowRewardedAdAsync(false);
    // Comes back whether or not the film was seen, and before the message is shown.
    setVisible(true);
    _testView->tell(seen ? "再生しました" : "再生に失敗しました");
}

Task<> DebugMenu::ShowSalesResult() {
    std::vector<SalesShelf> shelves{{30001, 1, 15, 10}, {30002, 2, 20, 10}, {30003, 3, 25, 0}, {30004, 4, 30, 20}};
    shelves.front().AddSoldCount(10);
    auto* day = push<ResultDialog>(Prefab::ResultDialog);
    day->SetGold(500, true);
    day->SetCustomer(1, true);
    day->SetReturn(10, false);
    day->SetSell(20, false);
    day->SetReputation(110, 50, DataManager::Master.ShopLevels);
    day->SetLevel(8, 9);
    day->SetShelves(shelves);
    day->SetGuests({"guest_human_1"});
    day->StartDailyReport();
    // The monthly report is pushed only after the daily one is done; both show the same shelves.
    co_await day->WaitAsync();

    auto* month = push<MonthlyResultDialog>(Prefab::MonthlyResultDialog);
    month->SetCustomer(20, 0, false, false);
    month->SetRevenue(500, 50, false, true);
    month->SetProfit(10, 0, true, true);
    month->SetSoldFood(200, 100, true, false);
    month->SetShelves(shelves);
    month->StartReport();
    co_await month->WaitAsync();
}

Task<> DebugMenu::ShowUnlockedContents() {
    // Recipe 3 has to be in the tables, since the row is used directly.
    const auto& recipe = *DataManager::GetFoodRecipesMaster(3);
    // Recipes name items, while the dialog takes foods, so each id passes through this.
    const auto food = DataManager::GetFoodIdByItemId;
    const int seaweed = food(30011);
    const auto& general = DataManager::General();
    // Each call makes a new dialog and returns when it is done. The callers await it at once, so
    // what their lambdas capture by reference is still alive when fill runs.
    const auto show = [](auto fill) -> Task<> {
        auto* dialog = push<SalesUnlockDialog>(Prefab::SalesUnlockDialog, {.fullScreen = true});
        fill(*dialog);
        co_await dialog->WaitAsync();
    };
    // The same recipe appears twice, once with each text; with the two reserve dialogs that makes
    // four in a row.
    for (auto text : {RecipeTextType::Default, RecipeTextType::Inspiration})
        co_await show([&](SalesUnlockDialog& dialog) {
            dialog.SetRecipe(food(recipe.produced_item_id), text,
                             {food(recipe.item_id1), food(recipe.item_id2), food(recipe.item_id3)});
        });
    co_await show([&](auto& dialog) { dialog.SetMorningReserve(seaweed, general.required_morning_stock_count); });
    co_await show([&](auto& dialog) { dialog.SetAutoReserve(seaweed, general.required_open_stock_count); });
}

Task<> DebugMenu::ShowHomeReport() {
    const auto rice = itemView(30002, 1);
    // No dialog is pushed here: the results go along with the transition as if a sales day had
    // just ended, with one stack of rice serving as exploration reward, harvest and reserve.
    SceneTransitionManager::Instance().TransitionToHome(
        {.IsFinishSales = true,
         .ReportData = {.ExploreResults = {{.ExploreId = 1,
                                            .Rewards = {ToItemOrEquipmentViewData(rice)},
                                            .TreasureTokens = {"aaaa"},
                                            .RestartType = ExploreRestartType::Disbanded}},
                        .FarmResult = {rice},
                        .ReserveResult = {rice}}});
    // Ends as soon as the transition has been asked for, without waiting for the report.
    co_return;
}
