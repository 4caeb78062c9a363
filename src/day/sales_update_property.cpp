/*
 * Keeps the record of one tick's changes ready for reuse. AddStaffTeam enters the members of a
 * team, and Clear later empties the lists but keeps their memory and the staff entries. Staff
 * looks an entry up by id, so the person's team has to be entered first.
 */
#include "sales_update_property.h"

void SalesUpdateProperty::AddStaffTeam(const Team& team) {
    for (auto& staff : team.StaffList) StaffStatusList.push_back({staff.StaffId(), team.TeamJobType});
    // A quiet tick needs no memory.
    UpdatedOrder.reserve(StaffStatusList.size());
    for (auto* counters :
         {&WaitingCustomerCounterList, &StartServeCounterList, &EndServeCounterList, &ServedCustomers})
        counters->reserve(StaffStatusList.size());
    for (auto* customers : {&StartServeCustomer, &EndServeCustomer}) customers->reserve(StaffStatusList.size());
}

void SalesUpdateProperty::Clear() {
    StartServeCustomer.clear();
    EndServeCustomer.clear();
    UpdatedOrder.clear();
    for (auto* list : {&ServedCustomers, &ReturnedCustomers, &LeftCustomers, &WaitingCustomerCounterList,
                       &StartServeCounterList, &EndServeCounterList})
        list->clear();
    NewOrder = NewVisitor = ShowLastOrder = false;
    // Building the entry again from id and job puts its flags back to false.
    for (auto& staff : StaffStatusList) staff = {staff.StaffId, staff.JobType};
}

SalesStaffStatus& SalesUpdateProperty::Staff(int staffId) {
    return *std::ranges::find(StaffStatusList, staffId, &SalesStaffStatus::StaffId);
}
