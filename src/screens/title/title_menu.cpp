/*
 * Wires the buttons of the title screen's menu and runs the account deletion behind one of them.
 * Deletion is a single coroutine that awaits one dialog after another: the agreement first, then a
 * login whose answer fills the confirmation, and only after that does DeleteUser run and the
 * player return to the title. The two dialogs report through SetResult, which is what WaitAsync
 * hands to the coroutine, and any result but Ok ends it with nothing deleted.
 */
#include "title_menu.h"
#include "api/application_status.h"
#include "api/schema/account.h"
#include "data/data_manager.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "pages.h"
#include "player/login.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/menu/open.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"

void TitleMenu::started() {
    const auto opens = [this](UIButton* button, auto action) {
        button->OnClickAsObservableSingle().subscribe(mine, action);
    };
    opens(View->_close, [this] { HideBase(); });
    opens(View->_news, OpenNews);
    opens(View->_help, OpenHelp);
    opens(View->_privacyPolicy, OpenPrivacyPolicy);
    opens(View->_support, OpenSupport);
    opens(View->_credit, OpenLicenses);
    opens(View->_cache, [this] { resetCache(); });
    opens(View->_deleteAccount, [this] { mine.start(ProcessAccountDelete()); });
    opens(View->_migration, [] { OpenMigrateDialog(); });
    // Decided once, when the menu starts. The && keeps IsValidUser from being asked when there is
    // no user.
    View->_deleteAccount->setVisible(UserManager::IsUserExist() && UserManager::Instance().IsValidUser());
}

void TitleMenu::resetCache() {
    const auto title = TextManager::Get("def_cache");
    auto* dialog = CreateConfirmWithTitleDialogLarge();
    dialog->SetMessage(TextManager::Get("def_cache_body"), title, title);
    // Captures nothing, so the handler does not depend on the menu still being there when the
    // answer comes.
    dialog->OnDialogClosed = [](UIDialogResult result) {
        if (result != UIDialogResult::Ok) return;
        DataManager::ResetUpdateAt();
        UserManager::Instance().DeleteAssetBundleSave();
    };
}

Task<> TitleMenu::ProcessAccountDelete() {
    auto* stack = GlobalCanvas::MainStack();
    auto& user = UserManager::Instance();
    if (co_await stack->Push<AccountDeleteAgreementDialog>(Prefab::AccountDeleteAgreementDialog)->WaitAsync() !=
        UIDialogResult::Ok)
        co_return;
    // A copy, so that the id stays the same across the waits below.
    const std::string id = user.Account.Id;
    // The usual error dialog is held back because a failed login has two meanings here: an account
    // that is already gone goes straight on to DeleteUser, with no profile to confirm, while any
    // other failure is shown below and stops the deletion.
    const auto login = co_await send<ApiName::AccountLogin>(
        {.open_id = id,
         .password = user.Account.Password,
         .device = ApplicationStatus::ApiDeviceInfo(user.User.Profile.DeviceToken)},
        {.PreventErrorDialog = true});
    if (login) {
        // An answer without a currency gives a default VirtualCurrency, so the amounts can still
        // be read.
        const auto pearls = login->virtual_currency.value_or(Definition::VirtualCurrency{});
        auto* confirm = stack->Push<AccountDeleteConfirmDialog>(Prefab::AccountDeleteConfirmDialog);
        confirm->SetProfile(login->nickname, id, user.Restaurant.GetRestaurantLevel(), pearls.paid_amount,
                            pearls.free_amount);
        if (co_await confirm->WaitAsync() != UIDialogResult::Ok) co_return;
    } else if (!IsAccountGone(login)) {
        ShowErrorDialog(login);
        co_return;
    }
    user.DeleteUser();
    AnalyticsManager::Instance().OptOut();
    auto* done = CreateMessageWithTitle();
    done->SetMessage(TextManager::Get("def_account_delete_complete_title"),
                     TextManager::Get("def_account_delete_complete_body"));
    done->OnDialogClosed = [](UIDialogResult) { SceneTransitionManager::Instance().TransitionToTitle(); };
}

void AccountDeleteAgreementDialog::started() {
    // The button starts disabled and then follows the checkbox both ways: taking the tick away
    // disables it again.
    View->_okButton->setInteractable(false);
    View->_toggle->OnValueChange().subscribe(mine, [this](bool on) { View->_okButton->setInteractable(on); });
    View->_okButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_closeButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}

void AccountDeleteConfirmDialog::started() {
    View->_okButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
    View->_cancelButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Cancel); });
}
// The parts called Ruby take the pearl amounts. An empty name is replaced by a standard text, so
// the line is not left blank.
void AccountDeleteConfirmDialog::SetProfile(const std::string& userName, const std::string& userId,
                                            int restaurantLevel, int paidPearl, int freePearl) {
    setText(View->_userName, userName.empty() ? TextManager::Get("def_username") : userName);
    setText(View->_userId, userId);
    setText(View->_restaurantLevel, std::to_string(restaurantLevel));
    setText(View->_paidRuby, Word::FormatNumber(paidPearl));
    setText(View->_freeRuby, Word::FormatNumber(freePearl));
}

PREFAB(TitleMenuDialog, "screens/title/TitleMenu.qml", TitleMenu)
PREFAB(AccountDeleteAgreementDialog, "screens/title/AccountDeleteAgreement.qml", AccountDeleteAgreementDialog)
PREFAB(AccountDeleteConfirmDialog, "screens/title/AccountDeleteConfirm.qml", AccountDeleteConfirmDialog)
#include "moc_title_menu.cpp"
