#pragma once
// A player without a window who plays the game's own content for weeks, with the requests of the client, against the
// real server. careful: fits dishes to the day, rests the team, spends sensibly. careless: whatever comes, nobody
// rests. thrifty: careful, but never draws.
#include "api/schema/all.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "day/sales_model.h"
#include "player/data_helper.h"
#include "player/login.h"
#include "player/pantry/store_reproduction.h"
#include "player/restaurant/sales_day.h"
#include "player/send.h"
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
    LongPlay(Server& server, Kind kind, int seed = 1, int daysPerLogin = 6);

    PlayedDay playDay();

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
    void loadHome();
    Response::ExplorationGet explorations;
    bool areaOpen = false, franchiseOpen = false;
    List<int> received;
    std::map<int, StaffShiftType> staffShift;

    // --- What is new ---------------------------------------------------------------------------
    std::set<std::string> known;
    void meet(const std::string& thing, bool silent = false) {
        if (known.insert(thing).second && !silent) news.push_back(thing);
    }
    void refresh(bool silent = false);
    int dishes() const;

    // --- Rewards -------------------------------------------------------------------------------
    void takeRewards();
    std::set<int> challengesDone;
    int roadmap = 0;
    std::string roadmapText;

    // Packages, when pearls have no other use.
    void amuse();

    // --- Staff ---------------------------------------------------------------------------------
    static StaffJobType jobOf(int id) { return StaffJobType(DataManager::GetStaffsMaster(id)->job_type); }
    static int strength(const StaffData& staff);
    bool onTheWay(int id) const;
    void growStaff();
    void tuneGear(); // with what lies about
    int promotions = 0, draws = 0, tuned = 0;
    void draw();

    // The strongest who are fit enough work; who is tired goes to bed, the most tired first.
    void setTeams();
    int workers = 0, tiredWithoutBed = 0;
    int resting = 0;
    List<int> openAreas;

    void explore();
    void staffBranches(); // whoever is free helps out there
    void travel();        // a new country before the woods that are known

    // The farthest first, but what was never seen before all others.
    std::vector<const ExplorablePointsMaster*> points();

    // --- Money ---------------------------------------------------------------------------------
    int coins() const { return user().Currency.Coin(); }
    // Cheapest first, as long as the next restocking is paid for.
    void spend(int reserve);
    void decorate(); // the dearest of each kind
    std::map<std::string, int> spent;
    bool soldOut = false;

    // --- Dishes --------------------------------------------------------------------------------
    struct Choice {
        FoodCellData food;
        double worth;
    };
    bool leadsTo(int item, int wanted) const;
    bool isGoal(int item) const; // of the road: the player sees it at home
    double demand(const FoodCellData& food) const;
    // Dishes that are still to be sold so that a recipe is found.
    std::map<int, int> wantedForRecipes() const;
    void fillShelves();
    int restockCost = 0;

    void compost(); // what nobody wants becomes soil
    void market();

    // --- The day -------------------------------------------------------------------------------
    void sell(PlayedDay& played);
    static bool lunches(const SalesModel& sales); // when most of the team has stopped

private:
    Server& _server;
    Kind _kind;
    std::mt19937 _random;
    int _turn = 0, _day = 0, _login = 0, _daysPerLogin;
};
