/*
 * Runs the store screen, where dishes move between the stock list and the restaurant shelf, and
 * leads to buying, composting and decorating. SubscribeEvent ties the buttons and cells to the
 * model, whose events then redraw the view; the controller itself feeds both scrollers and tells
 * them apart with isShelf. Opening a dish or the compost and leaving the screen first wait for
 * RequestUpdateShelf and stop if it fails. Dialogs hand their answer to a callback or to a waiting
 * coroutine, which starts the next request.
 */
#include "store.h"
#include "compost.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "data/text_manager.h"
#include "decoration.h"
#include "food_detail.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/home/open.h"
#include "store_dialogs.h"
#include "ui/controls/food_info.h"
#include "ui/motion/effects.h"
#include "ui/shell/canvas.h"
#include "ui/shell/dialogs.h"
#include "ui/sounds.h"
#include "ui/text.h"

// One attribute with a modifier other than 0 is enough, whatever its sign.
static bool isRaisedToday(const FoodCellData& food) { return food.First.Modifier != 0 || food.Second.Modifier != 0; }

void StoreUnlockCell::SetData(const DataSlot& slot) { setText(_unlockButton, Word::Cost(slot.RequiredItem)); }

// A cell can turn from a food into an empty place or the unlock offer and back, so this and
// SetUnlock both set the visibility of all three nodes. For an empty place the rest is skipped, as
// the hidden shelf node may keep its old content.
void StoreShelfCell::SetData(const FoodCellData& food, SortType sortType) {
    _unlockCell->setVisible(false);
    _shelfNode->setVisible(!food.IsEmpty());
    _emptyContainer->setVisible(food.IsEmpty());
    if (food.IsEmpty()) return;
    setSprite(_food, SpriteManager::Instance().GetFoodsIcon(food.Asset));
    _foodType->SetFoodCategory(food.Category);
    _wanted->setProperty("count", WantedToday(food));
    setText(_name, food.FoodName);
    setMarked(_name, isRaisedToday(food));
    setText(_count, Word::CountCross(food.Count));
    _eventLabel->setVisible(food.IsEventFood);
    switch (sortType) { // the tag tells what the list is sorted by
    case SortType::SellCount: setText(_info, Word::FormatNumber(food.SoldCount)); break;
    case SortType::FoodPopularity: setText(_info, Word::PopularityText(food.ModifiedPopularity())); break;
    case SortType::FoodCookTime: setText(_info, std::to_string(food.ModifiedCookTime())); break;
    default: setText(_info, std::to_string(food.Price) + "G");
    }
    // The mark belongs to the value on show: a changed cook time is marked only while the list is
    // sorted by cook time.
    setMarked(_info, (sortType == SortType::FoodPopularity && food.IsPopularityModified()) ||
                         (sortType == SortType::FoodCookTime && food.IsCookTimeModified()));
}

void StoreShelfCell::SetUnlock(const DataSlot& slot) {
    _shelfNode->setVisible(false);
    _emptyContainer->setVisible(false);
    _unlockCell->setVisible(true);
    _unlockCell->SetData(slot);
}

// Unlike the shelf cell, this one shows price, popularity and cook time side by side, so no sort
// type is needed.
void StoreInventoryCell::SetData(const FoodCellData& food) {
    setSprite(_food, SpriteManager::Instance().GetFoodsIcon(food.Asset));
    _foodType->SetFoodCategory(food.Category);
    _wanted->setProperty("count", WantedToday(food));
    setText(_name, food.FoodName);
    setMarked(_name, isRaisedToday(food));
    setText(_soldCount, Word::FormatNumber(food.SoldCount));
    setText(_count, Word::CountCross(food.Count));
    setText(_price, std::to_string(food.Price) + "G");
    setText(_popularity, Word::PopularityText(food.ModifiedPopularity()));
    setMarked(_popularity, food.IsPopularityModified());
    setText(_cookTime, std::to_string(food.ModifiedCookTime()));
    setMarked(_cookTime, food.IsCookTimeModified());
    _eventLabel->setVisible(food.IsEventFood);
    ShowAttribute(_firstAttributeIcon, food.First);
    ShowAttribute(_secondAttributeIcon, food.Second);
    _favoriteIcon->setVisible(food.IsFavorite);
    // A locked dish loses only this button; a long touch still opens its detail, which then shows
    // the lock in place of the purchase controls.
    _purchaseButton->setVisible(food.IsPurchaseUnlocked);
    setText(_cost, std::to_string(food.Cost) + "G");
}
Stream<int> StoreInventoryCell::OnClickPurchase() const {
    // dataIndex is read at the moment of the click, so a cell that has been given another row
    // reports the new one.
    return _purchaseButton->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
}

// Maps a count to its button; OperationCountMAX is a marker for the MAX button and not a number of
// pieces to look for. Other counts give nullptr, so callers test the result.
UIButton* StoreOperationButton::GetButton(int count) const {
    return count == 1                   ? _operation1
           : count == 10                ? _operation10
           : count == 50                ? _operation50
           : count == 100               ? _operation100
           : count == OperationCountMAX ? _operationMAX
                                        : nullptr;
}

void StoreOperationButton::created() {
    for (int count : {1, 10, 50, 100, OperationCountMAX}) {
        auto* button = GetButton(count);
        // A panel without a button for this count just goes without that subscription.
        if (!button) continue;
        const bool single = count == 1 || count == OperationCountMAX; // the others may be drummed on
        (single ? button->OnClickAsObservableSingle() : button->OnClick()).subscribe(mine, [this, count] {
            _onClickButton.push(count);
        });
    }
}

void StoreStockTags::HighlightTag(SortType sortType) {
    setMarked(_priceTag, sortType == SortType::SelPrice);
    // The shelf cells change their tag by the same sort type, so both lists name the same value.
    setMarked(_popularityTag, sortType == SortType::FoodPopularity);
    setMarked(_cookTimeTag, sortType == SortType::FoodCookTime);
}

void StoreView::Init() {
    _shelfCover->setVisible(false);
    _effectAnimator->setVisible(false);
}

// Exactly one of the two containers or the hint is visible. A selected shelf dish can go back to
// stock, a selected stock dish can go to the shelf only while some of it is left, and in the
// remaining cases the hint says what to do.
void StoreView::UpdateView(const StoreViewData& data, int64_t takings) {
    const bool toStock = data.IsSelecting() && data.IsSelectingShelf;
    const bool toShelf = data.IsSelecting() && !data.IsSelectingShelf && data.IsExistSelectingStock;
    _toStockContainer->setVisible(toStock);
    _toShelfContainer->setVisible(toShelf);
    _hint->setVisible(!toStock && !toShelf);
    // If a dish is selected and the hint still shows, its stock has run out. Without a selection
    // the text depends on whether the shelf holds anything.
    setText(_hint, TextManager::Get(data.IsSelecting()         ? "ui_shelf_none_left"
                                    : data.ShelfTotalCount > 0 ? "ui_shelf_select"
                                                               : "ui_home_no_foods"));
    // Each direction has a plain and an expanded panel; the option shows one kind and hides the
    // other. ShowFullInventoryAnimation relies on this to find the panel in use.
    for (auto* panel : {_operationToStock, _operationToShelf}) panel->setVisible(!data.EnableOperationOption);
    for (auto* panel : {_operationToStockExpand, _operationToShelfExpand})
        panel->setVisible(data.EnableOperationOption);
    _expandShelf->setVisible(!data.IsMaxShelfLevel);
    setText(_shelfTotalCount,
            Word::FormatNumber(data.ShelfTotalCount) + "/" + Word::FormatNumber(data.ShelfCapacity));
    // The bar takes a share from 0 to 1, so 45 of 60 gives 0.75; a capacity of 0 is caught before
    // the division.
    _shelfTotalCount->setProperty("value",
                                  data.ShelfCapacity > 0 ? double(data.ShelfTotalCount) / data.ShelfCapacity : 0);
    setMarked(_shelfTotalCount, data.IsShelfFull());
    setText(_takings, Word::FormatNumber(takings) + "G");
    // The numbers in the cells may have changed as well, so both lists reload but stay where they
    // are scrolled.
    UpdateScroller(true);
}

void StoreView::UpdateScroller(bool keepPosition) {
    _stockScroller->ReloadScroller(keepPosition);
    _shelfScroller->ReloadScroller(keepPosition);
}
void StoreView::UpdateScrollerByPosition(double position) {
    // Both lists are refreshed in place first, then the stock list alone moves to the given
    // position.
    UpdateScroller(true);
    _stockScroller->ReloadScrollerWithPosition(position);
}
void StoreView::UpdateScrollerByIndex(int index) {
    // Only the stock list jumps to the row; the shelf keeps its position.
    _stockScroller->ReloadScrollerWithIndex(index);
    _shelfScroller->ReloadScroller(true);
}

void StoreView::SetSortLabel(SortType sortType) {
    setText(_shelfSortLabel,
            TextManager::ReplaceWithKey("ui_shelf_tags", "name",
                                        Word::SortFoodLabel(int(sortType), int(SortType::SelPrice))));
    _stockTags->HighlightTag(sortType);
}
void StoreView::SetCoin(int coin) { setText(_coin, Word::FormatNumber(coin)); }

Task<> StoreView::FadeShelfCover(double wait, double duration) {
    // The blocker lives as long as this coroutine, so it covers both the wait and the fade.
    BlockerScope blocker;
    // The last fade left the opacity at 0, so it has to be put back before the cover is shown
    // again.
    _shelfCover->setOpacity(1);
    _shelfCover->setVisible(true);
    co_await delay(wait);
    co_await fade(_shelfCover, 1, 0, duration);
    _shelfCover->setVisible(false);
    playSound("restock");
}

// No room: the button shakes its head, and a word above it says why.
void StoreView::ShowFullInventoryAnimation(int count) {
    // UpdateView leaves one of the two panels visible, and the button that was pressed is on that
    // one.
    auto* panel = _operationToShelf->isVisible() ? _operationToShelf : _operationToShelfExpand;
    auto* button = panel->GetButton(count);
    // Without a button for this count there is no place to show the effect.
    if (!button) return;
    // The point is given in the button's own coordinates and converted to those of the effect's
    // parent: the middle of the button, 70 above its top edge.
    _effectAnimator->setPosition(_effectAnimator->parentItem()->mapFromItem(button, {button->width() / 2, -70}));
    _effectAnimator->setVisible(true);
    _effectAnimator->play("Show");
    button->AlertAnimation();
    playSound("error");
}

void StoreViewController::SubscribeEvent() {
    // Both scrollers ask this controller for their row count and cells, so each callback has to
    // check which of them is calling.
    View->_shelfScroller->Delegate = View->_stockScroller->Delegate = this;
    // Subscriptions are made when a cell is created, not when it is filled, so refilling it adds
    // no second handler. The index arrives with each event and so fits the row shown at that time.
    View->_shelfScroller->gridCellInstantiated = [this](SelectableCell* made) {
        auto* cell = static_cast<StoreShelfCell*>(made);
        cell->EnableLongTouch(true);
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            // The unlock cell comes right after the foods: with 8 foods it has index 8, which has
            // no entry in the list.
            if (index >= int(Model->ShelfDataList().size())) return;
            Model->SelectCell(index, true);
            Model->ShowInStock(Model->ShelfDataList()[size_t(index)].FoodId); // to buy more of it
        });
        cell->OnLongTouch().subscribe(mine, [this](int index) {
            if (index < int(Model->ShelfDataList().size()))
                mine.start(CheckUpdateAndOpenDetail(Model->ShelfDataList()[size_t(index)].FoodId, true));
        });
        // The button inside the unlock cell has its own handler, because the cell's select handler
        // ignores that index.
        cell->_unlockCell->_unlockButton->OnClickAsObservableSingle().subscribe(mine, [this] { UnlockShelf(); });
    };
    View->_stockScroller->cellInstantiated = [this](SelectableCell* made) {
        auto* cell = static_cast<StoreInventoryCell*>(made);
        cell->EnableLongTouch(true);
        cell->OnSelectCell().subscribe(mine, [this](int index) { Model->SelectCell(index, false); });
        // The long touch and the purchase button share this handler, so both open the detail in
        // stock mode.
        const auto open = [this](int index) {
            mine.start(CheckUpdateAndOpenDetail(Model->StockDataSource[index]->FoodId, false));
        };
        cell->OnLongTouch().subscribe(mine, open);
        cell->OnClickPurchase().subscribe(mine, open);
    };
    View->_back->OnClickBack().subscribe(mine, [this] { mine.start(CheckUpdateAndHide()); });
    View->_expandShelf->OnClickAsObservableSingle().subscribe(mine, [this] { ExpandShelf(); });
    for (auto* panel : {View->_operationToShelf, View->_operationToShelfExpand})
        panel->OnClickButton().subscribe(mine, [this](int count) { Model->ToShelf(count); });
    for (auto* panel : {View->_operationToStock, View->_operationToStockExpand})
        panel->OnClickButton().subscribe(mine, [this](int count) { Model->ToStock(count); });
    View->_openDecoration->OnClickAsObservableSingle().subscribe(mine, [this] { _onClickOpenDecoration(); });
    // The request must be awaited before the compost opens, so the click starts a coroutine owned
    // by this controller.
    View->_openCompost->OnClickAsObservableSingle().subscribe(mine,
                                                              [this] { mine.start(CheckUpdateAndOpenCompost()); });
    auto* sort = View->_sortViewButtonWithToggle;
    sort->OnClickOpenSort().subscribe(mine, [this] { OpenSortView(Model->StockDataSource); });
    sort->OnChangeOrder().subscribe(mine, [this] { Model->StockDataSource.ChangeSortOrder(); });
    sort->OnChangeActiveFilter().subscribe(mine, [this](bool on) { Model->StockDataSource.SetIsFiltering(on); });
    View->_reset->OnClickAsObservableSingle().subscribe(mine, [this] { ShowResetConfirm(); });
    View->_reproduction->OnClickAsObservableSingle().subscribe(mine, [this] { mine.start(RequestReproduceShelf()); });
    View->_inventoryTabGroup->OnClick().subscribe(mine,
                                                  [this](const std::string& name) { ChangeInventoryTab(name); });

    Model->OnUpdateStore().subscribe(mine, [this](const ScrollerReloadData& reload) {
        // UpdateView reloads both lists in place, so a requested position has to be applied after
        // it or it would be lost.
        View->UpdateView(Model->StoreViewData, Model->Takings());
        if (reload.ReloadType == ScrollerReloadData::SetPosition) View->UpdateScrollerByPosition(reload.Value);
        if (reload.ReloadType == ScrollerReloadData::SetPositionByIndex)
            View->UpdateScrollerByIndex(int(reload.Value));
    });
    Model->StockDataSource.OnChangeSort().subscribe(mine, [this](const SortSetting& setting) {
        View->UpdateView(Model->StoreViewData, Model->Takings());
        // After a new sort the old position means nothing, so this second reload does not keep it.
        View->UpdateScroller(false);
        View->SetSortLabel(setting.SortType);
        View->_sortViewButtonWithToggle->SetSortText(setting);
    });
    Model->OnSelectCell().subscribe(mine, [this] { View->UpdateView(Model->StoreViewData, Model->Takings()); });
    Model->OnReproduceShelf().subscribe(mine, [this] { mine.start(View->FadeShelfCover(0.7, 0.5)); });
    Model->OnFilterDisabled().subscribe(mine,
                                        [this] { View->_sortViewButtonWithToggle->ShowFilterDisabledEffect(); });
    Model->OnCancelAddToShelf().subscribe(mine, [this](int count) { View->ShowFullInventoryAnimation(count); });
    // The coins are followed as a stream, so the label also keeps up with spending in dialogs on
    // top of this screen.
    UserManager::Instance().Currency.Coin().stream().subscribe(mine, [this](int coin) { View->SetCoin(coin); });
}

void StoreViewController::OnStart() {
    const auto weather = UserManager::Instance().GetWeatherViewData();
    View->_statusHeader->SetStatus(weather.WeatherType, weather.Trend, weather.GameDay);
    View->_inventoryTabGroup->SetActiveButton("All");
    // The button works only if a callback was supplied, as openStore does; the click handler calls
    // it without a further test.
    View->_openDecoration->setInteractable(bool(_onClickOpenDecoration));
}

int StoreViewController::NumberOfData(Scroller* scroller) {
    // CanUnlock adds 1 as a bool, which makes room for the unlock cell: 8 foods give 9 rows while
    // a slot can be unlocked, else 8.
    return isShelf(scroller) ? int(Model->ShelfDataList().size()) + Model->UnlockDataSlot.CanUnlock
                             : Model->StockDataSource.DataCount();
}

void StoreViewController::CellUpdated(Scroller* scroller, CellView* view, int dataIndex) {
    const auto sortType = Model->StockDataSource.SortSetting().SortType;
    const bool shelf = isShelf(scroller);
    // Each list has its own selected index, and a redrawn cell must also drop a selection left
    // from its former row.
    static_cast<SelectableCell*>(view)->SetSelect(dataIndex == Model->GetSelectedCellIndex(shelf));
    if (!shelf) return static_cast<StoreInventoryCell*>(view)->SetData(*Model->StockDataSource[dataIndex]);
    auto* cell = static_cast<StoreShelfCell*>(view);
    // An index past the foods can only be the extra row counted by NumberOfData.
    if (dataIndex < int(Model->ShelfDataList().size()))
        cell->SetData(Model->ShelfDataList()[size_t(dataIndex)], sortType);
    else cell->SetUnlock(Model->UnlockDataSlot);
}

void StoreViewController::ChangeInventoryTab(const std::string& name) {
    View->_inventoryTabGroup->SetActiveButton(name);
    // Any other name, "All" included, turns the category filter off.
    Model->ChangeStockTab(name == "Japanese"   ? FilterType::Japanese
                          : name == "Western"  ? FilterType::Western
                          : name == "Oriental" ? FilterType::Oriental
                                               : FilterType::None);
}

void StoreViewController::ShowResetConfirm() {
    auto* question = CreateConfirm();
    question->SetMessage(TextManager::Get("ui_shelf_reset_message"));
    question->OnDialogClosed = [this](UIDialogResult result) {
        // Closing the question in any other way leaves the shelf as it is.
        if (result == UIDialogResult::Ok) Model->ResetShelf();
    };
}

void StoreViewController::UnlockShelf() {
    const auto& slot = Model->UnlockDataSlot;
    // The id is copied into the callback, because slot refers to model data that may have changed
    // by the time the player answers.
    DialogUtil::AskToUnlock(slot, "ui_unlock_message_shelf",
                            [this, id = slot.ConditionsId] { mine.start(Model->RequestUnlockShelf(id)); });
}

void StoreViewController::ExpandShelf() {
    const int level = UserManager::Instance().FoodInventory.ShelfLevel;
    // The table decides too: without a row for the next level there is nothing to offer, even if
    // the flag does not say so.
    auto* next = DataManager::GetShelfLevelsMaster(level + 1);
    if (Model->StoreViewData.IsMaxShelfLevel || !next) return;
    // The dialog gets one price for all levels on offer, so only levels at the price of the next
    // one count. At level 3, with levels 4, 5 and 6 costing 100, 100 and 200, it offers 2.
    const auto samePrice = std::ranges::count_if(DataManager::Master.ShelfLevels, [&](auto& row) {
        return row.id > level && row.required_coin == next->required_coin;
    });
    auto* dialog = GlobalCanvas::MainStack()->Push<StoreExpandShelfDialog>(Prefab::StoreExpandShelfDialog);
    dialog->SetExpandData(int(samePrice), next->required_coin, UserManager::Instance().Currency.Coin());
    dialog->OnDialogClosed = [this](int levels) {
        // A result of 0 means no level was chosen, and no request is made.
        if (levels > 0) mine.start(RequestExpandShelf(levels));
    };
}

Task<> StoreViewController::RequestExpandShelf(int levels) {
    const int room = co_await Model->RequestExpandShelfCapacity(levels);
    // The message names the room gained; without a gain nothing is shown.
    if (room > 0) CreateMessage()->SetMessage(TextManager::ReplaceWithKey("ui_expand_result", "count", room));
}

// Fetches a plan for refilling the shelf, shows it, and loads the shelf only after an Ok. No plan
// ends it quietly, while a plan without foods is explained by a message.
Task<> StoreViewController::RequestReproduceShelf() {
    const auto plan = co_await Model->RequestReproductionPlan();
    if (!plan) co_return;
    if (plan->Foods.empty()) {
        CreateMessage()->SetMessage(TextManager::Get("ui_shelf_reproduction_no_history"));
        co_return;
    }
    auto* dialog = GlobalCanvas::MainStack()->Push<StoreReproductionDialog>(Prefab::StoreReproductionDialog);
    dialog->SetFoods(plan->Foods, plan->Message);
    dialog->SetOnlyOk(plan->IsNothingLeft);
    // The dialog stays up after the answer, so it covers the load. Any answer but Ok skips the
    // load through the short circuit and goes on to hide the dialog.
    if (co_await dialog->WaitAsyncWithoutHide() == UIDialogResult::Ok && !co_await Model->RequestLoadShelf())
        co_return;
    dialog->HideExternal();
}

Task<> StoreViewController::CheckUpdateAndOpenDetail(int foodId, bool isShelf) {
    // An id of 0 or less names no dish, and is turned away before a request is spent on it.
    if (foodId <= 0 || !co_await Model->RequestUpdateShelf()) co_return;
    // The position is taken before the dialog opens, because closing it rebuilds the stock list
    // and has to return to this spot.
    const double position = View->_stockScroller->_scroller->ScrollPosition();
    auto* detail = GlobalCanvas::MainStack()->Push<FoodDetailViewController>(Prefab::FoodDetailViewController);
    // The free capacity is an int and picks the shelf overload; the true below picks the one for
    // the stock.
    if (isShelf) detail->SetFoodId(foodId, Model->StoreViewData.ShelfAvailableCapacity());
    else detail->SetFoodId(foodId, true);
    // The coroutine has ended by the time the dialog closes, so the id, the position and the
    // origin are captured by value.
    detail->OnDialogClosed = [=, this](int) {
        // Only a dish opened from the shelf passes its id on; -1 stands for none.
        Model->UpdateStockListKeepState(isShelf ? foodId : -1, position);
        // A negative row means the dish has no place in the stock list now, and the scroll stays
        // as restored.
        if (const int row = Model->PlaceOf(foodId, false); row >= 0) // a dish just bought may have changed its place
            View->_stockScroller->_scroller->Reveal(row);
    };
}

Task<> StoreViewController::CheckUpdateAndOpenCompost() {
    if (!co_await Model->RequestUpdateShelf()) co_return;
    // The stock list is rebuilt once the compost screen has hidden, since dishes may have been
    // used up there.
    GlobalCanvas::MainStack()->Push(Prefab::CompostViewController,
                                    {.onPostHide = [this] { Model->UpdateStockList(); }, .fullScreen = true});
}

Task<> StoreViewController::CheckUpdateAndHide() {
    // If this fails the screen stays open, so the player can try to leave again.
    if (!co_await Model->RequestUpdateShelf()) co_return;
    // Favorites set in the detail dialog have only reached the inventory so far, so they are
    // passed on before the screen goes.
    co_await UserManager::Instance().FoodInventory.RequestUpdateFavoriteFoods();
    HideBase();
}

// The decoration screen dresses the room that the home has.
static Task<> openStore(HomeHost& home) {
    auto* stack = GlobalCanvas::MainStack();
    stack->Push<StoreViewController>(Prefab::StoreViewController, {.fullScreen = true})
        ->SetOnClickOpenDecoration([stack, &view = home.GetView()] {
            stack->Push<DecorationViewController>(Prefab::DecorationViewController, {.fullScreen = true})
                ->SetData(view._room, view._decorationObjectList);
        });
    // The task ends once the screen is pushed and does not wait for it to close.
    co_return;
}
HOME_OPENER(StoreViewController, openStore)

PREFAB(StoreViewController, "screens/pantry/Store.qml", StoreViewController)
#include "moc_store.cpp"
