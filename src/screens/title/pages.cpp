/*
 * Opens the pages shared by several screens, in one of two ways. OpenWebView gets the address and
 * a title key directly, while openOutside first pushes a BrowserDialog and hands the address to
 * the system browser only if that dialog closes with Ok. The language is read at each call, so a
 * change of language counts from the next page opened.
 */
#include "pages.h"
#include "api/app_environment.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "ui/text.h"

static const std::string& language() { return Language::Current; }

static void openOutside(const std::string& url, const std::string& titleKey) {
    auto* dialog = GlobalCanvas::MainStack()->Push<BrowserDialog>(Prefab::BrowserDialog);
    dialog->SetTitle(TextManager::Get(titleKey));
    // The address is captured by value, because the callback runs after this function has
    // returned.
    dialog->OnDialogClosed = [url](UIDialogResult result) {
        if (result == UIDialogResult::Ok) openInSystemBrowser(url);
    };
}

void OpenPrivacyPolicy() { openOutside(AppEnvironment::LocalizePrivacyPolicy(language()), "def_privacy_policy"); }
void OpenHelp() { OpenWebView(AppEnvironment::LocalizedHelp(language()), "def_help"); }
void OpenSupport() { openOutside(AppEnvironment::LocalizedCustomerSupport(language()), "def_support"); }
void OpenLicenses() { OpenWebView(AppEnvironment::Licenses(), "def_licenses"); }
void OpenNews() {
    OpenWebView(AppEnvironment::LocalizedNews(language()), "def_news");
    auto& user = UserManager::Instance().User;
    user.News.UpdateLastViewed(DateUtil::UnixTimeNow());
    user.Save();
}
void OpenTermsOfUse() { OpenWebView(AppEnvironment::TermOfUse(language()), "def_tos"); }
void OpenMigrationGuide() {
    OpenWebView(AppEnvironment::LocalizedDeviceChangeGuide(language()), "ui_migration_guide");
}
void OpenEventNotice(const std::string& noticeId) {
    OpenWebView(AppEnvironment::LocalizedEventNotice(language(), noticeId), "def_news");
}

void BrowserDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Ok); });
    View->_cancel->OnClickAsObservableSingle().subscribe(mine, [this] { hide(UIDialogResult::Cancel); });
}
void BrowserDialog::SetTitle(const std::string& title) { setText(View->_title, title); }
void BrowserDialog::hide(UIDialogResult result) {
    // The answer is set first, so that whatever HideBase sets off already finds it. The back key
    // comes here with Cancel too, which leaves the browser closed.
    Result = result;
    HideBase();
}

PREFAB(BrowserDialog, "screens/title/Browser.qml", BrowserDialog)
