#pragma once
#include "api/schema/definition.h"
#include "player/views/home_view_data.h"
#include "ui/shell/controllers.h"

struct StaffsMaster;
GachaPickUpStaffInfo pickUpInfo(const StaffsMaster& staff); // whom a draw calls

class HomeModel : public BaseModel {
public:
    enum class HomeLoadStatus { Success, Failed, ResumeRestaurant };

    bool ForceShowBazaar = false;
    bool TransitionFromTitle = false;
    std::string RestaurantToken; // of an unfinished day that can be resumed

    // Everything that the home shows, from the server, in an order that later steps rely on.
    Task<HomeLoadStatus> LoadHomeAsync();
    Task<std::optional<std::vector<GachaEventData>>> RequestGachaGet(); // nothing when it failed

    const HomeViewData& GetViewData(); // brought up to date
    void UpdateViewDataGachaEvents(std::vector<GachaEventData> events) {
        _homeViewData.GachaEvents = std::move(events);
    }
    void UpdateHomeParameter(); // publishes the present stamina

    int AssistantStaffId() const;
    std::string AssistantCostumeAsset() const;
    std::string AssistantDefaultStanding() const;
    int AssistantStaffLikeValue() const;
    double AutoShowSerifSecond() const;
    bool GetShowMenuBoard() const;
    void SaveShowMenuBoard(bool show);
    void SavePlayedSerif(int serifId);

    // The way into a sales day (opening.cpp).
    void OpenRestaurant(); // what the player lacks, or the question whether to begin
    void ShowStartConfirm();
    Task<> CheckScenarioAndStartSales();
    void ResumeRestaurant(); // from the morning, with the same seed and stories
    void DiscardRestaurantToken();
    Task<> RequestRecoverStamina();
    Task<> RequestRecoverStaminaByMovie(bool allowBypass);
    Task<> WatchRewardedMovie(); // the present of the day
    Task<ServerRewardData> RequestRewardForMovie();

private:
    void createLikeabilityReports(const List<Definition::LikeabilityStatus>& statuses);
    void updateDay(int64_t now);
    void checkForcedMarket();
    void showRecovered(const char* key);
    HomeViewData _homeViewData;
};
