/*
 * Checks the lists of goals a player works on: tasks, event tasks, the road of larger goals, the
 * calendar and the market. Each test fills the master tables, prepares server answers where the
 * model asks for them, and initialises a model, which joins the two with the player's state and
 * the fixed time Now. The tests then act on the model and compare short strings made from its rows
 * or fields, so order and visibility are checked together.
 */
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/tables/items.h"
#include "data/tables/restaurant.h"
#include "player/player_state.h"
#include "screens/goals/bazaar.h"
#include "screens/goals/calendar.h"
#include "screens/goals/challenge.h"
#include "screens/goals/challenge_event.h"
#include "screens/goals/roadmap_model.h"

// Shared by the task and event tests. The daily tasks end in the very second of the test and the
// weekly ones a second before it. Tasks 4, 6 and 10 are already received, and condition 5 is met.
static const char* const progress =
    R"({"daily_finished_at": 1700000000, "weekly_finished_at": 1699999999, "unlocked_condition_ids": [5],
        "received_challenge_ids": [4, 6, 10], "challenge_progresses": [{"id": 7, "progress": 3, "achieved": true},
        {"id": 4, "progress": 3, "achieved": true}, {"id": 11, "progress": 1, "achieved": true}]})";

// The rows of the list, "|" for the switch.
static std::string rows(const ChallengeListModel& model) {
    // The switch takes up an index of its own, so rows behind it are one further on than their
    // count among the tasks.
    std::string text;
    for (int i = 0; i < model.DataCount(); ++i)
        text += model.IsPartIndex(i) ? "| " : std::to_string(model.GetData(i).ChallengeId) + " ";
    return text;
}

// Groups 3 and 4 share the Total tab, unless is_unlock_contents moves a row to the Unlock tab.
// Task 5 stays hidden while only one of its two conditions is met, task 8 because it ended a
// second ago. Task 7 can be received and so stands before task 3, in spite of that one's priority
// of 9.
TEST_F(PlayerState, TasksStandUnderTheirTabsWhatCanBeTakenFirst) {
    DataManager::Master.Challenges = Datatable<ChallengesMaster>(
        {{.id = 1, .challenge_group = 1},
         {.id = 2, .challenge_group = 2},
         {.id = 3, .challenge_group = 3, .challenge_value = 3, .priority = 9},
         {.id = 4, .challenge_group = 3, .challenge_value = 3},
         {.id = 5, .challenge_group = 3, .unlocked_condition_ids = {5, 7}},
         {.id = 6, .challenge_group = 3, .is_unlock_contents = 1},
         {.id = 7, .challenge_group = 4, .challenge_value = 3},
         {.id = 8, .challenge_group = 4, .finished_at = int(Now) - 1},
         {.id = 9, .challenge_group = 3, .unlocked_condition_ids = {5}, .is_unlock_contents = 1}});
    answer({{"/challenges", progress},
            {"/challenge/receive", R"({"received_challenge_ids": [4, 6, 7], "unlocked_condition_ids": [7]})"}});
    ChallengeModel model;
    model.Init();
    EXPECT_EQ(rows(model), "1 "); // it ends this very second
    const auto tab = [&](ChallengeTabType type) {
        model.mine.start(model.SetTab(type));
        return rows(model);
    };
    EXPECT_EQ(tab(ChallengeTabType::Weekly), "");
    // No switch here: the received task 6 is shown at once, behind the open one.
    EXPECT_EQ(tab(ChallengeTabType::Unlock), "9 6 ");
    EXPECT_EQ(tab(ChallengeTabType::Total), "7 3 | ");
    model.ChangeDisplayChallenges();
    EXPECT_EQ(rows(model), "7 3 | 4 ");
    // Index 3 is task 4, as index 2 is the switch.
    EXPECT_EQ(model.GetData(3).ProgressCount, 3);
    model.ReceiveReward(1); // not reached yet
    // The one request is the list itself; an unfinished task must not cause a second.
    EXPECT_EQ(world.requests.size(), 1u);
    model.ReceiveReward(0);
    // The answer names only condition 7. Task 5 needs 5 as well, so new conditions must be added
    // to those known, not replace them.
    EXPECT_EQ(rows(model), "3 5 | 4 7 "); // with 5 and 7 met, the next task is there
    model.ChangeDisplayChallenges();
    EXPECT_EQ(rows(model), "3 5 | ");
}

// Task 10 is received, 11 is achieved, 12 has no progress and 13 belongs to another event. While
// the event runs, both 11 and 12 are listed; a second after its end only 11 is left.
TEST_F(PlayerState, AnEventThatIsOverOnlyGivesWhatWasReached) {
    DataManager::Master.Challenges =
        Datatable<ChallengesMaster>({{.id = 10, .challenge_event_id = 4},
                                     {.id = 11, .challenge_event_id = 4, .received_finished_at = int(Now) + 9},
                                     {.id = 12, .challenge_event_id = 4},
                                     {.id = 13, .challenge_event_id = 5}});
    answer({{"/challenges", progress}});
    const std::pair<int, const char*> cases[] = {{int(Now), "11 12 | "}, {int(Now) - 1, "11 | "}};
    for (auto& [finishedAt, shown] : cases) {
        ChallengeEventModel model;
        model.EventData.emplace(
            ChallengeEventsMaster{.id = 4, .finished_at = finishedAt, .received_finished_at = int(Now) + 9});
        model.Init();
        EXPECT_EQ(rows(model), shown);
        // Once the event is over, the row shows the deadline for collecting, nine seconds from
        // now; before that it has no end of its own.
        EXPECT_EQ(model.GetData(0).FinishedAt, finishedAt < Now ? Now + 9 : 0);
    }
}

// Goal 2 has not started and is left out of the count, which makes goal 3 the second of four. It
// can be received because the server calls it achieved, even though one of its targets stands at 3
// of 10.
TEST_F(PlayerState, TheRoadGoesOnWithTheNextOpenGoal) {
    const auto goal = [](int id, int startedAt = 0) {
        return RoadmapsMaster{
            .id = id, .roadmap_targets = {0, 7}, .roadmap_values = {10, 10}, .started_at = startedAt};
    };
    DataManager::Master.Roadmaps =
        Datatable<RoadmapsMaster>({goal(1), goal(2, int(Now) + 1), goal(3), goal(4), goal(5)});
    answer({{"/roadmaps", R"({"received_roadmap_ids": [1], "roadmap_progresses": [{"id": 3, "achieved": true,
                              "progresses": [{"target": 7, "progress": 12}, {"target": 0, "progress": 3}]}]})"},
            {"/roadmap/receive", R"({"received_roadmap_ids": [1, 3]})"}});
    RoadmapModel model;
    model.Init();
    const auto state = [&] {
        auto& center = model.RoadmapViewData.CenterData;
        return model.RoadmapPositionText() + " " +
               line(center.Id, center.CanReceive(), center.Last, model.RoadmapViewData.RightData.Unlocked);
    };
    EXPECT_EQ(state(), "(2/4) 3 1 0 0 "); // the second opens tomorrow
    // Progress of 3 and 12 against 10 and 10 gives 15 / 20: what exceeds one target is not cut
    // off. The answer lists the targets in the opposite order, so they are matched by target, not
    // by position.
    EXPECT_FLOAT_EQ(model.RoadmapViewData.CenterData.ProgressRate, 0.75f);
    model.mine.start(model.ReceiveRoadmapReward());
    EXPECT_EQ(state(), "(3/4) 4 0 0 0 ");
    EXPECT_TRUE(model.RoadmapViewData.CenterData.CurrentLocation());
    // Only one goal lies ahead; the further turns must stay on the last.
    for (int i = 0; i < 3; ++i) model.NextRoadmap();
    EXPECT_EQ(state(), "(4/4) 5 0 1 0 ");
}

TEST_F(PlayerState, TheCalendarHasAPageForEveryMonth) {
    std::vector<CalendarsMaster> days;
    // Four full months of 28 days and a fifth with only 5, to check a page that is not full.
    for (int i = 0; i < 28 * 4 + 5; ++i) days.push_back({.id = i + 1, .season_id = 1 + i / 28, .day = i % 28 + 1});
    DataManager::Master.Calendars = Datatable<CalendarsMaster>(days);
    user.Calendar.UpdateCalendar();
    user.Restaurant.PlayDays = 28 * 3 + 2;
    CalendarModel model;
    model.Init();
    // Day 86 is the second of the fourth month, which starts with id 85.
    EXPECT_EQ(line(model.CalendarDays.front().GameDay.CalenderId, model.ViewData.SelectedDayIndex), "85 1 ");
    model.ToNextMonth();
    EXPECT_EQ(line(model.CalendarDays.size(), model.ViewData.SelectedDayIndex), "5 -1 ");
    model.SelectCell(20); // no such day
    model.ToNextMonth();
    // Turning past the last month leads to the first, and turning back from there to the last.
    EXPECT_EQ(model.CalendarDays.front().GameDay.CalenderId, 1);
    model.ToPreviousMonth();
    EXPECT_EQ(model.CalendarDays.size(), 5u);
}

TEST_F(PlayerState, TheCalendarCountsDaysOverGapsInItsNumbersAndIntoTheNextYear) {
    std::vector<CalendarsMaster> days;
    // The ids jump from 112 to 201 at the fifth month, so a difference of ids would be 88 days too
    // large across that border.
    for (int i = 0; i < 28 * 6; ++i)
        days.push_back({.id = i < 112 ? i + 1 : i + 89, .season_id = 1 + i / 28, .day = i % 28 + 1});
    DataManager::Master.Calendars = Datatable<CalendarsMaster>(days);
    user.Calendar.UpdateCalendar();
    // today counts days played from 1 and may go beyond the 168 of one year; turns is how often
    // the page is turned forward, and day is the day on that page. For 105 and one turn, day 28 of
    // the fifth month is day 140, and 140 - 105 is 35.
    const struct {
        int today, turns, day, until;
    } cases[] = {
        {105, 1, 28, 35},      // over the gap
        {10, 0, 9, -1},        // yesterday
        {10, 5, 28, 158},      // in the first year, nothing lies behind the first day
        {165, 1, 7, 10},       // next month is next year
        {165, 5, 1, -52},      // last month
        {168 + 3, 5, 28, -3},  // New Year's Eve was three days ago
        {168 + 100, 3, 1, 69}, // three months on
    };
    for (auto& c : cases) {
        user.Restaurant.PlayDays = c.today;
        CalendarModel model;
        model.Init();
        for (int i = 0; i < c.turns; ++i) model.ToNextMonth();
        EXPECT_EQ(model.CalendarDays[size_t(c.day - 1)].DaysUntil, c.until) << c.today << " " << c.turns;
    }
}

// Only the first row is for sale: the second waits for challenge 55 while just 54 is unlocked, and
// the third names an item that is not in the table.
TEST_F(PlayerState, TheMarketSellsNoMoreThanThereIsOrCanBePaid) {
    auto& master = DataManager::Master;
    master.Items =
        Datatable<ItemsMaster>({{.id = 105, .type = int(ItemType::Food)}, {.id = 106, .type = int(ItemType::Food)}});
    master.Foods = Datatable<FoodsMaster>({{.id = 5, .item_id = 105, .cost = 300}, {.id = 6, .item_id = 106}});
    master.CalendarEventPools = Datatable<CalendarEventPoolsMaster>(
        {{.id = 1, .calendar_event_id = 3, .stock_count = 9, .item_id = 105},
         {.id = 2, .calendar_event_id = 3, .unlocked_challenge_id = 55, .item_id = 106},
         {.id = 3, .calendar_event_id = 3, .item_id = 999}});
    answer({{"/bazaars", R"({"bazaars": [{"event_id": 3}], "unlocked_challenge_ids": [54]})"},
            {"/bazaar/buy", R"({"items": {"coin": 400}, "bought_items": [{"event_id": 3,
                                "bought_items": [{"item_id": 105, "count": 2}]}]})"}});
    user.Currency.SetCoin(1000);
    BazaarModel model;
    model.ViewData.CalendarEventId = 3;
    model.Init();
    ASSERT_EQ(model.DataList.size(), 1u);
    // This reference is read again after the purchase, so the test relies on the entry being
    // updated in place and not on a rebuilt list.
    auto& food = model.DataList[0];
    const auto state = [&] { return line(food.StockCount(), food.MaxPurchaseCount, food.PurchaseCount); };
    // Nine are in stock, but 1000 coins pay for only three at 300.
    EXPECT_EQ(state(), "9 3 0 ");
    model.Purchase(0); // none chosen: nothing is sent
    model.UpdatePurchaseCount(0, 10);
    model.UpdatePurchaseCount(0, 2);
    EXPECT_EQ(world.requests.size(), 1u);
    model.Purchase(0);
    // Two were bought: 9 - 2 are left, the 400 coins from the answer pay for one more, and the
    // choice is back at none.
    EXPECT_EQ(state(), "7 1 0 ");
}
