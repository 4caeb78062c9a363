#pragma once
#include "base/task.h"
#include <functional>
#include <string>
#include <vector>

class SalesModel;

// The day is booked and the hall has closed: tells how it went, what it unlocked and how the month was, then goes
// home. While a result shows the day's dishes itself, the hall's own board rests.
Task<> ShowResultDialog(SalesModel& day, std::vector<std::string> guests,
                        std::function<void(bool shown)> showMenuBoard);
