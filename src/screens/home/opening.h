/*
 * Declares the two dialogs that can come before a day of sales: the final look at dishes and team,
 * and the offer to refill stamina. Each is a QML view with its parts and a dialog class that fills
 * it through SetData and closes with a result, which HomeModel reads in OnDialogClosed.
 */
#pragma once
#include "ui/controls/home_plates.h"
#include "ui/shell/dialogs.h"

// What stands between "Open up!" and the day. The steps are HomeModel's.

class HomeOpenConfirmView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(HomeSalesMenu, _homeSalesMenu)
    PART(UIButton, _ok)
    PART(UIButton, _cancel)
public:
    using BaseView::BaseView;
};

class HomeOpenConfirm : public DialogOf<HomeOpenConfirmView, UIDialog<UIDialogResult>> { // the last look at the day
public:
    void created() override;
    void SetData(const std::vector<UIViewData>& cookStaffs, const std::vector<UIViewData>& sellerStaffs,
                 const std::vector<UIViewData>& foods);
    // Going back counts as Cancel, so the day is not started.
    void OnBackKey() override { Hide(UIDialogResult::Cancel); }
    void Hide(UIDialogResult result);
};

class HomeStaminaRecoverView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _cancel)
    PART(UIButton, _recoverByPearl)
    PART(QQuickItem, _recoverText)
    PART(QQuickItem, _recoverCost)
    PART(QQuickItem, _movieContainer)
    PART(RewarededMovieButton, _recoverByMovie)
    PART(QQuickItem, _pearlHearts) // how much each way brings
    PART(QQuickItem, _movieHearts)
public:
    using BaseView::BaseView;
};

class HomeStaminaRecover
    : public DialogOf<HomeStaminaRecoverView, UIDialog<UIDialogResult>> { // Ok: pearls, Other: a film
public:
    void created() override;
    void SetData(int recoverCost, const RewardedMovieViewData& movieData);
    void OnBackKey() override { Hide(UIDialogResult::Cancel); }
    // Takes the result along because three buttons close this dialog and the caller must tell them
    // apart.
    void Hide(UIDialogResult result);
};

// The counterparts of the PREFAB lines in opening.cpp; a key needs both.
PREFAB_KEYS(HomeOpenConfirm, HomeRewardDialog, HomeStaminaRecover)
