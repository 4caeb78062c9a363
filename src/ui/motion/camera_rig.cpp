/*
 * Turns a wished scale and position into transforms of the rig and the layers that follow it.
 * SetScale() and SetPosition() do the work; the animations call them step after step. Init() must
 * come first, because the limits rest on the sizes it measures. _range belongs to the last scale
 * set, and SetPosition() keeps CurrentPosition inside it.
 */
#include "camera_rig.h"
#include <algorithm>
#include <cmath>

static double quarticOut(double t) { return std::clamp(1 - std::pow(1 - t, 4), 0., 1.); }
static QPointF within(QPointF point, QPointF range) {
    return {std::max(-range.x(), std::min(range.x(), point.x())),
            std::max(-range.y(), std::min(range.y(), point.y()))};
}

void UICameraRig::Init() {
    _defaultSize = _contentSizeRect->size();
    _viewportSize = _viewportRect->size();
    SetScale(_minScale);
    SetPosition({});
}

QPointF UICameraRig::CalcMovableDistance(double scale) const {
    // Half of what sticks out on each axis: a picture 1000 wide at scale 2 in a viewport of 800
    // may go 600 either way. One smaller than the viewport gives 0 and stays in the middle.
    const QSizeF size = (_defaultSize * std::max(_minScale, scale) - _viewportSize) / 2;
    return {std::max(0., size.width()), std::max(0., size.height())};
}
QPointF UICameraRig::ClampPosition(QPointF position) const { return within(position, _range); }

void UICameraRig::SetScale(double scale) {
    _scale = scale;
    _range = CalcMovableDistance(scale);
    _rigRect->setScale(scale);
    for (auto* item : _followRects) item->setScale(scale);
    // The new range may be narrower, so the position is clamped again.
    SetPosition(CurrentPosition);
}
void UICameraRig::SetPosition(QPointF position) { place(CurrentPosition = ClampPosition(position)); }
void UICameraRig::SetPositionWithoutClamp(QPointF position) { place(position); }
static void shift(QQuickItem* item, QPointF position) {
    const auto* parent = item->parentItem();
    // Items scale about their middle by default, so the unscaled size centres them at any scale.
    const QSizeF free = parent ? (parent->size() - item->size()) / 2 : QSizeF();
    item->setPosition(position + QPointF(free.width(), free.height()));
}
void UICameraRig::place(QPointF position) {
    shift(_rigRect, position);
    for (auto* item : _followRects) shift(item, position);
}

QPointF UICameraRig::local(QPointF worldPosition) const {
    const auto* parent = _rigRect->parentItem();
    return parent->mapFromScene(worldPosition) - QPointF(parent->width(), parent->height()) / 2;
}
QPointF UICameraRig::CalcZoomEndPosition(QPointF worldPosition, QPointF rigBeginPosition, double startScale,
                                         double endScale) const {
    // Clamps to the range of the end scale, as _range still holds that of the present one.
    return within(rigBeginPosition - local(worldPosition) * endScale / startScale, CalcMovableDistance(endScale));
}
void UICameraRig::Focus(QPointF worldPosition) { SetPosition(CurrentPosition - local(worldPosition)); }

void UICameraRig::SetScaleAndPositionProgress(double beginScale, double endScale, QPointF beginPosition,
                                              QPointF endPosition, double progress) {
    // Fast at first, slow at the end: halfway in time e is already 0.9375.
    const double e = quarticOut(progress);
    // Scale before position, because the position is clamped to the range that the scale sets.
    SetScale(beginScale + (endScale - beginScale) * e);
    SetPosition(beginPosition + (endPosition - beginPosition) * e);
}
void UICameraRig::ResetViewProgress(double beginScale, QPointF beginPosition, double progress) {
    SetScaleAndPositionProgress(beginScale, _minScale, beginPosition, {}, progress);
}

void UICameraRig::animate(double duration, std::function<void(double)> step, std::function<void()> finish) {
    // Ends the animation before, or both would move the rig.
    _animation.renew();
    mine.start(run(duration, std::move(step), std::move(finish), _animation.token()));
}
Task<> UICameraRig::run(double duration, std::function<void(double)> step, std::function<void()> finish,
                        CancelToken cancel) {
    for (double t = 0, last = tasks::seconds; t <= duration; last = tasks::seconds) {
        co_await nextFrame(cancel);
        t += tasks::seconds - last;
        // A duration of 0 skips the division; finish() then sets the end after a frame.
        if (duration > 0) step(t / duration);
    }
    // The last step can overshoot the duration, so the exact end is set here.
    finish();
}

// A step covers a share of the way left from where the rig is now, not from the start: shares of
// 0.5 and then 0.75 take it from 0 to 50 and 87.5 of 100.
void UICameraRig::MoveTo(QPointF position, double duration, bool isWorldPosition) {
    const QPointF end = ClampPosition(isWorldPosition ? local(position) : position);
    animate(
        duration,
        [=, this](double progress) { SetPosition(CurrentPosition + (end - CurrentPosition) * quarticOut(progress)); },
        [=, this] { SetPosition(end); });
}
void UICameraRig::ZoomAsync(QPointF worldPosition, double endScale, double duration) {
    const double beginScale = _scale;
    const QPointF begin = CurrentPosition, end = CalcZoomEndPosition(worldPosition, begin, beginScale, endScale);
    animate(
        duration,
        [=, this](double progress) { SetScaleAndPositionProgress(beginScale, endScale, begin, end, progress); },
        [=, this] {
            SetScale(endScale);
            SetPosition(end);
        });
}
void UICameraRig::ResetViewAsync(double duration) {
    const auto step = [this, scale = _scale, begin = CurrentPosition](double progress) {
        ResetViewProgress(scale, begin, progress);
    };
    // Progress 1 lands on _minScale and the middle.
    animate(duration, step, [=] { step(1); });
}

#include "moc_camera_rig.cpp"
