#pragma once
#include "report.h"
#include "ui/controls/list.h"
#include <functional>

// Floats where it was dragged to. What the finger travels decides whether a release is a click, wherever it ends.
class FloatingButton : public TouchArea {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, _clickThresholdCentimeter, 0.5)
public:
    using TouchArea::TouchArea;
    std::function<void()> OnClick;

protected:
    void onPress(QPointF point) override;
    void onMove(QPointF point) override;
    void onClick() override;

private:
    double _remainClickPossibility = 0;
    QPointF _last;
};

// The way into the workshop, above every scene and below what blocks touches and the messages of the system: only
// `--debug` makes it.
class DebugOverlay : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(FloatingButton, _button)
    PART(QQuickItem, _version)
    PART(QQuickItem, _userId)
    PART(UIButton, _userIdCopyButton)
    PART(QQuickItem, _container) // version and account
    PART(QQuickItem, _uiToggleButton)
public:
    using LivingItem::LivingItem;
    const std::unique_ptr<SlackConnect> Chat = SlackConnect::FromEnvironment(); // a report goes on without the menu
    void ToggleVisibleContainer() { _container->setVisible(!_container->isVisible()); }

protected:
    void created() override;

private:
    void OnSceneLoaded(BaseView* scene);
    QPointer<QQuickItem> _salesDebugObject;
};
