/*
 * Watches presses on the whole window through an event filter and hands each single one to
 * touched() in the item's own coordinates. ScreenTap turns it into a signal for its template;
 * TouchDetector first searches the item tree for marked items, then tells its listeners.
 */
#include "screen_tap.h"
#include <QMouseEvent>
#include <QQuickWindow>
#include <algorithm>

void TouchWatcher::itemChange(ItemChange change, const ItemChangeData& data) {
    // The window is null when the item leaves its scene.
    if (change == ItemSceneChange && data.window) data.window->installEventFilter(this);
    LivingItem::itemChange(change, data);
}

bool TouchWatcher::eventFilter(QObject*, QEvent* event) {
    if (event->type() != QEvent::TouchBegin && event->type() != QEvent::MouseButtonPress) return false;
    auto* pointer = static_cast<QPointerEvent*>(event);
    if (pointer->pointCount() == 1) touched(mapFromScene(pointer->point(0).scenePosition())); // not two at once
    return false;
}

void ScreenTap::SetEffectVisible(bool visible) {
    if (s_instance) s_instance->_enableTapEffect = visible;
}

void ScreenTap::touched(QPointF place) {
    if (_enableTapEffect) emit tapped(place.x(), place.y());
}

static bool ignored(QQuickItem* item, QPointF scene) {
    // A hidden item hides its children, so its whole branch is skipped.
    if (!item->isVisible()) return false;
    if (item->property("ignoreDetect").toBool() && item->contains(item->mapFromScene(scene))) return true;
    // Children are searched even when the point misses this item, since they may reach beyond its
    // bounds.
    return std::ranges::any_of(item->childItems(), [&](auto* child) { return ignored(child, scene); });
}

void TouchDetector::touched(QPointF place) {
    if (isVisible() && !ignored(window()->contentItem(), mapToScene(place))) _onBeginTouch.push();
}

#include "moc_screen_tap.cpp"
