#pragma once
#include "data/sort_setting.h"
#include "equipment_inventory.h"

// Which pieces of gear a list shows, and in which order.
inline const EquipmentCellData& gearOf(const EquipmentCell& cell) { return *cell; }

namespace GearOrder {
std::vector<EquipmentCell> ForStaff(const std::vector<EquipmentCell>& source, const SortSetting& setting);

// The shelves for tuning and selling.
FilterType TabToFilter(const std::string& tab);
EnhanceType TypeOf(FilterType filter); // None: not a filter by ability
std::vector<size_t> OnShelf(const std::vector<const EquipmentCellData*>& gear, const SortSetting& setting);
template <class T> std::vector<T> OnShelf(const std::vector<T>& source, const SortSetting& setting) {
    std::vector<const EquipmentCellData*> gear;
    for (auto& one : source) gear.push_back(&gearOf(one));
    std::vector<T> shown;
    for (size_t index : OnShelf(gear, setting)) shown.push_back(source[index]);
    return shown;
}
} // namespace GearOrder
