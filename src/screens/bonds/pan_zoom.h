#pragma once
#include "ui/living.h"

// One finger moves a picture, two make it grow. It covers this area, or stands in its middle where it is smaller.
// Places are counted from the middle of the area.
class ImagePanZoom : public LivingItem {
    Q_OBJECT
    PART(QQuickItem, _picture)
    SETTING(double, minScale, 0.5)
    SETTING(double, maxScale, 3)
    Q_PROPERTY(bool touched MEMBER _touched NOTIFY touchedChanged)
public:
    explicit ImagePanZoom(QQuickItem* parent = nullptr);
    void ResetToInitialState();
    double GetCurrentScale() const { return _picture->scale(); }
    void SetScale(double scale);
    QPointF place() const { return _place; }

    void Begin(QPointF finger);
    void Touches(const QList<QPointF>& fingers); // where they are now; none: all were lifted

signals:
    void touchedChanged();

protected:
    void created() override;
    void geometryChange(const QRectF& now, const QRectF& before) override;
    void touchEvent(QTouchEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override { Begin(event->position()); }
    void mouseMoveEvent(QMouseEvent* event) override { Touches({event->position()}); }
    void mouseReleaseEvent(QMouseEvent*) override { Touches({}); }

private:
    void ZoomAtPoint(QPointF pivot, double factor);
    void ClampImageToBounds();
    QPointF _place, _lastTouchPosition, _pinchCenter;
    double _initialScale = 1, _lastPinchDistance = 0;
    bool _isDragging = false, _isPinching = false, _touched = false;
};
