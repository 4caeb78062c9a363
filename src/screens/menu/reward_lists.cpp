/*
 * Shows rewards in two ways. GetRewardsDialog makes one icon for each item and scrolls the row to
 * its middle. ItemsDetailDialog lists them in a scroller, fed from the list that was set last,
 * either server rewards or items.
 */
#include "reward_lists.h"
#include "engine/templates.h"
#include "ui/text.h"

void GetRewardsDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void GetRewardsDialog::SetData(const std::string& title, const std::vector<ItemViewData>& items) {
    setText(View->_title, title);
    // Icons are added to those already in _content, so a second call extends the row rather than
    // replacing it.
    for (auto& item : items)
        if (auto* icon = Templates::make<UIItemIcon>(View->_icon, View->_content)) {
            icon->setSize({View->_size, View->_size});
            icon->SetItem(item);
        }
    const double width = View->_scroll->property("contentWidth").toDouble();
    // Puts the middle of the content in the middle of the window: 1000 wide in a window of 600
    // gives 200, and 400 wide gives -100, which centres the short row.
    View->_scroll->setProperty("contentX", (width - View->_scroll->width()) / 2);
}

void ItemsDetailDialog::created() {
    DialogOf::created();
    View->_scrollerCellContainer->Delegate = this;
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void ItemsDetailDialog::SetTitle(const std::string& title) { setText(View->_title, title); }
void ItemsDetailDialog::SetItemList(std::vector<ServerRewardData> rewards) {
    // The flag and the list are both set before the reload, because NumberOfData and CellUpdated
    // use the flag to pick the list.
    _useServerReward = true;
    _serverRewardList = std::move(rewards);
    View->_scrollerCellContainer->ReloadScroller(true);
}
void ItemsDetailDialog::SetItemList(std::vector<ItemViewData> items) {
    _useServerReward = false;
    _itemList = std::move(items);
    View->_scrollerCellContainer->ReloadScroller(true);
}
int ItemsDetailDialog::NumberOfData(Scroller*) {
    return int(_useServerReward ? _serverRewardList.size() : _itemList.size());
}
void ItemsDetailDialog::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto* cell = static_cast<ItemDetailCell*>(view);
    if (_useServerReward) cell->SetItem(_serverRewardList[size_t(dataIndex)]);
    else cell->SetItem(_itemList[size_t(dataIndex)]);
}

PREFAB(GetRewardsDialog, "screens/menu/GetRewards.qml", GetRewardsDialog)
PREFAB(ItemsDetailDialog, "screens/menu/ItemsDetail.qml", ItemsDetailDialog)
#include "moc_reward_lists.cpp"
