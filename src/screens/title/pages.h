#pragma once
#include "ui/pages/web_view.h"
#include "ui/shell/dialogs.h"

// The pages that several screens open. Some are drawn in the game; for others the player is asked before the browser
// opens.
void OpenPrivacyPolicy();
void OpenHelp();
void OpenSupport();
void OpenLicenses();
void OpenNews(); // and remembers that the news were seen
void OpenTermsOfUse();
void OpenMigrationGuide();
void OpenEventNotice(const std::string& noticeId);

class BrowserDialog : public DialogOf<ConfirmDialogView, UIDialog<UIDialogResult>> {
public:
    void created() override;
    void SetTitle(const std::string& title);
    void OnBackKey() override { hide(UIDialogResult::Cancel); }

private:
    void hide(UIDialogResult result);
};

PREFAB_KEYS(BrowserDialog)
