/*
 * Decodes sound files on a worker thread into OpenAL buffers and plays them through sources that
 * share one output. A clip is a handle on a Sound; playing waits for that sound's decoding, then
 * attaches its buffer and starts the source. Sounds and sources both hold the output, so device
 * and context stay open until the last of them is gone. Loudness is the source's own volume times
 * the level of its group and, except for voices, the factor beside a voice. Without a card the
 * output renders the mix itself, frame by frame, so that sounds still come to their end.
 */
#include "audio_source.h"
#include "base/log.h"
#include "base/outside.h"
#include "worker.h"
#include <AL/al.h>
#include <AL/alc.h>
#include <AL/alext.h>
#include <QFile>
#include <cmath>
#include <cstring>
#include <fcntl.h>
#include <map>
#include <sndfile.h>
#include <unistd.h>

struct AudioClip::Sound {
    std::shared_ptr<AudioOutput> output = AudioOutput::get();
    std::string name;
    ALuint buffer = 0;
    double length = 0;
    Call<> decoded; // without a buffer when it could not be read
    // The body runs before the members go, so the output and its context still exist when the
    // buffer is deleted.
    ~Sound() {
        if (buffer) alDeleteBuffers(1, &buffer);
    }
};

namespace {
// Compared with the frames of a file, whatever its rate: 57,600,000 are 20 minutes at 48000 Hz,
// but only 10 at 96000.
constexpr sf_count_t LongestSound = 20 * 60 * AudioOutput::Rate; // samples

struct Samples {
    std::vector<short> data;
    int channels = 1, rate = AudioOutput::Rate;
};

struct Reading { // a file in memory
    QByteArray bytes;
    sf_count_t at = 0;
};
// In the order libsndfile expects: length, seek, read, write, tell. Writing reports 0 bytes, since
// a Reading is only read.
SF_VIRTUAL_IO memory = {
    [](void* r) { return sf_count_t(static_cast<Reading*>(r)->bytes.size()); },
    [](sf_count_t to, int from, void* p) {
        auto& r = *static_cast<Reading*>(p);
        const sf_count_t size = r.bytes.size();
        // A seek beyond either end stops at that end, so the position stays within 0 and the size
        // and the read below never gets a negative count. In 100 bytes, -10 from the end gives 90
        // and +10 gives 100.
        return r.at = std::clamp<sf_count_t>(to + (from == SEEK_CUR ? r.at : from == SEEK_END ? size : 0), 0, size);
    },
    [](void* to, sf_count_t count, void* p) {
        auto& r = *static_cast<Reading*>(p);
        count = std::min<sf_count_t>(count, r.bytes.size() - r.at);
        memcpy(to, r.bytes.data() + r.at, size_t(count));
        r.at += count;
        return count;
    },
    [](const void*, sf_count_t, void*) { return sf_count_t(0); },
    [](void* r) { return static_cast<Reading*>(r)->at; }};

// Gives no samples for a file that cannot be opened, has more than two channels or is too long;
// upload turns that into buffer 0.
Samples decode(QByteArray file) {
    Reading reading{std::move(file)};
    SF_INFO info{};
    SNDFILE* sound = sf_open_virtual(&memory, SFM_READ, &info, &reading);
    if (!sound) return {};
    Samples samples{{}, info.channels, info.samplerate};
    if (info.channels >= 1 && info.channels <= 2 && info.frames > 0 && info.frames <= LongestSound) {
        // Without clipping, decoded peaks above full scale would wrap round to the opposite sign
        // when they become shorts.
        sf_command(sound, SFC_SET_CLIPPING, nullptr, SF_TRUE);
        samples.data.resize(size_t(info.frames) * size_t(info.channels));
        // Cut to the frames that were really read: a truncated file can announce more than it
        // holds.
        samples.data.resize(size_t(sf_readf_short(sound, samples.data.data(), info.frames)) * size_t(info.channels));
    }
    sf_close(sound);
    return samples;
}

ALuint upload(const Samples& samples) {
    if (samples.data.empty()) return 0;
    ALuint buffer = 0;
    alGenBuffers(1, &buffer);
    alBufferData(buffer, samples.channels == 2 ? AL_FORMAT_STEREO16 : AL_FORMAT_MONO16, samples.data.data(),
                 ALsizei(samples.data.size() * sizeof(short)), samples.rate);
    return buffer;
}
} // namespace

AudioClip::AudioClip(std::string name, QByteArray file) : _sound(std::make_shared<Sound>()) {
    static auto* decoding = new Owner; // not the clip's own: a buffer that comes too late is freed there
    _sound->name = std::move(name);
    _sound->decoded = on(*decoding, decode(_sound, std::move(file)));
}

Task<> AudioClip::decode(std::weak_ptr<Sound> wanted, QByteArray file) {
    struct Done {
        ALuint buffer = 0;
        double length = 0;
    };
    // The job holds the output itself, so the context outlives the upload even when the last clip
    // is dropped meanwhile. The context is current for the whole process, which lets another
    // thread upload.
    const auto done = co_await inBackground([file = std::move(file), output = AudioOutput::get()] {
        const Samples samples = ::decode(file);
        // The data counts both channels: 96000 shorts in stereo at 48000 Hz last one second.
        return Done{upload(samples), double(samples.data.size()) / samples.channels / samples.rate};
    });
    if (auto sound = wanted.lock()) {
        if (!done.buffer) logWarning("The sound \"", sound->name, "\" cannot be read.");
        sound->buffer = done.buffer;
        sound->length = done.length;
    } else if (done.buffer) {
        alDeleteBuffers(1, &done.buffer);
    }
}

static std::vector<AudioClip> kept; // effects; a piece of music takes too much room to stay when nobody plays it

void AudioClip::releaseKept() { kept.clear(); }

AudioClip AudioClip::builtIn(const std::string& name) {
    static std::map<std::string, std::weak_ptr<Sound>> known;
    AudioClip clip;
    // The map holds weak pointers: a clip that is kept or in use is shared, one that everybody let
    // go of is read again.
    clip._sound = known[name].lock();
    if (clip) return clip;
    QFile file(QString::fromStdString(outside.builtinFolder + "/sound/" + name + ".ogg"));
    if (!file.open(QFile::ReadOnly)) {
        logWarningOnce("There is no built-in sound \"", name, "\".");
        return {};
    }
    clip = AudioClip(name, file.readAll());
    known[name] = clip._sound;
    if (file.size() < 100'000) kept.push_back(clip);
    return clip;
}

AudioClip AudioClip::silence() {
    static std::weak_ptr<Sound> known;
    AudioClip clip;
    clip._sound = known.lock();
    if (clip) return clip;
    clip._sound = std::make_shared<Sound>();
    clip._sound->name = "silence";
    // 4800 zero samples, a tenth of a second.
    clip._sound->buffer = upload({std::vector<short>(AudioOutput::Rate / 10)});
    clip._sound->length = 0.1;
    // The buffer is there already, so nothing has to be decoded and begin does not wait.
    clip._sound->decoded.state->done = true;
    known = clip._sound;
    kept.push_back(clip);
    return clip;
}

const std::string& AudioClip::name() const {
    static const std::string none;
    return _sound ? _sound->name : none;
}

double AudioClip::length() const { return _sound ? _sound->length : 0; }

AudioSource::AudioSource(AudioGroup group, bool loop) : _output(AudioOutput::get()), _group(group), _loop(loop) {
    alGenSources(1, &_source);
    alSourcei(_source, AL_SOURCE_RELATIVE, AL_TRUE);
    alSourcei(_source, AL_LOOPING, loop);
    // The output holds plain pointers and goes through them at every change of level, so the
    // destructor has to take this one out again.
    _output->_sources.push_back(this);
    applyVolume();
}

AudioSource::~AudioSource() {
    std::erase(_output->_sources, this);
    alDeleteSources(1, &_source);
}

void AudioSource::setClip(AudioClip clip) {
    // OpenAL refuses another buffer while a source plays or is paused, so it is stopped first. The
    // new buffer is attached in begin, once it is decoded.
    stop();
    alSourcei(_source, AL_BUFFER, 0);
    _clip = std::move(clip);
}

void AudioSource::setLoop(bool loop) {
    _loop = loop;
    alSourcei(_source, AL_LOOPING, loop);
}

void AudioSource::setVolume(float volume) {
    _volume = std::clamp(volume, 0.f, 1.f);
    applyVolume();
}

void AudioSource::applyVolume() { alSourcef(_source, AL_GAIN, _volume * _output->factor(_group)); }

void AudioSource::play() {
    _loading.end();
    // Set before begin starts, because begin clears it: the other way round, a sound that is ready
    // at once would count as wanted for ever.
    _wanted = bool(_clip);
    if (_wanted) _loading.start(begin(_clip));
}

Task<> AudioSource::begin(AudioClip clip) {
    co_await clip._sound->decoded;
    _wanted = false;
    int now = 0;
    alGetSourcei(_source, AL_BUFFER, &now);
    // A buffer that is attached already is left alone, so a paused source goes on where it
    // stopped; attaching it anew would lose the position.
    if (now != int(clip._sound->buffer)) {
        alSourceStop(_source);
        alSourcei(_source, AL_BUFFER, int(clip._sound->buffer));
    }
    if (clip._sound->buffer) alSourcePlay(_source);
}

void AudioSource::pause() {
    // Ends the wait for decoding too, or the sound would start after the pause.
    _loading.end();
    _wanted = false;
    alSourcePause(_source);
}

void AudioSource::stop() {
    _loading.end();
    _wanted = false;
    alSourceStop(_source);
}

bool AudioSource::isPlaying() const {
    int state = 0;
    alGetSourcei(_source, AL_SOURCE_STATE, &state);
    return _wanted || state == AL_PLAYING;
}

double AudioSource::time() const {
    float seconds = 0;
    alGetSourcef(_source, AL_SEC_OFFSET, &seconds);
    return seconds;
}

std::shared_ptr<AudioOutput> AudioOutput::get() {
    static std::weak_ptr<AudioOutput> open;
    auto output = open.lock();
    if (!output) open = output = std::make_shared<AudioOutput>();
    return output;
}

// Where there is no sound card, the system's libraries fill the terminal with their reasons.
static ALCdevice* openCard() {
    // The descriptor belongs to the whole process, so what other threads write to it in this
    // moment is lost as well. The copy in errors is what brings it back.
    const int errors = dup(STDERR_FILENO), nowhere = open("/dev/null", O_WRONLY);
    dup2(nowhere, STDERR_FILENO);
    auto* device = alcOpenDevice(nullptr);
    dup2(errors, STDERR_FILENO);
    close(errors);
    close(nowhere);
    return device;
}

AudioOutput::AudioOutput() {
    auto* device = useCard ? openCard() : nullptr;
    if (useCard && !device) logInfo("No sound card: the game is silent.");
    const bool heard = device != nullptr;
    if (!device) {
        // A loopback device mixes only when samples are asked of it, so its context needs an
        // explicit format and render has to drive it.
        auto open = LPALCLOOPBACKOPENDEVICESOFT(alcGetProcAddress(nullptr, "alcLoopbackOpenDeviceSOFT"));
        device = open(nullptr);
    }
    const int format[] = {
        ALC_FORMAT_CHANNELS_SOFT, ALC_STEREO_SOFT, ALC_FORMAT_TYPE_SOFT, ALC_SHORT_SOFT, ALC_FREQUENCY, Rate, 0};
    auto* context = alcCreateContext(device, heard ? nullptr : format);
    alcMakeContextCurrent(context);
    if (heard) alListenerf(AL_GAIN, 2); // the mix has 6 dB of room: as loud as other games
    _device = device;
    _context = context;
    if (!heard) _rendering.start(render());
}

AudioOutput::~AudioOutput() {
    // Rendering uses the device and has to end before it is closed; the context must no longer be
    // current when it is destroyed.
    _rendering.end();
    alcMakeContextCurrent(nullptr);
    alcDestroyContext(static_cast<ALCcontext*>(_context));
    alcCloseDevice(static_cast<ALCdevice*>(_device));
}

Task<> AudioOutput::render() {
    auto samples = LPALCRENDERSAMPLESSOFT(alcGetProcAddress(nullptr, "alcRenderSamplesSOFT"));
    std::vector<short> out;
    for (double done = tasks::seconds;;) {
        co_await nextFrame();
        // A frame of 1/60 second asks for 800 samples per channel. The clock advances by what was
        // rendered, so rounding does not add up. After a halt of 3 seconds one second is rendered
        // and the clock is moved to one second behind now; the rest is skipped.
        const int count = std::min(int((tasks::seconds - done) * Rate + 0.5), Rate);
        done = std::max(done + double(count) / Rate, tasks::seconds - 1);
        out.resize(size_t(count) * 2);
        samples(static_cast<ALCdevice*>(_device), out.data(), count);
        if (heard) heard(out);
    }
}

// A level of -80 dB or less is mute. At -20 dB the group gives 0.1; with 0.5 beside a voice, music
// gets 0.05 and a voice would keep 0.1.
float AudioOutput::factor(AudioGroup group) const {
    const float level = groupLevel(group);
    return level <= -80 ? 0 : std::pow(10.f, level / 20) * (group == AudioGroup::Voice ? 1 : _besideVoice);
}

void AudioOutput::setGroupLevel(AudioGroup group, float decibels) {
    _levels[size_t(group)] = decibels;
    for (auto* source : _sources)
        if (source->_group == group) source->applyVolume();
}

void AudioOutput::setBesideVoice(float volume) {
    _besideVoice = volume;
    for (auto* source : _sources) source->applyVolume();
}
