#pragma once
#include "day/customer_model.h"
#include "ui/restaurant/figure.h"

enum class CustomerReturnType { Success, Angry, Normal };

// A guest. The rules of the day move its `Place`, at times faster than anybody runs; what is seen follows at a walk,
// and still leaves the hall when the rules have long forgotten it.
class NaviCustomer : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(SdCharacter, _sdCharacter)
    PART(QQuickItem, _emote)         // what it feels, above all figures
    PART(QQuickItem, _dish)          // what it takes away
    SETTING(double, _walkSpeed, 400) // in the queue, units a second
public:
    enum class NaviState { WaitingInQueue, WaitingOrder, Return };
    using LivingItem::LivingItem;
    int CustomerId = 0;
    std::string Look; // which figure it wears
    NaviState State{};
    bool SpeedUp = false, IsArrived = true;

    void SetCustomer(const Figure& skin, QPointF place);
    void SetDestination(QPointF place, int index, bool isReturn, bool speedByDistance);
    void UpdateCustomer(double seconds);
    void Leave(CustomerReturnType type, QPointF out, int foodId); // as it is seen, with the dish it was served
    void SetImpatience(double rate);
    bool Walk(double seconds); // false: out of sight
    void SetStill(bool still) { _sdCharacter->Still = still; }

private:
    void show(const QString& emote);
    void hideEmote() { _emote->setVisible(false); }
    void idle(double seconds);
    QPointF _place, _destination, _goal, _out;
    int _index = -1;
    double _speed = 0, _pace = 0, _impatience = 0, _still = 0, _emoteFor = 0, _veil = 1e9;
    bool _walking = false, _leaves = false, _fresh = true, _looks = false;
};

// Brings the guests from the door to the queue, to the counters and out again.
class NaviController : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _world)
    PART(QQmlComponent, _customer)
    PART(QQuickItem, _waitingCount)                   // those who find no place in the queue
    SETTING(QRectF, bounds, QRectF(0, 0, 1920, 1080)) // what is seen of the hall: who leaves it is gone
public:
    static constexpr int QueueSize = 6;
    using LivingItem::LivingItem;
    const AssetBundleLoader<Figure>* AssetLoader = nullptr;
    std::vector<std::string> Served; // who went home content, each look once

    void SetWaitingCount(int count);
    void UpdateCustomerData(std::span<Customer* const> customers,
                            const std::vector<Customer*>& customersWaitingOrder);
    void SetImpatience(const Customer& customer, double rate);
    // Tells the counter that a guest has left, and -1 for one out of the queue.
    int AddReturnCustomer(int customerId, CustomerReturnType type, int foodId = 0);
    void UpdateNavigation(double seconds, bool speedUp);
    void SetStill(bool still);
    NaviCustomer* Find(int customerId) const;
    bool IsEmpty() const { return _customers.empty() && _leaving.empty(); } // nobody is seen

private:
    NaviCustomer* add(const Customer& customer);
    const std::string& look(const Customer& customer) const;
    QPointF spawn() const { return {965, bounds.bottom() + 215}; } // below the screen, whatever its shape
    std::vector<NaviCustomer*> _customers, _leaving;
    std::array<NaviCustomer*, 4> _counters{}; // who holds them, from the first step towards them on
};
