/*
 * Runs a guided sales day on the sales model and its stage, after a fixed timetable. OnAwake fills
 * the model and then the timetable, load shows the opening and starts the game, and run calls
 * Frame until the restaurant is no longer open. Frame advances the model and starts a story when
 * the elapsed tick has one; the story pauses the model and resumes it at its end. When the model
 * reports the end of the sale, ShowTutorialResult plays the evening, moves the checkpoint on and
 * changes the day.
 */
#include "screens/sales/sales.h"
#include "base/log.h"
#include "controller.h"
#include "data/data_manager.h"
#include "player/restaurant/game_tick.h"
#include "player/user_manager.h"
#include "results.h"
#include "screens/story/open.h"

// The two guided sales days: the real hall and the real day, but guests, orders and tiredness come by the clock.
class TutorialSalesSceneController : public SceneController<SalesModel, SalesView> {
protected:
    void OnAwake(TransitionParameter& parameter) override;
    bool EnableTapEffect() const override { return false; }
    void SubscribeEvent() override;
    void OnStart() override { mine.start(loadScene(load())); }
    void OnPlayBGM() override { View->_gameController->PlayBGM(SeasonType::Wintergrim); }

private:
    enum class TutorialSalesEvent { TutorialCustomer = 1, TutorialIncense };
    void script();
    void SetInteractable(bool on);
    Task<> load();
    Task<> run();
    void Frame(double seconds);
    Task<> ShowTutorialEvent(TutorialSalesEvent event);
    Task<> ShowIncense();
    Task<> ShowTutorialResult();
    int _tutorialRestaurantId = 0;
    // Filled by script() and compared with the exact elapsed tick in Frame.
    std::map<int, TutorialSalesEvent> _tutorialEvents; // by tick
    // An id other than 1 counts as the second day here, while script() plans nothing for ids
    // besides 1 and 2.
    bool first() const { return _tutorialRestaurantId == 1; }
};

void TutorialSalesSceneController::OnAwake(TransitionParameter& parameter) {
    _tutorialRestaurantId = parameter.Sales.TutorialRestaurantId;
    parameter.Sales.DecorationDataList = TutorialMasterData::Decorations();
    // Init comes before the prices, which are written into the model's shelves, and before
    // script(), which reads GameSpeed and MoveTicksToCounter from the model.
    Model->Init(parameter.Sales, NaviController::QueueSize, DataManager::Master);
    Model->SetBlockSettings(true, true);
    for (auto& shelf : Model->Shelves) shelf.Price = TutorialMasterData::PriceOf(shelf.FoodId);
    parameter.IsSceneLoading = true;
    script();
}

void TutorialSalesSceneController::script() {
    const auto at = [this](int hour, int minute) { return GameTick::TimeToTick(hour, minute, Model->GameSpeed); };
    const auto guest = [this](int tick, int customer, int pattern) {
        Model->AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(tick, customer, pattern));
    };
    const auto order = [this](int tick, std::vector<int> foods) {
        std::vector<TutorialFood> dishes;
        for (int food : foods) dishes.push_back({food, 1});
        Model->AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(tick, std::move(dishes)));
    };
    // One event each half hour from 11:00 on: i = 3 gives hour 11 + 1 and minute 30, so 12:30.
    // tire(12) ends at 16:30 and tire(8) at 14:30.
    const auto tire = [&](int halfHours) {
        for (int i = 0; i < halfHours; i++)
            Model->AddSpecialEvent(SalesSpecialEvent::CreateDamageEvent(at(11 + i / 2, i % 2 * 30), 1));
    };
    using Master = TutorialMasterData;
    // Whoever changes an order here must also change the gold in the evening's result and the
    // purse and shelves that the next day starts with.
    if (_tutorialRestaurantId == 1) {
        guest(at(11, 0), 2, 0), order(at(11, 0) + 10, {Master::FoodRice});
        guest(at(12, 0), 2, 1), order(at(12, 0) + 10, {Master::FoodRice});
        guest(at(14, 20), 1, 0), order(at(14, 20) + 10, {Master::FoodSeaweed});
        guest(at(14, 30), 1, 1), order(at(15, 0), {Master::FoodRice, Master::FoodSeaweed});
        guest(at(16, 20), 2, 1), order(at(16, 20) + 10, {Master::FoodRice});
        tire(12);
        // The tick of the first order, plus the model's walking time to the counter.
        _tutorialEvents[at(11, 0) + 10 + Model->CustomerModel.MoveTicksToCounter()] =
            TutorialSalesEvent::TutorialCustomer;
    } else if (_tutorialRestaurantId == 2) {
        guest(at(11, 0), 2, 0), order(at(11, 0) + 10, {Master::FoodRiceCake});
        guest(at(12, 0), 4, 0), order(at(12, 10), {Master::FoodCheese});
        guest(at(12, 20), 3, 1), order(at(13, 0), {Master::FoodRiceCake, Master::FoodSeaweed});
        guest(at(14, 20), 2, 1), order(at(14, 20) + 10, {Master::FoodRice});
        guest(at(16, 10), 4, 1), order(at(16, 10) + 10, {Master::FoodCheese});
        tire(8);
        // Half an hour after the last tiring event of this day.
        _tutorialEvents[at(15, 0)] = TutorialSalesEvent::TutorialIncense;
    }
}

void TutorialSalesSceneController::SetInteractable(bool on) {
    View->_gameController->SetInteractable(on);
    View->SetBlocker(!on);
}

void TutorialSalesSceneController::SubscribeEvent() { // speed, pause, boosters and the board do nothing
    Model->OnFinishSale().subscribe(mine, [this] { mine.start(ShowTutorialResult()); });
    View->OnClickCloseFoodInfo().subscribe(mine, [this] {
        View->HideFoodInfo();
        View->_gameController->_gameView->DeSelectFoodMenu();
        Model->Resume();
    });
    View->OnClickCloseStaffInfo().subscribe(mine, [this] { View->HideStaffInfo(); });
    SetInteractable(false);
}

Task<> TutorialSalesSceneController::load() {
    co_await View->_gameController->Load(*Model);
    TransitionParameter::Instance().IsSceneLoading = false;
    co_await View->ShowOpening(first() ? TutorialMasterData::StaffCookAsset : TutorialMasterData::StaffSellerAsset);
    SetInteractable(true);
    // run() leaves its loop as soon as RestaurantState is not Open, so the game is started before
    // it.
    Model->StartGame();
    mine.start(run());
}

Task<> TutorialSalesSceneController::run() {
    for (double last = tasks::seconds; Model->RestaurantState == SalesState::Open;) {
        co_await nextFrame();
        // exchange returns the old time and stores the new one: last 10.00 and now 10.02 give 0.02
        // passed. This goes on during a pause, so the paused time is not made up for afterwards.
        const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
        for (int i = 0; i < SalesSceneController::Haste; i++) Frame(passed);
    }
}

void TutorialSalesSceneController::Frame(double seconds) {
    // Asked on each call, because an earlier call within the same frame may have ended or paused
    // the sale.
    if (Model->RestaurantState != SalesState::Open) return;
    auto* stage = View->_gameController;
    if (Model->GameState == SalesGameState::Pause) return stage->UpdatePaused();
    const bool empty = stage->_naviController->IsEmpty();
    View->setProperty("hurries", empty);
    // empty was read before the loop, so the steps of this call go on after a visitor appears;
    // only the play speed turns normal at once.
    for (int i = 0; i < (empty ? 6 : 1); i++) { // the clock hurries on to the next guest
        auto& update = Model->ProcessGame(float(seconds));
        empty && !update.NewVisitor ? Model->PlaySpeedUp() : Model->PlaySpeedNormal();
        stage->UpdateGameStage(update, seconds);
        if (auto event = _tutorialEvents.find(Model->ElapsedTick); event != _tutorialEvents.end())
            return mine.start(ShowTutorialEvent(event->second)); // a second tick would run past it
    }
}

Task<> TutorialSalesSceneController::ShowTutorialEvent(TutorialSalesEvent event) {
    Model->Pause();
    if (event == TutorialSalesEvent::TutorialCustomer) co_await PlayTutorialStoryAsync("tutorial_scene15");
    else co_await ShowIncense();
    co_await nextFrame();
    Model->Resume();
}

// Lights the area around seller and cook, then asks for the recovery booster. It relies on both
// standing at place 0, as the second day's tables have them.
Task<> TutorialSalesSceneController::ShowIncense() {
    auto* stage = View->_gameController;
    {
        const auto* seller = stage->GetStaffUnit(StaffJobType::Seller, 0);
        const auto* cook = stage->GetStaffUnit(StaffJobType::Cook, 0);
        const QPointF middle = (seller->mapToScene({}) + cook->mapToScene({})) / 2;
        // The scene length of one local unit, so the measures below follow the stage's scale. At
        // 0.5 the area is 250 by 300, with its centre 10 left of the middle and 55 above it.
        const double unit = seller->mapRectToScene(QRectF(0, 0, 1, 1)).width();
        QRectF tired(0, 0, 500 * unit, 600 * unit);
        tired.moveCenter(middle - QPointF(20, 110) * unit);
        Guiding both;
        co_await both.guide->ShowGuide(tired, 0);
        co_await PlayTutorialStoryAsync("tutorial_scene32");
    }
    co_await TutorialHelper::ShowTapGuide(stage->_gameView->_boosterRecovery);
    Model->UseBoosterRecover();
}

Task<> TutorialSalesSceneController::ShowTutorialResult() {
    View->_gameController->CleanUp();
    SetInteractable(false);
    co_await View->ShowEnding(first() ? TutorialMasterData::StaffSellerAsset : TutorialMasterData::StaffCookAsset);
    const auto& guests = View->_gameController->_naviController->Served;
    if (first()) co_await ShowFirstResult(*Model, guests);
    else co_await ShowSecondResult(*Model, guests);
    // The checkpoint moves only after the evening has been played to its end, and before the
    // change of day.
    const auto& today = Model->Property;
    // In memory: a game that is closed now plays this day again.
    UserManager::Instance().User.UpdateTutorialCheckPoint(
        int(first() ? TutorialCheckPoint::Day2 : TutorialCheckPoint::Day3));
    co_await nextFrame();
    // Weather and trend carry over unchanged. With 111 as today's calendar id, tomorrow is looked
    // up as 112.
    SceneTransitionManager::Instance().TransitionToHomeWithChangeDay(
        {}, {today.Today, today.WeatherType, today.Trend},
        {TutorialMasterData::CreateGameDay(today.Today.CalenderId + 1), today.WeatherType, today.Trend});
}

PREFAB(TutorialSales, "screens/sales/Sales.qml", TutorialSalesSceneController)
