/*
 * Moves customers from arrival through the queue to a counter and out again. CheckVisitor or the
 * scripted AddVisitor puts them into the queue, CheckOrder or AddOrder calls the first one to a
 * counter with its orders, CheckLeave removes those out of patience, and
 * CloseCustomerInSalesWindow frees the counters. Queue and counters hold pointers into one store
 * that keeps everybody for the whole day. Init has to come first, since it makes the counters and
 * the order model.
 */
#include "customer_model.h"
#include "base/find.h"
#include "player/restaurant/game_tick.h"

void CustomerModel::Init(const TransitionSales& input, int counterCount, int queueSize) {
    _queueSize = queueSize;
    _waitLimit = input.CustomerTimeLimit;
    _waitSpeed = input.CustomerWaitSpeed;
    if (input.WeatherType == WeatherType::Rainy) VisitProbability = 0.3f;
    StorePopularity = input.RestaurantPopularity;
    _sellerAttraction = float(input.SellerAttractionRate) * DataManager::RateToFloat;
    _foodAttraction = float(input.FoodAttractionRate) * DataManager::RateToFloat;
    _visitInterval = input.VisitIntervalMinute;
    _moveTicks = input.CounterMoveTick;
    _customerPoolId = input.CustomerPoolId;
    // Index equals the place in the vector; CheckOrder relies on that when it turns a drawn index
    // back into a counter. Init appends, so it is meant for one call per model.
    for (int i = 0; i < counterCount; ++i) _counters.push_back({.Index = i});
    _atCounters.reserve(_counters.size());

    // Stands in for a missing row, so that the day can still run after the warning.
    static const ShopOrderParametersMaster none;
    auto* parameters = _engine.Master->ShopOrderParameters.ByID(input.OrderParameterId);
    if (!parameters) logWarning("no order parameters ", input.OrderParameterId);
    _orderModel.emplace(_engine, parameters ? *parameters : none, input.RestaurantLevel);
}

// Rebuilds the weights from the table each time, so boosts of an earlier call don't add up.
void CustomerModel::UpdateCustomerPool(const AvailableSkillList& skills) {
    const int elf = skills.GetCustomerAttractBoost(CustomerType::Elf),
              ogre = skills.GetCustomerAttractBoost(CustomerType::Ogre);
    const auto isHuman = [](auto& row) {
        return CustomerType(row.customer_type) != CustomerType::Elf &&
               CustomerType(row.customer_type) != CustomerType::Ogre;
    };
    int humans = 0;
    for (auto& row : _engine.Master->CustomerPools)
        if (row.pool_id == _customerPoolId && isHuman(row)) humans += row.chance_weight;

    _kinds.clear();
    for (auto& row : _engine.Master->CustomerPools) {
        if (row.pool_id != _customerPoolId) continue;
        int weight = row.chance_weight;
        if (CustomerType(row.customer_type) == CustomerType::Elf) weight += elf;
        else if (CustomerType(row.customer_type) == CustomerType::Ogre) weight += ogre;
        else if (humans != 0) weight -= row.chance_weight / humans * (elf + ogre); // only an only kind gives way
        _kinds.push_back({row.id, weight});
    }
}

void CustomerModel::UpdateAttraction(int staffPopularity, int goodsPopularity, int gameSpeed, float skillModifier) {
    StaffAbility = staffPopularity;
    GoodsValue = goodsPopularity;
    StaffAttraction = _sellerAttraction * float(staffPopularity);
    GoodsPopularity = _foodAttraction * float(goodsPopularity);
    SkillModifier = skillModifier;
    const float most = float(_visitInterval);
    // The attractions divide the longest interval: 30 minutes with a sum of 2 become 15. A sum
    // between 0 and 1 would lengthen it, and a sum of 0 gives infinity; the comparison below then
    // takes the longest interval.
    const float minutes = most / (((StorePopularity + StaffAttraction) + GoodsPopularity) + SkillModifier);
    IntervalTick = GameTick::MinuteToTick(minutes < most ? minutes : most, gameSpeed);
}

// The result is a member that the next call overwrites, so use it before calling again. Its
// pointers lead into the caller's shelves.
const OfferedShelves& CustomerModel::offered(std::vector<SalesShelf>& shelves) {
    _offered.clear();
    for (auto& shelf : shelves)
        if (shelf.OrderableCount() > 0) _offered.push_back(&shelf);
    return _offered;
}

Customer& CustomerModel::arrive(const CustomerPoolsMaster& kind, int tick, bool secondPattern) {
    // A deque keeps its elements in place when it grows at the end, which the pointers in queue
    // and counters need. The number is taken from the size before the insertion, so the first
    // customer gets 1.
    auto& customer = _everybody.emplace_back(Customer{.CustomerId = int(_everybody.size()) + 1,
                                                      .Master = &kind,
                                                      .VisitedTick = tick,
                                                      .SecondPattern = secondPattern});
    _queue.push_back(&customer);
    ++TotalCustomerCount;
    _engine.Log(tick, ": customer ", customer.CustomerId, " comes, kind ", kind.id);
    return customer;
}

bool CustomerModel::CheckVisitor(int currentTick, std::vector<SalesShelf>& shelves) {
    if (currentTick - _lastVisitCheck < IntervalTick) return false;
    // The time restarts even if the test fails. With an interval of 20 ticks and a probability of
    // 0.5, somebody comes every 40 ticks on average, as long as there is something to order.
    _lastVisitCheck = currentTick;
    if (!_engine.Bernoulli(VisitProbability)) return false;
    auto* kind = _engine.Master->CustomerPools.ByID(
        LootBox(_kinds, LootBox::TableType::Weight, LootBox::StockType::Unlimited, _engine).DrawOne());
    const bool firstPattern = _engine.Bernoulli(0.5f);
    // Tested after the draws, so sold-out shelves don't change how many random draws this method
    // makes.
    if (!kind || offered(shelves).empty()) return false;
    arrive(*kind, currentTick, !firstPattern);
    return true;
}

void CustomerModel::call(Customer& customer, SalesCounter& counter, int tick, std::vector<CustomerOrder> orders) {
    customer.CounterIndex = counter.Index;
    customer.StartServeTick = tick + _moveTicks;
    customer.OrderList = std::move(orders);
    // Two dishes at 300 and one at 500 make 1100. The sum is fixed here, when the orders are made.
    for (auto& order : customer.OrderList) customer.Coin += order.Price * order.Count;
    counter.Customer = &customer;
    // Removes only the pointer; the customer itself lives on in the day's store.
    std::erase(_queue, &customer);
    listCounters();
    _engine.Log(tick, ": customer ", customer.CustomerId, " goes to counter ", counter.Index, " with ",
                customer.OrderList.size(), " orders for ", customer.Coin);
}

void CustomerModel::listCounters() {
    _atCounters.clear();
    for (auto& counter : _counters)
        if (counter.Customer) _atCounters.push_back(counter.Customer);
}

bool CustomerModel::CheckOrder(int currentTick, std::vector<SalesShelf>& shelves, const AvailableSkillList& skills) {
    const auto isFree = [](auto& counter) { return counter.Weight() > 0; };
    // A counter weighs 0 while it is occupied, or if its seller has no popularity; neither can be
    // drawn.
    if (_queue.empty() || std::ranges::none_of(_counters, isFree)) return false;
    std::vector<LootBox::Data> free;
    for (auto& counter : _counters)
        if (isFree(counter)) free.push_back({counter.Index, counter.Weight()});
    auto& counter = _counters[size_t(
        LootBox(std::move(free), LootBox::TableType::Weight, LootBox::StockType::Limited, _engine).DrawOne())];

    auto& foods = offered(shelves);
    if (foods.empty()) { // nothing left for anybody: the queue loses its patience
        // Adds a full limit, so the next CheckLeave sends them away unless the limit has risen by
        // then.
        for (auto* customer : _queue) customer->WaitingTimer += WaitLimitTime();
        return false;
    }
    auto& customer = *_queue.front();
    call(customer, counter, currentTick, _orderModel->CreateOrders(customer, foods, counter.Popularity, skills));
    return true;
}

void CustomerModel::CheckLeave(int elapsedTick, const AvailableSkillList& skills, std::vector<int>& leftCustomers) {
    // Two ticks at speed 10 with a reduction of 0.25 cost 15. A reduction above 1 counts as 1, so
    // that patience never grows back.
    const int loss =
        SkillUnit::Multiply(elapsedTick * _waitSpeed, std::max(0.0f, 1 - skills.GetReduceCustomerTime()));
    // Runs from the back, so erasing an entry doesn't shift those still to be visited. The ids are
    // therefore reported from back to front.
    for (size_t i = _queue.size(); i-- > 0;) {
        auto& customer = *_queue[i];
        customer.WaitingTimer += loss;
        if (customer.WaitingTimer < WaitLimitTime()) continue;
        leftCustomers.push_back(customer.CustomerId);
        _queue.erase(_queue.begin() + long(i));
        ++TotalReturnCount;
        _engine.Log("customer ", customer.CustomerId, " leaves the queue");
    }
}

// These don't count as returned for lack of patience: TotalReturnCount stays as it is.
void CustomerModel::RemoveWaitingCustomers(std::vector<int>& leftCustomers) {
    for (auto* customer : _queue) leftCustomers.push_back(customer->CustomerId);
    _queue.clear();
}

void CustomerModel::CloseCustomerInSalesWindow(const std::vector<int>& customerIds) {
    if (customerIds.empty()) return;
    for (auto& counter : _counters)
        if (counter.Customer && contains(customerIds, counter.Customer->CustomerId)) counter.Customer = nullptr;
    // Counts the ids given, not the counters freed, so the list should name each served customer
    // once.
    TotalSuccessCount += int(customerIds.size());
    listCounters();
}

// A scripted visitor skips interval, probability and the look at the shelves, and carries the tick
// of its event.
void CustomerModel::AddVisitor(const SalesSpecialEvent& event) {
    if (auto* kind = _engine.Master->CustomerPools.ByID(event.CustomerId))
        arrive(*kind, event.TargetTicks, event.CustomerPattern != 0);
    else logWarningOnce("no kind of customers ", event.CustomerId);
}

void CustomerModel::AddOrder(const SalesSpecialEvent& event, std::vector<SalesShelf>& shelves) {
    // Takes the free counter with the highest popularity instead of drawing one; among equals the
    // first. With no queue or no free counter, the event has no effect.
    const auto counter = std::ranges::max_element(_counters, {}, &SalesCounter::Weight);
    if (_queue.empty() || counter == _counters.end() || counter->Weight() <= 0) return;
    call(*_queue.front(), *counter, event.TargetTicks, _orderModel->CreateSpecialOrders(event, shelves));
}

std::span<Customer* const> CustomerModel::Customers() const {
    // A view into the queue, valid only until somebody joins or leaves it.
    return std::span(_queue).first(std::min(_queue.size(), size_t(_queueSize)));
}

int CustomerModel::GetMaxMultipleOrderCount() const {
    int most = 0;
    for (auto* customer : _atCounters)
        for (auto& order : customer->OrderList) most = std::max(most, order.Count);
    return most;
}
