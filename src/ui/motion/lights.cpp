/*
 * Lights a window in a dark sheet and moves it. UIHighlight and BackgroundMask hold a rectangle
 * and announce changes through lightChanged; DarkSheet paints around the one it is given. In the
 * mask, BeginTouch() beside the light starts glide() and Drag() moves its target; once the light
 * is close enough, Drag() moves the light itself.
 */
#include "lights.h"
#include <QPainter>
#include <QPainterPath>
#include <algorithm>
#include <cmath>

void DarkSheet::setLight(const QRectF& light) {
    if (_light == light) return;
    _light = light;
    update();
}

void DarkSheet::paint(QPainter* painter) {
    painter->setRenderHint(QPainter::Antialiasing);
    constexpr int steps = 8; // the edge of the light is soft
    QColor shade = color;
    // The layers together must give the colour's own alpha: for 0.75 one layer gets about 0.16,
    // since 0.84 to the eighth is about 0.25.
    shade.setAlphaF(float(1 - std::pow(1 - color.alphaF(), 1. / steps)));
    for (int i = 0; i < steps && !_light.isEmpty(); i++) {
        QPainterPath sheet;
        sheet.addRect(boundingRect());
        // Under the odd-even fill the inner outline is a hole. It grows by 1 with each layer, so a
        // point 3.5 outside the light is dimmed by four of them.
        sheet.addRoundedRect(_light.adjusted(-i, -i, i, i), corner + i, corner + i);
        painter->fillPath(sheet, shade);
    }
    if (_light.isEmpty()) painter->fillRect(boundingRect(), color);
}

void UIHighlight::SetSize(QQuickItem* target, QSizeF size) {
    SetSize(mapFromItem(target, QPointF(target->width(), target->height()) / 2), size);
}

void UIHighlight::SetSize(QPointF middle, QSizeF size) {
    _light = {middle - QPointF(size.width(), size.height()) / 2, size};
    emit lightChanged();
}

void BackgroundMask::SetScale(double scale) {
    const QPointF middle = _light.isEmpty() ? QPointF(width(), height()) / 2 : _light.center();
    _light.setSize(QSizeF(_maskSize, _maskSize) * scale);
    SetPosition(middle);
}

void BackgroundMask::SetPosition(QPointF middle) {
    _light.moveCenter(middle);
    emit lightChanged();
}

bool BackgroundMask::IsNeedInterpolate(QPointF point) const {
    const double x = std::clamp(point.x(), _light.left(), _light.right()),
                 y = std::clamp(point.y(), _light.top(), _light.bottom());
    return std::hypot(point.x() - x, point.y() - y) > 10;
}

void BackgroundMask::BeginTouch(QPointF point) {
    if (_isMoving || _light.contains(point)) return;
    _isMoving = _isInterpolating = true;
    _targetPosition = point;
    mine.start(glide());
}

void BackgroundMask::Drag(QPointF point, QPointF delta) {
    if (_isInterpolating) _targetPosition = point;
    else SetPosition(_light.center() + delta);
}

Task<> BackgroundMask::glide() {
    for (double last = tasks::seconds; _isInterpolating; last = tasks::seconds) {
        co_await nextFrame();
        // At 60 frames a second and a speed of 5 this is 1/12 of the way left.
        const double share = std::min(1., (tasks::seconds - last) * _interpolation);
        SetPosition(_light.center() + share * (_targetPosition - _light.center()));
        // An EndTouch() during the wait has cleared the flag, and this must not set it again.
        _isInterpolating = _isInterpolating && IsNeedInterpolate(_targetPosition);
    }
}

#include "moc_lights.cpp"
