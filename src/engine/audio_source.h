#pragma once
// Sounds and what plays them. Decoding happens on other threads; a source that is told to play a sound which is not
// ready yet begins as soon as it is.
#include "base/task.h"
#include <QByteArray>
#include <array>
#include <functional>
#include <memory>
#include <span>
#include <string>

class AudioOutput;

// A handle: copies share one decoded sound. The empty one plays nothing.
class AudioClip {
public:
    AudioClip() = default;
    AudioClip(std::string name, QByteArray file);      // Ogg, FLAC or WAV
    static AudioClip builtIn(const std::string& name); // read once for everybody; empty when there is none
    static AudioClip silence();
    static void releaseKept(); // at the end of the game: the sound card is closed with the last clip

    const std::string& name() const;
    double length() const; // seconds; 0 until it is decoded
    explicit operator bool() const { return _sound != nullptr; }
    bool operator==(const AudioClip&) const = default;

private:
    friend class AudioSource;
    struct Sound;
    static Task<> decode(std::weak_ptr<Sound> sound, QByteArray file);
    std::shared_ptr<Sound> _sound;
};

enum class AudioGroup { BGM, SE, Voice };

class AudioSource {
public:
    explicit AudioSource(AudioGroup group = AudioGroup::SE, bool loop = false);
    ~AudioSource();
    AudioSource(const AudioSource&) = delete;
    AudioSource& operator=(const AudioSource&) = delete;

    void setClip(AudioClip clip); // stops
    const AudioClip& clip() const { return _clip; }
    void setLoop(bool loop);
    void setVolume(float volume); // 0 to 1, below the group's
    float volume() const { return _volume; }

    void play(); // from the beginning, or on from a pause
    void pause();
    void stop();
    bool isPlaying() const; // also while its sound is still being decoded
    double time() const;    // seconds into the clip

private:
    friend class AudioOutput;
    Task<> begin(AudioClip clip);
    void applyVolume();
    std::shared_ptr<AudioOutput> _output;
    AudioClip _clip;
    AudioGroup _group;
    float _volume = 1;
    bool _loop, _wanted = false; // wanted: told to play, not begun yet
    unsigned _source = 0;
    Owner _loading;
};

// The sound card. Without one, and in tests, the sound is rendered frame by frame and goes nowhere: everything lasts
// as long as it would be heard. Open as long as a sound or a source lives.
class AudioOutput : public std::enable_shared_from_this<AudioOutput> {
public:
    static std::shared_ptr<AudioOutput> get();
    static inline bool useCard = false; // set before the first sound
    static constexpr int Rate = 48000;

    AudioOutput();
    ~AudioOutput();
    void setGroupLevel(AudioGroup group, float decibels);
    void setBesideVoice(float volume); // of music and effects, 0 to 1
    float groupLevel(AudioGroup group) const { return _levels[size_t(group)]; }
    static inline std::function<void(std::span<const short>)> heard; // what was rendered, left and right in turn

private:
    friend class AudioSource;
    float factor(AudioGroup group) const;
    Task<> render();
    std::array<float, 3> _levels{};
    float _besideVoice = 1;
    std::vector<AudioSource*> _sources;
    void* _device = nullptr;
    void* _context = nullptr;
    Owner _rendering;
};
