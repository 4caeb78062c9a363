/*
 * Tests the rules of accounts, sales days, shelves, stamina and the daily change by playing short
 * games against a fresh Server. Most steps go through send and refusal, where a refusal of
 * ApiErrorCode::None means that the request was accepted. States that would take long to reach are
 * made by reading the player as text from /test/player, replacing a part and posting it back, and
 * time is moved through /test/clock. A new player has 1000 coins, a stamina of 10 and 30 pieces of
 * dish 101 on the shelf, and the numbers expected later are counted from there.
 */
#include "server.h"
#include <gtest/gtest.h>

// Goes the way of a first start: register, log in, fetch the content, then ask for what the home
// screen and the other screens need. It registers by itself instead of calling enter, because the
// login is part of what is tested.
TEST(Rules, LeadANewPlayerHome) {
    Server server;
    const auto account = server.send<ApiName::AccountRegister>();
    EXPECT_EQ(account.open_id.find_first_not_of("0123456789"), std::string::npos);
    EXPECT_EQ(server.refusal<ApiName::AccountLogin>({.open_id = account.open_id, .password = "guess"}),
              ApiErrorCode::OpenIdInvalid);
    const auto login = server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    EXPECT_TRUE(login.tutorial_completed);
    const auto metadata = server.send<ApiName::ResourceMetadata>({}, "?suffix=ja");
    EXPECT_EQ(metadata.updated_at, 1000);
    // Cuts the address at its last slash and keeps the slash, so the rest is a path that this
    // server can be asked for. What arrives must be as long as the metadata says.
    EXPECT_EQ(int(server.ask("GET", metadata.download_url.substr(metadata.download_url.rfind('/'))).body.size()),
              metadata.filesize);

    const auto home = server.send<ApiName::HomeGet>();
    EXPECT_EQ(home.items->coin, 1000);
    EXPECT_EQ(home.current_stamina, 10);
    EXPECT_EQ(home.stamina_recovered_at, 0);
    EXPECT_EQ(home.calendar, 11);
    ASSERT_EQ(home.staffs.size(), 3u);
    EXPECT_EQ(home.staffs[0].hp, 100);
    EXPECT_EQ(home.staffs[0].shift, 1);
    EXPECT_EQ(home.movie_statuses.size(), 3u);
    EXPECT_EQ(server.send<ApiName::DeckGet>().decks.at(0).cooks.size(), 4u);
    // The list has five entries, though a new player has one bed: its length does not tell how
    // many can be used.
    EXPECT_EQ(server.send<ApiName::BreakroomGet>().statuses.size(), 5u);
    EXPECT_GT(server.send<ApiName::ChallengeGet>().daily_finished_at, home.now);
    EXPECT_EQ(server.send<ApiName::ChallengeInitByVersion>({.version = 1}).prechecked_versions, List<int>{1});
    EXPECT_EQ(server.send<ApiName::RoadmapInit>().updated_roadmaps.size(), 1u);
    EXPECT_EQ(server.send<ApiName::DecorationGet>().status->restaurant_counter, 301);
    EXPECT_EQ(server.send<ApiName::ExplorationGet>().statuses.size(), 1u);
    EXPECT_EQ(server.send<ApiName::ShelfGet>().shelves.at(0).count, 30);
    EXPECT_EQ(server.send<ApiName::ScenarioGet>().read_scenarios, (List<int>{8, 7})); // of the first days
    // These answers are not looked into; it is enough that a new player can ask without an error.
    for (auto heard : {server.refusal<ApiName::RoadmapGet>(), server.refusal<ApiName::FoodGet>(),
                       server.refusal<ApiName::GachaGet>(), server.refusal<ApiName::AreaGet>(),
                       server.refusal<ApiName::FranchiseGet>(), server.refusal<ApiName::BazaarGet>(),
                       server.refusal<ApiName::ShopGet>(), server.refusal<ApiName::TrayGet>()})
        EXPECT_EQ(heard, ApiErrorCode::None);
}

TEST(Rules, BringNewContentWithTheNextLogin) {
    Server server;
    const auto account = server.enter();
    // The header is written by hand to play a game that still holds the content of 1000 after the
    // server has got newer content.
    const std::string headers = "X-Datatable-Updated-At: 1000\r\n" + Server::signature("/decks");
    const auto decks = [&] { return server.ask("GET", "/decks", {}, headers); };
    makeContent(server.folder / "content", 3000);
    EXPECT_EQ(decks().status, 200); // nobody is disturbed until somebody logs in
    server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    // The login has brought in the new content, so the same request with the old stamp now gets
    // 2007 in its answer.
    EXPECT_NE(decks().body.find("2007"), std::string::npos);
    const std::string story = R"({"scenario_id":9})";
    // Marking a story as read is still accepted with the old stamp. The signature covers path and
    // body, so the text signed must be the very text sent.
    const auto read = server.ask("POST", "/scenario/read", story,
                                 "X-Datatable-Updated-At: 1000\r\n" + Server::signature("/scenario/read", story));
    EXPECT_EQ(read.status, 200);
    EXPECT_EQ(server.send<ApiName::ResourceMetadata>().updated_at, 3000);
}

// Takes one sales day from its start through refused reports to its booking, then checks what the
// home screen shows the next morning. The refused reports must leave the token valid and the state
// untouched, since the same request is corrected and sent again.
TEST(Rules, BookASalesDayOnce) {
    Server server;
    server.enter();
    server.send<ApiName::RoadmapInit>();
    server.send<ApiName::ExplorationBuild>({.exploration_id = 1, .explorers = {3}});
    const auto started = server.send<ApiName::RestaurantStart>({.deck_id = 1});
    EXPECT_EQ(started.current_stamina, 6);
    ASSERT_EQ(started.started_explorations.size(), 1u);
    EXPECT_EQ(started.started_explorations[0].finished_day, 2);
    EXPECT_EQ(server.send<ApiName::HomeGet>().restaurant_token, started.token); // open until it is booked

    Request::RestaurantFinish day{.token = started.token,
                                  .sold_customer_count = 20,
                                  .unsold_customer_count = 5,
                                  .sold_foods = {{.item_id = 101, .count = 31}},
                                  .staff_hps = {{.id = 1, .hp = 60}}};
    EXPECT_EQ(server.refusal<ApiName::RestaurantFinish>(day), ApiErrorCode::FoodCountInvalid); // only 30 stood there
    // The food count is put right before the customers are made wrong, so the next refusal can
    // only come from the negative number.
    day.sold_foods[0].count = 25;
    day.unsold_customer_count = -100000;
    EXPECT_NE(server.refusal<ApiName::RestaurantFinish>(day), ApiErrorCode::None);
    day.unsold_customer_count = 5;
    const auto report = server.send<ApiName::RestaurantFinish>(day);
    EXPECT_EQ(report.total_day, 2);
    // 25 pieces at 10 coins each. They raise the purse from 1000 to 1250 and leave 5 of 30 on the
    // shelf.
    EXPECT_EQ(report.revenue, 250);
    EXPECT_TRUE(report.revenue_updated);
    EXPECT_EQ(report.day_reputation, 35);
    EXPECT_EQ(report.total_reputation, 35);
    EXPECT_EQ(report.shop_level, 2);
    EXPECT_EQ(report.weather, 2);
    EXPECT_EQ(report.trend, 3);
    EXPECT_EQ(report.items->coin, 1250);
    EXPECT_EQ(report.shelves.at(0).count, 5);
    EXPECT_EQ(report.unlocked_food_recipes, List<int>{1});
    ASSERT_EQ(report.finished_explorations.size(), 1u);
    EXPECT_EQ(report.exploration_rewards.at(0).item_id, 102);
    EXPECT_EQ(report.exploration_rewards.at(0).count, 3);
    EXPECT_TRUE(report.updated_roadmaps.at(0).achieved);
    EXPECT_TRUE(std::ranges::any_of(report.updated_challenges, [](auto& c) { return c.id == 1 && c.achieved; }));
    // The booking has used up the token, so the same report cannot bring its revenue twice.
    EXPECT_EQ(server.refusal<ApiName::RestaurantFinish>(day), ApiErrorCode::RestaurantTokenInvalid);

    const auto home = server.send<ApiName::HomeGet>();
    EXPECT_TRUE(home.restaurant_token.empty());
    EXPECT_EQ(home.total_day, 2);
    EXPECT_EQ(home.weather, report.weather);
    EXPECT_EQ(home.staffs.at(0).hp, 65);                 // a night at home
    EXPECT_EQ(home.likeabilities.at(0).likeability, 10); // after a cup of tea with the one who worked
    EXPECT_EQ(home.staffs.at(2).shift, 0);
    // From 100 the trip leaves 70, and the night adds 5, as it did from 60 to 65 for the one who
    // worked.
    EXPECT_EQ(home.staffs.at(2).hp, 75); // the way took 30

    const List<Definition::TreasureToken> found = report.treasure_tokens;
    EXPECT_EQ(
        server.send<ApiName::ExplorationReceiveTreasure>({.treasure_tokens = found}).received_rewards.at(0).count,
        77);
    // A treasure token is worth its reward once; the same list is refused the second time.
    EXPECT_EQ(server.refusal<ApiName::ExplorationReceiveTreasure>({.treasure_tokens = found}),
              ApiErrorCode::TreasureTokenInvalid);

    // The month ends with the next day.
    const auto next = server.send<ApiName::RestaurantStart>({.deck_id = 1});
    // Sells the 5 pieces the first day left over. Their 50 coins and the 250 from before make the
    // 300 of the month.
    const auto last =
        server.send<ApiName::RestaurantFinish>({.token = next.token, .sold_foods = {{.item_id = 101, .count = 5}}});
    EXPECT_EQ(last.monthly_revenue, 300);
    EXPECT_EQ(last.last_monthly_revenue, 0);
    // The report still names the revenue of the month that ended, while the stored state has
    // already begun a new one.
    EXPECT_NE(server.ask("GET", "/test/player").body.find(R"("month":{"customers":0,)"), std::string::npos); // anew
    EXPECT_EQ(server.refusal<ApiName::RestaurantStart>({.deck_id = 1}), ApiErrorCode::StaminaNotEnough);
}

// Follows the same shelves through moving, buying, expanding, selling out and restoring. Each
// count and each sum of coins rests on the steps before it, so a changed price or amount shifts
// what comes after.
TEST(Rules, KeepTheShelvesWithinTheirRoom) {
    Server server;
    server.enter();
    // Besides the 30 on the shelf there are 20 in stock: 21 cannot be moved, 20 can, and the shelf
    // then holds 50.
    EXPECT_EQ(server.refusal<ApiName::ShelfUpdate>({.shelf_foods = {{.item_id = 101, .diff = 21}}}),
              ApiErrorCode::ItemNotEnough);
    const auto moved = server.send<ApiName::ShelfUpdate>({.shelf_foods = {{.item_id = 101, .diff = 20}}});
    EXPECT_EQ(moved.shelves.at(0).count, 50);
    EXPECT_EQ(moved.foods.at(0).count, 0); // still listed: the game looks up the stock of what stands on a shelf
    // Those 50 pieces fill the first level, so not even one more can be bought straight onto the
    // shelf.
    EXPECT_EQ(server.refusal<ApiName::FoodBuy>({.item_id = 102, .count = 1, .in_shelf = true}),
              ApiErrorCode::ShelfStorageCapacityUpperLimit);
    EXPECT_EQ(server.refusal<ApiName::FoodBuy>({.item_id = 103, .count = 1}), ApiErrorCode::FoodBuyLocked);
    EXPECT_EQ(server.send<ApiName::ShelfExpand>({.shelf_level_id = 2}).items->coin, 900);
    const auto bought = server.send<ApiName::FoodBuy>({.item_id = 102, .count = 10, .in_shelf = true});
    // The expansion has left 900 coins, and ten pieces at 6 coins take 60.
    EXPECT_EQ(bought.items->coin, 840);
    EXPECT_EQ(bought.shelves.at(1).count, 10);
    const auto unlocked = server.send<ApiName::ShelfUnlock>({.condition_id = 51});
    EXPECT_EQ(unlocked.current_capacity, 3);
    EXPECT_EQ(unlocked.items->coin, 640);
    EXPECT_EQ(server.refusal<ApiName::ShelfUnlock>({.condition_id = 52}), ApiErrorCode::ItemNotEnough);

    // Yesterday's shelves come back; what is missing is bought. Until then the place of what is sold out stays free.
    const auto day = server.send<ApiName::RestaurantStart>({.deck_id = 1});
    const auto night =
        server.send<ApiName::RestaurantFinish>({.token = day.token, .sold_foods = {{.item_id = 101, .count = 50}}});
    EXPECT_EQ(night.shelves.at(0).item_id, std::nullopt);
    EXPECT_EQ(night.shelves.at(1).item_id, 102);
    const auto plan = server.send<ApiName::ShelfConfirm>();
    // All of dish 101 is sold and none is in stock, so its 50 pieces must be bought, at 4 coins
    // each. Dish 102 still stands there and costs nothing.
    EXPECT_EQ(plan.expected_total_cost, 200);
    EXPECT_EQ(plan.prev_shelves.size(), 2u);
    const auto restored = server.send<ApiName::ShelfLoad>();
    EXPECT_EQ(restored.shelves, plan.prev_shelves);
    EXPECT_EQ(restored.items->coin, 640 + 500 - 200);

    // An update made the shelves smaller: what stands there may still be taken away, bit by bit.
    std::string state = server.ask("GET", "/test/player").body;
    const std::string level = R"("shelf":{"level":)";
    // Makes sure that the level is the single digit 2, as the replacement below swaps exactly one
    // character.
    ASSERT_NE(state.find(level + "2"), std::string::npos);
    state.replace(state.find(level) + level.size(), 1, "1");
    ASSERT_EQ(server.ask("POST", "/test/player", state).status, 200);
    // The shelves hold 50 and 10 pieces in room for 50. Taking 5 away still leaves 55, yet it is
    // allowed, because it makes the excess smaller.
    EXPECT_EQ(server.send<ApiName::ShelfUpdate>({.shelf_foods = {{.item_id = 101, .diff = -5}}}).shelves.at(0).count,
              45);
    // The 50 pieces of dish 101 come first and fill the room, so the 10 of dish 102 are reported
    // as incomplete. Nothing is paid, since the 5 taken off before are in stock again.
    const auto fewer = server.send<ApiName::ShelfLoad>(); // yesterday's 60 pieces no longer fit
    EXPECT_EQ(fewer.total_cost, 0);
    EXPECT_EQ(fewer.shelves.size(), 1u);
    EXPECT_EQ(fewer.incomplete_items, (List<Definition::Item>{{.item_id = 102, .count = 10}}));

    // A dish that an update took away leaves its place.
    const std::string slot = R"("slots":[{"item_id":)";
    const size_t at = state.find(slot);
    ASSERT_NE(at, std::string::npos);
    // The text still holds the state from before the last two requests, so posting it undoes them.
    // Three characters are replaced because the dish id there has three digits.
    state.replace(at + slot.size(), 3, "999");
    ASSERT_EQ(server.ask("POST", "/test/player", state).status, 200);
    EXPECT_EQ(server.send<ApiName::ShelfGet>().shelves.at(0).item_id, std::nullopt);
}

// A dish without a recipe that has sold a hundred times: the store sells it, and so does "same again".
TEST(Rules, SameAgainBuysWhatTheStoreSells) {
    Server server;
    server.enter();
    std::string state = server.ask("GET", "/test/player").body;
    // The new entries have no comma after them, so both lists must be empty in a new player's
    // state, or the text would no longer be valid JSON.
    for (auto& [old, now] :
         {std::pair<std::string, std::string>{R"("sold":[)", R"("sold":[{"item_id":103,"count":100})"},
          {R"("yesterday":[)", R"("yesterday":[{"item_id":103,"count":40})"},
          {R"("coin":1000)", R"("coin":90)"}}) {
        ASSERT_NE(state.find(old), std::string::npos);
        state.replace(state.find(old), old.size(), now);
    }
    ASSERT_EQ(server.ask("POST", "/test/player", state).status, 200);
    // Yesterday's shelf held 40 pieces, but the purse has 90 coins. The request does not fail for
    // that; it buys the ten that can be paid for.
    EXPECT_EQ(server.send<ApiName::ShelfLoad>().bought_items,
              (List<Definition::Item>{{.item_id = 103, .count = 10}}));
}

TEST(Rules, WhatSellsWellIsPartlyReadyInTheMorning) {
    Server server;
    server.enter();
    std::string state = server.ask("GET", "/test/player").body;
    const std::string sold = R"("sold":[)";
    // The list must be empty, as the entry is put in without a comma.
    ASSERT_NE(state.find(sold + "]"), std::string::npos);
    state.insert(state.find(sold) + sold.size(), R"({"item_id":101,"count":70})");
    ASSERT_EQ(server.ask("POST", "/test/player", state).status, 200);
    const auto night = [&](const List<Definition::Food>& sold) {
        const auto day = server.send<ApiName::RestaurantStart>({.deck_id = 1});
        return server.send<ApiName::RestaurantFinish>({.token = day.token, .sold_foods = sold});
    };
    // The 30 sold here bring the 70 from before to 100, and with that the morning stock opens for
    // dish 101.
    const auto first = night({{.item_id = 101, .count = 30}});
    EXPECT_EQ(first.unlocked_morning_stocks, List<std::optional<int>>{101});
    EXPECT_EQ(first.morning_stocked_foods, (List<Definition::Item>{{.item_id = 101, .count = 10}}));
    // The 30 pieces were sold out, so these ten are the morning's. They come out of the 20 in
    // stock, which leaves 10 there and costs no coins.
    EXPECT_EQ(first.shelves.at(0).count, 10);
    EXPECT_EQ(first.items->foods.at(0).count, 10); // what is in stock is taken first
    EXPECT_EQ(first.items->coin, 1000 + 300);

    server.send<ApiName::ShelfUpdate>({.shelf_foods = {{.item_id = 101, .diff = -10}}});
    // An empty report sells nothing. Although the dish has its morning stock, nothing is laid out,
    // because it was taken off the shelf before the day.
    EXPECT_TRUE(night({}).morning_stocked_foods.empty()); // it is no longer offered
}

// Moves the clock in steps to see what comes back with time and what waits for the next day. The
// day of the game changes at four in the morning, and after that a new login is needed.
TEST(Rules, RenewWithTheClock) {
    Server server;
    const auto account = server.enter();
    const auto advance = [&](int seconds) {
        server.ask("POST", "/test/clock", "{\"advance\": " + std::to_string(seconds) + "}");
    };
    server.send<ApiName::RestaurantStart>({.deck_id = 1});
    advance(601);
    EXPECT_EQ(server.send<ApiName::StaminaRecoverForMovie>().current_stamina, 10); // 6, one grown, three given
    EXPECT_EQ(server.refusal<ApiName::StaminaRecoverForMovie>(), ApiErrorCode::MovieNotAvailable);
    // Two films a day pay 50 coins each; the third is refused.
    for (int coins : {1050, 1100}) EXPECT_EQ(server.send<ApiName::HomeRewardForMovie>().items->coin, coins);
    EXPECT_EQ(server.refusal<ApiName::HomeRewardForMovie>(), ApiErrorCode::MovieRewardUpperLimit);
    advance(50400); // past midnight, but not past four
    EXPECT_EQ(server.refusal<ApiName::HomeGet>(), ApiErrorCode::None);
    // A whole day further on, four o'clock has surely passed since the login, so the session is
    // out of date.
    advance(86400);
    EXPECT_EQ(server.refusal<ApiName::HomeGet>(), ApiErrorCode::LoggedInDateChanged);
    // A day that was begun before may still end: only its token is wrong.
    EXPECT_EQ(server.refusal<ApiName::RestaurantFinish>(), ApiErrorCode::RestaurantTokenInvalid);
    server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    // The sales day begun before the change of date is still open after the new login, and the
    // limit on films has been lifted.
    EXPECT_FALSE(server.send<ApiName::HomeGet>().restaurant_token.empty());
    EXPECT_EQ(server.refusal<ApiName::HomeRewardForMovie>(), ApiErrorCode::None);
}

TEST(Rules, AClockThatWasAheadCostsNeitherStaminaNorFilms) {
    Server server;
    const auto account = server.enter();
    // Logs in after moving the clock, because a jump over the change of date would otherwise have
    // the next request refused.
    const auto advance = [&](int seconds) {
        server.ask("POST", "/test/clock", "{\"advance\": " + std::to_string(seconds) + "}");
        server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
        return server.send<ApiName::HomeGet>();
    };
    advance(30 * 86400);
    server.send<ApiName::RestaurantStart>({.deck_id = 1}); // 6 of 10 are left, and one grows in 600 seconds
    // Going back must neither take stamina away nor leave the next point waiting 30 days. After
    // 1201 seconds two have grown, one for each 600, so 6 becomes 8.
    EXPECT_EQ(advance(-30 * 86400).current_stamina, 6);
    EXPECT_EQ(advance(1201).current_stamina, 8);
    advance(30 * 86400);
    server.send<ApiName::StaminaRecoverForMovie>();
    advance(-30 * 86400);
    // The last film now lies 30 days in the future, and the server must not wait for that time to
    // come.
    EXPECT_EQ(server.refusal<ApiName::StaminaRecoverForMovie>(), ApiErrorCode::None);
}

// A migration code can be used again until somebody logs in with the account it gave. That covers
// an answer that got lost on the way.
TEST(Rules, MoveAnAccountOnce) {
    Server server;
    const auto account = server.enter();
    EXPECT_FALSE(server.send<ApiName::MigrationGet>().migration_code);
    const auto code = server.send<ApiName::MigrationUpdate>().migration_code;
    EXPECT_EQ(code->size(), 12u);
    EXPECT_EQ(server.refusal<ApiName::MigrationMigrate>({.migration_code = "wrong", .open_id = account.open_id}),
              ApiErrorCode::MigrationFailed);
    // Plays an answer that did not arrive: the same code is sent once more and brings another
    // password. Both the original password and the lost one are then void.
    const auto lost = server.send<ApiName::MigrationMigrate>({.migration_code = code, .open_id = account.open_id});
    const auto moved = server.send<ApiName::MigrationMigrate>({.migration_code = code, .open_id = account.open_id});
    for (auto& old : {account.password, lost.password})
        EXPECT_EQ(server.refusal<ApiName::AccountLogin>({.open_id = account.open_id, .password = old}),
                  ApiErrorCode::OpenIdInvalid);
    // This login completes the move and uses up the code, so the next attempt fails. The login
    // after it shows that the failed attempt did not change the password.
    server.send<ApiName::AccountLogin>({.open_id = moved.open_id, .password = moved.password});
    EXPECT_EQ(server.refusal<ApiName::MigrationMigrate>({.migration_code = code, .open_id = account.open_id}),
              ApiErrorCode::MigrationFailed);
    server.send<ApiName::AccountLogin>({.open_id = moved.open_id, .password = moved.password});
}
