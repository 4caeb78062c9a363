#pragma once
#include "base/utf.h"
#include <QQuickItem>
#include <QString>
#include <QVariant>
#include <string>

inline QString qt(const std::string& text) { return QString::fromStdString(text); }

// Whatever shows words has a property of this name: labels, buttons, titles.
inline void setText(QQuickItem* item, const std::string& text) {
    if (item) item->setProperty("text", qt(text));
}
inline std::string textOf(const QQuickItem* item) { return item->property("text").toString().toStdString(); }

// Shortens what is longer than so many letters.
inline std::string TextEllipsis(const std::string& text, size_t length, const std::string& ellipsis) {
    return utf16Length(text) > length ? firstUnits(text, length) + ellipsis : text;
}
