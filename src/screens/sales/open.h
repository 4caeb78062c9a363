#pragma once
#include "base/task.h"
#include <functional>

class SalesModel;

// The day is booked and the hall has closed: tells how it went, what it unlocked and how the month was, then goes
// home. While a result shows the day's dishes itself, the hall's own board rests.
Task<> ShowResultDialog(SalesModel& day, std::function<void(bool shown)> showMenuBoard);
