// A small world: two foods, a cook, a seller, two explorers, one point, one area, one challenge of each use.
#include "server.h"
#include "support/archive.h"
#include <map>
#include <stdexcept>

// clang-format off: rows as they are
static const std::map<std::string, std::string> tables = {
    {"general", R"([{"id": 1, "max_stamina": 10, "required_pearl_for_stamina_recovery": 5,
         "stamina_recovery_value_for_pearl": 10, "stamina_recovery_value_for_movie": 3,
         "required_restaurant_stamina": 4, "stamina_recovery_seconds": 600, "sold_coefficient_for_reputation": 2,
         "unsold_coefficient_for_reputation": 1, "recovered_hp_a_day": 40, "required_morning_stock_count": 100,
         "required_food_craft_count": 1000, "max_equipment_material_count": 5, "max_capacity_for_equipment": 3,
         "max_equipment_plus_value": 2, "success_percentage_with_orb": 100, "required_sold_count_for_compost": 5,
         "equipment_skill_percentage": 100, "max_movie_home_count_per_day": 2, "movie_home_reward_id": 1,
         "movie_home_reward_type": 2, "movie_home_reward_count": 50, "exploration_reward_count1": 3,
         "date_border": 4}])"},
    {"items", R"([{"id": 1, "type": 1}, {"id": 2, "type": 2}, {"id": 3, "type": 3}, {"id": 22, "type": 2},
        {"id": 13, "type": 13}, {"id": 14, "type": 14}, {"id": 16, "type": 16}, {"id": 17, "type": 17},
        {"id": 101, "type": 30}, {"id": 102, "type": 30}, {"id": 103, "type": 30}, {"id": 201, "type": 31},
        {"id": 301, "type": 33}, {"id": 302, "type": 33}, {"id": 401, "type": 41}, {"id": 402, "type": 41},
        {"id": 403, "type": 41}])"},
    {"initial_items", R"([{"id": 1, "item_id": 1, "item_type": 1, "item_count": 1000},
        {"id": 2, "item_id": 2, "item_type": 2, "item_count": 50},
        {"id": 3, "item_id": 101, "item_type": 30, "item_count": 30, "in_shelf": 1},
        {"id": 4, "item_id": 101, "item_type": 30, "item_count": 20},
        {"id": 5, "item_id": 16, "item_type": 16, "item_count": 1},
        {"id": 6, "item_id": 201, "item_type": 31, "item_count": 1},
        {"id": 7, "item_id": 17, "item_type": 17, "item_count": 1},
        {"id": 8, "item_id": 201, "item_type": 31, "item_count": 1}])"},
    {"foods", R"([{"id": 1, "item_id": 101, "category": 1, "type": 4, "cost": 4, "price": 10, "from_beginning": 1},
        {"id": 2, "item_id": 102, "category": 3, "type": 1, "cost": 6, "price": 15, "from_beginning": 1},
        {"id": 3, "item_id": 103, "category": 3, "type": 5, "cost": 9, "price": 30}])"},
    {"food_recipes", R"([{"id": 1, "item_id1": 101, "item_value1": 20, "produced_item_id": 103}])"},
    {"shelf_levels", R"([{"id": 1, "max_capacity": 50}, {"id": 2, "max_capacity": 80, "required_coin": 100}])"},
    {"shop_levels", R"([{"id": 1}, {"id": 2, "required_reputation": 30}])"},
    {"calendars", R"([{"id": 11, "season_id": 1, "day": 27}, {"id": 12, "season_id": 1, "day": 28},
        {"id": 13, "season_id": 2, "day": 1}])"},
    {"weather_tables", R"([{"id": 1, "shine_percentage": 0, "rain_percentage": 100}])"},
    {"trend_percentages", R"([{"id": 3, "percentage": 100}])"},
    {"rarities", R"([{"id": 1, "required_joined_spirit": 10, "gacha_duplicated_spirit": 5},
        {"id": 2, "required_promoted_spirit": 5}])"},
    {"staffs", R"([{"id": 1, "character_id": 1, "job_type": 1, "initial_rarity": 1, "spirit_item_id": 401,
         "join_scenario_id": 7},
        {"id": 2, "character_id": 2, "job_type": 2, "initial_rarity": 1, "spirit_item_id": 402},
        {"id": 3, "character_id": 3, "job_type": 3, "initial_rarity": 1, "skill_id": 1, "spirit_item_id": 403},
        {"id": 4, "character_id": 4, "job_type": 3, "initial_rarity": 1, "spirit_item_id": 403,
         "join_scenario_id": 9}])"},
    {"staff_parameters", R"([{"id": 1, "staff_id": 1, "rarity": 1, "max_hp": 100},
        {"id": 2, "staff_id": 2, "rarity": 1, "max_hp": 100},
        {"id": 3, "staff_id": 3, "rarity": 1, "max_hp": 100, "mind": 20},
        {"id": 4, "staff_id": 4, "rarity": 1, "max_hp": 100, "mind": 20},
        {"id": 5, "staff_id": 1, "rarity": 2, "max_hp": 120}])"},
    {"equipments", R"([{"id": 1, "item_id": 201, "skill_pool_id": 1, "base_enhanced_value": 5, "enhance_type": 31,
         "rarity": 1, "group_id": 1}])"},
    {"skills", R"([{"id": 1, "skill_type": 8, "effect_value": 3, "skill_condition_id": 1}])"}, // mind, in rain
    {"skill_conditions", R"([{"id": 1, "values": [2], "condition_type": 2}])"},
    {"likeabilities", R"([{"id": 1, "character_id": 1, "likeability_level": 1},
        {"id": 2, "character_id": 1, "likeability_level": 2, "required_value": 20, "reward_item_ids": [1],
         "reward_item_counts": [50]}])"},
    {"likeability_items", R"([{"id": 1, "item_id": 17, "value": 20}])"},
    {"likeability_parameters", R"([{"id": 1, "likeability_level": 1},
        {"id": 2, "likeability_level": 2, "max_hp": 7}])"},
    {"equipment_material_rates", R"([{"id": 1, "rarity": 1, "material_rarity": 1, "rate": 10000}])"},
    {"equipment_rarities", R"([{"id": 1, "rarity": 1, "sell_price": 25, "detach_cost": 40}])"},
    {"explorable_points", R"([{"id": 1, "required_day": 1, "required_mind": 20, "required_hp": 30,
         "reward_item_ids": [102], "reward_rate_pool_id": 1, "treasure_pool_id": 1, "treasure_rate": 100}])"},
    {"exploration_reward_rate_pools", R"([{"id": 1, "reward_pool_id": 1, "frame_number": 1,
         "required_x_percentage": 100, "dropped_percentage": 100}])"},
    {"exploration_treasure_pools", R"([{"id": 1, "pool_id": 1, "item_id": 1, "item_type": 1, "item_count": 77,
         "weight": 1}])"},
    {"areas", R"([{"id": 1, "unlocked_item_id": 16, "unlocked_item_count": 1, "required_day": 1,
         "required_mind": 10, "reward_item_id": 1, "reward_item_count": 5}])"},
    {"decorations", R"([{"id": 1, "item_id": 301, "decoration_type": 1, "is_default": 1},
        {"id": 2, "item_id": 302, "decoration_type": 1, "required_coin": 300}])"},
    {"unlocked_conditions", R"([{"id": 51, "condition_type": 5, "required_item_id": 1, "required_item_count": 200,
         "priority": 1},
        {"id": 52, "condition_type": 5, "required_item_id": 2, "required_item_count": 5000, "priority": 2}])"},
    {"challenges", R"([{"id": 1, "challenge_group": 1, "challenge_type": 4, "challenge_value": 10,
         "challenge_targets": [101], "challenge_reward_types": [1], "challenge_reward_values": [2],
         "challenge_reward_counts": [7]},
        {"id": 2, "challenge_group": 3, "challenge_type": 3, "challenge_value": 1, "version": 1,
         "challenge_reward_types": [15, 16, 11, 11], "challenge_reward_values": [0, 0, 9, 7],
         "challenge_reward_counts": [1, 1, 1, 1]},
        {"id": 3, "challenge_group": 4, "challenge_type": 4, "challenge_value": 10, "finished_at": 1699966800},
        {"id": 4, "challenge_group": 2, "challenge_type": 4, "challenge_value": 10}])"},
    {"roadmaps", R"([{"id": 1, "version": 1, "roadmap_type": 4, "roadmap_targets": [101], "roadmap_values": [12],
         "roadmap_reward_types": [2], "roadmap_reward_values": [1], "roadmap_reward_counts": [100]}])"},
    {"movies", R"([{"id": 1, "frequency_type": 1, "frequency": 1, "movie_type": 1},
        {"id": 2, "frequency_type": 2, "frequency": 1, "cooldown_min": 10, "movie_type": 2},
        {"id": 3, "frequency_type": 2, "frequency": 5, "cooldown_min": 10, "movie_type": 4}])"},
    {"gacha_events", R"([{"id": 1, "pool_id": 1, "s1_rate": 100, "s1_last_rate": 100, "normal_single_cost": 10,
         "normal_consecutive_cost": 40, "paid_single_cost": 10, "pickup_percentage": 100, "pickup_staff_id": 4,
         "reward_spirit_count": 2}])"},
    {"gacha_pools", R"([{"id": 1, "pool_id": 1, "staff_id": 3}, {"id": 2, "pool_id": 1, "staff_id": 4}])"},
    {"scenarios", R"([{"id": 7, "usage": 3}, {"id": 8, "usage": 4}, {"id": 9}])"},
    {"calendar_events", R"([{"id": 1, "event_category": 1, "target_id": 11, "event_type": 1},
        {"id": 2, "event_category": 2, "target_id": 7, "event_type": 2}])"},
    {"calendar_event_pools", R"([{"id": 1, "calendar_event_id": 1, "stock_count": 3, "item_id": 102},
        {"id": 2, "calendar_event_id": 1, "unlocked_challenge_id": 2, "stock_count": 3, "item_id": 103}])"},
    {"currency_shops", R"([{"id": 1, "required_pearl": 20, "shop_type": 1, "currency_pool_id": 1,
         "stock_count": 1}])"},
    {"currency_pools", R"([{"id": 1, "pool_id": 1, "reward_count": 3, "reward_item_id": 14},
        {"id": 2, "pool_id": 1, "reward_count": 2, "reward_item_id": 201}])"},
    {"franchises", R"([{"id": 1, "area_id": 1, "required_coin": 100, "reward_pool_id": 1, "reward_coin": 30}])"},
    {"franchise_reward_pools", R"([{"id": 1, "reward_pool_id": 1, "job_type": 2, "weight": 1, "item_count": 9}])"},
};
// clang-format on

static void write(const std::filesystem::path& file, const std::string& text) {
    // A failed write ends the setup at once with the name of the file. Were the result ignored, a
    // test would go on with a folder that lacks a part, and fail much later at a place that says
    // nothing about the cause.
    if (!files::write(file, text, false)) throw std::runtime_error(file.string() + " cannot be written");
}

// Fills a folder with all that the tables above and the few texts below describe: the packed
// tables with their time, a manifest with one bundle, a news page and the state a new player
// begins with. Only archive.json depends on updatedAt; the rest is the same at each call. The rows
// refer to each other by number, so a row cannot be changed alone: staff 1 names spirit item 401,
// which must be among the items, and the gacha pool names staffs 3 and 4. The tests also count
// with these values, such as the price of 10 for food 101.
void makeContent(const std::filesystem::path& folder, int updatedAt) {
    // Needed before the first write, because archiveOf is handed a path in this folder. A folder
    // that exists already is no error. The folders below it, such as bundles and players, are not
    // made here but left to files::write.
    std::filesystem::create_directories(folder);
    std::vector<std::pair<std::string, std::string>> entries;
    // Each table becomes one file in the archive, its rows wrapped in an object: shop_levels turns
    // into shop_levels.json with {"data":[{"id": 1}, ...]}. The rows are pasted as text and not
    // parsed, so a missing bracket shows only when something reads the file. The map hands them
    // out sorted by name, from areas to weather_tables, whatever their order above, and keeps only
    // one of two tables with the same name.
    for (auto& [name, rows] : tables) entries.emplace_back(name + ".json", "{\"data\":" + rows + "}");
    // The archive is built in full before write is called, so an exception while packing comes
    // before archive.zip is touched by this write. The path new.zip is only an argument for
    // archiveOf; the finished archive is stored under the other name.
    write(folder / "archive.zip", archiveOf(entries, folder / "new.zip"));
    // Written after the archive: if that fails, the exception leaves here and no new time is put
    // beside old tables. A second call with a larger number gives the same rows a newer time,
    // which is how a caller can make them look updated.
    write(folder / "archive.json", "{\"updated_at\": " + std::to_string(updatedAt) + "}");
    // The time here is fixed at 2000, for the list as well as for its one entry, and does not
    // follow updatedAt. The size of 3 is the length of the text "art" written next, so the two
    // have to be changed together.
    write(folder / "manifest.json",
          R"({"updated_at": 2000, "values": [{"size": 3, "updated_at": 2000, "key": "food_icon-0a1b-x"}]})");
    // The file is named like the key in the manifest but without its last part: food_icon-0a1b-x
    // there, food_icon-0a1b here.
    write(folder / "bundles/food_icon-0a1b", "art");
    write(folder / "pages/ja/index.html", "<h1>News</h1>");
    // Staffs 1, 2 and 3 are there from the start, while 4 is left out so that a draw can bring it
    // as a new one. The job types in the staffs table decide the deck: 1 cooks, 2 sells, and 3
    // stands in neither list. Both lists have four places, of which a capacity of 1 opens the
    // first, and the others are null. Coins, pearls, food and equipment are not named here; they
    // are rows of initial_items, for example 1000 of item 1. Counter 301 is the decoration marked
    // as default.
    write(folder / "players/new.json",
          R"({"nickname": "", "staffs": [{"id": 1, "level": 1}, {"id": 2, "level": 1}, {"id": 3, "level": 1}],
        "deck": {"cook_capacity": 1, "seller_capacity": 1, "deck": {"id": 1, "name": "",
        "cooks": [1, null, null, null], "sellers": [2, null, null, null]}},
        "shelf": {"level": 1, "capacity": 2}, "breakroom": {"capacity": 1}, "exploration": {"capacity": 1,
        "teams": 1}, "day": {"number": 1, "weather": 1},
        "shop_level": 1, "max_shop_level": 1, "decoration": {"restaurant_counter": 301}})");
}
