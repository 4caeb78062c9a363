/*
 * Keeps the draft of a team for one place and exchanges it with the server. Picking, resetting and
 * the automatic builder write only to _exploredStaffs and then publish view data worked out
 * afresh. The shared ExploreCellData keeps the standing team and changes only after the server has
 * answered, so a failed request leaves both as they were. An id of 0 in the draft is an empty
 * slot.
 */
#include "explore_deck_model.h"
#include "api/schema/exploration.h"
#include "base/convert.h"
#include "base/find.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "pick_staff.h"
#include "player/data_helper.h"
#include "player/send.h"
#include "player/staff/team_requests.h"
#include "player/user_manager.h"
#include "ui/shell/dialogs.h"
#include <array>

void ExploreDeckModel::SetExploreData(std::shared_ptr<::ExploreCellData> place, std::vector<int> staffsInAllDeck) {
    ExploreCellData = std::move(place);
    _staffsInOtherDeck = std::move(staffsInAllDeck);
    // The place's own team must not count as busy elsewhere. With 3, 5 and 8 in all decks and 5 in
    // this one, 3 and 8 remain.
    std::erase_if(_staffsInOtherDeck, [&](int id) { return contains(ExploreCellData->ExploreStaffs, id); });
}

void ExploreDeckModel::Init() {
    // A copy, so that the draft can change freely and RequestDeckBuild can still compare it with
    // the standing team.
    _exploredStaffs = ExploreCellData->ExploreStaffs;
    RestartOnFinished = ExploreCellData->RestartOnFinished;
    _onUpdateSlot.push();
    publish();
}

// The loops below use this count as an index limit, so they rely on the open slots being the first
// ones and on the draft holding at least that many ids.
int ExploreDeckModel::AvailableDeckCount() const {
    return int(std::ranges::count_if(player().UnlockedSlot.ExploreDeckSlot(), &DataSlot::IsAvailable));
}
bool ExploreDeckModel::IsBuildEditing() const {
    return ExploreCellData->EnableEdit() && std::ranges::any_of(_exploredStaffs, [](int id) { return id != 0; });
}
bool ExploreDeckModel::IsEnoughStatus() const {
    // Uses the same sums as the screen, party boosts included, so the answer agrees with the state
    // of the build button.
    const auto view = GetDeckViewData();
    return ExploreCellData->IsEnoughStatus(view.MindSum, view.TechniqueSum, view.PowerSum);
}
bool ExploreDeckModel::IsOpen() const { return ExploreCellData->IsOpen(DateUtil::ServerUnixTime()); }

// A team that is put together shows what it would be; one that stands shows what the server says of it.
ExploreDeckViewData ExploreDeckModel::GetDeckViewData() const {
    ExploreDeckViewData view{.ExplorablePointData = ExploreCellData,
                             .RestartOnFinished = RestartOnFinished,
                             .RewardData = ExploreCellData->RewardData};
    if (ExploreCellData->EnableEdit()) addEdited(view);
    else addReported(view);
    // The members' values already contain the boosts, so plain addition gives the team's sums. One
    // boosted member is enough to mark the ability as boosted for the team.
    for (auto& staff : view.Staffs) {
        view.MindSum += staff.Mind;
        view.TechniqueSum += staff.Technique;
        view.PowerSum += staff.Power;
        view.IsMindSkillBoosted |= staff.IsMindBoosted;
        view.IsTechniqueSkillBoosted |= staff.IsTechniqueBoosted;
        view.IsPowerSkillBoosted |= staff.IsPowerBoosted;
    }
    return view;
}

// Party boosts are summed over the team first, and the whole sum is then added to each member.
// With Mind 10 and 20 and party boosts of 2 and 3, the members show 15 and 25, and the team has
// 40.
void ExploreDeckModel::addEdited(ExploreDeckViewData& view) const {
    std::vector<StaffCell> members;
    for (int i = 0; i < AvailableDeckCount(); ++i)
        members.push_back(player().StaffRoom.GetStaffCellData(_exploredStaffs[size_t(i)], conditions()));
    const auto boost = [&](AbilityType ability) {
        int sum = 0;
        for (auto& member : members) sum += member->GetPartyAbilityBoost(ability);
        return sum;
    };
    const int mind = boost(AbilityType::Mind), technique = boost(AbilityType::Technique),
              power = boost(AbilityType::Power);
    for (auto& member : members) {
        // An empty slot keeps its position in the list but takes no party boost; otherwise each
        // free slot would raise the team's sums.
        if (member->IsEmpty()) {
            view.Staffs.push_back({.StaffCellData = member});
            continue;
        }
        view.Staffs.push_back({.StaffCellData = member,
                               .MaxHp = member->HealthMax,
                               .CurrentHp = member->Health,
                               .Mind = mind + member->GetAbility(AbilityType::Mind),
                               .Technique = technique + member->GetAbility(AbilityType::Technique),
                               .Power = power + member->GetAbility(AbilityType::Power),
                               .IsMindBoosted = mind > 0 || member->IsAbilityAEnhanced(),
                               .IsTechniqueBoosted = technique > 0 || member->IsAbilityBEnhanced(),
                               .IsPowerBoosted = power > 0 || member->IsAbilityCEnhanced(),
                               .IsSkillActive = member->IsSkillActive});
    }
}

// The server's numbers are taken as they are. A boost is recognised by comparison: a reported Mind
// of 12 against an AbilityA of 10 counts as boosted, an equal value does not.
void ExploreDeckModel::addReported(ExploreDeckViewData& view) const {
    for (auto& explorer : ExploreCellData->ExploringStaffs) {
        const auto staff = player().StaffRoom.GetStaffCellData(explorer.StaffId);
        view.Staffs.push_back({.StaffCellData = staff,
                               .MaxHp = explorer.MaxHp,
                               .CurrentHp = explorer.Hp,
                               .Mind = explorer.Mind,
                               .Technique = explorer.Technique,
                               .Power = explorer.Power,
                               .IsMindBoosted = explorer.Mind > staff->AbilityA,
                               .IsTechniqueBoosted = explorer.Technique > staff->AbilityB,
                               .IsPowerBoosted = explorer.Power > staff->AbilityC,
                               .IsSkillActive = explorer.SkillIsActive});
    }
}

// Built anew on each call, because the rules depend on the draft as it stands at that moment.
StaffListConditions ExploreDeckModel::conditions() const {
    return StaffListConditionsFactory::CreateForExplore(_exploredStaffs, _staffsInOtherDeck,
                                                        ExploreCellData->ExploreId, ExploreCellData->RequiredHp);
}

void ExploreDeckModel::SelectSlot(int slotIndex) {
    // A team that has been sent is fixed until it is called back, so its slots do not react.
    if (!ExploreCellData->EnableEdit()) return;
    const auto& slot = player().UnlockedSlot.ExploreDeckSlot()[size_t(slotIndex)];
    if (slot.IsAvailable) {
        auto rules = conditions();
        // Only picking by hand gets this allowance; AutomaticBuildDeck asks with the plain
        // conditions.
        rules.SetEnableSelectInBreakRoom();
        return pickStaff(SortSaveType::StaffSelectExplore, StaffJobType::Explorer, rules, mine,
                         [this, slotIndex](int id) { SetStaff(slotIndex, id); });
    }
    // The slot is still locked. Its id is copied into the handler, which runs later and so does
    // not depend on the slot reference.
    DialogUtil::AskToUnlock(
        slot, "ui_unlock_message_explore", [this, id = slot.ConditionsId] { mine.start(RequestUnlockSlot(id)); },
        !DataHelper::IsAnybodyLeft(StaffJobType::Explorer, player().UnlockedSlot.ExploreDeckSlot()));
}

void ExploreDeckModel::SetStaff(int slotIndex, int staffId) {
    const int before = _exploredStaffs[size_t(slotIndex)];
    DataHelper::SelectStaff(_exploredStaffs, slotIndex, staffId);
    // Choosing the same person again changes nothing and stays silent, though the deck is still
    // published.
    if (staffId != before) _onSetStaff.push(player().StaffRoom.GetStaffCellData(staffId));
    publish();
}

void ExploreDeckModel::ResetDeck() {
    // Fills instead of clearing: the length has to stay, since slots index straight into the
    // draft.
    std::ranges::fill(_exploredStaffs, 0);
    publish();
}

// Narrows the staff to explorers who can be selected, hands them to the builder with abilities and
// party boosts kept apart, and lets it look for a team that fits the condition. The result is only
// a draft; nothing is sent.
void ExploreDeckModel::AutomaticBuildDeck(AutomaticDeckBuilder::Condition condition) {
    // Thirty people already form 4060 different teams of three and 27405 of four.
    constexpr size_t most = 30; // each one more costs thousands of teams
    auto staffs = player().StaffRoom.GetStaffCellList(conditions());
    std::erase_if(staffs,
                  [](auto& staff) { return staff->StaffJobType != StaffJobType::Explorer || !staff->EnableSelect; });
    // Strongest first, by negated total, with the lower id first on a tie, so the cut below has a
    // fixed result. Totals of 50 for id 7, 50 for id 3 and 60 for id 9 give the order 9, 3, 7.
    std::ranges::sort(staffs, {},
                      [](auto& staff) { return std::pair(-staff->TotalEnhancedAbility(), staff->StaffId); });
    if (staffs.size() > most) staffs.resize(most);

    AutomaticDeckBuilder builder;
    for (auto& staff : staffs) {
        // The skill units may be null, so each is tested before it is asked for its kind. One
        // active explore skill is enough, whether the person's own or from equipment.
        const bool explores = (staff->IsSkillActive && staff->SkillUnit && staff->SkillUnit->IsExploreSkill()) ||
                              (staff->IsEquipmentSkillActive && staff->EquipmentSkillUnit &&
                               staff->EquipmentSkillUnit->IsExploreSkill());
        builder.AddUnit(staff->StaffId, staff->EnhancedAbilityA(), staff->EnhancedAbilityB(),
                        staff->EnhancedAbilityC(), explores, staff->GetPartyAbilityBoost(AbilityType::Mind),
                        staff->GetPartyAbilityBoost(AbilityType::Technique),
                        staff->GetPartyAbilityBoost(AbilityType::Power));
    }
    // Smaller teams are offered as well, and the size never exceeds the people left: four slots
    // and two candidates give sizes 1 and 2.
    for (int size = 1; size <= std::min(AvailableDeckCount(), int(staffs.size())); ++size)
        builder.UpdateCombinations(size);
    const auto& place = *ExploreCellData;
    const std::array needs{place.RequiredMind, place.RequiredTechnique, place.RequiredPhysical};
    // Index of the largest need, the first one on a tie: needs of 10, 30 and 20 give 1. It is
    // added to SortType::AbilityA below, so the ability sort types must follow one another in the
    // order of needs.
    const auto hardest = std::ranges::max_element(needs) - needs.begin();
    builder.Sort(condition == AutomaticDeckBuilder::Condition::Maximum
                     ? AutomaticDeckBuilder::SortType(int(AutomaticDeckBuilder::SortType::AbilityA) + int(hardest))
                     : AutomaticDeckBuilder::SortType::Total);
    const auto found = builder.CalculateDeck(condition, needs[0], needs[1], needs[2]);
    // Returns before the draft is touched, so the previous choice stays.
    if (!found) return CreateMessage()->SetMessage(TextManager::Get("ui_explore_auto_placement_nothing"));
    // Slots beyond the found team are emptied, or people from the former draft would stay in it.
    // Two found for four slots leave the last two at 0.
    for (int i = 0; i < AvailableDeckCount(); ++i)
        _exploredStaffs[size_t(i)] = i < found->Length() ? builder.GetUnitId(found->Indices[size_t(i)]) : 0;
    publish();
}

List<std::optional<int>> ExploreDeckModel::team() const {
    // Only the open slots are sent, even if the draft is longer.
    return ConvertToNullable({_exploredStaffs.begin(), _exploredStaffs.begin() + AvailableDeckCount()});
}

void ExploreDeckModel::setTeam(const std::vector<std::optional<int>>& team, bool restart, bool visible) {
    auto& place = *ExploreCellData;
    // Comes first, because the face icons are looked up from the ExploreStaffs it has just brought
    // up to date.
    place.UpdateStaffs(team, restart);
    place.UpdateStaffFaceIcon(player().StaffRoom.GetStaffCellDataList(place.ExploreStaffs), visible);
}

// The request is taken by value, so the coroutine owns the id it still reads after the await.
// Player data changes only when an answer has come.
static Task<Answer<Response::ExplorationBuild>> buildTeam(Request::ExplorationBuild team) {
    const auto answer = co_await send<ApiName::ExplorationBuild>(team);
    if (!answer) co_return answer;
    player().StaffRoom.UpdateExploreDeck(team.exploration_id, answer->explorers);
    player().UpdateStaffDeckStatus(StaffSelectDeckType::ExploreDeck);
    co_return answer;
}

static Task<bool> callTeamBack(int exploreId) {
    const auto answer = co_await send<ApiName::ExplorationCancel>({.exploration_id = exploreId});
    if (!answer) co_return false;
    // The empty list clears the deck of this place in the staff room. Health is updated only if
    // the answer carries a status.
    player().StaffRoom.UpdateExploreDeck(exploreId, {});
    if (answer->status) player().StaffRoom.UpdateStaffHp(answer->status->explorers);
    co_return true;
}

Task<bool> ExploreDeckModel::RequestDeckBuild() {
    auto& place = *ExploreCellData;
    // Nothing is sent for a standing team or an unchanged draft. A different restart choice alone
    // is enough to send.
    if (!place.EnableEdit() ||
        (RestartOnFinished == place.RestartOnFinished && _exploredStaffs == place.ExploreStaffs))
        co_return false;
    const auto answer = co_await onPlayer(buildTeam(
        {.exploration_id = place.ExploreId, .explorers_restarted = RestartOnFinished, .explorers = team()}));
    if (!answer) co_return false;
    // Stores the explorers from the answer, not the draft, so the cell holds what the server
    // accepted.
    setTeam(answer->explorers, RestartOnFinished, true);
    IsDeckChanged = true;
    co_return true;
}

// A departed team needs a cancel request, while a waiting one is replaced by a team of nobody. If
// either request fails, the function ends before any local state changes.
Task<> ExploreDeckModel::RequestCancelExplore() {
    auto& place = *ExploreCellData;
    if (place.EnableEdit()) co_return;
    // One empty entry for each open slot: three slots send three entries without a value.
    const auto nobody = List<std::optional<int>>(size_t(AvailableDeckCount()));
    if (place.IsDeparted()) {
        if (!co_await onPlayer(callTeamBack(place.ExploreId))) co_return;
        setTeam(nobody, false, false);
    } else {
        const auto answer = co_await onPlayer(buildTeam({.exploration_id = place.ExploreId, .explorers = nobody}));
        if (!answer) co_return;
        setTeam(answer->explorers, false, true);
    }
    RestartOnFinished = false;
    place.ResetRemainingDays();
    IsDeckChanged = true;
    // Stays last, because it publishes: the view data must already see the emptied place and the
    // cleared restart choice.
    ResetDeck();
}

Task<> ExploreDeckModel::RequestUnlockSlot(int conditionsId) {
    if (!co_await RequestDeckUnlock(StaffJobType::Explorer, conditionsId)) co_return;
    // Slots go out before the deck, in the same order as in Init.
    _onUpdateSlot.push();
    publish();
}
