#pragma once
#include "ui/motion/camera_rig.h"

// A picture for fingers: one moves it, two make it grow, as does the wheel of a mouse. It covers this area, or stands
// in its middle where it is smaller.
class ImagePanZoom : public UICameraRig {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, maxScale, 3)
    Q_PROPERTY(bool touched MEMBER _touched NOTIFY touchedChanged)
public:
    explicit ImagePanZoom(QQuickItem* parent = nullptr);
    void ResetToInitialState(); // whenever a size has changed, too

    void Begin(QPointF finger);
    void Touches(const QList<QPointF>& fingers); // where they are now; none: all were lifted
    void Zoom(QPointF point, double factor);     // what lies there stays there

signals:
    void touchedChanged();

protected:
    void created() override;
    void touchEvent(QTouchEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override { Begin(event->position()); }
    void mouseMoveEvent(QMouseEvent* event) override { Touches({event->position()}); }
    void mouseReleaseEvent(QMouseEvent*) override { Touches({}); }
    void wheelEvent(QWheelEvent* event) override;

private:
    void touch();
    QPointF _lastTouchPosition, _pinchCenter;
    double _lastPinchDistance = 0;
    bool _isDragging = false, _isPinching = false, _touched = false;
};
