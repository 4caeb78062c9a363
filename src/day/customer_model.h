#pragma once
#include "order_model.h"
#include "player/restaurant/transition_sales.h"
#include <deque>
#include <optional>
#include <span>

// The customers of a sales day: who comes, who waits, who is called to which counter, who has had enough.
class CustomerModel {
public:
    explicit CustomerModel(RestaurantEngine& engine) : _engine(engine) {}
    void Init(const TransitionSales& input, int counterCount, int queueSize);

    // In every tick, before anybody comes or goes.
    void UpdateCustomerPool(const AvailableSkillList& skills); // only when a skill has changed
    void SetWindowWeight(int index, int popularity) { _counters[size_t(index)].Popularity = popularity; }
    void UpdateAttraction(int staffPopularity, int goodsPopularity, int gameSpeed, float skillModifier);
    void UpdateCustomerWaitLimit(int staffHospitality) { _extraWaitLimit = 3 * staffHospitality; }

    void CheckLeave(int elapsedTick, const AvailableSkillList& skills, std::vector<int>& leftCustomers);
    bool CheckOrder(int currentTick, std::vector<SalesShelf>& shelves, const AvailableSkillList& skills);
    bool CheckVisitor(int currentTick, std::vector<SalesShelf>& shelves);
    void AddVisitor(const SalesSpecialEvent& event);
    void AddOrder(const SalesSpecialEvent& event, std::vector<SalesShelf>& shelves);
    void CloseCustomerInSalesWindow(const std::vector<int>& customerIds); // they have been served and go
    void RemoveWaitingCustomers(std::vector<int>& leftCustomers);         // the whole queue

    std::span<Customer* const> Customers() const; // of the queue, those that stand in line on the stage
    int WaitingCustomerCount() const { return int(_queue.size()); }
    int WaitInQueueCount() const { return WaitingCustomerCount() - _queueSize; } // those behind them
    // Those at the counters and on the way to them, by counter.
    const std::vector<Customer*>& CustomerWaitingOrder() const { return _atCounters; }
    int GetMaxMultipleOrderCount() const; // the most dishes in one order at the counters
    int MoveTicksToCounter() const { return _moveTicks; }
    int WaitLimitTime() const { return _waitLimit + _extraWaitLimit; }

    int TotalCustomerCount = 0, TotalReturnCount = 0, TotalSuccessCount = 0; // came, lost patience, were served

    // What the last attraction came from.
    int StaffAbility = 0, GoodsValue = 0;
    float StorePopularity = 0, StaffAttraction = 0, GoodsPopularity = 0, SkillModifier = 0;
    int IntervalTick = 20; // between two tests whether somebody comes
    float VisitProbability = 0.5f;

private:
    Customer& arrive(const CustomerPoolsMaster& kind, int tick, bool secondPattern);
    void call(Customer& customer, SalesCounter& counter, int tick, std::vector<CustomerOrder> orders);
    void listCounters();
    const OfferedShelves& offered(std::vector<SalesShelf>& shelves);

    RestaurantEngine& _engine;
    std::deque<Customer> _everybody; // of the day; stage and records point at them
    std::vector<Customer*> _queue, _atCounters;
    std::vector<SalesCounter> _counters;
    OfferedShelves _offered;
    std::vector<LootBox::Data> _kinds; // of customers, by weight
    std::optional<OrderModel> _orderModel;
    int _queueSize = 0;
    int _waitLimit = 0, _extraWaitLimit = 0, _waitSpeed = 0;
    float _sellerAttraction = 0, _foodAttraction = 0;
    int _visitInterval = 0; // game minutes
    int _moveTicks = 0;
    int _customerPoolId = 0;
    int _lastVisitCheck = 0;
};
