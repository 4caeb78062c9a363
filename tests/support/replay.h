#pragma once
// A sales day in a file: what it was made from, what the player did, and how it ended. See tests/day/replays.
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "day/sales_model.h"

namespace replay {
RECORD(Staff, (int, id), (int, health), (int, max_health),
       (List<int>, abilities),                                             // the nine of AbilityType, in their order
       (int, enhance_type), (int, enhanced_value), (int, equipment_skill)) // what they wear
RECORD(Shelf, (int, food), (int, stock))                                   // the item bears the food's number
RECORD(Input, (uint32_t, seed), (int, level, 1), (WeatherType, weather), (FoodCategory, trend), (SeasonType, season),
       (WeekDayType, weekday), (int, queue_size, 6), (List<Staff>, cooks), (List<Staff>, sellers),
       (List<Shelf>, shelves), (List<int>, decoration_bonuses))
RECORD(Master, (List<GeneralClientMaster>, general_client), (List<ShopLevelsMaster>, shop_levels),
       (List<ShopOrderParametersMaster>, shop_order_parameters), (List<CustomerPoolsMaster>, customer_pools),
       (List<StaffsMaster>, staffs), (List<SkillsMaster>, skills), (List<SkillConditionsMaster>, skill_conditions),
       (List<DecorationBonusesMaster>, decoration_bonuses), (List<FoodsMaster>, foods),
       (List<FoodAttributesMaster>, food_attributes))

// "customer" {id, pattern}, "order" {foods: food, count, food, count, …} and "damage" {value} happen in the tick that
// they name; "recover", "boost" and "block" {damage, customers: 0 or 1} are controls used right after it.
RECORD(Action, (int, tick), (std::string, name), (List<int>, values))
RECORD(Outcome, (int, closing_tick), (int, revenue), (List<int>, sold),       // of each shelf
       (int, customers), (int, served), (int, unserved), (List<int>, health), // sellers, then cooks
       (int, draws), (uint32_t, state))                                       // of the random source
RECORD(Replay, (std::string, about), (Input, input), (Master, master), (List<Action>, actions), (Outcome, outcome))

std::string folder();                                // where those files are
std::optional<Replay> read(const std::string& file); // none: no such file, or no replay; also with an unknown action
DataTableProperty tables(const Master& master);
TransitionSales input(const Replay& replay);
Replay record(const TransitionSales& day, const DataTableProperty& tables); // a day that is about to be played
Outcome outcomeOf(const SalesModel& day);
// Plays the day to its end; `tick` sees what each tick changed.
Outcome play(const Replay& replay,
             const std::function<void(const SalesModel&, const SalesUpdateProperty&)>& tick = {});
} // namespace replay
