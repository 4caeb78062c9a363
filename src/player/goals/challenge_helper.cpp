/*
 * Builds rewards for display from the parallel columns of a challenge or milestone row. Each
 * position becomes one reward, completed with what its kind needs: a picture, an item view or the
 * thing that the challenge opens. The list is then sorted by importance, and a challenge shows
 * only its first entry.
 */
#include "challenge_helper.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/staffs.h"
#include "player/holdings/item_views.h"

static int priority(const ServerRewardData& reward) {
    using enum ChallengeRewardType;
    switch (reward.RewardType()) {
    case UnlockExplore: return 1000;
    case UnlockExploreTeam: return 990;
    case Staff: return 980;
    case Spirit: return 960;
    case Pearl: return 950;
    case Stamina: return 940;
    case UnlockStory: return 0;
    // Kinds not named above, such as Item, Equipment and UnlockBazaar, come between Staff and
    // Spirit.
    default: return 970;
    }
}

ServerRewardData ChallengeHelper::CreateServerRewardData(int rewardType, int rewardId, int rewardCount, int arg1,
                                                         int arg2, int challengeId) {
    using enum ChallengeRewardType;
    ServerRewardData reward{rewardType, rewardId, rewardCount, arg1, arg2, {}, {}};
    switch (reward.RewardType()) {
    case Staff:
        // For an unknown staff member the reward stays, without a picture.
        if (auto* staff = DataManager::GetStaffsMaster(rewardId)) reward.AssetId = staff->asset_id;
        break;
    case Pearl:
    case Item:
    case Spirit:
    case Equipment: reward.ItemViewData = itemView(rewardId, rewardCount, arg1, arg2); break;
    case UnlockExplore:
        // 0 means that there is no challenge; searching for it would match any point whose column
        // holds 0.
        if (challengeId == 0) break;
        // The point that this challenge unlocks takes the place of the id from the row, and the
        // count becomes 1. If there is none, the reward stays as the row gave it.
        if (auto* point = findBy(DataManager::Master.ExplorablePoints, &ExplorablePointsMaster::unlocked_challenge_id,
                                 challengeId))
            return {rewardType, point->id, 1, arg1, arg2, {}, {}};
        break;
    case UnlockBazaar:
        if (challengeId == 0) break;
        // Here the calendar event gives the id, while the item on sale gives the view.
        if (auto* good = findBy(DataManager::Master.CalendarEventPools,
                                &CalendarEventPoolsMaster::unlocked_challenge_id, challengeId))
            return {rewardType, good->calendar_event_id, 1, arg1, arg2, itemView(good->item_id, 1, arg1, arg2), {}};
        break;
    default: break;
    }
    return reward;
}

// The columns lie side by side; those of the arguments may be empty.
static std::vector<ServerRewardData> rewardsOf(const List<int>& types, const List<int>& values,
                                               const List<int>& counts, const List<int>& args1,
                                               const List<int>& args2, int challengeId) {
    std::vector<ServerRewardData> rewards;
    // Types, values and counts must be equally long, otherwise the row gives no rewards at all.
    if (values.size() != types.size() || counts.size() != types.size()) return rewards;
    // A missing argument counts as 0, so an argument column may also be shorter than the others.
    const auto at = [](const List<int>& column, size_t i) { return i < column.size() ? column[i] : 0; };
    for (size_t i = 0; i < types.size(); ++i)
        rewards.push_back(ChallengeHelper::CreateServerRewardData(types[i], values[i], counts[i], at(args1, i),
                                                                  at(args2, i), challengeId));
    // Highest number first: Pearl, Staff, Item becomes Staff (980), Item (970), Pearl (950).
    // Rewards of equal rank keep the order of the row, hence the stable sort.
    std::ranges::stable_sort(rewards, std::greater{}, priority);
    return rewards;
}

ServerRewardData ChallengeHelper::GetPrimaryRewardData(const ChallengesMaster& row) {
    const auto rewards =
        rewardsOf(row.challenge_reward_types, row.challenge_reward_values, row.challenge_reward_counts,
                  row.challenge_reward_args1, row.challenge_reward_args2, row.id);
    // A row without usable rewards gives an empty reward, not an error.
    return rewards.empty() ? ServerRewardData{} : rewards.front();
}

std::vector<ServerRewardData> ChallengeHelper::GetPrimaryRewardDataList(const RoadmapsMaster& row) {
    // The 0 skips the search for what a challenge opens, so such kinds keep their own ids.
    return rewardsOf(row.roadmap_reward_types, row.roadmap_reward_values, row.roadmap_reward_counts,
                     row.roadmap_reward_args1, row.roadmap_reward_args2, 0);
}
