// Plays the real game by a script: see `playtest --help`.
#include "app/script.h"
#include "app/server_process.h"
#include <QCommandLineParser>
#include <QFile>
#include <QGuiApplication>
#include <QRegularExpression>
#include <QTemporaryDir>
#include <cstdio>

static const char* const help = R"(Plays the game by a script, headless, with real touches.

  playtest [options] SCRIPT          ("-": from standard input)

A script has one command a line; # begins a comment.
  tap NAME             touches what bears this name or text: tap HomeView._store, tap "Open up!"
  touch X Y            touches a place (the screen is 1920 by 1080)
  hold NAME SECONDS    the same, for longer
  drag NAME X Y        moves a finger from there by so much
  type TEXT            writes into the field that was tapped last
  back                 the back key
  wait NAME [SECONDS]  until it shows (10 seconds at most, if not told otherwise)
  gone NAME [SECONDS]  until it no longer shows
  expect NAME          fails unless it shows now
  step SECONDS         lets time go on
  picture FILE         saves what is on the screen
  print                lists what can be seen and what can be tapped
  open NAME            goes straight to a scene, for looking at it
)";

static QStringList words(const QString& line) {
    QStringList out;
    static const QRegularExpression word("\"([^\"]*)\"|(\\S+)");
    for (auto i = word.globalMatch(line); i.hasNext();) {
        auto m = i.next();
        if (m.captured(2).startsWith('#')) break;
        out << (m.captured(2).isEmpty() ? m.captured(1) : m.captured(2));
    }
    return out;
}

static void perform(Player& player, Game& game, const QStringList& w) {
    const auto need = [&](int count) {
        if (w.size() <= count) throw ScriptError(w[0].toStdString() + " needs more words; see playtest --help");
    };
    const auto number = [&](int i, double otherwise) {
        if (w.size() <= i) return otherwise;
        bool ok;
        const double n = w[i].toDouble(&ok);
        if (!ok) throw ScriptError("\"" + w[i].toStdString() + "\" is no number");
        return n;
    };
    const QString& command = w[0];
    if (command == "back") return player.back();
    if (command == "print") return void(std::fputs(player.print().toUtf8(), stdout));
    need(1);
    if (command == "tap") player.tap(w[1]);
    else if (command == "hold") player.tap(w[1], number(2, 0.7));
    else if (command == "touch") need(2), player.touch({number(1, 0), number(2, 0)});
    else if (command == "drag") need(3), player.drag(w[1], {number(2, 0), number(3, 0)});
    else if (command == "type") player.type(w[1]);
    else if (command == "wait") player.wait(w[1], number(2, 10));
    else if (command == "gone") player.waitGone(w[1], number(2, 10));
    else if (command == "step") player.step(number(1, 0));
    else if (command == "picture") player.picture(w[1]);
    else if (command == "expect") {
        if (!player.shows(w[1])) throw ScriptError("\"" + w[1].toStdString() + "\" does not show");
    } else if (command == "open") {
        for (auto key : PrefabRegister::Keys())
            if (PrefabRegister::Name(key) == w[1].toStdString()) return game.open(key);
        throw ScriptError("no scene is called \"" + w[1].toStdString() + "\"");
    } else throw ScriptError("unknown command \"" + command.toStdString() + "\"; see playtest --help");
}

int main(int argc, char** argv) {
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("QSG_RENDER_LOOP", "basic");
    QGuiApplication app(argc, argv);
    if (app.platformName() == "offscreen") QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    if (app.arguments().contains("--help") || argc < 2) return std::fputs(help, stdout), 0;
    const QString name = app.arguments().last();
    QFile file(name);
    if (name == "-" ? !file.open(stdin, QFile::ReadOnly) : !file.open(QFile::ReadOnly))
        return std::fprintf(stderr, "The script %s cannot be read.\n", qPrintable(name)), 1;
    Game game({.content = "build/content", .templates = "src", .window = {1920, 1080}});
    Player player(game);
    int number = 0;
    for (const QString& line : QString::fromUtf8(file.readAll()).split('\n')) {
        number++;
        const auto w = words(line);
        if (w.isEmpty()) continue;
        try {
            perform(player, game, w);
        } catch (const ScriptError& e) {
            std::fprintf(stderr, "%s:%d: %s\n%s\n", qPrintable(name), number, e.what(), qPrintable(player.print()));
            return 1;
        }
    }
    return 0;
}
