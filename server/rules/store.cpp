/*
 * Moves foods between stock and shelves, buys and crafts them, and turns them into farm compost.
 * Pieces in stock and pieces on the shelves are counted apart, so each move has to change both
 * sides. Shelf changes go through moveOnShelf(), which keeps to two limits: the number of places
 * and the number of pieces that the shelf level allows. Refilling works from yesterday's shelves,
 * either in full by restore() or with a few pieces by stockForMorning(). The numbers of pieces
 * sold decide which foods may be bought without a recipe and which may be composted.
 */
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/tables/restaurant.h"
#include "player/pantry/food_inventory.h"
#include "player/staff/unlocked_slot.h"
#include "rules.h"

// Foods are named by item id here; the tables know them by food id too.

static constexpr int MostInStock = 999;

static int onShelves(const Player& player) {
    int pieces = 0;
    for (auto& slot : player.shelf.slots) pieces += slot.count;
    return pieces;
}

// Counted in pieces over all places, not in places. It is 0 or less when the level has no row, and
// falls below 0 when the shelves hold more than their level allows.
static int shelfRoom(const Player& player) {
    auto* level = DataManager::GetShelfLevelsMaster(player.shelf.level);
    return (level ? level->max_capacity : 0) - onShelves(player);
}

int soldOf(const Player& player, int itemId) {
    auto* food = findBy(player.food.sold, &Definition::Food::item_id, itemId);
    return food ? food->count : 0;
}

static bool isListed(const Player& player, const FoodsMaster& food) { // in the store, not only in the cook book
    // The player holds recipe ids, so each has to be looked up to see what it produces; a recipe
    // that the tables do not know is passed over.
    return food.from_beginning > 0 || std::ranges::any_of(player.food.recipes, [&](int id) {
               auto* recipe = DataManager::GetFoodRecipesMaster(id);
               return recipe && recipe->produced_item_id == food.item_id;
           });
}

// A food that is not listed can still be bought once enough pieces of it were sold.
static bool isForSale(const Player& player, const FoodsMaster& food) {
    return isListed(player, food) || soldOf(player, food.item_id) >= FoodInventory::PurchaseRequiredCount;
}

void clearShelves(Player& player) { // the other foods keep their places
    // Blanks between foods stay, as the position matters to the player's layout; only those at the
    // end are cut off. Food, blank, food, blank becomes food, blank, food.
    auto& slots = player.shelf.slots;
    for (auto& slot : slots)
        if (slot.count == 0 || !DataManager::GetFoodsMasterByItemId(slot.item_id.value_or(0))) slot = {};
    while (!slots.empty() && !slots.back().item_id) slots.pop_back();
}

// Puts pieces on the food's slot, or takes them away; false when there is neither a slot nor room for them.
static bool moveOnShelf(Player& player, int itemId, int pieces) {
    auto& slots = player.shelf.slots;
    if (pieces > 0 && pieces > shelfRoom(player)) return false; // an update may have made shelves smaller
    auto* slot = findBy(slots, &Definition::Item::item_id, itemId);
    if (!slot) {
        // Without a slot there is nothing to take away, so a negative number fails, while 0 is
        // fine and adds no slot.
        if (pieces <= 0) return pieces == 0;
        // A blank place has no item id, so a search for none finds it. Only when there is none
        // does the row grow, and only up to the capacity.
        slot = findBy(slots, &Definition::Item::item_id, std::optional<int>());
        if (!slot && int(slots.size()) >= player.shelf.capacity) return false;
        if (!slot) slot = &slots.emplace_back();
        slot->item_id = itemId;
    }
    if (slot->count + pieces < 0) return false;
    slot->count += pieces;
    // Frees the slot when its last piece has gone. The slot pointer must not be used after this,
    // as its place may have been removed.
    clearShelves(player);
    return true;
}

// Shelves

RULE(ShelfGet) {
    clearShelves(player); // an update may have taken a food away
    return Answer{.current_capacity = player.shelf.capacity,
                  .current_level = player.shelf.level,
                  .foods = itemsOf(player).foods,
                  .unlocked_condition_ids = player.shelf.unlocked};
}

RULE(ShelfUnlock) {
    if (auto refused = unlockPlace(player, UnlockedConditionType::Shelf, request.condition_id, player.shelf.capacity,
                                   player.shelf.unlocked, UnlockedSlot::ShelvesCount))
        return *refused;
    return Answer{.current_capacity = player.shelf.capacity, .unlocked_condition_ids = player.shelf.unlocked};
}

RULE(ShelfUpdate) {
    // With full shelves, a request to add 3 of one food and take off 3 of another works in either
    // order, because the first pass handles only the negative numbers and the second only the
    // positive ones.
    for (const bool back : {true, false}) // what goes back makes room for the rest
        for (auto& food : request.shelf_foods) {
            const int id = food.item_id.value_or(0);
            if (food.diff == 0 || (food.diff < 0) != back) continue;
            auto& stock = counted(player.items.foods, id);
            // Stops only moves onto the shelves: a negative number is always below the stock, and
            // subtracting it further down adds the pieces back.
            if (stock < food.diff) return ApiErrorCode::ItemNotEnough;
            if (!moveOnShelf(player, id, food.diff)) return ApiErrorCode::ShelfStorageCapacityUpperLimit;
            stock -= food.diff;
            count(player, ChallengeType::Shelf, food.diff, id);
        }
    return Answer{.foods = itemsOf(player).foods};
}

RULE(ShelfExpand) {
    int64_t price = 0;
    if (!DataManager::GetShelfLevelsMaster(request.shelf_level_id)) return ApiErrorCode::ShelfLevelNotFound;
    if (request.shelf_level_id <= player.shelf.level) return ApiErrorCode::ShelfLevelAlreadyAchieved;
    // Skipped levels are paid for as well: going from level 2 to 4 costs the price of 3 plus that
    // of 4.
    for (auto& level : DataManager::Master.ShelfLevels)
        if (level.id > player.shelf.level && level.id <= request.shelf_level_id) price += level.required_coin;
    if (!payCoins(player, price)) return ApiErrorCode::CoinNotEnough;
    player.shelf.level = request.shelf_level_id;
    return Answer{.current_level = player.shelf.level};
}

// The shelves as they were when the last sales day began: what is not in stock is bought, as far as the coins go.
struct Restoring {
    List<Definition::Item> bought{}, incomplete{};
    int cost = 0;
};

static Restoring restore(Player& player) {
    Restoring plan;
    auto& slots = player.shelf.slots;
    // Everything on the shelves goes back into stock first, so that those pieces are used again
    // before new ones are bought, and the room is counted from empty shelves.
    for (auto& slot : std::exchange(slots, {}))
        if (slot.item_id) counted(player.items.foods, *slot.item_id) += slot.count;
    for (size_t place = 0; place < player.shelf.yesterday.size(); ++place) {
        const auto& wanted = player.shelf.yesterday[place];
        const int id = wanted.item_id.value_or(0);
        auto* food = DataManager::GetFoodsMasterByItemId(id);
        if (!food) continue;
        int& stock = counted(player.items.foods, id);
        const int most = std::min(wanted.count, shelfRoom(player)); // an update may have made shelves smaller
        // Say 10 are wanted, there is room for 8, 5 are in stock, a piece costs 20 and the player
        // has 50 coins. Then 3 are missing, 2 are bought for 40, 7 go on the shelf and 3 are told
        // as incomplete.
        int missing = std::max(0, most - stock);
        if (missing > 0 && isForSale(player, *food)) {
            // Buys as many as the coins allow rather than none; a free food skips the division by
            // its cost.
            const int pieces =
                food->cost > 0 ? int(std::min<int64_t>(missing, player.items.coin / food->cost)) : missing;
            payForFood(player, int64_t(pieces) * food->cost);
            plan.cost += pieces * food->cost;
            stock += pieces;
            missing -= pieces;
            if (pieces > 0) plan.bought.push_back({.item_id = id, .count = pieces});
        }
        const int pieces = most - missing;
        if (pieces < wanted.count) plan.incomplete.push_back({.item_id = id, .count = wanted.count - pieces});
        if (pieces > 0 && moveOnShelf(player, id, pieces)) {
            stock -= pieces;
            // moveOnShelf() may have used an earlier blank place, but the food belongs where it
            // stood yesterday. If the first food is not to be had, the second lands in the first
            // place and is swapped back into the second. The row is lengthened before the slot is
            // looked up, because growing it may move the slots in memory.
            slots.resize(std::max(slots.size(), place + 1));
            std::swap(*findBy(slots, &Definition::Item::item_id, id), slots[place]);
        }
    }
    return plan;
}

RULE(ShelfConfirm) {
    // The forecast takes the same steps as ShelfLoad, but on a copy, so the player's own coins,
    // stock and shelves stay as they are.
    Player tried = player;
    const auto plan = restore(tried);
    return Answer{.expected_total_cost = plan.cost,
                  .prev_shelves = player.shelf.yesterday,
                  .expected_bought_items = plan.bought,
                  .expected_incomplete_items = plan.incomplete};
}

RULE(ShelfLoad) {
    const auto plan = restore(player);
    return Answer{.total_cost = plan.cost, .bought_items = plan.bought, .incomplete_items = plan.incomplete};
}

// Foods

void addSold(Player& player, const FoodsMaster& food, int pieces) {
    // The total per food is what soldOf() reads; the calls below count the same pieces by item, by
    // category and by type.
    int& sold = findOrAdd(player.food.sold, &Definition::Food::item_id, food.item_id).count;
    sold = toInt(int64_t(sold) + pieces);
    count(player, ChallengeType::FoodSellCountSum, pieces, food.item_id);
    count(player, ChallengeType::FoodCategory, pieces, food.category);
    count(player, ChallengeType::FoodType, pieces, food.type);
}

// A few of each dish that was on offer the day before: what the player took off the shelves stays off.
int stockForMorning(Player& player, List<Definition::Item>& stocked) {
    constexpr int aFew = 10;
    int64_t cost = 0;
    for (auto& offered : player.shelf.yesterday) {
        const int id = offered.item_id.value_or(0);
        auto* food = DataManager::GetFoodsMasterByItemId(id);
        auto* wanted = findBy(player.food.morning_stock, &Definition::Food::item_id, id);
        if (!food || !wanted) continue;
        // Tops up to the wanted number instead of adding it: 10 wanted and 4 on the shelf make 6.
        // The const view picks the overload that only reads, as the other would add an entry for a
        // missing food to the shelf slots.
        const int pieces =
            std::min((wanted->count > 0 ? wanted->count : aFew) - counted(std::as_const(player.shelf.slots), id),
                     shelfRoom(player));
        int& stock = counted(player.items.foods, id);
        // The player's own pieces go first and only the rest is paid for: 6 needed with 2 in stock
        // means buying 4.
        const int own = std::min(stock, pieces);
        const int64_t price = int64_t(food->cost) * (pieces - own);
        // A dish is stocked in full or not at all. The move comes last in the condition, so
        // nothing has changed yet when the coins do not suffice, and stock and coins are touched
        // only after it worked.
        if (pieces <= 0 || player.items.coin < price || !moveOnShelf(player, id, pieces)) continue;
        stock -= own;
        payForFood(player, price);
        cost += price;
        stocked.push_back({.item_id = id, .count = pieces});
    }
    return toInt(cost);
}

RULE(FoodGet) {
    return Answer{.unlocked_food_recipes = player.food.recipes,
                  .unlocked_food_crafts = player.food.crafts,
                  .unlocked_auto_stocked_foods = player.food.morning_stock,
                  .favorite_item_ids = ConvertToNullable(player.food.favourites)};
}

RULE(FoodBuy) {
    const int id = request.item_id.value_or(0);
    auto* food = DataManager::GetFoodsMasterByItemId(id);
    if (!food || request.count <= 0) return ApiErrorCode::FoodCountInvalid;
    if (!isForSale(player, *food)) return ApiErrorCode::FoodBuyLocked;
    if (!payForFood(player, int64_t(food->cost) * request.count)) return ApiErrorCode::CoinNotEnough;
    // The coins are already gone here, but a refusal for want of room undoes the payment, since
    // the rule works on a copy.
    if (request.in_shelf) {
        if (!moveOnShelf(player, id, request.count)) return ApiErrorCode::ShelfStorageCapacityUpperLimit;
        count(player, ChallengeType::Shelf, request.count, id);
    } else {
        int& stock = counted(player.items.foods, id);
        // With 995 in stock, 4 more fit and 5 are refused. The limit applies to the stock alone,
        // not to pieces bought straight onto the shelf.
        if (request.count > MostInStock - stock) return ApiErrorCode::FoodCountInvalid;
        stock += request.count;
    }
    return Answer{};
}

RULE(FoodCraft) {
    auto* craft = DataManager::GetFoodCraftsMaster(request.food_craft_id);
    if (!craft) return ApiErrorCode::FoodCraftNotFound;
    if (!contains(player.food.crafts, craft->id)) return ApiErrorCode::FoodCraftLocked;
    if (request.count <= 0) return ApiErrorCode::FoodCountInvalid;
    // Each crafted piece uses up one base item and costs one fee, so 3 pieces take 3 of both.
    if (!take(player, craft->base_item_id, request.count)) return ApiErrorCode::ItemNotEnough;
    if (!payForFood(player, int64_t(craft->craft_cost) * request.count)) return ApiErrorCode::CoinNotEnough;
    give(player, {.item = craft->crafted_item_id, .count = request.count}, OriginType::FoodCraft);
    return Answer{};
}

RULE(FoodUpdateAutoStocking) {
    auto* food = findBy(player.food.morning_stock, &Definition::Food::item_id, request.item_id);
    if (!food) return ApiErrorCode::FoodAutoStockingLocked;
    if (request.count < 0) return ApiErrorCode::FoodCountInvalid;
    // 0 is allowed and does not switch the dish off: stockForMorning() then uses its own small
    // number.
    food->count = request.count;
    Answer answer{};
    for (auto& stocked : player.food.morning_stock)
        answer.unlocked_auto_stocked_foods.push_back({.item_id = stocked.item_id, .count = stocked.count});
    return answer;
}

RULE(FoodBulkLike) {
    auto& favourites = player.food.favourites;
    // Removing comes first, so a food named in both lists ends up as a favourite.
    std::erase_if(favourites, [&](int id) { return contains(request.removed_item_ids, std::optional(id)); });
    for (auto& id : request.item_ids)
        if (id && DataManager::GetFoodsMasterByItemId(*id)) addOnce(favourites, *id);
    return Answer{.favorite_item_ids = ConvertToNullable(favourites)};
}

// Farm

RULE(FarmCompost) {
    auto& farm = player.farm;
    for (auto& item : request.composted_items) {
        const int id = item.item_id.value_or(0);
        if (item.count <= 0) return ApiErrorCode::ItemCountInvalid;
        if (soldOf(player, id) < DataManager::General().required_sold_count_for_compost)
            return ApiErrorCode::ItemNotCompostable;
        if (!DataManager::GetFoodsMasterByItemId(id) || !take(player, id, item.count))
            return ApiErrorCode::ItemNotEnough;
        farm.composted += item.count;
    }
    // The old level is kept because one request may climb several: from 2 to 4, the items of
    // levels 3 and 4 are both given. The level is settled in a loop of its own, so the order of
    // the rows does not matter, and it never drops.
    const int before = farm.level;
    for (auto& level : DataManager::Master.FarmLevels)
        if (level.required_composted_count <= farm.composted) farm.level = std::max(farm.level, level.id);
    for (auto& level : DataManager::Master.FarmLevels)
        if (level.id > before && level.id <= farm.level)
            give(player, {.item = level.candidate_item_id}, OriginType::FarmReward);
    return Answer{.total_composted_count = farm.composted,
                  .farm_level = farm.level,
                  .updated_roadmaps = updatedRoadmap(player)};
}
