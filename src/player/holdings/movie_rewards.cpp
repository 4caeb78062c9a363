/*
 * Requests stamina, the present of the day and treasures, and brings the player's state in line
 * with the answers. A failed request changes nothing, except that a treasure whose token is
 * refused as invalid is forgotten.
 */
#include "movie_rewards.h"
#include "api/schema/exploration.h"
#include "api/schema/home.h"
#include "item_views.h"
#include "player/restaurant/sales_day.h"
#include "player/send.h"
#include "player/user_manager.h"

static Task<bool> recoverStamina() {
    if (!co_await send<ApiName::StaminaRecoverWithPearl>()) co_return false;
    player().UpdateStamina();
    co_return true;
}

static Task<bool> recoverStaminaByMovie() {
    const auto answer = co_await send<ApiName::StaminaRecoverForMovie>();
    if (!answer) co_return false;
    auto& user = UserManager::Instance();
    // Count and cooldown are stored under the kind of film, apart from those of the home reward.
    user.RewardedMovie.UpdateStatus(RewardedMovieType::StaminaRecover, answer->watched_count,
                                    answer->cooldown_finished_at);
    user.UpdateStamina();
    co_return true;
}

static Task<bool> rewardForMovie() {
    const auto answer = co_await send<ApiName::HomeRewardForMovie>();
    if (!answer) co_return false;
    auto& user = UserManager::Instance();
    user.RewardedMovie.UpdateStatus(RewardedMovieType::HomeReward, answer->watched_count,
                                    answer->movie_cooldown_finished_at);
    user.RewardedMovie.UpdateDailyHomeMovieRewardedCount(answer->daily_received_count);
    co_return true;
}

// The token is taken by value, so the coroutine keeps its own copy while it waits, even if the
// caller's string is gone.
static Task<std::optional<ItemViewData>> receiveTreasure(int exploreId, std::string token) {
    // The usual dialog is held back because an invalid token is no error for the player; other
    // errors show it by hand below.
    const auto answer = co_await send<ApiName::ExplorationReceiveTreasure>(
        {.treasure_tokens = {{.exploration_id = exploreId, .token = token}}}, {.PreventErrorDialog = true});
    const bool gone = answer.ErrorCode == ApiErrorCode::TreasureTokenInvalid; // opened, but its answer got lost
    // After other errors the treasure is not forgotten here.
    if (answer || gone) ForgetTreasure(token);
    // An empty view means that the treasure is settled but has nothing to show, unlike nullopt,
    // which means failure.
    if (gone) co_return ItemViewData{};
    if (!answer) {
        ShowErrorDialog(answer);
        co_return std::nullopt;
    }
    // This must come before front(), which is undefined on an empty list.
    if (answer->received_rewards.empty()) co_return ItemViewData{};
    auto& reward = answer->received_rewards.front();
    player().UpdateGiftedEquipment(reward.gifted);
    co_return itemView(reward.item_id.value_or(0), reward.count);
}

Call<bool> RequestRecoverStamina() { return onPlayer(recoverStamina()); }
Call<bool> RequestRecoverStaminaByMovie() { return onPlayer(recoverStaminaByMovie()); }
Call<bool> RequestRewardForMovie() { return onPlayer(rewardForMovie()); }
Call<std::optional<ItemViewData>> RequestTreasure(int exploreId, const std::string& token) {
    return onPlayer(receiveTreasure(exploreId, token));
}
