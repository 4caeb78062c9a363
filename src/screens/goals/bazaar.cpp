/*
 * Runs the market screen of a calendar event. The model asks the server for the market, builds the
 * goods from the master table, and keeps stock, coins and chosen counts up to date. Its streams
 * drive the controller, which fills the view, reloads the scroller and plays the purchase effect.
 * In return, cells send row numbers and counts to the model. A purchase goes to the server with
 * the count stored in the row, and the answer refreshes the whole list before the effect is
 * announced.
 */
#include "bazaar.h"
#include "api/schema/progress.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/text_manager.h"
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/home/open.h"
#include "ui/shell/canvas.h"
#include "ui/sounds.h"
#include "ui/text.h"

// ViewData must be set by now, as both the listener of _onInit and the request read it. The push
// comes first, so the header need not wait for the server.
void BazaarModel::Init() {
    _onInit.push();
    mine.start(RequestGetStatus(ViewData.CalendarEventId));
}

Task<> BazaarModel::RequestGetStatus(int calendarEventId) {
    const auto answer = co_await send<ApiName::BazaarGet>();
    if (!answer) co_return;
    // Without a market for this event no goods are added, yet UpdateList below still runs, so the
    // view can show its empty mark.
    if (auto* market = findBy(answer->bazaars, &Definition::BazaarStatus::event_id, calendarEventId)) {
        for (auto& good : DataManager::Master.CalendarEventPools) {
            if (good.calendar_event_id != calendarEventId) continue;
            // Ids below 1 ask for no challenge. A good with 0 passes straight away, while one with
            // 12 is listed only if 12 is among the unlocked ids.
            if (good.unlocked_challenge_id >= 1 &&
                !contains(answer->unlocked_challenge_ids, good.unlocked_challenge_id))
                continue;
            auto* row = DataManager::GetFoodsMasterByItemId(good.item_id);
            // Only goods that are foods can be shown; another item has no food row and is passed
            // over.
            if (!row) continue;
            const auto food = player().FoodInventory.CreateFoodCellData(row->id);
            DataList.push_back({._baseStockCount = good.stock_count,
                                .ItemId = food.ItemId,
                                .FoodId = food.FoodId,
                                .Category = food.Category,
                                .Type = food.Type,
                                .FoodName = food.FoodName,
                                .FoodAsset = std::to_string(food.FoodId),
                                .PurchaseCost = food.Cost});
        }
        // Comes after the loop because it walks DataList and hands each finished row its bought
        // count.
        UpdateBazaarItemStatus(*market);
    }
    UpdateList();
}

void BazaarModel::UpdateBazaarItemStatus(const Definition::BazaarStatus& status) {
    for (auto& food : DataList) {
        // An item that the status does not mention counts as bought 0 times. The id is optional in
        // the answer, and a missing one is compared as 0.
        auto* bought = findBy(status.bought_items, [](auto& item) { return item.item_id.value_or(0); }, food.ItemId);
        food.UpdateStatus(bought ? bought->count : 0);
    }
}

// Has to follow each answer, since a purchase changes both the coins and the player's own stock.
// The push comes last so that listeners redraw from finished rows.
void BazaarModel::UpdateList() {
    const int coins = player().Currency.Coin();
    for (auto& food : DataList) {
        food.RestaurantStockCount = player().FoodInventory.GetStockCount(food.FoodId);
        // Whole pieces only: 250 coins at a price of 60 allow 4. A price of 0 gives 0 and avoids
        // dividing by zero.
        food.MaxPurchaseCount = food.PurchaseCost == 0 ? 0 : coins / food.PurchaseCost;
    }
    _onUpdateList.push();
}

void BazaarModel::UpdatePurchaseCount(int dataIndex, int count) {
    auto& food = DataList[size_t(dataIndex)];
    // A count above the remaining stock is ignored and the earlier choice stays. The limit set by
    // coins is given to the operation node in BazaarCell::SetData.
    if (food.StockCount() >= count) food.PurchaseCount = count;
}

Task<> BazaarModel::RequestPurchase(int dataIndex) {
    const auto& food = DataList[size_t(dataIndex)];
    // With nothing chosen, no request is sent.
    if (food.PurchaseCount < 1) co_return;
    const auto answer = co_await send<ApiName::BazaarBuy>(
        {.calendar_event_id = ViewData.CalendarEventId, .item_id = food.ItemId, .bought_count = food.PurchaseCount});
    if (!answer) co_return;
    // The bought counts go in before UpdateList, because the redraw it triggers reads the
    // remaining stock.
    if (auto* market = findBy(answer->bought_items, &Definition::BazaarStatus::event_id, ViewData.CalendarEventId))
        UpdateBazaarItemStatus(*market);
    UpdateList();
    // Pushed after the reload, so the listener looks up the cell that shows this row now.
    _onPurchased.push(dataIndex);
}

void BazaarCell::SetData(const BazaarCellData& data) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_foodIcon, sprites.GetFoodsIcon(data.FoodAsset));
    setSprite(_foodTypeIcon, sprites.GetFoodType(data.Type));
    _categoryIcon->SetFoodCategory(data.Category);
    setText(_foodName, data.FoodName);
    setText(_foodPrice, Word::FormatNumber(data.PurchaseCost));
    setText(_stockCount,
            TextManager::ReplaceWithKey("ui_shop_limited_count", "count", std::to_string(data.StockCount())));
    setText(_restaurantFoodCount, Word::FormatNumber(data.RestaurantStockCount));
    // The upper limit is the smaller of stock and purse: with 5 left and coins for 3, the player
    // can choose up to 3.
    _operationNode->SetData(data.PurchaseCount, 0, std::min(data.StockCount(), data.MaxPurchaseCount),
                            data.PurchaseCost);
    _soldOut = data.StockCount() <= 0;
    emit changed();
}
// The number that comes with the action is dropped. The model already got the count through
// OnChangeCount and buys what the row has stored.
Stream<int> BazaarCell::OnClickPurchase() const {
    return _operationNode->OnClickAction().select([this](int) { return dataIndex; });
}
Stream<std::pair<int, int>> BazaarCell::OnChangeCount() const {
    return _operationNode->OnValueChanged().select([this](int count) { return std::pair(dataIndex, count); });
}

// The last letter of a market's picture names the country it comes from.
void BazaarView::Init(const ::BazaarViewData& viewData) {
    _uiBack->setProperty("title", qt(viewData.BazaarName));
    setSprite(_bazaarIcon, SpriteManager::Instance().GetCalendarIcon(viewData.BazaarAsset));
    setText(_greeting, Word::CalendarEventDescription(viewData.CalendarEventId));
    // The last character decides both garland and street. '1', or an empty name, gives flags and
    // the square; '3' gives lanterns and country_3; anything outside '1' to '6' gives blossoms and
    // country_4.
    const char country = viewData.BazaarAsset.empty() ? '1' : viewData.BazaarAsset.back();
    const bool ours = country == '1', foreign = country >= '2' && country <= '6';
    _garland = ours ? "flags" : foreign ? "lanterns" : "blossoms";
    emit garlandChanged();
    mine.start(loadStreet(ours ? "square" : std::string("country_") + (foreign ? country : '4')));
    _host->LoadStaff(player().Restaurant.AssistantStaffCostumeAsset,
                     player().Restaurant.AssistantStaffDefaultStanding, "delicious");
}

// The place is taken by value, as the caller passes a temporary that would be gone once the
// loading suspends.
Task<> BazaarView::loadStreet(std::string place) {
    setSprite(_street, co_await _pictures.LoadAssetAsync(AssetBundleName::BackgroundName(place), place));
}

Task<> BazaarView::PlayBazaarVoice(std::string staffAsset) {
    AssetBundleLoader<AudioClip> voices;
    AudioManager::Instance().PlayVoice(co_await voices.LoadAssetAsync(
        AssetBundleName::BazaarVoiceBundleName(staffAsset), AssetBundleName::BazaarVoiceName(staffAsset)));
}

void BazaarViewController::SubscribeEvent() {
    View->_scroller->Delegate = this;
    // Each cell is wired once, when it is made. Its events carry the current row, so reuse for
    // another row needs no new subscription.
    View->_scroller->cellInstantiated = [this](SelectableCell* view) {
        auto* cell = static_cast<BazaarCell*>(view);
        cell->OnChangeCount().subscribe(
            mine, [this](const std::pair<int, int>& to) { Model->UpdatePurchaseCount(to.first, to.second); });
        cell->OnClickPurchase().subscribe(mine, [this](int index) { Model->Purchase(index); });
    };
    Model->OnInit().subscribe(mine, [this] { View->Init(Model->ViewData); });
    Model->OnUpdateList().subscribe(mine, [this] {
        View->_scroller->ReloadScroller(true);
        View->_empty->setVisible(Model->DataList.empty());
    });
    Model->OnPurchased().subscribe(mine, [this](int index) {
        playSound("purchase");
        // The row may be scrolled out of sight and have no cell. Then only the sound is played.
        if (auto* cell = static_cast<BazaarCell*>(View->_scroller->_scroller->GetCellViewAtDataIndex(index)))
            emit cell->bought();
    });
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });
}

void BazaarViewController::OnStart() {
    View->mine.start(View->PlayBazaarVoice(player().Restaurant.AssistantStaffAsset));
}

static Task<> openMarket(HomeHost& home) {
    // Kept as a local copy, because it is needed again for the background after the screen has
    // been pushed.
    const auto market = home.GetModel().GetViewData().Bazaar;
    GlobalCanvas::MainStack()
        ->Push<BazaarViewController>(
            Prefab::BazaarViewController,
            {.onPostHide = [&home] { home.Return(); }, .currencyHeader = true, .fullScreen = true})
        ->SetBazaarViewData(market);
    home.MakeRoom();
    home.GetView().SetBazaarBackground(market.BazaarAsset);
    // Nothing is awaited here; this statement is what makes the function a coroutine and gives it
    // a Task to return.
    co_return;
}

PREFAB(BazaarViewController, "screens/goals/Bazaar.qml", BazaarViewController)
HOME_OPENER(BazaarViewController, openMarket)
#include "moc_bazaar.cpp"
