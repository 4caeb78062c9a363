/*
 * Darkens the screen around one place and holds touches back elsewhere until the player has done
 * what is asked. The helpers at the bottom pair a control with the stream that tells of its use,
 * and ShowGuide holds a Guiding, so the guide closes when that coroutine ends, by finishing or by
 * cancellation. Inside the guide, one coroutine keeps the light on the target frame by frame while
 * another runs the timing; they meet in _grown and _open.
 */
#include "guide.h"
#include "ui/motion/effects.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

void GuideGate::wheelEvent(QWheelEvent* event) { event->accept(); }

void UIGuide::SetText(const std::string& text) {
    _text = qt(text);
    emit kindChanged();
}

// A target of 200x100 is padded to 330x230; with grown at 0.5 the light measures 1125x655. The
// gate ignores the padding and stays shut until _open is set.
void UIGuide::light(double grown) {
    const QSizeF padded = _place.size() + QSizeF(_paddingSize, _paddingSize);
    _uiHighlight->SetSize(_place.center(), padded + (QSizeF(1920, 1080) - padded) * grown);
    _gate->open = _open ? _place : QRectF();
    emit placeChanged();
}

Task<> UIGuide::follow() {
    // The QPointer turns null when the target is destroyed, which ends the loop.
    while (_target) {
        _place = mapRectFromItem(_target, QRectF(0, 0, _target->width(), _target->height()));
        light(_grown);
        co_await nextFrame();
    }
}

Task<> UIGuide::ShowGuide(QQuickItem* target, double waitTime, UIGuideType guideType, bool isAnimating) {
    _target = target;
    _grown = isAnimating;
    mine.start(follow());
    co_await _uiHighlight->FadeIn(0.1);
    // Only the number changes here; follow draws it on its next round.
    if (isAnimating) co_await animate(0.1, [this](double rate) { _grown = 1 - rate; });
    _kind = guideType;
    emit kindChanged();
    co_await delay(waitTime);
    _open = true;
    light();
}

Task<> UIGuide::ShowGuide(QRectF inScene, double waitTime) {
    _place = mapRectFromScene(inScene);
    _uiHighlight->SetSize(_place.center(), _place.size());
    _uiHighlight->SetAlpha(1);
    co_await delay(waitTime);
    _gate->open = _place;
}

Guiding::Guiding() : guide(qobject_cast<UIGuide*>(GlobalCanvas::AddGuide("tutorial/Guide.qml"))) {
    TouchArea::forgetFingers();
}
Guiding::~Guiding() {
    if (guide) close(guide);
}

Task<> TutorialHelper::ShowGuide(QQuickItem* target, Stream<> done, UIGuideType guideType) {
    if (!target) co_return;
    Guiding now;
    co_await now.guide->ShowGuide(target, 0.5, guideType);
    co_await first(done);
}
Task<> TutorialHelper::ShowTapGuide(UIButton* button) {
    // The stream is built before ShowGuide can test its target, so a null button must be caught
    // here too.
    return ShowGuide(button, button ? button->OnClickAsObservableSingle() : Stream<>());
}
Task<> TutorialHelper::ShowTapGuide(UIBack* back) {
    return ShowGuide(back ? back->_back : nullptr, back ? back->OnClickBack() : Stream<>());
}
Task<> TutorialHelper::ShowTapCellGuide(SelectableCell* cell) {
    return ShowGuide(cell, cell ? event(cell->OnSelectCell()) : Stream<>());
}
Task<> TutorialHelper::ShowLongTouchGuide(LongTouchCell* cell) {
    if (cell) cell->EnableLongTouch(true);
    return ShowGuide(cell, cell ? event(cell->OnLongTouch()) : Stream<>(), UIGuideType::LongTouch);
}
Task<> TutorialHelper::ShowSwipeGuide(UISlider* slider, int targetValue) {
    // With a target of 3, values 1 and 2 keep the guide up; 3 or a jump to 5 ends it.
    const auto reached = [=](int value) { return value >= targetValue; };
    return ShowGuide(slider, slider ? event(slider->OnValueChanged().where(reached)) : Stream<>(),
                     UIGuideType::Swipe);
}
Task<> TutorialHelper::ShowInfoGuide(QQuickItem* target) {
    if (!target) co_return;
    Guiding now;
    co_await now.guide->ShowGuide(target, 1.8, UIGuideType::Info, true);
}

PREFAB_ITEM(UIGuide, "tutorial/Guide.qml")
#include "moc_guide.cpp"
