#pragma once
#include "base/record.h"
#include "player/views/equipment_cell_data.h"
#include <memory>
#include <unordered_map>
#include <vector>

namespace Definition {
struct Equipment;
}

using EquipmentCell = std::shared_ptr<EquipmentCellData>;

class EquipmentInventory {
public:
    int MaxEquipmentCount = 0; // shown beside the owned count, not enforced
    std::vector<int> DiscoveredEquipmentItemIdList;
    bool IsLastGifted = false; // the last reward of gear found no room: it waits in the gift box

    void UpdateEquipmentListByResponse(const std::vector<Definition::Equipment>& equipments);
    void UpdateFavoriteByResponse(int equipmentId, bool isFavorite);

    int EquipmentCount() const { return int(_equipments.size()); }
    // All lists are in the server's order.
    const std::vector<EquipmentCell>& GetEquipList() const { return _equipments; }
    std::vector<EquipmentCell> GetCanEquipList() const;
    std::vector<EquipmentCell> GetCanUseForEnhanceList() const;
    std::vector<EquipmentCell> GetCanSellList() const;
    // Empty when the staff member wears none, or the piece is not owned.
    EquipmentCellData GetStaffEquipmentCellData(int staffId) const;
    EquipmentCellData GetEquipmentCellData(int equipmentId) const;

private:
    std::vector<EquipmentCell> _equipments;
    std::unordered_map<int, EquipmentCell> _worn; // by staff id
};
