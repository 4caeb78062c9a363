/*
 * Declares the button bar shown over a story and the dialog for its settings. The bar does not act
 * on skip, log or the like itself: it passes the clicks on as streams, and its owner answers
 * through SetAuto and the two setters that enable buttons. The dialog's view only shows values,
 * while the dialog reads and stores them.
 */
#pragma once
#include "ui/controls/controls.h"
#include "ui/shell/dialogs.h"

// The buttons over a story; closed, only one of them shows.
class StoryMenu : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _menu)
    PART(QQuickItem, _closedMenu)
    PART(UIButton, _skip)
    PART(UIButton, _auto)
    PART(UIButton, _log)
    PART(UIButton, _hide)
    PART(UIButton, _setting)
    PART(UIButton, _showMenu)
    PART(UIButton, _hideMenu)
    Q_PROPERTY(bool open MEMBER _open NOTIFY changed)
    Q_PROPERTY(bool automatic MEMBER _isAuto NOTIFY changed)
public:
    using LivingItem::LivingItem;
    Stream<> OnClickSkip() const { return _skip->OnClickAsObservableSingle(); }
    // Only reports the tap. The state changes when SetAuto is called, which is then announced by
    // OnSetAuto.
    Stream<> OnClickAuto() const { return _auto->OnClickAsObservableSingle(); }
    Stream<> OnClickLog() const { return _log->OnClickAsObservableSingle(); }
    Stream<> OnClickHide() const { return _hide->OnClickAsObservableSingle(); }
    Stream<> OnClickSetting() const { return _setting->OnClickAsObservableSingle(); }
    Stream<bool> OnSetAuto() const { return _onSetAuto; }
    void SetMenu(bool show);
    void SetAuto(bool isAuto);
    // Lets the owner block a button for as long as its action is not possible.
    void SetSkipInteractable(bool on) { _skip->setInteractable(on); }
    void SetLogInteractable(bool on) { _log->setInteractable(on); }

signals:
    void changed();

protected:
    void created() override;

private:
    bool _open = false, _isAuto = false;
    Subject<bool> _onSetAuto;
};

double GetStoryTextSpeed(StoryTextSpeedType type); // seconds for a letter

// Shows the settings without storing them. It takes volumes in percent and converts them to slider
// steps itself.
class StorySettingDialogView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(UIButton, _reset)
    PART(UIButtonGroup, _textSpeedButtons)
    PART(UISlider, _bgm)
    PART(UISlider, _se)
    PART(UISlider, _voice)
    Q_PROPERTY(double pace READ pace NOTIFY paceChanged) // of the line that shows the speed
public:
    using BaseView::BaseView;
    double pace() const { return _pace; }
    void InitVolume(int bgm, int se, int voice);
    void ShowSpeed(StoryTextSpeedType type);

signals:
    void paceChanged();

private:
    // Matches the normal speed of GetStoryTextSpeed, until ShowSpeed sets the chosen one.
    double _pace = 0.05;
};

class StorySettingDialog : public DialogOf<StorySettingDialogView, UIStackBase> {
public:
    // In percent. It is divided by ten for the sliders, so it should stay a multiple of ten.
    static constexpr int MaxVolume = 100;
    void created() override;
    // Goes through Hide instead of just closing, because Hide also saves.
    void OnBackKey() override { Hide(); }

private:
    void Hide();
};

PREFAB_KEYS(StorySettingDialog)
