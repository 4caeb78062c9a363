#pragma once
#include <QPointF>
#include <QSizeF>
#include <QString>

// A picture to show: built in, or out of a mounted bundle. The empty one draws nothing.
struct Sprite {
    QString source; // what an Image takes
    QSizeF size;    // of the picture, in units of the interface
    QPointF pivot;  // where it is held, from its upper left corner
    bool empty() const { return source.isEmpty(); }
    bool operator==(const Sprite&) const = default;
};
