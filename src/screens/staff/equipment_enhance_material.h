/*
 * Declares the screen on which a player chooses what to use up on one piece of gear, along with
 * its confirm and glue dialogs. The views receive data by const reference, and clicks leave them
 * as streams of ints; changing the choice is the model's work. The controller joins model and view
 * and opens the dialogs, which answer through a dialog result or a callback. The piece has to be
 * handed to the controller before the model starts, as everything offered depends on it.
 */
#pragma once
#include "equipment_enhance_material_model.h"
#include "ui/shell/dialogs.h"
#include "ui/staff/gear.h"

class EquipmentMaterialCell : public SelectableCell { // something chosen, or a free place
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int rarity MEMBER _rarity NOTIFY changed) // 0: free
    Q_PROPERTY(bool favorite MEMBER _favorite NOTIFY changed)
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _nameText)
    PART(QQuickItem, _percentageText)
public:
    using SelectableCell::SelectableCell;
    void SetData(const EquipmentMaterialCellData& data);
    void SetEmpty();

signals:
    // QML learns of a new value in these MEMBER properties through this signal. Assigning _rarity
    // or _favorite directly in C++ does not fire it, so code that sets them has to emit it
    // afterwards.
    void changed();

private:
    int _rarity = 0;
    bool _favorite = false;
};

class EquipmentOrbMaterialCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _itemIcon)
    PART(QQuickItem, _percentageText)
public:
    using SelectableCell::SelectableCell;
    void SetData(const EquipmentMaterialCellData& orb, bool canSelect);
};

// What may be used up: rows of gear, or orbs.
class EquipmentMaterialSelectList : public LivingItem, ICellContainerDelegate {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _gear)
    PART(ScrollerGridCellContainer, _orbs)
public:
    using LivingItem::LivingItem;
    // Callers get the listening side only; pushing stays with the private Subject.
    Stream<int> OnClickCell() const { return _onClickCell; }
    void Reload(const EquipmentEnhanceMaterialModel& model);
    int NumberOfData(Scroller*) override;
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void created() override;

private:
    // Not owned, and null until set. The scroller callbacks bring no model with them, so it is
    // reached through this pointer and must outlive the list's use of it.
    const EquipmentEnhanceMaterialModel* _model = nullptr;
    Subject<int> _onClickCell;
};

class EquipmentEnhanceMaterialView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(EquipmentMaterialSelectList, _selectScroller)
    PART(QQuickItem, _selectedContainer)
    PART(QQmlComponent, _selectedPrefab)
    PART(UIEquipmentIcon, _equipmentIcon)
    PART(QQuickItem, _equipmentName)
    PART(UIFaceIcon, _faceIcon)
    PART(QQuickItem, _successRate)
    PART(UIProgressBar, _chanceBar)
    PART(QQuickItem, _selectedCount)
    PART(EffectText, _beforeEffectText)
    PART(QQuickItem, _afterEffectValue)
    PART(QQuickItem, _empty)
    PART(EquipmentCount, _equipmentCount)
    PART(UIButton, _skillButton)
    PART(QQuickItem, _skillName)
    PART(UIButton, _glueButton)
    PART(UIButton, _removeButton)
    PART(UIButton, _enhanceButton)
    PART(UIButton, _closeButton)
public:
    using BaseView::BaseView;
    void SetEquipment(const EquipmentEnhanceCellData& data);
    void SetSelection(const EquipmentEnhanceMaterialModel& model);
    Stream<int> OnClickSelected() const { return _onClickSelected; }

private:
    void showSelected(const std::vector<EquipmentMaterialCellData>& list, int places);
    std::vector<EquipmentMaterialCell*> _selected;
    Subject<int> _onClickSelected;
};

class EquipmentEnhanceMaterialViewController
    : public ViewController<EquipmentEnhanceMaterialModel, EquipmentEnhanceMaterialView> {
public:
    // Empty until the owner assigns it. Calling an empty std::function throws, so it needs a test
    // first.
    std::function<void(bool hasRequestEnhance)> OnClosed;
    // Must come before the model's Init, which dereferences the equipment pointer stored here to
    // work out what to offer.
    void SetData(const EquipmentEnhanceCellData& selectedEquipment) { Model->SetData(selectedEquipment); }
    void OnBackKey() override { Hide(); }

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void Hide();
    void OpenGlueDialog();
    Task<> OpenEnhanceConfirmDialog();
};

class EquipmentEnhanceConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _percentageText)
    PART(QQuickItem, _container)
    PART(QQmlComponent, _prefab)
    PART(UIButton, _enhanceButton)
    PART(UIButton, _cancelButton)
public:
    using BaseView::BaseView;
};

class EquipmentEnhanceConfirmDialog : public DialogOf<EquipmentEnhanceConfirmView, AsyncDialogBase> {
public:
    void created() override;
    void SetData(const std::vector<EquipmentMaterialCellData>& list);
    // Leaving by the back key counts as a refusal, so it is never taken as consent to use things
    // up.
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }
};

class EquipmentGlueCell : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _itemIcon)
    PART(QQuickItem, _name)
    PART(QQuickItem, _percentage)
    PART(UIButton, _select)
public:
    using LivingItem::LivingItem;
    void SetData(const ItemViewData& glue, int percentage);
};

class EquipmentGlueView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _container)
    PART(QQmlComponent, _prefab)
public:
    using BaseView::BaseView;
};

class EquipmentGlueDialog : public DialogOf<EquipmentGlueView, UIStackBase> {
public:
    // The item arrives by reference, so a handler that needs it later must copy it, as the model's
    // SelectGlue does.
    std::function<void(const ItemViewData&)> OnGlueSelected; // not when the dialog is merely closed
    void created() override;
};

// These are the keys by which the screen stack pushes a dialog; each needs a PREFAB entry that
// ties it to a QML file and a class.
PREFAB_KEYS(EquipmentEnhanceMaterialViewController, EquipmentEnhanceConfirmDialog, EquipmentGlueDialog)
