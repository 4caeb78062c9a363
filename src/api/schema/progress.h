/*
 * Describes the calls that collect rewards for challenges and the roadmap and that trade at the
 * exchange and the bazaar. The Get calls have no arguments and fetch the present state; the others
 * name what to act on. Receiving a reward can touch much at once, so those answers bring stamina,
 * items, staffs, equipments and read_scenarios together.
 */
#pragma once
// Challenges, roadmap, exchange and markets.
#include "definition.h"

namespace Request {
// ChallengeReceive names one challenge, ChallengeReceiveEach a group. ChallengeInitByVersion and
// RoadmapInit both send a version, but the first gets back a list, prechecked_versions, and the
// second a single prechecked_version. BazaarBuy may send no item_id, which differs from item 0.
RECORD(ChallengeReceive, (int, challenge_id))
RECORD(ChallengeReceiveEach, (int, challenge_group))
RECORD(ChallengeInitByVersion, (int, version))
RECORD(RoadmapInit, (int, current_version))
RECORD(RoadmapReceive, (int, roadmap_id))
RECORD(ExchangeTrade, (int, exchange_shop_id), (int, exchange_item_pool_id), (int, exchange_count))
RECORD(BazaarBuy, (int, calendar_event_id), (std::optional<int>, item_id), (int, bought_count))

EMPTY_RECORD(ChallengeGet)
EMPTY_RECORD(RoadmapGet)
EMPTY_RECORD(ExchangeGet)
EMPTY_RECORD(BazaarGet)
} // namespace Request

namespace Response {
// updated_challenges has two types: in ChallengeInitByVersion it lists ChallengeProgress, in the
// other answers here that have it UpdatedChallenge. ChallengeReceiveEach lacks it, although
// ChallengeReceive has it. ExchangeTrade gives one received_reward that may be absent, where the
// receiving calls give a list.
RECORD(ChallengeGet, (int, daily_finished_at), (int, weekly_finished_at),
       (List<Definition::ChallengeProgress>, challenge_progresses), (List<int>, received_challenge_ids),
       (List<int>, unlocked_condition_ids), (List<int>, prechecked_versions))
RECORD(ChallengeReceive, (int, current_stamina), (int, stamina_recovered_at),
       (std::optional<Definition::Items>, items), (List<Definition::StaffStatus>, staffs),
       (List<Definition::Equipment>, equipments), (List<Definition::ChallengeReward>, received_rewards),
       (List<int>, received_challenge_ids), (List<Definition::UpdatedChallenge>, updated_challenges),
       (List<int>, unlocked_condition_ids), (List<int>, read_scenarios))
RECORD(ChallengeReceiveEach, (int, current_stamina), (int, stamina_recovered_at),
       (std::optional<Definition::Items>, items), (List<Definition::StaffStatus>, staffs),
       (List<Definition::Equipment>, equipments), (List<Definition::ChallengeReward>, received_rewards),
       (List<int>, received_challenge_ids), (List<int>, unlocked_condition_ids), (List<int>, read_scenarios))
RECORD(ChallengeInitByVersion, (List<Definition::ChallengeProgress>, updated_challenges),
       (List<int>, updated_unlocked_condition_ids), (List<int>, prechecked_versions))
RECORD(RoadmapGet, (int, prechecked_version), (List<Definition::RoadmapProgress>, roadmap_progresses),
       (List<int>, received_roadmap_ids))
RECORD(RoadmapInit, (int, prechecked_version), (List<Definition::RoadmapProgress>, updated_roadmaps))
RECORD(RoadmapReceive, (int, current_stamina), (int, stamina_recovered_at), (std::optional<Definition::Items>, items),
       (List<Definition::StaffStatus>, staffs), (List<Definition::Equipment>, equipments),
       (List<Definition::RoadmapReward>, received_rewards), (List<int>, received_roadmap_ids),
       (List<Definition::UpdatedChallenge>, updated_challenges), (List<int>, read_scenarios))
RECORD(ExchangeGet, (std::optional<Definition::Items>, items), (List<Definition::ExchangeShop>, available_exchanges),
       (List<Definition::ExchangePoint>, exchange_points))
RECORD(ExchangeTrade, (std::optional<Definition::ReceivedReward>, received_reward), (int, exchange_count),
       (std::optional<Definition::Items>, items), (List<Definition::Equipment>, equipments),
       (List<Definition::StaffStatus>, staffs), (List<Definition::ExchangePoint>, exchange_points))
RECORD(BazaarGet, (List<Definition::BazaarStatus>, bazaars), (List<int>, unlocked_challenge_ids))
RECORD(BazaarBuy, (std::optional<Definition::Items>, items), (List<Definition::BazaarStatus>, bought_items),
       (List<Definition::UpdatedChallenge>, updated_challenges))
} // namespace Response
