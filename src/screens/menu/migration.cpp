/*
 * Moves an account between devices, with one dialog that explains, one that shows the code and one
 * that takes it in. The input dialog gathers the id and code in its Result and hands them over
 * when it closes, which starts RequestMigration. That task first makes sure that the current data
 * can be saved, then redeems the code, stores the account it gets and returns to the title. A
 * refusal by the server leads back to the input dialog with the same entries.
 */
#include "migration.h"
#include "api/app_environment.h"
#include "api/schema/account.h"
#include "data/text_manager.h"
#include "engine/device.h"
#include "open.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "screens/title/pages.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"
#include <algorithm>

void MigrationDialog::created() {
    DialogOf::created();
    View->_issueCode->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Ok); });
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Cancel); });
    View->_guide->OnClickAsObservableSingle().subscribe(mine, OpenMigrationGuide);
}
// Result is set before hiding, because the close handler receives it.
void MigrationDialog::hide(UIDialogResult result) {
    Result = result;
    HideBase();
}

void MigrationCodeDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    for (auto* copy : {View->_copyButton1, View->_copyButton2})
        copy->OnClickAsObservableSingle().subscribe(mine, [this] { CopyToClipboard(); });
}
void MigrationCodeDialog::SetCode(const std::string& userId, const std::string& migrationCode) {
    setText(View->_userId, userId);
    setText(View->_migrationCode, migrationCode);
}
// Reads the text back from the view, so SetCode must have run first. Both copy buttons give the id
// and the code together.
void MigrationCodeDialog::CopyToClipboard() {
    Platform::CopyToClipboard("ユーザーID: " + textOf(View->_userId) +
                              "\n引き継ぎコード: " + textOf(View->_migrationCode));
}

static std::string upperCase(std::string text) { // letters and digits of ASCII
    // Plain arithmetic keeps the locale out of it: 'a' is 97, and 97 - 32 = 65 is 'A'. Digits and
    // the bytes of non-ASCII letters pass unchanged.
    std::ranges::transform(text, text.begin(), [](char c) { return c >= 'a' && c <= 'z' ? char(c - 32) : c; });
    return text;
}

void MigrationInputDialog::created() {
    DialogOf::created();
    // Wires one field to one member of Result through a pointer to member, so both inputs follow
    // the same rules.
    const auto writes = [this](UIInput* field, std::string MigrationData::* value) {
        const auto store = [=, this](const std::string& text) {
            Result.*value = upperCase(text);
            check();
        };
        field->OnEdit().subscribe(mine, store);
        // While typing, only Result holds the upper-case form. The field itself is rewritten when
        // editing ends, so the text doesn't change under the player's hands.
        field->OnEndEdit().subscribe(mine, [=, this](const std::string& text) {
            store(text);
            field->SetText(Result.*value);
        });
    };
    writes(View->_userId, &MigrationData::UserId);
    writes(View->_migrationCode, &MigrationData::MigrationCode);
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] {
        // Clears the entries, so closing doesn't hand over what was typed.
        Result = {};
        HideBase();
    });
    View->_migrate->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_replaces->setVisible(UserManager::IsUserExist());
    check();
}
void MigrationInputDialog::Set(const std::string& openId, const std::string& migrationCode) {
    // Fills Result directly, so it matches the fields without waiting for an edit.
    Result = {.MigrationCode = migrationCode, .UserId = openId};
    View->_userId->SetText(openId);
    View->_migrationCode->SetText(migrationCode);
    check();
}

// Finishes when the message is closed, so the loops that await it retry once per dismissal.
static Task<> tellNoRoom() {
    auto* message = GlobalCanvas::MainStack()->Push<AsyncMessageDialog>(Prefab::AsyncMessageDialog);
    message->SetMessage(TextManager::Get("def_disk_full"));
    co_await message->WaitAsync();
}

// Takes the entries by value, as the dialog that held them may be gone after the first suspension.
static Task<> RequestMigration(MigrationData entered) {
    auto& player = UserManager::Instance();
    // The code works once: without room for the account that it brings, it is not used up.
    while (!player.User.Save()) co_await tellNoRoom();
    const auto answer = co_await send<ApiName::MigrationMigrate>(
        {.migration_code = entered.MigrationCode, .open_id = entered.UserId, .application_version = outside.version},
        {.PreventErrorDialog = true});
    // Only a server error goes on to the message below. An answer without an id is treated as a
    // refusal too.
    if (!answer && answer.Result != RequestResult::ServerError) co_return; // the player was told
    if (!answer || answer->open_id.empty()) {
        auto* message = CreateMessage();
        message->SetMessage(
            TextManager::ReplaceWithKey("def_migration_error", "error", std::to_string(int(answer.ErrorCode))));
        message->OnDialogClosed = [=](UIDialogResult) { OpenMigrateDialog(entered.UserId, entered.MigrationCode); };
        co_return;
    }
    while (!player.MigrationUser(answer->open_id, answer->password)) co_await tellNoRoom();
    // Reached only after the new account has been stored, however many tries that took.
    auto* done = CreateMessage();
    done->SetMessage(TextManager::Get("def_migration_complete"));
    done->OnDialogClosed = [](UIDialogResult) { SceneTransitionManager::Instance().TransitionToTitle(); };
}

void OpenMigrateDialog(const std::string& userCode, const std::string& migrationCode) {
    auto* dialog = GlobalCanvas::MainStack()->Push<MigrationInputDialog>(Prefab::MigrationInputDialog);
    dialog->Set(userCode, migrationCode);
    dialog->OnDialogClosed = [](const MigrationData& entered) {
        // Runs on the canvas and not on the dialog, which is closing at this moment.
        if (entered.IsValid()) GlobalCanvas::Instance()->mine.start(RequestMigration(entered));
    };
}

PREFAB(MigrationDialog, "screens/menu/Migration.qml", MigrationDialog)
PREFAB(MigrationCodeDialog, "screens/menu/MigrationCode.qml", MigrationCodeDialog)
PREFAB(MigrationInputDialog, "screens/menu/MigrationInput.qml", MigrationInputDialog)
#include "moc_migration.cpp"
