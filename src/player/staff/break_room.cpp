/*
 * Fills the five beds from the reported statuses, place by place, and lists or clears whoever lies
 * in them.
 */
#include "break_room.h"
#include "api/schema/definition.h"
#include "base/find.h"

// A maximum of 1 makes the rate of an empty bed 0 of 1, not 0 of 0.
static constexpr RestingStaff EmptyBed{.MaxHealth = 1};

void BreakRoom::SetRestingStaffs(const List<Definition::BreakroomStatus>& statuses) {
    for (size_t i = 0; i < _beds.size(); ++i) {
        // Emptied first, so a place with no status or no id loses its former sleeper.
        _beds[i] = EmptyBed;
        if (i >= statuses.size() || !statuses[i].id) continue;
        auto& status = statuses[i];
        _beds[i] = {*status.id, status.hp, status.max_hp, status.finished_day};
    }
}

std::vector<int> BreakRoom::GetRestingStaffList() const {
    std::vector<int> staffs;
    for (auto& bed : _beds)
        if (bed.StaffId > 0) staffs.push_back(bed.StaffId);
    return staffs;
}

void BreakRoom::RemoveStaff(int staffId) {
    if (auto* bed = findBy(_beds, &RestingStaff::StaffId, staffId)) *bed = EmptyBed;
}
