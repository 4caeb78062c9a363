/*
 * Cuts the game year into pages of 28 days, works out how far off each day is, and shows one page
 * with the events of the chosen day. Control runs in a ring: a click goes from the view to the
 * model, the model stores the new page or day, then pushes a stream, and the controller has the
 * view redraw from the model. Turning a page also clears the chosen day, so a month change is
 * followed by a day change. Landscapes load in the background and may arrive after the page has
 * been turned again.
 */
#include "calendar.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

// Stands for "no day chosen", so subscribers of the day stream get a day object in that case too.
const CalendarDayData CalendarModel::EmptyDay;

// Event ids without a master row are dropped, so Events can be shorter than CalendarEventIds.
// DaysUntil is left to Init, which knows the day's place in the year.
CalendarDayData CalendarModel::CreateViewData(const GameDay& day) {
    CalendarDayData data{day};
    for (int id : day.CalendarEventIds)
        if (auto* row = DataManager::GetCalendarEventsMaster(id))
            data.Events.push_back({id, CalendarEventType(row->event_type), Word::CalendarEventName(id),
                                   Word::CalendarEventDescription(id), row->asset_id});
    return data;
}

// The year goes round: the last two months are behind us, all others lie ahead. Before the first day was nothing.
static int daysUntil(int place, int today, int year) {
    constexpr int month = int(CalendarModel::DaysOfPage);
    // The window of one year starts two pages before the current page. In a year of 168 days, day
    // 100 has offset 99 on page 3, so first is (3 - 2) * 28 = 28.
    int first = ((today - 1) % year / month - 2) * month;
    // In the first year the window can't start before day one: on day 10 first would be -56 and
    // becomes 0, so the last pages count as ahead, not as past.
    if (today <= year) first = std::max(first, 0);
    // Adding year keeps the remainder from going negative. With year 168 and today 100, place 20
    // gives 160 + 28 - 99 = 89 days ahead, place 28 gives 0 + 28 - 99 = -71, and place 99 gives 0,
    // which is today.
    return (place - first + year) % year + first - (today - 1) % year;
}

void CalendarModel::Init() {
    auto& user = UserManager::Instance();
    auto& year = user.Calendar.All();
    ViewData.Today = user.Today();
    for (int place = 0; place < int(year.size()); ++place) {
        // A new page begins when there is none yet or the last one is full, so the last page may
        // be short if the year does not divide by 28.
        if (_calendarData.empty() || _calendarData.back().size() == DaysOfPage) _calendarData.emplace_back();
        auto& day = _calendarData.back().emplace_back(CreateViewData(year[size_t(place)]));
        // PlayDays counts from 1 and goes on over the years, while place counts from 0 within one
        // year; daysUntil brings the two together.
        day.DaysUntil = daysUntil(place, user.Restaurant.PlayDays, int(year.size()));
    }
    // Pads with empty pages up to three. This also means page 0 exists and the page arithmetic
    // never divides by zero, even with an empty year.
    _calendarData.resize(std::max<size_t>(3, _calendarData.size()));
    SelectToday();
}

// Looks for the page that holds today and falls back to page 0 with no day chosen.
void CalendarModel::SelectToday() {
    for (int page = 0; page < pages(); ++page)
        if (std::ranges::any_of(_calendarData[size_t(page)],
                                [&](auto& day) { return ViewData.IsToday(day.GameDay); })) {
            SetMonthlyIndex(page);
            // Must come after SetMonthlyIndex, which ends by clearing the choice. Day counts from
            // 1 and cells from 0, so day 1 is cell 0; this needs pages that begin with a day 1.
            return SelectCell(ViewData.Today.Day - 1);
        }
    SetMonthlyIndex(0);
}

void CalendarModel::SetMonthlyIndex(int index) {
    _monthlyIndex = index;
    // The days are copied before the push, because the subscriber draws the page from
    // CalendarDays.
    CalendarDays = _calendarData[size_t(index)];
    _onChangeMonth.push();
    // The old index would point at another date on the new page. It comes after the month push, so
    // the cells already carry their new days when the selection is drawn.
    SelectCell(-1);
}

void CalendarModel::SelectCell(int index) {
    // Stored before the push, since the subscriber reads SelectedDayIndex back from ViewData to
    // mark the cell.
    ViewData.SelectedDayIndex = index;
    // An index below 0 or past the end of a short page sends EmptyDay instead of reading outside
    // the vector.
    _onSelectDay.push(index >= 0 && size_t(index) < CalendarDays.size() ? CalendarDays[size_t(index)] : EmptyDay);
}

static QColor weekDayTone(WeekDayType day) {
    return day == WeekDayType::Saturday ? UIConstant::Saturday
           : day == WeekDayType::Sunday ? UIConstant::Sunday
                                        : UIConstant::Weekday;
}

// There is no default branch, so compilers can warn when a season is added without a colour; a
// value outside the enum gives white.
static QColor CountryColor(SeasonType season) {
    switch (season) {
    case SeasonType::Wintergrim: return UIConstant::Wintergrim;
    case SeasonType::Dullahan: return UIConstant::Dullahan;
    case SeasonType::Galdiris: return UIConstant::Galdiris;
    case SeasonType::Elindor: return UIConstant::Elindor;
    case SeasonType::KahoOchou: return UIConstant::KahoOchou;
    case SeasonType::MisakaiNoKuni: return UIConstant::MisakaiNoKuni;
    }
    return Qt::white;
}

// Cells are reused from page to page, so both event pictures are hidden first and shown again if
// the new day has such an event. A day can show both kinds at once; of two events of the same kind
// the later one wins.
void CalendarCell::SetDay(const CalendarDayData& day, int index, bool isToday) {
    dataIndex = index;
    _eventImage->setVisible(false);
    _bazaarBase->setVisible(false);
    const QColor tone = weekDayTone(day.GameDay.WeekDayType);
    setText(_dayLabel, std::to_string(day.GameDay.Day));
    // Today's number is white because the weekday colour fills the base behind it.
    _dayLabel->setProperty("color", isToday ? UIConstant::White : tone);
    _todayBase->setProperty("color", tone);
    _todayBase->setVisible(isToday);
    _baseImage->setProperty("color", CountryColor(day.GameDay.SeasonType));
    for (auto& event : day.Events) {
        const auto icon = SpriteManager::Instance().GetCalendarIcon(event.AssetName);
        if (event.EventType == CalendarEventType::Bazaar) {
            _bazaarBase->setVisible(true);
            setSprite(_bazaarImage, icon);
            setText(_bazaarName, TextManager::Get("ui_calendar_bazaar"));
        } else if (event.EventType == CalendarEventType::CollaborationBazaar) {
            _eventImage->setVisible(true);
            setSprite(_eventImage, icon);
        }
    }
    // Today has 0 days left and does not count as past.
    _past = day.DaysUntil < 0;
    emit pastChanged();
}

void CalenderEventDetail::SetCalendarEvent(const CalendarEventViewData& event, int daysUntil) {
    const bool bazaar = event.EventType == CalendarEventType::Bazaar;
    const bool guests = event.EventType == CalendarEventType::CollaborationBazaar;
    _bazaarIcon->setVisible(bazaar);
    _eventIcon->setVisible(guests);
    if (bazaar || guests)
        setSprite(bazaar ? _bazaarIcon : _eventIcon, SpriteManager::Instance().GetCalendarIcon(event.AssetName));
    setText(_eventTitle, event.EventName);
    setText(_eventDescription, event.EventDescription);
    // Hidden for 0 and below, so today and past days show no countdown.
    _daysUntil->setVisible(daysUntil > 0);
    setText(_daysUntil, TextManager::ReplaceWithKey("ui_days_until_open", "count", std::to_string(daysUntil)));
}

std::string CalendarView::TodayString(SeasonType season, int day) {
    return Word::Season(int(season)) + " " + TextManager::ReplaceWithKey("ui_day_count", "day", std::to_string(day));
}

// Fills the cells by position and hides those beyond the end of the page.
void CalendarView::SetCalendar(const std::vector<CalendarDayData>& days, const CalendarViewData& viewData) {
    setText(_todayText, TodayString(viewData.Today.SeasonType, viewData.Today.Day));
    for (int i = 0; i < _calendarCells.size(); ++i) {
        const bool there = size_t(i) < days.size();
        _calendarCells[i]->setVisible(there);
        if (!there) continue;
        auto& day = days[size_t(i)];
        _calendarCells[i]->SetDay(day, i, viewData.IsToday(day.GameDay));
    }
    // A padding page has no days, and front() and back() need at least one.
    if (days.empty()) return;
    const auto first = days.front().GameDay.SeasonType, last = days.back().GameDay.SeasonType;
    const auto emblem = [](QQuickItem* icon, QQuickItem* base, SeasonType season) {
        setSprite(icon, SpriteManager::Instance().GetSeasonIcon(season));
        base->setProperty("color", CountryColor(season));
    };
    emblem(_firstHalfCountry, _firstHalfCountryBase, first);
    emblem(_secondHalfCountry, _secondHalfCountryBase, last);
    // The second emblem shows when the page runs from one season into another. The month's name
    // and landscape follow the first day.
    _secondHalf->setVisible(first != last);
    setText(_monthText, TextManager::ReplaceWithKey("ui_calendar_month", "season", Word::Season(int(first))));
    mine.start(loadLandscape(int(first)));
}

Task<> CalendarView::loadLandscape(int country) {
    // The wanted country is noted before the wait. If page 2 is asked for while the picture of
    // page 1 still loads, _country is 2 when the first one arrives, and that one is dropped.
    const std::string name = "country_" + std::to_string(_country = country);
    const auto picture = co_await _pictures.LoadAssetAsync(AssetBundleName::BackgroundName(name), name);
    if (country == _country) setSprite(_landscape, picture); // else the page was turned on
}

void CalendarView::SetSelectedCell(int selected) {
    for (auto* cell : _calendarCells) cell->SetSelect(cell->dataIndex == selected);
}

// Details the first event of the day; further ones are not described here. A day without events
// gets its date above the empty text, unless no day is chosen or it is today.
void CalendarView::SetCalendarEvent(const CalendarDayData& day, const GameDay& today) {
    _eventDetail->setVisible(!day.Events.empty());
    if (!day.Events.empty()) _eventDetail->SetCalendarEvent(day.Events.front(), day.DaysUntil);
    const std::string nothing = TextManager::Get("ui_calendar_empty");
    const bool dated = day.GameDay.CalenderId == today.CalenderId; // today's date stands above
    setText(_defaultText, !day.Events.empty() ? ""
                          : day.GameDay.IsEmpty() || dated
                              ? nothing
                              : TodayString(day.GameDay.SeasonType, day.GameDay.Day) + "\n" + nothing);
}

// Joins the cells' clicks into one stream, so the controller needs a single subscription for the
// page.
Stream<int> CalendarView::OnClickCell() const {
    std::vector<Stream<int>> clicks;
    for (auto* cell : _calendarCells) clicks.push_back(cell->OnSelectCell());
    return merge(std::move(clicks));
}

void CalendarViewController::SubscribeEvent() {
    const auto turn = [this](int way) {
        playSound("page");
        emit View->turned(way);
    };
    View->_next->OnClickAsObservableSingle().subscribe(mine, [=, this] {
        // The model turns first, so the new month is already set when turned() is emitted.
        Model->ToNextMonth();
        turn(1);
    });
    View->_previous->OnClickAsObservableSingle().subscribe(mine, [=, this] {
        Model->ToPreviousMonth();
        turn(-1);
    });
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->OnClickCell().subscribe(mine, [this](int index) { Model->SelectCell(index); });
    Model->OnChangeMonth().subscribe(mine, [this] { View->SetCalendar(Model->CalendarDays, Model->ViewData); });
    // One push updates both the event text and the cell marks, so the two stay in step.
    Model->OnSelectDay().subscribe(mine, [this](const CalendarDayData& day) {
        View->SetCalendarEvent(day, Model->ViewData.Today);
        View->SetSelectedCell(Model->ViewData.SelectedDayIndex);
    });
}

PREFAB(CalendarViewController, "screens/goals/Calendar.qml", CalendarViewController)
#include "moc_calendar.cpp"
