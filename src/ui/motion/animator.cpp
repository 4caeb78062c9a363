/*
 * Plays one named clip at a time by calling the animation object's methods by name. play()
 * remembers the clip in _playing, which stays set after the clip has ended, so running() asks the
 * clip itself and current() builds on that. untilDefault() polls current() once a frame.
 */
#include "animator.h"
#include <QMetaObject>
#include <QQmlProperty>
#include <algorithm>

QObject* UIAnimator::find(const QString& name) const {
    auto at = std::ranges::find_if(_clips, [&](auto* clip) { return clip->objectName() == name; });
    return at == _clips.end() ? nullptr : *at;
}

void UIAnimator::play(const QString& name) {
    auto* clip = find(name);
    if (!clip) return;
    if (_playing) QMetaObject::invokeMethod(_playing, "stop");
    _playing = clip;
    QMetaObject::invokeMethod(clip, "restart");
}

void UIAnimator::finish() {
    if (_playing) QMetaObject::invokeMethod(_playing, "complete");
}

bool UIAnimator::running() const { return _playing && _playing->property("running").toBool(); }

QString UIAnimator::current() const { return running() ? _playing->objectName() : "Default"; }

static double milliseconds(QObject* clip) {
    // Endless clips have a negative number of loops and count as one round.
    const double loops = std::max(1, clip->property("loops").toInt());
    QQmlListReference parts(clip, "animations");
    if (!parts.isValid()) return loops * clip->property("duration").toDouble();
    const bool together = QByteArray(clip->metaObject()->className()).contains("Parallel");
    double all = 0;
    for (int i = 0; i < parts.count(); i++) {
        const double one = milliseconds(parts.at(i));
        // Parts of 200 and 300 take 300 together and 500 in a row; two loops double that.
        all = together ? std::max(all, one) : all + one;
    }
    return loops * all;
}

double UIAnimator::length(const QString& name) const {
    auto* clip = find(name);
    return clip ? milliseconds(clip) / 1000 : 0;
}

Task<> UIAnimator::untilDefault(double timeout) {
    const double end = tasks::seconds + timeout;
    while (current() != "Default" && tasks::seconds < end) co_await nextFrame();
}

#include "moc_animator.cpp"
