#pragma once
#include "data/enums.h"
#include "player.h"

// A staff member on the way: abilities with equipment and the skills that help at this point (0: none in particular).
Definition::ExplorerStatus explorer(const Player& player, int staffId, int point, const List<int>& companions = {});

// What the team's skills of one kind add up to at this point: 0.2 is 20 %.
float exploreSkills(const Player& player, const List<int>& team, int point, SkillType type);
