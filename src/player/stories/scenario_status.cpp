#include "scenario_status.h"
#include "api/schema/home.h"
#include "api/send.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "player/holdings/given.h"
#include "player/user_manager.h"

bool ScenarioStatus::IsReadScenario(int scenarioId) const { return contains(_readScenarios, scenarioId); }

bool ScenarioStatus::IsOpen(const ScenariosMaster& story) const {
    auto* festival = DataManager::GetChallengeEventsMaster(story.event_id);
    return IsReadScenario(story.id) || (festival && festival->received_finished_at <= DateUtil::ServerUnixTime());
}

void ScenarioStatus::UpdateReadScenarios(const List<int>& readScenarios) {
    if (given(readScenarios, "read_scenarios")) _readScenarios = readScenarios;
}

static Task<bool> getScenarios() {
    auto answer = co_await send<ApiName::ScenarioGet>();
    if (answer) UserManager::Instance().Scenario.UpdateReadScenarios(answer->read_scenarios);
    co_return bool(answer);
}

static Task<> readScenario(int id) {
    auto& user = UserManager::Instance();
    if (user.Scenario.IsReadScenario(id)) co_return;
    auto answer = co_await send<ApiName::ScenarioRead>({id}, {.PreventErrorDialog = true});
    if (!answer) co_return;
    user.Scenario.UpdateReadScenarios(answer->read_scenarios);
    user.UpdateChallengeNotifications(answer->updated_challenges);
}

Call<bool> ScenarioStatus::RequestGetScenarios() { return onPlayer(getScenarios()); }
Call<> ScenarioStatus::RequestReadScenario(int scenarioId) { return onPlayer(readScenario(scenarioId)); }
