/*
 * Claims the rewards of challenges and of roadmap milestones. Both claims run through one shared
 * coroutine, which sends the request and notes whether gear among the rewards found room. Each
 * caller then merges the received ids into the player's state, and only when an answer came.
 */
#include "goal_requests.h"
#include "player/send.h"
#include "player/user_manager.h"

// These answers do not say that gear found no room, but then it came without a new piece.
template <ApiName api> static Task<Answer<ResponseOf<api>>> receive(int id) {
    // Taken before the wait, so that a list merged meanwhile cannot change the comparison: with 10
    // pieces before and 10 in the answer the gear counts as gifted, with 11 it does not.
    const int before = player().EquipmentInventory.EquipmentCount();
    const auto answer = co_await send<api>({id});
    const auto isGear = [](auto& reward) { return reward.reward_type == int(ChallengeRewardType::Equipment); };
    if (answer)
        player().UpdateGiftedEquipment(std::ranges::any_of(answer->received_rewards, isGear) &&
                                       int(answer->equipments.size()) <= before);
    co_return answer;
}

static Task<Answer<Response::ChallengeReceive>> receiveChallenge(int id) {
    const auto answer = co_await receive<ApiName::ChallengeReceive>(id);
    if (answer) player().Badge.RemoveReceivedChallenges(answer->received_challenge_ids);
    co_return answer;
}

static Task<Answer<Response::RoadmapReceive>> receiveRoadmap(int id) {
    const auto answer = co_await receive<ApiName::RoadmapReceive>(id);
    // A failed answer goes back as it is, and roadmap and badges keep what they had.
    if (!answer) co_return answer;
    auto& player = UserManager::Instance();
    player.Roadmap.UpdateReceivedRoadmap(answer->received_roadmap_ids);
    player.Badge.UpdateReceivedRoadmap(answer->received_roadmap_ids);
    player.Badge.UpdateRoadmapBadge();
    co_return answer;
}

Received<Response::ChallengeReceive> RequestReceiveChallenge(int challengeId) {
    return onPlayer(receiveChallenge(challengeId));
}
Received<Response::RoadmapReceive> RequestReceiveRoadmap(int roadmapId) {
    return onPlayer(receiveRoadmap(roadmapId));
}
