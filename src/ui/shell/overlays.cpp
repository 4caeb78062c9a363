/*
 * Draws what covers a change of scene: a sheet with a round hole, a falling curtain and the card
 * of a new day. The effects run on animate, whose rate they turn into a scale or a progress, and
 * then have their item drawn anew. The returned tasks end with the movement, so a caller can wait
 * for it.
 */
#include "overlays.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/motion/effects.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include <QPainter>
#include <QPainterPath>

void TransitionMask::SetScale(double scale) {
    _scale = scale;
    update();
}

void TransitionMask::paint(QPainter* painter) {
    // A path fills by the odd-even rule unless told otherwise, so the circle inside the rectangle
    // stays open. With _mask at 200 and a scale of 1.5 the radius is 150; at scale 0 the sheet is
    // closed.
    QPainterPath sheet;
    sheet.addRect(boundingRect());
    const double radius = _mask * _scale / 2;
    if (radius > 0) sheet.addEllipse(boundingRect().center(), radius, radius);
    painter->setRenderHint(QPainter::Antialiasing);
    painter->fillPath(sheet, color);
}

// The lambda keeps the bare pointer, so the mask has to live until the animation ends.
static Task<> scaleMask(TransitionMask* mask, double from, double to, double duration) {
    return animate(duration, [=](double rate) { mask->SetScale(from + (to - from) * rate); });
}

Task<> TransitionCircle::scale(double from, double to, double duration) {
    return scaleMask(_mask, from, to, duration);
}

Task<> TransitionCurtain::fall(double from, double to, double duration) {
    return animate(duration, [=, this](double rate) {
        // Fast at first, then slowing: at rate 0.5 the factor is 0.75, so a fall from 1 to -0.1
        // has already reached 0.175.
        _progress = from + (to - from) * rate * (2 - rate);
        emit progressChanged();
    });
}
Task<> TransitionCurtain::PlayOutEffectAsync(double duration) {
    co_await fall(1, -0.1, duration);
    setVisible(false);
}

void DayCard::Set(const GameDay& day, WeatherType weather, FoodCategory trend) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_seasonIcon, sprites.GetSeasonIcon(day.SeasonType));
    setText(_weekday, Word::WeekdayShort(day.WeekDayType));
    setText(_day, std::to_string(day.Day));
    for (auto* text : {_weekday, _day}) text->setProperty("color", weekDayColor(day.WeekDayType));
    setSprite(_weatherIcon, sprites.GetWeatherIcon(weather));
    setText(_weatherText, Word::Weather(weather));
    _trendIcon->SetFoodCategory(trend);
    setText(_trendText, Word::Trend(trend));
}

Task<> LoadingChangeDay::sound() {
    co_await delay(0.5); // when the leaf is torn off
    playSound(_se);
}
Task<> LoadingChangeDay::PlayInEffectAsync(double duration) {
    // Runs beside the scaling, so its delay doesn't hold up the opening.
    mine.start(sound());
    return scale(0.1, TransitionCircle::Open, duration);
}
Task<> LoadingChangeDay::PlayOutEffectAsync(double duration) {
    _animator->play("Hide");
    return scale(TransitionCircle::Open, 0.1, duration);
}
// While the hole is small the whole card is faint: the scenes before and after it are not cut off.
Task<> LoadingChangeDay::scale(double from, double to, double duration) {
    return animate(duration, [=, this](double rate) {
        const double scale = from + (to - from) * rate;
        _mask->SetScale(scale);
        // Scale 0.1 gives an opacity of 0.05 and scale 1 gives 0.5; from 2 on the card is solid.
        setOpacity(std::min(1., scale / 2));
    });
}

#include "moc_overlays.cpp"
