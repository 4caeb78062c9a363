/*
 * Holds the tutorial's holdings and turns them into the data the ordinary screens expect. Init
 * reads the saved check point, SetDay replaces the holdings with those of the day and then
 * announces it, and ProcessData applies the script's steps one at a time. The Get methods build
 * their answers from the current state, so a screen has to ask again after a step. Coin, Pearl and
 * Stamina are observed instead, and headers follow them by themselves.
 */
#include "home_model.h"
#include "api/schema/account.h"
#include "base/find.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "engine/analytics.h"
#include "player/data_helper.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include <numeric>

void TutorialHomeModel::Init() {
    CheckPoint = TutorialCheckPoint(UserManager::Instance().User.Profile.SavedTutorialCheckPoint);
}

// Order matters: weather and calendar day go in before the foods, since CreateFoodCellData reads
// both, and the push comes last, so that whoever listens finds the whole day in place.
void TutorialHomeModel::SetDay(const TutorialDay& day) {
    _staffs = day.Staffs;
    Cooks = day.CookStaffs, Sellers = day.SellerStaffs, Explorers = day.Explorers;
    // Five places, all of them free.
    BreakRoom.assign(5, 0);
    _homeViewData.RewardedMovieViewData.HideButton = true;
    _homeViewData.RestaurantLevel = 1;
    _homeViewData.ReputationRate = day.ReputationRate;
    _homeViewData.WeatherType = day.Weather;
    _homeViewData.Trend = UserManager::Instance().Restaurant.Trend = day.Trend; // the pantry marks what is in fashion
    _homeViewData.Today = TutorialMasterData::CreateGameDay(day.CalendarId);
    FoodStocks.clear(), Shelves.clear(); // what a dish is worth depends on the day
    for (auto& food : day.Foods) FoodStocks.push_back(CreateFoodCellData(food));
    for (auto& food : day.Shelves) Shelves.push_back(CreateFoodCellData(food));
    Coin = day.Coin;
    Pearl = 0;
    Stamina = {.Current = day.Stamina, .Max = 5};
    WeatherData = {day.Weather, day.Trend, _homeViewData.Today};
    // The first place decides: {12, 0} counts as a team already out, {0, 12} does not.
    const bool isOut = !Explorers.empty() && Explorers[0] > 0;
    ExploringTeam = isOut ? Explorers : std::vector<int>();
    // The pictures for a draw start loading as soon as the day is set, and nothing here waits for
    // them. Within one step only the first GachaResult entry is looked at.
    for (auto& step : day.DataList)
        if (auto* draw = findBy(step.DataList, &TutorialData::TutorialType, TutorialType::GachaResult))
            mine.start(loadDraw(draw->Id));
    _onUpdatePhase.push(&day);
}

Task<> TutorialHomeModel::loadDraw(int staffId) { // long before it is shown
    const auto* staff = DataManager::GetStaffsMaster(staffId);
    // An unknown staff id skips only the character's pictures; the banner and the creative are
    // loaded all the same.
    if (staff) co_await AssetLoader.LoadAllAssetAsync(AssetBundleName::ScenarioCharacter(staff->asset_id));
    co_await AssetLoader.LoadAllAssetAsync(AssetBundleName::GachaBanner);
    co_await AssetLoader.LoadAssetAsync(AssetBundleName::GachaCreativeName("gacha_tutorial"), "gacha_tutorial");
}

// The subscriptions are held by the header's own scope, not by the model's, so several headers can
// follow the same purses and each takes its subscriptions with it.
void TutorialHomeModel::SetupHeader(CurrencyHeader* header) {
    Coin.subscribe(header->mine, [header](int coin) { header->UpdateCoin(coin); });
    Pearl.subscribe(header->mine, [header](int pearl) { header->UpdatePearl(pearl); });
    Stamina.subscribe(header->mine, [header](const ::Stamina& stamina) { header->UpdateStamina(stamina); });
}

void TutorialHomeModel::ProcessData(const TutorialData& step) {
    // The four staff operations differ only in the list they change; Index is the place and Id the
    // staff member.
    const auto select = [&](std::vector<int>& places) { DataHelper::SelectStaff(places, step.Index, step.Id); };
    switch (step.DataOperationType) {
        using enum TutorialDataOperationType;
    case None: break;
    case AddCoin: Coin = Coin + step.Value; break;
    case AddPearl: Pearl = Pearl + step.Value; break;
    case AddStamina: {
        // Changed in a copy and assigned back as a whole, so that the change passes through the
        // observed value. Max sets no limit here: 4 of 5 plus 3 gives 7 of 5.
        auto stamina = Stamina.get();
        stamina.Current += step.Value;
        Stamina = stamina;
        break;
    }
    case AddStockCount: AddFoodCount(step.Id, step.Value); break;
    case AddShelfCount: this->AddShelfCount(step.Id, step.Value); break;
    case AddStaff: _staffs.push_back({.StaffId = step.Id}); break;
    case SetShelf: this->SetShelf(step.Index, step.Id, step.Value); break;
    case SetCook: select(Cooks); break;
    case SetSeller: select(Sellers); break;
    case SetExplore: select(Explorers); break;
    case SetBreakRoom: select(BreakRoom); break;
    // From here on, changes to Explorers leave the team that set off as it was.
    case ExploreBuild: ExploringTeam = Explorers; break;
    case PlayDeckVoice: AudioManager::Instance().PlayDeckVoice(step.Asset); break;
    }
}

void TutorialHomeModel::AddFoodCount(int foodId, int count) {
    // Only a dish already in the list is counted; an unknown one is ignored, not added.
    if (auto* stock = findBy(FoodStocks, &FoodCellData::FoodId, foodId)) stock->Count += count;
}
// Moves portions between stock and shelf, so their sum stays the same for a dish found in both:
// stock 10 and shelf 2 with a count of 3 become 7 and 5. A dish on no shelf leaves the stock alone
// too.
void TutorialHomeModel::AddShelfCount(int foodId, int count) {
    auto* shelf = findBy(Shelves, &FoodCellData::FoodId, foodId);
    if (!shelf) return;
    shelf->Count += count;
    AddFoodCount(foodId, -count);
}
void TutorialHomeModel::SetShelf(int index, int foodId, int count) {
    // The shelf starts at 0 and AddShelfCount fills it; putting the count in here as well would
    // count it twice. An index outside the shelves makes at() throw.
    Shelves.at(size_t(index)) = CreateFoodCellData({foodId, 0});
    AddShelfCount(foodId, count);
}

void TutorialHomeModel::UpdateCheckPoint(TutorialCheckPoint checkPoint) {
    auto& user = UserManager::Instance().User;
    user.UpdateTutorialCheckPoint(int(checkPoint));
    user.Save();
}

static Task<bool> finishTutorial() {
    const bool success = bool(co_await send<ApiName::TutorialComplete>({}, {.Unread = true}));
    // Both flags follow the answer: after a failed request the game still counts as being in the
    // tutorial.
    SceneTransitionManager::Instance().IsTutorial = !success;
    UserManager::Instance().IsTutorialFinished = success;
    AnalyticsManager::AfTutorialFinish();
    co_return success;
}
Call<bool> TutorialHomeModel::RequestTutorialFinish() { return onPlayer(finishTutorial()); }

// ---- what the screens show

FoodCellData TutorialHomeModel::CreateFoodCellData(const TutorialFood& food) const {
    FoodCellData data;
    // Id 0 stands for an empty shelf. It still gets a cell, so the shelves after it keep their
    // index.
    if (food.FoodId == 0) return data;
    FoodInventory::SetFoodCellData(data, food.FoodId);
    data.Count = food.Count;
    data.SoldCount = food.SoldCount;
    data.Price = TutorialMasterData::PriceOf(food.FoodId);
    data.IsPurchaseUnlocked = true;
    // Read from the day's view data, which must therefore be set before any cell is made.
    data.SetAttributes(_homeViewData.WeatherType, _homeViewData.Today.SeasonType, _homeViewData.Today.WeekDayType);
    return data;
}

StaffCellData TutorialHomeModel::GetStaff(int staffId) const {
    const auto* owned = findBy(_staffs, &TutorialStaff::StaffId, staffId);
    // Places use 0 for nobody, so that id gives an empty cell, as does anyone the script has not
    // handed over.
    if (!owned || staffId == 0) return {};
    StaffCellData data = *StaffRoom::CreateDefaultStaffData(staffId);
    const auto* row = DataManager::GetStaffParametersMaster(staffId, data.Rarity);
    if (!row) return {};
    // The script stores damage, not health: with max_hp 120 and a damage of 30, health is 90 and
    // the rate 0.75. The max(1, ...) keeps a row with max_hp 0 from dividing by zero.
    const int health = row->max_hp - owned->Damage;
    data.UpdateData(true, data.Rarity, health, row->max_hp, float(health) / float(std::max(1, row->max_hp)),
                    StaffAbilities::of(*row));
    data.UpdateActiveSkill(_homeViewData.WeatherType, _homeViewData.Today.WeekDayType, 0);
    const auto& bonds = DataManager::Master.Likeabilities;
    // Everyone stands at bond level 1, so the row for level 2 tells what the next level takes;
    // without such a row it is 0.
    const auto next = std::ranges::find_if(
        bonds, [&](auto& bond) { return bond.character_id == data.CharacterId && bond.likeability_level == 2; });
    data.UpdateLikeability(0, 1, next == bonds.end() ? 0 : next->required_value, 0);
    return data;
}
// The result is as long as the input, with empty cells for free places, so an index still means
// the same place.
std::vector<StaffCellData> TutorialHomeModel::GetStaffs(const std::vector<int>& staffIds) const {
    std::vector<StaffCellData> staffs;
    for (int id : staffIds) staffs.push_back(GetStaff(id));
    return staffs;
}
std::vector<StaffCellData> TutorialHomeModel::GetStaffList(StaffJobType jobType) const {
    std::vector<StaffCellData> staffs;
    for (auto& staff : _staffs)
        if (auto data = GetStaff(staff.StaffId); data.StaffJobType == jobType) staffs.push_back(data);
    return staffs;
}
FoodCellData TutorialHomeModel::GetFoodData(int foodId) const {
    const auto* food = findBy(FoodStocks, &FoodCellData::FoodId, foodId);
    return food ? *food : FoodCellData();
}
int TutorialHomeModel::ShelfTotalCount() const {
    return std::accumulate(Shelves.begin(), Shelves.end(), 0, [](int sum, auto& shelf) { return sum + shelf.Count; });
}

// Rebuilds the menu and both teams in the member and returns a reference to it, so an earlier
// result changes with the next call. Empty shelves and free places are left out.
const HomeViewData& TutorialHomeModel::GetTutorialViewData() {
    _homeViewData.MenuList.clear();
    for (auto& shelf : Shelves)
        if (!shelf.IsEmpty())
            _homeViewData.MenuList.push_back(
                {.Asset = std::to_string(shelf.FoodId), .Name = Word::FoodName(shelf.FoodId), .Count = shelf.Count});
    const auto team = [&](const std::vector<int>& places) {
        std::vector<UIViewData> members;
        for (auto& staff : GetStaffs(places))
            if (!staff.IsEmpty())
                members.push_back({.Asset = staff.StaffAsset, .Name = staff.StaffName, .Rate = staff.HealthRate});
        return members;
    };
    _homeViewData.CookStaffList = team(Cooks);
    _homeViewData.SellerStaffList = team(Sellers);
    return _homeViewData;
}

GachaEventData TutorialHomeModel::GetGachaEventData() const {
    return {.EventId = 0,
            .EventName = Word::GachaEvent(0),
            .BannerAsset = AssetBundleName::GachaBannerName("tutorial"),
            .ConsecutiveCost = 600,
            .DisplayedStaffs = {{.DisplayFaceAsset = "gacha_tutorial"}},
            .IsShowInHome = true};
}

// Packs the day for the sales scene. TutorialRestaurantId is not set here; the caller adds it.
TransitionSales TutorialHomeModel::GetSalesParameter() const {
    TransitionSales sales;
    sales.SetTuning(DataManager::GeneralClient());
    sales.WeatherType = _homeViewData.WeatherType;
    sales.Trend = _homeViewData.Trend;
    sales.GameDay = _homeViewData.Today;
    // Free places are dropped, so the lists close up: cooks {5, 0, 7} become two entries if both
    // are owned.
    for (auto [places, list] : {std::pair(&Cooks, &sales.CookStaffList), std::pair(&Sellers, &sales.SellerStaffList)})
        for (auto& staff : GetStaffs(*places)) {
            if (staff.IsEmpty()) continue;
            list->push_back({.StaffId = staff.StaffId,
                             .Rarity = staff.Rarity,
                             .Health = staff.Health,
                             .MaxHealth = staff.HealthMax,
                             .Abilities = staff.Abilities});
        }
    for (auto& shelf : Shelves)
        if (!shelf.IsEmpty()) sales.FoodShelves.emplace_back(shelf.ItemId, shelf.FoodId, shelf.Count, 0);
    sales.BoosterRecoveryCount = 1;
    // Shop and shelves are taken at level 1, the same level SetDay gives the home view. If a row
    // is missing, the values already in sales stay.
    if (const auto* level = DataManager::GetShopLevelsMaster(1)) sales.SetLevel(*level);
    sales.RestaurantCash = Coin;
    if (const auto* level = DataManager::GetShelfLevelsMaster(1)) sales.RestaurantFoodCapacity = level->max_capacity;
    return sales;
}
