/*
 * Plays the end of a sales day: the daily report, a dialog for each unlocked content, the monthly
 * report at a month's end, and the change of scene to the next day's home. ShowResultDialog is the
 * way in and awaits each step, so the dialogs follow one another. They all read
 * day.RestaurantFinishResult, which has to be filled before the call. The user's data is updated
 * after the last dialog and before the scene changes.
 */
#include "data/asset_bundles.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "day/sales_model.h"
#include "engine/bundles.h"
#include "open.h"
#include "player/restaurant/sales_day.h"
#include "player/user_manager.h"
#include "result.h"
#include "ui/shell/scenes.h"

template <class T> static T* push(PrefabKey key) { return GlobalCanvas::MainStack()->Push<T>(key); }

// The references outlive the wait because ShowResultDialog awaits this at once and keeps `guests`
// in its own frame.
static Task<> showDay(SalesModel& day, const std::vector<std::string>& guests,
                      std::function<void(bool)> showMenuBoard) {
    const auto& result = *day.RestaurantFinishResult;
    auto* dialog = push<ResultDialog>(Prefab::ResultDialog);
    dialog->SetGold(result.revenue, result.revenue_updated);
    dialog->SetCustomer(result.sold_customer_count, result.sold_customer_count_updated);
    dialog->SetReturn(result.unsold_customer_count, result.unsold_customer_count_updated);
    dialog->SetSell(result.sold_food_count, result.sold_food_count_updated);
    dialog->SetReputation(result.total_reputation, result.day_reputation, day.ShopLevelsMaster());
    dialog->SetLevel(day.Property.RestaurantLevel, result.shop_level);
    dialog->SetShelves(day.Shelves);
    dialog->SetGuests(guests);
    showMenuBoard(false);
    // The value is turned round: true from the dialog hides the menu board outside, false brings
    // it back. The subscription hangs on the dialog's own `mine`, not on the day.
    dialog->OnShowBoard().subscribe(dialog->mine, [=](bool shown) { showMenuBoard(!shown); });
    // Comes last, when all the values to be shown are in place.
    dialog->StartDailyReport();
    co_await dialog->WaitAsync();
}

static Task<> showMonth(SalesModel& day, std::function<void(bool)> showMenuBoard) {
    const auto& result = *day.RestaurantFinishResult;
    // A missing value counts as 0, and both have to be 0 for this to be the first month: no
    // revenue with a profit of -500 still counts as a month before.
    const bool first = result.last_monthly_revenue.value_or(0) == 0 && result.last_monthly_profit.value_or(0) == 0;
    auto* dialog = push<MonthlyResultDialog>(Prefab::MonthlyResultDialog);
    // Takes the setter as a member pointer, so that each figure treats missing values alike and
    // passes the same `first`.
    const auto set = [&](auto setter, std::optional<int> value, std::optional<int> last, bool isNew) {
        (dialog->*setter)(value.value_or(0), last.value_or(0), isNew, first);
    };
    set(&MonthlyResultDialog::SetCustomer, result.monthly_sold_customer_count,
        result.last_monthly_sold_customer_count, result.monthly_sold_customer_count_updated);
    set(&MonthlyResultDialog::SetRevenue, result.monthly_revenue, result.last_monthly_revenue,
        result.monthly_revenue_updated);
    set(&MonthlyResultDialog::SetProfit, result.monthly_profit, result.last_monthly_profit,
        result.monthly_profit_updated);
    set(&MonthlyResultDialog::SetSoldFood, result.monthly_sold_food_count, result.last_monthly_sold_food_count,
        result.monthly_sold_food_count_updated);
    dialog->SetShelves(day.Shelves);
    showMenuBoard(false);
    dialog->OnShowBoard().subscribe(dialog->mine, [=](bool shown) { showMenuBoard(!shown); });
    dialog->StartReport();
    co_await dialog->WaitAsync();
}

// Fills the dialog before waiting on it. Each call opens one dialog, and the next comes only after
// it has closed.
static Task<> showUnlocked(std::function<void(SalesUnlockDialog&)> fill) {
    auto* dialog = push<SalesUnlockDialog>(Prefab::SalesUnlockDialog);
    fill(*dialog);
    co_await dialog->WaitAsync();
}

// Goes through recipes, then crafts, then morning stocks. An id without a master row is skipped,
// with no dialog.
static Task<> showUnlockContents(const Response::RestaurantFinish& result) {
    // The master rows name items while the dialogs take food ids, so each id goes through this
    // lookup.
    const auto food = DataManager::GetFoodIdByItemId;
    for (int id : result.unlocked_food_recipes)
        if (auto* row = DataManager::GetFoodRecipesMaster(id))
            co_await showUnlocked([=](SalesUnlockDialog& dialog) {
                dialog.SetRecipe(food(row->produced_item_id), RecipeTextType(row->text_type),
                                 {food(row->item_id1), food(row->item_id2), food(row->item_id3)});
            });
    for (int id : result.unlocked_food_crafts)
        if (auto* row = DataManager::GetFoodCraftsMaster(id))
            co_await showUnlocked([=](SalesUnlockDialog& dialog) {
                dialog.SetCraft(food(row->crafted_item_id), food(row->base_item_id));
            });
    for (auto& item : result.unlocked_morning_stocks)
        co_await showUnlocked([=, id = item.value_or(0)](SalesUnlockDialog& dialog) {
            dialog.SetMorningReserve(food(id), DataManager::General().required_morning_stock_count);
        });
}

static void transitionToHome(const SalesModel& day) {
    const auto& result = *day.RestaurantFinishResult;
    const auto& today = day.Property;
    // The calendar works out the next day, rather than a plain addition here.
    const GameDay tomorrow = UserManager::Instance().Calendar.DayAfter(today.Today);
    // Needs both days: the one just ended with its own weather and trend from Property, and the
    // next one with those the server sent in the result.
    SceneTransitionManager::Instance().TransitionToHomeWithChangeDay(
        {.IsFinishSales = true, .ReportData = CreateHomeReport(result)},
        {today.Today, today.WeatherType, today.Trend},
        {tomorrow, WeatherType(result.weather), FoodCategory(result.trend)});
}

// `day` is only referenced, so the caller has to keep it alive until the task ends; `guests` and
// the callback are the coroutine's own copies.
Task<> ShowResultDialog(SalesModel& day, std::vector<std::string> guests, std::function<void(bool)> showMenuBoard) {
    const auto& result = *day.RestaurantFinishResult;
    // Declared outside the loop, so the loader lives until the coroutine ends, through all the
    // dialogs.
    AssetBundleLoader<Sprite> people; // of the results; loaded while the hall still shows
    for (auto* asset : {"00301", "00101"})
        co_await people.LoadAllAssetAsync(AssetBundleName::ScenarioCharacter(asset));
    co_await showDay(day, guests, showMenuBoard);
    co_await showUnlockContents(result);
    // Today is still the day just finished; the change of day comes only with transitionToHome.
    if (day.Property.Today.IsEndOfMonth()) co_await showMonth(day, showMenuBoard);

    auto& user = UserManager::Instance();
    // Has to happen before the transition, so that the home scene starts from the updated data.
    user.UpdateChallengeNotifications(result.updated_challenges);
    user.UpdateRoadmap(result.updated_roadmaps);
    user.User.Restaurant.SetRestaurantSpeed(day.SpeedMode);
    transitionToHome(day);
}
