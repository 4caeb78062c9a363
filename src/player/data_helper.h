#pragma once
#include "base/convert.h"
#include "data/enums.h"
#include "data/tables.h"
#include "views/reward_view_data.h"
#include "views/story_view_data.h"
#include <array>
#include <optional>
#include <span>
#include <vector>

class ScenarioStatus;
struct DataSlot;
struct StaffCellData;
struct VoiceSave;

// Questions that many screens ask of the master tables and of the player's state together.
namespace DataHelper {
// Puts a staff member into a place of a deck: who stands there already leaves it, who stands elsewhere changes
// places. False when the place is empty now.
bool SelectStaff(std::vector<int>& staffList, int index, int selectedStaffId);

bool IsAnybodyLeft(StaffJobType job, std::span<const DataSlot> places); // to fill one place more than are open

int GetCharacterIdByStaffId(int staffId);                            // 0: no such staff member
const StaffsMaster* GetMinStaffMasterByCharacterId(int characterId); // the one with the smallest id, or none
std::array<int, 3> GetJobParameters(const StaffParametersMaster& row, StaffJobType jobType);

int FilterTypeToRarity(FilterType filter);  // 0: not a filter by rarity
int FilterTypeToCountry(FilterType filter); // 0: not a filter by country

bool StaffHasUnreadScenarioOrUnplayedSerif(const StaffCellData& staff, const ScenarioStatus& scenarios,
                                           const VoiceSave& voices);
bool HasLockRecipe(int foodItemId); // it goes into a recipe whose dish cannot be bought yet
bool IsReadMainChapter1();

// A character's rewards, level by level; levels without any are left out.
std::vector<LikeabilityRewardCellData> CreateLikeabilityRewardCellDataList(const StaffCellData& staff);
// The stories of one staff member: first those about them, then those of their bond.
std::vector<StoryMenuScenarioData> GetStaffScenarioDataList(int staffId, int characterId, int likeLevel,
                                                            const ScenarioStatus& scenarios,
                                                            bool sortReadableScenario);
HomeSerifData CreateHomeSerifData(const LikeabilitySerifsMaster& row, const std::string& defaultFace);
FranchiseRewardData GetFranchiseRewardData(int franchiseId); // without any text for an unknown branch

using ::ConvertToInt, ::ConvertToNullable;
} // namespace DataHelper
