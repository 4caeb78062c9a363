#include "qml_game.h"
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
    return key;
}

QUrl QmlGame::picture(const QString& name) const { return QUrl::fromLocalFile(pictures + "/" + name + ".png"); }

static const int registeredQmlGame = qmlRegisterSingletonType<QmlGame>("Tarvik", 1, 0, "Game", [](QQmlEngine*, QJSEngine*) {
    QQmlEngine::setObjectOwnership(&QmlGame::Instance(), QQmlEngine::CppOwnership);
    return static_cast<QObject*>(&QmlGame::Instance());
});
#include "moc_qml_game.cpp"
