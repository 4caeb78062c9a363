/*
 * Keeps the task list, its switch row and its scroller in step. Server answers fill the id and
 * progress lists, the derived model rebuilds its rows, and then a reload type is pushed. The
 * binder answers the scroller's questions on row kind, height and content from the model, and
 * sends clicks back to it. Binding has to come before a reload or a cell update, as both use the
 * stored pointers.
 */
#include "challenge_list.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "player/goals/challenge_helper.h"
#include "player/goals/goal_requests.h"
#include "player/user_manager.h"
#include "ui/pages/rewards.h"
#include <tuple>

// The index lands just behind the last task not yet taken. Achieved, InProgress, Received gives 2;
// when all are taken it is 0, and the switch leads the list.
void ChallengePartCellData::PutBehindUnreceived(const std::vector<ChallengeCellData>& sorted) {
    PartDataIndex = 0;
    for (size_t i = 0; i < sorted.size(); ++i)
        if (sorted[i].Status != ChallengeStatusType::Received) PartDataIndex = int(i) + 1;
}

ChallengeCellData challengeCell(const ChallengesMaster& row, std::string title,
                                const Response::ChallengeGet& answer) {
    ChallengeCellData cell{.ChallengeId = row.id,
                           .ChallengeTitle = std::move(title),
                           .IsBeginnerChallenge = row.is_beginner >= 1,
                           .RewardItem = ChallengeHelper::GetPrimaryRewardData(row),
                           .RequiredCount = row.challenge_value,
                           .Priority = row.priority};
    if (auto* known = findBy(answer.challenge_progresses, &Definition::ChallengeProgress::id, row.id))
        cell.UpdateProgress(known->progress, known->achieved);
    return cell;
}

void ChallengeListModel::readProgress(const Response::ChallengeGet& answer) {
    _unlockedConditionsIdList = answer.unlocked_condition_ids;
    _receivedChallengeIdList = answer.received_challenge_ids;
    _challengeProgressList = answer.challenge_progresses;
    UserManager::Instance().Badge.UpdateChallengeProgress(_challengeProgressList);
}

// Ids without a task in the source are passed over, so the server may name tasks that are not in
// this list.
void ChallengeListModel::markReceived() {
    for (int id : _receivedChallengeIdList)
        if (auto* challenge = findBy(_challengeSource, &ChallengeCellData::ChallengeId, id))
            challenge->SetRewardReceived();
}

void ChallengeListModel::tellPlayerState() const {
    auto& player = UserManager::Instance();
    player.Challenge.UpdateChallenge(_receivedChallengeIdList, _challengeProgressList);
    player.Badge.RemoveReceivedChallenges(_receivedChallengeIdList);
}

// A row without conditions counts as unlocked, since all_of is true for an empty list.
bool ChallengeListModel::isUnlocked(const ChallengesMaster& row) const {
    return std::ranges::all_of(row.unlocked_condition_ids,
                               [&](int id) { return contains(_unlockedConditionsIdList, id); });
}

void ChallengeListModel::sort(std::vector<ChallengeCellData>& challenges) {
    // Priority is negated so that the higher one comes first: with equal Order(), 5 and 2 become
    // -5 and -2. The id settles ties, which matters because this sort is not stable.
    std::ranges::sort(challenges, {}, [](auto& it) { return std::tuple(it.Order(), -it.Priority, it.ChallengeId); });
}

void ChallengeListModel::ReceiveReward(int dataIndex) {
    const auto& challenge = DataList()[size_t(dataIndex)];
    // mayReceive() comes second, so its message to the player can appear only for a task whose
    // reward is ready.
    if (challenge.Status == ChallengeStatusType::Achieved && mayReceive())
        mine.start(RequestReceiveReward(challenge.ChallengeId));
}

void ChallengeListModel::DisplayHint(int dataIndex) {
    const auto& challenge = DataList()[size_t(dataIndex)];
    if (challenge.HasHint())
        GlobalCanvas::MainStack()->Push<MessageDialog>(Prefab::ChallengeHintDialog)->SetMessage(challenge.Hint);
}

void ChallengeListModel::ChangeDisplayChallenges() {
    _partData.DisplayChallenge = !_partData.DisplayChallenge;
    // The rows have to be rebuilt for the new state before the push, because the reload reads
    // their count and kinds from the model.
    UpdateChallengeStatus();
    _onReload.push(_partData.DisplayChallenge ? ScrollerReloadType::KeepPositionNextIndex
                                              : ScrollerReloadType::KeepPositionIndex);
}

Task<> ChallengeListModel::RequestReceiveReward(int challengeId) {
    const auto answer = co_await RequestReceiveChallenge(challengeId);
    if (!answer) co_return;
    // Conditions are added, while the received ids are replaced. A repeated condition changes
    // nothing, as isUnlocked() only looks for its presence.
    _unlockedConditionsIdList.insert(_unlockedConditionsIdList.end(), answer->unlocked_condition_ids.begin(),
                                     answer->unlocked_condition_ids.end());
    _receivedChallengeIdList = answer->received_challenge_ids;
    // Set before the reload, so that CellUpdated() finds the task and marks it lively.
    _justReceived = challengeId;
    UpdateChallengeStatus();
    ChallengeHelper::ApplyRewardAsync(answer->received_rewards);
    _onReload.push(ScrollerReloadType::KeepPosition);
}

// `mine` owns the click subscriptions. The lambdas hold `model` by reference and this object by
// pointer, so both have to outlive the scroller's use of them.
void ChallengeList::bind(Owner& mine, ChallengeListModel& model, ScrollerCellContainer* scroller,
                         QQmlComponent* partCell, QQuickItem* title, QQuickItem* beginnerTitle,
                         double partCellHeight) {
    _model = &model;
    _scroller = scroller;
    scroller->Delegate = this;
    scroller->getCellPrefab = [=, &model](int index) {
        return model.IsPartIndex(index) ? partCell : scroller->_cellPrefab;
    };
    scroller->getCellViewSize = [=, &model](int index) {
        // The switch has to be ruled out first: it has a fixed height and no task to measure.
        if (model.IsPartIndex(index)) return partCellHeight;
        auto& data = model.GetData(index);
        return ChallengeCell::CalcHeight(data.ChallengeTitle, data.IsBeginnerChallenge ? beginnerTitle : title);
    };
    scroller->cellInstantiated = [this, &mine, &model](SelectableCell* cell) {
        // Just two prefabs are handed out above, so a cell that is no switch is taken for a task
        // cell.
        if (auto* part = qobject_cast<ChallengePartCell*>(cell))
            return part->OnClickButton().subscribe(mine, [&] { model.ChangeDisplayChallenges(); });
        auto* challenge = static_cast<ChallengeCell*>(cell);
        challenge->OnClickReceive().subscribe(mine, [&](int index) { model.ReceiveReward(index); });
        challenge->OnClickHint().subscribe(mine, [&](int index) { model.DisplayHint(index); });
        challenge->OnClickItem().subscribe(mine, [this](int index) { OpenChallengeRewardDetail(index); });
    };
}

void ChallengeList::Reload(ScrollerReloadType type) {
    switch (type) {
    case ScrollerReloadType::ResetPosition: return _scroller->ReloadScroller(false);
    case ScrollerReloadType::KeepPosition: return _scroller->ReloadScroller(true);
    case ScrollerReloadType::KeepPositionIndex: return _scroller->ReloadScrollerKeepIndex(0);
    case ScrollerReloadType::KeepPositionNextIndex: return _scroller->ReloadScrollerKeepIndex(1);
    }
}

void ChallengeList::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    if (_model->IsPartIndex(dataIndex))
        return static_cast<ChallengePartCell*>(cell)->SetIsVisible(_model->DisplayReceivedChallenges());
    auto& data = _model->GetData(dataIndex);
    auto* challenge = static_cast<ChallengeCell*>(cell);
    // JustReceived() is 0 until a reward is taken; afterwards only the latest task is lively, and
    // it stays so on later updates.
    challenge->_clear->setProperty("lively", data.ChallengeId == _model->JustReceived());
    challenge->SetData(data);
}

void ChallengeList::OpenChallengeRewardDetail(int dataIndex) {
    GlobalCanvas::MainStack()
        ->Push<ItemRewardDialog>(Prefab::ItemRewardDialog)
        ->SetData(TextManager::Get("ui_challenge_reward_detail"), _model->GetData(dataIndex).RewardItem);
}

PREFAB(ChallengeHintDialog, "screens/goals/ChallengeHint.qml", MessageDialog)
