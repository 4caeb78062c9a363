#include "app/game.h"
#include "app/server_process.h"
#include "engine/audio_source.h"
#include <QCommandLineParser>
#include <QDir>
#include <QGuiApplication>
#include <QStandardPaths>
#include <cstdio>

static int fail(const std::string& why) {
    std::fprintf(stderr, "%s\n", why.c_str());
    return 1;
}

int main(int argc, char** argv) {
    qputenv("QSG_RENDER_LOOP", "basic"); // the game's own clock draws the frames
    QGuiApplication app(argc, argv);
    app.setApplicationName("tarvik");
    app.setApplicationDisplayName("Tarvik");
    app.setApplicationVersion(TARVIK_VERSION);

    QCommandLineParser options;
    options.setApplicationDescription("Tarvik: run a small restaurant in the forest.");
    options.addHelpOption();
    options.addVersionOption();
    const QCommandLineOption server("server", "Play against the game server at this address.", "URL");
    const QCommandLineOption data("data", "Keep the player's files and the local server's state here.", "DIR",
                                  QStandardPaths::writableLocation(QStandardPaths::AppDataLocation));
    const QCommandLineOption fresh("fresh", "Begin anew: forget the player and the local server's state.");
    const QCommandLineOption language("language", "ja or en, from now on.", "LANGUAGE");
    options.addOptions({server, data, fresh, language});
    options.process(app);

    const QDir folder(options.value(data));
    if (options.isSet(fresh)) QDir(folder.filePath("player")).removeRecursively();
    if (!folder.mkpath("player") || !QFileInfo(folder.path()).isWritable())
        return fail("The folder " + folder.path().toStdString() + " cannot be written to. Name another one with --data DIR.");

    ServerProcess local;
    std::string address = options.value(server).toStdString();
    if (address.empty()) {
        const auto problem = local.start({.program = TARVIK_BUILD "/server/tarvik-server",
                                          .data = folder.filePath("server").toStdString(),
                                          .content = TARVIK_BUILD "/content",
                                          .fresh = options.isSet(fresh)});
        if (!problem.empty()) return fail(problem);
        address = local.address();
    }
    AudioOutput::useCard = true;
    try {
        Game game({.data = folder.filePath("player").toStdString(),
                   .content = TARVIK_BUILD "/content",
                   .templates = TARVIK_SOURCE "/src",
                   .server = address,
                   .language = options.value(language).toStdString()});
        game.open(Prefab::Title);
        game.run();
        return app.exec();
    } catch (const std::exception& e) {
        return fail(e.what());
    }
}
