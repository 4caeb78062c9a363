#pragma once
#include "answers.h"
#include "player.h"
#include "store.h"
#include "world.h"
#include <optional>

// Brings requests to the rules and keeps the players. Nothing that was answered is ever lost: what a rule changed is
// on disk before its answer leaves.
class GameServer {
public:
    GameServer(Store& store, Content& content, ServerOptions options);
    void listeningOn(int port);
    Reply answer(const Asked& asked);

    // Tests
    Faults faults;
    int64_t clockShift = 0; // seconds that the server's clock is ahead
    std::optional<int> maintenanceUntil;
    bool updateRequired = false;

private:
    Reply serve(const Asked& asked);
    Reply play(ApiName api, const Asked& asked);
    std::optional<Player> playerFor(ApiName api, const Asked& asked);
    Reply forTests(const Asked& asked);
    Store& _store;
    World _world;
};
