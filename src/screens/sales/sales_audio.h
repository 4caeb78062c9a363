#pragma once
#include "engine/audio.h"
#include <map>

// Stoves and shakers that sound as long as somebody is at work: a few at a time, the last one begun ends first.
template <size_t Size> class LoopPool {
public:
    explicit LoopPool(const char* clip) {
        for (auto& source : _sources) source.setClip(AudioClip::builtIn(clip)), source.setVolume(0);
        _tasks.start(follow());
    }
    void Play() { _playing++; }
    void Stop() { _playing -= _playing > 0; }
    void StopAll() { _playing = 0; }
    void SetStill(bool still) { _still = still; }

private:
    // Most dishes take less than a second: a pan that was cut off and begun anew for each would crackle.
    Task<> follow() {
        for (double last = tasks::seconds;; co_await nextFrame()) {
            const double passed = tasks::seconds - std::exchange(last, tasks::seconds);
            for (size_t i = 0; i < Size; i++) {
                auto& source = _sources[i];
                const float before = source.volume();
                source.setVolume(before + float(passed / (_still ? -0.1 : i < _playing ? 0.2 : -0.5)));
                if (before == 0 && source.volume() > 0) source.play();
                if (before > 0 && source.volume() == 0) source.stop();
            }
        }
    }
    struct Source : AudioSource {
        Source() : AudioSource(AudioGroup::SE, true) {}
    };
    std::array<Source, Size> _sources;
    size_t _playing = 0;
    bool _still = false;
    Owner _tasks;
};

// The sounds of a sales day.
class SalesAudio {
public:
    SalesAudio() {
        _coin.setClip(AudioClip::builtIn("coin"));
        _lastOrder.setClip(AudioClip::builtIn("last_order"));
    }
    // In a full hall there is always a guest who comes and a dish that is ready: each is heard now and then, and not
    // while somebody speaks.
    void PlayMoment(const std::string& clip) {
        double& quietUntil = _quietUntil[clip];
        if (tasks::seconds < quietUntil || AudioManager::Instance().IsVoicePlaying()) return;
        quietUntil = tasks::seconds + 2.5;
        play(clip);
    }
    void PlayLastOrder() { _lastOrder.play(); }
    void PlayBoosterRecovery() { play("boost_heart"); }
    void PlayBoosterBuff() { play("boost_speed"); }
    void PlayCoin() { _coin.stop(), _coin.play(); }
    void PlayCooking() { _cooking.Play(); }
    void StopCooking() { _cooking.Stop(); }
    void PlaySeller(FoodType type) {
        if (type == FoodType::Drink) _seller.Play();
    }
    void StopSeller(FoodType type) {
        if (type == FoodType::Drink) _seller.Stop();
    }
    void StopAll() { _cooking.StopAll(), _seller.StopAll(), _lastOrder.stop(); } // the closing tune needs the room
    void SetStill(bool still) { _cooking.SetStill(still), _seller.SetStill(still); }
    void PlaySleepVoice(const std::string& staffAsset) {
        if (!AudioManager::Instance().IsVoicePlaying()) AudioManager::Instance().PlaySalesTiredVoice(staffAsset);
    }

private:
    static void play(const std::string& clip) { AudioManager::Instance().PlaySE(AudioClip::builtIn(clip)); }
    LoopPool<3> _cooking{"stove"};
    LoopPool<2> _seller{"drink"};
    std::map<std::string, double> _quietUntil;
    AudioSource _coin{AudioGroup::SE}, _lastOrder{AudioGroup::SE};
};
