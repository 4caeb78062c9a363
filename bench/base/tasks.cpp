/*
 * Measures one frame of the task scheduler while 10,000 coroutines wait for it, and beside it
 * 10,000 calls through std::function; both raise a counter that DoNotOptimize keeps the compiler
 * from dropping.
 */
#include "base/task.h"
#include <benchmark/benchmark.h>

static Task<> forever(long& steps) {
    for (;; ++steps) co_await nextFrame();
}

// A frame with 10,000 waiting tasks, beside as many plain calls through a pointer.
static void TenThousandTasks(benchmark::State& state) {
    Owner owner;
    long steps = 0;
    for (int i = 0; i < 10000; i++) owner.start(forever(steps));
    for (auto _ : state) tasks::frame(1 / 60.);
    benchmark::DoNotOptimize(steps);
}
BENCHMARK(TenThousandTasks);

static void TenThousandCalls(benchmark::State& state) {
    long steps = 0;
    std::vector<std::function<void()>> calls(10000, [&] { ++steps; });
    for (auto _ : state)
        for (auto& call : calls) call();
    benchmark::DoNotOptimize(steps);
}
BENCHMARK(TenThousandCalls);
