#pragma once
#include "ui/living.h"
#include <deque>
#include <string>

// Titles and windows have one in them: where it stands, no banner comes.
class BannerFree : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
public:
    explicit BannerFree(QQuickItem* parent = nullptr);
    ~BannerFree() override;
    static bool Meets(const QRectF& place); // of the window
};

enum class AppNotificationType { Challenge = 1, ChallengeDaily = 2, ChallengeWeekly = 3, ChallengeLimitedTime = 4 };

// Tells of reached goals at the upper edge, one after the other, and only at home: elsewhere they wait.
class AppNotification : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _container)
    PART(QQuickItem, _title)
    PART(QQuickItem, _body)
public:
    using LivingItem::LivingItem;
    ~AppNotification() override { s_instance = nullptr; }
    static AppNotification* Instance() { return s_instance; }
    bool EnableObserve = false;

    void AddUpdatedChallenge(const std::vector<int>& challengeIds);
    void AddNotification(AppNotificationType type, std::string body, int challengeId = 0);
    void StartObserveQueue();
    void StopObserverQueue();
    void ResetInAppNotification();

    struct Prevent { // while a story plays, a day begins, or somebody has a great moment
        Prevent() { waiting++; }
        ~Prevent() { waiting--; }
        Prevent(const Prevent&) = delete;
        static inline int waiting = 0;
    };

protected:
    void created() override;

private:
    struct Notice {
        AppNotificationType Type;
        std::string Body;
        int ChallengeId; // 0: of none
    };
    Task<> observe(CancelToken cancel);
    Task<bool> show(Notice notice); // false: it had to give way
    bool isInTheWay() const;
    static inline AppNotification* s_instance = nullptr;
    std::deque<Notice> _appNotificationQueue;
    bool _isObserving = false, _isShowing = false;
    CancelSource _observer;
};
