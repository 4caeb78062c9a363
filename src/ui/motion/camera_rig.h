#pragma once
#include "ui/living.h"

// Looks at a large picture without a camera: scales and shifts the rig inside its parent, which stays covered.
// Positions are those of the rig's middle, from the middle of its parent.
class UICameraRig : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _rigRect)
    PART(QQuickItem, _viewportRect)
    PART(QQuickItem, _contentSizeRect)
    PARTS(QQuickItem, _followRects) // layers elsewhere that move along
    SETTING(double, _minScale, 1)
public:
    using LivingItem::LivingItem;
    QPointF CurrentPosition;
    double CurrentScale() const { return _scale; }
    double MinScale() const { return _minScale; }

    void Init();
    void SetScale(double scale);
    void SetPosition(QPointF position);
    void SetPositionWithoutClamp(QPointF position); // the next SetPosition or SetScale leads back
    QPointF ClampPosition(QPointF position) const;
    QPointF CalcMovableDistance(double scale) const;
    // Points are given in the scene.
    QPointF CalcZoomEndPosition(QPointF worldPosition, QPointF rigBeginPosition, double startScale,
                                double endScale) const;
    void Focus(QPointF worldPosition);

    void SetScaleAndPositionProgress(double beginScale, double endScale, QPointF beginPosition, QPointF endPosition,
                                     double progress);
    void ResetViewProgress(double beginScale, QPointF beginPosition, double progress);

    void MoveTo(QPointF position, double duration, bool isWorldPosition);
    void ZoomAsync(QPointF worldPosition, double endScale, double duration);
    void ResetViewAsync(double duration);
    void CancelAnimation() { _animation.cancel(); }

private:
    QPointF local(QPointF worldPosition) const;
    void place(QPointF position);
    void animate(double duration, std::function<void(double)> step, std::function<void()> finish);
    Task<> run(double duration, std::function<void(double)> step, std::function<void()> finish, CancelToken cancel);
    QPointF _range; // as far as the rig may go from the middle
    QSizeF _defaultSize, _viewportSize;
    double _scale = 1;
    CancelSource _animation;
};
