/*
 * Times the area screen on made-up tables of six areas with five branches each. open fills the
 * tables on its first call, pushes the screen, picks the country or town and plays frames until
 * the canvas stops blocking. The turning benchmarks do the last part again after each OpenNext, so
 * an iteration may take several frames.
 */
#include "api/schema/exploration.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "player/user_manager.h"
#include "screens/world/area.h"
#include "stage.h"
#include <benchmark/benchmark.h>

// The world map with every country found and every branch open: from the tap until it is drawn, and from one map to
// the next. The yardstick is a frame in which it only stands there.

static void fillOnce() {
    static bool filled = false;
    // The first call gets false back and leaves true behind, so later calls return here.
    if (std::exchange(filled, true)) return;
    std::vector<AreasMaster> areas;
    std::vector<FranchisesMaster> branches;
    auto& world = UserManager::Instance().LargeArea;
    for (int i = 1; i <= 6; i++) {
        // The whole division puts areas 1 to 3 into large area 1 and areas 4 to 6 into large area
        // 2.
        areas.push_back({.id = i, .position_x = 15 * i, .position_y = 10 * i, .large_area_id = 1 + i / 4});
        for (int n = 1; n <= 5; n++) {
            // Ids run from 11 to 65 and stay distinct because n is below 10. The user's franchise
            // data gets the same ids.
            branches.push_back(
                {.id = 10 * i + n, .area_id = i, .required_coin = 900, .position_x = 15 * n, .position_y = 15 * n});
            world.UpdateFranchiseData({.id = 10 * i + n});
        }
    }
    DataManager::Master.Areas = Datatable<AreasMaster>(areas);
    DataManager::Master.Franchises = Datatable<FranchisesMaster>(branches);
    world.SetUnlockedAreaIds({1, 2, 3, 4, 5, 6});
    UserManager::Instance().Restaurant.SetFinishedTutorialIds(List<int>{1, 2, 3}); // no story on the way
}

static void untilDrawn() {
    // At least one frame is played, even when nothing blocks.
    do shown->step();
    while (GlobalCanvas::IsBlocking());
}

static AreaViewController* open(int country, int town) {
    fillOnce();
    auto* map = GlobalCanvas::MainStack()->Push<AreaViewController>(Prefab::AreaViewController, {.fullScreen = true});
    map->SetArea(country, town);
    untilDrawn();
    return map;
}

static void OpenWorldMap(benchmark::State& state) {
    measureOpening(state, [] { open(1, 0); });
}
BENCHMARK(OpenWorldMap)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void turn(benchmark::State& state, int country, int town) {
    auto* map = open(country, town);
    for (auto _ : state) {
        map->Model->OpenNext();
        untilDrawn();
    }
    leaveScreen();
}
static void NextIsland(benchmark::State& state) { turn(state, 1, 0); }
static void NextTown(benchmark::State& state) { turn(state, 0, 1); }
BENCHMARK(NextIsland)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
BENCHMARK(NextTown)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void FrameOfWorldMap(benchmark::State& state) {
    open(1, 0);
    for (auto _ : state) shown->step();
    leaveScreen();
}
BENCHMARK(FrameOfWorldMap)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
