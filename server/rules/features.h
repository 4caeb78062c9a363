#pragma once
// What one feature does for another.
#include "data/enums.h"
#include "player.h"

struct LikeabilitiesMaster;

// store.cpp: foods by item id
std::optional<int>* decorationPlace(Player& player, DecorationType type); // what stands there, by item id
void addSold(Player& player, int itemId, int count);
int stockForMorning(Player& player,
                    List<Definition::Item>& stocked); // what the player wants on the shelves; the cost

List<Definition::LikeabilityReward> giveBondRewards(Player& player, const LikeabilitiesMaster& level); // staff.cpp
List<Definition::LoginBonusReward> grantLoginBonuses(Player& player); // login_bonus.cpp

// exploration.cpp, map.cpp, breakroom.cpp: a sales day begins and ends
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
