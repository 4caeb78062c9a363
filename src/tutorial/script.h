#pragma once
#include "data/enums.h"
#include "day/sales_special_event.h"
#include "player/holdings/decoration_object_data.h"
#include "player/restaurant/game_day.h"
#include <string>
#include <vector>

// The first three days, step by step. All is written here: nothing of it comes from the server.

enum class TutorialType {
    Scenario = 1,
    UIGuide,
    NewView,
    Delay,
    CheckPoint,
    DataOperation = 10,
    StoreSelectInventory = 100,
    ExploreReport,
    GachaEffect,
    GachaResult
}; // from 100 on a screen's own
enum class TutorialViewType {
    None,
    Store,
    StaffDeck,
    StaffSelect,
    FoodDetail,
    Explore,
    ExploreDeck,
    BreakRoom,
    Gacha
};
enum class TutorialDataOperationType {
    None,
    AddCoin,
    AddPearl,
    AddStamina,
    AddStockCount,
    AddShelfCount,
    AddStaff,
    SetShelf = 101,
    SetCook,
    SetSeller,
    SetExplore,
    SetBreakRoom,
    ExploreBuild = 201,
    PlayDeckVoice = 301
};
enum class TutorialCheckPoint {
    None,
    Day1 = 100,
    Day1Staff = 110,
    Day1Restaurant = 120,
    Day2 = 200,
    Day2Store = 210,
    Day2Restaurant = 220,
    Day3 = 300,
    Day3BreakRoom = 310,
    Day3Gacha = 320
};
enum class TutorialUIGuideType {
    None,
    Back,
    Close,
    HomeStore = 10,
    HomeStaff,
    HomeStaffDeck,
    HomeStartRestaurant,
    HomeExplore,
    HomeBreakRoom,
    HomeGacha,
    HomeStory,
    HomeRoadmap,
    HomeChallenge,
    StoreInventoryCellLongTouch = 100,
    StoreInventoryCellTap,
    StoreInventoryCellPurchaseMark,
    StoreToShelf10,
    StoreInventoryCellPurchaseTap,
    FoodDetailSlider = 201,
    FoodDetailSliderAction,
    StaffDeckTab = 301,
    StaffDeckSellerTab,
    StaffDeckSlot,
    StaffSelectCellTap = 401,
    ExploreCellTap = 501,
    ExploreDeckSlot = 601,
    ExploreDeckStatus,
    ExploreDeckBuild,
    ExploreDeckHp,
    ExploreDeckTotalStatus,
    BreakRoomSlot = 701,
    GachaDraw = 801,
    RestaurantIncense = 1002
};

struct TutorialStaff {
    int StaffId = 0, Damage = 0; // health they have lost
};

struct TutorialData { // one step
    ::TutorialType TutorialType = ::TutorialType::Scenario;
    TutorialUIGuideType UiGuideType{};
    TutorialViewType ViewType{};
    TutorialDataOperationType DataOperationType{};
    TutorialCheckPoint CheckPoint{};
    std::string Asset;
    int Index = 0; // of a cell, a place or a shelf; of a purchase: how many
    int Id = 0, Value = 0;
    std::vector<TutorialFood> Foods;
    std::vector<TutorialData> DataList; // what happens in the screen that it opens
};
using TutorialSteps = std::vector<TutorialData>;

struct TutorialDay {
    int DayId;
    bool IsLastDay;
    int TutorialRestaurantId; // its sales day; 0: none
    int Coin, Stamina;
    int CalendarId;
    float ReputationRate; // the evenings bring 6 each, and the second level wants 20
    std::vector<TutorialFood> Foods, Shelves;
    std::vector<TutorialStaff> Staffs;
    std::vector<int> CookStaffs, SellerStaffs, Explorers;
    TutorialSteps DataList;
    static constexpr FoodCategory Trend = FoodCategory::Western;
    static constexpr WeatherType Weather = WeatherType::Sunny;
};

struct TutorialMasterData {
    static constexpr int StaffCook = 3, StaffSeller = 11, StaffExplore = 22, StaffJoinByGacha = 1, FoodRiceCake = 1,
                         FoodCheese = 4, FoodRice = 6, FoodSeaweed = 2, FoodItemClams = 30034, FoodItemCombu = 30069,
                         ExploreDamage = 20, RestaurantDamage = 12;
    static inline const std::string StaffCookAsset = "0404001", StaffSellerAsset = "0104001",
                                    StaffExploreAsset = "0304001";

    static const std::vector<TutorialDay>& Phases();
    static const TutorialDay& GetDay(TutorialCheckPoint checkPoint); // the first day for one that nobody knows
    // The evenings tell of 40 and of 42 coins, and the purse holds them in the morning: these prices bring them in.
    static constexpr int PriceOf(int foodId) { return foodId == FoodRice ? 6 : foodId == FoodCheese ? 6 : 8; }
    static std::vector<DecorationObjectData> Decorations(); // what stands there from the start
    static GameDay CreateGameDay(int calendarId);           // the first one of the calendar, if it has no such day
};
