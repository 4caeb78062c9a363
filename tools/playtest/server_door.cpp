/*
 * Turns the words of a script line into a JSON order, posts it to the game server under /test/ and
 * waits for the answer. The waiting runs the game's frames, because the request is a coroutine
 * that has to go on while the script stands still. Any status but 200 ends the script line with a
 * ScriptError.
 */
#include "engine/http.h"
#include "playtest.h"
#include <QJsonArray>
#include <QJsonDocument>

static Task<> tell(HttpRequest request, HttpAnswer& answer) { answer = co_await httpSend(std::move(request)); }

HttpAnswer Playtest::waitFor(HttpRequest request) {
    HttpAnswer answer;
    // The value -1 means that no answer is there yet; tell overwrites the whole answer through its
    // reference, and the loop ends once the status is 0 or more.
    answer.status = -1;
    Owner owner;
    owner.start(tell(std::move(request), answer));
    while (answer.status < 0) _game.frames.test(1);
    return answer;
}

int Playtest::waitFor(const std::string& url, const QJsonObject& what) {
    const std::string body = QJsonDocument(what).toJson(QJsonDocument::Compact).toStdString();
    return waitFor({.method = "POST", .url = url, .headers = {{"Content-Type", "application/json"}}, .body = body})
        .status;
}

QJsonObject Playtest::playerOf() {
    const auto answer = waitFor({.method = "GET", .url = _server.address() + "/test/player"});
    return QJsonDocument::fromJson(QByteArray::fromStdString(answer.body)).object();
}

// A date is tried before a number for "clock": 2026-01-28 sets the start of that day in local
// time, while 1.5 moves the clock by 5400 seconds. For "maintenance", 10 means until 600 seconds
// from now, and no number or 0 sends 0. "healthy" posts an empty order to the address of "fault".
void Playtest::command(const Line& line) {
    const QString& what = line.at(1);
    if (what == "stop") return _server.stop();
    QString path = what;
    QJsonObject order;
    if (what == "fault") order = {{"path", line.at(2)}, {"kind", line.at(3)}, {"times", int(line.number(4, 1))}};
    else if (what == "healthy") path = "fault";
    else if (what == "maintenance")
        order = {{"until", line.number(2, 0) > 0 ? double(outside.now()) + 60 * line.number(2, 0) : 0}};
    else if (what == "update") order = {{"required", line.at(2) == "on"}};
    else if (const auto day = QDate::fromString(line.at(2), Qt::ISODate); what == "clock" && day.isValid())
        order = {{"now", day.startOfDay().toSecsSinceEpoch()}};
    else if (what == "clock") order = {{"advance", int(3600 * line.number(2, 0))}};
    else if (what == "player") {
        // QJsonDocument takes only an array or an object at the top, so the brackets let a plain
        // value such as 500 or true through; changed[0] takes it out again.
        const auto changed = QJsonDocument::fromJson("[" + line.at(3).toUtf8() + "]");
        if (!changed.isArray()) throw ScriptError(line.at(3).toStdString() + " is no JSON");
        order = playerOf();
        const QString member = line.at(2).section('.', 0, 0), part = line.at(2).section('.', 1);
        // A QJsonObject hands out copies, so the inner object is changed apart and then put back.
        // For "a.b" the member is "a" and the part "b"; without a dot the part is empty and the
        // value replaces the whole member.
        QJsonObject whole = order[member].toObject();
        whole[part] = changed[0];
        order[member] = part.isEmpty() ? changed[0] : whole;
    } else if (what == "dice") {
        QJsonArray percents;
        // The words from the third on become whole numbers in their order: "dice 10 90" sends [10,
        // 90].
        for (int i = 2; i < std::max(3, int(line.words.size())); i++) percents << int(line.number(i, 0));
        order = {{"percents", percents}};
    } else throw ScriptError("a server cannot be told \"" + what.toStdString() + "\"; see playtest --help");
    const int status = waitFor(_server.address() + "/test/" + path.toStdString(), order);
    if (status != 200) throw ScriptError("the game server did not take that: " + std::to_string(status));
}
