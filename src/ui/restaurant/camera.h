#pragma once
#include "ui/living.h"
#include "ui/motion/lights.h"

// Looks at a world: an item whose scale and position are the camera. It lies over the world and takes its touches.
// Its size is half the height of what is seen, in hundreds of units; places are the world's own.
class CameraController : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _world)    // whoever has none yet assigns it before Init
    OPTIONAL_PART(QQuickItem, _viewPort) // what the content must cover; without one the whole controller
    OPTIONAL_PART(BackgroundMask, _backgroundMask)
    SETTING(QRectF, _content, QRectF())
    SETTING(double, _minZoomSizeInPinch, 2.5)
    SETTING(double, _minZoomSize, 3)
    SETTING(double, _maxZoomSize, 7) // wished
    SETTING(double, _decelerationRate, 0.875)
    SETTING(bool, _allowExceedLimitInPinch, true)
    SETTING(bool, _initInStart, false)
    SETTING(bool, _initPosition, false)
    SETTING(QPointF, _normalizeInitPosition, QPointF(0.5, 0.5)) // from the lower left
    SETTING(double, _clickThresholdCentimeter, 0.5)
    SETTING(double, _pitch, 90) // of a camera that looks down on a ground at an angle
    SETTING(double, _autoScrollSpeed, 500)
    SETTING(double, _autoScrollDistance, 50)
public:
    struct TouchData {
        QPointF ScreenPoint, WorldPoint;
    };
    explicit CameraController(QQuickItem* parent = nullptr);
    ~CameraController() override;

    bool Draggable = true;
    double MaxZoomSize = 7; // that the content allows
    bool EnableMask = false;
    Stream<TouchData> OnPointerDownAsObservable() const { return _onPointerDown; }
    Stream<TouchData> OnPointerUpAsObservable() const { return _onPointerUp; }
    Stream<TouchData> OnClickAsObservable() const { return _onClick; } // a finger that hardly moved
    Stream<> OnDragStart() const { return _onDragStart; }

    void Init() { Init(_maxZoomSize, _content); }
    void Init(double maxZoomSize, QRectF content); // the widest view
    double Size() const;
    QPointF CameraPosition() const { return ScreenToWorldPoint(middle()); }
    void SetCameraPosition(QPointF world) { hold(world, middle()); }
    QPointF ScreenToWorldPoint(QPointF point) const { return _world->mapFromItem(this, point); }
    bool IsInViewport(QPointF world) const { return viewPort().contains(_world->mapToItem(this, world)); }
    bool IsInViewCircle(QPointF world) const;
    void ApplyConstraint(); // no view shows what lies beside the content
    void Zoom(QPointF center, double size);
    void ZoomInMax();
    void SetEnableMask(bool enable);
    void SetMaskSize(double scale);

    // Each ends a running one of its kind.
    void StartCentering(QPointF world, double duration, std::function<void()> onCompleted = {});
    void StartZooming(double from, double to, QPointF center, double duration,
                      std::function<void()> onCompleted = {});
    void StartZoomingToWorldPosition(double size, QPointF world, double duration,
                                     std::function<void()> onCompleted = {});
    void StartZoomingAndCentering(QPointF world, double size, double duration);
    void CancelCentering() { end(_centering, IsCentering); }
    void CancelZooming() { end(_zooming, IsZooming); }
    void CancelInertialScroll() { end(_scroll, IsScrolling); }
    void CancelBackZoom() { end(_backZoom, IsBackZooming); }
    bool IsCentering = false, IsZooming = false, IsBackZooming = false, IsScrolling = false;

protected:
    void created() override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseReleaseEvent(QMouseEvent* event) override;
    void mouseUngrabEvent() override { _fingers.clear(); }
    void touchEvent(QTouchEvent* event) override;
    void touchUngrabEvent() override { _fingers.clear(); }
    void wheelEvent(QWheelEvent* event) override;

private:
    struct Finger {
        int id;
        QPointF at, moved, movedInFrame;
        double changed; // the last frame in which it moved
    };
    void down(int id, QPointF at);
    void move(int id, QPointF at);
    void drag(); // after all fingers have moved
    void up(int id, QPointF at);
    void pan(const Finger& finger);
    void pinch(const Finger& a, const Finger& b);

    QPointF middle() const { return {width() / 2, height() / 2}; }
    QRectF viewPort() const;
    void hold(QPointF world, QPointF point); // moves until that place of the world lies under the point
    TouchData touch(QPointF at) const { return {at, ScreenToWorldPoint(at)}; }
    static void end(CancelSource& animation, bool& flag);
    Task<> inertialScroll(QPointF velocity, CancelToken cancel);
    Task<> backProperZoom(CancelToken cancel);
    Task<> centering(QPointF target, double duration, std::function<void()> onCompleted, CancelToken cancel);
    Task<> zooming(double from, double to, QPointF center, double duration, std::function<void()> onCompleted,
                   CancelToken cancel);
    Task<> autoScroll();

    Subject<TouchData> _onPointerDown, _onPointerUp, _onClick;
    Subject<> _onDragStart;
    CancelSource _scroll, _backZoom, _zooming, _centering;
    std::vector<Finger> _fingers;
    QPointF _pressedAt;
    bool _dragging = false;
    double _remainClickPossibility = 0; // centimetres
    class Tilt;
    Tilt* _tilt = nullptr;
};
