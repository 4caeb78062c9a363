#pragma once
#include "team.h"

struct SalesStaffStatus { // what a tick changed for one staff member
    int StaffId;
    StaffJobType JobType;
    bool Attacked = false;      // made an action on an order
    bool IsUpdateOrder = false; // took or gave up an order
    bool IsUpdateHealth = false;
    bool IsAssigning = false;     // is at work on one
    bool IsUpdateCounter = false; // the customer at their counter went
    bool IsModified() const { return Attacked || IsUpdateOrder || IsUpdateHealth || IsUpdateCounter; }
};

// What one tick changed. There is one of them; the next tick fills it anew.
struct SalesUpdateProperty {
    std::vector<const Customer*> StartServeCustomer, EndServeCustomer;
    std::vector<SalesStaffStatus> StaffStatusList;       // sellers, then cooks
    std::vector<const CustomerOrder*> UpdatedOrder;      // one entry for each action
    std::vector<int> ServedCustomers, ReturnedCustomers; // by id: from a counter; angry from there
    std::vector<int> LeftCustomers;                      // from the queue
    // By counter: the customer is on the way, arrived, went.
    std::vector<int> WaitingCustomerCounterList, StartServeCounterList, EndServeCounterList;
    bool NewOrder = false, NewVisitor = false, ShowLastOrder = false;

    void AddStaffTeam(const Team& team);
    void Clear();
    SalesStaffStatus& Staff(int staffId); // somebody of this day
    bool IsNeedUpdateCustomer() const {
        return NewOrder || NewVisitor || !ServedCustomers.empty() || !ReturnedCustomers.empty() ||
               !LeftCustomers.empty();
    }
};
