// Two devices and one account, against the real server.
#include "app/script.h"
#include "app/server_process.h"
#include "data/local_data.h"
#include "player/user_manager.h"
#include "support/temporary_folder.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <QRegularExpression>
#include <gtest/gtest.h>

struct Migration : testing::Test {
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

    void take(const std::string& device) { // as it lies there, switched off and on again
        outside.dataFolder = folder.path + "/" + device;
        UserManager::Instance().Init();
        SceneTransitionManager::Instance().TransitionToTitle();
        wait("TitleView._titleMenu");
        player.step(1);
    }
    void enterRestaurant() {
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
    std::string shown(const QString& part) { // its words
        const auto match =
            QRegularExpression(QRegularExpression::escape(part) + " \"([^\"]*)\"").match(player.print());
        return match.captured(1).toStdString();
    }
    void wait(const QString& what) { player.wait(what, 10); }
    void gone(const QString& what) { player.waitGone(what, 10); }
    void write(const QString& field, const std::string& text) {
        player.tap(field);
        player.type(qt(text));
    }
};

TEST_F(Migration, ARestaurantMovesToANewPhoneThatIsFull) {
    ASSERT_EQ(problem, "");
    game.open(Prefab::Title);
    player.step(1);
    enterRestaurant();
    player.tap("HomeView._homeMenu");
    player.tap("HomeMenuView._profile");
    player.tap("ProfileView._editName");
    write("NameEditView._nameField", "!");
    player.tap("NameEditView._ok");
    gone("NameEditView._ok");
    player.step(1);
    player.back();
    gone("ProfileView._close");
    const auto name = UserManager::Instance().Restaurant.UserName;
    EXPECT_EQ(name.size(), 9u); // "New boss", and "!" wherever the finger was
    player.tap("HomeMenuView._migration");
    player.tap("MigrationView._issueCode");
    wait("MigrationCodeView._migrationCode");
    const auto id = shown("MigrationCodeView._userId"), code = shown("MigrationCodeView._migrationCode");
    EXPECT_EQ(code.size(), 12u);

    take("new");
    player.tap("TitleView._titleMenu");
    player.tap("TitleMenuView._migration");
    write("MigrationInputView._userId", id);
    write("MigrationInputView._migrationCode", "wrong");
    player.tap("MigrationInputView._migrate");
    player.tap("MessageDialogView._button"); // and both are there to be corrected
    wait("MigrationInputView._migrate");
    EXPECT_EQ(UserManager::Instance().Account.Id, "");
    EXPECT_TRUE(player.shows("WRONG"));
    player.tap("MigrationInputView._close");
    gone("MigrationInputView._close");
    player.tap("TitleMenuView._migration");
    write("MigrationInputView._userId", id);
    std::string small = code;
    for (char& c : small) c = char(std::tolower(c));
    write("MigrationInputView._migrationCode", small);

    const auto inTheWay = folder.path + "/new/" + LocalSavePath::AccountSave + ".tmp";
    std::filesystem::create_directories(inTheWay + "/x"); // nothing can be written there now
    player.tap("MigrationInputView._migrate");
    wait("no room");
    player.tap("MessageDialogView._button");
    gone("no room");
    wait("no room"); // still
    std::filesystem::remove_all(inTheWay);
    player.step(1);
    player.tap("MessageDialogView._button");
    wait("has moved");
    player.tap("MessageDialogView._button");
    gone("has moved");
    wait(qt("ID " + id));
    take("new"); // the file itself has it
    enterRestaurant();
    player.tap("HomeView._homeMenu");
    player.tap("HomeMenuView._profile");
    player.step(1);
    EXPECT_EQ(shown("ProfileView._userName"), name);

    take("old");
    player.tap("TitleView._touchBlocker");
    wait("MessageDialogView._button"); // it lives elsewhere now
}
