/*
 * Paints outlined text by building a glyph path once per paint, stroking it for the edge and
 * filling it for the face. Changed properties go through layOut, which renews the implicit size,
 * while a new size or window scale goes through sharpen, which renews the texture. Both end in
 * update().
 */
#include "ink_text.h"
#include "ui/qml_game.h"
#include <QFontMetricsF>
#include <QPainter>
#include <QPainterPath>
#include <cmath>

InkText::InkText(QQuickItem* parent) : QQuickPaintedItem(parent) {
    setAntialiasing(true);
    connect(&QmlGame::Instance(), &QmlGame::scaleChanged, this, &InkText::sharpen);
}

void InkText::paint(QPainter* p) {
    // Painting is skipped while hidden and remembered, so that itemChange can ask for it once the
    // item shows.
    m_waits = !isVisible();
    if (m_text.isEmpty() || m_waits) return;
    QFont f = font(m_size);
    const qreal room = width() - 2 * m_thick;
    qreal w = QFontMetricsF(f).horizontalAdvance(m_text);
    // Size 38 with 200 of room and text 250 wide gives 30.4, so 30, but not less than m_least.
    if (m_fit && w > room && room > 0) f = font(std::max(m_least, std::floor(m_size * room / w)));
    const QFontMetricsF m(f);
    w = m.horizontalAdvance(m_text);
    const qreal x = m_align & Qt::AlignLeft    ? m_thick
                    : m_align & Qt::AlignRight ? width() - m_thick - w
                                               : (width() - w) / 2;
    const qreal y = (height() - m.height()) / 2 + m.ascent();
    QPainterPath path;
    path.setFillRule(Qt::WindingFill);
    path.addText(x, y, f, m_text);
    p->setRenderHint(QPainter::Antialiasing);
    if (m_thick > 0) {
        // A stroke lies half inside the outline, so thickness 3 needs a pen of 6.
        const QPen pen(m_edge, 2 * m_thick, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin);
        if (m_drop > 0) p->strokePath(path.translated(0, m_drop), pen);
        p->strokePath(path, pen);
        p->fillPath(path, m_edge);
    }
    QLinearGradient fade(0, y - m.capHeight(), 0, y);
    fade.setColorAt(.2, m_color);
    fade.setColorAt(1, m_low.isValid() ? m_low : m_color);
    p->fillPath(path, m_low.isValid() ? QBrush(fade) : QBrush(m_color));
}

void InkText::itemChange(ItemChange change, const ItemChangeData& value) {
    QQuickPaintedItem::itemChange(change, value);
    if (change == ItemVisibleHasChanged && value.boolValue && m_waits) update();
}

void InkText::geometryChange(const QRectF& now, const QRectF& before) {
    QQuickPaintedItem::geometryChange(now, before);
    if (now.size() != before.size()) sharpen(); // one that only moves is not painted anew
}

QFont InkText::font(qreal size) const {
    QFont f(m_family);
    // Qt wants a pixel size above 0.
    f.setPixelSize(std::max(1, int(size)));
    f.setWeight(QFont::Weight(m_weight));
    return f;
}

void InkText::layOut() {
    const QFontMetricsF m(font(m_size));
    setImplicitSize(std::ceil(m.horizontalAdvance(m_text) + 2 * m_thick), std::ceil(m.height() + m_drop));
    update();
}

void InkText::sharpen() {
    const double scale = std::max(1., QmlGame::Instance().scale());
    setTextureSize(QSize(int(std::ceil(width() * scale)), int(std::ceil(height() * scale))));
    update();
}

#include "moc_ink_text.cpp"
