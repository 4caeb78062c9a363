#pragma once
#include "base/record.h"

// Who works here, and what they can do.

RECORD(StaffsMaster, (int32_t, id), (int32_t, character_id), (int32_t, job_type), (int32_t, initial_rarity),
       (int32_t, skill_id), (int32_t, spirit_item_id), (int32_t, staff_costume_item_id), (int32_t, spine_id),
       (std::string, asset_id), (int32_t, join_scenario_id), (int32_t, started_at), (int32_t, country),
       (int32_t, title_call), (std::string, default_standing))
RECORD(StaffParametersMaster, (int32_t, id), (int32_t, staff_id), (int32_t, rarity), (int32_t, max_hp),
       (int32_t, japanese_food), (int32_t, western_food), (int32_t, oriental_food), (int32_t, hospitality),
       (int32_t, popularity), (int32_t, catering), (int32_t, mind), (int32_t, technique), (int32_t, power))
RECORD(RaritiesMaster, (int32_t, id), (int32_t, star), (int32_t, required_promoted_spirit),
       (int32_t, required_joined_spirit), (int32_t, gacha_duplicated_spirit))
RECORD(PromotedStaffRewardsMaster, (int32_t, id), (int32_t, staff_id), (int32_t, promoted_level),
       (int32_t, equipment_id), (int32_t, skill_id), (int32_t, reward_item_id), (int32_t, reward_item_type),
       (int32_t, reward_item_count))
RECORD(StaffCostumesMaster, (int32_t, id), (int32_t, item_id), (int32_t, staff_id), (std::string, asset_id))
RECORD(StaffPicturesMaster, (int32_t, id), (int32_t, staff_id), (std::string, costume_id), (std::string, face_id),
       (int32_t, priority), (std::string, standing_id))
RECORD(StaffPositionsMaster, (int32_t, id), (int32_t, staff_id), (int32_t, likeability_level_up_offset_x),
       (int32_t, likeability_level_up_offset_y))
RECORD(SkillsMaster, (int32_t, id), (int32_t, skill_type), (int32_t, effect_value), (Gap, _3),
       (int32_t, skill_condition_id))
RECORD(SkillConditionsMaster, (int32_t, id), (Gap, _1), (List<int32_t>, values), (int32_t, condition_type))
