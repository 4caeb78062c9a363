/*
 * Shows a list of rewards in which items and equipment are mixed, each kind with its own prefab
 * and row height. The callbacks set in created() let the scroller ask for these by index; SetData
 * then stores the list and reloads, and CellUpdated fills the rows.
 */
#include "received_items.h"
#include "data/text_manager.h"
#include "ui/staff/skill_dialog.h"
#include "ui/text.h"

void ReceivedItemsDialog::created() {
    DialogOf::created();
    auto* list = View->_scrollerCellContainer;
    list->Delegate = this;
    const auto isEquipment = [this](int index) { return _itemList[size_t(index)].ItemData.IsEquipment(); };
    // Prefab and height have to be chosen by the same test, or a row gets the wrong space: by
    // default 156 for equipment and 104 for an item.
    list->getCellPrefab = [=, this](int index) {
        return isEquipment(index) ? View->_equipmentCellPrefab : list->_cellPrefab;
    };
    list->getCellViewSize = [=, this](int index) {
        return isEquipment(index) ? View->_equipmentCellHeight : View->_itemCellHeight;
    };
    list->cellInstantiated = [this](SelectableCell* cell) {
        if (auto* gear = qobject_cast<ReportRewardEquipmentCell*>(cell))
            gear->OnClickSkill().subscribe(mine, [this](int index) {
                auto& item = _itemList[size_t(index)];
                CreateEquipmentSkillDialog(item.EquipmentSkillName, item.EquipmentSkillDescription);
            });
    };
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// The list is stored before the reload, because the callbacks index into _itemList.
void ReceivedItemsDialog::SetData(std::vector<ItemOrEquipmentViewData> itemList, const std::string& title) {
    _itemList = std::move(itemList);
    setText(View->_title, title.empty() ? TextManager::Get("ui_reward_received_title") : title);
    View->_scrollerCellContainer->ReloadScroller(true);
}

void ReceivedItemsDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto& item = _itemList[size_t(dataIndex)];
    const bool ground = dataIndex % 2 == 0;
    if (auto* gear = qobject_cast<ReportRewardEquipmentCell*>(cell)) {
        gear->SetEquipment(item);
        return gear->SetAlternatingColor(ground);
    }
    // The static cast relies on the list's own cell prefab being a ReportRewardItemCell.
    auto* row = static_cast<ReportRewardItemCell*>(cell);
    row->SetItem(item.ItemData);
    row->SetAlternatingColor(ground);
}

PREFAB(ReceivedItemsDialog, "screens/tray/ReceivedItems.qml", ReceivedItemsDialog)
#include "moc_received_items.cpp"
