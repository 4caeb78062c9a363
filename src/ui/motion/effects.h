#pragma once
#include "ui/shell/scenes.h"

// Covers that fade in and out: the loading view, black, white.
class FadeEffect : public TransitionEffect {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _animationContainer) // leaves before the cover does
public:
    using TransitionEffect::TransitionEffect;
    Task<> PlayInEffectAsync(double duration) override;
    Task<> PlayOutEffectAsync(double duration) override;
};

// Linear, from the first value shown in the first frame to the last one exactly.
Task<> animate(double duration, std::function<void(double rate)> set, CancelToken cancel = {});
Task<> fade(QQuickItem* item, double from, double to, double duration, CancelToken cancel = {});

// A panel that fades; a partly faded one needs only the rest of the time. A new fade ends the running one.
class UICanvasGroupFade : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
public:
    using LivingItem::LivingItem;
    Call<> Fade(double duration, double from, double to);
    void FadeIn(double duration) { Fade((1 - opacity()) * duration, opacity(), 1); }
    void FadeOut(double duration) { Fade(opacity() * duration, opacity(), 0); }
    void FadeInstantly() { setOpacity(1); }
    void FadeOutInstantly() { setOpacity(0); }
    void CancelFade() { _fade.renew(); }

private:
    CancelSource _fade;
};

// A number that counts to its new value.
class UIAnimationText : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int value READ value NOTIFY valueChanged)
    SETTING(double, _countDuration, 0.75)
    SETTING(QString, _countUpSe, "")
public:
    using LivingItem::LivingItem;
    void SetValue(int value, bool animate);
    void CancelAnimation() { _count.renew(); }
    int value() const { return _currentInt; }

signals:
    void valueChanged();

private:
    Task<> count(int to, CancelToken cancel);
    void show(int value);
    int _currentInt = 0;
    CancelSource _count;
};

// Tells a sideways flick on an area; one drag gives one flick at most.
class FlickComponent : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, _flickDistance, 120)
public:
    enum Direction { Left, Right };
    explicit FlickComponent(QQuickItem* parent = nullptr);
    std::function<void(Direction)> OnFlick;

protected:
    bool childMouseEventFilter(QQuickItem* item, QEvent* event) override;
    void mousePressEvent(QMouseEvent* event) override;
    void mouseMoveEvent(QMouseEvent* event) override;
    void mouseDoubleClickEvent(QMouseEvent*) override {} // refused, the second of two quick flicks would be lost

private:
    void drag(QPointF scene);
    QPointF _beginPosition;
    bool _isDragging = false;
};
