#pragma once
#include <QQuickItem>
#include <QString>
#include <QVariant>
#include <string>

inline QString qt(const std::string& text) { return QString::fromStdString(text); }

// The same words, whose Japanese lines end only where a phrase does, as long as one has room.
QString inPhrases(QString text);

// Whatever shows words has a property `text`: labels, buttons, titles. Labels show the colours of Word::TextColor;
// all else is taken as it stands, whatever a player has called himself.
void setText(QQuickItem* item, const std::string& text);
inline std::string textOf(const QQuickItem* item) { return item->property("text").toString().toStdString(); }

inline constexpr double TimeToRead = 5; // seconds that somebody's words stay, however short the voice

// Shortens what is longer than so many letters, never to half of one.
inline std::string TextEllipsis(const std::string& text, qsizetype length, const std::string& ellipsis) {
    QString all = qt(text);
    if (all.size() <= length) return text;
    all.truncate(length);
    if (!all.isEmpty() && all.back().isHighSurrogate()) all.chop(1);
    return all.toStdString() + ellipsis;
}
