#pragma once
#include "data/saves.h"
#include "goals/badge_status.h"
#include "goals/challenge_event_status.h"
#include "goals/challenge_status.h"
#include "goals/roadmap_status.h"
#include "holdings/currency_property.h"
#include "holdings/decoration_inventory.h"
#include "holdings/equipment_inventory.h"
#include "holdings/item_inventory.h"
#include "holdings/premium_pass_status.h"
#include "holdings/rewarded_movie_status.h"
#include "holdings/stamina_status.h"
#include "pantry/food_inventory.h"
#include "restaurant/game_calendar.h"
#include "restaurant/restaurant_status.h"
#include "staff/break_room.h"
#include "staff/likeability_statuses.h"
#include "staff/staff_room.h"
#include "staff/unlocked_slot.h"
#include "stories/scenario_status.h"
#include "world/large_area_status.h"

struct RewardedMovieViewData;
struct ScenariosMaster;
struct ScenarioTriggersMaster;
struct WeatherViewData;
namespace Definition {
struct Items;
}
namespace Response {
struct HomeGet;
}

// All that the client knows about the player: the local records and one status object for each feature. The server is
// the authority; its answers are merged here. Deleting or moving the account makes every status anew in its place:
// whoever subscribed to one hears nothing more of it.
class UserManager {
public:
    static UserManager& Instance();
    static bool IsUserExist(); // asked before there is an instance, and makes none

    bool IsTutorialFinished = false; // the first days
    bool StatusInitialized = false;  // what is read once for each login was read

    AccountSave Account;
    UserSave User;
    AssetBundleSave AssetBundle;
    ::LikeabilitySave LikeabilitySave;

    CurrencyProperty Currency;
    GameCalendar Calendar;
    ::FoodInventory FoodInventory;
    ::ItemInventory ItemInventory;
    ::EquipmentInventory EquipmentInventory;
    ::DecorationInventory DecorationInventory;
    ::StaffRoom StaffRoom;
    ::BreakRoom BreakRoom;
    StaminaStatus Stamina;
    RestaurantStatus Restaurant;
    ::UnlockedSlot UnlockedSlot;
    ScenarioStatus Scenario;
    ChallengeStatus Challenge;
    RoadmapStatus Roadmap;
    RewardedMovieStatus RewardedMovie;
    BadgeStatus Badge;
    ChallengeEventStatus ChallengeEvent;
    PremiumPassStatus PremiumPass;
    LargeAreaStatus LargeArea;
    LikeabilityStatuses Likeabilities;

    Owner Requests; // see onPlayer

    void Init();
    void ResetStatus() { StatusInitialized = false; }
    bool IsValidUser() const;
    void DeleteAssetBundleSave();
    void DeleteUser();
    // False: there is no room for the new credentials. Nothing else has changed then; call it again.
    bool MigrationUser(const std::string& newUserId, const std::string& newPassword);

    GameDay Today() const;
    bool HasCurrency(CurrencyType type, int amount) const;
    int GetShopItemOwnCount(ItemType type, int itemId) const;
    InGameTutorialData GetInGameTutorial(InGameTutorialType type) const; // empty when it is finished
    WeatherViewData GetWeatherViewData() const;
    RewardedMovieViewData GetRewardedMovieViewData(RewardedMovieType type, int64_t now) const;

    Stream<::Stamina> OnUpdateStamina() const { return _onUpdateStamina; }
    void UpdateStamina();
    void SaveLastExploreFinishedAt(int lastExploreFinishedAt);
    Call<> RequestChangeNickName(std::string newName);

    // The home load (home_merge.cpp).
    void UpdateByHomeGet(const Response::HomeGet& home);
    Call<bool> RequestInitUserStatus();
    Call<bool> RequestChallengeInitialize(List<int> precheckedVersions);
    Call<std::vector<Definition::RoadmapProgress>> RequestUpdateRoadmap(); // empty when it failed
    static void UpdateRoadmapProgress(std::vector<Definition::RoadmapProgress>& progresses,
                                      const std::vector<Definition::RoadmapProgress>& initProgresses);
    void UpdateRoadmap(const std::vector<Definition::RoadmapProgress>& updatedRoadmaps); // those that moved

    // What many answers carry (response_merge.cpp). A record that is missing changes nothing.
    void UpdateResponseItems(const std::optional<Definition::Items>& items);
    void UpdateResponseStaffs(const List<Definition::StaffStatus>& staffs);
    void UpdateEquipmentList(const List<Definition::Equipment>& equipments);
    void UpdateGiftedEquipment(bool gifted);                  // after a reward: whether its gear found no room
    void UpdateAssistantStaff(int costumeItemId);             // 0: the default assistant
    void UpdateStaffDeckStatus(StaffSelectDeckType deckType); // a staff member is in one place only
    void UpdateChallengeNotifications(const std::vector<Definition::UpdatedChallenge>& updatedChallenges);

    // Stories (scenarios.cpp). A local flag remembers a story that was begun until the server knows it as read.
    Call<> CheckAndPlayScenario(int scenarioId);
    Call<> PlayAndRequestScenario(int scenarioId);
    void AddReadScenarioFlags(const std::vector<int>& scenarioIds);
    Call<> RequestReadScenario();
    std::vector<int> CheckRestaurantOpeningScenarios() const;
    std::vector<const ScenariosMaster*> GetOpeningRecallScenarios() const;
    int CheckStaffEpisode(int staffId) const; // the join story that still has to be shown, or 0
    bool CheckScenarioTrigger(const ScenarioTriggersMaster& row) const;

private:
    Subject<::Stamina> _onUpdateStamina;

    UserManager();
    void changeAccount();
};

inline UserManager& player() { return UserManager::Instance(); }

// Requests that change what the player holds run here, so that a closed screen loses nothing.
template <class T> Call<T> onPlayer(Task<T> task) { return on(player().Requests, std::move(task)); }
