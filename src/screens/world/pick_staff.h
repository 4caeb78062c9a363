#pragma once
#include "base/task.h"
#include "data/enums.h"
#include "player/staff/staff_list_conditions.h"
#include "player/staff/unlocked_slot.h"
#include <functional>

// Lets the player choose somebody; `chosen` hears the id. Without a job all jobs can be chosen.
void pickStaff(SortSaveType save, std::optional<StaffJobType> job, const StaffListConditions& rules, Owner& mine,
               std::function<void(int staffId)> chosen);

// A place that is still closed: asks before it is paid for. Nothing happens when its turn has not come.
void askToUnlock(const DataSlot& slot, const char* question, std::function<void()> pay);
