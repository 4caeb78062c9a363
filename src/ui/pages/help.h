#pragma once
#include "ui/shell/dialogs.h"

// Help in pages: each is a small template, so its words follow the player's language.

class HelpView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _previous)
    PART(UIButton, _next)
    PART(UIButton, _close)
    PART(QQuickItem, _page)
    PART(QQuickItem, _pageNumber)
    PART(QQuickItem, _helpImage) // holds the page
public:
    using BaseView::BaseView;
};

class UIHelp : public DialogOf<HelpView, UIStackBase> {
public:
    void created() override;
    void SetImages(const QList<QQmlComponent*>& images);
    void ToNext() { show(_currentIndex + 1); }
    void ToPrevious() { show(_currentIndex - 1); }

protected:
    void started() override { show(0); }

private:
    void show(int index);
    QList<QQmlComponent*> _images;
    QQuickItem* _shown = nullptr;
    int _currentIndex = 0;
};

class UIHelpButton : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    PARTS(QQmlComponent, _images)
public:
    using UIButton::UIButton;
    void ShowHelp();

protected:
    void created() override;
};

// A hint in a bubble; a touch anywhere takes it away.
class TipsLayer : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(TouchBlocker, _blocker)
    PART(QQuickItem, _tips)
    PART(QQuickItem, _body)
public:
    using LivingItem::LivingItem;
    void ShowTips(const std::string& key, QPointF position); // of the bubble's middle
    void Hide() { setVisible(false); }

protected:
    void created() override;
};

// Whatever is added stands below what was there, and all of it scrolls.
class UIScroller : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _contents)
public:
    using LivingItem::LivingItem;
    QQuickItem* AddObject(QQmlComponent* prefab);
    void ClearContents();
};

PREFAB_KEYS(Help)
