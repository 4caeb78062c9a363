#include "rules.h"
#include "world.h"

// One day of each running campaign, once a login day. Daily ones begin anew at their end, the others end there.

List<Definition::LoginBonusReward> grantLoginBonuses(Player& player) {
    List<Definition::LoginBonusReward> granted{};
    if (!world().options.login_bonuses) return granted;
    for (auto& campaign : DataManager::Master.LoginBonuses) {
        if (!isOpen(campaign)) continue;
        auto* known = findBy(player.bonuses, &Bonus::id, campaign.id);
        auto& bonus = known ? *known : player.bonuses.emplace_back(Bonus{.id = campaign.id});
        if (bonus.last_day == player.login_day) continue;
        const auto dayOf = [&](int day) {
            for (auto& row : DataManager::Master.LoginBonusPools)
                if (row.login_bonus_id == campaign.id && row.day == day) return &row;
            return static_cast<const LoginBonusPoolsMaster*>(nullptr);
        };
        constexpr int Daily = 1;
        auto* row = dayOf(bonus.days + 1);
        if (!row && campaign.login_bonus_type == Daily) row = dayOf(1);
        if (!row) continue;
        bonus.days = row->day;
        bonus.last_day = player.login_day;
        const auto origin =
            OriginType(int(OriginType::DailyLoginBonus) + std::clamp(campaign.login_bonus_type, 1, 4) - 1);
        const Gain gain{.item = row->item_id, .count = row->item_count};
        give(player, gain, origin);
        auto& bonusTold = granted.emplace_back(told<Definition::LoginBonusReward>(gain, origin));
        bonusTold.bonus_pool_id = row->id;
        bonusTold.login_bonus_id = campaign.id;
    }
    return granted;
}
