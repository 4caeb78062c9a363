/*
 * Holds the player's items by kind, with counts for lookups and ready views for lists. One call to
 * SetItemResponse renews all of it, and the getters only read what that call stored.
 */
#pragma once
#include "base/record.h"
#include "player/views/item_view_data.h"
#include <unordered_map>
#include <vector>

namespace Definition {
// Declared only: references to these types are enough here, so users of the header need not
// include the schema.
struct Item;
struct Items;
} // namespace Definition

class ItemInventory { // held items by kind, apart from money, foods, equipment and decorations
public:
    // These arrive as single numbers without an item id, so they need no Held.
    int EquipmentOrbCount = 0, RecoverItemCount = 0, BoosterItemCount = 0;

    void SetItemResponse(const Definition::Items& items);

    // This count and those below are 0 for an item that is not held.
    int GetGachaTicketCount(int itemId) const { return _gachaTickets.count(itemId); }
    int GetGlueCount(int itemId) const { return _equipmentGlues.count(itemId); }
    int GetPassengerTicketCount(int itemId) const { return _passengerTickets.count(itemId); }
    int GetDecorationMaterialCount(int itemId) const { return _decorationMaterials.count(itemId); }
    int GetExteriorCount(int itemId) const { return _exteriors.count(itemId); }
    int GetLikeabilityCount(int itemId) const { return _likeabilityItems.count(itemId); }
    int GetStaffCostume(int itemId) const { return _staffCostumes.count(itemId); }
    int GetChipCount(int itemId) const { return _chips.count(itemId); }

    // The lists are references into the stock, so the next SetItemResponse changes them and can
    // invalidate iterators and elements taken from them.
    const std::vector<ItemViewData>& GetEquipmentGlueDataList() const { return _equipmentGlues.views; }
    const std::vector<ItemViewData>& GetDecorationMaterials() const { return _decorationMaterials.views; }
    const std::vector<ItemViewData>& GetExteriors() const { return _exteriors.views; }
    const std::vector<ItemViewData>& GetLikeabilityItems() const { return _likeabilityItems.views; }

    struct ListedItem {
        ItemViewData Item;
        // Depends on the rate row for glues; for other items it is fixed by kind.
        bool CanBuy = false;
    };
    std::vector<ListedItem> GetItemList() const; // what the home menu lists

private:
    // One kind in two forms, which set fills together: an id in counts has exactly one view.
    struct Held {
        std::unordered_map<int, int> counts;
        std::vector<ItemViewData> views; // in the order of arrival
        int count(int itemId) const;
        void set(const List<Definition::Item>& items);
    };
    Held _gachaTickets, _equipmentGlues, _passengerTickets, _decorationMaterials;
    Held _exteriors, _likeabilityItems, _staffCostumes, _chips;
};
