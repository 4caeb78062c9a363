// The game's own content over two months: every day opens and earns, there is always something new and
// something to save for.
#include "long_play.h"
#include <cmath>
#include <gtest/gtest.h>

TEST(Weeks, BringSomethingNewEveryDay) {
    if (!std::filesystem::exists(TARVIK_CONTENT "/archive.zip")) GTEST_SKIP() << "the content is not built";
    Server server({"--test", "--login-bonuses"}, TARVIK_CONTENT);
    RecordedOutside world;
    // Hands the game's requests to the real server, so the player's client and the server are
    // tested together.
    world.answer = [&](const HttpRequest& request) { return server.answer(request); };
    LongPlay player(server, Kind::Careful);
    int first = 0, best = 0, quiet = 0;
    for (int day = 1; day <= 60; ++day) {
        const auto played = player.playDay();
        EXPECT_TRUE(played.opened) << "day " << day;
        EXPECT_GT(played.revenue, 3000) << "day " << day;
        if (day == 1) first = played.revenue;
        best = std::max(best, played.revenue);
        // Counts the days in a row without news; any news sets it back to 0.
        quiet = played.news.empty() ? quiet + 1 : 0;
        // In the first week no day may be quiet; later up to four in a row may be.
        EXPECT_LT(quiet, day <= 7 ? 1 : 5) << "nothing new by day " << day;
        if (day == 14) EXPECT_GT(played.revenue, first) << "the restaurant does not grow";
        // Today's revenue is already in the best one. With a best day of 5,000 coins the purse
        // must stay below 40,000, or saving has lost its aim.
        if (day >= 14) EXPECT_LT(played.coins, 8 * best) << "nothing is left to buy on day " << day;
    }
    EXPECT_EQ(player.refused, (std::map<std::string, int>{})); // whatever the client may rightly ask
    EXPECT_TRUE(world.messages.empty());
}

TEST(Weeks, ALoginDayBringsOneCalendar) {
    if (!std::filesystem::exists(TARVIK_CONTENT "/archive.zip")) GTEST_SKIP() << "the content is not built";
    Server server({"--test", "--login-bonuses"}, TARVIK_CONTENT);
    const auto account = server.enter();
    std::map<int, int> days; // of each calendar
    for (int day = 1; day <= 35; ++day) {
        const auto stamps = server.send<ApiName::HomeGet>().login_bonuses;
        ASSERT_EQ(stamps.size(), 1u) << "day " << day;
        ++days[stamps[0].login_bonus_id];
        EXPECT_EQ(server.send<ApiName::HomeGet>().login_bonuses, stamps); // the first answer may have got lost
        // Another request shows that the client has moved on from the home screen; only then does
        // the server stop repeating the stamp.
        server.send<ApiName::ExplorationGet>();
        EXPECT_TRUE(server.send<ApiName::HomeGet>().login_bonuses.empty());
        // The clock starts at noon, so a step of 86,400 seconds lands around noon of the next day,
        // far from midnight.
        server.ask("POST", "/test/clock", R"({"advance": 86400})");
        server.send<ApiName::AccountLogin>({.open_id = account.open_id, .password = account.password});
    }
    EXPECT_EQ(days, (std::map<int, int>{{1, 15}, {2, 20}})); // the newcomer's, then the one that never ends
}

// 100,000 people at the door, counted against the figures that the player is shown.
TEST(Weeks, ChancesShownAreTheChancesDrawn) {
    if (!std::filesystem::exists(TARVIK_CONTENT "/archive.zip")) GTEST_SKIP() << "the content is not built";
    Server server({"--test"}, TARVIK_CONTENT);
    server.enter();
    std::string state = server.ask("GET", "/test/player").body;
    const std::string pearls = "\"free_amount\":";
    const size_t at = state.find(pearls) + pearls.size();
    // Replaces the digits after the first "free_amount": up to the next comma or brace, so that
    // the purse lasts for all the draws.
    state.replace(at, state.find_first_of(",}", at) - at, "9000000");
    ASSERT_EQ(server.ask("POST", "/test/player", state).status, 200);

    constexpr int event = 2, tens = 10000;
    std::map<int, double> others, last;
    for (int i = 0; i < tens; i++) {
        const auto came = server.send<ApiName::GachaDraw>({.gacha_id = event, .gacha_type = 2}).results;
        ASSERT_EQ(came.size(), 10u);
        // Index 9 is the tenth of a draw and is counted apart, which leaves 90,000 draws in one
        // map and 10,000 in the other.
        for (size_t n = 0; n < came.size(); n++) ++(n == 9 ? last : others)[*came[n].staff_id];
    }
    const auto rates = server.send<ApiName::GachaRate>({}, "?gacha_id=" + std::to_string(event));
    const auto compare = [](const List<Definition::GachaStaff>& shown, std::map<int, double>& counted, double draws) {
        for (auto& one : shown) {
            const double chance = std::stod(one.rate) / 100, expected = chance * draws;
            // Allows five standard deviations of a binomial count, plus 1 for very small chances.
            // A rate of "1.5" over 90,000 draws expects 1,350, with a deviation of about 36.5, so
            // about 183 either way passes. Staff never drawn count as 0.
            EXPECT_NEAR(counted[*one.id], expected, 5 * std::sqrt(expected * (1 - chance)) + 1)
                << "staff " << *one.id;
        }
    };
    compare(rates.staff_rates, others, 9 * tens);
    compare(rates.last_staff_rates, last, tens); // the tenth has chances of its own
}
