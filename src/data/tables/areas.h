#pragma once
#include "base/record.h"

// Where teams go, and the branches on the map.

RECORD(AreasMaster, (int32_t, id), (int32_t, unlocked_item_id), (int32_t, unlocked_item_count), (Gap, _3),
       (int32_t, required_day), (int32_t, required_mind), (int32_t, required_technique), (int32_t, required_power),
       (int32_t, reward_item_id), (int32_t, reward_item_count), (int32_t, position_x), (int32_t, position_y),
       (int32_t, large_area_id), (int32_t, is_default))
RECORD(ExplorablePointsMaster, (int32_t, id), (int32_t, required_day), (int32_t, required_mind),
       (int32_t, required_technique), (int32_t, required_power), (int32_t, required_hp),
       (int32_t, unlocked_challenge_id), (List<int32_t>, reward_item_ids), (int32_t, treasure_pool_id),
       (int32_t, reward_rate_pool_id), (int32_t, treasure_rate), (int32_t, started_at), (int32_t, finished_at))
RECORD(ExplorationRewardRatePoolsMaster, (int32_t, id), (int32_t, reward_pool_id), (int32_t, frame_number),
       (int32_t, required_x_percentage), (int32_t, dropped_percentage))
RECORD(ExplorationTreasurePoolsMaster, (int32_t, id), (int32_t, pool_id), (int32_t, item_id), (int32_t, item_type),
       (int32_t, item_count), (int32_t, weight))
RECORD(FranchisesMaster, (int32_t, id), (int32_t, area_id), (int32_t, required_coin), (int32_t, reward_pool_id),
       (Gap, _4), (Gap, _5), (int32_t, position_x), (int32_t, position_y), (int32_t, reward_coin))
RECORD(FranchisePopularitiesMaster, (int32_t, id), (int32_t, item_count))
RECORD(FranchiseRewardPoolsMaster, (int32_t, id), (int32_t, reward_pool_id), (int32_t, job_type), (int32_t, item_id),
       (Gap, _4), (Gap, _5), (int32_t, weight), (int32_t, item_count))
