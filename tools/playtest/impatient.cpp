#include "playtest.h"

// The back key at every moment between the last touch and what it leads to: once the server has been asked, that
// shows.
void Playtest::impatient(const Line& line, std::span<const Line> lines) {
    const std::string path = line.at(1).toStdString();
    const QString& outcome = line.at(2);
    const auto before = playerOf();
    for (double at = 0; at < 5; at += 0.05) {
        waitFor(_server.address() + "/test/player", before);
        toTitle();
        auto way = lines;
        enter(way);
        _asked.clear();
        play(way);
        _finger.step(at);
        if (_finger.shows(outcome)) break;
        _finger.backNow();
        if (_asked[path] == 0) _finger.step(1);
        if (_asked[path] == 0) continue; // it was taken back in time
        _finger.wait(outcome, 10);
    }
    if (_asked[path] == 0) throw ScriptError(path + " is not asked");
    waitFor(_server.address() + "/test/player", before);
    toTitle();
}
