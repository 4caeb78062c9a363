/*
 * Runs the title screen, from the greeting voice to the way into the game. A tap starts login,
 * which may ask about a lost account before it calls LoginRoutine, then refreshes the shown id and
 * hands the status to route. There the terms, the tutorial question and the player's name come in
 * that order before home. Maintenance and a required update end in a message that leads back to
 * the title when it closes.
 */
#include "title.h"
#include "api/app_environment.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/general.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "terms_of_use.h"
#include "title_menu.h"
#include "ui/pages/web_view.h"
#include "ui/shell/dialogs.h"
#include <random>

void TitleModel::RefreshView() {
    // Instance is asked for the id only if a user exists; until then the id is empty. login calls
    // this again, since the account may have changed by then.
    _onUpdateTitle.push(
        {UserManager::IsUserExist() ? UserManager::Instance().Account.Id : "", AppEnvironment::Version()});
}

// What nobody shows any more is freed before new content comes.
static Task<> unloadUnusedAssets() {
    SpriteManager::Instance().Clear();
    AudioManager::Instance().Clear();
    AssetBundleCaching::Instance().RemoveUnusedAssetBundle();
    // Nothing is awaited here, but co_return is what makes this a coroutine, the form in which
    // LoginRoutine takes it.
    co_return;
}

void TitleModel::RequestLogin() {
    if (!_isLoading) mine.start(login());
}

// A restaurant that cannot be read is not given up without a word.
static Task<bool> beginAnew(const char* why) {
    auto* question = GlobalCanvas::MainStack()->Push<AsyncConfirmDialog>(Prefab::AsyncConfirmDialog);
    question->SetMessage(TextManager::Get(why), TextManager::Get("def_account_lost_ok"),
                         TextManager::Get("def_account_lost_cancel"));
    // co_await binds tighter than ==, so the dialog's answer is compared. Anything but Ok counts
    // as a refusal.
    co_return co_await question->WaitAsync() == UIDialogResult::Ok;
}

Task<> TitleModel::login() {
    struct Loading { // also after a failure: the title must take the next tap
        bool& flag;
        explicit Loading(bool& f) : flag(f) { flag = true; }
        ~Loading() { flag = false; }
    };
    LoginStatus status;
    {
        // Lives to the end of this block, so the flag is already down when route runs. The
        // co_return lines inside the block lower it as well.
        Loading loading(_isLoading);
        if (UserManager::Instance().Account.IsLost() && !co_await beginAnew("def_account_lost")) co_return;
        status = co_await LoginRoutine(unloadUnusedAssets);
        if (status == LoginStatus::AccountGone) {
            // A refusal leaves the user undeleted and skips route, so the title simply stays.
            // After a yes the user is deleted before the second try, whose status goes to route as
            // it is.
            if (!co_await beginAnew("def_account_gone")) co_return;
            UserManager::Instance().DeleteUser();
            status = co_await LoginRoutine(unloadUnusedAssets);
        }
    }
    RefreshView();
    co_await route(status);
}

PREFAB_KEYS(TutorialConfirm)

Task<> TitleModel::route(LoginStatus status) {
    auto& scenes = SceneTransitionManager::Instance();
    if (status == LoginStatus::Success || status == LoginStatus::Tutorial) {
        if (!co_await agreeToTerms()) {
            scenes.TransitionToTitle();
            co_return;
        }
        auto& player = UserManager::Instance();
        scenes.IsTutorial = status == LoginStatus::Tutorial;
        // Only a tutorial without progress asks. With a saved checkpoint of 2, for example, the
        // dialog is skipped and the player goes on to the name check and home.
        if (scenes.IsTutorial && player.User.Profile.SavedTutorialCheckPoint == 0) { // guided days, or straight in
            GlobalCanvas::MainStack()->Push(Prefab::TutorialConfirm);
            co_return;
        }
        if (player.Restaurant.UserName.empty()) { // nobody was asked for a name
            co_await player.RequestChangeNickName(TextManager::Get("def_username"));
            // Looked at again after the wait, because the request can end without a name. The
            // title then stays, and the next tap starts over with login.
            if (player.Restaurant.UserName.empty()) co_return;
        }
        scenes.CheckAssetBundleAndTransitionToHome(true);
    } else if (status == LoginStatus::Maintenance) {
        co_await checkMaintenance();
    } else if (status == LoginStatus::ShouldUpdateApplication) {
        auto* message = CreateMessage();
        message->SetMessage(TextManager::Get("def_require_update_app"));
        message->OnDialogClosed = [](UIDialogResult) {
            openStore();
            SceneTransitionManager::Instance().TransitionToTitle();
        };
    }
}

Task<bool> TitleModel::agreeToTerms() {
    auto& user = UserManager::Instance().User;
    // Read once, so that the version stored below is the one that was checked before the dialog. A
    // refusal stores nothing, and the question comes again at the next login.
    const int version = DataManager::General().terms_of_service_version;
    if (!user.Version.IsNeedTermsOfServiceAgreement(version)) co_return true;
    auto* dialog = GlobalCanvas::MainStack()->Push<TermsOfUseDialog>(Prefab::TermsOfUseDialog);
    if (co_await dialog->WaitAsync() != UIDialogResult::Ok) co_return false;
    user.Version.UpdateTermsOfServiceAgreementVersion(version);
    user.Save();
    co_return true;
}

Task<> TitleModel::checkMaintenance() {
    HttpAnswer notice;
    {
        // The inner block ends this before a message is pushed, so the sign covers the request
        // alone.
        const Held sign = outside.connecting();
        notice = co_await outside.http({.url = AppEnvironment::MaintenanceRoot()});
    }
    const auto toTitle = [](UIDialogResult) { SceneTransitionManager::Instance().TransitionToTitle(); };
    const bool answered = notice.kind == HttpAnswer::Answered && notice.status == 200;
    // The body should begin with the end time as a number. atoll gives 0 for text such as "soon",
    // so that case, a failed request and any status but 200 all get the plain message without a
    // time.
    if (const int64_t end = answered ? std::atoll(notice.body.c_str()) : 0; end > 0) {
        const auto time = DateUtil::FormatDateTime(end, TextManager::Get("def_maintenance_format"));
        auto* message = CreateMessageWithTitleNoButton();
        message->SetMessage(TextManager::Get("def_maintenance_title"),
                            TextManager::ReplaceWithKey("def_maintenance_finished_at", "date", time));
        message->OnDialogClosed = toTitle;
    } else {
        auto* message = CreateMessage();
        message->SetMessage(TextManager::Get("def_maintenance"));
        message->OnDialogClosed = toTitle;
    }
}

std::string TitleModel::GetTitleCallStaffAsset() {
    std::vector<std::string> callers;
    for (auto& staff : DataManager::Master.Staffs)
        if (staff.title_call > 0) callers.push_back(staff.asset_id);
    // The empty check has to come first, as a remainder by zero is undefined. With 3 callers, a
    // draw of 7 gives 7 % 3 = 1, the second one.
    return callers.empty() ? "" : callers[std::random_device{}() % callers.size()];
}

void TitleSceneController::SubscribeEvent() {
    View->OnClick().subscribe(mine, [this] {
        AudioManager::Instance().PlaySE(AudioClip::builtIn("title_tap"));
        Model->RequestLogin();
    });
    View->OnClickTitleMenu().subscribe(mine, [] { GlobalCanvas::MainStack()->Push(Prefab::TitleMenuDialog); });
    Model->OnUpdateTitle().subscribe(
        mine, [this](const TitleViewData& data) { View->SetUserInfo(data.Version, data.UserOpenId); });
}

void TitleSceneController::OnStart() {
    GlobalCanvas::ClearGuidesAndStories();
    // Started beside the scene: OnStart returns without waiting for the delay and the voice.
    mine.start(titleCall());
}

void TitleSceneController::OnPlayBGM() { AudioManager::Instance().ChangeBgm(AudioClip::builtIn("music_title")); }

Task<> TitleSceneController::titleCall() {
    co_await delay(0.4);
    const auto staff = TitleModel::GetTitleCallStaffAsset();
    if (staff.empty()) AudioManager::Instance().PlayVoice(AudioClip::builtIn("voice_title"));
    else AudioManager::Instance().PlayTitleCallOnce(staff);
}

PREFAB(Title, "screens/title/Title.qml", TitleSceneController)
