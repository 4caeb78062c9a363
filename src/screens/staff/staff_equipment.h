/*
 * Declares the screen for one staff member's gear. The controller is handed the staff through
 * SetStaffData, the model keeps the list in DataSource and the rest in ViewData, and one stream
 * tells the controller to draw both again. The scroller asks the controller for its rows by index,
 * and such an index comes back as the argument of EquipItem.
 */
#pragma once
#include "player/holdings/equipment_inventory.h"
#include "player/staff/staff_room.h"
#include "player/views/staff_view_data.h"
#include "ui/controls/sort_buttons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/gear.h"
#include "ui/staff/staff_info.h"

// One staff member and the gear that nobody wears.
class StaffEquipmentModel : public BaseModel {
public:
    SortableDataSource<EquipmentCell> DataSource;
    // UpdateDataSource and UpdateViewData fill it, while Coin is written by the controller.
    StaffEquipmentViewData ViewData;
    StaffCell StaffData; // shared: the list below shows the new gear, too
    std::vector<int> DisableFilterCategories;

    StaffEquipmentModel();
    void SetStaff(StaffCell staff);
    void Init() override;
    // dataIndex counts the rows of DataSource as now filtered and sorted, not those of the
    // inventory.
    void EquipItem(int dataIndex);
    void DetachEquipment();
    Stream<> OnUpdateEquipment() const { return _onUpdateEquipment; }

private:
    // With reload false the caller has to set a sort setting itself.
    void UpdateDataSource(bool reload);
    void UpdateViewData();
    // The common end of putting on and taking off, which differ in the request they pass.
    Task<> change(Call<bool> request);
    Subject<> _onUpdateEquipment;
};

class StaffEquipmentView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(EquipmentCount, _equipmentCount)
    PART(StaffInfoNode, _staffInfoNode)
    PART(QQuickItem, _empty)
    PART(QQuickItem, _equipmentContainer)
    PART(QQuickItem, _equipmentName)
    PART(UIEquipmentIcon, _equipmentIcon)
    PART(EffectText, _equipmentEffect)
    PART(QQuickItem, _equipmentSkillName)
    PART(UIButton, _equipmentSkillButton)
    PART(QQuickItem, _equipmentPlusValue)
    PART(QQuickItem, _emptyList)
    PART(QQuickItem, _backsAndHeaders)
    PART(QQuickItem, _coin)
    PART(QQuickItem, _detachCost)
    PART(SortViewButton, _sortViewButton)
    PART(UIButton, _detachButton)
    PART(ScrollerGridCellContainer, _scrollerCellContainer)
public:
    using BaseView::BaseView;
    void SetStaffData(const StaffEquipmentViewData& data);
};

class StaffEquipmentViewController : public ViewController<StaffEquipmentModel, StaffEquipmentView>,
                                     ICellContainerDelegate {
public:
    // The staff must not be null, and has to be set before the model's Init runs.
    void SetStaffData(StaffCell staff) { Model->SetStaff(std::move(staff)); }
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(StaffEquipmentViewController)
