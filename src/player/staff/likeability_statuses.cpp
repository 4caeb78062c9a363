/*
 * Keeps one status for each character, worked out anew from the bond's value at each update, and
 * apart from it a list of rewarded rows. Rewards gather in that list through AddRewards, from the
 * version requests or from other callers, until GetLikeabilityResultInitByVersion takes them out
 * and turns them into one result per character.
 */
#include "likeability_statuses.h"
#include "api/schema/home.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/staffs.h"
#include "player/data_helper.h"
#include "player/send.h"
#include "player/user_manager.h"

const LikeabilityStatuses::LikeabilityStatusData LikeabilityStatuses::Empty{};

void LikeabilityStatuses::UpdateStatuses(const std::vector<Definition::LikeabilityStatus>& statuses) {
    for (auto& status : statuses) UpdateStatus(status.character_id, status.likeability);
    // Characters without a status start at value 0, so that GetStatus finds them too. This has to
    // follow the loop above, and it leaves known bonds as they are.
    for (auto& staff : DataManager::Master.Staffs)
        if (!_statuses.contains(staff.character_id)) UpdateStatus(staff.character_id, 0);
}

void LikeabilityStatuses::UpdateStatus(int characterId, int likeability) {
    _statuses[characterId] = {LikeabilityHelper::CalcLikeability(characterId, likeability), characterId};
}

const LikeabilityStatuses::LikeabilityStatusData& LikeabilityStatuses::GetStatus(int characterId) const {
    auto status = _statuses.find(characterId);
    return status != _statuses.end() ? status->second : Empty;
}

// The list is taken by value because the coroutine outlives the call that started it. Versions go
// one after another; when one fails the rest are not asked for, but rewards already added stay.
Task<bool> LikeabilityStatuses::initVersions(List<int> prechecked) {
    for (int version : DataManager::Master.Likeabilities.CalculateRequiredVersions(prechecked)) {
        auto answer = co_await send<ApiName::LikeabilityInitByVersion>({version});
        if (!answer) co_return false;
        AddRewards(answer->received_rewards);
    }
    co_return true;
}

Call<bool> LikeabilityStatuses::RequestLikeabilityInitialize(const List<int>& precheckedVersions) {
    return onPlayer(initVersions(precheckedVersions));
}

void LikeabilityStatuses::AddRewards(const List<Definition::LikeabilityReward>& rewards) {
    for (auto& reward : rewards) _rewarded.push_back(reward.likeability_id);
}

std::vector<StaffLikeLevelResult> LikeabilityStatuses::GetLikeabilityResultInitByVersion() {
    struct Grown {
        int character, lowest, highest;
    };
    std::vector<Grown> characters;
    // The exchange empties the list while reading it, so a second call reports nothing until new
    // rewards arrive.
    for (int id : std::exchange(_rewarded, {})) {
        auto* row = DataManager::GetLikeabilitiesMaster(id);
        if (!row) continue;
        const int level = row->likeability_level;
        if (auto* grown = findBy(characters, &Grown::character, row->character_id)) {
            grown->lowest = std::min(grown->lowest, level);
            grown->highest = std::max(grown->highest, level);
        } else characters.push_back({row->character_id, level, level});
    }
    std::vector<StaffLikeLevelResult> results;
    // The lowest rewarded level less one is where the bond stood before: rewards for levels 3, 4
    // and 5 give 2 before and 5 after.
    for (auto& grown : characters)
        if (auto* staff = DataHelper::GetMinStaffMasterByCharacterId(grown.character))
            results.push_back({staff->id, grown.lowest - 1, grown.highest});
    return results;
}
