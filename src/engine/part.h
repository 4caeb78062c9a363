#pragma once
// A view lists its parts, one line each, and its template fills them. A part that the template leaves out is an error
// when the template is loaded.
#include <QQmlListProperty>
#include <QQuickItem>

#define PART(Type, name)                                                                                             \
    Q_PROPERTY(Type* name MEMBER name REQUIRED FINAL)                                                                \
public:                                                                                                              \
    Type* name = nullptr;
#define OPTIONAL_PART(Type, name)                                                                                    \
    Q_PROPERTY(Type* name MEMBER name FINAL)                                                                         \
public:                                                                                                              \
    Type* name = nullptr;
#define PARTS(Type, name)                                                                                            \
    Q_PROPERTY(QQmlListProperty<Type> name READ name##_list REQUIRED FINAL)                                          \
public:                                                                                                              \
    QList<Type*> name;                                                                                               \
    QQmlListProperty<Type> name##_list() { return {this, &name}; }
// A plain value that the template sets.
#define SETTING(Type, name, start)                                                                                   \
    Q_PROPERTY(Type name MEMBER name FINAL)                                                                          \
public:                                                                                                              \
    Type name = start;
