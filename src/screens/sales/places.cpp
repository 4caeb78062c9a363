/*
 * Turns what the sales day reports about staff, orders and counters into pictures, animations and
 * changed() signals for the QML. A unit with a _pass is a seller: carry() runs beside the other
 * calls, shows and hides the bubble on the way, and looks at Order after each trip. For the other
 * units SetOrder and HideOrder switch the bubble directly.
 */
#include "places.h"
#include "engine/sprite_manager.h"
#include "ui/controls/icons.h"
#include "ui/sounds.h"

static Sprite food(int id) { return SpriteManager::Instance().GetFoodsIcon(std::to_string(id)); }

void StaffUnit::created() {
    _orderBubble->setVisible(false);
    _statusIcon->setVisible(false);
    // A larger y lies lower on the screen, so this draws figures nearer the front over those
    // behind. It is set once, at creation.
    setZ(y());
}

void StaffUnit::SetStaff(const Figure& skin) {
    _sdCharacter->LoadSkeleton(skin);
    _sdCharacter->PlayIdleFront();
}

// Keeps a pointer to the caller's order, which must therefore live until HideOrder or the next
// SetOrder.
void StaffUnit::SetOrder(const CustomerOrder& order) {
    Order = &order;
    setSprite(_food, food(order.GoodsId));
    _orderBubble->setVisible(!sells());
    _busy = true;
    SetProgress(order.HpRate());
}

// Clearing Order is also what ends the loop in carry() once the present trip is done.
void StaffUnit::HideOrder() {
    Order = nullptr;
    CookingFoodType = {};
    _busy = false;
    emit changed();
    if (_carries) return; // the dish is still on its way
    _orderBubble->setVisible(false);
    PlayIdle();
}

void StaffUnit::SetProgress(double rate) {
    _progress = rate;
    emit changed();
}

// _rate must be stored before PlayIdle, which reads it to choose between sleeping and idling.
void StaffUnit::SetHealth(float rate, bool playAnimation) {
    _healthBar->SetProgress(rate);
    _statusIcon->setVisible(rate <= 0);
    if (_rate != rate) _rate = rate, emit changed();
    if (playAnimation) PlayIdle();
}

void StaffUnit::PlayIdle() { _rate <= 0 ? _sdCharacter->PlaySleep() : _sdCharacter->PlayIdleFront(); }

void StaffUnit::PlayCook(FoodType type) {
    CookingFoodType = type;
    // One carry() at a time: an order that comes during a trip is picked up by its loop.
    if (type != FoodType::None && !_carries) mine.start(carry());
}

// To the stoves with empty hands and back with the dish. An order may take less time than the way.
Task<> StaffUnit::carry() {
    _carries = true;
    do {
        _orderBubble->setVisible(false);
        _sdCharacter->PlayMoveBack();
        co_await walk(0.25, {}, _pass);
        _orderBubble->setVisible(true);
        _sdCharacter->Play("Carry");
        co_await walk(0.4, _pass, {});
        co_await walk(0.35, {}, {});
    } while (Order);
    _carries = false;
    _orderBubble->setVisible(false);
    if (_sdCharacter->PlayingAnimationName() == "Carry") PlayIdle();
}

// A pause still moves last on, so the time spent standing is not caught up afterwards. The cap on
// gone makes the walk end exactly at its goal.
Task<> StaffUnit::walk(double seconds, QPointF from, QPointF to) {
    for (double gone = 0, last = tasks::seconds; gone < seconds;) {
        co_await nextFrame();
        const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
        if (_still) continue;
        gone = std::min(seconds, gone + passed);
        _sdCharacter->setPosition(from + (to - from) * gone / seconds);
    }
}

void StaffUnit::SetStill(bool still) {
    _sdCharacter->Still = _still = still;
    emit changed();
}

void StaffUnit::playEffect(const QString& picture) {
    _effect->setProperty("picture", picture);
    _play.renew();
    mine.start(animate(
        1,
        [this](double rate) {
            _effect->setProperty("t", rate);
            _effect->setVisible(rate < 1);
        },
        _play.token()));
}

void SalesOrder::SetFood(int foodId, int count) {
    setSprite(_food, food(foodId));
    _count = count;
    SetProgress(0, 0);
}
void SalesOrder::SetProgress(double rate, int assigned) {
    _progress = rate, _assigned = assigned;
    emit changed();
}

void SalesCounterView::SetOpen(bool open) {
    _counter->setVisible(open);
    _fence->setVisible(!open);
}

void SalesCounterView::SetOrder(const Customer& customer) {
    _orderCount = int(customer.OrderList.size());
    _wide = std::ranges::any_of(customer.OrderList, [](auto& order) { return order.Count > 1; });
    for (int slot = 0; slot < _orders.size(); slot++) {
        // Orders fill the last of four slots: with three, slot 0 gets index -1 and is hidden, and
        // slots 1 to 3 show orders 0 to 2.
        const int index = slot - (4 - _orderCount);
        _orders[slot]->setVisible(index >= 0);
        if (index < 0) continue;
        auto& order = customer.OrderList[size_t(index)];
        _orders[slot]->SetFood(order.GoodsId, order.Count);
    }
    if (_wide) playSound("order_many");
    emit changed();
    _orderFrame->setVisible(true);
}

void SalesCounterView::SetFood(int index, int foodId) {
    setSprite(_lane[index], food(foodId));
    _lane[index]->setVisible(true);
}

void SalesCounterView::ResetLane() {
    for (auto* dish : _lane) dish->setVisible(false);
    _orderFrame->setVisible(false);
}

#include "moc_places.cpp"
