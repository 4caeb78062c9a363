/*
 * Answers the requests about challenges and roadmap milestones: reading progress, noting a data
 * version as seen, and collecting rewards. Single and group receipt go through receive(), which
 * refuses before it changes anything. Both handlers list the met conditions beforehand, so that
 * the answer can name only those that came with the receipt. Milestones follow a stricter rule:
 * they are collected in the order that roadmap() gives them, and an earlier one left uncollected
 * blocks the later ones.
 */
#include "data/tables/challenges.h"
#include "data/tables/challenge_events.h"
#include "rewards.h"
#include "rules.h"

RULE(ChallengeGet) {
    return Answer{.daily_finished_at = nextDay(),
                  .weekly_finished_at = nextWeek(),
                  .challenge_progresses = player.progress.challenges,
                  .received_challenge_ids = player.progress.received,
                  .unlocked_condition_ids = metConditions(player),
                  .prechecked_versions = player.progress.versions};
}

RULE(ChallengeInitByVersion) {
    auto& progress = player.progress;
    addOnce(progress.versions, request.version);
    // The version is noted and the challenges are refreshed before the loop below reads them, so
    // the answer shows the state after both steps.
    refreshChallenges(player);
    Answer answer{.prechecked_versions = progress.versions};
    for (auto& challenge : progress.challenges) {
        auto* row = DataManager::GetChallengesMaster(challenge.id);
        // A stored challenge that has no master row is left out of the answer and does not fail
        // the request.
        if (row && row->version == request.version) answer.updated_challenges.push_back(challenge);
    }
    return answer;
}

// With an event, the rewards stay open until the event's received_finished_at, whatever the
// challenge's own period says. Without an event row the challenge's own period decides.
static bool isOver(const ChallengesMaster& challenge) {
    auto* event = DataManager::GetChallengeEventsMaster(challenge.challenge_event_id);
    return event ? !DateUtil::IsOpen(event->started_at, event->received_finished_at, now()) : !isOpen(challenge);
}

// An empty Refusal means success. The rewards are appended to the caller's list, so that several
// receipts can share one answer.
static Refusal receive(Player& player, int id, List<Definition::ChallengeReward>& rewards) {
    auto& progress = player.progress;
    auto* row = DataManager::GetChallengesMaster(id);
    if (!row) return ApiErrorCode::ChallengeNotFound;
    if (contains(progress.received, id)) return ApiErrorCode::ChallengeRewardAlreadyReceived;
    auto* challenge = findBy(progress.challenges, &Definition::ChallengeProgress::id, id);
    if (!challenge || !challenge->achieved) return ApiErrorCode::ChallengeNotAchieved;
    if (isOver(*row)) return ApiErrorCode::ChallengeExpired;
    // From here on the contains() check above refuses the same id.
    progress.received.push_back(id);
    const RewardColumns columns{row->challenge_reward_types, row->challenge_reward_values,
                                row->challenge_reward_counts, row->challenge_reward_args1,
                                row->challenge_reward_args2};
    for (auto& reward : giveRewards(player, columns, OriginType::ChallengeReward, id))
        rewards.push_back({.item_id = reward.item,
                           .challenge_id = id,
                           .reward_type = reward.type,
                           .origin = int(OriginType::ChallengeReward),
                           .count = reward.count});
    return {};
}

// The game adds these to the conditions that it knows.
static List<int> newConditions(const Player& player, const List<int>& before) {
    // With {1, 2} before and {1, 2, 5} now, the result is {5}.
    List<int> met{};
    for (int id : metConditions(player))
        if (!contains(before, id)) met.push_back(id);
    return met;
}

RULE(ChallengeReceive) {
    Answer answer{};
    // Must be read before receive(), because the rewards can meet further conditions; read
    // afterwards, the difference would come out empty.
    const auto before = metConditions(player);
    if (auto refused = receive(player, request.challenge_id, answer.received_rewards)) return *refused;
    answer.received_challenge_ids = player.progress.received;
    answer.unlocked_condition_ids = newConditions(player, before);
    return answer;
}

RULE(ChallengeReceiveEach) {
    Answer answer{};
    const auto before = metConditions(player);
    // The refusal of a single row is ignored: challenges that are not achieved, already received
    // or over are passed over, and the others still pay out. With nothing to collect, the request
    // succeeds with an empty list of rewards.
    for (auto& row : DataManager::Master.Challenges)
        if (row.challenge_group == request.challenge_group) receive(player, row.id, answer.received_rewards);
    answer.received_challenge_ids = player.progress.received;
    answer.unlocked_condition_ids = newConditions(player, before);
    return answer;
}

// Milestones

RULE(RoadmapGet) {
    return Answer{.prechecked_version = player.progress.roadmap_version,
                  .roadmap_progresses = roadmap(player),
                  .received_roadmap_ids = player.progress.received_roadmaps};
}

RULE(RoadmapInit) {
    auto& progress = player.progress;
    // Kept because the loop raises the stored version. With 3 stored and rows up to version 5, the
    // milestones of versions 4 and 5 are reported; the next call starts from 5 and reports none of
    // them.
    const int before = progress.roadmap_version;
    for (auto& row : DataManager::Master.Roadmaps)
        progress.roadmap_version = std::max(progress.roadmap_version, row.version);
    Answer answer{.prechecked_version = progress.roadmap_version};
    for (auto& milestone : roadmap(player))
        if (DataManager::GetRoadmapsMaster(milestone.id)->version > before)
            answer.updated_roadmaps.push_back(milestone);
    return answer;
}

RULE(RoadmapReceive) {
    auto& received = player.progress.received_roadmaps;
    auto* row = DataManager::GetRoadmapsMaster(request.roadmap_id);
    if (!row) return ApiErrorCode::RoadmapNotFound;
    if (contains(received, row->id)) return ApiErrorCode::RoadmapRewardAlreadyReceived;
    for (auto& milestone : roadmap(player)) { // in order: the first that is not received, and only when it is reached
        // With milestones 1, 2 and 3 and only 1 received, the loop stops at 2, so a request for 3
        // is refused even if 3 is achieved.
        if (contains(received, milestone.id)) continue;
        if (milestone.id != row->id || !milestone.achieved) return ApiErrorCode::RoadmapNotAchieved;
        break;
    }
    // This is a reference into the player, so the receipt is stored and the answer below already
    // contains it.
    received.push_back(row->id);
    Answer answer{.received_roadmap_ids = received};
    const RewardColumns columns{row->roadmap_reward_types, row->roadmap_reward_values, row->roadmap_reward_counts,
                                row->roadmap_reward_args1, row->roadmap_reward_args2};
    for (auto& reward : giveRewards(player, columns, OriginType::RoadmapReward))
        answer.received_rewards.push_back({.item_id = reward.item,
                                           .roadmap_id = row->id,
                                           .reward_type = reward.type,
                                           .origin = int(OriginType::RoadmapReward),
                                           .count = reward.count});
    return answer;
}
