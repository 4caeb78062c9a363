// How long a player waits for the longest story, and what a frame costs while its text appears. The yardstick is a
// frame of the home beneath it.
#include "../ui/stage.h"
#include "app/command.h"
#include "app/game.h"
#include "app/server_process.h"
#include "screens/story/open.h"
#include "screens/story/story_chat.h"
#include "support/finger.h"
#include "support/headless.h"
#include <QDir>
#include <QTemporaryDir>

// This and finger are set in main, before the benchmarks run, and point to objects that live until
// main ends.
Frames* shown;
static Finger* finger;

static Task<> playLongest() {
    const QDir stories(TARVIK_BUILD "/content/assets/scenario_data");
    // Qt sorts by size with the largest first, so the longest story is the one with the largest
    // file. At least one has to be there.
    const auto longest = stories.entryInfoList({"*.json"}, QDir::Files, QDir::Size).first();
    co_await PlayStoryAsync(longest.baseName().toStdString());
}
// False before the chat exists, while its window is still fading, before the first letter, and
// again once the mark at the end of the line shows.
static bool appears() { // a line, letter by letter
    const auto* text = GlobalCanvas::Instance()->_storyContainer->findChild<StoryChat*>();
    return text && text->_window->opacity() == 1 && !text->_chatEndMark->isVisible() &&
           !text->_normalText->property("text").toString().isEmpty();
}

// As fast as this machine can: what the story itself takes for its first scene does not count.
static void TapToTheFirstLine(benchmark::State& state) {
    for (auto _ : state) {
        {
            // The reader lives in a block of its own, and the clock is paused before the block
            // ends, so that putting the story away is not timed.
            Owner reader;
            reader.start(playLongest());
            while (!appears()) shown->test(1);
            state.PauseTiming();
        }
        // Lets two frames pass after the story has gone, then drops the unused bundles so that the
        // next round loads them again.
        shown->test(2);
        AssetBundleCaching::Instance().RemoveUnusedAssetBundle();
        state.ResumeTiming();
    }
}
BENCHMARK(TapToTheFirstLine)->Iterations(10)->Unit(benchmark::kMillisecond)->UseRealTime();

static void FrameWhileTextAppears(benchmark::State& state) {
    // One story serves all rounds. Whenever no line is being written, touches go on until the next
    // one is; they lie outside work.step.
    Owner reader;
    reader.start(playLongest());
    OwnWork work;
    for (auto _ : state) {
        while (!appears()) finger->touch({960, 300});
        work.step(state);
    }
    work.check(state);
}
BENCHMARK(FrameWhileTextAppears)->UseManualTime()->Iterations(600)->Unit(benchmark::kMillisecond);

static void FrameOfTheHome(benchmark::State& state) {
    // Sixty frames for the home to settle before it is measured.
    shown->test(60);
    OwnWork work;
    for (auto _ : state) work.step(state);
    work.check(state);
}
BENCHMARK(FrameOfTheHome)->UseManualTime()->Iterations(600)->Unit(benchmark::kMillisecond);

int main(int argc, char** argv) {
    HeadlessApplication app(argc, argv);
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv)) return 1;

    QTemporaryDir folder;
    const std::string data = folder.path().toStdString();
    // Server and game get the same shift of the clock, so they agree on the day.
    const int64_t ahead = secondsToScriptDay(data);
    // Started before the game, which needs its address, and destroyed after it.
    ServerProcess server;
    const auto problem = server.start({.data = data + "/server", .ahead = ahead});
    if (!problem.empty()) return fail(problem);
    Game game({.data = data + "/player", .server = server.address(), .ahead = ahead, .window = {1920, 1080}});
    Finger own(game);
    shown = &game.frames;
    finger = &own;
    // Done once, before any benchmark, so getting there is in none of the results.
    own.arrive();
    benchmark::RunSpecifiedBenchmarks();
}
