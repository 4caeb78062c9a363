#pragma once
#include "base/record.h"
#include "base/task.h"
#include "likeability_helper.h"
#include <unordered_map>
#include <vector>

namespace Definition {
struct LikeabilityStatus;
}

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

    // Rewards of levels that came with a new version of the tables.
    Call<bool> RequestLikeabilityInitialize(const List<int>& precheckedVersions);
    std::vector<StaffLikeLevelResult> GetLikeabilityResultInitByVersion(); // once

private:
    std::unordered_map<int, LikeabilityStatusData> _statuses;
    std::vector<int> _versionRewards; // rows of the levels that were rewarded

    Task<bool> initVersions(List<int> prechecked);
};
