/*
 * Holds the state that the whole interface shares: counted blockers, the connecting sign and the
 * way of the back key. The static functions work on the one instance, and Add and Remove calls
 * come in pairs, so nested uses add up and the last one to leave ends the state. A back key press
 * comes in through the window's event filter and goes to the topmost taker, or is dropped while
 * something blocks. ConnectingView delays both its coming and its going with coroutines that share
 * one cancel source.
 */
#include "canvas.h"
#include "engine/templates.h"
#include "scenes.h"

void ConnectingView::Show() {
    // The view itself is visible at once, before the animation is, so IsConnecting already holds
    // and touches are blocked during the delay.
    setVisible(true);
    _routine.renew();
    mine.start(appear(_routine.token()));
}

Task<> ConnectingView::appear(CancelToken cancel) {
    _timeAtShow = 0;
    _animationView->setVisible(false);
    co_await delay(_delayTime, cancel);
    _timeAtShow = tasks::seconds;
    _animationView->setVisible(true);
}

void ConnectingView::Hide() {
    _routine.renew();
    // If the animation never came up, the guaranteed time counts as served and the view goes at
    // once. With 0.6 guaranteed and 0.2 seen, it stays another 0.4.
    const double shown = _animationView->isVisible() ? tasks::seconds - _timeAtShow : _guaranteeTime;
    mine.start(leave(_guaranteeTime - shown, _routine.token()));
}

Task<> ConnectingView::leave(double seconds, CancelToken cancel) {
    if (seconds > 0) co_await delay(seconds, cancel);
    _animationView->setVisible(false);
    setVisible(false);
}

static GlobalCanvas* s_instance = nullptr;

GlobalCanvas::GlobalCanvas(QQuickItem* parent) : LivingItem(parent) { s_instance = this; }
GlobalCanvas::~GlobalCanvas() {
    // A newer canvas may have registered itself by now, and its pointer must stay.
    if (s_instance == this) s_instance = nullptr;
}
GlobalCanvas* GlobalCanvas::Instance() { return s_instance; }

void GlobalCanvas::created() {
    _blocker->setVisible(false);
    _connecting->setVisible(false);
    _fadingLayer->setVisible(false);
}

bool GlobalCanvas::IsBlocking() { return s_instance->_counts.blocking > 0 || IsConnecting(); }
bool GlobalCanvas::IsConnecting() { return s_instance->_connecting->isVisible(); }
GlobalCanvas::Counts GlobalCanvas::counts() { return s_instance->_counts; }

// Raises two counts, blocking and ignoreBackKey, and RemoveBlocker lowers both. With two blockers
// open, removing one leaves 1 and the blocker stays visible.
void GlobalCanvas::AddBlocker() {
    s_instance->_blocker->setVisible(++s_instance->_counts.blocking > 0);
    AddIgnoreBackKey();
}
void GlobalCanvas::RemoveBlocker() {
    if (!s_instance) return; // a scope may outlive the interface at the end of the game
    s_instance->_blocker->setVisible(--s_instance->_counts.blocking > 0);
    RemoveIgnoreBackKey();
}
void GlobalCanvas::AddConnecting() {
    // Just the step from 0 to 1 shows the sign, so overlapping talks share it and don't restart
    // its delay.
    if (s_instance->_counts.connecting++ == 0) s_instance->_connecting->Show();
    AddIgnoreBackKey();
}
void GlobalCanvas::RemoveConnecting() {
    if (!s_instance) return;
    if (--s_instance->_counts.connecting == 0) s_instance->_connecting->Hide();
    RemoveIgnoreBackKey();
}
void GlobalCanvas::AddIgnoreBackKey() { ++s_instance->_counts.ignoreBackKey; }
void GlobalCanvas::RemoveIgnoreBackKey() {
    if (s_instance) --s_instance->_counts.ignoreBackKey;
}

QQuickItem* GlobalCanvas::AddOverlay(const QString& file) {
    return Templates::make(file, s_instance->_overlayContainer);
}
QQuickItem* GlobalCanvas::AddGuide(const QString& file) { return Templates::make(file, s_instance->_guideContainer); }
void GlobalCanvas::ClearGuidesAndStories() {
    // childItems returns a list of its own, so closing items doesn't disturb the loop.
    for (auto* layer : {s_instance->_guideContainer, s_instance->_storyContainer})
        for (auto* item : layer->childItems()) close(item);
    StoryStack()->Clear();
}

void GlobalCanvas::RegisterOnBackHandler(Owner& scene, std::function<void()> onBack) {
    s_instance->_onBack.subscribe(scene, std::move(onBack));
}

void GlobalCanvas::itemChange(ItemChange change, const ItemChangeData& data) {
    if (change == ItemSceneChange && data.window) data.window->installEventFilter(this);
    LivingItem::itemChange(change, data);
}

// Repeats of a held key return true as well: they are used up, but what runs once per press.
bool onBackKey(QEvent* event, const std::function<void()>& what) {
    if (event->type() != QEvent::KeyPress) return false;
    const auto* key = static_cast<QKeyEvent*>(event);
    if (key->key() != Qt::Key_Escape && key->key() != Qt::Key_Back) return false;
    if (!key->isAutoRepeat()) what();
    return true;
}

bool GlobalCanvas::eventFilter(QObject*, QEvent* event) { return onBackKey(event, OnBackKeyPushed); }

void GlobalCanvas::OnBackKeyPushed() {
    if (s_instance->_counts.ignoreBackKey > 0 || !EnableTouchEvent() || StoryStack()->IsBlocking()) return;
    // The order decides who gets the key: a dialog above a story, then a story without one, which
    // swallows it, then the top of the main stack. The registered handlers have their turn when
    // none of these is there.
    if (auto* top = StoryStack()->Top()) top->OnBackKey();
    else if (!s_instance->_storyContainer->childItems().isEmpty()) return;
    else if (auto* screen = MainStack()->Top()) screen->OnBackKey();
    else s_instance->_onBack.push();
}

// Before there is a canvas nothing can block, so touches are allowed.
bool EnableTouchEvent() {
    auto* canvas = GlobalCanvas::Instance();
    return !canvas || (!GlobalCanvas::IsBlocking() && !GlobalCanvas::MainStack()->IsBlocking() &&
                       !SceneTransitionManager::Instance().IsTransitioning());
}

#include "moc_canvas.cpp"
