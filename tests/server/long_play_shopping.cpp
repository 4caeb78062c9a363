/*
 * Decides what the coins buy and which dishes stand on the shelves. fillShelves rates each dish by
 * profit and demand, raises those that serve the roadmap goal or an undiscovered recipe, divides
 * the room and then moves stock and buys the rest. The cost it finds becomes the reserve of spend,
 * which buys one improvement after another while that reserve stays untouched. leadsTo and
 * wantedForRecipes work backwards from recipes to the dishes that must still be sold, using the
 * sold counts in the inventory.
 */
#include "data/tables/areas.h"
#include "data/tables/challenges.h"
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "long_play.h"
#include "player/pantry/pantry_requests.h"

void LongPlay::spend(int reserve) {
    struct Wish {
        int price;
        std::string name;
        std::function<bool()> buy;
    };
    // The list is built anew for each purchase, because a purchase changes the coins, the open
    // places and what may be unlocked next.
    for (;;) {
        std::vector<Wish> wishes;
        auto& slots = user().UnlockedSlot;
        const auto slot = [&](auto list, const char* name, auto buy) {
            // Just the first place that can be unlocked becomes a wish, so each kind of place
            // stands in the list at most once.
            for (auto& place : list)
                if (place.CanUnlock && !place.IsAvailable) {
                    // Captured by copy, since list is a parameter of this lambda and its places
                    // are gone when buy is called later.
                    wishes.push_back({place.RequiredItem.ItemCount, name, [=] { return buy(place.ConditionsId); }});
                    break;
                }
        };
        // The answer goes back into user(), so that the next round does not offer the same shelf
        // again; the other places below do likewise.
        slot(slots.ShelvesSlot(), "shelf", [&](int id) {
            auto a = ask<ApiName::ShelfUnlock>({id});
            if (a)
                user().UnlockedSlot.UpdateShelves(a->unlocked_condition_ids, a->current_capacity),
                    user().FoodInventory.UpdateShelves(a->shelves, a->current_capacity);
            return bool(a);
        });
        int cooks = 0, sellers = 0, explorers = 0;
        for (auto& staff : user().StaffRoom.StaffList())
            if (staff.IsJoined())
                ++(jobOf(staff.StaffId) == StaffJobType::Cook     ? cooks
                   : jobOf(staff.StaffId) == StaffJobType::Seller ? sellers
                                                                  : explorers);
        const auto places = [](auto s) { return int(std::ranges::count_if(s, &DataSlot::IsAvailable)); };
        // A place is worth buying when somebody would stand without one: three cooks and two open
        // places make a wish, two cooks and two places do not.
        if (cooks > places(slots.CookDeckSlot()))
            slot(slots.CookDeckSlot(), "cook's place", [&](int id) {
                auto a = ask<ApiName::DeckUnlockCook>({id});
                if (a) user().UnlockedSlot.UpdateCook(a->unlocked_condition_ids, a->current_capacity);
                return bool(a);
            });
        if (sellers > places(slots.SellerDeckSlot()))
            slot(slots.SellerDeckSlot(), "waiter's place", [&](int id) {
                auto a = ask<ApiName::DeckUnlockSeller>({id});
                if (a) user().UnlockedSlot.UpdateSeller(a->unlocked_condition_ids, a->current_capacity);
                return bool(a);
            });
        // setTeams has counted who found no bed. Each bed bought lowers the count, so a player who
        // rests the team buys no more beds than were missing that day.
        if (tiredWithoutBed > 0 || _kind == Kind::Careless)
            slot(slots.BreakRoomSlot(), "bed", [&](int id) {
                auto a = ask<ApiName::BreakroomUnlock>({id});
                if (a)
                    user().UnlockedSlot.UpdateBreakRoom(a->unlocked_condition_ids, a->current_capacity),
                        user().BreakRoom.Capacity = a->current_capacity, --tiredWithoutBed;
                return bool(a);
            });
        if (explorers > explorations.current_capacity)
            slot(slots.ExploreDeckSlot(), "explorer's place", [&](int id) {
                auto a = ask<ApiName::ExplorationUnlock>({id});
                if (a)
                    user().UnlockedSlot.UpdateExplorer(a->unlocked_condition_ids, a->current_capacity),
                        explorations.current_capacity = a->current_capacity;
                return bool(a);
            });
        // soldOut comes from the last sale and does not change in this loop, so several levels can
        // follow each other on one day. At the highest level next is null and the wish falls away.
        if (auto* next = DataManager::GetShelfLevelsMaster(user().FoodInventory.ShelfLevel + 1); next && soldOut)
            wishes.push_back({next->required_coin, "shelf room " + std::to_string(next->max_capacity), [this, next] {
                                  auto a = ask<ApiName::ShelfExpand>({next->id});
                                  if (a) user().FoodInventory.UpdateShelfCapacity(a->current_level);
                                  return bool(a);
                              }});
        for (auto& row : DataManager::Master.Decorations) {
            if (row.is_default || user().DecorationInventory.IsUnlockedDecoration(row.item_id)) continue;
            const auto enough = [&](int item, int count) {
                // An item of 0 or less marks an unused material slot and counts as fulfilled.
                return item <= 0 || user().ItemInventory.GetDecorationMaterialCount(item) >= count;
            };
            if (enough(row.material_id1, row.required_material_count1) &&
                enough(row.material_id2, row.required_material_count2) &&
                enough(row.material_id3, row.required_material_count3))
                wishes.push_back({row.required_coin,
                                  "made " + TextManager::Get("decoration_name_" + std::to_string(row.id)),
                                  [this, id = row.id] { return bool(ask<ApiName::DecorationCraft>({id})); }});
        }
        // Branches that already have a status are left out, and so are those in areas that are not
        // in openAreas.
        if (franchiseOpen)
            if (auto all = ask<ApiName::FranchiseGet>())
                for (auto& row : DataManager::Master.Franchises)
                    if (contains(openAreas, row.area_id) &&
                        !findBy(all->statuses, &Definition::FranchiseStatus::id, row.id))
                        wishes.push_back({row.required_coin,
                                          "branch " + TextManager::Get("franchise_" + std::to_string(row.id)),
                                          [this, id = row.id] { return bool(ask<ApiName::FranchiseUnlock>({id})); }});
        // A price that leaves exactly the reserve still passes: with 1000 coins and a reserve of
        // 700, 300 stays in the list and 301 goes.
        std::erase_if(wishes, [&](auto& wish) { return wish.price + reserve > coins(); });
        if (wishes.empty()) return;
        auto best = std::ranges::min_element(wishes, {}, &Wish::price);
        // After a refusal the same wish would be the cheapest again in the next round, so the loop
        // has to end here.
        if (!best->buy()) return;
        news.push_back(best->name);
        spent[best->name] += best->price;
    }
}

bool LongPlay::leadsTo(int item, int wanted) const {
    if (item == wanted) return true;
    // Goes backwards from the wanted dish through recipes still locked and follows just the parts
    // with sales missing. If a recipe needs 10 of A and 5 of B, with 10 and 2 sold, B leads to it
    // and A does not. The recursion needs recipes that do not lead back to themselves.
    for (auto& recipe : DataManager::Master.FoodRecipes) // a dish that is not known yet: what might it be made of?
        if (recipe.produced_item_id == wanted && !contains(user().FoodInventory.UnlockedFoodRecipes, recipe.id))
            for (auto [part, count] : {std::pair(recipe.item_id1, recipe.item_value1),
                                       {recipe.item_id2, recipe.item_value2},
                                       {recipe.item_id3, recipe.item_value3}})
                if (part > 0 && user().FoodInventory.GetFoodSoldCount(part) < count && leadsTo(item, part))
                    return true;
    return false;
}

bool LongPlay::isGoal(int item) const {
    // takeRewards sets roadmap earlier in the day. Goals of another type make no dish special.
    auto* goal = DataManager::GetRoadmapsMaster(roadmap);
    if (!goal || RoadmapType(goal->roadmap_type) != RoadmapType::FoodSellCount) return false;
    // Targets and values belong together by index; a target already sold often enough no longer
    // raises a dish.
    for (size_t i = 0; i < goal->roadmap_targets.size(); ++i)
        if (user().FoodInventory.GetFoodSoldCount(goal->roadmap_targets[i]) < goal->roadmap_values[i] &&
            leadsTo(item, goal->roadmap_targets[i]))
            return true;
    return false;
}

double LongPlay::demand(const FoodCellData& food) const {
    double popularity = food.ModifiedPopularity();
    // Two categories of None would be equal as well, so the second test keeps the bonus from
    // dishes without a category. A popularity of 100 becomes 140, while 150 becomes 210 and is cut
    // to 200.
    if (food.Category == user().Restaurant.Trend && food.Category != FoodCategory::None) popularity *= 1.4;
    return std::min(popularity, 200.);
}

std::map<int, int> LongPlay::wantedForRecipes() const {
    std::map<int, int> wanted;
    for (auto& recipe : DataManager::Master.FoodRecipes) {
        if (contains(user().FoodInventory.UnlockedFoodRecipes, recipe.id)) continue;
        std::map<int, int> left;
        bool possible = true;
        for (auto [item, count] : {std::pair(recipe.item_id1, recipe.item_value1),
                                   {recipe.item_id2, recipe.item_value2},
                                   {recipe.item_id3, recipe.item_value3}}) {
            if (item <= 0) continue;
            const int missing = count - user().FoodInventory.GetFoodSoldCount(item);
            const int food = DataManager::GetFoodIdByItemId(item);
            if (missing > 0) left[food] = missing;
            // count - missing is the number sold so far. One missing part that can be neither
            // bought nor taken from what is held rules out the whole recipe, so its other parts
            // are not pushed in vain.
            if (missing > 0 && !user().FoodInventory.IsFoodPurchaseUnlocked(food, count - missing) &&
                user().FoodInventory.GetTotalFoodCount(food) == 0)
                possible = false;
        }
        // One sale counts towards each recipe that needs the dish, hence the maximum and not the
        // sum: 6 missing for one recipe and 21 for another make 21.
        if (possible)
            for (auto [food, missing] : left) wanted[food] = std::max(wanted[food], missing);
    }
    return wanted;
}

void LongPlay::fillShelves() {
    auto& inventory = user().FoodInventory;
    std::vector<Choice> choices;
    const auto wanted = wantedForRecipes();
    for (auto& row : DataManager::Master.Foods) {
        const auto food = inventory.CreateFoodCellData(row.id);
        const bool buys = inventory.IsFoodPurchaseUnlocked(row.id, food.SoldCount);
        const int held = inventory.GetTotalFoodCount(row.id);
        // A dish that cannot be bought needs five pieces to earn a shelf, but a single one is
        // enough if a recipe waits for it.
        if (!buys && held < (wanted.contains(row.id) ? 1 : 5)) continue;
        // Profit times demand in percent: price 50, cost 20 and demand 140 give 30 * 140 / 100 =
        // 42. The careless player's random number takes the place of all this and gets no bonus
        // below.
        double worth =
            _kind == Kind::Careless ? double(_random() % 1000) : (food.Price - food.Cost) * demand(food) / 100;
        if (_kind != Kind::Careless && isGoal(row.item_id)) worth += 1000; // the road is shown at home
        if (_kind != Kind::Careless && !buys)
            worth += held >= 20 ? 30 : 0; // found dishes: sell them, to be able to buy them
        choices.push_back({food, worth});
    }
    std::ranges::sort(choices, std::ranges::greater{}, &Choice::worth);
    const int slots = inventory.AvailableShelfSlot, capacity = inventory.ShelfCapacity;
    if (_kind != Kind::Careless) { // a third of the shelves is for what leads to a recipe: such dishes bear a mark
        // Eight shelves give two such places, and two shelves still give one.
        int curious = std::max(1, slots / 3);
        std::vector<std::pair<int, int>> nearest;
        for (auto& choice : choices)
            if (auto at = wanted.find(choice.food.FoodId); at != wanted.end())
                nearest.emplace_back(at->second, choice.food.FoodId);
        // The dishes with the fewest missing sales come first, so the recipes closest to being
        // found get the places. Their 500 stays below the 1000 of a goal dish.
        std::ranges::sort(nearest);
        for (auto& [missing, id] : nearest)
            if (curious-- > 0) findBy(choices, [](auto& c) { return c.food.FoodId; }, id)->worth += 500;
        std::ranges::sort(choices, std::ranges::greater{}, &Choice::worth);
    }
    if (int(choices.size()) > slots) choices.resize(size_t(slots));
    // What cannot be bought takes no more room than it needs; the rest shares what is left.
    const auto held = [&](const Choice& choice) {
        return inventory.IsFoodPurchaseUnlocked(choice.food.FoodId, choice.food.SoldCount)
                   ? capacity
                   : inventory.GetTotalFoodCount(choice.food.FoodId);
    };
    // Scarce dishes must come first: what they cannot fill stays in room for those after them. The
    // stable sort keeps the order of worth among equals.
    std::ranges::stable_sort(choices, {}, held);
    double sum = 0;
    for (auto& choice : choices) sum += demand(choice.food);
    std::vector<Shelf> plan;
    int room = capacity;
    for (auto& choice : choices) {
        // Each dish gets its share of the room still left. With room 100 and two dishes of demand
        // 100, one of which has 10 pieces, the first takes min(50, 10) = 10 and the second 90 *
        // 100 / 100 = 90.
        const int count = std::min(int(room * demand(choice.food) / sum), held(choice));
        plan.push_back({choice.food.ItemId, choice.food.FoodId, count});
        room -= count, sum -= demand(choice.food);
    }
    // All goes back to stock, the game's planner says what comes from there and what is bought.
    List<Definition::ShelfFood> back{};
    for (auto& shelf : inventory.Shelves())
        if (!shelf.IsEmpty()) back.push_back({.item_id = shelf.ItemId, .diff = -shelf.Count});
    // Must come before the planner reads Stocks(), so that it can count on what stood on the
    // shelves.
    if (!back.empty()) ask<ApiName::ShelfUpdate>({back});
    std::vector<int> purchasable;
    for (auto& row : DataManager::Master.Foods)
        if (inventory.IsFoodPurchaseUnlocked(row.id, inventory.GetFoodSoldCount(row.item_id)))
            purchasable.push_back(row.id);
    const auto restock = CalculateReproduction(plan, inventory.Stocks(), purchasable, coins());
    List<Definition::ShelfFood> out{};
    // Taken from the plan, before anything is bought; it covers the bought part and not what comes
    // from stock.
    restockCost = restock.RequiredCoin;
    for (auto& food : restock.Foods)
        if (food.FromStockCount > 0)
            out.push_back(
                {.item_id = DataManager::GetFoodsMaster(food.FoodId)->item_id, .diff = food.FromStockCount});
    // Stock goes out before the purchases below, which add what the plan still lacks.
    if (!out.empty()) ask<ApiName::ShelfUpdate>({out});
    for (auto& food : restock.Foods)
        if (food.FromBuyCount > 0)
            ask<ApiName::FoodBuy>({DataManager::GetFoodsMaster(food.FoodId)->item_id, food.FromBuyCount, true});
}
void LongPlay::decorate() {
    Request::DecorationUpdate wanted;
    // Each assignment replaces the one before, so the last unlocked row of a kind wins; the result
    // depends on the order of the table. A kind with nothing unlocked stays unset in the request.
    for (auto& row : DataManager::Master.Decorations) { // each kind has its dearest last
        if (!user().DecorationInventory.IsUnlockedDecoration(row.item_id)) continue;
        switch (DecorationType(row.decoration_type)) {
        case DecorationType::Counter: wanted.restaurant_counter = row.item_id; break;
        case DecorationType::Stove: wanted.stove = row.item_id; break;
        case DecorationType::Table: wanted.restaurant_table = row.item_id; break;
        case DecorationType::Wall: wanted.wall = row.item_id; break;
        case DecorationType::Floor: wanted.restaurant_floor = row.item_id; break;
        case DecorationType::OutsideWall: wanted.figurine = row.item_id; break;
        }
    }
    finish(PantryRequests::UpdateDecorations(wanted));
}
