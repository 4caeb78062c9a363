/*
 * Leads exploration teams from forming to return. A team is built for a point, started by
 * departExplorations() and, when its finished_day has come, taken out by returnExplorations(),
 * which rolls the finds, lowers the hp of the members and may put the team back for another trip.
 * A treasure is reported as a token, which a later request exchanges for a reward. Teams whose
 * point has closed are dissolved when the state is read and before each departure.
 */
#include "data/tables/areas.h"
#include "data/tables/general.h"
#include "data/tables/staffs.h"
#include "explorers.h"
#include "player/staff/unlocked_slot.h"
#include "rewards.h"
#include "rules.h"

// Points and their teams

static bool isOpen(const Player& player, const ExplorablePointsMaster& point) {
    // A point tied to a challenge must be listed among the player's points and also be within its
    // own period. The second isOpen takes the row alone.
    return (point.unlocked_challenge_id <= 0 || contains(player.exploration.points, point.id)) && isOpen(point);
}

static Definition::ExplorationStatus statusOf(const Player& player, int point, const Team* team) {
    Definition::ExplorationStatus status{.id = point};
    if (!team) return status;
    status.finished_day = team->finished_day;
    status.started = team->started;
    status.explorers_restarted = team->again;
    // Empty places hold ids of 0 or less. They are dropped first, because explorer() gets the list
    // of real members along with each of them.
    List<int> members{};
    for (int id : team->staffs)
        if (id > 0) members.push_back(id);
    for (int id : members) status.explorers.push_back(explorer(player, id, point, members));
    return status;
}

// A point has one team at most, since both places that add a team disband the old one first. The
// result points into the list of parties.
static Team* teamAt(Player& player, int point) { return findBy(player.exploration.parties, &Team::point, point); }

static void disband(Player& player, int point) {
    std::erase_if(player.exploration.parties, [&](auto& team) { return team.point == point; });
}

static List<Definition::ExplorationStatus> statuses(Player& player) {
    List<Definition::ExplorationStatus> all{};
    for (auto& point : DataManager::Master.ExplorablePoints)
        if (isOpen(player, point)) all.push_back(statusOf(player, point.id, teamAt(player, point.id)));
    return all;
}

void dissolveClosed(Player& player) {
    // Loops over a copy, because disband() erases from the real list meanwhile. A team whose point
    // has no master row is dissolved as well.
    for (auto& team : List<Team>(player.exploration.parties)) {
        auto* point = DataManager::GetExplorablePointsMaster(team.point);
        if (point && isOpen(player, *point)) continue;
        disband(player, team.point);
        player.exploration.dissolved.push_back(team.point);
    }
}

RULE(ExplorationGet) {
    dissolveClosed(player);
    player.bonuses_due.clear();
    auto& state = player.exploration;
    // The list of dissolved points is emptied as it moves into the answer, so each closing is told
    // once.
    return Answer{.current_capacity = state.capacity,
                  .current_explorable_point_count = int(state.parties.size()),
                  .max_explorable_point_count = state.teams,
                  .statuses = statuses(player),
                  .dissolved_exploration_ids = std::exchange(state.dissolved, {}),
                  .unlocked_condition_ids = state.unlocked};
}

// Forms, replaces or clears the team of a point. A request without real members succeeds and
// leaves the point without a team.
RULE(ExplorationBuild) {
    auto& state = player.exploration;
    auto* point = DataManager::GetExplorablePointsMaster(request.exploration_id);
    if (!point || !isOpen(player, *point)) return ApiErrorCode::ExplorationNotFound;
    if (auto* team = teamAt(player, point->id); team && team->started) return ApiErrorCode::ExplorerAlreadyStarted;
    // The old team goes first, so that it does not take up one of the allowed teams when they are
    // counted below.
    disband(player, point->id);
    Team team{.point = point->id, .staffs = ConvertToInt(request.explorers), .again = request.explorers_restarted};
    // Empty places count towards the length: five entries, two of them 0, need a capacity of 5.
    if (int(team.staffs.size()) > state.capacity) return ApiErrorCode::ExplorerLengthInvalid;
    List<int> members{};
    for (int id : team.staffs) {
        if (id <= 0) continue;
        auto* staff = joinedStaff(player, id);
        if (!staff) return ApiErrorCode::StaffNotJoined;
        if (DataManager::GetStaffsMaster(id)->job_type != int(StaffJobType::Explorer))
            return ApiErrorCode::StaffJobInvalid;
        if (contains(members, id) || isOnTheWay(player, id)) return ApiErrorCode::ExplorerAlreadyOrganized;
        if (staff->hp < point->required_hp) return ApiErrorCode::ExplorationRequiredParameterNotEnough;
        members.push_back(id);
    }
    if (!members.empty()) {
        if (int(state.parties.size()) >= state.teams) return ApiErrorCode::ExplorableCountUpperLimit;
        // Staff are pulled from the breakroom and the franchises only after all members have
        // passed and there is room for the team, so a refused request leaves them where they are.
        for (int id : members) {
            leaveBreakroom(player, id);
            leaveFranchises(player, id);
        }
        state.parties.push_back(team);
    }
    return Answer{.exploration_id = point->id,
                  .status = statusOf(player, point->id, teamAt(player, point->id)),
                  .explorers = request.explorers};
}

RULE(ExplorationCancel) {
    auto* team = teamAt(player, request.exploration_id);
    if (!team) return ApiErrorCode::ExplorationNotFound;
    if (!team->started) return ApiErrorCode::ExplorationCannotCancel;
    // Must be taken before disband(), because `team` points into the list that it erases from.
    Answer answer{.status = statusOf(player, team->point, team)};
    disband(player, request.exploration_id);
    return answer;
}

RULE(ExplorationUnlock) {
    auto& state = player.exploration;
    if (auto refused = unlockPlace(player, UnlockedConditionType::Explore, request.condition_id, state.capacity,
                                   state.unlocked, UnlockedSlot::SlotCount))
        return *refused;
    return Answer{
        .current_capacity = state.capacity, .statuses = statuses(player), .unlocked_condition_ids = state.unlocked};
}

RULE(ExplorationSkip) {
    auto* team = teamAt(player, request.exploration_id);
    // At least one day must remain after the skip. On day 5, a team due on day 7 can be moved to
    // day 6, but one due on day 6 is refused, and this is settled before a movie is counted as
    // watched.
    if (!team || !team->started || team->finished_day <= player.day.number + 1)
        return ApiErrorCode::ExplorationCannotSkip;
    if (auto refused = watchMovie(player, RewardedMovieType::ExploreSkip)) return *refused;
    --team->finished_day;
    auto& watched = movie(player, RewardedMovieType::ExploreSkip);
    return Answer{.watched_count = watched.watched_count,
                  .movie_cooldown_finished_at = watched.cooldown_finished_at.value_or(0),
                  .status = statusOf(player, team->point, team)};
}

// The way there and back

void departExplorations(Player& player, List<Definition::ExplorationStatus>& started) {
    // This also ensures that each team left has a master row, which the loop below relies on.
    dissolveClosed(player);
    for (auto& team : player.exploration.parties) {
        if (team.started) continue;
        team.started = true;
        // A trip lasts at least one day, even with a required_day of 0. A team that leaves on day
        // 4 with a required_day of 2 is due on day 6.
        team.finished_day =
            player.day.number + std::max(1, DataManager::GetExplorablePointsMaster(team.point)->required_day);
        started.push_back(statusOf(player, team.point, &team));
        ++player.exploration.departed;
        count(player, ChallengeType::Explore, 1);
    }
}

// How well the team suits the point, in percent of the ability that it has least of.
static int fitness(const ExplorablePointsMaster& point, const List<Definition::ExplorerStatus>& team) {
    // `least` starts at 1000, which caps the result and is also what a point without needs
    // returns. With 150 mind for a required 100 and 60 power for a required 80, the values are 150
    // and 75, so the result is 75.
    int64_t mind = 0, technique = 0, power = 0, least = 1000;
    for (auto& member : team) {
        mind += member.mind;
        technique += member.technique;
        power += member.power;
    }
    for (auto [has, needs] :
         {std::pair(mind, point.required_mind), {technique, point.required_technique}, {power, point.required_power}})
        if (needs > 0) least = std::min(least, has * 100 / needs);
    return int(least);
}

static void giveFind(Player& player, int point, int item, int pieces, OriginType origin,
                     List<Definition::ExplorationReward>& rewards) {
    const Gain gain = rolled(item, pieces);
    const bool gifted = give(player, gain, origin);
    if (itemType(item) != ItemType::Equipment) // what was found twice is one line
        for (auto& before : rewards)
            if (before.exploration_id == point && before.item_id == item && before.gifted == gifted) {
                // Lines merge only for the same point, item and gifted value: 2 pieces and then 3
                // more become one line of 5.
                before.count += gain.count;
                return;
            }
    auto& reward = rewards.emplace_back(told<Definition::ExplorationReward>(gain, origin));
    reward.exploration_id = point;
    reward.gifted = gifted;
    // The skill and the enhancement belong to one piece, which is why equipment is kept out of the
    // merging above.
    if (itemType(item) != ItemType::Equipment) return;
    reward.item_arg1 = gain.skill;
    reward.item_arg2 = gain.enhanced;
}

// Each frame of a point's reward pool is a chance for one of its finds; the better the team, the better the chance.
static void bringFinds(Player& player, const ExplorablePointsMaster& point, int fit, const List<int>& team,
                       List<Definition::ExplorationReward>& rewards) {
    using enum SkillType;
    const auto skills = [&](SkillType type) { return exploreSkills(player, team, point.id, type); };
    // Indexed by frame - 1. The first frame has no boost of its own, only the one for all frames.
    const float more[] = {0, skills(ExploreDropBoost2), skills(ExploreDropBoost3), skills(ExploreDropBoost4)};
    const float all = skills(ExploreDropBoostAll), twice = skills(ExploreDoubleDrop);
    const auto& general = DataManager::General();
    const int pieces[] = {general.exploration_reward_count1, general.exploration_reward_count2,
                          general.exploration_reward_count3, general.exploration_reward_count4};
    for (int frame = 1; frame <= 4 && !point.reward_item_ids.empty(); ++frame) {
        // Ends up as the row with the highest requirement that the team still meets: with rows at
        // 0, 50 and 100 and a fit of 75, the row at 50 counts. If the team meets none, the chance
        // is 0.
        const ExplorationRewardRatePoolsMaster* best = nullptr;
        for (auto& row : DataManager::Master.ExplorationRewardRatePools)
            if (row.reward_pool_id == point.reward_rate_pool_id && row.frame_number == frame &&
                row.required_x_percentage <= fit)
                if (!best || row.required_x_percentage > best->required_x_percentage) best = &row;
        // Percent turned into ten-thousandths: 20 percent with boosts of 0.25 for all frames and
        // 0.25 for this one gives 20 * 100 * 1.5 = 3000.
        const float chance = best ? float(best->dropped_percentage) * 100 * (1 + all + more[frame - 1]) : 0;
        if (!succeeds(int64_t(chance), 10000)) continue;
        const int item = point.reward_item_ids[size_t(randomBelow(int64_t(point.reward_item_ids.size())))];
        // Doubling is rolled separately for each frame that brought something, and a configured
        // count below 1 still yields one piece.
        const int times = succeeds(int64_t(twice * 10000), 10000) ? 2 : 1;
        giveFind(player, point.id, item, times * std::max(1, pieces[frame - 1]), OriginType::ExplorationReward,
                 rewards);
    }
}

void returnExplorations(Player& player, Response::RestaurantFinish& report) {
    // A copy, because teams are taken out and put back during the loop. One that is put back is
    // not visited again in this run.
    for (auto team : List<Team>(player.exploration.parties)) {
        if (!team.started || team.finished_day > player.day.number) continue;
        auto* point = DataManager::GetExplorablePointsMaster(team.point);
        // Done before the row is checked, so a team whose point has no row disappears without
        // finds or a report.
        disband(player, team.point);
        if (!point) continue;
        // Taken before hp is lowered below, so fitness and report rest on the members as they came
        // back.
        auto status = statusOf(player, team.point, &team);
        const auto skills = [&](SkillType type) { return exploreSkills(player, team.staffs, team.point, type); };
        bringFinds(player, *point, fitness(*point, status.explorers), team.staffs, report.exploration_rewards);
        const float luck = float(point->treasure_rate) * 100 * (1 + skills(SkillType::ExploreTreasureBoost));
        // The part of the hp loss that remains. With a reduction of 0.25 and a required_hp of 40,
        // each member loses 30; a reduction above 1 stops at no loss and does not heal.
        const float tiring = std::max(0.f, 1 - skills(SkillType::ExploreReduceDamage));
        if (succeeds(int64_t(luck), 10000)) {
            const Treasure& treasure =
                player.exploration.treasures.emplace_back(Treasure{team.point, randomText(24)});
            report.treasure_tokens.push_back({.exploration_id = team.point, .token = treasure.token});
        }
        bool fit = true;
        for (int id : team.staffs)
            if (auto* staff = id > 0 ? staffOf(player, id) : nullptr) {
                staff->hp = std::max(0, staff->hp - int(float(point->required_hp) * tiring));
                // One member below the required hp is enough to keep the whole team from setting
                // out again.
                fit &= staff->hp >= point->required_hp;
            }
        // Built anew from these three fields, so the start and the finishing day of the past trip
        // are not carried over.
        team = {.point = team.point, .staffs = team.staffs, .again = team.again && fit && isOpen(player, *point)};
        if (team.again) player.exploration.parties.push_back(team); // sets out with the next sales day
        // Tells whether the team really goes again, not merely whether that was asked for.
        status.explorers_restarted = team.again;
        report.finished_explorations.push_back(status);
    }
}

RULE(ExplorationReceiveTreasure) {
    Answer answer{};
    for (auto& wanted : request.treasure_tokens) {
        auto* treasure = findBy(player.exploration.treasures, &Treasure::token, wanted.token.value_or(""));
        // The token must belong to the point that the request names; a token of another point is
        // refused like an unknown one.
        auto* point = treasure && treasure->point == wanted.exploration_id
                          ? DataManager::GetExplorablePointsMaster(treasure->point)
                          : nullptr;
        if (!point) return ApiErrorCode::TreasureTokenInvalid;
        // The token is used up before the draw, so it cannot be exchanged twice. `treasure` must
        // not be used after this, while `point` refers to master data and stays usable.
        std::erase_if(player.exploration.treasures, [&](auto& t) { return t.token == *wanted.token; });
        // Rows of other pools get weight 0 and can never be drawn, so the whole table can be
        // passed in.
        auto* row = drawn(DataManager::Master.ExplorationTreasurePools,
                          [&](auto& r) { return r.pool_id == point->treasure_pool_id ? r.weight : 0; });
        // A pool without any weight gives nothing for this token, and the remaining tokens are
        // still handled.
        if (!row) continue;
        giveFind(player, point->id, row->item_id, row->item_count, OriginType::ExplorationTreasure,
                 answer.received_rewards);
    }
    return answer;
}
