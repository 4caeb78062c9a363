#include "screens/recruit/gacha_controller.h"
#include "stage.h"
#include <benchmark/benchmark.h>

// The draw screen with five events.

static GachaViewController* open() {
    std::vector<GachaEventData> events;
    for (int i = 1; i <= 5; i++) events.push_back({.EventId = i, .SingleCost = 30, .ConsecutiveCost = 300});
    auto* screen =
        GlobalCanvas::MainStack()->Push<GachaViewController>(Prefab::GachaViewController, {.fullScreen = true});
    screen->SetGachaEvents(std::move(events), 0, AssetBundleLoader<Sprite>());
    return screen;
}

static void OpenDraws(benchmark::State& state) { measureOpening(state, open); }
BENCHMARK(OpenDraws)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
