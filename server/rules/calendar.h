#pragma once
#include "data/datatable.h"
#include "player.h"

// The player's present day in the game year; none without a calendar.
const struct CalendarsMaster* calendarDay(const Player& player);
int weekDay(const Player& player); // 1 to 7, from Monday
std::vector<int> eventsToday(const Player& player); // ids of the calendar's events that are held today
bool isOpen(int startedAt, int finishedAt); // a window of real time; 0: without bound
template <class Row> bool isOpen(const Row& row) { return isOpen(DataOpenTimeStamp(row), DataCloseTimeStamp(row)); }
