/*
 * Times the widget page, its scrolling list and the dialogs. The two benchmarks with manual time
 * report only what OwnWork measures of a frame, and fail when the average goes over its limit. The
 * others take the time of whole frames, from the push or the opening of the scene on. Dialogs are
 * measured both on their first opening and again and again, where TwoFrames shows what the same
 * two frames cost without a dialog.
 */
#include "debug/widget_page.h"
#include "stage.h"
#include "ui/pages/help.h"
#include "ui/pages/news_popup.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/scenes.h"
#include <benchmark/benchmark.h>

static WidgetPage* widgets(int page) {
    SceneTransitionManager::Instance().Open(Prefab::WidgetPage);
    // The page is fetched from the scene's controllers only after these frames. The 60 further
    // down let the shown page settle before anybody measures.
    shown->test(2);
    auto* all = static_cast<WidgetPage*>(SceneTransitionManager::Instance().Scene()->controllers()[0].get());
    all->show(page);
    shown->test(60);
    return all;
}

static void FrameOfWidgets(benchmark::State& state) {
    widgets(int(state.range(0)));
    // Made after the page has settled, so the average that check looks at holds only the frames of
    // the loop.
    OwnWork work;
    for (auto _ : state) work.step(state);
    work.check(state);
}
BENCHMARK(FrameOfWidgets)->DenseRange(0, 9)->UseManualTime()->Unit(benchmark::kMillisecond);

static void ScrollThousandRows(benchmark::State& state) {
    auto* all = widgets(0);
    Scroller* list = nullptr;
    // The list is on whichever page first has a Scroller. Page 0 is not searched.
    for (int page = 1; page < all->pages() && !list; page++) {
        all->show(page);
        shown->test(60);
        list = GlobalCanvas::Instance()->_sceneContainer->findChild<Scroller*>();
    }
    if (!list) return state.SkipWithError("no list");
    list->SetScrollPosition(40);
    // Counted after the list has moved off its start. From here on scrolling has to reuse these
    // cells, or the benchmark fails at the end.
    const int made = list->cellsMade();
    double speed = 40;
    OwnWork work;
    for (auto _ : state) {
        // The turn happens in the same frame: at 980 of 1000 the next would be 1020, so the speed
        // becomes -40 and the list goes to 940.
        if (const double next = list->ScrollPosition() + speed; next < 0 || next > list->ScrollSize()) speed = -speed;
        list->SetScrollPosition(list->ScrollPosition() + speed);
        work.step(state);
    }
    work.check(state);
    if (list->cellsMade() != made) state.SkipWithError("cells were made while it scrolled");
}
BENCHMARK(ScrollThousandRows)->UseManualTime()->Unit(benchmark::kMillisecond);

// What a player waits for when a dialog comes up for the first time: its template and its pictures are read, too.
static void FirstOpening(benchmark::State& state, PrefabKey dialog) {
    shown->test(30); // the game has been running for a moment
    for (auto _ : state) {
        GlobalCanvas::MainStack()->Push(dialog);
        shown->step();
    }
    GlobalCanvas::MainStack()->Clear();
    shown->test(2);
}
// One iteration, because a second push would find the template and pictures already read. The
// macro brings its own semicolon.
#define FIRST(name) BENCHMARK_CAPTURE(FirstOpening, name, Prefab::name)->Iterations(1)->Unit(benchmark::kMillisecond);
FIRST(ConfirmDialog)
FIRST(MessageWithTitleDialog)
FIRST(NewsPopup)
FIRST(Help)

static void FirstScreen(benchmark::State& state) { // one with a large background and many plates
    for (auto _ : state) {
        SceneTransitionManager::Instance().Open(Prefab::WidgetPage);
        shown->step();
    }
}
BENCHMARK(FirstScreen)->Iterations(1)->Unit(benchmark::kMillisecond);

// From the push to the first frame that shows the dialog, and the frame that closes it.
static void OpenAndClose(benchmark::State& state, PrefabKey dialog) {
    for (auto _ : state) {
        GlobalCanvas::MainStack()->Push(dialog);
        shown->step();
        GlobalCanvas::MainStack()->Clear();
        shown->step();
        state.PauseTiming();
        shown->test(1);
        state.ResumeTiming();
    }
}
#define DIALOG(name) BENCHMARK_CAPTURE(OpenAndClose, name, Prefab::name)->Unit(benchmark::kMillisecond);
DIALOG(MessageDialog)
DIALOG(MessageWithTitleDialog)
DIALOG(MessageWithTitleDialogNoButton)
DIALOG(ConfirmDialog)
DIALOG(ConfirmDialogLarge)
DIALOG(ConfirmWithTitleDialog)
DIALOG(ConfirmWithTitleDialogLarge)
DIALOG(ConfirmDialogWithItem)
DIALOG(Help)

static void TwoFrames(benchmark::State& state) { // the yardstick
    for (auto _ : state) {
        shown->step();
        shown->step();
    }
}
BENCHMARK(TwoFrames)->Unit(benchmark::kMillisecond);
