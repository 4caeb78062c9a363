#pragma once
#include "record.h"

// Server lists write an empty place as null, the player's lists as 0.
inline std::vector<int> ConvertToInt(const std::vector<std::optional<int>>& ids) {
    std::vector<int> out;
    for (auto& id : ids) out.push_back(id.value_or(0));
    return out;
}
inline List<std::optional<int>> ConvertToNullable(const std::vector<int>& ids) {
    List<std::optional<int>> out;
    for (int id : ids) out.push_back(id == 0 ? std::nullopt : std::optional(id));
    return out;
}
