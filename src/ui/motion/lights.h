#pragma once
#include "effects.h"
#include <QQuickPaintedItem>

// A dark sheet with one lit window. It is painted once; moving it costs nothing.
class DarkSheet : public QQuickPaintedItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QRectF light MEMBER _light WRITE setLight)
    SETTING(QColor, color, "black")
    SETTING(double, corner, 30)
public:
    explicit DarkSheet(QQuickItem* parent = nullptr) : QQuickPaintedItem(parent) {}
    void setLight(const QRectF& light);
    void paint(QPainter* painter) override;

private:
    QRectF _light;
};

// Dims everything but one thing.
class UIHighlight : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QRectF light READ light NOTIFY lightChanged)
public:
    using LivingItem::LivingItem;
    QRectF light() const { return _light; }
    void SetSize(QQuickItem* target, QSizeF size); // a window of this size round the middle of the target
    void SetSize(QPointF middle, QSizeF size);
    void SetAlpha(double alpha) { setOpacity(alpha); }
    Call<> FadeIn(double duration) { return on(mine, fade(this, 0, 1, duration)); }

signals:
    void lightChanged();

private:
    QRectF _light;
};

// Darkness with a square of light that follows a finger: one that comes down on the light takes it along, one that
// comes down beside it makes it glide there.
class BackgroundMask : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QRectF light READ light NOTIFY lightChanged)
    SETTING(double, _maskSize, 100)
    SETTING(double, _interpolation, 5) // how fast it glides
public:
    using LivingItem::LivingItem;
    QRectF light() const { return _light; }
    QPointF ScopeMin() const { return _light.topLeft(); }
    QPointF ScopeMax() const { return _light.bottomRight(); }
    bool IsMoving() const { return _isMoving; }
    bool IsInterpolating() const { return _isInterpolating; }
    void SetScale(double scale);
    void SetPosition(QPointF middle);
    void BeginTouch(QPointF point);
    void Drag(QPointF point, QPointF delta);
    void EndTouch() { _isMoving = _isInterpolating = false; }
    bool IsNeedInterpolate(QPointF point) const;

signals:
    void lightChanged();

protected:
    void created() override { SetScale(1); }

private:
    Task<> glide();
    QRectF _light;
    QPointF _targetPosition;
    bool _isMoving = false, _isInterpolating = false;
};
using ScreenMask = BackgroundMask; // scene and interface share one stage
