/*
 * Draws the row of places to rest and a node of details for each bed, and passes touches on them
 * to the model. SubscribeEvent ties both directions: clicks become calls on the model, and the
 * model's streams come back as calls on the view. Places, nodes and the model's beds are matched
 * by position alone. Slot conditions must reach the row before the staff do, because
 * RestPlaces::SetStaff goes no further than the open count left by SetSlotConditions. After a
 * recovery, Celebrate has to begin before the emptied deck arrives, so that the guest is still
 * there to jump.
 */
#include "break_room.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include <ranges>

// Frees the place at once but leaves the guest standing while _glad is set. Celebrate looks at
// _taken when it ends and takes the guest away then.
void RestPlace::SetEmpty() {
    _open = true;
    _taken = false;
    if (!_glad) _guest->Show("", rest); // joy comes first
    emit changed();
}
void RestPlace::SetLock(const DataSlot& slot) {
    _open = _taken = false;
    // A locked place that can't be unlocked yet carries an empty price.
    _price = slot.CanUnlock ? qt(Word::Cost(slot.RequiredItem)) : "";
    _guest->Show("", rest);
    emit changed();
}
void RestPlace::SetStaff(const StaffCellData& staff) {
    if (staff.IsEmpty()) return SetEmpty();
    // A new guest is shown even in the middle of a celebration. As _taken is true again, Celebrate
    // then leaves them in bed.
    _open = _taken = true;
    _guest->Show(staff.StaffAsset, rest);
    emit changed();
}

// Whoever was made well jumps about before leaving.
Task<> RestPlace::Celebrate() {
    _glad = true;
    _guest->Play("WelCome");
    emit changed();
    co_await delay(1.2);
    _glad = false;
    // Read after the wait, not before it: the place may have been emptied or filled during those
    // 1.2 seconds.
    if (!_taken) _guest->Show("", rest);
    emit changed();
}

void RestPlaces::created() {
    for (int i = 0; i < int(_deckSlot.size()); ++i) _deckSlot[i]->dataIndex = i;
}
// Locks or opens the places and counts the open ones. With five conditions of which three are
// available, _open ends at 3, and SetStaff then fills places 0 to 2, so open places have to come
// before locked ones. Places beyond the end of the conditions stay as they were.
void RestPlaces::SetSlotConditions(std::span<const DataSlot> conditions) {
    _open = 0;
    for (size_t i = 0; i < std::min(conditions.size(), size_t(_deckSlot.size())); ++i) {
        auto* place = _deckSlot[qsizetype(i)];
        if (!conditions[i].IsAvailable) place->SetLock(conditions[i]);
        else if (!place->IsOpen()) place->SetEmpty(); // nobody is woken because another place was bought
        _open += conditions[i].IsAvailable;
    }
}
void RestPlaces::SetStaff(const std::vector<StaffCell>& staffs) {
    bool fallen = false;
    for (int i = 0; i < std::min({int(staffs.size()), int(_deckSlot.size()), _open}); ++i) {
        // IsTaken has to be asked before SetStaff changes it. Somebody falls asleep only where the
        // place was free: with 7 in the first bed, going from (7, nobody) to (7, 9) sounds, while
        // replacing 7 by 9 in the same bed doesn't. The first fill after opening the screen counts
        // too.
        fallen |= !staffs[size_t(i)]->IsEmpty() && !_deckSlot[i]->IsTaken();
        _deckSlot[i]->SetStaff(*staffs[size_t(i)]);
    }
    if (fallen) playSound("tuck"); // once, however many
}
void RestPlaces::SetEnableLongTouch(bool enable) {
    for (auto* place : _deckSlot) place->EnableLongTouch(enable);
}
// Joins the places' own streams into one that tells which place was touched. The row is walked
// once, at the call.
Stream<int> RestPlaces::OnClickSlot() const {
    std::vector<Stream<int>> all;
    for (auto* place : _deckSlot) all.push_back(place->OnSelectCell());
    return merge(std::move(all));
}
Stream<int> RestPlaces::OnLongTouchSlot() const {
    std::vector<Stream<int>> all;
    for (auto* place : _deckSlot) all.push_back(place->OnLongTouch());
    return merge(std::move(all));
}

void BreakroomStaffNode::SetStatus(int remainingDays, int pearlCost, bool isBoost) {
    _contents->setVisible(true);
    // At zero days or below, the text says that they are rested instead of counting. Two days left
    // gives the time text, 0 or -1 the other.
    setText(_remainingDays, remainingDays > 0
                                ? TextManager::ReplaceWithKey("ui_time_left", "time", Word::Days(remainingDays))
                                : TextManager::Get("ui_breakroom_rested")); // a film brings the last day forward
    setText(_recoverText, std::to_string(pearlCost));
    _boosted = isBoost;
    emit changed();
}
void BreakroomStaffNode::SetStaff(const StaffCellData& staff) {
    setText(_name, staff.StaffName);
    _health->SetProgress(staff.HealthRate);
    _recoverByPearl->setInteractable(staff.HealthRate < 1); // after a film somebody may be well already
}

// Numbers the nodes, so that a click can tell its bed, and hides what concerns films until the
// model has told how they stand.
void BreakroomView::Init() {
    for (int i = 0; i < int(_staffNodes.size()); ++i) _staffNodes[i]->Index = i;
    _boostText->setVisible(false);
    _movieButton->setVisible(false);
}
// The two flags differ on purpose. If the guests are all well again and the film is used up, the
// boost text still shows because somebody rests; the button needs a film and at least one guest
// below full health.
void BreakroomView::SetMovieStatus(const RewardedMovieViewData& data, bool anybodyRests, bool anybodyTired) {
    _boostText->setVisible(!data.Available && anybodyRests);
    _movieButton->SetViewData(data);
    _movieButton->_button->setInteractable(data.Available && anybodyTired); // no film for an empty bed
}
void BreakroomView::SetEnableOperationButton(const BreakroomModel::OperationStatus& status) {
    _autoPlacementButton->setInteractable(status.AutoPlacement);
    setText(_autoPlacementButton, TextManager::Get(status.AutoText));
    _bulkSuspendButton->setInteractable(status.BulkSuspend);
}
void BreakroomView::SetStatus(int index, const BreakRoomStaffData& staffData) {
    auto* node = _staffNodes[index];
    // Has to return here: the lines below dereference StaffData, which is meant for a bed with
    // somebody in it.
    if (staffData.IsEmpty()) return node->SetEmpty();
    node->SetStatus(staffData.RemainingDays, staffData.RecoverCost, staffData.IsBoosting);
    node->SetStaff(*staffData.StaffData);
}
void BreakroomView::SetDiamondCount(int count) { setText(_diamondCount, Word::FormatNumber(count)); }
void BreakroomView::SetCoinCount(int count) { setText(_coinCount, Word::FormatNumber(count)); }

// Takes the click method as a pointer to member, so that recovering and suspending share one loop.
static Stream<int> each(const QList<BreakroomStaffNode*>& nodes, Stream<int> (BreakroomStaffNode::*clicks)() const) {
    std::vector<Stream<int>> all;
    for (auto* node : nodes) all.push_back((node->*clicks)());
    return merge(std::move(all));
}
Stream<int> BreakroomView::OnClickStaffRecover() const {
    return each(_staffNodes, &BreakroomStaffNode::OnClickRecover);
}
Stream<int> BreakroomView::OnClickStaffSuspend() const {
    return each(_staffNodes, &BreakroomStaffNode::OnClickSuspend);
}

void BreakroomViewController::SubscribeEvent() {
    auto* row = View->_staffCommonDeck;
    row->SetEnableLongTouch(true);
    View->_movieButton->OnClick().subscribe(mine, [this] { mine.start(BoostByMovie()); });
    row->OnClickSlot().subscribe(mine, [this](int slot) { Model->SelectSlot(slot); });
    row->OnLongTouchSlot().subscribe(mine, [this](int slot) { Model->LongTouchSlot(slot); });
    View->OnClickStaffRecover().subscribe(mine, [this](int slot) { Model->RecoverByDiamond(slot); });
    View->OnClickStaffSuspend().subscribe(mine, [this](int slot) { Model->ExitStaff(slot); });
    View->_autoPlacementButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->AutoPlacement(); });
    View->_bulkSuspendButton->OnClickAsObservableSingle().subscribe(mine, [this] { Model->BulkSuspend(); });
    View->_uiBack->OnClickBack().subscribe(mine, [this] { HideBase(); });

    // The slot handler below outlives this call. It captures the instance that player refers to,
    // not the local name.
    auto& player = UserManager::Instance();
    Model->OnUpdateSlot().subscribe(mine,
                                    [row, &player] { row->SetSlotConditions(player.UnlockedSlot.BreakRoomSlot()); });
    Model->OnUpdateDeck().subscribe(mine, [this] { SetStaff(Model->StaffDataList()); });
    Model->OnUpdateOperationStatus().subscribe(
        mine, [this](const BreakroomModel::OperationStatus& status) { View->SetEnableOperationButton(status); });
    // Arrives before the deck update of the same recovery. Were _glad not yet set by then,
    // SetEmpty would remove the guest and nobody would be seen jumping.
    Model->OnRecover().subscribe(mine, [row](int slot) {
        playSound("boost_heart");
        row->Celebrate(slot);
    });
    Model->OnUpdateBoosting().subscribe(mine, [this](const RewardedMovieViewData& data) {
        // A lazy view over the model's own list, used up within this handler. It can't be const,
        // since a filter view remembers its beginning when first asked. Filtering first also keeps
        // the health check away from empty beds.
        auto resting = Model->StaffDataList() | std::views::filter([](auto& bed) { return !bed.IsEmpty(); });
        View->SetMovieStatus(data, !resting.empty(),
                             std::ranges::any_of(resting, [](auto& bed) { return bed.StaffData->HealthRate < 1; }));
    });
    player.Currency.Diamond().stream().subscribe(mine, [this](int count) { View->SetDiamondCount(count); });
    player.Currency.Coin().stream().subscribe(mine, [this](int count) { View->SetCoinCount(count); });
}

void BreakroomViewController::SetStaff(const std::vector<BreakRoomStaffData>& places) {
    std::vector<StaffCell> staffs;
    // Empty beds are passed on as well, or the later guests would move up into the wrong places.
    for (auto& place : places) staffs.push_back(place.StaffData);
    View->_staffCommonDeck->SetStaff(staffs);
    for (size_t i = 0; i < places.size(); ++i) View->SetStatus(int(i), places[i]);
}

Task<> BreakroomViewController::BoostByMovie() {
    // The reward is asked for after the film has reported success; otherwise the model hears
    // nothing. Model->BoostByMovie checks once more that a film is available.
    if (co_await RewardedAdManager::Instance().ShowRewardedAdAsync(Model->MovieViewData.AllowBypass))
        Model->BoostByMovie();
}

PREFAB(BreakRoomViewController, "screens/world/BreakRoom.qml", BreakroomViewController)
#include "moc_break_room.cpp"
