#pragma once
#include "base/record.h"

// Constants, films, news, forbidden words, and the settings of lists.

RECORD(GeneralMaster, (int32_t, id), (int32_t, max_stamina), (int32_t, required_pearl_for_stamina_recovery),
       (int32_t, stamina_recovery_value_for_item), (int32_t, stamina_recovery_value_for_pearl),
       (int32_t, stamina_recovery_value_for_movie), (int32_t, date_border), (int32_t, week_border),
       (int32_t, come_back_day_count), (int32_t, sold_coefficient_for_reputation),
       (int32_t, unsold_coefficient_for_reputation), (int32_t, first_trend), (int32_t, first_trend_day),
       (int32_t, exploration_reward_count1), (int32_t, exploration_reward_count2),
       (int32_t, exploration_reward_count3), (int32_t, exploration_reward_count4), (int32_t, recovered_hp_a_day),
       (int32_t, required_restaurant_stamina), (int32_t, stamina_recovery_seconds),
       (int32_t, required_food_craft_count), (int32_t, required_morning_stock_count),
       (int32_t, required_open_stock_count), (int32_t, migration_frequency), (int32_t, migration_cooldown_min),
       (int32_t, migration_suspension_min), (int32_t, movie_home_reward_id), (int32_t, movie_home_reward_type),
       (int32_t, movie_home_reward_count), (int32_t, max_movie_home_count_per_day),
       (int32_t, videodelete_effectperiod_min), (int32_t, terms_of_service_version),
       (int32_t, max_equipment_material_count), (int32_t, required_sold_count_for_compost),
       (List<int32_t>, initial_exterior_item_ids), (int32_t, default_exterior_item_id),
       (int32_t, equipment_skill_percentage), (int32_t, max_capacity_for_equipment),
       (int32_t, max_equipment_plus_value), (int32_t, success_percentage_with_orb))
RECORD(MoviesMaster, (int32_t, id), (Gap, _1), (int32_t, frequency_type), (int32_t, frequency),
       (int32_t, cooldown_min), (int32_t, movie_type))
RECORD(NewsPopupsMaster, (int32_t, id), (std::string, asset_id), (int32_t, priority), (int32_t, started_at),
       (int32_t, finished_at))
RECORD(CensoredWordsMaster, (int32_t, id), (std::string, word), (int32_t, restrict_level))
RECORD(SortSettingsMaster, (int32_t, id), (int32_t, group), (int32_t, type))
RECORD(FilterSettingsMaster, (int32_t, id), (int32_t, group), (int32_t, category), (int32_t, type), (Gap, _4),
       (int32_t, is_last))
