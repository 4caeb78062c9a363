/*
 * Fades a cover frame by frame along the clock, then sets the end value, which the loop stops
 * short of.
 */
#include "effects.h"
#include <algorithm>

Task<> FadeEffect::fade(double from, double to, double duration) {
    const double begun = tasks::seconds;
    while (tasks::seconds - begun < duration) {
        setOpacity(from + std::clamp((tasks::seconds - begun) / duration, 0., 1.) * (to - from));
        co_await nextFrame();
    }
    setOpacity(to);
}

QML_TYPE(FadeEffect)
#include "moc_effects.cpp"
