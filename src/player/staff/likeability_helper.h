#pragma once
#include <vector>

struct LikeabilitiesMaster;

namespace LikeabilityHelper { // from a bond's value to its level
struct LikeabilityData {
    int LikeValue = 0;
    int Level = 0;
    int RequiredValue = 0; // for the next level; 0: at the top
    int MaxLevelRequiredValue = 0;
    bool IsMaxLevel() const { return RequiredValue == 0; }
    int LevelUpRemainingValue() const { return RequiredValue - LikeValue; }
    bool operator==(const LikeabilityData&) const = default;
};
using Rows = std::vector<const LikeabilitiesMaster*>; // of one character, by rising level

Rows RowsOf(int characterId);
LikeabilityData CalcLikeability(int characterId, int likeValue);
LikeabilityData CalcLikeability(int characterId, int likeValue, int level, int getLikeValue);
LikeabilityData CalcLikeability(int likeValue, int level, int getLikeValue, const Rows& rows);
int HealthOf(int level); // what a bond of that level adds to the greatest health
} // namespace LikeabilityHelper
