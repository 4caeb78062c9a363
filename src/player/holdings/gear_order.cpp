/*
 * Filters and orders gear for two kinds of list. ForStaff returns a sorted copy of the pieces for
 * one job. OnShelf works on indices, so that its template can apply the result to elements of
 * other types. Both share the filter by ability.
 */
#include "gear_order.h"
#include "base/find.h"
#include <numeric>
#include <tuple>

namespace GearOrder {
constexpr int FirstType = int(FilterType::EnhanceJapanese), LastType = int(FilterType::EnhancePower);

static FilterType filterOf(EnhanceType type) { // 11, 12, 13, 21, …: 301, 302, 303, 304, …
    return FilterType(FirstType + (int(type) / 10 - 1) * 3 + int(type) % 10 - 1);
}

EnhanceType TypeOf(FilterType filter) {
    // The reverse of filterOf: 305 gives place 4, so tens 2 and ones 2, which is type 22.
    const int place = int(filter) - FirstType;
    return place < 0 || place > 8 ? EnhanceType::None : EnhanceType((place / 3 + 1) * 10 + place % 3 + 1);
}

// Some of a group narrow the list; none or all do not.
static bool narrows(const SortSetting& setting, int first, int last) {
    int chosen = 0;
    for (int type = first; type <= last; type++) chosen += contains(setting.FilterTypes, FilterType(type));
    // With nine types last - first is 8, so 1 to 8 chosen types narrow the list and all 9 do not.
    return chosen > 0 && chosen <= last - first;
}

static void keepTypes(auto& gear, const SortSetting& setting, auto typeOf) {
    if (narrows(setting, FirstType, LastType))
        std::erase_if(gear, [&](auto& one) { return !contains(setting.FilterTypes, filterOf(typeOf(one))); });
}

std::vector<EquipmentCell> ForStaff(const std::vector<EquipmentCell>& source, const SortSetting& setting) {
    auto gear = source;
    if (setting.HasTabFilter()) { // 201 to 203, by job: the tens of the types they use
        // Tab 202 gives 2, which keeps types such as 21 and drops 11 or 31.
        const int tens = int(setting.TabFilter) - int(FilterType::Cook) + 1;
        std::erase_if(gear, [=](auto& piece) { return int(piece->EnhanceType) / 10 != tens; });
    }
    keepTypes(gear, setting, [](auto& piece) { return piece->EnhanceType; });
    const bool byValue = setting.SortType == SortType::EnhancedValue;
    // A sort type other than value or ability orders by ability, and then descending whatever the
    // setting says.
    const bool descending = setting.IsDescending || (!byValue && setting.SortType != SortType::EnhanceType);
    std::ranges::sort(gear, {}, [=](auto& piece) {
        const int key = byValue ? piece->EquipmentEnhancedValue() : int(piece->EnhanceType);
        // Negating the key turns only the key round: 80 and 50 become -80 and -50, so 80 comes
        // first. Equal keys still go by ascending id, which makes the order definite.
        return std::pair(descending ? -key : key, piece->EquipmentId);
    });
    return gear;
}

FilterType TabToFilter(const std::string& tab) {
    static const char* types[] = {"Japanese", "Western", "Oriental",  "Service", "Popular",
                                  "Offer",    "Heart",   "Technique", "Power"};
    // The position in the array is the offset of the filter, so its order must match the enum:
    // "Service" at 3 gives 304.
    for (int i = 0; i < 9; i++)
        if (types[i] == tab) return FilterType(FirstType + i);
    return tab == "Promote" ? FilterType::PromotedEquipment : FilterType::None;
}

std::vector<size_t> OnShelf(const std::vector<const EquipmentCellData*>& gear, const SortSetting& setting) {
    // Starts with the index of each piece; the filters below strike indices out, and gear itself
    // stays as it is.
    std::vector<size_t> shown(gear.size());
    std::iota(shown.begin(), shown.end(), size_t(0));
    const auto chosen = [&](FilterType type) { return contains(setting.FilterTypes, type); };
    const auto keep = [&](auto test) { std::erase_if(shown, [&](size_t i) { return !test(*gear[i]); }); };
    if (chosen(FilterType::PromotedEquipment)) keep([](auto& piece) { return piece.IsPromoted; });
    const bool skilled = chosen(FilterType::EquipmentSkill);
    // Both chosen or neither chosen cancel out; only one of them alone filters.
    if (skilled != chosen(FilterType::NoEquipmentSkill))
        keep([=](auto& piece) { return piece.HasSkill() == skilled; });
    keepTypes(shown, setting, [&](size_t i) { return gear[i]->EnhanceType; });
    constexpr int rarities = int(FilterType::EquipmentRarity1);
    if (narrows(setting, rarities, int(FilterType::EquipmentRarity5)))
        keep([&](auto& piece) { return chosen(FilterType(rarities + piece.Rarity - 1)); });
    // Worn pieces come first, because false sorts before true. Only the plus value follows
    // IsDescending; type and rarity always ascend, and full ties keep the order of the source.
    std::ranges::stable_sort(shown, {}, [&](size_t i) {
        auto& piece = *gear[i];
        return std::tuple(!piece.IsEquipped(), piece.EnhanceType, piece.Rarity,
                          setting.IsDescending ? -piece.PlusValue : piece.PlusValue);
    });
    return shown;
}
} // namespace GearOrder
