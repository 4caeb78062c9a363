/*
 * Shows one staff member's gear and lets the player put a piece on or take it off. A click leads
 * to a confirm question, and OK starts change, which waits for the request and then refreshes
 * source and view data. UpdateViewData pushes once the data is complete, and the subscriber draws
 * view and list from it. SetStaff must come before Init, which already reads StaffData.
 */
#include "staff_equipment.h"
#include "data/text_manager.h"
#include "player/holdings/equipment_requests.h"
#include "player/holdings/gear_order.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/staff/skill_dialog.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

StaffEquipmentModel::StaffEquipmentModel()
    : DataSource(SortGroupType::Equipment, GearOrder::ForStaff, SortSaveType::Equipment) {}

// Job 1 puts 302 and 303 in the list, job 2 puts 301 and 303. The list is added to and not
// cleared, so call this once for each model.
void StaffEquipmentModel::SetStaff(StaffCell staff) {
    StaffData = std::move(staff);
    for (int job = 1; job <= 3; job++) // gear for other jobs is not listed
        if (job != int(StaffData->StaffJobType)) DisableFilterCategories.push_back(300 + job);
}

void StaffEquipmentModel::Init() {
    // No reload here, because the setting follows below and ApplySortSetting would run with the
    // old one.
    UpdateDataSource(false);
    auto setting = player().User.Sort.GetSortSetting(SortSaveType::Equipment);
    setting.SetTabFilterByStaffJob(StaffData->StaffJobType);
    DataSource.SetSortSetting(setting);
    UpdateViewData();
}

// StaffData is fetched again by its own id, and ViewData must follow it, because the view draws
// from ViewData.
void StaffEquipmentModel::UpdateDataSource(bool reload) {
    DataSource.SetDataSource(player().EquipmentInventory.GetCanEquipList());
    StaffData = player().StaffRoom.GetStaffCellData(StaffData->StaffId); // refreshed for all who show it
    ViewData.StaffCellData = *StaffData;
    if (reload) DataSource.ApplySortSetting();
}

void StaffEquipmentModel::UpdateViewData() {
    auto& inventory = player().EquipmentInventory;
    ViewData.EquippedCellData = inventory.GetStaffEquipmentCellData(StaffData->StaffId);
    ViewData.EquipmentCount = inventory.EquipmentCount();
    ViewData.MaxEquipmentCount = inventory.MaxEquipmentCount;
    // Works on a copy, so the player's filter stays. The list is built once more after
    // ClearFilter(false), so EmptyList tells whether that leaves nothing, not whether the chosen
    // filter hides what is there.
    auto anything = DataSource.SortSetting();
    anything.ClearFilter(false);
    ViewData.EmptyList = GearOrder::ForStaff(DataSource.Source(), anything).empty();
    _onUpdateEquipment.push();
}

// The callback runs on Ok alone; with another result nothing more happens.
static void ask(const std::string& question, const char* ok, std::function<void()> then) {
    auto* dialog = CreateConfirm();
    dialog->SetMessage(question, TextManager::Get(ok));
    dialog->OnDialogClosed = [then = std::move(then)](UIDialogResult result) {
        if (result == UIDialogResult::Ok) then();
    };
}

// A failed request changes nothing on screen. The source is refreshed first, because
// UpdateViewData reads both it and the new StaffData.
Task<> StaffEquipmentModel::change(Call<bool> request) {
    if (!co_await request) co_return;
    playSound("equip");
    UpdateDataSource(true);
    UpdateViewData();
}

// Worn gear has to be taken off first. The id is captured instead of the reference to the gear, as
// the list may be refilled before the request is done.
void StaffEquipmentModel::EquipItem(int dataIndex) {
    if (StaffData->HasEquipment())
        return CreateMessage()->SetMessage(TextManager::Get("ui_equipment_message_equipped"));
    auto& gear = *DataSource[dataIndex];
    ask(TextManager::Replace(
            TextManager::ReplaceWithKey("ui_equipment_confirm_equip", "name", gear.NamePlusValueText()), "coin",
            Word::FormatNumber(gear.DetachCost)),
        "ui_equipment_dialog_button_equip",
        [this, id = gear.EquipmentId] { mine.start(change(RequestEquip(id, StaffData->StaffId))); });
}

// Id 0 means nothing is worn. A cost of 0 asks the plain question; a cost of 500 asks the paying
// one with 500 in its text.
void StaffEquipmentModel::DetachEquipment() {
    auto& worn = ViewData.EquippedCellData;
    if (worn.EquipmentId == 0) return;
    const bool pays = worn.DetachCost != 0;
    ask(pays ? TextManager::ReplaceWithKey("ui_equipment_confirm_detach_pay", "coin",
                                           Word::FormatNumber(worn.DetachCost))
             : TextManager::Get("ui_equipment_confirm_detach"),
        pays ? "ui_equipment_dialog_button_detach_pay" : "ui_equipment_dialog_button_detach",
        [this] { mine.start(change(RequestUnequip(StaffData->StaffId))); });
}

void StaffEquipmentView::SetStaffData(const StaffEquipmentViewData& data) {
    auto& worn = data.EquippedCellData;
    const bool wears = worn.EquipmentId != 0;
    _staffInfoNode->SetData(data.StaffCellData);
    setText(_coin, Word::FormatNumber(data.Coin));
    setText(_detachCost, Word::FormatNumber(worn.DetachCost));
    _equipmentCount->SetEquipmentCount(data.EquipmentCount, data.MaxEquipmentCount);
    _empty->setVisible(!wears);
    _equipmentContainer->setVisible(wears);
    _detachButton->setVisible(wears);
    _detachButton->setInteractable(wears && data.CanDetach());
    // Without gear the icon, name and skill parts are left untouched, since _equipmentContainer is
    // hidden.
    if (wears) {
        _equipmentIcon->SetEquipment(worn.Asset, worn.Rarity);
        setText(_equipmentName, worn.Name);
        _equipmentEffect->SetData(worn);
        setText(_equipmentSkillName, worn.HasSkill() ? worn.SkillName : "");
        setText(_equipmentPlusValue, worn.PlusValueProgressText());
        _equipmentSkillButton->setVisible(worn.HasSkill());
    }
    _emptyList->setVisible(data.EmptyList);
    _backsAndHeaders->setVisible(!data.EmptyList);
}

void StaffEquipmentViewController::SubscribeEvent() {
    auto* list = View->_scrollerCellContainer;
    list->Delegate = this;
    // Handlers are attached when a cell is made, and the row comes with the click, so nothing here
    // is tied to one index.
    list->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<EquipmentListCell*>(view);
        cell->OnClick().subscribe(mine, [this](int index) { Model->EquipItem(index); });
        cell->OnClickSkill().subscribe(mine,
                                       [this](int index) { CreateEquipmentSkillDialog(*Model->DataSource[index]); });
    };
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    serveSorting(mine, Model->DataSource, View->_sortViewButton, list, Model->DisableFilterCategories);
    View->_equipmentSkillButton->OnClickAsObservableSingle().subscribe(
        mine, [this] { CreateEquipmentSkillDialog(Model->ViewData.EquippedCellData); });
    View->_detachButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->DetachEquipment(); });
    Model->OnUpdateEquipment().subscribe(mine, [this, list] {
        View->SetStaffData(Model->ViewData);
        list->ReloadScroller(true);
    });
    // The amount is only stored; it reaches the view with the next OnUpdateEquipment.
    player().Currency.Coin().stream().subscribe(mine, [this](int coin) { Model->ViewData.Coin = coin; });
}

void StaffEquipmentViewController::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    auto* cell = static_cast<EquipmentListCell*>(view);
    auto& gear = *Model->DataSource[dataIndex];
    cell->SetData(gear, true);
    // There is something to compare with only while gear is worn.
    if (Model->StaffData->HasEquipment()) cell->Compare(gear, Model->ViewData.EquippedCellData);
}

PREFAB(StaffEquipmentViewController, "screens/staff/StaffEquipment.qml", StaffEquipmentViewController)
#include "moc_staff_equipment.cpp"
