/*
 * Plays one game day after another against the server and sums each up in a PlayedDay. playDay
 * moves the clock first, then takes rewards, grows the staff, stocks the shelves and spends coins,
 * and sells last. loadHome copies the server's state into user() and runs between these groups of
 * steps, so that later decisions start from the server's figures. What is met for the first time
 * gathers in news until the day's record takes it over.
 */
#include "long_play.h"
#include "data/tables/foods.h"

LongPlay::LongPlay(Server& server, Kind kind, int seed, int daysPerLogin)
    : _server(server), _kind(kind), _random(uint32_t(seed)), _daysPerLogin(daysPerLogin) {
    // The client reads its time from clock, the same number that advance posts to the server, so
    // both move together. The lambda holds this, so the object must stay alive and in place while
    // outside.now is in use.
    outside.now = [this] { return clock; };
    outside.version = "2.0.0";
    user().Init(); // whoever played here before
    advance(0);
}

PlayedDay LongPlay::playDay() {
    PlayedDay day{.number = ++_day};
    if ((_day - 1) % _daysPerLogin == 0) {
        // The short steps of 240 seconds are taken off the long one, so that logins lie exactly 24
        // hours apart. With six days per login, five steps make 1200 seconds and 86400 - 1200 =
        // 85200 follow. The first login moves nothing.
        if (_login++) advance(24 * 3600 - (_daysPerLogin - 1) * 240);
        login();
        // login has already reported the starting state as new through loadHome; dropping that
        // keeps it out of the first day's news.
        if (_login == 1) news.clear(), refresh(true);
    } else {
        advance(240);
        loadHome();
    }
    takeRewards();
    amuse();
    draw();
    growStaff();
    tuneGear();
    loadHome();
    if (_kind != Kind::Careless) market();
    travel();
    explore();
    setTeams();
    staffBranches();
    fillShelves();
    // fillShelves must have run before, because it sets restockCost; what today's restocking cost
    // stands in for tomorrow's.
    spend(restockCost + 300);
    decorate();
    if (_kind != Kind::Careless && _day > 3) compost();
    loadHome();
    const auto today = user().Today();
    day.season = int(today.SeasonType), day.weekday = int(today.WeekDayType);
    day.weather = int(user().Restaurant.Weather), day.trend = int(user().Restaurant.Trend);
    day.login = _login, day.coins = coins(), day.restocking = restockCost;
    sell(day);
    loadHome();
    int health = 0, most = 0;
    for (auto& one : user().StaffRoom.StaffList())
        if (one.IsJoined()) health += one.Health, most += one.MaxHealth, ++day.staff;
    // Weighted by each maximum: 50 of 50 and 50 of 150 give 100 * 100 / 200 = 50. Without joined
    // staff most is 0, and the test avoids dividing by it.
    day.health = most ? health * 100 / most : 0;
    day.workers = workers, day.resting = resting, day.level = user().Restaurant.RestaurantLevel;
    day.dishes = dishes(), day.rewards = rewards, day.pearls = user().Currency.Diamond();
    day.goal = roadmap == RoadmapStatus::AllReceived ? 0 : roadmap, day.goalProgress = roadmapText;
    for (auto& one : std::exchange(news, {})) day.news += (day.news.empty() ? "" : ", ") + one;
    return day;
}

void LongPlay::loadHome() {
    auto home = ask<ApiName::HomeGet>();
    if (!home) throw std::runtime_error("no home");
    user().UpdateByHomeGet(*home);
    user().ResetStatus();
    if (!finish(user().RequestInitUserStatus())) throw std::runtime_error("no status");
    finish(user().Likeabilities.RequestLikeabilityInitialize(home->prechecked_likeability_versions));
    explorations = *ask<ApiName::ExplorationGet>();
    user().StaffRoom.UpdateExploreStatus(explorations.statuses);
    user().UnlockedSlot.UpdateExplorer(explorations.unlocked_condition_ids, explorations.current_capacity);
    auto foods = ask<ApiName::FoodGet>();
    user().FoodInventory.UpdateUnlockedFoods(foods->unlocked_food_recipes);
    auto shelves = ask<ApiName::ShelfGet>();
    user().UnlockedSlot.UpdateShelves(shelves->unlocked_condition_ids, shelves->current_capacity);
    user().FoodInventory.SetShelfData(*shelves);
    areaOpen = home->area_function_unlocked;
    franchiseOpen = home->franchise_function_unlocked;
    received = home->received_challenge_ids;
    staffShift.clear();
    for (auto& staff : home->staffs) staffShift[*staff.id] = StaffShiftType(staff.shift);
    refresh();
}

void LongPlay::refresh(bool silent) {
    auto& inventory = user().FoodInventory;
    for (auto& food : DataManager::Master.Foods) {
        if (inventory.IsDiscovered(food.id)) meet("dish " + Word::FoodName(food.id), silent);
    }
    for (auto& staff : user().StaffRoom.StaffList())
        if (staff.IsJoined()) meet("staff " + Word::StaffName(staff.StaffId), silent);
    for (auto& status : explorations.statuses)
        meet("woods " + TextManager::Get("explorable_title_" + std::to_string(status.id)), silent);
    if (user().Restaurant.MaxRestaurantLevel > 1)
        meet("level " + std::to_string(user().Restaurant.MaxRestaurantLevel), silent);
    if (user().Restaurant.FarmLevel > 0) meet("farm " + std::to_string(user().Restaurant.FarmLevel), silent);
}

int LongPlay::dishes() const {
    int n = 0;
    for (auto& food : DataManager::Master.Foods) n += user().FoodInventory.IsDiscovered(food.id);
    return n;
}

void LongPlay::sell(PlayedDay& played) {
    if (std::ranges::all_of(user().FoodInventory.Shelves(), &Shelf::IsEmpty)) return; // the game does not open
    auto started = ask<ApiName::RestaurantStart>({1});
    // A refused start ends like empty shelves: opened stays false, the sale's figures stay 0 and
    // soldOut keeps its value from the last sale.
    if (!started) return;
    played.opened = true;
    auto day = GetSaleParameter();
    day.RestaurantToken = started->token;
    day.StateSeed = _random();
    SalesModel sales;
    sales.Init(day, 6, DataManager::Master);
    sales.StartGame();
    while (sales.RestaurantState == SalesState::Open) {
        if (_kind != Kind::Careless && sales.Property.IsSpeedBoosterAvailable && sales.BoosterSpeed.Count() > 3 &&
            sales.CustomerModel.WaitingCustomerCount() > 4)
            sales.UseBoosterSpeed();
        if (_kind != Kind::Careless && sales.BoosterRecovery.Count() > 0 && lunches(sales)) sales.UseBoosterRecover();
        sales.ProcessGame();
    }
    finish(sales.RequestFinishGame());
    auto& end = *sales.RestaurantFinishResult;
    played.revenue = end.revenue, played.sold = end.sold_food_count;
    played.served = end.sold_customer_count, played.lost = end.unsold_customer_count;
    for (auto& shelf : sales.Shelves) played.left += shelf.StockCount;
    // With 10 left, 61 sold sets it (60 < 61) and 60 sold does not. spend reads it on the next day
    // to decide on more shelf room.
    soldOut = played.left * 6 < played.sold; // what most guests asked for was gone long before
    for (int id : end.unlocked_food_recipes)
        news.push_back("RECIPE " + nameOf(DataManager::GetFoodRecipesMaster(id)->produced_item_id));
    for (int id : end.unlocked_areas) news.push_back("AREA " + TextManager::Get("small_area_" + std::to_string(id)));
    if (!end.treasure_tokens.empty()) {
        news.push_back("treasure");
        ask<ApiName::ExplorationReceiveTreasure>({end.treasure_tokens});
    }
}

bool LongPlay::lunches(const SalesModel& sales) {
    int resting = 0, all = 0;
    for (auto* team : {&sales.KitchenTeam, &sales.FloorTeam})
        for (auto& staff : team->StaffList) ++all, resting += staff.IsResting();
    // Half the team is enough: 2 of 4 resting gives 4 >= 4, while 1 of 3 gives 2 >= 3 and fails.
    // Empty teams give false.
    return all > 0 && resting * 2 >= all && sales.CurrentSec() < 15 * 3600;
}
