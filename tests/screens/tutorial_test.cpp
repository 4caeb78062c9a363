/*
 * Replays the tutorial's step list up to each check point and compares what a resumed player then
 * has with a table of expected coins, food counts and staff. A case finds its day through GetDay,
 * puts it into a fresh TutorialHomeModel with SetDay and lets ProcessUntilCheckPoint apply the
 * steps. The index that comes back is where the story goes on. The end covers a check point that
 * no day contains.
 */
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "tutorial/controller.h"
#include <gtest/gtest.h>

// What a game that was closed finds again at each check point, and with which story it goes on.
TEST(Tutorial, GoesOnWhereItWasWithAllThatWasDone) {
    auto& master = DataManager::Master;
    master.Foods = Datatable<FoodsMaster>({{.id = 1, .item_id = 30001},
                                           {.id = 2, .item_id = 30002},
                                           {.id = 4, .item_id = 30004},
                                           {.id = 6, .item_id = 30006}});
    struct Case {
        TutorialCheckPoint point;
        int day, coin;
        std::vector<int> stock, shelves; // counts
        int cook, explorer, resting;
        std::string story;
    };
    using enum TutorialCheckPoint;
    for (auto& c : std::vector<Case>{
             {Day1, 1, 115, {0, 0}, {0, 0, 0, 0}, 0, 0, 0, "tutorial_scene1"},
             {Day1Staff, 1, 25, {0, 0}, {10, 10, 0, 0}, 0, 0, 0, "tutorial_scene9"},
             {Day1Restaurant, 1, 25, {0, 0}, {10, 10, 0, 0}, 3, 0, 0, "tutorial_scene14"},
             {Day2, 2, 65, {5, 0, 0, 0}, {6, 8, 0, 0}, 3, 0, 0, "tutorial_scene19"},
             {Day2Store, 2, 65, {5, 0, 0, 0}, {6, 8, 0, 0}, 3, 22, 0, "tutorial_scene27"},
             {Day2Restaurant, 2, 5, {0, 0, 0, 0}, {11, 8, 10, 5}, 3, 22, 0, "tutorial_scene31"},
             {Day3, 3, 47, {0, 0, 0, 0}, {10, 7, 8, 3}, 3, 22, 0, "tutorial_scene33"},
             {Day3BreakRoom, 3, 47, {0, 0, 0, 0}, {10, 7, 8, 3}, 3, 22, 0, "tutorial_scene34"},
             {Day3Gacha, 3, 47, {0, 0, 0, 0}, {10, 7, 8, 3}, 3, 22, 22, "tutorial_scene36"},
         }) {
        // Names the check point in a failure, since all cases share the same expectations.
        SCOPED_TRACE(int(c.point));
        const auto& day = TutorialMasterData::GetDay(c.point);
        EXPECT_EQ(day.DayId, c.day);
        TutorialHomeModel model;
        model.SetDay(day);
        size_t next = ProcessUntilCheckPoint(day.DataList, model, c.point);
        EXPECT_EQ(model.Coin.get(), c.coin);
        // The lists are compared whole, so their length counts too: Day1 expects two stock
        // entries, Day2 four.
        const auto counts = [](auto& foods) {
            std::vector<int> all;
            for (auto& food : foods) all.push_back(food.Count);
            return all;
        };
        EXPECT_EQ(counts(model.FoodStocks), c.stock);
        EXPECT_EQ(counts(model.Shelves), c.shelves);
        EXPECT_EQ(model.Cooks[0], c.cook);
        // The list of explorers may be empty, which the table writes as 0, while the first cook
        // and the first bed are read without asking.
        EXPECT_EQ(model.Explorers.empty() ? 0 : model.Explorers[0], c.explorer);
        EXPECT_EQ(model.BreakRoom[0], c.resting);
        while (day.DataList[next].TutorialType == TutorialType::Delay) next++;
        // Delays carry no story, so the first entry after them has to be the expected one.
        EXPECT_EQ(day.DataList[next].Asset, c.story);
    }
    EXPECT_EQ(TutorialMasterData::GetDay(TutorialCheckPoint(999)).DayId, 1);
    const auto& day = TutorialMasterData::Phases()[0];
    TutorialHomeModel model;
    model.SetDay(day);
    // An unknown point stops nowhere: all steps are applied and the index is one past the last, so
    // it must not be used to read DataList.
    EXPECT_EQ(ProcessUntilCheckPoint(day.DataList, model, TutorialCheckPoint(999)), day.DataList.size());
}
