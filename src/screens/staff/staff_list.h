/*
 * Declares a staff list that opens on a chosen job and can switch between jobs. The model holds
 * the list and its filter, the view names the parts of the QML scene, and the controller joins
 * them and serves the scroller as its delegate. The first job has to be set before the model's
 * Init, which reads it once.
 */
#pragma once
#include "player/staff/sort_staff.h"
#include "ui/controls/sort_buttons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/staff_cell.h"

// Everyone who works here, one job at a time.
class StaffModel : public BaseModel {
public:
    SortableDataSource<StaffCell> DataSource{SortGroupType::Staff, SortStaff::SortStaffs, SortSaveType::StaffList};
    StaffJobType InitialJobType = StaffJobType::Cook;
    void Init() override;
    // Filters the list and then tells the listeners of OnChangeTab, so they find the new setting
    // in place.
    void SetStaffType(StaffJobType jobType);
    void ReloadDataSource();
    void OpenGallery();
    Stream<StaffJobType> OnChangeTab() const { return _onChangeTab; }

private:
    Subject<StaffJobType> _onChangeTab;
};

class StaffView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(SortViewButton, _sortViewButton)
    PART(UIButtonGroup, _tabGroup)
    PART(ScrollerGridCellContainer, _staffScroller)
    PART(UIBack, _uiBack)
    PART(UIButton, _galleryButton)
public:
    using BaseView::BaseView;
};

class StaffViewController : public ViewController<StaffModel, StaffView>, ICellContainerDelegate {
public:
    void OnUncovered() override { Model->ReloadDataSource(); } // somebody's bond may have grown
    // Only stores the job. On a list already initialised it moves no tab; that takes SetStaffType.
    void SetMode(StaffJobType initialJobType) { Model->InitialJobType = initialJobType; }
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(StaffViewController)
