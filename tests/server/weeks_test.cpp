// The game's own content over its first two weeks: every day opens, earns and brings something.
#include "long_play.h"
#include <gtest/gtest.h>

TEST(Weeks, BringSomethingNewEveryDay) {
    if (!std::filesystem::exists(TARVIK_CONTENT "/archive.zip")) GTEST_SKIP() << "the content is not built";
    Server server({"--test", "--login-bonuses"}, TARVIK_CONTENT);
    RecordedOutside world;
    world.answer = [&](const HttpRequest& request) { return server.answer(request); };
    LongPlay player(server, Kind::Careful);
    int first = 0, quiet = 0;
    for (int day = 1; day <= 14; ++day) {
        const auto played = player.playDay();
        EXPECT_TRUE(played.opened) << "day " << day;
        EXPECT_GT(played.revenue, 3000) << "day " << day;
        if (day == 1) first = played.revenue;
        quiet = played.news.empty() ? quiet + 1 : 0;
        EXPECT_LT(quiet, day <= 7 ? 1 : 3) << "nothing new by day " << day;
        if (day == 14) {
            EXPECT_GT(played.revenue, first) << "the restaurant does not grow";
            EXPECT_LT(played.coins, 5 * played.revenue) << "there is nothing left to buy";
        }
    }
    EXPECT_EQ(player.refused, (std::map<std::string, int>{})); // whatever the client may rightly ask
    EXPECT_TRUE(world.messages.empty());
}
