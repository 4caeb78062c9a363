/*
 * Checks what the player sees of progress: marks for finished challenges and roadmaps, stories
 * played and reported, and the calendar with its market days. Rows go into DataManager::Master
 * first, since they decide what an id from the server means. The statuses then keep state from
 * call to call, so the order of steps within a test is part of what it checks. The story test also
 * looks into the save on disk, and the calendar is empty until UpdateCalendar has run.
 */
#include "data/tables/challenges.h"
#include "data/tables/restaurant.h"
#include "data/tables/scenarios.h"
#include "player_state.h"

TEST_F(PlayerState, MarksShowWhatWaits) {
    // Groups 3 and 4 both count as total, and group 8 lights nothing. is_unlock_contents or an
    // event id takes a challenge out of its group's mark: 4 shows as unlock alone, and 6 as event
    // 9 although its group is daily.
    DataManager::Master.Challenges =
        Datatable<ChallengesMaster>({{.id = 1, .challenge_group = 1},
                                     {.id = 2, .challenge_group = 2},
                                     {.id = 3, .challenge_group = 3},
                                     {.id = 4, .challenge_group = 3, .is_unlock_contents = 1},
                                     {.id = 5, .challenge_group = 4},
                                     {.id = 6, .challenge_group = 1, .challenge_event_id = 9},
                                     {.id = 7, .challenge_group = 8}});
    const struct {
        int id;
        std::string marks; // daily, weekly, total, unlock, event 9
    } cases[] = {{1, "1 0 0 0 0 "}, {2, "0 1 0 0 0 "}, {3, "0 0 1 0 0 "}, {4, "0 0 0 1 0 "},
                 {5, "0 0 1 0 0 "}, {6, "0 0 0 0 1 "}, {7, "0 0 0 0 0 "}, {99, "0 0 0 0 0 "}};
    for (auto& c : cases) {
        BadgeStatus badge;
        // The second record must not light the daily mark. For id 1 it follows an achieved record
        // of the same id, and must not put that mark out either.
        badge.AddUpdatedChallenges(
            std::vector<Definition::UpdatedChallenge>{{.id = c.id, .achieved = true}, {.id = 1, .achieved = false}});
        const auto marks = [&] {
            return line(badge.AchievedDaily(), badge.AchievedWeekly(), badge.AchievedTotal(), badge.AchievedUnlock(),
                        badge.GetAchievedChallengeEventProperty(9));
        };
        EXPECT_EQ(marks(), c.marks) << c.id;
        badge.RemoveReceivedChallenges({c.id});
        EXPECT_EQ(marks(), "0 0 0 0 0 ") << c.id;
        badge.AddAchievedChallenges({c.id});
        // The progress list replaces what was known, so an empty one also removes the challenge
        // added just before.
        badge.UpdateChallengeProgress({}); // the server no longer knows of it
        EXPECT_EQ(marks(), "0 0 0 0 0 ") << c.id;
    }

    // Roadmap 104 starts long after Now and so cannot become the current one.
    DataManager::Master.Roadmaps =
        Datatable<RoadmapsMaster>({{.id = 101}, {.id = 102}, {.id = 103}, {.id = 104, .started_at = 2'000'000'000}});
    // The badge is worked out before user.Roadmap gets the same ids, so it must rest on the
    // received list that Badge itself was given.
    auto reach = [&](std::vector<int> received) {
        user.Badge.UpdateRoadmap({{.id = 103, .achieved = true}});
        user.Badge.UpdateReceivedRoadmap(received);
        user.Badge.UpdateRoadmapBadge();
        user.Roadmap.UpdateReceivedRoadmap(received);
        return line(user.Badge.AchievedRoadmap(), user.Roadmap.ProgressId());
    };
    // 103 is achieved, but the current roadmap is still 102, so there is no mark yet.
    EXPECT_EQ(reach({101}), "0 102 ");
    EXPECT_EQ(reach({101, 102}), "1 103 ");
    // With 101 to 103 received and 104 not begun, nothing is current, which ProgressId shows as
    // the largest int.
    EXPECT_EQ(reach({101, 102, 103}), "0 2147483647 ");
}

TEST_F(PlayerState, StoriesAreRememberedUntilTheServerKnows) {
    DataManager::Master.Scenarios =
        Datatable<ScenariosMaster>({{.id = 1, .asset_id = "one"}, {.id = 2, .asset_id = "two"}});
    std::vector<std::string> played;
    // The hook stands in for the story and reads the save as it starts, which proves that the flag
    // is on disk before playing begins.
    outside.playStory = [&](std::string asset, bool) {
        // What a crash in the story would leave.
        const auto saved = LocalData::Load<UserSave>(LocalSavePath::UserSave);
        played.push_back(asset + (saved.Restaurant.ScenarioFlags.empty() ? "" : ", flagged"));
        // The lambda captures nothing, so the task may outlive it; it ends at once.
        return [](int) -> Task<> { co_return; }(0);
    };
    answer({}); // the server refuses
    user.PlayAndRequestScenario(1);
    user.PlayAndRequestScenario(1); // flagged: neither played nor sent again
    EXPECT_TRUE(user.Scenario.IsPlayedScenario(1));
    user.PlayAndRequestScenario(3); // no such story
    EXPECT_EQ(played, std::vector<std::string>{"one, flagged"});
    EXPECT_EQ(world.requests.size(), 1u);
    // A refused report is not told to the player; the flag stays and is sent later.
    EXPECT_TRUE(world.messages.empty());

    answer({{"/scenario/read", R"({"read_scenarios": [1]})"}});
    // One request from before and two now make three. The answer names just story 1, so the flag
    // of story 2 remains.
    user.CheckAndPlayScenario(2); // sends both; the server confirms one
    EXPECT_EQ(user.User.Restaurant.ScenarioFlags, (List<int>{2}));
    EXPECT_EQ(world.requests.size(), 3u);
    // This story is played as "flagged" because of the flag still waiting for story 2, not because
    // of one of its own.
    user.CheckAndPlayScenario(1); // replayed, not sent: only the other is
    EXPECT_EQ(played, (std::vector<std::string>{"one, flagged", "two, flagged", "one, flagged"}));
    EXPECT_EQ(user.User.Restaurant.ScenarioFlags, (List<int>{2}));
    EXPECT_EQ(world.requests.back().body, R"({"scenario_id":2})");
}

// The 28 days repeat for ever in both directions: 29 is day 1 again and 0 is day 28.
TEST_F(PlayerState, CalendarRepeatsAndShowsTheNextMarket) {
    std::vector<CalendarsMaster> days;
    for (int day = 1; day <= 28; ++day) days.push_back({.id = 100 + day, .season_id = 1, .day = day});
    DataManager::Master.Calendars = Datatable(days);
    // Event 1 falls on day 10, 7 days of the first week plus 3. Event 2 ended a second before Now
    // and must not show as a market. Event 3 names the calendar row 108, which is day 8.
    DataManager::Master.CalendarEvents = Datatable<CalendarEventsMaster>(
        {{.id = 1, .event_category = 4, .target_id = 3, .event_type = 1}, // Wednesday of the second week
         {.id = 2, .event_category = 2, .target_id = 1, .event_type = 1, .finished_at = int(Now) - 1},
         {.id = 3, .event_category = 1, .target_id = 108, .event_type = 3}});
    EXPECT_TRUE(user.Calendar.GetGameDay(5).IsEmpty()); // before the first load
    user.Calendar.UpdateCalendar();
    EXPECT_EQ(user.Calendar.GetGameDay(29).Day, 1);
    EXPECT_EQ(user.Calendar.GetGameDay(0).Day, 28);
    EXPECT_EQ(user.Calendar.DayAfter(user.Calendar.GetGameDay(27)).Day, 28);
    EXPECT_EQ(user.Calendar.DayAfter(user.Calendar.GetGameDay(28)).Day, 1);
    EXPECT_EQ(user.Calendar.GetGameDay(8).CalendarEventIds, std::vector{3});
    // The search looks at most six days ahead: from day 4 the market on day 10 is found, from day
    // 3 it is a week off and gives zeros. Day 38 is day 10 of the next round.
    const struct {
        int day, market, wait;
    } cases[] = {{10, 1, 0}, {7, 1, 3}, {4, 1, 6}, {3, 0, 0}, {11, 0, 0}, {38, 1, 0}};
    for (auto& c : cases) {
        const auto bazaar = user.Calendar.GetBazaarData(c.day);
        EXPECT_EQ(line(bazaar.CalendarEventId, bazaar.DaysUntilOpen), line(c.market, c.wait)) << c.day;
    }
}
