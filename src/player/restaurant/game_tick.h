#pragma once
#include "base/numbers.h"
#include <cmath>

// Between the ticks of a sales day and the time of its clock. One tick stands for `speed` game seconds; they are
// counted from midnight.
namespace GameTick {
inline int TickToSec(int ticks, int speed) { return ticks * speed; }
inline int SecToTick(float seconds, int speed) { return truncated(std::ceil(seconds / float(speed))); }
inline int MinuteToTick(float minutes, int speed) { return SecToTick(minutes * 60, speed); }
inline int HourToTick(int hours, int speed) { return SecToTick(float(hours * 3600), speed); }
// Hours and minutes are rounded up each on their own.
inline int TimeToTick(int hours, int minutes, int speed) {
    return HourToTick(hours, speed) + MinuteToTick(float(minutes), speed);
}
inline int CalculateGameHour(int ticks, int speed) { return TickToSec(ticks, speed) / 3600; }
} // namespace GameTick
