/*
 * Plays a recorded day through the real sales screen and checks what the hall shows against what
 * the rules compute. Stage sets up tables, input and a stubbed network, opens the scene and keeps
 * pointers to its model and its hall controller. The tests then drive frames and touches and read
 * both sides. One test runs a second model without any screen and expects the same result, so
 * drawing, speed and pauses must not influence the rules.
 */
#include "base/json.h"
#include "data/data_manager.h"
#include "screens/sales/sales.h"
#include "support/replay.h"
#include "ui/interface.h"

struct Stage : Ui { // a recorded day in the hall
    // The result is dereferenced at once, so ordinary.json has to be in the replay folder and
    // readable.
    const replay::Replay day = *replay::read(replay::folder() + "ordinary.json");
    SalesModel* model = nullptr;
    SalesGameController* hall = nullptr;

    // Tables, network stub and sales input are set before the scene opens, so that it starts from
    // the recorded day. The loop then lets the preparation pass, and tests begin with a day that
    // is already running. The pointers taken here belong to the scene and last only as long as it
    // does.
    void open() {
        DataManager::Master = replay::tables(day.master);
        outside.http = [](HttpRequest) -> Task<HttpAnswer> { co_return {}; };
        TransitionParameter::Instance().Sales = replay::input(day);
        game.open(Prefab::Sales);
        auto* scene = SceneTransitionManager::Instance().Scene();
        model = static_cast<SalesSceneController*>(scene->controllers()[0].get())->Model.get();
        hall = static_cast<SalesView*>(scene)->_gameController;
        while (model->RestaurantState == SalesState::Preparing) finger.step(0.1);
    }
    // The tick is checked between frames, so a frame that runs several ticks can end past the
    // mark. The day's close ends the loop too, which is why callers may pass a tick that is never
    // reached.
    void playUntil(int tick) {
        while (model->ElapsedTick < tick && model->RestaurantState == SalesState::Open) game.frames.test(1);
    }
    void TearDown() override {
        // Haste is static and would otherwise carry over into the next test.
        SalesSceneController::Haste = 1;
        Ui::TearDown();
    }
};

// Whatever is drawn, at whatever speed, with pauses and helpers: the same actions in the same ticks give the same
// day.
TEST_F(Stage, ADayInTheHallEndsLikeOneThatNobodySees) {
    open();
    SalesSceneController::Haste = 20;
    Owner listener;
    int recovered = 0;
    // Notes the tick at which the booster really took effect, since taps and dialog take frames of
    // their own. The unseen day below needs exactly this tick.
    model->OnUseBooster().subscribe(listener, [&] { recovered = model->ElapsedTick; });
    playUntil(model->ElapsedTick + 600);
    finger.tap("_pause");
    const int paused = model->ElapsedTick;
    finger.step(1);
    EXPECT_EQ(model->ElapsedTick, paused);
    finger.tap("_speedUp");
    playUntil(paused + 500);
    finger.tap("_boosterRecovery");
    finger.tap("ConfirmDialogView._ok");
    finger.step(0.5); // it goes on by itself
    // The double speed chosen before the dialog is back once the booster has been used.
    EXPECT_EQ(model->GameState, SalesGameState::DoubleSpeed);
    // Far beyond the length of a day, so it is the close that ends the loop.
    playUntil(1 << 30);
    ASSERT_EQ(model->RestaurantState, SalesState::Closed);
    // Without this check, a booster that never worked would go unnoticed: both days would simply
    // run without one.
    ASSERT_GT(recovered, 0);

    // The same input and tables, but ticks are processed directly, with no scene, frames or haste.
    SalesModel unseen;
    unseen.Init(replay::input(day), NaviController::QueueSize, DataManager::Master);
    unseen.StartGame();
    while (unseen.RestaurantState == SalesState::Open) {
        unseen.ProcessGame();
        // Used after the tick has been processed, at the same count the listener saw. One tick
        // earlier or later could change the outcome of the day.
        if (unseen.ElapsedTick == recovered) unseen.UseBoosterRecover();
    }
    EXPECT_EQ(toJson(model->FinishRequest()), toJson(unseen.FinishRequest()));
    EXPECT_EQ(model->ElapsedTick, unseen.ElapsedTick);
}

TEST_F(Stage, AWaiterStopsOnTheWayAsLongAsTheDayIsPaused) {
    open();
    const auto* waiter = hall->_floorUnits[0]->_sdCharacter;
    while (waiter->position().isNull() && model->RestaurantState == SalesState::Open) game.frames.test(1);
    finger.tap("_pause");
    const QPointF place = waiter->position();
    ASSERT_FALSE(place.isNull());
    finger.step(0.4);
    EXPECT_EQ(waiter->position(), place);
    finger.tap("_play");
    finger.step(0.1);
    EXPECT_NE(waiter->position(), place);
}

TEST_F(Stage, ADishStopsTheDayAStaffMemberDoesNot) {
    open();
    // Tells whether the day's clock moves during half a second of frames.
    const auto goesOn = [&] {
        const int tick = model->ElapsedTick;
        finger.step(0.5);
        return model->ElapsedTick > tick;
    };
    finger.tap("_food");
    EXPECT_FALSE(goesOn());
    finger.tap("_close");
    EXPECT_TRUE(goesOn());

    finger.tap("_pause");
    finger.tap("_food");
    finger.tap("_close"); // it had been paused before
    EXPECT_FALSE(goesOn());
    finger.tap("_play");

    finger.touch({342, 560}); // the first seller
    EXPECT_TRUE(finger.shows("_profileNode"));
    EXPECT_TRUE(goesOn());
    // Changes the health behind the open card's back. The expected text is read from the model
    // after the step, so it also fits if the running day has changed the value further.
    model->ReduceStaffHealthDebug(20); // and the card goes along
    finger.step(0.2);
    const auto& seller = model->FloorTeam.StaffList[0];
    EXPECT_TRUE(finger.shows(QString("%1/%2").arg(seller.Health).arg(seller.MaxHealth)));
}

TEST_F(Stage, OnlyAnEmptyBoardIsSoldOut) {
    open();
    // A copy, so emptying the shelves here leaves the running day alone.
    auto shelves = model->Shelves;
    for (auto& shelf : shelves) shelf.StockCount = 0;
    auto* board = hall->_gameView->_menuBoard;
    board->SetShelf(shelves);
    EXPECT_TRUE(board->property("soldOut").toBool());
    shelves.back().StockCount = 1;
    board->SetShelf(shelves);
    EXPECT_FALSE(board->property("soldOut").toBool());
}

TEST_F(Stage, TheQueueShowsSixAndCountsTheOthers) {
    open();
    hall->_naviController->SetWaitingCount(0);
    EXPECT_FALSE(hall->_naviController->_waitingCount->isVisible());
    hall->_naviController->SetWaitingCount(2);
    EXPECT_TRUE(hall->_naviController->_waitingCount->isVisible());
    CustomerPoolsMaster kind{.id = 1};
    // The queue holds pointers into this vector, so it must not grow once they have been taken.
    std::vector<Customer> guests;
    for (int id = 1001; id <= 1008; id++) guests.push_back({.CustomerId = id, .Master = &kind, .VisitedTick = 0});
    std::vector<Customer*> queue;
    for (int i = 0; i < 6; i++) queue.push_back(&guests[size_t(i)]);
    auto& guide = *hall->_naviController;
    guide.UpdateCustomerData(queue, {});
    // 300 steps of a sixtieth make five seconds, time enough for guests to reach their places.
    const auto walk = [&] {
        for (int i = 0; i < 300; i++) guide.UpdateNavigation(1 / 60., false);
    };
    walk();
    // Both guests are sent to counter 2. The first gets there and orders, while the second has to
    // stay in the queue state until the counter is free.
    guests[0].CounterIndex = guests[1].CounterIndex = 2;
    guide.UpdateCustomerData({queue.begin() + 2, 4}, {&guests[0], &guests[1]});
    walk();
    auto* first = guide.Find(1001);
    auto* second = guide.Find(1002);
    EXPECT_EQ(first->State, NaviCustomer::NaviState::WaitingOrder);
    EXPECT_EQ(second->State, NaviCustomer::NaviState::WaitingInQueue); // the counter is taken
    // The return value is the counter that the guest leaves, here 2. A guest who leaves straight
    // from the queue has none and gives -1.
    EXPECT_EQ(guide.AddReturnCustomer(1001, CustomerReturnType::Success), 2);
    guide.UpdateCustomerData({queue.begin() + 2, 4}, {&guests[1]});
    EXPECT_EQ(second->State, NaviCustomer::NaviState::WaitingOrder);
    walk();
    EXPECT_EQ(guide.Find(1001), nullptr);
    EXPECT_EQ(guide.AddReturnCustomer(1003, CustomerReturnType::Angry), -1); // out of the queue
    EXPECT_EQ(guide.Served.size(), 1u); // only who was served waves in the evening
}

// The rules count a guest as gone who still walks to the door.
TEST_F(Stage, TheLastGuestsWalkOutAfterTheClose) {
    open();
    SalesSceneController::Haste = 200;
    playUntil(1 << 30);
    // Counts the guests still drawn in the hall's world, whatever the model says about them.
    const auto inside = [&] {
        return std::ranges::count_if(hall->_naviController->_world->childItems(),
                                     [](auto* item) { return qobject_cast<NaviCustomer*>(item); });
    };
    EXPECT_GT(inside(), 0);
    finger.step(5);
    EXPECT_EQ(inside(), 0);
}
