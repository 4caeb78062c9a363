#pragma once
#include "ui/living.h"

// Sees where fingers come down on the window, and takes no touch away from anybody.
class TouchWatcher : public LivingItem {
    Q_OBJECT
public:
    using LivingItem::LivingItem;

protected:
    virtual void touched(QPointF place) = 0; // on this item
    void itemChange(ItemChange change, const ItemChangeData& data) override;
    bool eventFilter(QObject* window, QEvent* event) override;
};

// A small burst where a finger comes down.
class ScreenTap : public TouchWatcher {
    Q_OBJECT
    QML_ELEMENT
public:
    using TouchWatcher::TouchWatcher;
    ~ScreenTap() override { s_instance = nullptr; }
    static void SetEffectVisible(bool visible);

signals:
    void tapped(double x, double y);

protected:
    void created() override { s_instance = this; }
    void touched(QPointF place) override;

private:
    static inline ScreenTap* s_instance = nullptr;
    bool _enableTapEffect = true;
};

// Tells when a touch begins, except on items marked with `property bool ignoreDetect: true`.
class TouchDetector : public TouchWatcher {
    Q_OBJECT
    QML_ELEMENT
public:
    using TouchWatcher::TouchWatcher;
    Stream<> OnDetectBeginTouch() const { return _onBeginTouch; }

protected:
    void touched(QPointF place) override;

private:
    Subject<> _onBeginTouch;
};
