#pragma once
#include "base/record.h"

// Goals, events and what they open.

RECORD(ChallengesMaster, (int32_t, id), (int32_t, challenge_group), (int32_t, challenge_type),
       (List<int32_t>, challenge_targets), (int32_t, challenge_value), (List<int32_t>, unlocked_condition_ids),
       (int32_t, unlocked_type), (int32_t, unlocked_value), (List<int32_t>, challenge_reward_types),
       (List<int32_t>, challenge_reward_values), (List<int32_t>, challenge_reward_counts), (int32_t, started_at),
       (int32_t, finished_at), (int32_t, is_beginner), (int32_t, priority), (int32_t, challenge_event_id),
       (int32_t, received_finished_at), (int32_t, version), (int32_t, difficulty), (int32_t, is_unlock_contents),
       (List<int32_t>, challenge_reward_args1), (List<int32_t>, challenge_reward_args2))
RECORD(ChallengeUnlockedConditionsMaster, (int32_t, id), (int32_t, unlocked_type), (int32_t, unlocked_value),
       (int32_t, version))
RECORD(UnlockedConditionsMaster, (int32_t, id), (int32_t, condition_type), (int32_t, required_item_id),
       (int32_t, required_item_count), (int32_t, priority))
RECORD(RoadmapsMaster, (int32_t, id), (int32_t, version), (Gap, _2), (List<int32_t>, roadmap_targets),
       (List<int32_t>, roadmap_values), (List<int32_t>, roadmap_reward_types), (List<int32_t>, roadmap_reward_values),
       (List<int32_t>, roadmap_reward_counts), (int32_t, started_at), (std::string, bg_name), (int32_t, roadmap_type),
       (int32_t, story_label), (List<int32_t>, roadmap_reward_args1), (List<int32_t>, roadmap_reward_args2))
RECORD(CalendarEventsMaster, (int32_t, id), (int32_t, event_category), (int32_t, target_id), (int32_t, event_type),
       (std::string, asset_id), (int32_t, started_at), (int32_t, finished_at))
RECORD(CalendarEventPoolsMaster, (int32_t, id), (int32_t, calendar_event_id), (int32_t, unlocked_challenge_id),
       (Gap, _3), (int32_t, stock_count), (int32_t, item_id))
