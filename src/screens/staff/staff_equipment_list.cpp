/*
 * Lists the staff with what they wear and opens the screens for one member, for tuning and for
 * selling. Tabs filter the source by job, and the controller draws a row from a freshly fetched
 * cell, so changes made on those screens show when this one is uncovered. The conditions made in
 * Init are kept for these fetches.
 */
#include "staff_equipment_list.h"
#include "engine/sprite_manager.h"
#include "equipment_enhance.h"
#include "equipment_sell.h"
#include "player/user_manager.h"
#include "screens/bonds/open.h"
#include "staff_equipment.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

int StaffEquipmentListModel::EquipmentCount() const { return player().EquipmentInventory.EquipmentCount(); }
int StaffEquipmentListModel::MaxEquipmentCount() const { return player().EquipmentInventory.MaxEquipmentCount; }

// Conditions has to be set first, because both the list and later Refreshed calls are judged by
// it. The saved setting goes in before the Cook tab, which changes only the job in a copy and sets
// it back.
void StaffEquipmentListModel::Init() {
    Conditions = StaffListConditionsFactory::CreateForEquipmentList();
    DataSource.SetDataSource(player().StaffRoom.GetStaffCellList(Conditions));
    DataSource.SetSortSetting(player().User.Sort.GetSortSetting(SortSaveType::StaffEquipmentList));
    SetStaffType(StaffJobType::Cook);
}

void StaffEquipmentListModel::SetStaffType(StaffJobType jobType) {
    auto setting = DataSource.SortSetting();
    setting.SetTabFilterByStaffJob(jobType);
    DataSource.SetSortSetting(setting);
    _onChangeTab.push(jobType);
}

// Asks for the same staff id again with this screen's conditions; the order of the list is
// untouched.
StaffCell StaffEquipmentListModel::Refreshed(int dataIndex) const {
    return player().StaffRoom.GetStaffCellData(DataSource[dataIndex]->StaffId, Conditions);
}

void StaffEquipmentCell::SetData(const StaffCellData& data, SortType sortType) {
    _staffInfoNode->SetSortDisplay(sortType);
    _staffInfoNode->SetData(data);
    _exploringCover->setVisible(data.BelongDeckType == StaffSelectDeckType::ExploreDeck ||
                                data.BelongDeckType == StaffSelectDeckType::AreaExplore);
    SetEquipment(data);
}

// An id above 0 means gear is worn, and the name then carries its plus value.
void StaffEquipmentCell::SetEquipment(const StaffCellData& data) {
    const bool worn = data.EquipmentId > 0;
    setText(_equipmentText, worn ? data.EquipmentNamePlusValueText : data.EquipmentName);
    _equipmentText->setProperty("color", ColorHelper::GetEquipmentSkillTierColor(data.EquipmentSkillTier));
    _equipmentRarity->SetRarity(data.EquipmentRarity);
    _equipmentIcon->setVisible(worn);
    setSprite(_equipmentIcon, SpriteManager::Instance().GetEquipmentIcon(
                                  player().EquipmentInventory.GetStaffEquipmentCellData(data.StaffId).Asset));
    // QML is not told when C++ writes the field of a MEMBER property directly, so the signal has
    // to be emitted here.
    _rarity = data.EquipmentRarity;
    emit rarityChanged();
}

void StaffEquipmentListViewController::SubscribeEvent() {
    auto* list = View->_scrollerCellContainer;
    list->Delegate = this;
    list->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<StaffEquipmentCell*>(view);
        cell->EnableLongTouch(true);
        // A tap on the row and one on its change button do the same.
        for (auto& touch : {cell->OnSelectCell(), cell->OnClickChangeEquipment()})
            touch.subscribe(mine, [this](int index) { SelectCell(index); });
        cell->OnLongTouch().subscribe(mine, [this](int index) { openStaffProfile(Model->DataSource[index]); });
    };
    // The tabs choose the job, so its category is passed where StaffEquipmentViewController passes
    // its disabled ones.
    serveSorting(mine, Model->DataSource, View->_sortViewButton, list, {JobFilterCategory});
    View->_tabGroup->OnClick().subscribe(
        mine, [this](const std::string& tab) { Model->SetStaffType(UIButtonGroup::NameToStaffType(tab)); });
    Model->OnChangeTab().subscribe(
        mine, [this](StaffJobType job) { View->_tabGroup->SetActiveButton(UIButtonGroup::StaffTypeToName(job)); });
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_enhanceButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        GlobalCanvas::MainStack()
            ->Push<EquipmentEnhanceViewController>(Prefab::EquipmentEnhanceViewController, {.fullScreen = true})
            ->SetData(Model->Conditions);
    });
    View->_sellButton->OnClickAsObservableSingle().subscribe(mine, [] {
        GlobalCanvas::MainStack()->Push(Prefab::EquipmentSellViewController,
                                        {.currencyHeader = true, .fullScreen = true});
    });
}

// Rows are drawn again through CellUpdated and thereby Refreshed, but the source is not refilled
// or sorted here. OnStart calls this too, for the first draw.
void StaffEquipmentListViewController::OnUncovered() {
    View->_scrollerCellContainer->ReloadScroller(true);
    View->_equipmentCount->SetEquipmentCount(Model->EquipmentCount(), Model->MaxEquipmentCount());
}

// The refreshed cell decides whether the row may open, as the one in the list could hold an
// EnableSelect judged by another screen.
void StaffEquipmentListViewController::SelectCell(int dataIndex) {
    if (!Model->Refreshed(dataIndex)->EnableSelect) return;
    GlobalCanvas::MainStack()
        ->Push<StaffEquipmentViewController>(Prefab::StaffEquipmentViewController)
        ->SetStaffData(Model->DataSource[dataIndex]);
}

PREFAB(StaffEquipmentListViewController, "screens/staff/StaffEquipmentList.qml", StaffEquipmentListViewController)
#include "moc_staff_equipment_list.cpp"
