#pragma once
// The whole game in one test, against the real server.
#include "app/server_process.h"
#include "support/finger.h"
#include "support/headless.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

struct Restaurant : testing::Test {
    TemporaryFolder folder;
    int64_t ahead = secondsToScriptDay(folder.path);
    ServerProcess server;
    std::string problem = server.start({.data = folder.path + "/server", .test = true, .ahead = ahead});
    Game game{{.data = folder.path + "/old", .server = server.address(), .language = "en", .ahead = ahead}};
    Finger finger{game};

    Restaurant() { game.frames.drawn = 20; } // nobody looks
};
