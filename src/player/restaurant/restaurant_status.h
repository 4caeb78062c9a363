#pragma once
#include "api/schema/definition.h"
#include "base/task.h"
#include "data/enums.h"
#include "home_report.h"
#include "player/staff/likeability_statuses.h"
#include <string>
#include <vector>

struct InGameTutorialData { // the story that introduces a feature at its first visit
    int Id = 0;
    InGameTutorialType Type = InGameTutorialType::None;
    std::string StoryAsset;
    bool IsEmpty() const { return Id == 0; }
};

class RestaurantStatus {
public:
    int PlayDays = 0; // the game day, counted from 1
    int CalenderId = 0;
    int RestaurantReputation = 0;
    int RestaurantLevel = 0;
    int MaxRestaurantLevel = 0;
    int FarmLevel = 0;
    int TotalCompostCount = 0;
    WeatherType Weather{};
    FoodCategory Trend{};
    std::string UserName;
    int AssistantStaffId = 0;
    std::string AssistantStaffAsset;
    std::string AssistantStaffDefaultStanding = "normal";
    int AssistantStaffCostumeItemId = 0;
    std::string AssistantStaffCostumeAsset;
    int MostRevenue = 0;
    int MonthlyMostRevenue = 0;
    bool IsUpdateMaxRestaurantLevel = false; // the last home load raised the highest level

    // What is told once, kept until a home tells it: another login or a failed request may come in between.
    HomeReportData Night; // what it brought
    std::vector<StaffLikeLevelResult> StaffLikeLevelUpReports;
    std::vector<Definition::LoginBonusReward> LoginBonuses;
    bool ExploreDissolved = false; // an exploration team was

    void UpdateStatus(int playDays, int calenderId, int reputation, int level, int maxLevel, WeatherType weather,
                      FoodCategory trend, int mostRevenue, int monthlyMostRevenue);
    void UpdateFarmStatus(int farmLevel, int totalCompostCount);
    void UpdateUserName(std::string userName) { UserName = std::move(userName); }
    void UpdateAssistantStaff(int staffId, std::string staffAsset, std::string staffDefaultStanding,
                              int staffCostumeItemId, std::string staffCostumeAsset);

    // The last level outlives the process and the player, for the time before the first home load.
    void BackupRestaurantLevel() const;
    int GetRestaurantLevel() const;

    void SetFinishedTutorialIds(const List<int>& tutorialIds);
    static InGameTutorialData GetInGameTutorial(InGameTutorialType type);
    bool IsFinishedTutorial(InGameTutorialType type) const;
    Call<bool> RequestTutorialFinish(InGameTutorialType type);

private:
    std::vector<int> _finishedTutorialIds;
};
