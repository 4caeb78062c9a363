/*
 * Pushes the staff list on the main stack, sets its save type and filter, and ties the
 * subscription to the caller's `mine`, so `chosen` may use what that owner keeps alive.
 */
#include "pick_staff.h"
#include "screens/staff/staff_select.h"
#include "ui/shell/canvas.h"

void pickStaff(SortSaveType save, std::optional<StaffJobType> job, const StaffListConditions& rules, Owner& mine,
               std::function<void(int staffId)> chosen) {
    auto* list = GlobalCanvas::MainStack()->Push<StaffSelectViewController>(Prefab::StaffSelectViewController);
    list->InitSaveType(save);
    job ? list->SetMode(*job, rules) : list->SetModeWithoutJobFilter(rules);
    list->OnSelectStaff().subscribe(mine, std::move(chosen));
}
