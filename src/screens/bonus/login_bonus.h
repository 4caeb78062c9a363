/*
 * Declares the login calendar: the data of a day, the model that prepares all days, the cells and
 * view that draw them, and the dialog that takes the presses. Data flows one way, from the
 * server's reward through the model to the view. The position of a day in DataList is also the
 * position of its cell, and the stamp animation relies on that.
 */
#pragma once
#include "api/schema/definition.h"
#include "engine/bundles.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/motion/animator.h"
#include "ui/shell/dialogs.h"

// The calendar of a campaign: one treat for each day that the player looks in.

struct LoginBonusCellData { // a day
    ::ItemViewData ItemViewData;
    int Day = 0;
    std::string HeaderColor;
    // True for days before today's only; today itself is told apart by IsToday.
    bool IsReceived = false;
    bool IsToday = false;
};

struct LoginBonusModel {
    std::vector<LoginBonusCellData> DataList;
    // An index into DataList, not a day number. PlayIconAnimation uses it to pick the cell.
    int TodayIndex = 0;
    std::string BackgroundAsset;
    std::string VoiceAsset; // empty: nobody speaks

    void CreateDataList(const Definition::LoginBonusReward& serverReward);
};

class LoginBonusCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _icon)
    PART(QQuickItem, _todayHighlight)
    PART(QQuickItem, _header)
    PART(QQuickItem, _todayHeader)
    PART(QQuickItem, _todayHeaderImage)
    PART(QQuickItem, _day)
    PART(QQuickItem, _get)
public:
    using SelectableCell::SelectableCell;
    void SetData(const LoginBonusCellData& data);
};

class LoginBonusView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _bg)
    PARTS(LoginBonusCell, _cells)
    PART(UIAnimator, _getIconAnimator) // it lies on the stamp of today
    PART(UIButton, _button)
public:
    using BaseView::BaseView;
    void SetLoader(const AssetBundleLoader<Sprite>& sprites, const AssetBundleLoader<AudioClip>& voices);
    void SetView(const LoginBonusModel& model);
    void PlayIconAnimation(int index);

private:
    Task<> PlayVoice(std::string voiceAsset);
    AssetBundleLoader<Sprite> _spriteLoader;
    // Belongs to the view because PlayVoice reads it only after a delay, when SetView has long
    // returned.
    AssetBundleLoader<AudioClip> _audioLoader;
};

class LoginBonusDialog : public DialogOf<LoginBonusView, AsyncDialogBase> { // the first tap stamps, the second closes
public:
    void created() override;
    void SetData(const Definition::LoginBonusReward& serverReward, const AssetBundleLoader<Sprite>& spriteLoader,
                 const AssetBundleLoader<AudioClip>& audioLoader);
    // Back counts as a press, so it cannot pass over the stamp: the first one plays it, the next
    // one closes.
    void OnBackKey() override { Click(); }
    void Click();

private:
    LoginBonusModel _model;
    bool _playedIconAnimation = false;
};

PREFAB_KEYS(LoginBonusDays10, LoginBonusDays20)
