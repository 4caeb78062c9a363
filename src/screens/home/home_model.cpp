/*
 * Collects what the home shows and keeps it in one view data object. LoadHomeAsync sends its
 * requests one after another, writes the answers into the player's state and stops at the first
 * one it cannot do without; the day's values and the draw events then go into the view data.
 * GetViewData renews the parts that change while the player is at home. The small accessors at the
 * end pass the player's state on to the controller.
 */
#include "home_model.h"
#include "api/app_environment.h"
#include "api/schema/exploration.h"
#include "api/schema/home.h"
#include "api/schema/store.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "player/data_helper.h"
#include "player/send.h"
#include "player/staff/likeability_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include <algorithm>

// Each answer is applied as soon as it arrives, so after a Failed the parts loaded before it
// remain in the player's state.
Task<HomeModel::HomeLoadStatus> HomeModel::LoadHomeAsync() {
    auto& user = player();
    const auto home = co_await ask<ApiName::HomeGet>();
    // The request itself went through here, so the dialog has to be raised by hand; a missing
    // answer gets none from this method.
    if (home && home->now == 0)
        ShowErrorDialog({RequestResult::ServerError, ApiErrorCode::ResponseSchemaValidationFailed});
    if (!home || home->now == 0) co_return HomeLoadStatus::Failed; // an empty answer is no home
    // Bonuses wait in the player's state until tellOfTheNight takes them, so a home loaded twice
    // before that must not list one twice.
    for (auto& bonus : home->login_bonuses) addOnce(user.Restaurant.LoginBonuses, bonus);
    // Or-assigned, so that a later load without dissolved explorations does not erase a notice
    // that has not been shown yet.
    user.Restaurant.ExploreDissolved |= !home->dissolved_exploration_ids.empty();
    createLikeabilityReports(home->likeabilities); // before the bonds are updated
    user.UpdateByHomeGet(*home);
    // Only until the player's status has been initialized. Growth found here joins the same list
    // that createLikeabilityReports fills, and the home tells both in one go.
    if (!user.StatusInitialized) {
        if (!co_await user.RequestInitUserStatus()) co_return HomeLoadStatus::Failed;
        if (!co_await user.Likeabilities.RequestLikeabilityInitialize(home->prechecked_likeability_versions))
            co_return HomeLoadStatus::Failed;
        for (auto& grown : user.Likeabilities.GetLikeabilityResultInitByVersion())
            user.Restaurant.StaffLikeLevelUpReports.push_back(grown);
        // The night tells who came back from which country, and forgets them.
        if (!user.LargeArea.AreaExploreStaffs().empty() && !co_await user.LargeArea.RequestLoadStatus(false))
            co_return HomeLoadStatus::Failed;
    }

    const auto exploration = co_await send<ApiName::ExplorationGet>();
    if (!exploration) co_return HomeLoadStatus::Failed;
    user.StaffRoom.UpdateExploreStatus(exploration->statuses);
    // Looks for the latest end among the explored points: ends of 100 and 250 give 250. Points
    // without a master row are passed over.
    int lastFinish = 0; // of a new player nothing is explored yet
    for (auto& status : exploration->statuses)
        if (auto* point = DataManager::GetExplorablePointsMaster(status.id))
            lastFinish = std::max(lastFinish, point->finished_at);
    user.Badge.UpdateNewExploreEvent(user.User.NotificationSave.LastExploreFinishedAt, lastFinish);

    const auto food = co_await send<ApiName::FoodGet>();
    if (!food) co_return HomeLoadStatus::Failed;
    user.FoodInventory.UpdateUnlockedFoods(food->unlocked_food_recipes);
    user.FoodInventory.UpdateFavoriteFoods(food->favorite_item_ids);

    const auto shelf = co_await send<ApiName::ShelfGet>();
    if (!shelf) co_return HomeLoadStatus::Failed;
    user.UnlockedSlot.UpdateShelves(shelf->unlocked_condition_ids, shelf->current_capacity);
    user.FoodInventory.SetShelfData(*shelf);
    co_await delay(0.1);

    // Has to come before checkForcedMarket, which reads the Bazaar entry that is set here.
    updateDay(DateUtil::ServerUnixTime());
    auto events = co_await RequestGachaGet();
    if (!events) co_return HomeLoadStatus::Failed;
    UpdateViewDataGachaEvents(std::move(*events));
    if (user.Restaurant.Night.ChangeDay) checkForcedMarket();

    // The outcome has no influence on the status: the home also opens without an update of the
    // news.
    co_await user.User.FetchNewsUpdate(AppEnvironment::LocalizedNews(Language::Current));
    user.User.Save();
    // One check decides both the token and the status, so ResumeRestaurant is returned only
    // together with the token to resume.
    const bool resumable = user.User.Restaurant.IsValidRestaurantToken(home->restaurant_token);
    RestaurantToken = resumable ? home->restaurant_token : "";
    co_return resumable ? HomeLoadStatus::ResumeRestaurant : HomeLoadStatus::Success;
}

// Compares the level of the bond value known so far with that of the new one. A rise from level 3
// to 5 gives one report with 3 and 5, not two; an unchanged or lower level gives none.
void HomeModel::createLikeabilityReports(const List<Definition::LikeabilityStatus>& statuses) {
    for (auto& status : statuses) {
        const auto& known = player().Likeabilities.GetStatus(status.character_id);
        if (known.IsEmpty()) continue; // the first home since the game was started
        const int before = LikeabilityHelper::CalcLikeability(status.character_id, known.LikeValue).Level;
        const int after = LikeabilityHelper::CalcLikeability(status.character_id, status.likeability).Level;
        // Bonds belong to characters but a report names a staff member, so a character without one
        // cannot be reported.
        auto* staff = DataHelper::GetMinStaffMasterByCharacterId(status.character_id);
        if (after > before && staff)
            player().Restaurant.StaffLikeLevelUpReports.push_back({staff->id, before, after});
    }
}

// Share of the way to the next level. If this level requires 100 and the next 300, a reputation of
// 150 gives 50 / 200 = 0.25. An unknown level, the last level, or a next level that requires no
// more than this one gives 1, which also keeps the divisor above zero. The reputation is expected
// to lie between the two requirements.
static float reputationRate(const RestaurantStatus& restaurant) {
    auto* level = DataManager::GetShopLevelsMaster(restaurant.RestaurantLevel);
    auto* next = level ? DataManager::GetShopLevelsMaster(level->id + 1) : nullptr;
    if (!next || next->required_reputation <= level->required_reputation) return 1;
    return float(restaurant.RestaurantReputation - level->required_reputation) /
           float(next->required_reputation - level->required_reputation);
}

// Sets the values that hold for the whole day; GetViewData does not touch them, so they stay as
// they were at the last load.
void HomeModel::updateDay(int64_t now) {
    auto& user = player();
    auto& view = _homeViewData;
    view.WeatherType = user.Restaurant.Weather;
    view.Trend = user.Restaurant.Trend;
    view.Today = user.Today();
    view.Bazaar = user.Calendar.GetBazaarData(user.Restaurant.PlayDays);
    view.RestaurantLevel = user.Restaurant.RestaurantLevel;
    view.ReputationRate = reputationRate(user.Restaurant);

    // Updates the events for this moment before the list is read; the banners are then rebuilt
    // from scratch.
    user.ChallengeEvent.UpdateEvents(now);
    view.ChallengeEventBannerDataList.clear();
    for (auto& event : user.ChallengeEvent.EventList()) view.ChallengeEventBannerDataList.push_back({event});
    // Within each half the higher id comes first: open 3, closed 9 and open 5 end up as 5, 3, 9.
    // The leading value is false for open events, and false sorts before true.
    std::ranges::sort(view.ChallengeEventBannerDataList, {}, [now](const ChallengeEventBannerData& banner) {
        return std::pair(!banner.ChallengeEventData.IsOpen(now),
                         -banner.ChallengeEventData.EventId()); // open ones first
    });
}

// After a day the market opens by itself while there is something in it that the player cannot buy elsewhere yet.
void HomeModel::checkForcedMarket() {
    auto& user = player();
    // Both are needed: the player's setting and a market that is available today.
    if (!user.User.Restaurant.IsOptionEnabled(SettingOptionType::OpenBazaarAfterSales) ||
        !_homeViewData.Bazaar.IsAvailable())
        return;
    for (auto& goods : DataManager::Master.CalendarEventPools) {
        if (goods.calendar_event_id != _homeViewData.Bazaar.CalendarEventId) continue;
        // Goods behind an unfinished challenge do not count. An unlocked_challenge_id of 0 or less
        // means that there is no such condition.
        if (goods.unlocked_challenge_id > 0 && !user.Challenge.IsChallengeFinished(goods.unlocked_challenge_id))
            continue;
        // One item that is still short is enough. The flag is only raised here, and the controller
        // reads it after the reports of the night.
        if (!user.FoodInventory.HasEnoughStockToUnlockPurchase(goods.item_id)) {
            ForceShowBazaar = true;
            return;
        }
    }
}

// Filled by position, so the order must follow the fields of GachaPickUpStaffInfo; swapping two
// strings would still compile.
GachaPickUpStaffInfo pickUpInfo(const StaffsMaster& staff) {
    const auto skill = Word::SkillText(staff.skill_id);
    return {Word::StaffName(staff.id),
            staff.asset_id,
            staff.default_standing,
            StaffJobType(staff.job_type),
            staff.country,
            staff.initial_rarity,
            skill.Name,
            skill.Description};
}

// Joins the fixed row of an event with the player's own draw counts from the server.
static GachaEventData gachaEvent(const GachaEventsMaster& row, const Definition::GachaEvent& drawn) {
    GachaEventData event{.EventId = row.id,
                         .EventName = Word::GachaEvent(row.id),
                         .BannerAsset = AssetBundleName::GachaBannerName(row.banner),
                         .SingleCost = row.normal_single_cost,
                         .ConsecutiveCost = row.normal_consecutive_cost,
                         .PaidSingleCost = row.paid_single_cost,
                         .PaidConsecutiveCost = row.paid_consecutive_cost,
                         .StartedAt = row.started_at,
                         .FinishedAt = row.finished_at,
                         .Priority = row.priority,
                         .BackGroundAsset = row.background};
    GachaDisplayedStaffData shown{.DisplayFaceAsset = row.display_face};
    // Without a pickup id, or with one that has no master row, the pickup and bonus fields keep
    // their defaults. The event still shows one entry, with just the face asset.
    if (auto* staff = row.pickup_staff_id > 0 ? DataManager::GetStaffsMaster(row.pickup_staff_id) : nullptr) {
        event.PickupStaffId = staff->id;
        event.PickupStaffSpiritItemId = staff->spirit_item_id;
        event.SingleBonusCount = row.reward_spirit_count;
        event.ConsecutiveBonusCount = row.reward_consecutive_spirit_count;
        shown.GachaPickUpStaffInfo = pickUpInfo(*staff);
    }
    event.DisplayedStaffs.push_back(std::move(shown));
    // Counts that the server leaves out are taken as 0. These values too are filled by position.
    event.GroupCount = {row.gacha_group_id, drawn.paid_group_single_drawn_count.value_or(0),
                        drawn.paid_group_consecutive_drawn_count.value_or(0), row.limit_single_count,
                        row.limit_consecutive_count};
    // The stronger guarantee is tested first, since a third rate of 100 would also satisfy the
    // sum. Rates of 97 and 3 add up to 100 and give GuaranteeRare; 90 and 3 give None.
    event.GachaGuaranteeType = row.s3_last_rate >= 100                      ? GachaGuaranteeType::GuaranteeSRare
                               : row.s2_last_rate + row.s3_last_rate >= 100 ? GachaGuaranteeType::GuaranteeRare
                                                                            : GachaGuaranteeType::None;
    event.BannerType = GachaBannerType(row.banner_type);
    event.IsShowInHome = row.banner_show_in_home > 0;
    return event;
}

// Keeps failure apart from emptiness: nullopt when the request failed, an empty list when there is
// no event to show. Events without a master row are left out.
Task<std::optional<std::vector<GachaEventData>>> HomeModel::RequestGachaGet() {
    const auto answer = co_await send<ApiName::GachaGet>();
    if (!answer) co_return std::nullopt;
    std::vector<GachaEventData> events;
    for (auto& drawn : answer->events)
        if (auto* row = DataManager::GetGachaEventsMaster(drawn.id)) events.push_back(gachaEvent(*row, drawn));
    // Highest priority first, with events of equal priority in the order of the answer.
    std::ranges::stable_sort(events, std::ranges::greater{}, &GachaEventData::Priority);
    co_return events;
}

// Gives one entry for each id, so positions match the deck: 12, 0, 7 becomes three entries with an
// empty one in the middle. An id without a master row is treated like 0.
static std::vector<UIViewData> team(const std::vector<int>& staffIds) {
    std::vector<UIViewData> list;
    for (int id : staffIds) {
        auto* row = id == 0 ? nullptr : DataManager::GetStaffsMaster(id);
        if (!row) {
            list.push_back(UIViewData::EmptyData());
            continue;
        }
        const StaffData& staff = player().StaffRoom.GetStaff(id);
        list.push_back({.Asset = row->asset_id,
                        .Name = Word::StaffName(id),
                        .Rate = staff.HealthRate(),
                        .Rarity = staff.Rarity});
    }
    return list;
}

// Renews the changeable parts in place and returns the model's own object. A caller that needs a
// fixed state across further calls has to copy it, as LoadAsync does.
const HomeViewData& HomeModel::GetViewData() {
    auto& user = player();
    auto& view = _homeViewData;
    view.RewardedMovieViewData =
        user.GetRewardedMovieViewData(RewardedMovieType::HomeReward, DateUtil::ServerUnixTime());
    // The daily limit overrides what was computed just above, so it has to come second. With a
    // limit of 3, the third reward already hides the button.
    if (user.RewardedMovie.DailyHomeMovieRewardedCount >= DataManager::General().max_movie_home_count_per_day) {
        view.RewardedMovieViewData.Available = false;
        view.RewardedMovieViewData.HideButton = true;
    }
    view.MenuList = user.FoodInventory.ShelvesToViewData();
    view.CookStaffList = team(user.StaffRoom.GetDeck().CookStaffs);
    view.SellerStaffList = team(user.StaffRoom.GetDeck().SellerStaffs);
    view.FranchiseUnlocked = user.LargeArea.IsFranchiseFunctionUnlocked;
    // The mark is set from the unlocking of the franchise until its tutorial is finished.
    view.FranchiseMark = view.FranchiseUnlocked && !user.Restaurant.IsFinishedTutorial(InGameTutorialType::Franchise);
    return view;
}

void HomeModel::UpdateHomeParameter() { player().UpdateStamina(); }

int HomeModel::AssistantStaffId() const { return player().Restaurant.AssistantStaffId; }
std::string HomeModel::AssistantCostumeAsset() const { return player().Restaurant.AssistantStaffCostumeAsset; }
std::string HomeModel::AssistantDefaultStanding() const { return player().Restaurant.AssistantStaffDefaultStanding; }
// Bonds are kept by character, so the staff id is translated first. OnStackPopped compares this
// value to notice that the bond has changed.
int HomeModel::AssistantStaffLikeValue() const {
    return player().Likeabilities.GetStatus(DataHelper::GetCharacterIdByStaffId(AssistantStaffId())).LikeValue;
}
double HomeModel::AutoShowSerifSecond() const { return DataManager::GeneralClient().home_auto_show_serif_second; }
bool HomeModel::GetShowMenuBoard() const { return player().User.Restaurant.ShowHomeMenu; }
void HomeModel::SaveShowMenuBoard(bool show) { player().User.Restaurant.ShowHomeMenu = show; }
void HomeModel::SavePlayedSerif(int serifId) { player().LikeabilitySave.SavePlayedSerif(serifId); }
