/*
 * Works out which places of each kind are open, which can be unlocked next and what they cost. The
 * Update methods differ only in the condition kind and the array they pass to one shared routine,
 * which sets the status of every slot anew from the condition table and the server's numbers.
 */
#include "unlocked_slot.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "player/holdings/item_views.h"
#include "player/word.h"

void DataSlot::SetStatus(bool isAvailable, bool canUnlock) {
    IsAvailable = isAvailable;
    CanUnlock = canUnlock;
}

std::string DataSlot::GetLockText() const {
    return TextManager::ReplaceWithKey("ui_slot_unlock", "cost", Word::Cost(RequiredItem));
}

// The k-th condition of a kind always owns the k-th place after the free ones, unlocked or not.
static void updateSlots(UnlockedConditionType kind, std::span<DataSlot> slots, const List<int>& unlockedIds,
                        int capacity) {
    auto rows = DataManager::GetUnlockedConditions(kind);
    std::ranges::sort(rows, {}, [](auto* row) { return std::pair(row->priority, row->id); });

    // Capacity counts unlocked places too, so the rest were free from the start: capacity 3 with 1
    // unlocked id leaves 2. The clamp keeps the value within the slots if the numbers disagree.
    const size_t free = std::clamp(capacity - int(unlockedIds.size()), 0, int(slots.size()));
    int lastUnlocked = 0; // priority
    for (size_t i = 0; i < slots.size(); ++i) {
        auto& slot = slots[i];
        // With 2 free places, slot 2 takes rows[0] and slot 3 takes rows[1]. Testing i >= free
        // first matters because the subtraction is unsigned and would wrap around.
        auto* row = i >= free && i - free < rows.size() ? rows[i - free] : nullptr;
        slot.ConditionsId = row ? row->id : 0;
        if (!row || contains(unlockedIds, row->id)) {
            // Without a row, a place is either free or never to be had; with one, it is unlocked
            // here.
            slot.SetStatus(i < free || row, false);
            if (row) lastUnlocked = row->priority;
            continue;
        }
        // Conditions open in order of priority: after priority 1 is unlocked, 2 can be unlocked
        // but 3 cannot. RequiredItem is renewed only for locked places, so it means nothing on
        // others.
        slot.SetStatus(false, row->priority <= lastUnlocked + 1);
        slot.RequiredItem = itemView(row->required_item_id, row->required_item_count);
    }
}

void UnlockedSlot::UpdateExplorer(const List<int>& unlockedIds, int capacity) {
    updateSlots(UnlockedConditionType::Explore, _explorers, unlockedIds, capacity);
}
void UnlockedSlot::UpdateCook(const List<int>& unlockedIds, int capacity) {
    updateSlots(UnlockedConditionType::Cook, _cooks, unlockedIds, capacity);
}
void UnlockedSlot::UpdateSeller(const List<int>& unlockedIds, int capacity) {
    updateSlots(UnlockedConditionType::Seller, _sellers, unlockedIds, capacity);
}
void UnlockedSlot::UpdateBreakRoom(const List<int>& unlockedIds, int capacity) {
    updateSlots(UnlockedConditionType::BreakRoom, _beds, unlockedIds, capacity);
}
void UnlockedSlot::UpdateShelves(const List<int>& unlockedIds, int capacity) {
    updateSlots(UnlockedConditionType::Shelf, _shelves, unlockedIds, capacity);
}
