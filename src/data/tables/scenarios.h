#pragma once
#include "base/record.h"

// The stories and when they are told.

RECORD(ScenariosMaster, (int32_t, id), (std::string, asset_id), (List<int32_t>, scenario_trigger_ids),
       (int32_t, usage), (int32_t, recall_type), (List<int32_t>, staffs), (int32_t, event_id),
       (int32_t, main_chapter_id), (int32_t, likeability_id), (int32_t, priority))
RECORD(ScenarioMainChaptersMaster, (int32_t, id), (int32_t, chapter_number), (std::string, thumbnail),
       (std::string, staff_asset_id), (std::string, background), (int32_t, started_at))
RECORD(ScenarioTriggersMaster, (int32_t, id), (int32_t, trigger_type), (int32_t, trigger_value))
