// How long a player waits: from the command to the title, and from a tap on it into the restaurant. Every phase has a
// name, its time on the clock and the time it kept a core busy.
//   build/bench/bench_app [RUNS]
#include "app/game.h"
#include "app/server_process.h"
#include "base/outside.h"
#include "engine/http.h"
#include "support/finger.h"
#include "support/headless.h"
#include "ui/shell/scenes.h"
#include <QCoreApplication>
#include <QProcess>
#include <QQmlComponent>
#include <QQmlEngine>
#include <QTemporaryDir>
#include <QTimer>
#include <algorithm>
#include <cstdio>
#include <ctime>
#include <map>

// Gives the clock in milliseconds: 2 s and 500,000,000 ns become 2500.
static double clockOf(clockid_t clock) {
    timespec t;
    clock_gettime(clock, &t);
    return double(t.tv_sec) * 1000 + double(t.tv_nsec) / 1e6;
}

// Ends the phase of this name: all that happened since the last one.
static double lastReal, lastBusy = 0;
// Prints what has passed on both clocks since the last call and starts the next phase at the same
// readings, so no time falls between two phases. The line has the form "real busy name", which
// measure takes apart at its first two spaces; the name itself may therefore hold spaces.
static void reached(const std::string& phase) {
    const double real = clockOf(CLOCK_MONOTONIC), busy = clockOf(CLOCK_PROCESS_CPUTIME_ID);
    std::printf("%.1f %.1f %s\n", real - lastReal, busy - lastBusy, phase.c_str());
    lastReal = real, lastBusy = busy;
}

static Task<HttpAnswer> timed(HttpRequest request) {
    const std::string path = request.url.substr(request.url.find('/', 8));
    auto answer = co_await httpSend(std::move(request));
    // Without a question mark, find gives npos and the whole path stays.
    reached("until " + path.substr(0, path.find('?')));
    co_return answer;
}

// A frame is drawn after its tasks have run.
static Task<> drawn(std::string part) {
    // The first wait resumes among the tasks of a frame that is still to be drawn; when the second
    // one resumes, that frame is done.
    co_await nextFrame();
    co_await nextFrame();
    reached("its first frame");
    std::printf("= in all, to the %s\n", part.c_str());
}

static Task<> play(Game& game) {
    auto& scenes = SceneTransitionManager::Instance();
    co_await drawn("title");
    co_await delay(1); // time to look at it
    // Set after the title has been drawn, so requests before the tap make no phases of their own.
    outside.http = timed;
    // Both clocks start anew here; otherwise the second of looking would count as part of the
    // first phase after the tap.
    lastReal = clockOf(CLOCK_MONOTONIC), lastBusy = clockOf(CLOCK_PROCESS_CPUTIME_ID);
    Finger(game).touch({960, 540});
    co_await until([&] { return scenes.IsTransitioning(); });
    reached("the way home is free");
    // Kept for comparing addresses and not followed again, since the title may be gone by then.
    const auto* title = scenes.Scene();
    co_await until([&] { return scenes.Scene() != title; });
    reached("the cover comes, the restaurant is made");
    co_await until([] { return !TransitionParameter::Instance().IsSceneLoading; });
    reached("its pictures and people");
    co_await drawn("restaurant");
    std::fflush(stdout);
    QCoreApplication::exit();
}

static int start(int argc, char** argv, const std::string& data) {
    HeadlessApplication app(argc, argv);
    reached("program and libraries");
    const int64_t ahead = secondsToScriptDay(data);
    ServerProcess server;
    const auto problem = server.start({.data = data + "/server", .ahead = ahead});
    // An empty text means success. The exit code 1 makes measure give up in the parent.
    if (!problem.empty()) return std::fprintf(stderr, "%s\n", problem.c_str()), 1;
    reached("game server");
    Game game({.data = data + "/player", .server = server.address(), .ahead = ahead, .reached = reached});
    game.open(Prefab::Title);
    reached("title");
    // Declared after game and thus destroyed before it, because play holds a reference to game.
    Owner owner;
    owner.start(play(game));
    game.run();
    // Ends a hanging start with a message of its own, well before measure stops waiting after 120
    // seconds.
    QTimer::singleShot(60'000, [] {
        std::fputs("The restaurant did not open within a minute.\n", stderr);
        QCoreApplication::exit(1);
    });
    return app.exec();
}

// The yardstick: what this machine needs for a window with one word.
static int empty(int argc, char** argv) {
    HeadlessApplication app(argc, argv);
    // Qt wants the graphics interface chosen before the first window is made.
    QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    QQuickWindow window;
    QQmlEngine engine;
    QQmlComponent component(&engine);
    component.setData("import QtQuick\nText { text: 'Tarvik' }", {});
    static_cast<QQuickItem*>(component.create())->setParentItem(window.contentItem());
    // The first finished frame ends the loop. The connection is queued because the signal can come
    // from the render thread.
    QObject::connect(&window, &QQuickWindow::frameSwapped, &app, &QCoreApplication::quit, Qt::QueuedConnection);
    window.show();
    app.exec();
    reached("an empty window");
    std::puts("= the yardstick");
    return 0;
}

// One row of the printed table. Both lists grow together, by one value for each run that had this
// phase; a row whose lists stay empty is the end of a part.
struct Phase {
    std::string name;
    std::vector<double> real, busy;
};

// Sorts its own copy. With an even count it takes the upper of the middle two, so 1, 2, 3, 4 gives
// 3. The list must not be empty, which main checks beforehand.
static double median(std::vector<double> all) {
    std::ranges::sort(all);
    return all[all.size() / 2];
}

// Runs this program anew and adds what it says to the phases; lines with "=" end a part.
static bool measure(const QStringList& arguments, std::vector<Phase>& phases) {
    QProcess child;
    child.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    // The last argument is the time of launch. The monotonic clock is the same for both processes,
    // so the child's first phase includes its own loading.
    child.start(QCoreApplication::applicationFilePath(), QStringList(arguments)
                                                             << QString::number(clockOf(CLOCK_MONOTONIC), 'f'));
    if (!child.waitForFinished(120'000) || child.exitCode() != 0) return false;
    // The search starts behind the phase found last, because names come again: "its first frame"
    // belongs to the title as well as to the restaurant, and each needs its own row.
    size_t at = 0;
    for (const QByteArray& line : child.readAllStandardOutput().trimmed().split('\n')) {
        const auto words = line.split(' ');
        const bool end = words[0] == "=";
        // For "12.3 4.5 its first frame" this skips 4 + 3 + 2 characters. A line with "=" is kept
        // whole as the name.
        const auto name = line.mid(end ? 0 : words[0].size() + words.value(1).size() + 2).toStdString();
        auto place =
            std::find_if(phases.begin() + long(at), phases.end(), [&](auto& phase) { return phase.name == name; });
        // A phase that earlier runs did not have goes in where it occurred, which keeps the rows
        // in order of time. Inserting invalidates iterators, hence the new place.
        if (place == phases.end()) place = phases.insert(phases.begin() + long(at), {name, {}, {}});
        at = size_t(place - phases.begin()) + 1;
        if (end) continue;
        place->real.push_back(words[0].toDouble());
        place->busy.push_back(words[1].toDouble());
    }
    return true;
}

int main(int argc, char** argv) {
    // The children that measure starts get two or three arguments, "--empty" or "--start" with a
    // folder, and the time of launch at the end. A user gives one at most.
    if (argc > 2) {
        lastReal = std::atof(argv[argc - 1]);
        return argc > 3 ? start(argc, argv, argv[2]) : empty(argc, argv);
    }
    QCoreApplication app(argc, argv);
    const int runs = argc > 1 ? std::atoi(argv[1]) : 5;
    // A word that is no number becomes 0 in atoi and ends here too.
    if (runs < 1) return std::puts("bench_app [RUNS]"), 2;

    std::puts("A first start prepares the player …");
    std::fflush(stdout);
    // Shared by the first start and the measured ones, and deleted when main returns.
    QTemporaryDir folder;
    QProcess first;
    first.setWorkingDirectory(folder.path());
    first.setProcessChannelMode(QProcess::ForwardedErrorChannel);
    first.start(TARVIK_BUILD "/src/playtest",
                {"--data", folder.path(), TARVIK_SOURCE "/tests/play/first_start.play"});
    if (!first.waitForFinished(600'000) || first.exitCode() != 0)
        return std::fputs("The first start failed.\n", stderr), 1;

    std::vector<Phase> phases;
    for (int i = 0; i < runs; i++) {
        if (!measure({"--start", folder.path()}, phases)) return std::fputs("A start failed.\n", stderr), 1;
    }
    // The search begins at the front and finds no such name, so the yardstick's two rows land
    // before those of the starts.
    if (!measure({"--empty"}, phases)) return 1;
    std::printf("%10s %10s   median of %d starts\n", "ms", "busy", runs);
    double real = 0, busy = 0;
    for (auto& phase : phases) {
        // The end of a part prints the sums of the medians above it, not the median of whole
        // starts, and sets them back to zero.
        if (phase.real.empty()) {
            std::printf("%10.0f %10.0f   %s\n\n", real, busy, phase.name.c_str());
            real = busy = 0;
            continue;
        }
        std::printf("%10.1f %10.1f   %s\n", median(phase.real), median(phase.busy), phase.name.c_str());
        real += median(phase.real), busy += median(phase.busy);
    }
    return 0;
}
