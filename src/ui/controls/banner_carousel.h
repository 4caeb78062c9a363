#pragma once
#include "engine/bundles.h"
#include "touch.h"
#include <functional>

// Banners on a ring, one in front. A swipe turns it, and ten quiet seconds do; a single banner stays where it is.
class BannerCarousel : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ count NOTIFY changed)
    Q_PROPERTY(int current READ current NOTIFY changed)
    Q_PROPERTY(bool moving READ moving NOTIFY changed)
    PART(QQuickItem, _container)
    PART(QQmlComponent, _bannerPrefab)
    SETTING(double, _step, 600) // from one banner to the next
public:
    explicit BannerCarousel(QQuickItem* parent = nullptr) : UIButton(parent) { setKeepMouseGrab(true); }
    static constexpr double QuietTime = 10, TurnTime = 0.3;
    std::function<void(QQuickItem* banner, int index)> fill;
    Stream<int> OnTap() const {
        return OnClickAsObservableSingle().select([this](const Unit&) { return _current; });
    }
    Stream<int> OnChange() const { return _onChange; } // another one is in front

    void SetCount(int count); // the first one comes to the front
    void Redraw();
    void Reset();
    int count() const { return int(_banners.size()); }
    int current() const { return _current; }
    bool moving() const { return _dragged || _turning; }

signals:
    void changed();

protected:
    void created() override;
    void onPress(QPointF point) override;
    void onMove(QPointF point) override;
    void onExit() override { settle(); }
    void onClick() override;

private:
    Task<> turnByItself();
    Task<> turn(double to, CancelToken cancel);
    void settle();
    void turnTo(double place);
    void place(double front);
    void change(int index);
    std::vector<QQuickItem*> _banners;
    int _current = 0;
    double _front = 0; // which banner is in the middle, with all that lies between two; counts on beyond the last
    double _pressedAt = 0, _frontAtPress = 0;
    bool _dragged = false, _turning = false, _moved = false;
    CancelSource _turn;
    Subject<int> _onChange;
};

// A ring of events. Their pictures come in one bundle, and the one in front tells how long it lasts.
class EventBanners : public LivingItem {
    Q_OBJECT
    PART(BannerCarousel, _scroller)
    PART(QQuickItem, _time)
public:
    using LivingItem::LivingItem;
    void ReloadScroller() { _scroller->Redraw(); }
    void ResetBannerPosition() { _scroller->Reset(); }

protected:
    void created() override;
    Call<> show(int count, const std::string& bundle); // without any it hides
    virtual void fill(QQuickItem* banner, int index) = 0;
    virtual void tap(int index) = 0;
    virtual int64_t endOf(int index, int64_t now) = 0; // 0: there is no time to tell
    AssetBundleLoader<Sprite> _spriteLoader;

private:
    Task<> load(std::string bundle);
    Task<> tick();
    void UpdateSec();
};
