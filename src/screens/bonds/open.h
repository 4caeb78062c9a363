#pragma once
#include "base/task.h"
#include "player/staff/staff_room.h"
#include <vector>

// Everything about one of the staff. inRoomReach: their own room can be entered from here.
void openStaffProfile(StaffCell staff, bool inRoomReach = false);
void openStrangerProfile(StaffCell staff); // somebody who has not joined: what each rank would bring

void openCollectionRoom(std::vector<int> staffIds); // the album of these
void openCharacterRoom(StaffCell staff);
// A bond has grown, by gifts or by itself. Ends when the player has seen it.
Task<> showLikeLevelUp(StaffCellData staff, int beforeLevel, int afterLevel);
