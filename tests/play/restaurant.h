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

    void wait(const QString& what) { player.wait(what, 10); }
    void gone(const QString& what) { player.waitGone(what, 10); }
    void enterRestaurant() { // from the title, for the first time on this device
        player.tap("TitleView._touchBlocker");
        player.tap("TermsOfUseView._termsOfUse");
        wait("WebPageView._page");
        player.back();
        player.tap("TermsOfUseView._agree");
        player.tap("ConfirmDialogView._ok");
        player.wait("HomeView._store", 120);
        for (int news = 0; news < 2; ++news) {
            player.tap("NewsPopupView._close");
            gone("NewsPopupView._close");
        }
        player.tap("WebPageView._closeButton");
        gone("WebPageView._closeButton");
    }
};
