/*
 * Checks the stack of dialogs and screens: what it reports when they come and go, who gets the
 * touches meanwhile, and what becomes of those who wait for an answer. A dialog leaves the stack
 * as soon as its hiding begins, but its result is told only when it has gone, so many tests look
 * once in between and once after. Touches are shut out while something comes or goes.
 */
#include "interface.h"
#include "ui/shell/dialogs.h"

TEST_F(Ui, AStackTellsItsChangesAndPopsWhenAHideBegins) {
    std::string log;
    auto changes = stack->OnStackChanged().subscribe([&](const std::string& text) { log += text + "|"; });
    auto* confirm = CreateConfirm();
    confirm->SetMessage("Open the fourth seat?");
    int closed = -1;
    confirm->OnDialogClosed = [&](UIDialogResult result) { closed = int(result); };
    auto* message = CreateMessage();
    message->SetMessage("Sold out.");
    EXPECT_EQ(stack->Count(), 2);
    EXPECT_EQ(message->Container->z(), 20);
    EXPECT_EQ(log, "push:->ConfirmDialog|push:ConfirmDialog->MessageDialog|");
    // The next line looks before any frame has run: the stack has dropped the message already,
    // though it is still to be seen.
    message->HideBase();
    EXPECT_EQ(stack->Top(), confirm);
    finger.step(0.5);
    finger.tap("ConfirmDialogView._ok");
    finger.step(0.5);
    EXPECT_EQ(closed, int(UIDialogResult::Ok));
    EXPECT_EQ(log, "push:->ConfirmDialog|push:ConfirmDialog->MessageDialog|pop:MessageDialog->ConfirmDialog|pop:"
                   "ConfirmDialog->|");
    EXPECT_TRUE(stack->Empty());
}

TEST_F(Ui, AScreenKnowsWhenNothingCoversItAnyMore) {
    // A view of its own on the template of the message, only to count the calls.
    struct Screen : MessageDialog {
        int uncovered = 0;
        void OnUncovered() override { ++uncovered; }
    };
    auto* screen = stack->Push<Screen>(Prefab::MessageDialog);
    // The follower is pushed while the first dialog tells that it has closed, so the screen must
    // not be called in between. Only the second closing, which leads to nothing, uncovers it.
    CreateMessage()->OnDialogClosed = [](UIDialogResult) { CreateMessage(); };
    finger.step(0.5);
    finger.back();
    finger.step(0.5);
    EXPECT_EQ(screen->uncovered, 0); // one dialog led to the next
    finger.back();
    finger.step(0.5);
    EXPECT_EQ(screen->uncovered, 1);
}

TEST_F(Ui, TapsAreDroppedWhileADialogComesOrARequestRuns) {
    auto* confirm = CreateConfirm();
    bool closed = false;
    confirm->OnDialogClosed = [&](UIDialogResult) { closed = true; };
    finger.step(0.1); // it is still coming
    // Comes too early, so it is dropped and not kept for later: the dialog is still there half a
    // second on.
    finger.touch({1160, 700});
    EXPECT_EQ(stack->Count(), 1);
    finger.step(0.5);
    {
        // As long as this lives, the button cannot be reached and the back key does nothing.
        // Afterwards all that it counted must be back at zero.
        ConnectingScope connecting;
        EXPECT_THROW(finger.tap("ConfirmDialogView._ok"), ScriptError); // covered
        finger.back();
        EXPECT_EQ(stack->Count(), 1);
    }
    finger.step(1);
    EXPECT_EQ(GlobalCanvas::counts(), GlobalCanvas::Counts());
    finger.back();
    finger.step(0.5);
    EXPECT_TRUE(closed);
}

TEST_F(Ui, AFingerThatRestsWhereAScreenComesTapsNothing) {
    auto* button = make<UIButton>(R"(PushButton { objectName: "below"; width: 200; height: 100; text: "Shop" })");
    int taps = 0;
    Owner other;
    button->OnClickAsObservableSingle().subscribe(other, [&] { ++taps; });
    // Holding the button for 0.6 seconds still counts as one tap. This shows that the second hold
    // fails because of the screen and not because of its length.
    finger.tap("below", 0.6);
    EXPECT_EQ(taps, 1);
    // The message comes 0.1 seconds into the next hold, so the finger goes down on the button and
    // up over the dialog. Neither the button nor the dialog may take that as a tap.
    other.start([]() -> Task<> {
        co_await delay(0.1);
        CreateMessage()->SetMessage("Sold out.");
    }());
    finger.tap("below", 0.6);
    EXPECT_EQ(stack->Count(), 1);
    EXPECT_EQ(taps, 1);
}

TEST_F(Ui, WhatLeavesTakesNoTapsEvenIfItHadHardlyCome) {
    auto* confirm = CreateConfirm();
    auto result = UIDialogResult::None;
    confirm->OnDialogClosed = [&](UIDialogResult r) { result = r; };
    finger.step(0.1);
    finger.back();
    // The dialog was sent back while it was still coming. The end of its coming must not open the
    // way for touches, as the hiding is still under way.
    finger.step(0.13); // by now it would have come
    EXPECT_EQ(stack->Count(), 0);
    EXPECT_FALSE(EnableTouchEvent());
    finger.step(0.2);
    EXPECT_TRUE(EnableTouchEvent());
    EXPECT_EQ(result, UIDialogResult::Cancel);
}

TEST_F(Ui, ATapBesideADialogClosesItUnlessItInsists) {
    auto* confirm = CreateConfirm();
    // With this set, a touch beside the dialog does not close it either. HideBase still does.
    confirm->DisableBackKey = true;
    finger.step(0.5);
    finger.touch({100, 500});
    finger.step(0.5);
    EXPECT_EQ(stack->Count(), 1);
    confirm->HideBase();
    CreateMessage();
    finger.step(0.5);
    finger.touch({960, 400}); // on its paper
    finger.step(0.5);
    EXPECT_EQ(stack->Count(), 1);
    finger.touch({100, 500});
    finger.step(0.5);
    EXPECT_EQ(stack->Count(), 0);
}

TEST_F(Ui, NothingBeneathAFullScreenIsTouched) {
    int taps = 0;
    // Put beneath its neighbours by z. Its place reaches from 60, 450 to 360, 570, so the touches
    // at 100, 500 hit it.
    auto* beneath = make<UIButton>("PushButton { text: \"Open up!\"; width: 300; height: 120; z: -1 }");
    beneath->setPosition({60, 450});
    beneath->OnClickAsObservableSingle().subscribe(beneath->mine, [&] { taps++; });
    finger.touch({100, 500});
    EXPECT_EQ(taps, 1);
    stack->Push(Prefab::MessageDialog, {.fullScreen = true});
    finger.step(0.5);
    finger.touch({100, 500});
    finger.step(0.5);
    EXPECT_EQ(taps, 1);
    EXPECT_EQ(stack->Count(), 1);
}

TEST_F(Ui, AwaitingADialogHidesItAndTouchesItNoMore) {
    int result = 0;
    Owner caller;
    auto* dialog = stack->Push<AsyncConfirmDialog>(Prefab::AsyncConfirmDialog);
    dialog->SetMessage("Again?", "Yes", "No");
    // The dialog and the result are parameters and not captures: the lambda is gone after this
    // line, while the task goes on and has its own copies of parameters.
    caller.start([](AsyncConfirmDialog* d, int& r) -> Task<> { r = int(co_await d->WaitAsync()); }(dialog, result));
    finger.step(0.5);
    finger.tap("Yes");
    // The tap has emptied the stack, but the one who waits gets the answer only after the hiding.
    EXPECT_TRUE(stack->Empty());
    EXPECT_EQ(result, 0);
    finger.step(0.5);
    EXPECT_EQ(result, int(UIDialogResult::Ok));
}

TEST_F(Ui, AClearEndsWhoeverWaitsForADialog) {
    std::string log;
    Owner caller;
    auto* dialog = stack->Push<AsyncMessageDialog>(Prefab::AsyncMessageDialog);
    caller.start([](AsyncMessageDialog* d, std::string& l) -> Task<> {
        try {
            // Clear throws Cancelled in here, so that the task does not wait for ever for an
            // answer that cannot come.
            co_await d->WaitAsync();
        } catch (const Cancelled&) { l = "cancelled"; }
    }(dialog, log));
    finger.step(0.1);
    stack->Clear();
    finger.step(0.1);
    EXPECT_EQ(log, "cancelled");
    EXPECT_TRUE(EnableTouchEvent());
}

TEST_F(Ui, ADialogThatLeavesWhenAllAreClearedTellsNobody) {
    auto* confirm = CreateConfirm();
    bool told = false;
    confirm->OnDialogClosed = [&](UIDialogResult) { told = true; };
    finger.step(0.5);
    confirm->HideBase();
    // In the middle of the hiding, when the stack no longer holds the dialog but its callback has
    // not been called. Clear must end this one too, and open the way for touches again.
    finger.step(0.1);
    stack->Clear();
    finger.step(0.5);
    EXPECT_FALSE(told);
    EXPECT_TRUE(EnableTouchEvent());
}
