/*
 * Sells packages for pearls and market goods for coins. A package is checked against its opening,
 * its stock and its pool before the pearls go, and then each row of the pool is given. Markets
 * keep what was bought per calendar event; markets() brings that record up to date, and both
 * market rules go through it before they use or tell the numbers.
 */
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/tables/items.h"
#include "rules.h"

// Packages for pearls

static int boughtOf(const Player& player, int shopId) {
    auto* bought = findBy(player.shop, &Bought::id, shopId);
    return bought ? bought->count : 0;
}

RULE(ShopGet) {
    Answer answer{};
    for (auto& package : DataManager::Master.CurrencyShops)
        if (isOpen(package))
            answer.available_packages.push_back(
                {.shop_id = package.id, .bought_count = boughtOf(player, package.id)});
    return answer;
}

RULE(ShopBuy) {
    auto* package = DataManager::GetCurrencyShopsMaster(request.shop_id);
    if (!package || !isOpen(*package)) return ApiErrorCode::ShopNotFound;
    // A stock of 0 means no limit. The count is of purchases, not of the items inside a package.
    if (package->stock_count > 0 && boughtOf(player, package->id) >= package->stock_count)
        return ApiErrorCode::ShopBoughtCountUpperLimit;
    // An empty pool is refused before the payment, or the player would pay for nothing.
    if (std::ranges::none_of(DataManager::Master.CurrencyPools,
                             [&](auto& row) { return row.pool_id == package->currency_pool_id; }))
        return ApiErrorCode::ShopPoolNotFound;
    if (!payPearls(player, package->required_pearl)) return ApiErrorCode::VirtualCurrencyNotEnough;
    for (auto& row : DataManager::Master.CurrencyPools)
        if (row.pool_id == package->currency_pool_id)
            give(player, {row.reward_item_id, row.reward_count, row.reward_arg1, row.reward_arg2},
                 OriginType::ShopPackage);
    ++findOrAdd(player.shop, &Bought::id, package->id).count;
    return Answer{};
}

// Markets: each day on which one is held brings new stock.

static List<Definition::BazaarStatus> markets(Player& player) {
    List<Definition::BazaarStatus> all{};
    const auto today = eventsToday(player);
    for (auto& event : DataManager::Master.CalendarEvents) {
        if (event.event_type == int(CalendarEventType::Birthday)) continue;
        auto& market = findOrAdd(player.markets, &Market::event, event.id);
        // The list is cleared once per market day: a second call on the same day finds the day
        // already noted and keeps what was bought. When the event is not held, the old list stays
        // as it is.
        if (contains(today, event.id) && market.day != player.day.number) {
            market.day = player.day.number;
            market.bought.clear();
        }
        all.push_back({.event_id = event.id, .bought_items = market.bought});
    }
    return all;
}

RULE(BazaarGet) { return Answer{.bazaars = markets(player), .unlocked_challenge_ids = player.progress.received}; }

RULE(BazaarBuy) {
    using enum ApiErrorCode;
    // Run for its effect: it adds a missing market and clears the list of an earlier day, which
    // would otherwise still count against today's stock.
    markets(player);
    auto* market = findBy(player.markets, &Market::event, request.calendar_event_id);
    if (!market) return BazaarNotFound;
    if (!contains(eventsToday(player), market->event)) return BazaarUnavailable;
    const int item = request.item_id.value_or(0), pieces = request.bought_count;
    if (pieces < 1) return ItemCountInvalid;
    auto* food = findBy(DataManager::Master.Foods, &FoodsMaster::item_id, item);
    auto good = std::ranges::find_if(DataManager::Master.CalendarEventPools, [&](auto& row) {
        return row.calendar_event_id == market->event && row.item_id == item;
    });
    if (!food || good == DataManager::Master.CalendarEventPools.end()) return ItemNotFound;
    if (good->unlocked_challenge_id > 0 && !contains(player.progress.received, good->unlocked_challenge_id))
        return BazaarLocked;
    int& bought = counted(market->bought, item);
    // With a stock of 10 and 7 bought, 3 more pass and 4 are refused. Subtracting on the right
    // keeps a huge request from overflowing a sum.
    if (pieces > good->stock_count - bought) return BazaarStockNotEnough;
    if (!payForFood(player, int64_t(food->cost) * pieces)) return CoinNotEnough;
    bought += pieces;
    give(player, {.item = item, .count = pieces}, OriginType::Bazaar);
    count(player, ChallengeType::Bazaar, pieces, market->event);
    return Answer{.bought_items = markets(player)};
}
