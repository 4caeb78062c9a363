#pragma once
#include "data/enums.h"
#include <map>
#include <string>

// Named steps of the player's way. On this device they go into a file beside the player's own, one line each; a build
// for a store would hand them to its service here.
class AnalyticsManager {
public:
    enum class AdMovieType {
        BreakRoomSkip,
        StaminaRecover,
        ExploreSkip,
        ExploreTreasure,
        HomeReward,
        RestaurantBoost
    };
    static AnalyticsManager& Instance();

    void Init(const std::string& userId); // what happened before is not told
    void OptOut();                        // forgets whoever leaves for good
    void UpdateUserId(const std::string& userId) { _user = userId; }
    void AddParameter(const std::string& name, const std::string& value) { _parameterCache[name] = value; }
    void SendCustomEvent(const std::string& eventName);

    static void AfTutorialFinish() { send("tutorial_finish"); }
    static void AfRewardMovie(AdMovieType type, bool bypassed);
    static void AfGacha(GachaDrawType drawType);
    static void AfPurchaseItem(int shopMasterId);
    static void AfRecoverStamina() { send("stamina"); }
    static void AfUnlockSlot(UnlockedConditionType type, int number);
    static void AfExploration(int explorablePointId);
    static void AfFarmLevel(int farmLevel);
    static void AfRestaurantLevel(int restaurantLevel);
    static void AfDiscoveredFoodCount(int before, int after);
    static void AfChangeDay() { send("day"); }

private:
    static void send(const std::string& eventName) { Instance().SendCustomEvent(eventName); }
    bool _init = false;
    std::string _user;
    std::map<std::string, std::string> _parameterCache;
};
