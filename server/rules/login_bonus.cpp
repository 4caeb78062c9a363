/*
 * Grants the login bonuses of the day and queues them in bonuses_due, from where the home answer
 * tells them. Each campaign's record holds the day reached and the login day last served, so it is
 * not served twice on one day.
 */
#include "data/tables/items.h"
#include "rules.h"
#include "world.h"

// One day of each running campaign, once a login day. Daily ones begin anew at their end; they wait while there are
// others, so that a morning has one calendar.

static const LoginBonusPoolsMaster* dayOf(int campaign, int day) {
    const auto place = [](auto& row) { return std::pair(row.login_bonus_id, row.day); };
    return findBy(DataManager::Master.LoginBonusPools, place, std::pair(campaign, day));
}

void grantLoginBonuses(Player& player) {
    if (!world().options.login_bonuses) return;
    bool stamped = false; // today
    for (const bool daily : {false, true})
        for (auto& campaign : DataManager::Master.LoginBonuses) {
            if ((campaign.login_bonus_type == 1) != daily || !isOpen(campaign) || (daily && stamped)) continue;
            auto& bonus = findOrAdd(player.bonuses, &Bonus::id, campaign.id);
            // This counts as stamped too, or a second call today would let a daily campaign in
            // beside this one.
            if (bonus.last_day == player.login_day) {
                stamped = true;
                continue;
            }
            auto* row = dayOf(campaign.id, bonus.days + 1);
            // After 7 rows, day 8 is not found and a daily campaign returns to day 1. Others are
            // over then.
            if (!row && daily) row = dayOf(campaign.id, 1);
            if (!row) continue;
            stamped = true;
            bonus.days = row->day;
            bonus.last_day = player.login_day;
            // Type 1 gives DailyLoginBonus itself, type 3 the origin two values further.
            const auto origin =
                OriginType(int(OriginType::DailyLoginBonus) + std::clamp(campaign.login_bonus_type, 1, 4) - 1);
            const Gain gain{.item = row->item_id, .count = row->item_count};
            give(player, gain, origin);
            auto& bonusTold = player.bonuses_due.emplace_back(told<Definition::LoginBonusReward>(gain, origin));
            bonusTold.bonus_pool_id = row->id;
            bonusTold.login_bonus_id = campaign.id;
        }
}
