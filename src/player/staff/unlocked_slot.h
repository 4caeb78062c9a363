#pragma once
#include "base/record.h"
#include "data/enums.h"
#include "player/views/item_view_data.h"
#include <array>
#include <span>
#include <vector>

struct DataSlot {         // one place that the player may have to unlock
    int ConditionsId = 0; // 0: free from the start, or never to be had
    bool IsAvailable = false;
    bool CanUnlock = false;
    ItemViewData RequiredItem;

    void SetStatus(bool isAvailable, bool canUnlock);
    std::string GetLockText() const;
};

class UnlockedSlot {
public:
    static constexpr int SlotCount = 4, BreakRoomSlotCount = 5, ShelvesCount = 10;

    std::span<const DataSlot> ExploreDeckSlot() const { return _explorers; }
    std::span<const DataSlot> CookDeckSlot() const { return _cooks; }
    std::span<const DataSlot> SellerDeckSlot() const { return _sellers; }
    std::span<const DataSlot> BreakRoomSlot() const { return _beds; }
    std::span<const DataSlot> ShelvesSlot() const { return _shelves; }

    // What the server says: the unlocked conditions of a kind, and how many places there are now.
    void UpdateExplorer(const List<int>& unlockedIds, int capacity);
    void UpdateCook(const List<int>& unlockedIds, int capacity);
    void UpdateSeller(const List<int>& unlockedIds, int capacity);
    void UpdateBreakRoom(const List<int>& unlockedIds, int capacity);
    void UpdateShelves(const List<int>& unlockedIds, int capacity);

private:
    std::array<DataSlot, SlotCount> _explorers, _cooks, _sellers;
    std::array<DataSlot, BreakRoomSlotCount> _beds;
    std::array<DataSlot, ShelvesCount> _shelves;
};
