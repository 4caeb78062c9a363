#pragma once
#include "effects.h"
#include "engine/sprite.h"

// Movements that a flow of a screen starts and may wait for. They run on their own item: when it is closed, the
// waiting flow ends quietly.

// A picture that appears softly, always from nothing.
class UIFadeImage : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
    SETTING(double, _fadeTime, 0.5)
public:
    using LivingItem::LivingItem;
    void SetSprite(const Sprite& sprite);
    Call<> FadeAsync(double duration, double target = 1);
    void Cancel() { _fade.renew(); }

private:
    CancelSource _fade;
};

// Glides from one marker to another, wherever they stand at that moment.
class UIMove : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _start)
    PART(QQuickItem, _end)
public:
    using LivingItem::LivingItem;
    Call<> MoveAsync(double duration);

private:
    QPointF placeOf(QQuickItem* marker) const { return parentItem()->mapFromItem(marker, {0, 0}); }
};

// Shows its content from left to right.
class UIRectMaskCurtain : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double covered READ covered NOTIFY coveredChanged) // how much of the right side is hidden
public:
    using LivingItem::LivingItem;
    double covered() const { return _covered; }
    void SetRight(double right);
    double SetStart(); // all hidden; tells how much that is
    Call<> ShowAsync(double duration);

signals:
    void coveredChanged();

protected:
    void created() override { SetStart(); }
    void geometryChange(const QRectF& now, const QRectF& before) override;

private:
    double _covered = 0;
};

// Plays an effect once and hides it again. The effect is a template whose `t` runs from 0 to 1.
class ParticlePlayer : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQmlComponent, _particlePrefab)
    SETTING(double, _playTime, 1)
public:
    using LivingItem::LivingItem;
    void Play();

private:
    QQuickItem* _particles = nullptr;
    CancelSource _play;
};

// A picture at its own size, held where the artist said.
void SetSpriteAndPivot(QQuickItem* image, const Sprite& sprite, QPointF place);
