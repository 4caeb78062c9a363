#include "pictures.h"
#include "base/pending.h"
#include "engine/templates.h"
#include <private/qquickimagebase_p.h>

static QQuickImageBase* beingRead(QQuickItem* item) {
    if (auto* image = qobject_cast<QQuickImageBase*>(item); image && image->status() == QQuickImageBase::Loading)
        return image;
    for (auto* child : item->childItems())
        if (auto* image = beingRead(child)) return image;
    return nullptr;
}

Task<> untilRead(QQuickItem* item) {
    while (auto* image = beingRead(item)) {
        Pending pending;
        Completion<bool> done;
        const QMetaObject::Connection ready =
            QObject::connect(image, &QQuickImageBase::statusChanged, image, [&] { done.set(true); });
        struct End {
            const QMetaObject::Connection& connection;
            ~End() { QObject::disconnect(connection); }
        } end{ready};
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
