#pragma once
#include "base/record.h"
#include "enums.h"

// How a list is sorted and filtered. The first four members are kept for the next time; the rest belongs to the list
// that shows now.
struct SortSetting {
    RECORD_MEMBERS(SortSetting, (::SortType, SortType, ::SortType::Date), (bool, IsDescending, true),
                   (List<FilterType>, FilterTypes), (FilterType, SaveTabFilter, FilterType::None))
    bool IgnoreFiltering = false, HasFilterText = false, SortFavorite = false;
    std::string FilterText;
    FilterType TabFilter = FilterType::None;

    void ClearFilter(bool withTab) {
        FilterTypes.clear();
        if (withTab) TabFilter = FilterType::None;
    }
};
