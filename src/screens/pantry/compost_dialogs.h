/*
 * Declares the question asked before composting and the dialog that celebrates a new farm level.
 * The compost screen pushes both and then hands over their contents; only the question returns an
 * answer.
 */
#pragma once
#include "player/views/item_view_data.h"
#include "ui/controls/reward_cells.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

class CompostConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(UIButton, _ok)
    PART(UIButton, _cancel)
    PART(StaffStandingImage, _farmer)
    SETTING(QString, farmerAsset, "")
public:
    using BaseView::BaseView;
};

class CompostConfirmDialog : public DialogOf<CompostConfirmView, UIDialog<UIDialogResult>>, ICellContainerDelegate {
public:
    void created() override;
    // Takes the list over and reloads the rows from it.
    void SetItems(std::vector<ItemViewData> items);
    // Leaving by the back key counts as a no.
    void OnBackKey() override { hide(UIDialogResult::Cancel); }
    int NumberOfData(Scroller*) override { return int(_items.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    void hide(UIDialogResult result);
    std::vector<ItemViewData> _items;
};

// Besides these parts the QML needs a boolean property "grown". It is read by name, and a missing
// one reads as false, so the show would wait without end and the back key would not close the
// dialog.
class CompostLevelUpView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _beforeLevel)
    PART(QQuickItem, _afterLevel)
    PART(QQuickItem, _itemContainer)
    PART(QQmlComponent, _itemPrefab)
    PART(UIButton, _close)
    PART(StaffStandingImage, _farmer)
    PART(UIAnimator, _show)
    SETTING(QString, farmerAsset, "")
public:
    using BaseView::BaseView;
};

class CompostLevelUpDialog : public DialogOf<CompostLevelUpView, UIStackBase> {
public:
    void created() override;
    // Also starts the show, so it is called once, after the push.
    void SetData(int beforeLevel, int afterLevel, const std::vector<ItemViewData>& candidateItems);
    void OnBackKey() override; // first to the end of the show, as a tap does

private:
    Task<> show();
};

PREFAB_KEYS(CompostConfirmDialog, CompostLevelUpDialog)
