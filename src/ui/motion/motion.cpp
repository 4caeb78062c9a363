/*
 * Small effects built on animate() and fade(), with their tasks held by mine. The image fade and
 * the particles renew a cancel source first, so that a new run replaces the old one.
 */
#include "motion.h"
#include "engine/templates.h"
#include "ui/controls/icons.h"

void UIFadeImage::SetSprite(const Sprite& sprite) {
    setVisible(true);
    setSprite(_image, sprite);
    FadeAsync(_fadeTime);
}

Call<> UIFadeImage::FadeAsync(double duration, double target) {
    _fade.renew();
    return on(mine, fade(this, 0, target, duration, _fade.token()));
}

Call<> UIMove::MoveAsync(double duration) {
    return on(mine, animate(duration, [this](double rate) {
                  // Both places are looked up at every step, so neither is fixed when the move
                  // begins.
                  const QPointF from = placeOf(_start);
                  setPosition(from + rate * (placeOf(_end) - from));
              }));
}

void UIRectMaskCurtain::SetRight(double right) {
    _covered = right;
    emit coveredChanged();
}

double UIRectMaskCurtain::SetStart() {
    SetRight(width());
    return width();
}

Call<> UIRectMaskCurtain::ShowAsync(double duration) {
    SetStart();
    return on(mine, animate(duration, [this](double rate) { SetRight(width() * (1 - rate)); }));
}

void UIRectMaskCurtain::geometryChange(const QRectF& now, const QRectF& before) {
    LivingItem::geometryChange(now, before);
    // Fully covered at 200 wide becomes fully covered at 300; a curtain already drawn back to 150
    // stays there.
    if (_covered >= before.width()) SetStart(); // still hidden: its text came after it was made
}

void ParticlePlayer::Play() {
    if (!_particles) _particles = Templates::make(_particlePrefab, this);
    if (!_particles) return;
    _play.renew();
    _particles->setVisible(true);
    mine.start(animate(
        _playTime,
        [this](double rate) {
            _particles->setProperty("t", rate);
            // The last step has rate 1 and hides the particles, which are kept for the next
            // Play().
            _particles->setVisible(rate < 1);
        },
        _play.token()));
}

void SetSpriteAndPivot(QQuickItem* image, const Sprite& sprite, QPointF place) {
    setSprite(image, sprite);
    image->setSize(sprite.size);
    // The pivot lands on place: a place at 100 and a pivot at 20 put the left edge at 80.
    image->setPosition(place - sprite.pivot);
}

#include "moc_motion.cpp"
