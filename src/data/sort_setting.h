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

    bool HasTabFilter() const { return TabFilter != FilterType::None; }
    bool IsFiltering() const { return !FilterTypes.empty() || !FilterText.empty(); }
    void SetTabFilter(FilterType filter) { TabFilter = filter; }
    void SetTabFilterByStaffJob(StaffJobType job) {
        TabFilter = job == StaffJobType::Explorer ? FilterType::Explorer
                    : job == StaffJobType::Seller ? FilterType::Seller
                                                  : FilterType::Cook;
    }
    void ToggleSortOrder() { IsDescending = !IsDescending; }
    void ClearFilter(bool withTab) {
        FilterTypes.clear();
        if (withTab) TabFilter = FilterType::None;
    }

    // Filters of one group count only when some of them are chosen, but not all.
    static bool IsActiveFilters(std::initializer_list<bool> chosen) {
        return std::ranges::count(chosen, true) % std::max<std::ptrdiff_t>(1, std::ptrdiff_t(chosen.size())) != 0;
    }
};
