/*
 * Picks the lines an assistant can say on the home screen and speaks them one at a time. The
 * selector filters master rows by affection level, calendar, hour, health, season and weather,
 * then splits them into unheard and heard lines. The controller loads the voices, hands one line
 * at a time to the audio source and pushes face and standing changes while it sounds. Play does
 * nothing until UpdateData has run, its voices have loaded and the selector holds a line.
 */
#include "home_serif.h"
#include "base/find.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/bonds.h"
#include "data/tables/staffs.h"
#include "player/data_helper.h"
#include "player/user_manager.h"
#include <QRandomGenerator>

bool HomeSerifSelector::IsWindowOpen(int64_t startedAt, int64_t finishedAt, int64_t now) {
    // An end before the start means the window wraps round. From 2200 to 200, the time 2330 passes
    // the first test and 130 the second, while 1200 fails both. An end of 0 is no wrap and goes to
    // DateUtil.
    if (finishedAt < startedAt && finishedAt != 0) return now >= startedAt || now <= finishedAt;
    return DateUtil::IsOpen(startedAt, finishedAt, now);
}

bool HomeSerifSelector::isPossible(const LikeabilitySerifsMaster& row, int64_t monthKey, int timeKey) const {
    if (row.only_collection >= 1 || row.likeability_level > _likeLevel ||
        !IsWindowOpen(row.started_at, row.finished_at, monthKey))
        return false;
    switch (LikeabilitySerifType(row.type)) {
    case LikeabilitySerifType::BazaarOpen: return _isBazaarOpen;
    // Exactly 0.2 counts as low, not middle; above 0.5 neither kind of line is possible.
    case LikeabilitySerifType::LowHealth: return _healthRate <= 0.2f;
    case LikeabilitySerifType::MiddleHealth: return _healthRate > 0.2f && _healthRate <= 0.5f;
    case LikeabilitySerifType::WeatherSunny: return _weather == WeatherType::Sunny;
    case LikeabilitySerifType::WeatherRainy: return _weather == WeatherType::Rainy;
    case LikeabilitySerifType::TimeSlot: return IsWindowOpen(row.day_started_at, row.day_finished_at, timeKey);
    default: return row.type < 1 || row.type > 6 || row.type == int(_season); // 1 to 6: of a season
    }
}

void HomeSerifSelector::UpdateData(int staffId, int likeValue, int likeLevel, bool isBazaarOpen, float healthRate,
                                   SeasonType season, WeatherType weather, const std::vector<int>& playedSerifIds) {
    StaffId = staffId;
    LikeValue = likeValue;
    _likeLevel = likeLevel;
    _isBazaarOpen = isBazaarOpen;
    _healthRate = healthRate;
    _season = season;
    _weather = weather;
    const std::tm now = DateUtil::LocalTime(DateUtil::ServerUnixTime());
    SerifCreatedHour = now.tm_hour;
    // _lastRandomIndex is not reset with the pool; nextRandomIndex draws afresh if it no longer
    // fits.
    _pool.clear();
    std::vector<HomeSerifData> fresh;
    for (auto& row : DataManager::Master.LikeabilitySerifs) {
        if (row.staff_id != staffId) continue;
        // Dates and times are compared as plain numbers, so the rows must use the same digits: 5
        // March, 14:30 gives 30514 and 1430. tm_mon counts from 0, hence the 1 added.
        if (!isPossible(row, (now.tm_mon + 1) * 10000 + now.tm_mday * 100 + now.tm_hour,
                        now.tm_hour * 100 + now.tm_min))
            continue;
        (contains(playedSerifIds, row.id) ? _pool : fresh).push_back(DataHelper::CreateHomeSerifData(row, "normal"));
    }
    // The negated priority puts the highest first, and equal priorities go by the lower id.
    std::ranges::sort(fresh, {}, [](const HomeSerifData& line) { return std::pair(-line.Priority, line.Id); });
    _new.assign(fresh.begin(), fresh.end());
}

HomeSerifData HomeSerifSelector::GetNextSerifData() {
    // One of the two lists must hold a line, which Play makes sure of through HasSerif.
    if (_new.empty()) return _pool[nextRandomIndex()];
    _pool.push_back(std::move(_new.front()));
    _new.pop_front();
    // The last new line now ends the pool. Remembering its place keeps the first random draw from
    // repeating it.
    if (_new.empty()) _lastRandomIndex = int(_pool.size()) - 1;
    return _pool.back();
}

size_t HomeSerifSelector::nextRandomIndex() {
    const int count = int(_pool.size());
    if (count < 2) return 0;
    const auto random = [](int below) { return QRandomGenerator::global()->bounded(below); };
    if (_lastRandomIndex < 0 || _lastRandomIndex >= count) _lastRandomIndex = random(count);
    else {
        // Draws among the others and steps over the last one: of 4 lines with 2 spoken last, the
        // draws 0, 1, 2 become 0, 1, 3.
        const int other = random(count - 1);
        _lastRandomIndex = other + (other >= _lastRandomIndex);
    }
    return size_t(_lastRandomIndex);
}

void HomeSerifController::UpdateData(int assistantStaffId, const HomeViewData& home) {
    // Lowered first, so that Play stays silent until load has the new voices; without a staff row
    // it stays down.
    _isDataUpdated = false;
    Stop();
    auto& user = UserManager::Instance();
    auto* row = DataManager::GetStaffsMaster(assistantStaffId);
    if (!row) return;
    const StaffData& staff = user.StaffRoom.GetStaff(assistantStaffId);
    const auto& bond = user.Likeabilities.GetStatus(row->character_id);
    Selector.UpdateData(assistantStaffId, bond.LikeValue, bond.Level, home.Bazaar.IsAvailable(), staff.HealthRate(),
                        home.Today.SeasonType, home.WeatherType, user.LikeabilitySave.PlayedSerifs);
    _defaultStanding = row->default_standing;
    _tasks.start(load(row->asset_id));
}

Task<> HomeSerifController::load(std::string staffAsset) {
    _loading.renew();
    const auto current = _loading.token();
    _voices.Release();
    co_await _voices.LoadAllAssetAsync(AssetBundleName::SerifVoiceBundleName(staffAsset));
    // A later UpdateData renews _loading, so a load that was overtaken does not report its voices
    // as ready.
    if (!*current) _isDataUpdated = true;
}

bool HomeSerifController::IsSerifCreatedThisHour() const {
    return DateUtil::LocalTime(DateUtil::ServerUnixTime()).tm_hour == Selector.SerifCreatedHour;
}

bool HomeSerifController::IsPlaying() const { return _source.isPlaying(); }

void HomeSerifController::rest() {
    _onChangeFace.push("normal");
    _onChangeStanding.push(_defaultStanding);
}

void HomeSerifController::Stop() {
    _source.stop();
    // Ends a speak still waiting for its next frame, which would otherwise go on pushing faces
    // into the following line.
    _speaking.renew();
    rest();
}

void HomeSerifController::Play() {
    if (!_isDataUpdated || !Selector.HasSerif()) return;
    auto data = Selector.GetNextSerifData();
    // Looked up before data is moved away, since the name of the voice is in it.
    const auto clip = _voices.GetAsset(data.VoiceAsset);
    PlaySerif(std::move(data), clip);
}

void HomeSerifController::PlaySerif(HomeSerifData data, const AudioClip& clip) {
    Stop();
    if (clip == AudioClip()) return; // a line without its voice stays unheard
    _tasks.start(speak(std::move(data), clip, _speaking.token()));
}

Task<> HomeSerifController::speak(HomeSerifData data, AudioClip clip, CancelToken cancel) {
    _onPlaySerif.push(data.Id);
    _onChangeStanding.push(data.StandingId);
    _source.setClip(clip);
    _source.play();
    for (size_t cue = 0; _source.isPlaying();) {
        // Face times are in milliseconds and time() in seconds, so 1500 is due at 1.5. One face at
        // most changes per frame, and Faces needs an entry for each time.
        if (cue < data.FaceTimes.size() && _source.time() * 1000 >= data.FaceTimes[cue])
            _onChangeFace.push(data.Faces[cue++]);
        co_await nextFrame(cancel);
    }
    rest();
}
