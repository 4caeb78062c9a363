/*
 * Creates interface items from QML files under one shared engine, which is built at the first need
 * and dropped by end(). Making an item by file name looks up or compiles its component, then hands
 * over to the overload that creates, parents and completes it. Template errors, engine warnings
 * and properties set by mistake run through complain, which logs and counts them.
 */
#include "templates.h"
#include "base/log.h"
#include <QCoreApplication>
#include <QHash>
#include <memory>

QString Templates::root;

namespace {
void complain(const auto&... parts) {
    ++Templates::complaints;
    logError("template: ", parts...);
}

struct Loaded : QObject {
    QQmlEngine engine;
    QHash<QString, QQmlComponent*> components;
    // The body runs before the members are destroyed, so the components go while their engine
    // still lives.
    ~Loaded() override { qDeleteAll(components); }
    // Code that sets what a template does not have would be told nothing: Qt makes a new property of it.
    bool eventFilter(QObject* object, QEvent* event) override {
        if (event->type() != QEvent::DynamicPropertyChange || !qobject_cast<QQuickItem*>(object)) return false;
        const QByteArray name = static_cast<QDynamicPropertyChangeEvent*>(event)->propertyName();
        // Names starting with _q_ are Qt's own dynamic properties.
        if (!name.startsWith("_q_"))
            complain(object->metaObject()->className(), " has no \"", name.toStdString(), "\"");
        return false;
    }
};
std::unique_ptr<Loaded> loaded;
} // namespace

QQmlEngine& Templates::engine() {
    if (!loaded) {
        loaded = std::make_unique<Loaded>();
        qApp->installEventFilter(loaded.get());
        loaded->engine.setOutputWarningsToStandardError(false);
        QObject::connect(&loaded->engine, &QQmlEngine::warnings, [](const QList<QQmlError>& warnings) {
            for (auto& w : warnings) complain(w.toString().toStdString());
        });
    }
    return loaded->engine;
}

void Templates::end() { loaded.reset(); }

QQuickItem* Templates::make(const QString& file, QQuickItem* parent) {
    engine();
    auto*& component = loaded->components[file];
    // A component that failed to compile stays in the table too, so each further make of that file
    // complains again until end().
    if (!component) component = new QQmlComponent(&loaded->engine, QUrl::fromLocalFile(root + "/" + file));
    return make(component, parent);
}

QQuickItem* Templates::make(QQmlComponent* component, QQuickItem* parent) {
    if (!component->isReady()) {
        complain(component->errorString().toStdString());
        return nullptr;
    }
    auto* context = component->creationContext();
    // A component declared inside a template brings its own context, so its ids resolve; one made
    // from a file here has none.
    auto* object = component->beginCreate(context ? context : engine().rootContext());
    auto* item = qobject_cast<QQuickItem*>(object);
    if (item) {
        // Both parents are set before completeCreate, so that bindings and completion handlers
        // already find them. The first parent deletes the item, the second shows it; C++ ownership
        // keeps the JavaScript collector away.
        item->setParent(parent);
        item->setParentItem(parent);
        QQmlEngine::setObjectOwnership(item, QQmlEngine::CppOwnership);
    }
    if (object) component->completeCreate();
    if (item && !component->isError()) return item;
    complain(component->errorString().toStdString());
    delete object;
    return nullptr;
}

void Templates::wrongType(QQuickItem* item, const char* wanted) {
    logError("template: a ", item->metaObject()->className(), " where a ", wanted, " belongs");
    // Deletion waits for the event loop, so the item is taken out of the scene first.
    item->setParentItem(nullptr);
    item->deleteLater();
}
