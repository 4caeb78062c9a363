// Two devices and one account, against the real server.
#include "data/local_data.h"
#include "player/user_manager.h"
#include "restaurant.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <QRegularExpression>

// Both devices live in one process: each is a data folder under the same temporary folder, and the
// game starts in "old". The server stays the same throughout.
struct Migration : Restaurant {
    void take(const std::string& device) { // as it lies there, switched off and on again
        // The folder changes before Init, so that the user manager starts over from the other
        // device's files and not from those of the last one.
        outside.dataFolder = folder.path + "/" + device;
        UserManager::Instance().Init();
        SceneTransitionManager::Instance().TransitionToTitle();
        wait("TitleView._titleMenu");
        finger.step(1);
    }
    void wait(const QString& what) { finger.wait(what, 10); }
    void gone(const QString& what) { finger.waitGone(what, 10); }
    // Looks in the printed screen for the part's name followed by text in quotes. The name is
    // escaped because its dot would match any character. A part that is not there, or shows no
    // text, gives an empty string.
    std::string shown(const QString& part) { // its words
        const auto match =
            QRegularExpression(QRegularExpression::escape(part) + " \"([^\"]*)\"").match(finger.print());
        return match.captured(1).toStdString();
    }
    void write(const QString& field, const std::string& text) {
        finger.tap(field);
        finger.type(qt(text));
    }
};

TEST_F(Migration, ARestaurantMovesToANewPhoneThatIsFull) {
    ASSERT_EQ(problem, "");
    finger.arrive();
    finger.tap("HomeView._homeMenu");
    finger.tap("HomeMenuView._profile");
    finger.tap("ProfileView._editName");
    write("NameEditView._nameField", "!");
    finger.tap("NameEditView._ok");
    gone("NameEditView._ok");
    finger.step(1);
    finger.back();
    gone("ProfileView._close");
    // Kept here, while the old device is still running, to be compared with what the profile shows
    // on the new one.
    const auto name = UserManager::Instance().Restaurant.UserName;
    EXPECT_EQ(name.size(), 9u); // "New boss", and "!" wherever the finger was
    finger.tap("HomeMenuView._migration");
    finger.tap("MigrationView._issueCode");
    wait("MigrationCodeView._migrationCode");
    // Both are read while the dialog is open; take() leaves these screens behind.
    const auto id = shown("MigrationCodeView._userId"), code = shown("MigrationCodeView._migrationCode");
    EXPECT_EQ(code.size(), 12u);

    take("new");
    finger.tap("TitleView._titleMenu");
    finger.tap("TitleMenuView._migration");
    write("MigrationInputView._userId", id);
    write("MigrationInputView._migrationCode", "wrong");
    finger.tap("MigrationInputView._migrate");
    finger.tap("MessageDialogView._button"); // and both are there to be corrected
    wait("MigrationInputView._migrate");
    EXPECT_EQ(UserManager::Instance().Account.Id, "");
    EXPECT_TRUE(finger.shows("WRONG"));
    finger.tap("MigrationInputView._close");
    gone("MigrationInputView._close");
    finger.tap("TitleMenuView._migration");
    // Both fields get the same copied text with both labels in it, so each has to pick out its own
    // part, and the code has to be accepted in small letters.
    std::string small = code;
    for (char& c : small) c = char(std::tolower(c));
    for (auto* field : {"MigrationInputView._userId", "MigrationInputView._migrationCode"})
        write(field, "ユーザーID: " + id + "\n引き継ぎコード: " + small); // as it was copied

    // A folder stands where the temporary file of the account save would go. With "x" inside it is
    // not empty, so it cannot simply be replaced by a file either.
    const auto inTheWay = folder.path + "/new/" + LocalSavePath::AccountSave + ".tmp";
    std::filesystem::create_directories(inTheWay + "/x"); // nothing can be written there now
    finger.tap("MigrationInputView._migrate");
    wait("no room");
    finger.tap("MessageDialogView._button");
    // The message has to disappear before it is awaited again, otherwise the second wait would be
    // content with the first message.
    gone("no room");
    wait("no room"); // still
    // The way is cleared while the message is still open, so the next press of its button can save
    // the account. The code is not typed again.
    std::filesystem::remove_all(inTheWay);
    finger.step(1);
    finger.tap("MessageDialogView._button");
    wait("has moved");
    finger.tap("MessageDialogView._button");
    gone("has moved");
    wait(qt("ID " + id));
    // Starting again from the same folder shows that the account reached the disk and not just the
    // memory of the running game.
    take("new"); // the file itself has it
    finger.arrive();
    finger.tap("HomeView._homeMenu");
    finger.tap("HomeMenuView._profile");
    finger.step(1);
    EXPECT_EQ(shown("ProfileView._userName"), name);

    take("old");
    // The old device still holds the account that has moved. Cancelling must leave its id alone;
    // only agreeing to the question gives it up.
    finger.tap("TitleView._touchBlocker");
    finger.tap("ConfirmDialogView._cancel"); // it lives elsewhere now; whoever wants to may begin anew here
    EXPECT_EQ(UserManager::Instance().Account.Id, id);
    finger.tap("TitleView._touchBlocker");
    finger.tap("ConfirmDialogView._ok");
    // The terms are awaited first, so that the answer has taken effect before the ids are
    // compared.
    wait("TermsOfUseView._agree");
    EXPECT_NE(UserManager::Instance().Account.Id, id);
}
