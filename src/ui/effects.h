#pragma once
#include "scenes.h"

// Covers that fade in and out: the loading view, black, white.
class FadeEffect : public TransitionEffect {
    Q_OBJECT
    OPTIONAL_PART(QQuickItem, _animationContainer) // leaves before the cover does
public:
    using TransitionEffect::TransitionEffect;
    Task<> PlayInEffectAsync(double duration) override { return fade(0, 1, duration); }
    Task<> PlayOutEffectAsync(double duration) override {
        if (_animationContainer) _animationContainer->setVisible(false);
        return fade(1, 0, duration);
    }

private:
    Task<> fade(double from, double to, double duration);
};
