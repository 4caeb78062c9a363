#include "support/replay.h"
#include <benchmark/benchmark.h>

// A whole day without a window, its set-up included. An ordinary one may take 2 ms, one with eight staff members,
// forty foods and twenty skills 10 ms.
static void PlayDay(benchmark::State& state, const char* name) {
    const auto replay = replay::read(replay::folder() + name);
    if (!replay) return state.SkipWithError(name);
    const auto master = replay::tables(replay->master);
    const auto input = replay::input(*replay);
    for (auto _ : state) {
        SalesModel day;
        day.Init(input, 6, master);
        day.StartGame();
        while (day.RestaurantState == SalesState::Open) benchmark::DoNotOptimize(day.ProcessGame());
    }
}
BENCHMARK_CAPTURE(PlayDay, ordinary, "ordinary.json")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(PlayDay, busy, "busy.json")->Unit(benchmark::kMillisecond);

// What this machine needs for a million draws, to compare the days with.
static void MillionDraws(benchmark::State& state) {
    DataTableProperty none;
    RestaurantEngine engine;
    engine.Init(1, none);
    for (auto _ : state)
        for (int i = 0; i < 1'000'000; ++i) benchmark::DoNotOptimize(engine.RandomInt(0, 100));
}
BENCHMARK(MillionDraws)->Unit(benchmark::kMillisecond);
