/*
 * Puts the stored settings on the sliders and toggles and writes each change straight back to
 * them. Volumes reach the audio manager in the same handler, read from the settings after the
 * setter has run. The handlers don't call Save; that is left to Hide, which both the cross and the
 * back key go through.
 */
#include "option.h"
#include "engine/audio.h"
#include "player/user_manager.h"
#include "ui/text.h"

static RestaurantSave& settings() { return UserManager::Instance().User.Restaurant; }

void SoundSlider::created() {
    _slider->SetRange(0, 10);
    // The label shows the step and listeners get percent: step 7 is shown as "7" and pushed as 70.
    _slider->OnValueChanged().subscribe(mine, [this](int value) {
        SetLabel(value);
        _onValueChanged.push(value * 10);
    });
}
void SoundSlider::SetVolume(int volumePercent) {
    // Integer division drops the rest, so 75 percent becomes step 7; the label then takes what the
    // slider holds.
    _slider->SetValue(volumePercent / 10);
    SetLabel(_slider->Value());
}
void SoundSlider::SetLabel(int volume) { setText(_volumeLabel, std::to_string(volume)); }

void OptionDialog::created() {
    DialogOf::created();
    auto& audio = AudioManager::Instance();
    View->_bgm->OnValueChanged().subscribe(mine, [&](int volume) {
        settings().SetBgmVolumePercent(volume);
        audio.SetBgmVolume(settings().BgmVolumePercent);
    });
    View->_se->OnValueChanged().subscribe(mine, [&](int volume) {
        settings().SetSeVolumePercent(volume);
        audio.SetSeVolume(settings().SeVolumePercent);
    });
    View->_voice->OnValueChanged().subscribe(mine, [&](int volume) {
        settings().SetVoiceVolumePercent(volume);
        audio.SetVoiceVolume(settings().VoiceVolumePercent);
    });

    View->_notificationStamina->SetValue(settings().NotificationStamina);
    View->_notificationStamina->OnValueChange().subscribe(mine, [](bool on) { settings().NotificationStamina = on; });
    const auto option = [this](UIToggle* toggle, SettingOptionType type) {
        // The stored value goes in before the subscription, so this first SetValue has no handler
        // here to write it back.
        toggle->SetValue(settings().IsOptionEnabled(type));
        toggle->OnValueChange().subscribe(mine, [=](bool on) { settings().SetOptionEnabled(type, on); });
    };
    option(View->_openBazaarAfterSales, SettingOptionType::OpenBazaarAfterSales);
    option(View->_enableStoreOperationOption, SettingOptionType::EnableStoreOperationOption);
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(); });
}

void OptionDialog::started() {
    View->_bgm->SetVolume(settings().BgmVolumePercent);
    View->_se->SetVolume(settings().SeVolumePercent);
    View->_voice->SetVolume(settings().VoiceVolumePercent);
}

void OptionDialog::Hide() {
    UserManager::Instance().User.Save();
    HideBase();
}

PREFAB(OptionDialog, "screens/menu/Option.qml", OptionDialog)
#include "moc_option.cpp"
