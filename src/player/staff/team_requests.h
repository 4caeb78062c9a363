#pragma once
#include "base/task.h"
#include "data/enums.h"
#include "staff_deck.h"

// What changes the teams. False: nothing has changed, and the player was told.
Call<bool> RequestDeckBuild(StaffDeck deck);
// One more place, in a team or to rest.
Call<bool> RequestDeckUnlock(StaffJobType job, int conditionsId);
Call<bool> RequestBedUnlock(int conditionsId);
