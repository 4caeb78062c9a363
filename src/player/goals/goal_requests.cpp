#include "goal_requests.h"
#include "api/send.h"
#include "player/user_manager.h"

// These answers do not say that gear found no room, but then it came without a new piece.
template <class Answer> static bool isGifted(const Answer& answer) {
    const auto isGear = [](auto& reward) { return reward.reward_type == int(ChallengeRewardType::Equipment); };
    return std::ranges::any_of(answer.received_rewards, isGear) &&
           int(answer.equipments.size()) <= player().EquipmentInventory.EquipmentCount();
}

template <class Answer> static void merge(const Answer& answer, bool withEquipment) {
    auto& player = UserManager::Instance();
    player.UpdateGiftedEquipment(isGifted(answer));
    player.Stamina.Update(answer.current_stamina, answer.stamina_recovered_at);
    player.UpdateResponseStaffs(answer.staffs);
    player.UpdateResponseItems(answer.items);
    if (withEquipment) player.UpdateEquipmentList(answer.equipments);
    player.Scenario.UpdateReadScenarios(answer.read_scenarios);
    player.UpdateChallengeNotifications(answer.updated_challenges);
}

static Task<std::optional<Response::ChallengeReceive>> receiveChallenge(int id, bool withEquipment) {
    const auto answer = co_await send<ApiName::ChallengeReceive>({id});
    if (!answer) co_return std::nullopt;
    UserManager::Instance().Badge.RemoveReceivedChallenges(answer->received_challenge_ids);
    merge(*answer, withEquipment);
    co_return *answer;
}

static Task<std::optional<Response::RoadmapReceive>> receiveRoadmap(int id) {
    const auto answer = co_await send<ApiName::RoadmapReceive>({id});
    if (!answer) co_return std::nullopt;
    auto& player = UserManager::Instance();
    merge(*answer, true);
    player.Roadmap.UpdateReceivedRoadmap(answer->received_roadmap_ids);
    player.Badge.UpdateReceivedRoadmap(answer->received_roadmap_ids);
    player.Badge.UpdateRoadmapBadge();
    co_return *answer;
}

static Task<std::optional<Response::BazaarBuy>> buy(Request::BazaarBuy purchase) {
    const auto answer = co_await send<ApiName::BazaarBuy>(purchase);
    if (!answer) co_return std::nullopt;
    UserManager::Instance().UpdateResponseItems(answer->items);
    UserManager::Instance().UpdateChallengeNotifications(answer->updated_challenges);
    co_return *answer;
}

Received<Response::ChallengeReceive> RequestReceiveChallenge(int challengeId, bool withEquipment) {
    return onPlayer(receiveChallenge(challengeId, withEquipment));
}
Received<Response::RoadmapReceive> RequestReceiveRoadmap(int roadmapId) {
    return onPlayer(receiveRoadmap(roadmapId));
}
Received<Response::BazaarBuy> RequestBuyAtBazaar(int calendarEventId, int itemId, int count) {
    return onPlayer(buy({.calendar_event_id = calendarEventId, .item_id = itemId, .bought_count = count}));
}
