/*
 * Starts work that blocks input, ends it in five different ways and checks that the global
 * counters return to their defaults. Each case brings a server function and an end function; the
 * test starts the work on a fresh dialog, checks the counts while the request is pending, calls
 * the end and looks again two seconds later.
 */
#include "api/schema/home.h"
#include "debug/widget_page.h"
#include "interface.h"
#include "player/send.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/scenes.h"

// Whatever blocks input must let go again, however the work ends.
namespace {
Task<HttpAnswer> never(HttpRequest) {
    for (;;) co_await nextFrame();
}
Task<HttpAnswer> refused(HttpRequest) {
    co_await delay(0.2);
    co_return HttpAnswer{};
}

Task<> work(CancelToken cancel) { // a flow of a screen that holds all there is to hold
    // Both scopes are locals of the coroutine, so they let go when its frame goes, whether it
    // returns, throws or is destroyed.
    BlockerScope blocker;
    IgnoreBackKeyScope ignore;
    co_await send<ApiName::TrayReceive>({}, {.Cancel = cancel});
}

struct Case {
    const char* name;
    Task<HttpAnswer> (*server)(HttpRequest);
    void (*end)(Finger&, ConfirmDialog*, CancelSource&);
};
const Case cases[] = {
    {"the request fails", refused,
     [](Finger& finger, ConfirmDialog*, CancelSource&) {
         finger.step(0.8); // the message stands over all else
         finger.tap("MessageDialogView._button");
     }},
    {"it is cancelled", never, [](Finger&, ConfirmDialog*, CancelSource& cancel) { cancel.cancel(); }},
    {"its screen closes", never, [](Finger&, ConfirmDialog* screen, CancelSource&) { screen->HideBase(); }},
    {"the scene changes", never,
     [](Finger&, ConfirmDialog*, CancelSource&) {
         SceneTransitionManager::Instance().TransitionToScene(Prefab::WidgetPage);
     }},
    {"all screens are cleared", never,
     [](Finger&, ConfirmDialog*, CancelSource&) { GlobalCanvas::MainStack()->Clear(); }},
};
} // namespace

TEST_F(Ui, CountersComeDownHoweverTheWorkEnds) {
    outside.toTitle = [] {};
    for (auto& c : cases) {
        SCOPED_TRACE(c.name);
        outside.http = c.server;
        CancelSource cancel;
        auto* screen = CreateConfirm();
        finger.step(0.5);
        // The dialog's own owner holds the work, so closing the dialog is one of the ways to end
        // it.
        screen->mine.start(work(cancel.token()));
        EXPECT_EQ(GlobalCanvas::counts(), (GlobalCanvas::Counts{1, 1, 3}));
        c.end(finger, screen, cancel);
        finger.step(2);
        EXPECT_EQ(GlobalCanvas::counts(), GlobalCanvas::Counts());
        EXPECT_TRUE(EnableTouchEvent());
        stack->Clear();
    }
}
