#pragma once
#include "audio_source.h"
#include "bundles.h"

struct RestaurantSave;

// The two music sources: 0 is the one that plays, 1 the other.
class AudioPlayBuffer {
public:
    AudioSource& operator[](int index) { return _buffer[size_t((index + _index) & Mask)]; }
    void IncrementIndex() { _index = (_index + 1) & Mask; }
    void StopAll() {
        for (auto& source : _buffer) source.stop();
    }

private:
    static constexpr int Mask = 1;
    std::array<AudioSource, 2> _buffer{AudioSource{AudioGroup::BGM, true}, AudioSource{AudioGroup::BGM, true}};
    int _index = 0;
};

// The one audio service: music that cross-fades, effects that overlap, one voice at a time, the player's volumes.
class AudioManager {
public:
    static AudioManager& Instance();
    static void End(); // before the application ends

    const AudioClip TapSe = AudioClip::builtIn("tap"), HideSe = AudioClip::builtIn("hide"),
                    TabSe = AudioClip::builtIn("tab");
    static AudioClip DefaultBgm() { return AudioClip::builtIn("music_home"); }

    void ChangeBgm(AudioClip audioClip, bool cutIn = false); // the same music, by name, goes on undisturbed
    void StopBgm(bool cutOut = false) { ChangeBgm(AudioClip::silence(), cutOut); }
    void PauseBGM() { _bgmBuffer[0].pause(); }
    void ResumeBGM() { _bgmBuffer[0].play(); }
    const AudioClip& CurrentClip() { return _bgmBuffer[0].clip(); }
    void CancelFade() { _fade.cancel(); }

    void PlaySE(const AudioClip& se);
    void PlayVoice(const AudioClip& voice); // cuts off the voice that speaks
    bool IsVoicePlaying() const { return _voiceSource.isPlaying(); }

    // Voices of the staff, from the bundles that every scene loads at its start. One that is missing stays silent.
    void PlayDeckVoice(const std::string& staffAssetId);
    void PlayPromoteVoice(const std::string& staffAssetId);
    void PlaySalesBeginVoice(const std::string& staffAssetId) { playSalesVoice(staffAssetId, "_begin"); }
    void PlaySalesTiredVoice(const std::string& staffAssetId) { playSalesVoice(staffAssetId, "_tired"); }
    void PlaySalesReportVoice(const std::string& staffAssetId) { playSalesVoice(staffAssetId, "_report"); }
    Call<> LoadSound() { return on(_tasks, loadSound()); }
    void Clear() { _audioLoader.Release(); }
    void PlayTitleCallOnce(const std::string& staffAssetId) { _tasks.start(titleCall(staffAssetId)); }

    void SetVolumes(const RestaurantSave& settings);
    void SetSeVolume(int volumePercent);
    void SetBgmVolume(int volumePercent);
    void SetVoiceVolume(int volumePercent);

private:
    AudioManager();
    Task<> crossFade(AudioSource& fadeIn, AudioSource& fadeOut, double duration, CancelToken cancel);
    Task<> makeRoom();
    Task<> loadSound();
    Task<> titleCall(std::string staffAssetId);
    void playSalesVoice(const std::string& staffAssetId, const char* moment);

    AudioPlayBuffer _bgmBuffer;
    std::vector<std::unique_ptr<AudioSource>> _seSources; // as many as sounded at the same time
    AudioSource _voiceSource{AudioGroup::Voice};
    AssetBundleLoader<AudioClip> _audioLoader, _titleCallLoader;
    CancelSource _fade;
    Owner _tasks;
};
