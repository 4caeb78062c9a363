/*
 * Holds a watch count, a limit and a cooldown end for each kind of video in a map by type, and
 * beside it a separate daily count for the home video.
 */
#pragma once
#include "data/enums.h"
#include <cstdint>
#include <map>
#include <vector>

struct MoviesMaster;

class RewardedMovieCoolDown { // how often one kind of video may be watched
public:
    RewardedMovieCoolDown(RewardedMovieType type, CoolDownType coolDownType, int maxCount);

    int MaxCount;
    ::RewardedMovieType RewardedMovieType;
    int WatchedCount = 0;
    int CoolDownFinishedAt = 0; // Unix seconds

    void Update(int watchedCount, int coolDownFinishedAt);
    bool IsAvailable(int64_t now) const;

private:
    // Fixed at construction; IsAvailable chooses its rule by it, and None allows nothing.
    CoolDownType _coolDownType;
};

class RewardedMovieStatus {
public:
    int DailyHomeMovieRewardedCount = 0;

    void AddStatus(const MoviesMaster& row); // a kind keeps the limits it was made with
    void UpdateStatus(RewardedMovieType type, int watchedCount, int coolDownFinishedAt);
    void UpdateDailyHomeMovieRewardedCount(int count) { DailyHomeMovieRewardedCount = count; }

    bool IsRewardMovieAvailable(RewardedMovieType type, int64_t now) const;
    int GetCoolDownFinishedAt(RewardedMovieType type) const;
    // These are copies in the order of the map's keys; changing them does not change the status.
    std::vector<RewardedMovieCoolDown> GetCoolDownList() const;

private:
    std::map<RewardedMovieType, RewardedMovieCoolDown> _rewardedMovieCoolDowns;
};
