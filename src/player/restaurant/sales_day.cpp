/*
 * Collects the player's records into the block from which a sales day starts, and turns the
 * server's answer to a finished day into the report for the home. KeptHomeReport takes that answer
 * from the Night save and sends it through the same CreateHomeReport, so a report told late is
 * built like a fresh one. ForgetTreasure edits the same save, which keeps an opened treasure out
 * of a later report.
 */
#include "sales_day.h"
#include "api/schema/restaurant.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/tables/decorations.h"
#include "data/tables/restaurant.h"
#include "player/user_manager.h"
#include "player/views/equipment_cell_data.h"

static void fillTeam(const std::vector<int>& deck, std::vector<StaffData>& staffs,
                     std::vector<EquipmentCellData>& equipments) {
    auto& user = UserManager::Instance();
    for (int id : deck) {
        // Ids of zero or below are empty places in the deck.
        if (id <= 0) continue;
        staffs.push_back(user.StaffRoom.GetStaff(id));
        // Only worn equipment is added, so the two lists need not line up: with staff 7 and 9, of
        // whom only 9 is equipped, entry 0 of the equipment belongs to 9.
        if (staffs.back().IsEquipped()) equipments.push_back(user.EquipmentInventory.GetStaffEquipmentCellData(id));
    }
}

std::vector<DecorationObjectData> CreateDecorationObjectDataList() {
    std::vector<DecorationObjectData> list;
    for (auto* row : UserManager::Instance().DecorationInventory.GetSettingDecorationMasters())
        list.push_back({row->id, row->decoration_type, row->asset_id});
    return list;
}

TransitionSales GetSaleParameter() {
    auto& user = UserManager::Instance();
    auto& tuning = DataManager::GeneralClient();
    TransitionSales day;
    day.SetTuning(tuning);
    // SetTuning leaves this rate out, so it has to be copied here.
    day.MultipleOrderBonusRate = tuning.multiple_order_bonus_rate;
    for (auto& shelf : user.FoodInventory.Shelves()) {
        if (shelf.IsEmpty()) continue;
        // The shelf names a stock entry, while the sold count is kept by item; the item id
        // therefore has to be looked up first.
        const int item = user.FoodInventory.GetStockData(shelf.FoodsId).ItemId;
        day.FoodShelves.emplace_back(item, shelf.FoodsId, shelf.Count, user.FoodInventory.GetFoodSoldCount(item));
    }
    const StaffDeck& deck = user.StaffRoom.GetDeck();
    fillTeam(deck.CookStaffs, day.CookStaffList, day.CookEquipmentList);
    fillTeam(deck.SellerStaffs, day.SellerStaffList, day.SellerEquipmentList);
    day.WeatherType = user.Restaurant.Weather;
    day.Trend = user.Restaurant.Trend;
    // PlayDays goes on growing, and GetGameDay wraps it into the calendar.
    day.GameDay = user.Calendar.GetGameDay(user.Restaurant.PlayDays);
    day.BoosterRecoveryCount = user.ItemInventory.RecoverItemCount;
    day.BoosterSpeedCount = user.ItemInventory.BoosterItemCount;
    // Without a master row for the level, the block keeps its defaults: level 1 and popularity 0.
    if (auto* level = DataManager::GetShopLevelsMaster(user.Restaurant.RestaurantLevel)) day.SetLevel(*level);
    day.RestaurantCash = user.Currency.Coin().get();
    day.RestaurantFoodCapacity = user.FoodInventory.ShelfCapacity;
    day.GameSpeedMode = user.User.Restaurant.GetRestaurantSpeed();
    day.DecorationDataList = CreateDecorationObjectDataList();
    // Bonuses add up instead of replacing one another: with 12 decorations unlocked, targets of 5
    // and 10 both count and 20 does not.
    for (auto& bonus : DataManager::Master.DecorationBonuses)
        if (bonus.target_value <= user.DecorationInventory.UnlockedDecorationCount)
            day.DecorationBonusIds.push_back(bonus.id);
    return day;
}

static ItemViewData view(const Definition::ExplorationReward& reward) {
    // Fields absent from the answer become 0.
    return itemView(reward.item_id.value_or(0), reward.count, reward.item_arg1.value_or(0),
                    reward.item_arg2.value_or(0));
}

// What the tables do not know (yet) is left out: the day is booked, and the way home must stay open.
static bool known(const ItemViewData& item) { return item.ItemMasterId != 0; }

template <class Received> static std::vector<ItemViewData> views(const List<Received>& list) {
    std::vector<ItemViewData> items;
    for (auto& one : list)
        if (auto item = itemView(one.item_id.value_or(0), one.count); known(item)) items.push_back(std::move(item));
    return items;
}

static ExploreResult exploreResult(const Definition::ExplorationStatus& exploration,
                                   const Response::RestaurantFinish& day) {
    ExploreResult result{.ExploreId = exploration.id,
                         .RestartType = exploration.explorers_restarted ? ExploreRestartType::Restarted
                                                                        : ExploreRestartType::Disbanded};
    // The first explorer stands for the whole team. The check is needed because front() on an
    // empty list is undefined.
    if (!exploration.explorers.empty()) result.StaffId = exploration.explorers.front().id.value_or(0);
    // The answer lists the rewards of all explorations together, so they are matched by id. Gifted
    // ones are skipped here; CreateHomeReport collects those that are equipment into
    // GiftedEquipments.
    for (auto& reward : day.exploration_rewards)
        if (reward.exploration_id == exploration.id && !reward.gifted)
            if (auto item = view(reward); known(item)) result.Rewards.push_back(ToItemOrEquipmentViewData(item));
    // Treasures are matched by exploration in the same way; a missing token becomes an empty
    // string.
    for (auto& treasure : day.treasure_tokens)
        if (treasure.exploration_id == exploration.id) result.TreasureTokens.push_back(treasure.token.value_or(""));
    return result;
}

HomeReportData CreateHomeReport(const Response::RestaurantFinish& day) {
    HomeReportData report{.FarmResult = views(day.received_rewards),
                          .ReserveResult = views(day.morning_stocked_foods),
                          .FranchiseResult = {day.franchise_rewards, day.franchise_sold_foods},
                          .ChangeDay = true};
    for (auto& exploration : day.finished_explorations)
        report.ExploreResults.push_back(exploreResult(exploration, day));
    for (auto& reward : day.exploration_rewards)
        if (auto item = view(reward); reward.gifted && item.IsEquipment())
            report.GiftedEquipments.push_back(ToItemOrEquipmentViewData(item));
    for (auto& id : day.full_recovered_staff_ids) report.FullRecoveredStaffIds.push_back(id.value_or(0));
    // Who explored the area is read from the player's present progress, not from the reward, so
    // LargeArea must be up to date when the report is built.
    for (auto& reward : day.area_rewards)
        if (auto item = itemView(reward.item_id.value_or(0), reward.count); known(item))
            report.AreaExploreResults.push_back(
                {reward.area_id, item,
                 UserManager::Instance().LargeArea.GetSmallAreaProgress(reward.area_id).StaffId});
    return report;
}

HomeReportData KeptHomeReport() {
    // Without a save the report is empty and its ChangeDay stays false.
    if (!LocalData::Exist(LocalSavePath::Night)) return {};
    const auto day = LocalData::Load<Response::RestaurantFinish>(LocalSavePath::Night);
    // CreateHomeReport does not pass on the likeability rewards, so they are handed over here,
    // again with each call.
    UserManager::Instance().Likeabilities.AddRewards(day.likeability_rewards);
    return CreateHomeReport(day);
}

void ForgetTreasure(const std::string& token) {
    auto day = LocalData::Load<Response::RestaurantFinish>(LocalSavePath::Night);
    // The file is written again only if something was erased. A treasure that has no token equals
    // no string and stays.
    if (std::erase_if(day.treasure_tokens, [&](auto& treasure) { return treasure.token == token; }))
        LocalData::Save(day, LocalSavePath::Night, true);
}
