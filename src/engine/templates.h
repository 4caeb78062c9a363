#pragma once
#include <QQmlComponent>
#include <QQmlEngine>
#include <QQuickItem>
#include <QString>

// Makes items from templates: QML files below `root`, or a component that another template holds.
class Templates {
public:
    static QQmlEngine& engine();
    static void end();                // before the application ends
    static QString root;              // the folder of the game's templates
    static inline int complaints = 0; // of templates, or of code that sets what they do not have

    // Created, with parent and window, when the call returns; started before its first frame. A template that does
    // not load is a fault of the build: the reason is logged and nothing is returned.
    static QQuickItem* make(const QString& file, QQuickItem* parent);
    static QQuickItem* make(QQmlComponent* component, QQuickItem* parent);
    template <class T, class What> static T* make(What what, QQuickItem* parent) {
        auto* item = make(what, parent);
        auto* typed = qobject_cast<T*>(item);
        if (item && !typed) wrongType(item, T::staticMetaObject.className());
        return typed;
    }

private:
    static void wrongType(QQuickItem* item, const char* wanted);
};
