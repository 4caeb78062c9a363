/*
 * Starts one guide per button over a matching target and takes it away once the asked-for action
 * is done. The handlers differ only in the target and in the stream that reports the action;
 * ShowGuide does the rest.
 */
#include "tutorial_test.h"
#include "base/log.h"
#include "engine/templates.h"

void TutorialTestScene::Start() {
    View->_scroller->Delegate = this;
    View->_scroller->ReloadScroller(false);
    View->_targetSlider->SetRange(0, 25);
    View->_targetSlider->SetValue(0);
    View->_tapTestButton->OnClick().subscribe(mine, [this] {
        mine.start(ShowGuide(View->_targetButton, UIGuideType::Tap, View->_targetButton->OnClick()));
    });
    View->_longTouchTestButton->OnClick().subscribe(mine, [this] { mine.start(ShowLongTouchGuide()); });
    View->_swipeTestButton->OnClick().subscribe(mine, [this] {
        // Logs each value and lets only 10 through: 8, 9, 10 ends the guide at the third, while a
        // jump from 9 to 11 leaves it open.
        const auto reached = View->_targetSlider->OnValueChanged().where([](int value) {
            logInfo("value: ", value);
            return value == 10;
        });
        mine.start(ShowGuide(View->_targetSlider, UIGuideType::Swipe, TutorialHelper::event(reached)));
    });
    View->_infoTestButton->OnClick().subscribe(
        mine, [this] { mine.start(ShowGuide(View->_targetText, UIGuideType::Info, {})); });
}

Task<> TutorialTestScene::ShowLongTouchGuide() {
    auto* cell = TutorialHelper::GetCell<LongTouchCell>(View->_scroller, 0);
    if (!cell) co_return logError("the first row does not show");
    cell->EnableLongTouch(true);
    co_await ShowGuide(cell, UIGuideType::LongTouch, TutorialHelper::event(cell->OnLongTouch()));
}

Task<> TutorialTestScene::ShowGuide(QQuickItem* target, UIGuideType guideType, Stream<> done) {
    // The destructor closes the guide however the coroutine ends, even when it is dropped in
    // mid-wait. The QPointer turns null if the guide is destroyed elsewhere first.
    struct Shown {
        QPointer<UIGuide> guide;
        ~Shown() { close(guide); }
    } shown{Templates::make<UIGuide>(QString("tutorial/Guide.qml"), View->_guideParent)};
    co_await shown.guide->ShowGuide(target, 2, guideType, true);
    // An info guide comes with an empty stream, so there is nothing to wait for and it closes once
    // its own ShowGuide has finished.
    if (guideType != UIGuideType::Info) co_await first(done);
}

PREFAB(TutorialTestScene, "debug/scenes/TutorialTest.qml", TutorialTestScene)
#include "moc_tutorial_test.cpp"
