#include "received_items.h"
#include "data/text_manager.h"
#include "player/word.h"
#include "ui/text.h"

void ReceivedItemCell::SetItem(const ItemOrEquipmentViewData& item) {
    setText(_name, Word::ItemName(item.ItemData.ItemMasterId));
    setText(_note, item.EquipmentSkillName);
    _itemIcon->SetItem(item.ItemData);
}

void ReceivedItemsDialog::created() {
    _view = static_cast<ReceivedItemsView*>(Root);
    _view->_scrollerCellContainer->Delegate = this;
    _view->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void ReceivedItemsDialog::SetData(std::vector<ItemOrEquipmentViewData> itemList, const std::string& title) {
    _itemList = std::move(itemList);
    setText(_view->_title, title.empty() ? TextManager::Get("ui_reward_received_title") : title);
    _view->_scrollerCellContainer->ReloadScroller(true);
}

QML_TYPE(ReceivedItemCell)
QML_TYPE(ReceivedItemsView)
PREFAB(ReceivedItemsDialog, "screens/tray/ReceivedItems.qml", ReceivedItemsDialog)
#include "moc_received_items.cpp"
