// What bonds, stories and branches bring, as lists for the screens.
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "data/tables/bonds.h"
#include "data/tables/scenarios.h"
#include "data/text_manager.h"
#include "item_views.h"
#include "player/data_helper.h"
#include "player/staff/abilities.h"
#include "player/user_manager.h"

// The first match decides, so a cell holding several rewards is shown as one type: with both an
// item and a story it is Item, and the story counts when nothing before it is there.
LikeabilityRewardType LikeabilityRewardCellData::GetRewardType() const {
    using enum LikeabilityRewardType;
    return HasParameter() ? Parameter : ItemViewData ? Item : !VoiceAsset.empty() ? Voice : HasStory() ? Story : None;
}

// Stores one level's values and their gain over the previous row. Without a previous row the gains
// are all 0, as the abilities are then compared with themselves; a max_hp of 120 after 100 gives
// 20.
void LikeabilityRewardCellData::SetParameter(StaffJobType jobType, const LikeabilityParametersMaster& row,
                                             const LikeabilityParametersMaster* previous) {
    const auto now = abilitiesIn(row, jobType), before = abilitiesIn(previous ? *previous : row, jobType);
    // This points into the table and is no copy, so the cell must not be used after that row is
    // gone.
    ParameterMaster = &row;
    LikeMaxHp = row.max_hp;
    LikeMaxHpDiff = previous ? row.max_hp - previous->max_hp : 0;
    LikeAbilityA = now[0];
    LikeAbilityB = now[1];
    LikeAbilityC = now[2];
    LikeAbilityADiff = now[0] - before[0];
    LikeAbilityBDiff = now[1] - before[1];
    LikeAbilityCDiff = now[2] - before[2];
}

namespace DataHelper {
// Makes one cell for each bond row of the character, fills in parameters and voices by level, then
// drops the cells that ended up without a reward.
std::vector<LikeabilityRewardCellData> CreateLikeabilityRewardCellDataList(const StaffCellData& staff) {
    auto& master = DataManager::Master;
    std::vector<LikeabilityRewardCellData> cells;
    // The result points into the vector, so it is used only after the first loop has added the
    // last cell; a later push_back could move them.
    const auto cellOf = [&](int level) { return findBy(cells, &LikeabilityRewardCellData::LikeabilityLevel, level); };
    for (auto* row : LikeabilityHelper::RowsOf(staff.CharacterId)) {
        LikeabilityRewardCellData cell{.LikeabilityId = row->id, .LikeabilityLevel = row->likeability_level};
        const auto &items = row->reward_item_ids, &counts = row->reward_item_counts;
        // Only the first item of a row is shown, with 0 as its count when the row lists no counts.
        if (!items.empty()) cell.ItemViewData = itemView(items.front(), counts.empty() ? 0 : counts.front());
        if (auto* story = findBy(master.Scenarios, &ScenariosMaster::likeability_id, row->id)) {
            cell.ScenarioId = story->id;
            cell.IsReadScenario = UserManager::Instance().Scenario.IsPlayedScenario(story->id);
        }
        cells.push_back(std::move(cell));
    }
    // One curve for everybody: whose rows these are does not count.
    const LikeabilityParametersMaster* previous = nullptr;
    for (auto& row : master.LikeabilityParameters) {
        if (auto* cell = cellOf(row.likeability_level)) cell->SetParameter(staff.StaffJobType, row, previous);
        // This moves on even when a level has no cell, so a gain is measured against the preceding
        // table row: in a table ordered by level, with cells for 1 and 3, level 3 is compared with
        // level 2.
        previous = &row;
    }
    for (auto& row : master.LikeabilitySerifs) {
        if (row.staff_id != staff.StaffId || row.likeability_level == 0 || row.voice_asset.empty()) continue;
        if (auto* cell = cellOf(row.likeability_level)) cell->VoiceAsset = row.voice_asset;
    }
    // This comes last, since a cell may get its only reward from the parameter or voice pass.
    std::erase_if(cells, [](auto& cell) { return cell.GetRewardType() == LikeabilityRewardType::None; });
    return cells;
}

// Lists the stories that name the staff member first and the bond stories of the character after
// them, leaving out main chapters. With sortReadableScenario the open ones move ahead of the
// locked ones.
std::vector<StoryMenuScenarioData> GetStaffScenarioDataList(int staffId, int characterId, int likeLevel,
                                                            const ScenarioStatus& scenarios,
                                                            bool sortReadableScenario) {
    std::vector<StoryMenuScenarioData> stories, bonds;
    for (auto& row : DataManager::Master.Scenarios) {
        if (row.main_chapter_id != 0) continue;
        const bool read = scenarios.IsPlayedScenario(row.id);
        if (row.likeability_id == 0) {
            if (contains(row.staffs, staffId))
                stories.emplace_back(row.id, row.asset_id, read, 0, !scenarios.IsOpen(row));
            continue;
        }
        auto* level = DataManager::GetLikeabilitiesMaster(row.likeability_id);
        if (!level || level->character_id != characterId) continue;
        // A bond story is locked below its level: if it needs level 3, a likeLevel of 2 leaves it
        // locked and 3 opens it.
        auto& story = bonds.emplace_back(row.id, row.asset_id, read, 0, likeLevel < level->likeability_level);
        story.IsNew = !read && !story.IsLocked;
    }
    std::ranges::move(bonds, std::back_inserter(stories));
    if (!sortReadableScenario) return stories;
    std::vector<StoryMenuScenarioData> readableFirst;
    // One pass for the open stories and one for the locked keep the former order within each
    // group.
    for (bool locked : {false, true})
        std::ranges::copy_if(stories, std::back_inserter(readableFirst),
                             [&](auto& story) { return story.IsLocked == locked; });
    return readableFirst;
}

HomeSerifData CreateHomeSerifData(const LikeabilitySerifsMaster& row, const std::string& defaultFace) {
    HomeSerifData line{.Id = row.id,
                       .Type = row.type,
                       .StandingId = row.standing_id,
                       .Priority = row.priority,
                       .VoiceAsset = row.voice_asset};
    if (!row.face_times.empty()) line.FaceTimes = row.face_times;
    // There is one face for each time: with three times and two ids the third stays defaultFace,
    // and surplus ids are dropped.
    line.Faces.assign(line.FaceTimes.size(), defaultFace);
    if (!row.face_times.empty())
        std::copy_n(row.face_ids.begin(), std::min(row.face_ids.size(), line.Faces.size()), line.Faces.begin());
    return line;
}

FranchiseRewardData GetFranchiseRewardData(int franchiseId) {
    FranchiseRewardData data{.FranchiseId = franchiseId};
    auto* franchise = DataManager::GetFranchisesMaster(franchiseId);
    if (!franchise) return data;
    data.BaseCoin = franchise->reward_coin;
    data.BaseRewardText =
        TextManager::ReplaceWithKey("ui_franchise_reward_base", "count", Word::FormatNumber(franchise->reward_coin));
    data.CookRewardText = TextManager::Get("ui_franchise_reward_cook");
    data.ExploreRewardText = TextManager::Get("ui_franchise_reward_explorer");
    for (auto& row : DataManager::Master.FranchiseRewardPools) {
        if (row.reward_pool_id != franchise->reward_pool_id) continue;
        // The text is still empty until a seller row was taken, so the first one counts and later
        // ones are skipped.
        if (row.job_type == int(StaffJobType::Seller) && data.SellerRewardText.empty()) {
            data.SellerCoin = row.item_count;
            data.SellerRewardText = TextManager::ReplaceWithKey("ui_franchise_reward_seller", "count",
                                                                Word::FormatNumber(row.item_count));
        }
        if (row.job_type == int(StaffJobType::Explorer))
            data.ExploreRewardItems.push_back(itemView(row.item_id, row.item_count));
    }
    return data;
}
} // namespace DataHelper
