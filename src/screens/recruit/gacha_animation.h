#pragma once
#include "ui/controls/touch.h"
#include "ui/motion/animator.h"

// The show of a draw, in three strengths. It waits for a first tap; from then on a tap cuts it short.
class GachaAnimation : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, _startAnimation)
    PART(UIButton, _skipButton)
    PART(TouchBlocker, _touchSkipAnimation)
    PART(UIButton, _touchPlay)
    Q_PROPERTY(int type MEMBER _type NOTIFY prepared)
    Q_PROPERTY(int people MEMBER _people NOTIFY prepared)
public:
    enum AnimationType { One = 1, Two, Three };
    using LivingItem::LivingItem;
    // Done when it may be looked at.
    Call<> Prepare(int type, int people) { return on(mine, prepare(type, people)); }
    Call<bool> ShowAsync() { return on(mine, show()); } // true: everything is skipped
    void Cancel() { _cancellationTokenSource.cancel(); }

signals:
    void prepared();

protected:
    void created() override;

private:
    Task<> prepare(int type, int people);
    Task<bool> show();
    int _type = One, _people = 1;
    bool _startPlay = false, _skipAll = false;
    CancelSource _cancellationTokenSource;
};
