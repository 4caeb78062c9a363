#pragma once
#include "base/record.h"
#include <memory>
#include <unordered_map>
#include <vector>

struct EquipmentCellData;
namespace Definition { struct Equipment; }

using EquipmentCell = std::shared_ptr<EquipmentCellData>;

class EquipmentInventory {
public:
    int MaxEquipmentCount = 0; // shown beside the owned count, not enforced
    std::vector<int> DiscoveredEquipmentItemIdList;

    void UpdateEquipmentListByResponse(const std::vector<Definition::Equipment>& equipments);
    void UpdateFavoriteByResponse(int equipmentId, bool isFavorite);

    int EquipmentCount() const { return int(_equipments.size()); }
    const std::vector<EquipmentCell>& GetEquipList() const { return _equipments; } // in the server's order, as all lists
    std::vector<EquipmentCell> GetCanEquipList() const;
    std::vector<EquipmentCell> GetCanUseForEnhanceList() const;
    std::vector<EquipmentCell> GetCanSellList() const;
    const EquipmentCellData& GetStaffEquipmentCellData(int staffId) const; // what the staff member wears, or Empty
    const EquipmentCellData& GetEquipmentCellData(int equipmentId) const;  // an owned piece, or Empty

private:
    std::vector<EquipmentCell> _equipments;
    std::unordered_map<int, EquipmentCell> _worn; // by staff id
};
