/*
 * Tells whether a story was read, was played or may be opened, and reports reading to the server.
 * Two sources are joined: the ids that the server knows as read, kept here, and the local flags in
 * the user save. A story counts as played if either has it. The request coroutines do not write
 * the list themselves; UpdateReadScenarios replaces it as a whole.
 */
#include "scenario_status.h"
#include "api/schema/home.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/scenarios.h"
#include "player/send.h"
#include "player/user_manager.h"
#include <algorithm>

bool ScenarioStatus::IsReadScenario(int scenarioId) const { return contains(_readScenarios, scenarioId); }
bool ScenarioStatus::IsPlayedScenario(int scenarioId) const {
    return IsReadScenario(scenarioId) || UserManager::Instance().User.Restaurant.IsScenarioFlagged(scenarioId);
}
// A story can be in both sources for a while, so the flags are added without duplicates.
std::vector<int> ScenarioStatus::PlayedScenarios() const {
    auto played = _readScenarios;
    for (int id : UserManager::Instance().User.Restaurant.ScenarioFlags) addOnce(played, id);
    return played;
}

// Without an end it is past at once. While it runs again, as every year, its stories are earned.
static bool isPast(const ChallengeEventsMaster& festival) {
    const auto now = DateUtil::ServerUnixTime();
    return festival.received_finished_at <= now &&
           std::ranges::none_of(DataManager::Master.ChallengeEvents, [&](auto& other) {
               // Rows with the same asset are runs of one festival. If one ended at 100 and
               // another runs from 140 to 200, then at 150 the festival is not past. A row without
               // an end does not count as running.
               return other.asset == festival.asset && other.received_finished_at > 0 &&
                      DateUtil::IsOpen(other.started_at, other.received_finished_at, now);
           });
}

bool ScenarioStatus::IsOpen(const ScenariosMaster& story) const {
    // A story without a festival row opens only by having been played.
    auto* festival = DataManager::GetChallengeEventsMaster(story.event_id);
    return IsPlayedScenario(story.id) || (festival && isPast(*festival));
}

void ScenarioStatus::UpdateReadScenarios(const List<int>& readScenarios) { _readScenarios = readScenarios; }

static Task<bool> getScenarios() { co_return bool(co_await send<ApiName::ScenarioGet>()); }

static Task<RequestResult> readScenario(int id) {
    if (player().Scenario.IsReadScenario(id)) co_return RequestResult::Success;
    co_return (co_await send<ApiName::ScenarioRead>({id}, {.Silent = true})).Result;
}

Call<bool> ScenarioStatus::RequestGetScenarios() { return onPlayer(getScenarios()); }
Call<RequestResult> ScenarioStatus::RequestReadScenario(int scenarioId) { return onPlayer(readScenario(scenarioId)); }
