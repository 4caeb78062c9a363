#pragma once
#include "data/enums.h"
#include "player/restaurant/game_day.h"
#include <algorithm>
#include <string>

// Plain records that models hand to views.

constexpr int PaidPearlItemId = 22; // pearls that were paid for; the other pearls' item stands for both kinds

struct ItemViewData { // an item and how many
    int ItemMasterId = 0;
    int Id = 0; // of the food, the piece of equipment, … that the item stands for
    int ItemTypeInt = 0;
    int ItemCount = 0;
    std::string AssetId;
    int ItemArg1 = 0, ItemArg2 = 0; // of equipment: its skill and what it was born with
    ::ItemType ItemType() const { return ::ItemType(ItemTypeInt); }
    bool IsPaidPearl() const { return ItemType() == ::ItemType::Gem && ItemMasterId == PaidPearlItemId; }
    bool IsEquipment() const { return ItemType() == ::ItemType::Equipment; }
};

struct ServerRewardData {
    int RewardTypeInt = 0;
    int RewardId = 0;
    int RewardCount = 0;
    int RewardArg1 = 0, RewardArg2 = 0;
    ::ItemViewData ItemViewData;
    std::string AssetId; // of a staff member
    ChallengeRewardType RewardType() const { return ChallengeRewardType(RewardTypeInt); }
};

struct CurrencyDetail { // a price in pearls: the free ones go first
    int Free, Paid, FreeCost, PaidCost;
    CurrencyDetail(int free, int paid, int requiredCost)
        : Free(free), Paid(paid), FreeCost(std::min(free, requiredCost)), PaidCost(requiredCost - FreeCost) {}
    int Total() const { return Free + Paid; }
    int Cost() const { return FreeCost + PaidCost; }
    int TotalAfterUse() const { return Total() - Cost(); }
    int FreeAfterUse() const { return Free - FreeCost; }
    int PaidAfterUse() const { return Paid - PaidCost; }
    bool IsShortage() const { return Paid < PaidCost; }
    bool IsPaidConsumed() const { return PaidCost > 0; }
};

struct UIViewData { // a dish on the shelf or a member of a team, as the home sums them up
    bool IsEmpty = false;
    std::string Asset, Name;
    int Count = 0;
    float Rate = 0;
    int Rarity = 0;
    static UIViewData EmptyData() { return {.IsEmpty = true}; }
};

struct WeatherViewData {
    ::WeatherType WeatherType{};
    FoodCategory Trend{};
    ::GameDay GameDay;
};

struct RewardedMovieViewData {
    bool Available = false;   // a film can be watched now
    bool AllowBypass = false; // the reward comes without one
    bool HideButton = false;
    int CoolDownFinishedAt = 0;
};

struct GachaResultStaffData {
    int StaffId = 0;
    std::string StaffAssetId, StaffName;
    int CountryType = 0;
    StaffJobType JobType{};
    int Rarity = 0;
    std::string JoinSerif;
    ItemViewData Spirit;
    bool IsFirstJoined = false;
    std::string ScenarioAsset; // the story of the joining
    int ScenarioId = 0;
};

struct BazaarViewData { // the event market of a calendar day
    int CalendarEventId = 0;
    int DaysUntilOpen = 0;
    std::string BazaarName, BazaarAsset;
    int StartedAt = 0, FinishedAt = 0;
    bool IsLimited() const { return FinishedAt > 0; }
    bool IsAvailable() const { return CalendarEventId > 0 && DaysUntilOpen == 0; }
    bool IsOpen(int64_t now) const {
        return (StartedAt == 0 && FinishedAt == 0) || (StartedAt <= now && now < FinishedAt);
    }
};
