#pragma once
#include "base/task.h"
#include "engine/frames.h"
#include "engine/part.h"
#include <memory>
#include <vector>

// An item with a life of its own: its tasks and subscriptions end when the screen around it is closed.
class LivingItem : public QQuickItem {
    Q_OBJECT
public:
    using QQuickItem::QQuickItem;
    Owner mine;

protected:
    // A template that leaves out a part must be told by its name, before anything runs on the missing part.
    bool hasParts() const;
    void componentComplete() final;
    virtual void created() {} // all parts are there; the maker has not yet handed over its data
};

class BaseView;

// What steers a view. It lives beside it, never as the template's root, so any controller can take any view.
class Controller : public Startable {
public:
    BaseView* Root = nullptr;
    Owner mine;
    virtual void created() {} // inside the call that makes it

protected:
    bool ready() override;
};

class BaseView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
public:
    using LivingItem::LivingItem;
    virtual void Init() {} // when the screen starts, before its controller listens

    template <class T> T* add() { return static_cast<T*>(add(std::make_unique<T>())); }
    Controller* add(std::unique_ptr<Controller> controller);
    bool complete() const { return isComponentComplete(); }
    const std::vector<std::unique_ptr<Controller>>& controllers() const { return _controllers; }

private:
    std::vector<std::unique_ptr<Controller>> _controllers;
};

// The only way to close anything: at once its tasks and subscriptions end and it leaves the scene; it is deleted
// after the step, so that whoever is being called may finish.
void close(QQuickItem* root);
