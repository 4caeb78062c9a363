/*
 * Holds who rests in which of five beds; the beds change only through SetRestingStaffs and
 * RemoveStaff, and an id of 0 marks a free one, which GetRestingStaffList leaves out.
 */
#pragma once
#include "base/numbers.h"
#include "base/record.h"
#include <array>
#include <vector>

namespace Definition {
struct BreakroomStatus;
}

struct RestingStaff { // one bed
    int StaffId = 0;  // 0: empty
    int Health = 0, MaxHealth = 0;
    int FinishedDay = 0;
    float HealthRate() const { return fraction(Health, MaxHealth); }
};

class BreakRoom {
public:
    int Capacity = 0;

    void SetRestingStaffs(const List<Definition::BreakroomStatus>& statuses);
    std::vector<int> GetRestingStaffList() const;
    void RemoveStaff(int staffId);

private:
    std::array<RestingStaff, 5> _beds;
};
