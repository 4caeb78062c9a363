#pragma once
#include "base/record.h"

// How fond the staff grow of the player.

RECORD(LikeabilitiesMaster, (int32_t, id), (int32_t, character_id), (int32_t, likeability_level),
       (int32_t, required_value), (List<int32_t>, reward_item_ids), (List<int32_t>, reward_item_counts),
       (int32_t, version))
RECORD(LikeabilityItemsMaster, (int32_t, id), (int32_t, item_id), (int32_t, value))
RECORD(LikeabilityParametersMaster, (int32_t, id), (int32_t, staff_id), (int32_t, likeability_level),
       (int32_t, max_hp), (int32_t, japanese_food), (int32_t, western_food), (int32_t, oriental_food),
       (int32_t, hospitality), (int32_t, popularity), (int32_t, catering), (int32_t, mind), (int32_t, technique),
       (int32_t, power))
RECORD(LikeabilitySerifsMaster, (int32_t, id), (int32_t, staff_id), (int32_t, type), (int32_t, likeability_level),
       (int32_t, part_count), (List<std::string>, face_ids), (int32_t, started_at), (int32_t, finished_at),
       (int32_t, priority), (std::string, costume_id), (std::string, voice_asset), (int32_t, voice_collection),
       (std::string, standing_id), (List<int32_t>, face_times), (int32_t, day_started_at), (int32_t, day_finished_at),
       (int32_t, only_collection))
