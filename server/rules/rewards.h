#pragma once
#include "holdings.h"
#include "members.h"
#include "player.h"
#include <span>

// The rewards that a challenge or a milestone lists in parallel columns; the last two may be empty.
struct RewardColumns {
    std::span<const int> types, items, counts, skills, enhanced;
};
struct GivenReward {
    int type, item, count;
};
std::vector<GivenReward> giveRewards(Player& player, const RewardColumns& rewards, OriginType origin,
                                     int challengeId = 0);

// Counts a watched video; the code says why it does not count.
Refusal watchMovie(Player& player, RewardedMovieType type);
const Definition::MovieStatus& movie(Player& player, RewardedMovieType type);
void renewDailyMovies(Player& player); // a game day is over
