#pragma once
#include "engine/frames.h"

extern Frames* shown; // of the one game that all benchmarks play in
