#pragma once
#include "base/record.h"
#include "base/task.h"
#include <vector>

struct ScenariosMaster;
enum class RequestResult;

class ScenarioStatus { // the stories that the server knows as read
public:
    bool IsReadScenario(int scenarioId) const;
    bool IsPlayedScenario(int scenarioId) const; // also when the server has not heard of it yet
    std::vector<int> PlayedScenarios() const;
    bool IsOpen(const ScenariosMaster& story) const; // it was read, or stands among the stories of past festivals
    void UpdateReadScenarios(const List<int>& readScenarios);

    Call<bool> RequestGetScenarios();
    // Nothing is sent for a story that was read before, and nobody is told when the server cannot be reached.
    Call<RequestResult> RequestReadScenario(int scenarioId);

private:
    std::vector<int> _readScenarios;
};
