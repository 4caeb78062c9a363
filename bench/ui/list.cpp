/*
 * Times the present history dialog with a hundred rows and holds main for the benchmark program.
 * main builds one Game and points shown at its frames before any benchmark runs, and each
 * benchmark then plays those frames by hand. Screens are pushed on the main stack and cleared at
 * the end, with two frames to let them go.
 */
#include "app/game.h"
#include "screens/tray/tray.h"
#include "stage.h"
#include "support/headless.h"
#include "ui/shell/dialogs.h"
#include <QTemporaryDir>
#include <benchmark/benchmark.h>

static std::vector<TrayCellData> presents() {
    std::vector<TrayCellData> rows(100);
    for (int i = 0; i < 100; i++) rows[size_t(i)].Title = "Present " + std::to_string(i + 1);
    return rows;
}

static TrayHistoryDialog* open() {
    auto* screen = GlobalCanvas::MainStack()->Push<TrayHistoryDialog>(Prefab::TrayHistoryDialog);
    screen->SetHistories(presents());
    return screen;
}

Frames* shown;

// From the push to the first frame that shows the screen; its coming and going are not counted.
static void OpenHundredRows(benchmark::State& state) {
    for (auto _ : state) {
        open();
        shown->step();
        state.PauseTiming();
        GlobalCanvas::MainStack()->Clear();
        shown->test(2);
        state.ResumeTiming();
    }
}
BENCHMARK(OpenHundredRows)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void frame(benchmark::State& state, double speed) {
    open();
    shown->test(60);
    auto* list = GlobalCanvas::Instance()->findChild<Scroller*>();
    if (!list) return state.SkipWithError("no list");
    double y = 0;
    // With 40 a step and a scroll size of 100, y goes 40, 80, 120. The 120 only turns the speed
    // round and that frame does not scroll; the next one sets 80.
    for (auto _ : state) {
        y += speed;
        if (y < 0 || y > list->ScrollSize()) speed = -speed;
        else list->SetScrollPosition(y);
        shown->step();
    }
    GlobalCanvas::MainStack()->Clear();
    shown->test(2);
}
static void FrameWhileItScrolls(benchmark::State& state) { frame(state, 40); }
static void FrameAtRest(benchmark::State& state) { frame(state, 0); } // the yardstick
BENCHMARK(FrameWhileItScrolls)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
BENCHMARK(FrameAtRest)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

int main(int argc, char** argv) {
    HeadlessApplication app(argc, argv);
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv)) return 1;
    // Declared before the game, so it is destroyed after it: the folder exists for as long as the
    // game does.
    const QTemporaryDir player;
    Game game({.data = player.path().toStdString(), .window = {1920, 1080}});
    shown = &game.frames;
    shown->test(2);
    benchmark::RunSpecifiedBenchmarks();
}
