/*
 * Sets up a sales day and handles the player's controls. Init copies the input into the model,
 * then builds teams, skills, shelves and customers in that order, since later steps read what
 * earlier ones made. The controls move two states: RestaurantState says whether the day is open,
 * GameState whether and how fast it runs. They act between ticks, so health changes are noted in a
 * list that the next tick turns into display flags.
 */
#include "sales_model.h"
#include "base/find.h"
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "player/user_manager.h"
#include <random>

void SalesModel::Init(const TransitionSales& input, int customerQueueSize, const DataTableProperty& master) {
    RestaurantToken = input.RestaurantToken;
    GameSpeed = std::max(1, input.GameSpeed);
    ElapsedTick = input.StartTicks;
    SalesEndTick = input.CloseTicks;
    LastOrderTick = input.LastOrderTicks;
    SpeedMode = input.GameSpeedMode;
    BoosterRecovery.Owned = input.BoosterRecoveryCount;
    BoosterSpeed.Owned = input.BoosterSpeedCount;
    _snackRequiredCatering = input.SnackRequiredCatering;
    _drinkRequiredCatering = input.DrinkRequiredCatering;
    _foodCapacity = input.RestaurantFoodCapacity;
    _salesCash = SalesCash(input.RestaurantCash);
    // Comes before the teams, skills and shelves, which look up their rows through
    // RestaurantEngine.Master.
    RestaurantEngine.Init(input.StateSeed, master);
    _salesStaffHealthModel.emplace(RestaurantEngine, GameTick::MinuteToTick(30, GameSpeed),
                                   std::vector<LootBox::Data>{{1, 60}, {2, 40}});
    _salesBoostModel.emplace(GameSpeed, 12, 17, 2, 1);
    Property = {.WeatherType = input.WeatherType,
                .Trend = input.Trend,
                .CustomerPoolId = input.CustomerPoolId,
                .Today = input.GameDay,
                .RestaurantLevel = input.RestaurantLevel,
                .DecorationObjectDataList = input.DecorationDataList};
    updateClock();

    const auto work = [&](int speed) {
        return TeamStaff::Work{input.CookInterval, speed, input.MultipleOrderBonusRate};
    };
    addTeam(FloorTeam, input.SellerStaffList, input.SellerEquipmentList, work(input.BaseCookSpeedFoSeller));
    addTeam(KitchenTeam, input.CookStaffList, input.CookEquipmentList, work(input.BaseCookSpeed));
    // Pointers to the members are kept from here on, so both teams must be complete first.
    for (auto* team : {&FloorTeam, &KitchenTeam}) {
        UpdateProperty.AddStaffTeam(*team);
        for (auto& staff : team->StaffList) _allStaffList.push_back(&staff);
    }

    addSkills(input);
    addShelves(input);
    CustomerModel.Init(input, FloorTeam.MemberCount(), customerQueueSize);
    // The first pool; updateSkills makes a later one only when the state of a skill has changed.
    CustomerModel.UpdateCustomerPool(GetAvailableSkillListForAll());
    // Set aside once, for MostFoods orders per seller, because assignOrders fills the list anew in
    // tick after tick.
    _openOrders.reserve(OrderModel::MostFoods * FloorTeam.StaffList.size());
    for (int id : input.ScenarioIds)
        if (auto* row = master.Scenarios.ByID(id)) BeforeScenarios.push_back(row->asset_id);
}

void SalesModel::addTeam(Team& team, const std::vector<StaffData>& staff,
                         const std::vector<EquipmentCellData>& equipment, TeamStaff::Work work) {
    for (auto& member : staff) {
        auto* row = RestaurantEngine.Master->Staffs.ByID(member.StaffId);
        if (!row) {
            logWarning("no staff member ", member.StaffId);
            continue;
        }
        auto* worn = findBy(equipment, &EquipmentCellData::StaffId, member.StaffId);
        // The member count is passed before the newcomer is added, so a skipped id leaves no gap:
        // with 5, an unknown id and 7, the two members get 0 and 1.
        team.StaffList.emplace_back(*row, team.MemberCount(), member, worn ? *worn : EquipmentCellData{}, work);
    }
}

void SalesModel::addSkills(const TransitionSales& input) {
    // Skills are asked in the order in which they come here.
    _skillPool = SkillPool(GameSpeed);
    // Cooks come before sellers here, the reverse of _allStaffList, and a member's own skill
    // before that of the equipment.
    for (auto* team : {&KitchenTeam, &FloorTeam})
        for (auto& staff : team->StaffList) {
            addSkill(staff.StaffsMaster->skill_id, staff.StaffId());
            addSkill(staff.EquipmentCellData.SkillId, staff.StaffId());
        }
    DecorationBonusIds = input.DecorationBonusIds;
    for (int id : DecorationBonusIds)
        if (auto* bonus = RestaurantEngine.Master->DecorationBonuses.ByID(id)) addSkill(bonus->skill_id, 0);
    _skillPool.InitConditions(input.WeatherType, input.GameDay.WeekDayType);
}

void SalesModel::addSkill(int skillId, int staffId) {
    auto skill = SkillHelper::MakeSkillUnit(*RestaurantEngine.Master, skillId, staffId);
    if (!skill) return;
    if (staffId == 0 && skill->SkillRange == SkillRangeType::Self) return; // the room has no self
    _skillPool.AddSkill(std::move(*skill));
}

void SalesModel::addShelves(const TransitionSales& input) {
    auto& master = *RestaurantEngine.Master;
    const auto today = [&](int attributeId) { // what an attribute of a food does today: type and value
        auto* row = master.FoodAttributes.ByID(attributeId);
        const bool counts = row && IsAttributeConditionPassed(*row, input.WeatherType, input.GameDay.SeasonType,
                                                              input.GameDay.WeekDayType);
        // An attribute that is unknown or does not count today becomes type 0 with value 0, so
        // SetFoodAttribute gets two pairs in either case.
        return counts ? std::pair(row->type, row->attribute_value) : std::pair(0, 0);
    };
    // Works on a copy, so the input stays as it was, and a shelf without a known food never
    // reaches Shelves.
    for (SalesShelf shelf : input.FoodShelves) {
        auto* food = master.Foods.ByID(shelf.FoodId);
        if (!food) {
            logWarning("no food ", shelf.FoodId);
            continue;
        }
        shelf.SetData(FoodCategory(food->category), FoodType(food->type), food->time, food->popularity, food->price,
                      food->cost);
        const auto [type1, value1] = today(food->first_attribute);
        const auto [type2, value2] = today(food->second_attribute);
        shelf.SetFoodAttribute(type1, value1, type2, value2);
        shelf.SetTrend(input.Trend);
        Shelves.push_back(shelf);
    }
}

// Points into Shelves, or is null when no shelf has this food.
SalesShelf* SalesModel::GetShelf(int foodId) { return findBy(Shelves, &SalesShelf::FoodId, foodId); }

FoodCellData SalesModel::GetFoodCellData(const SalesShelf& shelf) const {
    auto food = UserManager::Instance().FoodInventory.CreateFoodCellData(shelf.FoodId);
    food.SoldCount = shelf.SoldCount + shelf.SoldCountInSales; // the menu board counts along, too
    return food;
}

TeamStaff* SalesModel::GetStaff(const SalesStaffStatus& status) {
    return (status.JobType == StaffJobType::Cook ? KitchenTeam : FloorTeam).GetStaff(status.StaffId);
}

// The kitchen is asked first, so an id found in both teams yields the cook.
TeamStaff* SalesModel::GetStaff(int staffId) {
    auto* cook = KitchenTeam.GetStaff(staffId);
    return cook ? cook : FloorTeam.GetStaff(staffId);
}

const AvailableSkillList& SalesModel::GetStaffAvailableSkillList(int staffId, FoodCategory category, FoodType type) {
    _skillPool.GetAvailableSkillList(staffId, category, type, _tempSkillList);
    return _tempSkillList;
}

std::string SalesModel::RandomGetStaffAsset() const {
    // Has to leave first: the remainder below would divide by zero.
    if (_allStaffList.empty()) return {};
    return _allStaffList[std::random_device{}() % _allStaffList.size()]->StaffAsset();
}

// Closed is final. Open must be set before Resume, which does nothing in any other state.
void SalesModel::StartGame() {
    if (RestaurantState == SalesState::Closed) return;
    RestaurantState = SalesState::Open;
    Resume();
}

void SalesModel::Pause() {
    if (RestaurantState == SalesState::Open) GameState = SalesGameState::Pause;
}

void SalesModel::Resume() {
    if (RestaurantState != SalesState::Open) return;
    GameState = SpeedMode == SalesSpeedMode::DoubleSpeed ? SalesGameState::DoubleSpeed : SalesGameState::Normal;
}

// Ends a pause as well, because the choice takes effect through Resume.
void SalesModel::PlaySpeedNormal() {
    if (RestaurantState != SalesState::Open) return;
    SpeedMode = SalesSpeedMode::Default;
    Resume();
}

void SalesModel::PlaySpeedUp() {
    if (RestaurantState != SalesState::Open) return;
    SpeedMode = SalesSpeedMode::DoubleSpeed;
    Resume();
}

// Recovery needs only a booster left. Speed also needs the flag that updateBooster renews while no
// boost runs, and works once a day, since only Init takes IsSpeedBoosterUsed back.
bool SalesModel::canUseBooster(ItemType type) const {
    if (RestaurantState != SalesState::Open) return false;
    if (type == ItemType::StaffRecovery) return BoosterRecovery.Count() > 0;
    return type == ItemType::CookingSpeedBooster && BoosterSpeed.Count() > 0 && Property.IsSpeedBoosterAvailable &&
           !Property.IsSpeedBoosterUsed;
}

// Pauses before waiting for the answer, as ProcessGame does nothing during a pause. A refusal
// resumes too, even when the day already stood paused before the question.
Task<> SalesModel::UseBooster(ItemType type, std::function<Task<bool>()> confirm) {
    if (!canUseBooster(type)) co_return;
    Pause();
    if (co_await confirm()) {
        if (type == ItemType::StaffRecovery) UseBoosterRecover();
        else UseBoosterSpeed();
    }
    Resume();
}

void SalesModel::UseBoosterRecover() {
    for (auto* team : {&KitchenTeam, &FloorTeam})
        for (auto& staff : team->StaffList) {
            staff.RecoveryHealth();
            // Not flagged in UpdateProperty directly: startTick clears that first, so the change
            // would be lost. The list carries it over.
            _healthChangedStaffIdList.push_back(staff.StaffId());
        }
    ++BoosterRecovery.UsedCount;
    _onUseBooster.push(ItemType::StaffRecovery);
}

void SalesModel::UseBoosterSpeed() {
    _salesBoostModel->StartBoost(ElapsedTick);
    // updateBooster leaves this flag alone while the boost runs; afterwards IsSpeedBoosterUsed
    // still keeps a second one from starting.
    Property.IsSpeedBoosterAvailable = false;
    Property.IsSpeedBoosterUsed = true;
    ++BoosterSpeed.UsedCount;
    _onUpdateCookingBoost.push(true);
    _onUseBooster.push(ItemType::CookingSpeedBooster);
}

// Covers only the day's own course: fireEvents asks for neither flag, so scripted customers and
// damage still come.
void SalesModel::SetBlockSettings(bool blockDamage, bool blockNewCustomer) {
    BlockDamage = blockDamage;
    BlockNewCustomer = blockNewCustomer;
}

void SalesModel::ReduceStaffHealthDebug(int damage) {
    for (auto* staff : _allStaffList) {
        staff->AddDamage(damage);
        _healthChangedStaffIdList.push_back(staff->StaffId());
    }
}
