/*
 * Works out what a choice of gifts would do to a staff member's level and draws it. Buttons and
 * typed numbers in a cell send the wanted count to the model, which limits it, recalculates the
 * totals in CalcData and pushes one update. That update redraws the whole dialog, cells included,
 * so a cell gets its new count back from the model and does not set it itself. Confirming hands
 * the list to a callback and closes.
 */
#include "gifts.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "rewards.h"
#include "ui/text.h"
#include <algorithm>

// Rounds up for positive values: 7 by 3 gives (7 + 2) / 3 = 3. Zero and negative values take the
// plain division, so -7 by 3 gives -2, and callers treat that as nothing needed. The divisor must
// not be 0.
static int ceiling(int value, int by) { return value > 0 ? (value + by - 1) / by : value / by; }

void StaffLikeabilityItemDialogModel::Init() {
    // Reads Staff, so SetData has to come before Init.
    _likeabilityMasters = LikeabilityHelper::RowsOf(Staff->CharacterId);
    // Takes the number of rows as the highest level and the last row as its threshold. This relies
    // on rows sorted by level and numbered from 1 without gaps. Without rows both values are 0.
    MaxLevel = int(_likeabilityMasters.size());
    MaxLevelRequireValue = MaxLevel ? _likeabilityMasters.back()->required_value : 0;
    CreateItemList();
    CalcData();
}

void StaffLikeabilityItemDialogModel::CreateItemList() {
    ItemList.clear();
    for (auto& item : UserManager::Instance().ItemInventory.GetLikeabilityItems()) {
        auto* row = findBy(DataManager::Master.LikeabilityItems, &LikeabilityItemsMaster::item_id, item.ItemMasterId);
        // Leaves out items that are not gifts, are worth nothing or have run out. Keeping just
        // positive values also guarantees that ceiling is not asked to divide by 0.
        if (row && row->value > 0 && item.ItemCount > 0)
            ItemList.push_back({.ItemId = item.ItemMasterId, .LikeValue = row->value, .Count = item.ItemCount});
    }
    std::ranges::stable_sort(ItemList, std::greater{}, &StaffLikeabilityItemDialogCellData::LikeValue);
}

void StaffLikeabilityItemDialogModel::CalcData() {
    SelectedItemsTotalValue = 0;
    for (auto& item : ItemList) SelectedItemsTotalValue += item.TotalGetLikeValue();
    const auto after = LikeabilityHelper::CalcLikeability(Staff->LikeValue, Staff->LikeLevel, SelectedItemsTotalValue,
                                                          _likeabilityMasters);
    AfterLevel = after.Level;
    LevelUpRemainingValue = after.IsMaxLevel() ? 0 : after.LevelUpRemainingValue();
    auto* reached = findBy(_likeabilityMasters, &LikeabilitiesMaster::likeability_level, after.Level);
    // The threshold of the level reached, from which the bar starts; 0 if there is no row for that
    // level.
    const int base = reached ? (*reached)->required_value : 0;
    // Share of the way from base to RequiredValue: with base 100, RequiredValue 300 and LikeValue
    // 150 it is 50 / 200 = 0.25. The last level shows a full bar, and equal thresholds give 0
    // instead of a division by zero.
    LevelUpProgress = after.IsMaxLevel() ? 1
                      : after.RequiredValue == base
                          ? 0
                          : std::clamp(float(after.LikeValue - base) / float(after.RequiredValue - base), 0.f, 1.f);
    _onUpdateData.push();
}

// Replaces any earlier choice, spending the dearest gifts first. With 250 missing, two gifts of
// 100 and five of 30: 3 of the first are wanted but 2 exist, which leaves 50; then 2 of the second
// overshoot by 10. From there missing is negative and the remaining gifts get 0.
void StaffLikeabilityItemDialogModel::AutoSelectItem() {
    int missing = MaxLevelRequireValue - Staff->LikeValue;
    for (auto& item : ItemList) {
        item.UseCount = std::min(std::max(0, ceiling(missing, item.LikeValue)), item.Count);
        missing -= item.TotalGetLikeValue();
    }
    CalcData();
}

void StaffLikeabilityItemDialogModel::ClearSelectedItems() {
    for (auto& item : ItemList) item.UseCount = 0;
    CalcData();
}

void StaffLikeabilityItemDialogModel::SetItemUseCount(int dataIndex, int useCount) {
    auto& item = ItemList[size_t(dataIndex)];
    // What the other gifts add. It is right only while the total matches the counts, which is why
    // each change of a count ends in CalcData.
    const int others = SelectedItemsTotalValue - item.TotalGetLikeValue();
    // The count of this gift that reaches the last level, rounded up: threshold 1000, LikeValue
    // 700, others 200 and a gift of 30 leave 100, so 4.
    const int most = ceiling(MaxLevelRequireValue - others - Staff->LikeValue, item.LikeValue);
    useCount = std::max(0, useCount);
    if (most >= 1) useCount = std::min(useCount, most); // nobody gives more than the last level takes
    item.UseCount = std::min(useCount, item.Count);
    // Runs even if the limits left the count unchanged, because the redraw also replaces an
    // excessive number still standing in the input field.
    CalcData();
}

void StaffLikeabilityItemDialogCell::created() {
    SelectableCell::created();
    // Sends a wish and leaves _useCount alone; the field follows when the model's update calls
    // SetData.
    _plus->OnClickAsObservableSingle().subscribe(mine, [this] { _onChangeUseCount.push(_useCount + 1); });
    _minus->OnClickAsObservableSingle().subscribe(mine, [this] { _onChangeUseCount.push(_useCount - 1); });
}

void StaffLikeabilityItemDialogCell::endEdit(const QString& text) {
    bool isNumber;
    // Empty text or a number too large for int fails here and the old count is written back. A
    // negative number passes and the model raises it to 0.
    const int typed = text.toInt(&isNumber);
    if (!isNumber) setText(_useCountInput, std::to_string(_useCount));
    else _onChangeUseCount.push(typed);
}

void StaffLikeabilityItemDialogCell::SetData(const StaffLikeabilityItemDialogCellData& data, bool levelIsMax) {
    _itemIcon->SetItemSprite(SpriteManager::Instance().GetItemIcon(data.ItemId));
    setText(_itemName, Word::ItemName(data.ItemId));
    setText(_itemValue, "+" + std::to_string(data.LikeValue));
    _useCount = data.UseCount;
    _remainCount->setProperty("value", data.Count - data.UseCount);
    setText(_useCountInput, std::to_string(_useCount));
    _plus->setInteractable(data.UseCount < data.Count && !levelIsMax);
    _minus->setInteractable(data.UseCount != 0);
    SetSelect(data.UseCount > 0);
}

void StaffLikeabilityItemDialog::SubscribeEvent() {
    View->_scroller->Delegate = this;
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        static_cast<StaffLikeabilityItemDialogCell*>(cell)->OnChangeUseCount().subscribe(
            mine, [this, cell](int count) { Model->SetItemUseCount(cell->dataIndex, count); });
    };
    Model->OnUpdateData().subscribe(mine, [this] { update(); });
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_clearButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->ClearSelectedItems(); });
    View->_autoSelectButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->AutoSelectItem(); });
    View->_useButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        // The list includes gifts with a UseCount of 0, so the receiver has to tell them apart.
        if (OnUseItem) OnUseItem(Model->ItemList);
        HideBase();
    });
}

void StaffLikeabilityItemDialog::OnStart() {
    const auto [outfit, standing] = outfitOf(*Model->Staff);
    View->_staffStanding->LoadStaff(outfit, standing, Model->ItemList.empty() ? "worry" : "normal");
}

void StaffLikeabilityItemDialog::update() {
    auto& model = *Model;
    const bool some = model.SelectedItemsTotalValue > 0;
    setText(View->_currentLevel, std::to_string(model.Staff->LikeLevel));
    setText(View->_afterLevel, std::to_string(model.AfterLevel));
    View->_afterLevel->setProperty("raised", model.AfterLevel > model.Staff->LikeLevel);
    setText(View->_gain, "↑" + Word::FormatNumber(model.SelectedItemsTotalValue));
    View->_gain->setVisible(some);
    View->_levelUpProgress->SetProgress(model.LevelUpProgress);
    View->_remainValue->setProperty("value", model.LevelUpRemainingValue);
    setPlant(View->_plant, model.AfterLevel, model.MaxLevel);
    // With no gifts at all, the "worry" face from OnStart stays.
    if (!model.ItemList.empty()) View->_staffStanding->UpdateFace(some ? "delicious" : "normal");
    View->_useButton->setInteractable(some);
    View->_clearButton->setInteractable(some);
    View->_autoSelectButton->setInteractable(!model.ItemList.empty() && model.Staff->LikeLevel < model.MaxLevel);
    View->_emptyMark->setVisible(model.ItemList.empty());
    // Each cell is filled again, not just the changed one: reaching the last level disables the
    // plus button on all of them.
    View->_scroller->ReloadScroller(true);
}

void StaffLikeabilityItemDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    static_cast<StaffLikeabilityItemDialogCell*>(cell)->SetData(Model->ItemList[size_t(dataIndex)],
                                                                Model->AfterLevel >= Model->MaxLevel);
}

PREFAB(StaffLikeabilityItemDialog, "screens/bonds/StaffLikeabilityItem.qml", StaffLikeabilityItemDialog)
#include "moc_gifts.cpp"
