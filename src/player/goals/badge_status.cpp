/*
 * Turns progress reports and the player's state into marks that are lit or dark. Challenges and
 * roadmap milestones are kept as ids that were achieved but not received, and their marks are
 * worked out from those lists. Every change of the challenge list refreshes its marks at once,
 * while the roadmap mark waits for UpdateRoadmapBadge. The marks for spirit, exploring and staff
 * news keep no list and are computed anew from the arguments.
 */
#include "badge_status.h"
#include "api/schema/definition.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/staffs.h"
#include "player/data_helper.h"
#include "player/staff/staff_room.h"
#include <set>

static void removeAll(std::vector<int>& ids, const std::vector<int>& gone) {
    std::erase_if(ids, [&](int id) { return contains(gone, id); });
}
// Serves each kind of report that has an id and an achieved flag.
template <class List> static std::vector<int> achievedIds(const List& entries) {
    std::vector<int> ids;
    for (auto& entry : entries)
        if (entry.achieved) ids.push_back(entry.id);
    return ids;
}

Stream<bool> BadgeStatus::AchievedChallenge() const {
    // Ignores the value that arrived and asks all four again: daily going dark must not hide a
    // weekly mark that is still lit.
    auto any = [this](bool) { return _achievedDaily || _achievedWeekly || _achievedTotal || _achievedUnlock; };
    return merge<bool>(
               {_achievedDaily.stream(), _achievedWeekly.stream(), _achievedTotal.stream(), _achievedUnlock.stream()})
        .select(any);
}

const Observed<bool>& BadgeStatus::GetAchievedChallengeEventProperty(int challengeEventId) {
    // Adds the mark if the event has none yet. Later additions to a std::map leave the reference
    // valid.
    return _achievedChallengeEvents[challengeEventId];
}

void BadgeStatus::AddAchievedChallenges(const std::vector<int>& achieved) {
    // The same challenge may be reported repeatedly, but its id is kept once.
    for (int id : achieved) addOnce(_achievedChallenges, id);
    UpdateChallengeBadge();
}

// An event id goes before the group: a daily challenge of event 3 lights the mark of event 3, not
// the daily one. A group without a mark gives null, which matches no mark later.
const Observed<bool>* BadgeStatus::markOf(const ChallengesMaster& row) {
    if (row.challenge_event_id > 0) return &_achievedChallengeEvents[row.challenge_event_id];
    switch (ChallengeGroupType(row.challenge_group)) {
    case ChallengeGroupType::Daily: return &_achievedDaily;
    case ChallengeGroupType::Weekly: return &_achievedWeekly;
    case ChallengeGroupType::Total: return row.is_unlock_contents ? &_achievedUnlock : &_achievedTotal;
    case ChallengeGroupType::Event: return &_achievedTotal;
    default: return nullptr;
    }
}

void BadgeStatus::UpdateChallengeBadge() {
    // The lit marks are gathered first, so that each is set once to its final value and does not
    // go dark in between. Gathering also adds marks for new events, which the last loop then
    // reaches.
    std::set<const Observed<bool>*> lit;
    for (int id : _achievedChallenges)
        if (auto* row = DataManager::GetChallengesMaster(id)) lit.insert(markOf(*row));
    for (auto* mark : {&_achievedDaily, &_achievedWeekly, &_achievedTotal, &_achievedUnlock})
        *mark = lit.contains(mark);
    for (auto& [event, mark] : _achievedChallengeEvents) mark = lit.contains(&mark);
}

void BadgeStatus::AddUpdatedChallenges(const std::vector<Definition::UpdatedChallenge>& challenges) {
    AddAchievedChallenges(achievedIds(challenges));
}
void BadgeStatus::AddUpdatedChallenges(const std::vector<Definition::ChallengeProgress>& challenges) {
    AddAchievedChallenges(achievedIds(challenges));
}

// Replaces the whole list, where the Add functions only extend it.
void BadgeStatus::UpdateChallengeProgress(const std::vector<Definition::ChallengeProgress>& progresses) {
    _achievedChallenges.clear();
    AddAchievedChallenges(achievedIds(progresses));
}

void BadgeStatus::RemoveReceivedChallenges(const std::vector<int>& received) {
    removeAll(_achievedChallenges, received);
    UpdateChallengeBadge();
}

// Leaves the mark itself alone, as the next two functions do.
void BadgeStatus::UpdateRoadmap(const std::vector<Definition::RoadmapProgress>& progresses) {
    _achievedRoadmaps.clear();
    AddAchievedRoadmap(progresses);
}

void BadgeStatus::AddAchievedRoadmap(const std::vector<Definition::RoadmapProgress>& progresses) {
    for (int id : achievedIds(progresses)) addOnce(_achievedRoadmaps, id);
}

void BadgeStatus::UpdateReceivedRoadmap(const std::vector<int>& received) {
    removeAll(_achievedRoadmaps, received);
    _progressRoadmap = RoadmapStatus::PresentMilestone(received);
}

// A milestone that was reached early stays dark until those before it are received.
void BadgeStatus::UpdateRoadmapBadge() {
    // If _progressRoadmap is 4, an achieved 4 lights the mark and an achieved 5 alone does not.
    _achievedRoadmap = std::ranges::any_of(_achievedRoadmaps, [&](int id) { return id <= _progressRoadmap; });
}

void BadgeStatus::UpdateStaffSpirit(const StaffRoom& staffRoom) {
    bool cook = false, seller = false, explorer = false;
    for (auto& staff : staffRoom.StaffList()) {
        auto* row = DataManager::GetStaffsMaster(staff.StaffId);
        // Exactly the required amount is enough. Whether the staff member has joined is not asked
        // here.
        if (!row || staff.Spirit < DataManager::GetRequiredSpiritForNextRarity(staff.StaffId, staff.Rarity)) continue;
        cook |= StaffJobType(row->job_type) == StaffJobType::Cook;
        seller |= StaffJobType(row->job_type) == StaffJobType::Seller;
        explorer |= StaffJobType(row->job_type) == StaffJobType::Explorer;
    }
    // Written only after the loop, so that observers do not see half-counted results.
    _cookHasEnoughSpirit = cook;
    _sellerHasEnoughSpirit = seller;
    _explorerHasEnoughSpirit = explorer;
    _hasEnoughSpirit = cook || seller || explorer;
}

void BadgeStatus::UpdateNewExploreEvent(int currentFinishedAt, int lastFinishedAt) {
    // Equal times leave the mark dark: 100 against 200 lights it, 200 against 200 does not.
    _newExploreEvent = currentFinishedAt < lastFinishedAt;
}

void BadgeStatus::UpdateNewStaffInfo(const ScenarioStatus& scenarioStatus, const VoiceSave& userVoice,
                                     StaffRoom& staffRoom) {
    _newStaffInfo = std::ranges::any_of(staffRoom.GetStaffCellList(), [&](auto& staff) {
        return DataHelper::StaffHasUnreadScenarioOrUnplayedSerif(*staff, scenarioStatus, userVoice);
    });
}
