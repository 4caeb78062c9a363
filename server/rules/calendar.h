#pragma once
// The server's clock, which tests set, and the game's calendar.
#include "data/date_util.h"
#include "player.h"
#include "player/restaurant/game_day.h"

int now();                 // Unix seconds
int today();               // the number of the login day, which begins some hours after midnight, as the tables say
int nextDay(), nextWeek(); // when the running login day and week end
int startOfWeek();
template <class Row> bool isOpen(const Row& row) { return DateUtil::IsOpen(row, now()); }

GameDay calendarDay(const Player& player); // the player's present day in the game year; empty without a calendar
std::vector<int> eventsToday(const Player& player); // ids of the calendar's events that are held today
