#include "likeability_helper.h"
#include "base/numbers.h"
#include "data/data_manager.h"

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
    if (level >= int(rows.size())) return {likeValue, level, 0, top}; // at the top a gift adds nothing
    const int value = toInt(int64_t(likeValue) + getLikeValue);
    for (auto* row : rows)
        if (row->required_value > value) return {value, row->likeability_level - 1, row->required_value, top};
    return {value, rows.back()->likeability_level, 0, top};
}
} // namespace LikeabilityHelper
