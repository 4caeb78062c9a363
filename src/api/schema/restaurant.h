/*
 * Describes the start and the finish of a day of selling. The start sends a deck and gets a token
 * along with the explorations and areas that began. The finish sends a token with what was sold
 * and how the staff fared, and gets back the totals, records and rewards of the day.
 */
#pragma once
// The two ends of a sales day.
#include "definition.h"

namespace Request {
// The finish is the device's own report, sent in one record: customers, boosters used, foods,
// staff hp and popularities. It has no member for money; revenue and morning_cost come with the
// answer. Foods sold and foods stocked automatically are separate lists.
RECORD(RestaurantStart, (int, deck_id))
RECORD(RestaurantFinish, (std::string, token), (int, sold_customer_count), (int, unsold_customer_count),
       (int, staff_recovery_used_count), (int, cooking_speed_booster_used_count),
       (List<Definition::Food>, sold_foods), (List<Definition::Food>, auto_stocked_foods),
       (List<Definition::StaffHp>, staff_hps), (List<Definition::FoodPopularity>, popularities))

EMPTY_RECORD(RestaurantCheckForMovie)
} // namespace Request

namespace Response {
// In the finish, a daily figure is followed by a flag for its update, and a monthly one by the
// flag and last month's figure. The monthly figures are optional: an empty monthly_revenue is no
// figure at all, while 0 is a month that earned nothing. Reordering, removing or retyping a member
// there also changes how a kept answer is read.
RECORD(RestaurantStart, (std::string, token), (int, current_stamina), (int, stamina_recovered_at),
       (List<Definition::ExplorationStatus>, started_explorations), (List<Definition::AreaStatus>, started_areas),
       (List<Definition::UpdatedChallenge>, updated_challenges), (List<int>, unlocked_condition_ids))
// The device keeps it overnight, packed in this order: new members go to the end.
RECORD(RestaurantFinish, (int, total_day), (int, day_reputation), (int, total_reputation), (int, shop_level),
       (int, max_shop_level), (int, trend), (int, weather), (int, sold_customer_count),
       (bool, sold_customer_count_updated), (int, unsold_customer_count), (bool, unsold_customer_count_updated),
       (int, sold_food_count), (bool, sold_food_count_updated), (int, revenue), (bool, revenue_updated),
       (std::optional<int>, monthly_sold_customer_count), (bool, monthly_sold_customer_count_updated),
       (std::optional<int>, last_monthly_sold_customer_count), (std::optional<int>, monthly_sold_food_count),
       (bool, monthly_sold_food_count_updated), (std::optional<int>, last_monthly_sold_food_count),
       (std::optional<int>, monthly_revenue), (bool, monthly_revenue_updated),
       (std::optional<int>, last_monthly_revenue), (std::optional<int>, monthly_profit),
       (bool, monthly_profit_updated), (std::optional<int>, last_monthly_profit), (int, morning_cost),
       (int, current_stamina), (int, stamina_recovered_at), (std::optional<Definition::Items>, items),
       (List<Definition::Item>, shelves), (List<Definition::Equipment>, equipments),
       (List<Definition::Food>, total_sold_foods), (List<Definition::Food>, franchise_sold_foods),
       (List<int>, unlocked_food_recipes), (List<int>, unlocked_food_crafts),
       (List<std::optional<int>>, unlocked_morning_stocks), (List<std::optional<int>>, unlocked_open_stocks),
       (List<Definition::ExplorationReward>, exploration_rewards),
       (List<Definition::ReceivedReward>, received_rewards), (List<Definition::AreaReward>, area_rewards),
       (List<Definition::FranchiseReward>, franchise_rewards),
       (List<Definition::LikeabilityReward>, likeability_rewards), (List<Definition::TreasureToken>, treasure_tokens),
       (List<Definition::Item>, morning_stocked_foods), (List<Definition::ExplorationStatus>, finished_explorations),
       (List<int>, unlocked_areas), (List<Definition::UpdatedChallenge>, updated_challenges),
       (List<Definition::RoadmapProgress>, updated_roadmaps), (List<std::optional<int>>, full_recovered_staff_ids))
RECORD(RestaurantCheckForMovie, (int, watched_count), (int, movie_cooldown_finished_at))
} // namespace Response
