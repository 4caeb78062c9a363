#pragma once
#include "player/holdings/item_views.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/stack.h"

class ReceivedItemCell : public SelectableCell {
    Q_OBJECT
    PART(QQuickItem, _name)
    PART(QQuickItem, _note) // of equipment: its skill
    PART(UIItemIcon, _itemIcon)
public:
    using SelectableCell::SelectableCell;
    void SetItem(const ItemOrEquipmentViewData& item);
};

class ReceivedItemsView : public BaseView {
    Q_OBJECT
    PART(QQuickItem, _title)
    PART(UIButton, _ok)
    PART(ScrollerCellContainer, _scrollerCellContainer)
public:
    using BaseView::BaseView;
};

// What has just been given, to look at.
class ReceivedItemsDialog : public UIStackBase, ICellContainerDelegate {
public:
    bool accepts(BaseView* view) override { return dynamic_cast<ReceivedItemsView*>(view); }
    void created() override;
    void SetData(std::vector<ItemOrEquipmentViewData> itemList, const std::string& title = {});
    void OnBackKey() override { HideBase(); }
    int NumberOfData(Scroller*) override { return int(_itemList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<ReceivedItemCell*>(cell)->SetItem(_itemList[size_t(dataIndex)]);
    }

private:
    ReceivedItemsView* _view = nullptr;
    std::vector<ItemOrEquipmentViewData> _itemList;
};
