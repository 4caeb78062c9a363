/*
 * Fills two dialogs and turns their buttons into results. The first lets the player choose a
 * number of levels within what the coins allow, showing the room before and after as the slider
 * moves, and leaves the choice in Result. The second lists foods with what is lacking of them and
 * answers Ok or Cancel; SetOnlyOk swaps its two buttons for a single one.
 */
#include "store_dialogs.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

void StoreExpandShelfDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_sliderNode->OnValueChanged().subscribe(mine, [this](int levels) { showRoom(levels); });
    // Result is set before HideBase so that it is in place when the dialog closes; the close
    // button leaves it untouched.
    View->_sliderNode->OnClickAction().subscribe(mine, [this](int levels) {
        Result = levels;
        HideBase();
    });
}

void StoreExpandShelfDialog::SetExpandData(int maxCount, int cost, int currentCoin) {
    // Whole levels only: 2500 coins at 600 each give 4. The test for 0 keeps the division from
    // failing.
    const int affordable = cost == 0 ? 0 : currentCoin / cost;
    View->_sliderNode->SetData(1, 0, std::min(maxCount, affordable), cost);
    // With nothing affordable the slider may stand below 1, yet the player still sees what the
    // next level would bring.
    showRoom(std::max(1, View->_sliderNode->Value()));
    if (affordable > 0) return;
    setText(View->_sliderNode->_totalCost, Word::FormatNumber(cost) + "G"); // what to save up for
    setMarked(View->_sliderNode->_totalCost, true);
}

void StoreExpandShelfDialog::showRoom(int levels) {
    auto& foods = UserManager::Instance().FoodInventory;
    // Null when the table has no such level; the room afterwards then reads the same as before.
    auto* level = DataManager::GetShelfLevelsMaster(foods.ShelfLevel + levels);
    setText(View->_before, Word::FormatNumber(foods.ShelfCapacity));
    setText(View->_after, Word::FormatNumber(level ? level->max_capacity : foods.ShelfCapacity));
}

void StoreReproductionMenu::SetFood(const std::string& foodAsset, const std::string& foodName, int count,
                                    int lackCount) {
    setSprite(_foodIcon, SpriteManager::Instance().GetFoodsIcon(foodAsset));
    setText(_foodName, foodName);
    setText(_count, Word::CountCross(count));
    setText(_lackCount, "−" + Word::FormatNumber(lackCount));
    _lackCount->setVisible(lackCount > 0);
    setMarked(_foodName, lackCount > 0);
    // Dimmed only when all of it is lacking: 20 of 20 is faint, 5 of 20 stays clear and is just
    // marked.
    _foodIcon->setOpacity(lackCount == count ? .45 : 1);
}

void StoreReproductionDialog::created() {
    DialogOf::created();
    const auto answer = [this](UIButton* button, UIDialogResult result) {
        button->OnClickAsObservableSingle().subscribe(mine, [=, this] { SetResult(result); });
    };
    answer(View->_ok, UIDialogResult::Ok);
    answer(View->_cancel, UIDialogResult::Cancel);
    // The single button stands where there is nothing to agree to, so it answers Cancel and the
    // caller does not go on.
    answer(View->_ok2, UIDialogResult::Cancel);
    SetOnlyOk(false);
}

void StoreReproductionDialog::SetOnlyOk(bool isOnlyOk) {
    View->_ok->setVisible(!isOnlyOk);
    View->_cancel->setVisible(!isOnlyOk);
    View->_ok2->setVisible(isOnlyOk);
}

void StoreReproductionDialog::SetFoods(const std::vector<StoreReproductionFoodData>& foods,
                                       const std::string& message) {
    setText(View->_message, message);
    // The rows are fixed parts of the layout: with 3 foods and 5 rows, the last 2 are hidden.
    for (int i = 0; i < View->_menus.size(); i++) {
        const bool shown = size_t(i) < foods.size();
        View->_menus[i]->setVisible(shown);
        if (!shown) continue;
        auto& food = foods[size_t(i)];
        View->_menus[i]->SetFood(food.FoodAsset(), Word::FoodName(food.FoodId), food.RequiredCount, food.LackCount());
    }
}

PREFAB(StoreExpandShelfDialog, "screens/pantry/StoreExpandShelf.qml", StoreExpandShelfDialog)
PREFAB(StoreReproductionDialog, "screens/pantry/StoreReproduction.qml", StoreReproductionDialog)
#include "moc_store_dialogs.cpp"
