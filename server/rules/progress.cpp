/*
 * Moves challenges and milestones forward and remembers what changed. A challenge gets its value
 * in one of two ways: standing reads it off the player, or, where standing has no answer, countIf
 * adds to it as things happen, so nothing is counted twice. Both ways end in setProgress, which
 * caps the value, leaves achieved challenges alone and notes the id in progress.changed.
 * updatedChallenges refreshes and then empties that list into the answer, while updatedRoadmap
 * compares the milestones with the copy kept from its last call.
 */
#include "progress.h"
#include "base/find.h"
#include "base/numbers.h"
#include "calendar.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "data/tables/foods.h"
#include "data/tables/staffs.h"
#include "members.h"

// Does its work once a day and returns at once on later calls. It has to run before anything is
// counted on a new day, or that progress would be erased with the old entries.
void beginPeriods(Player& player) {
    auto& progress = player.progress;
    const auto beginAnew = [&](ChallengeGroupType group) {
        const auto ofGroup = [&](int id) {
            auto* row = DataManager::GetChallengesMaster(id);
            return row && row->challenge_group == int(group);
        };
        std::erase_if(progress.challenges, [&](auto& challenge) { return ofGroup(challenge.id); });
        // Progress and the received mark go together, so a challenge starts its new period without
        // either.
        std::erase_if(progress.received, ofGroup);
    };
    if (progress.day == today()) return;
    progress.day = today();
    beginAnew(ChallengeGroupType::Daily);
    // Comparing the start of the week also works for somebody who stayed away over its turn: after
    // ten days the start differs, whatever the weekday.
    if (const int week = startOfWeek(); progress.week != week) {
        progress.week = week;
        beginAnew(ChallengeGroupType::Weekly);
    }
    player.home_movies = 0;
    ++progress.login_days;
    // Comes after the erasing, so that this login lands in the fresh daily and weekly entries.
    // Lasting login challenges read login_days instead.
    count(player, ChallengeType::LoginDays, 1);
}

// Challenges

List<int> metConditions(const Player& player) {
    // An id may appear twice in this list; that does no harm, as isUnlocked asks just whether it
    // is there.
    List<int> met{};
    for (auto* slots : {&player.deck.cook_unlocked, &player.deck.seller_unlocked, &player.breakroom.unlocked,
                        &player.exploration.unlocked, &player.shelf.unlocked})
        met.insert(met.end(), slots->begin(), slots->end());
    met.insert(met.end(), player.progress.conditions.begin(), player.progress.conditions.end());
    return met;
}

bool isUnlocked(const Player& player, const ChallengesMaster& challenge) {
    if (!isOpen(challenge)) return false;
    if (challenge.version > 0 && !contains(player.progress.versions, challenge.version)) return false;
    const auto met = metConditions(player);
    // A challenge without conditions passes, since all_of holds for an empty list.
    return std::ranges::all_of(challenge.unlocked_condition_ids, [&](int id) { return contains(met, id); });
}

// Takes the whole progress, not an increase. With a challenge_value of 10, a progress of 13 is
// stored as 10 and achieved.
static void setProgress(Player& player, const ChallengesMaster& challenge, int64_t progress) {
    auto& known = findOrAdd(player.progress.challenges, &Definition::ChallengeProgress::id, challenge.id);
    const int reached = toInt(std::min<int64_t>(progress, challenge.challenge_value));
    const bool achieved = reached >= challenge.challenge_value; // an update may ask less than there was already
    // What is achieved stays so, even if the player's state falls back later. An unchanged value
    // is skipped unless it now suffices: 7 of 10 becomes achieved when the requirement drops to 7.
    if (known.achieved || (known.progress == reached && !achieved)) return;
    known.progress = reached;
    known.achieved = achieved;
    addOnce(player.progress.changed, challenge.id);
}

static int joined(const Player& player, StaffJobType job = StaffJobType::None) { // None: any
    return int(std::ranges::count_if(player.staffs, [&](auto& staff) {
        auto* row = staff.level > 0 ? DataManager::GetStaffsMaster(*staff.id) : nullptr;
        return row && (job == StaffJobType::None || StaffJobType(row->job_type) == job);
    }));
}

// Only of these items or categories; none: of all.
static int64_t piecesSold(const Player& player, const List<int>& items, const List<int>& categories = {}) {
    const auto isMeant = [&](const std::optional<int>& item) {
        // Once categories are given, the items are ignored. With both lists empty, each food sold
        // counts.
        if (categories.empty()) return items.empty() || contains(items, item);
        auto* row = DataManager::GetFoodsMasterByItemId(item.value_or(0));
        return row && contains(categories, row->category);
    };
    int64_t sold = 0;
    for (auto& food : player.food.sold)
        if (isMeant(food.item_id)) sold += food.count;
    return sold;
}

// Sums the levels gained since joining: a member who starts at 2 and stands at 4 adds 2. Rows at
// level 0 are left out, as they would subtract.
static int promotions(const Player& player) {
    int ranks = 0;
    for (auto& staff : player.staffs)
        if (auto* row = staff.level > 0 ? DataManager::GetStaffsMaster(*staff.id) : nullptr)
            ranks += staff.level - row->initial_rarity;
    return ranks;
}

// What the player's state itself says about a lasting challenge; none: it is counted as things happen.
static std::optional<int64_t> standing(const Player& player, const ChallengesMaster& challenge) {
    // Daily, weekly and event challenges get no value here, because the player's totals also hold
    // what happened outside their time.
    if (challenge.challenge_group != int(ChallengeGroupType::Total) || challenge.challenge_event_id > 0) return {};
    const int target = challenge.challenge_targets.empty() ? 0 : challenge.challenge_targets.front();
    // "Reach rank 5" names the rank as its target and is done at once; without one the rank is the count.
    const auto level = [&](int64_t value) {
        // At rank 3, target 5 with value 5 gives 3 of 5. Target 5 with value 1 gives 0 at rank 3
        // and the full 1 from rank 5 on.
        return target == 0 || target == challenge.challenge_value ? value
               : value >= target                                  ? challenge.challenge_value
                                                                  : 0;
    };
    switch (ChallengeType(challenge.challenge_type)) {
    // The number goes up when a day is finished, so the day under way is left out: day 4 gives 3.
    case ChallengeType::PlayDays: return player.day.number - 1;
    case ChallengeType::Explore: return player.exploration.departed;
    case ChallengeType::FoodSellCountSum: return piecesSold(player, challenge.challenge_targets);
    case ChallengeType::FoodCategory: return piecesSold(player, {}, challenge.challenge_targets);
    case ChallengeType::PromteStaff: return promotions(player);
    case ChallengeType::LoginDays: return player.progress.login_days;
    case ChallengeType::RestaurantRank: return level(player.max_shop_level);
    case ChallengeType::FarmRank: return level(player.farm.level);
    case ChallengeType::Staff: return level(joined(player));
    case ChallengeType::CookStaff: return level(joined(player, StaffJobType::Cook));
    case ChallengeType::SellerStaff: return level(joined(player, StaffJobType::Seller));
    case ChallengeType::ExploreStaff: return level(joined(player, StaffJobType::Explorer));
    case ChallengeType::BestSales: return player.day.best_day.revenue;
    case ChallengeType::Story: return contains(player.read_scenarios, target) ? 1 : 0;
    case ChallengeType::UnlockDeckCock: return int64_t(player.deck.cook_unlocked.size());
    case ChallengeType::UnlockDeckSeller: return int64_t(player.deck.seller_unlocked.size());
    case ChallengeType::UnlockShelf: return int64_t(player.shelf.unlocked.size());
    case ChallengeType::UnlockBreakroom: return int64_t(player.breakroom.unlocked.size());
    case ChallengeType::UnlockFranchisesSum: return int64_t(player.map.franchises.size());
    case ChallengeType::UnlockAreasSum: return int64_t(player.map.unlocked.size());
    // The target is a staff id, but bonds are kept by character, hence the way through the staff
    // row.
    case ChallengeType::GoalLikeLevel: {
        auto* staff = DataManager::GetStaffsMaster(target);
        return staff ? bondLevel(player, staff->character_id) : 0;
    }
    default: return {};
    }
}

void countIf(Player& player, ChallengeType type, int64_t amount, const std::function<bool(const List<int>&)>& fits) {
    // Amounts of zero or less are dropped, so counting cannot take progress back.
    if (amount <= 0) return;
    for (auto& challenge : DataManager::Master.Challenges) {
        if (challenge.challenge_type != int(type) || !fits(challenge.challenge_targets)) continue;
        // Where standing has a value, adding here would count the same thing a second time.
        if (!isUnlocked(player, challenge) || standing(player, challenge)) continue;
        auto* known = findBy(player.progress.challenges, &Definition::ChallengeProgress::id, challenge.id);
        setProgress(player, challenge, (known ? known->progress : 0) + amount);
    }
}

// With the default target 0, challenges that name targets are passed over unless 0 is among them.
void count(Player& player, ChallengeType type, int64_t amount, int target) {
    countIf(player, type, amount, [&](auto& targets) { return targets.empty() || contains(targets, target); });
}

void refreshChallenges(Player& player) {
    for (auto& challenge : DataManager::Master.Challenges) {
        auto* known = findBy(player.progress.challenges, &Definition::ChallengeProgress::id, challenge.id);
        auto value = standing(player, challenge);
        // Counted challenges go through setProgress again with their old value, so a lowered
        // requirement takes effect without a new event. Those without an entry are left alone.
        if (!value && known) value = known->progress; // it may be asked for less by now
        if (value && isUnlocked(player, challenge)) setProgress(player, challenge, *value);
    }
}

List<Definition::UpdatedChallenge> updatedChallenges(Player& player) {
    // Has to come first, as it may add further ids to the changed list read below.
    refreshChallenges(player);
    List<Definition::UpdatedChallenge> moved{};
    for (int id : player.progress.changed)
        if (auto* challenge = findBy(player.progress.challenges, &Definition::ChallengeProgress::id, id))
            moved.push_back({.id = id, .progress = challenge->progress, .achieved = challenge->achieved});
    player.progress.changed.clear();
    return moved;
}

// Milestones

static int64_t standing(const Player& player, RoadmapType type, int target) {
    switch (type) {
    case RoadmapType::Explore: return player.exploration.departed;
    case RoadmapType::FarmRank: return player.farm.level;
    case RoadmapType::BestSales: return player.day.best_day.revenue;
    case RoadmapType::FoodSellCount: return piecesSold(player, target ? List<int>{target} : List<int>{});
    }
    return 0;
}

List<Definition::RoadmapProgress> roadmap(const Player& player) {
    List<Definition::RoadmapProgress> all{};
    for (auto& row : DataManager::Master.Roadmaps) {
        if (row.version > player.progress.roadmap_version || !isOpen(row)) continue;
        Definition::RoadmapProgress milestone{.id = row.id, .achieved = true, .progresses = {{}}};
        milestone.progresses.clear();
        // Targets and values belong together by position, and the shorter list decides how many
        // pairs are looked at.
        for (size_t i = 0; i < std::min(row.roadmap_targets.size(), row.roadmap_values.size()); ++i) {
            const int reached = toInt(standing(player, RoadmapType(row.roadmap_type), row.roadmap_targets[i]));
            milestone.progresses.push_back({.target = row.roadmap_targets[i], .progress = reached});
            // One missed value is enough to fail: with values 3 and 5, reaching 3 and 4 is not
            // achieved. A row without pairs stays achieved.
            milestone.achieved &= reached >= row.roadmap_values[i];
        }
        all.push_back(std::move(milestone));
    }
    return all;
}

List<Definition::RoadmapProgress> updatedRoadmap(Player& player) {
    const auto all = roadmap(player);
    List<Definition::RoadmapProgress> moved{};
    for (auto& milestone : all) {
        auto* before = findBy(player.progress.roadmaps, &Definition::RoadmapProgress::id, milestone.id);
        // Tells new milestones and those that changed while still open. The step to achieved is
        // therefore told once, and later growth stays silent.
        if (!before || (!before->achieved && *before != milestone)) moved.push_back(milestone);
    }
    // The whole copy is replaced, so a milestone that closes drops out and counts as new if it
    // opens again.
    player.progress.roadmaps = all;
    return moved;
}
