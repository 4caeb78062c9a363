/*
 * Fills the dialog in which one exterior item is chosen from a grid. A tap goes through select(),
 * which reloads the grid so that the cells show the new mark, and OK copies the chosen item into
 * Result.
 */
#include "exterior_select.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void ExteriorSelectDialog::created() {
    _view = static_cast<ExteriorSelectView*>(Root);
    _view->_gridCellContainer->Delegate = this;
    _view->_gridCellContainer->gridCellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { select(index); });
    };
    _view->_okButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        Result = _items[size_t(_selectedIndex)];
        HideBase();
    });
}

void ExteriorSelectDialog::SetData(std::vector<int> exteriors, int currentItemId) {
    // Result starts as the current item, so closing without OK hands back the old choice.
    Result = currentItemId;
    _items = std::move(exteriors);
    const auto at = std::ranges::find(_items, currentItemId);
    // With items 11, 12, 15 and current item 15 the index is 2; a current item that is not in the
    // list gives -1.
    select(at == _items.end() ? -1 : int(at - _items.begin()));
}

void ExteriorSelectDialog::select(int index) {
    _selectedIndex = index;
    // OK is off at -1, because its handler indexes _items without a check.
    _view->_okButton->setInteractable(index >= 0);
    _view->_gridCellContainer->ReloadScroller(true);
}

void ExteriorSelectDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* exterior = static_cast<ExteriorSelectCell*>(cell);
    const int item = _items[size_t(dataIndex)];
    setText(exterior->_itemName, Word::ItemName(item));
    setSprite(exterior->_image, SpriteManager::Instance().GetItemIcon(item));
    exterior->SelectCell(dataIndex == _selectedIndex);
}

PREFAB(ExteriorSelectDialog, "screens/world/ExteriorSelect.qml", ExteriorSelectDialog)
#include "moc_exterior_select.cpp"
