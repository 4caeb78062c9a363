/*
 * Draws the sales day on the stage and sends its sounds. Load reads the figures, fills the units
 * and counters and subscribes to the model, so it has to finish before the first tick. From then
 * on UpdateGameStage turns the lists of one tick into poses, orders, coins and leaving guests,
 * while UpdatePaused takes its place during a pause. CleanUp ends the sounds and lets the
 * remaining guests walk on. The controller reads the day through Model and remembers only what the
 * picture needs, such as the last guest served at each counter.
 */
#include "stage.h"
#include "data/data_manager.h"
#include "data/tables/items.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/pictures.h"
#include "ui/text.h"
#include <QLocale>

// Takes the first row whose type matches, and gives an empty Sprite when the table has none.
Sprite BoosterIcon(ItemType type) {
    auto& items = DataManager::Master.Items;
    auto item = std::ranges::find(items, int(type), &ItemsMaster::type);
    return item == items.end() ? Sprite() : SpriteManager::Instance().GetItemIcon(item->id);
}

// Only the decorations are waited for; all else is set before the first suspension.
Task<> SalesGameView::InitView(const std::vector<SalesShelf>& shelves, const SalesProperty& property) {
    setSprite(_boosterRecovery, BoosterIcon(ItemType::StaffRecovery));
    setSprite(_boosterSpeed, BoosterIcon(ItemType::CookingSpeedBooster));
    _menuBoard->InitView(shelves);
    _background->SetWeather(property.WeatherType);
    _background->SetSeason(property.Today.SeasonType);
    _statusHeader->SetStatus(property.WeatherType, property.Trend, property.Today);
    co_await _decorations->SetDecorations(property.DecorationObjectDataList);
}

void SalesGameView::UpdateUI(const SalesModel& model) {
    setText(_clock, model.Property.TimeString);
    _pause->setInteractable(model.GameState != SalesGameState::Pause);
    _play->setInteractable(model.GameState != SalesGameState::Normal);
    _speedUp->setInteractable(model.GameState != SalesGameState::DoubleSpeed);
    const int recoveries = model.BoosterRecovery.Count(), rushes = model.BoosterSpeed.Count();
    _boosterRecovery->setProperty("badge", recoveries);
    _boosterRecovery->setInteractable(recoveries > 0);
    _boosterSpeed->setProperty("badge", rushes);
    _boosterSpeed->setInteractable(rushes > 0 && model.Property.IsSpeedBoosterAvailable);
    _boosterSpeed->setVisible(!model.Property.IsSpeedBoosterUsed);
    // The first tick seen counts as the opening; -1 means that none was seen yet. Opened at tick
    // 100 with the end at 1100, tick 350 gives 250 / 1000 = 0.25. The max keeps the divisor above
    // zero if both ticks are equal.
    if (_openedAt < 0) _openedAt = model.ElapsedTick;
    const double gone = double(model.ElapsedTick - _openedAt) / std::max(1, model.SalesEndTick - _openedAt);
    // Compared with the value last told, not with that of the last tick, so small steps add up
    // until they are worth a signal. A change of state is told at once.
    if (std::abs(gone - _dayGone) < 0.002 && _state == int(model.GameState)) return;
    _dayGone = gone, _state = int(model.GameState);
    emit changed();
}

void SalesGameView::ShowLastOrder() {
    _isLastOrder = true;
    emit changed();
}

void SalesGameController::created() {
    SetInteractable(false);
    ShowBoostEffect(false);
    SingleTouch(_camera->OnClickAsObservable()).subscribe(mine, [this](auto& click) { touch(click.WorldPoint); });
}

void SalesGameController::geometryChange(const QRectF& now, const QRectF& before) {
    LivingItem::geometryChange(now, before);
    // Sizes may change before the parts are there, and a mere move alters nothing that is seen.
    // Load calls layOut itself, once the team is known.
    if (_camera && isComponentComplete() && now.size() != before.size()) layOut();
}

// Wide and high screens show more of the hall; none shows what lies beside it. A narrow one shows those who work.
void SalesGameController::layOut() {
    // Enlarges the hall until the seen part fits inside it both ways. A screen of 3840 x 2160 over
    // a hall of 2560 x 1480 gives max(1, 1.5, 1.46) = 1.5, so 2560 x 1440 are seen. The clamps
    // below depend on this: their upper limit must not fall under the lower one.
    const double scale = std::max({1., width() / _hall.width(), height() / _hall.height()});
    const QSizeF seen(width() / scale, height() / scale);
    const double more = std::max(0., seen.height() - 1080);
    // Without a Model, or with nobody on the floor, the view centres on the first unit alone; with
    // three members, between units 0 and 2.
    const int last = Model ? std::max(1, Model->FloorTeam.MemberCount()) - 1 : 0;
    const double middle = seen.width() < 1920 ? (_floorUnits[0]->x() + _floorUnits[last]->x()) / 2 : 960;
    // The higher the view, the further its top moves up: with 1440 seen, more is 360 and the top
    // 36 - 162 = -126. The clamp then makes it -140, as the hall ends at 1300.
    _bounds = {{middle - seen.width() / 2, 36 - 0.45 * more}, seen};
    _bounds.moveLeft(std::clamp(_bounds.left(), _hall.left(), _hall.right() - seen.width()));
    _bounds.moveTop(std::clamp(_bounds.top(), _hall.top(), _hall.bottom() - seen.height()));
    emit boundsChanged();
    _camera->Init(seen.height(), _bounds);
}

void SalesGameController::touch(QPointF place) {
    // A unit's position is the middle of its lower edge: one at (500, 800) is hit from 420 to 580
    // across and from 570 to 800 down. Where two overlap, the first in the list takes the touch,
    // so the kitchen goes before the floor.
    for (auto* unit : ActiveStaffUnits())
        if (QRectF(unit->x() - 80, unit->y() - 230, 160, 230).contains(place))
            return _onSelectStaff.push(unit->StaffId);
}

// Visibility marks who works today, as addStaff hides the places left over. In Qt an item under a
// hidden parent counts as invisible too, so the list is empty while the whole stage is hidden.
std::vector<StaffUnit*> SalesGameController::ActiveStaffUnits() const {
    std::vector<StaffUnit*> active;
    for (auto* units : {&_kitchenUnits, &_floorUnits})
        for (auto* unit : *units)
            if (unit->isVisible()) active.push_back(unit);
    return active;
}

// Each row of the day's pool adds two names; a name that occurs twice stays twice.
static std::vector<std::string> guestNames(const SalesModel& day) {
    std::vector<std::string> names;
    for (auto& row : DataManager::Master.CustomerPools)
        if (row.pool_id == day.Property.CustomerPoolId)
            names.insert(names.end(), {row.sd_pattern_1, row.sd_pattern_2});
    return names;
}

// Needs Model as long as nobody was served. Names whose figure is not loaded are left out, so the
// result can be shorter than the list of names.
std::vector<Figure> SalesGameController::GuestFigures() const {
    std::vector<Figure> figures;
    for (auto& name : _naviController->Served.empty() ? guestNames(*Model) : _naviController->Served)
        if (auto figure = _assetLoader.GetAsset(name)) figures.push_back(figure);
    return figures;
}

Task<> SalesGameController::Load(SalesModel& model) {
    // Set first, because layOut, updateHour and the code after them read the day through it.
    Model = &model;
    layOut();
    _gameView->_background->SetSeason(model.Property.Today.SeasonType);
    updateHour();
    std::vector<std::string> names;
    for (auto* team : {&model.KitchenTeam, &model.FloorTeam})
        for (auto& staff : team->StaffList) names.push_back(staff.StaffAsset());
    for (auto& name : guestNames(model)) names.push_back(name);
    std::vector<Call<Figure>> loads; // side by side: there are dozens
    for (auto& name : names) loads.push_back(_assetLoader.LoadAssetAsync(AssetBundleName::SdCharacter(name), name));
    // Every load has to be done before addStaff, which asks the loader for figures by name and
    // does not wait.
    for (auto& load : loads) co_await load;
    for (auto* picture : _pictures) co_await untilRead(picture);
    // A loaded figure may still be decoding; waiting here keeps that work out of the first frames.
    for (auto& figure : _assetLoader.GetAllAssets()) co_await Call<>(figure->decoded);
    _naviController->AssetLoader = &_assetLoader;

    addStaff(_kitchenUnits, model.KitchenTeam);
    addStaff(_floorUnits, model.FloorTeam);
    // Counter and floor unit share their number, so just as many counters open as there are
    // members on the floor.
    for (int i = 0; i < _counters.size(); i++) {
        _counters[i]->SetOpen(i < model.FloorTeam.MemberCount());
        _counters[i]->ResetLane();
    }
    co_await _gameView->InitView(model.Shelves, model.Property);
    _gameView->SetShelf(model.Shelves);
    _gameView->SetGold(0, false);
    updateCustomers();
    _gameView->UpdateUI(model);
    // Subscribed at the very end, when the units that show the effect have their staff.
    model.OnUseBooster().subscribe(mine, [this](ItemType type) { playBoosterEffect(type); });
    model.OnUpdateCookingBoost().subscribe(mine, [this](bool on) { ShowBoostEffect(on); });
}

void SalesGameController::addStaff(QList<StaffUnit*>& units, const Team& team) {
    // Runs over the places, not the team: places beyond the team are hidden and keep their old
    // data, which ActiveStaffUnits then passes over.
    for (int i = 0; i < units.size(); i++) {
        units[i]->setVisible(i < team.MemberCount());
        if (i >= team.MemberCount()) continue;
        auto& staff = team.StaffList[size_t(i)];
        units[i]->StaffId = staff.StaffId();
        units[i]->SetStaff(_assetLoader.GetAsset(staff.StaffAsset()));
        units[i]->SetHealth(staff.HealthRate(), true);
    }
}

void SalesGameController::UpdateGameStage(const SalesUpdateProperty& update, double seconds) {
    auto& model = *Model;
    _gameView->UpdateUI(model);
    // The display is refreshed even in a pause, so that its buttons follow the state; the hall is
    // not. Holding the poses is left to UpdatePaused.
    if (model.GameState == SalesGameState::Pause) return;
    setStill(false);
    const bool calm = model.GameState == SalesGameState::Normal; // at double speed less is heard
    for (auto* customer : update.StartServeCustomer) {
        _counters[customer->CounterIndex]->SetOrder(*customer);
        // Kept for sendOff, which later needs this guest's dish and coins but is given just an id.
        // The slot holds a bare pointer until the next guest is served there, so the model has to
        // keep the guest alive that long.
        _served[size_t(customer->CounterIndex)] = customer;
        if (calm && std::ranges::none_of(customer->OrderList, [](auto& order) { return order.Count > 1; }))
            Audio.PlayMoment("order"); // a big one has a sound of its own
    }
    for (auto* customer : update.EndServeCustomer) _counters[customer->CounterIndex]->ResetLane();
    for (int i : update.WaitingCustomerCounterList) _floorUnits[i]->PlayWelcome();
    for (int i : update.StartServeCounterList) _floorUnits[i]->PlayIdle();
    for (int i : update.EndServeCounterList) _floorUnits[i]->PlayThankYou();
    for (auto& status : update.StaffStatusList)
        if (status.IsModified()) updateStaff(status);
    // After the staff, since updateOrder finds its units by the order they hold, and updateStaff
    // has just handed those out.
    for (auto* order : update.UpdatedOrder) updateOrder(*order);
    // Shelves and gold are redrawn only when something was sold. The coin sounds once for the
    // tick, however many were served.
    if (!update.ServedCustomers.empty()) {
        sendOff(update.ServedCustomers, CustomerReturnType::Success);
        _gameView->SetShelf(model.Shelves);
        _gameView->SetGold(model.EarningsCoin(), true);
        Audio.PlayCoin();
    }
    sendOff(update.ReturnedCustomers, CustomerReturnType::Angry);
    if (update.IsNeedUpdateCustomer()) updateCustomers();
    if (update.NewVisitor && calm) Audio.PlayMoment("guest");
    if (update.ShowLastOrder) {
        _gameView->ShowLastOrder();
        Audio.PlayLastOrder();
    }
    // Those who leave when the last order is called go in peace; at other times leaving means that
    // they lost patience.
    sendOff(update.LeftCustomers, update.ShowLastOrder ? CustomerReturnType::Normal : CustomerReturnType::Angry);
    if (calm && !update.ShowLastOrder && update.ReturnedCustomers.size() + update.LeftCustomers.size() > 0)
        Audio.PlayMoment("cross");

    // Every tenth tick is enough for a mood that grows slowly. A guest who waited 30 of 120 gets
    // 0.25; the max covers a limit of zero.
    if (model.ElapsedTick % 10 == 0)
        for (auto* customer : model.CustomerModel.Customers())
            _naviController->SetImpatience(*customer, double(customer->WaitingTimer) /
                                                          std::max(1, model.CustomerModel.WaitLimitTime()));
    updateHour();
    // Comes last, so that guests added or sent off above take their first step in this same call.
    _naviController->UpdateNavigation(seconds, model.GameState == SalesGameState::DoubleSpeed);
}

void SalesGameController::UpdatePaused() {
    _gameView->UpdateUI(*Model);
    setStill(true);
}

void SalesGameController::setStill(bool still) {
    // Both update methods call this each time, so units and sounds are touched only when the state
    // really turns.
    if (std::exchange(_still, still) == still) return;
    _naviController->SetStill(still);
    for (auto* unit : ActiveStaffUnits()) unit->SetStill(still);
    Audio.SetStill(still);
}

void SalesGameController::updateHour() {
    const double hour = Model->CurrentSec() / 3600.;
    // 0.04 hours are 144 seconds of the day. If 36000 was told last (10.0), 36120 (10.033) is
    // passed over and 36180 (10.05) is told.
    if (std::abs(hour - _hour) < 0.04) return; // it moves the light, so not in every tick
    _hour = hour;
    emit hourChanged();
}

void SalesGameController::updateStaff(const SalesStaffStatus& status) {
    auto& staff = *Model->GetStaff(status);
    auto* unit = GetStaffUnit(staff.JobType, staff.Index);
    const bool cooks = staff.JobType == StaffJobType::Cook;
    const auto fallAsleep = [&] {
        unit->SetHealth(staff.HealthRate(), true);
        Audio.PlaySleepVoice(staff.StaffAsset());
    };
    if (status.IsUpdateHealth) unit->SetHealth(staff.HealthRate(), !status.IsAssigning);
    // A changed order means one of two things: with a target the work begins, without one it has
    // ended. The sound pools count their players, so each start here needs its stop below. With
    // four cooks the three stove sources sound, and still do after one cook stops.
    if (status.IsUpdateOrder && staff.TargetOrder) {
        unit->SetOrder(*staff.TargetOrder);
        if (cooks) {
            unit->PlayCook();
            Audio.PlayCooking();
        } else {
            unit->PlayCook(staff.TargetOrder->SubType);
            Audio.PlaySeller(staff.TargetOrder->SubType);
        }
    } else if (status.IsUpdateOrder) {
        // The target is gone by now, so the kind of food comes from the unit. It has to be the
        // kind that was started, as only drinks are counted.
        cooks ? Audio.StopCooking() : Audio.StopSeller(unit->CookingFoodType);
        unit->HideOrder();
        // A cook falls asleep as soon as the order is dropped; somebody on the floor does so with
        // the change of counter below.
        if (cooks && staff.IsResting()) fallAsleep();
    }
    if (status.IsUpdateCounter && staff.IsResting()) fallAsleep();
}

void SalesGameController::updateOrder(const CustomerOrder& order) {
    auto* counter = _counters[order.CounterIndex];
    counter->GetOrder(order.OrderIndex)->SetProgress(order.HpRate(), order.AssignCount);
    // Several may work on one order, and each shows its progress. They are matched by address, so
    // an order must not move in memory while somebody holds it.
    for (auto* unit : ActiveStaffUnits())
        if (unit->Order == &order) unit->SetProgress(order.HpRate());
    // From here on the dish is done: the food takes its place on the counter.
    if (!order.IsDefeated()) return;
    counter->SetFood(order.OrderIndex, order.GoodsId);
    if (Model->GameState == SalesGameState::Normal) Audio.PlayMoment("done");
}

void SalesGameController::updateCustomers() {
    auto& guests = Model->CustomerModel;
    _naviController->SetWaitingCount(guests.WaitInQueueCount());
    _naviController->UpdateCustomerData(guests.Customers(), guests.CustomerWaitingOrder());
}

void SalesGameController::sendOff(const std::vector<int>& customerIds, CustomerReturnType type) {
    for (int id : customerIds) {
        const Customer* served = nullptr;
        // Only a guest who was served takes a dish along and leaves coins; for the others dish
        // stays 0. The dish is the first of the order, even if there were more.
        if (type == CustomerReturnType::Success)
            for (auto* customer : _served)
                if (customer && customer->CustomerId == id) served = customer;
        const int dish = served && !served->OrderList.empty() ? served->OrderList[0].GoodsId : 0;
        const int counter = _naviController->AddReturnCustomer(id, type, dish);
        // A negative counter means there is no place for the coins to rise from, so none are
        // shown.
        if (served && counter >= 0) popCoins(counter, served->Coin);
    }
}

void SalesGameController::popCoins(int counter, int amount) {
    auto& coins = _coinsAt[size_t(counter)];
    coins.sum += amount;
    // A flight under way picks up the new sum by itself; a second one would move the same item at
    // the same time.
    if (!coins.flying) mine.start(pop(_coins[counter], coins));
}

Task<> SalesGameController::pop(QQuickItem* item, Coins& coins) {
    coins.flying = true;
    item->setVisible(true);
    while (coins.sum) {
        // The sum is emptied before the flight, so what comes meanwhile waits for the next round:
        // 100 flies, 30 and 50 arrive, then +80 follows. The English locale groups thousands, as
        // in +1,200.
        setText(item, "+" + QLocale(QLocale::English).toString(std::exchange(coins.sum, 0)).toStdString());
        co_await animate(1.5, [item](double rate) { item->setProperty("t", rate); });
    }
    item->setVisible(false);
    coins.flying = false;
}

void SalesGameController::playBoosterEffect(ItemType type) {
    // Done before the type is looked at, so the number left is right at once, without waiting for
    // the next tick.
    _gameView->UpdateUI(*Model);
    const bool speed = type == ItemType::CookingSpeedBooster;
    if (!speed && type != ItemType::StaffRecovery) return;
    for (auto* unit : ActiveStaffUnits()) speed ? unit->PlayEfficiencyEffect() : unit->PlayHealEffect();
    speed ? Audio.PlayBoosterBuff() : Audio.PlayBoosterRecovery();
}

void SalesGameController::PlayBGM(SeasonType season) {
    // Seasons 2 to 6 have a tune of their own, all others share the first: 4 plays music_sales_4,
    // 9 plays music_sales_1.
    const int month = int(season) >= 2 && int(season) <= 6 ? int(season) : 1;
    AudioManager::Instance().ChangeBgm(AudioClip::builtIn("music_sales_" + std::to_string(month)));
}

void SalesGameController::CleanUp() {
    ShowBoostEffect(false);
    Audio.StopAll();
    // Takes over the walking from UpdateGameStage, which must not be called after this: the guests
    // would move twice in a frame.
    mine.start(seeOff());
}

Task<> SalesGameController::seeOff() { // the rules count a guest as gone who still walks to the door
    // There is no way out of this loop: it lasts as long as mine holds the task. Each step covers
    // the time since the step before.
    for (double last = tasks::seconds;;) {
        co_await nextFrame();
        _naviController->UpdateNavigation(tasks::seconds - std::exchange(last, tasks::seconds), false);
    }
}

#include "moc_stage.cpp"
