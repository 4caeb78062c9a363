/*
 * Cuts a script into lines of words for the playtest commands. A quoted stretch counts as one
 * word, a word that begins with # ends its line, and lines left without words are dropped while
 * the others keep their place, counted from 1.
 */
#include "script_line.h"
#include <QRegularExpression>

static QStringList words(const QString& line, int place) {
    QStringList out;
    static const QRegularExpression word("\"([^\"]*)\"|(\\S+)");
    for (auto i = word.globalMatch(line); i.hasNext();) {
        auto m = i.next();
        if (m.captured(2).startsWith('#')) break;
        // The quoted pattern is tried first, so a bare word can begin with a quote only when no
        // second one follows.
        if (m.captured(2).startsWith('"'))
            throw ScriptError("a \" in line " + std::to_string(place) + " has no second one");
        // An empty pair of quotes leaves both captures empty and still adds an empty word.
        out << (m.captured(2).isEmpty() ? m.captured(1) : m.captured(2));
    }
    return out;
}

std::vector<Line> linesOf(const QString& script) {
    std::vector<Line> lines;
    int place = 0;
    for (const QString& one : script.split('\n')) {
        place++;
        if (Line line{words(one, place), place}; !line.words.isEmpty()) lines.push_back(line);
    }
    return lines;
}
