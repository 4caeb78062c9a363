/*
 * Starts the game and refuses, with a reason, what it cannot start with. The options are checked
 * first, then the data folder, then a lock keeps a second game off the same player's files.
 * Without a server address a local server is started and its address used instead. Only after that
 * are the player's files forgotten for --fresh, the game built and the event loop entered, so that
 * a refused start leaves those files as they were.
 */
#include "app/command.h"
#include "app/game.h"
#include "app/places.h"
#include "app/server_process.h"
#include "data/text_manager.h"
#include "engine/audio_source.h"
#include "ui/shell/scenes.h"
#include <QCommandLineParser>
#include <QFile>
#include <QGuiApplication>
#include <QLocale>
#include <QScreen>
#include <QShortcut>
#include <QStandardPaths>
#include <QUrl>
#include <fcntl.h>
#include <filesystem>
#include <sys/file.h>
#include <unistd.h>

// The whole interface must show, on small screens, too.
static QSize windowSize() {
    const QSize usual(1600, 900);
    const QSize room = QGuiApplication::primaryScreen()->availableSize() - QSize(0, 40); // for the bar with its title
    // Never larger than the usual size, and smaller only in proportion. An available 1366x768
    // leaves 1366x728 and gives 1294x728; 2560x1440 would scale up to 2488x1400, which the bound
    // brings back to 1600x900.
    return usual.boundedTo(usual.scaled(room, Qt::KeepAspectRatio));
}

// Each server has its own restaurants: whoever plays elsewhere for once finds the one at home as it was.
static QString playerFolder(const QDir& folder, const QString& server) {
    if (server.isEmpty()) return folder.filePath("player");
    const QString place = QUrl(server).toString(QUrl::RemoveScheme | QUrl::RemoveUserInfo).mid(2);
    const QString own = "player-" + QUrl::toPercentEncoding(place);
    std::error_code none;
    // Happens at most once for a server, since its own folder exists afterwards. The error code
    // keeps a missing "player" folder from throwing.
    if (!folder.exists(own) && !folder.exists("server")) // never played at home, so elsewhere: perhaps there
        std::filesystem::copy(folder.filePath("player").toStdString(), folder.filePath(own).toStdString(),
                              std::filesystem::copy_options::recursive, none);
    return folder.filePath(own);
}

int main(int argc, char** argv) {
    // Qt picks its platform when the application object is made, long before the parser runs, so
    // these options are looked for by hand.
    for (int i = 1; i < argc; i++) // told without a display, too
        if (const std::string_view option = argv[i];
            option == "-h" || option.starts_with("--help") || option == "--version")
            qputenv("QT_QPA_PLATFORM", "offscreen");
    prepareQt();
    QGuiApplication app(argc, argv);
    app.setApplicationName("tarvik");
    app.setApplicationDisplayName("Tarvik");
    app.setApplicationVersion(TARVIK_VERSION);

    QCommandLineParser options;
    options.setApplicationDescription("A small restaurant between a wood and a bay.");
    options.addHelpOption();
    // Each line of options.h becomes name, description and value name here; an empty value name
    // makes it a plain switch.
    options.addOptions({
#define OPTION(name, value, does) {name, does, value},
#include "options.h"
    });
    // For --help or an unknown option this ends the program itself, as showVersion() does below.
    options.process(app);
    if (options.isSet("version")) options.showVersion();
    const QString data = options.value("data"), server = options.value("server"),
                  language = options.value("language");

    // The standard location contains the application's name, which therefore has to be set before.
    const QDir folder(data.isEmpty() ? QStandardPaths::writableLocation(QStandardPaths::AppDataLocation) : data);
    const QUrl other(server);
    if (const auto problem = checkLanguage(language); !problem.empty()) return fail(problem);
    // An address without a scheme, such as localhost:8080, is refused here, and so is an empty
    // one.
    if (options.isSet("server") && (!other.scheme().startsWith("http") || other.host().isEmpty()))
        return fail("--server takes an address such as http://127.0.0.1:8080.");
    if (options.isSet("debug") && !std::filesystem::exists(Places::templates() + "/debug"))
        return fail("The workshop is only in the game's source folder: ./play --debug opens it there.");
    if (const auto problem = checkFolder(folder); !problem.empty()) return fail(problem);
    // With or without a slash at its end, an address has to lead to the same player folder.
    QString elsewhere = other.toString();
    while (elsewhere.endsWith('/')) elsewhere.chop(1);
    const QString player = playerFolder(folder, elsewhere);
    // The system lets go of it however the game ends. A process named in a file would count for ever elsewhere.
    const int lock = open(QFile::encodeName(player + ".lock").data(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    // Only a lock that somebody else holds stops the start; if locking fails for another reason,
    // the game goes on.
    if (flock(lock, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK)
        return fail("The game is open already. Go on there, or name another folder with --data DIR.");

    // Declared outside the try block, so that it outlives the game that talks to it.
    ServerProcess local;
    std::string address = elsewhere.toStdString();
    if (address.empty()) {
        const auto problem = local.start({.data = folder.filePath("server").toStdString(),
                                          .fresh = options.isSet("fresh"),
                                          .tutorial = true,
                                          .loginBonuses = true});
        if (!problem.empty()) {
            close(lock); // what the reason advises can be tried while it is read
            return fail(problem);
        }
        address = local.address();
    }
    if (options.isSet("fresh")) QDir(player).removeRecursively();
    AudioOutput::useCard = true;
    Language::Current = QLocale::system().uiLanguages().value(0).startsWith("ja") ? "ja" : "en"; // of a new player
    try {
        Game game({.data = player.toStdString(),
                   .server = address,
                   .language = language.toStdString(),
                   .debug = options.isSet("debug"),
                   .window = windowSize()});
        // Flipping the one bit keeps the other states, so a maximized window is maximized again
        // afterwards. The window owns the shortcut, which therefore does not outlive the game it
        // refers to.
        new QShortcut(Qt::Key_F11, &game.window,
                      [&] { game.window.setWindowStates(game.window.windowStates() ^ Qt::WindowFullScreen); });
        game.open(Prefab::Title);
        game.run();
        return app.exec();
    } catch (const std::exception& e) { return fail(e.what()); }
}
