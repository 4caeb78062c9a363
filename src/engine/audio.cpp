/*
 * Plays music, effects and voices, and sets their volumes on the shared output. Music changes by a
 * cross fade between two sources, effects use a growing pool, and voices share one source, so a
 * new voice replaces the old. A task started in the constructor runs along and lowers everything
 * else while a voice is heard.
 */
#include "audio.h"
#include "data/saves.h"
#include <cmath>

static std::unique_ptr<AudioManager> instance;
static AudioOutput& output() { return *AudioOutput::get(); }

AudioManager& AudioManager::Instance() {
    if (!instance) instance.reset(new AudioManager);
    return *instance;
}

void AudioManager::End() {
    // The manager goes first, because its sources still hold clips; only then are the kept ones
    // released.
    instance.reset();
    AudioClip::releaseKept();
}

AudioManager::AudioManager() {
    SetVolumes({});
    _tasks.start(makeRoom());
}

void AudioManager::SetVolumes(const RestaurantSave& settings) {
    SetSeVolume(settings.SeVolumePercent);
    SetBgmVolume(settings.BgmVolumePercent);
    SetVoiceVolume(settings.VoiceVolumePercent);
}

void AudioManager::ChangeBgm(AudioClip audioClip, bool cutIn) {
    // Asking for the music that is already on does not start it over.
    if (!audioClip || audioClip.name() == CurrentClip().name()) return;
    if (!CurrentClip()) {
        _bgmBuffer[0].setClip(std::move(audioClip));
        _bgmBuffer[0].play();
        return;
    }
    // After the turn, index 0 is the source coming in and index 1 the one still playing. The
    // running fade is cancelled before the next one starts, so no two of them set the same
    // volumes.
    _bgmBuffer.IncrementIndex();
    _bgmBuffer[0].setClip(std::move(audioClip));
    _fade.renew();
    _tasks.start(crossFade(_bgmBuffer[0], _bgmBuffer[1], cutIn ? 0 : 1, _fade.token()));
}

// A cancelled fade leaves both volumes as they are: the next one takes over from there.
Task<> AudioManager::crossFade(AudioSource& fadeIn, AudioSource& fadeOut, double duration, CancelToken cancel) {
    fadeIn.setVolume(0);
    fadeIn.play();
    const float start = fadeOut.volume();
    const double begun = tasks::seconds;
    // A duration of 0 skips the loop, and with it the division, so a cut happens without waiting a
    // frame.
    for (double elapsed = 0; elapsed < duration - 1e-6; elapsed = tasks::seconds - begun) {
        const float t = float(elapsed / duration);
        fadeIn.setVolume(t);
        fadeOut.setVolume(start * (1 - t));
        co_await nextFrame(cancel);
    }
    fadeIn.setVolume(1);
    fadeOut.setVolume(0);
    fadeOut.stop();
}

void AudioManager::PlaySE(const AudioClip& se) {
    if (!se) return;
    for (auto& source : _seSources) // the same twice in one moment would only be twice as loud
        if (source->isPlaying() && source->clip() == se && source->time() < 0.05) return;
    // Takes an idle source and adds one only when all are busy.
    auto free = std::find_if(_seSources.begin(), _seSources.end(), [](auto& source) { return !source->isPlaying(); });
    if (free == _seSources.end()) free = _seSources.insert(free, std::make_unique<AudioSource>(AudioGroup::SE));
    (*free)->setClip(se);
    (*free)->play();
}

void AudioManager::PlayVoice(const AudioClip& voice) {
    if (!voice) return;
    _voiceSource.setClip(voice);
    _voiceSource.play();
}

// Whoever speaks is heard above a jingle: all else steps back by 8 dB, and comes again softly.
Task<> AudioManager::makeRoom() {
    for (float volume = 1;; co_await nextFrame()) {
        // A voice group at -80 is muted, and then nothing needs to step back.
        const bool heard = IsVoicePlaying() && output().groupLevel(AudioGroup::Voice) > -80;
        // Down takes about 6 frames, from 1 to 0.4, and back up about 30.
        const float next = std::clamp(volume + (heard ? -0.1f : 0.02f), 0.4f, 1.f);
        if (next != volume) output().setBesideVoice(volume = next);
    }
}

void AudioManager::PlayDeckVoice(const std::string& id) {
    PlayVoice(_audioLoader.GetAsset(AssetBundleName::DeckVoiceName(id)));
}
void AudioManager::PlayPromoteVoice(const std::string& id) {
    PlayVoice(_audioLoader.GetAsset(AssetBundleName::PromoteVoiceName(id)));
}

void AudioManager::playSalesVoice(const std::string& id, const char* moment) {
    const auto clip = _audioLoader.GetAsset("sales_" + id + moment);
    PlayVoice(clip ? clip : _audioLoader.GetAsset("sales_voice_" + id + moment)); // bundles know both names
}

Task<> AudioManager::loadSound() {
    for (auto& bundle : {AssetBundleName::DeckVoice, AssetBundleName::PromoteVoice, AssetBundleName::SalesVoice})
        co_await _audioLoader.LoadAllAssetAsync(bundle);
}

Task<> AudioManager::titleCall(std::string id) {
    PlayVoice(co_await _titleCallLoader.LoadAssetAsync(AssetBundleName::TitleCallVoiceBundleName(id),
                                                       AssetBundleName::TitleCallVoiceName(id)));
    // The loader is released only after the voice has ended, as the clip comes from it.
    co_await until([this] { return !IsVoicePlaying(); });
    _titleCallLoader.Release();
}

// In decibels, as the mixer of a stage desk has them: half the slider is 6 dB less.
static float level(int percent, float maxDb, float scale) {
    // Zero has no logarithm, so it is answered apart, with the lowest level. For music the scale
    // lowers the whole slider: 100 gives about -12 dB.
    if (percent <= 0) return -80;
    return std::clamp(20 * std::log10(float(std::min(percent, 100)) / 100 * scale), -80.f, maxDb);
}
void AudioManager::SetSeVolume(int percent) { output().setGroupLevel(AudioGroup::SE, level(percent, 1, 1)); }
void AudioManager::SetBgmVolume(int percent) { output().setGroupLevel(AudioGroup::BGM, level(percent, -4, 0.2524f)); }
void AudioManager::SetVoiceVolume(int percent) { output().setGroupLevel(AudioGroup::Voice, level(percent, 1, 1)); }
