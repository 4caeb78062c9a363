#pragma once
#include "player/holdings/equipment_inventory.h"
#include "player/views/item_view_data.h"

struct EquipmentEnhanceCellData { // a piece on the shelf for tuning, and who wears it
    EquipmentCell Equipment = std::make_shared<EquipmentCellData>();
    bool IsNewEquipment = false;
    int StaffRarity = 0;
    std::string StaffAsset;
    bool StaffInExplore = false;
    void SetStaff(int staffRarity, const std::string& staffAsset, bool staffInExplore) {
        StaffRarity = staffRarity;
        StaffAsset = staffAsset;
        StaffInExplore = staffInExplore;
    }
};
inline const EquipmentCellData& gearOf(const EquipmentEnhanceCellData& data) { return *data.Equipment; }

struct EquipmentMaterialCellData { // something to be used up: a piece, some glue or an orb
    EquipmentCellData EquipmentData;
    ::ItemViewData ItemViewData;
    int Bp = 0; // the chance it adds, in hundredths of a percent
    bool IsItem() const { return ItemViewData.ItemMasterId != 0; }
    bool IsEmpty() const { return !IsItem() && EquipmentData.ItemId == 0; }
    std::string PercentText() const;
};
