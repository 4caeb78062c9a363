#include "rules/calendar.h"
#include "rules/rules.h"

bool isOpen(int startedAt, int finishedAt) {
    return (startedAt == 0 || now() >= startedAt) && (finishedAt == 0 || now() <= finishedAt);
}

const CalendarsMaster* calendarDay(const Player& player) {
    const auto& days = DataManager::Master.Calendars;
    return days.empty() ? nullptr : &days[size_t(player.day.number - 1) % days.size()];
}

static int weekDay(const CalendarsMaster* day) { return day ? (day->day - 1) % 7 + 1 : 1; }
int weekDay(const Player& player) { return weekDay(calendarDay(player)); }

static bool fallsOn(const CalendarEventsMaster& event, const CalendarsMaster& day) {
    const int week = (day.day - 1) / 7 + 1;
    const bool sameWeekDay = event.target_id == weekDay(&day);
    switch (CalendarEventCategory(event.event_category)) {
    case CalendarEventCategory::CalendarId: return event.target_id == day.id;
    case CalendarEventCategory::WeekDay: return sameWeekDay;
    case CalendarEventCategory::WeekDayOfFirstWeek: return sameWeekDay && week == 1;
    case CalendarEventCategory::WeekDayOfSecondWeek: return sameWeekDay && week == 2;
    case CalendarEventCategory::WeekDayOfThirdWeek: return sameWeekDay && week == 3;
    case CalendarEventCategory::WeekDayOfFourthWeek: return sameWeekDay && week == 4;
    default: return false;
    }
}

std::vector<int> eventsToday(const Player& player) {
    std::vector<int> ids;
    auto* day = calendarDay(player);
    for (auto& event : DataManager::Master.CalendarEvents)
        if (day && isOpen(event) && fallsOn(event, *day)) ids.push_back(event.id);
    return ids;
}
