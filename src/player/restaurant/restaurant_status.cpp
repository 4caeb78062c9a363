/*
 * Holds the restaurant's progress as it was last handed in, and decides what changed compared with
 * the values before. The level is also written to KeyValues, from where GetRestaurantLevel can
 * answer before UpdateStatus has run. Finished tutorials are a list of ids that is replaced as a
 * whole, and RequestTutorialFinish asks the server only for one not yet in it.
 */
#include "restaurant_status.h"
#include "api/schema/account.h"
#include "base/find.h"
#include "data/saves.h"
#include "player/send.h"
#include "player/user_manager.h"

static constexpr auto LevelKey = "restaurant_level";

void RestaurantStatus::UpdateStatus(int playDays, int calenderId, int reputation, int level, int maxLevel,
                                    WeatherType weather, FoodCategory trend, int mostRevenue,
                                    int monthlyMostRevenue) {
    // Both old values must be taken before the fields are overwritten, or the comparisons below
    // would find no change.
    const int before = MaxRestaurantLevel, levelBefore = RestaurantLevel;
    PlayDays = playDays;
    CalenderId = calenderId;
    RestaurantReputation = reputation;
    RestaurantLevel = level;
    MaxRestaurantLevel = maxLevel;
    Weather = weather;
    Trend = trend;
    // Going from 3 to 4 sets the flag; the next update with 4 clears it again.
    IsUpdateMaxRestaurantLevel = before != 0 && before < maxLevel; // the first load is no level-up
    MostRevenue = mostRevenue;
    MonthlyMostRevenue = monthlyMostRevenue;
    // Runs after the assignment because the backup stores the member, not the argument.
    if (level != levelBefore) BackupRestaurantLevel();
}

void RestaurantStatus::UpdateFarmStatus(int farmLevel, int totalCompostCount) {
    FarmLevel = farmLevel;
    TotalCompostCount = totalCompostCount;
}

void RestaurantStatus::UpdateAssistantStaff(int staffId, std::string staffAsset, std::string staffDefaultStanding,
                                            int staffCostumeItemId, std::string staffCostumeAsset) {
    AssistantStaffId = staffId;
    AssistantStaffAsset = std::move(staffAsset);
    AssistantStaffDefaultStanding = std::move(staffDefaultStanding);
    AssistantStaffCostumeItemId = staffCostumeItemId;
    AssistantStaffCostumeAsset = std::move(staffCostumeAsset);
}

void RestaurantStatus::BackupRestaurantLevel() const { KeyValues::set(LevelKey, RestaurantLevel); }

int RestaurantStatus::GetRestaurantLevel() const {
    // Zero means that no level has been loaded; without a stored one either, the answer is 1.
    return RestaurantLevel != 0 ? RestaurantLevel : KeyValues::get(LevelKey, 1);
}

void RestaurantStatus::SetFinishedTutorialIds(const List<int>& tutorialIds) { _finishedTutorialIds = tutorialIds; }

InGameTutorialData RestaurantStatus::GetInGameTutorial(InGameTutorialType type) {
    switch (type) {
    case InGameTutorialType::Franchise: return {1, type, "tutorial_5"};
    case InGameTutorialType::Area: return {2, type, "tutorial_6"};
    case InGameTutorialType::Decoration: return {3, type, "tutorial_7"};
    default: return {};
    }
}

bool RestaurantStatus::IsFinishedTutorial(InGameTutorialType type) const {
    return contains(_finishedTutorialIds, GetInGameTutorial(type).Id);
}

static Task<bool> finishTutorial(int id) {
    auto answer = co_await send<ApiName::TutorialFinish>({id});
    if (!answer) co_return false;
    // Reaches the status through the UserManager, so this task needs no pointer to the object that
    // started it. A failed request returns earlier and leaves the list as it was.
    UserManager::Instance().Restaurant.SetFinishedTutorialIds(answer->finished_tutorial_ids);
    co_return true;
}

Call<bool> RestaurantStatus::RequestTutorialFinish(InGameTutorialType type) {
    // onPlayer ties the task to the player's owner, so the new ids are recorded even if the screen
    // that asked has closed.
    return IsFinishedTutorial(type) ? ready(true) : onPlayer(finishTutorial(GetInGameTutorial(type).Id));
}
