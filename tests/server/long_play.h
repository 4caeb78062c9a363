#pragma once
// A player without a window who plays the game's own content for weeks, with the requests of the client, against the
// real server. careful: fits dishes to the day, rests the team, spends sensibly. careless: whatever comes, nobody
// rests. thrifty: careful, but never draws.
#include "api/schema/all.h"
#include "api/send.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/text_manager.h"
#include "day/sales_model.h"
#include "player/data_helper.h"
#include "player/login.h"
#include "player/pantry/store_reproduction.h"
#include "player/restaurant/sales_day.h"
#include "player/staff/abilities.h"
#include "player/user_manager.h"
#include "player/views/food_cell_data.h"
#include "player/word.h"
#include "server.h"
#include "support/recorded_outside.h"
#include <map>
#include <random>
#include <regex>
#include <set>

enum class Kind { Careful, Careless, Thrifty };

struct PlayedDay { // as the evening finds it
    int number = 0, login = 0, season = 0, weekday = 0, weather = 0, trend = 0;
    int coins = 0, restocking = 0; // as the restaurant opened
    bool opened = false;
    int revenue = 0, served = 0, lost = 0, sold = 0, left = 0;
    int health = 0; // percent
    int workers = 0, resting = 0, level = 0, dishes = 0, staff = 0, rewards = 0, goal = 0, pearls = 0;
    std::string goalProgress, news;
};

inline UserManager& user() { return UserManager::Instance(); }
template <class T> T finish(Task<T> task) {
    Owner here;
    auto call = on(here, std::move(task));
    while (!call.done()) tasks::frame(1. / 10);
    return call.await_resume();
}
template <class T> Task<T> awaited(Call<T> call) { co_return co_await call; }
template <class T> T finish(Call<T> call) { return finish(awaited(std::move(call))); }
inline Task<> noScreens() { co_return; }

inline std::string nameOf(int item) {
    if (auto* food = DataManager::GetFoodsMasterByItemId(item)) return Word::FoodName(food->id);
    return TextManager::Get("item_name_" + std::to_string(item));
}

class LongPlay {
public:
    LongPlay(Server& server, Kind kind, int seed = 1, int daysPerLogin = 6)
        : _server(server), _kind(kind), _random(uint32_t(seed)), _daysPerLogin(daysPerLogin) {
        outside.now = [this] { return clock; };
        outside.dataFolder = server.folder / "device";
        outside.version = "2.0.0";
        advance(0);
    }

    PlayedDay playDay() {
        PlayedDay day{.number = ++_day};
        if ((_day - 1) % _daysPerLogin == 0) {
            if (_login++) advance(24 * 3600 - _daysPerLogin * 240);
            login();
            if (_login == 1) news.clear(), refresh(true);
        } else {
            advance(240);
            loadHome();
        }
        takeRewards();
        draw();
        growStaff();
        loadHome();
        if (_kind != Kind::Careless) market();
        travel();
        explore();
        setTeams();
        fillShelves();
        spend(restockCost + 300);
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
        day.health = most ? health * 100 / most : 0;
        day.workers = workers, day.resting = resting, day.level = user().Restaurant.RestaurantLevel;
        day.dishes = dishes(), day.rewards = rewards, day.pearls = user().Currency.Diamond();
        day.goal = roadmap == RoadmapStatus::AllReceived ? 0 : roadmap, day.goalProgress = roadmapText;
        for (auto& one : std::exchange(news, {})) day.news += (day.news.empty() ? "" : ", ") + one;
        return day;
    }

    std::map<std::string, int> refused; // request and code
    std::vector<std::string> news;      // of this day
    int rewards = 0;                    // of challenges, ever

    // --- Talking to the server -----------------------------------------------------------------
    template <ApiName api> std::optional<ResponseOf<api>> ask(const RequestOf<api>& request = {}) {
        auto answer = finish(send<api>(request, {.PreventErrorDialog = true}));
        if (!answer) {
            ++refused[std::string(apiInfo(api).name) + " " + std::string(errorName(answer.ErrorCode))];
            return {};
        }
        auto& a = answer.response;
        if constexpr (requires { a.items->coin; }) user().UpdateResponseItems(a.items);
        if constexpr (requires { a.staffs; }) user().UpdateResponseStaffs(a.staffs);
        if constexpr (requires { a.staff_statuses; }) user().UpdateResponseStaffs(a.staff_statuses);
        if constexpr (requires { a.equipments; }) user().UpdateEquipmentList(a.equipments);
        if constexpr (requires {
                          a.shelves;
                          a.items;
                      })
            user().FoodInventory.UpdateShelves(a.shelves);
        if constexpr (requires {
                          a.shelves;
                          a.foods;
                          a.foods.size();
                      })
            user().FoodInventory.UpdateStockAndShelves(a.foods, a.shelves, user().FoodInventory.AvailableShelfSlot);
        return std::move(answer.response);
    }
    void advance(int seconds) {
        clock += seconds;
        _server.ask("POST", "/test/clock", "{\"now\":" + std::to_string(clock) + "}");
    }
    int64_t clock = 1'768'294'800; // 2026-01-13, morning

    void login() {
        if (finish(LoginRoutine(noScreens)) != LoginStatus::Success) throw std::runtime_error("no login");
        loadHome();
    }
    void loadHome() {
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
    Response::ExplorationGet explorations;
    bool areaOpen = false, franchiseOpen = false;
    List<int> received;
    std::map<int, StaffShiftType> staffShift;

    // --- What is new ---------------------------------------------------------------------------
    std::set<std::string> known;
    void meet(const std::string& thing, bool silent = false) {
        if (known.insert(thing).second && !silent) news.push_back(thing);
    }
    void refresh(bool silent = false) {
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
    int dishes() const {
        int n = 0;
        for (auto& food : DataManager::Master.Foods) n += user().FoodInventory.IsDiscovered(food.id);
        return n;
    }

    // --- Rewards -------------------------------------------------------------------------------
    void takeRewards() {
        for (int group : {1, 2, 3, 4})
            if (auto got = ask<ApiName::ChallengeReceiveEach>({.challenge_group = group})) {
                std::set<int> ids;
                for (auto& reward : got->received_rewards) {
                    ids.insert(reward.challenge_id);
                    if (reward.reward_type >= 11 && reward.reward_type < 20) {
                        static const std::map<int, const char*> what{{11, "story"},       {12, "woods open"},
                                                                     {13, "second team"}, {14, "market goods"},
                                                                     {15, "world map"},   {16, "branches"}};
                        news.push_back(what.at(reward.reward_type));
                        if (reward.reward_type == 11) ask<ApiName::ScenarioRead>({reward.item_id.value_or(0)});
                    }
                }
                rewards += int(ids.size());
                for (int id : ids)
                    if (auto* row = DataManager::GetChallengesMaster(id); row->challenge_group > 2)
                        challengesDone.insert(id);
            }
        for (;;) {
            auto roads = ask<ApiName::RoadmapGet>();
            if (!roads) break;
            const int present = RoadmapStatus::PresentMilestone(roads->received_roadmap_ids);
            roadmap = present;
            auto* goal = findBy(roads->roadmap_progresses, &Definition::RoadmapProgress::id, present);
            roadmapText.clear();
            if (goal)
                for (auto& p : goal->progresses) roadmapText += "/" + std::to_string(p.progress);
            if (!goal || !goal->achieved || !ask<ApiName::RoadmapReceive>({present})) break;
            news.push_back("goal " + std::to_string(present) + " reached");
        }
        if (auto tray = ask<ApiName::TrayGet>(); tray && !tray->gifts.empty()) ask<ApiName::TrayReceiveEach>();
    }
    std::set<int> challengesDone;
    int roadmap = 0;
    std::string roadmapText;

    // --- Staff ---------------------------------------------------------------------------------
    static StaffJobType jobOf(int id) { return StaffJobType(DataManager::GetStaffsMaster(id)->job_type); }
    static int strength(const StaffData& staff) {
        int sum = 0;
        for (int i = 1; i <= 9; ++i) sum += staff.Abilities[AbilityType(i)];
        return sum;
    }
    bool onTheWay(int id) const {
        auto at = staffShift.find(id);
        return at != staffShift.end() &&
               (at->second == StaffShiftType::Explorer || at->second == StaffShiftType::AreaExplore);
    }
    void growStaff() {
        for (auto staff : std::vector(user().StaffRoom.StaffList())) {
            auto* row = DataManager::GetStaffsMaster(staff.StaffId);
            if (!staff.IsJoined()) {
                if (staff.Spirit >= DataManager::GetRaritiesMaster(row->initial_rarity)->required_joined_spirit)
                    ask<ApiName::StaffJoin>({staff.StaffId});
            } else if (auto* next = DataManager::GetRaritiesMaster(staff.Rarity + 1);
                       next && staff.Spirit >= next->required_promoted_spirit)
                if (ask<ApiName::StaffPromote>({staff.StaffId}))
                    news.push_back("promoted " + Word::StaffName(staff.StaffId)), ++promotions;
        }
        // Gifts for the host.
        for (auto& gift : user().ItemInventory.GetLikeabilityItems())
            if (gift.ItemCount > 0)
                ask<ApiName::StaffIncreaseLikeability>(
                    {.staff_id = 1, .likeability_items = {{.item_id = gift.ItemMasterId, .count = gift.ItemCount}}});
        // Equipment for whoever has none.
        for (auto& piece : user().EquipmentInventory.GetCanEquipList()) {
            const int place = int(piece->EnhanceType) / 10;
            if (piece->StaffId > 0) continue;
            for (auto& staff : user().StaffRoom.StaffList())
                if (staff.IsJoined() && !staff.IsEquipped() && int(jobOf(staff.StaffId)) == place) {
                    ask<ApiName::EquipmentEquip>({piece->EquipmentId, staff.StaffId});
                    break;
                }
        }
    }
    int promotions = 0, draws = 0;
    void draw() {
        if (_kind == Kind::Thrifty) return;
        while (user().Currency.Diamond() >= 300) {
            auto drawn = ask<ApiName::GachaDraw>({draws % 2 ? 3 : 2, int(GachaDrawType::Consecutive)});
            if (!drawn) return;
            ++draws;
            news.push_back("ten draws");
        }
    }

    // The strongest who are fit enough work; who is tired goes to bed, the most tired first.
    void setTeams() {
        auto& slots = user().UnlockedSlot;
        const auto places = [](auto slots) { return int(std::ranges::count_if(slots, &DataSlot::IsAvailable)); };
        List<std::optional<int>> cooks{std::vector<std::optional<int>>(4)},
            sellers{std::vector<std::optional<int>>(4)};
        std::vector<StaffData> all;
        for (auto& staff : user().StaffRoom.StaffList())
            if (staff.IsJoined() && !onTheWay(staff.StaffId)) all.push_back(staff);
        const bool careless = _kind == Kind::Careless;
        std::vector<int> inBed;
        tiredWithoutBed = 0;
        if (!careless) { // the most tired rest, as long as somebody is left to cook and to sell
            auto tired = all;
            std::erase_if(tired, [](auto& staff) { return staff.Health >= 45; });
            std::ranges::sort(tired, {}, &StaffData::HealthRate);
            for (auto& staff : tired) {
                const int others = int(std::ranges::count_if(all, [&](auto& other) {
                    return jobOf(other.StaffId) == jobOf(staff.StaffId) && !contains(inBed, other.StaffId);
                }));
                if (others < 2 && jobOf(staff.StaffId) != StaffJobType::Explorer) continue;
                if (int(inBed.size()) < user().BreakRoom.Capacity) inBed.push_back(staff.StaffId);
                else ++tiredWithoutBed;
            }
            std::erase_if(all, [&](auto& staff) { return contains(inBed, staff.StaffId); });
        }
        workers = 0;
        for (auto [job, side, capacity] : {std::tuple(StaffJobType::Cook, &cooks, places(slots.CookDeckSlot())),
                                           {StaffJobType::Seller, &sellers, places(slots.SellerDeckSlot())}}) {
            std::vector<StaffData> team;
            for (auto& staff : all)
                if (jobOf(staff.StaffId) == job) team.push_back(staff);
            std::ranges::sort(team, std::ranges::greater{}, [&](auto& staff) {
                return (careless || staff.Health >= 20 ? 1000 : staff.Health) + strength(staff);
            });
            for (int i = 0; i < std::min(int(team.size()), capacity); ++i) {
                if (i > 0 && !careless && team[size_t(i)].Health < 15) break;
                (*side)[size_t(i)] = team[size_t(i)].StaffId;
                ++workers;
            }
        }
        ask<ApiName::DeckBuild>({user().StaffRoom.GetDeck().Id, "", cooks, sellers});
        user().StaffRoom.GetDeck().UpdateDeck(1, "", cooks, sellers);
        if (careless) return;
        // An empty bed is for whoever has nothing to do.
        for (auto& staff : all)
            if (int(inBed.size()) < user().BreakRoom.Capacity && staff.HealthRate() < 0.95f &&
                !contains(cooks, std::optional(staff.StaffId)) && !contains(sellers, std::optional(staff.StaffId)))
                inBed.push_back(staff.StaffId);
        List<std::optional<int>> beds{std::vector<std::optional<int>>(size_t(user().BreakRoom.Capacity))};
        for (size_t i = 0; i < inBed.size(); ++i) beds[i] = inBed[i];
        if (!inBed.empty()) ask<ApiName::BreakroomBulkEnter>({beds});
        resting = int(inBed.size());
    }
    int workers = 0, tiredWithoutBed = 0;
    int resting = 0;
    List<int> openAreas;

    void explore() {
        resting = 0;
        int teams = explorations.current_explorable_point_count;
        for (auto* point : points()) {
            if (teams >= explorations.max_explorable_point_count) break;
            auto* status = findBy(explorations.statuses, &Definition::ExplorationStatus::id, point->id);
            if (!status || !status->explorers.empty()) continue;
            std::vector<StaffData> fit;
            for (auto& staff : user().StaffRoom.StaffList())
                if (staff.IsJoined() && jobOf(staff.StaffId) == StaffJobType::Explorer && !onTheWay(staff.StaffId) &&
                    staff.Health >= point->required_hp)
                    fit.push_back(staff);
            std::ranges::sort(fit, std::ranges::greater{}, strength);
            if (int(fit.size()) > explorations.current_capacity) fit.resize(size_t(explorations.current_capacity));
            int sums[3] = {}, needs[3] = {point->required_mind, point->required_technique, point->required_power};
            for (auto& staff : fit)
                sums[0] += staff.Abilities.Mind, sums[1] += staff.Abilities.Technique,
                    sums[2] += staff.Abilities.Power;
            const bool able = sums[0] >= needs[0] && sums[1] >= needs[1] && sums[2] >= needs[2];
            if (fit.empty() || (!able && point->id != 1)) continue;
            List<std::optional<int>> team{std::vector<std::optional<int>>(size_t(explorations.current_capacity))};
            for (size_t i = 0; i < fit.size(); ++i) team[i] = fit[i].StaffId;
            if (ask<ApiName::ExplorationBuild>({point->id, false, team})) {
                ++teams;
                for (auto& staff : fit) staffShift[staff.StaffId] = StaffShiftType::Explorer;
                meet("first trip to " + TextManager::Get("explorable_title_" + std::to_string(point->id)));
            }
        }
    }
    void travel() { // a new country before the woods that are known
        if (!areaOpen) return;
        auto areas = ask<ApiName::AreaGet>();
        if (!areas) return;
        openAreas = areas->unlocked_area_ids;
        std::map<int, int> booked;
        for (auto& status : areas->statuses)
            if (status.explorer)
                booked[DataManager::GetAreasMaster(status.id)->unlocked_item_id] +=
                    DataManager::GetAreasMaster(status.id)->unlocked_item_count;
        for (auto& status : areas->statuses) {
            auto* area = DataManager::GetAreasMaster(status.id);
            if (status.explorer || user().ItemInventory.GetPassengerTicketCount(area->unlocked_item_id) -
                                           booked[area->unlocked_item_id] <
                                       area->unlocked_item_count)
                continue;
            for (auto& staff : user().StaffRoom.StaffList()) {
                if (!staff.IsJoined() || jobOf(staff.StaffId) != StaffJobType::Explorer || onTheWay(staff.StaffId))
                    continue;
                const int most = std::max({area->required_mind, area->required_technique, area->required_power});
                const auto wants = area->required_mind == most        ? AbilityType::Mind
                                   : area->required_technique == most ? AbilityType::Technique
                                                                      : AbilityType::Power;
                const auto& worn = user().EquipmentInventory.GetStaffEquipmentCellData(staff.StaffId);
                const int has =
                    staff.Abilities[wants] +
                    (staff.IsEquipped() && worn.EnhanceType == enhancing(wants) ? worn.EquipmentEnhancedValue() : 0);
                if (has < most) continue;
                if (ask<ApiName::AreaBuild>({area->id, staff.StaffId})) {
                    staffShift[staff.StaffId] = StaffShiftType::AreaExplore;
                    booked[area->unlocked_item_id] += area->unlocked_item_count;
                    break;
                }
            }
        }
    }

    // The farthest first, but what was never seen before all others.
    std::vector<const ExplorablePointsMaster*> points() {
        std::vector<const ExplorablePointsMaster*> all;
        for (auto& point : DataManager::Master.ExplorablePoints) all.push_back(&point);
        ++_turn;
        std::ranges::sort(all, {}, [&](auto* point) { return (point->id + _turn) % int(all.size()); });
        return all;
    }

    // --- Money ---------------------------------------------------------------------------------
    int coins() const { return user().Currency.Coin(); }
    // Cheapest first, as long as the next restocking is paid for.
    void spend(int reserve) {
        struct Wish {
            int price;
            std::string name;
            std::function<bool()> buy;
        };
        for (;;) {
            std::vector<Wish> wishes;
            auto& slots = user().UnlockedSlot;
            const auto slot = [&](auto list, const char* name, auto buy) {
                for (auto& place : list)
                    if (place.CanUnlock && !place.IsAvailable) {
                        wishes.push_back(
                            {place.RequiredItem.ItemCount, name, [=] { return buy(place.ConditionsId); }});
                        break;
                    }
            };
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
            if (auto* next = DataManager::GetShelfLevelsMaster(user().FoodInventory.ShelfLevel + 1); next && soldOut)
                wishes.push_back(
                    {next->required_coin, "shelf room " + std::to_string(next->max_capacity), [this, next] {
                         auto a = ask<ApiName::ShelfExpand>({next->id});
                         if (a) user().FoodInventory.UpdateShelfCapacity(a->current_level);
                         return bool(a);
                     }});
            for (auto& row : DataManager::Master.Decorations) {
                if (row.is_default || user().DecorationInventory.IsUnlockedDecoration(row.item_id)) continue;
                const auto enough = [&](int item, int count) {
                    return item <= 0 || user().ItemInventory.GetDecorationMaterialCount(item) >= count;
                };
                if (enough(row.material_id1, row.required_material_count1) &&
                    enough(row.material_id2, row.required_material_count2) &&
                    enough(row.material_id3, row.required_material_count3))
                    wishes.push_back({row.required_coin,
                                      "made " + TextManager::Get("decoration_name_" + std::to_string(row.id)),
                                      [this, id = row.id] { return bool(ask<ApiName::DecorationCraft>({id})); }});
            }
            if (franchiseOpen)
                if (auto all = ask<ApiName::FranchiseGet>())
                    for (auto& row : DataManager::Master.Franchises)
                        if (contains(openAreas, row.area_id) &&
                            !findBy(all->statuses, &Definition::FranchiseStatus::id, row.id))
                            wishes.push_back(
                                {row.required_coin,
                                 "branch " + TextManager::Get("franchise_" + std::to_string(row.id)),
                                 [this, id = row.id] { return bool(ask<ApiName::FranchiseUnlock>({id})); }});
            std::erase_if(wishes, [&](auto& wish) { return wish.price + reserve > coins(); });
            if (wishes.empty()) return;
            auto best = std::ranges::min_element(wishes, {}, &Wish::price);
            if (!best->buy()) return;
            news.push_back(best->name);
            spent[best->name] += best->price;
        }
    }
    std::map<std::string, int> spent;
    bool soldOut = false;

    // --- Dishes --------------------------------------------------------------------------------
    struct Choice {
        FoodCellData food;
        double worth;
    };
    bool isGoal(int item) const { // of the road: the player sees it at home
        auto* goal = DataManager::GetRoadmapsMaster(roadmap);
        if (!goal || RoadmapType(goal->roadmap_type) != RoadmapType::FoodSellCount) return false;
        for (size_t i = 0; i < goal->roadmap_targets.size(); ++i) {
            const int wanted = goal->roadmap_targets[i];
            if (user().FoodInventory.GetFoodSoldCount(wanted) >= goal->roadmap_values[i]) continue;
            if (wanted == item) return true;
            for (auto& recipe :
                 DataManager::Master.FoodRecipes) // a dish that is not known yet: what might it be made of?
                if (recipe.produced_item_id == wanted &&
                    !contains(user().FoodInventory.UnlockedFoodRecipes, recipe.id))
                    for (auto [part, count] : {std::pair(recipe.item_id1, recipe.item_value1),
                                               {recipe.item_id2, recipe.item_value2},
                                               {recipe.item_id3, recipe.item_value3}})
                        if (part == item && user().FoodInventory.GetFoodSoldCount(part) < count) return true;
        }
        return false;
    }
    double demand(const FoodCellData& food) const {
        double popularity = food.ModifiedPopularity();
        if (food.Category == user().Restaurant.Trend && food.Category != FoodCategory::None) popularity *= 1.4;
        return std::min(popularity, 200.);
    }
    // Dishes that are still to be sold so that a recipe is found.
    std::map<int, int> wantedForRecipes() const {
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
                if (missing > 0 && !user().FoodInventory.IsFoodPurchaseUnlocked(food, count - missing) &&
                    user().FoodInventory.GetTotalFoodCount(food) == 0)
                    possible = false;
            }
            if (possible)
                for (auto [food, missing] : left) wanted[food] = std::max(wanted[food], missing);
        }
        return wanted;
    }
    void fillShelves() {
        auto& inventory = user().FoodInventory;
        std::vector<Choice> choices;
        const auto wanted = wantedForRecipes();
        for (auto& row : DataManager::Master.Foods) {
            const auto food = inventory.CreateFoodCellData(row.id);
            const bool buys = inventory.IsFoodPurchaseUnlocked(row.id, food.SoldCount);
            const int held = inventory.GetTotalFoodCount(row.id);
            if (!buys && held < (wanted.contains(row.id) ? 1 : 5)) continue;
            double worth =
                _kind == Kind::Careless ? double(_random() % 1000) : (food.Price - food.Cost) * demand(food) / 100;
            if (_kind != Kind::Careless && isGoal(row.item_id)) worth += 1000; // the road is shown at home
            if (_kind != Kind::Careless && !buys)
                worth += held >= 20 ? 30 : 0; // found dishes: sell them, to be able to buy them
            choices.push_back({food, worth});
        }
        std::ranges::sort(choices, std::ranges::greater{}, &Choice::worth);
        const int slots = inventory.AvailableShelfSlot, capacity = inventory.ShelfCapacity;
        if (_kind !=
            Kind::Careless) { // a third of the shelves is for what leads to a recipe: such dishes bear a mark
            int curious = std::max(1, slots / 3);
            std::vector<std::pair<int, int>> nearest;
            for (auto& choice : choices)
                if (auto at = wanted.find(choice.food.FoodId); at != wanted.end())
                    nearest.emplace_back(at->second, choice.food.FoodId);
            std::ranges::sort(nearest);
            for (auto& [missing, id] : nearest)
                if (curious-- > 0) findBy(choices, [](auto& c) { return c.food.FoodId; }, id)->worth += 500;
            std::ranges::sort(choices, std::ranges::greater{}, &Choice::worth);
        }
        if (int(choices.size()) > slots) choices.resize(size_t(slots));
        double sum = 0;
        for (auto& choice : choices) sum += demand(choice.food);
        std::vector<Shelf> plan;
        for (auto& choice : choices) {
            int count = int(capacity * demand(choice.food) / sum);
            if (!inventory.IsFoodPurchaseUnlocked(choice.food.FoodId, choice.food.SoldCount))
                count = std::min(count, inventory.GetTotalFoodCount(choice.food.FoodId));
            plan.push_back({choice.food.ItemId, choice.food.FoodId, count});
        }
        // All goes back to stock, the game's planner says what comes from there and what is bought.
        List<Definition::ShelfFood> back{};
        for (auto& shelf : inventory.Shelves())
            if (!shelf.IsEmpty()) back.push_back({.item_id = shelf.ItemId, .diff = -shelf.Count});
        if (!back.empty()) ask<ApiName::ShelfUpdate>({back});
        std::vector<int> purchasable;
        for (auto& row : DataManager::Master.Foods)
            if (inventory.IsFoodPurchaseUnlocked(row.id, inventory.GetFoodSoldCount(row.item_id)))
                purchasable.push_back(row.id);
        const auto restock = CalculateReproduction(plan, inventory.Stocks(), purchasable, coins());
        List<Definition::ShelfFood> out{};
        restockCost = restock.RequiredCoin;
        for (auto& food : restock.Foods)
            if (food.FromStockCount > 0)
                out.push_back(
                    {.item_id = DataManager::GetFoodsMaster(food.FoodId)->item_id, .diff = food.FromStockCount});
        if (!out.empty()) ask<ApiName::ShelfUpdate>({out});
        for (auto& food : restock.Foods)
            if (food.FromBuyCount > 0)
                ask<ApiName::FoodBuy>({DataManager::GetFoodsMaster(food.FoodId)->item_id, food.FromBuyCount, true});
    }
    int restockCost = 0;

    void compost() { // what nobody wants becomes soil
        auto& inventory = user().FoodInventory;
        List<Definition::Item> items{};
        for (auto& stock : inventory.Stocks())
            if (inventory.GetFoodSoldCount(stock.ItemId) >= DataManager::General().required_sold_count_for_compost &&
                stock.Count > 150)
                items.push_back({.item_id = stock.ItemId, .count = stock.Count - 150});
        // The farm is a goal of the road: some cheap dishes are bought for it.
        int cheapest = 0;
        if (user().Restaurant.FarmLevel < 6 && coins() > 4000)
            for (auto& row : DataManager::Master.Foods)
                if (inventory.GetFoodSoldCount(row.item_id) >=
                        DataManager::General().required_sold_count_for_compost &&
                    inventory.IsFoodPurchaseUnlocked(row.id, 0) &&
                    (!cheapest || row.cost < DataManager::GetFoodsMasterByItemId(cheapest)->cost))
                    cheapest = row.item_id;
        if (cheapest && ask<ApiName::FoodBuy>({cheapest, 20, false})) {
            if (auto* item = findBy(items, &Definition::Item::item_id, cheapest)) item->count += 20;
            else items.push_back({.item_id = cheapest, .count = 20});
        }
        if (!items.empty()) ask<ApiName::FarmCompost>({items});
    }
    void market() {
        auto markets = ask<ApiName::BazaarGet>();
        const auto bazaar = user().Calendar.GetBazaarData(user().Restaurant.PlayDays);
        if (!markets || !bazaar.IsAvailable()) return;
        meet("market " + std::to_string(bazaar.CalendarEventId));
        for (auto& goods : DataManager::Master.CalendarEventPools) {
            if (goods.calendar_event_id != bazaar.CalendarEventId ||
                (goods.unlocked_challenge_id > 0 &&
                 !contains(markets->unlocked_challenge_ids, goods.unlocked_challenge_id)))
                continue;
            auto* food = DataManager::GetFoodsMasterByItemId(goods.item_id);
            if (user().FoodInventory.IsFoodPurchaseUnlocked(food->id,
                                                            user().FoodInventory.GetFoodSoldCount(goods.item_id)) ||
                coins() < 1500 + food->cost * goods.stock_count)
                continue;
            ask<ApiName::BazaarBuy>({goods.calendar_event_id, goods.item_id, goods.stock_count});
        }
    }

    // --- The day -------------------------------------------------------------------------------
    void sell(PlayedDay& played) {
        auto started = ask<ApiName::RestaurantStart>({1});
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
            if (_kind != Kind::Careless && sales.BoosterRecovery.Count() > 0 && lunches(sales))
                sales.UseBoosterRecover();
            sales.ProcessGame();
        }
        finish(sales.RequestFinishGame());
        auto& end = *sales.RestaurantFinishResult;
        played.revenue = end.revenue, played.sold = end.sold_food_count;
        played.served = end.sold_customer_count, played.lost = end.unsold_customer_count;
        for (auto& shelf : sales.Shelves) played.left += shelf.StockCount;
        soldOut = played.left < 40;
        for (int id : end.unlocked_food_recipes)
            news.push_back("RECIPE " + nameOf(DataManager::GetFoodRecipesMaster(id)->produced_item_id));
        for (int id : end.unlocked_areas)
            news.push_back("AREA " + TextManager::Get("small_area_" + std::to_string(id)));
        if (!end.treasure_tokens.empty()) {
            news.push_back("treasure");
            ask<ApiName::ExplorationReceiveTreasure>({end.treasure_tokens});
        }
    }
    static bool lunches(const SalesModel& sales) { // when most of the team has stopped
        int resting = 0, all = 0;
        for (auto* team : {&sales.KitchenTeam, &sales.FloorTeam})
            for (auto& staff : team->StaffList) ++all, resting += staff.IsResting();
        return all > 0 && resting * 2 >= all && sales.CurrentSec() < 15 * 3600;
    }

private:
    Server& _server;
    Kind _kind;
    std::mt19937 _random;
    int _turn = 0, _day = 0, _login = 0, _daysPerLogin;
};
