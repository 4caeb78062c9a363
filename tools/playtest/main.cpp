// Plays the real game by a script: see `playtest --help`.
#include "app/command.h"
#include "base/files.h"
#include "engine/templates.h"
#include "playtest.h"
#include "support/headless.h"
#include <QCommandLineParser>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QJsonDocument>
#include <QRegularExpression>
#include <QTemporaryDir>
#include <csignal>
#include <cstdio>
#include <sys/prctl.h>
#include <sys/wait.h>

// Printed as it stands. The commands are told apart in Playtest::perform, those with a block in
// Playtest::play; a new one needs its place there and its line here.
static const char* const help =
    R"(Plays the game by a script, headless, with real touches, against a game server of its own.

  playtest [options] SCRIPT      ("-": from standard input)
    --language ja|en             the player's language
    --data DIR                   keeps the player and the server's state, for a second start; else both are new
    --player FILE                new accounts begin with this state of the server, named as seen from the script:
                                 players/day_10.json
    --tutorial                   new accounts begin with the tutorial
    --debug                      with the floating button of the workshop
    --login-bonuses              every new login day brings its bonus
    --size WxH                   of the window; the interface always counts 1920 by 1080
    --deaths N                   so often game or server are killed during the errands, and opened again
    --days N, --seed N           how many days the errands take at least; other moments to die at

It is noon on 5 March 2035 when a new player begins, whatever today is.

A script has one command a line; # begins a comment. Options that it always needs stand in its first line, after #!.
  arrive               from the title to a restaurant that opens for the first time: terms, news, home
  open NAME            goes straight to a scene or a page: open Title
  tap NAME             touches what bears this name or text, the last of several: tap HomeView._store, tap "Open up!"
  touch X Y            touches a place, in units of the interface
  hold NAME SECONDS    touches for longer
  drag NAME X Y        moves a finger from there by so much
  pinch NAME FACTOR    two fingers on it: above 1 they part
  wheel NAME NOTCHES   turns the wheel over it: above 0 away from the player
  type TEXT            writes into the field that was tapped last
  back [now]           the back key, once nothing moves any more, or at this very moment
  wait NAME [SECONDS]  until it shows (10 seconds at most, if not told otherwise)
  gone NAME [SECONDS]  until it no longer shows
  through NAME [SECONDS]  says OK to everything and reads on, until nothing lies over NAME
  read                 the story that begins now, to its end
  expect NAME…         fails unless it shows now, or one of them: expect "Day 2" 2日
  step SECONDS         lets time go on
  haste TIMES          from now on sales days run so many times as fast: haste 40
  keep FILE            the last sales day, in the form that build/replay plays
  picture FILE         saves what is on the screen
  kill                 ends game and server at once, as an empty battery does; the script ends there
  print                lists what can be seen and what can be tapped
  follow NAME [SECONDS]  reads on and does as the guide of the first days asks, until that shows
  killed STORY         the game is killed and opened again; fails unless the first days go on with this story
  checkpoint NUMBER    on the title: where the first days go on, such as 210 for the shopping of day 2
  story NAME           plays a story, after "arrive": story the_lamp
  stories              plays them all, as fast as a finger can; fails when one hangs or lacks something
  failing PATH [KIND]  the lines up to "end" lead to that request, from home or, if they begin there, from the title.
                       It is lost, cut, refused or answered with garbage, in turn or as KIND says (all: each of
                       them): the player must be told once, and nothing be asked twice. Then all is as it was
  impatient PATH NAME  the lines up to "end" lead from home to that request, and it to NAME. That must show, whenever
                       the back key is pressed on the way
  errands              up to "end", blocks from "errand" to "end" that begin at home, in turn, for days that run fast.
                       All that is owned is counted: what the game shows, what the server knows, and each request once
  repeat TIMES         the lines up to "end", so many times; from nine times on it fails when memory grows

What may happen to the game server:
  slow SECONDS                     each answer takes so long, in the time of the game
  server fault PATH KIND [TIMES]   server fault /login lost: no connection; also silence, cut, error, bare, empty,
                                   garbage, closed; PATH * is every request, TIMES -1 for ever
  server healthy                   no more faults
  server maintenance MINUTES       closed for so long; 0: open again
  server update on|off             wants a newer game
  server clock HOURS               moves its clock; with a date, such as 2026-04-10, to that day
  server player MEMBER JSON        changes what it knows of the player: server player items.coin 5
  server dice HEIGHT…              the next chances fall as high as that, of 100: 99 fails, 0 succeeds
  server stop                      ends it
)";

// Reads the options, then plays the script with a server and a game of its own. With --deaths the
// first process only watches: it forks one life after another, and each builds server and game
// anew upon the same folder. The exit code is 0 when nothing failed.
int main(int argc, char** argv) {
    const QStringList arguments(argv, argv + argc);
    // Comes before the parser, which does not know --help and would refuse it. The comma prints
    // first and then returns 0.
    if (arguments.contains("--help") || argc < 2) return std::fputs(help, stdout), 0;

    QCommandLineParser options;
    // Options with a value name, such as DIR, take a value; tutorial, login-bonuses and debug are
    // bare switches. Where a last argument stands, it is the default, as 1 for days and seed.
    const QCommandLineOption language("language", "", "L"), data("data", "", "DIR"),
        size("size", "", "WxH", "1920x1080"), state("player", "", "FILE"), tutorial("tutorial"),
        bonuses("login-bonuses"), debug("debug"), deaths("deaths", "", "N"), days("days", "", "N", "1"),
        seed("seed", "", "N", "1");
    options.addOptions({language, data, size, state, tutorial, bonuses, debug, deaths, days, seed});
    // This first pass is needed to find the script, whose first line may then bring more options.
    if (!options.parse(arguments) || options.positionalArguments().size() != 1)
        return fail("playtest takes one script; see playtest --help");
    const QString script = options.positionalArguments().first();
    QFile file(script);
    if (script == "-" ? !file.open(stdin, QFile::ReadOnly) : !file.open(QFile::ReadOnly))
        return fail("The script " + script.toStdString() + " cannot be read.");
    const QString text = QString::fromUtf8(file.readAll());
    // Parses again with the script's words before those of the command line. The parser returns
    // the last value of an option, so the command line wins: --seed 3 in the script and --seed 5
    // outside give 5. The words are split at spaces without regard to quotes, so a value there
    // cannot contain one.
    if (text.startsWith("#!") &&
        !options.parse(arguments.first(1) + text.section('\n', 0, 0).mid(2).split(' ', Qt::SkipEmptyParts) +
                       arguments.sliced(1)))
        return fail("The first line of " + script.toStdString() + " has an unknown option; see playtest --help");
    // Two to four digits without a leading zero, so each side lies between 10 and 9999. Checked
    // after the second pass, as the script may set the size.
    static const QRegularExpression form("^([1-9]\\d{1,3})x([1-9]\\d{1,3})$");
    const auto sides = form.match(options.value(size));
    if (!sides.hasMatch()) return fail("--size takes width and height, such as 1920x1080.");
    if (const auto problem = checkLanguage(options.value(language)); !problem.empty()) return fail(problem);

    // Made before the fork, so that all lives share one folder. A killed life runs no destructors
    // and thus leaves it to the next; it is removed when a process ends in the ordinary way.
    QTemporaryDir own;
    const std::string folder = (options.isSet(data) ? options.value(data) : own.path()).toStdString();
    if (const auto problem = checkFolder(QDir(QString::fromStdString(folder))); !problem.empty())
        return fail(problem);
    const bool mortal = options.isSet(deaths);
    // Leaves room beyond the planned deaths, because the game also ends itself, uncounted, when
    // its server is gone. With --deaths 5 this starts at 25, and the 26th killed process ends the
    // run.
    for (int lives = 3 * options.value(deaths).toInt() + 10; mortal; --lives) { // each is a process of its own
        // Forks before the application exists: a child gets only the thread that forks, so what Qt
        // sets up must be made within each life.
        const pid_t life = fork();
        // The child leaves the loop and plays on below; the parent stays in it until it returns.
        if (life == 0) break;
        int end = 0;
        waitpid(life, &end, 0);
        // A life that ends by itself has come to the end of the script or failed, and its exit
        // code becomes that of the whole run.
        if (WIFEXITED(end)) return WEXITSTATUS(end);
        // SIGKILL is how the planned deaths come about; any other signal means that the game broke
        // down by itself.
        if (WTERMSIG(end) != SIGKILL) return fail("The game has crashed.");
        if (lives == 0) return fail("The game dies more often than it should.");
    }
    // Lets the kernel kill this life when the watching process ends, so that none is left behind.
    // Only lives get here with --deaths, and each has to ask for itself, as a fork does not
    // inherit this.
    if (mortal) prctl(PR_SET_PDEATHSIG, SIGKILL);

    HeadlessApplication app(argc, argv);
    // Server and game get the same shift, so that their clocks agree.
    const int64_t ahead = secondsToScriptDay(folder);
    // Must be declared before game and test, which keep using it: they are destroyed in reverse
    // order, test first, then game, then the server.
    ServerProcess server;
    const auto problem = server.start({.data = folder + "/server",
                                       .test = true,
                                       .ahead = ahead,
                                       .tutorial = options.isSet(tutorial),
                                       .loginBonuses = options.isSet(bonuses)});
    if (!problem.empty()) return fail(problem);
    // Needs the server started, since its address is passed on here.
    Game game({.data = folder + "/player",
               .server = server.address(),
               .language = options.value(language).toStdString(),
               .ahead = ahead,
               .debug = options.isSet(debug),
               .window = {sides.captured(1).toInt(), sides.captured(2).toInt()}});
    Playtest test(game, server, script);
    if (options.isSet(state)) {
        // Found from the folder of the script, not from where playtest was called. For a script
        // from standard input, "-", that is the current folder.
        QFile kept(QFileInfo(script).dir().filePath(options.value(state)));
        // Handed over before the first line is played, since it applies to accounts that are made
        // afterwards.
        if (!kept.open(QFile::ReadOnly) || test.waitFor(server.address() + "/test/newcomer",
                                                        QJsonDocument::fromJson(kept.readAll()).object()) != 200)
            return fail("The file " + options.value(state).toStdString() + " holds no state of a player.");
    }
    try {
        // Stands inside the try, so that a ScriptError from reading the lines is reported like one
        // from playing them.
        const auto lines = linesOf(text);
        // The folder goes along because the books must be found again by the next life.
        if (mortal)
            test.playToTheLast(lines, folder, options.value(deaths).toInt(), options.value(days).toInt(),
                               options.value(seed).toUInt());
        else test.play(lines);
    } catch (const ScriptError& e) { test.complain(e.what()); }
    // Such complaints do not stop the script, so they are turned into a failure once it is
    // through.
    if (Templates::complaints) test.complain("A template complained; see above.");
    return test.failed;
}
