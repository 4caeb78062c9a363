/*
 * Declares the settings dialog and the volume slider it uses three times. The slider converts
 * between its own steps of ten and percent, so that the dialog and the settings deal in percent
 * alone.
 */
#pragma once
#include "ui/controls/controls.h"
#include "ui/shell/dialogs.h"

class SoundSlider : public LivingItem { // in tenths
    Q_OBJECT
    QML_ELEMENT
    PART(UISlider, _slider)
    PART(QQuickItem, _volumeLabel)
public:
    using LivingItem::LivingItem;
    void SetVolume(int volumePercent);
    // Takes a step from 0 to 10, not percent as SetVolume does.
    void SetLabel(int volume);
    Stream<int> OnValueChanged() const { return _onValueChanged; } // in percent

protected:
    void created() override;

private:
    // Carries multiples of ten, from 0 to 100.
    Subject<int> _onValueChanged;
};

class OptionView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _close)
    PART(SoundSlider, _bgm)
    PART(SoundSlider, _se)
    PART(SoundSlider, _voice)
    PART(UIToggle, _notificationStamina)
    PART(UIToggle, _openBazaarAfterSales)
    PART(UIToggle, _enableStoreOperationOption)
public:
    using BaseView::BaseView;
};

// Sound and habits: heard at once, written when the dialog closes.
class OptionDialog : public DialogOf<OptionView, UIStackBase> {
public:
    void created() override;
    void Hide();
    void OnBackKey() override { Hide(); }

protected:
    void started() override;
};

PREFAB_KEYS(OptionDialog)
