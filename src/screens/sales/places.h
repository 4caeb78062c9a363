#pragma once
#include "day/team.h"
#include "ui/controls/controls.h"
#include "ui/motion/effects.h"
#include "ui/restaurant/figure.h"

// What stands on the stage of the sales day: everybody at work, and the counters. They show what they are told.

class StaffUnit : public LivingItem { // one place in the kitchen or at a counter
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool busy MEMBER _busy NOTIFY changed)
    Q_PROPERTY(double progress MEMBER _progress NOTIFY changed) // of the order
    Q_PROPERTY(double health MEMBER _rate NOTIFY changed)
    Q_PROPERTY(bool still MEMBER _still NOTIFY changed)
    PART(SdCharacter, _sdCharacter)
    PART(QQuickItem, _orderBubble)
    PART(QQuickItem, _food)
    PART(QQuickItem, _statusIcon)
    PART(UIProgressBar, _healthBar)
    PART(QQuickItem, _effect)          // its t runs from 0 to 1
    SETTING(QPointF, _pass, QPointF()) // sellers: the way to where the dishes are
public:
    using LivingItem::LivingItem;
    int StaffId = 0;
    FoodType CookingFoodType{};
    void SetStaff(const Figure& skin);
    void SetOrder(const CustomerOrder& order);
    void HideOrder();
    void SetHealth(float rate, bool playAnimation);
    void PlayCook() { _sdCharacter->PlayCook(); }
    void PlayCook(FoodType type); // sellers
    void PlayIdle();
    void PlayWelcome() { // nobody is greeted by a sleeper
        if (_rate > 0) _sdCharacter->PlayWelcome();
    }
    void PlayThankYou() {
        if (_rate > 0) _sdCharacter->PlayThankYou();
    }
    void PlayHealEffect() { playEffect("green-heart"); }
    void PlayEfficiencyEffect() { playEffect("high-voltage"); }
    void SetStill(bool still); // while the day is paused

    const CustomerOrder* Order = nullptr;
    void SetProgress(double rate); // of the order

signals:
    void changed();

protected:
    void created() override;

private:
    void playEffect(const QString& picture);
    Task<> carry();
    Task<> walk(double seconds, QPointF from, QPointF to);
    bool sells() const { return !_pass.isNull(); }
    CancelSource _play;
    bool _busy = false, _carries = false, _still = false;
    double _progress = 0, _rate = 1;
};

class SalesOrder : public LivingItem { // dishes of one food that a guest waits for
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(double progress MEMBER _progress NOTIFY changed)
    Q_PROPERTY(int count MEMBER _count NOTIFY changed)
    Q_PROPERTY(int assigned MEMBER _assigned NOTIFY changed) // cooks at work on it
    PART(QQuickItem, _food)
public:
    using LivingItem::LivingItem;
    void SetFood(int foodId, int count);
    void SetProgress(double rate, int assigned);

signals:
    void changed();

private:
    double _progress = 0;
    int _count = 0, _assigned = 0;
};

class SalesCounterView : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int orders MEMBER _orderCount NOTIFY changed)
    Q_PROPERTY(bool wide MEMBER _wide NOTIFY changed) // some order is for more than one dish
    PARTS(SalesOrder, _orders)
    PARTS(QQuickItem, _lane)
    PART(QQuickItem, _orderFrame)
    PART(QQuickItem, _counter)
    PART(QQuickItem, _fence)
public:
    using LivingItem::LivingItem;
    void SetOpen(bool open);
    void SetOrder(const Customer& customer);
    SalesOrder* GetOrder(int orderIndex) {
        return _orders[4 - _orderCount + orderIndex];
    } // they fill the last places
    void SetFood(int index, int foodId);
    void ResetLane();

signals:
    void changed();

private:
    int _orderCount = 0;
    bool _wide = false;
};
