#pragma once
#include "ui/controls/controls.h"
#include "ui/motion/animator.h"
#include "ui/shell/canvas.h"

// A short film of our own, in place of one that a service of advertisements would send.
class FilmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIProgressBar, _progress)
    SETTING(double, _length, 6)
public:
    using BaseView::BaseView;
};

enum class PlayMovieStatus { Succeeded, Failed, Playing, NotPlayed };

// Rewards for watching: one film at a time, music rests meanwhile.
class RewardedAdManager {
public:
    static RewardedAdManager& Instance();
    // Whether the film was seen to its end; at once for those who need not watch.
    Task<bool> ShowRewardedAdAsync(bool bypass);
    PlayMovieStatus PlayStatus = PlayMovieStatus::NotPlayed;
};
