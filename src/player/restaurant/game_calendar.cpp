/*
 * Builds the game's calendar from the master rows and answers lookups on it. UpdateCalendar has to
 * run first: until then GetGameDay returns a default day, whose CalenderId is -1. Event ids are
 * attached once, while building, so an event that opens or ends later changes nothing before the
 * next UpdateCalendar. GetGameDay takes a position counted from 1, and the lookup by id, DayAfter
 * and GetBazaarData lean on it for fallback, wrapping and empty calendars.
 */
#include "game_calendar.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "data/tables/restaurant.h"
#include "player/views/item_view_data.h"
#include "player/word.h"

std::string GameDay::DateString() const { return Word::Days(Day); }

std::string GameDay::WeekDayString(const std::string& colorCode) const {
    return Word::TextColor(colorCode, "(" + Word::WeekdayShort(WeekDayType) + ")");
}

GameDay gameDay(const CalendarsMaster& row) {
    // Weekdays run from 1 to 7 and follow from the day alone: day 7 gives 7, day 8 gives 1 again.
    return {row.id, SeasonType(row.season_id), WeekDayType((row.day - 1) % 7 + 1), row.day};
}

bool fallsOn(const CalendarEventsMaster& event, const GameDay& day) {
    // Holds only while the four week categories directly follow WeekDay in the enum.
    const int week = event.event_category - int(CalendarEventCategory::WeekDay); // 1 to 4: only in that week
    switch (CalendarEventCategory(event.event_category)) {
    case CalendarEventCategory::CalendarId: return event.target_id == day.CalenderId;
    case CalendarEventCategory::WeekDay: return event.target_id == int(day.WeekDayType);
    case CalendarEventCategory::WeekDayOfFirstWeek:
    case CalendarEventCategory::WeekDayOfSecondWeek:
    case CalendarEventCategory::WeekDayOfThirdWeek:
    case CalendarEventCategory::WeekDayOfFourthWeek:
        return event.target_id == int(day.WeekDayType) && day.WeekNumber() == week;
    default: return false;
    }
}

void GameCalendar::UpdateCalendar() {
    const int64_t now = DateUtil::UnixTimeNow();
    std::vector<const CalendarEventsMaster*> open;
    for (auto& event : DataManager::Master.CalendarEvents)
        if (DateUtil::IsOpen(event.started_at, event.finished_at, now)) open.push_back(&event);

    _calendar.clear();
    for (auto& row : DataManager::Master.Calendars) {
        auto& day = _calendar.emplace_back(gameDay(row));
        for (auto* event : open)
            if (fallsOn(*event, day)) day.CalendarEventIds.push_back(event->id);
    }
}

GameDay GameCalendar::GetGameDay(int totalDay) const {
    if (_calendar.empty()) return {};
    const int64_t count = int64_t(_calendar.size());
    // The second modulo keeps the index from going negative. With 112 rows, day 113 gives index 0
    // and day 0 gives 111, the last row.
    return _calendar[size_t(((int64_t(totalDay) - 1) % count + count) % count)];
}

GameDay GameCalendar::GetGameDayById(int calendarId) const {
    auto* day = findBy(_calendar, &GameDay::CalenderId, calendarId);
    return day ? *day : GetGameDay(1);
}

GameDay GameCalendar::DayAfter(const GameDay& day) const {
    const auto at = std::ranges::find(_calendar, day.CalenderId, &GameDay::CalenderId);
    // The index counts from 0 and GetGameDay from 1, hence one step for that and one for the next
    // day. The last day wraps to the first.
    return GetGameDay(int(at - _calendar.begin()) + 2);
}

std::vector<GameDay> GameCalendar::GetDays(SeasonType season) const {
    std::vector<GameDay> days;
    std::ranges::copy_if(_calendar, std::back_inserter(days), [&](auto& day) { return day.SeasonType == season; });
    std::ranges::sort(days, {}, &GameDay::Day);
    return days;
}

BazaarViewData GameCalendar::GetBazaarData(int playDays) const {
    for (int wait = 0; wait < 7; ++wait) {
        for (int id : GetGameDay(playDays + wait).CalendarEventIds) {
            auto* event = DataManager::GetCalendarEventsMaster(id);
            // An id without a master row counts as a birthday, so it fails the test below and
            // event is not dereferenced.
            const auto type = event ? CalendarEventType(event->event_type) : CalendarEventType::Birthday;
            if (type == CalendarEventType::Bazaar || type == CalendarEventType::CollaborationBazaar)
                return {
                    id, wait, Word::CalendarEventName(id), event->asset_id, event->started_at, event->finished_at};
        }
    }
    return {};
}
