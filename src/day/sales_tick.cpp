/*
 * Runs one tick of the sales day. ProcessGame clears the change record, moves the clock and either
 * closes the day or takes the steps from skills to boosters, which leave their results in the
 * model and in UpdateProperty for the display. An order is stamped by startServing, given staff by
 * assignOrders, worn down by cook and let go by releaseOrders; serveCounters then takes the money
 * and the stock. Init must come first, since it makes the health and boost models used here.
 */
#include "base/find.h"
#include "sales_model.h"

// The order of steps, lists and draws in here decides how a day ends: days that were interrupted are played again.

const SalesUpdateProperty& SalesModel::ProcessGame(float frameTime) {
    // The record is not cleared, so during a pause it still shows the changes of the last tick.
    if (GameState == SalesGameState::Pause) return UpdateProperty;
    startTick(frameTime);
    if (isOver()) {
        close();
        return UpdateProperty;
    }
    updateSkills();
    startServing();
    assignOrders();
    cook();
    releaseOrders();
    serveCounters();
    updateCustomers();
    tireStaff();
    fireEvents();
    updateBooster();
    return UpdateProperty;
}

void SalesModel::updateClock() {
    // 34200 seconds give 9 and 570 % 60 = 30, thus "09:30"; 90000 seconds are past midnight and
    // give "01:00".
    const int hour = CurrentSec() / 3600 % 24, minute = CurrentSec() / 60 % 60;
    Property.TimeString = {char('0' + hour / 10), char('0' + hour % 10), ':', char('0' + minute / 10),
                           char('0' + minute % 10)};
}

void SalesModel::startTick(float frameTime) {
    UpdateProperty.Clear();
    for (int id : _healthChangedStaffIdList) UpdateProperty.Staff(id).IsUpdateHealth = true;
    _healthChangedStaffIdList.clear();
    ++ElapsedTick;
    ElapsedRealTime += frameTime;
    updateClock();
}

bool SalesModel::isOver() const {
    if (!IsLastOrder) return false;
    // SalesEndTick closes even with customers still at the counters; before it, the counters must
    // be empty and the time added after the last leaver must be over.
    return ElapsedTick >= SalesEndTick ||
           (CustomerModel.CustomerWaitingOrder().empty() && ElapsedTick >= LastCustomerLeaveTick);
}

void SalesModel::close() {
    GameState = SalesGameState::Pause;
    RestaurantState = SalesState::Closed;
    _onFinishSale.push();
}

void SalesModel::updateSkills() {
    const bool changed = _skillPool.UpdateSkillState(
        _allStaffList, ElapsedTick, CustomerModel.GetMaxMultipleOrderCount(), CustomerModel.WaitingCustomerCount());
    auto& forAll = GetAvailableSkillListForAll();

    int popularity = 0, hospitality = 0, goods = 0;
    // The skill list is shared and overwritten by the next question, so both abilities of a seller
    // are read before the loop goes on.
    for (auto& seller : FloorTeam.StaffList) {
        auto& skills = GetStaffAvailableSkillList(seller.StaffId());
        const int own = seller.GetAbility(AbilityType::Popularity, skills, true);
        CustomerModel.SetWindowWeight(seller.Index, own);
        popularity += own;
        hospitality += seller.GetAbility(AbilityType::Hospitality, skills, true);
    }
    for (auto& shelf : Shelves)
        if (shelf.StockCount > 0) goods += shelf.FoodPopularity;
    CustomerModel.UpdateAttraction(popularity, goods, GameSpeed, forAll.GetAttractCustomerRate());
    CustomerModel.UpdateCustomerWaitLimit(hospitality);
    if (changed) CustomerModel.UpdateCustomerPool(forAll);
}

void SalesModel::startServing() {
    for (auto* customer : CustomerModel.CustomerWaitingOrder()) {
        if (customer->CustomerState != Customer::State::Waiting) continue;
        if (ElapsedTick < customer->StartServeTick) {
            UpdateProperty.WaitingCustomerCounterList.push_back(customer->CounterIndex);
            continue;
        }
        customer->CustomerState = Customer::State::Serving;
        // The counter ties the order to the seller with the same Index, and the start time lets
        // cooks prefer the order that has waited longest.
        for (auto& order : customer->OrderList) {
            order.CounterIndex = customer->CounterIndex;
            order.StartTime = ElapsedTick;
        }
        UpdateProperty.StartServeCustomer.push_back(customer);
        UpdateProperty.StartServeCounterList.push_back(customer->CounterIndex);
    }
}

// Types other than snack and drink are left to the cooks. The limits are inclusive: with 50
// required, 50 will do.
bool SalesModel::isSupportable(FoodType type, int catering) const {
    return (type == FoodType::Snack && catering >= _snackRequiredCatering) ||
           (type == FoodType::Drink && catering >= _drinkRequiredCatering);
}

// Sellers help with what stands at their own counter, cooks with what needs them most. Of equals the first.
void SalesModel::assignOrders() {
    _openOrders.clear();
    for (auto* customer : CustomerModel.CustomerWaitingOrder())
        if (customer->CustomerState == Customer::State::Serving)
            for (auto& order : customer->OrderList)
                if (!order.IsDefeated()) _openOrders.push_back(&order);

    const auto isIdle = [](const TeamStaff& staff) { return !staff.IsResting() && !staff.TargetOrder; };
    const auto assign = [&](TeamStaff& staff, CustomerOrder& order) {
        staff.AssignTarget(order);
        UpdateProperty.Staff(staff.StaffId()).IsUpdateOrder = true;
    };
    // Sellers choose before the cooks, but their order stays in the list, so a cook can join in
    // the same tick.
    for (auto& seller : FloorTeam.StaffList) {
        if (!isIdle(seller) || _openOrders.empty()) continue;
        const int catering =
            seller.GetAbility(AbilityType::Catering, GetStaffAvailableSkillList(seller.StaffId()), false);
        CustomerOrder* best = nullptr;
        for (auto* order : _openOrders)
            if (order->CounterIndex == seller.Index && isSupportable(order->SubType, catering) &&
                (!best || order->AssignCount < best->AssignCount))
                best = order;
        if (best) assign(seller, *best);
    }
    // Compared from left to right: fewest helpers, then earliest start, then lowest index. An
    // order without helpers from tick 140 beats one with a single helper from tick 100. A true
    // IsStaffSupporting counts as one more helper.
    const auto need = [](const CustomerOrder* order) {
        return std::tuple(order->AssignCount + order->IsStaffSupporting, order->StartTime, order->OrderIndex);
    };
    for (auto& cook : KitchenTeam.StaffList) {
        if (!isIdle(cook) || _openOrders.empty()) continue;
        const auto best = std::ranges::min_element(_openOrders, {}, need);
        assign(cook, **best);
        _openOrders.erase(best); // in one tick every cook takes another one
    }
}

void SalesModel::cook() {
    for (auto* staff : _allStaffList) {
        auto* order = staff->TargetOrder;
        // Staff may share an order; once one of them has finished it, those later in the list do
        // not spend their turn on it.
        if (!order || order->IsDefeated()) continue;
        auto& skills = GetStaffAvailableSkillList(staff->StaffId(), order->Category, order->SubType);
        if (!staff->Update(1, skills)) continue;
        order->AddDamage(staff->CalculateCookDamage(skills, _salesBoostModel->BoostValue()));
        UpdateProperty.Staff(staff->StaffId()).Attacked = true;
        UpdateProperty.UpdatedOrder.push_back(order);
        _salesStaffHealthModel->CheckDamageBlockStaff(staff->StaffId(), skills);
    }
}

// Runs after all staff have cooked and before customers are closed, so nobody keeps pointing to an
// order whose customer is gone. IsAssigning is renewed for everyone, changed or not.
void SalesModel::releaseOrders() {
    for (auto* staff : _allStaffList) {
        auto& status = UpdateProperty.Staff(staff->StaffId());
        if (staff->TargetOrder && staff->TargetOrder->IsDefeated()) {
            staff->ReleaseTarget();
            status.IsUpdateOrder = true;
        }
        status.IsAssigning = staff->TargetOrder;
    }
}

void SalesModel::serveCounters() {
    bool paid = false;
    for (auto* customer : CustomerModel.CustomerWaitingOrder()) {
        // Leaving is the second half of a visit: whoever pays at tick 1000 frees the counter at
        // 1030, and if nobody follows, the day may close early from 1110 on.
        if (customer->CustomerState == Customer::State::Returning && ElapsedTick >= customer->LeaveCounterTick) {
            UpdateProperty.ServedCustomers.push_back(customer->CustomerId);
            UpdateProperty.EndServeCustomer.push_back(customer);
            UpdateProperty.EndServeCounterList.push_back(customer->CounterIndex);
            UpdateProperty.Staff(FloorTeam.StaffList[size_t(customer->CounterIndex)].StaffId()).IsUpdateCounter =
                true;
            LastCustomerLeaveTick = ElapsedTick + 80;
        }
        if (customer->CustomerState != Customer::State::Serving ||
            !std::ranges::all_of(customer->OrderList, &CustomerOrder::IsDefeated))
            continue;
        for (auto& order : customer->OrderList) {
            order.Shelf->MinusStock(order.Count);
            order.Shelf->AddSoldCount(order.Count);
        }
        _salesCash.AddEarnings(customer->Coin);
        customer->CustomerState = Customer::State::Returning;
        customer->LeaveCounterTick = ElapsedTick + 30;
        paid = true;
        RestaurantEngine.Log(ElapsedTick, ": customer ", customer->CustomerId, " pays ", customer->Coin);
    }
    // One restock after the whole round, so the coins of every customer who paid in this tick can
    // be used.
    if (paid) reStock();
    CustomerModel.CloseCustomerInSalesWindow(UpdateProperty.ServedCustomers);
}

void SalesModel::reStock() {
    for (auto& shelf : Shelves) {
        if (!shelf.CanReStock()) continue;
        // Measured anew for each shelf, and earlier shelves get coins first. With a capacity of
        // 100, 70 in stock, 500 coins, a cost of 20 and a reserve of 50, the room is 30 and the
        // coins allow 25, so 25 are bought and 500 coins reserved. A cost of 0 buys nothing.
        int room = _foodCapacity;
        for (auto& other : Shelves) room -= other.StockCount;
        const int count = _salesCash.CalculateReserveCount(shelf.Cost, std::min(shelf.ReserveCount, room));
        if (count <= 0) continue;
        shelf.ReStock(count);
        _salesCash.AddReservedCost(count * shelf.Cost);
    }
}

void SalesModel::updateCustomers() {
    if (IsLastOrder) return;
    // Happens once: those still waiting in the queue are sent away, and from the next tick on this
    // step does nothing.
    if (ElapsedTick >= LastOrderTick) {
        IsLastOrder = UpdateProperty.ShowLastOrder = true;
        CustomerModel.RemoveWaitingCustomers(UpdateProperty.LeftCustomers);
        return;
    }
    if (BlockNewCustomer) return;
    // Leaving comes first and arriving last, so who goes cannot order, and who comes can order in
    // the next tick at the earliest.
    CustomerModel.CheckLeave(1, GetAvailableSkillListForAll(), UpdateProperty.LeftCustomers);
    UpdateProperty.NewOrder = CustomerModel.CheckOrder(ElapsedTick, Shelves, GetAvailableSkillListForAll());
    UpdateProperty.NewVisitor = CustomerModel.CheckVisitor(ElapsedTick, Shelves);
    if (UpdateProperty.NewOrder) _salesStaffHealthModel->AddOrderCount(1);
}

void SalesModel::damage(TeamStaff& staff, int loss) {
    staff.AddDamage(loss);
    UpdateProperty.Staff(staff.StaffId()).IsUpdateHealth = true;
    RestaurantEngine.Log(ElapsedTick, ": staff member ", staff.StaffId(), " loses ", loss, " health and has ",
                         staff.Health);
}

void SalesModel::tireStaff() {
    if (BlockDamage) return;
    const int loss = _salesStaffHealthModel->CheckStaffHealth(1);
    if (loss < 1) return;
    for (auto* staff : _allStaffList) {
        const auto food = _salesStaffHealthModel->GetDamageBlockSkillCondition(staff->StaffId());
        const float protection =
            GetStaffAvailableSkillList(staff->StaffId(), food.Category, food.Type).GetBlockDamageRate();
        // A protection of 0 or 1 costs no draw, one between them costs one, so a skill that
        // changes it can shift all later chance of the day.
        if (!RestaurantEngine.Bernoulli(protection)) damage(*staff, loss);
    }
    // Cleared only after a loss, so the notes from cook gather over the ticks between.
    _salesStaffHealthModel->ResetDamageBlockStaff();
}

void SalesModel::fireEvents() {
    for (auto& event : _specialEvents) {
        // Only the exact tick counts. As this comes after the serving steps, a scripted customer
        // or order first meets them in the next tick.
        if (event.TargetTicks != ElapsedTick) continue;
        switch (event.EventType) {
        case SalesSpecialEventType::NewCustomer:
            CustomerModel.AddVisitor(event);
            UpdateProperty.NewVisitor = true;
            break;
        case SalesSpecialEventType::NewOrder:
            CustomerModel.AddOrder(event, Shelves);
            UpdateProperty.NewOrder = true;
            break;
        case SalesSpecialEventType::Damage:
            // Bypasses both BlockDamage and the protection of skills.
            for (auto* staff : _allStaffList) damage(*staff, event.DamageValue);
            break;
        case SalesSpecialEventType::None: break;
        }
    }
}

void SalesModel::updateBooster() {
    if (_salesBoostModel->IsBoosting) {
        // With BoostFinishedAt at 500, tick 500 is still boosted and tick 501 ends it, after cook
        // has already asked for BoostValue.
        if (ElapsedTick <= _salesBoostModel->BoostFinishedAt) return;
        _salesBoostModel->FinishBoost();
        _onUpdateCookingBoost.push(false);
    } else {
        Property.IsSpeedBoosterAvailable = _salesBoostModel->IsAvailable(ElapsedTick);
    }
}
