#pragma once
// Sounds that templates play by themselves, when they come to life or at a moment of an animation. Clips are named as
// the built-in sounds are.
#include "audio.h"
#include "frames.h"
#include "part.h"

class SoundItem : public QQuickItem, public Startable {
    Q_OBJECT
public:
    using QQuickItem::QQuickItem;

protected:
    bool ready() override { return isComponentComplete() && window() && isVisible(); }
};

// Plays a sound of its own from its start on; the music may make room for it as long as it lasts.
class AudioSourcePlayer : public SoundItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(QString, _audioClip, "")
    SETTING(bool, _loop, false)
    SETTING(bool, _fadeOutInBgm, false)
    using SoundItem::SoundItem;
    ~AudioSourcePlayer() override { bringMusicBack(); }

private:
    void started() override;
    Task<> makeRoom();
    void bringMusicBack();
    AudioSource _audioSource;
    AudioClip _currentClip; // the music to bring back
    Owner _tasks;
};

class SoundEffectPlayer : public SoundItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(QString, _audioClip, "")
    using SoundItem::SoundItem;

private:
    void started() override;
};

class AnimatorAudioListener : public QQuickItem {
    Q_OBJECT
    QML_ELEMENT
    SETTING(QStringList, _audioClipList, {})
    using QQuickItem::QQuickItem;
    Q_INVOKABLE void Play(int clipIndex) const; // called by animations
};
