/*
 * Splits the calendar into a model with the pages and the chosen day, a view with a fixed set of
 * day cells, and a controller that joins them. The model keeps the whole year but hands out one
 * page at a time through CalendarDays. Month and day changes are told by two streams, and the view
 * is given what it needs as arguments, so it never asks the model. Init has to run before pages
 * are turned, since it builds them.
 */
#pragma once
#include "player/views/goal_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/controllers.h"

// The calendar on the wall: one page for every month of the game.

class CalendarModel : public BaseModel {
public:
    // Both the cutting into pages and the count of days ahead use this, so the two can't drift
    // apart.
    static constexpr size_t DaysOfPage = 28;
    static const CalendarDayData EmptyDay;

    std::vector<CalendarDayData> CalendarDays; // the page that shows
    CalendarViewData ViewData;
    Stream<> OnChangeMonth() const { return _onChangeMonth; }
    // Sends a day without events or date when nothing is chosen.
    Stream<CalendarDayData> OnSelectDay() const { return _onSelectDay; }

    void Init() override;
    void SelectToday();
    // Wraps round: with six pages, page 5 is followed by (5 + 1) % 6 = 0.
    void ToNextMonth() { SetMonthlyIndex((_monthlyIndex + 1) % pages()); }
    // Adding pages() - 1 steps back without a negative remainder: from page 0 of six it gives (0 +
    // 5) % 6 = 5.
    void ToPreviousMonth() { SetMonthlyIndex((_monthlyIndex + pages() - 1) % pages()); }
    void SetMonthlyIndex(int index);
    void SelectCell(int index); // below 0: none
    static CalendarDayData CreateViewData(const GameDay& day);

private:
    int pages() const { return int(_calendarData.size()); }
    // Changed through SetMonthlyIndex, which keeps CalendarDays and the choice in step with it.
    int _monthlyIndex = 0;
    // Pages in order of the year; at least three after Init, the last ones possibly empty.
    std::vector<std::vector<CalendarDayData>> _calendarData;
    Subject<> _onChangeMonth;
    Subject<CalendarDayData> _onSelectDay;
};

// Draws one day and remembers its index on the page, by which the view finds the chosen cell.
class CalendarCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _dayLabel)
    PART(QQuickItem, _eventImage) // of a market with a guest country
    PART(QQuickItem, _bazaarImage)
    PART(QQuickItem, _bazaarName)
    PART(QQuickItem, _bazaarBase)
    PART(QQuickItem, _todayBase)
    PART(QQuickItem, _baseImage)
    Q_PROPERTY(bool past MEMBER _past NOTIFY pastChanged)
public:
    using SelectableCell::SelectableCell;
    void SetDay(const CalendarDayData& day, int index, bool isToday);

signals:
    void pastChanged();

private:
    // Goes to QML through the past property; pastChanged() must follow a change from C++.
    bool _past = false;
};

// Describes a single event, with one of two icons by its type, or none for other types.
class CalenderEventDetail : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _bazaarIcon)
    PART(QQuickItem, _eventIcon)
    PART(QQuickItem, _eventTitle)
    PART(QQuickItem, _eventDescription)
    PART(QQuickItem, _daysUntil)
public:
    using LivingItem::LivingItem;
    void SetCalendarEvent(const CalendarEventViewData& event, int daysUntil);
};

class CalendarView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _next)
    PART(UIButton, _previous)
    PARTS(CalendarCell, _calendarCells)
    PART(QQuickItem, _defaultText)
    PART(CalenderEventDetail, _eventDetail)
    PART(QQuickItem, _todayText)
    PART(QQuickItem, _monthText)
    PART(QQuickItem, _landscape)
    PART(QQuickItem, _firstHalfCountry)
    PART(QQuickItem, _firstHalfCountryBase)
    PART(QQuickItem, _secondHalfCountry)
    PART(QQuickItem, _secondHalfCountryBase)
    PART(QQuickItem, _secondHalf)
public:
    using BaseView::BaseView;
    void SetCalendar(const std::vector<CalendarDayData>& days, const CalendarViewData& viewData);
    void SetSelectedCell(int selected);
    void SetCalendarEvent(const CalendarDayData& day, const GameDay& today);
    Stream<int> OnClickCell() const;
    // Static because it needs no view: the season and day go in, the finished text comes out.
    static std::string TodayString(SeasonType season, int day);

signals:
    void turned(int way); // 1: the next month has come, -1: the one before

private:
    // Started without waiting for it, so several loads can be under way at once.
    Task<> loadLandscape(int country);
    AssetBundleLoader<Sprite> _pictures;
    int _country = 0; // whose landscape was asked for last
};

class CalendarViewController : public ViewController<CalendarModel, CalendarView> {
protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(CalendarViewController)
