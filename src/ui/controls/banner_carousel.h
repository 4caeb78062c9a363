#pragma once
#include "touch.h"
#include <functional>

// Banners on a ring, one in front. A swipe turns it, and ten quiet seconds do; a single banner stays where it is.
class BannerCarousel : public UIButton {
    Q_OBJECT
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
