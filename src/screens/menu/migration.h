#pragma once
#include "ui/controls/input.h"
#include "ui/shell/dialogs.h"

// The way of an account to another device: a code on the old one, and both entered on the new one.

class MigrationView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _issueCode)
    PART(UIButton, _close)
    PART(UIButton, _guide)
public:
    using BaseView::BaseView;
};
class MigrationDialog : public DialogOf<MigrationView, UIDialog<UIDialogResult>> { // Ok: the player wants the code
public:
    void created() override;
    void OnBackKey() override { hide(UIDialogResult::Cancel); }

private:
    void hide(UIDialogResult result);
};

class MigrationCodeView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(QQuickItem, _userId)
    PART(QQuickItem, _migrationCode)
    PART(UIButton, _copyButton1)
    PART(UIButton, _copyButton2)
public:
    using BaseView::BaseView;
};
class MigrationCodeDialog : public DialogOf<MigrationCodeView, UIStackBase> {
public:
    void created() override;
    void SetCode(const std::string& userId, const std::string& migrationCode);
    void OnBackKey() override {}

private:
    void CopyToClipboard();
};

struct MigrationData {
    static constexpr int MigrationCodeLength = 12, OpenIdLength = 10;
    std::string MigrationCode, UserId;
    bool IsValid() const { return !UserId.empty() && !MigrationCode.empty(); }
};

class MigrationInputView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _migrate)
    PART(UIInput, _userId)
    PART(UIInput, _migrationCode)
    PART(QQuickItem, _replaces) // shown to whoever has a restaurant here
public:
    using BaseView::BaseView;
};
// Hands back what was entered, also when the player leaves with the back key; nothing after a tap on the cross.
class MigrationInputDialog : public DialogOf<MigrationInputView, UIDialog<MigrationData>> {
public:
    void created() override;
    void Set(const std::string& openId, const std::string& migrationCode);

private:
    void check() { View->_migrate->setInteractable(Result.IsValid()); }
};

PREFAB_KEYS(MigrationDialog, MigrationCodeDialog, MigrationInputDialog)
