#include "navi.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "engine/sprite_manager.h"
#include "engine/templates.h"
#include "ui/controls/icons.h"
#include "ui/text.h"
#include <cmath>
#include <random>

// The hall's own chance: the day's is for what counts.
static double chance() {
    static std::minstd_rand random(std::random_device{}());
    return double(random()) / random.max();
}
static QPointF scattered(QPointF place) { return place + QPointF(chance() * 200 - 100, 0); }
static double length(QPointF way) { return std::hypot(way.x(), way.y()); }

// The queue is one line before all others; heads of those at the counters look over it. The front is left.
static const QPointF counterPoint[] = {{342, 846}, {757, 846}, {1172, 846}, {1587, 846}};
static const QPointF queuePoint[] = {{650, 950}, {776, 958}, {902, 950}, {1028, 958}, {1154, 950}, {1280, 958}};
static const int atCounter = 1000, onTheWayOut = -1; // in place of a number in the queue

void NaviCustomer::SetCustomer(const Figure& skin, QPointF place) {
    setPosition(place);
    SdCharacter::UpdateSortOrder(this);
    _place = _destination = _goal = place;
    hideEmote();
    _dish->setVisible(false);
    _sdCharacter->LoadSkeleton(skin);
    _sdCharacter->PlayIdleBack();
}

void NaviCustomer::SetDestination(QPointF place, int index, bool isReturn, bool speedByDistance) {
    if (index == _index) return;
    _index = index;
    _destination = place;
    IsArrived = false;
    _speed = speedByDistance ? 1.5 * length(place - _place) : _walkSpeed;
    if (isReturn) return; // how it goes is for Leave to say
    if (_fresh) { // steps in below its own place, so that nobody crosses the line; behind the menu, where there is
                  // one
        const bool hidden = std::abs(place.x() - 960) < 500;
        setPosition({place.x() + 40 * chance() - 20, _place.y() - (hidden ? 143 : 0)});
        _veil = hidden ? _place.y() - 231 : 1e9; // from there on not even below the menu's edge
        setOpacity(!hidden);
    }
    _goal = place;
    _pace = speedByDistance ? std::clamp(length(place - position()) / 0.9, _walkSpeed, 800.)
            : _fresh        ? 820
                            : _walkSpeed;
    _walking = false;
}

void NaviCustomer::UpdateCustomer(double seconds) {
    if (IsArrived) return;
    const QPointF way = _destination - _place;
    const double far = length(way), step = _speed * (SpeedUp ? 2 : 1) * seconds;
    _place = step >= far ? _destination : _place + way * step / far;
    if (far - step > 10) return;
    _place = _destination;
    IsArrived = true;
}

// A step away from the counter, then out.
void NaviCustomer::Leave(CustomerReturnType type, QPointF out, int foodId) {
    if (type == CustomerReturnType::Normal) hideEmote();
    else show(type == CustomerReturnType::Angry ? "anger-symbol" : "smiling-face-with-hearts");
    _emoteFor = 0.9;
    if (_leaves) return; // sent off twice: only the emote is new
    _leaves = _walking = true;
    _goal = {x() + std::clamp(out.x() - x(), -70., 70.), 902 + 10 * chance()};
    _out = out;
    if (out.x() == x()) _goal = out;
    else _out.setY(_goal.y()); // along the counters, behind the queue
    _pace = type == CustomerReturnType::Angry ? 480 : 430;
    _still = 0;
    if (type != CustomerReturnType::Success)
        return _sdCharacter->Play(type == CustomerReturnType::Angry ? "MoveFrontCross" : "MoveFront");
    _still = 0.5; // a moment of joy first
    if (foodId) setSprite(_dish, SpriteManager::Instance().GetFoodsIcon(std::to_string(foodId)));
    _dish->setVisible(foodId);
    _sdCharacter->Pace = 1;
    _sdCharacter->Play("TakeAway");
}

void NaviCustomer::SetImpatience(double rate) {
    if (rate > 0.6 && _impatience <= 0.6) _still = 0; // shows it at once
    _impatience = rate;
}

void NaviCustomer::show(const QString& emote) {
    if (_emote->isVisible() && _emote->property("name").toString() == emote) return;
    _emote->setProperty("name", emote);
    _emote->setPosition(position());
    _emote->setVisible(true);
}

bool NaviCustomer::Walk(double seconds) {
    if (_leaves && _emote->isVisible() && (_emoteFor -= seconds) < 0) hideEmote();
    if (_leaves && _still > 0) return _still -= seconds, true;
    const QPointF way = _goal - position();
    const double far = length(way), step = (_leaves ? _pace : std::min(_pace, 140 + 5 * far)) * seconds;
    if (far < 1) {
        if (!_leaves) return idle(seconds), true;
        return std::exchange(_goal, _out) != _out;
    }
    if (!_walking) {
        _walking = true;
        _sdCharacter->Pace = std::clamp(_pace / 300, 0.9, 2.);
        _sdCharacter->PlayMoveBack();
        hideEmote();
    }
    setPosition(step >= far ? _goal : position() + way * step / far);
    SdCharacter::UpdateSortOrder(this);
    _fresh = false;
    if (_veil < 1e9) setOpacity(std::clamp((_veil - y()) / 30, 0., 1.));
    if (_emote->isVisible()) _emote->setPosition(position());
    return true;
}

// Stands and waits: looks at the board, turns round to see the hall, taps a foot when it takes too long.
void NaviCustomer::idle(double seconds) {
    if (std::exchange(_walking, false)) _still = 0, _looks = true;
    if ((_still -= seconds) > 0) return;
    const bool cross = _impatience > 0.6;
    _looks = !_looks && !cross && State == NaviState::WaitingInQueue && chance() < 0.6;
    _still = _looks ? 2.4 : 2 + 4 * chance();
    _sdCharacter->Pace = _impatience > 0.85 ? 1.5 : 1;
    _sdCharacter->Play(_looks ? "LookAround" : cross ? "Impatient" : "IdleBack");
    if (cross) show(_impatience > 0.85 ? "anger-symbol" : "hourglass-not-done");
    else hideEmote();
}

void NaviController::SetWaitingCount(int count) {
    _waitingCount->setVisible(count > 0);
    setText(_waitingCount, std::to_string(count));
}

NaviCustomer* NaviController::Find(int customerId) const {
    auto* found = findBy(_customers, &NaviCustomer::CustomerId, customerId);
    return found ? *found : nullptr;
}

// Nobody meets their double: who would, comes in another look of the same kind. The rules do not notice.
const std::string& NaviController::look(const Customer& customer) const {
    const auto here = [this](const std::string& asset) {
        return findBy(_customers, &NaviCustomer::Look, asset) || findBy(_leaving, &NaviCustomer::Look, asset);
    };
    if (!here(customer.AssetId())) return customer.AssetId();
    std::vector<const std::string*> free;
    for (auto& row : DataManager::Master.CustomerPools)
        if (row.pool_id == customer.Master->pool_id && row.customer_type == customer.Master->customer_type)
            for (auto* one : {&row.sd_pattern_1, &row.sd_pattern_2})
                if (!here(*one)) free.push_back(one);
    return free.empty() ? customer.AssetId() : *free[size_t(customer.CustomerId) % free.size()];
}

NaviCustomer* NaviController::add(const Customer& customer) {
    auto* figure = Templates::make<NaviCustomer>(_customer, _world);
    figure->CustomerId = customer.CustomerId;
    figure->Look = look(customer);
    figure->SetCustomer(AssetLoader->GetAsset(figure->Look), scattered(spawn()));
    _customers.push_back(figure);
    return figure;
}

void NaviController::UpdateCustomerData(std::span<Customer* const> customers,
                                        const std::vector<Customer*>& customersWaitingOrder) {
    for (int i = 0; auto* customer : customers) {
        auto* figure = Find(customer->CustomerId);
        if (!figure) figure = add(*customer);
        figure->SetDestination(queuePoint[i], i, false, false);
        i++;
    }
    for (auto* customer : customersWaitingOrder) {
        auto* figure = Find(customer->CustomerId);
        auto& holder = _counters[size_t(customer->CounterIndex)];
        if (!figure || holder) continue; // the one before has not been sent off: this one waits in its place
        holder = figure;
        figure->SetDestination(counterPoint[customer->CounterIndex], atCounter, false, true);
        figure->State = NaviCustomer::NaviState::WaitingOrder;
        figure->SetImpatience(0);
    }
}

void NaviController::SetImpatience(const Customer& customer, double rate) {
    if (auto* figure = Find(customer.CustomerId)) figure->SetImpatience(rate);
}

int NaviController::AddReturnCustomer(int customerId, CustomerReturnType type, int foodId) {
    auto* figure = Find(customerId);
    if (!figure) return -1;
    int counter = -1;
    QPointF target = spawn(), out(figure->x(), spawn().y() - 143); // out of the queue each goes straight to the front
    for (int i = 0; i < 4; i++) {
        if (_counters[size_t(i)] != figure) continue;
        _counters[size_t(i)] = nullptr;
        counter = i;
        target = out = {i % 2 ? bounds.right() + 120 : bounds.left() - 120, 960};
    }
    if (type == CustomerReturnType::Success) addOnce(Served, figure->Look);
    figure->State = NaviCustomer::NaviState::Return;
    figure->SetDestination(scattered(target), onTheWayOut, true, true);
    figure->Leave(type, out, foodId);
    return counter;
}

void NaviController::SetStill(bool still) {
    for (auto* figures : {&_customers, &_leaving})
        for (auto* figure : *figures) figure->SetStill(still);
}

void NaviController::UpdateNavigation(double seconds, bool speedUp) {
    for (auto*& figure : _customers) {
        figure->SpeedUp = speedUp;
        figure->UpdateCustomer(seconds);
        figure->Walk(seconds);
        if (figure->State != NaviCustomer::NaviState::Return || !figure->IsArrived) continue;
        _leaving.push_back(figure); // the rules know it no longer
        figure = nullptr;
    }
    std::erase(_customers, nullptr);
    for (auto*& figure : _leaving)
        if (!figure->Walk(seconds)) close(std::exchange(figure, nullptr));
    std::erase(_leaving, nullptr);
}

#include "moc_navi.cpp"
