#pragma once
#include "data/tables/restaurant.h"
#include "player/pantry/sales_shelf.h"
#include <vector>

// Dishes of one food that a customer wants. Cooks and sellers work on it until it is done.
struct CustomerOrder {
    SalesShelf* Shelf;
    int OrderIndex; // among the customer's orders
    int GoodsId;    // the food
    int Count;      // of dishes
    int MaxHP;      // work that is needed
    int HP = 0;     // work done
    int Price;      // of one dish
    FoodCategory Category;
    FoodType SubType;
    int CounterIndex = 0;
    int StartTime = 0;              // the tick at which the customer stood at the counter
    int AssignCount = 0;            // cooks at work on it
    bool IsStaffSupporting = false; // a seller is

    CustomerOrder(SalesShelf& shelf, int index, int count, int cookTime)
        : Shelf(&shelf), OrderIndex(index), GoodsId(shelf.FoodId), Count(count), MaxHP(count * cookTime),
          Price(shelf.Price), Category(shelf.FoodCategory), SubType(shelf.FoodType) {}
    bool IsDefeated() const { return HP >= MaxHP; }
    float HpRate() const { return MaxHP > 0 ? float(HP) / float(MaxHP) : 1; }
    void AddDamage(int work) { HP += work; }
};

// Comes into the queue, is called to a counter, orders, waits, pays and goes; or loses patience in the queue.
struct Customer {
    enum class State { Waiting, Serving, Returning };

    int CustomerId; // of this visit, from 1
    const CustomerPoolsMaster* Master;
    int VisitedTick;
    bool SecondPattern;   // of the two figures of its kind
    int WaitingTimer = 0; // patience used up
    int StartServeTick = 0, LeaveCounterTick = 0;
    int CounterIndex = 0;
    State CustomerState = State::Waiting;
    std::vector<CustomerOrder> OrderList; // made when it is called to the counter
    int Coin = 0;                         // what it will pay

    int CustomerMasterId() const { return Master->id; }
    ::CustomerType CustomerType() const { return ::CustomerType(Master->customer_type); }
    const std::string& AssetId() const { return SecondPattern ? Master->sd_pattern_2 : Master->sd_pattern_1; }
};

struct SalesCounter { // one for each seller
    int Index = 0;
    int Popularity = 1; // of its seller: the more, the sooner a customer is called to it
    ::Customer* Customer = nullptr;

    bool IsEmpty() const { return !Customer; }
    int Weight() const { return Customer ? 0 : Popularity; }
};
