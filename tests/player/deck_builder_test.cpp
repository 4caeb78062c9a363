/*
 * Builds teams from a handful of units and checks their number, order, sums and choice. Units are
 * added first; each UpdateCombinations call then appends the teams of one size, and Sort puts them
 * into the order in which CalculateDeck chooses. Teams hold the positions of units, not their ids.
 */
#include "player/staff/automatic_deck_builder.h"
#include <gtest/gtest.h>

using Builder = AutomaticDeckBuilder;
using Condition = Builder::Condition;

// Turns positions into unit ids. No deck gives an empty list, which matches none of the teams
// expected below.
static std::vector<int> ids(const Builder& builder, const std::optional<Builder::Deck>& deck) {
    std::vector<int> out;
    if (deck)
        for (int index : deck->Indices) out.push_back(builder.GetUnitId(index));
    return out;
}

TEST(AutomaticDeckBuilder, EveryTeamOfASizeComesOnceInOrder) {
    // Positions run from 0 to 4. In {1, 3, 4} the last two can go no higher, so the first moves to
    // 2 and the others follow right behind it; after {2, 3, 4} nothing can move.
    EXPECT_EQ(Builder::Successor({1, 3, 4}, 5, 3), std::vector({2, 3, 4}));
    EXPECT_EQ(Builder::Successor({2, 3, 4}, 5, 3), std::nullopt);
    for (auto [n, k, count] : {std::array{5, 2, 10}, {2, 5, 0}, {4, 4, 1}, {30, 4, 27405}})
        EXPECT_EQ(Builder::Choose(n, k), count) << n << " " << k;
    Builder builder;
    for (int id = 1; id <= 30; id++) builder.AddUnit(id, id, 0, 0, false, 0, 0, 0);
    for (int size = 1; size <= 4; size++) builder.UpdateCombinations(size);
    // 30 + 435 + 4060 + 27405 teams of one to four. The singles take places 0 to 29, so the first
    // pair stands at 30.
    EXPECT_EQ(builder.DeckCount(), 31930);
    EXPECT_EQ(builder.Combinations()[30].Indices, std::vector({0, 1}));
    EXPECT_EQ(builder.Combinations().back().Indices, std::vector({26, 27, 28, 29}));
}

TEST(AutomaticDeckBuilder, EveryBoostReachesEveryMember) {
    Builder builder;
    builder.AddUnit(1, 10, 0, 0, false, 2, 0, 0);
    builder.AddUnit(2, 10, 0, 0, true, 2, 0, 0);
    builder.UpdateCombinations(1);
    builder.UpdateCombinations(2);
    // Alone, a unit has 10 and its own boost of 2. In the pair each member gets both boosts: 14 +
    // 14 = 28.
    EXPECT_EQ(builder.Combinations()[0].AbilityA, 12);
    EXPECT_EQ(builder.Combinations()[2].AbilityA, 28);
    EXPECT_TRUE(builder.Combinations()[2].HasSkill);
}

TEST(AutomaticDeckBuilder, PicksTheTeamThatWasAskedFor) {
    Builder builder; // total: 5, 5, 9, and a pair of 10 made of the first two
    builder.AddUnit(1, 5, 0, 0, false, 0, 0, 0);
    builder.AddUnit(2, 0, 5, 0, false, 0, 0, 0);
    builder.AddUnit(3, 4, 1, 4, true, 0, 0, 0);
    for (int size = 1; size <= 3; size++) builder.UpdateCombinations(size);
    builder.Sort(Builder::SortType::Total);
    // Unit 3 has the smaller total of 9 but only 4 and 1 where 5 and 5 are asked, so the pair with
    // 10 is the first that fits.
    EXPECT_EQ(ids(builder, builder.CalculateDeck(Condition::Least, 5, 5, 0)), std::vector({1, 2}));
    EXPECT_EQ(ids(builder, builder.CalculateDeck(Condition::Least, 1, 1, 1)), std::vector({3}));
    // Only unit 3 has the skill, and its 4 falls short of 5; with unit 1 it makes 9, with unit 2
    // still 4.
    EXPECT_EQ(ids(builder, builder.CalculateDeck(Condition::Skill, 5, 0, 0)), std::vector({1, 3}));
    // All three together reach 5 + 0 + 4 = 9.
    EXPECT_EQ(builder.CalculateDeck(Condition::Least, 10, 0, 0), std::nullopt);
    builder.Sort(Builder::SortType::AbilityA); // 9 with one or with both others: the weaker team comes last
    EXPECT_EQ(ids(builder, builder.CalculateDeck(Condition::Maximum, 1, 1, 0)), std::vector({1, 3}));
}

TEST(AutomaticDeckBuilder, OfEqualTeamsTheSmallerComesFirst) {
    Builder builder;
    builder.AddUnit(1, 2, 0, 0, false, 0, 0, 0);
    builder.AddUnit(2, 2, 0, 0, false, 0, 0, 0);
    builder.AddUnit(3, 4, 0, 0, false, 0, 0, 0);
    // The pair is added before the singles, so the order of adding cannot be what puts unit 3
    // before the pair with the same total of 4.
    builder.UpdateCombinations(2);
    builder.UpdateCombinations(1);
    builder.Sort(Builder::SortType::Total);
    EXPECT_EQ(ids(builder, builder.CalculateDeck(Condition::Least, 4, 0, 0)), std::vector({3}));
    EXPECT_EQ(builder.CalculateDeck(Condition::Skill, 0, 0, 0), std::nullopt);
}
