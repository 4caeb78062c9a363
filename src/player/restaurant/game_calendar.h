#pragma once
#include "game_day.h"

struct BazaarViewData;
struct CalendarEventsMaster;
struct CalendarsMaster;

GameDay gameDay(const CalendarsMaster& row); // without its events
bool fallsOn(const CalendarEventsMaster& event, const GameDay& day);

class GameCalendar {
public:
    void UpdateCalendar();
    const std::vector<GameDay>& All() const { return _calendar; }
    GameDay GetGameDay(int totalDay) const; // the calendar repeats
    GameDay GetGameDayById(int calendarId) const;
    GameDay DayAfter(const GameDay& day) const; // its number may be any: they have gaps
    std::vector<GameDay> GetDays(SeasonType season) const;
    BazaarViewData GetBazaarData(int playDays) const; // the next market within a week

private:
    std::vector<GameDay> _calendar;
};
