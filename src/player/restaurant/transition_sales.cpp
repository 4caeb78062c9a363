/*
 * Copies figures from the master tables into the block of a sales day, turning hours of the clock
 * into ticks on the way. The tick values depend on GameSpeed, so it must be set before them.
 */
#include "transition_sales.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "game_tick.h"

void TransitionSales::SetTuning(const GeneralClientMaster& tuning) {
    // HourToTick divides by the speed, so it must not be zero.
    GameSpeed = std::max(1, tuning.sales_game_speed);
    StartTicks = GameTick::HourToTick(tuning.sales_start_hour, GameSpeed);
    LastOrderTicks = GameTick::HourToTick(tuning.sales_end_hour, GameSpeed);
    // Closing time is fixed at 23:00, unlike the tuned last order. At a speed of 60 that is 82800
    // / 60 = 1380 ticks.
    CloseTicks = GameTick::HourToTick(23, GameSpeed);
    VisitIntervalMinute = tuning.sales_customer_interval_min;
    SellerAttractionRate = tuning.sales_floor_rate;
    FoodAttractionRate = tuning.sales_popularity_rate;
    SnackRequiredCatering = tuning.snack_required_catering;
    DrinkRequiredCatering = tuning.drink_required_catering;
    CounterMoveTick = tuning.counter_move_tick;
    CustomerTimeLimit = tuning.sales_customer_limit;
    CustomerWaitSpeed = tuning.sales_customer_speed;
    CookInterval = tuning.sales_cook_interval;
    BaseCookSpeed = tuning.sales_cook_base_speed;
    BaseCookSpeedFoSeller = tuning.sales_cook_base_speed_for_seller;
}

void TransitionSales::SetLevel(const ShopLevelsMaster& level) {
    RestaurantLevel = level.id;
    RestaurantPopularity = float(level.popularity_rate) * DataManager::RateToFloat;
}
