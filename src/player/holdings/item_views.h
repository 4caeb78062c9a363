#pragma once
#include "data/tables.h"
#include "player/views/item_view_data.h"
#include <utility>
#include <vector>

struct ItemOrEquipmentViewData { // a reward that may be a piece of equipment
    ItemViewData ItemData;
    std::string EquipmentSkillName, EquipmentSkillDescription;
    int EquipmentRarity = 0;
    int EquipmentTier = 0;
};

// From master rows to what icons and lists of rewards show.
ItemViewData ToItemData(const ItemsMaster& item, int count, int itemArg1 = 0, int itemArg2 = 0);
ItemViewData itemView(int itemId, int count, int itemArg1 = 0, int itemArg2 = 0); // empty for an unknown item
ItemOrEquipmentViewData ToItemOrEquipmentViewData(const ItemViewData& item);
std::vector<std::pair<int, int>> CreateMaterialCostDictionary(const DecorationsMaster& row); // material, count
int skillTier(int skillPoolId, int skillId); // 0: the pool does not hold it
