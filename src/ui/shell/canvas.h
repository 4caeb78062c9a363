#pragma once
#include "base/outside.h"
#include "stack.h"

// The sign that the game is talking to its server. Short talks never show it; once shown it stays long enough to be
// seen.
class ConnectingView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _animationView)
    SETTING(double, _delayTime, 0.4)
    SETTING(double, _guaranteeTime, 0.6)
public:
    using LivingItem::LivingItem;
    void Show();
    void Hide();

private:
    Task<> appear(CancelToken cancel);
    Task<> leave(double seconds, CancelToken cancel);
    CancelSource _routine;
    double _timeAtShow = 0;
};

// The one root of the interface. It outlives every scene.
class GlobalCanvas : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIStack, _uiStack)       // every screen and dialog
    PART(UIStack, _storyUIStack)  // dialogs above a story
    PART(UIStack, _systemUIStack) // messages of the system
    PART(UIBlocker, _blocker)
    PART(ConnectingView, _connecting)
    PART(QQuickItem, _sceneContainer)
    PART(QQuickItem, _overlayContainer)
    PART(QQuickItem, _guideContainer)
    PART(QQuickItem, _storyContainer) // whoever plays there has the back key
    PART(QQuickItem, _bannerContainer)
    PART(QQuickItem, _fadingLayer)
public:
    explicit GlobalCanvas(QQuickItem* parent = nullptr);
    ~GlobalCanvas() override;
    static GlobalCanvas* Instance();

    static UIStack* MainStack() { return Instance()->_uiStack; }
    static UIStack* StoryStack() { return Instance()->_storyUIStack; }
    static UIStack* SystemStack() { return Instance()->_systemUIStack; }

    static bool IsBlocking();
    static bool IsConnecting();

    static void AddBlocker();
    static void RemoveBlocker();
    static void AddConnecting();
    static void RemoveConnecting();
    static void AddIgnoreBackKey();
    static void RemoveIgnoreBackKey();
    struct Counts {
        int blocking = 0, connecting = 0, ignoreBackKey = 0;
        bool operator==(const Counts&) const = default;
    };
    static Counts counts();

    static QQuickItem* AddOverlay(const QString& file);
    static QQuickItem* AddGuide(const QString& file);
    static void ClearGuidesAndStories();

    static void RegisterOnBackHandler(Owner& scene,
                                      std::function<void()> onBack); // when nothing lies on the main stack

protected:
    void created() override;
    void itemChange(ItemChange change, const ItemChangeData& data) override;
    bool eventFilter(QObject* window, QEvent* event) override;

private:
    static void OnBackKeyPushed();
    Counts _counts;
    Subject<> _onBack;
};

// False: it was another event.
bool onBackKey(QEvent* event, const std::function<void()>& what);

struct BlockerScope : Scope {
    BlockerScope() { GlobalCanvas::AddBlocker(); }
    ~BlockerScope() override { GlobalCanvas::RemoveBlocker(); }
    BlockerScope(const BlockerScope&) = delete;
};
struct ConnectingScope : Scope {
    ConnectingScope() { GlobalCanvas::AddConnecting(); }
    ~ConnectingScope() override { GlobalCanvas::RemoveConnecting(); }
    ConnectingScope(const ConnectingScope&) = delete;
};
struct IgnoreBackKeyScope : Scope {
    IgnoreBackKeyScope() { GlobalCanvas::AddIgnoreBackKey(); }
    ~IgnoreBackKeyScope() override { GlobalCanvas::RemoveIgnoreBackKey(); }
    IgnoreBackKeyScope(const IgnoreBackKeyScope&) = delete;
};
