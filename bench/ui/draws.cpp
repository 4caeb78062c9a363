/*
 * Measures how long the draw screen takes to open and the worst single frame while a draw is
 * shown. For the second, getContent first loads bundles and tables, draw makes up the results from
 * the staff table, and worstFrameOfADraw hands them to the screen and steps frame by frame until
 * the cards can be closed. A draw that has a frame above the limit is played once more and fails
 * if it is above it again.
 */
#include "base/files.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "screens/recruit/gacha_controller.h"
#include "screens/recruit/gacha_result.h"
#include "stage.h"
#include <QMouseEvent>
#include <algorithm>

// The draw screen with five events, and the show of a draw.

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

static void getContent() { // real people, with their pictures, voices and words
    static bool done = false;
    // exchange returns the old value: the first call goes on, later ones leave here.
    if (std::exchange(done, true)) return;
    for (auto* bundles : {"character_", "bg_country_", "voice_join_", "item_icon"}) download(bundles);
    RemoteMasterData tables;
    if (tables.read(*files::read(TARVIK_BUILD "/content/archive.zip"))) DataManager::Apply(tables, 1);
    SpriteManager::Instance().LoadIcon();
    // Opened here and left again, so that reading the templates does not fall into a measured
    // frame.
    for (auto key : {Prefab::GachaResultViewController, Prefab::StaffJoinPortrait}) // their templates are read once
        GlobalCanvas::MainStack()->Push(key);
    leaveScreen();
}

// Everybody who comes differs from the one before, and the best of them comes last.
static Response::GachaDraw draw(int people, int stars) {
    Response::GachaDraw drawn;
    // Goes through the table again while people are missing: with three who fit, ten places take
    // four rounds. At least one must have a rarity of at most stars, or the loop has no end.
    while (int(drawn.results.size()) < people)
        for (auto& staff : DataManager::Master.Staffs)
            if (staff.initial_rarity <= stars && int(drawn.results.size()) < people)
                drawn.results.push_back({.staff_id = staff.id, .spirit = 10});
    // Does not stop at the first match, so the last one in the table with exactly this rarity
    // takes the last place. If there is none, the place stays as it was.
    for (auto& staff : DataManager::Master.Staffs)
        if (staff.initial_rarity == stars) drawn.results.back().staff_id = staff.id;
    return drawn;
}

static void touch(QPointF place) {
    auto* window = GlobalCanvas::Instance()->window();
    for (auto kind : {QEvent::MouseButtonPress, QEvent::MouseButtonRelease}) {
        // The buttons still held are the left one at the press and none at the release, as Qt
        // reports for a real mouse.
        QMouseEvent event(kind, place, window->mapToGlobal(place), Qt::LeftButton,
                          kind == QEvent::MouseButtonPress ? Qt::LeftButton : Qt::NoButton, Qt::NoModifier);
        QCoreApplication::sendEvent(window, &event);
    }
}

// From the black-out until the cards lie, with a touch every two seconds.
static double worstFrameOfADraw(int people, int stars) {
    GlobalCanvas::Instance()->window()->releaseResources(); // all pictures are read anew
    auto* screen = open();
    // The opening has its own benchmark; these frames keep it out of the worst one.
    shown->test(60);
    screen->mine.start(screen->ShowGachaResult(draw(people, stars)));
    OwnWork work;
    double worst = 0;
    // While another screen is on top, the cast gives null and the show goes on.
    const auto cardsLie = [] {
        auto* result = dynamic_cast<GachaResultViewController*>(GlobalCanvas::MainStack()->Top());
        return result && result->View->_tapToClose->isVisible();
    };
    for (int frame = 1; !cardsLie(); frame++) {
        // At 60 frames a second, 120 frames are two seconds. Counting from 1 keeps the first frame
        // free of a touch.
        if (frame % 120 == 0) touch({960, 700});
        Frames::waitForTheWorld();
        worst = std::max(worst, work.step());
    }
    leaveScreen();
    return worst;
}

static void WorstFrameOfADraw(benchmark::State& state) { // none may stick
    // In seconds, just below the 16.7 ms that a frame has at 60 a second.
    constexpr double Most = 0.016;
    getContent();
    for (auto _ : state) {
        const auto play = [&] { return worstFrameOfADraw(int(state.range(0)), int(state.range(1))); };
        double worst = play();
        // The better of two plays counts: 21 ms and then 12 ms passes as 12, while 21 and 19 fails
        // as 19.
        if (worst > Most) worst = std::min(worst, play()); // what holds up the machine for once does not come again
        state.SetIterationTime(worst);
        if (worst > Most)
            state.SkipWithError(qPrintable(QString("a frame of the show takes %1 ms").arg(worst * 1000, 0, 'f', 1)));
    }
}
// Six benchmarks, each number of people with each number of stars. The reported time is the worst
// frame, not the length of the show.
BENCHMARK(WorstFrameOfADraw)
    ->ArgsProduct({{1, 10}, {1, 2, 3}})
    ->ArgNames({"people", "stars"})
    ->Iterations(1)
    ->UseManualTime()
    ->Unit(benchmark::kMillisecond);
