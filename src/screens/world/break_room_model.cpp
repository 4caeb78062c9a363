/*
 * Keeps the list of beds in line with the server and decides what may be done with them. Actions
 * check their conditions and send a request; a successful answer updates the player's data first,
 * then UpdateStaffStatus rebuilds the beds and pushes the streams. A failed request leaves beds
 * and screen as they were. Open beds are counted and then treated as the first ones of the list,
 * so their order matters throughout.
 */
#include "break_room_model.h"
#include "api/schema/exploration.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "pick_staff.h"
#include "player/staff/team_requests.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/bonds/open.h"
#include "ui/shell/dialogs.h"

// Asked anew at each use, so a fresh unlock is seen without copying anything here. The span only
// borrows the player's slots.
static std::span<const DataSlot> beds() { return player().UnlockedSlot.BreakRoomSlot(); }

// Sends a request whose answer tells who rests where now: they are nowhere else.
template <ApiName api> static Task<Answer<ResponseOf<api>>> changeBeds(RequestOf<api> request) {
    // On failure the answer is handed back before the player's data is touched, and callers test
    // it again.
    const auto answer = co_await send<api>(std::move(request));
    if (!answer) co_return answer;
    player().BreakRoom.SetRestingStaffs(answer->statuses);
    player().UpdateStaffDeckStatus(StaffSelectDeckType::BreakRoom);
    co_return answer;
}

template <ApiName api> Task<> BreakroomModel::change(RequestOf<api> request) {
    const auto answer = co_await onPlayer(changeBeds<api>(std::move(request)));
    if (answer) UpdateStaffStatus(answer->statuses);
}

void BreakroomModel::Init() {
    // One entry for each slot, locked ones included. The cost is set here once, and
    // UpdateStaffStatus leaves it alone.
    _staffDataList.assign(beds().size(), {.RecoverCost = DataManager::BreakRoomRecoverCost});
    // Slots go before the deck, since the row fills only places it already counts as open. The
    // empty operation status keeps both buttons off until the first answer arrives.
    _onUpdateSlot.push();
    _onUpdateDeck.push();
    _onUpdateOperationStatus.push({});
    mine.start(change<ApiName::BreakroomGet>({}));
}

void BreakroomModel::UpdateStaffStatus(const List<Definition::BreakroomStatus>& statuses) {
    // Fetched before the loop, because IsBoosting depends on whether a film is still available.
    MovieViewData = player().GetRewardedMovieViewData(RewardedMovieType::BreakRoomSkip, DateUtil::ServerUnixTime());
    for (size_t i = 0; i < _staffDataList.size(); ++i) {
        auto& bed = _staffDataList[i];
        // Beds the answer doesn't reach become empty: with five beds and three statuses, beds 3
        // and 4 get id 0. Statuses beyond the list are ignored.
        const bool told = i < statuses.size();
        bed.StaffId = told ? statuses[i].id.value_or(0) : 0;
        bed.StaffData = player().StaffRoom.GetStaffCellData(bed.StaffId);
        // Finished on day 12 and now day 10 gives 2. An untold bed keeps its old number, which the
        // view doesn't read for an empty bed.
        if (told) bed.RemainingDays = statuses[i].finished_day - player().Restaurant.PlayDays;
        bed.IsBoosting = told && !MovieViewData.Available;
    }
    // Pushed after the loop, as the listener looks through the beds for guests who are still
    // tired.
    _onUpdateBoosting.push(MovieViewData);
    _onUpdateDeck.push();
    _onUpdateOperationStatus.push(GetOperationStatus());
}

int BreakroomModel::openPlaces() const { return int(std::ranges::count_if(beds(), &DataSlot::IsAvailable)); }
// The index isn't checked; it must lie within the list made by Init.
bool BreakroomModel::isTaken(int index) const { return !_staffDataList[size_t(index)].IsEmpty(); }

// With three open beds, two taken and somebody free and tired, both buttons work and the text is
// ui_auto_select. A third guest makes it full and stops the automatic placing. No open bed at all
// counts as full too, since 0 >= 0.
BreakroomModel::OperationStatus BreakroomModel::GetOperationStatus() const {
    const auto open = std::span(_staffDataList).first(size_t(openPlaces()));
    const auto taken = std::ranges::count_if(open, [](auto& bed) { return !bed.IsEmpty(); });
    const bool full = taken >= std::ssize(open), tired = !FatiguedStaffList().empty();
    const auto rules = StaffListConditionsFactory::CreateForBreakRoom();
    // Affects the text alone: tired staff at work are not placed automatically, but the button can
    // say that this is why nobody goes.
    const bool tiredAtWork = std::ranges::any_of(player().StaffRoom.StaffList(), [&](auto& staff) {
        return staff.Health < staff.MaxHealth &&
               (rules.IsInRestaurantDeck(staff.StaffId) || rules.IsInFranchise(staff.StaffId));
    });
    return {.AutoPlacement = !full && tired,
            .BulkSuspend = taken > 0,
            .AutoText = full          ? "ui_breakroom_full"
                        : tired       ? "ui_auto_select"
                        : tiredAtWork ? "ui_breakroom_team"
                                      : "ui_breakroom_nobody"};
}

std::vector<int> BreakroomModel::FatiguedStaffList() {
    const auto rules = StaffListConditionsFactory::CreateForBreakRoom();
    std::vector<StaffData> tired;
    for (auto& staff : player().StaffRoom.StaffList())
        if (staff.IsJoined() && staff.Health < staff.MaxHealth && !rules.IsInAnyDeck(staff.StaffId))
            tired.push_back(staff);
    // Sorts by health itself, not by its share of the maximum: 30 of 200 comes before 40 of 50.
    // Equal values keep the order of the staff list.
    std::ranges::stable_sort(tired, {}, &StaffData::Health);
    std::vector<int> ids;
    for (auto& staff : tired) ids.push_back(staff.StaffId);
    return ids;
}

void BreakroomModel::SelectSlot(int slotIndex) {
    const auto& slot = beds()[size_t(slotIndex)];
    // The id is copied into the callback because the dialog answers later, when the reference to
    // the slot may no longer hold.
    if (!slot.IsAvailable)
        return DialogUtil::AskToUnlock(slot, "ui_unlock_message_breakroom",
                                       [this, id = slot.ConditionsId] { mine.start(RequestUnlockSlot(id)); });
    if (isTaken(slotIndex)) return;
    auto rules = StaffListConditionsFactory::CreateForBreakRoom();
    rules.AddRestrict(StaffRestrictType::FullHp, 0);
    // A choice by hand is wider than the automatic one: these two calls admit staff from the
    // restaurant and the franchise, whom FatiguedStaffList passes over.
    rules.SetEnableSelectInRestaurantDeck();
    rules.SetEnableSelectInFranchise();
    rules.TargetType = StaffSelectDeckType::BreakRoom;
    pickStaff(SortSaveType::StaffSelectBreakRoom, {}, rules, mine, [this, slotIndex](int id) {
        // An id of 0 means nobody was chosen, so nothing is sent.
        if (id != 0) mine.start(change<ApiName::BreakroomEnter>({.staff_id = id, .index = slotIndex}));
    });
}

void BreakroomModel::LongTouchSlot(int slotIndex) {
    if (beds()[size_t(slotIndex)].IsAvailable && isTaken(slotIndex))
        openStaffProfile(_staffDataList[size_t(slotIndex)].StaffData);
}

void BreakroomModel::AutoPlacement() {
    if (!GetOperationStatus().AutoPlacement) return;
    auto tired = FatiguedStaffList();
    // Gets one entry for each open place, in order, and a free place without a candidate stays
    // nullopt. With 7 in the first of three beds and 4, 9 and 2 tired in that order, the request
    // names 7, 4, 9, and 2 has to wait.
    List<std::optional<int>> ids{};
    for (int i = 0; i < openPlaces(); ++i) {
        const int resting = _staffDataList[size_t(i)].StaffId; // named again, or the server would let them out
        ids.push_back(resting != 0 ? std::optional(resting) : std::nullopt);
        if (resting != 0 || tired.empty()) continue;
        ids.back() = tired.front();
        tired.erase(tired.begin());
    }
    mine.start(change<ApiName::BreakroomBulkEnter>({.staff_ids = ids}));
}

void BreakroomModel::ExitStaff(int index) {
    if (isTaken(index)) mine.start(change<ApiName::BreakroomExit>({.index = index}));
}

void BreakroomModel::BulkSuspend() {
    if (GetOperationStatus().BulkSuspend) mine.start(change<ApiName::BreakroomBulkExit>({}));
}

void BreakroomModel::RecoverByDiamond(int index) {
    constexpr int cost = DataManager::BreakRoomRecoverCost;
    // Checks the guest before the currency, so an empty bed never gets as far as asking about
    // pearls.
    if (!isTaken(index) || !DialogUtil::CheckHasCurrency(CurrencyType::Pearl, cost)) return;
    auto* question = CreateConfirm();
    question->SetMessage(TextManager::ReplaceWithKey("ui_breakroom_recover_confirm", "count", cost));
    question->OnDialogClosed = [this, index](UIDialogResult result) {
        if (result == UIDialogResult::Ok) mine.start(RequestRecoverByDiamond(index));
    };
}

Task<> BreakroomModel::RequestRecoverByDiamond(int index) {
    // Remembered now, because UpdateStaffStatus may empty the bed before the message needs the
    // name.
    const int staffId = _staffDataList[size_t(index)].StaffId;
    const auto answer = co_await onPlayer(changeBeds<ApiName::BreakroomRecoverSoon>({.index = index}));
    if (!answer) co_return;
    // Must come before UpdateStaffStatus: the view marks the place as glad on this, and the deck
    // update that follows would otherwise clear the guest.
    _onRecover.push(index);
    UpdateStaffStatus(answer->statuses);
    {
        BlockerScope joy;
        // As long as the delay in RestPlace::Celebrate, so the message waits for the jumping to
        // end. Change the two together.
        co_await delay(1.2);
    }
    CreateMessage()->SetMessage(
        TextManager::ReplaceWithKey("ui_breakroom_recover_message", "name", Word::StaffName(staffId)));
}

void BreakroomModel::BoostByMovie() {
    if (MovieViewData.Available) mine.start(RequestBoostByMovie());
}

static Task<Answer<Response::BreakroomSkip>> boostRest() {
    const auto answer = co_await changeBeds<ApiName::BreakroomSkip>({});
    if (!answer) co_return answer;
    // This and the health below are stored before the caller runs UpdateStaffStatus, which reads
    // the film's availability and the guests' health back from the player's data.
    player().RewardedMovie.UpdateStatus(RewardedMovieType::BreakRoomSkip, answer->watched_count, 0);
    std::vector<Definition::ExplorerStatus> rested; // the lists of the staff show their new health, too
    for (auto& bed : answer->statuses) rested.push_back({.id = bed.id, .hp = bed.hp});
    player().StaffRoom.UpdateStaffHp(rested);
    co_return answer;
}

Task<> BreakroomModel::RequestBoostByMovie() {
    const auto answer = co_await onPlayer(boostRest());
    if (!answer) co_return;
    UpdateStaffStatus(answer->statuses);
    AnalyticsManager::AfRewardMovie(AnalyticsManager::AdMovieType::BreakRoomSkip, MovieViewData.AllowBypass);
    CreateMessage()->SetMessage(TextManager::Get("ui_breakroom_played_movie_message"));
}

Task<> BreakroomModel::RequestUnlockSlot(int conditionsId) {
    // Without a successful unlock nothing is counted or redrawn.
    if (!co_await RequestBedUnlock(conditionsId)) co_return;
    AnalyticsManager::AfUnlockSlot(UnlockedConditionType::BreakRoom, openPlaces());
    // The same order as in Init: the row has to count the new place before the deck is laid over
    // it.
    _onUpdateSlot.push();
    _onUpdateDeck.push();
    _onUpdateOperationStatus.push(GetOperationStatus());
}
