/*
 * Holds the state of the world map on the player's side: entries for areas and restaurants, the
 * staff at work there, and flags that tell whether the server has answered already. Readers get
 * copies or const references, while loads and the Update methods change the entries. The ids of
 * unlocked areas come with the area load or from SetUnlockedAreaIds.
 */
#pragma once
#include "base/task.h"
#include <vector>

namespace Definition {
struct AreaStatus;
struct FranchiseStatus;
struct StaffStatus;
} // namespace Definition

struct SmallAreaProgress {
    int AreaId = 0;
    int StaffId = 0; // 0: nobody
    int FinishedDay = 0;
    bool IsStarted = false; // false: only prepared
};

struct FranchiseData {
    int RestaurantId = 0;
    bool IsUnlocked = false;
    int StaffId = 0;        // 0: nobody
    int ExteriorItemId = 0; // 0: none
    void ResetStaff() { StaffId = 0; }
};

class LargeAreaStatus { // the world map: small areas and franchise restaurants
public:
    bool IsAreaFunctionUnlocked = false;
    bool IsFranchiseFunctionUnlocked = false;

    // These three refer into this object: a later load or update changes what they show, so
    // whoever needs the old list has to copy it.
    const std::vector<int>& UnlockedAreaIds() const { return _unlockedAreaIds; }
    const std::vector<int>& AreaExploreStaffs() const { return _areaExploreStaffs; }
    const std::vector<int>& FranchiseStaffs() const { return _franchiseStaffs; }
    bool IsAreaUnlocked(int areaId) const;
    SmallAreaProgress GetSmallAreaProgress(int areaId) const;
    FranchiseData GetFranchiseData(int restaurantId) const;

    // Asked of the server once after each home load.
    Call<bool> RequestLoadStatus(bool forceUpdate);
    Call<bool> RequestLoadFranchise(bool forceUpdate);
    void ResetStatus();

    void UpdateAreaStatus(const Definition::AreaStatus& status);
    void UpdateFranchiseData(const Definition::FranchiseStatus& status);
    void UpdateAreaStaffStatus(const std::vector<Definition::StaffStatus>& staffs);
    void ResetFranchiseStaff(int staffId);
    void SetFunctionUnlocked(bool areaFunctionUnlocked, bool franchiseFunctionUnlocked);
    void SetUnlockedAreaIds(std::vector<int> areaIds) { _unlockedAreaIds = std::move(areaIds); }
    void UpdateAreaExploreStaffs();
    void UpdateFranchiseStaffs();

private:
    std::vector<SmallAreaProgress> _progressList;
    std::vector<FranchiseData> _franchiseDataList;
    std::vector<int> _unlockedAreaIds;
    // One flag for each kind of load, set at its successful end and dropped by ResetStatus.
    bool _statusUpdated = false, _franchiseUpdated = false;
    // Derived from the StaffId of the entries, except after UpdateAreaStaffStatus, which fills
    // them from shifts.
    std::vector<int> _areaExploreStaffs, _franchiseStaffs;

    Task<bool> loadStatus();
    Task<bool> loadFranchise();
};
