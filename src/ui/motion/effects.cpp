/*
 * Drives opacities and numbers over time, and detects flicks. animate() is the clockwork: fade()
 * hands it a setter, and the covers and panels are built on fade(). A panel and a counting number
 * each renew a cancel source before new work starts, so that an older run no longer writes the
 * same value. FlickComponent stands apart and works on mouse events alone.
 */
#include "effects.h"
#include "ui/sounds.h"
#include <algorithm>

Task<> animate(double duration, std::function<void(double rate)> set, CancelToken cancel) {
    const double begun = tasks::seconds;
    // With a duration of 0 the loop is skipped, so nothing is divided by 0 and only the last value
    // is set.
    while (tasks::seconds - begun < duration) {
        set((tasks::seconds - begun) / duration);
        co_await nextFrame(cancel);
    }
    set(1);
}

Task<> fade(QQuickItem* item, double from, double to, double duration, CancelToken cancel) {
    return animate(duration, [=](double rate) { item->setOpacity(from + rate * (to - from)); }, cancel);
}

Task<> FadeEffect::PlayInEffectAsync(double duration) { return fade(this, 0, 1, duration); }
Task<> FadeEffect::PlayOutEffectAsync(double duration) {
    if (_animationContainer) _animationContainer->setVisible(false);
    return fade(this, 1, 0, duration);
}

Call<> UICanvasGroupFade::Fade(double duration, double from, double to) {
    _fade.renew();
    return on(mine, fade(this, from, to, duration, _fade.token()));
}

void UIAnimationText::SetValue(int value, bool animate) {
    _count.renew(); // an older count would end on its own, wrong number
    if (animate && _countDuration > 0 && isVisible()) mine.start(count(value, _count.token()));
    else show(value);
}

void UIAnimationText::show(int value) {
    _currentInt = value;
    emit valueChanged();
}

Task<> UIAnimationText::count(int to, CancelToken cancel) {
    const int from = _currentInt;
    if (from < to) playSound(_countUpSe);
    for (double t = 0; t < _countDuration;
         t += 1 / 60.) { // the number changes every second frame, so that it can be read
        // From 100 to 200 with a duration of 0.75, t = 0.25 shows 133. The difference is taken in
        // double, as that of two ints could overflow.
        show(int(t * (double(to) - from) / _countDuration + from));
        co_await frames(2, cancel);
    }
    show(to);
}

FlickComponent::FlickComponent(QQuickItem* parent) : LivingItem(parent) {
    setAcceptedMouseButtons(Qt::LeftButton);
    // Presses on child items must be seen too, or a flick could not begin on them.
    setFiltersChildMouseEvents(true);
}

void FlickComponent::drag(QPointF scene) {
    const double x = scene.x() - _beginPosition.x();
    if (!_isDragging || std::abs(x) <= _flickDistance) return;
    _isDragging = false;
    if (OnFlick) OnFlick(x > 0 ? Right : Left);
}

void FlickComponent::mousePressEvent(QMouseEvent* event) {
    _beginPosition = event->scenePosition();
    _isDragging = true;
}
void FlickComponent::mouseMoveEvent(QMouseEvent* event) { drag(event->scenePosition()); }

bool FlickComponent::childMouseEventFilter(QQuickItem*, QEvent* event) {
    if (event->type() == QEvent::MouseButtonPress) mousePressEvent(static_cast<QMouseEvent*>(event));
    if (event->type() == QEvent::MouseMove) mouseMoveEvent(static_cast<QMouseEvent*>(event));
    // The event still goes on to the child; this only watches.
    return false;
}

#include "moc_effects.cpp"
