/*
 * Gives templates one shared object for texts, line breaks, pictures, sounds, the scale and the
 * safe area. C++ and the QML engine get the same instance, so a scale set on one side reaches the
 * bindings of the other.
 */
#include "qml_game.h"
#include "api/application_status.h"
#include "base/utf.h"
#include "data/text_manager.h"
#include "player/word.h"
#include "text.h"
#include <algorithm>

QString QmlGame::pictures;

QmlGame& QmlGame::Instance() {
    static QmlGame game;
    return game;
}

QmlGame* QmlGame::create(QQmlEngine*, QJSEngine*) {
    // The instance is a static local, so the engine must not delete it.
    QQmlEngine::setObjectOwnership(&Instance(), QQmlEngine::CppOwnership);
    return &Instance();
}

void QmlGame::setScale(double scale) {
    if (_scale == scale) return;
    _scale = scale;
    emit scaleChanged();
}

QRectF QmlGame::safeArea() const {
    using Status = ApplicationStatus;
    const double width = Status::ScreenWidth, height = Status::ScreenHeight;
    const auto& safe = Status::SafeArea;
    if (safe.width <= 0 || safe.height <= 0) return {0, 0, 1, 1}; // not known yet
    // Parts of the screen: 60 pixels of 1200 become 0.05.
    return {safe.x / width, safe.y / height, safe.width / width, safe.height / height};
}

QString QmlGame::text(const QString& key, const QVariantMap& values) const {
    std::string text = TextManager::Get(key.toStdString());
    for (auto value = values.begin(); value != values.end(); ++value) {
        // Only an int is formatted as an amount; other types go in as their plain string.
        const bool amount = value->typeId() == QMetaType::Int;
        text = TextManager::Replace(text, value.key().toStdString(),
                                    amount ? Word::FormatNumber(value->toInt()) : value->toString().toStdString());
    }
    return qt(text);
}

QList<int> QmlGame::breaks(const QString& line) const {
    const auto ends = phraseEnds(line.toStdString());
    QList<int> sorted(ends.begin(), ends.end());
    // Compares doubled distances to avoid halves: in a line of 10, ends at 3, 6 and 9 give 4, 2
    // and 8, so 6 comes first. Ties keep their order.
    std::ranges::stable_sort(sorted, {}, [&](int at) { return std::abs(2 * at - line.size()); });
    return sorted;
}

QUrl QmlGame::picture(const QString& name) const { return QUrl::fromLocalFile(pictures + "/" + name + ".png"); }

#include "moc_qml_game.cpp"
