#pragma once
#include "player/restaurant/restaurant_status.h"
#include "reward_view_data.h"
#include "staff_view_data.h"

// What the screens of explorations, of the world map and of the break room show.

struct ExploringStaffStatus { // an explorer, as the server last told of him
    int StaffId = 0;
    int Hp = 0, MaxHp = 0;
    int Mind = 0, Technique = 0, Power = 0;
    bool SkillIsActive = false;
};

struct ExploreRewardData { // what a place may bring; what nobody has brought yet is veiled
    std::vector<ItemViewData> Rewards;
    std::vector<int> DiscoveredItems; // item ids
    void AddReward(const ItemViewData& reward, bool discovered);
    bool IsDiscovered(int itemMasterId) const;
    static ExploreRewardData Of(int explorablePointId); // as far as the player has come
};

struct ExploreCellData { // one place to explore, with its team
    static constexpr int TeamSize = 4;
    int ExploreId = 0;
    std::string ExploreName;
    int RequiredMind = 0, RequiredTechnique = 0, RequiredPhysical = 0;
    int RequiredDays = 0, RequiredHp = 0;
    int RemainingDays = 0;                                       // of the running exploration
    std::vector<int> ExploreStaffs = std::vector<int>(TeamSize); // 0: an empty place
    std::vector<StaffCell> ExploreStaffDataList;                 // for the faces
    bool RestartOnFinished = false;
    bool _movieStock = false; // a film would bring them home sooner
    bool AllowBypassMovie = false;
    std::vector<ExploringStaffStatus> ExploringStaffs;
    int PointStartedAt = 0, PointFinishedAt = 0; // Unix seconds; 0: no bound
    ::FilterType FilterType = ::FilterType::NormalExplorablePoint;
    std::string PointRemainingDays; // of a place that closes
    bool IsFaceIconVisible = false;
    ExploreRewardData RewardData;

    bool IsDeparted() const { return RemainingDays > 0; }
    bool IsPreparing() const;
    bool EnableEdit() const { return !IsDeparted() && !IsPreparing(); }
    bool EnableSkipByMovie() const { return _movieStock && RemainingDays > 1; }
    bool IsOpen(int64_t now) const;
    bool IsEnoughMind(int value) const { return value >= RequiredMind; }
    bool IsEnoughTechnique(int value) const { return value >= RequiredTechnique; }
    bool IsEnoughPhysical(int value) const { return value >= RequiredPhysical; }
    bool IsEnoughStatus(int mind, int technique, int power) const {
        return IsEnoughMind(mind) && IsEnoughTechnique(technique) && IsEnoughPhysical(power);
    }

    void SetOpenDate(int startedAt, int finishedAt, int64_t now);
    void SetMovieStock(bool movieStock, bool allowBypass);
    void SetExploringStaffs(std::vector<ExploringStaffStatus> staffs) { ExploringStaffs = std::move(staffs); }
    void UpdateStaffs(const std::vector<std::optional<int>>& staffs, bool restartOnFinish);
    void UpdateStaffFaceIcon(std::vector<StaffCell> staffs, bool visible);
    void ResetRemainingDays() { RemainingDays = 0; }
};

struct ExploreDeckViewData {
    std::shared_ptr<ExploreCellData> ExplorablePointData;
    std::vector<ExploreStaffCellData> Staffs;
    int MindSum = 0, TechniqueSum = 0, PowerSum = 0;
    bool IsMindSkillBoosted = false, IsTechniqueSkillBoosted = false, IsPowerSkillBoosted = false;
    bool RestartOnFinished = false;
    ExploreRewardData RewardData;
};

struct MapPosition { // fractions of the map's width and height, from its lower left corner
    float X = 0, Y = 0;
};

enum class AreaExploreStatus { UnAvailable, Locked, UnLocked, InProgress, Preparing };

struct SmallAreaProgressViewData { // one country, as a way to go
    int AreaId = 0;
    std::string AreaName;
    int RequiredDays = 0;
    AbilityType RequiredAbilityType = AbilityType::Mind;
    int RequiredAbility = 0;
    ItemViewData RequiredItem, RewardItem;
    StaffCell StaffCellData = std::make_shared<::StaffCellData>(); // an empty record: nobody
    AreaExploreStatus AreaStatus = AreaExploreStatus::UnAvailable;
    int RemainingDays = 0;
    bool HasEnoughItem = false;
    MapPosition Position;
};

struct LargeAreaViewData {
    int LargeAreaId = 0;
    std::string LargeAreaName, LargeAreaImage;
    std::vector<int> UnlockedAreaIds;
    int SelectedSmallAreaId = 0;
    std::vector<SmallAreaProgressViewData> ProgressList;
    std::vector<int> LargeAreaIds;
    InGameTutorialData TutorialData;
    const SmallAreaProgressViewData* GetSmallArea(int areaId) const;
};

struct FranchiseViewData {
    int FranchiseRestaurantId = 0;
    std::string FranchiseRestaurantName;
    MapPosition Position;
    int UnlockCost = 0;
    FranchiseRewardData RewardData;
    FranchiseStatusType Status = FranchiseStatusType::Locked;
    StaffCell StaffData = std::make_shared<StaffCellData>(); // an empty record: nobody
    int ExteriorItemId = 0;
    std::string ExteriorName;
};

struct SmallAreaViewData {
    int AreaId = 0, ParentLargeAreaId = 0;
    std::string AreaName, AreaImage;
    std::vector<FranchiseViewData> FranchiseRestaurants;
    int UnlockedSmallAreaCount = 0;
    bool IsLargeAreaUnlocked = false;
    InGameTutorialData TutorialData;
    const FranchiseViewData* GetFranchise(int franchiseId) const;
};

struct BreakRoomStaffData {                                  // one bed
    int StaffId = 0;                                         // 0: free
    StaffCell StaffData = std::make_shared<StaffCellData>(); // an empty record: nobody
    int RemainingDays = 0;
    int RecoverCost = 0; // pearls
    bool IsBoosting = false;
    bool IsEmpty() const { return StaffId == 0; }
};
