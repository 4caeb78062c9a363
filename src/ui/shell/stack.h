#pragma once
#include "prefabs.h"
#include "ui/controls/touch.h"
#include "ui/motion/animator.h"

class UIStack;
class DialogContainer;

enum class UIDialogResult { None = 0, Ok = 1, Cancel = 2, Other = 3 };

// The base of every screen and dialog that a stack can show.
class UIStackBase : public Controller {
public:
    UIStack* ParentUIStack = nullptr;
    DialogContainer* Container = nullptr;
    virtual void OnBackKey() { HideBase(); } // also a tap beside the dialog
    void HideBase();                         // hides the top of the stack this content lies in
    virtual void OnUncovered() {}            // what lay above it is gone, and may have changed what it shows
    virtual void reportClosed() {}
    virtual bool accepts(BaseView*) { return true; } // whether it can steer this view

protected:
    void started() override {}
};

// A dialog that tells its opener how it ended, once the stack has hidden it.
template <class T> class UIDialog : public UIStackBase {
public:
    T Result{};
    std::function<void(T)> OnDialogClosed;
    void reportClosed() override {
        if (OnDialogClosed) OnDialogClosed(Result);
    }
};

class DialogContainer : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, _animator)
    PART(QQuickItem, _base)
    PART(TouchBlocker, _blocker)
    PART(QQuickItem, _safeArea)
    SETTING(double, _transitionDuration, 0.25)
public:
    using LivingItem::LivingItem;
    std::function<void()> OnPostHide;
    UIStackBase* BackKeyListener = nullptr;
    QString ViewName;

    void AddContents(BaseView* view, UIStackBase* controller, bool playHideSe);
    Task<> Show();
    Task<> Hide();
};

struct PushOptions {
    std::function<void()> onPostHide;
    bool currencyHeader = false;
    bool fullScreen = false;
    bool hideSound = true;
};

// Shows screens one above the other. A template of any kind may hold one.
class UIStack : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _blocker) // takes the touches while a container comes or goes
    PART(QQuickItem, _container)
    PART(QQmlComponent, _dialogContainerPrefab)
    PART(QQmlComponent, _fullScreenDialogContainerPrefab)
    SETTING(int, _baseOrder, 0)
public:
    using LivingItem::LivingItem;
    int Count() const { return int(_containers.size()); }
    bool Empty() const { return _containers.empty(); }
    UIStackBase* Top() const { return Empty() ? nullptr : _containers.back()->BackKeyListener; }
    QString TopViewName() const { return Empty() ? QString() : _containers.back()->ViewName; }
    bool IsBlocking() const { return _blocker && _blocker->isVisible(); }

    Stream<> OnStackPushed() const { return _onStackPushed; }
    Stream<int> OnStackPopped() const { return _onStackPopped; }           // the count that is left
    Stream<std::string> OnStackChanged() const { return _onStackChanged; } // "push:A->B"
    Stream<BaseView*> OnHeaderInstantiated() const { return _onHeaderInstantiated; }

    // Makes the screen and starts showing it. It is created when this returns and starts before its first frame, so
    // the caller hands over its data in between. The class may be another than the one the key names.
    template <class T> T* Push(PrefabKey key, PushOptions options = {}) {
        return static_cast<T*>(push(key, std::make_unique<T>(), std::move(options)));
    }
    UIStackBase* Push(PrefabKey key, PushOptions options = {}); // the class that the key names
    void HideTop();
    void Clear(); // at once: no animation, nobody is told

protected:
    void created() override;

private:
    UIStackBase* push(PrefabKey key, std::unique_ptr<UIStackBase> controller, PushOptions options);
    Task<> show(DialogContainer* container);
    Task<> hide(DialogContainer* container);
    int blockTouches();
    void allowTouches(int since); // unless another one has begun to come or go
    std::vector<DialogContainer*> _containers;
    int _moves = 0;
    Subject<> _onStackPushed;
    Subject<int> _onStackPopped;
    Subject<std::string> _onStackChanged;
    Subject<BaseView*> _onHeaderInstantiated;
};
