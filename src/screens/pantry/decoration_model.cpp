/*
 * Keeps the decoration parts that have started, splits those of the chosen category into parts to
 * craft and parts to place, and tracks the placed part of each type. Init builds the parts, then
 * the tabs, then the lists; a change of category or mode, or a finished craft, rebuilds the lists
 * from _source. The lists, _placed and Decorated share the same part objects, so a flag set
 * through one shows in the others. Placing changes only these objects until
 * RequestUpdateDecorations compares them with the inventory and sends them.
 */
#include "decoration_model.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/decorations.h"
#include "player/holdings/item_views.h"
#include "player/pantry/pantry_requests.h"
#include "player/user_manager.h"
#include "player/word.h"

static int owned(int materialId) { return player().ItemInventory.GetDecorationMaterialCount(materialId); }

void DecorationModel::Init() {
    createParts();
    createCategories();
    // The default type is the first tab, so the tabs must be built by now; without them it falls
    // back to 1.
    ChangeDecorationType(DefaultDecorationType());
    // This goes out after the first update of the lists; while the function is locked it carries
    // an empty tutorial.
    _onInit.push(player().LargeArea.IsFranchiseFunctionUnlocked
                     ? player().GetInGameTutorial(InGameTutorialType::Decoration)
                     : InGameTutorialData());
}

void DecorationModel::createParts() {
    _source.clear();
    _placed.clear();
    auto& inventory = player().DecorationInventory;
    for (auto& row : DataManager::Master.Decorations) {
        // A part whose start lies ahead gets no entry, so neither list can offer it; its type
        // still gets a tab from createCategories.
        if (row.started_at > DateUtil::ServerUnixTime()) continue;
        auto& part = _source.emplace_back(std::make_shared<DecorationData>(
            DecorationData{.DecorationObjectData = {row.id, row.decoration_type, row.asset_id},
                           .ItemId = row.item_id,
                           .IsUnlocked = inventory.IsUnlockedDecoration(row.item_id),
                           .IsSetting = inventory.IsSetting(row.item_id),
                           .Cost = row.required_coin,
                           .Name = Word::DecorationName(row.id),
                           .RequiredMaterialCounts = CreateMaterialCostDictionary(row)}));
        // There is room for one part per type; if two rows of a type were both set, the later row
        // would win.
        if (part->IsSetting) _placed[row.decoration_type] = part;
    }
}

void DecorationModel::createCategories() {
    // Key 0 stands for all categories: it has a craft flag of its own but is left out of
    // TypeTabList.
    TabCanCrafts = {{0, false}};
    for (auto& row : DataManager::Master.Decorations) TabCanCrafts[row.decoration_type] = false;
    TypeTabList.clear();
    for (auto& [type, canCraft] : TabCanCrafts)
        if (type != 0) TypeTabList.emplace_back(type, Word::DecorationTypeName(type));
}

void DecorationModel::ChangeDecorationType(int decorationType) {
    CurrentDecorationType = decorationType;
    SelectedCraftIndex = 0;
    updateLists();
    _onUpdateData.push(false);
}

void DecorationModel::ToggleMode() {
    SelectedCraftIndex = 0;
    _mode = IsEditMode() ? Mode::Craft : Mode::Edit;
    // Craft mode can show all types at once, but editing needs a single one, so 0 is replaced
    // before the lists are built.
    if (IsEditMode() && CurrentDecorationType == 0) CurrentDecorationType = DefaultDecorationType();
    updateLists();
    _onUpdateData.push(false);
}

void DecorationModel::updateLists() {
    CraftList.clear();
    EditList.clear();
    Decorated = nullptr;
    for (auto& part : _source) {
        if (CurrentDecorationType != 0 && part->DecorationType() != CurrentDecorationType) continue;
        (part->IsUnlocked ? EditList : CraftList).push_back(part);
        if (part->IsUnlocked && part->IsSetting) Decorated = part;
    }
    // The flags come first because the sort reads them: if part 3 cannot be crafted and part 5
    // can, the order becomes 5, 3.
    if (!IsEditMode()) {
        updateCraftFlags();
        std::ranges::stable_sort(CraftList, {}, [](auto& part) { return std::pair(!part->CanCraft, part->Id()); });
    }
    // An index past the end moves to the last entry, and an empty list gives 0 - 1 = -1.
    SelectedCraftIndex = std::min(SelectedCraftIndex, int(CraftList.size()) - 1);
}

void DecorationModel::updateCraftFlags() {
    for (auto& [type, canCraft] : TabCanCrafts) canCraft = false;
    // This walks _source and not CraftList, because the tabs of the other categories need their
    // flags too.
    for (auto& part : _source) {
        if (part->IsUnlocked) continue;
        // A part without materials passes all_of, so its cost alone decides.
        part->CanCraft = player().Currency.Coin() >= part->Cost &&
                         std::ranges::all_of(part->RequiredMaterialCounts,
                                             [](auto& material) { return owned(material.first) >= material.second; });
        if (part->CanCraft) TabCanCrafts[0] = TabCanCrafts[part->DecorationType()] = true;
    }
}

void DecorationModel::SelectCraft(int craftIndex) {
    SelectedCraftIndex = craftIndex;
    MaterialList.clear();
    // With nothing to craft the index is -1, and at() would throw on it.
    if (CraftList.empty()) return;
    for (auto& [item, count] : CraftList.at(size_t(craftIndex))->RequiredMaterialCounts)
        MaterialList.push_back({item, owned(item), count});
    std::ranges::sort(MaterialList, {}, &DecorationMaterialData::ItemId);
}

bool DecorationModel::Decorate(int dataIndex) {
    const Part part = EditList.at(size_t(dataIndex));
    if (part->IsSetting) return false;
    // Indexing may add an empty slot for a type with nothing placed; it is filled below, so no
    // null is left for RequestUpdateDecorations to follow.
    auto& placed = _placed[part->DecorationType()];
    if (placed) placed->IsSetting = false;
    part->IsSetting = true;
    placed = Decorated = part;
    _onUpdateData.push(true);
    return true;
}

Task<DecorationModel::Part> DecorationModel::RequestCraft(int dataIndex) {
    // The pointer is copied because the lists may be rebuilt during the wait, and the index would
    // then mean another part.
    const Part part = CraftList.at(size_t(dataIndex));
    if (!co_await PantryRequests::CraftDecoration(part->Id())) co_return nullptr;
    // With this flag set, updateLists moves the part from CraftList to EditList.
    part->IsUnlocked = true;
    updateLists();
    _onUpdateData.push(true);
    co_return part;
}

void DecorationModel::RequestUpdateDecorations() {
    // With nothing placed this is true as well, and no request goes out.
    const bool same = std::ranges::all_of(
        _placed, [](auto& place) { return player().DecorationInventory.IsSetting(place.second->ItemId); });
    if (same) return;
    const auto itemOf = [this](DecorationType type) {
        auto at = _placed.find(int(type));
        return at == _placed.end() ? std::nullopt : std::optional(at->second->ItemId);
    };
    PantryRequests::UpdateDecorations({.restaurant_counter = itemOf(DecorationType::Counter),
                                       .stove = itemOf(DecorationType::Stove),
                                       .restaurant_table = itemOf(DecorationType::Table),
                                       .wall = itemOf(DecorationType::Wall),
                                       .restaurant_floor = itemOf(DecorationType::Floor),
                                       .figurine = itemOf(DecorationType::OutsideWall)});
}

std::vector<DecorationBonusDialogCellData> DecorationModel::CreateBonusDialogDataList() {
    std::vector<DecorationBonusDialogCellData> list;
    // The count is the same on each row and only the target differs: with 7 unlocked, a target of
    // 5 is reached and one of 10 is not.
    for (auto& row : DataManager::Master.DecorationBonuses)
        list.push_back({.Id = row.id,
                        .Title = Word::DecorationBonusTitle(row.target_value),
                        .Description = Word::DecorationBonusSkillDescription(row.id),
                        .Count = player().DecorationInventory.UnlockedDecorationCount,
                        .TargetCount = row.target_value});
    return list;
}
