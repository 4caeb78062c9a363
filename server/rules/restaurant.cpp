/*
 * Opens a sales day and books its result. RestaurantStart takes the stamina, hands out a token and
 * sends parties and area trips on their way. RestaurantFinish accepts that token once, takes the
 * sold food off the shelves and turns the day into coins, scores, reputation and challenge counts.
 * Then the night raises the day number, brings in returns, franchise sales and harvest, and draws
 * tomorrow's weather and trend. The steps share player.day and fill one answer, and several depend
 * on running before or after that change of day.
 */
#include "data/tables/restaurant.h"
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "rewards.h"
#include "rules.h"

// A sales day is played in the game; here it is opened, and booked once when it is over. Until then it stays open and
// may be played again from its start.

RULE(RestaurantStart) {
    const int cost = DataManager::General().required_restaurant_stamina;
    if (request.deck_id != player.deck.deck.id) return ApiErrorCode::DeckIdInvalid;
    if (stamina(player) < cost) return ApiErrorCode::StaminaNotEnough;
    changeStamina(player, -cost);
    // A repeated start replaces the token, so a finish that still carries the earlier one is
    // refused.
    player.day.token = randomText(24);
    // Copied before the sales lower the counts, so the shelves as they stood at opening are kept.
    player.shelf.yesterday = player.shelf.slots;
    Answer answer{.token = player.day.token};
    departExplorations(player, answer.started_explorations);
    departAreas(player, answer.started_areas);
    return answer;
}

static int pieces(const List<Definition::Food>& foods) {
    // Added up in 64 bits, so that large counts cannot overflow before toInt narrows the sum.
    int64_t sum = 0;
    for (auto& food : foods) sum += food.count;
    return toInt(sum);
}

// Takes the sold food off the shelves; more than stood there cannot have been sold.
static Refusal sellFoods(Player& player, const List<Definition::Food>& foods, int64_t& revenue) {
    for (auto& sold : foods) {
        const int id = sold.item_id.value_or(0);
        auto* row = DataManager::GetFoodsMasterByItemId(id);
        auto* slot = findBy(player.shelf.slots, &Definition::Item::item_id, id);
        // A food listed twice is checked against what its first entry left: with 5 on the shelf,
        // entries of 3 and 3 fail at the second, as 2 remain.
        if (!row || !slot || sold.count < 0 || sold.count > slot->count) return ApiErrorCode::FoodCountInvalid;
        slot->count -= sold.count;
        // The price comes from the food table; the request settles just how many were sold.
        revenue += int64_t(row->price) * sold.count;
        addSold(player, *row, sold.count);
    }
    clearShelves(player);
    return {};
}

static void countStaff(Player& player) { // who worked the day
    auto& deck = player.deck.deck;
    int cooks = 0, sellers = 0;
    for (auto& id : deck.cooks) cooks += id.has_value();
    for (auto& id : deck.sellers) sellers += id.has_value();
    // The first target is an upper limit: a target of 2 is met by two cooks or fewer, not by
    // three.
    const auto atMost = [](int staff) {
        return [staff](auto& targets) { return targets.empty() || staff <= targets.front(); };
    };
    countIf(player, ChallengeType::ShortageCook, 1, atMost(cooks));
    countIf(player, ChallengeType::ShortageSeller, 1, atMost(sellers));
    for (auto* side : {&deck.cooks, &deck.sellers})
        for (auto& id : *side)
            if (id) count(player, ChallengeType::SalesWithStaff, 1, *id);
}

static void rateRestaurant(Player& player, int sold, int unsold, Response::RestaurantFinish& answer) {
    const auto& general = DataManager::General();
    const int before = player.reputation;
    // If the coefficients were 2 and 1, 30 sold and 10 unsold customers would give 60 - 10 = 50.
    const int64_t gain = int64_t(sold) * general.sold_coefficient_for_reputation -
                         int64_t(unsold) * general.unsold_coefficient_for_reputation;
    player.reputation = std::max(0, toInt(before + gain));
    // Worked out anew from 1 by taking the highest id whose requirement is met, so the rows need
    // no order and the level can fall again. max_shop_level keeps the highest one reached.
    player.shop_level = 1;
    for (auto& level : DataManager::Master.ShopLevels)
        if (level.required_reputation <= player.reputation) player.shop_level = std::max(player.shop_level, level.id);
    player.max_shop_level = std::max(player.max_shop_level, player.shop_level);
    // Tells the real change after the floor at 0: a loss of 50 from a reputation of 20 is reported
    // as -20.
    answer.day_reputation = player.reputation - before;
    answer.total_reputation = player.reputation;
    answer.shop_level = player.shop_level;
    answer.max_shop_level = player.max_shop_level;
}

// Stores the value as well as answering, through the comma expression. Equalling the best is no
// record and leaves it untouched.
static bool isRecord(int value, int& best) { return value > best && (best = value, true); }

static void keepScores(Player& player, const Sums& today, Response::RestaurantFinish& answer) {
    auto& day = player.day;
    answer.sold_customer_count = today.customers;
    answer.sold_food_count = today.foods;
    answer.revenue = today.revenue;
    answer.sold_customer_count_updated = isRecord(today.customers, day.best_day.customers);
    answer.sold_food_count_updated = isRecord(today.foods, day.best_day.foods);
    answer.revenue_updated = isRecord(today.revenue, day.best_day.revenue);
    day.month.customers += today.customers;
    day.month.foods += today.foods;
    day.month.revenue = toInt(int64_t(day.month.revenue) + today.revenue);
}

// Has to run after keepScores, so that the last day is part of its month, and before the day
// number goes up, since the calendar is asked about the day just played.
static void closeMonth(Player& player, Response::RestaurantFinish& answer) {
    auto& day = player.day;
    if (!calendarDay(player).IsEndOfMonth()) return;
    const auto profit = [](const Sums& month) { return month.revenue - month.cost; };
    // Read before the records below are raised, because a new best revenue would change what
    // profit gives for best_month.
    int best = profit(day.best_month); // each member has its own best month, so the costs only carry this record
    answer.monthly_sold_customer_count = day.month.customers;
    answer.monthly_sold_food_count = day.month.foods;
    answer.monthly_revenue = day.month.revenue;
    answer.monthly_profit = profit(day.month);
    answer.last_monthly_sold_customer_count = day.last_month.customers;
    answer.last_monthly_sold_food_count = day.last_month.foods;
    answer.last_monthly_revenue = day.last_month.revenue;
    answer.last_monthly_profit = profit(day.last_month);
    answer.monthly_sold_customer_count_updated = isRecord(day.month.customers, day.best_month.customers);
    answer.monthly_sold_food_count_updated = isRecord(day.month.foods, day.best_month.foods);
    answer.monthly_revenue_updated = isRecord(day.month.revenue, day.best_month.revenue);
    answer.monthly_profit_updated = isRecord(profit(day.month), best);
    // Chosen so that profit(best_month) gives the record back next time: a best revenue of 1000
    // and a best profit of 300 are kept as a cost of 700.
    day.best_month.cost = day.best_month.revenue - best;
    // Last month's figures are already in the answer by now, so they can be overwritten; the new
    // month starts from empty sums.
    day.last_month = std::exchange(day.month, {});
}

// Foods that have sold well enough lead to new recipes, crafts and automatic stocking.
static void unlockFoods(Player& player, Response::RestaurantFinish& answer) {
    const auto& general = DataManager::General();
    for (auto& row : DataManager::Master.FoodRecipes) {
        // An id of 0 or less is an unused ingredient place and counts as fulfilled.
        const auto enough = [&](int id, int needed) { return id <= 0 || soldOf(player, id) >= needed; };
        if (contains(player.food.recipes, row.id) || !enough(row.item_id1, row.item_value1) ||
            !enough(row.item_id2, row.item_value2) || !enough(row.item_id3, row.item_value3))
            continue;
        player.food.recipes.push_back(row.id);
        answer.unlocked_food_recipes.push_back(row.id);
    }
    for (auto& row : DataManager::Master.FoodCrafts)
        if (!contains(player.food.crafts, row.id) &&
            soldOf(player, row.base_item_id) >= general.required_food_craft_count) {
            player.food.crafts.push_back(row.id);
            answer.unlocked_food_crafts.push_back(row.id);
        }
    // Looks at the totals over all days, not at today's sales, and skips foods that already have
    // an entry.
    for (auto& food : player.food.sold)
        if (food.count >= general.required_morning_stock_count &&
            !findBy(player.food.morning_stock, &Definition::Food::item_id, food.item_id)) {
            player.food.morning_stock.push_back({.item_id = food.item_id});
            answer.unlocked_morning_stocks.push_back(food.item_id);
        }
}

static void drawTomorrow(Player& player) {
    auto& day = player.day;
    const auto& general = DataManager::General();
    if (!DataManager::Master.WeatherTables.empty()) {
        const auto& chances = DataManager::Master.WeatherTables.front();
        // Sunshine is drawn out of both chances together, so they need not add up to 100: 60 and
        // 20 mean 60 out of 80.
        const bool shines = succeeds(chances.shine_percentage, chances.shine_percentage + chances.rain_percentage);
        day.weather = int(shines ? WeatherType::Sunny : WeatherType::Rainy);
    }
    if (day.number < general.first_trend_day) day.trend = 0;
    else if (day.number == general.first_trend_day) day.trend = general.first_trend;
    else {
        int at = randomBelow(100); // what the rows leave over is a day without a trend
        day.trend = 0;
        for (auto& row : DataManager::Master.TrendPercentages) {
            // With rows of 30 and 20, a draw of 40 misses the first, becomes 10 and hits the
            // second; a draw of 70 hits neither. After a hit the number is below 0, and that check
            // keeps later rows from replacing the trend.
            if (at >= 0 && at < row.percentage) day.trend = row.id;
            at -= row.percentage;
        }
    }
}

static void harvest(Player& player, Response::RestaurantFinish& answer) { // the farm gives of what its levels know
    // A farm at level 0 has no row here, so the loop below gives nothing.
    auto* level = player.farm.level > 0 ? DataManager::GetFarmLevelsMaster(player.farm.level) : nullptr;
    for (int i = 0; level && i < level->item_count; ++i) {
        // At level 3 with five items, the first three come from rows 1 to 3. Row 4 lies above the
        // level, so the last two are drawn from the known rows with equal weight.
        auto* row = DataManager::GetFarmLevelsMaster(i + 1); // one of each kind, then whatever grew
        if (!row || row->id > level->id)
            row = drawn(DataManager::Master.FarmLevels, [&](auto& r) { return r.id <= level->id ? 1 : 0; });
        give(player, {.item = row->candidate_item_id}, OriginType::FarmReward);
        // Something harvested again raises the count of its entry instead of being listed twice.
        if (auto* known =
                findBy(answer.received_rewards, &Definition::ReceivedReward::item_id, row->candidate_item_id))
            ++known->count;
        else
            answer.received_rewards.push_back(
                told<Definition::ReceivedReward>({.item = row->candidate_item_id}, OriginType::FarmReward));
    }
}

// After work one of the team stays for a cup of tea.
static void drinkTea(Player& player, const List<Definition::StaffHp>& team, Response::RestaurantFinish& answer) {
    constexpr int closer = 10;
    // Members without an id or not joined get weight 0, so the guest is somebody the player really
    // has.
    auto* guest = drawn(team, [&](auto& staff) { return staff.id && joinedStaff(player, *staff.id) ? 1 : 0; });
    if (guest) answer.likeability_rewards = deepenBond(player, *guest->id, closer);
}

static Refusal useBoosters(Player& player, const Request::RestaurantFinish& request) {
    for (auto [type, used] : {std::pair(ItemType::StaffRecovery, request.staff_recovery_used_count),
                              {ItemType::CookingSpeedBooster, request.cooking_speed_booster_used_count}}) {
        const int booster = DataManager::GetItemIdByType(type);
        if (!take(player, booster, used)) return ApiErrorCode::ItemNotEnough;
        // An unused booster comes through with 0, which countIf ignores.
        count(player, ChallengeType::UseItem, used, booster);
    }
    return {};
}

static void countDay(Player& player, const Sums& today, int unsold) {
    // Reaches the daily, weekly and event challenges; the lasting ones follow the day number.
    count(player, ChallengeType::PlayDays, 1);
    count(player, ChallengeType::TotalSales, today.revenue);
    // The day counts once if it sold enough: 120 foods against a target of 100 add 1, not 120.
    countIf(player, ChallengeType::FoodSellCount, 1,
            [&](auto& targets) { return targets.empty() || today.foods >= targets.front(); });
    // A day without customers has nobody unserved either, but is not perfect.
    if (today.customers > 0 && unsold == 0) count(player, ChallengeType::PerfectSales, 1);
    countStaff(player);
}

// The night: everybody comes home, the farm gives, the shelves are filled and tomorrow is drawn.
static void beginNextDay(Player& player, const List<Definition::FoodPopularity>& popularities,
                         Response::RestaurantFinish& answer) {
    // Raised first, so the steps of the night already find the new day in the player.
    ++player.day.number;
    returnExplorations(player, answer);
    returnAreas(player, answer);
    runFranchises(player, popularities, answer);
    for (auto& food : answer.franchise_sold_foods) {
        // Franchise sales join the same totals as the shop's own. This happens before unlockFoods
        // reads them, so they help to open recipes, crafts and morning stock.
        if (auto* row = DataManager::GetFoodsMasterByItemId(*food.item_id)) addSold(player, *row, food.count);
        count(player, ChallengeType::FranchisesSellsSum, food.count, *food.item_id);
    }
    for (int id : restOneDay(player)) answer.full_recovered_staff_ids.push_back(id);
    harvest(player, answer);
    unlockFoods(player, answer);
    // Comes after harvest and unlockFoods, so that the new crops and the newly opened stock
    // entries are in place.
    answer.morning_cost = stockForMorning(player, answer.morning_stocked_foods);
    renewDailyMovies(player);
    drawTomorrow(player);
}

RULE(RestaurantFinish) {
    // No day is open while the kept token is empty. Without that check, a request with an empty
    // token would match it.
    if (player.day.token.empty() || request.token != player.day.token) return ApiErrorCode::RestaurantTokenInvalid;
    if (request.sold_customer_count < 0 || request.unsold_customer_count < 0)
        return ApiErrorCode::RequestSchemaValidationFailed;
    if (auto refused = useBoosters(player, request)) return *refused;
    int64_t revenue = 0;
    if (auto refused = sellFoods(player, request.sold_foods, revenue)) return *refused;
    player.items.coin += revenue;
    for (auto& member : request.staff_hps)
        if (auto* staff = member.id ? staffOf(player, *member.id) : nullptr)
            staff->hp = std::clamp(member.hp, 0, staff->max_hp);

    const int sold = request.sold_customer_count, unsold = request.unsold_customer_count;
    const Sums today{.customers = sold, .foods = pieces(request.sold_foods), .revenue = toInt(revenue)};
    Answer answer{.unsold_customer_count = unsold};
    keepScores(player, today, answer);
    rateRestaurant(player, sold, unsold, answer);
    // Counted before the night, while player.day still describes the day that was played.
    countDay(player, today, unsold);
    closeMonth(player, answer);
    // From here on the same day cannot be booked again, as the check at the top refuses its token.
    player.day.token.clear();
    drinkTea(player, request.staff_hps, answer);
    beginNextDay(player, request.popularities, answer);

    // Read after the night, so the answer tells number, weather and trend of the coming day.
    answer.total_day = player.day.number;
    answer.weather = player.day.weather;
    answer.trend = player.day.trend;
    answer.total_sold_foods = player.food.sold;
    // Left to the end so that milestones see today's record, the returned parties and the
    // franchise sales.
    answer.updated_roadmaps = updatedRoadmap(player);
    return answer;
}
