#pragma once
#include "base/task.h"
#include "data/enums.h"
#include "player/staff/staff_list_conditions.h"
#include <functional>

// Lets the player choose somebody; `chosen` hears the id. Without a job all jobs can be chosen.
void pickStaff(SortSaveType save, std::optional<StaffJobType> job, const StaffListConditions& rules, Owner& mine,
               std::function<void(int staffId)> chosen);
