/*
 * Turns each pantry action into one server request and carries the answer into the player's state.
 * The static coroutines do the work: they send, stop at a failed answer before any state is
 * touched, and otherwise pass the server's values to the inventories. The functions at the end
 * start them through onPlayer and are the only way in from outside.
 */
#include "pantry_requests.h"
#include "player/send.h"
#include "player/user_manager.h"

namespace PantryRequests {
// The list is a value parameter, so the coroutine holds its own copy while it waits.
static Task<bool> updateShelf(List<Definition::ShelfFood> foods, int slotCount) {
    const auto answer = co_await send<ApiName::ShelfUpdate>({.shelf_foods = std::move(foods)});
    if (!answer) co_return false;
    // The slot count is the caller's, since this call takes only foods and shelves from the
    // answer.
    player().FoodInventory.UpdateStockAndShelves(answer->foods, answer->shelves, slotCount);
    co_return true;
}

static Task<bool> unlockShelf(int conditionId) {
    const auto answer = co_await send<ApiName::ShelfUnlock>({.condition_id = conditionId});
    if (!answer) co_return false;
    // Both updates take the same capacity from the answer, so unlocked slots and shelf slots
    // agree.
    player().UnlockedSlot.UpdateShelves(answer->unlocked_condition_ids, answer->current_capacity);
    player().FoodInventory.UpdateShelves(answer->shelves, answer->current_capacity);
    co_return true;
}

static Task<bool> expandShelf(int shelfLevel) {
    const auto answer = co_await send<ApiName::ShelfExpand>({.shelf_level_id = shelfLevel});
    if (!answer) co_return false;
    // Uses the level the server reports, not the one requested.
    player().FoodInventory.UpdateShelfCapacity(answer->current_level);
    co_return true;
}

static Task<bool> loadShelf() {
    const auto answer = co_await send<ApiName::ShelfLoad>();
    if (!answer) co_return false;
    player().FoodInventory.UpdateShelves(answer->shelves);
    co_return true;
}

static Task<bool> buyFood(int itemId, int count, bool inShelf) {
    const auto answer = co_await send<ApiName::FoodBuy>({.item_id = itemId, .count = count, .in_shelf = inShelf});
    if (!answer) co_return false;
    player().FoodInventory.UpdateShelves(answer->shelves);
    co_return true;
}

static Task<std::optional<Composted>> compost(List<Definition::Item> foods) {
    const auto answer = co_await send<ApiName::FarmCompost>({.composted_items = std::move(foods)});
    if (!answer) co_return std::nullopt;
    // Read before the update receives the new level, so the result can hold both: going from level
    // 2 to 3 gives {2, 3}.
    const int before = player().Restaurant.FarmLevel;
    player().Restaurant.UpdateFarmStatus(answer->farm_level, answer->total_composted_count);
    co_return Composted{before, answer->farm_level};
}

static Task<bool> craftDecoration(int decorationId) {
    co_return bool(co_await send<ApiName::DecorationCraft>({.decoration_id = decorationId}));
}

static Task<> updateDecorations(Request::DecorationUpdate placed) {
    const auto answer = co_await send<ApiName::DecorationUpdate>(placed);
    // The status is optional even in a successful answer; without it the placed decorations stay
    // as they are.
    if (answer && answer->status) player().DecorationInventory.UpdateSettingDecorations(*answer->status);
}

Call<bool> UpdateShelf(List<Definition::ShelfFood> foods, int slotCount) {
    return onPlayer(updateShelf(std::move(foods), slotCount));
}
Call<bool> UnlockShelf(int conditionId) { return onPlayer(unlockShelf(conditionId)); }
Call<bool> ExpandShelf(int shelfLevel) { return onPlayer(expandShelf(shelfLevel)); }
Call<bool> LoadShelf() { return onPlayer(loadShelf()); }
Call<bool> BuyFood(int itemId, int count, bool inShelf) { return onPlayer(buyFood(itemId, count, inShelf)); }
Call<std::optional<Composted>> Compost(List<Definition::Item> foods) { return onPlayer(compost(std::move(foods))); }
Call<bool> CraftDecoration(int decorationId) { return onPlayer(craftDecoration(decorationId)); }
Call<> UpdateDecorations(Request::DecorationUpdate placed) { return onPlayer(updateDecorations(std::move(placed))); }
} // namespace PantryRequests
