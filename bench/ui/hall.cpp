/*
 * Opens the sales hall on a replay of a busy day and measures the time until it is loaded, the
 * work of a frame with twenty extra guests, and the memory that thirty more evenings need. busyDay
 * prepares the replay once with looks from the downloaded content; open puts it into the master
 * tables and TransitionParameter and then opens the scene. The benchmarks step frames until
 * IsSceneLoading or the model's RestaurantState tells them that the hall is ready or closed.
 */
#include "data/data_manager.h"
#include "debug/widget_page.h"
#include "engine/templates.h"
#include "screens/sales/sales.h"
#include "stage.h"
#include "support/replay.h"
#include <fstream>

// The hall of the sales day with eight at work, and everybody who may come as a guest.

static std::vector<std::string> skins(const char* prefix) { // those that the content has
    auto names = download(prefix);
    // Drops the leading "sd_": "sd_guest" becomes "guest".
    for (auto& name : names) name.erase(0, 3);
    return names;
}

static const replay::Replay& busyDay() {
    // Built at the first call and shared by the later ones, so the content is fetched and the
    // replay read once.
    static const auto day = [] {
        auto day = *replay::read(replay::folder() + "busy.json");
        const auto staff = skins("sd_0"), guests = skins("sd_guest");
        // With more staff than looks, the looks begin again from the first.
        for (size_t i = 0; i < day.master.staffs.size(); i++) day.master.staffs[i].asset_id = staff[i % staff.size()];
        auto kind = day.master.customer_pools.front();
        // Takes the looks in pairs; with an odd number the last is left out. Each pair gets a copy
        // of the first pool under a new id.
        for (size_t i = 0; i + 1 < guests.size(); i += 2) { // the more looks, the more has to be loaded
            kind.id++;
            kind.sd_pattern_1 = guests[i], kind.sd_pattern_2 = guests[i + 1];
            day.master.customer_pools.push_back(kind);
        }
        day.input.shelves.resize(8);
        return day;
    }();
    return day;
}

static SalesView* open(int hour = 9) {
    DataManager::Master = replay::tables(busyDay().master);
    // Answers each request at once with an empty answer, so no server is needed.
    outside.http = [](HttpRequest) -> Task<HttpAnswer> { co_return {}; };
    auto& day = TransitionParameter::Instance().Sales = replay::input(busyDay());
    // Set before the scene opens, because the day starts from these values. The tick for an hour
    // depends on the speed of the game.
    day.StartTicks = GameTick::HourToTick(hour, day.GameSpeed);
    SceneTransitionManager::Instance().Open(Prefab::Sales);
    return static_cast<SalesView*>(SceneTransitionManager::Instance().Scene());
}
static SalesModel& dayOf(SalesView* hall) { return *hall->_gameController->Model; }

// From the tap until the cover may go: a second at most.
static void OpenTheHall(benchmark::State& state) {
    // Prepares the replay before the clock starts, since open would otherwise do so within the
    // first round.
    busyDay();
    for (auto _ : state) {
        const auto begun = std::chrono::steady_clock::now();
        open();
        while (TransitionParameter::Instance().IsSceneLoading) shown->test(1);
        const std::chrono::duration<double> spent = std::chrono::steady_clock::now() - begun;
        if (spent.count() > 1) state.SkipWithError("the hall shows later than a second after the tap");
    }
}
BENCHMARK(OpenTheHall)->Iterations(3)->Unit(benchmark::kMillisecond);

static void FrameOfACrowdedHall(benchmark::State& state) {
    // The model may not be there yet, so it is checked before dayOf dereferences it.
    auto* hall = open();
    while (!hall->_gameController->Model || dayOf(hall).RestaurantState != SalesState::Open) shown->test(6);
    auto* guide = hall->_gameController->_naviController;
    std::vector<NaviCustomer*> crowd;
    const auto looks = hall->_gameController->GuestFigures();
    // Scatters the guests without chance, so that runs stay alike: x lies between 100 and 1819, y
    // between 862 and 951. Number 3 stands at 111, 865.
    const auto place = [](size_t i) { return QPointF(100 + double(i * 577 % 1720), 862 + double(i * 31 % 90)); };
    for (size_t i = 0; i < 20; i++) { // besides those who come by themselves
        crowd.push_back(Templates::make<NaviCustomer>(guide->_customer, guide->_world));
        crowd[i]->SetCustomer(looks[i % looks.size()], place(i));
    }
    size_t frame = 0;
    const auto walk = [&] {
        frame++;
        for (size_t i = 0; i < crowd.size(); i++) {
            // Each guest gets a new goal once in 60 frames, three frames after the one before;
            // with twenty guests the last turn is 57, still below 60.
            if (frame % 60 == 3 * i) crowd[i]->SetDestination(place(i + frame), int(frame), false, false);
            crowd[i]->SetImpatience(double(frame % 200) / 200);
            crowd[i]->Walk(1 / 60.);
        }
    };
    // Lets the crowd get moving before anything is measured.
    for (int i = 0; i < 400; i++) walk(), shown->step();
    OwnWork work;
    for (auto _ : state) {
        walk();
        work.step(state);
    }
    work.check(state);
    SceneTransitionManager::Instance().Open(Prefab::WidgetPage);
}
BENCHMARK(FrameOfACrowdedHall)->UseManualTime()->Iterations(600)->Unit(benchmark::kMillisecond);

static double megabytes() {
    // The second number in statm is the resident memory in pages, here taken as 4096 bytes each:
    // 50,000 pages are 204.8 MB. The first is read to get past it.
    double all = 0, resident = 0;
    std::ifstream("/proc/self/statm") >> all >> resident;
    return resident * 4096 / 1e6;
}

// Forty evenings in a row, each in a hall of its own.
static void FortyEvenings(benchmark::State& state) {
    for (auto _ : state) {
        double before = 0;
        // Shared by all halls, hence set back to 1 after the last evening.
        SalesSceneController::Haste = 100;
        for (int day = 0; day < 40; day++) {
            // Starting at 20 leaves just the end of the day to play.
            auto* hall = open(20);
            while (!hall->_gameController->Model || dayOf(hall).RestaurantState != SalesState::Closed) shown->test(1);
            SceneTransitionManager::Instance().Open(Prefab::WidgetPage);
            GlobalCanvas::SystemStack()->Clear(); // nobody took the result
            shown->test(2);
            // Taken after the tenth evening, so that what the first ones load and keep does not
            // count as growth.
            if (day == 9) before = megabytes();
        }
        SalesSceneController::Haste = 1;
        state.counters["grown_MB"] = megabytes() - before;
        if (const double grown = megabytes() - before; grown > 20)
            state.SkipWithError(("thirty more evenings need " + std::to_string(grown) + " MB more").c_str());
    }
}
BENCHMARK(FortyEvenings)->Iterations(1)->Unit(benchmark::kSecond);
