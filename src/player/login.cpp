/*
 * Takes the player from the start of the game to a usable state and reports the outcome as one
 * LoginStatus. LoginRoutine registers when there is no valid user, and the id and password from
 * that go into the login that follows. The login answer then decides whether new content is
 * fetched, and the player's state is reset after that. Both account requests pass through check
 * and, when they fail, through failure, which picks the status and shows a dialog if one is due.
 */
#include "login.h"
#include "api/application_status.h"
#include "api/schema/account.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/text_manager.h"
#include "master_update.h"
#include "player/send.h"
#include "user_manager.h"

bool IsAccountGone(const RequestOutcome& login) {
    return login.ErrorCode == ApiErrorCode::UserNotFound || login.ErrorCode == ApiErrorCode::OpenIdInvalid;
}

// One message for each failure: those of the connection were told already, the others are told here or by the title.
static LoginStatus failure(const RequestOutcome& outcome) {
    if (outcome.Result == RequestResult::Maintenance) return LoginStatus::Maintenance;
    if (outcome.ErrorCode == ApiErrorCode::ApplicationVersionUpdateRequired)
        return LoginStatus::ShouldUpdateApplication;
    if (IsAccountGone(outcome)) return LoginStatus::AccountGone;
    if (outcome.Result == RequestResult::ServerError) ShowErrorDialog(outcome);
    return LoginStatus::Error;
}

// An answer that names no account is none: kept, it would leave the player with an empty restaurant.
template <class Account> static RequestOutcome check(const Answer<Account>& answer) {
    // A failed answer is passed on as it is; a successful one with an empty open_id turns into a
    // ServerError, for which failure shows a dialog.
    if (!answer || !answer->open_id.empty()) return answer;
    return {RequestResult::ServerError, ApiErrorCode::ResponseSchemaValidationFailed};
}

Task<LoginStatus> LoginRoutine(std::function<Task<>()> sweep) {
    auto& player = UserManager::Instance();
    player.AssetBundle.UpdateAssetCacheStatus([](const AssetBundleInfo& info) {
        return outside.bundleCached && outside.bundleCached(info.name, info.assetHash);
    });
    // Keeps send from showing dialogs of its own, as failure deals with these two requests.
    const SendOptions quiet{.PreventErrorDialog = true, .PreventMaintenanceDialog = true};
    bool resourceUpdated = false;
    {
        const Held sign = outside.connecting();
        if (!player.IsValidUser()) {
            const auto account =
                co_await send<ApiName::AccountRegister>({.device = ApplicationStatus::ApiDeviceInfo("")}, quiet);
            // Nothing is stored before the answer has passed check, so a failed registration
            // leaves the account as it was.
            if (const auto outcome = check(account); !outcome) co_return failure(outcome);
            player.Account.InitUserAccount(account->open_id, account->password);
            LocalData::Delete(LocalSavePath::Night); // of an account that is lost
            player.User.Save();
            // An account that could not be kept does not stop the login; the player is told and
            // goes on.
            if (!player.Account.IsKept()) outside.systemMessage(TextManager::Get("def_account_not_saved"), {});
        }
        const auto login = co_await send<ApiName::AccountLogin>(
            {.open_id = player.Account.Id,
             .password = player.Account.Password,
             .device = ApplicationStatus::ApiDeviceInfo(player.User.Profile.DeviceToken)},
            quiet);
        if (const auto outcome = check(login); !outcome) co_return failure(outcome);
        player.Restaurant.UpdateUserName(login->nickname);
        resourceUpdated = login->resource_updated;
        if (login->asset) player.AssetBundle.UpdateManifest(*login->asset);
        player.AssetBundle.Save();
        player.IsTutorialFinished = login->tutorial_completed;
    }
    outside.analyticsUser(player.Account.Id);
    // This ends the routine even after a login that succeeded, before new content is read.
    if (ApplicationStatus::ShouldUpdateApplication) co_return LoginStatus::ShouldUpdateApplication;
    co_await player.RequestReadScenario();
    co_await sweep();
    if (resourceUpdated) {
        // No dialog is needed here, as UpdateFromRemoteResource has told the player already.
        if (!co_await UpdateFromRemoteResource()) co_return LoginStatus::Error;
        DataManager::Save();
    }
    // Every login reads the player's state anew: that heals what a failed request left behind.
    player.ResetStatus();
    player.StaffRoom.ClearStaffCellDataCache();
    ApplicationStatus::SaveLogin();
    co_return player.IsTutorialFinished ? LoginStatus::Success : LoginStatus::Tutorial;
}
