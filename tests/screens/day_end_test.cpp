/*
 * Plays through the dialogs that close one day and open the next, as a player would: each test
 * pushes a dialog on the stack, gives it data, taps or goes back, and reads what is shown and
 * whether its result is done. The fixture replaces the network by a function that records requests
 * in one shared string and answers them with an empty object. Steps between the taps let
 * animations and opened dialogs get on, so their number and length matter.
 */
#include "data/data_manager.h"
#include "data/tables/items.h"
#include "data/tables/restaurant.h"
#include "player/user_manager.h"
#include "screens/bonus/login_bonus.h"
#include "screens/home/reports.h"
#include "screens/sales/result.h"
#include "ui/interface.h"
#include "ui/text.h"

// The dialogs between two days.
struct DayEnd : Ui {
    std::string sent;
    void SetUp() override {
        Ui::SetUp();
        // Set after Ui::SetUp, so that nothing done there replaces it. The record keeps the last
        // part of the path, with its slash, and the body; requests are appended, so a repeated one
        // would show up in a comparison.
        outside.http = [this](HttpRequest request) -> Task<HttpAnswer> {
            sent += request.url.substr(request.url.find_last_of('/')) + request.body;
            co_return HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .body = "{}"};
        };
        constexpr int food = int(ItemType::Food), gear = int(ItemType::Equipment);
        DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 101, .type = food}, {.id = 201, .type = gear}});
    }
    template <class T> T* push(PrefabKey key) { return stack->Push<T>(key); }
};

TEST_F(DayEnd, TheTreasureLeadsAReportAndEachPieceOfGearExplainsItsOwnSkill) {
    const auto gear = [](const char* skill) {
        ItemOrEquipmentViewData item{.EquipmentSkillName = skill, .EquipmentSkillDescription = "About it."};
        item.ItemData = {.ItemMasterId = 201, .ItemTypeInt = int(ItemType::Equipment), .ItemCount = 1};
        return item;
    };
    auto* report = push<ExploreReportDialog>(Prefab::ExploreReportDialog);
    report->SetData({.ExploreId = 1, .Rewards = {gear("Short cut"), gear("Long way")}, .TreasureTokens = {"t"}});
    finger.step(1);
    auto* list = report->View->_scrollerCellContainer->_scroller;
    // The token takes row 0 and pushes the two pieces of gear to rows 1 and 2, so row 2 must
    // explain the second piece.
    EXPECT_TRUE(qobject_cast<ReportRewardItemCell*>(list->GetCellViewAtDataIndex(0)));
    auto* last = qobject_cast<ReportRewardEquipmentCell*>(list->GetCellViewAtDataIndex(2));
    ASSERT_TRUE(last);
    finger.touch(last->_skillButton->mapToScene({40, 40}));
    finger.step(0.6);
    EXPECT_TRUE(finger.shows("Long way"));
    // The first step back closes the explanation, the second the report itself.
    finger.back();
    finger.step(0.6);
    finger.back();
    finger.step(0.1);
    EXPECT_TRUE(report->Result().done());
}

TEST_F(DayEnd, OnlyAFilmThatWasSeenOpensTheTreasureAndOnlyOnce) {
    auto* chest = push<TreasureReportDialog>(Prefab::TreasureReportDialog);
    chest->SetTreasureToken(7, "gold");
    finger.step(1.5);
    finger.back(); // it must be answered
    finger.tap("TreasureReportView._open");
    finger.step(1);
    finger.tap("FilmView._close");
    finger.step(1);
    // A film closed early sends no request and leaves the chest open for another try.
    EXPECT_EQ(sent, "");
    EXPECT_FALSE(chest->Result().done());
    finger.tap("TreasureReportView._open");
    // Long enough for the film to reach its end, after which the token is sent without another
    // tap.
    finger.step(8);
    EXPECT_EQ(sent, R"(/receive{"treasure_tokens":[{"exploration_id":7,"token":"gold"}]})");
    EXPECT_TRUE(chest->Result().done()); // there was nothing in it
}

TEST_F(DayEnd, ATapShowsTheWholeResultAndANewLevelIsCelebratedAboveIt) {
    auto* result = push<ResultDialog>(Prefab::ResultDialog);
    result->SetSell(120, true);
    // The 130 lies above the 100 that level 2 requires, in line with the rise from 1 to 2 set
    // below.
    result->SetReputation(130, 50, Datatable<ShopLevelsMaster>({{.id = 1}, {.id = 2, .required_reputation = 100}}));
    result->SetLevel(1, 2);
    result->SetShelves({});
    result->StartDailyReport();
    // Counted rather than flagged, so that a second announcement would fail the test too. It has
    // to wait until the level dialog is closed.
    int complete = 0;
    result->OnCompleteResult().subscribe(result->mine, [&] { ++complete; });
    finger.step(1);
    // Going back while the result still runs must not bring up the button that ends it.
    finger.back();
    EXPECT_FALSE(finger.shows("ResultView._ok"));
    finger.tap("ResultView._skip");
    finger.step(1.5);
    EXPECT_EQ(textOf(dynamic_cast<RestaurantLevelupDialog*>(stack->Top())->View->_levelAfter), "2");
    EXPECT_EQ(complete, 0);
    finger.tap("RestaurantLevelupView._close");
    finger.step(1);
    EXPECT_EQ(complete, 1);
    finger.tap("ResultView._ok");
    EXPECT_TRUE(result->Result().done());
}

TEST_F(DayEnd, TheFirstTapStampsTheDayTheSecondCloses) {
    DataManager::Master.LoginBonuses = Datatable<LoginBonusesMaster>({{.id = 1, .header_color = "gold"}});
    DataManager::Master.LoginBonusPools =
        Datatable<LoginBonusPoolsMaster>({{.id = 3, .login_bonus_id = 1, .day = 2, .item_id = 101},
                                          {.id = 4, .login_bonus_id = 1, .day = 1, .item_id = 101},
                                          {.id = 5, .login_bonus_id = 2, .day = 1}});
    auto* calendar = push<LoginBonusDialog>(Prefab::LoginBonusDays10);
    calendar->SetData({.bonus_pool_id = 3, .login_bonus_id = 1}, {}, {});
    finger.step(1);
    const auto& days = calendar->View->_cells;
    // Pool row 3 is today's and comes first in the table, though it is day 2. Day 1 follows in the
    // second cell, already received. Row 5 belongs to another bonus, so the third cell stays
    // hidden.
    EXPECT_TRUE(days[0]->_todayHighlight->isVisible()); // as the table has them, not by number
    EXPECT_TRUE(days[1]->_get->isVisible());
    EXPECT_FALSE(days[2]->isVisible());
    finger.touch({960, 540});
    finger.step(1);
    EXPECT_FALSE(calendar->Result().done());
    finger.back();
    EXPECT_TRUE(calendar->Result().done());
}
