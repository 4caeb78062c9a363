/*
 * Works the buttons over a running story and the dialog for its text speed and volumes. The
 * buttons keep their state in properties that announce each change. The dialog writes a setting to
 * the player's data and applies it at the same moment, so it can be heard or seen at once, but
 * saves the data only when it closes.
 */
#include "story_menu_bar.h"
#include "engine/audio.h"
#include "player/user_manager.h"

void StoryMenu::created() {
    _showMenu->OnClickAsObservableSingle().subscribe(mine, [this] { SetMenu(true); });
    _hideMenu->OnClickAsObservableSingle().subscribe(mine, [this] { SetMenu(false); });
    SetMenu(false);
}
// Only the closed form is switched here; the rest can follow the open property, which is set
// before the signal.
void StoryMenu::SetMenu(bool show) {
    _open = show;
    _closedMenu->setVisible(!show);
    emit changed();
}
// Announces the state twice: to the properties, then to the listeners of OnSetAuto, who already
// find it updated. It pushes even if the value is the same as before.
void StoryMenu::SetAuto(bool isAuto) {
    _isAuto = isAuto;
    emit changed();
    _onSetAuto.push(isAuto);
}

// A line of 20 letters takes 2 seconds when slow, 1 at normal speed and 0.4 when fast. Any other
// value counts as normal.
double GetStoryTextSpeed(StoryTextSpeedType type) {
    return type == StoryTextSpeedType::Slow ? 0.1 : type == StoryTextSpeedType::Fast ? 0.02 : 0.05;
}

// The sliders count in tens of percent: 70 becomes 7. The division drops the rest, so 75 also
// shows as 7.
void StorySettingDialogView::InitVolume(int bgm, int se, int voice) {
    _bgm->SetValue(bgm / 10);
    _se->SetValue(se / 10);
    _voice->SetValue(voice / 10);
}
void StorySettingDialogView::ShowSpeed(StoryTextSpeedType type) {
    _textSpeedButtons->SetActiveButton(type == StoryTextSpeedType::Slow   ? "Slow"
                                       : type == StoryTextSpeedType::Fast ? "Fast"
                                                                          : "Normal");
    _pace = GetStoryTextSpeed(type);
    emit paceChanged();
}

void StorySettingDialog::created() {
    DialogOf::created();
    // A reference to the player's own settings, which the handlers below keep using after this
    // method has returned.
    auto& saved = UserManager::Instance().User.Restaurant;
    const auto setSpeed = [this, &saved](StoryTextSpeedType type) {
        saved.StoryTextSpeedType = type;
        View->ShowSpeed(type);
    };
    const auto setBgm = [&saved](int tens) {
        AudioManager::Instance().SetBgmVolume(saved.BgmVolumePercent = 10 * tens);
    };
    const auto setSe = [&saved](int tens) {
        AudioManager::Instance().SetSeVolume(saved.SeVolumePercent = 10 * tens);
    };
    const auto setVoice = [&saved](int tens) {
        AudioManager::Instance().SetVoiceVolume(saved.VoiceVolumePercent = 10 * tens);
    };
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { Hide(); });
    View->_reset->OnClickAsObservableSingle().subscribe(mine, [=, this] {
        setSpeed(StoryTextSpeedType::Normal);
        // Sets the values directly and then moves the sliders, so the reset does not depend on a
        // slider reporting a move made by code.
        for (auto& set :
             {std::function<void(int)>(setBgm), std::function<void(int)>(setSe), std::function<void(int)>(setVoice)})
            set(MaxVolume / 10);
        View->InitVolume(MaxVolume, MaxVolume, MaxVolume);
    });
    View->_textSpeedButtons->OnClick().subscribe(mine, [=](const std::string& name) {
        setSpeed(name == "Slow"   ? StoryTextSpeedType::Slow
                 : name == "Fast" ? StoryTextSpeedType::Fast
                                  : StoryTextSpeedType::Normal);
    });
    View->_bgm->OnValueChanged().subscribe(mine, setBgm);
    View->_se->OnValueChanged().subscribe(mine, setSe);
    View->_voice->OnValueChanged().subscribe(mine, setVoice);
    View->ShowSpeed(saved.StoryTextSpeedType);
    View->InitVolume(saved.BgmVolumePercent, saved.SeVolumePercent, saved.VoiceVolumePercent);
}

// The close button and the back key both end here, so either way the changes are saved before the
// dialog goes.
void StorySettingDialog::Hide() {
    UserManager::Instance().User.Save();
    HideBase();
}

PREFAB(StorySettingDialog, "screens/story/StorySetting.qml", StorySettingDialog)
#include "moc_story_menu_bar.cpp"
