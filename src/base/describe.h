#pragma once
#include "json.h"

// A record for people who read logs: AreasMaster { Id = 3, PositionX = 10, … }. Lists show without elements.
std::string describe(std::string_view name, JsonIn record);
template <class T> std::string describe(const T& record) { return describe(T::recordName, record); }
