/*
 * Checks two decisions around a draw: which show is played for the staff who come, and which event
 * is selected when the list opens. The first depends on the rarities in the master table and on
 * how many come; the second on the events that can still be drawn.
 */
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "screens/recruit/gacha_controller.h"
#include <gtest/gtest.h>

// Staff 1 to 4 have as many stars.
TEST(Draws, TheBestWhoComesDecidesTheShow) {
    DataManager::Master.Staffs = Datatable<StaffsMaster>({{.id = 1, .initial_rarity = 1},
                                                          {.id = 2, .initial_rarity = 2},
                                                          {.id = 3, .initial_rarity = 3},
                                                          {.id = 4, .initial_rarity = 4}});
    const auto show = [](std::vector<int> stars) {
        List<Definition::GachaResult> results;
        // A result names only the staff; the stars are looked up in the table, so an unknown id
        // such as 99 counts for nothing.
        for (int staff : stars) results.push_back({.staff_id = staff});
        return animationTypeOf(results);
    };
    EXPECT_EQ(show({1, 1, 2, 1}), GachaAnimation::Two);
    EXPECT_EQ(show({1, 4, 2, 1}), GachaAnimation::Three);
    EXPECT_EQ(show({3}), GachaAnimation::Three);
    EXPECT_EQ(show({2}), GachaAnimation::Two);
    EXPECT_EQ(show({4}), GachaAnimation::One); // nobody of four stars comes alone
    EXPECT_EQ(show({99}), GachaAnimation::One);
    EXPECT_EQ(show({}), GachaAnimation::One);
}

TEST(Draws, TheEventThatWasAskedForIsSelectedAmongThoseThatAreLeft) {
    const auto event = [](int id, int group, int singles, int tens) {
        return GachaEventData{.EventId = id,
                              .EventName = "E" + std::to_string(id),
                              .PaidSingleCost = group ? 10 : 0,
                              .GroupCount = {.GroupId = group, .SingleLimit = singles, .ConsecutiveLimit = tens}};
    };
    GachaModel model;
    model.SetGachaEventDataSource({event(1, 7, 0, 0), event(2, 7, 5, 1), event(3, 7, 3, 0), event(4, 0, 0, 0)}, 3);
    model.Init();
    ASSERT_EQ(model.GachaEvents.size(),
              3u); // the first one has run out; one without a price in paid pearls never does
    // Events 2, 3 and 4 remain, so event 3 has index 1. It stays because three single draws are
    // left, though no draw of ten is.
    EXPECT_EQ(model.SelectedGachaEventIndex, 1);
}
