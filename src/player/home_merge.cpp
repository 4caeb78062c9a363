// What the home load brings: the home answer each time, the rest once for each login.
#include "api/schema/exploration.h"
#include "api/schema/home.h"
#include "api/schema/progress.h"
#include "api/schema/staff.h"
#include "api/schema/store.h"
#include "base/find.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "data/tables/general.h"
#include "player/send.h"
#include "user_manager.h"

using Definition::RoadmapProgress;

// Creates the entry before updating it, because UpdateStatus ignores a type it does not know. A
// type without a row in the Movies table is skipped, and a missing cooldown end becomes 0, which
// counts as long past.
static void updateMovies(RewardedMovieStatus& movies, const std::vector<Definition::MovieStatus>& statuses) {
    for (auto& status : statuses) {
        auto* row = findBy(DataManager::Master.Movies, &MoviesMaster::movie_type, status.movie_type);
        if (!row) continue;
        movies.AddStatus(*row);
        movies.UpdateStatus(RewardedMovieType(status.movie_type), status.watched_count,
                            status.cooldown_finished_at.value_or(0));
    }
}

void UserManager::UpdateByHomeGet(const Response::HomeGet& home) {
    DateUtil::SetServerTime(home.now);
    auto& general = DataManager::General();
    // StaminaStatus::Update reckons the next point from these two numbers, so they have to be in
    // place before a new stamina value comes in.
    Stamina.SetStaminaData(general.max_stamina, general.stamina_recovery_seconds);
    mergeAnswer(home);

    Restaurant.UpdateStatus(home.total_day, home.calendar, home.reputation, home.shop_level, home.max_shop_level,
                            WeatherType(home.weather), FoodCategory(home.trend), home.most_daily_revenue,
                            home.most_monthly_revenue);
    Restaurant.UpdateFarmStatus(home.farm_level, home.total_composted_count);
    UpdateAssistantStaff(home.staff_costume_id.value_or(0));
    FoodInventory.SetSoldFoods(home.total_sold_foods);
    Calendar.UpdateCalendar();
    Badge.UpdateTrayCount(home.gift_count);

    updateMovies(RewardedMovie, home.movie_statuses);
    RewardedMovie.UpdateDailyHomeMovieRewardedCount(home.daily_home_movie_reward_count);
    // Without an end in the answer the pass gets 0, which also ends a pass set by an earlier load.
    PremiumPass.UpdatePremiumPass(PremiumPassType::BypassAd, home.ad_blocked_finished_at.value_or(0));

    LargeArea.ResetStatus();
    LargeArea.SetFunctionUnlocked(home.area_function_unlocked, home.franchise_function_unlocked);
    Likeabilities.UpdateStatuses(home.likeabilities);
    Restaurant.SetFinishedTutorialIds(home.finished_tutorial_ids);
    // initStatus reads this flag to decide whether to ask for the roadmap, so this merge has to
    // come before it.
    Roadmap.RoadmapActive = !DataManager::Master.Roadmaps.empty();
}

// Fails only when the request does. A player without decks still gets the slots and goes on with a
// warning; otherwise the first deck of the answer is used and the rest are left aside.
static Task<bool> initDeck(UserManager& user) {
    auto decks = co_await send<ApiName::DeckGet>();
    if (!decks) co_return false;
    user.UnlockedSlot.UpdateCook(decks->cook_unlocked_condition_ids, decks->cook_capacity);
    user.UnlockedSlot.UpdateSeller(decks->seller_unlocked_condition_ids, decks->seller_capacity);
    if (decks->decks.empty()) {
        logWarning("the player has no deck");
        co_return true;
    }
    auto& deck = decks->decks.front();
    user.StaffRoom.GetDeck().UpdateDeck(deck.id, deck.name, deck.cooks, deck.sellers);
    co_return true;
}

static Task<bool> initBreakRoom(UserManager& user) {
    auto beds = co_await send<ApiName::BreakroomGet>();
    if (!beds) co_return false;
    user.UnlockedSlot.UpdateBreakRoom(beds->unlocked_condition_ids, beds->current_capacity);
    user.BreakRoom.Capacity = beds->current_capacity;
    user.BreakRoom.SetRestingStaffs(beds->statuses);
    co_return true;
}

static Task<bool> initChallenges(UserManager& user) {
    auto challenges = co_await send<ApiName::ChallengeGet>();
    if (!challenges) co_return false;
    user.Challenge.UpdateChallenge(challenges->received_challenge_ids, challenges->challenge_progresses);
    // The progresses can still contain challenges whose reward was received, so the removal has to
    // follow this update.
    user.Badge.UpdateChallengeProgress(challenges->challenge_progresses);
    user.Badge.RemoveReceivedChallenges(challenges->received_challenge_ids); // they stay achieved for ever
    // The result of the version requests becomes the result of this step, so a failure there stops
    // initStatus too.
    co_return co_await user.RequestChallengeInitialize(challenges->prechecked_versions);
}

static Task<bool> initDecorations(UserManager& user) {
    auto decorations = co_await send<ApiName::DecorationGet>();
    if (!decorations) co_return false;
    // An answer without a status is no failure: the decorations held so far stay as they are.
    if (decorations->status) user.DecorationInventory.UpdateSettingDecorations(*decorations->status);
    co_return true;
}

// What a failed step leaves behind is read anew by the next home load.
static Task<bool> initStatus() {
    auto& user = UserManager::Instance();
    // The steps run one after the other, and || skips the second when the first fails. The
    // function ends there, so later parts are not requested and StatusInitialized is not set.
    if (!co_await initDeck(user) || !co_await initBreakRoom(user)) co_return false;
    co_await delay(0.1);
    if (!co_await user.Scenario.RequestGetScenarios() || !co_await initChallenges(user)) co_return false;
    if (user.Roadmap.RoadmapActive) co_await user.RequestUpdateRoadmap(); // the game goes on without it
    if (!co_await initDecorations(user)) co_return false;
    co_return user.StatusInitialized = true;
}

// Challenges that came with a new version of the tables begin when the server hears of them.
static Task<bool> initChallengeVersions(List<int> prechecked) {
    // Sends one request for each required version and waits for it before the next. If one fails,
    // the badges of the versions before it stay and the rest are not sent.
    for (int version : DataManager::Master.Challenges.CalculateRequiredVersions(prechecked)) {
        auto answer = co_await send<ApiName::ChallengeInitByVersion>({version});
        if (!answer) co_return false;
        UserManager::Instance().Badge.AddUpdatedChallenges(answer->updated_challenges);
    }
    co_return true;
}

// Returns the merged progresses, or an empty list when a request fails. Roadmap and Badge are
// written only after the requests are through, so a failure leaves them as they were.
static Task<std::vector<RoadmapProgress>> updateRoadmap() {
    auto& user = UserManager::Instance();
    auto roadmap = co_await send<ApiName::RoadmapGet>();
    if (!roadmap) co_return {};
    std::vector<RoadmapProgress> progresses = roadmap->roadmap_progresses;
    if (DataManager::Master.Roadmaps.IsContainsNewVersion(roadmap->prechecked_version)) {
        auto added = co_await send<ApiName::RoadmapInit>({roadmap->prechecked_version});
        if (!added) co_return {};
        UserManager::UpdateRoadmapProgress(progresses, added->updated_roadmaps);
    }
    user.Roadmap.UpdateReceivedRoadmap(roadmap->received_roadmap_ids);
    user.Badge.UpdateRoadmap(progresses);
    user.Badge.UpdateReceivedRoadmap(roadmap->received_roadmap_ids);
    user.Badge.UpdateRoadmapBadge();
    co_return progresses;
}

Call<bool> UserManager::RequestInitUserStatus() { return onPlayer(initStatus()); }
Call<bool> UserManager::RequestChallengeInitialize(List<int> precheckedVersions) {
    return onPlayer(initChallengeVersions(std::move(precheckedVersions)));
}
Call<std::vector<RoadmapProgress>> UserManager::RequestUpdateRoadmap() { return onPlayer(updateRoadmap()); }

// Merges by id: a known id takes the new progresses, an unknown one is appended. Ids 1 and 3 with
// 2 and 3 added give 1, 2, 3, with the new progresses on 3.
void UserManager::UpdateRoadmapProgress(std::vector<RoadmapProgress>& progresses,
                                        const std::vector<RoadmapProgress>& initProgresses) {
    for (auto& added : initProgresses) {
        if (auto* known = findBy(progresses, &RoadmapProgress::id, added.id)) known->progresses = added.progresses;
        else progresses.push_back(added);
    }
    // Appending can break the order by id, so it is restored at the end.
    std::ranges::sort(progresses, {}, &RoadmapProgress::id);
}

void UserManager::UpdateRoadmap(const std::vector<RoadmapProgress>& updatedRoadmaps) {
    Badge.AddAchievedRoadmap(updatedRoadmaps);
    Badge.UpdateRoadmapBadge();
}
