#pragma once
#include "base/record.h"
#include "base/task.h"
#include "likeability_helper.h"
#include <unordered_map>
#include <vector>

namespace Definition {
struct LikeabilityReward;
struct LikeabilityStatus;
} // namespace Definition

struct StaffLikeLevelResult { // a bond that has grown, for the home's report
    int StaffId = 0;
    int BeforeLevel = 0, AfterLevel = 0;
    bool operator==(const StaffLikeLevelResult&) const = default;
};

class LikeabilityStatuses { // the bonds with the characters
public:
    struct LikeabilityStatusData : LikeabilityHelper::LikeabilityData {
        int CharacterId = 0;
        bool IsEmpty() const { return CharacterId == 0; }
    };
    static const LikeabilityStatusData Empty;

    void UpdateStatuses(const std::vector<Definition::LikeabilityStatus>& statuses);
    void UpdateStatus(int characterId, int likeability);
    const LikeabilityStatusData& GetStatus(int characterId) const;

    // Levels that were rewarded before the first home of this start: those that came with a new version of the
    // tables, and those of a day after which the game ended.
    Call<bool> RequestLikeabilityInitialize(const List<int>& precheckedVersions);
    void AddRewards(const List<Definition::LikeabilityReward>& rewards);
    std::vector<StaffLikeLevelResult> GetLikeabilityResultInitByVersion(); // once

private:
    std::unordered_map<int, LikeabilityStatusData> _statuses;
    std::vector<int> _rewarded; // rows of these levels

    Task<bool> initVersions(List<int> prechecked);
};
