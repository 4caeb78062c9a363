/*
 * Turns recorded sales days into something that can be played, and back. read() parses a file,
 * input() and tables() build the day and its master tables from it, and play() runs a SalesModel
 * on them until the restaurant is no longer open, then sums it up through outcomeOf(). record()
 * goes the other way, from a day and its tables to a Replay. The two overloads of add() mirror
 * each other, so a field of staff or equipment added to one needs its counterpart in the other.
 */
#include "replay.h"
#include "base/files.h"
#include "base/find.h"
#include "base/json.h"
#include <array>

namespace replay {

std::string folder() { return REPLAYS; }

static bool isKnown(const Action& action) {
    return contains(std::array{"customer", "order", "damage", "recover", "boost", "block"}, action.name);
}

std::optional<Replay> read(const std::string& file) {
    const auto text = files::read(file);
    Replay replay;
    // The check for an empty list protects input(), which calls front() on it. The check of the
    // names matters because schedule() and control() pass over a name they do not know, so a
    // misspelt action would silently change nothing; here it rejects the whole file.
    if (!text || !fromJson(*text, replay) || replay.master.general_client.empty() ||
        !std::ranges::all_of(replay.actions, isKnown))
        return {};
    return replay;
}

DataTableProperty tables(const Master& master) {
    DataTableProperty tables;
    tables.GeneralClient = Datatable(master.general_client);
    tables.ShopLevels = Datatable(master.shop_levels);
    tables.ShopOrderParameters = Datatable(master.shop_order_parameters);
    tables.CustomerPools = Datatable(master.customer_pools);
    tables.Staffs = Datatable(master.staffs);
    tables.Skills = Datatable(master.skills);
    tables.SkillConditions = Datatable(master.skill_conditions);
    tables.DecorationBonuses = Datatable(master.decoration_bonuses);
    tables.Foods = Datatable(master.foods);
    tables.FoodAttributes = Datatable(master.food_attributes);
    return tables;
}

static void add(const Staff& staff, std::vector<StaffData>& list, std::vector<EquipmentCellData>& equipment) {
    auto a = staff.abilities;
    // From here on a[0] to a[8] exist: a list of three gets six zeros, and one longer than nine
    // loses its tail. It is a copy, so the replay stays as it was.
    a.resize(9);
    list.push_back({.StaffId = staff.id,
                    .Rarity = 1,
                    .Health = staff.health,
                    .MaxHealth = staff.max_health,
                    .Abilities = {a[0], a[1], a[2], a[3], a[4], a[5], a[6], a[7], a[8]}});
    // No entry means that nothing is worn; the other add() then leaves the three fields at their
    // defaults. An item with a skill but no enhancement still gets its entry.
    if (staff.enhance_type || staff.equipment_skill)
        equipment.push_back({.EnhanceType = EnhanceType(staff.enhance_type),
                             .BaseEnhancedValue = staff.enhanced_value,
                             .SkillId = staff.equipment_skill,
                             .StaffId = staff.id});
}

TransitionSales input(const Replay& replay) {
    auto& in = replay.input;
    auto& tuning = replay.master.general_client.front();
    TransitionSales day{.StateSeed = in.seed,
                        .WeatherType = in.weather,
                        .Trend = in.trend,
                        .GameDay = {.CalenderId = 0, .SeasonType = in.season, .WeekDayType = in.weekday, .Day = 1},
                        .BoosterRecoveryCount = 9,
                        .BoosterSpeedCount = 1,
                        .DecorationBonusIds = in.decoration_bonuses};
    day.SetTuning(tuning);
    day.MultipleOrderBonusRate = tuning.multiple_order_bonus_rate;
    for (auto& level : replay.master.shop_levels)
        if (level.id == in.level) day.SetLevel(level);
    for (auto& staff : in.cooks) add(staff, day.CookStaffList, day.CookEquipmentList);
    for (auto& staff : in.sellers) add(staff, day.SellerStaffList, day.SellerEquipmentList);
    for (auto& shelf : in.shelves) day.FoodShelves.emplace_back(shelf.food, shelf.food, shelf.stock, 0);
    return day;
}

static void add(const std::vector<StaffData>& list, const std::vector<EquipmentCellData>& equipment,
                List<Staff>& to) {
    for (auto& staff : list) {
        to.push_back({.id = staff.StaffId, .health = staff.Health, .max_health = staff.MaxHealth});
        // The types count from 1 and the list from 0: type 1 lands in abilities[0] and type 9 in
        // abilities[8], the order in which the first add() reads them.
        for (int type = 1; type <= 9; ++type) to.back().abilities.push_back(staff.Abilities[AbilityType(type)]);
        if (auto* worn = findBy(equipment, &EquipmentCellData::StaffId, staff.StaffId)) {
            to.back().enhance_type = int(worn->EnhanceType);
            to.back().enhanced_value = worn->EquipmentEnhancedValue();
            to.back().equipment_skill = worn->SkillId;
        }
    }
}

// Has to be called before the day is played, because health and stock are copied as they stand
// now. The fields about, actions and outcome keep their defaults for the caller to fill in.
Replay record(const TransitionSales& day, const DataTableProperty& tables) {
    Replay replay{.input = {.seed = day.StateSeed,
                            .level = day.RestaurantLevel,
                            .weather = day.WeatherType,
                            .trend = day.Trend,
                            .season = day.GameDay.SeasonType,
                            .weekday = day.GameDay.WeekDayType,
                            .decoration_bonuses = day.DecorationBonusIds}};
    add(day.CookStaffList, day.CookEquipmentList, replay.input.cooks);
    add(day.SellerStaffList, day.SellerEquipmentList, replay.input.sellers);
    for (auto& shelf : day.FoodShelves) replay.input.shelves.push_back({shelf.FoodId, shelf.StockCount});
    const auto copy = [](const auto& from, auto& to) { to.assign(from.begin(), from.end()); };
    auto& master = replay.master;
    copy(tables.GeneralClient, master.general_client);
    copy(tables.ShopLevels, master.shop_levels);
    copy(tables.ShopOrderParameters, master.shop_order_parameters);
    copy(tables.CustomerPools, master.customer_pools);
    copy(tables.Staffs, master.staffs);
    copy(tables.Skills, master.skills);
    copy(tables.SkillConditions, master.skill_conditions);
    copy(tables.DecorationBonuses, master.decoration_bonuses);
    copy(tables.Foods, master.foods);
    copy(tables.FoodAttributes, master.food_attributes);
    return replay;
}

static int value(const Action& action, size_t at) { return at < action.values.size() ? action.values[at] : 0; }

static void schedule(SalesModel& day, const Action& action) {
    if (action.name == "customer")
        day.AddSpecialEvent(SalesSpecialEvent::CreateNewCustomer(action.tick, value(action, 0), value(action, 1)));
    if (action.name == "damage")
        day.AddSpecialEvent(SalesSpecialEvent::CreateDamageEvent(action.tick, value(action, 0)));
    if (action.name != "order") return;
    std::vector<TutorialFood> foods;
    // Values go in pairs: {5, 2, 7} orders two of food 5, and food 7 with a count of 0, because
    // value() fills in the missing last one.
    for (size_t i = 0; i < action.values.size(); i += 2) foods.push_back({action.values[i], value(action, i + 1)});
    day.AddSpecialEvent(SalesSpecialEvent::CreateNewOrder(action.tick, std::move(foods)));
}

static void control(SalesModel& day, const Action& action) {
    if (action.name == "recover") day.UseBoosterRecover();
    if (action.name == "boost") day.UseBoosterSpeed();
    if (action.name == "block") day.SetBlockSettings(value(action, 0), value(action, 1));
}

Outcome play(const Replay& replay, const std::function<void(const SalesModel&, const SalesUpdateProperty&)>& tick) {
    const auto master = tables(replay.master);
    SalesModel day;
    day.Init(input(replay), replay.input.queue_size, master);
    // Events are handed over before the start, together with the tick they are due in. The calls
    // in control() take no tick, so the loop below has to make them at the right moment.
    for (auto& action : replay.actions) schedule(day, action);
    day.StartGame();
    while (day.RestaurantState == SalesState::Open) {
        // The tick is compared before ProcessGame() runs again, so a control recorded for tick 40
        // is used while ElapsedTick is 40, ahead of the next step. Several controls for one tick
        // follow the order of the file, and one for a tick that the day does not reach is not
        // used.
        for (auto& action : replay.actions)
            if (action.tick == day.ElapsedTick) control(day, action);
        const auto& changes = day.ProcessGame();
        if (tick) tick(day, changes);
    }

    return outcomeOf(day);
}

Outcome outcomeOf(const SalesModel& day) {
    Outcome outcome{.closing_tick = day.ElapsedTick,
                    .revenue = day.EarningsCoin(),
                    .customers = day.CustomerModel.TotalCustomerCount,
                    .served = day.CustomerModel.TotalSuccessCount,
                    .unserved = day.CustomerModel.TotalReturnCount,
                    .draws = day.RestaurantEngine.DrawCount(),
                    .state = day.RestaurantEngine.State()};
    for (auto& shelf : day.Shelves) outcome.sold.push_back(shelf.SoldCountInSales);
    // The health list bears no ids, so a comparison with a saved outcome depends on this order of
    // the teams.
    for (auto* team : {&day.FloorTeam, &day.KitchenTeam})
        for (auto& staff : team->StaffList) outcome.health.push_back(staff.Health);
    return outcome;
}

} // namespace replay
