/*
 * Tracks how often each kind of video was watched and decides whether another may be. AddStatus
 * has to make the entry for a type before UpdateStatus can fill it, since updates for an unknown
 * type are dropped. A type without an entry is unavailable and reports 0 as the end of its
 * cooldown.
 */
#include "rewarded_movie_status.h"
#include "data/data_manager.h"
#include "data/tables/general.h"

RewardedMovieCoolDown::RewardedMovieCoolDown(::RewardedMovieType type, CoolDownType coolDownType, int maxCount)
    : MaxCount(maxCount), RewardedMovieType(type), _coolDownType(coolDownType) {}

void RewardedMovieCoolDown::Update(int watchedCount, int coolDownFinishedAt) {
    WatchedCount = watchedCount;
    CoolDownFinishedAt = coolDownFinishedAt;
}

bool RewardedMovieCoolDown::IsAvailable(int64_t now) const {
    switch (_coolDownType) {
    // With MaxCount 3 and 3 watched, the next is allowed from CoolDownFinishedAt on, that second
    // included. The count is not reset here; a new one comes through Update.
    case CoolDownType::RealTime: return WatchedCount < MaxCount || now >= CoolDownFinishedAt;
    // The cooldown end plays no part here: a lower count must arrive through Update.
    case CoolDownType::GameDay: return WatchedCount < MaxCount;
    case CoolDownType::None: break;
    }
    return false;
}

void RewardedMovieStatus::AddStatus(const MoviesMaster& row) {
    const auto type = RewardedMovieType(row.movie_type);
    // An entry that is there already stays as it is, watched count included.
    _rewardedMovieCoolDowns.try_emplace(type, type, CoolDownType(row.frequency_type), row.frequency);
}

void RewardedMovieStatus::UpdateStatus(RewardedMovieType type, int watchedCount, int coolDownFinishedAt) {
    auto entry = _rewardedMovieCoolDowns.find(type);
    if (entry != _rewardedMovieCoolDowns.end()) entry->second.Update(watchedCount, coolDownFinishedAt);
}

bool RewardedMovieStatus::IsRewardMovieAvailable(RewardedMovieType type, int64_t now) const {
    auto entry = _rewardedMovieCoolDowns.find(type);
    return entry != _rewardedMovieCoolDowns.end() && entry->second.IsAvailable(now);
}

int RewardedMovieStatus::GetCoolDownFinishedAt(RewardedMovieType type) const {
    auto entry = _rewardedMovieCoolDowns.find(type);
    return entry != _rewardedMovieCoolDowns.end() ? entry->second.CoolDownFinishedAt : 0;
}

std::vector<RewardedMovieCoolDown> RewardedMovieStatus::GetCoolDownList() const {
    std::vector<RewardedMovieCoolDown> list;
    for (auto& [type, coolDown] : _rewardedMovieCoolDowns) list.push_back(coolDown);
    return list;
}
