/*
 * Declares the four dialogs opened from the decoration screen, each with a view that names its
 * parts and a class that fills them. Only the craft question returns a result; the others just
 * close. The material and bonus dialogs are their own scroller delegates, so the vectors they hold
 * must match what the scroller was last loaded with.
 */
#pragma once
#include "decoration.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

class DecorationCraftView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _name)
    PART(QQuickItem, _cost)
    PARTS(DecorationMaterialCell, _materials)
    PART(UIButton, _ok)
    PART(UIButton, _cancel)
public:
    using BaseView::BaseView;
};

// Closes with Ok or Cancel and does no crafting itself: the opener reads the result and starts the
// request.
class DecorationCraftDialog : public DialogOf<DecorationCraftView, UIDialog<UIDialogResult>> {
public:
    void created() override;
    void SetData(const DecorationData& part, const std::vector<DecorationMaterialData>& materials);
    // Leaving by the back key counts as a refusal, so nothing is crafted.
    void OnBackKey() override { hide(UIDialogResult::Cancel); }

private:
    void hide(UIDialogResult result);
};

class DecorationCraftConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    PART(QQuickItem, _name)
    PART(QQuickItem, _note)
    PART(UIButton, _ok)
    PART(UIAnimator, _show)
    PART(StaffStandingImage, _maker)
    SETTING(QString, makerAsset, "")
public:
    using BaseView::BaseView;
};

// Shown once a part has been crafted. SetData both fills it and starts the show, so it is meant to
// be called once per dialog.
class DecorationCraftConfirmDialog : public DialogOf<DecorationCraftConfirmView, UIStackBase> {
public:
    void created() override;
    void SetData(const DecorationData& part);
    void OnBackKey() override; // first to the end of the show: nobody leaves without having seen it

private:
    // Runs across several frames, waiting for the animation before the figure changes its pose.
    Task<> show();
};

class DecorationMaterialView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _grid)
    PART(UIButton, _close)
public:
    using BaseView::BaseView;
};

// Takes its list by value and keeps it, so the amounts are those at the time of opening.
class DecorationMaterialDialog : public DialogOf<DecorationMaterialView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(std::vector<ItemViewData> materials);
    int NumberOfData(Scroller*) override { return int(_materials.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        auto& material = _materials[size_t(dataIndex)];
        // The grid's cells must be DecorationMaterialCell, as the cast is not checked. The short
        // SetMaterial is used because owned items have no cost to compare.
        static_cast<DecorationMaterialCell*>(cell)->SetMaterial(material.ItemMasterId, material.ItemCount);
    }

private:
    std::vector<ItemViewData> _materials;
};

class DecorationBonusDialogCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _title)
    PART(QQuickItem, _description)
    PART(UIProgressBarWithNumber, _progress)
    PART(QQuickItem, _clearLabel)
    PART(QQuickItem, _unlockedBase)
    PART(QQuickItem, _lockedBase)
public:
    using SelectableCell::SelectableCell;
    // Progress is drawn from Count and TargetCount, while Unlocked() alone chooses between the
    // open and the finished look.
    void SetData(const DecorationBonusDialogCellData& data);
};

class DecorationBonusView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButtonGroup, _tabGroup)
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _close)
    PART(StaffStandingImage, _maker)
    SETTING(QString, makerAsset, "")
public:
    using BaseView::BaseView;
};

class DecorationBonusDialog : public DialogOf<DecorationBonusView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(std::vector<DecorationBonusDialogCellData> list);
    // Expects the name of a button in the tab group, since the same name both filters the list and
    // lights the button.
    void ChangeTab(const std::string& tabName);
    int NumberOfData(Scroller*) override { return int(_shown.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<DecorationBonusDialogCell*>(cell)->SetData(_shown[size_t(dataIndex)]);
    }

private:
    // _all keeps each bonus as given; _shown is the current tab's copy, and it is the one the
    // scroller's indexes refer to. ChangeTab rebuilds it before each reload.
    std::vector<DecorationBonusDialogCellData> _all, _shown;
};

PREFAB_KEYS(DecorationCraftDialog, DecorationCraftConfirmDialog, DecorationMaterialDialog, DecorationBonusDialog)
