/*
 * Hands out the rewards that a challenge or milestone lists and keeps the count of rewarded
 * videos. Rewards go one by one through a switch on their type: some set flags, extend lists or
 * change stamina, and a type without a case of its own becomes an ordinary item gain. Videos pass
 * through one lookup that first clears a finished cooldown, so reading, counting and renewing
 * start from the same state.
 */
#include "rewards.h"
#include "data/tables/areas.h"
#include "data/tables/general.h"
#include "data/tables/staffs.h"
#include "rules.h"

static void giveReward(Player& player, ChallengeRewardType type, const Gain& gain, OriginType origin,
                       int challengeId) {
    switch (type) {
    case ChallengeRewardType::Staff:
        if (!joinedStaff(player, gain.item)) joinStaff(player, gain.item);
        else if (auto* staff = DataManager::GetStaffsMaster(gain.item)) giveSpiritOfTwin(player, *staff);
        break;
    case ChallengeRewardType::Stamina: changeStamina(player, gain.count); break;
    // The reward names no place itself: the points that list this challenge are opened, so the
    // caller has to pass the id of the challenge.
    case ChallengeRewardType::UnlockExplore:
        for (auto& point : DataManager::Master.ExplorablePoints)
            if (point.unlocked_challenge_id == challengeId) addOnce(player.exploration.points, point.id);
        break;
    case ChallengeRewardType::UnlockExploreTeam: ++player.exploration.teams; break;
    case ChallengeRewardType::UnlockAreaExplore: player.map.areas_open = true; break;
    case ChallengeRewardType::UnlcokFranchise:
        player.map.franchises_open = true;
        for (auto& area : DataManager::Master.Areas)
            if (area.is_default > 0) addOnce(player.map.unlocked, area.id); // somewhere to begin
        break;
    case ChallengeRewardType::UnlockStory: addOnce(player.read_scenarios, gain.item); break; // played or not
    case ChallengeRewardType::UnlockBazaar: break; // the goods look for the received challenge
    case ChallengeRewardType::BypassMovie: skipMovies(player, gain.count); break;
    default: give(player, gain, origin);
    }
}

std::vector<GivenReward> giveRewards(Player& player, const RewardColumns& rewards, OriginType origin,
                                     int challengeId) {
    // The types column sets the number of rewards, and a shorter column reads as 0. A missing
    // count is thus 0, not the 1 that Gain has by default.
    const auto at = [](std::span<const int> column, size_t i) { return i < column.size() ? column[i] : 0; };
    std::vector<GivenReward> given;
    for (size_t i = 0; i < rewards.types.size(); ++i) {
        const Gain gain{at(rewards.items, i), at(rewards.counts, i), at(rewards.skills, i), at(rewards.enhanced, i)};
        const auto type = ChallengeRewardType(rewards.types[i]);
        // A story already in the list is left out of the result too, which then tells only of what
        // is new.
        if (type == ChallengeRewardType::UnlockStory && contains(player.read_scenarios, gain.item)) continue;
        giveReward(player, type, gain, origin, challengeId);
        given.push_back({rewards.types[i], gain.item, gain.count});
    }
    return given;
}

// Videos. Some renew with the game day, others some minutes after the last one allowed.

static Definition::MovieStatus& status(Player& player, RewardedMovieType type) {
    auto& movie = findOrAdd(player.movies, &Definition::MovieStatus::movie_type, int(type));
    auto* row = findBy(DataManager::Master.Movies, &MoviesMaster::movie_type, int(type));
    const int64_t left = movie.cooldown_finished_at.value_or(0) - now(); // too much of it: the clock was ahead
    // With a cooldown of 30 minutes, 1 to 1800 seconds left keep it running; 0 or 2000 end it and
    // clear the count.
    if (movie.cooldown_finished_at && (left <= 0 || (row && left > row->cooldown_min * 60))) {
        movie.cooldown_finished_at.reset();
        movie.watched_count = 0;
    }
    return movie;
}

const Definition::MovieStatus& movie(Player& player, RewardedMovieType type) { return status(player, type); }

Refusal watchMovie(Player& player, RewardedMovieType type) {
    auto* row = findBy(DataManager::Master.Movies, &MoviesMaster::movie_type, int(type));
    auto& movie = status(player, type);
    if (!row || movie.watched_count >= row->frequency) return ApiErrorCode::MovieNotAvailable;
    ++movie.watched_count;
    const bool byTheClock = CoolDownType(row->frequency_type) == CoolDownType::RealTime;
    // The last allowed video starts the wait: with a frequency of 3 the third one sets it, and the
    // count stays at 3 until status() finds the time over.
    if (byTheClock && movie.watched_count >= row->frequency)
        movie.cooldown_finished_at = now() + row->cooldown_min * 60;
    return {};
}

void renewDailyMovies(Player& player) {
    for (auto& row : DataManager::Master.Movies)
        if (CoolDownType(row.frequency_type) == CoolDownType::GameDay)
            status(player, RewardedMovieType(row.movie_type)).watched_count = 0;
}
