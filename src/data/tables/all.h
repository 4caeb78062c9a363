#pragma once
// The rows of all tables: for those who handle every one. Others include the one they read.
#include "areas.h"
#include "bonds.h"
#include "challenge_events.h"
#include "challenges.h"
#include "decorations.h"
#include "equipments.h"
#include "foods.h"
#include "general.h"
#include "items.h"
#include "restaurant.h"
#include "scenarios.h"
#include "staffs.h"
