/*
 * Tracks which decorations are unlocked and which are placed. The two sets come in separate
 * updates, and each update replaces its whole set.
 */
#include "decoration_inventory.h"
#include "api/schema/definition.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/decorations.h"

static const DecorationsMaster* decorationOf(int itemId) {
    return findBy(DataManager::Master.Decorations, &DecorationsMaster::item_id, itemId);
}

void DecorationInventory::UpdateUnlockedDecorations(const List<Definition::Item>& unlockedDecorations) {
    _unlockedItemIds.clear();
    UnlockedDecorationCount = 0;
    for (auto& item : unlockedDecorations) {
        _unlockedItemIds.push_back(item.item_id.value_or(0));
        auto* row = decorationOf(_unlockedItemIds.back());
        // An item without a master row stays in the unlocked list but is not counted, and neither
        // is a default one.
        if (row && row->is_default != 1) ++UnlockedDecorationCount;
    }
}

void DecorationInventory::UpdateSettingDecorations(const Definition::DecorationStatus& status) {
    const std::optional<int> placed[] = {
        status.restaurant_counter, status.stove,    status.restaurant_table, status.wall,
        status.restaurant_floor,   status.figurine, status.other_decoration};
    // The seven slots above fill the array of seven in that order. A slot without a value is
    // written as 0, which clears what stood there before.
    std::ranges::transform(placed, _placedItemIds.begin(), [](auto& id) { return id.value_or(0); });
}

bool DecorationInventory::IsUnlockedDecoration(int itemId) const { return contains(_unlockedItemIds, itemId); }
// Without the test for 0, asking for item 0 would be true whenever a slot is empty.
bool DecorationInventory::IsSetting(int itemId) const { return itemId != 0 && contains(_placedItemIds, itemId); }

std::vector<const DecorationsMaster*> DecorationInventory::GetSettingDecorationMasters() const {
    std::vector<const DecorationsMaster*> rows;
    for (int itemId : _placedItemIds)
        if (auto* row = decorationOf(itemId)) rows.push_back(row);
    return rows;
}
