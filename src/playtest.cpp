// Plays the real game by a script: see `playtest --help`.
#include "api/endpoints.h"
#include "app/command.h"
#include "app/script.h"
#include "app/server_process.h"
#include "base/files.h"
#include "base/json.h"
#include "base/log.h"
#include "data/text_manager.h"
#include "engine/http.h"
#include "player/user_manager.h"
#include "screens/sales/sales.h"
#include "screens/story/open.h"
#include "support/ledger.h"
#include "support/replay.h"
#include "tutorial/guide.h"
#include <QCommandLineParser>
#include <QDir>
#include <QFile>
#include <QFileInfo>
#include <QGuiApplication>
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>
#include <QRegularExpression>
#include <QTemporaryDir>
#include <csignal>
#include <cstdio>
#include <ctime>
#include <malloc.h>
#include <span>
#include <sys/prctl.h>
#include <sys/wait.h>

// Printed for --help and when there are no arguments. The commands themselves are told apart in
// perform(), command() and play(), so a new one has to be added there and here.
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

A script has one command a line; # begins a comment. Options that it always needs stand in its first line, after #!.
  arrive               from the title to a restaurant that opens for the first time: terms, news, home
  open NAME            goes straight to a scene or a page: open Title
  tap NAME             touches what bears this name or text: tap HomeView._store, tap "Open up!"
  touch X Y            touches a place
  hold NAME SECONDS    touches for longer
  drag NAME X Y        moves a finger from there by so much
  pinch NAME FACTOR    two fingers on it: above 1 they part
  wheel NAME NOTCHES   turns the wheel over it: above 0 away from the player
  type TEXT            writes into the field that was tapped last
  back                 the back key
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
  story NAME           plays a story: story the_lamp, story tutorial_scene1
  stories              plays them all, as fast as a finger can; fails when one hangs or lacks something
  failing PATH [KIND]  the lines up to "end" lead to that request, from home or, if they begin there, from the title.
                       It is lost, cut, refused or answered with garbage, in turn or as KIND says (all: each of
                       them): the player must be told once, and nothing be asked twice. Then all is as it was
  errands              up to "end", blocks from "errand" to "end" that begin at home, in turn, for days that run fast.
                       All that is owned is counted: what the game shows, what the server knows, and each request once
  repeat TIMES         the lines up to "end", so many times; from nine times on it fails when memory grows

What may happen to the game server:
  server fault PATH KIND [TIMES]   server fault /login lost: no connection; also silence, cut, error, bare, empty,
                                   garbage, closed; PATH * is every request, TIMES -1 for ever
  server healthy                   no more faults
  server maintenance MINUTES       closed for so long; 0: open again
  server update on|off             wants a newer game
  server clock HOURS               moves its clock
  server player MEMBER JSON        changes what it knows of the player: server player items.coin 5
  server dice HEIGHT…              the next chances fall as high as that, of 100: 99 fails, 0 succeeds
  server stop                      ends it
)";

// Cuts a line into words: tap "Open up!" # now gives the two words tap and Open up! without the
// quotes. A pair of quotes with nothing between them is an empty word, and a # inside quotes
// begins no comment.
static QStringList words(const QString& line) {
    QStringList out;
    static const QRegularExpression word("\"([^\"]*)\"|(\\S+)");
    for (auto i = word.globalMatch(line); i.hasNext();) {
        auto m = i.next();
        if (m.captured(2).startsWith('#')) break;
        // A closed quotation would have matched the first half of the pattern, so a word that
        // still begins with a quote was left open.
        if (m.captured(2).startsWith('"')) throw ScriptError("a \" has no second one");
        out << (m.captured(2).isEmpty() ? m.captured(1) : m.captured(2));
    }
    return out;
}

// Has at least one word, as main() drops empty lines; at() and the commands rely on words[0].
struct Line {
    QStringList words;
    int place; // in the script
    const QString& at(int i) const {
        if (words.size() <= i) throw ScriptError(words[0].toStdString() + " needs more words; see playtest --help");
        return words[i];
    }
    // A word that is missing gives the default, but one that is there and is no number stops the
    // script, so that a slip of the pen does not pass as the default.
    double number(int i, double otherwise) const {
        if (words.size() <= i) return otherwise;
        bool ok;
        const double n = words[i].toDouble(&ok);
        if (!ok) throw ScriptError("\"" + words[i].toStdString() + "\" is no number");
        return n;
    }
};

// Through the server's own door for tests, past the game.
static Task<> tell(HttpRequest request, HttpAnswer& answer) { answer = co_await httpSend(std::move(request)); }

// Lets the game run on, frame by frame, until the answer is there; the script stands still
// meanwhile. The status -1 means "not yet", so the loop ends with a status of 0 or more. The
// answer is declared before the owner and thus outlives it, which the coroutine needs for its
// reference.
static HttpAnswer waitFor(Game& game, HttpRequest request) {
    HttpAnswer answer;
    answer.status = -1;
    Owner owner;
    owner.start(tell(std::move(request), answer));
    while (answer.status < 0) game.frames.test(1);
    return answer;
}

// Posts JSON to the server and gives back the status of the answer alone.
static int waitFor(Game& game, const std::string& url, const QJsonObject& what) {
    const std::string body = QJsonDocument(what).toJson(QJsonDocument::Compact).toStdString();
    return waitFor(game,
                   {.method = "POST", .url = url, .headers = {{"Content-Type", "application/json"}}, .body = body})
        .status;
}

// The server's whole knowledge of the player. An answer that is no JSON object gives an empty one.
static QJsonObject playerOf(Game& game, ServerProcess& server) {
    const auto answer = waitFor(game, {.method = "GET", .url = server.address() + "/test/player"});
    return QJsonDocument::fromJson(QByteArray::fromStdString(answer.body)).object();
}

// Turns the words after "server" into a POST to a path of the same name under /test/. "healthy" is
// the exception: it sends an empty order to the path of the faults. Whatever is not answered with
// 200 stops the script.
static void command(Game& game, ServerProcess& server, const Line& line) {
    const QString& what = line.at(1);
    if (what == "stop") return server.stop();
    QString path = what;
    QJsonObject order;
    if (what == "fault") order = {{"path", line.at(2)}, {"kind", line.at(3)}, {"times", int(line.number(4, 1))}};
    else if (what == "healthy") path = "fault";
    else if (what == "maintenance")
        order = {{"until", line.number(2, 0) > 0 ? double(std::time(nullptr)) + 60 * line.number(2, 0) : 0}};
    else if (what == "update") order = {{"required", line.at(2) == "on"}};
    else if (what == "clock") order = {{"advance", int(3600 * line.number(2, 0))}};
    else if (what == "player") {
        // A document of JSON has to be an array or object here, so the value is put in brackets: 5
        // is read as [5] and taken out again as changed[0].
        const auto changed = QJsonDocument::fromJson("[" + line.at(3).toUtf8() + "]");
        if (!changed.isArray()) throw ScriptError(line.at(3).toStdString() + " is no JSON");
        order = playerOf(game, server);
        // The state is fetched whole, changed in one place and sent back whole. For items.coin the
        // member is items and the part is coin, so the other items stay; without a dot the value
        // replaces the whole member.
        const QString member = line.at(2).section('.', 0, 0), part = line.at(2).section('.', 1);
        QJsonObject whole = order[member].toObject();
        whole[part] = changed[0];
        order[member] = part.isEmpty() ? changed[0] : whole;
    } else if (what == "dice") {
        QJsonArray percents;
        // Runs once at least: "server dice" without a number sends a single 0.
        for (int i = 2; i < std::max(3, int(line.words.size())); i++) percents << int(line.number(i, 0));
        order = {{"percents", percents}};
    } else throw ScriptError("a server cannot be told \"" + what.toStdString() + "\"; see playtest --help");
    const int status = waitFor(game, server.address() + "/test/" + path.toStdString(), order);
    if (status != 200) throw ScriptError("the game server did not take that: " + std::to_string(status));
}

// The story is taken by value, as the coroutine may go on after the caller's string is gone. What
// done points to must live until the end of the story; it is set only when the story has been
// played through.
static Task<> play(std::string story, bool* done = nullptr) {
    const bool tutorial = story.starts_with("tutorial_scene") || story.starts_with("tutorial_opening");
    co_await (tutorial ? PlayTutorialStoryAsync(story) : PlayStoryAsync(story));
    if (done) *done = true;
}

// Plays the story of each JSON file in the two bundles and gathers what goes wrong, so that one
// bad story does not hide the next. The faults are thrown together at the end, after the window
// has its size back.
static void playAll(Player& player, Game& game) {
    QStringList faults;
    const QSize size = game.window.size();
    game.window.resize(480, 270); // nobody looks
    for (auto* bundle : {"scenario_data", "tutorial_scenario_data"})
        for (auto& file : QDir(TARVIK_BUILD "/content/assets/" + QString(bundle)).entryList({"*.json"})) {
            const QString story = file.section('.', 0, 0);
            // Emptied before each story, so that the lines found afterwards belong to this one.
            DebugLog.Clear();
            Owner owner;
            bool done = false;
            owner.start(play(story.toStdString(), &done));
            // A story that 500 touches do not bring to its end counts as hanging. The place is
            // given in the 1920 by 1080 of the interface, so it holds in the small window, too.
            for (int taps = 0; !done && taps < 500; taps++) player.touch({960, 300});
            if (!done) faults << story + " does not end";
            for (auto& line : DebugLog.Logs())
                if (line.find("the story ") != std::string::npos) faults << QString::fromStdString(line);
        }
    game.window.resize(size);
    if (!faults.isEmpty()) throw ScriptError(faults.join("\n").toStdString());
}

// Reads on, gives a name and does as the guide asks, until something shows.
static void follow(Player& player, Game& game, const QString& what, double seconds) {
    // Looks afresh in each round at what is on the screen and answers the first that applies: the
    // field for the name, a story, a guide with an open gate, and at last a long silence. The
    // order matters where several are there at once.
    auto* canvas = GlobalCanvas::Instance();
    double idle = 0;
    for (const double end = tasks::seconds + seconds; !player.shows(what);) {
        if (tasks::seconds > end) throw ScriptError("the guide does not lead to \"" + what.toStdString() + "\"");
        const auto guides = canvas->_guideContainer->childItems();
        // The last child was added last; the cast gives null when it is no UIGuide, and then the
        // guide is passed over.
        auto* guide = guides.isEmpty() ? nullptr : qobject_cast<UIGuide*>(guides.last());
        if (player.shows("TutorialNameEditView._nameField")) {
            player.tap("TutorialNameEditView._nameField");
            player.type("Haru");
            player.tap("TutorialNameEditView._ok");
            player.step(0.5);
        } else if (!canvas->_storyContainer->childItems().isEmpty()) player.touch({960, 300});
        else if (guide && !guide->_gate->open.isEmpty()) {
            const QRectF place = guide->_gate->open; // of a digit, its plus
            // A text guide is touched near its upper edge, others in the middle: for an opening
            // from 200 to 300 that is 215 or 250.
            const double down = guide->kind() == int(UIGuideType::Text) ? 0.15 : 0.5;
            const QPointF point(place.center().x(), place.top() + place.height() * down);
            // The scene counts in pixels of the window, a touch in a width of 1920: in a window
            // 960 wide, 300 becomes 600.
            player.touch(guide->_gate->mapToScene(point) * 1920 / game.window.width());
        } else if (idle > 4) player.touch({960, 800}); // some shows end with a touch
        else {
            // Nothing to do yet. The continue skips the reset below, so the waiting adds up; after
            // more than four seconds one touch is tried and the count begins again.
            player.step(0.1);
            idle += 0.1;
            continue;
        }
        idle = 0;
    }
}

// Only what lies in a file is left, as after the end of the process.
static void kill(Player& player, Game& game, const QString& story) {
    // The process itself lives on, so the user's data are set up anew and both stacks emptied
    // before the title opens. The story that then begins must bear the name the script expects.
    UserManager::Instance().Init();
    for (auto* stack : {GlobalCanvas::MainStack(), GlobalCanvas::StoryStack()}) stack->Clear();
    game.open(Prefab::Title);
    player.step(1);
    player.tap("TitleView._touchBlocker");
    const auto& stories = *GlobalCanvas::Instance()->_storyContainer;
    // Waits about 30 seconds, 300 steps of 0.1, and agrees on the way if the game asks whether to
    // go on.
    for (int i = 0; stories.childItems().isEmpty(); i++) {
        if (i == 300) throw ScriptError("no story goes on");
        if (player.reaches("TutorialConfirmView._go")) player.tap("TutorialConfirmView._go");
        player.step(0.1);
    }
    const QString next = stories.childItems().last()->objectName();
    if (next != story) throw ScriptError("it goes on with " + next.toStdString());
}

// Until what is wanted has been free for a second: some dialogs come one after the other.
static void through(Player& player, const QString& what, double seconds) {
    const double end = tasks::seconds + seconds;
    // Counts steps of 0.1 seconds in a row in which the wanted thing was free; ten of them end the
    // loop.
    for (int free = 0; free < 10; player.step(0.1)) {
        if (tasks::seconds > end) throw ScriptError("something still lies over \"" + what.toStdString() + "\"");
        const bool story = !GlobalCanvas::Instance()->_storyContainer->childItems().isEmpty();
        // Anything in the way sets the count back to 0, so a dialog that comes after half a second
        // starts the second anew.
        free = !story && !player.shows("OK") && player.reaches(what) ? free + 1 : 0;
        if (story) player.touch({960, 300});
        else
            for (auto* yes : {"OK", "StaffLikeabilityLevelUpView._receiveButton", "TreasureReportView._cancel",
                              "NewsPopupView._close", "WebPageView._closeButton", "UIBack._back",
                              "ConfirmDialogView._ok", "TitleView._touchBlocker"})
                if (!what.startsWith(QString(yes).section('.', 0, 0)) && player.reaches(yes)) player.tap(yes);
    }
}

static void readStory(Player& player) {
    // Two limits: 100 steps of 0.1 seconds for the story to begin, then 500 touches for it to end.
    // The first loop is needed because a story may come a moment after the command before it.
    const auto& stories = *GlobalCanvas::Instance()->_storyContainer;
    for (int i = 0; stories.childItems().isEmpty(); i++, player.step(0.1))
        if (i == 100) throw ScriptError("no story begins");
    for (int i = 0; !stories.childItems().isEmpty(); i++, player.touch({960, 300}))
        if (i == 500) throw ScriptError("the story does not end");
}

// Writes down every sales day, so that a strange one can become a test.
static struct DayRecorder {
    // Holds one day: the next sales scene overwrites it, finished or not.
    replay::Replay day;
    Owner mine;
    void listen() {
        // Has to be called before the first scene that matters, since scenes already loaded are
        // not looked at. Scenes without a sales controller are passed over.
        SceneTransitionManager::Instance().OnSceneLoaded().subscribe(mine, [this](BaseView* scene) {
            for (auto& controller : scene->controllers())
                if (auto* sales = dynamic_cast<SalesSceneController*>(controller.get())) write(*sales->Model);
        });
    }
    void write(SalesModel& model) {
        // The start of the day is written down when the scene has loaded; what the player uses is
        // added with its tick, and the outcome follows when the sale finishes. A replay needs
        // these three.
        day = replay::record(TransitionParameter::Instance().Sales, DataManager::Master);
        model.OnUseBooster().subscribe(mine, [this, &model](ItemType type) {
            day.actions.push_back({model.ElapsedTick, type == ItemType::StaffRecovery ? "recover" : "boost"});
        });
        model.OnFinishSale().subscribe(mine, [this, &model] { day.outcome = replay::outcomeOf(model); });
    }
    void keep(const std::string& file) {
        // A day just begun has no closing tick yet, even if one before it was finished.
        if (day.outcome.closing_tick == 0) throw ScriptError("no sales day has ended yet");
        // Played again before it is written, so that a file that is kept surely leads to the
        // outcome it names.
        if (replay::play(day) != day.outcome) throw ScriptError("the day ends otherwise when it is played again");
        QDir().mkpath(QFileInfo(QString::fromStdString(file)).path());
        if (!files::write(file, toJson(day), false)) throw ScriptError("cannot write " + file);
    }
} recorder;

// Carries out one command that has no block; those with a block are handled in play(). Where a
// missing number must not pass for 0, as with touch and drag, at() is called for the last word
// first, as it throws and number() does not.
static void perform(Player& player, Game& game, ServerProcess& server, const Line& line) {
    const QString& word = line.words[0];
    if (word == "back") player.back();
    else if (word == "arrive") player.arrive();
    else if (word == "print") std::fputs(player.print().toUtf8(), stdout);
    else if (word == "tap") player.tap(line.at(1));
    else if (word == "hold") player.tap(line.at(1), line.number(2, 0.7));
    else if (word == "touch") line.at(2), player.touch({line.number(1, 0), line.number(2, 0)});
    else if (word == "drag") line.at(3), player.drag(line.at(1), {line.number(2, 0), line.number(3, 0)});
    else if (word == "pinch") player.pinch(line.at(1), line.number(2, 2));
    else if (word == "wheel") player.wheel(line.at(1), line.number(2, 1));
    else if (word == "type") player.type(line.at(1));
    else if (word == "wait") player.wait(line.at(1), line.number(2, 10));
    else if (word == "read") readStory(player);
    else if (word == "through") through(player, line.at(1), line.number(2, 60));
    else if (word == "gone") player.waitGone(line.at(1), line.number(2, 10));
    else if (word == "step") player.step(line.number(1, 0));
    else if (word == "haste") SalesSceneController::Haste = std::max(1, int(line.number(1, 1)));
    else if (word == "kill") ::kill(pid_t(server.id()), SIGKILL), std::raise(SIGKILL);
    else if (word == "keep") recorder.keep(line.at(1).toStdString());
    else if (word == "picture") player.picture(line.at(1));
    else if (word == "server") command(game, server, line);
    else if (word == "stories") playAll(player, game);
    else if (word == "killed") kill(player, game, line.at(1));
    else if (word == "checkpoint") UserManager::Instance().User.UpdateTutorialCheckPoint(int(line.number(1, 0)));
    else if (word == "follow") follow(player, game, line.at(1), line.number(2, 300));
    else if (word == "story") GlobalCanvas::Instance()->mine.start(play(line.at(1).toStdString()));
    else if (word == "expect") {
        line.at(1);
        if (std::none_of(line.words.begin() + 1, line.words.end(), [&](auto& what) { return player.shows(what); }))
            throw ScriptError("\"" + line.at(1).toStdString() + "\" does not show");
    } else if (word == "open") {
        // The first prefab of that name is opened and ends the command; getting past the loop
        // means that none bears it.
        for (auto key : PrefabRegister::Keys())
            if (PrefabRegister::Name(key) == line.at(1).toStdString()) return game.open(key);
        throw ScriptError("no scene is called \"" + line.at(1).toStdString() + "\"");
    } else throw ScriptError("unknown command \"" + word.toStdString() + "\"; see playtest --help");
}

static std::map<std::string, int> asked; // how often the game has sent a request to each path

static QString script;  // its name
// Counts up while main() reads the script and is then set by play() for each command, so that
// complain() names the right line in both phases.
static int playing = 0; // the line
static bool failed = false;
// Prints the fault with what is on the screen and remembers it for the exit code, but does not
// throw: the caller decides whether the script goes on.
static void complain(const std::string& what, Player& player) {
    std::fprintf(stderr, "%s:%d: %s\n%s\n", qPrintable(script), playing, what.c_str(), qPrintable(player.print()));
    failed = true;
}

// Declared ahead because blocks are nested: play() calls failing(), repeat() and errands(), and
// these call play() again for the lines inside.
static void play(Player& player, Game& game, ServerProcess& server, std::span<const Line> lines);

// Goes the way once with a fault on one path and checks three things: the message fits the kind of
// fault, it shows once, and the request went out once. It expects the title at the start and ends
// there.
static void failOnce(Player& player, Game& game, ServerProcess& server, const std::string& path,
                     const std::string& kind, std::span<const Line> way) {
    // Leading "server" lines are carried out while still on the title, so that home is loaded
    // after the server has been changed.
    for (; way.front().words[0] == "server"; way = way.subspan(1)) play(player, game, server, way.first(1));
    // A way that begins with something on the title starts there; for others home is opened first.
    if (!way.front().at(1).startsWith("TitleView.")) {
        player.tap("TitleView._touchBlocker");
        through(player, "HomeView._store", 20);
    }
    const QJsonObject fault{{"path", QString::fromStdString(path)},
                            {"kind", QString::fromStdString(kind)},
                            {"after", 1},
                            {"times", -1}, // the engine itself may repeat a question that changes nothing
                            {"code", int(ApiErrorCode::UnexpectedRecordError)}};
    waitFor(game, server.address() + "/test/fault", fault);
    // Emptied after home has been reached, so that the requests on the way there do not count.
    asked.clear();
    play(player, game, server, way);
    const bool connection = kind == "lost" || kind == "cut";
    const auto message = TextManager::Get(connection ? "def_api_error_connection" : "def_api_error");
    player.wait("MessageDialogView._message", 20);
    // The fault is taken back while the dialog still stands: its button leads to the title, and
    // what the game asks from there on should be answered again.
    waitFor(game, server.address() + "/test/fault", {});
    // Line breaks and runs of blanks in the text become single blanks, the form in which it is
    // looked for on the screen.
    player.wait(QString::fromStdString(message).simplified(), 1);
    if (player.print().count("MessageDialogView._message") > 1) throw ScriptError("the player is told twice");
    player.tap("MessageDialogView._button");
    player.wait("TitleView._touchBlocker", 10);
    player.step(1);
    // Checked last, after the title has stood for a second, so that a late repetition is still
    // counted. 0 means that the way did not lead to the request at all, 2 that it was asked again.
    if (asked[path] != 1) throw ScriptError(path + " was asked " + std::to_string(asked[path]) + " times");
}

// The second at the start gives a change of scene that is under way some time to end before the
// title is looked for.
static void toTitle(Player& player) {
    player.step(1);
    if (!player.shows("TitleView._touchBlocker")) SceneTransitionManager::Instance().TransitionToTitle();
    player.wait("TitleView._touchBlocker", 10);
    player.step(1);
}

// Plays the block once for each kind of fault and puts the player's state back after each, whether
// it went well or not.
static void failing(Player& player, Game& game, ServerProcess& server, const Line& line, std::span<const Line> way) {
    static const std::vector<std::string> kinds{"lost", "cut", "error", "garbage"};
    // Lives through the whole run: without KIND, each "failing" of the script takes the next kind.
    // In English the first three get error, garbage and lost; otherwise the row begins with lost.
    static size_t turn = Language::Current == "en" ? 2 : 0; // both languages together try more
    const std::string path = line.at(1).toStdString(), kind = line.words.value(2).toStdString();
    // Taken before anything is played; each kind thus starts from the same state of the server.
    const auto before = playerOf(game, server);
    toTitle(player);
    for (auto& one : kind == "all" ? kinds : std::vector{kind.empty() ? kinds[turn++ % kinds.size()] : kind}) {
        // A fault is caught here rather than in main(), so that the remaining kinds and the rest
        // of the script still run. The server is healed and the dialog closed before the way back
        // to the title, which would fail otherwise.
        try {
            failOnce(player, game, server, path, one, way);
        } catch (const ScriptError& e) { // the others are of interest, too
            complain(path + ", " + one + ": " + e.what(), player);
            waitFor(game, server.address() + "/test/fault", {});
            if (player.reaches("MessageDialogView._button")) player.tap("MessageDialogView._button");
            toTitle(player);
        }
        waitFor(game, server.address() + "/test/player", before);
    }
}

static void repeat(Player& player, Game& game, ServerProcess& server, const Line& line, std::span<const Line> lines) {
    std::vector<size_t> used; // bytes after each time
    for (int times = int(line.number(1, 1)); times > 0; --times) {
        play(player, game, server, lines);
        // Bytes in use on the heap plus those in blocks that were mapped separately; large blocks
        // would be missed without the second number.
        const auto memory = mallinfo2();
        used.push_back(memory.uordblks + memory.hblkhd);
    }
    // The first times fill what is kept on purpose; later on some is freed now and then only.
    const size_t third = used.size() / 3;
    // Fewer than nine times leave thirds of less than three values, too few for a median that
    // means something.
    if (third < 3) return;
    // The median of a third: one high or low value in it does not shift the result.
    const auto usual = [&](size_t from) {
        std::vector<size_t> part(used.begin() + from, used.begin() + from + third);
        std::ranges::sort(part);
        return double(part[third / 2]);
    };
    // Compares the middle third with the last and divides by the times between them. With nine
    // times, 20,000,000 and 21,200,000 bytes give 400,000 for each time, which is over the limit.
    const double growth = (usual(2 * third) - usual(third)) / double(third);
    if (growth > 300'000) throw ScriptError("each time takes " + std::to_string(int(growth)) + " bytes more");
}

static std::unique_ptr<Ledger> ledger; // of a script with --deaths
// Taken from --days in main() before the errands begin.
static int daysOfErrands = 1;

// From wherever an errand or a death has left the player.
static void goHome(Player& player) {
    // Tries for ten seconds at a time to clear the way to home and presses back between the tries.
    // While the clock of a sales day shows, it does not press back but lets the day run on. The
    // fault is passed on once 600 seconds are over.
    for (const double end = tasks::seconds + 600;;) {
        try {
            return through(player, "HomeView._salesButton", 10);
        } catch (const ScriptError&) {
            if (tasks::seconds > end) throw;
            if (!player.shows("SalesGameView._clock")) player.back();
        }
    }
}

static void errands(Player& player, Game& game, ServerProcess& server, std::span<const Line> lines) {
    if (!ledger) throw ScriptError("errands need the option --deaths");
    auto& notes = ledger->notes;
    // Goes home, has the ledger compare its books and gives the number of the current day. Any
    // difference it finds ends the errands at once.
    const auto count = [&] {
        goHome(player);
        if (player.reaches("HomeView._assign")) player.tap("HomeView._staff"); // a menu that was left open
        Owner owner;
        // The comparison asks the server and gets its answers while frames run, so the game is
        // driven on until it is done.
        for (auto compared = on(owner, ledger->compare()); !compared.done();) game.frames.test(1);
        if (!ledger->fault.empty()) throw ScriptError(ledger->fault);
        return ledger->player()["day"].toObject()["number"].toInt();
    };
    std::vector<std::span<const Line>> all;
    for (size_t i = 0, begin = 0; i < lines.size(); i++)
        if (lines[i].words[0] == "errand") begin = i + 1;
        else if (lines[i].words[0] == "end") all.push_back(lines.subspan(begin, i - begin));
    SalesSceneController::Haste = 40;
    // Set once and kept in the notes, so that a new life works towards the same day: begun on day
    // 3 with --days 2, the goal is day 5 however often the game dies.
    if (!notes.contains("last day")) notes["last day"] = count() + daysOfErrands;
    while (count() < notes["last day"].toInt() || !ledger->isOver()) {
        // The turn is moved on before the errand is played. An errand that a death cuts short is
        // therefore not the first of the next life.
        const int turn = notes["turn"].toInt(), deaths = ledger->deaths();
        // The same remainder picks the block below: with seven errands, turn 9 plays the one with
        // index 2.
        const QString name = QString::number(turn % int(all.size()));
        notes["turn"] = turn + 1;
        // One that was cut short, or came to its end, may find nothing to do the next time.
        QJsonObject ways = notes["ways"].toObject();
        const bool first = !ways.contains(name);
        ways[name] = "";
        notes["ways"] = ways;
        // Stored before the errand is played, since SIGKILL leaves no chance to do it afterwards.
        ledger->save();
        try {
            play(player, game, server, all[size_t(turn) % all.size()]);
        } catch (const ScriptError& e) {
            if (first && deaths == ledger->deaths()) ways[name] = QString("line %1: %2").arg(playing).arg(e.what());
            notes["ways"] = ways;
        }
    }
    const auto ways = notes["ways"].toObject();
    for (auto& way : ways)
        if (!way.toString().isEmpty())
            complain("an errand does not come to its end, " + way.toString().toStdString(), player);
    std::printf("%d deaths, %d requests, %d errands\n", ledger->deaths(), ledger->booked(), notes["turn"].toInt());
}

// Goes through the lines in order. A command with a block is given the lines up to its own "end"
// and the walk goes on behind that; a fault leaves as an exception and skips the rest.
static void play(Player& player, Game& game, ServerProcess& server, std::span<const Line> lines) {
    for (size_t i = 0; i < lines.size(); i++) {
        playing = lines[i].place;
        const QString& word = lines[i].words[0];
        if (word != "failing" && word != "repeat" && word != "errands") {
            perform(player, game, server, lines[i]);
            continue;
        }
        // Afterwards, end is the index behind the matching "end". With "repeat" at 4, a tap at 5
        // and "end" at 6 it becomes 7.
        size_t end = i + 1;
        for (int depth = 1; depth > 0; end++) {
            if (end == lines.size()) throw ScriptError(word.toStdString() + " has no end");
            const QString& inner = lines[end].words[0];
            // Blocks inside raise the depth, so that their "end" does not close the outer one.
            depth += inner == "end" ? -1 : inner == "failing" || inner == "repeat" || inner == "errand";
        }
        // Leaves out both the command and its "end": in that example it begins at 5 and has 7 - 4
        // - 2 = 1 line.
        const auto block = lines.subspan(i + 1, end - i - 2);
        if (word == "errands") errands(player, game, server, block);
        else (word == "failing" ? failing : repeat)(player, game, server, lines[i], block);
        // On the "end" itself; the loop's own step then leads past it.
        i = end - 1;
    }
}

int main(int argc, char** argv) {
    // Has to be set before the application object exists, as that picks its platform when it is
    // made. A value from outside is respected, for those who want to watch.
    if (!qEnvironmentVariableIsSet("QT_QPA_PLATFORM")) qputenv("QT_QPA_PLATFORM", "offscreen");
    prepareQt();
    const QStringList arguments(argv, argv + argc);
    if (arguments.contains("--help") || argc < 2) return std::fputs(help, stdout), 0;

    QCommandLineParser options;
    const QCommandLineOption language("language", "", "L"), data("data", "", "DIR"),
        size("size", "", "WxH", "1920x1080"), state("player", "", "FILE"), tutorial("tutorial"),
        bonuses("login-bonuses"), debug("debug"), deaths("deaths", "", "N"), days("days", "", "N", "1"),
        seed("seed", "", "N", "1");
    options.addOptions({language, data, size, state, tutorial, bonuses, debug, deaths, days, seed});
    if (!options.parse(arguments) || options.positionalArguments().size() != 1)
        return fail("playtest takes one script; see playtest --help");
    script = options.positionalArguments().first();
    QFile file(script);
    if (script == "-" ? !file.open(stdin, QFile::ReadOnly) : !file.open(QFile::ReadOnly))
        return fail("The script " + script.toStdString() + " cannot be read.");
    const QString text = QString::fromUtf8(file.readAll());
    // The options of the first line are put before those of the command line. The parser gives the
    // last value of an option, so with --size in both, the command line wins. The line begins with
    // #, so it is a comment when the commands are read.
    if (text.startsWith("#!") &&
        !options.parse(arguments.first(1) + text.section('\n', 0, 0).mid(2).split(' ', Qt::SkipEmptyParts) +
                       arguments.sliced(1)))
        return fail("The first line of " + script.toStdString() + " has an unknown option; see playtest --help");
    // Two to four digits each without a leading zero, so 10 to 9999.
    static const QRegularExpression form("^([1-9]\\d{1,3})x([1-9]\\d{1,3})$");
    const auto sides = form.match(options.value(size));
    if (!sides.hasMatch()) return fail("--size takes width and height, such as 1920x1080.");
    if (const auto problem = checkLanguage(options.value(language)); !problem.empty()) return fail(problem);

    // Made before the lives are forked, so that they share one folder. A life that ends by SIGKILL
    // does not run the destructor, and the next one finds the state in place.
    QTemporaryDir own;
    const std::string folder = (options.isSet(data) ? options.value(data) : own.path()).toStdString();
    if (const auto problem = checkFolder(QDir(QString::fromStdString(folder))); !problem.empty())
        return fail(problem);
    const bool mortal = options.isSet(deaths);
    // The parent stays in this loop and starts one child after the other; a child leaves it at
    // once and plays. With --deaths 5, it counts from 25 down to 0, which allows 26 processes.
    // This comes before the application object, as each life needs its own.
    for (int lives = 3 * options.value(deaths).toInt() + 10; mortal; --lives) { // each is a process of its own
        const pid_t life = fork();
        if (life == 0) break;
        int end = 0;
        waitpid(life, &end, 0);
        // A life that ends by itself has finished the script, and its exit code becomes that of
        // the whole run. A SIGKILL is a wanted death and leads to the next life; another signal is
        // a crash.
        if (WIFEXITED(end)) return WEXITSTATUS(end);
        if (WTERMSIG(end) != SIGKILL) return fail("The game has crashed.");
        if (lives == 0) return fail("The game dies more often than it should.");
    }
    // If the parent goes, the kernel kills this child as well, so that no game is left running
    // alone. The setting is not inherited through fork, so the child makes it itself.
    if (mortal) prctl(PR_SET_PDEATHSIG, SIGKILL);

    QGuiApplication app(argc, argv);
    // Has to be chosen before the first window is made; the offscreen platform then draws without
    // a graphics card.
    if (app.platformName() == "offscreen") QQuickWindow::setGraphicsApi(QSGRendererInterface::Software);
    // Declared before the game, so that it is destroyed after it.
    ServerProcess server;
    const auto problem = server.start({.program = TARVIK_BUILD "/server/tarvik-server",
                                       .data = folder + "/server",
                                       .content = TARVIK_BUILD "/content",
                                       .test = true,
                                       .tutorial = options.isSet(tutorial),
                                       .loginBonuses = options.isSet(bonuses)});
    if (!problem.empty()) return fail(problem);
    Game game({.data = folder + "/player",
               .content = TARVIK_BUILD "/content",
               .templates = TARVIK_SOURCE "/src",
               .server = server.address(),
               .language = options.value(language).toStdString(),
               .debug = options.isSet(debug),
               .window = {sides.captured(1).toInt(), sides.captured(2).toInt()}});
    if (options.isSet(state)) {
        // Looked up from the folder of the script, not from the current one; an absolute name is
        // taken as it is.
        QFile kept(QFileInfo(script).dir().filePath(options.value(state)));
        if (!kept.open(QFile::ReadOnly) || waitFor(game, server.address() + "/test/newcomer",
                                                   QJsonDocument::fromJson(kept.readAll()).object()) != 200)
            return fail("The file " + options.value(state).toStdString() + " holds no state of a player.");
    }
    game.frames.drawn = 20; // nobody looks, and a picture draws itself
    Player player(game);
    // Before any line is played, so that the first sales day is recorded, too.
    recorder.listen();
    outside.http = [](HttpRequest request) {
        // The key is the path without the server's address and the query: /login?a=1 counts as
        // /login. Without a question mark the rest of the address is taken. What the script itself
        // asks through waitFor() does not pass here and is not counted.
        ++asked[request.url.substr(outside.server.size(), request.url.find('?') - outside.server.size())];
        // Once there is a ledger, the game's requests go through it; before that, and without
        // --deaths, they go straight out.
        return ledger ? ledger->send(std::move(request)) : httpSend(std::move(request));
    };
    std::vector<Line> lines;
    try {
        // The script is read to its end before the first command is played, so a quote left open
        // in the last line is found before anything happens. Lines without words are dropped but
        // counted.
        for (const QString& one : text.split('\n')) {
            playing++;
            if (Line line{words(one), playing}; !line.words.isEmpty()) lines.push_back(line);
        }
        std::span<const Line> rest = lines;
        if (mortal) {
            // What stands before "errands" is preparation: the first life plays it without a
            // ledger, and later ones skip it. Without that word, all lines count as preparation.
            const auto errands = std::ranges::find(lines, "errands", [](auto& line) { return line.words[0]; });
            const auto begin = size_t(errands - lines.begin());
            // The ledger's file tells that an earlier life, or an earlier run in the same --data
            // folder, has got this far.
            const bool again = files::exists(folder + Ledger::File);
            if (!again) play(player, game, server, rest.first(begin));
            rest = rest.subspan(begin);
            // Made after the preparation, whose requests are therefore not booked.
            ledger =
                std::make_unique<Ledger>(server, folder, options.value(deaths).toInt(), options.value(seed).toUInt());
            daysOfErrands = options.value(days).toInt();
            game.frames.onFrame = [](double) { ledger->frame(); };
            // A later life has skipped the lines that opened the game, so the title is opened
            // here; errands() finds the way home from there.
            if (again) game.open(Prefab::Title);
        }
        play(player, game, server, rest);
    } catch (const ScriptError& e) { complain(e.what(), player); }
    // Turns into 0 or 1. Faults that were only complained about count as well, even if the script
    // came to its end.
    return failed;
}
