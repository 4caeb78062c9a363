#pragma once
#include "data/sort_setting.h"
#include "staff_room.h"

namespace SortStaff { // the order and the filters of every staff list
std::vector<StaffCell> SortStaffs(const std::vector<StaffCell>& source, const SortSetting& setting);
FilterType NameToJobFilter(const std::string& jobName); // by the names of the job tabs
std::string JobFilterToName(FilterType jobFilter);
} // namespace SortStaff
