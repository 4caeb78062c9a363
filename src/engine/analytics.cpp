/*
 * Appends game events to a log in the data folder, one line each: time, user, name and then
 * parameters, divided by tabs. The Af functions turn game values into event names, drop those that
 * are not to be told, and pass the rest to SendCustomEvent. Nothing is written until Init() has
 * run.
 */
#include "analytics.h"
#include "base/files.h"
#include "base/outside.h"
#include <algorithm>
#include <cstdio>
#include <fstream>

AnalyticsManager& AnalyticsManager::Instance() {
    static AnalyticsManager manager;
    return manager;
}

void AnalyticsManager::Init(const std::string& userId) {
    _init = true;
    _user = userId;
}

static std::string eventFile() { return outside.dataFolder + "/events.log"; }

// Writing stops before the file is removed; a later Init() begins a new one.
void AnalyticsManager::OptOut() {
    _init = false;
    files::remove(eventFile());
}

void AnalyticsManager::SendCustomEvent(const std::string& eventName) {
    // Emptied before the check, so parameters of an event that is dropped do not cling to the next
    // one.
    const auto parameters = std::exchange(_parameterCache, {});
    if (!_init) return;
    std::ofstream file(eventFile(), std::ios::app);
    file << outside.now() << '\t' << _user << '\t' << eventName;
    for (auto& [name, value] : parameters) file << '\t' << name << '=' << value;
    file << '\n';
}

// The width is a minimum: 7 with width 2 gives "07", 123 stays whole, and width 0 adds no zeros.
static std::string padded(const char* name, int width, int number) {
    char text[64];
    std::snprintf(text, sizeof text, "%s%0*d", name, width, number);
    return text;
}

void AnalyticsManager::AfRewardMovie(AdMovieType type, bool bypassed) {
    static const char* names[] = {"breakroom", "stamina", "explorable", "treasure", "home", "restaurant"};
    // A negative value becomes huge as size_t, so one comparison covers both ends.
    if (size_t(type) < std::size(names))
        send(std::string("movie_") + names[size_t(type)] + (bypassed ? "_bypass" : ""));
}

void AnalyticsManager::AfGacha(GachaDrawType drawType) {
    switch (drawType) {
    case GachaDrawType::Single: return send("gacha01");
    case GachaDrawType::Consecutive: return send("gacha10");
    case GachaDrawType::PaidSingle: return send("gachaP01");
    case GachaDrawType::PaidConsecutive: return send("gachaP10");
    default: return;
    }
}

void AnalyticsManager::AfPurchaseItem(int shopMasterId) {
    if (shopMasterId == 1) send("incense01");
    if (shopMasterId == 2) send("incense05");
}
void AnalyticsManager::AfUnlockSlot(UnlockedConditionType type, int number) {
    if (type == UnlockedConditionType::BreakRoom) send(padded("breakroom", 0, number));
}
void AnalyticsManager::AfExploration(int explorablePointId) { send(padded("explore", 2, explorablePointId)); }
void AnalyticsManager::AfFarmLevel(int farmLevel) { send(padded("farm", 2, farmLevel)); }

void AnalyticsManager::AfRestaurantLevel(int restaurantLevel) {
    static const int told[] = {2, 3, 4, 5, 6, 7, 8, 9, 10, 20, 30, 50, 150, 200};
    // Level 10 goes out as "level010", level 11 not at all.
    if (std::ranges::find(told, restaurantLevel) != std::end(told)) send(padded("level", 3, restaurantLevel));
}

void AnalyticsManager::AfDiscoveredFoodCount(int before, int after) {
    // Going from 98 to 103 sends "collection0100"; a start from 0 sends nothing.
    for (int milestone : {100, 200, 300, 400, 500})
        if (0 < before && before < milestone && milestone <= after) return send(padded("collection", 4, milestone));
}
