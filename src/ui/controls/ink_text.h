#pragma once
#include <QFont>
#include <QQuickPaintedItem>

// Text with a thick round edge, drawn once into one picture. A ring of shifted copies would show steps and cost more.
class InkText : public QQuickPaintedItem {
    Q_OBJECT
    QML_ELEMENT
#define INK(type, name, start)                                                                                       \
    Q_PROPERTY(type name READ name WRITE set_##name NOTIFY name##Changed)                                            \
public:                                                                                                              \
    type name() const { return m_##name; }                                                                           \
    void set_##name(const type& v) {                                                                                 \
        if (m_##name == v) return;                                                                                   \
        m_##name = v;                                                                                                \
        layOut();                                                                                                    \
        emit name##Changed();                                                                                        \
    }                                                                                                                \
    Q_SIGNAL void name##Changed();                                                                                   \
                                                                                                                     \
private:                                                                                                             \
    type m_##name = start;
    INK(QString, text, {})
    INK(QString, family, QStringLiteral("M PLUS 1"))
    INK(int, weight, 800)
    INK(qreal, size, 38)
    INK(qreal, least, 24) // smallest size when fit is on
    INK(bool, fit, false) // shrink to the width given
    INK(int, align, Qt::AlignHCenter)
    INK(qreal, thick, 3) // edge
    INK(qreal, drop, 2)  // how much deeper the edge is below
    INK(QColor, color, Qt::white)
    INK(QColor, low, {}) // given: the face fades to this colour
    INK(QColor, edge, Qt::black)
#undef INK
public:
    explicit InkText(QQuickItem* parent = nullptr);
    void paint(QPainter* painter) override;

protected:
    void itemChange(ItemChange change, const ItemChangeData& value) override;
    void geometryChange(const QRectF& now, const QRectF& before) override;

private:
    QFont font(qreal size) const;
    void layOut();
    void sharpen();       // as many dots as the window shows
    bool m_waits = false; // nobody sees it yet
};
