#pragma once
#include "data/sort_setting.h"
#include "player/views/food_cell_data.h"
#include <memory>

// The order and the filters of every list of foods.
namespace StoreSort {
std::vector<size_t> shown(const std::vector<const FoodCellData*>& foods, const SortSetting& setting);

// T is a food, or has one. The entries themselves are shared with the source.
template <class T> std::vector<std::shared_ptr<T>> ApplySortSetting(const std::vector<std::shared_ptr<T>>& source,
                                                                    const SortSetting& setting) {
    std::vector<const FoodCellData*> foods;
    for (auto& entry : source) foods.push_back(&static_cast<const FoodCellData&>(*entry));
    std::vector<std::shared_ptr<T>> list;
    for (size_t i : shown(foods, setting)) list.push_back(source[i]);
    return list;
}
} // namespace StoreSort
