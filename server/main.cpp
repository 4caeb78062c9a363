/*
 * Reads the command line, loads the content, opens the store and serves the game over HTTP until
 * the event loop ends. The objects are built in the order in which they refer to each other: the
 * game uses the store and the content, and the HTTP server uses the game and its faults. So they
 * also go in the reverse order. A failure ends as one line on stderr and exit code 1.
 */
#include "game_server.h"
#include <QCommandLineParser>
#include <QCoreApplication>
#include <csignal>
#include <cstdio>
#include <sys/prctl.h>

static int fail(const std::string& why) {
    std::fprintf(stderr, "%s\n", why.c_str());
    return 1;
}

int main(int argc, char** argv) {
    QCoreApplication app(argc, argv);
    app.setApplicationVersion(TARVIK_VERSION);
    QCommandLineParser options;
    options.setApplicationDescription("The local game server of Tarvik. It answers this machine only,"
                                      " and one player at a time.");
    options.addHelpOption();
    options.addVersionOption();
    const QCommandLineOption port(
        "port", "Listen on this port; 0: a free one, named on the first line of the output.", "N", "0");
    const QCommandLineOption data("data", "Keep the players here.", "DIR", "server-data");
    const QCommandLineOption fresh("fresh", "Begin anew: forget all players.");
    const QCommandLineOption content("content", "What the content builder made.", "DIR", "build/content");
    const QCommandLineOption withParent("with-parent", "End with the process that started this one.");
    const QCommandLineOption tutorial("tutorial", "New accounts begin with the tutorial.");
    const QCommandLineOption bonuses("login-bonuses", "Every new login day brings its bonus.");
    const QCommandLineOption ahead("ahead", "Its clock is so far ahead of the device's.", "SECONDS", "0");
    const QCommandLineOption test("test", "Let tests set the clock, the player and faults, under /test/.");
    options.addOptions({port, data, fresh, content, withParent, tutorial, bonuses, ahead, test});
    options.process(app);
    // The kernel sends the signal when the parent thread that started this process ends.
    if (options.isSet(withParent)) prctl(PR_SET_PDEATHSIG, SIGTERM);

    bool isNumber = false;
    const int wanted = options.value(port).toInt(&isNumber);
    // Start narrows the port to 16 bits, where 65536 would become 0 and quietly mean a free port.
    if (!isNumber || wanted < 0 || wanted > 65535) return fail("--port takes a number from 0 to 65535.");
    try {
        Content made(options.value(content).toStdString());
        Store store(options.value(data).toStdString(), options.isSet(fresh));
        GameServer game(store, made,
                        {.tutorial = options.isSet(tutorial),
                         .login_bonuses = options.isSet(bonuses),
                         .test = options.isSet(test)});
        // Text that is no number gives 0, which leaves the clock as it is.
        game.clockShift = options.value(ahead).toLongLong();
        HttpServer http([&](const Asked& asked) { return game.answer(asked); }, game.faults);
        const int got = http.start(wanted);
        if (got == 0)
            return fail("Port " + std::to_string(wanted) +
                        " is taken. Name another one with --port, or 0 for a free one.");
        // Connections are handled only once exec runs, so the game knows its port before the first
        // request.
        game.listeningOn(got);
        std::printf("Tarvik's game server, for one player at a time, listens on http://127.0.0.1:%d\n", got);
        // Output into a pipe is buffered in blocks; without the flush, a program that waits for
        // this line to learn the port would not see it.
        std::fflush(stdout);
        return app.exec();
    } catch (const std::exception& error) { return fail(error.what()); }
}
