/*
 * Moves and scales a picture inside its item by touch, mouse and wheel. Touch and mouse input
 * comes down to Begin and Touches, which keep the drag and pinch state between calls and act
 * through SetPosition and Zoom. A move with one finger counts only after Begin.
 */
#include "pan_zoom.h"
#include <algorithm>
#include <cmath>

ImagePanZoom::ImagePanZoom(QQuickItem* parent) : UICameraRig(parent) {
    _minScale = 0.5;
    setAcceptTouchEvents(true);
    setAcceptedMouseButtons(Qt::LeftButton);
}

void ImagePanZoom::created() {
    for (auto* item : {_viewportRect, _contentSizeRect})
        for (auto changed : {&QQuickItem::widthChanged, &QQuickItem::heightChanged})
            connect(item, changed, this, &ImagePanZoom::ResetToInitialState);
    ResetToInitialState();
}

void ImagePanZoom::ResetToInitialState() {
    Init();
    SetScale(1);
}

// Positions are measured from the middle, so the pivot is too. From scale 1 and position 0, a
// factor of 2 at pivot 100 gives 100 + (0 - 100) * 2 = -100. The place needs the old scale, so it
// is worked out before SetScale.
void ImagePanZoom::Zoom(QPointF point, double factor) {
    const QPointF pivot = point - boundingRect().center();
    const double wanted = std::clamp(CurrentScale() * factor, MinScale(), maxScale);
    const QPointF place = pivot + (CurrentPosition - pivot) * wanted / CurrentScale();
    SetScale(wanted);
    SetPosition(place);
}

void ImagePanZoom::touch() {
    if (!std::exchange(_touched, true)) emit touchedChanged();
}

void ImagePanZoom::Begin(QPointF finger) {
    _isDragging = true;
    _lastTouchPosition = finger;
    touch();
}

void ImagePanZoom::Touches(const QList<QPointF>& fingers) {
    if (fingers.isEmpty()) {
        _isPinching = _isDragging = false;
    } else if (fingers.size() == 2) {
        const QPointF apart = fingers[1] - fingers[0];
        const double distance = std::hypot(apart.x(), apart.y());
        // The first pair only sets the centre and the distance; after that, 100 growing to 150
        // zooms by 1.5 about the same centre.
        if (!std::exchange(_isPinching, true)) _pinchCenter = (fingers[0] + fingers[1]) / 2;
        else if (_lastPinchDistance > 0) Zoom(_pinchCenter, distance / _lastPinchDistance);
        _lastPinchDistance = distance;
        touch();
    } else if (fingers.size() == 1 && _isDragging && !_isPinching) { // after a pinch, all fingers have to leave first
        SetPosition(CurrentPosition + fingers[0] - std::exchange(_lastTouchPosition, fingers[0]));
    }
}

void ImagePanZoom::touchEvent(QTouchEvent* event) {
    QList<QPointF> fingers;
    // The event still lists lifted fingers. Without them the last one to leave gives an empty
    // list, which ends the gesture.
    for (auto& point : event->points())
        if (point.state() != QEventPoint::Released) fingers << point.position();
    if (event->type() == QEvent::TouchBegin && fingers.size() == 1) Begin(fingers[0]);
    else Touches(event->type() == QEvent::TouchCancel ? QList<QPointF>() : fingers);
    event->accept();
}

void ImagePanZoom::wheelEvent(QWheelEvent* event) {
    touch();
    // A common wheel notch is 120, so two of them give 1.1 * 1.1 = 1.21.
    Zoom(event->position(), std::pow(1.1, event->angleDelta().y() / 120.));
}

#include "moc_pan_zoom.cpp"
