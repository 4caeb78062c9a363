#pragma once
#include "data/tables.h"
#include "player/views/item_view_data.h"

// What tasks and milestones give, as icons, lists and dialogs show it.
namespace ChallengeHelper {
ServerRewardData GetPrimaryRewardData(const ChallengesMaster& row);                // the one that a task shows
std::vector<ServerRewardData> GetPrimaryRewardDataList(const RoadmapsMaster& row); // the most important first

// Kinds that open something name what the challenge opens. Milestones have no challenge.
ServerRewardData CreateServerRewardData(int rewardType, int rewardId, int rewardCount, int arg1, int arg2,
                                        int challengeId = 0);
} // namespace ChallengeHelper
