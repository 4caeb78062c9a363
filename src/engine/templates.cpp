#include "templates.h"
#include "base/log.h"
#include <QHash>
#include <memory>

QString Templates::root;

namespace {
struct Loaded {
    QQmlEngine engine;
    QHash<QString, QQmlComponent*> components;
    ~Loaded() { qDeleteAll(components); }
};
std::unique_ptr<Loaded> loaded;
} // namespace

QQmlEngine& Templates::engine() {
    if (!loaded) {
        loaded = std::make_unique<Loaded>();
        loaded->engine.setOutputWarningsToStandardError(false);
        QObject::connect(&loaded->engine, &QQmlEngine::warnings, [](const QList<QQmlError>& warnings) {
            for (auto& w : warnings) logError("template: ", w.toString().toStdString());
        });
    }
    return loaded->engine;
}

void Templates::end() { loaded.reset(); }

QQuickItem* Templates::make(const QString& file, QQuickItem* parent) {
    engine();
    auto*& component = loaded->components[file];
    if (!component) component = new QQmlComponent(&loaded->engine, QUrl::fromLocalFile(root + "/" + file));
    return make(component, parent);
}

QQuickItem* Templates::make(QQmlComponent* component, QQuickItem* parent) {
    if (!component->isReady()) {
        logError("template: ", component->errorString().toStdString());
        return nullptr;
    }
    auto* context = component->creationContext();
    auto* object = component->beginCreate(context ? context : engine().rootContext());
    auto* item = qobject_cast<QQuickItem*>(object);
    if (item) {
        item->setParent(parent);
        item->setParentItem(parent);
        QQmlEngine::setObjectOwnership(item, QQmlEngine::CppOwnership);
    }
    if (object) component->completeCreate();
    if (item && !component->isError()) return item;
    logError("template: ", component->errorString().toStdString());
    delete object;
    return nullptr;
}

void Templates::wrongType(QQuickItem* item, const char* wanted) {
    logError("template: a ", item->metaObject()->className(), " where a ", wanted, " belongs");
    item->setParentItem(nullptr);
    item->deleteLater();
}
