/*
 * Ties tasks to the life of items and controllers. An item's created() runs once it is complete
 * and has its parts; a controller's runs inside add(). close() ends the tasks of the whole tree
 * below an item before that item leaves the scene.
 */
#include "living.h"
#include <QMetaProperty>

bool LivingItem::hasParts() const {
    // Starts behind QQuickItem's own properties, so only those that subclasses add are checked.
    for (int i = QQuickItem::staticMetaObject.propertyCount(); i < metaObject()->propertyCount(); i++) {
        auto part = metaObject()->property(i);
        if (part.isRequired() && part.metaType().flags().testFlag(QMetaType::PointerToQObject) &&
            !part.read(this).value<QObject*>())
            return false;
    }
    return true;
}

void LivingItem::componentComplete() {
    QQuickItem::componentComplete();
    if (hasParts()) created();
}

bool Controller::ready() { return Root && Root->complete() && Root->window() && Root->isVisible(); }

Controller* BaseView::add(std::unique_ptr<Controller> controller) {
    auto* c = controller.get();
    // Set before created() runs, which may already use Root.
    c->Root = this;
    _controllers.push_back(std::move(controller));
    c->created();
    return c;
}

static void endAll(QQuickItem* item) {
    if (auto* view = dynamic_cast<BaseView*>(item))
        for (auto& c : view->controllers()) c->mine.end();
    if (auto* living = dynamic_cast<LivingItem*>(item)) living->mine.end();
    for (auto* child : item->childItems()) endAll(child);
}

void close(QQuickItem* root) {
    if (!root) return;
    endAll(root);
    root->setParentItem(nullptr);
    root->deleteLater();
}

#include "moc_living.cpp"
