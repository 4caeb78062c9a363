/*
 * Plays built-in sounds for scene items: one kind through a source of its own, which can silence
 * the music meanwhile, the others through the shared manager.
 */
#include "audio_items.h"

static AudioClip named(const QString& name) {
    return name.isEmpty() ? AudioClip() : AudioClip::builtIn(name.toStdString());
}

void AudioSourcePlayer::started() {
    const AudioClip clip = named(_audioClip);
    if (!clip) return;
    _audioSource.setClip(clip);
    _audioSource.setLoop(_loop);
    _audioSource.play();
    if (_fadeOutInBgm) _tasks.start(makeRoom());
}

Task<> AudioSourcePlayer::makeRoom() {
    // Read before StopBgm, which replaces the music with silence.
    _currentClip = AudioManager::Instance().CurrentClip();
    AudioManager::Instance().StopBgm();
    co_await until([this] { return !_audioSource.isPlaying(); });
    bringMusicBack();
}

void AudioSourcePlayer::bringMusicBack() {
    // The exchange empties the field, so the destructor does not bring the same music back a
    // second time after the wait has ended normally.
    if (_currentClip) AudioManager::Instance().ChangeBgm(std::exchange(_currentClip, {}));
}

void SoundEffectPlayer::started() { AudioManager::Instance().PlaySE(named(_audioClip)); }

void AnimatorAudioListener::Play(int clipIndex) const {
    if (clipIndex >= 0 && clipIndex < _audioClipList.size())
        AudioManager::Instance().PlaySE(named(_audioClipList[clipIndex]));
}

#include "moc_audio_items.cpp"
