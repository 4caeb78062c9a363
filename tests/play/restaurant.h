#pragma once
// The whole game in one test, against the real server.
#include "app/script.h"
#include "app/server_process.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

struct Restaurant : testing::Test {
    TemporaryFolder folder;
    ServerProcess server;
    std::string problem = server.start({.program = TARVIK_BUILD "/server/tarvik-server",
                                        .data = folder.path + "/server",
                                        .content = TARVIK_BUILD "/content",
                                        .test = true});
    Game game{{.data = folder.path + "/old",
               .content = TARVIK_BUILD "/content",
               .templates = "src",
               .server = server.address(),
               .language = "en"}};
    Player player{game};

    Restaurant() { game.frames.drawn = 20; } // nobody looks
};
