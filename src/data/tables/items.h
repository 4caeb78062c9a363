#pragma once
#include "base/record.h"

// Everything that can be owned, and the shops.

RECORD(ItemsMaster, (int32_t, id), (int32_t, rarity), (int32_t, type))
RECORD(InitialItemsMaster, (int32_t, id), (int32_t, item_id), (int32_t, item_type), (int32_t, item_count),
       (int32_t, in_shelf))
RECORD(CurrenciesMaster, (int32_t, id), (std::string, product_id), (int32_t, paid_pearl), (int32_t, free_pearl),
       (int32_t, total_pearl), (int32_t, currency_pool_id), (int32_t, stock_count), (std::string, asset_id),
       (int32_t, started_at), (int32_t, finished_at), (int32_t, price), (int32_t, priority),
       (List<int32_t>, filtered_item_ids))
RECORD(CurrencyPoolsMaster, (int32_t, id), (int32_t, pool_id), (Gap, _2), (Gap, _3), (Gap, _4),
       (int32_t, reward_type), (int32_t, reward_count), (int32_t, reward_item_id), (int32_t, reward_arg1),
       (int32_t, reward_arg2))
RECORD(CurrencyShopsMaster, (int32_t, id), (int32_t, required_pearl), (int32_t, shop_type),
       (int32_t, currency_pool_id), (int32_t, stock_count), (int32_t, conditions_id), (int32_t, priority),
       (std::string, asset_id), (int32_t, started_at), (int32_t, finished_at))
RECORD(GachaEventsMaster, (int32_t, id), (int32_t, gacha_ticket_id), (std::string, banner), (int32_t, pool_id),
       (int32_t, s1_rate), (int32_t, s2_rate), (int32_t, s3_rate), (int32_t, s1_last_rate), (int32_t, s2_last_rate),
       (int32_t, s3_last_rate), (int32_t, normal_single_cost), (int32_t, normal_consecutive_cost),
       (int32_t, paid_single_once_a_day_cost), (Gap, _13), (int32_t, started_at), (int32_t, finished_at),
       (int32_t, priority), (Gap, _17), (int32_t, pickup_percentage), (int32_t, is_free_consecutive), (Gap, _20),
       (Gap, _21), (int32_t, pickup_staff_id), (int32_t, reward_spirit_count),
       (int32_t, reward_consecutive_spirit_count), (std::string, background), (std::string, display_face),
       (int32_t, paid_consecutive_cost), (int32_t, paid_single_cost), (int32_t, gacha_group_id),
       (int32_t, limit_single_count), (int32_t, limit_consecutive_count), (int32_t, banner_type),
       (int32_t, banner_show_in_home))
RECORD(GachaPoolsMaster, (int32_t, id), (int32_t, pool_id), (int32_t, staff_id))
RECORD(LoginBonusesMaster, (int32_t, id), (int32_t, login_bonus_type), (int32_t, started_at), (int32_t, finished_at),
       (std::string, bg_name), (std::string, header_color), (List<std::string>, voices))
RECORD(LoginBonusPoolsMaster, (int32_t, id), (int32_t, login_bonus_id), (int32_t, day), (int32_t, item_id),
       (int32_t, item_type), (int32_t, item_count))
