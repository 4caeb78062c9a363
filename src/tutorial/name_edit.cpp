/*
 * Drives the two dialogs around the start of the tutorial: one takes the player's name, the other
 * lets the player choose between the guided days and skipping them. Both turn a button press into
 * a dialog result. The name dialog's caller waits for that result and then reads InputtedName,
 * while the confirm dialog acts on it in its close handler.
 */
#include "name_edit.h"
#include "data/text_manager.h"
#include "home_model.h"
#include "player/name_validator.h"
#include "player/user_manager.h"
#include "ui/text.h"

void TutorialNameEditDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] {
        const std::string name = textOf(View->_nameField);
        // An empty or prohibited name sets no result, so the dialog stays open for another try.
        if (NameValidator::IsEmptyName(name)) return;
        if (NameValidator::ValidateName(name) == NameValidator::RestrictLevel::Prohibition)
            return CreateMessage(ParentUIStack)->SetMessage(TextManager::Get("ui_name_restriction"));
        // Stored before the result is set, because the result is what lets the waiting caller read
        // it.
        InputtedName = name;
        SetResult(UIDialogResult::Ok);
    });
}
void TutorialNameEditDialog::SetName(const std::string& name) { setText(View->_nameField, name); }

static Task<> skipTutorial() {
    auto& user = UserManager::Instance();
    user.User.UpdateTutorialCheckPoint(int(TutorialCheckPoint::Day3Gacha)); // if this fails, little is left to do
    if (co_await TutorialHomeModel::RequestTutorialFinish())
        SceneTransitionManager::Instance().CheckAssetBundleAndTransitionToHome(true);
    // Skipping passes over the name dialog, so a player without a name gets the default one.
    if (user.Restaurant.UserName.empty()) co_await user.RequestChangeNickName(TextManager::Get("def_username"));
}

void TutorialConfirmDialog::created() {
    DialogOf::created();
    OnDialogClosed = [](UIDialogResult result) {
        // Run in the canvas's scope, since this dialog is closing and the request must outlast it.
        if (result == UIDialogResult::Other) GlobalCanvas::Instance()->mine.start(skipTutorial());
        else SceneTransitionManager::Instance().CheckAssetBundleAndTransitionToHome(true);
    };
    const auto end = [this](UIDialogResult result) {
        Result = result;
        HideBase();
    };
    View->_go->OnClickAsObservableSingle().subscribe(mine, [=] { end(UIDialogResult::Ok); });
    View->_skip->OnClickAsObservableSingle().subscribe(mine, [=] { end(UIDialogResult::Other); });
}

PREFAB(TutorialNameEditDialog, "tutorial/NameEdit.qml", TutorialNameEditDialog)
PREFAB(TutorialConfirm, "tutorial/Confirm.qml", TutorialConfirmDialog)
#include "moc_name_edit.cpp"
