#pragma once
#include "screens/home/open.h"

// Shows who may come. The list and its pictures are loaded anew; startGachaEventId is the event to begin with, 0: the
// first one.
Task<> openGacha(HomeHost& home, int startGachaEventId);
