#pragma once
#include "ui/living.h"

// The named animations of a template:
//   UIAnimator { NumberAnimation { objectName: "Show"; target: body; property: "opacity"; to: 1; duration: 200 } }
// One plays at a time; a looping clip named "Default" is where a show comes to rest.
class UIAnimator : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QQmlListProperty<QObject> clips READ clips FINAL)
    Q_CLASSINFO("DefaultProperty", "clips")
public:
    using LivingItem::LivingItem;
    void play(const QString& name); // a name without a clip changes nothing
    Q_INVOKABLE void finish();      // straight to the end
    bool running() const;
    QString current() const;                  // "Default" when nothing else plays
    double length(const QString& name) const; // seconds
    Task<> untilDefault(double timeout);      // goes on at the latest after so many seconds
    QQmlListProperty<QObject> clips() { return {this, &_clips}; }

private:
    QObject* find(const QString& name) const;
    QList<QObject*> _clips;
    QObject* _playing = nullptr;
};
