/*
 * Describes what is sent and what comes back for explorations, areas, franchises and the
 * breakroom. A request and its answer bear the same name, one in Request and one in Response, so
 * the namespace alone tells them apart and a new name has to go into both. Calls without arguments
 * are empty records on the way out but still have a full answer. Some answers bring the one status
 * that changed, others the whole list, and a caller has to replace or merge accordingly.
 */
#pragma once
// Explorations, areas, franchises and the breakroom.
#include "definition.h"

namespace Request {
// An optional id tells no value from the id 0, so an empty explorer_id, item_id or staff_id is not
// the same as zero. In explorers and staff_ids the elements themselves are optional: {5, empty, 7}
// has three of them, and dropping the empty one would move 7 from index 2 to index 1.
// BreakroomBulkEnter sends no index, unlike BreakroomEnter; its list is all it has.
RECORD(ExplorationBuild, (int, exploration_id), (bool, explorers_restarted), (List<std::optional<int>>, explorers))
RECORD(ExplorationCancel, (int, exploration_id))
RECORD(ExplorationUnlock, (int, condition_id))
RECORD(ExplorationReceiveTreasure, (List<Definition::TreasureToken>, treasure_tokens))
RECORD(ExplorationSkip, (int, exploration_id))
RECORD(AreaBuild, (int, area_id), (std::optional<int>, explorer_id))
RECORD(AreaUnbuild, (int, area_id))
RECORD(AreaCancel, (int, area_id))
RECORD(FranchiseUnlock, (int, franchise_id))
RECORD(FranchiseUpdateExterior, (int, franchise_id), (std::optional<int>, item_id))
RECORD(FranchiseUpdateStaff, (int, franchise_id), (std::optional<int>, staff_id))
RECORD(BreakroomEnter, (std::optional<int>, staff_id), (int, index))
RECORD(BreakroomBulkEnter, (List<std::optional<int>>, staff_ids))
RECORD(BreakroomUnlock, (int, condition_id))
RECORD(BreakroomExit, (int, index))
RECORD(BreakroomRecoverSoon, (int, index))

EMPTY_RECORD(ExplorationGet)
EMPTY_RECORD(AreaGet)
EMPTY_RECORD(FranchiseGet)
EMPTY_RECORD(BreakroomGet)
EMPTY_RECORD(BreakroomBulkExit)
EMPTY_RECORD(BreakroomSkip)
} // namespace Request

namespace Response {
// Single structures are wrapped in std::optional and have to be tested before use, while lists may
// simply be empty. Each breakroom answer brings statuses, and each but BreakroomSkip the current
// capacity as well. ExplorationBuild and ExplorationCancel give one status, ExplorationGet and
// ExplorationUnlock a list of them. AreaUnbuild and AreaCancel return no status, just the area's
// id.
RECORD(ExplorationGet, (int, current_capacity), (int, current_explorable_point_count),
       (int, max_explorable_point_count), (List<Definition::ExplorationStatus>, statuses),
       (List<int>, dissolved_exploration_ids), (List<int>, unlocked_condition_ids))
RECORD(ExplorationBuild, (int, exploration_id), (std::optional<Definition::ExplorationStatus>, status),
       (List<std::optional<int>>, explorers))
RECORD(ExplorationCancel, (std::optional<Definition::ExplorationStatus>, status))
RECORD(ExplorationUnlock, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::ExplorationStatus>, statuses), (List<int>, unlocked_condition_ids))
RECORD(ExplorationReceiveTreasure, (std::optional<Definition::Items>, items),
       (List<Definition::Equipment>, equipments), (List<Definition::ExplorationReward>, received_rewards))
RECORD(ExplorationSkip, (int, watched_count), (int, movie_cooldown_finished_at),
       (std::optional<Definition::ExplorationStatus>, status))
RECORD(AreaGet, (List<Definition::AreaStatus>, statuses), (List<int>, unlocked_area_ids))
RECORD(AreaBuild, (int, area_id), (std::optional<int>, explorer_id), (std::optional<Definition::AreaStatus>, status))
RECORD(AreaUnbuild, (int, area_id))
RECORD(AreaCancel, (int, area_id))
RECORD(FranchiseGet, (std::optional<Definition::Items>, items), (List<Definition::FranchiseStatus>, statuses))
RECORD(FranchiseUnlock, (std::optional<Definition::FranchiseStatus>, status),
       (std::optional<Definition::Items>, items), (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(FranchiseUpdateExterior, (std::optional<Definition::FranchiseStatus>, status))
RECORD(FranchiseUpdateStaff, (std::optional<Definition::FranchiseStatus>, status))
RECORD(BreakroomGet, (int, current_capacity), (List<Definition::BreakroomStatus>, statuses),
       (List<int>, unlocked_condition_ids))
RECORD(BreakroomEnter, (int, current_capacity), (List<Definition::BreakroomStatus>, statuses))
RECORD(BreakroomBulkEnter, (int, current_capacity), (List<Definition::BreakroomStatus>, statuses))
RECORD(BreakroomUnlock, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::BreakroomStatus>, statuses), (List<int>, unlocked_condition_ids),
       (List<Definition::UpdatedChallenge>, updated_challenges))
RECORD(BreakroomExit, (int, current_capacity), (List<Definition::BreakroomStatus>, statuses))
RECORD(BreakroomBulkExit, (int, current_capacity), (List<Definition::BreakroomStatus>, statuses))
RECORD(BreakroomRecoverSoon, (int, current_capacity), (std::optional<Definition::Items>, items),
       (List<Definition::BreakroomStatus>, statuses), (List<Definition::StaffStatus>, staffs))
RECORD(BreakroomSkip, (int, skipped_finished_day), (int, watched_count),
       (List<Definition::BreakroomStatus>, statuses))
} // namespace Response
