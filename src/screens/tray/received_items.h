/*
 * Declares a dialog that lists rewards, items and equipment mixed. It is the delegate of its own
 * scroller: it keeps the rows and gives their number and content when asked.
 */
#pragma once
#include "ui/controls/reward_cells.h"
#include "ui/shell/dialogs.h"

class ReceivedItemsView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(UIButton, _ok)
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(QQmlComponent, _equipmentCellPrefab)
    SETTING(double, _itemCellHeight, 104)
    SETTING(double, _equipmentCellHeight, 156)
public:
    using BaseView::BaseView;
};

// What has just been given, to look at.
class ReceivedItemsDialog : public DialogOf<ReceivedItemsView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    // Replaces the whole list; an empty title brings the standard one.
    void SetData(std::vector<ItemOrEquipmentViewData> itemList, const std::string& title = {});
    int NumberOfData(Scroller*) override { return int(_itemList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    std::vector<ItemOrEquipmentViewData> _itemList;
};

PREFAB_KEYS(ReceivedItemsDialog)
