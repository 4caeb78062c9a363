/*
 * Keeps the developer switches in KeyValues and answers two endpoints from memory. For any other
 * endpoint the mock returns an empty any, which GetMockResponse turns into a default record.
 */
#include "development.h"
#include "base/outside.h"
#include "data/saves.h"
#include <set>

// Built from the endpoint's name and not its number, so new rows in the table leave saved switches
// valid: DeckGet is kept as disable_mock_DeckGet.
static std::string mockKey(ApiName api) { return "disable_mock_" + std::string(apiInfo(api).name); }

void EditorProfile::SetEnableLocal(bool on) { KeyValues::set("enable_local", on); }
bool EditorProfile::EnableLocal() { return KeyValues::get("enable_local", 0) == 1; }
void EditorProfile::SetEnableMock(bool on) { KeyValues::set("use_mock", on); }
bool EditorProfile::EnableMock() { return KeyValues::get("use_mock", 0) == 1; }
void EditorProfile::SetEnableMockApi(ApiName api, bool on) { KeyValues::set(mockKey(api), on); }
// Unset counts as 0, so with the mock on, an endpoint is mocked until it is switched off here.
bool EditorProfile::EnableMockApi(ApiName api) { return KeyValues::get(mockKey(api), 0) == 1; }

MockServer& MockServer::Instance() {
    static MockServer server;
    return server;
}

MockServer::MockServer() {
    for (int id : {1, 2, 3, 4, 10, 11, 12, 13, 20, 21, 22, 23})
        _staffs.push_back(
            {.id = id, .level = 1, .hp = 100, .max_hp = 100, .spirit = 100, .joined_at = int(outside.now())});
}

std::any MockServer::GetResponse(ApiName api) {
    switch (api) {
    case ApiName::DeckGet: return Response::DeckGet{};
    case ApiName::HomeGet: return Response::HomeGet{.now = int(outside.now()), .items = _items, .staffs = _staffs};
    default: RequestParameter.reset(); return {};
    }
}

// Held in memory only: each start of the program begins with no version reached.
static std::set<ServerStatus::Version> reached;

bool ServerStatus::IsServerUpdated(Version version) { return reached.contains(version); }

void ServerStatus::SetServerStatus(Version version, bool updated) {
    if (updated) reached.insert(version);
    else reached.erase(version);
}
