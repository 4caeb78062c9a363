/*
 * Runs the shop screen: tabs, product cells and the purse at the top. A click on a tab only sets
 * the type in the model; SelectTab runs on the model's OnSelectTab stream, updates the view and
 * reloads the scroller. The scroller gets its cells filled through CellUpdated, which passes a
 * product to ShopCell::Set. Each cell then loads its own picture.
 */
#include "shop.h"
#include "api/app_environment.h"
#include "data/asset_bundles.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/pages/web_view.h"
#include "ui/text.h"

// A cell can be filled again with another product, so everything is set anew, including what has
// to be hidden or emptied.
void ShopCell::Set(const ShopCellData& data) {
    const bool package = data.IsPackage(), limited = data.IsLimitedPurchaseCount();
    white = data.IsWhiteStyle;
    emit changed();
    _soldOut->setVisible(data.IsSoldOut());
    _purchaseButton->setInteractable(!data.IsSoldOut());
    setText(_name, data.ProductName);
    setText(_purchasePriceLabel, Word::CountCross(data.Price));
    _limitedInfo->setVisible(data.IsLimitedDuration());
    if (data.IsLimitedDuration())
        _limitedInfo->setProperty("value", qt(DateUtil::RemainingTimeFromExpiredAt(data.FinishedAt, true)));
    // A package shows no single count. Any other product needs at least one item in its list,
    // because front() is read unchecked.
    setText(_itemCount, package ? "" : Word::Count(data.ItemDataList.front().ItemViewData.ItemCount));
    // With 2 purchases available out of a stock of 5 this gives "2/5", used only for packages with
    // a limited count; others show their description.
    const auto left = std::to_string(data.AvailablePurchaseCount()) + "/" + std::to_string(data.StockCount);
    setText(_extraText, package && limited ? TextManager::ReplaceWithKey("ui_shop_limited_count", "count", left)
                                           : data.ProductDescription);
    _items->setVisible(package);
    _items->Clear();
    if (package)
        for (auto& item : data.ItemDataList) _items->AddItem(item.ItemViewData);
    // Hidden until the new picture is there, so the former product's picture doesn't stand beside
    // the new name.
    _itemImage->setVisible(false);
    // Renewed before the load starts, so that each load has a token of its own.
    _loading.renew();
    mine.start(LoadAsset(data.AssetName, _loading.token()));
}

Task<> ShopCell::LoadAsset(std::string assetName, CancelToken cancel) {
    if (assetName.empty()) co_return;
    const auto picture = co_await _loader.LoadAssetAsync(AssetBundleName::Shop, assetName);
    // A cancelled token means the cell has moved on to another product, whose picture this late
    // one must not replace. A missing picture leaves the image hidden.
    if (*cancel || picture.empty()) co_return;
    setSprite(_itemImage, picture);
    _itemImage->setVisible(true);
}

void ShopView::Init() {
    for (auto* part : {_emptyView, _staminaView, static_cast<QQuickItem*>(_scroller)}) part->setVisible(false);
}

// Stamina has no list, so the empty notice stays away there even with 0 items. Booster with 0
// items shows the notice with the text for items.
void ShopView::SetShowItemList(ShopType shopType, const ShopStaminaViewData& stamina, int itemCount) {
    const bool heart = shopType == ShopType::Stamina;
    _staminaView->setVisible(heart);
    _scroller->setVisible(!heart);
    _emptyView->setVisible(!heart && itemCount == 0);
    setText(_emptyView, TextManager::Get(shopType == ShopType::Booster ? "ui_shop_no_items" : "ui_shop_no_packages"));
    _diamondMessage->setProperty("value", stamina.RecoverCost);
    _staminaMessage->setProperty("value", stamina.RecoverValue);
}

// Read both ways: from the clicked name to the type, and in SelectTab from the type to the button.
// A type that isn't listed leaves the buttons unchanged.
static constexpr std::pair<ShopType, const char*> shopTabs[] = {
    {ShopType::Limited, "Limited"}, {ShopType::Booster, "ShopItem"}, {ShopType::Stamina, "Stamina"}};

void ShopViewController::SubscribeEvent() {
    View->_closeButton->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_legalButton->OnClickAsObservableSingle().subscribe(
        mine, [] { OpenWebView(AppEnvironment::TokuteiShoTorihiki(), "ui_shop_legal"); });
    View->_staminaRecoverButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->RecoverStamina(); });
    View->_tabGroup->OnClick().subscribe(mine, [this](const std::string& name) {
        for (auto& [type, tab] : shopTabs)
            if (name == tab) Model->SetTabType(type);
    });
    View->_scroller->Delegate = this;
    // The cast relies on this scroller holding nothing but ShopCells.
    View->_scroller->cellInstantiated = [this](SelectableCell* one) {
        auto* cell = static_cast<ShopCell*>(one);
        // Purchase and info lead to the same place: both open the package info for the cell's
        // index.
        merge<int>({cell->OnClickPurchase(), cell->OnClickInfo()}).subscribe(mine, [this](int index) {
            Model->ShowPackageInfo(index);
        });
    };
    Model->OnSelectTab().subscribe(mine, [this](ShopType type) { SelectTab(type); });
    fillPurse();
}

void ShopViewController::fillPurse() {
    auto& player = UserManager::Instance();
    auto* purse = View->_currencyHeader;
    player.Currency.Coin().subscribe(mine, [purse](int coin) { purse->UpdateCoin(coin); });
    player.Currency.Diamond().subscribe(mine, [purse](int pearl) { purse->UpdatePearl(pearl); });
    player.OnUpdateStamina().subscribe(mine, [purse](const Stamina& stamina) { purse->UpdateStamina(stamina); });
    // Set once directly, so the purse has a stamina value without waiting for the next update.
    purse->UpdateStamina(player.Stamina.GetStamina());
    purse->OnClickPearl().subscribe(mine, [] { OpenShop(ShopType::Diamond); });
    // Stamina is a tab of this same screen, so it is switched to here, while pearls go through
    // OpenShop.
    purse->OnClickEnergy().subscribe(mine, [this] { Model->SetTabType(ShopType::Stamina); });
}

void ShopViewController::SelectTab(ShopType type) {
    for (auto& [tab, name] : shopTabs)
        if (tab == type) View->_tabGroup->SetActiveButton(name);
    // The count comes from Products(), the list that NumberOfData and CellUpdated read as well, so
    // the notice and the cells agree.
    View->SetShowItemList(type, Model->StaminaViewData, int(Model->Products().size()));
    View->_scroller->ReloadScroller(true);
}

void ShopViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // The index isn't checked. It fits as long as the scroller is reloaded whenever the products
    // change.
    static_cast<ShopCell*>(cell)->Set(Model->Products()[size_t(dataIndex)]);
}

PREFAB(ShopViewController, "screens/recruit/Shop.qml", ShopViewController)
#include "moc_shop.cpp"
