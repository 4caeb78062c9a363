#pragma once
// The records of all endpoints: for the server and for tests. Screens include the one they need.
#include "account.h"
#include "exploration.h"
#include "home.h"
#include "progress.h"
#include "restaurant.h"
#include "staff.h"
#include "store.h"
