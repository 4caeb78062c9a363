/*
 * Plays longer stretches of the game by looking at what is on the screen and touching it: stories,
 * the guided days, a restart and the dialogs in between. A story counts as running while the story
 * container has children. The loops are bounded by touches, steps or seconds; beyond that a
 * ScriptError says what did not come. Only tellAll gathers its faults and throws them together at
 * the end.
 */
#include "ways.h"
#include "app/places.h"
#include "base/log.h"
#include "player/user_manager.h"
#include "screens/story/open.h"
#include "tutorial/guide.h"
#include "ui/text.h"
#include <QDir>

// The flag is set only after the story's coroutine has returned, so it stays false when that
// throws. The bool must live as long as the task can still run.
Task<> tell(std::string story, bool* done) {
    co_await (story.starts_with("tutorial_") ? PlayTutorialStoryAsync(story) : PlayStoryAsync(story));
    if (done) *done = true;
}

void tellAll(Finger& finger, Game& game) {
    QStringList faults;
    const QSize size = game.window.size();
    game.window.resize(480, 270); // nobody looks
    for (auto* bundle : {"scenario_data", "tutorial_scenario_data"})
        for (auto& file : QDir(qt(Places::content()) + "/assets/" + bundle).entryList({"*.json"})) {
            const QString story = file.section('.', 0, 0);
            // Emptied for each story, so that the lines searched below belong to this one alone.
            DebugLog.Clear();
            Owner owner;
            bool done = false;
            owner.start(tell(story.toStdString(), &done));
            // A story gets at most 500 touches; one that needs more is noted and the next begins
            // with a new Owner.
            for (int taps = 0; !done && taps < 500; taps++) finger.touch({960, 300});
            if (!done) faults << story + " does not end";
            // A story can reach its end and still have logged a complaint, which counts as a fault
            // too.
            for (auto& line : DebugLog.Logs())
                if (line.find("the story ") != std::string::npos) faults << QString::fromStdString(line);
        }
    // Comes before the throw, so the window has its old size after a failure as well.
    game.window.resize(size);
    if (!faults.isEmpty()) throw ScriptError(faults.join("\n").toStdString());
}

// Reads on, gives a name and does as the guide asks, until something shows.
void follow(Finger& finger, Game& game, const QString& what, double seconds) {
    auto* canvas = GlobalCanvas::Instance();
    // Seconds in a row with nothing to touch. Each pass that touches something sets it back to 0;
    // the waiting branch leaves by continue and so keeps counting.
    double idle = 0;
    for (const double end = tasks::seconds + seconds; !finger.shows(what);) {
        if (tasks::seconds > end) throw ScriptError("the guide does not lead to \"" + what.toStdString() + "\"");
        const auto guides = canvas->_guideContainer->childItems();
        auto* guide = guides.isEmpty() ? nullptr : qobject_cast<UIGuide*>(guides.last());
        // Asked before the story and the guide, so an open name field is filled even while one of
        // them is there too.
        if (finger.shows("TutorialNameEditView._nameField")) {
            finger.tap("TutorialNameEditView._nameField");
            finger.type("Haru");
            finger.tap("TutorialNameEditView._ok");
            finger.step(0.5);
        } else if (!canvas->_storyContainer->childItems().isEmpty()) finger.touch({960, 300});
        else if (guide && !guide->_gate->open.isEmpty()) {
            const QRectF place = guide->_gate->open; // of a digit, its plus
            // The point lies in the middle from left to right and at this share of the height:
            // with a top of 100 and a height of 80, a Text guide is touched at 112, the others at
            // 140.
            const double down = guide->kind() == int(UIGuideType::Text) ? 0.15 : 0.5;
            const QPointF point(place.center().x(), place.top() + place.height() * down);
            // The opening is given in the gate's own coordinates and goes through the scene into
            // those of the canvas.
            finger.touch(canvas->mapFromScene(guide->_gate->mapToScene(point)));
        } else if (idle > 4) finger.touch({960, 800}); // some shows end with a touch
        else {
            finger.step(0.1);
            idle += 0.1;
            continue;
        }
        idle = 0;
    }
}

// Only what lies in a file is left, as after the end of the process.
void dieAndGoOn(Finger& finger, Game& game, const QString& story) {
    UserManager::Instance().Init();
    for (auto* stack : {GlobalCanvas::MainStack(), GlobalCanvas::StoryStack()}) stack->Clear();
    game.open(Prefab::Title);
    finger.step(1);
    finger.tap("TitleView._touchBlocker");
    const auto& stories = *GlobalCanvas::Instance()->_storyContainer;
    // Waits at most 300 steps of 0.1, about 30 seconds, and agrees to the confirmation whenever it
    // can be reached.
    for (int i = 0; stories.childItems().isEmpty(); i++) {
        if (i == 300) throw ScriptError("no story goes on");
        if (finger.reaches("TutorialConfirmView._go")) finger.tap("TutorialConfirmView._go");
        finger.step(0.1);
    }
    const QString next = stories.childItems().last()->objectName();
    if (next != story) throw ScriptError("it goes on with " + next.toStdString());
}

// Until what is wanted has been free for a second: some dialogs come one after the other.
void through(Finger& finger, const QString& what, double seconds) {
    const double end = tasks::seconds + seconds;
    for (int free = 0; free < 10; finger.step(0.1)) {
        if (tasks::seconds > end) throw ScriptError("something still lies over \"" + what.toStdString() + "\"");
        const bool story = !GlobalCanvas::Instance()->_storyContainer->childItems().isEmpty();
        // Counts steps in a row: a story, an "OK" or something lying over the wanted item sets it
        // back to 0, and ten free steps end the loop.
        free = !story && !finger.shows("OK") && finger.reaches(what) ? free + 1 : 0;
        // A running story is touched onward; otherwise each button in the list that can be reached
        // is tapped. Those of the view that holds the wanted item are left out, or that view would
        // be closed: for "NewsPopupView._x", "NewsPopupView._close" is skipped.
        if (story) finger.touch({960, 300});
        else
            for (auto* yes : {"OK", "StaffLikeabilityLevelUpView._receiveButton", "TreasureReportView._cancel",
                              "NewsPopupView._close", "WebPageView._closeButton", "UIBack._back",
                              "ConfirmDialogView._ok", "TitleView._touchBlocker"})
                if (!what.startsWith(QString(yes).section('.', 0, 0)) && finger.reaches(yes)) finger.tap(yes);
    }
}

void readStory(Finger& finger) {
    const auto& stories = *GlobalCanvas::Instance()->_storyContainer;
    // The story has 100 steps of 0.1, about 10 seconds, to begin; after that it has 500 touches to
    // end.
    for (int i = 0; stories.childItems().isEmpty(); i++, finger.step(0.1))
        if (i == 100) throw ScriptError("no story begins");
    for (int i = 0; !stories.childItems().isEmpty(); i++, finger.touch({960, 300}))
        if (i == 500) throw ScriptError("the story does not end");
}
