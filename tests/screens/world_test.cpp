/*
 * Checks the models behind the exploring, area and break room screens, and the mesh of the area
 * mask, without drawing anything. The PlayerState tests first fill the master tables, the player's
 * slots and the prepared server answers, then call Init on a model and read what it shows. Where a
 * model sends something, the body of the last recorded request is compared as text, so the order
 * of its fields counts as well. The master tables are shared by the whole process, so a test sets
 * those it depends on.
 */
#include "data/tables/areas.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "player/player_state.h"
#include "screens/world/area_model.h"
#include "screens/world/break_room_model.h"
#include "screens/world/explore_deck_model.h"
#include "screens/world/explore_model.h"
#include "screens/world/large_area_mask.h"

TEST_F(PlayerState, PlacesToExploreAreSortedByWhatTheyAllow) {
    DataManager::Master.ExplorablePoints = Datatable<ExplorablePointsMaster>(
        {{.id = 1, .required_day = 2}, {.id = 2}, {.id = 3, .finished_at = int(Now) + 90'000}});
    DataManager::Master.Staffs = Datatable<StaffsMaster>({{.id = 7}});
    user.Restaurant.PlayDays = 5;
    answer({{"/explorations", R"({"current_capacity": 2, "max_explorable_point_count": 2, "statuses": [
        {"id": 2, "explorers": [{"id": null}, {"id": 7, "hp": 4}]},
        {"id": 1, "started": true, "finished_day": 6, "explorers": [{"id": 8}]},
        {"id": 3, "explorers": []}]})"}});
    ExploreModel model;
    model.Init();
    // Place 3 has an end date and is kept for the Event tab, which leaves two here. The departed
    // number is 2 although only place 1 is started, so it is no plain count of started ones.
    EXPECT_EQ(line(model.MaxTeamCount, model.DepartedTeamCount, model.DataSource.DataCount()), "2 2 2 ");
    // The answer names place 2 first, but the started place 1 has to come out ahead of the one
    // still preparing.
    const auto away = model.DataSource[0], waiting = model.DataSource[1];
    EXPECT_EQ(line(away->ExploreId, away->IsDeparted(), away->EnableEdit(), away->EnableSkipByMovie()), "1 1 0 0 ");
    // Staff 7 keeps the second seat, index 1, although the first is empty.
    EXPECT_EQ(line(waiting->ExploreId, waiting->IsPreparing(), waiting->ExploreStaffs[1]), "2 1 7 ");
    EXPECT_EQ(waiting->ExploringStaffs.size(), 1u); // nobody without a number
    EXPECT_TRUE(user.Badge.NewExploreEvent());
    model.ChangeTab("Event");
    EXPECT_EQ(line(model.DataSource.DataCount(), model.DataSource[0]->ExploreId), "1 3 ");
    EXPECT_FALSE(user.Badge.NewExploreEvent()); // seen
}

TEST_F(PlayerState, EmptyPlacesOfATeamAreSentAsNobody) {
    // Two seats are open. Filling only index 1 must still send both, so that the server can tell
    // which one is empty.
    user.UnlockedSlot.UpdateExplorer({}, 2);
    answer({{"/exploration/build", R"({"exploration_id": 4, "explorers": [null, 7]})"}});
    ExploreDeckModel model;
    model.SetExploreData(std::make_shared<ExploreCellData>(ExploreCellData{.ExploreId = 4}), {});
    model.Init();
    model.SetStaff(1, 7);
    on(model.mine, model.RequestDeckBuild());
    EXPECT_EQ(world.requests.back().body, R"({"exploration_id":4,"explorers_restarted":false,"explorers":[null,7]})");
    on(model.mine, model.RequestCancelExplore());
    EXPECT_EQ(world.requests.back().body,
              R"({"exploration_id":4,"explorers_restarted":false,"explorers":[null,null]})");
}

TEST_F(PlayerState, JourneysOfOneMapShareItsTickets) {
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 16, .type = 16}});
    const auto area = [](int id, int tickets) {
        return AreasMaster{.id = id,
                           .unlocked_item_id = 16,
                           .unlocked_item_count = tickets,
                           .required_mind = 30,
                           .required_technique = 30,
                           .required_power = 20,
                           .large_area_id = 1};
    };
    DataManager::Master.Areas = Datatable<AreasMaster>({area(1, 2), area(2, 2), {.id = 3, .large_area_id = 2}});
    user.UpdateResponseItems(Definition::Items{.passenger_tickets = {{.item_id = 16, .count = 3}}});
    user.LargeArea.UpdateAreaStatus({.id = 1});
    user.LargeArea.UpdateAreaStatus({.id = 2, .explorer = Definition::ExplorerStatus{.id = 7}}); // after the first
    AreaModel model;
    int tickets = 0;
    LargeAreaViewData map;
    model.OnUpdateTicketCount().subscribe(model.mine, [&](int count) { tickets = count; });
    model.OnChangeLargeArea().subscribe(model.mine, [&](const LargeAreaViewData& data) { map = data; });
    model.InitialLargeAreaGroupId = 1;
    model.Init();
    // Area 2 has an explorer and needs 2 of the 3 tickets, so 1 is left. Area 1 needs 2 as well
    // and therefore lacks one.
    EXPECT_EQ(tickets, 1);
    ASSERT_EQ(map.ProgressList.size(), 2u);
    EXPECT_FALSE(map.ProgressList[0].HasEnoughItem);
    EXPECT_EQ(map.ProgressList[0].RequiredAbilityType, AbilityType::Mind); // the first of equal ones

    // The history includes the map on show: opening the second makes it 2, going back makes it 1.
    model.OpenNext();
    EXPECT_EQ(line(map.LargeAreaId, model.HistoryCount()), "2 2 ");
    model.Pop(); // takes both away and shows the first again
    EXPECT_EQ(line(map.LargeAreaId, model.HistoryCount()), "1 1 ");
}

TEST_F(PlayerState, BedsAreFilledWithTheWeakestAndNobodyIsWoken) {
    DataManager::Master.Staffs = Datatable<StaffsMaster>({{.id = 7}, {.id = 21}, {.id = 22}, {.id = 23}});
    // The first element is spelled as std::pair because the type of the list is deduced from it;
    // the bare braces after it take no part in that.
    for (auto [id, health] : {std::pair(7, 50), {21, 10}, {22, 100}, {23, 5}})
        user.StaffRoom.AddNewStaff({.StaffId = id, .Rarity = 1, .Health = health, .MaxHealth = 100});
    user.StaffRoom.GetDeck().UpdateDeck(1, "", {23}, {}); // works today
    user.UnlockedSlot.UpdateBreakRoom({}, 3);
    user.Restaurant.PlayDays = 9;
    answer({{"/breakrooms", R"({"statuses": [{"id": 7, "finished_day": 12}, {"id": null}]})"}});
    BreakroomModel model;
    model.Init();
    // Finished on day 12 with 9 days played leaves 3.
    EXPECT_EQ(line(model.StaffDataList()[0].StaffId, model.StaffDataList()[0].RemainingDays), "7 3 ");
    EXPECT_TRUE(model.GetOperationStatus().AutoPlacement);
    // Staff 7 stays in the first bed. 23 is the weakest with 5 but is in the deck, and 22 has its
    // full 100, so only 21 is added and the third bed is sent as null.
    model.AutoPlacement();
    EXPECT_EQ(world.requests.back().body, R"({"staff_ids":[7,21,null]})");

    user.StaffRoom.GetDeck().UpdateDeck(1, "", {23, 21}, {}); // all who are tired work today
    EXPECT_STREQ(model.GetOperationStatus().AutoText, "ui_breakroom_team");
}

TEST(LargeAreaMask, IsAFanWithAnEdge) {
    LargeAreaMask mask;
    mask.setSize({100, 100});
    mask.shapePositions = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
    auto mesh = mask.mesh();
    // Four positions and the middle make five corners, with one triangle for each side.
    EXPECT_EQ(line(mesh.corners.size(), mesh.triangles.size()), "5 4 ");
    mask.outline = true;
    mesh = mask.mesh();
    // The edge adds a second ring of four corners and two triangles a side: 5 + 4 = 9 and 4 + 8 =
    // 12.
    EXPECT_EQ(line(mesh.corners.size(), mesh.triangles.size()), "9 12 ");
    // The middle is at 50, and 99 % of the 50 to the border is 49.5, hence 50 - 49.5 = 0.5 and 50
    // + 49.5 = 99.5.
    EXPECT_EQ(mesh.corners[1].at, QPointF(0.5, 99.5)); // 99 % of the way from the middle
}
