/*
 * Plays small sales days tick by tick and compares them with courses worked out by hand. The
 * fixture keeps the raw input and tables in replay; open() turns them into a started day, and
 * runTo() steps that day and notes in course what each eventful tick reported. Tests therefore
 * change replay before open(), and add events or use controls after it. GoogleTest builds a new
 * fixture for each test, so no day sees what another one did.
 */
#include "base/find.h"
#include "support/recorded_outside.h"
#include "support/replay.h"
#include <gtest/gtest.h>

// A day so small that its course can be worked out by hand: one cook (5 work every 4th tick), one seller (6 every
// 5th, drinks only), ten game seconds for each tick, open from 9:00 (3240) to 21:00 (7560) and until 23:00 (8280) at
// most.
struct SmallDay : testing::Test {
    // The pace of the staff follows from the interval of 100: at 30 a tick the cook needs 4 ticks
    // (100 ÷ 30 = 3.3, rounded up), at 20 a tick the seller needs 5. The patience of a customer is
    // 600, used up at 4 a tick, which makes 150 ticks.
    replay::Replay replay{
        .input = {.seed = 7,
                  .cooks = {{.id = 1, .health = 20, .max_health = 20, .abilities = {5, 5, 5, 0, 0, 0, 0, 0, 0}}},
                  .sellers = {{.id = 2, .health = 15, .max_health = 20, .abilities = {0, 0, 0, 1, 1, 6, 0, 0, 0}}},
                  .shelves = {{.food = 1, .stock = 20}, {.food = 2, .stock = 20}}},
        .master = {
            .general_client = {{.id = 1,
                                .sales_game_speed = 10,
                                .sales_customer_interval_min = 10,
                                .sales_customer_limit = 600,
                                .sales_customer_speed = 4,
                                .sales_start_hour = 9,
                                .sales_end_hour = 21,
                                .sales_cook_interval = 100,
                                .sales_cook_base_speed = 30,
                                .sales_cook_base_speed_for_seller = 20,
                                .snack_required_catering = 10,
                                .drink_required_catering = 5,
                                .counter_move_tick = 40}},
            .shop_levels = {{.id = 1, .popularity_rate = 10000}},
            .shop_order_parameters = {{.id = 1}},
            .customer_pools = {{.id = 1, .pool_id = 1, .customer_type = 1, .chance_weight = 1, .order_rate = 10000}},
            .staffs = {{.id = 1, .job_type = 1}, {.id = 2, .job_type = 2}},
            .foods = {{.id = 1, .item_id = 1, .category = 1, .type = 4, .price = 50, .time = 10, .popularity = 200},
                      {.id = 2, .item_id = 2, .category = 1, .type = 1, .price = 30, .time = 40, .popularity = 39}}}};
    // Stays empty until open() fills it from replay.master, so that a test can still add, change
    // or clear rows there.
    DataTableProperty master;
    SalesModel day;
    std::vector<std::string> course; // what happened, by tick

    // With scripted set, both block settings are on and only the events a test adds bring
    // customers and orders; ServesACustomer confirms it by a draw count of 0. Changes to replay
    // after this call no longer reach the day.
    void open(bool scripted = true) {
        master = replay::tables(replay.master);
        auto input = replay::input(replay);
        // Cash and capacity are set on the converted input, so these values hold for each test
        // whatever its replay says.
        input.RestaurantCash = 250;
        input.RestaurantFoodCapacity = 30;
        day.Init(input, 6, master);
        day.SetBlockSettings(scripted, scripted);
        day.StartGame();
    }
    // Plays up to and including the given tick, or until the day closes, so INT_MAX means the
    // whole day. The day must not be paused here: a paused ProcessGame leaves ElapsedTick where it
    // is, and the loop would not end.
    void runTo(int tick) {
        while (day.ElapsedTick < tick && day.RestaurantState == SalesState::Open) {
            auto& changes = day.ProcessGame();
            std::string what;
            // The order of these checks fixes the order of words within a tick: a customer who
            // comes and is called at once reads "4000 comes called".
            if (changes.NewVisitor) what += " comes";
            if (changes.NewOrder) what += " called";
            if (!changes.StartServeCustomer.empty()) what += " served";
            for (auto* order : changes.UpdatedOrder) what += str(" ", order->HP, "/", order->MaxHP);
            if (!changes.EndServeCustomer.empty()) what += " goes";
            if (changes.ShowLastOrder) what += " last order";
            if (day.RestaurantState == SalesState::Closed) what += " closed";
            // Ticks without news leave no line, which keeps the expected lists short.
            if (!what.empty()) course.push_back(str(day.ElapsedTick, what));
        }
    }
};

TEST_F(SmallDay, ServesACustomer) {
    open();
    std::vector<std::string> log;
    const auto listening = day.RestaurantEngine.OnUpdateLog().subscribe([&](auto& line) { log.push_back(line); });
    // Called at 7510, the customer needs 40 ticks to the counter and is served at 7550. Two dishes
    // of time 10 make 20 points of work, done in four steps of 5 at 7553, 7557, 7561 and 7565. The
    // last two fall after closing time at 7560, so an order already taken is still finished and
    // paid.
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(7500, 1, 0));
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(7510, {{1, 2}}));
    runTo(INT_MAX);
    EXPECT_EQ(course,
              (std::vector<std::string>{"7500 comes", "7510 called", "7550 served", "7553 5/20", "7557 10/20",
                                        "7560 last order", "7561 15/20", "7565 20/20", "7595 goes", "7675 closed"}));
    EXPECT_EQ(day.EarningsCoin(), 100);
    EXPECT_EQ(day.Shelves[0].StockCount, 18);
    EXPECT_EQ(day.Property.TimeString, "21:19"); // 76,750 seconds
    // Nothing was left to chance, so the course does not depend on the seed.
    EXPECT_EQ(day.RestaurantEngine.DrawCount(), 0);
    EXPECT_EQ(log, (std::vector<std::string>{"7500: customer 1 comes, kind 1",
                                             "7510: customer 1 goes to counter 0 with 1 orders for 100",
                                             "7565: customer 1 pays 100"}));
}

TEST_F(SmallDay, AFinishedOrderGetsNoFurtherWork) {
    open();
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(4000, 1, 0));
    // Food 2 is one the seller can work on too, so both share its 40 points: the cook adds 5 at
    // 4043, 4047, 4051 and 4055, the seller 6 at 4044, 4049 and 4054, which makes 38. The seller's
    // next 6 at 4059 end it at 44; with the cook's 5 on top it would read 49.
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(4000, {{2, 1}}));
    runTo(4060);
    // In tick 4059 both would act; the seller is first.
    EXPECT_EQ(course,
              (std::vector<std::string>{"4000 comes called", "4040 served", "4043 5/40", "4044 11/40", "4047 16/40",
                                        "4049 22/40", "4051 27/40", "4054 33/40", "4055 38/40", "4059 44/40"}));
}

TEST_F(SmallDay, ListensToItsControls) {
    open();
    std::vector<std::string> heard;
    const auto boost =
        day.OnUpdateCookingBoost().subscribe([&](bool on) { heard.push_back(on ? "boost" : "no boost"); });
    const auto used =
        day.OnUseBooster().subscribe([&](ItemType type) { heard.push_back(std::to_string(int(type))); });
    Owner mine;
    // Starts the use of a booster with a question that is answered at once. The health checked
    // right after a call shows that the whole task has run by then, without a tick in between.
    const auto use = [&](ItemType type, bool answer) {
        mine.start(day.UseBooster(type, [&, answer]() -> Task<bool> {
            // The day stands still while the question is open.
            EXPECT_EQ(day.GameState, SalesGameState::Pause);
            // The answer goes in as a parameter because a coroutine keeps its parameters in its
            // own frame, while captures would belong to a lambda object that is gone after this
            // line.
            return [](bool a) -> Task<bool> { co_return a; }(answer);
        }));
    };
    // The speed is raised before the pause so that Resume() has something to restore other than
    // the normal speed.
    day.PlaySpeedUp();
    day.Pause();
    // A paused day hands out its own UpdateProperty without playing a tick, hence the comparison
    // of addresses and the unchanged 3240.
    EXPECT_EQ(&day.ProcessGame(), &day.UpdateProperty);
    EXPECT_EQ(day.ElapsedTick, 3240);
    day.Resume();
    EXPECT_EQ(day.GameState, SalesGameState::DoubleSpeed);

    // Takes the cook from 20 to 2. A declined recovery changes nothing; an accepted one fills both
    // up to their maximum of 20, the seller too, who began the day with 15.
    day.ReduceStaffHealthDebug(18);
    use(ItemType::StaffRecovery, false);
    EXPECT_EQ(day.GetStaff(1)->Health, 2);
    use(ItemType::StaffRecovery, true);
    EXPECT_EQ(day.GetStaff(1)->Health, 20);
    EXPECT_EQ(day.GetStaff(2)->Health, 20);
    // The change of health is reported by the first tick after it and no longer by the second.
    EXPECT_TRUE(std::ranges::all_of(day.ProcessGame().StaffStatusList, &SalesStaffStatus::IsUpdateHealth));
    EXPECT_FALSE(std::ranges::any_of(day.ProcessGame().StaffStatusList, &SalesStaffStatus::IsModified));

    // Tick 4319 is 11:59:50 and 4320 is noon, so the first try comes one tick too early.
    runTo(4319);
    use(ItemType::CookingSpeedBooster, true); // only from twelve o'clock
    runTo(4320);
    use(ItemType::CookingSpeedBooster, true);
    use(ItemType::CookingSpeedBooster, true); // only once
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(4990, 1, 0));
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(4993, {{1, 5}}));
    // The boost doubles the cook's 5 to 10. Begun at 4320, it still counts at 5040, so the steps
    // at 5036 and 5040 bring 10 each and those at 5044 and 5048 bring 5.
    runTo(5050);
    // It lasts two hours (720 ticks) and the tick after them.
    EXPECT_EQ(course, (std::vector<std::string>{"4990 comes", "4993 called", "5033 served", "5036 10/50",
                                                "5040 20/50", "5044 25/50", "5048 30/50"}));
    // Of two recoveries and three boosts only the accepted ones are heard, once each, and the
    // boost is announced before its item is reported as used.
    EXPECT_EQ(heard, (std::vector<std::string>{"14", "boost", "19", "no boost"}));
    EXPECT_EQ(day.FinishRequest().cooking_speed_booster_used_count, 1);
}

TEST_F(SmallDay, WaitingIsAMatterOfPatience) {
    replay.input.sellers[0].health = 0; // nobody is called to a counter
    open(false);
    // Comes at 3241 and has patience for 150 ticks, so leaves at 3391. The limit of 4000 in the
    // loop ends the test if the customer never goes.
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(3241, 1, 0));
    while (!contains(day.ProcessGame().LeftCustomers, 1)) ASSERT_LT(day.ElapsedTick, 4000);
    EXPECT_EQ(day.ElapsedTick, 3391); // 600 ÷ 4 ticks later
}

TEST_F(SmallDay, ReportsHowItWent) {
    RecordedOutside world;
    // Every request gets the same answer, whose revenue must turn up in the finish result.
    world.answer = [](auto&) {
        return HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .body = R"({"revenue": 100})"};
    };
    open();
    day.RestaurantToken = "token";
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(3300, 1, 0));
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(3300, {{1, 2}}));
    // Damage of 16 leaves the cook 4 of 20, while the seller with 15 stops at 0 and does not go
    // below it. Both values appear in the report.
    day.AddSpecialEvent(SalesSpecialEvent::CreateDamageEvent(3400, 16));
    runTo(INT_MAX);
    Owner mine;
    mine.start(day.RequestFinishGame());
    ASSERT_EQ(world.requests.size(), 1u);
    EXPECT_EQ(
        world.requests[0].body,
        R"({"token":"token","sold_customer_count":1,"unsold_customer_count":0,"staff_recovery_used_count":0,)"
        R"("cooking_speed_booster_used_count":0,"sold_foods":[{"item_id":1,"count":2}],"auto_stocked_foods":[],)"
        R"("staff_hps":[{"id":2,"hp":0},{"id":1,"hp":4}],"popularities":)"
        R"([{"item_id":1,"popularity":1},{"item_id":2,"popularity":10}]})");
    EXPECT_EQ(day.RestaurantFinishResult->revenue, 100);
}

// Rows may be older than what the server says: who and what has none is left out.
TEST_F(SmallDay, GoesOnWithoutMissingRows) {
    // Neither staff 77 nor skill 88 nor food 99 has a row in the tables. The day must still run to
    // its end, with the one known cook and the two known shelves.
    replay.input.cooks.push_back({.id = 77, .health = 5, .max_health = 5});
    replay.input.sellers[0].equipment_skill = 88;
    replay.input.shelves.push_back({.food = 99, .stock = 5});
    // Without pools no customer can be made up, not even the one whom the event below asks for.
    replay.master.customer_pools.clear();
    open(false);
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(3300, 5, 0));
    runTo(INT_MAX);
    EXPECT_EQ(day.Shelves.size(), 2u);
    EXPECT_EQ(day.KitchenTeam.MemberCount(), 1);
    EXPECT_EQ(day.CustomerModel.TotalCustomerCount, 0);
}

TEST_F(SmallDay, RestocksWhatItsCashAllows) {
    // The order for 2 empties this shelf and brings in 100, which with the 250 at the start makes
    // 350. At 40 each that buys 8 and leaves 30. The 250 alone would buy only 6, so the count also
    // shows that the day's earnings are spent.
    replay.input.shelves[0].stock = 2;
    replay.master.foods[0].cost = 40;
    open();
    day.Shelves[0].SetReserve(10, 1);
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(3300, 1, 0));
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(3300, {{1, 2}}));
    runTo(INT_MAX);
    EXPECT_EQ(day.FinishRequest().auto_stocked_foods,
              (List<Definition::Food>{{.item_id = 1, .count = 8}})); // 350 coins ÷ 40
}
