/*
 * Keeps what the server tells of small areas and franchise restaurants, and answers lookups from
 * it. A load fills a list of entries and sets its flag, so that later requests are answered
 * without the server until ResetStatus or a forced update. Single entries can be replaced in
 * between. The staff lists are derived from the entries after these changes, but can also be set
 * from the shifts of the staff, which leaves the entries alone.
 */
#include "large_area_status.h"
#include "api/schema/exploration.h"
#include "base/find.h"
#include "player/send.h"
#include "player/user_manager.h"

static SmallAreaProgress progressOf(const Definition::AreaStatus& status) {
    return {status.id, status.explorer ? status.explorer->id.value_or(0) : 0, status.finished_day, status.started};
}

// IsUnlocked is true for whatever the server lists, so false in a looked-up copy means that the
// restaurant has no entry.
static FranchiseData franchiseOf(const Definition::FranchiseStatus& status) {
    return {status.id, true, status.staff_id.value_or(0), status.exterior_item_id.value_or(0)};
}

template <class List> static std::vector<int> staffsOf(const List& posts) {
    std::vector<int> staffs;
    for (auto& post : posts)
        if (post.StaffId > 0) staffs.push_back(post.StaffId);
    return staffs;
}

bool LargeAreaStatus::IsAreaUnlocked(int areaId) const { return contains(_unlockedAreaIds, areaId); }

// Gives a copy; an area without an entry gives one with AreaId 0 and nobody in it.
SmallAreaProgress LargeAreaStatus::GetSmallAreaProgress(int areaId) const {
    auto* progress = findBy(_progressList, &SmallAreaProgress::AreaId, areaId);
    return progress ? *progress : SmallAreaProgress{};
}

FranchiseData LargeAreaStatus::GetFranchiseData(int restaurantId) const {
    auto* franchise = findBy(_franchiseDataList, &FranchiseData::RestaurantId, restaurantId);
    return franchise ? *franchise : FranchiseData{};
}

Task<bool> LargeAreaStatus::loadStatus() {
    auto answer = co_await send<ApiName::AreaGet>();
    // Nothing has been touched yet: after a failed request the old entries and the flag stay as
    // they were.
    if (!answer) co_return false;
    _unlockedAreaIds = answer->unlocked_area_ids;
    _progressList.clear();
    for (auto& status : answer->statuses) _progressList.push_back(progressOf(status));
    UpdateAreaExploreStaffs();
    _statusUpdated = true;
    co_return true;
}

Task<bool> LargeAreaStatus::loadFranchise() {
    auto answer = co_await send<ApiName::FranchiseGet>();
    if (!answer) co_return false;
    _franchiseDataList.clear();
    for (auto& status : answer->statuses) _franchiseDataList.push_back(franchiseOf(status));
    UpdateFranchiseStaffs();
    _franchiseUpdated = true;
    co_return true;
}

Call<bool> LargeAreaStatus::RequestLoadStatus(bool forceUpdate) {
    return _statusUpdated && !forceUpdate ? ready(true) : onPlayer(loadStatus());
}
Call<bool> LargeAreaStatus::RequestLoadFranchise(bool forceUpdate) {
    return _franchiseUpdated && !forceUpdate ? ready(true) : onPlayer(loadFranchise());
}

// The old entries stay readable until the next load replaces them.
void LargeAreaStatus::ResetStatus() { _statusUpdated = _franchiseUpdated = false; }

// Erased before it is added, so that an area has one entry at most. The new one goes to the end,
// which can change the order of the staff list, too.
void LargeAreaStatus::UpdateAreaStatus(const Definition::AreaStatus& status) {
    std::erase_if(_progressList, [&](auto& progress) { return progress.AreaId == status.id; });
    _progressList.push_back(progressOf(status));
    UpdateAreaExploreStaffs();
}

void LargeAreaStatus::UpdateFranchiseData(const Definition::FranchiseStatus& status) {
    std::erase_if(_franchiseDataList, [&](auto& franchise) { return franchise.RestaurantId == status.id; });
    _franchiseDataList.push_back(franchiseOf(status));
    UpdateFranchiseStaffs();
}

// Goes by shifts, not by entries. The next update of an entry builds its staff list anew from the
// entries and drops what was set here.
void LargeAreaStatus::UpdateAreaStaffStatus(const std::vector<Definition::StaffStatus>& staffs) {
    _franchiseStaffs.clear();
    _areaExploreStaffs.clear();
    for (auto& staff : staffs) {
        if (staff.id.value_or(0) == 0) continue;
        if (StaffShiftType(staff.shift) == StaffShiftType::AreaExplore) _areaExploreStaffs.push_back(*staff.id);
        if (StaffShiftType(staff.shift) == StaffShiftType::Franchise) _franchiseStaffs.push_back(*staff.id);
    }
}

// Cleared in both places, or the next UpdateFranchiseStaffs would bring the staff member back from
// the entry.
void LargeAreaStatus::ResetFranchiseStaff(int staffId) {
    std::erase(_franchiseStaffs, staffId);
    if (auto* franchise = findBy(_franchiseDataList, &FranchiseData::StaffId, staffId)) franchise->ResetStaff();
}

void LargeAreaStatus::SetFunctionUnlocked(bool areaFunctionUnlocked, bool franchiseFunctionUnlocked) {
    IsAreaFunctionUnlocked = areaFunctionUnlocked;
    IsFranchiseFunctionUnlocked = franchiseFunctionUnlocked;
}

void LargeAreaStatus::UpdateAreaExploreStaffs() { _areaExploreStaffs = staffsOf(_progressList); }
void LargeAreaStatus::UpdateFranchiseStaffs() { _franchiseStaffs = staffsOf(_franchiseDataList); }
