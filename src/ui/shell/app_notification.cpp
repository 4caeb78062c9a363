/*
 * Queues short notices and slides them in one at a time at the top edge, holding them back while
 * something is in the way. Adding a notice starts an observer coroutine if EnableObserve is on and
 * none is running. The observer takes the front notice, plays it through show, and puts it back at
 * the front when the banner had to leave early. The set of BannerFree items tells both the waiting
 * observer and a running banner whether the spot is taken.
 */
#include "app_notification.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/motion/effects.h"
#include "ui/text.h"
#include <algorithm>
#include <set>

// Items enter in the constructor and leave in the destructor, so no pointer here outlives its
// item.
static std::set<BannerFree*> places;
BannerFree::BannerFree(QQuickItem* parent) : QQuickItem(parent) { places.insert(this); }
BannerFree::~BannerFree() { places.erase(this); }
// The comparison is made in scene coordinates, so place has to be in them too. Items that are
// hidden or in no window don't count.
bool BannerFree::Meets(const QRectF& place) {
    return std::ranges::any_of(places, [&](auto* title) {
        return title->isVisible() && title->window() &&
               title->mapRectToScene(title->boundingRect()).intersects(place);
    });
}

void AppNotification::created() {
    s_instance = this;
    _container->setVisible(false);
}

static AppNotificationType typeOf(const ChallengesMaster& row) {
    switch (ChallengeGroupType(row.challenge_group)) {
    case ChallengeGroupType::Weekly: return AppNotificationType::ChallengeWeekly;
    case ChallengeGroupType::Total: return AppNotificationType::Challenge;
    case ChallengeGroupType::Event: return AppNotificationType::ChallengeLimitedTime;
    default: return AppNotificationType::ChallengeDaily;
    }
}

void AppNotification::AddUpdatedChallenge(const std::vector<int>& challengeIds) {
    for (int id : challengeIds) {
        auto* row = DataManager::GetChallengesMaster(id);
        if (!row) continue;
        // Without an event, or when its id isn't found, the plain challenge title is used.
        auto* event = row->challenge_event_id > 0
                          ? UserManager::Instance().ChallengeEvent.GetEvent(row->challenge_event_id)
                          : nullptr;
        AddNotification(typeOf(*row),
                        event ? Word::ChallengeTitleEventFoods(*row, event->EventFoods()) : Word::Challenge(*row),
                        id);
    }
}

void AppNotification::AddNotification(AppNotificationType type, std::string body, int challengeId) {
    _appNotificationQueue.push_back({type, std::move(body), challengeId});
    StartObserveQueue();
}

void AppNotification::StartObserveQueue() {
    // A call while an observer runs does nothing, so AddNotification can call this for each
    // notice. Setting EnableObserve starts nothing by itself: what was queued before waits for the
    // next call.
    if (_isObserving || !EnableObserve || _appNotificationQueue.empty()) return;
    _isObserving = true;
    _observer.renew();
    mine.start(observe(_observer.token()));
}

void AppNotification::StopObserverQueue() {
    // The queue is kept, and a banner already on its way plays on, since show takes no token.
    _observer.cancel();
    _isObserving = false;
}

void AppNotification::ResetInAppNotification() {
    _appNotificationQueue.clear();
    StopObserverQueue();
}

Task<> AppNotification::observe(CancelToken cancel) {
    co_await delay(0.1, cancel);
    while (!_appNotificationQueue.empty()) {
        // The notice stays in the queue while it has to wait, and the way is looked at again a
        // second later.
        if (Prevent::waiting > 0 || isInTheWay()) {
            co_await delay(1, cancel);
            continue;
        }
        co_await nextFrame(cancel);
        co_await until([this] { return !_isShowing; }, cancel); // one that an earlier observer began stays to its end
        // Taken out before show, because the queue may grow or be cleared while the banner is up.
        const auto next = std::move(_appNotificationQueue.front());
        _appNotificationQueue.pop_front();
        if (UserManager::Instance().Challenge.IsChallengeFinished(next.ChallengeId)) continue; // its reward was taken
        const bool read = co_await show(next);
        if (*cancel) co_return; // another observer may run by now
        // Back to the front, so the order holds. The next round waits for a free spot and then
        // plays it from the start.
        if (!read) _appNotificationQueue.push_front(next);
    }
    _isObserving = false;
}

// Tests the resting place at y = 0 rather than the current y, so the answer is right while the
// banner is still hidden or sliding.
bool AppNotification::isInTheWay() const {
    return BannerFree::Meets(mapRectToScene({_container->x(), 0, _container->width(), _container->height()}));
}

Task<bool> AppNotification::show(Notice notice) {
    _isShowing = true;
    // Indexed by the enum's value, which starts at 1, hence the empty first entry: ChallengeDaily
    // = 2 gives ui_challenge_daily. A new type needs its entry here.
    static const char* titles[] = {"", "ui_challenge_total", "ui_challenge_daily", "ui_challenge_weekly",
                                   "ui_challenge_event"};
    setText(_title, TextManager::Get(titles[int(notice.Type)]));
    setText(_body, notice.Body);
    _container->setOpacity(1);
    _container->setVisible(true);
    co_await animate(0.3, [this](double rate) { _container->setY(-200 * (1 - rate)); });
    // Twenty steps of 0.1 make two seconds at rest. If something comes into the way after 13
    // steps, the loop ends with 13, the banner slides out early and the result is false.
    int tenths = 0;
    while (tenths < 20 && !isInTheWay()) {
        co_await delay(0.1);
        tenths++;
    }
    co_await animate(0.3, [this](double rate) {
        _container->setY(-200 * rate);
        _container->setOpacity(1 - rate);
    });
    _container->setVisible(false);
    _isShowing = false;
    co_return tenths == 20;
}

#include "moc_app_notification.cpp"
