/*
 * Builds a coloured fan of triangles from the shape's points and hands it to the scene graph. A
 * property change emits changed, which asks for a repaint, and updatePaintNode then computes the
 * mesh anew.
 */
#include "large_area_mask.h"
#include <QSGGeometryNode>
#include <QSGVertexColorMaterial>

LargeAreaMask::LargeAreaMask(QQuickItem* parent) : QQuickItem(parent) {
    setFlag(ItemHasContents);
    connect(this, &LargeAreaMask::changed, this, &QQuickItem::update);
}

LargeAreaMask::Mesh LargeAreaMask::mesh() const {
    auto points = shapePositions;
    const bool shaped = points.size() >= 3, edged = shaped && outline;
    if (!shaped) points = {{0, 0}, {1, 0}, {1, 1}, {0, 1}};
    const auto n = quint16(points.size());
    // The mean of the corners, not the centre of the area. The fan fills the shape properly only
    // if each edge can be seen from this point.
    QPointF middle;
    for (auto& point : points) middle += point / n;
    Mesh mesh;
    const auto add = [&](QPointF p, const QColor& color) {
        // Points count upwards from the bottom, Qt's y downwards, hence 1 - y.
        mesh.corners.push_back({{p.x() * width(), (1 - p.y()) * height()}, color});
    };
    add(middle, baseColor);
    if (edged)
        for (auto& point : points) add(middle + (point - middle) * (1 - outlineWidth), baseColor);
    for (auto& point : points) add(point, edged ? outlineColor : baseColor);
    // Corner 0 is the middle and 1 to n the ring round it; with an edge, n + 1 to 2n are the outer
    // ring. For n = 4, i = 4 the next corner is 4 % 4 + 1 = 1, which closes the ring.
    for (quint16 i = 1; i <= n; ++i) {
        const quint16 next = i % n + 1;
        mesh.triangles.push_back({0, next, i});
        if (!edged) continue;
        mesh.triangles.push_back({i, quint16(n + next), quint16(n + i)});
        mesh.triangles.push_back({next, quint16(n + next), i});
    }
    return mesh;
}

QSGNode* LargeAreaMask::updatePaintNode(QSGNode* old, UpdatePaintNodeData*) {
    const auto shape = mesh();
    auto* node = static_cast<QSGGeometryNode*>(old);
    if (!node) {
        node = new QSGGeometryNode;
        node->setFlags(QSGNode::OwnsGeometry | QSGNode::OwnsMaterial);
        node->setMaterial(new QSGVertexColorMaterial);
    }
    auto* geometry = new QSGGeometry(QSGGeometry::defaultAttributes_ColoredPoint2D(), int(shape.corners.size()),
                                     int(shape.triangles.size() * 3));
    geometry->setDrawingMode(QSGGeometry::DrawTriangles);
    auto* corner = geometry->vertexDataAsColoredPoint2D();
    for (auto& [at, color] : shape.corners) {
        // The vertex colour material expects premultiplied colours: red 200 at alpha 128 becomes
        // 100.
        const auto part = [&](int value) { return uchar(value * color.alpha() / 255); };
        (corner++)->set(float(at.x()), float(at.y()), part(color.red()), part(color.green()), part(color.blue()),
                        uchar(color.alpha()));
    }
    auto* index = geometry->indexDataAsUShort();
    for (auto& triangle : shape.triangles) index = std::ranges::copy(triangle, index).out;
    // The node owns its geometry, so this also deletes the previous one.
    node->setGeometry(geometry);
    node->markDirty(QSGNode::DirtyGeometry);
    return node;
}

#include "moc_large_area_mask.cpp"
