/*
 * Checks the building blocks of a day one at a time: clock, random numbers, draws from tables,
 * foods, order sizes and the work of a cook. Each part is built directly from a few numbers,
 * without a day around it, so a wrong result points at one formula. The tests on Chance share a
 * fixture with one random engine; its state and draw count are checked as well, because an
 * additional draw would shift all that follow.
 */
#include "data/tables/staffs.h"
#include "day/sales_model.h"
#include <gtest/gtest.h>

// Small numbers, worked out by hand.

TEST(Day, ItsClockRoundsEachPartUp) {
    // An hour is 3600 ÷ 7 = 514.3 ticks, rounded up to 515, and half an hour 257.1, rounded up to
    // 258. On the way back 514 × 7 = 3598 seconds are not yet an hour, while 515 × 7 = 3605 are.
    EXPECT_EQ(GameTick::HourToTick(1, 7), 515);
    EXPECT_EQ(GameTick::TimeToTick(1, 30, 7), 773); // 515 and 258; an hour and a half at once are 772
    EXPECT_EQ(GameTick::CalculateGameHour(514, 7), 0);
    EXPECT_EQ(GameTick::CalculateGameHour(515, 7), 1);
}

// The tables stay empty, as the engine needs none here. Tests that draw call seed() first; the one
// on order sizes only calculates and does without.
struct Chance : testing::Test {
    DataTableProperty master;
    RestaurantEngine engine;
    void seed(uint32_t seed) { engine.Init(seed, master); }
};

TEST_F(Chance, FollowsItsSeed) {
    seed(0);
    EXPECT_EQ(engine.State(), 0xD12310CDu);
    seed(1);
    EXPECT_EQ(engine.State(), 0x00042021u);
    EXPECT_TRUE(engine.Bernoulli(1));
    EXPECT_FALSE(engine.Bernoulli(0));
    EXPECT_EQ(engine.State(), 0x00042021u); // certainty is free
    EXPECT_EQ(engine.RandomInt(0, 100), 0);
    // A range of one value still costs a draw, which is why the count below is 2.
    EXPECT_EQ(engine.RandomInt(5, 5), 5);
    EXPECT_EQ(engine.DrawCount(), 2);
}

TEST_F(Chance, DrawsFromTables) {
    using enum LootBox::TableType;
    using enum LootBox::StockType;
    seed(1);
    // Weights that add up to 0 or less (5 − 7 = −2) give nothing, yet each attempt takes one draw.
    LootBox nothing({{1, 0}, {2, 0}}, Weight, Unlimited, engine),
        negative({{1, 5}, {2, -7}}, Weight, Unlimited, engine);
    EXPECT_TRUE(nothing.Draw().empty());
    EXPECT_TRUE(negative.Draw().empty());
    EXPECT_EQ(engine.DrawCount(), 2);
    // Chances of 100 and 0 percent are certain and take no draw. The results come in reverse order
    // of the table.
    EXPECT_EQ(LootBox({{1, 100}, {2, 100}, {3, 0}}, IndividualPercent, Unlimited, engine).Draw(),
              (std::vector{2, 1}));
    EXPECT_EQ(engine.DrawCount(), 2);

    LootBox two({{1, 60}, {2, 40}}, Weight, Limited, engine);
    // A limited box gives each entry once, so whichever comes first, the sum is 1 + 2. After that
    // it is empty.
    EXPECT_EQ(two.DrawOne() + two.DrawOne(), 3);
    EXPECT_TRUE(two.Draw().empty());

    int first = 0;
    LootBox loss({{1, 60}, {2, 40}}, Weight, Unlimited, engine);
    for (int i = 0; i < 10000; ++i) first += loss.DrawOne() == 1;
    // 60 of 100 in 10000 draws is 6000 on average, with a standard deviation of about 49, so 200
    // leaves ample room.
    EXPECT_NEAR(first, 6000, 200);
}

TEST(Day, FoodsAreWhatTodayMakesOfThem) {
    struct Case {
        int popularity, time, type1, value1, type2, value2;
        bool trend;
        int popularityToday, timeToday;
    };
    // Type 4 adds points before the trend multiplies by 1.4: (50 + 30) × 1.4 = 112. Type 3
    // shortens the time in hundredths of a percent, and two of them add up: 2000 + 1000 take 30
    // percent off 100 and leave 70, not 72. More than 10000 together end at 0, not below.
    for (auto& c : std::vector<Case>{{100, 100, 0, 0, 0, 0, true, 140, 100}, // a finer product would be 139
                                     {100, 100, 4, 20, 0, 0, true, 168, 100},
                                     {50, 100, 4, 30, 3, 1000, true, 112, 90},
                                     {50, 100, 3, 2000, 3, 1000, false, 50, 70},
                                     {50, 100, 3, 9000, 3, 2000, false, 50, 0}}) {
        SalesShelf shelf(1, 1, 10, 0);
        shelf.SetData(FoodCategory::Western, FoodType::Snack, c.time, c.popularity, 5, 2);
        shelf.SetFoodAttribute(c.type1, c.value1, c.type2, c.value2);
        // Without the trend another category is set, so that the comparison itself is tested too.
        shelf.SetTrend(c.trend ? FoodCategory::Western : FoodCategory::Oriental);
        EXPECT_EQ(shelf.FoodPopularity, c.popularityToday);
        EXPECT_EQ(shelf.CookTime, c.timeToday);
    }
}

TEST_F(Chance, OrdersGrowWithPopularity) {
    // 0.5 for food, 1 for seller, nothing taken off at level 1: size × (0.5 × food + seller) × 25 × 0.000087.
    OrderModel orders(engine,
                      {.food_popularity_rate = 10000,
                       .seller_popularity_rate = 100,
                       .c_constant_for_level_rate = 5000,
                       .popularity_food_support_min_time = 20,
                       .popularity_food_support_rate = 5000},
                      1);
    EXPECT_EQ(orders.CalculateOrderCount(0, 200, 100, 1, 50), 1);    // never none
    EXPECT_EQ(orders.CalculateOrderCount(6, 200, 100, 1, 50), 4);    // 10.8 × 200 × 0.002175 = 4.698
    EXPECT_EQ(orders.CalculateOrderCount(6, 200, 100, 1.5f, 50), 7); // 7.047
    EXPECT_EQ(orders.CalculateOrderCount(6, 200, 100, 1.5f, 5), 5);  // as many as there are
    // The formula gives about 317 and 200 are there, but one order stops at 99.
    EXPECT_EQ(orders.CalculateOrderCount(6, 9000, 9000, 1, 200), 99);
    // Half of the seller's 40 would leave 10, but the cut ends at 19, just under the minimum of
    // 20. A time that starts below 20, such as 15, is not cut at all.
    EXPECT_EQ(orders.CalculateOrderTime(30, 40), 19); // a popular seller takes 20 off, but the threshold stays
    EXPECT_EQ(orders.CalculateOrderTime(30, 10), 25);
    EXPECT_EQ(orders.CalculateOrderTime(15, 40), 15);
}

TEST(Day, ManyDishesInOneOrderAreCookedFaster) {
    const StaffsMaster row{.id = 1, .job_type = 1};
    const EquipmentCellData knife{.EnhanceType = EnhanceType::Japanese, .BaseEnhancedValue = 2, .StaffId = 1};
    TeamStaff cook(row, 0,
                   {.StaffId = 1, .Health = 3, .MaxHealth = 9, .Abilities = {.JapaneseFood = 5, .WesternFood = 8}},
                   knife, {100, 30, 5000});
    AvailableSkillList none;
    SalesShelf shelf(1, 1, 50, 0);
    shelf.SetData(FoodCategory::Japanese, FoodType::MainDish, 10, 50, 5, 2);
    CustomerOrder one(shelf, 0, 1, 10), ten(shelf, 0, 10, 10);
    cook.AssignTarget(one);
    // Ability 5 and the knife's 2 make 7, doubled by the factor 2. A single dish earns no extra.
    EXPECT_EQ(cook.CalculateCookDamage(none, 2), 14);
    // Releasing takes the cook off the first order's count, which must be back at 0 below.
    cook.ReleaseTarget();
    cook.AssignTarget(ten);
    EXPECT_EQ(cook.CalculateCookDamage(none, 1), 11); // 7 × 1.5, halves away from zero
    EXPECT_EQ(one.AssignCount, 0);
    EXPECT_EQ(ten.AssignCount, 1);
    std::vector<bool> actions;
    for (int i = 0; i < 8; ++i) actions.push_back(cook.Update(1, none));
    // At 30 a tick the 100 are passed on the 4th tick with 120. The 20 left over are dropped;
    // carried on, they would let the cook act again on the 7th.
    EXPECT_EQ(actions, (std::vector<bool>{0, 0, 0, 1, 0, 0, 0, 1}));
    // Damage beyond the 3 left stops at 0. The last argument of GetAbility then decides whether
    // exhaustion counts: 0 with it, 7 without.
    cook.AddDamage(5);
    EXPECT_EQ(cook.Health, 0);
    EXPECT_EQ(cook.GetAbility(AbilityType::Japanese, none, true), 0);
    EXPECT_EQ(cook.GetAbility(AbilityType::Japanese, none, false), 7);
}
