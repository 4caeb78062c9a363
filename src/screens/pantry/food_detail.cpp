/*
 * Shows one dish and lets the player pick a number of pieces with three digits and buy them. The
 * model works out the largest purchase from coins and room and pushes it; the controller hands it
 * to the digit node, which sends each accepted count back to the model. A purchase reads that
 * stored count, and once it succeeds the limits are worked out anew and the count returns to 0.
 * SetFoodId must run before the model's Init, which looks the dish up by its id.
 */
#include "food_detail.h"
#include "data/text_manager.h"
#include "player/data_helper.h"
#include "player/pantry/pantry_requests.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

void FoodOperationDigitNode::created() {
    // A change of one digit is judged on the whole number, since only that can be compared with
    // the maximum.
    for (auto* digit : {_ones, _tens, _hundreds})
        digit->OnChangeValue().subscribe(mine, [this] { UpdateValue(Value()); });
}

void FoodOperationDigitNode::SetData(int count, int maxCount, int cost) {
    _max = maxCount;
    _cost = cost;
    // The old count may lie above the new maximum, so a refused count must fall back to 0 and not
    // to it.
    _accepted = 0;
    setText(_maxText, TextManager::ReplaceWithKey("ui_food_most", "count", maxCount));
    UpdateValue(count);
}

void FoodOperationDigitNode::UpdateValue(int count) {
    // With a maximum of 25 and 19 accepted, raising the tens digit gives 29: it becomes 25 if
    // overflow is allowed, else it returns to 19.
    if (count > _max) count = allowOverflow ? _max : _accepted;
    _accepted = count;
    // 345 is split into 5, 4 and 3. The hundreds are not cut to one digit, so the count must stay
    // within 999.
    _ones->SetNumber(count % 10);
    _tens->SetNumber(count / 10 % 10);
    _hundreds->SetNumber(count / 100);
    setText(_countText, std::to_string(_cost) + "G × " + std::to_string(count));
    // The product is widened before multiplying, as 999 pieces at 3,000,000 would not fit into 32
    // bits.
    setText(_totalCost, Word::FormatNumber(int64_t(count) * _cost) + "G");
    _actionButton->setInteractable(count > 0);
    // Listeners get the count after the limit was applied, not the one that was dialled.
    _onValueChanged.push(count);
}

void FoodOperationDigitNode::SetInteractable(bool interactable) {
    for (auto* digit : {_ones, _tens, _hundreds}) digit->SetInteractable(interactable);
}

void FoodDetailModel::Init() {
    _foodCellData = player().FoodInventory.CreateFoodCellData(FoodId);
    _viewData.PurchaseCost = _foodCellData.Cost;
    _viewData.IsFavorite = _foodCellData.IsFavorite;
    _viewData.PurchaseRestrictType =
        _foodCellData.IsPurchaseUnlocked ? FoodOperationRestrictType::None : FoodOperationRestrictType::Lock;
    _viewData.HasLockRecipe = DataHelper::HasLockRecipe(_foodCellData.ItemId);
    // The view is set up first, then the dish, then the limits; ResetViewData needs the cost
    // stored above.
    _onInit.push(_viewData);
    _onUpdateData.push(_foodCellData);
    ResetViewData();
}

void FoodDetailModel::ResetViewData() {
    static constexpr int MostInStock = 999;
    const int coins = UserManager::Instance().Currency.Coin();
    // A cost of 0 would divide by zero, so it counts as nothing affordable. With 500 coins and a
    // cost of 120 the result is 4.
    const int affordable = _viewData.PurchaseCost == 0 ? 0 : coins / _viewData.PurchaseCost;
    _viewData.StockCount =
        FromShelf ? player().FoodInventory.GetShelfCount(FoodId) : player().FoodInventory.GetStockCount(FoodId);
    // ShelfCapacity stays as it was on opening, so what was bought since is taken off: 30 free and
    // 12 bought leave 18. For the stock, 995 pieces leave room for 4.
    const int room = FromShelf ? ShelfCapacity - _purchasedCount : MostInStock - _viewData.StockCount;
    _viewData.PurchaseMax = std::min({affordable, std::max(0, room), MostInStock}); // three digits
    _viewData.PurchaseCount = 0;
    // The digit node answers this push with a count of 0, which ends in PurchaseCountChanged; that
    // pushes nothing, so the round stops there.
    _onUpdatePurchaseCount.push(_viewData);
}

void FoodDetailModel::SetFavorite(bool isFavorite) {
    // Both copies must agree, since either may be pushed to the view later.
    _foodCellData.IsFavorite = _viewData.IsFavorite = isFavorite;
    if (isFavorite) player().FoodInventory.AddFavoriteFood(_foodCellData.ItemId);
    else player().FoodInventory.RemoveFavoriteFood(_foodCellData.ItemId);
}

void FoodDetailModel::PurchaseCountChanged(int count) {
    _viewData.PurchaseCount = std::min(_viewData.PurchaseMax, count);
}

void FoodDetailModel::PurchaseFood() {
    if (_viewData.PurchaseCount > 0 && _viewData.PurchaseCount <= _viewData.PurchaseMax)
        mine.start(RequestPurchaseFood());
}

Task<> FoodDetailModel::RequestPurchaseFood() {
    // The count is fixed before the wait, because the digits can still change PurchaseCount while
    // the request runs.
    const int count = _viewData.PurchaseCount;
    if (!co_await PantryRequests::BuyFood(_foodCellData.ItemId, count, FromShelf)) co_return;
    // This must come before ResetViewData, which subtracts it from the free shelf room.
    _purchasedCount += count;
    _foodCellData = player().FoodInventory.CreateFoodCellData(FoodId);
    ResetViewData();
    _onPurchase.push();
}

void FoodDetailView::created() {
    _buyEffect->setVisible(false);
    for (auto* button : {_favoriteOn, _favoriteOff})
        button->OnClickAsObservableSingle().subscribe(mine, [=, this] {
            // Only one of the two buttons shows, so a click on the "off" one means the dish
            // becomes a favorite.
            const bool on = button == _favoriteOff;
            _favoriteOn->setVisible(on);
            _favoriteOff->setVisible(!on);
            _onClickFavorite.push(on);
        });
}

void FoodDetailView::Init(const FoodDetailViewData& data) {
    const bool locked = data.PurchaseRestrictType != FoodOperationRestrictType::None;
    _operation->setVisible(!locked);
    _lockContainer->setVisible(locked);
    _favoriteOn->setVisible(data.ShowFavoriteButton && data.IsFavorite);
    _favoriteOff->setVisible(data.ShowFavoriteButton && !data.IsFavorite);
    _lockRecipe->setVisible(data.HasLockRecipe);
    _noLockRecipe->setVisible(!data.HasLockRecipe);
}

void FoodDetailView::SetFood(const FoodCellData& food, bool showAttributeEffect) {
    _foodInfo->SetFood(food);
    if (showAttributeEffect && (food.First.Modifier != 0 || food.Second.Modifier != 0))
        _foodInfo->SetActiveAttribute(food.First.ModifierType, food.Second.ModifierType, food.ModifiedCookTime(),
                                      food.ModifiedPopularity());
    // The picture is set while the effect is still hidden, ready for PlayBuyEffect.
    setSprite(_buyEffect, SpriteManager::Instance().GetFoodsIcon(food.Asset)); // what flies when it is bought
}

void FoodDetailView::UpdateFoodStockCount(int count, bool isShelf) {
    setText(_stockLabel, TextManager::Get(isShelf ? "ui_shelf_restaurant_capacity" : "ui_shelf_stock"));
    setText(_stockCount, Word::FormatNumber(count));
}

void FoodDetailView::PlayBuyEffect() {
    _buyEffect->setVisible(true);
    _buyEffect->play("Show");
}

void FoodDetailViewController::SetFoodId(int foodId, bool showAttributeEffect) {
    // The result is set on opening, so it holds the food id however the dialog is closed.
    Result = Model->FoodId = foodId;
    Model->ShowAttributeEffect = showAttributeEffect;
}
// The type of the second argument picks the overload: an int means a purchase for the shelf, a
// bool one for the stock.
void FoodDetailViewController::SetFoodId(int foodId, int shelfCapacity) {
    SetFoodId(foodId, true);
    Model->FromShelf = true;
    Model->ShelfCapacity = shelfCapacity;
}

void FoodDetailViewController::SubscribeEvent() {
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_digitNode->OnValueChanged().subscribe(mine, [this](int count) { Model->PurchaseCountChanged(count); });
    View->_digitNode->OnClickAction().subscribe(mine, [this] { Model->PurchaseFood(); });
    View->OnClickFavorite().subscribe(mine, [this](bool on) { Model->SetFavorite(on); });
    Model->OnInit().subscribe(mine, [this](const FoodDetailViewData& data) {
        View->Init(data);
        if (Model->FromShelf) setText(View->_digitNode->_actionButton, TextManager::Get("ui_food_buy_shelf"));
    });
    Model->OnUpdateData().subscribe(
        mine, [this](const FoodCellData& food) { View->SetFood(food, Model->ShowAttributeEffect); });
    Model->OnUpdatePurchaseCount().subscribe(mine, [this](const FoodDetailViewData& data) {
        // SetData writes the usual maximum text, so the reason below has to be written after it.
        View->_digitNode->SetData(data.PurchaseCount, data.PurchaseMax, data.PurchaseCost);
        if (data.PurchaseMax == 0) { // why not even one
            // Lack of coins is named first, even if there is no room either.
            const bool poor = UserManager::Instance().Currency.Coin() < data.PurchaseCost;
            setText(View->_digitNode->_maxText, TextManager::Get(poor ? "ui_msg_coin_shortage" : "ui_food_no_room"));
        }
        View->UpdateFoodStockCount(data.StockCount, Model->FromShelf);
    });
    Model->OnPurchase().subscribe(mine, [this] { View->PlayBuyEffect(); });
}

PREFAB(FoodDetailViewController, "screens/pantry/FoodDetail.qml", FoodDetailViewController)
#include "moc_food_detail.cpp"
