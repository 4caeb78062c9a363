/*
 * Describes one scripted happening as a flat record. The Create functions each set the type, the
 * tick and the fields that type needs; the others keep 0 or an empty list. SalesModel collects the
 * events and fires them by type.
 */
#pragma once
#include <vector>

enum class SalesSpecialEventType { None, NewCustomer, NewOrder, Damage };

struct TutorialFood {
    int FoodId = 0, Count = 0, SoldCount = 0;
};

// What a scripted day lets happen at a fixed tick.
struct SalesSpecialEvent {
    SalesSpecialEventType EventType = SalesSpecialEventType::None;
    // Compared for equality with ElapsedTick, so a tick that has already passed brings nothing.
    int TargetTicks = 0;
    int DamageValue = 0;
    int CustomerId = 0, CustomerPattern = 0; // row of the customer pools; 0 for the first of its two figures
    std::vector<TutorialFood> Orders;

    static SalesSpecialEvent CreateNewCustomer(int targetTicks, int customerId, int pattern) {
        return {.EventType = SalesSpecialEventType::NewCustomer,
                .TargetTicks = targetTicks,
                .CustomerId = customerId,
                .CustomerPattern = pattern};
    }
    static SalesSpecialEvent CreateNewOrder(int targetTicks, std::vector<TutorialFood> orders) {
        return {
            .EventType = SalesSpecialEventType::NewOrder, .TargetTicks = targetTicks, .Orders = std::move(orders)};
    }
    static SalesSpecialEvent CreateDamageEvent(int targetTicks, int damageValue) {
        return {.EventType = SalesSpecialEventType::Damage, .TargetTicks = targetTicks, .DamageValue = damageValue};
    }
};
