/*
 * Pairs each view, a set of named QML parts, with the dialog that fills and closes it.
 * ProfileDialog and NameEditDialog work as a chain, the second returning a name to the first.
 * ItemListView and ItemDetailCell are general enough to serve other lists of items or rewards
 * besides ItemsDialog.
 */
#pragma once
#include "player/holdings/item_inventory.h"
#include "ui/controls/icons.h"
#include "ui/controls/input.h"
#include "ui/controls/list.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

// Who the player is, and what lies in the basket and the purse.

class ProfileView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _userName)
    PART(QQuickItem, _userId)
    PART(QQuickItem, _restaurantLevel)
    PART(QQuickItem, _farmLevel)
    PART(QQuickItem, _stock)
    PART(QQuickItem, _bestScoreDaily)
    PART(QQuickItem, _bestScoreMonthly)
    PART(UIButton, _editName)
    PART(UIButton, _copyId)
    PART(UIButton, _close)
    PART(QQuickItem, _house)
    PART(StaffStandingImage, _assistant)
public:
    using BaseView::BaseView;
};
// Keeps no player data in members: SetProfile writes it to the labels, and the name and the id are
// read back from there to be edited or copied.
class ProfileDialog : public DialogOf<ProfileView, UIStackBase> {
public:
    void created() override;
    void SetProfile(const std::string& userName, const std::string& userId, int restaurantLevel, int farmLevel,
                    int maxStock, int bestScoreDaily, int bestScoreMonthly);
    // Pushes a name only if it differs from the one shown, and after the label has changed.
    Stream<std::string> OnChangeUserName() const { return _onChangeUserName; }

private:
    void editName();
    void copyId();
    Subject<std::string> _onChangeUserName;
};

class NameEditView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(UIInput, _nameField)
public:
    using BaseView::BaseView;
};
// Hands back the new name; the old one when the player leaves.
class NameEditDialog : public DialogOf<NameEditView, UIDialog<std::string>> {
public:
    void created() override;
    // Fills the field and also sets the name that the back key returns, so it belongs right after
    // the push.
    void SetName(const std::string& name);
    // Closes with the original name, so the caller gets a name on this way out as well.
    void OnBackKey() override;

private:
    std::string _originalName;
};

// A row with icon, name and description, filled either from an item or from a server reward.
class ItemDetailCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemDescription)
    OPTIONAL_PART(UIButton, _buyButton)
public:
    using SelectableCell::SelectableCell;
    // With the default, the buy button is hidden where the cell has one.
    void SetItem(const ItemViewData& item, bool purchasable = false);
    void SetItem(const ServerRewardData& reward);
};

// The title is optional because ItemsDialog sets none, while a list with a changing heading can
// have one.
class ItemListView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _title)
    PART(UIButton, _close)
    PART(ScrollerCellContainer, _scrollerCellContainer)
public:
    using BaseView::BaseView;
};
// Is itself the delegate of its scroller, which asks it for the number of rows and for their
// contents.
class ItemsDialog : public DialogOf<ItemListView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    // Fetches the list anew; created calls it for the first load too.
    void OnUncovered() override;
    int NumberOfData(Scroller*) override { return int(_itemList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // The state at the last fetch. Row indexes point into it, so a change to it needs a reload of
    // the scroller.
    std::vector<ItemInventory::ListedItem> _itemList;
};

class VirtualCurrencyView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _paidCount)
    PART(QQuickItem, _freeCount)
public:
    using BaseView::BaseView;
};
class VirtualCurrencyDialog : public DialogOf<VirtualCurrencyView, UIStackBase> {
public:
    void created() override;
    void SetVirtualCurrency(int paid, int free);
};

PREFAB_KEYS(ProfileDialog, NameEditDialog, ItemsDialog, VirtualCurrencyDialog)
