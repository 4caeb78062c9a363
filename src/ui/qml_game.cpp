#include "qml_game.h"
#include "data/text_manager.h"
#include "text.h"
#include <qqml.h>

QString QmlGame::pictures;

QmlGame& QmlGame::Instance() {
    static QmlGame game;
    return game;
}

void QmlGame::setScale(double scale) {
    if (_scale == scale) return;
    _scale = scale;
    emit scaleChanged();
}

QString QmlGame::text(const QString& key, const QVariantMap& values) const {
    std::string text = TextManager::Get(key.toStdString());
    for (auto value = values.begin(); value != values.end(); ++value)
        text = TextManager::Replace(text, value.key().toStdString(), value->toString().toStdString());
    return qt(text);
}

QUrl QmlGame::picture(const QString& name) const { return QUrl::fromLocalFile(pictures + "/" + name + ".png"); }

static const int registeredQmlGame =
    qmlRegisterSingletonType<QmlGame>("Tarvik", 1, 0, "Game", [](QQmlEngine*, QJSEngine*) {
        QQmlEngine::setObjectOwnership(&QmlGame::Instance(), QQmlEngine::CppOwnership);
        return static_cast<QObject*>(&QmlGame::Instance());
    });
#include "moc_qml_game.cpp"
