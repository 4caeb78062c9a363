#pragma once
#include "base/task.h"
#include "player/goals/challenge_event_status.h"

// Loads the event's picture and shows its tasks.
Task<> OpenChallengeEvent(ChallengeEventData event);
