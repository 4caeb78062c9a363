/*
 * Answers questions by joining rows of the master tables with what the player has done or owns.
 * Some functions fetch the player's state from UserManager themselves, others are handed it. Apart
 * from SelectStaff, which changes the list it is given, they only read. Rows that cannot be found
 * count as no match.
 */
#include "data_helper.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/foods.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "staff/abilities.h"
#include "user_manager.h"

namespace DataHelper {
// With 5, 7, 0 in the list, choosing 7 for index 0 gives 7, 5, 0; choosing 5 there instead empties
// the place. An index outside the list throws.
bool SelectStaff(std::vector<int>& staffList, int index, int selectedStaffId) {
    int& place = staffList.at(size_t(index));
    const int before = place;
    if (before == selectedStaffId) {
        place = 0;
        return false;
    }
    // Has to come before the place is written, or the search could find the new entry instead of
    // the old one.
    if (auto other = std::ranges::find(staffList, selectedStaffId); other != staffList.end()) *other = before;
    place = selectedStaffId;
    return true;
}

bool IsAnybodyLeft(StaffJobType job, std::span<const DataSlot> places) {
    const auto joined = std::ranges::count_if(UserManager::Instance().StaffRoom.StaffList(), [=](auto& staff) {
        auto* row = DataManager::GetStaffsMaster(staff.StaffId);
        return staff.IsJoined() && row && StaffJobType(row->job_type) == job;
    });
    // Strictly more: with three places open, three joined cooks are not enough, four are.
    return joined > std::ranges::count_if(places, &DataSlot::IsAvailable);
}

int GetCharacterIdByStaffId(int staffId) {
    auto* staff = DataManager::GetStaffsMaster(staffId);
    return staff ? staff->character_id : 0;
}

// Does not rely on the order of the table.
const StaffsMaster* GetMinStaffMasterByCharacterId(int characterId) {
    const StaffsMaster* found = nullptr;
    for (auto& row : DataManager::Master.Staffs)
        if (row.character_id == characterId && (!found || row.id < found->id)) found = &row;
    return found;
}

std::array<int, 3> GetJobParameters(const StaffParametersMaster& row, StaffJobType jobType) {
    return abilitiesIn(row, jobType);
}

// Counts from 1, so EquipmentRarity1 gives 1. The values from first to last have to follow one
// another in the enum.
static int numberIn(FilterType filter, FilterType first, FilterType last) {
    return filter >= first && filter <= last ? int(filter) - int(first) + 1 : 0;
}
int FilterTypeToRarity(FilterType filter) {
    return numberIn(filter, FilterType::EquipmentRarity1, FilterType::EquipmentRarity5);
}
int FilterTypeToCountry(FilterType filter) {
    return numberIn(filter, FilterType::FoodCountry1, FilterType::FoodCountry6);
}

// A scenario names its character and level only through its likeability row; without that row it
// does not count.
static bool hasUnreadScenario(const StaffCellData& staff, const ScenarioStatus& scenarios) {
    return std::ranges::any_of(DataManager::Master.Scenarios, [&](auto& scenario) {
        auto* level = DataManager::GetLikeabilitiesMaster(scenario.likeability_id);
        return level && level->character_id == staff.CharacterId && level->likeability_level <= staff.LikeLevel &&
               !scenarios.IsPlayedScenario(scenario.id);
    });
}

bool StaffHasUnreadScenarioOrUnplayedSerif(const StaffCellData& staff, const ScenarioStatus& scenarios,
                                           const VoiceSave& voices) {
    if (!staff.IsJoined) return false;
    return hasUnreadScenario(staff, scenarios) ||
           std::ranges::any_of(DataManager::Master.LikeabilitySerifs, [&](auto& serif) {
               // Lines belong to a staff member, scenarios to the character. A line without a
               // voice, or outside the collection, never counts as unplayed.
               return serif.staff_id == staff.StaffId && serif.likeability_level <= staff.LikeLevel &&
                      !serif.voice_asset.empty() && serif.voice_collection > 0 &&
                      !voices.IsPlayedVoice(serif.voice_asset);
           });
}

bool HasLockRecipe(int foodItemId) {
    auto& foods = UserManager::Instance().FoodInventory;
    return std::ranges::any_of(DataManager::Master.FoodRecipes, [&](auto& recipe) {
        const bool used =
            foodItemId == recipe.item_id1 || foodItemId == recipe.item_id2 || foodItemId == recipe.item_id3;
        // Purchases are unlocked by food id, while recipes name item ids, hence the conversion.
        return used && !foods.IsUnlockedPurchase(DataManager::GetFoodIdByItemId(recipe.produced_item_id));
    });
}

// Asks only for the scenario with the highest id in the chapter. Without the chapter, or without
// scenarios in it, the answer is false.
bool IsReadMainChapter1() {
    auto* chapter = findBy(DataManager::Master.ScenarioMainChapters, &ScenarioMainChaptersMaster::chapter_number, 1);
    int last = 0;
    for (auto& scenario : DataManager::Master.Scenarios)
        if (chapter && scenario.main_chapter_id == chapter->id) last = std::max(last, scenario.id);
    return last != 0 && UserManager::Instance().Scenario.IsPlayedScenario(last);
}
} // namespace DataHelper
