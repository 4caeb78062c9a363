#pragma once
#include "base/stream.h"
#include "data/saves.h"
#include <functional>
#include <utility>
#include <vector>

class ISortableDataSource { // what the sort dialog needs of a list
public:
    virtual ~ISortableDataSource() = default;
    int SortGroup = 0; // of the rows in sort_settings and filter_settings that the dialog offers
    SortSaveType SaveType = SortSaveType::None;

    const ::SortSetting& SortSetting() const { return _setting; }
    void SetSortSetting(const ::SortSetting& setting) {
        _setting = setting;
        ApplySortSetting();
    }
    virtual void ApplySortSetting() = 0;

protected:
    ::SortSetting _setting;
    void remember() const; // the list opens like this the next time; the file follows with its next save
};

inline int sortGroupOf(SortGroupType type) {
    switch (type) {
    case SortGroupType::Food: return 8;
    case SortGroupType::Staff: return 9;
    case SortGroupType::Equipment: return 3;
    case SortGroupType::Explore: return 5;
    case SortGroupType::EquipmentSell: return 10;
    }
    return 7;
}

// The items of a list, and those of them that show, in the order the player chose.
template <class T> class SortableDataSource : public ISortableDataSource {
public:
    using GetSortedList =
        std::function<std::vector<T>(const std::vector<T>& dataSource, const ::SortSetting& setting)>;

    SortableDataSource(SortGroupType groupType, GetSortedList sort, SortSaveType saveType) : _sort(std::move(sort)) {
        SortGroup = sortGroupOf(groupType);
        SaveType = saveType;
    }

    const std::vector<T>& Source() const { return _dataSource; }
    const std::vector<T>& DataList() const { return _dataList; }
    int DataCount() const { return int(_dataList.size()); }
    const T& operator[](int index) const { return _dataList.at(size_t(index)); }
    Stream<Unit> OnBeforeChangeSort() const { return _beforeChange; } // places in the old order end here
    Stream<::SortSetting> OnChangeSort() const { return _changed; }

    void SetDataSource(std::vector<T> items) { _dataSource = std::move(items); } // shows with the next setting
    void ChangeSortOrder() {
        _setting.ToggleSortOrder();
        ApplySortSetting();
    }
    void SetIsFiltering(bool on) {
        _setting.IgnoreFiltering = !on;
        ApplySortSetting();
    }
    void ApplySortSetting() override {
        remember();
        _beforeChange.push();
        _dataList = _sort(_dataSource, _setting);
        _changed.push(_setting);
    }

private:
    GetSortedList _sort;
    std::vector<T> _dataSource, _dataList;
    Subject<Unit> _beforeChange;
    Subject<::SortSetting> _changed;
};
