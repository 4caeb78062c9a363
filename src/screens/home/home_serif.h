#pragma once
#include "data/tables.h"
#include "engine/bundles.h"
#include "player/views/home_view_data.h"
#include "player/views/story_view_data.h"
#include <deque>

// Which lines are possible now: those never heard come first, by priority; then the heard ones at random, never the
// same twice in a row.
class HomeSerifSelector {
public:
    int StaffId = 0, LikeValue = 0;
    int SerifCreatedHour = -1;

    void UpdateData(int staffId, int likeValue, int likeLevel, bool isBazaarOpen, float healthRate, SeasonType season,
                    WeatherType weather, const std::vector<int>& playedSerifIds);
    bool HasSerif() const { return !_new.empty() || !_pool.empty(); }
    HomeSerifData GetNextSerifData();

    static bool IsWindowOpen(int64_t startedAt, int64_t finishedAt,
                             int64_t now); // may run over the end of year or day

private:
    bool isPossible(const LikeabilitySerifsMaster& row, int64_t monthKey, int timeKey) const;
    size_t nextRandomIndex();
    int _likeLevel = 0;
    bool _isBazaarOpen = false;
    float _healthRate = 1;
    SeasonType _season{};
    WeatherType _weather{};
    std::deque<HomeSerifData> _new;
    std::vector<HomeSerifData> _pool;
    int _lastRandomIndex = -1;
};

// Speaks the lines and tells the portrait what to do meanwhile.
class HomeSerifController {
public:
    HomeSerifSelector Selector;
    Stream<int> OnPlaySerif() const { return _onPlaySerif; }
    Stream<std::string> OnChangeFace() const { return _onChangeFace; }
    Stream<std::string> OnChangeStanding() const { return _onChangeStanding; }

    void UpdateData(int assistantStaffId, const HomeViewData& home);
    bool IsSerifCreatedThisHour() const;
    void Play();
    void PlaySerif(HomeSerifData data, const AudioClip& clip);
    void Stop();
    bool IsPlaying() const;
    AudioSource& Source() { return _source; }

private:
    Task<> load(std::string staffAsset);
    Task<> speak(HomeSerifData data, AudioClip clip, CancelToken cancel);
    void rest();
    Subject<int> _onPlaySerif;
    Subject<std::string> _onChangeFace, _onChangeStanding;
    AssetBundleLoader<AudioClip> _voices;
    std::string _defaultStanding = "normal";
    bool _isDataUpdated = false;
    CancelSource _speaking, _loading;
    AudioSource _source{AudioGroup::Voice};
    Owner _tasks;
};
