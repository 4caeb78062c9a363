#pragma once
#include "player.h"

// A staff member on the way: abilities with equipment and the skills that help at this point (0: none in particular).
Definition::ExplorerStatus explorer(const Player& player, int staffId, int point, const List<int>& companions = {});

struct Returned { // what a finished sales day brings home
    List<Definition::ExplorationStatus> explorations{};
    List<Definition::ExplorationReward> rewards{};
    List<Definition::TreasureToken> treasures{};
    List<Definition::AreaReward> area_rewards{};
    List<int> areas{};
    List<Definition::FranchiseReward> franchise_rewards{};
    List<Definition::Food> franchise_foods{};
};
void departExplorations(Player& player, List<Definition::ExplorationStatus>& started);
void departAreas(Player& player, List<Definition::AreaStatus>& started);
void returnExplorations(Player& player, Returned& home);
void returnAreas(Player& player, Returned& home);
void runFranchises(Player& player, const List<Definition::FoodPopularity>& popularities, Returned& home);

List<int> restOneDay(Player& player); // in the breakroom; returns who is well again
