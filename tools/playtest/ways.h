#pragma once
#include "base/task.h"
#include "support/finger.h"

// What a player does without thinking, in one word of a script.

Task<> tell(std::string story, bool* done = nullptr);
void tellAll(Finger& finger, Game& game); // every story to its end
void readStory(Finger& finger);           // the one that begins now
void follow(Finger& finger, Game& game, const QString& what, double seconds);
void through(Finger& finger, const QString& what, double seconds);
void dieAndGoOn(Finger& finger, Game& game, const QString& story); // in the guided days
