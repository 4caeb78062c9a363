/*
 * Makes one request fail on purpose and checks that the player is told once and that the game asks
 * once. failing notes the server's player, goes to the title and runs failOnce for each chosen
 * kind of fault; failOnce leads the game to the request through enter and play, checks the message
 * and follows the game back to the title. After each kind the server gets the noted player back,
 * so the next one starts from the same state.
 */
#include "api/endpoints.h"
#include "data/text_manager.h"
#include "playtest.h"
#include "ui/shell/scenes.h"
#include "ways.h"

void Playtest::enter(std::span<const Line>& way) {
    // The span is taken by reference: server lines played here are gone for the caller too, whose
    // later play(way) does not do them twice.
    for (; way.front().words[0] == "server"; way = way.subspan(1)) play(way.first(1));
    if (way.front().at(1).startsWith("TitleView.")) return;
    _finger.tap("TitleView._touchBlocker");
    through(_finger, "HomeView._store", 20);
}

void Playtest::failOnce(const std::string& path, const std::string& kind, std::span<const Line> way) {
    enter(way);
    const QJsonObject fault{{"path", QString::fromStdString(path)},
                            {"kind", QString::fromStdString(kind)},
                            {"after", 1},
                            {"times", -1}, // the engine itself may repeat a question that changes nothing
                            {"code", int(ApiErrorCode::UnexpectedRecordError)}};
    waitFor(_server.address() + "/test/fault", fault);
    // Cleared after enter, so that what was asked on the way home does not count.
    _asked.clear();
    play(way);
    const bool connection = kind == "lost" || kind == "cut";
    const auto message = TextManager::Get(connection ? "def_api_error_connection" : "def_api_error");
    _finger.wait("MessageDialogView._message", 20);
    waitFor(_server.address() + "/test/fault", {});
    _finger.wait(QString::fromStdString(message).simplified(), 1);
    if (_finger.print().count("MessageDialogView._message") > 1) throw ScriptError("the player is told twice");
    _finger.tap("MessageDialogView._button");
    _finger.wait("TitleView._touchBlocker", 10);
    _finger.step(1);
    // Zero fails as well: then the way did not lead to the request.
    if (_asked[path] != 1) throw ScriptError(path + " was asked " + std::to_string(_asked[path]) + " times");
}

void Playtest::toTitle() {
    _finger.step(1);
    if (!_finger.shows("TitleView._touchBlocker")) SceneTransitionManager::Instance().TransitionToTitle();
    _finger.wait("TitleView._touchBlocker", 10);
    _finger.step(1);
}

void Playtest::failing(const Line& line, std::span<const Line> way) {
    static const std::vector<std::string> kinds{"lost", "cut", "error", "garbage"};
    // Goes on from call to call, but a given KIND leaves it alone. In English the first three
    // calls without one try error, garbage and lost, otherwise lost, cut and error.
    static size_t turn = Language::Current == "en" ? 2 : 0; // both languages together try more
    const std::string path = line.at(1).toStdString(), kind = line.words.value(2).toStdString();
    const auto before = playerOf();
    toTitle();
    for (auto& one : kind == "all" ? kinds : std::vector{kind.empty() ? kinds[turn++ % kinds.size()] : kind}) {
        try {
            failOnce(path, one, way);
        } catch (const ScriptError& e) { // the others are of interest, too
            complain(path + ", " + one + ": " + e.what());
            waitFor(_server.address() + "/test/fault", {});
            if (_finger.reaches("MessageDialogView._button")) _finger.tap("MessageDialogView._button");
            toTitle();
        }
        waitFor(_server.address() + "/test/player", before);
    }
}
