/*
 * Turns a customer at a counter into a list of orders: chooseFoods picks the shelves, then each
 * food gets a number of dishes and a cook time. Every order is booked on its shelf at once, so the
 * next customer sees only what is left. Scripted orders take their foods and counts from the event
 * instead and involve no chance.
 */
#include "order_model.h"
#include "base/find.h"
#include "base/numbers.h"
#include <cmath>

static constexpr int MostDishes = 99;

// Both corrections depend on the level: level 1 gives a factor of 25 * 0.000087 = 0.002175, and
// each level lowers the value subtracted from the size by 0.01. The weights of the order sizes add
// up to 100, so they read as percent.
OrderModel::OrderModel(RestaurantEngine& engine, const ShopOrderParametersMaster& parameters, int restaurantLevel)
    : _engine(engine), _correctionValueB(float(restaurantLevel + 24) * 0.000087f),
      // The columns bear the names of other terms than those they feed; the content is tuned to that.
      _correctionValueC(float(parameters.seller_popularity_rate) * DataManager::RateToFloat -
                        0.01f * float(restaurantLevel)),
      _foodPopularityRate(float(parameters.c_constant_for_level_rate) * DataManager::RateToFloat),
      _staffPopularityRate(float(parameters.food_popularity_rate) * DataManager::RateToFloat),
      _supportThresholdTime(parameters.popularity_food_support_min_time),
      _supportRate(float(parameters.popularity_food_support_rate) * DataManager::RateToFloat),
      _orderSize({{0, 10}, {1, 20}, {2, 20}, {3, 20}, {4, 10}, {5, 10}, {6, 10}}, LootBox::TableType::Weight,
                 LootBox::StockType::Unlimited, engine) {}

float OrderModel::Calculate(int cValueIndex, int foodPopularity, int staffPopularity, float customerOrderRate) const {
    // The fourth power makes big sizes rare in effect until the top: 3 gives 0.675, 6 gives 10.8.
    // A small size can fall below the correction and make the result negative; CalculateOrderCount
    // lifts that to 1.
    const float size = float(cValueIndex * cValueIndex * cValueIndex * cValueIndex) / 120;
    const float popularity =
        _foodPopularityRate * float(foodPopularity) + _staffPopularityRate * float(staffPopularity);
    return ((size - _correctionValueC) * (popularity * _correctionValueB)) * customerOrderRate;
}

int OrderModel::CalculateOrderCount(int cValueIndex, int foodPopularity, int staffPopularity, float customerOrderRate,
                                    int maxCount) const {
    const int count =
        truncated(std::floor(Calculate(cValueIndex, foodPopularity, staffPopularity, customerOrderRate)));
    // The lower bound is applied last and wins even over a maxCount of 0, so callers should offer
    // only shelves with something left. A result of 7.9 with 5 orderable gives 5, one of 0.4 gives
    // 1.
    return std::max(1, std::min({count, maxCount, MostDishes}));
}

int OrderModel::CalculateOrderTime(int cookTime, int staffPopularity) const {
    if (_supportThresholdTime == 0 || cookTime < _supportThresholdTime) return cookTime;
    // With a threshold of 10 and a rate of 0.2, a popularity of 50 shortens 30 to 20; a popularity
    // of 200 would give -10 and stops at 9. A threshold of 0 switches the help off.
    return std::max(cookTime - SkillUnit::Multiply(staffPopularity, _supportRate), _supportThresholdTime - 1);
}

// Places in `foods`, in their order.
std::vector<int> OrderModel::chooseFoods(const OfferedShelves& foods, const AvailableSkillList& skills) {
    const auto boost = [&](int at) {
        return skills.GetOrderBoost(foods[size_t(at)]->FoodCategory, foods[size_t(at)]->FoodType);
    };
    std::vector<LootBox::Data> chances;
    // Without a boost the chance is half the popularity: 60 gives 30, and with a boost of 0.5 it
    // gives 45.
    for (int i = 0; i < int(foods.size()); ++i)
        chances.push_back({i, SkillUnit::Multiply(foods[size_t(i)]->FoodPopularity, (1 + boost(i)) * 0.5f)});
    auto chosen =
        LootBox(std::move(chances), LootBox::TableType::IndividualPercent, LootBox::StockType::Unlimited, _engine)
            .Draw();

    // Nobody leaves the counter without an order: if the draw gives nothing, one food is picked at
    // random. That needs a list that isn't empty, which CheckOrder ensures.
    if (chosen.empty()) chosen.push_back(int(std::ranges::find(foods, _engine.Random(foods)) - foods.begin()));
    if (chosen.size() > MostFoods) {
        std::vector<LootBox::Data> weights;
        // The second draw weighs by boost alone, 100 without and 150 with a boost of 0.5;
        // popularity has already played its part.
        for (int i : chosen) weights.push_back({i, truncated((1 + boost(i)) * 100)});
        LootBox box(std::move(weights), LootBox::TableType::Weight, LootBox::StockType::Limited, _engine);
        chosen.clear();
        while (chosen.size() < MostFoods) {
            const auto drawn = box.Draw();
            if (drawn.empty()) break;
            chosen.push_back(drawn.front());
        }
    }
    // Brings the foods back into shelf order, which the order indexes then follow.
    std::ranges::sort(chosen);
    return chosen;
}

std::vector<CustomerOrder> OrderModel::CreateOrders(const Customer& customer, const OfferedShelves& foods,
                                                    int staffPopularity, const AvailableSkillList& skills) {
    const float orderRate = float(customer.Master->order_rate) * DataManager::RateToFloat;
    std::vector<CustomerOrder> orders;
    for (int i : chooseFoods(foods, skills)) {
        SalesShelf& shelf = *foods[size_t(i)];
        const int size = _orderSize.DrawOne();
        const int count =
            CalculateOrderCount(size, shelf.FoodPopularity, staffPopularity, orderRate, shelf.OrderableCount());
        // The time is for one dish; the order multiplies it by the count, so 3 dishes at 20 need
        // 60 units of work.
        orders.emplace_back(shelf, int(orders.size()), count, CalculateOrderTime(shelf.CookTime, staffPopularity));
        shelf.AddOrderedCount(count);
    }
    return orders;
}

std::vector<CustomerOrder> OrderModel::CreateSpecialOrders(const SalesSpecialEvent& event,
                                                           std::vector<SalesShelf>& foods) {
    std::vector<CustomerOrder> orders;
    for (auto& food : event.Orders) {
        auto* shelf = findBy(foods, &SalesShelf::FoodId, food.FoodId);
        if (!shelf) {
            logWarningOnce("a scripted order of food ", food.FoodId, ", which is not on sale");
            continue;
        }
        // Count and cook time are taken as they stand, without the seller's help or a limit by
        // stock. A skipped food leaves no gap in the indexes, since they come from the orders made
        // so far.
        orders.emplace_back(*shelf, int(orders.size()), food.Count, shelf->CookTime);
        shelf->AddOrderedCount(food.Count);
    }
    return orders;
}
