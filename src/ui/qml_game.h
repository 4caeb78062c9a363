#pragma once
#include "sounds.h"
#include "text.h"
#include <QList>
#include <QObject>
#include <QRectF>
#include <QUrl>
#include <QVariantMap>
#include <qqml.h>

// What templates ask of the game: Game.text("ui_ok"), Game.picture("icon/star"), Game.sound("stamp").
class QmlGame : public QObject {
    Q_OBJECT
    QML_NAMED_ELEMENT(Game)
    QML_SINGLETON
    Q_PROPERTY(double scale READ scale NOTIFY scaleChanged) // pixels of the window for one unit of the interface
    Q_PROPERTY(QRectF safeArea READ safeArea CONSTANT)      // what no notch cuts off, as parts of the screen
public:
    static QmlGame& Instance();
    static QmlGame* create(QQmlEngine*, QJSEngine*); // for templates
    static QString pictures;                         // the folder of the interface's own pictures
    double scale() const { return _scale; }
    void setScale(double scale);
    QRectF safeArea() const;
    Q_INVOKABLE QString text(const QString& key, const QVariantMap& values = {}) const;
    Q_INVOKABLE QList<int> breaks(const QString& line) const; // where Japanese may, the one nearest the middle first
    Q_INVOKABLE QString inPhrases(const QString& text) const { return ::inPhrases(text); }
    Q_INVOKABLE QUrl picture(const QString& name) const;
    Q_INVOKABLE void sound(const QString& name) const { playSound(name); } // of a moment in a show

signals:
    void scaleChanged();

private:
    QmlGame() = default; // private, or templates would make a second one instead of asking `create`
    double _scale = 1;
};
