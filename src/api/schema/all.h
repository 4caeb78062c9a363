#pragma once
// The records of all endpoints: for the server and for tests. Screens include the one they need.
#include "api/schema/account.h"
#include "api/schema/exploration.h"
#include "api/schema/home.h"
#include "api/schema/progress.h"
#include "api/schema/restaurant.h"
#include "api/schema/staff.h"
#include "api/schema/store.h"
