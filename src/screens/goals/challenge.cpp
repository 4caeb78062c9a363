/*
 * Loads the player's tasks in one request and sorts them into four lists, one per tab. The full
 * set stays in _challengeSource; UpdateChallengeStatus rebuilds the lists from it, so filters can
 * change without a new request. A tab click goes through the controller to SetTab, which pushes a
 * reload, and the controller then redraws tabs, texts and list. The Total list has one extra row
 * that is not a task, so its row numbers differ from its data indices.
 */
#include "challenge.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "player/send.h"
#include "player/word.h"
#include "ui/shell/dialogs.h"

void ChallengeModel::Init() { mine.start(LoadData()); }

Task<> ChallengeModel::LoadData() {
    // CurrentTabType is read after the wait, so a tab chosen while the request ran is the one that
    // shows.
    if (co_await LoadChallenge()) co_await SetTab(CurrentTabType);
}

Task<bool> ChallengeModel::LoadChallenge() {
    // Set before the wait, so that a tab click during the request does not send a second one.
    _isLoadedChallenge = true;
    const auto answer = co_await send<ApiName::ChallengeGet>();
    if (!answer) co_return false;
    // Both end times must be in place before UpdateChallengeStatus, which filters by them: still
    // at 0, they would drop the daily and weekly tasks.
    DailyFinishedAt = answer->daily_finished_at;
    WeeklyFinishedAt = answer->weekly_finished_at;
    // Cleared after the answer has come, so a failed request leaves the earlier tasks as they
    // were.
    _challengeSource.clear();
    for (auto& row : DataManager::Master.Challenges)
        _challengeSource.push_back(challengeCell(row, Word::Challenge(row), *answer));
    readProgress(*answer);
    UpdateChallengeStatus();
    co_return true;
}

Task<> ChallengeModel::SetTab(ChallengeTabType type) {
    if (!_isLoadedChallenge && !co_await LoadChallenge()) co_return;
    CurrentTabType = type;
    _onReload.push(ScrollerReloadType::ResetPosition);
}

// The reference points at a member list that UpdateChallengeStatus clears and refills, so don't
// hold it across an update.
const std::vector<ChallengeCellData>& ChallengeModel::DataList() const {
    switch (CurrentTabType) {
    case ChallengeTabType::Weekly: return _weeklyChallenges;
    case ChallengeTabType::Unlock: return _unlockChallenges;
    case ChallengeTabType::Total: return _totalChallenges;
    default: return _dailyChallenges;
    }
}

// On Total the comparison adds 1 for the extra row. Ten tasks make 11 rows, and no tasks still
// make 1, so the sign for an empty list does not show there.
int ChallengeModel::DataCount() const { return int(DataList().size()) + (CurrentTabType == ChallengeTabType::Total); }
bool ChallengeModel::IsPartIndex(int index) const {
    return CurrentTabType == ChallengeTabType::Total && _partData.IsPartDataIndex(index);
}
// Not for the extra row: ask IsPartIndex first. On Total the row number is turned into an index of
// the list.
const ChallengeCellData& ChallengeModel::GetData(int index) const {
    return DataList()[size_t(CurrentTabType == ChallengeTabType::Total ? _partData.GetIndex(index) : index)];
}

// Rebuilds the four lists from the source; the entries are copies, so a status change in the
// source shows after the next rebuild.
void ChallengeModel::UpdateChallengeStatus() {
    markReceived();
    for (auto* list : {&_dailyChallenges, &_weeklyChallenges, &_unlockChallenges, &_totalChallenges}) list->clear();
    const int64_t now = DateUtil::ServerUnixTime();
    for (auto& challenge : _challengeSource) {
        auto* row = DataManager::GetChallengesMaster(challenge.ChallengeId);
        // Leaves out tasks without a master row, those that belong to an event, and those not yet
        // unlocked.
        if (!row || row->challenge_event_id > 0 || !isUnlocked(*row)) continue;
        const bool open = DateUtil::IsOpen(row->started_at, row->finished_at, now);
        // Received tasks hide until the player asks for them. This is used for Total alone; the
        // other three lists keep theirs.
        const bool shown = _partData.DisplayChallenge || challenge.Status != ChallengeStatusType::Received;
        switch (row->challenge_group) {
        case 1:
            challenge.FinishedAt = DailyFinishedAt;
            // The last second still counts: with an end of 1000 the tasks show at 1000 and are
            // gone at 1001. The shared end time replaces the task's own.
            if (DailyFinishedAt >= now) _dailyChallenges.push_back(challenge);
            break;
        case 2:
            challenge.FinishedAt = WeeklyFinishedAt;
            if (WeeklyFinishedAt >= now) _weeklyChallenges.push_back(challenge);
            break;
        case 3:
            if (!open) break;
            challenge.Hint = Word::ChallengeHint(row->id);
            // Group 3 feeds two tabs: tasks that unlock something stay visible even when received,
            // the rest go to Total under the filter.
            if (DataManager::IsUnlockChallenge(*row)) _unlockChallenges.push_back(challenge);
            else if (shown) _totalChallenges.push_back(challenge);
            break;
        case 4:
            challenge.FinishedAt = row->finished_at;
            if (open && shown) _totalChallenges.push_back(challenge);
            break;
        default: break;
        }
    }
    for (auto* list : {&_dailyChallenges, &_weeklyChallenges, &_unlockChallenges, &_totalChallenges}) sort(*list);
    // Comes after the sorting, because the place of the extra row depends on the final order of
    // the list.
    _partData.PutBehindUnreceived(_totalChallenges);
    tellPlayerState();
}

void ChallengeView::Init() { _helper->LoadStaff("0104003", "cheer", "smile"); }

void ChallengeView::SetTab(ChallengeTabType tabType, bool isEmpty) {
    _empty->setVisible(isEmpty);
    _weeklyCompleteText->setVisible(tabType == ChallengeTabType::Weekly);
    _dailyCompleteText->setVisible(tabType == ChallengeTabType::Daily);
}

// Read both ways: from a button's name to its tab, and from the tab back to the name.
static const std::pair<const char*, ChallengeTabType> taskTabs[] = {{"Daily", ChallengeTabType::Daily},
                                                                    {"Weekly", ChallengeTabType::Weekly},
                                                                    {"Unlock", ChallengeTabType::Unlock},
                                                                    {"Total", ChallengeTabType::Total}};

void ChallengeViewController::SubscribeEvent() {
    _list.bind(mine, *Model, View->_scrollerCellContainer, View->_partCell, View->_challengeTitle,
               View->_challengeBeginnerTitle, 107);
    View->_close->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_tabGroup->OnClick().subscribe(mine, [this](const std::string& name) { ClickTab(name); });
    Model->OnChangeTab().subscribe(mine, [this](ScrollerReloadType type) { ChangeTab(type); });
}

void ChallengeViewController::ClickTab(const std::string& name) {
    auto* tab = findBy(taskTabs, &std::pair<const char*, ChallengeTabType>::first, name);
    // A name that is not in the table leads to the daily tab.
    mine.start(Model->SetTab(tab ? tab->second : ChallengeTabType::Daily));
}

void ChallengeViewController::ChangeTab(ScrollerReloadType reloadType) {
    View->_tabGroup->SetActiveButton(
        findBy(taskTabs, &std::pair<const char*, ChallengeTabType>::second, Model->CurrentTabType)->first);
    View->SetTab(Model->CurrentTabType, Model->DataCount() == 0);
    _list.Reload(reloadType);
}

PREFAB(ChallengeViewController, "screens/goals/Challenge.qml", ChallengeViewController)
#include "moc_challenge.cpp"
