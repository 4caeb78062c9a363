/*
 * Turns the server's answer to a finished day into the report for the home screen. The answer is
 * parsed from JSON, so fields left out and nulls pass through the same reader as in the game.
 * Rewards are then looked up in the master tables, which decide what is shown.
 */
#include "data/tables/equipments.h"
#include "data/tables/items.h"
#include "player/restaurant/sales_day.h"
#include "player_state.h"

TEST_F(PlayerState, ADayLeavesItsReports) {
    constexpr int food = int(ItemType::Food), gear = int(ItemType::Equipment);
    // Item 999 of the answer is left out of the table on purpose.
    DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 101, .type = food}, {.id = 201, .type = gear}});
    DataManager::Master.Equipments = Datatable<EquipmentsMaster>({{.id = 1, .item_id = 201, .rarity = 4}});
    Response::RestaurantFinish day;
    ASSERT_TRUE(fromJson(R"({
        "finished_explorations": [{"id": 7, "explorers_restarted": true}, {"id": 8}],
        "exploration_rewards": [{"exploration_id": 7, "item_id": 101, "count": 3},
                                {"exploration_id": 7, "item_id": 201, "count": 1, "gifted": true},
                                {"exploration_id": 7, "item_id": 101, "count": 9, "gifted": true},
                                {"exploration_id": 7, "item_id": 999, "count": 1},
                                {"exploration_id": 8, "item_id": 201, "count": 1}],
        "treasure_tokens": [{"exploration_id": 8, "token": "a"}, {"exploration_id": 8, "token": null}],
        "received_rewards": [{"item_id": 101, "count": 2}], "full_recovered_staff_ids": [3, null]})",
                         day));

    const auto report = CreateHomeReport(day);
    ASSERT_EQ(report.ExploreResults.size(), 2u);
    // Exploration 7 has four rewards: two are gifted and one is unknown, which leaves the 3 of
    // item 101.
    auto &first = report.ExploreResults[0], &second = report.ExploreResults[1];
    ASSERT_EQ(first.Rewards.size(), 1u); // neither presents nor what no table knows
    EXPECT_EQ(first.Rewards[0].ItemData.ItemCount, 3);
    EXPECT_EQ(first.RestartType, ExploreRestartType::Restarted);
    // The answer says nothing about a restart for exploration 8, and that counts as disbanded.
    EXPECT_EQ(second.RestartType, ExploreRestartType::Disbanded);
    // A null keeps its place in the list, as an empty token here and as 0 among the staff ids.
    EXPECT_EQ(second.TreasureTokens, (std::vector<std::string>{"a", ""}));
    ASSERT_EQ(report.GiftedEquipments.size(), 1u); // a gifted dish is not told
    // The rarity is not in the answer; it comes from the equipment row whose item id is 201.
    EXPECT_EQ(report.GiftedEquipments[0].EquipmentRarity, 4);
    EXPECT_EQ(report.FarmResult.size(), 1u);
    EXPECT_EQ(report.FullRecoveredStaffIds, (std::vector{3, 0}));
    EXPECT_TRUE(report.ChangeDay);

    EXPECT_FALSE(CreateHomeReport({}).HasReport()); // a new day alone is no news
}
