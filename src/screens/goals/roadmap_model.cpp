/*
 * Builds the road from the table, the opening times and the server's progress, then moves the
 * choice along it. Loading finds the current milestone, the first one not received; later ones not
 * received are locked. Reward cells and view data are copies made from the milestones, so they
 * have to be rebuilt after a change and before a push.
 */
#include "roadmap_model.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "player/goals/challenge_helper.h"
#include "player/goals/goal_requests.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/pages/rewards.h"

RoadmapData::RoadmapData(const RoadmapsMaster& row, ChallengeStatusType status, bool unlocked,
                         const Definition::RoadmapProgress* progress)
    : Id(row.id), Type(RoadmapType(row.roadmap_type)), Background(row.bg_name), Status(status), Unlocked(unlocked),
      StoryLabel(row.story_label == 1), StartedAt(row.started_at),
      Rewards(ChallengeHelper::GetPrimaryRewardDataList(row)) {
    // Targets and values are read in pairs, so what the longer list has over is left out.
    for (size_t i = 0; i < std::min(row.roadmap_targets.size(), row.roadmap_values.size()); ++i) {
        const int target = row.roadmap_targets[i], required = row.roadmap_values[i];
        auto* known =
            progress ? findBy(progress->progresses, &Definition::RoadmapProgressItem::target, target) : nullptr;
        // A received milestone shows its goals as full, whatever the server says; otherwise a goal
        // without known progress starts at 0.
        const int reached = status == ChallengeStatusType::Received ? required : known ? known->progress : 0;
        Progresses.push_back({target, reached, required});
    }
    UpdateTitleAndDescription();
    UpdateProgressRate();
}

void RoadmapData::UpdateTitleAndDescription() {
    Title = Word::RoadmapTitle(Id, Unlocked);
    Description = Word::RoadmapDescription(Id, Unlocked);
}

void RoadmapData::UpdateProgressRate() {
    ProgressRate = 0;
    if (!Unlocked) return;
    // The mean of the goals: 5 of 10 and 4 of 4 give 0.25 + 0.5 = 0.75. A goal that requires
    // nothing counts as done, which also avoids a division by zero.
    for (auto& goal : Progresses)
        ProgressRate += (goal.RequiredCount > 0 ? float(goal.ProgressCount) / float(goal.RequiredCount) : 1) /
                        float(Progresses.size());
}

void RoadmapData::Unlock() {
    Unlocked = true;
    UpdateTitleAndDescription();
}

std::string RoadmapModel::RoadmapPositionText() const {
    return "(" + std::to_string(SelectRoadmapIndex + 1) + "/" + std::to_string(_roadmaps.size()) + ")";
}

Task<> RoadmapModel::LoadRoadmap() {
    auto& player = UserManager::Instance();
    const auto progresses = co_await player.RequestUpdateRoadmap();
    const int64_t now = DateUtil::ServerUnixTime();
    _roadmaps.clear();
    CurrentRoadmapIndex = -1;
    for (auto& row : DataManager::Master.Roadmaps) {
        if (!DateUtil::IsOpen(row.started_at, now)) continue;
        auto* progress = findBy(progresses, &Definition::RoadmapProgress::id, row.id);
        const auto status = player.Roadmap.IsRoadmapReceived(row.id) ? ChallengeStatusType::Received
                            : progress && progress->achieved         ? ChallengeStatusType::Achieved
                                                                     : ChallengeStatusType::InProgress;
        const bool received = status == ChallengeStatusType::Received;
        // Unlocked when received or when no earlier one was left to take, so this has to read the
        // index before the next line sets it. Received, Achieved, InProgress makes index 1 the
        // current one and locks only index 2.
        _roadmaps.emplace_back(row, status, received || CurrentRoadmapIndex < 0, progress);
        if (!received && CurrentRoadmapIndex < 0) CurrentRoadmapIndex = int(_roadmaps.size()) - 1;
    }
    if (_roadmaps.empty()) co_return;
    if (CurrentRoadmapIndex < 0) CurrentRoadmapIndex = int(_roadmaps.size()) - 1;
    // A lone milestone gets both flags. They are set before UpdateRoadmap(), which copies First.
    _roadmaps.front().First = _roadmaps.back().Last = true;
    UpdateRoadmap();
    UpdateViewData(CurrentRoadmapIndex);
    _onInitRoadmap.push();
}

void RoadmapModel::UpdateRoadmap() {
    _roadmapRewards.clear();
    for (int i = 0; i < int(_roadmaps.size()); ++i) {
        auto& roadmap = _roadmaps[size_t(i)];
        _roadmapRewards.push_back({roadmap.FirstReward(), i == CurrentRoadmapIndex, roadmap.Received(),
                                   roadmap.ProgressRate, roadmap.First});
    }
}

void RoadmapModel::UpdateViewData(int dataIndex) {
    SelectRoadmapIndex = dataIndex;
    // Outside the list an empty milestone stands in, whose Id of 0 makes IsEmpty() true. At index
    // 0 that is so for the first two.
    const auto at = [&](int index) {
        return index >= 0 && index < int(_roadmaps.size()) ? _roadmaps[size_t(index)] : RoadmapData();
    };
    RoadmapViewData = {at(dataIndex - 2), at(dataIndex - 1), at(dataIndex), at(dataIndex + 1), at(dataIndex + 2)};
}

void RoadmapModel::ChangeRoadmap(int dataIndex) {
    UpdateViewData(dataIndex);
    _onChangeRoadmap.push(RoadmapViewData);
}

Task<> RoadmapModel::ReceiveRoadmapReward() {
    const auto answer = co_await RequestReceiveRoadmap(_roadmaps[size_t(CurrentRoadmapIndex)].Id);
    if (!answer) co_return;
    // Plays before the push below, which sets the stand to its finished state at once.
    if (ShowReceived) co_await ShowReceived();
    auto& received = _roadmaps[size_t(CurrentRoadmapIndex)];
    received.Status = ChallengeStatusType::Received;
    // The last milestone has no next one to unlock, so the index stays on it.
    if (!received.Last) _roadmaps[size_t(++CurrentRoadmapIndex)].Unlock();
    UpdateRoadmap();
    ChallengeHelper::ApplyRewardAsync(answer->received_rewards);
    ChangeRoadmap(CurrentRoadmapIndex);
}
