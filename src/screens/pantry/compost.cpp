/*
 * Connects the compost model with its screen. From the model come three streams: view data for
 * labels and bars, a signal to reload the rows, and the result of a finished composting. The other
 * way, a count changed in a row goes into the model, which recalculates and pushes new view data.
 * The compost button opens a question first, and only its Ok starts the request.
 */
#include "compost.h"
#include "compost_dialogs.h"
#include "data/text_manager.h"
#include "player/word.h"
#include "ui/shell/canvas.h"
#include "ui/sounds.h"
#include "ui/text.h"

void CompostCell::SetCompostData(const CompostCellData& cell, SortType sortType) {
    const FoodCellData& food = cell;
    setSprite(_foodIcon, SpriteManager::Instance().GetFoodsIcon(food.Asset));
    _category->SetFoodCategory(food.Category);
    setText(_foodName, food.FoodName);
    setText(_stock, Word::FormatNumber(cell.Count));
    _operation->SetData(cell.CompostCount, 0, cell.Count, 0);
    // The extra column shows the value the list is sorted by, and the sold count for any order
    // without a case here.
    switch (sortType) {
    case SortType::SelPrice: setText(_extra, std::to_string(food.Price) + "G"); break;
    case SortType::FoodPopularity: setText(_extra, Word::PopularityText(food.ModifiedPopularity())); break;
    case SortType::FoodCookTime: setText(_extra, std::to_string(food.ModifiedCookTime())); break;
    default: setText(_extra, Word::FormatNumber(food.SoldCount));
    }
}

void CompostView::ShowEmptyText(bool show) {
    _emptyText->setVisible(show);
    _listHeaders->setVisible(!show);
}

void CompostView::SetViewData(const CompostViewData& data) {
    setText(_emptyText, TextManager::ReplaceWithKey("ui_compost_empty", "count", data.RequiredSoldCount));
    setText(_condition, TextManager::ReplaceWithKey("ui_compost_condition", "count", data.RequiredSoldCount));
    setText(_compostCount, Word::Count(data.CompostCount));
    // Needs at least one chosen dish and a level still to be gained.
    _compost->setInteractable(data.CompostCount > 0 && !data.IsMaxLevel);
    setText(_currentLevel, std::to_string(data.CurrentFarmLevel));
    setText(_estimatedLevel, std::to_string(data.EstimatedFarmLevel));
    for (auto* item : {_estimatedLevel, _levelUp}) item->setVisible(data.IsLevelUp());
    // When a level is gained the current bar is empty, because the estimated bar then starts at
    // the new level. With level 3 at 100 and level 4 at 200, going from 80 to 150 shows 0 and 0.5.
    _currentProgress->setProperty("value", data.IsMaxLevel ? 1 : data.IsLevelUp() ? 0 : data.ProgressCurrent);
    // Also true when the chosen dishes would just reach the top level, whereas IsMaxLevel is set
    // only if the farm is there already.
    const bool complete = data.RemainingToNextLevel == 0; // no level is left
    _estimatedProgress->setProperty("value", complete ? 1 : data.FarmLevelProgress);
    _remaining->setVisible(!complete);
    _maxMark->setVisible(data.IsMaxLevel);
    setText(_remaining, TextManager::ReplaceWithKey("ui_compost_remaining", "count",
                                                    Word::FormatNumber(data.RemainingToNextLevel)));
    // Looks up one level only: at level 4 this is the item of level 5. The result is empty when
    // there is no such level.
    const auto next = CompostModel::CandidateItems(data.CurrentFarmLevel, data.CurrentFarmLevel + 1);
    _nextItem->setVisible(!next.empty());
    if (!next.empty()) setSprite(_nextItem, iconOf(next[0]));
    setText(_nextText,
            next.empty() ? TextManager::ReplaceWithKey("ui_compost_grows", "count", data.CurrentFarmLevel)
                         : TextManager::ReplaceWithKey("ui_compost_grows_next", "level", data.CurrentFarmLevel + 1));
    _farmer->UpdateBase(data.IsLevelUp() ? "cheer" : "normal");
    _farmer->UpdateFace(data.IsLevelUp() ? "smile" : "normal");
    // Reads the visibility of the empty text, so ShowEmptyText has to run before this for the
    // words to fit.
    setText(_says, TextManager::Get(_emptyText->isVisible() ? "ui_compost_says_empty"
                                    : data.IsLevelUp()      ? "ui_compost_says_level_up"
                                                            : "ui_compost_says"));
}

void CompostView::SetSortLabel(SortType sortType) {
    setText(_extraLabel, Word::SortFoodLabel(int(sortType), int(SortType::SellCount)));
}

void CompostViewController::SubscribeEvent() {
    View->_farmer->LoadStaff(View->farmerAsset.toStdString());
    View->_back->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_scrollerCellContainer->Delegate = this;
    View->_scrollerCellContainer->cellInstantiated = [this](SelectableCell* made) {
        auto* cell = static_cast<CompostCell*>(made);
        // Captures the cell and not its index: dataIndex is read when the count changes, so the
        // change goes to the row the cell shows at that moment.
        cell->_operation->OnValueChanged().subscribe(
            mine, [=, this](int count) { Model->ChangeCompostValue(cell->dataIndex, count); });
    };
    View->_compost->OnClickAsObservableSingle().subscribe(mine, [this] { openConfirm(); });
    View->_sortViewButton->OnClickOpenSort().subscribe(mine, [this] { OpenSortView(Model->FoodList); });
    View->_sortViewButton->OnChangeOrder().subscribe(mine, [this] { Model->FoodList.ChangeSortOrder(); });
    Model->FoodList.OnChangeSort().subscribe(mine, [this](const SortSetting& setting) {
        View->_scrollerCellContainer->ReloadScroller(false);
        // Comes before UpdateViewData, since SetViewData chooses the farmer's words by whether the
        // empty text is visible.
        View->ShowEmptyText(Model->FoodList.DataCount() == 0);
        View->_sortViewButton->SetSortText(setting);
        View->SetSortLabel(setting.SortType);
        Model->UpdateViewData(); // what the filter hides does not count
        // Has to follow UpdateViewData, which writes the text about the required sales into the
        // same label. If the source has dishes and the list is still empty, the filter is the
        // reason, and this text says so.
        if (!Model->FoodList.Source().empty()) setText(View->_emptyText, TextManager::Get("ui_filter_empty"));
    });
    Model->OnUpdateViewData().subscribe(mine, [this](const CompostViewData& data) { View->SetViewData(data); });
    Model->OnUpdateScroller().subscribe(mine, [this] { View->_scrollerCellContainer->ReloadScroller(true); });
    Model->OnCompleteCompost().subscribe(mine, [](const CompostModel::Result& result) {
        // The dialog opens only if a level was gained; the sound below is played in either case.
        if (result.AfterLevel > result.BeforeLevel)
            GlobalCanvas::MainStack()
                ->Push<CompostLevelUpDialog>(Prefab::CompostLevelUpDialog)
                ->SetData(result.BeforeLevel, result.AfterLevel, result.CandidateItems);
        playSound("compost");
    });
}

void CompostViewController::openConfirm() {
    const auto items = Model->GetCompostItemList();
    // With nothing chosen there is nothing to ask.
    if (items.empty()) return;
    auto* question = GlobalCanvas::MainStack()->Push<CompostConfirmDialog>(Prefab::CompostConfirmDialog);
    question->SetItems(items);
    question->OnDialogClosed = [this](UIDialogResult result) {
        // The model gathers the items again for the request, so the dialog's list serves for
        // display only. Any other answer leaves the chosen counts as they are.
        if (result == UIDialogResult::Ok) Model->ExecuteCompost();
    };
}

PREFAB(CompostViewController, "screens/pantry/Compost.qml", CompostViewController)
#include "moc_compost.cpp"
