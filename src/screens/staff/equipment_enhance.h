/*
 * Declares the shelf for choosing a piece to tune: a model that lists the pieces, a cell that
 * shows one, and the controller that joins them. The controller is the scroller's delegate, so
 * rows are pulled from the model by index, while clicks travel back as indices through the cell's
 * streams.
 */
#pragma once
#include "equipment_enhance_data.h"
#include "gear_shelf.h"
#include "player/staff/staff_list_conditions.h"

// Which piece shall be tuned?
class EquipmentEnhanceModel : public GearShelfModel<EquipmentEnhanceCellData> {
public:
    EquipmentEnhanceModel() : GearShelfModel(SortSaveType::EquipmentEnhance) {}
    // Has to come before the list is built, which asks these conditions about each wearer. It
    // doesn't rebuild a list that is already there.
    void SetData(const StaffListConditions& conditions) { _staffListConditions = conditions; }
    void UpdateDataSource(const SortSetting& setting) override;
    void Reload(); // after a tuning
    Task<> RequestFavorite(int dataIndex, bool isFavorite);

private:
    StaffListConditions _staffListConditions; // they know who is away exploring
};

class EquipmentEnhanceCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool favorite MEMBER _favorite NOTIFY changed)
    Q_PROPERTY(bool worn MEMBER _worn NOTIFY changed)
    Q_PROPERTY(bool away MEMBER _away NOTIFY changed) // with somebody who explores
    Q_PROPERTY(bool complete MEMBER _complete NOTIFY changed)
    PART(GearCard, _selectButton)
    PART(UIButton, _favoriteButton)
    PART(UIFaceIcon, _staffIcon)
public:
    using SelectableCell::SelectableCell;
    // A wish to change the heart: on is the state after the click, not the one before.
    struct Favorite {
        int dataIndex;
        bool on;
    };
    void SetData(const EquipmentEnhanceCellData& data);
    Stream<int> OnClickSelect() const;
    Stream<int> OnClickSkill() const;
    Stream<Favorite> OnToggleFavorite() const { return _onToggleFavorite; }

signals:
    void changed();

protected:
    void created() override;

private:
    // Sends the signal shared by all four flags, so the others must be set before it is called.
    void SetFavorite(bool isOn);
    bool _favorite = false, _worn = false, _away = false, _complete = false;
    Subject<Favorite> _onToggleFavorite;
};

class EquipmentEnhanceView : public GearShelfView {
    Q_OBJECT
    QML_ELEMENT
public:
    using GearShelfView::GearShelfView;
};

class EquipmentEnhanceViewController : public ViewController<EquipmentEnhanceModel, EquipmentEnhanceView>,
                                       ICellContainerDelegate {
public:
    void SetData(const StaffListConditions& conditions) { Model->SetData(conditions); }
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    // The cast is unchecked: the scroller may make no other kind of cell.
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<EquipmentEnhanceCell*>(cell)->SetData(Model->DataSource[dataIndex]);
    }

protected:
    void SubscribeEvent() override;

private:
    // The index has to be that of the current, sorted list.
    void openMaterials(int dataIndex);
};

PREFAB_KEYS(EquipmentEnhanceViewController)
