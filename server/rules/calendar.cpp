/*
 * Tells the time in login days and weeks, and finds the player's day in the game's calendar. A
 * login day begins date_border hours after midnight, so times are moved back by the border before
 * the date is taken, and forward again for a result in Unix seconds.
 */
#include "calendar.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/general.h"
#include "data/tables/restaurant.h"
#include "player/restaurant/game_calendar.h"

int now() { return int(outside.now()); }

static int borderSeconds() { return DataManager::General().date_border * int(DateUtil::SECONDS_PER_HOUR); }

// With a border of 4, Tuesday 03:00 still counts as Monday.
static std::tm loginDay() { return DateUtil::LocalTime(now() - borderSeconds()); }

int today() {
    // Timegm reads the local date as if it were UTC, so the number moves by one per date, whatever
    // the time zone or summer time.
    std::tm day = loginDay();
    return int(timegm(&day) / DateUtil::SECONDS_PER_DAY);
}

// With a border of 4, at Tuesday 03:00, one day on is Tuesday 04:00.
static int startAfter(int days) {
    return int(DateUtil::UnixTimeAtBeginningOfDay(now() - borderSeconds(), days)) + borderSeconds();
}

static int daysIntoWeek() { // a week begins on the weekday that the tables name, 1 being Monday
    // Sunday is 0 in tm_wday; with weeks from Monday it gives (0 - 1 + 7) % 7 = 6, so nextWeek is
    // one day away.
    return (loginDay().tm_wday - DataManager::General().week_border % 7 + 7) % 7;
}

int nextDay() { return startAfter(1); }
int nextWeek() { return startAfter(7 - daysIntoWeek()); }
int startOfWeek() { return startAfter(-daysIntoWeek()); }

GameDay calendarDay(const Player& player) {
    const auto& days = DataManager::Master.Calendars;
    // Days count from 1, and the year repeats: with 360 rows, day 361 is the first row again.
    return days.empty() ? GameDay{} : gameDay(days[size_t(player.day.number - 1) % days.size()]);
}

std::vector<int> eventsToday(const Player& player) {
    std::vector<int> ids;
    const auto day = calendarDay(player);
    for (auto& event : DataManager::Master.CalendarEvents)
        if (!day.IsEmpty() && isOpen(event) && fallsOn(event, day)) ids.push_back(event.id);
    return ids;
}
