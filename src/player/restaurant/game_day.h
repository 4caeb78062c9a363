#pragma once
#include "data/enums.h"
#include <string>
#include <vector>

// One day of the game's calendar. A month has 28 days; every month begins on a Monday.
struct GameDay {
    int CalenderId = -1;
    ::SeasonType SeasonType = ::SeasonType::Wintergrim;
    ::WeekDayType WeekDayType = ::WeekDayType::Sunday;
    int Day = 0;
    std::vector<int> CalendarEventIds; // those that were open when the calendar was built

    int WeekNumber() const { return (Day - 1) / 7 + 1; }
    bool IsEndOfMonth() const { return Day == 28; }
    bool IsEmpty() const { return CalenderId < 0; }
    std::string DateString() const;
    std::string WeekDayString(const std::string& colorCode) const; // coloured, for a rich text
    bool operator==(const GameDay&) const = default;
};
