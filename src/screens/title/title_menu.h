/*
 * Declares the title menu and the two dialogs that its account deletion passes through. Each view
 * names the parts it works with, and the class paired with it through DialogOf gives them their
 * behaviour. The menu builds on UIStackBase, whereas both deletion dialogs build on
 * AsyncDialogBase, so that a coroutine can wait for their result.
 */
#pragma once
#include "ui/controls/controls.h"
#include "ui/shell/dialogs.h"

class TitleMenuView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _migration)
    PART(UIButton, _news)
    PART(UIButton, _help)
    PART(UIButton, _cache)
    PART(UIButton, _privacyPolicy)
    PART(UIButton, _support)
    PART(UIButton, _credit)
    PART(UIButton, _deleteAccount)
public:
    using BaseView::BaseView;
};

class TitleMenu : public DialogOf<TitleMenuView, UIStackBase> {
protected:
    void started() override;

private:
    void resetCache();
    Task<> ProcessAccountDelete();
};

class AccountDeleteAgreementView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _okButton)
    PART(UIButton, _closeButton)
    PART(UICheckBox, _toggle)
public:
    using BaseView::BaseView;
};
class AccountDeleteAgreementDialog : public DialogOf<AccountDeleteAgreementView, AsyncDialogBase> {
public:
    /* Back ends the dialog with Cancel, just as the close button does, so the deletion waiting on
       it stops. */
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }

protected:
    void started() override;
};

class AccountDeleteConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _okButton)
    PART(UIButton, _cancelButton)
    PART(QQuickItem, _userName)
    PART(QQuickItem, _userId)
    PART(QQuickItem, _restaurantLevel)
    PART(QQuickItem, _paidRuby)
    PART(QQuickItem, _freeRuby)
public:
    using BaseView::BaseView;
};
class AccountDeleteConfirmDialog : public DialogOf<AccountDeleteConfirmView, AsyncDialogBase> {
public:
    /* Fills the parts once; later changes to the account do not reach the dialog. */
    void SetProfile(const std::string& userName, const std::string& userId, int restaurantLevel, int paidPearl,
                    int freePearl);
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }

protected:
    void started() override;
};

PREFAB_KEYS(TitleMenuDialog, AccountDeleteAgreementDialog, AccountDeleteConfirmDialog)
