#include "pictures.h"
#include "base/pending.h"
#include "engine/templates.h"
#include <QQmlProperty>
#include <QTimer>

static QQuickItem* beingRead(QQuickItem* item) {
    constexpr int Loading = 2; // as templates call it
    if (item->inherits("QQuickImageBase") && item->property("status").toInt() == Loading) return item;
    for (auto* child : item->childItems())
        if (auto* picture = beingRead(child)) return picture;
    return nullptr;
}

Task<> untilRead(QQuickItem* item) {
    while (auto* picture = beingRead(item)) {
        Pending pending;
        Completion<bool> done;
        QTimer told; // waits for nothing: a signal that is known by its name only needs such a slot
        told.setSingleShot(true);
        told.callOnTimeout([&] { done.set(true); });
        QQmlProperty(picture, "status").connectNotifySignal(&told, SLOT(start()));
        co_await done.wait();
    }
}

Call<> PicturesAhead::Read(QStringList sources) {
    if (_kept && sources == _sources) return _read;
    _reading.end();
    _sources = std::move(sources);
    auto before = std::exchange(
        _kept, std::unique_ptr<QQuickItem>(Templates::make(QString("ui/widgets/LoadedAhead.qml"), nullptr)));
    _kept->setProperty("pictures", _sources); // what was there before is not read again
    return _read = on(_reading, untilRead(_kept.get()));
}
