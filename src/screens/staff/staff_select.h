/*
 * Declares a selection screen whose model carries all the settings an opener can make and whose
 * controller reports the choice as a staff id. The setters merely write into the model; Init and
 * OnStart read them later, so they belong right after the push. One flag, HasInitialJobFilter,
 * decides between a fixed job with the large header and job tabs with the small one.
 */
#pragma once
#include "player/staff/sort_staff.h"
#include "ui/controls/sort_buttons.h"
#include "ui/shell/controllers.h"
#include "ui/staff/staff_cell.h"

// Who takes a place? One screen for every kind of place. It only tells the choice; its opener acts on it:
//   auto* select = GlobalCanvas::MainStack()->Push<StaffSelectViewController>(Prefab::StaffSelectViewController);
//   select->InitSaveType(SortSaveType::StaffSelectDeck);
//   select->SetMode(job, conditions); // or SetModeWithoutJobFilter(conditions)
//   select->OnSelectStaff().subscribe(mine, [this](int staffId) { … });
class StaffSelectModel : public BaseModel {
public:
    SortableDataSource<StaffCell> DataSource{SortGroupType::Staff, SortStaff::SortStaffs,
                                             SortSaveType::StaffSelectDeck};
    StaffJobType InitialJobType = StaffJobType::Cook;
    bool HasInitialJobFilter = true; // false: tabs for all jobs
    // Used well beyond loading: it also judges each card again, tells who is already in the deck,
    // and names the target and the required ability.
    StaffListConditions ListConditions;
    // Init hands it to DataSource once. Changed later, the source would keep the old type while
    // SetJobFilter stores under the new one.
    SortSaveType SaveType = SortSaveType::StaffSelectDeck;
    int ComparedStaffId = 0; // who stands there now

    StaffSelectDeckType TargetType() const { return ListConditions.TargetType; }
    void Init() override;
    void SetJobFilter(const std::string& jobFilter);
    WeatherViewData GetWeatherData() const;
    StaffCell Refreshed(int dataIndex) const; // a screen above may have judged them by other rules
    const StaffCellData* Compared() const;
};

class StaffSelectView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerGridCellContainer, _scrollerCellContainer)
    PART(UIButton, _close)
    PART(UIButtonGroup, _jobButtonGroup)
    PART(QQuickItem, _requiredParameter)
    PART(QQuickItem, _requiredParameterText)
    PART(UITypeIcon, _requiredParameterLabel)
    PART(StatusHeader, _statusHeaderSmall)
    PART(StatusHeader, _statusHeaderLarge)
    PART(SortViewButton, _sortViewButton)
public:
    using BaseView::BaseView;
    void SetHasInitialJobFilter(bool hasInitialJobFilter);
    // Takes the same flag as SetHasInitialJobFilter, so the header filled is the one that is
    // visible.
    StatusHeader* GetStatusHeader(bool hasInitialJobFilter) const {
        return hasInitialJobFilter ? _statusHeaderLarge : _statusHeaderSmall;
    }
    void SetRequiredParameter(StaffRestrictType abilityType, int value);
};

class StaffSelectViewController : public ViewController<StaffSelectModel, StaffSelectView>, ICellContainerDelegate {
public:
    void InitSaveType(SortSaveType saveType) { Model->SaveType = saveType; }
    void SetMode(StaffJobType initialJobType, const StaffListConditions& conditions);
    void SetModeWithoutJobFilter(const StaffListConditions& conditions);
    // Read whenever a card is filled, so cards already drawn don't change until they are filled
    // again.
    void CompareWith(int staffId) { Model->ComparedStaffId = staffId; } // cards tell who does better; 0: nobody
    // Pushes after the screen was told to hide, and only for a confirmed choice; an opener that
    // must act on a cancel hears nothing here.
    Stream<int> OnSelectStaff() const { return _onSelectStaff; }
    int NumberOfData(Scroller*) override { return Model->DataSource.DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

protected:
    void SubscribeEvent() override;
    void OnStart() override;

private:
    void ChangeJobFilter(const std::string& jobFilter);
    void SelectCell(int dataIndex);
    void LongTouchCell(int dataIndex);
    void ShowSelectConfirm(const StaffCellData& staff);
    void choose(int staffId);
    Subject<int> _onSelectStaff;
};

PREFAB_KEYS(StaffSelectViewController)
