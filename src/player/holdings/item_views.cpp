/*
 * Builds the views that icons and reward lists show out of master rows. An item becomes a plain
 * view first, and a second step adds rarity, skill and tier if it is equipment. Nothing is kept
 * between calls.
 */
#include "item_views.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/tables/decorations.h"
#include "data/tables/equipments.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "player/word.h"

// Finds the id that a kind's own table gives to an item, or 0 when the table has no row for it.
template <class Rows> static int idByItem(const Rows& rows, int itemId) {
    auto* row = findBy(rows, [](auto& r) { return r.item_id; }, itemId);
    return row ? row->id : 0;
}

ItemViewData ToItemData(const ItemsMaster& item, int count, int itemArg1, int itemArg2) {
    // ItemMasterId is the id in the table of items, while Id, set below for some kinds, is the id
    // in the kind's own table.
    ItemViewData view{.ItemMasterId = item.id, .ItemTypeInt = item.type, .ItemCount = count};
    switch (ItemType(item.type)) {
    case ItemType::EquipmentGlue: view.Id = idByItem(DataManager::Master.EquipmentGlueRates, item.id); break;
    case ItemType::Food: view.Id = DataManager::GetFoodIdByItemId(item.id); break;
    case ItemType::StaffCostume: view.Id = idByItem(DataManager::Master.StaffCostumes, item.id); break;
    case ItemType::Equipment:
        if (auto* row = DataManager::GetEquipmentMasterByItemId(item.id)) {
            view.Id = row->id;
            view.AssetId = row->asset;
        }
        // Other kinds drop both arguments. For equipment the first is read as the skill id by
        // ToItemOrEquipmentViewData.
        view.ItemArg1 = itemArg1;
        view.ItemArg2 = itemArg2;
        break;
    default: break;
    }
    return view;
}

ItemViewData itemView(int itemId, int count, int itemArg1, int itemArg2) {
    if (auto* row = DataManager::GetItemsMaster(itemId)) return ToItemData(*row, count, itemArg1, itemArg2);
    // Id 0 stands for no item and stays silent, while another id without a row is logged. Both
    // give an empty view.
    if (itemId != 0) logWarningOnce("no row for item ", itemId);
    return {};
}

int skillTier(int skillPoolId, int skillId) {
    for (auto& row : DataManager::Master.EquipmentSkillPools)
        if (row.skill_pool_id == skillPoolId && row.skill_id == skillId) return row.tier;
    return 0;
}

ItemOrEquipmentViewData ToItemOrEquipmentViewData(const ItemViewData& item) {
    ItemOrEquipmentViewData view{.ItemData = item};
    auto* equipment = item.IsEquipment() ? DataManager::GetEquipmentMasterByItemId(item.ItemMasterId) : nullptr;
    if (!equipment) return view;
    view.EquipmentRarity = equipment->rarity;
    // A piece without a skill still shows its rarity; the skill texts stay empty and the tier
    // stays 0.
    if (item.ItemArg1 <= 0) return view;
    const TextData skill = Word::SkillText(item.ItemArg1);
    view.EquipmentSkillName = skill.Name;
    view.EquipmentSkillDescription = skill.Description;
    view.EquipmentTier = skillTier(equipment->skill_pool_id, item.ItemArg1);
    return view;
}

std::vector<std::pair<int, int>> CreateMaterialCostDictionary(const DecorationsMaster& row) {
    const std::pair<int, int> all[] = {
        {row.material_id1, row.required_material_count1}, {row.material_id2, row.required_material_count2},
        {row.material_id3, row.required_material_count3}, {row.material_id4, row.required_material_count4},
        {row.material_id5, row.required_material_count5}, {row.material_id6, row.required_material_count6}};
    // Slots with material 0 are skipped, and a repeated material keeps its first count: (5, 10),
    // (0, 0), (5, 3) gives only (5, 10). The order of the slots is kept.
    std::vector<std::pair<int, int>> costs;
    for (auto& cost : all)
        if (cost.first != 0 && !findBy(costs, &std::pair<int, int>::first, cost.first)) costs.push_back(cost);
    return costs;
}
