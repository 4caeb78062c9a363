/*
 * Holds the guided first three days as data: for each day its starting state and a list of steps.
 * Small builders make the steps, and open() nests the steps of a screen inside the step that opens
 * it. Phases() builds the table once, and GetDay() finds a day by a checkpoint among its steps. A
 * day's starting state is not computed from the day before, so purse, shelves and damage are kept
 * in line by hand with the steps here, the sales orders and the evening results.
 */
#include "script.h"
#include "data/data_manager.h"
#include "data/tables/decorations.h"
#include "data/tables/restaurant.h"
#include <algorithm>

using enum TutorialUIGuideType;
using Change = TutorialDataOperationType;
using Point = TutorialCheckPoint;
using View = TutorialViewType;
using Master = TutorialMasterData;

// Designated initialisers must follow the member order of TutorialData; members left out keep
// their defaults.
static TutorialData story(int scene) {
    return {.TutorialType = TutorialType::Scenario, .Asset = "tutorial_scene" + std::to_string(scene)};
}
// index is a row or a place, but for FoodDetailSlider it is the count to reach.
static TutorialData guide(TutorialUIGuideType at, int index = 0, std::string asset = {}) {
    return {.TutorialType = TutorialType::UIGuide, .UiGuideType = at, .Asset = std::move(asset), .Index = index};
}
// id tells the opened screen what it is about: the food for FoodDetail, the job for StaffSelect.
static TutorialData open(View view, TutorialSteps steps, int id = 0) {
    return {.TutorialType = TutorialType::NewView, .ViewType = view, .Id = id, .DataList = std::move(steps)};
}
static TutorialData wait(int milliseconds) { return {.TutorialType = TutorialType::Delay, .Value = milliseconds}; }
static TutorialData reached(TutorialCheckPoint point) {
    return {.TutorialType = TutorialType::CheckPoint, .CheckPoint = point};
}
// For SetShelf, id is the food, value the count and index the shelf.
static TutorialData change(TutorialDataOperationType what, int id, int value = 0, int index = 0) {
    return {.TutorialType = TutorialType::DataOperation,
            .DataOperationType = what,
            .Index = index,
            .Id = id,
            .Value = value};
}
static TutorialData coins(int count) { return change(Change::AddCoin, 0, count); }
static TutorialData voice(const std::string& staff) {
    return {.TutorialType = TutorialType::DataOperation, .DataOperationType = Change::PlayDeckVoice, .Asset = staff};
}
// Names the stock row that the store shows as chosen; it moves no food.
static TutorialData select(int index) { return {.TutorialType = TutorialType::StoreSelectInventory, .Index = index}; }
// The tap goes to the first cell, as no index is given. Who takes the place is named by the Set
// step that follows in the list.
static TutorialData pick(StaffJobType job) { return open(View::StaffSelect, {guide(StaffSelectCellTap)}, int(job)); }
// The taps alone buy nothing; stock and coins change through the two steps after them. cost is the
// total, not the price of one: buy(FoodRice, 10, 50) adds 10 and takes 50.
static TutorialData buy(int food, int count, int cost, bool first = false) {
    TutorialSteps steps{guide(FoodDetailSlider, count), guide(FoodDetailSliderAction),
                        change(Change::AddStockCount, food, count), coins(-cost), guide(Close)};
    // Goes in front, so the story comes before the player is led to the digits.
    if (first) steps.insert(steps.begin(), story(4));
    return open(View::FoodDetail, std::move(steps), food);
}

// The purse starts at 115 and pays 50 and 40, which leaves 25; the evening's 40 make the 65 that
// day 2 starts with. Two shelves get 10 each, and the orders take four rice and two seaweed, hence
// 6 and 8 on day 2's shelves.
static TutorialSteps day1() {
    return {reached(Point::Day1),
            wait(500),
            story(1),
            guide(HomeStore),
            open(View::Store, {story(2),
                               guide(StoreInventoryCellPurchaseMark, 0),
                               story(3),
                               guide(StoreInventoryCellPurchaseTap, 0),
                               buy(Master::FoodRice, 10, 50, true),
                               story(5),
                               guide(StoreInventoryCellPurchaseTap, 1),
                               buy(Master::FoodSeaweed, 10, 40),
                               story(6),
                               guide(StoreInventoryCellTap, 0),
                               select(0),
                               wait(1000),
                               guide(StoreToShelf10),
                               change(Change::SetShelf, Master::FoodRice, 10, 0),
                               story(7),
                               guide(StoreInventoryCellTap, 1),
                               select(1),
                               wait(1000),
                               guide(StoreToShelf10),
                               change(Change::SetShelf, Master::FoodSeaweed, 10, 1),
                               story(8),
                               guide(Back)}),
            reached(Point::Day1Staff),
            story(9),
            guide(HomeStaff),
            guide(HomeStaffDeck),
            open(View::StaffDeck,
                 {story(10), guide(StaffDeckTab), story(11), guide(StaffDeckSlot), pick(StaffJobType::Cook),
                  change(Change::SetCook, Master::StaffCook), voice(Master::StaffCookAsset), story(12),
                  guide(StaffDeckSellerTab), guide(StaffDeckSlot), pick(StaffJobType::Seller),
                  change(Change::SetSeller, Master::StaffSeller), voice(Master::StaffSellerAsset), story(13),
                  guide(Back)}),
            reached(Point::Day1Restaurant),
            story(14),
            guide(HomeStartRestaurant)};
}

// 65 less 50 and 10 leaves 5, and the evening's 42 make the 47 of day 3. The first shelf has 6
// rice and gets 5 more; one is ordered, so day 3 starts with 10. In the same way seaweed goes from
// 8 to 7, rice cake from 10 to 8 and cheese from 5 to 3.
static TutorialSteps day2() {
    return {
        reached(Point::Day2),
        story(19),
        guide(HomeExplore),
        open(View::Explore, {story(20), guide(ExploreCellTap),
                             open(View::ExploreDeck,
                                  {story(21), guide(ExploreDeckSlot), pick(StaffJobType::Explorer),
                                   change(Change::SetExplore, Master::StaffExplore), voice(Master::StaffExploreAsset),
                                   story(22), guide(ExploreDeckTotalStatus), story(23), guide(ExploreDeckStatus),
                                   story(24), guide(ExploreDeckBuild), change(Change::ExploreBuild, 0), story(25),
                                   guide(ExploreDeckHp, 0, "tutorial_scene26"), guide(Back)})}),
        reached(Point::Day2Store),
        story(27),
        guide(HomeStore),
        open(View::Store, {story(28),
                           guide(StoreInventoryCellPurchaseTap, 2),
                           buy(Master::FoodRiceCake, 10, 50),
                           guide(StoreInventoryCellPurchaseTap, 3),
                           buy(Master::FoodCheese, 5, 10),
                           story(29),
                           guide(StoreInventoryCellTap, 2),
                           select(2),
                           guide(StoreToShelf10),
                           change(Change::SetShelf, Master::FoodRiceCake, 10, 2),
                           guide(StoreInventoryCellTap, 3),
                           select(3),
                           guide(StoreToShelf10),
                           change(Change::SetShelf, Master::FoodCheese, 5, 3),
                           wait(1000),
                           story(30),
                           guide(StoreInventoryCellTap, 0),
                           select(0),
                           guide(StoreToShelf10),
                           change(Change::AddShelfCount, Master::FoodRice, 5),
                           guide(Back)}),
        reached(Point::Day2Restaurant),
        story(31),
        guide(HomeStartRestaurant)};
}

static TutorialSteps day3() {
    const TutorialData report{.TutorialType = TutorialType::ExploreReport,
                              .Foods = {{Master::FoodItemCombu, 10}, {Master::FoodItemClams, 10}}};
    const TutorialData joins{.TutorialType = TutorialType::GachaResult, .Id = Master::StaffJoinByGacha};
    // A copy of joins that carries joins again in its DataList, so one result step is nested in
    // another with the same Id.
    TutorialData draw = joins;
    draw.DataList = {joins};
    return {reached(Point::Day3),
            story(33),
            report,
            reached(Point::Day3BreakRoom),
            story(34),
            guide(HomeStaff),
            guide(HomeBreakRoom),
            open(View::BreakRoom, {guide(BreakRoomSlot), pick(StaffJobType::Explorer),
                                   change(Change::SetBreakRoom, Master::StaffExplore), story(35), guide(Back)}),
            reached(Point::Day3Gacha),
            story(36),
            guide(HomeGacha),
            change(Change::AddStaff, Master::StaffJoinByGacha),
            open(View::Gacha, {wait(10), story(37), guide(GachaDraw), draw, story(38), guide(Back)}),
            story(39),
            guide(HomeStory),
            story(40),
            guide(HomeRoadmap),
            guide(HomeChallenge),
            story(41)};
}

// The table lives until the program ends, so references to its days and steps stay valid. As local
// statics, the lists are built on the first call and not again.
const std::vector<TutorialDay>& TutorialMasterData::Phases() {
    // Four places, each 0. An empty place is written the same way in {StaffCook, 0, 0, 0}.
    static const std::vector<int> nobody(4);
    // Each starting state continues the day before. ReputationRate is 6 / 20 = 0.3 after one
    // evening and 12 / 20 = 0.6 after two. RestaurantDamage is 12, as many as the tiring events of
    // the first sales day. The last numbers in day 2's Foods, 4 and 2, match the rice and seaweed
    // ordered on day 1.
    static const std::vector<TutorialDay> days{
        {.DayId = 1,
         .IsLastDay = false,
         .TutorialRestaurantId = 1,
         .Coin = 115,
         .Stamina = 5,
         .CalendarId = 111,
         .ReputationRate = 0,
         .Foods = {{FoodRice, 0}, {FoodSeaweed, 0}},
         .Shelves = {{}, {}, {}, {}},
         .Staffs = {{StaffCook, 0}, {StaffSeller, 0}},
         .CookStaffs = nobody,
         .SellerStaffs = nobody,
         .Explorers = {},
         .DataList = day1()},
        {.DayId = 2,
         .IsLastDay = false,
         .TutorialRestaurantId = 2,
         .Coin = 65,
         .Stamina = 4,
         .CalendarId = 112,
         .ReputationRate = 0.3f,
         .Foods = {{FoodRice, 5, 4}, {FoodSeaweed, 0, 2}, {FoodRiceCake, 0}, {FoodCheese, 0}},
         .Shelves = {{FoodRice, 6}, {FoodSeaweed, 8}, {}, {}},
         .Staffs = {{StaffCook, RestaurantDamage}, {StaffSeller, RestaurantDamage}, {StaffExplore, 0}},
         .CookStaffs = {StaffCook, 0, 0, 0},
         .SellerStaffs = {StaffSeller, 0, 0, 0},
         .Explorers = {0, 0},
         .DataList = day2()},
        {.DayId = 3,
         .IsLastDay = true,
         .TutorialRestaurantId = 0,
         .Coin = 47,
         .Stamina = 3,
         .CalendarId = 1,
         .ReputationRate = 0.6f,
         .Foods = {{FoodRice, 0}, {FoodSeaweed, 0}, {FoodRiceCake, 0}, {FoodCheese, 0}},
         .Shelves = {{FoodRice, 10}, {FoodSeaweed, 7}, {FoodRiceCake, 8}, {FoodCheese, 3}},
         .Staffs = {{StaffCook, 0}, {StaffSeller, 0}, {StaffExplore, ExploreDamage}},
         .CookStaffs = {StaffCook, 0, 0, 0},
         .SellerStaffs = {StaffSeller, 0, 0, 0},
         .Explorers = {StaffExplore, 0},
         .DataList = day3()}};
    return days;
}

// Looks only at a day's outermost steps, so a checkpoint inside a nested screen would not be
// found. None gives the first day, since its ordinary steps carry that value.
const TutorialDay& TutorialMasterData::GetDay(TutorialCheckPoint checkPoint) {
    for (auto& day : Phases())
        if (std::ranges::any_of(day.DataList, [=](auto& step) { return step.CheckPoint == checkPoint; })) return day;
    return Phases().front();
}

std::vector<DecorationObjectData> TutorialMasterData::Decorations() {
    std::vector<DecorationObjectData> pieces;
    // Keeps the rows with is_default above 0, in the order of the table.
    for (auto& row : DataManager::Master.Decorations)
        if (row.is_default > 0) pieces.push_back({row.id, row.decoration_type, row.asset_id});
    return pieces;
}

// The result carries the id of the row that was found, so after the fallback CalenderId is 1 and
// not the number asked for. If there is no first row either, a default GameDay comes back.
GameDay TutorialMasterData::CreateGameDay(int calendarId) {
    const auto* row = DataManager::GetCalendarsMaster(calendarId);
    if (!row) row = DataManager::GetCalendarsMaster(1);
    if (!row) return {};
    // The weekday runs from 1 to 7 for days counted from 1: day 7 gives 6 % 7 + 1 = 7, day 8 gives
    // 1 and day 10 gives 3.
    return {.CalenderId = row->id,
            .SeasonType = SeasonType(row->season_id),
            .WeekDayType = WeekDayType((row->day - 1) % 7 + 1),
            .Day = row->day};
}
