#include "pan_zoom.h"
#include <algorithm>
#include <cmath>

ImagePanZoom::ImagePanZoom(QQuickItem* parent) : LivingItem(parent) {
    setAcceptTouchEvents(true);
    setAcceptedMouseButtons(Qt::LeftButton);
}

void ImagePanZoom::created() {
    _initialScale = _picture->scale();
    connect(_picture, &QQuickItem::widthChanged, this, &ImagePanZoom::ClampImageToBounds);
    connect(_picture, &QQuickItem::heightChanged, this, &ImagePanZoom::ClampImageToBounds);
    ClampImageToBounds();
}

void ImagePanZoom::geometryChange(const QRectF& now, const QRectF& before) {
    LivingItem::geometryChange(now, before);
    if (_picture) ClampImageToBounds();
}

void ImagePanZoom::ResetToInitialState() {
    _picture->setScale(_initialScale);
    _place = {};
    ClampImageToBounds();
}

void ImagePanZoom::SetScale(double scale) {
    ZoomAtPoint({}, std::clamp(scale, minScale, maxScale) / GetCurrentScale());
}

void ImagePanZoom::ZoomAtPoint(QPointF pivot, double factor) {
    const double scale = GetCurrentScale(), wanted = std::clamp(scale * factor, minScale, maxScale);
    if (std::abs(wanted / scale - 1) < 1e-6) return;
    _picture->setScale(wanted);
    _place += (pivot - _place) / wanted - (pivot - _place) / scale;
    ClampImageToBounds();
}

void ImagePanZoom::ClampImageToBounds() {
    const auto free = [this](double picture, double area) {
        return std::max(0., (picture * GetCurrentScale() - area) / 2);
    };
    const double x = free(_picture->width(), width()), y = free(_picture->height(), height());
    _place = {std::clamp(_place.x(), -x, x), std::clamp(_place.y(), -y, y)};
    _picture->setPosition(_place + QPointF(width() - _picture->width(), height() - _picture->height()) / 2);
}

void ImagePanZoom::Begin(QPointF finger) {
    _isDragging = true;
    _lastTouchPosition = finger;
    if (!std::exchange(_touched, true)) emit touchedChanged();
}

void ImagePanZoom::Touches(const QList<QPointF>& fingers) {
    if (fingers.isEmpty()) {
        _isPinching = _isDragging = false;
    } else if (fingers.size() == 2) {
        const QPointF apart = fingers[1] - fingers[0];
        const double distance = std::hypot(apart.x(), apart.y());
        if (!std::exchange(_isPinching, true)) _pinchCenter = (fingers[0] + fingers[1]) / 2 - boundingRect().center();
        else if (_lastPinchDistance > 0) ZoomAtPoint(_pinchCenter, distance / _lastPinchDistance);
        _lastPinchDistance = distance;
    } else if (fingers.size() == 1 && _isDragging && !_isPinching) { // after a pinch, all fingers have to leave first
        _place += fingers[0] - std::exchange(_lastTouchPosition, fingers[0]);
        ClampImageToBounds();
    }
}

void ImagePanZoom::touchEvent(QTouchEvent* event) {
    QList<QPointF> fingers;
    for (auto& point : event->points())
        if (point.state() != QEventPoint::Released) fingers << point.position();
    if (event->type() == QEvent::TouchBegin && fingers.size() == 1) Begin(fingers[0]);
    else Touches(event->type() == QEvent::TouchCancel ? QList<QPointF>() : fingers);
    event->accept();
}

QML_TYPE(ImagePanZoom)
#include "moc_pan_zoom.cpp"
