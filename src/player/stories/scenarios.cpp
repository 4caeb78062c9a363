// Stories: which are due, and how the server learns that one was read.
#include "data/tables/scenarios.h"
#include "base/find.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "player/send.h"
#include "player/user_manager.h"

static Task<> sendReadFlags() { // what the server does not hear now, the next login tells it
    auto& user = UserManager::Instance();
    // Goes over a copy, because flags are removed inside the loop and others may be added while a
    // request is awaited.
    for (int id : std::vector(user.User.Restaurant.ScenarioFlags)) {
        // Without a connection the remaining requests are not tried and their flags stay. Any
        // other failure only moves on to the next story.
        if (co_await user.Scenario.RequestReadScenario(id) == RequestResult::NetworkError) break;
        // The flag goes only when the read list has the id, whatever the result was. Otherwise the
        // story would no longer count as played and could become due again.
        if (user.Scenario.IsReadScenario(id)) user.User.Restaurant.RemoveScenarioFlag(id);
    }
    // Reached after a break as well, so flags removed before it are also gone from the file.
    user.User.Save();
}

// With again set, a story plays even if it was played before. An id without a row ends quietly.
static Task<> play(int id, bool again) {
    auto& user = UserManager::Instance();
    auto* row = DataManager::GetScenariosMaster(id);
    if (!row || (!again && user.Scenario.IsPlayedScenario(id))) co_return;
    // The flag is saved before the story starts, so a story that is broken off still counts as
    // played and can be reported later.
    user.AddReadScenarioFlags({id});
    co_await outside.playStory(row->asset_id, false);
    // Reports all flags still waiting, not just this one.
    co_await user.RequestReadScenario();
}

Call<> UserManager::CheckAndPlayScenario(int scenarioId) { return onPlayer(play(scenarioId, true)); }
Call<> UserManager::PlayAndRequestScenario(int scenarioId) { return onPlayer(play(scenarioId, false)); }
Call<> UserManager::RequestReadScenario() { return onPlayer(sendReadFlags()); }

void UserManager::AddReadScenarioFlags(const std::vector<int>& scenarioIds) {
    for (int id : scenarioIds) User.Restaurant.AddScenarioFlag(id);
    User.Save();
}

// The type decides what trigger_value is: the id of a staff member, an item, a story or a
// challenge. An unknown type is never met.
bool UserManager::CheckScenarioTrigger(const ScenarioTriggersMaster& row) const {
    const int value = row.trigger_value;
    switch (ScenarioTriggerType(row.trigger_type)) {
    case ScenarioTriggerType::Staff: return StaffRoom.IsJoined(value);
    case ScenarioTriggerType::FoodItem:
        return std::ranges::any_of(FoodInventory.Shelves(),
                                   [&](auto& shelf) { return shelf.ItemId == value && shelf.Count > 0; });
    case ScenarioTriggerType::Scenario: return Scenario.IsPlayedScenario(value);
    case ScenarioTriggerType::Challenge: return Challenge.IsChallengeFinished(value);
    }
    return false;
}

std::vector<int> UserManager::CheckRestaurantOpeningScenarios() const {
    std::vector<int> due;
    for (auto& scenario : DataManager::Master.Scenarios) {
        if (ScenarioUsageType(scenario.usage) != ScenarioUsageType::Restaurant ||
            Scenario.IsPlayedScenario(scenario.id))
            continue;
        // Triggers without a row are left out of the count: of three ids with one unknown, the
        // other two must pass. A story with no known trigger is never due, which the test for
        // triggers > 0 ensures.
        int triggers = 0, passed = 0;
        for (int id : scenario.scenario_trigger_ids) {
            auto* trigger = DataManager::GetScenarioTriggersMaster(id);
            if (!trigger) continue;
            ++triggers;
            passed += CheckScenarioTrigger(*trigger);
        }
        if (triggers > 0 && passed == triggers) due.push_back(scenario.id);
    }
    return due;
}

std::vector<const ScenariosMaster*> UserManager::GetOpeningRecallScenarios() const {
    // The values 0, 1 and 2 are compared with recall_type from the table, so their order must not
    // change.
    enum Recall { Never, OnceRead, Always };
    // The pointers lead into the master table and hold only as long as its rows stay where they
    // are.
    std::vector<const ScenariosMaster*> rows;
    for (auto& row : DataManager::Master.Scenarios)
        if (row.recall_type == Always || (row.recall_type == OnceRead && Scenario.IsPlayedScenario(row.id)))
            rows.push_back(&row);
    std::ranges::sort(rows, {}, &ScenariosMaster::id);
    return rows;
}

int UserManager::CheckStaffEpisode(int staffId) const {
    auto* staff = DataManager::GetStaffsMaster(staffId);
    // Stays 0 for an unknown staff member, and 0 is also the answer when the story was played.
    const int id = staff ? staff->join_scenario_id : 0;
    return Scenario.IsPlayedScenario(id) ? 0 : id;
}
