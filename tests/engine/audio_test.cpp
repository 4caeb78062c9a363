/*
 * Plays generated tones through the real mixer and measures what comes out. Each tone sounds on
 * one side only, and the fixture catches every mixed block and keeps its peak for left and right,
 * so a test can tell which of two sounds is heard and how loudly. Time passes only through
 * frames.test(), so lengths and fades are counted in frames, sixty to the second.
 */
#include "engine/audio.h"
#include "engine/frames.h"
#include <cmath>
#include <gtest/gtest.h>

namespace {
// Appends the bytes as they lie in memory, so the type decides the width of a field: short for 16
// bits, int for 32.
template <class T> void put(QByteArray& to, T value) {
    to.append(reinterpret_cast<const char*>(&value), sizeof value);
}

// A tone on one side only, so that two sounds can be told apart in what is heard.
AudioClip tone(const std::string& name, double seconds, int side) {
    // One sample of both sides takes 4 bytes, two channels of 16 bits.
    const int samples = int(seconds * AudioOutput::Rate), bytes = samples * 4;
    QByteArray wav("RIFF");
    // The size in a RIFF header leaves out its own first 8 bytes: 4 for "WAVE", 24 for the format
    // chunk and 8 for the head of the data make 36.
    put(wav, 36 + bytes);
    wav += "WAVEfmt ";
    put(wav, 16);
    // Format 1 is plain PCM, followed by two channels, the rate and the bytes per second.
    put<short>(wav, 1), put<short>(wav, 2), put(wav, AudioOutput::Rate), put(wav, AudioOutput::Rate * 4);
    put<short>(wav, 4), put<short>(wav, 16);
    wav += "data";
    put(wav, bytes);
    for (int i = 0; i < samples; i++)
        for (int channel : {0, 1}) put<short>(wav, channel == side ? short(16000 * std::sin(i * 0.1)) : 0);
    return AudioClip(name, wav);
}

struct AudioTest : testing::Test {
    Frames frames;
    float left = 0, right = 0; // peaks of the last frame, 1 for a tone at full volume

    AudioTest() {
        AudioOutput::heard = [this](std::span<const short> samples) {
            left = right = 0;
            for (size_t i = 0; i + 1 < samples.size(); i += 2) {
                left = std::max(left, samples[i] / 16000.f);
                right = std::max(right, samples[i + 1] / 16000.f);
            }
        };
    }
    ~AudioTest() override {
        // The listener refers to this fixture, so it has to go before the fixture does.
        AudioManager::End();
        AudioOutput::heard = nullptr;
    }
    AudioManager& audio() { return AudioManager::Instance(); }
};
} // namespace

TEST_F(AudioTest, VoiceLastsAsLongAsItIsHeardAndTheNextOneCutsItOff) {
    audio().PlayVoice(tone("one", 0.5, 0));
    frames.test(20);
    EXPECT_TRUE(audio().IsVoicePlaying());
    EXPECT_NEAR(left, 1, 0.05);
    audio().PlayVoice(tone("two", 0.5, 1));
    // After 20 of its 30 frames the first voice would still be heard, so the silence on the left
    // comes from the second one.
    frames.test(20);
    EXPECT_LT(left, 0.05);
    EXPECT_NEAR(right, 1, 0.05);
    frames.test(20);
    EXPECT_FALSE(audio().IsVoicePlaying());
    // An empty clip and an unknown name start nothing.
    audio().PlayVoice({});
    audio().PlayDeckVoice("nobody");
    EXPECT_FALSE(audio().IsVoicePlaying());
}

TEST_F(AudioTest, EffectsOverlap) {
    audio().PlaySE(tone("long", 1, 0));
    frames.test(10);
    audio().PlaySE(tone("short", 0.2, 1));
    frames.test(5);
    EXPECT_NEAR(left, 1, 0.05);
    EXPECT_NEAR(right, 1, 0.05);
    // The short effect lasts 12 frames and is over; the long one has run 35 of 60.
    frames.test(20);
    EXPECT_NEAR(left, 1, 0.05);
    EXPECT_LT(right, 0.05);
}

TEST_F(AudioTest, AllElseStepsBackWhileSomebodySpeaks) {
    audio().PlaySE(tone("jingle", 3, 1));
    audio().PlayVoice(tone("voice", 0.5, 0));
    frames.test(15);
    EXPECT_NEAR(left, 1, 0.05);
    // While the voice lasts, the effect drops to 0.4 and afterwards returns to full volume.
    EXPECT_NEAR(right, 0.4, 0.05);
    frames.test(60);
    EXPECT_NEAR(right, 1, 0.05);
}

TEST_F(AudioTest, MusicCrossFadesAndAChangeOfMindTakesOverFromThere) {
    // The level of music at 100 percent: −11.96 dB, as a factor 10^(−11.96 ÷ 20).
    const float full = 0.2524f;
    const auto calm = tone("calm", 5, 0), merry = tone("merry", 5, 1);
    audio().ChangeBgm(calm);
    frames.test(5);
    EXPECT_NEAR(left, full, 0.02);
    audio().ChangeBgm(tone("calm", 5, 1)); // the same music by name goes on
    frames.test(30);
    EXPECT_NEAR(left, full, 0.02);
    EXPECT_LT(right, 0.01);
    audio().ChangeBgm(merry);
    // A cross-fade takes 60 frames, so after 30 both are at half.
    frames.test(30);
    EXPECT_NEAR(left, full / 2, 0.02);
    EXPECT_NEAR(right, full / 2, 0.02);
    audio().ChangeBgm(calm);
    frames.test(30);
    EXPECT_NEAR(left, full / 2, 0.02);
    // The change back catches the second piece at half volume and fades it from there, so 30
    // frames later it is at a quarter.
    EXPECT_NEAR(right, full / 4, 0.02);
    frames.test(35);
    EXPECT_NEAR(left, full, 0.02);
    EXPECT_LT(right, 0.01);
    // With true there is no fade: silence, and then full volume, within 5 frames.
    audio().StopBgm(true);
    frames.test(5);
    EXPECT_LT(left, 0.01);
    audio().ChangeBgm(calm, true);
    frames.test(5);
    EXPECT_NEAR(left, full, 0.02);
}

TEST_F(AudioTest, VolumesFollowThePlayer) {
    const struct {
        int percent;
        float bgm, voice;
    } cases[] = {{100, -11.96f, 0}, {150, -11.96f, 0}, {50, -17.98f, -6.02f}, {0, -80, -80}, {-5, -80, -80}};
    for (auto& c : cases) {
        audio().SetBgmVolume(c.percent);
        audio().SetVoiceVolume(c.percent);
        EXPECT_NEAR(AudioOutput::get()->groupLevel(AudioGroup::BGM), c.bgm, 0.01) << c.percent;
        EXPECT_NEAR(AudioOutput::get()->groupLevel(AudioGroup::Voice), c.voice, 0.01) << c.percent;
    }
    // The loop ended with −5 percent, so this voice is not heard.
    audio().PlayVoice(tone("mute", 1, 0));
    frames.test(5);
    EXPECT_LT(left, 0.01);
}

TEST_F(AudioTest, DamagedSoundPlaysNothing) {
    audio().PlayVoice(AudioClip("damaged", "OggS and then nonsense"));
    frames.test(2);
    EXPECT_FALSE(audio().IsVoicePlaying());
}
