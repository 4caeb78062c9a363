/*
 * Turns a bond's value into its level by walking the character's rows, which must stand by rising
 * level. The shorter overloads fetch these rows and end in the one that takes them.
 */
#include "likeability_helper.h"
#include "base/numbers.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include <algorithm>

namespace LikeabilityHelper {
Rows RowsOf(int characterId) {
    Rows rows;
    for (auto& row : DataManager::Master.Likeabilities)
        if (row.character_id == characterId) rows.push_back(&row);
    return rows;
}

LikeabilityData CalcLikeability(int characterId, int likeValue) {
    return CalcLikeability(characterId, likeValue, 1, 0);
}

LikeabilityData CalcLikeability(int characterId, int likeValue, int level, int getLikeValue) {
    return CalcLikeability(likeValue, level, getLikeValue, RowsOf(characterId));
}

LikeabilityData CalcLikeability(int likeValue, int level, int getLikeValue, const Rows& rows) {
    const int top = rows.empty() ? 0 : rows.back()->required_value;
    // Also catches a character without rows, as long as the level is not negative, so rows.back()
    // below has a row to read.
    if (level >= int(rows.size())) return {likeValue, level, 0, top}; // at the top a gift adds nothing
    const int value = toInt(int64_t(likeValue) + getLikeValue);
    // The first row still out of reach gives the next level. With 0, 100 and 300 required for
    // levels 1 to 3, a value of 150 stops at 300: level 2, next 300.
    for (auto* row : rows)
        if (row->required_value > value) return {value, row->likeability_level - 1, row->required_value, top};
    return {value, rows.back()->likeability_level, 0, top};
}

int HealthOf(int level) {
    int health = 0;
    for (auto& step : DataManager::Master.LikeabilityParameters)
        if (step.likeability_level <= level) health = std::max(health, step.max_hp);
    return health;
}
} // namespace LikeabilityHelper
