#pragma once
#include "player/staff/staff_room.h"
#include <functional>
#include <vector>

// Doors to screens of others, closed until these are there.
inline void openStaffProfile(const StaffCell&, bool = false, std::function<void(bool)> = {}) {}
inline void openCollectionRoom(const std::vector<int>&) {}
