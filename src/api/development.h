#pragma once
#include "endpoints.h"
#include "schema/home.h"
#include "schema/staff.h"
#include <any>

// Help for developers and test scenes. The game itself always asks the real server.

struct EditorProfile { // switches that outlast the program
    static void SetEnableLocal(bool on);
    static bool EnableLocal();
    static void SetEnableMock(bool on);
    static bool EnableMock();
    static void SetEnableMockApi(ApiName api, bool on); // on: this endpoint is left out of the mock
    static bool EnableMockApi(ApiName api);
    static bool UseMock(ApiName api) { return EnableMock() && !EnableMockApi(api); }
    template <class T> static T GetMockResponse(ApiName api);
};

class MockServer { // answers the home and the decks without any server
public:
    static MockServer& Instance();
    std::any RequestParameter; // what the mock was asked with last
    std::any GetResponse(ApiName api);

private:
    MockServer();
    Definition::Items _items{.coin = 10000, .vc = Definition::VirtualCurrency{}};
    List<Definition::StaffStatus> _staffs;
};

template <class T> T EditorProfile::GetMockResponse(ApiName api) {
    auto response = MockServer::Instance().GetResponse(api);
    const T* known = std::any_cast<T>(&response);
    return known ? *known : T{};
}

struct ServerStatus { // which versions the server has reached
    enum class Version { v1_9_0, v2_0_0 };
    static bool IsServerUpdated(Version version);
    static void SetServerStatus(Version version, bool updated);
};
