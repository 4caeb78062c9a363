/*
 * Moves and scales a world item so that this item acts as a camera over it. Mouse and touch events
 * both feed down, move, drag and up, which share one list of fingers; from there a gesture pans,
 * pinches, clicks or throws the view. Changes of position end in hold(), mostly followed by
 * ApplyConstraint() to stay on the content. The timed movements are coroutines that step once a
 * frame, each kind with its own cancel source and flag. A world must be assigned before places are
 * converted, and Init sets the limits that zooming relies on.
 */
#include "camera.h"
#include "engine/device.h"
#include <QEasingCurve>
#include <QGuiApplication>
#include <QQuickTransform>
#include <QStyleHints>
#include <cmath>
#include <numbers>

static double length(QPointF way) { return std::hypot(way.x(), way.y()); }
static double eased(QEasingCurve::Type how, double rate) { return QEasingCurve(how).valueForProgress(rate); }
static constexpr double unit = 100; // of the interface, for one of the camera's sizes

// A ground seen at an angle looks shorter than it is.
class CameraController::Tilt : public QQuickTransform {
public:
    // The pitch is in degrees: 90 leaves the height as it is, 30 halves it, since sin 30° is 0.5.
    Tilt(QQuickItem* world, double pitch)
        : QQuickTransform(world), _height(float(std::sin(pitch * std::numbers::pi / 180))) {
        appendToItem(world);
    }
    // Only the height shrinks. Size() measures along the width and so does not change with the
    // tilt.
    void applyTo(QMatrix4x4* matrix) const override { matrix->scale(1, _height); }

private:
    float _height;
};

CameraController::CameraController(QQuickItem* parent) : LivingItem(parent) {
    // A QQuickItem gets neither mouse nor touch events until it asks for them.
    setAcceptedMouseButtons(Qt::LeftButton);
    setAcceptTouchEvents(true);
}
CameraController::~CameraController() = default;

void CameraController::created() {
    if (_initInStart) Init();
    // Looked at only once, so the mask has to be in place by now for the view to follow it.
    if (_backgroundMask) mine.start(autoScroll());
}

QRectF CameraController::viewPort() const {
    const QRectF all(0, 0, width(), height());
    return _viewPort ? _viewPort->mapRectToItem(this, {0, 0, _viewPort->width(), _viewPort->height()}) : all;
}

void CameraController::Init(double maxZoomSize, QRectF content) {
    // Without a world or a height nothing is set up; Init has to be called again once both are
    // there.
    if (!_world || height() <= 0) return;
    _content = content;
    _remainClickPossibility = _clickThresholdCentimeter;
    _world->setTransformOrigin(QQuickItem::TopLeft);
    // Made once and kept when Init runs again, or the tilts would multiply.
    if (_pitch != 90 && !_tilt) _tilt = new Tilt(_world, _pitch);
    const QRectF seen = viewPort();
    // The size at which the content's tighter side spans the view. With pitch 90, a height of
    // 1000, a view of 1000 by 1000 and content of 3000 by 2000, the ratios are 3 and 2, so the
    // limit is 500 * 2 / 100 = 10; a wished 7 then stays 7.
    const double limit =
        height() / 2 * std::min(content.width() / seen.width(), content.height() / seen.height()) / unit;
    MaxZoomSize = std::min(limit, maxZoomSize);
    // Has to come before the corners are measured below, as they depend on the scale.
    ZoomInMax();
    if (!_initPosition) return;
    const QPointF corner = ScreenToWorldPoint(seen.topLeft()), far = ScreenToWorldPoint(seen.bottomRight());
    // The setting counts from the lower left but y grows downwards, hence the 1 - y.
    const double x = std::clamp(_normalizeInitPosition.x(), 0., 1.),
                 y = 1 - std::clamp(_normalizeInitPosition.y(), 0., 1.);
    // Spreads 0 to 1 over the room that is left: content 3000 wide with 1400 in view leaves 1600,
    // so 0.5 puts the view's left edge at 800.
    hold({content.left() + x * (content.width() - far.x() + corner.x()),
          content.top() + y * (content.height() - far.y() + corner.y())},
         seen.topLeft());
}

double CameraController::Size() const {
    // Maps a horizontal stretch as long as the height: 1000 pixels at scale 1 are 1000 units,
    // which is size 5.
    const QPointF across = ScreenToWorldPoint({height(), 0}) - ScreenToWorldPoint({0, 0});
    return across.x() / 2 / unit;
}

bool CameraController::IsInViewCircle(QPointF world) const {
    return length(world - CameraPosition()) < Size() * unit;
}

void CameraController::hold(QPointF world, QPointF point) {
    auto* around = _world->parentItem();
    // An item's position is in its parent's coordinates, so both places are mapped there before
    // their difference is added.
    _world->setPosition(_world->position() + around->mapFromItem(this, point) - around->mapFromItem(_world, world));
}

void CameraController::ApplyConstraint() {
    const QRectF seen = viewPort();
    const QPointF low = ScreenToWorldPoint(seen.topLeft()), high = ScreenToWorldPoint(seen.bottomRight());
    double x = 0, y = 0; // of two edges that cannot both be kept, left and lower one are
    if (low.x() < _content.left()) x = _content.left() - low.x();
    else if (high.x() > _content.right()) x = _content.right() - high.x();
    if (high.y() > _content.bottom()) y = _content.bottom() - high.y();
    else if (low.y() < _content.top()) y = _content.top() - low.y();
    // Moving the view's top left corner by the excess is enough: a left edge at -50 with content
    // from 0 is shifted to 0.
    if (x != 0 || y != 0) hold(low + QPointF(x, y), seen.topLeft());
}

void CameraController::Zoom(QPointF center, double size) {
    const double least = _allowExceedLimitInPinch ? _minZoomSizeInPinch : _minZoomSize, now = Size();
    size = size < least ? least : std::min(size, MaxZoomSize);
    // Skips changes too small to see, and with them the constraint.
    if (std::abs(size - now) < 1e-6 * std::max(size, now)) return;
    // Has to be read before the scale changes; afterwards another place lies under the center.
    const QPointF held = ScreenToWorldPoint(center);
    // A smaller size means a larger world: from size 4 to 2 the scale doubles.
    _world->setScale(_world->scale() * now / size);
    hold(held, center);
    ApplyConstraint();
}

void CameraController::ZoomInMax() {
    // Goes to the largest size, the widest view, without holding a point; the constraint then
    // brings the view back onto the content.
    _world->setScale(_world->scale() * Size() / MaxZoomSize);
    ApplyConstraint();
}

void CameraController::SetEnableMask(bool enable) {
    // Without a mask EnableMask stays as it was. Code that tests the flag uses the mask unchecked,
    // so whoever sets the flag directly must have one.
    if (!_backgroundMask) return;
    EnableMask = enable;
    _backgroundMask->setVisible(enable);
}

void CameraController::SetMaskSize(double scale) {
    if (_backgroundMask) _backgroundMask->SetScale(scale);
}

// ---- fingers: a mouse is one, too

void CameraController::down(int id, QPointF at) {
    // An id that is pressed again replaces its old entry, so the count of fingers stays right.
    std::erase_if(_fingers, [id](auto& finger) { return finger.id == id; });
    _fingers.push_back({id, at, {}, {}, tasks::seconds});
    // Only the first finger begins a new gesture and stops a throw or a bounce; centering and
    // zooming go on.
    if (_fingers.size() == 1) {
        _pressedAt = at;
        _dragging = false;
        _remainClickPossibility = _clickThresholdCentimeter;
        CancelBackZoom();
        CancelInertialScroll();
        if (EnableMask) _backgroundMask->BeginTouch(ScreenToWorldPoint(at));
    }
    _onPointerDown.push(touch(at));
}

void CameraController::move(int id, QPointF at) {
    for (auto& finger : _fingers) {
        if (finger.id != id) continue;
        finger.moved = at - std::exchange(finger.at, at);
        if (finger.moved.isNull()) continue;
        // Several events may come within one frame: steps of 3 and 4 add up to 7, while a new
        // frame starts afresh. The throw in up() uses this sum.
        finger.movedInFrame = finger.moved + (finger.changed == tasks::seconds ? finger.movedInFrame : QPointF());
        finger.changed = tasks::seconds;
    }
}

void CameraController::drag() {
    if (IsCentering || !Draggable || _fingers.empty()) return;
    if (!_dragging) {
        // One finger must first leave the drag distance; a second one starts the drag at once.
        if (_fingers.size() == 1 &&
            length(_fingers[0].at - _pressedAt) < QGuiApplication::styleHints()->startDragDistance())
            return;
        _dragging = true;
        _onDragStart.push();
    }
    if (_fingers.size() == 1) pan(_fingers[0]);
    else if (_fingers.size() == 2) pinch(_fingers[0], _fingers[1]);
}

void CameraController::pan(const Finger& finger) {
    // Uses up the way a click may have, in centimetres along the path, so going forth and back
    // counts twice.
    _remainClickPossibility -= Device::PixelToCentimeter(length(mapToScene(finger.moved) - mapToScene({0, 0})));
    const QPointF moved = ScreenToWorldPoint(finger.at) - ScreenToWorldPoint(finger.at - finger.moved);
    if (EnableMask) return _backgroundMask->Drag(ScreenToWorldPoint(finger.at), moved);
    // The camera goes against the finger, so the ground stays under it.
    SetCameraPosition(CameraPosition() - moved);
    ApplyConstraint();
}

// Below the smallest size that may stay, opening fingers move less and less.
void CameraController::pinch(const Finger& a, const Finger& b) {
    _remainClickPossibility = 0;
    // The first length is the distance before this event. Going from 200 to 250 at size 5 asks for
    // size 4.
    const double before = length(a.at - a.moved - b.at + b.moved), now = length(a.at - b.at), size = Size();
    if (before <= 0 || now <= 0) return;
    double wished = size * before / now;
    if (now > before && wished < _minZoomSize) {
        const double beyond = (_minZoomSize - wished) / (_minZoomSize - _minZoomSizeInPinch);
        // The share of the opening that counts falls from 0.5 to 0.025. With limits 3 and 2.5,
        // size 3 and fingers going from 200 to 220, the wish is 2.73 and the share about 0.24,
        // which gives 2.93.
        wished = size * before / (before + (now - before) * (0.5 - 0.475 * std::min(beyond, 1.)));
    }
    Zoom((a.at + b.at) / 2, wished);
}

void CameraController::up(int id, QPointF at) {
    auto finger = std::ranges::find(_fingers, id, &Finger::id);
    // Fingers are forgotten when the grab is lost, so a late release finds none and does nothing.
    if (finger == _fingers.end()) return;
    const bool last = _fingers.size() == 1;
    const Finger lifted = *finger;
    _fingers.erase(finger);
    for (auto& other : _fingers) other.movedInFrame = {}; // what it did in a pinch is no throw
    const auto where = touch(at);
    if (last && EnableMask) _backgroundMask->EndTouch();
    if (_dragging && !IsCentering && Draggable) {
        const double rest = tasks::seconds - lifted.changed;
        // One finger of a pinch lifted below the smallest lasting size: the view bounces back to
        // it.
        if (!last && Size() < _minZoomSize && !IsBackZooming) {
            IsBackZooming = true;
            mine.start(backProperZoom(_backZoom.token()));
        } else if (last && rest < 0.5 && !EnableMask) {
            const QPointF moved = ScreenToWorldPoint(at) - ScreenToWorldPoint(at - lifted.movedInFrame);
            IsScrolling = true;
            // Speed is the last frame's way over the time since, at least 1/60 s so that it never
            // divides by zero: 20 units at rest 0 give 1200 a second, at rest 0.1 only 200.
            mine.start(inertialScroll(-moved / std::max(rest, 1 / 60.), _scroll.token()));
        }
    }
    if (last && _remainClickPossibility > 0) _onClick.push(where);
    _onPointerUp.push(where);
}

void CameraController::mousePressEvent(QMouseEvent* event) { down(-1, event->position()); }
void CameraController::mouseMoveEvent(QMouseEvent* event) {
    move(-1, event->position());
    drag();
}
void CameraController::mouseReleaseEvent(QMouseEvent* event) { up(-1, event->position()); }

void CameraController::touchEvent(QTouchEvent* event) {
    bool moved = false;
    for (auto& point : event->points()) {
        if (point.state() == QEventPoint::Pressed) down(point.id(), point.position());
        else move(point.id(), point.position()); // who rests or lifts, too: their last way counts once
        moved |= point.state() == QEventPoint::Updated;
    }
    // One drag for the whole event, after the fingers have their new places and before any is
    // lifted; a pinch would otherwise compare a new place with an old one.
    if (moved) drag();
    for (auto& point : event->points())
        if (point.state() == QEventPoint::Released) up(point.id(), point.position());
    event->accept();
}

void CameraController::wheelEvent(QWheelEvent* event) {
    if (!Draggable || IsCentering) return;
    // A notch of 120 takes a tenth off: 5 becomes 4.5. The wheel stops at _minZoomSize, as there
    // is no release that would bounce it back.
    Zoom(event->position(), std::max(_minZoomSize, Size() * std::pow(0.9, event->angleDelta().y() / 120.)));
}

// ---- movements of its own

void CameraController::end(CancelSource& animation, bool& flag) {
    // Cancels the running coroutine and readies a token for the next. The cancelled one does not
    // get to clear its flag, so that happens here.
    animation.renew();
    flag = false;
}

Task<> CameraController::inertialScroll(QPointF velocity, CancelToken cancel) {
    for (double last = tasks::seconds; std::abs(velocity.x()) > 0.1 * unit || std::abs(velocity.y()) > 0.1 * unit;) {
        co_await nextFrame(cancel);
        // The step follows the time passed, but the slowing below is per frame: 1200 units a
        // second falls to 10, where it ends, after 36 frames at 0.875.
        SetCameraPosition(CameraPosition() + velocity * (tasks::seconds - std::exchange(last, tasks::seconds)));
        ApplyConstraint();
        velocity *= _decelerationRate;
    }
    IsScrolling = false;
}

Task<> CameraController::backProperZoom(CancelToken cancel) {
    constexpr double duration = 0.5;
    const double begun = tasks::seconds, from = Size();
    for (double t = 0; t < duration; t = tasks::seconds - begun) {
        Zoom(middle(), from + (_minZoomSize - from) * eased(QEasingCurve::OutBounce, t / duration));
        co_await nextFrame(cancel);
    }
    // The loop ends before its curve reaches 1, so the exact size is set here.
    Zoom(middle(), _minZoomSize);
    IsBackZooming = false;
}

void CameraController::StartCentering(QPointF world, double duration, std::function<void()> onCompleted) {
    // Has to come before the flag is set, since it clears it.
    CancelCentering();
    IsCentering = true;
    mine.start(centering(world, duration, std::move(onCompleted), _centering.token()));
}

Task<> CameraController::centering(QPointF target, double duration, std::function<void()> onCompleted,
                                   CancelToken cancel) {
    const double begun = tasks::seconds;
    // Aims the target at the viewport's center, not the controller's: if the first lies 100 units
    // right of the camera at 0, a target at 500 needs the camera at 400.
    const QPointF from = CameraPosition(), to = target - ScreenToWorldPoint(viewPort().center()) + from;
    for (double t = 0; t < duration; t = tasks::seconds - begun) {
        SetCameraPosition(from + (to - from) * eased(QEasingCurve::OutQuart, t / duration));
        ApplyConstraint();
        co_await nextFrame(cancel);
    }
    SetCameraPosition(to);
    ApplyConstraint();
    // Cleared before the callback, which may start the next centering and set it again.
    IsCentering = false;
    if (onCompleted) onCompleted();
}

void CameraController::StartZooming(double from, double to, QPointF center, double duration,
                                    std::function<void()> onCompleted) {
    CancelZooming();
    IsZooming = true;
    mine.start(zooming(from, to, center, duration, std::move(onCompleted), _zooming.token()));
}

Task<> CameraController::zooming(double from, double to, QPointF center, double duration,
                                 std::function<void()> onCompleted, CancelToken cancel) {
    const double begun = tasks::seconds;
    for (double t = 0; t < duration; t = tasks::seconds - begun) {
        // The first step jumps to `from`, whatever the size was.
        Zoom(center, from + (to - from) * eased(QEasingCurve::OutQuart, t / duration));
        co_await nextFrame(cancel);
    }
    Zoom(center, to);
    IsZooming = false;
    if (onCompleted) onCompleted();
}

void CameraController::StartZoomingToWorldPosition(double size, QPointF world, double duration,
                                                   std::function<void()> onCompleted) {
    // The place becomes a point of the controller once, at the start; the zoom then holds whatever
    // lies under that point.
    StartZooming(Size(), size, _world->mapToItem(this, world), duration, std::move(onCompleted));
}

void CameraController::StartZoomingAndCentering(QPointF world, double size, double duration) {
    // Two separate movements: cancelling one leaves the other running.
    StartZoomingToWorldPosition(size, world, duration);
    StartCentering(world, duration);
}

// A light that is pushed to the edge of the screen takes the view along.
Task<> CameraController::autoScroll() {
    for (double last = tasks::seconds;;) {
        co_await nextFrame();
        // Taken in idle frames too, or the first scroll after a pause would jump by the whole
        // pause.
        const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
        if (!EnableMask || !_backgroundMask->IsMoving() || _backgroundMask->IsInterpolating()) continue;
        const QPointF inset(_autoScrollDistance, _autoScrollDistance), from = CameraPosition();
        const QPointF low = ScreenToWorldPoint(inset), high = ScreenToWorldPoint(QPointF(width(), height()) - inset);
        const auto speed = [&](double low, double high, double scopeMin, double scopeMax) {
            // If the light passes both edges, the right or lower one wins. With 0 to 1000 in view
            // and an inset of 50, a light reaching 980 passes 950 and scrolls at +500 a second.
            return high < scopeMax ? _autoScrollSpeed : low > scopeMin ? -_autoScrollSpeed : 0;
        };
        const QPointF way(speed(low.x(), high.x(), _backgroundMask->ScopeMin().x(), _backgroundMask->ScopeMax().x()),
                          speed(low.y(), high.y(), _backgroundMask->ScopeMin().y(), _backgroundMask->ScopeMax().y()));
        if (way.isNull()) continue;
        SetCameraPosition(from + way * passed);
        ApplyConstraint();
        // Moves the light by the way the camera really went after the constraint, so it keeps its
        // place on the screen and stops with the view at the content's edge.
        _backgroundMask->Drag({}, CameraPosition() - from);
    }
}

#include "moc_camera.cpp"
