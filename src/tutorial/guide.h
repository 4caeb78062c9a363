#pragma once
#include "ui/controls/controls.h"
#include "ui/controls/list.h"
#include "ui/motion/lights.h"
#include <QPointer>

// Takes every touch but those on one place, and the wheel everywhere: a list must not run away under its light.
class GuideGate : public TouchArea {
    Q_OBJECT
    QML_ELEMENT
public:
    using TouchArea::TouchArea;
    QRectF open; // empty: nothing gets through
    bool contains(const QPointF& point) const override { return !open.contains(point); }

protected:
    void wheelEvent(QWheelEvent* event) override;
};

enum class UIGuideType { Info, Tap, LongTouch, Swipe, Text }; // what points at the place

// Dims the screen, lights one thing and lets nobody touch anything else.
class UIGuide : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIHighlight, _uiHighlight)
    PART(GuideGate, _gate)
    SETTING(double, _paddingSize, 130)
    Q_PROPERTY(QRectF place READ place NOTIFY placeChanged)
    Q_PROPERTY(int kind READ kind NOTIFY kindChanged)
    Q_PROPERTY(QString text READ text NOTIFY kindChanged)
public:
    using LivingItem::LivingItem;
    QRectF place() const { return _place; }
    int kind() const { return int(_kind); }
    QString text() const { return _text; }
    void SetText(const std::string& text);

    Task<> ShowGuide(QQuickItem* target, double waitTime, UIGuideType guideType, bool isAnimating = false);
    Task<> ShowGuide(QRectF inScene, double waitTime); // only lights it, at once

signals:
    void placeChanged();
    void kindChanged();

private:
    Task<> follow(); // the target may still be moving into its place
    void light(double grown = 0);
    QPointer<QQuickItem> _target;
    QRectF _place;
    UIGuideType _kind{};
    QString _text;
    double _grown = 0; // 1: the light covers the screen
    bool _open = false;
};

// Leaves the screen with this object.
struct Guiding {
    QPointer<UIGuide> guide;
    Guiding();
    ~Guiding();
    Guiding(const Guiding&) = delete;
};

namespace TutorialHelper {
inline Stream<> event(const Stream<int>& stream) { // only that it happened
    return stream.select([](int) { return Unit(); });
}
// Lights the target, waits until `done` tells of what is asked, and leaves. Without a target it is over at once.
Task<> ShowGuide(QQuickItem* target, Stream<> done, UIGuideType guideType = UIGuideType::Tap);
Task<> ShowTapGuide(UIButton* targetButton);
Task<> ShowTapGuide(UIBack* back);
Task<> ShowTapCellGuide(SelectableCell* selectableCell);
Task<> ShowLongTouchGuide(LongTouchCell* longTouchCell);
Task<> ShowSwipeGuide(UISlider* targetSlider, int targetValue);
Task<> ShowInfoGuide(QQuickItem* target); // goes by itself

template <class T = SelectableCell>
T* GetCell(ScrollerCellContainer* list, int index) { // none while it does not show
    return dynamic_cast<T*>(list->_scroller->GetCellViewAtDataIndex(index));
}
} // namespace TutorialHelper
