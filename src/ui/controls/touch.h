#pragma once
#include "ui/living.h"
#include <optional>

// The gate: whether a tap may act right now. Read at the moment each tap arrives; a refused one is dropped.
bool EnableTouchEvent();

template <class T> Stream<T> SingleTouch(Stream<T> source) {
    return source.where([](const T&) { return EnableTouchEvent(); });
}

// An area that takes touches. What lies beneath it receives none.
class TouchArea : public LivingItem {
    Q_OBJECT
    Q_PROPERTY(bool pressed READ pressed NOTIFY pressedChanged)
public:
    static constexpr double Least = 88; // a finger's width, also where the drawn part is smaller

    explicit TouchArea(QQuickItem* parent = nullptr);
    bool pressed() const { return _pressed; }
    bool contains(const QPointF& point) const override;
    static void forgetFingers() { ++s_forgotten; } // those that rest where a screen comes to lie tap nothing any more

signals:
    void pressedChanged();

protected:
    virtual void onPress(QPointF) {}
    virtual void onMove(QPointF) {}
    virtual void onExit() {}                  // the finger left the area, or a list took the touch over
    virtual void onClick() {}                 // released on the area, also after a drag
    bool dragged() const { return _dragged; } // the last finger was, or is, on its way
    QPointF wayTo(QPointF point) const { return mapToScene(point) - _start; } // of the finger, since it came down

    void mousePressEvent(QMouseEvent* event) override { press(event->position()); }
    void mouseMoveEvent(QMouseEvent* event) override { move(event->position()); }
    void mouseReleaseEvent(QMouseEvent* event) override { release(event->position()); }
    void mouseUngrabEvent() override { leave(); }
    void touchEvent(QTouchEvent* event) override;
    void touchUngrabEvent() override;

private:
    void press(QPointF point);
    void move(QPointF point);
    void release(QPointF point);
    void leave();
    void setPressed(bool pressed);
    bool _pressed = false, _inside = false, _dragged = false;
    QPointF _start;             // in the scene: what is pressed may shrink
    std::optional<int> _finger; // that touches it; a second one does nothing
    int _since = 0;
    static inline int s_forgotten = 0;
};

class UIBlocker : public TouchArea { // swallows touches, and the wheel
    Q_OBJECT
    QML_ELEMENT
public:
    using TouchArea::TouchArea;

protected:
    void wheelEvent(QWheelEvent* event) override { event->accept(); }
};

class UIButton : public TouchArea {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool interactable READ interactable WRITE setInteractable NOTIFY interactableChanged)
    Q_PROPERTY(bool alarmed READ alarmed NOTIFY shaken)
    Q_PROPERTY(double shake READ shake NOTIFY shaken) // sideways, while alarmed
    SETTING(QString, sound, "tap")
public:
    using TouchArea::TouchArea;
    bool interactable() const { return _interactable; }
    void setInteractable(bool interactable);
    Stream<> OnClick() const { return _onClick; }                                 // every click
    Stream<> OnClickAsObservableSingle() const { return SingleTouch(OnClick()); } // what screens listen to
    void AlertAnimation(); // shakes its head, in red: this cannot be done now
    bool alarmed() const { return _alarmed; }
    double shake() const { return _shake; }

signals:
    void interactableChanged();
    void shaken();
    void clicked();

protected:
    void onClick() override;

private:
    Task<> alert();
    bool _interactable = true, _alarmed = false;
    double _shake = 0;
    Subject<> _onClick;
};

// The area around a dialog: a tap beside it closes it, a drag does not.
class TouchBlocker : public UIBlocker {
    Q_OBJECT
    QML_ELEMENT
    SETTING(bool, _oneShot, true)
    SETTING(bool, _playHideSe, false)
public:
    using UIBlocker::UIBlocker;
    Stream<> OnClick() {
        _observed = true;
        return _onClick;
    }

protected:
    void onClick() override;

private:
    bool _observed = false;
    int _clickCount = 0;
    Subject<> _onClick;
};
