/*
 * Keeps a player's coins, pearls, stamina, equipment and counted items, and carries prices and
 * rewards to them. The item table turns an id into a type, and the type decides where the amount
 * lives: in a field, in a list by item id, with a staff member or in the stamina clock. Giving,
 * taking and counting share the lookups for lists and single counters. Taking compares with the
 * owned amount before it changes anything. Stamina is not ticked up but computed from the time at
 * which it will be full.
 */
#include "holdings.h"
#include "base/find.h"
#include "base/numbers.h"
#include "calendar.h"
#include "chance.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "members.h"
#include "player/views/item_view_data.h"

// Stamina

static int mostStamina() { return DataManager::General().max_stamina; }
// At least 1, because stamina divides by it.
static int secondsForStamina() { return std::max(1, DataManager::General().stamina_recovery_seconds); }

// While full_at is set, it alone decides and the stored value is not read. The seconds left are
// divided by the seconds for a point and rounded up, so a point counts only when it is complete.
// With a maximum of 10, 60 seconds a point and 150 seconds left, (150 + 59) / 60 = 3 points are
// missing and 7 are there. With full_at at 0 the stored value stands, even above the maximum.
int stamina(const Player& player) {
    const auto& s = player.stamina;
    if (s.full_at == 0) return s.value;
    const int64_t left = int64_t(s.full_at) - now(), seconds = secondsForStamina();
    return left <= 0 ? mostStamina() : std::max(0, int(mostStamina() - (left + seconds - 1) / seconds));
}

int staminaFullAt(const Player& player) { return player.stamina.full_at > now() ? player.stamina.full_at : 0; }

// A running clock is shifted, not restarted. With a maximum of 10, 60 seconds a point and 150
// seconds left, spending 2 of the 7 points moves the end to 270 seconds ahead, which leaves 5.
// From a full state no clock runs, so one is started for the points now missing; reaching the
// maximum stops it.
void changeStamina(Player& player, int by) {
    const int before = stamina(player), after = std::max(0, toInt(int64_t(before) + by)), most = mostStamina();
    int fullAt = staminaFullAt(player);
    if (after >= most) fullAt = 0;
    else if (fullAt > 0) fullAt -= by * secondsForStamina(); // what has grown of the next point stays
    else fullAt = now() + (most - after) * secondsForStamina();
    player.stamina = {.value = after, .full_at = fullAt};
}

// Growing from the stored value to the maximum is the longest wait that can be due, so a later
// full_at is pulled back to that. A full_at of 0 stays 0.
void mendStamina(Player& player) {
    auto& s = player.stamina;
    const int64_t latest = now() + int64_t(std::max(0, mostStamina() - s.value)) * secondsForStamina();
    s.full_at = int(std::min<int64_t>(s.full_at, latest));
}

// Holdings

int& counted(List<Definition::Item>& items, int itemId) {
    return findOrAdd(items, &Definition::Item::item_id, itemId).count;
}
// Constant lists come here, so owned can ask for an item without adding an entry for it.
int counted(const List<Definition::Item>& items, int itemId) {
    auto* item = findBy(items, &Definition::Item::item_id, itemId);
    return item ? item->count : 0;
}

// Creates the currency record on first use. The reference points into the player, so changes made
// through it are kept.
static Definition::VirtualCurrency& pearls(Player& player) {
    return player.items.vc ? *player.items.vc : player.items.vc.emplace();
}

// Of the holdings or, only to read them, of constant ones.
template <class Items> static auto listOf(Items& items, ItemType type) -> decltype(&items.foods) {
    switch (type) {
    case ItemType::GachaTicket:
    case ItemType::SpecialGachaTicket: return &items.gacha_tickets;
    case ItemType::EquipmentGlue: return &items.equipment_glues;
    case ItemType::PassengerTicket: return &items.passenger_tickets;
    case ItemType::StaffLikeability: return &items.likeability_items;
    case ItemType::Food: return &items.foods;
    case ItemType::Exterior: return &items.exteriors;
    case ItemType::Decoration: return &items.decorations;
    case ItemType::DecorationMaterial: return &items.decoration_materials;
    case ItemType::StaffCostume: return &items.staff_costumes;
    case ItemType::Chip: return &items.chips;
    default: return nullptr;
    }
}

// These types have one counter whatever the item id. Callers try this first and go on to listOf
// when it returns null.
template <class Items> static auto singleOf(Items& items, ItemType type) -> decltype(&items.equipment_orb) {
    switch (type) {
    case ItemType::EquipmentOrb: return &items.equipment_orb;
    case ItemType::StaffRecovery: return &items.staff_recovery;
    case ItemType::CookingSpeedBooster: return &items.cooking_speed_booster;
    default: return nullptr;
    }
}

static const StaffsMaster* staffOfSpirit(int itemId) {
    return findBy(DataManager::Master.Staffs, &StaffsMaster::spirit_item_id, itemId);
}

ItemType itemType(int itemId) {
    auto* row = DataManager::GetItemsMaster(itemId);
    return ItemType(row ? row->type : 0);
}

// The paid pearl's id counts paid pearls only, while other gems count paid and free ones together,
// just as payPearls spends them. Types with no place here, such as equipment, give 0, and so take
// refuses them.
int64_t owned(const Player& player, int itemId) {
    const auto type = itemType(itemId);
    if (type == ItemType::Coin) return player.items.coin;
    if (type == ItemType::Gem) {
        const auto held = player.items.vc.value_or(Definition::VirtualCurrency{});
        return held.paid_amount + (itemId == PaidPearlItemId ? 0 : held.free_amount);
    }
    if (type == ItemType::Stamina) return stamina(player);
    if (type == ItemType::Spirit) {
        auto* staff = staffOfSpirit(itemId);
        auto* status = staff ? findBy(player.staffs, &Definition::StaffStatus::id, staff->id) : nullptr;
        return status ? status->spirit : 0;
    }
    if (auto* single = singleOf(player.items, type)) return *single;
    auto* list = listOf(player.items, type);
    return list ? counted(*list, itemId) : 0;
}

bool payCoins(Player& player, int64_t coins) {
    // A negative price is refused, as subtracting it would add coins.
    if (coins < 0 || player.items.coin < coins) return false;
    player.items.coin -= coins;
    return true;
}

bool payForFood(Player& player, int64_t coins) {
    if (!payCoins(player, coins)) return false;
    // Reached only after the coins are gone, so a refused purchase leaves the month's cost as it
    // was.
    player.day.month.cost = toInt(player.day.month.cost + coins);
    return true;
}

bool payPearls(Player& player, int count, bool paidOnly) {
    auto& held = pearls(player);
    // With paidOnly the price is worked out as if there were no free pearls, so the paid ones must
    // cover all of it.
    const CurrencyDetail price(paidOnly ? 0 : held.free_amount, held.paid_amount, count);
    if (count < 0 || price.IsShortage()) return false;
    held.free_amount -= price.FreeCost;
    held.paid_amount -= price.PaidCost;
    return true;
}

// The comparison with owned also guards the lookups below. A positive count that is covered proves
// that the spirit has its staff member and that the list exists, so neither is tested for null
// again. A count of 0 succeeds for whatever item.
bool take(Player& player, int itemId, int64_t count) {
    if (count == 0) return true;
    if (count < 0 || owned(player, itemId) < count) return false;
    const auto type = itemType(itemId);
    if (type == ItemType::Coin) return payCoins(player, count);
    if (type == ItemType::Gem) return payPearls(player, int(count), itemId == PaidPearlItemId);
    if (type == ItemType::Stamina) changeStamina(player, -int(count));
    else if (type == ItemType::Spirit) staffOf(player, staffOfSpirit(itemId)->id)->spirit -= int(count);
    else if (int* single = singleOf(player.items, type)) *single -= int(count);
    else counted(*listOf(player.items, type), itemId) -= int(count);
    return true;
}

// Items other than equipment pass through unchanged. For equipment, rows of another pool or rarity
// weigh 0. The skill is drawn only when the percentage succeeds, the enhancement without such a
// test; a draw that finds nothing leaves the value at 0.
Gain rolled(int itemId, int pieces) {
    if (itemType(itemId) != ItemType::Equipment) return {.item = itemId, .count = pieces};
    auto* row = DataManager::GetEquipmentMasterByItemId(itemId);
    if (!row) return {.item = itemId};
    const auto weightOf = [](auto matches) {
        return [matches](auto& candidate) { return matches(candidate) ? candidate.weight : 0; };
    };
    Gain gain{.item = itemId};
    if (succeeds(DataManager::General().equipment_skill_percentage, 100))
        if (auto* skill = drawn(DataManager::Master.EquipmentSkillPools,
                                weightOf([&](auto& pool) { return pool.skill_pool_id == row->skill_pool_id; })))
            gain.skill = skill->skill_id;
    if (auto* rate = drawn(DataManager::Master.EquipmentRates,
                           weightOf([&](auto& rate) { return rate.rarity == row->rarity; })))
        gain.enhanced = rate->enhanced_value;
    return gain;
}

static std::optional<int> someId(int id) { return id > 0 ? std::optional(id) : std::nullopt; }

// No end is set, so forgetExpired leaves this gift in the box until it is received. Skill and
// enhancement travel in the two item arguments, from which receive in gifts.cpp reads them back.
static void sendGift(Player& player, const Gain& gain, OriginType origin) {
    constexpr int noRoomMessage = 1;
    player.gifts.box.push_back({.id = ++player.gifts.last_id,
                                .msg_id = noRoomMessage,
                                .item_id = gain.item,
                                .item_type = int(itemType(gain.item)),
                                .item_arg1 = someId(gain.skill),
                                .item_arg2 = gain.enhanced,
                                .origin = int(origin),
                                .count = gain.count,
                                .started_at = now()});
}

void skipMovies(Player& player, int passes) {
    // With a period of 30 minutes, two passes add 2 * 30 * 60 = 3600 seconds. They are added to
    // the time still running, if there is some, so an early pass loses nothing.
    const int64_t seconds = int64_t(passes) * DataManager::General().videodelete_effectperiod_min * 60;
    player.without_movies_until = toInt(std::max(now(), player.without_movies_until) + seconds);
}

// False is not a sign of failure: it is returned for what was stored as well as for an unknown
// item or a count that is not positive.
bool give(Player& player, const Gain& gain, OriginType origin) {
    const auto type = itemType(gain.item);
    if (type == ItemType::None || gain.count <= 0) return false;
    // The sum is made in 64 bits, because two large counts could overflow an int before toInt sees
    // them.
    const auto add = [&](int& to) { to = toInt(int64_t(to) + gain.count); };
    if (type == ItemType::Coin) player.items.coin += gain.count;
    else if (type == ItemType::Gem)
        add(gain.item == PaidPearlItemId ? pearls(player).paid_amount : pearls(player).free_amount);
    else if (type == ItemType::Stamina) changeStamina(player, gain.count);
    else if (type == ItemType::AdBlock) skipMovies(player, gain.count);
    else if (type == ItemType::Equipment) {
        // Room is tested before each piece. With one place left and three pieces, one is stored
        // and a single gift holds the other two. All pieces share the skill and enhancement of the
        // gain.
        for (int i = 0; i < gain.count; ++i) {
            if (int(player.equipments.size()) >= DataManager::General().max_capacity_for_equipment) {
                Gain rest = gain;
                rest.count = gain.count - i;
                sendGift(player, rest, origin);
                return true;
            }
            player.equipments.push_back({.id = ++player.last_equipment,
                                         .item_id = gain.item,
                                         .skill_id = someId(gain.skill),
                                         .initial_enhanced_value = gain.enhanced});
        }
    } else if (type == ItemType::Spirit) {
        if (auto* staff = staffOfSpirit(gain.item)) add(spiritOf(player, staff->id).spirit);
    } else if (int* single = singleOf(player.items, type)) add(*single);
    else if (auto* list = listOf(player.items, type)) add(counted(*list, gain.item));
    return false;
}

Definition::Items itemsOf(const Player& player) {
    // Works on a copy, so the entries of 0 added for foods on the shelf do not reach the player.
    Definition::Items items = player.items;
    if (!items.vc) items.vc.emplace();
    for (auto& slot : player.shelf.slots) // the game looks up the stock of every food on a shelf
        if (slot.item_id) counted(items.foods, *slot.item_id);
    return items;
}
