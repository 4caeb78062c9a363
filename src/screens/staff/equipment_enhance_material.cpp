/*
 * Runs the table on which a piece is tuned: materials are chosen, the chance is shown, and the
 * attempt is confirmed, sent and played. Clicks in the lists only change the model; its signals
 * then make the view draw the selection anew, so both can't drift apart. Ordinary pieces take
 * other gear and glue, promoted ones take orbs. The dialogs for glue and confirmation hand their
 * answer back to the controller.
 */
#include "equipment_enhance_material.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "data/text_manager.h"
#include "engine/templates.h"
#include "equipment_enhance_show.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/staff/skill_dialog.h"
#include "ui/text.h"

void EquipmentMaterialCell::SetData(const EquipmentMaterialCellData& data) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_itemIcon,
              data.IsItem() ? iconOf(data.ItemViewData) : sprites.GetEquipmentIcon(data.EquipmentData.Asset));
    setText(_nameText, data.IsItem() ? Word::ItemName(data.ItemViewData.ItemMasterId) : data.EquipmentData.Name);
    setText(_percentageText, "+" + data.PercentText());
    // Items have no rarity of their own here and count as 2. Gear counts as at least 1, because 0
    // marks an empty place, as SetEmpty does.
    _rarity = data.IsItem() ? 2 : std::max(1, data.EquipmentData.Rarity);
    _favorite = data.EquipmentData.IsFavorite;
    emit changed();
}
void EquipmentMaterialCell::SetEmpty() {
    // Icon and texts keep their old content; the rarity of 0 alone tells that nothing lies here.
    _rarity = 0;
    _favorite = false;
    emit changed();
}

void EquipmentOrbMaterialCell::SetData(const EquipmentMaterialCellData& orb, bool canSelect) {
    setSprite(_itemIcon, iconOf(orb.ItemViewData));
    setText(_percentageText, "+" + orb.PercentText());
    _button->setInteractable(canSelect);
}

void EquipmentMaterialSelectList::created() {
    // One delegate serves both grids, and the model decides which list is meant. Only the grid in
    // use is visible and reloaded.
    _gear->Delegate = _orbs->Delegate = this;
    _gear->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<EquipmentListCell*>(view);
        cell->OnClick().subscribe(mine, [this](int index) { _onClickCell.push(index); });
        cell->OnClickSkill().subscribe(mine, [this](int index) {
            if (_model) CreateEquipmentSkillDialog(*_model->SelectList.at(size_t(index)));
        });
    };
    _orbs->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<EquipmentOrbMaterialCell*>(view);
        cell->_button->OnClickAsObservableSingle().subscribe(mine,
                                                             [this, cell] { _onClickCell.push(cell->dataIndex); });
    };
}

void EquipmentMaterialSelectList::Reload(const EquipmentEnhanceMaterialModel& model) {
    // The address is kept, for the cells read the model whenever they scroll into view. So the
    // model must live as long as this list is used.
    _model = &model;
    _gear->setVisible(!model.IsPromoted);
    _orbs->setVisible(model.IsPromoted);
    (model.IsPromoted ? _orbs : _gear)->ReloadScroller(true);
}

int EquipmentMaterialSelectList::NumberOfData(Scroller*) {
    // The scroller may ask before the first Reload, when there is no model yet.
    return !_model ? 0 : int(_model->IsPromoted ? _model->SelectOrbs.size() : _model->SelectList.size());
}

void EquipmentMaterialSelectList::CellUpdated(Scroller*, CellView* view, int dataIndex) {
    const auto index = size_t(dataIndex);
    if (_model->IsPromoted)
        return static_cast<EquipmentOrbMaterialCell*>(view)->SetData(_model->SelectOrbs[index],
                                                                     _model->CanSelectMaterial());
    auto& gear = *_model->SelectList[index];
    auto* cell = static_cast<EquipmentListCell*>(view);
    // When no more may be added, the cells stay in view but can't be clicked.
    cell->SetData(gear, _model->CanSelectMaterial());
    setText(cell->_percentageText, "+" + Word::BpToPercentageText(_model->BpOf(gear)));
    cell->_heart->setVisible(gear.IsFavorite);
}

void EquipmentEnhanceMaterialView::SetEquipment(const EquipmentEnhanceCellData& data) {
    auto& gear = *data.Equipment;
    auto& sprites = SpriteManager::Instance();
    _faceIcon->setVisible(gear.IsEquipped());
    if (gear.IsEquipped())
        _faceIcon->SetData(sprites.GetStaffIcon(data.StaffAsset), sprites.GetStaffFrameImage(data.StaffRarity));
    _skillButton->setVisible(gear.HasSkill());
    setText(_skillName, gear.HasSkill() ? gear.SkillName : "");
    _equipmentIcon->SetEquipment(gear.Asset, gear.Rarity);
    setText(_equipmentName, gear.NamePlusValueText());
    _beforeEffectText->SetData(gear);
    // At the highest value there is no next one to promise.
    setText(_afterEffectValue, gear.IsMaxPlusValue() ? "" : "+" + std::to_string(gear.NextEquipmentEnhancedValue()));
}

void EquipmentEnhanceMaterialView::SetSelection(const EquipmentEnhanceMaterialModel& model) {
    setText(_successRate, model.Percentage());
    // 10000 stands for certainty: a total of 2500 fills a quarter of the bar.
    _chanceBar->SetProgress(model.TotalBp() / 10000.);
    _glueButton->setInteractable(model.CanSelectGlue());
    _enhanceButton->setInteractable(model.HasSelected());
    _removeButton->setInteractable(model.HasSelected());
    setText(_selectedCount, model.SelectedCountText());
    _empty->setVisible(model.SelectEmpty());
    // The order counts: a finished piece is named as such even if it is promoted and no orb is
    // left.
    setText(_empty, TextManager::Get(model.Equipment.Equipment->IsMaxPlusValue() ? "ui_equipment_enhance_success_max"
                                     : model.IsPromoted                          ? "ui_equipment_enhance_no_orb"
                                                                                 : "ui_equipment_enhance_empty"));
    _equipmentCount->SetEquipmentCount(player().EquipmentInventory.EquipmentCount(),
                                       player().EquipmentInventory.MaxEquipmentCount);
    _selectScroller->Reload(model);
    showSelected(model.SelectedList, DataManager::General().max_equipment_material_count);
}

// As many places as may be filled, in two rows; the glue gets one more when all are taken.
void EquipmentEnhanceMaterialView::showSelected(const std::vector<EquipmentMaterialCellData>& list, int places) {
    // With six places all taken and a glue on top, the list has seven entries, and so seven cells
    // are shown.
    const auto count = std::max(size_t(places), list.size());
    // Cells are made when first needed and then kept; those beyond the count are hidden further
    // down. Each keeps its place as index for good, so a click names a position in the selected
    // list.
    while (_selected.size() < count) {
        auto* cell = Templates::make<EquipmentMaterialCell>(_selectedPrefab, _selectedContainer);
        if (!cell) return;
        cell->dataIndex = int(_selected.size());
        cell->OnSelectCell().subscribe(mine, [this](int index) { _onClickSelected.push(index); });
        _selected.push_back(cell);
    }
    // Half the cells, rounded up, share a row. Seven cells make four columns: in a width of 500
    // with gaps of 20 each gets (500 + 20) / 4 - 20 = 110, and four of them with three gaps fill
    // the 500 again.
    const double gap = _selectedContainer->property("spacing").toDouble(),
                 width = std::floor((_selectedContainer->width() + gap) / std::ceil(double(count) / 2) - gap);
    for (size_t i = 0; i < _selected.size(); i++) {
        auto* cell = _selected[i];
        cell->setVisible(i < count);
        cell->setWidth(width);
        i < list.size() ? cell->SetData(list[i]) : cell->SetEmpty();
    }
}

void EquipmentEnhanceMaterialViewController::SubscribeEvent() {
    View->_selectScroller->OnClickCell().subscribe(mine, [this](int index) {
        // Asked again at the click, since the selection may have filled up after the cell was
        // drawn.
        if (Model->CanSelectMaterial()) Model->SelectMaterial(index);
    });
    View->OnClickSelected().subscribe(mine, [this](int index) {
        // Empty places can be clicked too, but there is nothing to take away.
        if (index < int(Model->SelectedList.size())) Model->Remove(index);
    });
    const auto on = [this](UIButton* button, auto what) {
        button->OnClickAsObservableSingle().subscribe(mine, what);
    };
    on(View->_glueButton, [this] { OpenGlueDialog(); });
    on(View->_removeButton, [this] { Model->RemoveAll(); });
    on(View->_enhanceButton, [this] { mine.start(OpenEnhanceConfirmDialog()); });
    on(View->_closeButton, [this] { Hide(); });
    on(View->_skillButton, [this] { CreateEquipmentSkillDialog(*Model->Equipment.Equipment); });
    // A choice alters only the selection, while new data may also alter the piece itself, so that
    // redraws both.
    Model->OnSelect().subscribe(mine, [this] { View->SetSelection(*Model); });
    Model->OnUpdateData().subscribe(mine, [this] {
        View->SetEquipment(Model->Equipment);
        View->SetSelection(*Model);
    });
}

void EquipmentEnhanceMaterialViewController::OnStart() {
    if (Model->IsPromoted) View->_glueButton->setVisible(false);
}

void EquipmentEnhanceMaterialViewController::Hide() {
    // The opener is told before the table goes, so it can reload its list if anything was sent.
    if (OnClosed) OnClosed(Model->HasRequestEnhance);
    HideBase();
}

void EquipmentEnhanceMaterialViewController::OpenGlueDialog() {
    GlobalCanvas::MainStack()->Push<EquipmentGlueDialog>(Prefab::EquipmentGlueDialog)->OnGlueSelected =
        [this](const ItemViewData& glue) { Model->SelectGlue(glue); };
}

Task<> EquipmentEnhanceMaterialViewController::OpenEnhanceConfirmDialog() {
    auto* question =
        GlobalCanvas::MainStack()->Push<EquipmentEnhanceConfirmDialog>(Prefab::EquipmentEnhanceConfirmDialog);
    // The confirmation shows the same list that is sent afterwards, so the player sees what will
    // be used up.
    question->SetData(Model->SelectedList);
    if (co_await question->WaitAsync() != UIDialogResult::Ok) co_return;
    // A copy, so the show still has the materials whatever the request does to the selection.
    const auto used = Model->SelectedList;
    const auto outcome = co_await Model->RequestEnhance();
    // Without an outcome there is nothing to show, and the selection stays on the table.
    if (!outcome) co_return;
    co_await ShowEnhancing(*Model->Equipment.Equipment, used, outcome->succeeded);
    Model->ClearTable(); // not before: the table would tell how it ends
    auto* message = CreateMessage();
    message->SetMessage(outcome->message);
    message->OnDialogClosed = [this](UIDialogResult) {
        // However the message is closed, a piece at its highest value has no use for this table
        // any more, so it closes as well.
        if (Model->Equipment.Equipment->IsMaxPlusValue()) Hide();
    };
}

void EquipmentEnhanceConfirmDialog::created() {
    DialogOf::created();
    // The result ends the wait in OpenEnhanceConfirmDialog; only Ok lets it go on.
    View->_enhanceButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_cancelButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

// Adds cells without clearing old ones, so it is meant for a fresh dialog. The chances are summed
// in hundredths of a percent: 1500 and 250 make 1750, which is 17.5 percent.
void EquipmentEnhanceConfirmDialog::SetData(const std::vector<EquipmentMaterialCellData>& list) {
    int bp = 0;
    for (auto& one : list) {
        bp += one.Bp;
        if (auto* cell = Templates::make<EquipmentMaterialCell>(View->_prefab, View->_container)) cell->SetData(one);
    }
    setText(View->_percentageText, Word::BpToPercentageText(bp));
}

void EquipmentGlueCell::SetData(const ItemViewData& glue, int percentage) {
    _itemIcon->SetItem(glue);
    setText(_name, Word::ItemName(glue.ItemMasterId));
    // Whole percents here, unlike the hundredths that the materials on the table carry.
    setText(_percentage, "+" + std::to_string(percentage) + "%");
    _select->setInteractable(glue.ItemCount > 0);
}

void EquipmentGlueDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    // Lists every glue of the table, also those the player has none of; their cells can't be
    // chosen.
    for (auto& row : DataManager::Master.EquipmentGlueRates) {
        auto* cell = Templates::make<EquipmentGlueCell>(View->_prefab, View->_container);
        if (!cell) return;
        const auto glue = itemView(row.item_id, player().ItemInventory.GetGlueCount(row.item_id));
        cell->SetData(glue, row.percentage);
        // The glue is captured by value, as the local one is gone when the loop moves on.
        cell->_select->OnClickAsObservableSingle().subscribe(mine, [this, glue] {
            if (OnGlueSelected) OnGlueSelected(glue);
            HideBase();
        });
    }
}

PREFAB(EquipmentEnhanceMaterialViewController, "screens/staff/EquipmentEnhanceMaterial.qml",
       EquipmentEnhanceMaterialViewController)
PREFAB(EquipmentEnhanceConfirmDialog, "screens/staff/EquipmentEnhanceConfirm.qml", EquipmentEnhanceConfirmDialog)
PREFAB(EquipmentGlueDialog, "screens/staff/EquipmentGlue.qml", EquipmentGlueDialog)
#include "moc_equipment_enhance_material.cpp"
