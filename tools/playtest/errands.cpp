/*
 * Plays a script on and on through deaths of the server. The lines before "errands" are played
 * once; after that a ledger watches each frame, and the errands take turns until the last day is
 * reached and the ledger is done. Its notes carry the turn, the last day and the failures over to
 * a later run.
 */
#include "base/files.h"
#include "playtest.h"
#include "screens/sales/sales.h"
#include "ways.h"

// From wherever an errand or a death has left the player.
void Playtest::goHome() {
    for (const double end = tasks::seconds + 600;;) {
        try {
            return through(_finger, "HomeView._salesButton", 10);
        } catch (const ScriptError&) {
            if (tasks::seconds > end) throw;
            // During a sale it only tries again, without the back key, until the day is over or
            // 600 seconds have passed.
            if (!_finger.shows("SalesGameView._clock")) _finger.back();
        }
    }
}

void Playtest::errands(std::span<const Line> lines) {
    if (!_ledger) throw ScriptError("errands need the option --deaths");
    auto& notes = _ledger->notes;
    const auto count = [&] {
        goHome();
        if (_finger.reaches("HomeView._assign")) _finger.tap("HomeView._staff"); // a menu that was left open
        Owner owner;
        for (auto compared = on(owner, _ledger->compare()); !compared.done();) _game.frames.test(1);
        if (!_ledger->fault.empty()) throw ScriptError(_ledger->fault);
        return _ledger->player()["day"].toObject()["number"].toInt();
    };
    std::vector<std::span<const Line>> all;
    // Each span holds the lines between "errand" and "end", without these two: with them at 0 and
    // 3, it begins at 1 and is 2 long.
    for (size_t i = 0, begin = 0; i < lines.size(); i++)
        if (lines[i].words[0] == "errand") begin = i + 1;
        else if (lines[i].words[0] == "end") all.push_back(lines.subspan(begin, i - begin));
    SalesSceneController::Haste = 40;
    // Counted from the first run only, so that one which is taken up again keeps its goal.
    if (!notes.contains("last day")) notes["last day"] = count() + _daysOfErrands;
    while (count() < notes["last day"].toInt() || !_ledger->isOver()) {
        const int turn = notes["turn"].toInt(), deaths = _ledger->deaths();
        const QString name = QString::number(turn % int(all.size()));
        // Moved on and saved before the errand is played, so a run that breaks off inside it goes
        // on with the next one.
        notes["turn"] = turn + 1;
        // One that was cut short, or came to its end, may find nothing to do the next time.
        QJsonObject ways = notes["ways"].toObject();
        const bool first = !ways.contains(name);
        // Empty means that it has been tried and has no failure to report.
        ways[name] = "";
        notes["ways"] = ways;
        _ledger->save();
        try {
            play(all[size_t(turn) % all.size()]);
        } catch (const ScriptError& e) {
            // A failure counts only at the first try, and only if no death fell into it, as that
            // may be what cut it short.
            if (first && deaths == _ledger->deaths()) ways[name] = QString("line %1: %2").arg(_playing).arg(e.what());
            notes["ways"] = ways;
        }
    }
    const auto ways = notes["ways"].toObject();
    for (auto& way : ways)
        if (!way.toString().isEmpty())
            complain("an errand does not come to its end, " + way.toString().toStdString());
    std::printf("%d deaths, %d requests, %d errands\n", _ledger->deaths(), _ledger->booked(), notes["turn"].toInt());
}

void Playtest::playToTheLast(std::span<const Line> lines, const std::string& folder, int deaths, int days,
                             unsigned seed) {
    const auto errands = std::ranges::find(lines, "errands", [](auto& line) { return line.words[0]; });
    // Without such a line this is the end, and everything is played as the opening part.
    const auto begin = size_t(errands - lines.begin());
    const bool again = files::exists(folder + Ledger::File);
    // A ledger in the folder means that an earlier run got past the opening part. It is skipped,
    // and the game starts from the title.
    if (!again) play(lines.first(begin));
    _ledger = std::make_unique<Ledger>(_server, folder, deaths, seed);
    _daysOfErrands = days;
    _game.frames.onFrame = [this](double) { _ledger->frame(); };
    if (again) _game.open(Prefab::Title);
    play(lines.subspan(begin));
}
