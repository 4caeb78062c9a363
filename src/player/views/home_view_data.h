/*
 * Groups the values behind the home screen: staff and shelf summaries, the restaurant's day, the
 * market, and banners for challenges and draws. HomeViewData holds the lists, and each draw event
 * in it carries its own prices, displayed staff and group count. The small predicates answer from
 * those stored numbers, so whoever fills the records decides what they say.
 */
#pragma once
#include "item_view_data.h"
#include "player/goals/challenge_event_status.h"
#include <vector>

// What the home shows, and the draws and events that it leads to.

enum class GachaGuaranteeType { None, GuaranteeRare, GuaranteeSRare }; // of the last draw in ten
enum class GachaBannerType { Normal, PickUp, Reprint, PaidOnly, Limited };

struct GachaPickUpStaffInfo {
    std::string StaffName, StaffAsset, StaffStandingAsset;
    StaffJobType JobType = StaffJobType::Cook;
    int CountryType = 0, Rarity = 0;
    std::string SkillName, SkillDescription;
    // Rarity marks whether the record is filled: one left at its defaults has 0 and is empty,
    // whatever its texts hold.
    bool IsEmpty() const { return Rarity <= 0; }
};

struct GachaDisplayedStaffData {
    std::string DisplayFaceAsset;
    ::GachaPickUpStaffInfo GachaPickUpStaffInfo;
};

struct GachaGroupCount { // draws that cost paid pearls are limited, and events of one group share what was drawn
    int GroupId = 0;
    int SingleDrawnCount = 0, ConsecutiveDrawnCount = 0;
    int SingleLimit = 0, ConsecutiveLimit = 0;
    // A limit of 3 with 1 drawn leaves 2. Nothing clamps the difference; below zero,
    // HasRemainingCount treats it like zero.
    int SingleRemainingCount() const { return SingleLimit - SingleDrawnCount; }
    int ConsecutiveRemainingCount() const { return ConsecutiveLimit - ConsecutiveDrawnCount; }
    // One kind of draw left is enough, so a button for a particular kind needs that kind's own
    // count.
    bool HasRemainingCount() const { return SingleRemainingCount() > 0 || ConsecutiveRemainingCount() > 0; }
};

struct GachaEventData {
    int EventId = 0;
    std::string EventName, BannerAsset;
    int SingleCost = 0, ConsecutiveCost = 0, PaidSingleCost = 0, PaidConsecutiveCost = 0;
    int StartedAt = 0, FinishedAt = 0;
    int Priority = 0;
    std::string BackGroundAsset;
    std::vector<GachaDisplayedStaffData> DisplayedStaffs;
    int PickupStaffId = 0, PickupStaffSpiritItemId = 0, SingleBonusCount = 0, ConsecutiveBonusCount = 0;
    ::GachaGroupCount GroupCount;
    ::GachaGuaranteeType GachaGuaranteeType = ::GachaGuaranteeType::None;
    GachaBannerType BannerType = GachaBannerType::Normal;
    bool IsShowInHome = false;
    bool IsHideSingle = false, IsHideConsecutive = false; // the first draw of all has one button, in the middle
    bool IsCenterSingle = false, IsCenterConsecutive = false;
    bool HasFreeSingle = false, HasFreeConsecutive = false;
    bool IsPickUp() const { return PickupStaffId > 0; }
    // A paid price for either kind of draw makes the whole event a paid one.
    bool IsPaidGacha() const { return PaidSingleCost > 0 || PaidConsecutiveCost > 0; }
    // The group's limits matter for paid events alone. Without the first test, an event whose
    // GroupCount is still at its default zeros would seem used up.
    bool HasRemainingCount() const { return !IsPaidGacha() || GroupCount.HasRemainingCount(); }
    bool HasBonus() const { return SingleBonusCount > 0 || ConsecutiveBonusCount > 0; }
};

struct ChallengeEventBannerData {
    ::ChallengeEventData ChallengeEventData;
};

struct HomeViewData {
    std::vector<UIViewData> MenuList, CookStaffList, SellerStaffList;
    float ReputationRate = 0; // towards the next level
    int RestaurantLevel = 0;
    ::RewardedMovieViewData RewardedMovieViewData;
    GameDay Today;
    ::WeatherType WeatherType = ::WeatherType::Sunny;
    FoodCategory Trend = FoodCategory::Japanese;
    BazaarViewData Bazaar;
    std::vector<ChallengeEventBannerData> ChallengeEventBannerDataList;
    std::vector<GachaEventData> GachaEvents;
    bool FranchiseUnlocked = false, FranchiseMark = false;
};
