#pragma once
#include "base/task.h"

class SalesModel;

// What the guided sales days end with: fixed numbers over the day's real dishes.
Task<> ShowFirstResult(SalesModel& day);
Task<> ShowSecondResult(SalesModel& day);
