/*
 * Declares the purchase dialog in layers: a cell for one item, a view that only names the QML
 * parts, and the dialog that fills the view and is itself the scroller's source of data.
 */
#pragma once
#include "player/views/shop_view_data.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/dialogs.h"

class ShopPackageCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _itemDescription)
    PART(QQuickItem, _ownCount)
public:
    using SelectableCell::SelectableCell;
    void SetItem(const ShopCellItemData& item);
    // Static, because the scroller asks for a height by index, with no cell at hand.
    static double CalcHeight(const std::string& description);
};

// The pearl container and the shortage notice exclude each other; SetPackage shows one of them.
class ShopPackageView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _purchaseButton)
    PART(UIButton, _cancelButton)
    PART(QQuickItem, _titleText)
    PART(ScrollerCellContainer, _scroller)
    PART(QQuickItem, _pearlContainer)
    PART(QQuickItem, _freePearlBefore)
    PART(QQuickItem, _freePearlAfter)
    PART(QQuickItem, _paidPearlBefore)
    PART(QQuickItem, _paidPearlAfter)
    PART(QQuickItem, _pearlShortage)
    PART(QQuickItem, _shortageCurrentPearl)
    PART(QQuickItem, _purchasePrice)
public:
    using BaseView::BaseView;
};

// What is in the bag, and what it leaves in the purse.
class ShopPackageDialog : public DialogOf<ShopPackageView, UIDialog<UIDialogResult>>, ICellContainerDelegate {
public:
    void created() override;
    // The list comes by value: the dialog keeps its own copy, with the counts as they were on
    // opening.
    void SetPackage(const std::string& title, std::vector<ShopCellItemData> itemList, int requiredPearl,
                    int currentFreePearl, int currentPaidPearl, bool soldOut = false);
    // Ends in SetPackage, so of the two calls the later one decides what is shown.
    void SetStamina(int stamina, int currentStamina, int requiredPearl, int currentFreePearl, int currentPaidPearl);
    int NumberOfData(Scroller*) override { return int(_itemList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // Changed only together with a reload; otherwise the scroller would ask with indexes of the
    // old list.
    std::vector<ShopCellItemData> _itemList;
};

PREFAB_KEYS(ShopPackageDialog)
