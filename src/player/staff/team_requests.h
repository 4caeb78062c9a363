#pragma once
#include "base/task.h"
#include "data/enums.h"
#include "staff_deck.h"

// What changes the restaurant's team. False: nothing has changed, and the player was told.
Call<bool> RequestDeckBuild(StaffDeck deck);
Call<bool> RequestDeckUnlock(StaffJobType job, int conditionsId); // one more place
