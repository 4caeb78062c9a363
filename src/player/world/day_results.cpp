/*
 * Turns a day's franchise rewards and sold foods into what a report can show. The constructor of
 * FranchiseResult sorts the rewards by origin: coins go to the entry of their restaurant and into
 * one total, items to that entry one by one and into sums by item id. Sold foods are summed by id
 * alone. The two line methods then cut the finished lists into pairs.
 */
#include "day_results.h"
#include "api/schema/definition.h"
#include "base/find.h"
#include "base/numbers.h"
#include <map>

static ItemViewData coins(int count) {
    return count ? ItemViewData{.ItemTypeInt = int(ItemType::Coin), .ItemCount = count} : ItemViewData{};
}

ItemViewData FranchiseResultData::BaseCoinItem() const { return coins(BaseCoin); }
ItemViewData FranchiseResultData::RewardCoinItem() const { return coins(RewardCoin); }

static std::vector<ItemViewData> views(const std::map<int, int64_t>& counts) {
    std::vector<ItemViewData> list;
    for (auto& [itemId, count] : counts) list.push_back(itemView(itemId, toInt(count)));
    return list;
}

// Items 0 and 1 make the first line, 2 and 3 the second; with three items the last line is item 2
// beside an empty view.
static std::vector<FranchiseResult::Pair> lines(const std::vector<ItemViewData>& items) {
    std::vector<FranchiseResult::Pair> lines;
    for (size_t i = 0; i < items.size(); i += 2)
        lines.emplace_back(items[i], i + 1 < items.size() ? items[i + 1] : ItemViewData());
    return lines;
}

FranchiseResult::FranchiseResult(const std::vector<Definition::FranchiseReward>& rewards,
                                 const std::vector<Definition::Food>& soldFoods) {
    // A map is sorted by its key, so both lists come out in the order of their item ids.
    std::map<int, int64_t> items, foods;
    int64_t coin = 0;
    for (auto& reward : rewards) {
        auto& one = findOrAdd(FranchiseRewards, &FranchiseResultData::FranchiseId, reward.franchise_id);
        switch (OriginType(reward.origin)) {
        case OriginType::FranchiseBaseReward:
            // Added in 64 bits, so that the sum is still right when toInt gets it.
            one.BaseCoin = toInt(int64_t(one.BaseCoin) + reward.count);
            coin += reward.count;
            break;
        case OriginType::FranchiseSellerReward:
            one.RewardCoin = toInt(int64_t(one.RewardCoin) + reward.count);
            coin += reward.count;
            break;
        case OriginType::FranchiseCookReward:
        case OriginType::FranchiseExplorerReward:
            one.ItemRewards.push_back(itemView(reward.item_id.value_or(0), reward.count));
            items[reward.item_id.value_or(0)] += reward.count;
            break;
        default: break;
        }
    }
    for (auto& food : soldFoods) foods[food.item_id.value_or(0)] += food.count;
    Coin = toInt(coin);
    AllItemRewards = views(items);
    FranchiseSoldFoods = views(foods);
}

std::vector<FranchiseResult::Pair> FranchiseResult::TwoFoodsOneLine() const { return lines(FranchiseSoldFoods); }
std::vector<FranchiseResult::Pair> FranchiseResult::TwoItemOneLine() const { return lines(AllItemRewards); }
