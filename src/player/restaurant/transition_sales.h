#pragma once
#include "data/saves.h"
#include "data/tables.h"
#include "game_day.h"
#include "player/holdings/decoration_object_data.h"
#include "player/pantry/sales_shelf.h"
#include "player/staff/staff_room.h"

// All that a sales day is made from: with the same block, master rows and actions of the player it takes the same
// course everywhere.
struct TransitionSales {
    std::string RestaurantToken; // goes back to the server when the day is finished
    uint32_t StateSeed = 0x5C32E071;
    int GameSpeed = 1; // game seconds for each tick
    int StartTicks = 0, CloseTicks = 0, LastOrderTicks = 0;
    int VisitIntervalMinute = 0;                          // between two tests whether somebody comes
    int SellerAttractionRate = 0, FoodAttractionRate = 0; // basis points
    int SnackRequiredCatering = 0, DrinkRequiredCatering = 0;
    int CounterMoveTick = 0; // the way from the queue to a counter
    ::WeatherType WeatherType{};
    FoodCategory Trend = FoodCategory::None;
    std::vector<StaffData> CookStaffList;             // in the order of the deck, without its empty places
    std::vector<EquipmentCellData> CookEquipmentList; // what they wear, if anything
    std::vector<StaffData> SellerStaffList;
    std::vector<EquipmentCellData> SellerEquipmentList;
    std::vector<SalesShelf> FoodShelves; // without the empty ones
    int CustomerTimeLimit = 0, CustomerWaitSpeed = 0;
    int CookInterval = 0, BaseCookSpeed = 0, BaseCookSpeedFoSeller = 0;
    int MultipleOrderBonusRate = 0; // basis points
    ::GameDay GameDay{.CalenderId = 0, .Day = 1};
    int BoosterRecoveryCount = 0, BoosterSpeedCount = 0;
    int CustomerPoolId = 1, OrderParameterId = 1;
    float RestaurantPopularity = 0;
    int RestaurantLevel = 1;
    int RestaurantCash = 0, RestaurantFoodCapacity = 0; // for restocking
    std::vector<int> ScenarioIds;                       // stories before the restaurant opens
    int TutorialRestaurantId = 0;
    SalesSpeedMode GameSpeedMode = SalesSpeedMode::Default;
    std::vector<DecorationObjectData> DecorationDataList;
    std::vector<int> DecorationBonusIds;

    // Speed, hours, customers, staff work: all that every day has in common, but not the bonus for multiple orders.
    void SetTuning(const GeneralClientMaster& tuning);
    void SetLevel(const ShopLevelsMaster& level);
};
