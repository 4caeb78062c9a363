#pragma once
#include "base/record.h"

// How a restaurant grows, and who comes to it.

RECORD(ShelfLevelsMaster, (int32_t, id), (int32_t, max_capacity), (int32_t, required_coin))
RECORD(ShopLevelsMaster, (int32_t, id), (int32_t, required_reputation), (int32_t, popularity_rate))
RECORD(ShopOrderParametersMaster, (int32_t, id), (int32_t, food_popularity_rate), (int32_t, seller_popularity_rate),
       (int32_t, c_constant_for_level_rate), (int32_t, popularity_food_support_min_time),
       (int32_t, popularity_food_support_rate))
RECORD(CustomerPoolsMaster, (int32_t, id), (int32_t, pool_id), (int32_t, customer_type), (int32_t, chance_weight),
       (std::string, sd_pattern_1), (std::string, sd_pattern_2), (int32_t, order_rate), (int32_t, priority))
RECORD(GeneralClientMaster, (int32_t, id), (int32_t, sales_game_speed), (int32_t, sales_floor_rate),
       (int32_t, sales_popularity_rate), (int32_t, sales_customer_interval_min), (int32_t, sales_customer_return_min),
       (int32_t, sales_customer_limit), (int32_t, sales_customer_speed), (int32_t, sales_start_hour),
       (int32_t, sales_end_hour), (int32_t, sales_cook_interval), (int32_t, sales_cook_base_speed),
       (int32_t, sales_cook_base_speed_for_seller), (int32_t, sales_cook_speed), (int32_t, snack_required_catering),
       (int32_t, drink_required_catering), (int32_t, counter_move_tick), (int32_t, multiple_order_bonus_rate),
       (int32_t, home_auto_show_serif_second), (int32_t, hide_home_staff_aspect_ratio))
RECORD(CalendarsMaster, (int32_t, id), (int32_t, season_id), (int32_t, day))
RECORD(WeatherTablesMaster, (int32_t, id), (int32_t, shine_percentage), (int32_t, rain_percentage))
RECORD(TrendPercentagesMaster, (int32_t, id), (int32_t, percentage))
