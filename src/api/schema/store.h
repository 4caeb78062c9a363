/*
 * Describes the calls for shelves, foods, compost and decorations. ShelfConfirm and ShelfLoad form
 * a pair: the first answers with an expected cost and the items expected to be bought, crafted or
 * left incomplete, the second with the same lists and the cost without that prefix. Both are sent
 * without arguments.
 */
#pragma once
// Shelves, foods, farm and decorations.
#include "definition.h"

namespace Request {
// DecorationUpdate sends its seven places in one record, each optional, so an empty place differs
// from decoration 0. FoodBulkLike carries additions and removals as two lists in one call.
// ShelfUpdate sends ShelfFood, but its answer returns the shelves as Item.
RECORD(ShelfUnlock, (int, condition_id))
RECORD(ShelfUpdate, (List<Definition::ShelfFood>, shelf_foods))
RECORD(ShelfExpand, (int, shelf_level_id))
RECORD(FoodBuy, (std::optional<int>, item_id), (int, count), (bool, in_shelf))
RECORD(FoodCraft, (int, food_craft_id), (int, count))
RECORD(FoodUpdateAutoStocking, (std::optional<int>, item_id), (int, count))
RECORD(FoodBulkLike, (List<std::optional<int>>, item_ids), (List<std::optional<int>>, removed_item_ids))
RECORD(FarmCompost, (List<Definition::Item>, composted_items))
RECORD(DecorationUpdate, (std::optional<int>, restaurant_counter), (std::optional<int>, stove),
       (std::optional<int>, restaurant_table), (std::optional<int>, wall), (std::optional<int>, restaurant_floor),
       (std::optional<int>, figurine), (std::optional<int>, other_decoration))
RECORD(DecorationCraft, (int, decoration_id))

EMPTY_RECORD(ShelfGet)
EMPTY_RECORD(ShelfConfirm)
EMPTY_RECORD(ShelfLoad)
EMPTY_RECORD(FoodGet)
EMPTY_RECORD(DecorationGet)
} // namespace Request

namespace Response {
// unlocked_auto_stocked_foods is a list of Food in FoodGet but of Item in FoodUpdateAutoStocking,
// so the two cannot be assigned to one another as they stand. FoodBuy returns the shelves beside
// the items, FoodCraft the items alone. ShelfConfirm also gives prev_shelves, which ShelfLoad does
// not.
RECORD(ShelfGet, (int, current_capacity), (int, current_level), (List<Definition::Item>, shelves),
       (List<Definition::Item>, foods), (List<int>, unlocked_condition_ids))
RECORD(ShelfUnlock, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::Item>, shelves), (List<int>, unlocked_condition_ids),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(ShelfUpdate, (List<Definition::Item>, shelves), (List<Definition::Item>, foods))
RECORD(ShelfExpand, (int, current_level), (std::optional<Definition::Items>, items))
RECORD(ShelfConfirm, (int, expected_total_cost), (List<Definition::Item>, shelves),
       (List<Definition::Item>, prev_shelves), (List<Definition::Item>, expected_bought_items),
       (List<Definition::Item>, expected_crafted_items), (List<Definition::Item>, expected_incomplete_items))
RECORD(ShelfLoad, (int, total_cost), (std::optional<Definition::Items>, items), (List<Definition::Item>, shelves),
       (List<Definition::Item>, bought_items), (List<Definition::Item>, crafted_items),
       (List<Definition::Item>, incomplete_items))
RECORD(FoodGet, (std::optional<Definition::Items>, items), (List<Definition::Item>, shelves),
       (List<int>, unlocked_food_recipes), (List<int>, unlocked_food_crafts),
       (List<Definition::Food>, unlocked_auto_stocked_foods), (List<std::optional<int>>, favorite_item_ids))
RECORD(FoodBuy, (std::optional<Definition::Items>, items), (List<Definition::Item>, shelves))
RECORD(FoodCraft, (std::optional<Definition::Items>, items))
RECORD(FoodUpdateAutoStocking, (List<Definition::Item>, unlocked_auto_stocked_foods))
RECORD(FoodBulkLike, (List<std::optional<int>>, favorite_item_ids))
RECORD(FarmCompost, (int, total_composted_count), (int, farm_level), (std::optional<Definition::Items>, items),
       (List<Definition::UpdatedChallenge>, updated_challenges),
       (List<Definition::RoadmapProgress>, updated_roadmaps))
RECORD(DecorationGet, (std::optional<Definition::DecorationStatus>, status),
       (std::optional<Definition::Items>, items))
RECORD(DecorationUpdate, (std::optional<Definition::DecorationStatus>, status))
RECORD(DecorationCraft, (std::optional<Definition::Items>, items),
       (List<Definition::UpdatedChallenge>, updated_challenges))
} // namespace Response
