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

static Task<RequestResult> readScenario(int id, bool silent) {
    auto& user = UserManager::Instance();
    if (user.Scenario.IsReadScenario(id)) co_return RequestResult::Success;
    auto answer = co_await send<ApiName::ScenarioRead>({id}, {.PreventErrorDialog = true, .Silent = silent});
    if (answer) {
        user.Scenario.UpdateReadScenarios(answer->read_scenarios);
        user.UpdateChallengeNotifications(answer->updated_challenges);
    }
    co_return answer.Result;
}

Call<bool> ScenarioStatus::RequestGetScenarios() { return onPlayer(getScenarios()); }
Call<RequestResult> ScenarioStatus::RequestReadScenario(int scenarioId, bool silent) {
    return onPlayer(readScenario(scenarioId, silent));
}
