#pragma once
#include "support/finger.h"
#include <QStringList>

// A line of a script: its command, and what belongs to it.
struct Line {
    QStringList words;
    int place; // in the script
    const QString& at(int i) const {
        if (words.size() <= i) throw ScriptError(words[0].toStdString() + " needs more words; see playtest --help");
        return words[i];
    }
    double number(int i, double otherwise) const {
        if (words.size() <= i) return otherwise;
        bool ok;
        const double n = words[i].toDouble(&ok);
        if (!ok) throw ScriptError("\"" + words[i].toStdString() + "\" is no number");
        return n;
    }
};

std::vector<Line> linesOf(const QString& script);
