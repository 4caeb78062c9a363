#include "server.h"
#include "support/recorded_outside.h"
#include "support/replay.h"
#include <gtest/gtest.h>

// The game's own day, played and then reported to the real process.
TEST(Rules, HearHowAPlayedDayWent) {
    Server server;
    server.enter();
    RecordedOutside world;
    world.answer = [&](const HttpRequest& request) { return server.answer(request); };
    auto recorded = replay::read(replay::folder() + "ordinary.json");
    ASSERT_TRUE(recorded);
    recorded->input.cooks.resize(1); // the new player's staff: cook 1 and seller 2
    recorded->input.sellers.resize(1);
    recorded->input.sellers[0].id = 2;
    recorded->master.staffs = {{.id = 1, .job_type = 1}, {.id = 2, .job_type = 2}};
    const auto master = replay::tables(recorded->master);
    auto input = replay::input(*recorded);
    input.RestaurantToken = server.send<ApiName::RestaurantStart>({.deck_id = 1}).token;
    input.FoodShelves = {{101, 1, 30, 0}}; // what stands on the new player's shelf

    SalesModel day;
    day.Init(input, 6, master);
    day.StartGame();
    while (day.RestaurantState == SalesState::Open) day.ProcessGame();
    Owner mine;
    mine.start(day.RequestFinishGame());
    ASSERT_TRUE(day.RestaurantFinishResult);
    auto& answer = *day.RestaurantFinishResult;
    EXPECT_GT(answer.sold_food_count, 0);
    EXPECT_EQ(answer.sold_food_count, day.Shelves[0].SoldCountInSales);
    EXPECT_EQ(answer.sold_customer_count, day.CustomerModel.TotalSuccessCount);
    EXPECT_EQ(server.send<ApiName::HomeGet>().staffs.at(0).hp,
              std::min(100, day.GetStaff(1)->Health + 5)); // a night at home
    EXPECT_TRUE(server.send<ApiName::HomeGet>().restaurant_token.empty());
}
