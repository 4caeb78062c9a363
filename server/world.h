#pragma once
#include "content.h"

struct ServerOptions {
    bool tutorial = false;      // new accounts begin with the tutorial
    bool login_bonuses = false; // a new login day brings its bonus
    bool test = false;          // tests may set the clock, the player and faults
};

// What a rule may know besides the request and the player.
struct World {
    Content& content;
    ServerOptions options;
    std::string newcomer = {};                     // in tests: what new accounts begin with
    std::string address;                           // of this server
    int tablesUpdatedAt = 0, bundlesUpdatedAt = 0; // what the client holds
};
const World& world();
