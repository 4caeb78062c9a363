#pragma once
#include "scenes.h"
#include "ui/controls/icons.h"
#include "ui/motion/animator.h"
#include <QQuickPaintedItem>

// A dark sheet with a round hole. At scale 1 the hole is `_mask` wide; at 0 the sheet is whole.
class TransitionMask : public QQuickPaintedItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(double, _mask, 1024)
    SETTING(QColor, color, "black")
public:
    explicit TransitionMask(QQuickItem* parent = nullptr) : QQuickPaintedItem(parent) {}
    void SetScale(double scale);
    void paint(QPainter* painter) override;

private:
    double _scale = 1;
};

// A circle that closes over the screen and opens again.
class TransitionCircle : public TransitionEffect {
    Q_OBJECT
    QML_ELEMENT
    PART(TransitionMask, _mask)
public:
    using TransitionEffect::TransitionEffect;
    static constexpr double Open = 7;
    Task<> PlayInEffectAsync(double duration) override { return scale(Open, 0, duration); }
    Task<> PlayOutEffectAsync(double duration) override { return scale(0, Open, duration); }

protected:
    Task<> scale(double from, double to, double duration);
};

// A curtain with a soft edge: its template draws how far it has fallen, from -0.1 to 1.
class TransitionCurtain : public TransitionEffect {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double progress MEMBER _progress NOTIFY progressChanged)
public:
    using TransitionEffect::TransitionEffect;
    Task<> PlayInEffectAsync(double duration) override { return fall(-0.1, 1, duration); }
    Task<> PlayOutEffectAsync(double duration) override;

signals:
    void progressChanged();

private:
    Task<> fall(double from, double to, double duration);
    double _progress = -0.1;
};

class DayCard : public LivingItem { // one day with its weather and what people want
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _seasonIcon)
    PART(QQuickItem, _weekday)
    PART(QQuickItem, _day)
    PART(QQuickItem, _weatherIcon)
    PART(QQuickItem, _weatherText)
    PART(UITypeIcon, _trendIcon)
    PART(QQuickItem, _trendText)
public:
    using LivingItem::LivingItem;
    void Set(const GameDay& day, WeatherType weather, FoodCategory trend);
};

// Between two days: the card of the one that ends turns into the next.
class LoadingChangeDay : public TransitionEffect {
    Q_OBJECT
    QML_ELEMENT
    PART(TransitionMask, _mask)
    PART(UIAnimator, _animator)
    PART(DayCard, _current)
    PART(DayCard, _next)
    SETTING(QString, _se, "page")
public:
    using TransitionEffect::TransitionEffect;
    void SetCurrent(const GameDay& day, WeatherType weather, FoodCategory trend) {
        _current->Set(day, weather, trend);
    }
    void SetNext(const GameDay& day, WeatherType weather, FoodCategory trend) { _next->Set(day, weather, trend); }
    Task<> PlayInEffectAsync(double duration) override;
    Task<> PlayOutEffectAsync(double duration) override;

private:
    Task<> scale(double from, double to, double duration);
    Task<> sound();
};
