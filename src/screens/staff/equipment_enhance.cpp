/*
 * Fills the shelf on which a piece of equipment is picked for tuning. The model joins each piece
 * with its wearer and sorts the list, the controller hands the rows to the cells, and the cells
 * send back their index on a click. A picked piece opens the material table, and when that closes
 * after a request the list is built anew.
 */
#include "equipment_enhance.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "engine/sprite_manager.h"
#include "equipment_enhance_material.h"
#include "player/holdings/equipment_requests.h"
#include "ui/staff/skill_dialog.h"
#include <unordered_set>

void EquipmentEnhanceModel::UpdateDataSource(const SortSetting& setting) {
    auto& marks = player().User.EquipmentDataSave.NewEquipments;
    // A set, so that the test for each piece below doesn't search the whole list of marks.
    const std::unordered_set<int> fresh(marks.begin(), marks.end());
    std::vector<EquipmentEnhanceCellData> list;
    for (auto& piece : player().EquipmentInventory.GetEquipList()) {
        auto& data = list.emplace_back(
            EquipmentEnhanceCellData{.Equipment = piece, .IsNewEquipment = fresh.contains(piece->EquipmentId)});
        // Pieces nobody wears keep the defaults: no face, not away.
        if (!piece->IsEquipped()) continue;
        const int wearer = piece->StaffId;
        auto* row = DataManager::GetStaffsMaster(wearer);
        data.SetStaff(player().StaffRoom.GetStaff(wearer).Rarity, row ? row->asset_id : "",
                      _staffListConditions.IsInExploreDeck(wearer) || _staffListConditions.IsInAreaExplore(wearer));
    }
    DataSource.SetDataSource(std::move(list));
    DataSource.SetSortSetting(setting);
}

void EquipmentEnhanceModel::Reload() {
    // Keeps the order the player chose. UpdateDataSource sends no signal itself, so the push has
    // to follow.
    UpdateDataSource(DataSource.SortSetting());
    _onUpdateData.push();
}

Task<> EquipmentEnhanceModel::RequestFavorite(int dataIndex, bool isFavorite) {
    // The id is taken before the wait, as the index may stand for another piece afterwards.
    const int id = DataSource[dataIndex].Equipment->EquipmentId;
    if (co_await RequestLikeEquipment(id, isFavorite)) _onUpdateData.push();
}

void EquipmentEnhanceCell::created() {
    SelectableCell::created();
    _favoriteButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        SetFavorite(!_favorite); // at once; the list shows what the server made of it
        _onToggleFavorite.push({dataIndex, _favorite});
    });
}

void EquipmentEnhanceCell::SetFavorite(bool isOn) {
    _favorite = isOn;
    emit changed();
}

void EquipmentEnhanceCell::SetData(const EquipmentEnhanceCellData& data) {
    auto& gear = *data.Equipment;
    _selectButton->SetData(gear);
    _worn = gear.IsEquipped();
    _away = data.StaffInExplore;
    _complete = gear.IsMaxPlusValue();
    // A finished piece can't be tuned further, and one that is out exploring can't be touched
    // until its wearer is back.
    _selectButton->setInteractable(!_complete && !_away);
    auto& sprites = SpriteManager::Instance();
    if (_worn)
        _staffIcon->SetData(sprites.GetStaffIcon(data.StaffAsset), sprites.GetStaffFrameImage(data.StaffRarity));
    // Comes last, because its signal also announces worn, away and complete set above.
    SetFavorite(gear.IsFavorite);
}

Stream<int> EquipmentEnhanceCell::OnClickSelect() const {
    // The index is read at the click, not here: a cell is given other rows as the list scrolls.
    return _selectButton->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
}
Stream<int> EquipmentEnhanceCell::OnClickSkill() const {
    return _selectButton->_skillButton->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
}

void EquipmentEnhanceViewController::SubscribeEvent() {
    View->_scroller->Delegate = this;
    // Runs when a cell is made, not when it gets a row, so each cell is subscribed once.
    View->_scroller->gridCellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<EquipmentEnhanceCell*>(view);
        cell->OnClickSelect().subscribe(mine, [this](int index) { openMaterials(index); });
        cell->OnClickSkill().subscribe(
            mine, [this](int index) { CreateEquipmentSkillDialog(*Model->DataSource[index].Equipment); });
        cell->OnToggleFavorite().subscribe(
            mine, [this](auto& change) { mine.start(Model->RequestFavorite(change.dataIndex, change.on)); });
    };
    serveShelf(mine, View, Model.get(), [this] { HideBase(); });
}

void EquipmentEnhanceViewController::openMaterials(int dataIndex) {
    auto* table = GlobalCanvas::MainStack()->Push<EquipmentEnhanceMaterialViewController>(
        Prefab::EquipmentEnhanceMaterialViewController);
    table->SetData(Model->DataSource[dataIndex]);
    table->OnClosed = [this](bool hasRequestEnhance) {
        // A table closed without a request changed nothing, so the list keeps its place.
        if (hasRequestEnhance) Model->Reload();
    };
}

PREFAB(EquipmentEnhanceViewController, "screens/staff/EquipmentEnhance.qml", EquipmentEnhanceViewController)
#include "moc_equipment_enhance.cpp"
