/*
 * Turns mouse and touch events into press, move, exit and click for an area, and builds buttons
 * and a blocker on top. One finger is followed from press to release, and the hooks onPress,
 * onMove, onExit and onClick let derived classes react. A click needs a release inside an area
 * that is still pressed; a button or blocker may then still turn it down.
 */
#include "touch.h"
#include "ui/sounds.h"
#include <QGuiApplication>
#include <QStyleHints>
#include <algorithm>
#include <cmath>
#include <numbers>

TouchArea::TouchArea(QQuickItem* parent) : LivingItem(parent) {
    setAcceptedMouseButtons(Qt::LeftButton);
    setAcceptTouchEvents(true);
}

bool TouchArea::contains(const QPointF& point) const {
    // A side shorter than Least is widened equally at both ends: if Least were 40, a width of 30
    // would reach 5 further on each side.
    const double x = std::max(0., (Least - width()) / 2), y = std::max(0., (Least - height()) / 2);
    return QRectF(-x, -y, width() + 2 * x, height() + 2 * y).contains(point);
}

void TouchArea::setPressed(bool pressed) {
    if (_pressed == pressed) return;
    _pressed = pressed;
    emit pressedChanged();
}

void TouchArea::press(QPointF point) {
    if (auto* writing = window()->activeFocusItem()) writing->setFocus(false); // a tap elsewhere ends it
    _inside = true;
    _dragged = false;
    _since = s_forgotten;
    _start = mapToScene(point);
    setPressed(true);
    onPress(point);
}

void TouchArea::move(QPointF point) {
    // Stays set until the next press, even if the finger comes back to where it began.
    if (wayTo(point).manhattanLength() > QGuiApplication::styleHints()->startDragDistance()) _dragged = true;
    const bool inside = contains(point);
    onMove(point);
    // onExit runs once for each time the finger leaves. If it returns, the area is pressed again
    // and a release there still clicks.
    if (_inside && !inside) onExit();
    _inside = inside;
    setPressed(inside);
}

void TouchArea::release(QPointF point) {
    // If s_forgotten has changed since the press, the release gives no click.
    const bool click = _pressed && _since == s_forgotten && contains(point);
    setPressed(false);
    if (click) onClick();
}

void TouchArea::leave() {
    // A finger that had already wandered off got its onExit in move, so it gets no second one
    // here.
    if (!_pressed) return;
    setPressed(false);
    onExit();
}

// Left to Qt, fingers would be a mouse: of two quick taps one is lost, and a second finger reaches what lies beneath.
void TouchArea::touchEvent(QTouchEvent* event) {
    if (acceptedMouseButtons() == Qt::NoButton) return event->ignore();
    for (auto& point : event->points()) {
        if (point.state() == QEventPoint::Pressed && !_finger) {
            _finger = point.id();
            press(point.position());
        }
        // Further fingers are skipped until the first is released or the grab is lost.
        if (_finger != point.id()) continue;
        if (point.state() == QEventPoint::Updated) move(point.position());
        if (point.state() != QEventPoint::Released) continue;
        _finger.reset();
        release(point.position());
    }
}

void TouchArea::touchUngrabEvent() {
    _finger.reset();
    leave();
}

void UIButton::setInteractable(bool interactable) {
    if (_interactable == interactable) return;
    _interactable = interactable;
    emit interactableChanged();
}

static bool isInList(const QQuickItem* item) {
    while (item && !item->inherits("QQuickFlickable")) item = item->parentItem();
    return item;
}

void UIButton::onClick() {
    if (!_interactable || (dragged() && isInList(this))) return; // across a list, a finger only swipes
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
        // Five swings in 0.3 seconds make 0.06 for each: the shake is 5 at the start, -5 after
        // 0.03 and 5 again after 0.06.
        _shake = length * std::cos(2 * std::numbers::pi * swings * t / duration);
        emit shaken();
        co_await nextFrame();
    }
    _shake = 0;
    _alarmed = false;
    emit shaken();
}

void TouchBlocker::onClick() {
    // With _oneShot only the first accepted tap counts, and without _observed a tap is neither
    // counted nor heard.
    if (dragged() || !EnableTouchEvent() || (_oneShot && _clickCount > 0) || !_observed) return;
    ++_clickCount;
    if (_playHideSe) playSound("hide");
    _onClick.push();
}

#include "moc_touch.cpp"
