#pragma once
#include "base/task.h"
#include "player/staff/staff_room.h"
#include <functional>
#include <vector>

// Everything about one of the staff. inRoomReach: their own room can be entered from here. onClose is told whether
// they may have changed meanwhile.
void openStaffProfile(StaffCell staff, bool inRoomReach = false, std::function<void(bool changed)> onClose = {});
void openStrangerProfile(StaffCell staff); // somebody who has not joined: what each rank would bring

void openCollectionRoom(std::vector<int> staffIds); // the album of these
void openCharacterRoom(StaffCell staff, std::function<void()> onClose = {});
// A bond has grown, by gifts or by itself. Ends when the player has seen it.
Task<> showLikeLevelUp(StaffCellData staff, int beforeLevel, int afterLevel);
