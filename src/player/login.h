#pragma once
#include "player/send.h"

enum class LoginStatus { Success, Maintenance, Tutorial, Error, ShouldUpdateApplication, AccountGone };

// The server does not know the account, or it has moved to another device: no login will ever open it here.
bool IsAccountGone(const RequestOutcome& login);

// Registers the player when there is no account yet, logs in, and brings content up to date. `sweep` frees what no
// screen holds any more, after the login and before new content is read.
Task<LoginStatus> LoginRoutine(std::function<Task<>()> sweep);
