/*
 * Sells gear one piece at a time or as a filtered batch, each after a confirm dialog. The model
 * keeps two lists of the same sellable stock, one for the shelf on screen and one for the batch
 * filter. An Ok from a dialog starts a model request, and only its success leads to sold(), which
 * reloads both lists and tells the controller to refresh the button and the spoken line. Dialogs
 * outlast the functions that open them, so their callbacks hold copies of ids or lists.
 */
#include "equipment_sell.h"
#include "data/text_manager.h"
#include "player/holdings/equipment_requests.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/staff/skill_dialog.h"
#include "ui/text.h"

static std::string priceOf(int coins) { return Word::FormatNumber(coins) + "G"; }

void EquipmentSellModel::UpdateDataSource(const SortSetting& setting) {
    auto sellable = UserManager::Instance().EquipmentInventory.GetCanSellList();
    HasSellableEquipment = !sellable.empty();
    AutoSellDataSource.SetDataSource(sellable);
    // The batch list applies its own setting again, so sorting the shelf does not disturb the
    // batch filter.
    AutoSellDataSource.ApplySortSetting();
    // Moved only now, because the emptiness test and the batch list above still need the contents.
    DataSource.SetDataSource(std::move(sellable));
    DataSource.SetSortSetting(setting);
}

// Both kinds of sale end here. The shelf's current setting is passed back in, so the player's sort
// order survives the reload.
void EquipmentSellModel::sold() {
    playSound("purchase");
    UpdateDataSource(DataSource.SortSetting());
    _onUpdateData.push();
}
Task<> EquipmentSellModel::RequestSellSingleEquipment(int equipmentId) {
    if (co_await RequestSellEquipment(equipmentId)) sold();
}
Task<> EquipmentSellModel::RequestSellEquipments(std::vector<int> equipmentIds) {
    // The leading :: picks the free function. Without it the name would find this member, which
    // would call itself without end.
    if (co_await ::RequestSellEquipments(std::move(equipmentIds))) sold();
}

void EquipmentSellCell::SetData(const EquipmentCellData& gear) {
    EquipmentListCell::SetData(gear, true);
    setText(_price, priceOf(gear.SellPrice));
}

void EquipmentSellViewController::SubscribeEvent() {
    View->_scroller->Delegate = this;
    // Handlers are attached when a cell is created, and the index comes with each click, so they
    // need not know the row in advance. The static_cast is unchecked: the scroller has to be set
    // up with EquipmentSellCell cells.
    View->_scroller->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<EquipmentSellCell*>(view);
        cell->OnClick().subscribe(mine, [this](int index) { confirmSingle(index); });
        cell->OnClickSkill().subscribe(mine,
                                       [this](int index) { CreateEquipmentSkillDialog(*Model->DataSource[index]); });
    };
    View->_autoSell->OnClickAsObservableSingle().subscribe(mine, [this] { openFilter(); });
    serveShelf(mine, View, Model.get(), [this] { HideBase(); });
    Model->OnUpdateData().subscribe(mine, [this] {
        View->_autoSell->setInteractable(Model->HasSellableEquipment);
        setText(View->_says, TextManager::Get(Model->HasSellableEquipment ? "ui_equipment_sell_says"
                                                                          : "ui_equipment_sell_says_empty"));
    });
}

void EquipmentSellViewController::confirmSingle(int dataIndex) {
    auto& gear = *Model->DataSource[dataIndex];
    auto* question =
        GlobalCanvas::MainStack()->Push<EquipmentSellConfirmSingleDialog>(Prefab::EquipmentSellConfirmSingleDialog);
    question->SetData(gear);
    // The id is copied because the reference to the gear may no longer be valid once the player
    // answers.
    question->OnDialogClosed = [this, id = gear.EquipmentId](UIDialogResult result) {
        if (result == UIDialogResult::Ok) mine.start(Model->RequestSellSingleEquipment(id));
    };
}

void EquipmentSellViewController::openFilter() {
    // Shared by two callbacks that run after this function has returned. It tells a filter that
    // was applied from one that was merely closed.
    auto applied = std::make_shared<bool>(false);
    auto* filter = GlobalCanvas::MainStack()->Push<EquipmentSellFilterViewController>(
        Prefab::EquipmentSellFilterViewController, {.onPostHide = [this, applied] {
            // The question waits until the filter is hidden. IsFiltering is tested too, so
            // applying a setting that filters nothing cannot offer the whole stock for sale.
            if (*applied && Model->AutoSellDataSource.SortSetting().IsFiltering()) confirmList();
        }});
    auto& source = Model->AutoSellDataSource;
    filter->InitSortView(source.SortGroup, source.SortSetting(), {});
    filter->OnApplyChange().subscribe(filter->mine, [this, applied](const SortSetting& setting) {
        Model->AutoSellDataSource.SetSortSetting(setting);
        *applied = true;
    });
}

void EquipmentSellViewController::confirmList() {
    // A copy of the list, held by the callback as well, so the ids sent are those the dialog
    // showed even if the data source changes meanwhile.
    const auto chosen = Model->AutoSellDataSource.DataList();
    if (chosen.empty()) return CreateMessage()->SetMessage(TextManager::Get("ui_filter_empty"));
    auto* question =
        GlobalCanvas::MainStack()->Push<EquipmentSellConfirmListDialog>(Prefab::EquipmentSellConfirmListDialog);
    question->SetData(chosen);
    question->OnDialogClosed = [this, chosen](UIDialogResult result) {
        if (result != UIDialogResult::Ok) return;
        std::vector<int> ids;
        for (auto& gear : chosen) ids.push_back(gear->EquipmentId);
        mine.start(Model->RequestSellEquipments(std::move(ids)));
    };
}

void EquipmentSellConfirmDialog::created() {
    DialogOf::created();
    View->_confirm->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(UIDialogResult::Cancel); });
}

void EquipmentSellConfirmDialog::Hide(UIDialogResult result) {
    // Stored before hiding begins, so the choice is already in place while the dialog closes.
    Result = result;
    HideBase();
}

void EquipmentSellConfirmSingleDialog::SetData(const EquipmentCellData& gear) {
    View->_cell->SetData(gear);
    // The handler keeps its own copy of the gear, since the reference may be gone by the time of a
    // click.
    View->_cell->OnClickSkill().subscribe(mine, [gear] { CreateEquipmentSkillDialog(gear); });
    setText(View->_totalPrice, priceOf(gear.SellPrice));
}

void EquipmentSellConfirmListDialog::SetData(std::vector<EquipmentCell> equipments) {
    // Kept as a member because later skill clicks look up their piece here by index.
    _equipments = std::move(equipments);
    int total = 0;
    // Summed from the member, as the parameter has been moved from. Pieces at 300 and 450 give
    // 750, and an empty list gives 0.
    for (auto& gear : _equipments) total += gear->SellPrice;
    setText(View->_totalPrice, priceOf(total));
    View->_scroller->Delegate = this;
    View->_scroller->gridCellInstantiated = [this](SelectableCell* cell) {
        static_cast<EquipmentSellCell*>(cell)->OnClickSkill().subscribe(
            mine, [this](int index) { CreateEquipmentSkillDialog(*_equipments[size_t(index)]); });
    };
    // Comes last, so cells made by the reload find the delegate and the click handler in place.
    View->_scroller->ReloadScroller(false);
}

void EquipmentSellFilterViewController::SubscribeEvent() {
    SortViewController::SubscribeEvent();
    // OK is enabled only while the setting filters something, the same test openFilter makes
    // before it asks for the sale.
    const auto update = [this] { View->SetOkButtonInteractable(Model->SortSetting.IsFiltering()); };
    Model->OnChangeSortSetting().subscribe(mine, update);
    // Called once by hand so that the button is right before the first change.
    update();
}

PREFAB(EquipmentSellViewController, "screens/staff/EquipmentSell.qml", EquipmentSellViewController)
PREFAB(EquipmentSellFilterViewController, "screens/staff/EquipmentSellFilter.qml", EquipmentSellFilterViewController)
PREFAB(EquipmentSellConfirmSingleDialog, "screens/staff/EquipmentSellConfirmSingle.qml",
       EquipmentSellConfirmSingleDialog)
PREFAB(EquipmentSellConfirmListDialog, "screens/staff/EquipmentSellConfirmList.qml", EquipmentSellConfirmListDialog)
#include "moc_equipment_sell.cpp"
