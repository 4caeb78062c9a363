/*
 * Prepares an animation, waits for a touch, plays it and reports whether all of them are to be
 * skipped. Buttons set flags or cancel, and show() waits on both.
 */
#include "gacha_animation.h"
#include "ui/pictures.h"

void GachaAnimation::created() {
    _skipButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        // Set before Cancel, since show() returns this flag once cancelled; a plain touch cancels
        // without setting it.
        _skipAll = true;
        Cancel();
    });
    _touchSkipAnimation->OnClick().subscribe(mine, [this] { Cancel(); });
    _touchPlay->OnClickAsObservableSingle().subscribe(mine, [this] { _startPlay = true; });
}

Task<> GachaAnimation::prepare(int type, int people) {
    _type = type;
    _people = people;
    // A touch from the round before must not start this one.
    _startPlay = false;
    _touchPlay->setVisible(false);
    emit prepared();
    co_await nextFrame(); // its words are drawn in a frame of their own
    _touchPlay->setVisible(true);
    co_await untilRead(this);
}

Task<bool> GachaAnimation::show() {
    const auto cancel = _cancellationTokenSource.token();
    try {
        co_await until([this] { return _startPlay; }, cancel);
        _touchPlay->setVisible(false);
        _startAnimation->play("Show");
        co_await until([this] { return !_startAnimation->running(); }, cancel);
        co_return false;
    } catch (const Cancelled&) { co_return _skipAll; }
}

#include "moc_gacha_animation.cpp"
