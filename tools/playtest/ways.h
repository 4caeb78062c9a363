#pragma once
#include "app/script.h"
#include "base/task.h"

// What a player does without thinking, in one word of a script.

Task<> tell(std::string story, bool* done = nullptr);
void tellAll(Player& player, Game& game); // every story to its end
void readStory(Player& player);           // the one that begins now
void follow(Player& player, Game& game, const QString& what, double seconds);
void through(Player& player, const QString& what, double seconds);
void dieAndGoOn(Player& player, Game& game, const QString& story); // in the guided days
