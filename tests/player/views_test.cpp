/*
 * Checks the values that staff, food, currency, bond and story views derive for display. Most
 * tests first fill the global master tables with a few rows, because the views and helpers resolve
 * ids there, then feed player state into a view and compare what it reports. Staff and food views
 * are built up in steps: base data first, then equipment or attributes, then the day's weather and
 * weekday, which decide whether conditional bonuses count.
 */
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/challenge_events.h"
#include "data/tables/foods.h"
#include "data/tables/items.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "player/data_helper.h"
#include "player/stories/scenario_status.h"
#include "player/views/food_cell_data.h"
#include "player/views/item_view_data.h"
#include "player/views/staff_cell_data.h"
#include <gtest/gtest.h>

struct Views : testing::Test {
    // The tables are global and each test gets its own fixture object, so clearing them here keeps
    // rows of one test from reaching the next.
    ~Views() override { DataManager::Master = {}; }
};

TEST_F(Views, StaffShowWhatEnhancesThem) {
    DataManager::Master.Skills = Datatable<SkillsMaster>(
        {{.id = 1, .skill_type = 7, .effect_value = 4, .skill_condition_id = 1},  // catering in rain
         {.id = 2, .skill_type = 11, .effect_value = 2, .skill_condition_id = 2}, // all while healthy
         {.id = 3, .skill_type = 11, .effect_value = 2, .skill_condition_id = 9}});
    DataManager::Master.SkillConditions = Datatable<SkillConditionsMaster>(
        {{.id = 1, .values = {2}, .condition_type = 2}, {.id = 2, .values = {5000}, .condition_type = 3}});
    EXPECT_FALSE(SkillHelper::CreateSkillUnit(3, 1)); // without its condition it would always work

    StaffCellData seller(StaffsMaster{.id = 1, .job_type = 2, .skill_id = 1});
    seller.UpdateData(true, 1, 5, 10, 0.5f, {.Hospitality = 10, .Popularity = 20, .Catering = 30});
    seller.SetEquipment({.EnhanceType = EnhanceType::Hospitality, .BaseEnhancedValue = 3, .PlusValue = 2},
                        SkillHelper::CreateSkillUnit(2, 1));
    seller.UpdateActiveSkill(WeatherType::Rainy, WeekDayType::Monday, 0);
    // Hospitality is 10, plus 3 + 2 from the equipment, plus 2 from its skill, which is 17.
    // Popularity gets only that skill: 20 + 2. Catering gets both skills: 30 + 2 + 4 = 36. Mind
    // stays 0, so the skill for all abilities does not reach it.
    EXPECT_EQ(seller.GetAbility(AbilityType::Hospitality), 17);
    EXPECT_EQ(seller.GetAbility(AbilityType::Popularity), 22);
    EXPECT_EQ(seller.GetAbility(AbilityType::Catering), 36);
    EXPECT_EQ(seller.GetAbility(AbilityType::Mind), 0);
    // The health condition holds at a ratio of 0.5 but fails at 0.4, and the sunny day switches
    // off the rain skill. What remains is 10 + 20 + 30 plus 5 from the equipment, which is 65.
    seller.UpdateData(true, 1, 4, 10, 0.4f, seller.Abilities);
    seller.UpdateActiveSkill(WeatherType::Sunny, WeekDayType::Monday, 0);
    EXPECT_EQ(seller.TotalEnhancedAbility(), 65);
    // New equipment replaces the old one together with its skill, so the enhancement moves from
    // ability A, Hospitality, to ability B, Popularity.
    seller.SetEquipment({.EnhanceType = EnhanceType::Popularity, .BaseEnhancedValue = 1}, nullptr);
    EXPECT_FALSE(seller.IsAbilityAEnhanced());
    EXPECT_TRUE(seller.IsAbilityBEnhanced());
    seller.SetEmptyEquipment();
    EXPECT_EQ(seller.TotalEnhancedAbility(), 60);
}

TEST_F(Views, ListsSayWhoCanBePicked) {
    using enum StaffSelectDeckType;
    struct Case {
        StaffListConditions conditions;
        StaffSelectDeckType belongs;
        StaffRestrictType restricted;
        bool pickable;
    };
    StaffCellData seller(StaffsMaster{.id = 1, .job_type = 2});
    seller.UpdateData(true, 1, 7, 10, 0.7f, {.Hospitality = 99});
    // One seller runs through all cases, so each call must overwrite the deck, restriction and
    // pickable state of the one before. The break room wins over the restaurant deck when both
    // list the staff member. Being in either blocks picking unless the matching enable flag is
    // set. Health 7 is below the required 8 and Mind 0 below 10, so both restrict; a member
    // already in StaffsInDeck still reports the restriction but stays pickable.
    for (auto& c : std::vector<Case>{
             {{.StaffsInRestaurantDeck = {1}, .StaffsInBreakRoom = {1}}, BreakRoom, StaffRestrictType::None, false},
             {{.StaffsInBreakRoom = {1}, .EnableSelectInBreakRoom = true}, BreakRoom, StaffRestrictType::None, true},
             {{.StaffsInRestaurantDeck = {1}, .EnableSelectInRestaurantDeck = true},
              SellerDeck,
              StaffRestrictType::None,
              true},
             {{.RestrictType = StaffRestrictType::InsufficientHp, .RestrictValue = 8},
              None,
              StaffRestrictType::InsufficientHp,
              false},
             {{.RestrictType = StaffRestrictType::InsufficientHp, .RestrictValue = 8, .StaffsInDeck = {1}},
              None,
              StaffRestrictType::InsufficientHp,
              true},
             {{.RestrictType = StaffRestrictType::RequiredMind, .RestrictValue = 10},
              None,
              StaffRestrictType::RequiredMind,
              false},
             {{}, None, StaffRestrictType::None, true}}) { // nothing stays of the rules before
        seller.SetDeckConditions(c.conditions);
        EXPECT_EQ(seller.BelongDeckType, c.belongs);
        EXPECT_EQ(seller.RestrictType, c.restricted);
        EXPECT_EQ(seller.EnableSelect, c.pickable);
    }
}

TEST_F(Views, FoodsShowTodaysAttributes) {
    DataManager::Master.FoodAttributes = Datatable<FoodAttributesMaster>(
        {{.id = 1, .type = 4, .attribute_value = 20, .condition_type = 3, .condition_values = {2}},
         {.id = 2, .type = 3, .attribute_value = 1500}});
    // The first attribute adds 20 popularity only in rain, giving 70 instead of 50. The second has
    // no condition and shortens cooking in both weathers.
    for (auto [weather, popularity] : {std::pair(WeatherType::Sunny, 50), std::pair(WeatherType::Rainy, 70)}) {
        FoodCellData food;
        food.SetFood({.id = 1, .time = 50, .popularity = 50, .first_attribute = 1, .second_attribute = 2}, false);
        food.SetAttributes(weather, SeasonType::Wintergrim, WeekDayType::Monday);
        EXPECT_EQ(food.ModifiedPopularity(), popularity);
        EXPECT_EQ(food.IsPopularityModified(), popularity != 50);
        // The reduction is what gets rounded: 7.5 becomes 7 and 50 - 7 is 43, whereas rounding the
        // remaining 42.5 down would give 42.
        EXPECT_EQ(food.ModifiedCookTime(), 43); // 7.5 less, rounded down
    }
}

TEST_F(Views, PearlsArePaidWithTheFreeOnesFirst) {
    // The arguments are free pearls, paid pearls and the price. For 120 the 100 free ones go first
    // and 20 paid ones follow, leaving 30 of 50. A price of 150 exceeds the 110 owned in the
    // second case.
    const CurrencyDetail enough(100, 50, 120), tooLittle(100, 10, 150);
    EXPECT_EQ(enough.PaidAfterUse(), 30);
    EXPECT_FALSE(enough.IsShortage());
    EXPECT_TRUE(tooLittle.IsShortage());
    EXPECT_FALSE(CurrencyDetail(300, 0, 120).IsPaidConsumed());
}

TEST_F(Views, BondsShowOneRewardForEachLevel) {
    auto& master = DataManager::Master;
    master.Items = Datatable<ItemsMaster>({{.id = 2, .type = 2}});
    // Level 1 brings nothing and gets no cell, so three cells remain for levels 2 to 4. Level 3
    // has both an item and a parameter gain, and the parameter decides its type. Level 4 becomes a
    // story through scenario 7, which names row 104. Row 202 belongs to another character and is
    // left out.
    master.Likeabilities = Datatable<LikeabilitiesMaster>(
        {{.id = 101, .character_id = 1, .likeability_level = 1},
         {.id = 102, .character_id = 1, .likeability_level = 2, .reward_item_ids = {2}, .reward_item_counts = {10}},
         {.id = 103, .character_id = 1, .likeability_level = 3, .reward_item_ids = {2}, .reward_item_counts = {5}},
         {.id = 104, .character_id = 1, .likeability_level = 4},
         {.id = 202, .character_id = 2, .likeability_level = 2}});
    master.LikeabilityParameters = Datatable<LikeabilityParametersMaster>(
        {{.id = 1}, {.id = 2, .likeability_level = 3, .max_hp = 10, .hospitality = 2}});
    master.LikeabilitySerifs = Datatable<LikeabilitySerifsMaster>(
        {{.id = 1, .staff_id = 1, .likeability_level = 2, .voice_asset = "talk"},
         {.id = 2, .staff_id = 9, .likeability_level = 4, .voice_asset = "other"}});
    master.Scenarios = Datatable<ScenariosMaster>({{.id = 7, .staffs = {1}, .likeability_id = 104},
                                                   {.id = 8, .staffs = {1}},
                                                   {.id = 10, .staffs = {1}, .event_id = 1}, // a past festival's
                                                   {.id = 11, .staffs = {1}, .event_id = 2},
                                                   {.id = 12, .staffs = {1}, .event_id = 3}, // which runs again
                                                   {.id = 13, .staffs = {1}, .event_id = 4}, // without an end
                                                   {.id = 9, .staffs = {1}, .main_chapter_id = 1}});

    // A festival story opens once its event is over. Event 3 has ended, but it shares the asset
    // "summer" with event 2, which has not, so story 12 stays locked along with 11.
    master.ChallengeEvents =
        Datatable<ChallengeEventsMaster>({{.id = 1, .received_finished_at = 1, .asset = "spring"},
                                          {.id = 2, .received_finished_at = 2'000'000'000, .asset = "summer"},
                                          {.id = 3, .received_finished_at = 1, .asset = "summer"},
                                          {.id = 4, .asset = "autumn"}});

    StaffCellData seller(StaffsMaster{.id = 1, .character_id = 1, .job_type = 2});
    using enum LikeabilityRewardType;
    const auto cells = DataHelper::CreateLikeabilityRewardCellDataList(seller);
    // Stops the test on a wrong size, since the cells are indexed right after.
    ASSERT_EQ(cells.size(), 3u);
    EXPECT_EQ(cells[0].GetRewardType(), Item);
    EXPECT_EQ(cells[0].VoiceAsset, "talk");
    EXPECT_EQ(cells[1].GetRewardType(), Parameter);
    EXPECT_EQ(cells[1].LikeMaxHpDiff, 10);
    EXPECT_EQ(cells[1].LikeAbilityADiff, 2);
    EXPECT_EQ(cells[2].GetRewardType(), Story);

    ScenarioStatus none;
    // Nothing has been read yet. Story 7 is new because bond level 4 is reached, 8 has no bond
    // level to open it and stays locked, and 9 is missing from the shelf because it belongs to a
    // main chapter.
    const auto stories = DataHelper::GetStaffScenarioDataList(1, 1, 4, none, true);
    std::string shelf; // open ones first; the others only after they were read
    for (auto& story : stories)
        shelf += std::to_string(story.ScenarioId) + (story.IsNew ? " new, " : story.IsLocked ? " locked, " : ", ");
    EXPECT_EQ(shelf, "10, 13, 7 new, 8 locked, 11 locked, 12 locked, ");
}
