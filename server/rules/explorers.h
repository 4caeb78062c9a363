#pragma once
#include "player.h"

// A staff member on the way: abilities with equipment and the skills that help at this point (0: none in particular).
Definition::ExplorerStatus explorer(const Player& player, int staffId, int point, const List<int>& companions = {});
