#pragma once
// What a player holds: items of every kind, by item id, and stamina.
#include "data/enums.h"
#include "player.h"

// Stamina grows by itself up to the most that the tables name; gifts may lift it above.
int stamina(const Player& player);
int staminaFullAt(const Player& player); // 0 when full
void changeStamina(Player& player, int by);
void mendStamina(Player& player); // a clock that was ahead and is right again would let it wait for that time

ItemType itemType(int itemId); // 0 for an unknown item
int64_t owned(const Player& player, int itemId);
bool take(Player& player, int itemId, int64_t count); // false, and nothing is taken, when there are not enough
bool payCoins(Player& player, int64_t coins);
bool payForFood(Player& player, int64_t coins);                    // counts against the profit of the month
bool payPearls(Player& player, int pearls, bool paidOnly = false); // free ones go first
int& counted(List<Definition::Item>& items, int itemId);           // the count in a list; adds the item
int counted(const List<Definition::Item>& items, int itemId);
Definition::Items itemsOf(const Player& player); // as answers tell them

// What is given; equipment has a skill and a first enhancement. True when it went into the gift box for want of room.
struct Gain {
    int item = 0, count = 1, skill = 0, enhanced = 0;
};
bool give(Player& player, const Gain& gain, OriginType origin);
Gain rolled(int itemId, int pieces);         // equipment: always one, with a skill and an enhancement of its pools
void skipMovies(Player& player, int passes); // for as long as the tables say

// The reward record that answers tell it with; the caller adds whose reward it is.
template <class Reward> Reward told(const Gain& gain, OriginType origin) {
    Reward reward;
    reward.item_id = gain.item;
    reward.reward_type = int(itemType(gain.item));
    reward.origin = int(origin);
    reward.count = gain.count;
    return reward;
}
