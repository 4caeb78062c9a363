/*
 * Fills the dialogs that follow a day's sales: the daily and the monthly report, the level-up
 * celebration and the news of an unlocked dish. Both reports hand their lines to a
 * SequenceManager, which plays them and calls OnFinish at the end; a touch on the skip layer runs
 * through the rest. The daily report then celebrates a new level, if there is one, before it
 * announces that it is complete. The unlock variants differ in texts and layout and share show().
 */
#include "result.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include <set>

void ResultDialog::created() {
    DialogOf::created();
    _sequence.OnFinish = [this] { complete(); };
    View->_skip->OnClick().subscribe(mine, [this] { _sequence.SkipAll(); });
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] {
        // The board goes and false is pushed before the result is set, so listeners have heard of
        // it by the time the dialog is answered.
        View->_salesMenuBoard->setVisible(false);
        _onShowBoard.push(false);
        SetResult(UIDialogResult::Ok);
    });
}

// current already contains the day's change, so the gauge starts from the value before it: 120
// after a gain of 20 starts at 100, and 90 after a loss of 10 starts at 100 too. A change of zero
// still gets the cheerful host.
void ResultDialog::SetReputation(int current, int reputation, const Datatable<ShopLevelsMaster>& shopLevelsMaster) {
    std::vector<ResultGauge::ScoreTable> table;
    for (auto& row : shopLevelsMaster) table.push_back({row.id, row.required_reputation});
    View->_reputation->SetScore(current - reputation, reputation, table);
    View->_host->LoadStaff("00101", reputation < 0 ? "normal" : "cheer", reputation < 0 ? "worry" : "smile");
}

void ResultDialog::SetLevel(int before, int after) {
    _levelBefore = before;
    _levelAfter = after;
}

void ResultDialog::SetShelves(const std::vector<SalesShelf>& shelves) {
    View->_salesMenuBoard->InitView(shelves);
    View->_salesMenuBoard->SetShelf(shelves);
}

// Walks backwards and takes at most five, the latest first: of seven guests, indexes 6, 5, 4, 3,
// 2. The test comes before the decrement takes effect in the body, so an empty list ends at once
// although size_t cannot go below zero.
void ResultDialog::SetGuests(const std::vector<std::string>& assets) {
    QStringList last;
    for (size_t i = assets.size(); i-- > 0 && last.size() < 5;) last << qt(assets[i]);
    View->setProperty("guests", last);
}

void ResultDialog::StartDailyReport() {
    // The order of this list is the order in which the lines are told; the buttons come last.
    for (ISequenceRecord* step : std::initializer_list<ISequenceRecord*>{
             View->_sell, View->_customer, View->_return, View->_gold, View->_reputation, View->_buttons})
        _sequence.AddRecord(step);
    _sequence.DisplayAudioClip = "board";
    playSound("jingle_result");
    _sequence.PlaySequence();
}

// OnCompleteResult fires on both ways out: at once when the level has not risen, otherwise after
// the celebration is hidden. Levels 3 and 3 push directly, 3 and 4 celebrate first.
void ResultDialog::complete() {
    View->_skip->setVisible(false);
    if (_levelBefore >= _levelAfter) return _onCompleteResult.push();
    // The callback holds this dialog's pointer, so the dialog must stay alive until the
    // celebration is gone.
    auto* celebration = GlobalCanvas::MainStack()->Push<RestaurantLevelupDialog>(
        Prefab::RestaurantLevelupDialog, {.onPostHide = [this] { _onCompleteResult.push(); }});
    celebration->SetLevelUp(_levelBefore, _levelAfter);
}

void MonthlyResultDialog::created() {
    DialogOf::created();
    // No level is compared here; the end of the sequence just takes the skip layer away and leaves
    // the buttons free to touch.
    _sequence.OnFinish = [this] { View->_skip->setVisible(false); };
    View->_skip->OnClick().subscribe(mine, [this] { _sequence.SkipAll(); });
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] {
        View->_salesMenuBoard->setVisible(false);
        _onShowBoard.push(false);
        SetResult(UIDialogResult::Ok);
    });
}

void MonthlyResultDialog::SetShelves(const std::vector<SalesShelf>& shelves) {
    View->_salesMenuBoard->InitView(shelves);
    View->_salesMenuBoard->SetShelf(shelves);
}

void MonthlyResultDialog::StartReport() {
    // The same scheme as the daily report, with four compared figures before the buttons.
    for (ISequenceRecord* step : std::initializer_list<ISequenceRecord*>{
             View->_soldFood, View->_customer, View->_revenue, View->_profit, View->_buttons})
        _sequence.AddRecord(step);
    _sequence.DisplayAudioClip = "board";
    playSound("jingle_result");
    _sequence.PlaySequence();
}

void RestaurantLevelupDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// Shows up to six joined members beside the two levels. Staff without a master row are passed
// over.
void RestaurantLevelupDialog::SetLevelUp(int before, int after) {
    setText(View->_levelBefore, std::to_string(before));
    setText(View->_levelAfter, std::to_string(after));
    QStringList team; // a face once, whatever it wears
    std::set<int> characters;
    // The insert stands last in the condition on purpose: a character is marked as seen only when
    // its picture is really added. Marked earlier, a member who has not joined could keep out a
    // joined one with the same character_id.
    for (auto& staff : player().StaffRoom.StaffList())
        if (auto* row = DataManager::GetStaffsMaster(staff.StaffId);
            row && staff.IsJoined() && team.size() < 6 && characters.insert(row->character_id).second)
            team << qt(row->asset_id);
    View->setProperty("team", team);
}

// The two layouts exclude each other; the signal lets the QML follow the reserve property.
void SalesUnlockView::SetReserve(bool reserve) {
    _reserve = reserve;
    _recipeLayout->setVisible(!reserve);
    _reserveLayout->setVisible(reserve);
    emit changed();
}

void SalesUnlockDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(); });
}

// Common part of all variants. It sets picture, name, title and layout, while the callers add the
// texts that belong to the chosen layout.
void SalesUnlockDialog::show(int foodId, const char* title, bool reserve) {
    View->SetReserve(reserve);
    setSprite(View->_foodImage, SpriteManager::Instance().GetFoodsIcon(std::to_string(foodId)));
    setText(View->_foodName, Word::FoodName(foodId));
    setText(View->_title, TextManager::Get(title));
}

static std::string textFor(const char* key, const std::string& item) {
    return TextManager::ReplaceWithKey(key, "item", item);
}

// The description has two lines: the first names the source dishes, the second the new one.
void SalesUnlockDialog::SetRecipe(int unlockedFoodId, RecipeTextType recipeTextType,
                                  const std::vector<int>& srcFoods) {
    const bool idea = recipeTextType == RecipeTextType::Inspiration;
    show(unlockedFoodId, idea ? "ui_unlock_recipe_inspiration" : "ui_unlock_recipe", false);
    std::vector<std::string> names;
    // Ids of zero or below are empty places and get no name: 12, 0, 30 gives the names of 12 and
    // 30.
    for (int id : srcFoods)
        if (id > 0) names.push_back(Word::FoodName(id));
    setText(View->_description, textFor(idea ? "ui_unlock_recipe_inspiration_desc" : "ui_unlock_recipe_desc",
                                        Word::JoinWithComma(names)) +
                                    "\n" + textFor("ui_unlock_recipe_desc2", Word::FoodName(unlockedFoodId)));
}

void SalesUnlockDialog::SetCraft(int unlockedFoodId, int srcFoodId) {
    show(unlockedFoodId, "ui_unlock_craft", false);
    setText(View->_description, textFor("ui_unlock_craft_desc", Word::FoodName(srcFoodId)));
}

// Shared by both reserve variants, which differ only in their title and description keys. The
// required count goes into its own text field.
void SalesUnlockDialog::setReserve(int foodId, int requiredCount, const char* title, const char* description) {
    show(foodId, title, true);
    setText(View->_reserveCount,
            TextManager::ReplaceWithKey("ui_unlock_reserve_count", "count", std::to_string(requiredCount)));
    setText(View->_reserveDescription, TextManager::Get(description));
}

void SalesUnlockDialog::SetMorningReserve(int unlockedFoodId, int requiredCount) {
    setReserve(unlockedFoodId, requiredCount, "ui_unlock_reserve", "ui_unlock_reserve_desc");
}
void SalesUnlockDialog::SetAutoReserve(int unlockedFoodId, int requiredCount) {
    setReserve(unlockedFoodId, requiredCount, "ui_unlock_reserve_open", "ui_unlock_reserve_open_desc");
}

PREFAB(ResultDialog, "screens/sales/Result.qml", ResultDialog)
PREFAB(MonthlyResultDialog, "screens/sales/MonthlyResult.qml", MonthlyResultDialog)
PREFAB(RestaurantLevelupDialog, "screens/sales/RestaurantLevelup.qml", RestaurantLevelupDialog)
PREFAB(SalesUnlockDialog, "screens/sales/SalesUnlock.qml", SalesUnlockDialog)
#include "moc_result.cpp"
