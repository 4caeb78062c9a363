#pragma once
#include "base/task.h"

enum class LoginStatus { Success, Maintenance, Tutorial, Error, ShouldUpdateApplication };

// Registers the player when there is no account yet, logs in, and brings content up to date. `sweep` frees what no
// screen holds any more, after the login and before new content is read.
Task<LoginStatus> LoginRoutine(std::function<Task<>()> sweep);
