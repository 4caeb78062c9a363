#pragma once
#include "engine/part.h"
#include <QColor>
#include <QQuickItem>

// A part of the map in an irregular shape, without a picture of it: a fan round its middle, with an edge if wished.
class LargeAreaMask : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
#define LOOK(type, name, start)                                                                                      \
    Q_PROPERTY(type name MEMBER name NOTIFY changed)                                                                 \
public:                                                                                                              \
    type name = start;
    LOOK(QColor, baseColor, Qt::black)
    LOOK(QList<QPointF>, shapePositions, {}) // round the shape; fractions from the lower left corner
    LOOK(bool, outline, false)
    LOOK(double, outlineWidth, 0.01) // of each corner's way from the middle
    LOOK(QColor, outlineColor, Qt::black)
#undef LOOK
public:
    explicit LargeAreaMask(QQuickItem* parent = nullptr);

    struct Mesh {
        struct Corner {
            QPointF at;
            QColor color;
        };
        std::vector<Corner> corners; // the middle first
        std::vector<std::array<quint16, 3>> triangles;
    };
    Mesh mesh() const; // with fewer than three points the whole rectangle

signals:
    void changed();

protected:
    QSGNode* updatePaintNode(QSGNode* old, UpdatePaintNodeData*) override;
};
