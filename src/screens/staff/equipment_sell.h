/*
 * Declares the screen that sells gear, with its filter and its two confirm dialogs. The model
 * takes its list, tabs and skill filters from GearShelfModel and keeps a second source for selling
 * in bulk. The controller feeds the scroller's cells from the first source, by index, and both
 * dialogs build on one base and one view class.
 */
#pragma once
#include "gear_shelf.h"
#include "ui/controls/sort_view.h"

// Pepper buys what nobody needs: one piece, or all that a filter finds. That filter is its own; what the list shows
// does not narrow it.
class EquipmentSellModel : public GearShelfModel<EquipmentCell> {
public:
    // Sorted by the same OnShelf rule as the list, but under its own sort group and with save type
    // None, so a choice made here stays apart from the setting saved for Equipment.
    SortableDataSource<EquipmentCell> AutoSellDataSource{SortGroupType::EquipmentSell,
                                                         GearOrder::OnShelf<EquipmentCell>, SortSaveType::None};
    bool HasSellableEquipment = false;
    // StaffEquipmentModel uses the same save type, so both start from one saved setting.
    EquipmentSellModel() : GearShelfModel(SortSaveType::Equipment) {}
    void UpdateDataSource(const SortSetting& setting) override;
    Task<> RequestSellSingleEquipment(int equipmentId);
    Task<> RequestSellEquipments(std::vector<int> equipmentIds);

private:
    void sold();
};

class EquipmentSellCell : public EquipmentListCell {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _price)
public:
    using EquipmentListCell::EquipmentListCell;
    void SetData(const EquipmentCellData& gear);
};

class EquipmentSellView : public GearShelfView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _autoSell)
    PART(QQuickItem, _says)
public:
    using GearShelfView::GearShelfView;
};

class EquipmentSellViewController : public ViewController<EquipmentSellModel, EquipmentSellView>,
                                    ICellContainerDelegate {
public:
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        // The cast is unchecked: the scroller must be filled with EquipmentSellCell and nothing
        // else.
        static_cast<EquipmentSellCell*>(cell)->SetData(*Model->DataSource[dataIndex]);
    }

protected:
    void SubscribeEvent() override;

private:
    void confirmSingle(int dataIndex);
    void openFilter();
    void confirmList();
};

// The two dialogs differ in what they show, so cell and scroller are optional, while the price and
// both buttons must be there.
class EquipmentSellConfirmView : public BaseView { // of one piece, or of many
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(EquipmentSellCell, _cell)
    OPTIONAL_PART(ScrollerGridCellContainer, _scroller)
    PART(QQuickItem, _totalPrice)
    PART(UIButton, _confirm)
    PART(UIButton, _cancel)
public:
    using BaseView::BaseView;
};

class EquipmentSellConfirmDialog : public DialogOf<EquipmentSellConfirmView, UIDialog<UIDialogResult>> {
public:
    void created() override;
    // Back counts as Cancel.
    void OnBackKey() override { Hide(UIDialogResult::Cancel); }

protected:
    void Hide(UIDialogResult result);
};

class EquipmentSellConfirmSingleDialog : public EquipmentSellConfirmDialog {
public:
    void SetData(const EquipmentCellData& gear);
};

class EquipmentSellConfirmListDialog : public EquipmentSellConfirmDialog, ICellContainerDelegate {
public:
    void SetData(std::vector<EquipmentCell> equipments);
    int NumberOfData(Scroller*) override { return int(_equipments.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<EquipmentSellCell*>(cell)->SetData(*_equipments[size_t(dataIndex)]);
    }

private:
    // The dialog's own list: NumberOfData and CellUpdated both read it, so changes in the model's
    // source do not shift the rows.
    std::vector<EquipmentCell> _equipments;
};

// What may go? OK waits for a choice.
class EquipmentSellFilterViewController : public SortViewController {
protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(EquipmentSellViewController, EquipmentSellFilterViewController, EquipmentSellConfirmSingleDialog,
            EquipmentSellConfirmListDialog)
