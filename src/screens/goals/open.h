#pragma once
#include "base/task.h"
#include "player/goals/challenge_event_status.h"
#include <functional>
#include <string>

// Loads the event's picture and shows its tasks.
Task<> OpenChallengeEvent(ChallengeEventData event, std::function<void()> onClosed = {});

// Asks for the id and the code of an account on another device, and brings it here.
void OpenMigrateDialog(const std::string& userCode = {}, const std::string& migrationCode = {});
