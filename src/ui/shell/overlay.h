#pragma once
#include "canvas.h"
#include <QPointer>

// A show above everything. It goes with whoever waits for it.
template <class T> class Overlay {
public:
    explicit Overlay(const QString& file) : _item(qobject_cast<T*>(GlobalCanvas::AddOverlay(file))) {}
    ~Overlay() {
        if (_item) close(_item);
    }
    Overlay(const Overlay&) = delete;
    explicit operator bool() const { return !_item.isNull(); }
    T* operator->() const { return _item; }

private:
    QPointer<T> _item;
};
