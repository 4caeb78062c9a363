/*
 * Turns the server's list of gear into cells and answers queries on them. Each update rebuilds the
 * owned list, the index of worn pieces and the discovered items together. List and index share the
 * same cells, so a changed favorite mark shows in both and in filtered lists handed out since that
 * update.
 */
#include "equipment_inventory.h"
#include "api/schema/definition.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "item_views.h"
#include "player/word.h"

// Joins one piece with its master row, its rarity row and the texts of its skill. A missing skill
// or staff id becomes 0, and without a rarity row both detach cost and sell price are 0.
static EquipmentCell cellOf(const Definition::Equipment& piece, const EquipmentsMaster& row, int maxPlusValue) {
    const int skillId = piece.skill_id.value_or(0);
    const TextData skill = Word::SkillText(skillId);
    const auto type = EnhanceType(row.enhance_type);
    auto* rarity = findBy(DataManager::Master.EquipmentRarities, &EquipmentRaritiesMaster::rarity, row.rarity);
    return std::make_shared<EquipmentCellData>(EquipmentCellData{
        .ItemId = row.item_id,
        .EquipmentId = piece.id,
        .Rarity = row.rarity,
        .GroupId = row.group_id,
        .Name = Word::ItemName(row.item_id),
        .EnhanceType = type,
        .EnhanceTypeString = Word::EnhanceTypeString(type),
        .BaseEnhancedValue = row.base_enhanced_value,
        .InitialEnhancedValue = piece.initial_enhanced_value,
        .PlusValue = piece.plus_value,
        .MaxPlusValue = maxPlusValue,
        .Asset = row.asset,
        .SkillId = skillId,
        .SkillName = skill.Name,
        .SkillDescription = skill.Description,
        .SkillTier = skillTier(row.skill_pool_id, skillId),
        .StaffId = piece.staff_id.value_or(0),
        .DetachCost = rarity ? rarity->detach_cost : 0,
        .SellPrice = rarity ? rarity->sell_price : 0,
        .IsPromoted = row.is_promoted > 0,
        .IsFavorite = piece.favorite_mark > 0,
    });
}

// The argument must be the full list, because whatever it lacks is dropped. A cell that someone
// still holds lives on, but later updates no longer reach it.
void EquipmentInventory::UpdateEquipmentListByResponse(const std::vector<Definition::Equipment>& equipments) {
    auto& general = DataManager::General();
    MaxEquipmentCount = general.max_capacity_for_equipment;
    _equipments.clear();
    _worn.clear();
    DiscoveredEquipmentItemIdList.clear();
    for (auto& piece : equipments) {
        auto* row = piece.item_id ? DataManager::GetEquipmentMasterByItemId(*piece.item_id) : nullptr;
        // A piece without an item id or a master row appears in no list and does not add to
        // EquipmentCount().
        if (!row) continue;
        auto& cell = _equipments.emplace_back(cellOf(piece, *row, general.max_equipment_plus_value));
        // Should two pieces name the same staff member, the later one in the list is kept.
        if (cell->IsEquipped()) _worn[cell->StaffId] = cell;
        addOnce(DiscoveredEquipmentItemIdList, row->item_id);
    }
}

// Hands out the shared cell itself, so a change made through it reaches the inventory. Null when
// no piece has this id.
static EquipmentCell find(const std::vector<EquipmentCell>& cells, int equipmentId) {
    auto* cell = findBy(cells, [](auto& c) { return c->EquipmentId; }, equipmentId);
    return cell ? *cell : nullptr;
}

void EquipmentInventory::UpdateFavoriteByResponse(int equipmentId, bool isFavorite) {
    if (auto cell = find(_equipments, equipmentId)) cell->IsFavorite = isFavorite;
}

template <class Test> static std::vector<EquipmentCell> those(const std::vector<EquipmentCell>& cells, Test test) {
    std::vector<EquipmentCell> out;
    // Copies the pointers and not the cells, and keeps the order of the source.
    std::ranges::copy_if(cells, std::back_inserter(out), [&](auto& cell) { return test(*cell); });
    return out;
}
std::vector<EquipmentCell> EquipmentInventory::GetCanEquipList() const {
    return those(_equipments, [](auto& cell) { return !cell.IsEquipped(); });
}
std::vector<EquipmentCell> EquipmentInventory::GetCanUseForEnhanceList() const {
    return those(_equipments, [](auto& cell) { return cell.CanUseForEnhance(); });
}
std::vector<EquipmentCell> EquipmentInventory::GetCanSellList() const {
    return those(_equipments, [](auto& cell) { return cell.CanSell(); });
}

EquipmentCellData EquipmentInventory::GetStaffEquipmentCellData(int staffId) const {
    auto worn = _worn.find(staffId);
    // Returned as a copy, so later changes to the inventory do not show in it.
    return worn != _worn.end() ? *worn->second : EquipmentCellData{};
}

EquipmentCellData EquipmentInventory::GetEquipmentCellData(int equipmentId) const {
    auto cell = find(_equipments, equipmentId);
    return cell ? *cell : EquipmentCellData{};
}
