/*
 * Works out which gear or orbs can be used up on one piece, keeps what has been chosen with its
 * summed chance, and sends the request. The chosen materials and the single glue are kept
 * privately; UpdateSelectionData rebuilds the public lists and the total from them after each
 * change, so edits made to those lists from outside are lost. SetData comes first, then Init.
 * Choosing and removing push OnSelect, while Init and ClearTable push OnUpdateData. Chances are in
 * hundredths of a percent, so 10000 is 100%.
 */
#include "equipment_enhance_material_model.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/text_manager.h"
#include "player/holdings/equipment_requests.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"

std::string EquipmentMaterialCellData::PercentText() const { return Word::BpToPercentageText(Bp); }

void EquipmentEnhanceMaterialModel::SetData(const EquipmentEnhanceCellData& selectedEquipment) {
    Equipment = selectedEquipment;
    IsPromoted = Equipment.Equipment->IsPromoted;
    auto* orb = findBy(DataManager::Master.Items, &ItemsMaster::type, int(ItemType::EquipmentOrb));
    // The table holds whole percents, so 5 becomes 500 here. With no orb in the item table, a
    // fresh model keeps its empty orb data, and UpdateSelectSource then offers none.
    if (IsPromoted && orb)
        _orbCellData = {.ItemViewData = itemView(orb->id, 1),
                        .Bp = DataManager::General().success_percentage_with_orb * 100};
}

void EquipmentEnhanceMaterialModel::Init() {
    UpdateSelectSource();
    UpdateSelectionData();
    _onUpdateData.push();
}

// None where the tables know no chance: such a piece is not offered.
static const EquipmentMaterialRatesMaster* rateOf(const EquipmentCellData& target,
                                                  const EquipmentCellData& material) {
    for (auto& row : DataManager::Master.EquipmentMaterialRates)
        if (row.rarity == target.Rarity && row.material_rarity == material.Rarity) return &row;
    return nullptr;
}
int EquipmentEnhanceMaterialModel::BpOf(const EquipmentCellData& material) const {
    auto* row = rateOf(*Equipment.Equipment, material);
    return row ? row->rate : 0;
}

// Reads the player's stock anew. A piece at its maximum plus value is offered nothing, and a
// promoted one needs just a count, since one orb is like another.
void EquipmentEnhanceMaterialModel::UpdateSelectSource() {
    const auto& target = *Equipment.Equipment;
    _selectSource.clear();
    _orbCount = 0;
    if (target.IsMaxPlusValue()) return;
    if (IsPromoted) {
        if (!_orbCellData.IsEmpty()) _orbCount = player().ItemInventory.EquipmentOrbCount;
        return;
    }
    // A material must share the target's group, be no rarer, be a different piece and have a rate
    // row. For a target of rarity 3, pieces of rarity 1 to 3 can pass and a 4 cannot.
    for (auto& piece : player().EquipmentInventory.GetCanUseForEnhanceList())
        if (piece->GroupId == target.GroupId && piece->Rarity <= target.Rarity &&
            piece->EquipmentId != target.EquipmentId && rateOf(target, *piece))
            _selectSource.push_back(piece);
}

void EquipmentEnhanceMaterialModel::UpdateSelectionData() {
    SelectedList = _selectedMaterialList;
    // With 5 orbs and 2 chosen, 3 remain. The clamp matters for ordinary gear, whose orb count is
    // 0: with three pieces chosen, 0 - 3 would become a huge size_t.
    SelectOrbs.assign(size_t(std::max(0, _orbCount - int(_selectedMaterialList.size()))), _orbCellData);
    SelectList = _selectSource;
    std::erase_if(SelectList, [&](auto& piece) {
        return std::ranges::any_of(_selectedMaterialList, [&](auto& chosen) {
            return chosen.EquipmentData.EquipmentId == piece->EquipmentId;
        });
    });
    // Glue goes last, so its index equals the number of materials. Remove depends on this.
    if (!_selectedGlue.IsEmpty()) SelectedList.push_back(_selectedGlue);
    _totalBp = 0;
    for (auto& chosen : SelectedList) _totalBp += chosen.Bp;
}

// The sum is tested before a pick, so one pick may carry it past the limit: at 9000 a material
// worth 3000 is still allowed and gives 12000, after which no more are. Glue fills none of the
// counted places, though its chance is in the sum.
bool EquipmentEnhanceMaterialModel::CanSelectMaterial() const {
    return int(_selectedMaterialList.size()) < DataManager::General().max_equipment_material_count &&
           _totalBp < 10000;
}

void EquipmentEnhanceMaterialModel::SelectMaterial(int dataIndex) {
    const auto index = size_t(dataIndex);
    // at() throws for an index outside the offer. The entry is stored by value, so it survives the
    // rebuild of the offered lists just below.
    if (IsPromoted) _selectedMaterialList.push_back(SelectOrbs.at(index));
    else _selectedMaterialList.push_back({.EquipmentData = *SelectList.at(index), .Bp = BpOf(*SelectList[index])});
    UpdateSelectionData();
    _onSelect.push();
}

void EquipmentEnhanceMaterialModel::SelectGlue(const ItemViewData& glue) {
    auto* row = findBy(DataManager::Master.EquipmentGlueRates, &EquipmentGlueRatesMaster::item_id, glue.ItemMasterId);
    // Glue without a rate row is ignored, and listeners hear nothing.
    if (!row) return;
    _selectedGlue = {.ItemViewData = glue, .Bp = row->percentage * 100};
    UpdateSelectionData();
    _onSelect.push();
}

void EquipmentEnhanceMaterialModel::Remove(int dataIndex) {
    const auto index = size_t(dataIndex);
    // With three materials, indexes 0 to 2 take one of them away and 3 means the glue.
    if (index < _selectedMaterialList.size()) _selectedMaterialList.erase(_selectedMaterialList.begin() + dataIndex);
    else _selectedGlue = {};
    if (_selectedMaterialList.empty()) _selectedGlue = {}; // glue alone mends nothing
    UpdateSelectionData();
    _onSelect.push();
}

void EquipmentEnhanceMaterialModel::RemoveAll() {
    _selectedMaterialList.clear();
    _selectedGlue = {};
    UpdateSelectionData();
    _onSelect.push();
}

std::string EquipmentEnhanceMaterialModel::SelectedCountText() const {
    return std::to_string(_selectedMaterialList.size()) + "/" +
           std::to_string(DataManager::General().max_equipment_material_count);
}
std::string EquipmentEnhanceMaterialModel::Percentage() const { return Word::BpToPercentageText(_totalBp); }

// Init reads the inventory again, so used-up pieces drop out of the offer.
void EquipmentEnhanceMaterialModel::ClearTable() {
    _selectedMaterialList.clear();
    _selectedGlue = {};
    Init();
}

void EquipmentEnhanceMaterialModel::UpdateEquipmentData() {
    // Makes a new object instead of changing the old one, so other holders of the earlier pointer
    // keep the values from before.
    Equipment.Equipment = std::make_shared<EquipmentCellData>(
        player().EquipmentInventory.GetEquipmentCellData(Equipment.Equipment->EquipmentId));
    Equipment.IsNewEquipment = true;
}

Task<std::optional<EquipmentEnhanceMaterialModel::Outcome>> EquipmentEnhanceMaterialModel::RequestEnhance() {
    // Set before the answer is known, so it stays true even when the request fails.
    HasRequestEnhance = true;
    const int id = Equipment.Equipment->EquipmentId;
    std::vector<int> materials;
    for (auto& chosen : _selectedMaterialList) materials.push_back(chosen.EquipmentData.EquipmentId);
    const int glue = _selectedGlue.ItemViewData.ItemMasterId;
    // For orbs only their number is sent, as the entries carry no equipment of their own; gear
    // goes by id. A glue id of 0 is sent as no glue.
    auto request = IsPromoted ? RequestReinforceForPromoted(id, int(materials.size()), _totalBp)
                              : RequestReinforce(id, materials, glue ? std::optional(glue) : std::nullopt, _totalBp);
    const auto succeeded = co_await request;
    // No value means the request itself failed; false means it was answered and the attempt did
    // not work.
    if (!succeeded) co_return std::nullopt;
    // Refreshed before the text is picked, because the message for the maximum depends on the new
    // plus value.
    if (*succeeded) UpdateEquipmentData();
    co_return Outcome{*succeeded,
                      TextManager::Get(Equipment.Equipment->IsMaxPlusValue() ? "ui_equipment_enhance_success_max"
                                       : *succeeded                          ? "ui_equipment_enhance_success"
                                                                             : "ui_equipment_enhance_fail")};
}
