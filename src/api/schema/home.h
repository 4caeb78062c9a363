/*
 * Describes the calls around the home screen: stamina, scenarios, gifts, draws, profile and shop.
 * HomeGet takes no arguments and has the widest answer; other answers here then bring parts of the
 * same state anew, such as stamina, items, staffs and read_scenarios. Requests and answers are
 * matched by name across the two namespaces. Whoever adds a piece of state to HomeGet should look
 * for the answers below that change it, since they carry their own copies.
 */
#pragma once
// Home, stamina, scenarios, gift box, draws, profile and shop.
#include "definition.h"

namespace Request {
// TrayReceive names one gift, whereas TrayReceiveEach has no arguments. GachaRate asks by the id
// alone, but GachaDraw needs a gacha_type beside it. An empty staff_costume_id can be sent and
// differs from costume 0.
RECORD(ScenarioRead, (int, scenario_id))
RECORD(TrayReceive, (int, gift_id))
RECORD(GachaRate, (int, gacha_id))
RECORD(GachaDraw, (int, gacha_id), (int, gacha_type))
RECORD(LikeabilityInitByVersion, (int, version))
RECORD(ProfileUpdateCostume, (std::optional<int>, staff_costume_id))
RECORD(ProfileUpdateNickname, (std::string, nickname))
RECORD(ShopBuy, (int, shop_id))

EMPTY_RECORD(HomeGet)
EMPTY_RECORD(HomeRewardForMovie)
EMPTY_RECORD(StaminaRecoverWithPearl)
EMPTY_RECORD(StaminaRecoverForMovie)
EMPTY_RECORD(ScenarioGet)
EMPTY_RECORD(TrayGet)
EMPTY_RECORD(TrayReceiveEach)
EMPTY_RECORD(TrayHistories)
EMPTY_RECORD(GachaGet)
EMPTY_RECORD(ShopGet)
} // namespace Request

namespace Response {
// current_stamina and stamina_recovered_at come together in each answer here that has either;
// taking over one without the other would mix two states. The end of the cooldown is
// movie_cooldown_finished_at in HomeRewardForMovie but cooldown_finished_at in
// StaminaRecoverForMovie. Likewise HomeGet says prechecked_likeability_versions where
// LikeabilityInitByVersion says prechecked_versions. TrayReceive has a single received_result that
// may be absent, TrayReceiveEach a list that may be empty. An empty ad_blocked_finished_at means
// that there is no such time, which is not the same as time 0.
RECORD(HomeGet, (int, now), (int, gift_count), (int, reputation), (int, shop_level), (int, max_shop_level),
       (std::optional<int>, staff_costume_id), (int, calendar), (int, total_day), (int, weather), (int, trend),
       (int, total_composted_count), (int, most_daily_revenue), (int, most_monthly_revenue),
       (std::string, restaurant_token), (int, farm_level), (int, current_stamina), (int, stamina_recovered_at),
       (int, daily_home_movie_reward_count),
       (std::optional<int>, ad_blocked_finished_at), // until then videos need not be watched
       (bool, area_function_unlocked), (bool, franchise_function_unlocked), (std::optional<Definition::Items>, items),
       (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staffs),
       (List<Definition::LikeabilityStatus>, likeabilities), (List<int>, received_challenge_ids),
       (List<int>, received_roadmap_ids), (List<Definition::Food>, total_sold_foods),
       (List<int>, dissolved_exploration_ids), (List<Definition::LoginBonusReward>, login_bonuses),
       (List<Definition::UpdatedChallenge>, updated_challenges), (List<int>, read_scenarios),
       (List<Definition::MovieStatus>, movie_statuses), (List<int>, finished_tutorial_ids),
       (List<int>, prechecked_likeability_versions))
RECORD(HomeRewardForMovie, (int, watched_count), (int, daily_received_count), (int, movie_cooldown_finished_at),
       (std::optional<Definition::Items>, items))
RECORD(StaminaRecoverWithPearl, (int, current_stamina), (int, stamina_recovered_at),
       (std::optional<Definition::VirtualCurrency>, vc))
RECORD(StaminaRecoverForMovie, (int, watched_count), (int, cooldown_finished_at), (int, current_stamina),
       (int, stamina_recovered_at))
RECORD(ScenarioGet, (List<int>, read_scenarios))
RECORD(ScenarioRead, (List<int>, read_scenarios), (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(TrayGet, (List<Definition::Gift>, gifts))
RECORD(TrayReceive, (int, current_stamina), (int, stamina_recovered_at),
       (std::optional<Definition::GiftReceivedResult>, received_result), (std::optional<Definition::Items>, items),
       (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staffs))
RECORD(TrayReceiveEach, (int, current_stamina), (int, stamina_recovered_at),
       (std::optional<Definition::Items>, items), (List<Definition::GiftReceivedResult>, received_results),
       (List<Definition::Equipment>, equipments), (List<Definition::StaffStatus>, staffs))
RECORD(TrayHistories, (List<Definition::GiftReceivedHistory>, received_histories))
RECORD(GachaGet, (List<Definition::GachaEvent>, events))
RECORD(GachaRate, (List<Definition::GachaRarity>, rarity_rates), (List<Definition::GachaRarity>, last_rarity_rates),
       (List<Definition::GachaStaff>, staff_rates), (List<Definition::GachaStaff>, last_staff_rates))
RECORD(GachaDraw, (std::optional<Definition::ReceivedReward>, reward_spirit),
       (std::optional<Definition::Items>, items), (List<Definition::GachaResult>, results),
       (List<Definition::StaffStatus>, staffs), (List<Definition::ReceivedReward>, received_rewards),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(LikeabilityInitByVersion, (std::optional<Definition::Items>, items),
       (List<Definition::LikeabilityReward>, received_rewards), (List<int>, prechecked_versions))
RECORD(ProfileUpdateCostume, (std::optional<int>, staff_costume_id),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(ProfileUpdateNickname, (std::string, nickname), (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(ShopGet, (List<Definition::CurrencyShopPackage>, available_packages))
RECORD(ShopBuy, (std::optional<Definition::Items>, items))
} // namespace Response
