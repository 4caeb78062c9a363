#pragma once
#include "base/record.h"
#include <array>
#include <vector>

struct DecorationsMaster;
namespace Definition {
struct DecorationStatus;
struct Item;
} // namespace Definition

class DecorationInventory {
public:
    int UnlockedDecorationCount = 0; // those that count for bonuses: not the default ones

    void UpdateUnlockedDecorations(const List<Definition::Item>& unlockedDecorations);
    void UpdateSettingDecorations(const Definition::DecorationStatus& status);

    bool IsUnlockedDecoration(int itemId) const;
    bool IsSetting(int itemId) const;
    std::vector<const DecorationsMaster*> GetSettingDecorationMasters() const; // the placed ones

private:
    std::vector<int> _unlockedItemIds;
    std::array<int, 7> _placedItemIds{}; // by slot; 0: nothing there
};
