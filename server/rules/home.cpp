/*
 * Answers the home screen and what is reached from it: the summary of the player, movie rewards,
 * stamina refills, stories, bond rewards and the profile. The handlers test, pay or watch first
 * and apply the effect afterwards, so a refused request brings no reward. Amounts and limits come
 * from the general table, and items and stamina are changed through the functions of the holdings.
 */
#include "data/tables/bonds.h"
#include "data/tables/general.h"
#include "data/tables/scenarios.h"
#include "player/name_validator.h"
#include "rewards.h"
#include "rules.h"

RULE(HomeGet) {
    // What these bring is told until the game goes on with the explorations: then it has heard of it.
    dissolveClosed(player);
    // Runs before the answer is put together, so that today's bonuses are already in bonuses_due
    // and a gift they caused is in the count.
    grantLoginBonuses(player);
    const auto today = calendarDay(player);
    Answer home{.now = now(),
                .gift_count = int(player.gifts.box.size()),
                .reputation = player.reputation,
                .shop_level = player.shop_level,
                .max_shop_level = player.max_shop_level,
                .staff_costume_id = player.costume > 0 ? std::optional(player.costume) : std::nullopt,
                .calendar = today.IsEmpty() ? 0 : today.CalenderId,
                .total_day = player.day.number,
                .weather = player.day.weather,
                .trend = player.day.trend,
                .total_composted_count = player.farm.composted,
                .most_daily_revenue = player.day.best_day.revenue,
                .most_monthly_revenue = std::max(player.day.best_month.revenue, player.day.month.revenue),
                .restaurant_token = player.day.token,
                .farm_level = player.farm.level,
                .daily_home_movie_reward_count = player.home_movies,
                .ad_blocked_finished_at = player.without_movies_until,
                .area_function_unlocked = player.map.areas_open,
                .franchise_function_unlocked = player.map.franchises_open,
                .likeabilities = player.likeabilities,
                .received_challenge_ids = player.progress.received,
                .received_roadmap_ids = player.progress.received_roadmaps,
                .total_sold_foods = player.food.sold,
                .dissolved_exploration_ids = player.exploration.dissolved,
                .login_bonuses = player.bonuses_due,
                .finished_tutorial_ids = player.finished_tutorials,
                .prechecked_likeability_versions = player.likeability_versions};
    for (auto& row : DataManager::Master.Movies)
        home.movie_statuses.push_back(movie(player, RewardedMovieType(row.movie_type)));
    return home;
}

RULE(HomeRewardForMovie) {
    const auto& general = DataManager::General();
    // The limit comes before watchMovie, which is therefore not called for a player who can get no
    // more rewards today.
    if (player.home_movies >= general.max_movie_home_count_per_day) return ApiErrorCode::MovieRewardUpperLimit;
    if (auto refused = watchMovie(player, RewardedMovieType::HomeReward)) return *refused;
    ++player.home_movies;
    // The table has a single reward, so each list is a pointer to one field with a length of 1.
    giveRewards(player,
                {.types = {&general.movie_home_reward_type, 1},
                 .items = {&general.movie_home_reward_id, 1},
                 .counts = {&general.movie_home_reward_count, 1}},
                OriginType::MovieHome);
    auto& watched = movie(player, RewardedMovieType::HomeReward);
    return Answer{.watched_count = watched.watched_count,
                  .daily_received_count = player.home_movies,
                  .movie_cooldown_finished_at = watched.cooldown_finished_at.value_or(0)};
}

// Stamina

RULE(StaminaRecoverWithPearl) {
    const auto& general = DataManager::General();
    // Free pearls are spent before paid ones. When both together fall short, nothing is paid and
    // the stamina stays as it is.
    if (!payPearls(player, general.required_pearl_for_stamina_recovery))
        return ApiErrorCode::VirtualCurrencyNotEnough;
    // The refill is not cut at the maximum; reaching or passing it stops the recovery clock.
    changeStamina(player, general.stamina_recovery_value_for_pearl);
    return Answer{};
}

RULE(StaminaRecoverForMovie) {
    if (auto refused = watchMovie(player, RewardedMovieType::StaminaRecover)) return *refused;
    changeStamina(player, DataManager::General().stamina_recovery_value_for_movie);
    auto& watched = movie(player, RewardedMovieType::StaminaRecover);
    return Answer{.watched_count = watched.watched_count,
                  .cooldown_finished_at = watched.cooldown_finished_at.value_or(0)};
}

// Stories

RULE(ScenarioGet) { return Answer{}; }

RULE(ScenarioRead) {
    // Only ids of the scenario table are stored, so a request cannot fill the list with unknown
    // ones.
    if (!DataManager::GetScenariosMaster(request.scenario_id)) return ApiErrorCode::UnexpectedRecordError;
    addOnce(player.read_scenarios, request.scenario_id);
    return Answer{};
}

// Bonds: content that came later may reward levels that the player has already reached.

RULE(LikeabilityInitByVersion) {
    Answer answer{};
    // Each version is settled once per player; a repeated request gets the list of versions but no
    // rewards. If rows of the version need 100 and 300 and the bond stands at 250, only the first
    // is rewarded here.
    if (!contains(player.likeability_versions, request.version)) {
        for (auto& row : DataManager::Master.Likeabilities) {
            if (row.version != request.version || row.required_value <= 0) continue;
            if (likeability(player, row.character_id) < row.required_value) continue;
            for (auto& reward : giveBondRewards(player, row)) answer.received_rewards.push_back(reward);
        }
        // Noted even when no level was reached, so this request will not reward the version's
        // levels later.
        player.likeability_versions.push_back(request.version);
    }
    answer.prechecked_versions = player.likeability_versions;
    return answer;
}

// Profile

RULE(ProfileUpdateCostume) {
    // No costume in the request becomes 0, which takes the costume off and needs no ownership.
    const int costume = request.staff_costume_id.value_or(0);
    if (costume > 0 && owned(player, costume) == 0) return ApiErrorCode::ItemNotEnough;
    // Must come before the assignment, which would make both sides equal. Choosing the same
    // costume again does not count for the challenge.
    if (player.costume != costume) count(player, ChallengeType::FavoriteStaff, 1);
    player.costume = costume;
    return Answer{.staff_costume_id = request.staff_costume_id};
}

RULE(ProfileUpdateNickname) {
    // The characters are read as unsigned because bytes from 128 up, as in UTF-8 letters, may be
    // negative in a plain char and would then pass for control characters.
    const bool readable = std::ranges::none_of(request.nickname, [](unsigned char c) { return c < ' ' || c == 127; });
    // The length is measured in UTF-16 units, not in bytes, so a name in a non-Latin script is not
    // cut short by its longer encoding.
    if (NameValidator::IsEmptyName(request.nickname) || utf16Length(request.nickname) > NameValidator::MaxLength ||
        !readable || NameValidator::ValidateName(request.nickname) == NameValidator::RestrictLevel::Prohibition)
        return ApiErrorCode::ProfileNicknameInvalid;
    player.nickname = request.nickname;
    count(player, ChallengeType::EditUserName, 1);
    return Answer{.nickname = player.nickname};
}
