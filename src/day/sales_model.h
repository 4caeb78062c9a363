#pragma once
#include "api/schema/restaurant.h"
#include "base/task.h"
#include "boosters.h"
#include "customer_model.h"
#include "player/views/food_cell_data.h"
#include "sales_cash.h"
#include "sales_update_property.h"
#include "staff_health_model.h"

enum class SalesGameState { Pause, Normal, DoubleSpeed };
enum class SalesState { Preparing, Open, Closed };

struct SalesProperty {      // what the display shows of the day as a whole
    std::string TimeString; // "09:30"
    bool IsSpeedBoosterAvailable = false, IsSpeedBoosterUsed = false;
    ::WeatherType WeatherType{};
    FoodCategory Trend{};
    int CustomerPoolId = 0;
    GameDay Today;
    int RestaurantLevel = 0;
    std::vector<DecorationObjectData> DecorationObjectDataList;
};

// One sales day. Init makes it, StartGame opens the restaurant, each ProcessGame is one tick; between two ticks the
// player's controls act. The same input, seed and actions give the same day.
class SalesModel {
public:
    void Init(const TransitionSales& input, int customerQueueSize, const DataTableProperty& master);
    const SalesUpdateProperty& ProcessGame(float frameTime = 0); // what changed, until the next tick

    // Controls. They work while the restaurant is open.
    void StartGame();
    void Pause();
    void Resume(); // at the speed that the player chose
    void PlaySpeedNormal();
    void PlaySpeedUp();
    // Uses a booster when the player confirms it; the day rests meanwhile.
    Task<> UseBooster(ItemType type, std::function<Task<bool>()> confirm);
    void UseBoosterRecover(); // everybody is as good as new
    void UseBoosterSpeed();

    // Scripted days.
    void AddSpecialEvent(SalesSpecialEvent event) { _specialEvents.push_back(std::move(event)); }
    void SetBlockSettings(bool blockDamage, bool blockNewCustomer);
    void ReduceStaffHealthDebug(int damage);

    Request::RestaurantFinish FinishRequest() const; // how the day went
    // Reports the day. Ends with Cancelled when that failed: the player was told and is led back to the title.
    Task<> RequestFinishGame();
    std::optional<Response::RestaurantFinish> RestaurantFinishResult;

    SalesShelf* GetShelf(int foodId);
    FoodCellData GetFoodCellData(const SalesShelf& shelf) const;
    TeamStaff* GetStaff(const SalesStaffStatus& status);
    TeamStaff* GetStaff(int staffId);
    // Valid until the next such question.
    const AvailableSkillList& GetStaffAvailableSkillList(int staffId, FoodCategory category = {}, FoodType type = {});
    const AvailableSkillList& GetAvailableSkillListForAll() const { return _skillPool.GetAvailableSkillListForAll(); }
    const Datatable<ShopLevelsMaster>& ShopLevelsMaster() const { return RestaurantEngine.Master->ShopLevels; }
    std::string RandomGetStaffAsset() const; // for the show; costs the day no draw
    int EarningsCoin() const { return _salesCash.Earnings; }
    int CurrentSec() const { return GameTick::TickToSec(ElapsedTick, GameSpeed); }

    Stream<> OnFinishSale() const { return _onFinishSale; }
    Stream<ItemType> OnUseBooster() const { return _onUseBooster; }
    Stream<bool> OnUpdateCookingBoost() const { return _onUpdateCookingBoost; }

    std::string RestaurantToken;
    int GameSpeed = 1;          // game seconds for each tick
    int ElapsedTick = 0;        // the clock, from midnight
    double ElapsedRealTime = 0; // seconds
    int SalesEndTick = 0, LastOrderTick = 0;
    bool IsLastOrder = false;
    int LastCustomerLeaveTick = 0; // after which the restaurant may close
    bool BlockNewCustomer = false, BlockDamage = false;
    SalesGameState GameState = SalesGameState::Pause;
    SalesState RestaurantState = SalesState::Preparing;
    SalesSpeedMode SpeedMode = SalesSpeedMode::Default; // stays while paused
    SalesProperty Property;
    SalesUpdateProperty UpdateProperty;
    SalesBoosterItem BoosterRecovery{ItemType::StaffRecovery}, BoosterSpeed{ItemType::CookingSpeedBooster};
    std::vector<SalesShelf> Shelves;
    Team FloorTeam{StaffJobType::Seller}, KitchenTeam{StaffJobType::Cook};
    ::RestaurantEngine RestaurantEngine;
    ::CustomerModel CustomerModel{RestaurantEngine};
    std::vector<std::string> BeforeScenarios; // stories before the restaurant opens
    std::vector<int> DecorationBonusIds;

private:
    // Set-up.
    void addTeam(Team& team, const std::vector<StaffData>& staff, const std::vector<EquipmentCellData>& equipment,
                 TeamStaff::Work work);
    void addSkills(const TransitionSales& input);
    void addSkill(int skillId, int staffId);
    void addShelves(const TransitionSales& input);

    // The steps of a tick.
    void startTick(float frameTime);
    void updateClock();
    bool isOver() const;
    void close();
    void updateSkills();
    void startServing();
    void assignOrders();
    void cook();
    void releaseOrders();
    void serveCounters();
    void reStock();
    void updateCustomers();
    void tireStaff();
    void fireEvents();
    void updateBooster();

    bool isSupportable(FoodType type, int catering) const; // by a seller of that ability
    bool canUseBooster(ItemType type) const;
    void damage(TeamStaff& staff, int loss);

    Subject<> _onFinishSale;
    Subject<ItemType> _onUseBooster;
    Subject<bool> _onUpdateCookingBoost;
    SalesCash _salesCash;
    SkillPool _skillPool;
    std::optional<SalesStaffHealthModel> _salesStaffHealthModel;
    std::optional<SalesBoostModel> _salesBoostModel;
    std::vector<TeamStaff*> _allStaffList; // sellers, then cooks
    AvailableSkillList _tempSkillList;
    std::vector<CustomerOrder*> _openOrders;
    std::vector<SalesSpecialEvent> _specialEvents;
    std::vector<int> _healthChangedStaffIdList; // between two ticks
    int _snackRequiredCatering = 0, _drinkRequiredCatering = 0;
    int _foodCapacity = 0;
};
