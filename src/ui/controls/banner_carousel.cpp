/*
 * Turns a ring of banners by one number, _front, which place() translates into positions and
 * visibility. A press cancels the running turn, a drag moves _front with the finger, and settle()
 * or the quiet timer starts an animated turn to a whole place. The new index is announced when a
 * turn starts, not when it ends. EventBanners hooks in its fill function before show() builds the
 * ring, fills the banners again once their bundle has loaded, and keeps the remaining time of the
 * front one up to date.
 */
#include "banner_carousel.h"
#include "data/date_util.h"
#include "engine/templates.h"
#include "ui/motion/effects.h"
#include "ui/text.h"
#include <QGuiApplication>
#include <QStyleHints>
#include <cmath>

void BannerCarousel::created() { mine.start(turnByItself()); }

void BannerCarousel::SetCount(int count) {
    for (auto* banner : _banners) close(banner);
    _banners.clear();
    for (int i = 0; i < count; i++)
        if (auto* banner = Templates::make(_bannerPrefab, _container)) _banners.push_back(banner);
    setVisible(count > 0);
    Redraw();
    Reset();
}

void BannerCarousel::Redraw() {
    for (size_t i = 0; i < _banners.size(); i++)
        if (fill) fill(_banners[i], int(i));
}

void BannerCarousel::Reset() {
    _turn.renew();
    _turning = false;
    place(0);
    change(0);
}

void BannerCarousel::change(int index) {
    _current = index;
    emit changed();
    if (count() > 0) _onChange.push(index);
}

void BannerCarousel::place(double front) {
    _front = front;
    const double count = double(_banners.size());
    for (size_t i = 0; i < _banners.size(); i++) {
        // With five banners and _front at 4.5, banner 0 gets remainder(-4.5, 5) = 0.5 and stands
        // half a step to the right, while banner 4 stands half a step to the left.
        double from = std::remainder(double(i) - front, count); // the nearer way round
        _banners[i]->setX(from * _step);
        _banners[i]->setVisible(std::abs(from) < 1);
    }
}

Task<> BannerCarousel::turnByItself() {
    for (double quietSince = tasks::seconds;; co_await nextFrame()) {
        // Any movement, touch or hidden frame restarts the wait, so a full QuietTime passes after
        // the last of them.
        if (moving() || pressed() || !isVisible()) quietSince = tasks::seconds;
        if (tasks::seconds - quietSince <= QuietTime) continue;
        quietSince = tasks::seconds;
        if (count() > 1) turnTo(std::round(_front) + 1);
    }
}

void BannerCarousel::turnTo(double place) {
    _turn.renew();
    _turning = true;
    // Places run on past both ends; floor folds them back, below zero too: of five banners, place
    // 5 gives index 0 and place -1 gives 4.
    const int index = int(place - std::floor(place / count()) * count());
    mine.start(turn(place, _turn.token()));
    change(index);
}

Task<> BannerCarousel::turn(double to, CancelToken cancel) {
    const double from = _front;
    co_await animate(
        TurnTime,
        [=, this](double t) {
            const double eased =
                t < .5 ? (1 - std::sqrt(1 - 4 * t * t)) / 2 : (1 + std::sqrt(1 - (2 - 2 * t) * (2 - 2 * t))) / 2;
            place(from + eased * (to - from));
        },
        cancel);
    _turning = false;
    emit changed();
}

void BannerCarousel::onPress(QPointF point) {
    _turn.renew();
    _turning = _dragged = _moved = false;
    _pressedAt = point.x();
    _frontAtPress = _front;
}

void BannerCarousel::onMove(QPointF point) {
    const double by = _pressedAt - point.x();
    if (!pressed() || count() < 2) return;
    // Below the drag distance the touch still counts as a tap, and the ring stays still.
    if (!_dragged && std::abs(by) < QGuiApplication::styleHints()->startDragDistance()) return;
    if (!_dragged) {
        _dragged = _moved = true;
        emit changed();
    }
    place(_frontAtPress + by / _step);
}

void BannerCarousel::settle() { // a sixth of the way is meant as a turn
    _dragged = false;
    const double from = std::round(_frontAtPress), by = _front - from;
    // From place 0, a drag to 0.1 falls back to 0, one to 0.2 goes on to 1, and one to -0.2 goes
    // to -1.
    turnTo(std::abs(by) < 1 / 6. ? from : by > 0 ? std::ceil(_front) : std::floor(_front));
}

void BannerCarousel::onClick() {
    if (_moved) return settle();
    if (_front != std::round(_front)) settle(); // caught while it turned
    // settle() has already updated _current by now, so a tap reports the banner the ring is
    // turning to.
    if (count() > 0) UIButton::onClick();
}

void EventBanners::created() {
    _scroller->fill = [this](QQuickItem* banner, int index) { fill(banner, index); };
    _scroller->OnChange().subscribe(mine, [this] { UpdateSec(); });
    _scroller->OnTap().subscribe(mine, [this](int index) { tap(index); });
    setVisible(false);
    mine.start(tick());
}

Call<> EventBanners::show(int count, const std::string& bundle) {
    setVisible(count > 0);
    _scroller->SetCount(count);
    return on(mine, load(bundle));
}

// The name is taken by value because the coroutine can outlive the caller's string.
Task<> EventBanners::load(std::string bundle) {
    co_await _spriteLoader.LoadAllAssetAsync(bundle);
    ReloadScroller();
}

Task<> EventBanners::tick() {
    for (;; co_await frames(60)) UpdateSec();
}

void EventBanners::UpdateSec() {
    if (_scroller->count() == 0) return;
    const int64_t now = DateUtil::ServerUnixTime(), end = endOf(_scroller->current(), now);
    _time->setVisible(end > 0);
    if (end > 0) _time->setProperty("value", qt(DateUtil::RemainingTimeToString(end - now, true)));
}

#include "moc_banner_carousel.cpp"
