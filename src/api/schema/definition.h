#pragma once
// What several requests and answers carry. Members are the JSON keys in the order they are written. Nullable ids are
// empty slots; a nested record that may be missing is optional: missing changes nothing. Times are Unix seconds, days
// are game days.
#include "base/record.h"

namespace Definition {

// Holdings

RECORD(VirtualCurrency, (int, free_amount), (int, paid_amount))
RECORD(Item, (std::optional<int>, item_id), (int, count))

// Everything the player holds, a list for each kind of item.
RECORD(Items, (int64_t, coin), (int, equipment_orb), (int, staff_recovery), (int, cooking_speed_booster),
       (std::optional<VirtualCurrency>, vc), (List<Item>, gacha_tickets), (List<Item>, equipment_glues),
       (List<Item>, passenger_tickets), (List<Item>, likeability_items), (List<Item>, foods), (List<Item>, exteriors),
       (List<Item>, decorations), (List<Item>, decoration_materials), (List<Item>, staff_costumes),
       (List<Item>, chips))

RECORD(Food, (std::optional<int>, item_id), (int, count))
RECORD(FoodPopularity, (std::optional<int>, item_id), (int, popularity))
RECORD(ShelfFood, (std::optional<int>, item_id), (int, diff)) // pieces more on the shelves than before

// Staff

RECORD(StaffHp, (std::optional<int>, id), (int, hp))
RECORD(StaffStatus, (std::optional<int>, id), (int, level), // the rarity: with the id it names the row of parameters
       (int, hp), (int, max_hp), (int, spirit), (std::optional<int>, eq), // Equipment.id of what is worn
       (int, shift), (int, joined_at))
RECORD(Equipment, (int, id), (std::optional<int>, item_id), (std::optional<int>, skill_id),
       (std::optional<int>, staff_id), // who wears it
       (int, favorite_mark), (int, initial_enhanced_value), (int, plus_value))
RECORD(ExpCharacter, (std::optional<int>, id), (int, exp))
RECORD(LikeabilityStatus, (int, character_id), (int, likeability))
RECORD(Deck, (int, id), (std::string, name), (List<std::optional<int>>, cooks), (List<std::optional<int>>, sellers))

// Rewards: reward_type is the kind of item, origin says why it is given, gifted that it waits in the gift box.

RECORD(AreaReward, (std::optional<int>, item_id), (int, area_id), (int, reward_type), (int, origin), (int, count))
RECORD(ChallengeReward, (std::optional<int>, item_id), (int, challenge_id), (int, reward_type), (int, origin),
       (int, count))
RECORD(ExplorationReward, (std::optional<int>, item_id), (int, exploration_id), (bool, gifted), (int, reward_type),
       (int, origin), (int, count), (std::optional<int>, item_arg1), // for equipment: its skill
       (std::optional<int>, item_arg2))                              // and its first enhancement
RECORD(FranchiseReward, (std::optional<int>, item_id), (int, franchise_id), (int, reward_type), (int, origin),
       (int, count))
RECORD(LikeabilityReward, (std::optional<int>, item_id), (int, likeability_id), (int, reward_type), (int, origin),
       (int, count))
RECORD(LoginBonusReward, (int, bonus_pool_id), (int, login_bonus_id), (std::optional<int>, item_id),
       (int, reward_type), (int, origin), (int, count))
RECORD(RoadmapReward, (std::optional<int>, item_id), (int, roadmap_id), (int, reward_type), (int, origin),
       (int, count))
RECORD(ReceivedReward, (std::optional<int>, item_id), (int, reward_type), (int, origin), (int, count))
RECORD(ReceivedOrGiftedReward, (std::optional<int>, item_id), (int, reward_type), (int, origin), (int, count),
       (bool, gifted))

// Features

RECORD(ExplorerStatus, (std::optional<int>, id), (int, hp), (int, max_hp), (int, level), (std::optional<int>, eq),
       (int, mind), (int, technique), (int, power), (List<std::optional<int>>, triggered_skill_ids))
RECORD(AreaStatus, (int, id), (std::optional<ExplorerStatus>, explorer), (int, finished_day), (bool, started))
RECORD(ExplorationStatus, (int, id), (int, finished_day), (bool, started),
       (bool, explorers_restarted), // sets out again by itself
       (List<ExplorerStatus>, explorers))
RECORD(TreasureToken, (int, exploration_id), (std::optional<std::string>, token))
RECORD(BreakroomStatus, (std::optional<int>, id), (int, hp), (int, max_hp), (int, finished_day))
RECORD(FranchiseStatus, (int, id), (std::optional<int>, staff_id), (std::optional<int>, exterior_item_id))
RECORD(DecorationStatus, (std::optional<int>, restaurant_counter), (std::optional<int>, stove),
       (std::optional<int>, restaurant_table), (std::optional<int>, wall), (std::optional<int>, restaurant_floor),
       (std::optional<int>, figurine), (std::optional<int>, other_decoration))
RECORD(BazaarStatus, (int, event_id), (List<Item>, bought_items))
RECORD(MovieStatus, (int, movie_type), (int, watched_count), (std::optional<int>, cooldown_finished_at))

// Progress

RECORD(ChallengeProgress, (int, id), (int, progress), (bool, achieved))
RECORD(UpdatedChallenge, (int, id), (int, progress), (bool, achieved))
RECORD(RoadmapProgressItem, (int, target), (int, progress))
RECORD(RoadmapProgress, (int, id), (bool, achieved), (List<RoadmapProgressItem>, progresses))

// Gift box

RECORD(Gift, (int, id), (int, msg_id), (std::optional<std::string>, msg_args), (std::optional<int>, item_id),
       (int, item_type), (std::optional<int>, item_arg1), (std::optional<int>, item_arg2), (int, origin),
       (int, count), (int, started_at), (std::optional<int>, finished_at))
RECORD(GiftReceivedHistory, (int, id), (int, msg_id), (std::optional<std::string>, msg_args),
       (std::optional<int>, item_id), (int, item_type), (std::optional<int>, item_arg1),
       (std::optional<int>, item_arg2), (int, origin), (int, count), (int, received_at))
RECORD(GiftReceivedResult, (int, id), (int, status))

// Draws and shops; rates are texts that are shown as they come

RECORD(GachaEvent, (int, id), (std::optional<bool>, paid_single_once_a_day_drawn),
       (std::optional<int>, paid_group_single_drawn_count), (std::optional<int>, paid_group_consecutive_drawn_count),
       (std::optional<bool>, free_consecutive_drawn))
RECORD(GachaResult, (std::optional<int>, staff_id), (bool, first_joined), (int, spirit))
RECORD(GachaRarity, (int, rarity), (std::string, rate))
RECORD(GachaStaff, (std::optional<int>, id), (int, rarity), (bool, pickup), (std::string, rate))
RECORD(CurrencyShopPackage, (int, shop_id), (int, bought_count))
RECORD(ExchangePoint, (int, exchange_shop_id), (std::optional<int>, item_id), (int, exchange_point))
RECORD(ExchangeShop, (int, id), (List<int>, exchange_counts))

// Device and content

RECORD(Device, (std::string, model), (std::string, os_version), (std::string, application_version),
       (std::string, token), // for push messages
       (std::string, language))
RECORD(AssetMetadata, (int, size), (int, updated_at), (std::string, key))
RECORD(Asset, (int, updated_at), (List<AssetMetadata>, values))

using TableTexts = Dictionary<std::string, std::string>; // by table name: its rows as JSON
RECORD(Datatable, (int, schema_version), (int, updated_at), (TableTexts, values))

} // namespace Definition
