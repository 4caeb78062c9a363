/*
 * Checks which line the host at home says next and when a line may be said at all. Talk holds a
 * moment with sensible defaults; its tell() sets the clock and the table of lines and only then
 * updates the selector, so a case names just what differs from the default.
 */
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "screens/home/home_serif.h"
#include <ctime>
#include <gtest/gtest.h>
#include <set>

namespace {
using Line = LikeabilitySerifsMaster;

struct Talk { // what the host can say, and the moment
    int level = 2;
    bool market = false;
    float health = 1;
    SeasonType season = SeasonType(1);
    WeatherType weather = WeatherType::Sunny;
    const char* time = "2025-12-31 23:30";

    void tell(HomeSerifSelector& host, std::vector<Line> lines, const std::vector<int>& heard = {}) const {
        // With the zone fixed to UTC, local time agrees with timegm below on any machine.
        setenv("TZ", "UTC", 1);
        std::tm now{};
        strptime(time, "%Y-%m-%d %H:%M", &now);
        // Captures the finished number, since the clock is still read after now has gone out of
        // scope.
        outside.now = [at = timegm(&now)] { return int64_t(at); };
        DataManager::Master.LikeabilitySerifs = Datatable<Line>(std::move(lines));
        host.UpdateData(1, 0, level, market, health, season, weather, heard);
    }
};
} // namespace

TEST(HomeSerif, UnheardLinesComeByPriorityThenTheHeardOnesAtRandomNeverTwiceInARow) {
    HomeSerifSelector host;
    Talk().tell(host, {{.id = 10, .staff_id = 1, .priority = 9},
                       {.id = 20, .staff_id = 1, .priority = 5},
                       {.id = 30, .staff_id = 1, .priority = 5},
                       {.id = 40, .staff_id = 2, .priority = 99}});
    int last = 0;
    for (int id : {10, 20, 30}) EXPECT_EQ(last = host.GetNextSerifData().Id, id);
    std::set<int> said;
    // So many draws make it practically certain that all three lines turn up.
    for (int i = 0; i < 200; i++) {
        const int next = host.GetNextSerifData().Id;
        EXPECT_NE(next, last);
        said.insert(last = next);
    }
    EXPECT_EQ(said, (std::set{10, 20, 30}));
}

TEST(HomeSerif, ALineWaitsForItsMoment) {
    const int lowHealth = int(LikeabilitySerifType::LowHealth),
              middleHealth = int(LikeabilitySerifType::MiddleHealth), timeSlot = int(LikeabilitySerifType::TimeSlot),
              market = int(LikeabilitySerifType::BazaarOpen), rain = int(LikeabilitySerifType::WeatherRainy);
    // Month, day and hour in one number: 1 December, 0 h to 7 January, 23 h, with the last hour
    // included. The start is larger than the end, so the span runs over the new year. Leading
    // zeros are left out because C++ would read the number as octal.
    const Line newYear{.started_at = 120100, .finished_at = 10723},
        night{.type = timeSlot, .day_started_at = 2200, .day_finished_at = 500};
    const struct {
        const char* what;
        Line line;
        Talk moment;
        bool possible;
    } cases[] = {
        {"any time", {}, {}, true},
        {"a closer friend's", {.likeability_level = 3}, {}, false},
        {"kept for the collection", {.only_collection = 1}, {}, false},
        {"in the sixth season", {.type = 6}, {}, false},
        {"in the first season", {.type = 1}, {}, true},
        {"while the market is closed", {.type = market}, {}, false},
        {"while the market is open", {.type = market}, {.market = true}, true},
        {"in the rain", {.type = rain}, {.weather = WeatherType::Rainy}, true},
        {"tired, at the edge", {.type = lowHealth}, {.health = 0.2f}, true},
        {"half tired, below the edge", {.type = middleHealth}, {.health = 0.2f}, false},
        {"half tired, at the edge", {.type = middleHealth}, {.health = 0.5f}, true},
        {"over the new year, before it", newYear, {}, true},
        {"over the new year, its last hour", newYear, {.time = "2026-01-07 23:30"}, true},
        {"over the new year, too late", newYear, {.time = "2026-01-08 00:10"}, false},
        {"at night", night, {}, true},
        {"at night, but it is noon", night, {.time = "2026-01-01 12:00"}, false},
    };
    // A copy, since the ids are filled in here, and a new selector each time, so that no line
    // heard in one case affects the next.
    for (auto c : cases) {
        c.line.id = c.line.staff_id = 1;
        HomeSerifSelector host;
        c.moment.tell(host, {c.line});
        EXPECT_EQ(host.HasSerif(), c.possible) << c.what;
    }
}
