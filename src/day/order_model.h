#pragma once
#include "customer.h"
#include "restaurant_engine.h"
#include "sales_special_event.h"
#include "skill_pool.h"

using OfferedShelves = std::vector<SalesShelf*>; // with something left to order, in shelf order

// What a customer at a counter orders, and how much of it.
class OrderModel {
public:
    static constexpr int MostFoods = 4; // that one customer orders

    OrderModel(RestaurantEngine& engine, const ShopOrderParametersMaster& parameters, int restaurantLevel);

    std::vector<CustomerOrder> CreateOrders(const Customer& customer, const OfferedShelves& foods,
                                            int staffPopularity, const AvailableSkillList& skills);
    std::vector<CustomerOrder> CreateSpecialOrders(const SalesSpecialEvent& event, std::vector<SalesShelf>& foods);
    int CalculateOrderCount(int cValueIndex, int foodPopularity, int staffPopularity, float customerOrderRate,
                            int maxCount) const;
    int CalculateOrderTime(int cookTime, int staffPopularity) const;

private:
    std::vector<int> chooseFoods(const OfferedShelves& foods, const AvailableSkillList& skills);
    float Calculate(int cValueIndex, int foodPopularity, int staffPopularity, float customerOrderRate) const;

    RestaurantEngine& _engine;
    float _correctionValueB, _correctionValueC;
    float _foodPopularityRate, _staffPopularityRate;
    int _supportThresholdTime; // shorter cook times need no help from a popular seller
    float _supportRate;
    LootBox _orderSize;
};
