/*
 * Fills one cook book tab and opens the detail of a dish that has been found. A tab click reaches
 * the model by button name; the model rebuilds FoodList, then pushes the list and after it the
 * tab, and the controller answers with a scroller reload, fresh counters and the lit button. Cells
 * read FoodList by index, so the list has to be complete before the push.
 */
#include "cook_book.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "engine/sprite_manager.h"
#include "food_detail.h"
#include "player/user_manager.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

using BookTab = CookBookModel::TabType;
// Read both ways: a clicked button's name finds its tab, and a changed tab finds the button to
// light. The names must equal those the tab group sends.
static constexpr std::pair<BookTab, const char*> bookTabs[] = {{BookTab::Japanese, "Japanese"},
                                                               {BookTab::Oriental, "Oriental"},
                                                               {BookTab::Western, "Western"},
                                                               {BookTab::Event, "Event"}};

void CookBookModel::ChangeCategory(BookTab category) {
    _tab = category;
    UpdateFoodList(false);
    _onChangeTab.push(_tab);
}

void CookBookModel::UpdateFoodList(bool keepPosition) {
    std::vector<const FoodsMaster*> rows;
    // An event dish shows in the event tab only, whatever its category: with event_id 7 and
    // category 1 it stays out of the Japanese tab.
    for (auto& row : DataManager::Master.Foods)
        if (IsEventCategory() ? row.event_id != 0 : row.event_id == 0 && row.category == int(_tab))
            rows.push_back(&row);
    // Events stand in order of id and their dishes by number, so (1, 9) comes before (2, 3). In
    // the other tabs event_id is 0 throughout and the number alone decides.
    std::ranges::stable_sort(rows, {}, [](auto* row) { return std::pair(row->event_id, row->food_number); });
    FoodList.clear();
    for (auto* row : rows)
        FoodList.push_back({player().FoodInventory.CreateFoodCellData(row->id), row->event_id,
                            player().FoodInventory.IsDiscovered(row->id)});
    _onUpdateFoodList.push(keepPosition);
}

void CookBookCell::SetFood(const FoodCellData& food, bool isUnlocked) {
    _contents->setVisible(isUnlocked);
    _lockedCover->setVisible(!isUnlocked);
    _lockedCover->setProperty("food", food.FoodId); // its shadow
    setText(_foodName, food.FoodName);
    setSprite(_foodIcon, SpriteManager::Instance().GetFoodsIcon(food.Asset));
    _favorite->setVisible(food.IsFavorite);
    _typeBadge->SetCookBookNumber(food.CookBookNumber);
    setText(_numberText, food.CookBookNumber.DisplayNumber());
}

void CookBookViewController::SubscribeEvent() {
    View->_back->OnClickBack().subscribe(mine, [this] { Hide(); });
    View->_host->LoadStaff(View->hostAsset.toStdString(), "cheer", "smile");
    View->_scroller->Delegate = this;
    View->_scroller->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { SelectCell(index); });
    };
    View->_tabGroup->OnClick().subscribe(mine, [this](const std::string& name) {
        auto* tab = std::ranges::find(bookTabs, name, [](auto& t) { return std::string(t.second); });
        // A name missing from the table falls back to the Japanese tab.
        Model->ChangeCategory(tab == std::end(bookTabs) ? BookTab::Japanese : tab->first);
    });
    Model->OnChangeTab().subscribe(mine, [this](BookTab tab) { SetTab(tab); });
    Model->OnUpdateFoodList().subscribe(mine, [this](bool keepPosition) {
        View->_scroller->ReloadScroller(keepPosition);
        // Whole-number division: with a _gridCount of 5 the page shows for up to 2 dishes.
        View->_emptyPage->setVisible(int(Model->FoodList.size()) <= View->_scroller->_gridCount / 2);
        setText(View->_found, std::to_string(player().FoodInventory.DiscoveredFoodCount()));
        // The total counts the dishes of all tabs, event dishes included, not just the list on
        // show.
        setText(View->_all, " / " + std::to_string(DataManager::Master.Foods.size()));
    });
}

void CookBookViewController::SetTab(BookTab tabType) {
    for (auto& [tab, name] : bookTabs)
        if (tab == tabType) View->_tabGroup->SetActiveButton(name);
}

void CookBookViewController::SelectCell(int dataIndex) {
    auto& food = Model->FoodList[size_t(dataIndex)];
    if (food.IsDiscovered) OpenFoodDetail(food.FoodData.FoodId);
}

void CookBookViewController::OpenFoodDetail(int foodId) {
    auto* detail = GlobalCanvas::MainStack()->Push<FoodDetailViewController>(Prefab::FoodDetailViewController);
    detail->SetFoodId(foodId, true);
    // The detail can close on another dish than it opened with: opened on 12 and closed with 15, a
    // new one opens on 15; closed with 12, the chain ends.
    detail->OnDialogClosed = [this, foodId](int next) {
        if (next != foodId) OpenFoodDetail(next);
    };
}

void CookBookViewController::Hide() {
    player().FoodInventory.RequestUpdateFavoriteFoods();
    HideBase();
}

PREFAB(CookBookViewController, "screens/pantry/CookBook.qml", CookBookViewController)
#include "moc_cook_book.cpp"
