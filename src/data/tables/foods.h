#pragma once
#include "base/record.h"

// What the restaurant can sell.

RECORD(FoodsMaster, (int32_t, id), (int32_t, item_id), (int32_t, category), (int32_t, type), (int32_t, cost),
       (int32_t, price), (int32_t, time), (int32_t, popularity), (int32_t, first_attribute),
       (int32_t, second_attribute), (int32_t, from_beginning), (int32_t, event_id), (int32_t, food_number))
RECORD(FoodAttributesMaster, (int32_t, id), (int32_t, type), (Gap, _2), (Gap, _3), (Gap, _4), (Gap, _5),
       (int32_t, attribute_value), (int32_t, condition_type), (List<int32_t>, condition_values))
RECORD(FoodCraftsMaster, (int32_t, id), (int32_t, base_item_id), (int32_t, crafted_item_id), (int32_t, craft_cost),
       (int32_t, version))
RECORD(FoodRecipesMaster, (int32_t, id), (int32_t, item_id1), (int32_t, item_value1), (int32_t, item_id2),
       (int32_t, item_value2), (int32_t, item_id3), (int32_t, item_value3), (int32_t, produced_item_id),
       (int32_t, text_type), (int32_t, version))
