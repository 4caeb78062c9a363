#include "touch.h"
#include "ui/sounds.h"
#include <QGuiApplication>
#include <QStyleHints>
#include <algorithm>
#include <cmath>
#include <numbers>

TouchArea::TouchArea(QQuickItem* parent) : LivingItem(parent) { setAcceptedMouseButtons(Qt::LeftButton); }

bool TouchArea::contains(const QPointF& point) const {
    const double x = std::max(0., (Least - width()) / 2), y = std::max(0., (Least - height()) / 2);
    return QRectF(-x, -y, width() + 2 * x, height() + 2 * y).contains(point);
}

void TouchArea::setPressed(bool pressed) {
    if (_pressed == pressed) return;
    _pressed = pressed;
    emit pressedChanged();
}

void TouchArea::mousePressEvent(QMouseEvent* event) {
    if (auto* writing = window()->activeFocusItem()) writing->setFocus(false); // a tap elsewhere ends it
    _inside = true;
    setPressed(true);
    onPress(event->position());
}

void TouchArea::mouseMoveEvent(QMouseEvent* event) {
    const bool inside = contains(event->position());
    onMove(event->position());
    if (_inside && !inside) onExit();
    _inside = inside;
    setPressed(inside);
}

void TouchArea::mouseReleaseEvent(QMouseEvent* event) {
    const bool click = _pressed && contains(event->position());
    setPressed(false);
    if (click) onClick();
}

void TouchArea::mouseUngrabEvent() {
    if (!_pressed) return;
    setPressed(false);
    onExit();
}

void UIButton::setInteractable(bool interactable) {
    if (_interactable == interactable) return;
    _interactable = interactable;
    emit interactableChanged();
}

void UIButton::onClick() {
    if (!_interactable) return;
    if (EnableTouchEvent()) playSound(sound);
    emit clicked();
    _onClick.push();
}

void UIButton::AlertAnimation() {
    if (!_alarmed) mine.start(alert());
}

Task<> UIButton::alert() {
    constexpr double duration = 0.3, length = 5, swings = 5;
    _alarmed = true;
    co_await nextFrame();
    const double begun = tasks::seconds;
    for (double t = 0; t < duration; t = tasks::seconds - begun) {
        _shake = length * std::cos(2 * std::numbers::pi * swings * t / duration);
        emit shaken();
        co_await nextFrame();
    }
    _shake = 0;
    _alarmed = false;
    emit shaken();
}

void TouchBlocker::onPress(QPointF point) {
    _start = point;
    _isDragged = false;
}

void TouchBlocker::onMove(QPointF point) {
    if ((point - _start).manhattanLength() > QGuiApplication::styleHints()->startDragDistance()) _isDragged = true;
}

void TouchBlocker::onClick() {
    if (_isDragged || !EnableTouchEvent() || (_oneShot && _clickCount > 0) || !_observed) return;
    ++_clickCount;
    if (_playHideSe) playSound("hide");
    _onClick.push();
}

QML_TYPE(UIBlocker)
QML_TYPE(UIButton)
QML_TYPE(TouchBlocker)
#include "moc_touch.cpp"
