// Two devices and one account, against the real server.
#include "data/local_data.h"
#include "player/user_manager.h"
#include "restaurant.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <QRegularExpression>

struct Migration : Restaurant {
    void take(const std::string& device) { // as it lies there, switched off and on again
        outside.dataFolder = folder.path + "/" + device;
        UserManager::Instance().Init();
        SceneTransitionManager::Instance().TransitionToTitle();
        wait("TitleView._titleMenu");
        player.step(1);
    }
    void wait(const QString& what) { player.wait(what, 10); }
    void gone(const QString& what) { player.waitGone(what, 10); }
    std::string shown(const QString& part) { // its words
        const auto match =
            QRegularExpression(QRegularExpression::escape(part) + " \"([^\"]*)\"").match(player.print());
        return match.captured(1).toStdString();
    }
    void write(const QString& field, const std::string& text) {
        player.tap(field);
        player.type(qt(text));
    }
};

TEST_F(Migration, ARestaurantMovesToANewPhoneThatIsFull) {
    ASSERT_EQ(problem, "");
    player.arrive();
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
    std::string small = code;
    for (char& c : small) c = char(std::tolower(c));
    for (auto* field : {"MigrationInputView._userId", "MigrationInputView._migrationCode"})
        write(field, "ユーザーID: " + id + "\n引き継ぎコード: " + small); // as it was copied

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
    player.arrive();
    player.tap("HomeView._homeMenu");
    player.tap("HomeMenuView._profile");
    player.step(1);
    EXPECT_EQ(shown("ProfileView._userName"), name);

    take("old");
    player.tap("TitleView._touchBlocker");
    player.tap("ConfirmDialogView._cancel"); // it lives elsewhere now; whoever wants to may begin anew here
    EXPECT_EQ(UserManager::Instance().Account.Id, id);
    player.tap("TitleView._touchBlocker");
    player.tap("ConfirmDialogView._ok");
    wait("TermsOfUseView._agree");
    EXPECT_NE(UserManager::Instance().Account.Id, id);
}
