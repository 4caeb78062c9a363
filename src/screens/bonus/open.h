#pragma once
#include "base/task.h"

namespace Definition {
struct LoginBonusReward;
}

// Shows the calendar of what was just granted, until the player closes it.
Task<> OpenLoginBonusDialog(const Definition::LoginBonusReward& reward);
