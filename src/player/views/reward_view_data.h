#pragma once
#include "data/tables.h"
#include "item_view_data.h"
#include <array>
#include <optional>

// What a level of a bond brings. Of several rewards the first kind shows: health and abilities, item, voice, story.
struct LikeabilityRewardCellData {
    int LikeabilityId = 0, LikeabilityLevel = 0;
    std::optional<::ItemViewData> ItemViewData{};
    std::string VoiceAsset{};
    int ScenarioId = 0;
    bool IsReadScenario = false;
    const LikeabilityParametersMaster* ParameterMaster = nullptr;
    int LikeMaxHp = 0, LikeAbilityA = 0, LikeAbilityB = 0, LikeAbilityC = 0; // in all, at this level
    int LikeMaxHpDiff = 0, LikeAbilityADiff = 0, LikeAbilityBDiff = 0, LikeAbilityCDiff = 0;

    bool HasParameter() const { return ParameterMaster != nullptr; }
    bool HasStory() const { return ScenarioId != 0; }
    LikeabilityRewardType GetRewardType() const;
    void SetParameter(StaffJobType jobType, const LikeabilityParametersMaster& row,
                      const LikeabilityParametersMaster* previous);
};

// What a branch brings, with each kind of staff.
struct FranchiseRewardData {
    int FranchiseId = 0;
    std::string BaseRewardText{}, CookRewardText{}, SellerRewardText{}, ExploreRewardText{};
    std::vector<ItemViewData> ExploreRewardItems{};
    int BaseCoin = 0, SellerCoin = 0; // the same, in short
};
