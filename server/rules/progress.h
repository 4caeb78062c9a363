#pragma once
// How far challenges and milestones have come. What can be read off the player (levels, members, stories) is looked
// up before each answer; what happens (sales, gifts, purchases) is counted here as it happens.
#include "data/enums.h"
#include "player.h"
#include <functional>

// Counts towards every open challenge of this type that names the target, or none.
void count(Player& player, ChallengeType type, int64_t amount, int target = 0);
void countIf(Player& player, ChallengeType type, int64_t amount,
             const std::function<bool(const List<int>& targets)>& fits);

void beginPeriods(Player& player); // a new day or week begins its challenges anew

void refreshChallenges(Player& player); // looks up what the player's state says
List<Definition::UpdatedChallenge>
updatedChallenges(Player& player); // those that moved since the last answer told them
bool isUnlocked(const Player& player, const struct ChallengesMaster& challenge);
List<int> metConditions(const Player& player);

// The milestones, as the player stands now, and those that moved since they were last asked for.
List<Definition::RoadmapProgress> roadmap(const Player& player);
List<Definition::RoadmapProgress> updatedRoadmap(Player& player);
