/*
 * Declares a window that lays rewards out as icons and one that lists them with name and
 * description, the latter built from the list view and the cell of the profile screens.
 */
#pragma once
#include "profile.h"

// Several rewards in one window.

class GetRewardsView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(QQuickItem, _title)
    PART(QQmlComponent, _icon)
    PART(QQuickItem, _content)
    PART(QQuickItem, _scroll)
    SETTING(double, _size, 200)
public:
    using BaseView::BaseView;
};
class GetRewardsDialog : public DialogOf<GetRewardsView, UIStackBase> {
public:
    void created() override;
    void SetData(const std::string& title, const std::vector<ItemViewData>& items);
};

class ItemsDetailDialog : public DialogOf<ItemListView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetTitle(const std::string& title);
    // Wraps the reward in a list of one, so it replaces what was shown before.
    void SetItem(const ServerRewardData& reward) { SetItemList(std::vector{reward}); }
    void SetItemList(std::vector<ServerRewardData> rewards);
    void SetItemList(std::vector<ItemViewData> items);
    int NumberOfData(Scroller*) override;
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // Tells which list the rows come from; the other one may still hold older entries, which are
    // not read.
    bool _useServerReward = false;
    std::vector<ItemViewData> _itemList;
    std::vector<ServerRewardData> _serverRewardList;
};
