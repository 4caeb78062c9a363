/*
 * Fetches the shop's offers, splits them into a list per tab and runs the ask-first purchase of
 * packages and of stamina. Init starts the request; the answer is joined with the master tables,
 * filtered, sorted and then announced through the tab stream, so there are rows to draw only after
 * that push. Both purchases open the same dialog, whose Ok starts a coroutine on `mine`; it sends
 * the request and shows a message only on success. A bought package pushes the current tab again,
 * so that listeners can redraw.
 */
#include "shop_model.h"
#include "api/schema/home.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "player/holdings/item_views.h"
#include "player/holdings/movie_rewards.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "shop_package.h"
#include "ui/shell/canvas.h"

void ShopModel::Init() {
    auto& general = DataManager::General();
    StaminaViewData = {general.stamina_recovery_value_for_pearl, general.required_pearl_for_stamina_recovery};
    // Read only here, so a caller who wants another first tab has to set InitialTabType before
    // Init.
    _shopTabType = InitialTabType;
    mine.start(InitData());
}

// Types not listed fall through to true: a new ItemType shows its count until it is named here.
static bool showOwnCount(ItemType type) { // of what one can hold many of
    switch (type) {
    case ItemType::Equipment:
    case ItemType::Exterior:
    case ItemType::Decoration:
    case ItemType::DecorationMaterial:
    case ItemType::StaffCostume:
    case ItemType::Staff:
    case ItemType::Spirit:
    case ItemType::ExplorationDestinationUnlocked:
    case ItemType::ExplorationTeamUnlocked:
    case ItemType::StoryUnlocked:
    case ItemType::AdBlock:
    case ItemType::ExchangePoint: return false;
    default: return true;
    }
}

// Rows whose item has no master entry are dropped, so the result can be shorter than the pool, or
// empty, and InitData leaves an empty product out. The count held starts at 0; ShowPackageInfo
// fills it in.
static std::vector<ShopCellItemData> itemsOf(const CurrencyShopsMaster& shop) {
    std::vector<ShopCellItemData> items;
    for (auto& row : DataManager::Master.CurrencyPools) {
        auto* item = row.pool_id == shop.currency_pool_id ? DataManager::GetItemsMaster(row.reward_item_id) : nullptr;
        if (!item) continue;
        items.push_back({ToItemData(*item, row.reward_count, row.reward_arg1, row.reward_arg2), 0,
                         showOwnCount(ItemType(item->type))});
    }
    return items;
}

Task<> ShopModel::InitData() {
    const auto answer = co_await send<ApiName::ShopGet>();
    // Without an answer both lists stay empty and no tab is announced.
    if (!answer) co_return;
    for (auto& [id, bought] : answer->available_packages) {
        auto* row = DataManager::GetCurrencyShopsMaster(id);
        if (!row) continue;
        const auto type = ShopType(row->shop_type);
        ShopCellData product{.ShopType = type,
                             .Price = row->required_pearl,
                             .ProductName = Word::ShopProductName(id),
                             .ProductDescription = Word::ShopProductDisplay(id),
                             .ItemDataList = itemsOf(*row),
                             .ShopMasterId = id,
                             .FinishedAt = row->finished_at,
                             .StockCount = row->stock_count,
                             .BoughtCount = bought,
                             .IsWhiteStyle = type == ShopType::Booster,
                             .AssetName = row->asset_id,
                             .Priority = row->priority};
        if (product.IsSoldOut() || product.ItemDataList.empty()) continue;
        // Offers of other shop types reach neither list.
        if (type == ShopType::Limited) _limitedPackageCellDataList.push_back(std::move(product));
        else if (type == ShopType::Booster) _shopItemCellDataList.push_back(std::move(product));
    }
    // Sorted before the tab is announced, because ShowPackageInfo takes indexes into this order.
    std::ranges::sort(_limitedPackageCellDataList, std::less{});
    std::ranges::sort(_shopItemCellDataList, std::less{});
    SetTabType(_shopTabType);
}

// Pushes even when the tab stays the same; the redraw after a purchase depends on that.
void ShopModel::SetTabType(ShopType type) {
    _shopTabType = type;
    _onSelectTab.push(type);
}

std::vector<ShopCellData>& ShopModel::Products() {
    return _shopTabType == ShopType::Limited   ? _limitedPackageCellDataList
           : _shopTabType == ShopType::Booster ? _shopItemCellDataList
                                               : _none;
}

// Returned still empty, for the caller to fill. Whatever result other than Ok closes it, `buy`
// does not run.
static ShopPackageDialog* openPackage(std::function<void()> buy) {
    auto* dialog = GlobalCanvas::MainStack()->Push<ShopPackageDialog>(Prefab::ShopPackageDialog);
    dialog->OnDialogClosed = [buy = std::move(buy)](UIDialogResult result) {
        if (result == UIDialogResult::Ok) buy();
    };
    return dialog;
}

// The index counts within the tab on show and is not checked.
void ShopModel::ShowPackageInfo(int dataIndex) {
    auto& product = Products()[size_t(dataIndex)];
    // Has to come before SetPackage, which takes a copy of the list.
    for (auto& item : product.ItemDataList) // what is held now
        item.OwnCount = player().GetShopItemOwnCount(item.ItemViewData.ItemType(), item.ItemViewData.ItemMasterId);
    const auto& purse = player().Currency;
    // Tab and id are captured by value: another tab may be on show once the dialog closes, and the
    // id finds the product again in its own list.
    openPackage(
        [this, tab = _shopTabType, id = product.ShopMasterId] { mine.start(RequestPurchaseNormalProduct(tab, id)); })
        ->SetPackage(product.ProductName, product.ItemDataList, product.Price, purse.FreeDiamond(),
                     purse.PaidDiamond(), product.IsSoldOut());
}

Task<> ShopModel::RequestPurchaseNormalProduct(ShopType tab, int shopId) {
    auto& list = tab == ShopType::Limited ? _limitedPackageCellDataList : _shopItemCellDataList;
    auto* product = findBy(list, &ShopCellData::ShopMasterId, shopId);
    // The checks run left to right, so a sold out product sends no request. `product` points into
    // the list across the wait: the lists must not grow or be sorted meanwhile, which in this
    // class only InitData does.
    if (!product || product->IsSoldOut() || !co_await send<ApiName::ShopBuy>({.shop_id = shopId})) co_return;
    AnalyticsManager::AfPurchaseItem(shopId);
    // The offers are not fetched again after a purchase, so the local count has to keep up.
    product->IncrementBoughtCount();
    auto* message = CreateMessage();
    message->SetMessage(TextManager::ReplaceWithKey("ui_shop_msg_purchased", "name", product->ProductName));
    // Redraws when the message is closed, and for the tab on show by then, which need not be
    // `tab`.
    message->OnDialogClosed = [this](UIDialogResult) { SetTabType(_shopTabType); };
}

void ShopModel::RecoverStamina() {
    const auto& purse = player().Currency;
    openPackage([this] { mine.start(RequestRecoverStamina()); })
        ->SetStamina(StaminaViewData.RecoverValue, player().Stamina.GetStamina().Current, StaminaViewData.RecoverCost,
                     purse.FreeDiamond(), purse.PaidDiamond());
}

Task<> ShopModel::RequestRecoverStamina() {
    // The leading :: picks the free function; without it the method would call itself without end.
    if (!co_await ::RequestRecoverStamina()) co_return;
    AnalyticsManager::AfRecoverStamina();
    CreateMessage()->SetMessage(TextManager::Get("ui_stamina_recovered"));
}
