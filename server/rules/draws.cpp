/*
 * Shows the counts and rates of staff draws, takes the price and picks the results. The rates
 * shown and the draw itself both come from chancesOf(), so a change there alters the two together.
 * A draw is paid first; then each result is picked by weight and either joins the player or, if
 * already there, turns into spirit. Paid draws are counted per group of events and held against
 * the event's limits during payment.
 */
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "rules.h"
#include <cstdio>

// Draws of staff members. A rarity is drawn first, then one of its members; the featured one has a share of its own.

static DrawCount& countsOf(Player& player, const GachaEventsMaster& event) { // shared by the events of a group
    // An event without a group counts under its negated id, so event 7 uses -7 and stays apart
    // from group 7.
    const int group = event.gacha_group_id > 0 ? event.gacha_group_id : -event.id;
    return findOrAdd(player.draws, &DrawCount::group, group);
}

RULE(GachaGet) {
    Answer answer{};
    for (auto& event : DataManager::Master.GachaEvents)
        if (isOpen(event)) {
            const DrawCount counts = countsOf(player, event);
            answer.events.push_back({.id = event.id,
                                     .paid_group_single_drawn_count = counts.single,
                                     .paid_group_consecutive_drawn_count = counts.consecutive});
        }
    return answer;
}

struct Chance {
    const StaffsMaster* staff;
    // Of the whole draw, with the rate of the rarity already worked in.
    double percent;
};
struct Chances {
    int rarities[4] = {}; // percent, by rarity
    std::vector<Chance> staffs;
};

// Splits the rate of each rarity among its members in the event's pool; `last` selects the rates
// for the final draw of a set. The featured member takes pickup_percentage of its rarity and the
// others divide the rest evenly. If it is alone in its rarity, it takes everything.
static Chances chancesOf(const GachaEventsMaster& event, bool last) {
    Chances all;
    all.rarities[1] = last ? event.s1_last_rate : event.s1_rate;
    all.rarities[2] = last ? event.s2_last_rate : event.s2_rate;
    all.rarities[3] = last ? event.s3_last_rate : event.s3_rate;
    std::vector<const StaffsMaster*> pools[4];
    for (auto& entry : DataManager::Master.GachaPools)
        if (auto* staff = entry.pool_id == event.pool_id ? DataManager::GetStaffsMaster(entry.staff_id) : nullptr)
            if (staff->initial_rarity >= 1 && staff->initial_rarity <= 3)
                pools[staff->initial_rarity].push_back(staff);
    for (int rarity = 3; rarity >= 1; --rarity) {
        const auto& pool = pools[rarity];
        const bool featured =
            std::ranges::any_of(pool, [&](auto* staff) { return staff->id == event.pickup_staff_id; });
        // With a rarity rate of 3, a pickup_percentage of 50 and four members, the featured one
        // gets 3 * 0.5 = 1.5 and each of the others 3 * 0.5 / 3 = 0.5. Without a featured one the
        // share is 0 and each gets 0.75.
        const double share = featured ? (pool.size() > 1 ? event.pickup_percentage : 100) / 100. : 0;
        for (auto* staff : pool) {
            // The division is reached only for a member that is not featured, so its divisor is at
            // least 1.
            const double part =
                staff->id == event.pickup_staff_id ? share : (1 - share) / double(pool.size() - featured);
            all.staffs.push_back({staff, all.rarities[rarity] * part});
        }
    }
    return all;
}

static std::string rateText(double percent) {
    char text[32];
    std::snprintf(text, sizeof text, "%.3f", percent);
    std::string rate = text;
    // 1.500 becomes 1.5. 10.000 becomes "10." and loses its point on the next line; the point
    // stops the search, so the zero of the 10 stays.
    rate.erase(rate.find_last_not_of('0') + 1);
    if (rate.ends_with('.')) rate.pop_back();
    return rate;
}

RULE(GachaRate) {
    auto* event = DataManager::GetGachaEventsMaster(request.gacha_id);
    if (!event) return ApiErrorCode::GachaEventNotFound;
    Answer answer{};
    // The first pass fills the ordinary lists, the second those for the last draw of a set.
    for (const bool last : {false, true}) {
        const auto chances = chancesOf(*event, last);
        for (int rarity = 3; rarity >= 1; --rarity)
            (last ? answer.last_rarity_rates : answer.rarity_rates)
                .push_back({.rarity = rarity, .rate = rateText(chances.rarities[rarity])});
        for (auto& [staff, percent] : chances.staffs)
            (last ? answer.last_staff_rates : answer.staff_rates)
                .push_back({.id = staff->id,
                            .rarity = staff->initial_rarity,
                            .pickup = staff->id == event->pickup_staff_id,
                            .rate = rateText(percent)});
    }
    return answer;
}

static Refusal pay(Player& player, const GachaEventsMaster& event, GachaDrawType type) {
    auto& counts = countsOf(player, event);
    // A limit applies only to events in a group and only when it is above 0. With a limit of 3,
    // the draw is refused once three are counted.
    const auto limited = [&](int& drawn, int limit) {
        return event.gacha_group_id > 0 && limit > 0 && drawn >= limit;
    };
    int cost = 0;
    bool paidOnly = false;
    switch (type) {
    case GachaDrawType::Single: cost = event.normal_single_cost; break;
    case GachaDrawType::Consecutive: cost = event.normal_consecutive_cost; break;
    case GachaDrawType::PaidSingle:
        if (limited(counts.single, event.limit_single_count)) return ApiErrorCode::GachaCountUpperLimit;
        cost = event.paid_single_cost;
        paidOnly = true;
        ++counts.single;
        break;
    case GachaDrawType::PaidConsecutive:
        if (limited(counts.consecutive, event.limit_consecutive_count)) return ApiErrorCode::GachaCountUpperLimit;
        cost = event.paid_consecutive_cost;
        paidOnly = true;
        ++counts.consecutive;
        break;
    default: return ApiErrorCode::GachaTypeInvalid;
    }
    if (cost <= 0) return ApiErrorCode::GachaTypeInvalid; // the event does not offer it
    return payPearls(player, cost, paidOnly) ? Refusal() : ApiErrorCode::VirtualCurrencyNotEnough;
}

RULE(GachaDraw) {
    auto* event = DataManager::GetGachaEventsMaster(request.gacha_id);
    if (!event) return ApiErrorCode::GachaEventNotFound;
    if (!isOpen(*event)) return ApiErrorCode::GachaNotHeld;
    const auto type = GachaDrawType(request.gacha_type);
    if (auto refused = pay(player, *event, type)) return *refused;
    const bool many = type == GachaDrawType::Consecutive || type == GachaDrawType::PaidConsecutive;
    Answer answer{};
    for (int left = many ? 10 : 1; left > 0; --left) {
        // Only the tenth draw of a set uses the last rates. A single draw also has left == 1,
        // which is why many is tested as well.
        const auto chances = chancesOf(*event, many && left == 1);
        // drawn() needs whole weights, so 1.5 percent becomes 15000. A share below 0.0001 percent
        // becomes 0 and cannot be drawn.
        auto* chance = drawn(chances.staffs, [](auto& c) { return int(c.percent * 10000); });
        if (!chance) return ApiErrorCode::GachaPoolNotFound;
        const int id = chance->staff->id;
        // Asked anew for each result and before joining, so a member who joined earlier in the
        // same set gives spirit the next time.
        Definition::GachaResult result{.staff_id = id, .first_joined = !joinedStaff(player, id)};
        if (result.first_joined) joinStaff(player, id);
        else result.spirit = giveSpiritOfTwin(player, *chance->staff);
        answer.results.push_back(result);
    }
    // This extra spirit is given once per request, not per result, and whether or not the featured
    // member was drawn.
    const int extra = many ? event->reward_consecutive_spirit_count : event->reward_spirit_count;
    if (event->pickup_staff_id > 0 && extra > 0) {
        spiritOf(player, event->pickup_staff_id).spirit += extra;
        answer.reward_spirit = {.item_id = event->pickup_staff_id, // a staff member here, not an item
                                .reward_type = int(ItemType::Spirit),
                                .origin = int(OriginType::GachaDraw),
                                .count = extra};
    }
    return answer;
}
