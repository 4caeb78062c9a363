/*
 * Declares the list of staff and their gear. The model holds the source and the conditions, the
 * cell draws one member and reports clicks by row, and the controller answers the scroller's
 * requests through Refreshed. Selecting and long touch use the same row index into DataSource.
 */
#pragma once
#include "player/staff/sort_staff.h"
#include "ui/controls/sort_buttons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/gear.h"
#include "ui/staff/staff_info.h"

// Who carries what, and the way to tuning and selling.
class StaffEquipmentListModel : public BaseModel {
public:
    SortableDataSource<StaffCell> DataSource{SortGroupType::Staff, SortStaff::SortStaffs,
                                             SortSaveType::StaffEquipmentList};
    // Used again by Refreshed and passed on to the tuning screen.
    StaffListConditions Conditions; // of the moment the screen opened
    int EquipmentCount() const;
    int MaxEquipmentCount() const;
    void Init() override;
    void SetStaffType(StaffJobType jobType);
    // dataIndex must be a row of DataSource as now filtered.
    StaffCell Refreshed(int dataIndex) const; // a screen above may have judged them by other rules
    Stream<StaffJobType> OnChangeTab() const { return _onChangeTab; }

private:
    Subject<StaffJobType> _onChangeTab;
};

class StaffEquipmentCell : public LongTouchCell {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int rarity MEMBER _rarity NOTIFY rarityChanged) // of the gear; 0: none
    PART(StaffInfoNode, _staffInfoNode)
    PART(QQuickItem, _equipmentText)
    PART(QQuickItem, _equipmentIcon)
    PART(UIRarity, _equipmentRarity)
    PART(UIButton, _equipmentChange)
    PART(QQuickItem, _exploringCover)
public:
    using LongTouchCell::LongTouchCell;
    void SetData(const StaffCellData& data, SortType sortType);
    // The index is read at the time of the click, so a cell that has since been given another row
    // reports the new one.
    Stream<int> OnClickChangeEquipment() const {
        return _equipmentChange->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
    }

signals:
    void rarityChanged();

private:
    // Called from SetData; it needs StaffId as well as the gear fields, since the icon is looked
    // up in the inventory.
    void SetEquipment(const StaffCellData& data);
    int _rarity = 0;
};

class StaffEquipmentListView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _scrollerCellContainer)
    PART(UIBack, _uiBack)
    PART(SortViewButton, _sortViewButton)
    PART(UIButtonGroup, _tabGroup)
    PART(UIButton, _enhanceButton)
    PART(UIButton, _sellButton)
    PART(EquipmentCount, _equipmentCount)
public:
    using BaseView::BaseView;
};

// The delegate base is private, so the class has to hand itself to the scroller, as SubscribeEvent
// does.
class StaffEquipmentListViewController : public ViewController<StaffEquipmentListModel, StaffEquipmentListView>,
                                         ICellContainerDelegate {
public:
    void OnUncovered() override; // the screen above may have changed the gear
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        // The current SortType goes along, so the staff info in a row follows the sorting of the
        // list.
        static_cast<StaffEquipmentCell*>(cell)->SetData(*Model->Refreshed(dataIndex),
                                                        Model->DataSource.SortSetting().SortType);
    }

protected:
    void SubscribeEvent() override;
    // The first draw takes the same way as a return from another screen.
    void OnStart() override { OnUncovered(); }

private:
    void SelectCell(int dataIndex);
};

PREFAB_KEYS(StaffEquipmentListViewController)
