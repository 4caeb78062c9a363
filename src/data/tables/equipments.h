#pragma once
#include "base/record.h"

// What the staff wear, and how it is enhanced.

RECORD(EquipmentsMaster, (int32_t, id), (int32_t, item_id), (int32_t, skill_pool_id), (int32_t, base_enhanced_value),
       (int32_t, enhance_type), (int32_t, rarity), (std::string, asset), (int32_t, is_promoted), (int32_t, group_id))
RECORD(EquipmentRaritiesMaster, (int32_t, id), (int32_t, rarity), (int32_t, sell_price), (int32_t, detach_cost))
RECORD(EquipmentRatesMaster, (int32_t, id), (int32_t, rarity), (int32_t, enhanced_value), (int32_t, weight))
RECORD(EquipmentSkillPoolsMaster, (int32_t, id), (int32_t, skill_pool_id), (int32_t, skill_id), (int32_t, tier),
       (int32_t, weight))
RECORD(EquipmentMaterialRatesMaster, (int32_t, id), (int32_t, rarity), (int32_t, material_rarity), (int32_t, rate))
RECORD(EquipmentGlueRatesMaster, (int32_t, id), (int32_t, item_id), (int32_t, percentage), (int32_t, purchasable))
