#pragma once
#include "player/holdings/item_views.h"
#include <string>
#include <vector>

namespace Definition {
struct Food;
struct FranchiseReward;
} // namespace Definition

struct ExploreResult { // an exploration that came back during the day
    int ExploreId = 0;
    std::vector<ItemOrEquipmentViewData> Rewards;
    std::vector<std::string> TreasureTokens;
    ExploreRestartType RestartType = ExploreRestartType::Restarted;
    int StaffId = 0; // who tells of it; 0: not known

    bool HasTreasureToken() const { return !TreasureTokens.empty(); }
    std::string TreasureToken() const { return HasTreasureToken() ? TreasureTokens.front() : ""; }
};

struct AreaExploreResult {
    int AreaId = 0;
    ItemViewData Reward;
    int StaffId = 0; // who has been there; 0: not known
};

struct FranchiseResultData { // one restaurant
    int FranchiseId = 0;
    int BaseCoin = 0, RewardCoin = 0;
    std::vector<ItemViewData> ItemRewards;

    bool HasBaseCoin() const { return BaseCoin != 0; }
    bool HasRewardCoin() const { return RewardCoin != 0; }
    ItemViewData BaseCoinItem() const;
    ItemViewData RewardCoinItem() const;
    int RewardCount() const { return int(ItemRewards.size()) + HasBaseCoin() + HasRewardCoin(); }
};

struct FranchiseResult {                                // what all franchises brought in a day
    using Pair = std::pair<ItemViewData, ItemViewData>; // a line of the report; the right side may be empty

    std::vector<FranchiseResultData> FranchiseRewards;
    std::vector<ItemViewData> FranchiseSoldFoods, AllItemRewards; // one entry for each item, by id
    int Coin = 0;

    FranchiseResult() = default;
    FranchiseResult(const std::vector<Definition::FranchiseReward>& rewards,
                    const std::vector<Definition::Food>& soldFoods);

    std::vector<Pair> TwoFoodsOneLine() const;
    std::vector<Pair> TwoItemOneLine() const;
    bool HasFranchiseRewards() const { return Coin > 0 || !FranchiseRewards.empty() || !FranchiseSoldFoods.empty(); }
};
