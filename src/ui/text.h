#pragma once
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
