/*
 * Watches the window's mouse presses through an event filter, installed when the item enters a
 * window, and signals their place in its own coordinates.
 */
#include "screen_tap.h"
#include <QMouseEvent>
#include <QQuickWindow>

void ScreenTap::SetEffectVisible(bool visible) {
    if (s_instance) s_instance->_enableTapEffect = visible;
}

void ScreenTap::itemChange(ItemChange change, const ItemChangeData& data) {
    if (change == ItemSceneChange && data.window) data.window->installEventFilter(this);
    LivingItem::itemChange(change, data);
}

bool ScreenTap::eventFilter(QObject*, QEvent* event) {
    if (_enableTapEffect && event->type() == QEvent::MouseButtonPress) {
        const QPointF place = mapFromScene(static_cast<QMouseEvent*>(event)->scenePosition());
        emit tapped(place.x(), place.y());
    }
    // False lets the press go on to the items it was meant for.
    return false;
}

QML_TYPE(ScreenTap)
#include "moc_screen_tap.cpp"
