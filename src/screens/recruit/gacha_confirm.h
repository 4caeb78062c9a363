/*
 * Declares the two dialogs that ask before a draw, one for free and paid pearls together and one
 * for paid pearls alone. Both share a view class, the buttons and show, and differ in their
 * SetPrice.
 */
#pragma once
#include "ui/shell/dialogs.h"

// A layout may lack the two optional parts; only GachaConfirm::SetPrice writes to them.
class GachaConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _cancel)
    PART(UIButton, _ok)
    OPTIONAL_PART(QQuickItem, _currentFreePearl) // not where only paid ones are taken
    OPTIONAL_PART(QQuickItem, _afterFreePearl)
    PART(QQuickItem, _currentPaidPearl)
    PART(QQuickItem, _afterPaidPearl)
    PART(QQuickItem, _buttonPrice)
    PART(QQuickItem, _shortageText)
    PART(QQuickItem, _noticeText)
public:
    using BaseView::BaseView;
};

// Before a draw: what it leaves in the purse.
class GachaConfirm : public DialogOf<GachaConfirmView, AsyncDialogBase> {
public:
    void created() override;
    void SetPrice(int currentFreePearl, int currentPaidPearl, int requiredPearl, const std::string& noticeText);
    // Going back counts as a refusal, so whoever waits for the dialog still gets an answer.
    void OnBackKey() override { SetResult(UIDialogResult::Cancel); }

protected:
    void show(int requiredPearl, const std::string& noticeText, bool shortage);
};

class GachaConfirmPaidOnly : public GachaConfirm {
public:
    // Hides the four-argument SetPrice of the base and is not virtual, so it has to be called
    // through this type.
    void SetPrice(int currentPearl, int requiredPearl, const std::string& noticeText);
};

PREFAB_KEYS(GachaConfirm, GachaConfirmPaidOnly)
