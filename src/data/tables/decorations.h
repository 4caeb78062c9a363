#pragma once
#include "base/record.h"

// The room and the farm.

RECORD(DecorationsMaster, (int32_t, id), (int32_t, item_id), (int32_t, decoration_type), (std::string, asset_id),
       (int32_t, required_coin), (int32_t, is_default), (int32_t, started_at), (int32_t, material_id1),
       (int32_t, required_material_count1), (int32_t, material_id2), (int32_t, required_material_count2),
       (int32_t, material_id3), (int32_t, required_material_count3), (int32_t, material_id4),
       (int32_t, required_material_count4), (int32_t, material_id5), (int32_t, required_material_count5),
       (int32_t, material_id6), (int32_t, required_material_count6))
RECORD(DecorationBonusesMaster, (int32_t, id), (int32_t, target_value), (int32_t, skill_id))
RECORD(FarmLevelsMaster, (int32_t, id), (int32_t, required_composted_count), (int32_t, candidate_item_id),
       (int32_t, item_count))
