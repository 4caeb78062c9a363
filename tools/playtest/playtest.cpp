/*
 * Plays the lines of a script: play gives plain commands to perform and hands blocks up to their
 * "end" to failing, impatient, repeat or errands, some of which call play again for the lines
 * inside. Meanwhile the game's requests run through sendFromGame, which counts them by path,
 * passes them to the ledger if there is one, and holds the answers back by _latency. A ScriptError
 * ends the play unless a caller catches it; complain only reports and marks the run as failed.
 */
#include "playtest.h"
#include "engine/http.h"
#include "player/user_manager.h"
#include "screens/sales/sales.h"
#include "ways.h"
#include <csignal>
#include <malloc.h>

Playtest::Playtest(Game& game, ServerProcess& server, QString script)
    : _game(game), _server(server), _finger(game), _script(std::move(script)) {
    game.frames.drawn = 20; // nobody looks, and a picture draws itself
    _recorder.listen();
    // The function holds on to this object, which is why the destructor has to put httpSend back.
    outside.http = [this](HttpRequest request) { return sendFromGame(std::move(request)); };
}

Task<HttpAnswer> Playtest::sendFromGame(HttpRequest request) {
    // Counts by path alone: "/login?x=1" goes under "/login". Without a question mark the length
    // becomes huge, and substr stops at the end. It must precede the next line, which moves the
    // request away.
    ++_asked[request.url.substr(outside.server.size(), request.url.find('?') - outside.server.size())];
    auto answer = co_await (_ledger ? _ledger->send(std::move(request)) : httpSend(std::move(request)));
    // Waits after the answer is there, so the server has long acted while the game still waits.
    co_await delay(_latency);
    co_return answer;
}

Playtest::~Playtest() { // the game may live on for a moment
    outside.http = httpSend;
    _game.frames.onFrame = {};
}

void Playtest::complain(const std::string& what) {
    std::fprintf(stderr, "%s:%d: %s\n%s\n", qPrintable(_script), _playing, what.c_str(), qPrintable(_finger.print()));
    failed = true;
}

void Playtest::perform(const Line& line) {
    const QString& word = line.words[0];
    if (word == "back") line.words.size() > 1 ? _finger.backNow() : _finger.back();
    else if (word == "arrive") _finger.arrive();
    else if (word == "print") std::fputs(_finger.print().toUtf8(), stdout);
    else if (word == "tap") _finger.tap(line.at(1));
    else if (word == "hold") _finger.tap(line.at(1), line.number(2, 0.7));
    else if (word == "touch") line.at(2), _finger.touch({line.number(1, 0), line.number(2, 0)});
    else if (word == "drag") line.at(3), _finger.drag(line.at(1), {line.number(2, 0), line.number(3, 0)});
    else if (word == "pinch") _finger.pinch(line.at(1), line.number(2, 2));
    else if (word == "wheel") _finger.wheel(line.at(1), line.number(2, 1));
    else if (word == "type") _finger.type(line.at(1));
    else if (word == "wait") _finger.wait(line.at(1), line.number(2, 10));
    else if (word == "read") readStory(_finger);
    else if (word == "through") through(_finger, line.at(1), line.number(2, 60));
    else if (word == "gone") _finger.waitGone(line.at(1), line.number(2, 10));
    else if (word == "step") _finger.step(line.number(1, 0));
    else if (word == "haste") SalesSceneController::Haste = std::max(1, int(line.number(1, 1)));
    else if (word == "kill") ::kill(pid_t(_server.id()), SIGKILL), std::raise(SIGKILL);
    else if (word == "keep") _recorder.keep(line.at(1).toStdString());
    else if (word == "picture") _finger.picture(line.at(1));
    else if (word == "slow") _latency = line.number(1, 0);
    else if (word == "server") command(line);
    else if (word == "stories") tellAll(_finger, _game);
    else if (word == "killed") dieAndGoOn(_finger, _game, line.at(1));
    else if (word == "checkpoint") UserManager::Instance().User.UpdateTutorialCheckPoint(int(line.number(1, 0)));
    else if (word == "follow") follow(_finger, _game, line.at(1), line.number(2, 300));
    else if (word == "story") GlobalCanvas::Instance()->mine.start(tell(line.at(1).toStdString()));
    else if (word == "expect") {
        line.at(1);
        // One name that shows is enough, so a line can list the wording of both languages.
        if (std::none_of(line.words.begin() + 1, line.words.end(), [&](auto& what) { return _finger.shows(what); }))
            throw ScriptError("\"" + line.at(1).toStdString() + "\" does not show");
    } else if (word == "open") {
        for (auto& key : PrefabKey::All())
            if (line.at(1) == key.Name) return _game.open(key);
        throw ScriptError("no scene is called \"" + line.at(1).toStdString() + "\"");
    } else throw ScriptError("unknown command \"" + word.toStdString() + "\"; see playtest --help");
}

void Playtest::repeat(const Line& line, std::span<const Line> lines) {
    std::vector<size_t> used; // bytes after each time
    for (int times = int(line.number(1, 1)); times > 0; --times) {
        play(lines);
        const auto memory = mallinfo2();
        // hblkhd adds the large blocks that malloc maps on their own and uordblks leaves out.
        used.push_back(memory.uordblks + memory.hblkhd);
    }
    // The first times fill what is kept on purpose; later on some is freed now and then only.
    const size_t third = used.size() / 3;
    // Fewer than nine times give thirds too small to judge.
    if (third < 3) return;
    // The median of a third, so that a single outlier does not count.
    const auto usual = [&](size_t from) {
        std::vector<size_t> part(used.begin() + from, used.begin() + from + third);
        std::ranges::sort(part);
        return double(part[third / 2]);
    };
    // The middles of the last two thirds lie a third apart. With 12 times, 50 MB and then 54 MB
    // make 4 MB over 4 times, 1 MB each, which fails. As doubles, shrinking memory gives a
    // negative growth instead of wrapping round.
    const double growth = (usual(2 * third) - usual(third)) / double(third);
    if (growth > 300'000) throw ScriptError("each time takes " + std::to_string(int(growth)) + " bytes more");
}

void Playtest::play(std::span<const Line> lines) {
    for (size_t i = 0; i < lines.size(); i++) {
        _playing = lines[i].place;
        const QString& word = lines[i].words[0];
        if (word != "failing" && word != "impatient" && word != "repeat" && word != "errands") {
            perform(lines[i]);
            continue;
        }
        size_t end = i + 1;
        // Looks for the "end" of this very block, counting inner ones, and stops one line behind
        // it.
        for (int depth = 1; depth > 0; end++) {
            if (end == lines.size()) throw ScriptError(word.toStdString() + " has no end");
            const QString& inner = lines[end].words[0];
            depth += inner == "end"
                         ? -1
                         : inner == "failing" || inner == "impatient" || inner == "repeat" || inner == "errand";
        }
        const auto block = lines.subspan(i + 1, end - i - 2);
        if (word == "errands") errands(block);
        else if (word == "failing") failing(lines[i], block);
        else if (word == "impatient") impatient(lines[i], block);
        else repeat(lines[i], block);
        i = end - 1;
    }
}
