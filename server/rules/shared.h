#pragma once
// What several features do with a player's holdings and staff.
#include "api/endpoints.h"
#include "data/enums.h"
#include "data/tables.h"
#include "player.h"
#include <functional>
#include <utility>

int now(); // the server's clock, Unix seconds; tests set it
int today(); // the number of the login day, which begins some hours after midnight, as the tables say
int randomBelow(int64_t n); // 0 to n - 1; 0 for n below 1
bool succeeds(int64_t chance, int of); // an event of this chance
std::string randomText(int length, std::string_view letters = "0123456789abcdef"); // good enough for passwords

// One row, drawn by its weight; none when all weights are 0.
template <class Rows, class Weight> auto drawn(const Rows& rows, Weight weight) -> decltype(&*rows.begin()) {
    int64_t sum = 0;
    for (auto& row : rows) sum += std::max(0, std::invoke(weight, row));
    int64_t at = randomBelow(sum);
    for (auto& row : rows)
        if (const int w = std::max(0, std::invoke(weight, row)); at < w) return &row;
        else at -= w;
    return nullptr;
}

// Stamina grows by itself up to the most that the tables name; gifts may lift it above.
int stamina(const Player& player);
int staminaFullAt(const Player& player); // 0 when full
void changeStamina(Player& player, int by);

// Holdings of every kind of item, by item id
ItemType itemType(int itemId); // 0 for an unknown item
int64_t owned(const Player& player, int itemId);
bool take(Player& player, int itemId, int64_t count); // false, and nothing is taken, when there are not enough
bool payCoins(Player& player, int64_t coins);
bool payForFood(Player& player, int64_t coins); // counts against the profit of the month
bool payPearls(Player& player, int pearls, bool paidOnly = false); // free ones go first
int& counted(List<Definition::Item>& items, int itemId); // the count in a list; adds the item
int counted(const List<Definition::Item>& items, int itemId);

// What is given; equipment has a skill and a first enhancement. True when it went into the gift box for want of room.
struct Gain {
    int item = 0, count = 1, skill = 0, enhanced = 0;
};
void skipMovies(Player& player, int passes); // for as long as the tables say
bool give(Player& player, const Gain& gain, OriginType origin);
// The reward record that answers tell it with; the caller adds whose reward it is.
template <class Reward> Reward told(const Gain& gain, OriginType origin) {
    Reward reward;
    reward.item_id = gain.item;
    reward.reward_type = int(itemType(gain.item));
    reward.origin = int(origin);
    reward.count = gain.count;
    return reward;
}
void sendGift(Player& player, const Gain& gain, OriginType origin, int message);
Gain rolledEquipment(int itemId); // with a skill and an enhancement of its pools

// Staff
Definition::StaffStatus* staffOf(Player& player, int staffId); // none when neither it nor its spirit is held
const Definition::StaffStatus* joinedStaff(const Player& player, int staffId);
Definition::StaffStatus& spiritOf(Player& player, int staffId); // adds the member, not joined
void joinStaff(Player& player, int staffId);
void welcomeStaff(Player& player, int staffId); // well, and dressed in their own clothes
void updateHealthLimit(Player& player, int staffId); // after a new rarity or a deeper bond
int& likeability(Player& player, int characterId);
StaffShiftType shiftOf(const Player& player, int staffId);

// A member has one place. These free it elsewhere, as the game does by itself.
void leaveBreakroom(Player& player, int staffId);
void leaveFranchises(Player& player, int staffId);
void leaveDeck(Player& player, int staffId);

std::optional<int>* decorationPlace(Player& player, DecorationType type); // what stands there, by item id

// Foods, by item id
void addSold(Player& player, int itemId, int count);
int stockForMorning(Player& player,
                    List<Definition::Item>& stocked); // what the player wants on the shelves; the cost

List<Definition::LikeabilityReward> giveBondRewards(Player& player, const LikeabilitiesMaster& level);
List<Definition::LoginBonusReward> grantLoginBonuses(Player& player);

// What answers tell
Definition::Items itemsOf(const Player& player);
List<Definition::StaffStatus> staffsOf(const Player& player);

using Refusal = std::optional<ApiErrorCode>; // none: all is well

// A further place of some kind, opened for the price of its condition.
Refusal unlockPlace(Player& player, UnlockedConditionType type, int conditionId, int& capacity,
                         List<int>& unlocked, int most);
