/*
 * Sends the requests that change a deck or unlock a place, and merges the answers into the
 * player's state. Each public function hands a private coroutine to onPlayer, which runs it under
 * the player and not under the calling screen. Local state is touched only once an answer has
 * come.
 */
#include "team_requests.h"
#include "api/schema/exploration.h"
#include "api/schema/staff.h"
#include "player/send.h"
#include "player/user_manager.h"

static Task<bool> build(StaffDeck deck) {
    const auto answer = co_await send<ApiName::DeckBuild>(deck.ToDeckBuild());
    if (!answer) co_return false;
    auto& player = UserManager::Instance();
    // The deck is stored as the server answered it, not as it was sent.
    player.StaffRoom.GetDeck().UpdateDeck(answer->deck_id, answer->deck_name, answer->deck_cooks,
                                          answer->deck_sellers);
    player.UpdateStaffDeckStatus(StaffSelectDeckType::CookDeck);
    co_return true;
}
Call<bool> RequestDeckBuild(StaffDeck deck) { return onPlayer(build(std::move(deck))); }

// The api and the update method must be of the same kind. The compiler cannot tell, since the
// update methods share one signature.
template <ApiName api>
static Task<bool> unlock(int conditionsId, void (UnlockedSlot::*update)(const List<int>&, int)) {
    const auto answer = co_await send<api>({.condition_id = conditionsId});
    if (!answer) co_return false;
    (player().UnlockedSlot.*update)(answer->unlocked_condition_ids, answer->current_capacity);
    co_return true;
}
// Every job other than Cook and Seller is taken as exploration.
Call<bool> RequestDeckUnlock(StaffJobType job, int id) {
    return onPlayer(job == StaffJobType::Cook ? unlock<ApiName::DeckUnlockCook>(id, &UnlockedSlot::UpdateCook)
                    : job == StaffJobType::Seller
                        ? unlock<ApiName::DeckUnlockSeller>(id, &UnlockedSlot::UpdateSeller)
                        : unlock<ApiName::ExplorationUnlock>(id, &UnlockedSlot::UpdateExplorer));
}
Call<bool> RequestBedUnlock(int id) {
    return onPlayer(unlock<ApiName::BreakroomUnlock>(id, &UnlockedSlot::UpdateBreakRoom));
}
