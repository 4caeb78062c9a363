#pragma once
#include "base/record.h"

// Festivals.

RECORD(ChallengeEventsMaster, (int32_t, id), (Gap, _1), (int32_t, opening_scenario_id), (int32_t, started_at),
       (int32_t, finished_at), (int32_t, received_finished_at), (std::string, asset), (List<int32_t>, foods),
       (std::string, notice_url), (std::string, banner))
