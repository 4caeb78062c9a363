/*
 * Fills and queries the view records of explorations and the world map. Of turns a place's reward
 * ids into item views and notes which of them the player has found, so that a screen can veil the
 * rest through IsDiscovered. The setters of ExploreCellData copy dates, team and faces into the
 * cell, and IsPreparing and IsOpen answer from those copies, with the time handed in.
 */
#include "world_view_data.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/areas.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"

// Discovered rewards are noted by ItemMasterId, so IsDiscovered has to be asked with that id and
// not with the Id that Of hands to the food inventory.
void ExploreRewardData::AddReward(const ItemViewData& reward, bool discovered) {
    Rewards.push_back(reward);
    if (discovered) DiscoveredItems.push_back(reward.ItemMasterId);
}
bool ExploreRewardData::IsDiscovered(int itemMasterId) const { return contains(DiscoveredItems, itemMasterId); }

ExploreRewardData ExploreRewardData::Of(int explorablePointId) {
    ExploreRewardData rewards;
    auto* point = DataManager::GetExplorablePointsMaster(explorablePointId);
    if (!point) return rewards;
    auto& user = UserManager::Instance();
    for (int id : point->reward_item_ids) {
        // Only food and equipment get into the list; a reward of another type is passed over.
        const auto item = itemView(id, 1);
        if (item.ItemType() == ItemType::Food) rewards.AddReward(item, user.FoodInventory.IsDiscovered(item.Id));
        if (item.ItemType() == ItemType::Equipment)
            rewards.AddReward(item, contains(user.User.EquipmentDataSave.KnownItems, id));
    }
    return rewards;
}

bool ExploreCellData::IsPreparing() const {
    return std::ranges::any_of(ExploreStaffs, [](int id) { return id > 0; });
}
bool ExploreCellData::IsOpen(int64_t now) const { return DateUtil::IsOpen(PointStartedAt, PointFinishedAt, now); }

void ExploreCellData::SetOpenDate(int startedAt, int finishedAt, int64_t now) {
    PointStartedAt = startedAt;
    PointFinishedAt = finishedAt;
    FilterType = finishedAt > 0 ? ::FilterType::EventExplorablePoint : ::FilterType::NormalExplorablePoint;
    if (finishedAt > 0) PointRemainingDays = DateUtil::FormatDayOrHourMinute(finishedAt - now);
}

void ExploreCellData::SetMovieStock(bool movieStock, bool allowBypass) {
    _movieStock = movieStock;
    AllowBypassMovie = allowBypass;
}

// Writes all four places whatever the length of the list, so nobody of an earlier team stays
// behind: 5 and an empty entry give 5, 0, 0, 0, and entries after the fourth are ignored.
void ExploreCellData::UpdateStaffs(const std::vector<std::optional<int>>& staffs, bool restartOnFinish) {
    RestartOnFinished = restartOnFinish;
    for (size_t i = 0; i < TeamSize; ++i) ExploreStaffs[i] = i < staffs.size() ? staffs[i].value_or(0) : 0;
}

void ExploreCellData::UpdateStaffFaceIcon(std::vector<StaffCell> staffs, bool visible) {
    ExploreStaffDataList = std::move(staffs);
    IsFaceIconVisible = visible;
}

const SmallAreaProgressViewData* LargeAreaViewData::GetSmallArea(int areaId) const {
    return findBy(ProgressList, &SmallAreaProgressViewData::AreaId, areaId);
}
const FranchiseViewData* SmallAreaViewData::GetFranchise(int franchiseId) const {
    return findBy(FranchiseRestaurants, &FranchiseViewData::FranchiseRestaurantId, franchiseId);
}
