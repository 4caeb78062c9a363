#pragma once
// All that the server knows of a player: one record, saved whole after each change. What follows from other members
// (a staff member's shift, the worn equipment of a staff list) is worked out when it is told, never stored twice.
#include "api/schema/definition.h"

RECORD(Sums, (int, customers), (int, foods), (int, revenue), (int, cost)) // of a day or a month

RECORD(DayState, (int, number, 1), (int, weather, 1), (int, trend),
       (std::string, token), // of the sales day that is open
       (Sums, month), (Sums, last_month), (Sums, best_month), (Sums, best_day))

RECORD(StaminaState, (int, value), (int, full_at)) // full_at 0: the value stands; else it grows until then

RECORD(ShelfState, (int, level, 1), (int, capacity, 4), (List<int>, unlocked), (List<Definition::Item>, slots),
       (List<Definition::Item>, yesterday)) // as the last sales day began

RECORD(DeckState, (int, cook_capacity, 2), (int, seller_capacity, 2), (List<int>, cook_unlocked),
       (List<int>, seller_unlocked), (Definition::Deck, deck))

RECORD(BreakroomState, (int, capacity, 2), (List<int>, unlocked), (List<int>, beds)) // 0: free

RECORD(Team, (int, point), (List<int>, staffs), (bool, again), (bool, started), (int, finished_day))
RECORD(Treasure, (int, point), (std::string, token))
RECORD(ExplorationState, (int, capacity, 2), (int, teams, 1), (List<int>, unlocked), (List<int>, points),
       (List<Team>, parties), (int, departed), (List<int>, dissolved), (List<Treasure>, treasures))

RECORD(AreaTrip, (int, area), (int, staff), (bool, started), (int, finished_day))
RECORD(Franchise, (int, id), (int, staff), (int, exterior))
RECORD(MapState, (bool, areas_open), (bool, franchises_open), (List<int>, unlocked), (List<AreaTrip>, trips),
       (List<Franchise>, franchises))

RECORD(FoodState, (List<int>, recipes), (List<int>, crafts), (List<Definition::Food>, morning_stock),
       (List<int>, favourites), (List<Definition::Food>, sold))

RECORD(FarmState, (int, level), (int, composted))

RECORD(ProgressState, (List<Definition::ChallengeProgress>, challenges), (List<int>, changed), (List<int>, received),
       (List<int>, conditions), (List<int>, versions), (int, day),
       (int, week), // the periods that the counts belong to
       (int, login_days), (int, roadmap_version), (List<Definition::RoadmapProgress>, roadmaps),
       (List<int>, received_roadmaps))

RECORD(Bonus, (int, id), (int, days), (int, last_day)) // how far a login bonus has come
RECORD(DrawCount, (int, group), (int, single), (int, consecutive))
RECORD(Bought, (int, id), (int, count))
RECORD(Market, (int, event), (int, day), (List<Definition::Item>, bought))

RECORD(GiftState, (int, last_id), (List<Definition::Gift>, box), (List<Definition::GiftReceivedHistory>, history))

struct Player {
    RECORD_MEMBERS(Player, (std::string, open_id),
                   (std::string, password_hash), // the password itself is known to the device only
                   (std::string, migration_code), (std::string, nickname), (bool, tutorial_completed),
                   (int, login_day), (int, registered_at), (DayState, day), (int, reputation), (int, shop_level, 1),
                   (int, max_shop_level, 1), (StaminaState, stamina), (int, costume), (Definition::Items, items),
                   (int, last_equipment), (List<Definition::Equipment>, equipments),
                   (List<Definition::StaffStatus>, staffs), (List<Definition::LikeabilityStatus>, likeabilities),
                   (List<int>, likeability_versions), (ShelfState, shelf), (DeckState, deck),
                   (BreakroomState, breakroom), (ExplorationState, exploration), (MapState, map), (FoodState, food),
                   (FarmState, farm), (Definition::DecorationStatus, decoration), (List<int>, read_scenarios),
                   (List<int>, finished_tutorials), (List<Definition::MovieStatus>, movies), (int, home_movies),
                   (int, without_movies_until), // rewards come without the video
                   (ProgressState, progress), (List<Bonus>, bonuses),
                   (List<Definition::LoginBonusReward>, bonuses_due), // given, but the game may not know it yet
                   (List<DrawCount>, draws), (List<Bought>, shop), (List<Market>, markets), (GiftState, gifts),
                   (bool, moving)) // to another device, which has not logged in yet
};
