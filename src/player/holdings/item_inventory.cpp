/*
 * Fills the stocks of items from one server record and builds the list for the home menu from
 * them. Kinds that come as lists are rebuilt whole, so an item absent from the new list is no
 * longer held.
 */
#include "item_inventory.h"
#include "api/schema/definition.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/items.h"
#include "item_views.h"

void ItemInventory::SetItemResponse(const Definition::Items& items) {
    EquipmentOrbCount = items.equipment_orb;
    RecoverItemCount = items.staff_recovery;
    BoosterItemCount = items.cooking_speed_booster;
    _gachaTickets.set(items.gacha_tickets);
    _equipmentGlues.set(items.equipment_glues);
    _passengerTickets.set(items.passenger_tickets);
    _decorationMaterials.set(items.decoration_materials);
    _exteriors.set(items.exteriors);
    _likeabilityItems.set(items.likeability_items);
    _staffCostumes.set(items.staff_costumes);
    _chips.set(items.chips);
}

void ItemInventory::Held::set(const List<Definition::Item>& items) {
    counts.clear();
    views.clear();
    for (auto& item : items) {
        auto* row = DataManager::GetItemsMaster(item.item_id.value_or(0));
        // An item without a master row is skipped. Of two entries for one item the first wins,
        // since emplace refuses the second, and so counts and views stay in step.
        if (row && counts.emplace(row->id, item.count).second) views.push_back(ToItemData(*row, item.count));
    }
}

int ItemInventory::Held::count(int itemId) const {
    auto held = counts.find(itemId);
    return held != counts.end() ? held->second : 0;
}

std::vector<ItemInventory::ListedItem> ItemInventory::GetItemList() const {
    std::vector<ListedItem> list;
    auto add = [&](ItemType type, int count, bool canBuy) {
        // These kinds are mere counts, so the first master row of the type supplies the rest of
        // the view. Without a row nothing is listed, but a count of 0 is.
        if (auto* row = findBy(DataManager::Master.Items, &ItemsMaster::type, int(type)))
            list.push_back({ToItemData(*row, count), canBuy});
    };
    add(ItemType::StaffRecovery, RecoverItemCount, true);
    add(ItemType::CookingSpeedBooster, BoosterItemCount, true);
    // Sorted as a copy, so that the held views keep their order.
    auto glues = _equipmentGlues.views;
    std::ranges::sort(glues, {}, &ItemViewData::ItemMasterId);
    for (auto& glue : glues) {
        auto* rate =
            findBy(DataManager::Master.EquipmentGlueRates, &EquipmentGlueRatesMaster::item_id, glue.ItemMasterId);
        // A glue without a rate row is listed as one that cannot be bought.
        list.push_back({glue, rate && rate->purchasable > 0});
    }
    add(ItemType::EquipmentOrb, EquipmentOrbCount, false);
    for (auto& item : _likeabilityItems.views) list.push_back({item, false});
    return list;
}
