#pragma once
#include "base/task.h"
#include <string>
#include <vector>

class SalesModel;

// What the guided sales days end with: fixed numbers over the day's real dishes.
Task<> ShowFirstResult(SalesModel& day, std::vector<std::string> guests);
Task<> ShowSecondResult(SalesModel& day, std::vector<std::string> guests);
