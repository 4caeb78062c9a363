/*
 * Builds a button for each shelf and keeps its counts, the selection and the sold out flag up to
 * date. InitView settles the dishes; later updates find them by food id, so the order of the
 * shelves may change. The setters signal only a real change, which spares QML needless updates.
 */
#include "menu_board.h"
#include "base/find.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void SalesMenuUI::SetStockData(int foodId) {
    FoodId = foodId;
    setText(_name, Word::FoodName(foodId));
    setSprite(_food, SpriteManager::Instance().GetFoodsIcon(std::to_string(foodId)));
}
void SalesMenuUI::SetCounts(int stock, int sold) {
    if (stock == _stock && sold == _sold) return;
    _stock = stock, _sold = sold;
    emit changed();
}
void SalesMenuUI::SetSelect(bool selected) {
    if (std::exchange(_selected, selected) != selected) emit changed();
}

void SalesMenuBoard::InitView(const std::vector<SalesShelf>& shelves) {
    for (auto& shelf : shelves) {
        auto* menu = Templates::make<SalesMenuUI>(_menu, _container);
        menu->SetStockData(shelf.FoodId);
        menu->OnClickAsObservableSingle().subscribe(mine, [this, menu] { _onSelectMenu.push(menu->FoodId); });
        _list.push_back(menu);
    }
}
void SalesMenuBoard::SetShelf(const std::vector<SalesShelf>& shelves) {
    for (auto* menu : _list) {
        auto* shelf = findBy(shelves, &SalesShelf::FoodId, menu->FoodId);
        // A dish whose shelf is gone shows 0 and 0 and keeps its button.
        menu->SetCounts(shelf ? shelf->StockCount : 0, shelf ? shelf->SoldCountInSales : 0);
    }
    // With no shelves at all this is true as well, so an empty list counts as sold out.
    const bool soldOut = std::ranges::all_of(shelves, [](auto& shelf) { return shelf.StockCount <= 0; });
    if (std::exchange(_soldOut, soldOut) != soldOut) emit changed();
}
void SalesMenuBoard::SetSelectMenu(int foodId) {
    for (auto* menu : _list) menu->SetSelect(menu->FoodId == foodId);
}

#include "moc_menu_board.cpp"
