#pragma once
// What one feature does for another.
#include "data/enums.h"
#include "player.h"

struct LikeabilitiesMaster;
namespace Response {
struct RestaurantFinish;
}

std::optional<int>* decorationPlace(Player& player, DecorationType type); // what stands there: decorations.cpp

// Foods, by item id: store.cpp.
int soldOf(const Player& player, int itemId);                      // ever
void addSold(Player& player, const FoodsMaster& food, int pieces); // here or at a branch
void clearShelves(Player& player); // takes away what is sold out, or no longer in the tables
// Puts what sells well on the shelves for the morning; returns the cost.
int stockForMorning(Player& player, List<Definition::Item>& stocked);

// Bonds: staff.cpp.
List<Definition::LikeabilityReward> giveBondRewards(Player& player, const LikeabilitiesMaster& level);
List<Definition::LikeabilityReward> deepenBond(Player& player, int staffId, int gain); // what new levels bring
void grantLoginBonuses(Player& player);                                                // login_bonus.cpp

// Teams, areas, franchises and beds, as a sales day begins and ends: exploration.cpp, map.cpp, breakroom.cpp.
void dissolveClosed(Player& player); // an event is over: its teams come home
void departExplorations(Player& player, List<Definition::ExplorationStatus>& started);
void departAreas(Player& player, List<Definition::AreaStatus>& started);
void returnExplorations(Player& player, Response::RestaurantFinish& report);
void returnAreas(Player& player, Response::RestaurantFinish& report);
void runFranchises(Player& player, const List<Definition::FoodPopularity>& popularities,
                   Response::RestaurantFinish& report);
List<int> restOneDay(Player& player); // returns who is well again
