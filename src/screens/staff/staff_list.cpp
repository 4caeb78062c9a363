/*
 * Shows the staff of one job as a grid, with tabs, sorting, profiles and a gallery. A tab click
 * goes to the model, which changes the filter and pushes the job; the controller answers by
 * marking that job's button, so a job set from code and one clicked take the same path. The
 * scroller asks back through the delegate, and CellUpdated fills a cell from its index in the data
 * source.
 */
#include "staff_list.h"
#include "player/user_manager.h"
#include "screens/bonds/open.h"

void StaffModel::Init() {
    DataSource.SetDataSource(player().StaffRoom.GetStaffCellList());
    DataSource.SetSortSetting(player().User.Sort.GetSortSetting(SortSaveType::StaffList));
    SetStaffType(InitialJobType);
}

void StaffModel::SetStaffType(StaffJobType jobType) {
    // This is a copy: the sort choice survives a change of tab, and the source learns of the new
    // filter only when the setting is handed back.
    auto setting = DataSource.SortSetting();
    setting.SetTabFilterByStaffJob(jobType);
    DataSource.SetSortSetting(setting);
    _onChangeTab.push(jobType);
}

void StaffModel::ReloadDataSource() {
    // Replaces the people only; the tab and the order in force are applied to them again.
    DataSource.SetDataSource(player().StaffRoom.GetStaffCellList());
    DataSource.ApplySortSetting();
}

void StaffModel::OpenGallery() {
    std::vector<int> ids;
    for (auto& staff : DataSource.Source()) ids.push_back(staff->StaffId);
    // Ascending by id, whatever order the source holds them in.
    std::ranges::sort(ids);
    openCollectionRoom(ids);
}

void StaffViewController::SubscribeEvent() {
    auto* list = View->_staffScroller;
    list->Delegate = this;
    list->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<StaffListCell*>(view);
        cell->EnableLongTouch(true);
        // A tap and a long touch do the same here. The index is looked up at the touch, so it
        // follows the latest sorting.
        for (auto& touch : {cell->OnSelectCell(), cell->OnLongTouch()})
            touch.subscribe(mine, [this](int index) { openStaffProfile(Model->DataSource[index], true); });
    };
    serveSorting(mine, Model->DataSource, View->_sortViewButton, list, {JobFilterCategory});
    View->_tabGroup->OnClick().subscribe(
        mine, [this](const std::string& tab) { Model->SetStaffType(UIButtonGroup::NameToStaffType(tab)); });
    Model->OnChangeTab().subscribe(
        mine, [this](StaffJobType job) { View->_tabGroup->SetActiveButton(UIButtonGroup::StaffTypeToName(job)); });
    View->_galleryButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->OpenGallery(); });
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
}

void StaffViewController::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto* cell = static_cast<StaffListCell*>(view);
    cell->SetSortType(Model->DataSource.SortSetting().SortType);
    cell->SetData(*player().StaffRoom.GetStaffCellData(Model->DataSource[dataIndex]->StaffId), false);
}

PREFAB(StaffViewController, "screens/staff/StaffList.qml", StaffViewController)
#include "moc_staff_list.cpp"
