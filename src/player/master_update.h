#pragma once
#include "base/task.h"

// Brings the content of the game up to date when the server has newer one. False: nothing changed, the player was told.
Task<bool> UpdateFromRemoteResource();
