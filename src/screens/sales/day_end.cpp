#include "day/sales_model.h"
#include "open.h"
#include "player/restaurant/sales_day.h"
#include "player/user_manager.h"
#include "ui/shell/canvas.h"
#include "ui/shell/scenes.h"

static void transitionToHome(const SalesModel& day) {
    const auto& result = *day.RestaurantFinishResult;
    const auto& today = day.Property;
    const GameDay tomorrow = UserManager::Instance().Calendar.GetGameDay(today.Today.CalenderId + 1);
    SceneTransitionManager::Instance().TransitionToHomeWithChangeDay(
        {.IsFinishSales = true, .ReportData = CreateHomeReport(result)},
        {today.Today, today.WeatherType, today.Trend},
        {tomorrow, WeatherType(result.weather), FoodCategory(result.trend)});
}

Task<> ShowResultDialog(SalesModel& day, std::function<void(bool)>) {
    const auto& result = *day.RestaurantFinishResult;
    auto& user = UserManager::Instance();
    user.UpdateChallengeNotifications(result.updated_challenges);
    user.UpdateRoadmap(result.updated_roadmaps);
    user.User.Restaurant.SetRestaurantSpeed(day.SpeedMode);
    transitionToHome(day);
    co_return;
}

// Until there is a hall to look at, the day passes in a moment.
static Task<> passDay(TransitionSales input) {
    const BlockerScope noTouches;
    SalesModel day;
    constexpr int queue = 6;
    day.Init(input, queue, DataManager::Master);
    day.StartGame();
    for (int tick = 1; day.RestaurantState == SalesState::Open; tick++) {
        day.ProcessGame();
        if (tick % 200 == 0) co_await nextFrame();
    }
    co_await day.RequestFinishGame();
    co_await ShowResultDialog(day, [](bool) {});
}

void OpenSales(TransitionSales day) {
    if (PrefabRegister::Has(Prefab::Sales)) SceneTransitionManager::Instance().TransitionToSales(std::move(day));
    else GlobalCanvas::Instance()->mine.start(passDay(std::move(day)));
}
