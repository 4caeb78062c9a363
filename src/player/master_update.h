#pragma once
#include "base/task.h"

// Brings the game's content up to date when the server has newer one. False: nothing changed, the player was told.
Task<bool> UpdateFromRemoteResource();
