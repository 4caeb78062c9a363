/*
 * Holds the state of the world map and turns the player's choices into requests. A change of map
 * fills a view record from the master tables and the player's data, notes the map in the history
 * and pushes the record to listeners. When a request succeeds, the player's data are updated
 * first, then the record is rebuilt from them, pushed, and the same country or branch opened
 * again. An explorer waits in _temporaryStaffId until sent; a branch's helper goes to the server
 * straight from the pick.
 */
#include "area_model.h"
#include "api/schema/exploration.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "data/text_manager.h"
#include "exterior_select.h"
#include "pick_staff.h"
#include "player/data_helper.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/dialogs.h"

void AreaModel::Init() {
    if (InitialLargeAreaGroupId > 0) ChangeLargeArea(InitialLargeAreaGroupId);
    else if (InitialSmallAreaId > 0) ChangeSmallArea(InitialSmallAreaId);
}

void AreaModel::ChangeLargeArea(int largeAreaId) {
    // One id is set and the other zeroed, because turn and IsSmallAreaEditing tell the kind of map
    // by _currentLargeAreaGroupId. A waiting pick survives the change.
    _currentLargeAreaGroupId = largeAreaId;
    _currentSmallAreaId = 0;
    auto& view = _largeAreaViewData;
    view.LargeAreaId = largeAreaId;
    view.LargeAreaName = Word::LargeAreaName(largeAreaId);
    view.LargeAreaImage = "large_" + std::to_string(largeAreaId);
    // Countries of one large map repeat its id, so each goes in once; sorting gives turn its
    // order: 3, 1, 3, 2 ends as 1, 2, 3.
    view.LargeAreaIds.clear();
    for (auto& row : DataManager::Master.Areas) addOnce(view.LargeAreaIds, int(row.large_area_id));
    std::ranges::sort(view.LargeAreaIds);
    UpdateLargeAreaViewData();
    AddHistory(largeAreaId, true);
    _onChangeLargeArea.push(view);
}

void AreaModel::ChangeSmallArea(int smallAreaId) {
    _currentLargeAreaGroupId = 0;
    _currentSmallAreaId = smallAreaId;
    auto& view = _smallAreaViewData;
    auto* row = DataManager::GetAreasMaster(smallAreaId);
    view.AreaId = smallAreaId;
    view.ParentLargeAreaId = row ? row->large_area_id : 0;
    view.AreaName = Word::SmallAreaName(smallAreaId);
    view.AreaImage = "small_" + std::to_string(smallAreaId);
    view.UnlockedSmallAreaCount = int(player().LargeArea.UnlockedAreaIds().size());
    view.IsLargeAreaUnlocked = player().LargeArea.IsAreaFunctionUnlocked;
    UpdateSmallAreaViewData();
    AddHistory(smallAreaId, false);
    _onChangeSmallArea.push(view);
}

void AreaModel::AddHistory(int id, bool isLargeArea) {
    _areaHistory.push_back({id, isLargeArea});
    player().User.Restaurant.SetLastDisplayedArea(isLargeArea ? id : 0, isLargeArea ? 0 : id);
}

// Goes one map back. With 1, 5, 7 in the history, 7 is dropped, 5 is taken off and shown again,
// and AddHistory puts it back: 1, 5 remain. A single entry leaves the history empty and the map
// unchanged.
void AreaModel::Pop() {
    if (!_areaHistory.empty()) _areaHistory.pop_back(); // the one that shows
    if (_areaHistory.empty()) return;
    const auto before = _areaHistory.back();
    _areaHistory.pop_back(); // it comes back as it shows
    before.IsLargeArea ? ChangeLargeArea(before.Id) : ChangeSmallArea(before.Id);
}

void AreaModel::turn(int step) {
    const bool large = _currentLargeAreaGroupId != 0;
    const auto& round = large ? _largeAreaViewData.LargeAreaIds : player().LargeArea.UnlockedAreaIds();
    if (round.empty()) return;
    const auto at = std::ranges::find(round, large ? _currentLargeAreaGroupId : _currentSmallAreaId);
    // A map missing from the round gets place -1, so a step of 1 lands on the first entry.
    const int count = int(round.size()), place = at == round.end() ? -1 : int(at - round.begin());
    // Adding count lets a step back from the first entry wrap: of 3 maps, place 0 and step -1 give
    // (0 - 1 + 3) % 3 = 2, the last. The id is copied out before ChangeLargeArea clears and
    // refills its list.
    const int next = round[size_t((place + step + count) % count)];
    large ? ChangeLargeArea(next) : ChangeSmallArea(next);
}

// Countries

static SmallAreaProgressViewData viewOf(const AreasMaster& row) {
    const auto& world = player().LargeArea;
    const auto progress = world.GetSmallAreaProgress(row.id);
    // Positions are divided by 100, so 45 becomes 0.45. HasEnoughItem is left to
    // UpdateLargeAreaViewData, since it depends on the map's other journeys.
    SmallAreaProgressViewData view{.AreaId = row.id,
                                   .AreaName = Word::SmallAreaName(row.id),
                                   .RequiredDays = row.required_day,
                                   .RequiredItem = itemView(row.unlocked_item_id, row.unlocked_item_count),
                                   .RewardItem = itemView(row.reward_item_id, row.reward_item_count),
                                   .StaffCellData = player().StaffRoom.GetStaffCellData(progress.StaffId),
                                   .Position = {float(row.position_x) / 100, float(row.position_y) / 100}};
    // Keeps the single highest need. The comparison is strict, so on a tie the earlier one stays:
    // Mind 20, Technique 35, Power 35 ends as Technique with 35.
    for (auto [ability, value] : {std::pair(AbilityType::Mind, row.required_mind),
                                  {AbilityType::Technique, row.required_technique},
                                  {AbilityType::Power, row.required_power}})
        if (value > view.RequiredAbility) {
            view.RequiredAbilityType = ability;
            view.RequiredAbility = value;
        }
    // The order of the tests matters: an unlocked country counts as such whatever its progress
    // says, and a StaffId means Preparing just while the journey has not started.
    if (world.IsAreaUnlocked(row.id)) view.AreaStatus = AreaExploreStatus::UnLocked;
    else if (progress.IsStarted) {
        view.AreaStatus = AreaExploreStatus::InProgress;
        // FinishedDay is on the same count as PlayDays: 12 with 9 days played leaves 3.
        view.RemainingDays = progress.FinishedDay - player().Restaurant.PlayDays;
    } else if (progress.StaffId > 0) {
        view.AreaStatus = AreaExploreStatus::Preparing;
        view.RemainingDays = row.required_day;
    } else view.AreaStatus = AreaExploreStatus::Locked;
    return view;
}

// Works in two passes: PassengerTicketCount reads the statuses of the whole list, so the list must
// be full before the first call.
void AreaModel::UpdateLargeAreaViewData() {
    auto& view = _largeAreaViewData;
    view.UnlockedAreaIds = player().LargeArea.UnlockedAreaIds();
    view.ProgressList.clear();
    for (auto& row : DataManager::Master.Areas)
        if (row.large_area_id == view.LargeAreaId) view.ProgressList.push_back(viewOf(row));
    // Tickets are counted once every journey is known.
    int ticket = 0;
    for (auto& area : view.ProgressList) {
        area.HasEnoughItem = PassengerTicketCount(area.RequiredItem.ItemMasterId) >= area.RequiredItem.ItemCount;
        // The first country that asks for an item decides whose count is pushed; if none does, the
        // count is 0.
        if (ticket == 0) ticket = area.RequiredItem.ItemMasterId;
    }
    _onUpdateTicketCount.push(PassengerTicketCount(ticket));
    view.TutorialData = player().GetInGameTutorial(InGameTutorialType::Area);
}

// Tickets still free for a new journey. With 5 held, one journey under way that needs 2 and one in
// preparation that needs 1, the result is 2, so a country asking for 3 gets HasEnoughItem false.
int AreaModel::PassengerTicketCount(int itemId) const {
    if (itemId == 0) return 0;
    int count = player().ItemInventory.GetPassengerTicketCount(itemId);
    for (auto& area : _largeAreaViewData.ProgressList)
        if (area.RequiredItem.ItemMasterId == itemId &&
            (area.AreaStatus == AreaExploreStatus::InProgress || area.AreaStatus == AreaExploreStatus::Preparing))
            count -= area.RequiredItem.ItemCount; // the server takes them when the journey ends
    return count;
}

void AreaModel::OpenSmallAreaInfo(int areaId) {
    auto& world = player().LargeArea;
    if (world.IsAreaUnlocked(areaId)) return ChangeSmallArea(areaId);
    auto* area = _largeAreaViewData.GetSmallArea(areaId);
    if (!area || world.GetSmallAreaProgress(areaId).AreaId == 0) return;
    _largeAreaViewData.SelectedSmallAreaId = areaId;
    // A pick belongs to one country, so opening an info drops it, also when ReloadLargeArea opens
    // the same country again.
    _temporaryStaffId = 0;
    _onOpenSmallAreaInfo.push({*area, std::make_shared<StaffCellData>()});
}

void AreaModel::SelectAreaExploreStaff(int areaId) {
    auto* area = _largeAreaViewData.GetSmallArea(areaId);
    if (!area || area->AreaStatus != AreaExploreStatus::Locked) return;
    if (!area->HasEnoughItem)
        return CreateMessage()->SetMessage(
            TextManager::ReplaceWithKey("ui_area_shortage", "name", Word::ItemName(area->RequiredItem.ItemMasterId)));
    // Carries the ability over by its distance from Mind. Both enums must list the abilities in
    // the same order: one place after Mind becomes one place after RequiredMind.
    const auto restriction = StaffRestrictType(int(area->RequiredAbilityType) - int(AbilityType::Mind) +
                                               int(StaffRestrictType::RequiredMind));
    pickStaff(SortSaveType::LargeArea, StaffJobType::Explorer,
              StaffListConditionsFactory::CreateForLargeArea(_temporaryStaffId, restriction, area->RequiredAbility),
              mine, [this, areaId](int id) {
                  // Picking the same person again takes the pick back: with 7 waiting, another 7
                  // gives 0.
                  _temporaryStaffId = id == _temporaryStaffId ? 0 : id;
                  // Looked up again by id, as the list may have been rebuilt while the player was
                  // choosing.
                  if (auto* area = _largeAreaViewData.GetSmallArea(areaId))
                      _onOpenSmallAreaInfo.push({*area, player().StaffRoom.GetStaffCellData(_temporaryStaffId)});
              });
}

// While the country is Locked the pick exists just in this model, so it is dropped without a
// request. Once the explorer was sent, CancelAreaExplore has to ask the server.
void AreaModel::CancelAreaExploreStaff(int areaId) {
    auto* area = _largeAreaViewData.GetSmallArea(areaId);
    if (!area) return;
    if (area->AreaStatus != AreaExploreStatus::Locked) return CancelAreaExplore(areaId);
    if (_temporaryStaffId == 0) return;
    _temporaryStaffId = 0;
    _onOpenSmallAreaInfo.push({*area, std::make_shared<StaffCellData>()});
}

bool AreaModel::canBuild(const SmallAreaProgressViewData& area) const {
    return area.AreaStatus == AreaExploreStatus::Locked && _temporaryStaffId != 0 && area.HasEnoughItem;
}

static Task<bool> sendOut(int areaId, int staffId) {
    const auto answer = co_await send<ApiName::AreaBuild>({.area_id = areaId, .explorer_id = staffId});
    if (!answer) co_return false;
    if (answer->status) player().LargeArea.UpdateAreaStatus(*answer->status);
    player().UpdateStaffDeckStatus(StaffSelectDeckType::AreaExplore);
    co_return true;
}

// sendOut gets a copy of the pick, so a later pick cannot change the request. After a failure the
// pick stays and can be sent again.
Task<bool> AreaModel::RequestBuild(int areaId) {
    if (!co_await onPlayer(sendOut(areaId, _temporaryStaffId))) co_return false;
    _temporaryStaffId = 0; // sent: no longer only picked
    co_return true;
}

Task<> AreaModel::buildAndReload(int areaId) {
    if (co_await RequestBuild(areaId)) ReloadLargeArea(areaId);
}

void AreaModel::BuildAreaExplore(int areaId) {
    auto* area = _largeAreaViewData.GetSmallArea(areaId);
    if (area && canBuild(*area)) mine.start(buildAndReload(areaId));
}

// Sends a waiting pick before the screen closes. True means there was nothing to send or the
// request succeeded; a failed request gives false. No reload follows, unlike in buildAndReload.
Task<bool> AreaModel::BuildAreaExploreAndExit() {
    const int areaId = _largeAreaViewData.SelectedSmallAreaId;
    auto* area = _largeAreaViewData.GetSmallArea(areaId); // none: another map shows since somebody was picked
    // For a country in the list canBuild decides. Otherwise the pick alone does, and it goes out
    // for the country selected earlier.
    const bool nothingToSend = area ? !canBuild(*area) : _temporaryStaffId == 0;
    co_return nothingToSend || co_await RequestBuild(areaId);
}

// Calls the explorer back, before the start or on the way, depending on the endpoint. The answer
// just tells success; a status made of the id alone puts the other fields back to their defaults.
template <ApiName api> static Task<bool> callHome(int areaId) {
    const auto answer = co_await send<api>({.area_id = areaId}, {.Unread = true});
    if (answer) player().LargeArea.UpdateAreaStatus({.id = areaId});
    co_return bool(answer);
}

template <ApiName api> Task<> AreaModel::RequestCancel(int areaId) {
    if (co_await onPlayer(callHome<api>(areaId))) ReloadLargeArea(areaId);
}

void AreaModel::CancelAreaExplore(int areaId) {
    auto* area = _largeAreaViewData.GetSmallArea(areaId);
    if (!area) return;
    if (area->AreaStatus == AreaExploreStatus::Preparing) mine.start(RequestCancel<ApiName::AreaUnbuild>(areaId));
    if (area->AreaStatus == AreaExploreStatus::InProgress) mine.start(RequestCancel<ApiName::AreaCancel>(areaId));
}

// The order counts: the info must come from the refilled list, after listeners have the new map.
// If the country is unlocked by now, OpenSmallAreaInfo goes on to its own map.
void AreaModel::ReloadLargeArea(int areaId) {
    UpdateLargeAreaViewData();
    _onUpdateLargeArea.push(_largeAreaViewData);
    OpenSmallAreaInfo(areaId);
}

// Branches

void AreaModel::UpdateSmallAreaViewData() {
    auto& view = _smallAreaViewData;
    view.FranchiseRestaurants.clear();
    for (auto& row : DataManager::Master.Franchises) {
        if (row.area_id != view.AreaId) continue;
        const auto state = player().LargeArea.GetFranchiseData(row.id);
        auto& branch = view.FranchiseRestaurants.emplace_back(
            FranchiseViewData{.FranchiseRestaurantId = row.id,
                              .FranchiseRestaurantName = Word::FranchiseName(row.id),
                              .Position = {float(row.position_x) / 100, float(row.position_y) / 100},
                              .UnlockCost = row.required_coin,
                              .RewardData = DataHelper::GetFranchiseRewardData(row.id),
                              .Status = state.IsUnlocked ? FranchiseStatusType::Open : FranchiseStatusType::Locked,
                              .ExteriorItemId = state.ExteriorItemId,
                              .ExteriorName = Word::ItemName(state.ExteriorItemId)});
        // A helper outranks the lock state: a StaffId above 0 turns Open or Locked into
        // StaffAssigned.
        if (state.StaffId <= 0) continue;
        branch.StaffData = player().StaffRoom.GetStaffCellData(state.StaffId);
        branch.Status = FranchiseStatusType::StaffAssigned;
    }
    view.TutorialData = player().GetInGameTutorial(InGameTutorialType::Franchise);
}

void AreaModel::OpenRestaurantInfo(int restaurantId) {
    _temporaryStaffId = 0;
    if (auto* branch = _smallAreaViewData.GetFranchise(restaurantId)) _onOpenRestaurantInfo.push(*branch);
}

void AreaModel::ReloadSmallArea(int restaurantId) {
    UpdateSmallAreaViewData();
    _onUpdateSmallArea.push(_smallAreaViewData);
    OpenRestaurantInfo(restaurantId);
}

void AreaModel::UnlockFranchise(int restaurantId) {
    auto* branch = _smallAreaViewData.GetFranchise(restaurantId);
    if (branch && branch->Status == FranchiseStatusType::Locked &&
        DialogUtil::CheckHasCurrency(CurrencyType::Coin, branch->UnlockCost))
        mine.start(RequestUnlockFranchise(restaurantId));
}

// Shared by the unlock, helper and exterior requests. The request is taken by value because the
// coroutine can outlive the caller's temporary.
template <ApiName api> static Task<bool> changeBranch(RequestOf<api> request) {
    const auto answer = co_await send<api>(std::move(request));
    if (!answer) co_return false;
    if (answer->status) player().LargeArea.UpdateFranchiseData(*answer->status);
    player().UpdateStaffDeckStatus(StaffSelectDeckType::Franchise);
    co_return true;
}

Task<> AreaModel::RequestUnlockFranchise(int restaurantId) {
    if (!co_await onPlayer(changeBranch<ApiName::FranchiseUnlock>({.franchise_id = restaurantId}))) co_return;
    // Reloaded first, so the rebuilt branch is out before listeners hear of the unlocking.
    ReloadSmallArea(restaurantId);
    _onUnlockRestaurant.push(restaurantId);
}

void AreaModel::AssignFranchiseStaff(int restaurantId) {
    auto* branch = _smallAreaViewData.GetFranchise(restaurantId);
    if (!branch || branch->Status == FranchiseStatusType::Locked) return;
    const int current = branch->StaffData->StaffId;
    pickStaff(SortSaveType::Franchise, {}, StaffListConditionsFactory::CreateForFranchise(current), mine,
              [this, restaurantId, current](int id) {
                  // With 7 there, picking 7 sends an empty id and 9 sends 9. With nobody there, 0
                  // means no pick and nothing is sent.
                  if (id != 0 || current != 0) // who is there already is sent home
                      mine.start(RequestUpdateStaff(restaurantId, id == current ? std::nullopt : std::optional(id)));
              });
}

void AreaModel::CancelFranchiseStaff(int restaurantId) {
    auto* branch = _smallAreaViewData.GetFranchise(restaurantId);
    if (branch && branch->Status == FranchiseStatusType::StaffAssigned)
        mine.start(RequestUpdateStaff(restaurantId, {}));
}

Task<> AreaModel::RequestUpdateStaff(int restaurantId, std::optional<int> staffId) {
    if (co_await onPlayer(
            changeBranch<ApiName::FranchiseUpdateStaff>({.franchise_id = restaurantId, .staff_id = staffId})))
        ReloadSmallArea(restaurantId);
}

void AreaModel::OpenSelectExterior(int restaurantId) {
    auto* branch = _smallAreaViewData.GetFranchise(restaurantId);
    if (!branch) return;
    std::vector<int> exteriors;
    for (auto& item : player().ItemInventory.GetExteriors()) exteriors.push_back(item.ItemMasterId);
    const int current = branch->ExteriorItemId;
    auto* dialog = GlobalCanvas::MainStack()->Push<ExteriorSelectDialog>(Prefab::ExteriorSelectDialog);
    dialog->SetData(std::move(exteriors), current);
    // Captures ids and not the branch pointer, because a reload clears the list it points into.
    // Choosing the current exterior sends nothing.
    dialog->OnDialogClosed = [this, restaurantId, current](int chosen) {
        if (chosen != current) mine.start(RequestUpdateExterior(restaurantId, chosen));
    };
}

Task<> AreaModel::RequestUpdateExterior(int restaurantId, int itemId) {
    if (co_await onPlayer(
            changeBranch<ApiName::FranchiseUpdateExterior>({.franchise_id = restaurantId, .item_id = itemId})))
        ReloadSmallArea(restaurantId);
}
