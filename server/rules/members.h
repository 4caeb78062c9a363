#pragma once
// Staff members, their bonds and their places.
#include "api/endpoints.h"
#include "data/enums.h"
#include "player.h"

struct StaffsMaster;

using Refusal = std::optional<ApiErrorCode>; // none: all is well

Definition::StaffStatus* staffOf(Player& player, int staffId); // none when neither it nor its spirit is held
const Definition::StaffStatus* joinedStaff(const Player& player, int staffId);
Definition::StaffStatus& spiritOf(Player& player, int staffId); // adds the member, not joined
void joinStaff(Player& player, int staffId);
int giveSpiritOfTwin(Player& player, const StaffsMaster& staff); // for somebody who came again; how much
void welcomeStaff(Player& player, int staffId);                  // well, and dressed in their own clothes
void updateHealthLimit(Player& player, int staffId);             // after a new rarity or a deeper bond
List<Definition::StaffStatus> staffsOf(const Player& player);    // as answers tell them

int& likeability(Player& player, int characterId);
int bondLevel(const Player& player, int characterId);

// A member has one place. Those on the way stay there; from the others the game lets them go by itself.
StaffShiftType shiftOf(const Player& player, int staffId);
bool isOnTheWay(const Player& player, int staffId);
void leaveBreakroom(Player& player, int staffId);
void leaveFranchises(Player& player, int staffId);
void leaveDeck(Player& player, int staffId);

// A further place of some kind, opened for the price of its condition.
Refusal unlockPlace(Player& player, UnlockedConditionType type, int conditionId, int& capacity, List<int>& unlocked,
                    int most);
