#pragma once
#include "player/holdings/stamina_status.h"
#include "player/restaurant/transition_sales.h"
#include "player/views/food_cell_data.h"
#include "player/views/home_view_data.h"
#include "player/views/staff_cell_data.h"
#include "script.h"
#include "ui/controls/icons.h"
#include "ui/shell/controllers.h"

// What the player owns during the first days. The script alone changes it, and nothing of it reaches the server.
class TutorialHomeModel : public BaseModel {
public:
    TutorialCheckPoint CheckPoint{}; // where this scene began
    std::vector<FoodCellData> FoodStocks, Shelves;
    std::vector<int> Cooks, Sellers, Explorers, BreakRoom; // by place; 0: nobody
    std::vector<int> ExploringTeam;                        // a copy, from the moment it sets off
    Observed<int> Coin, Pearl;
    Observed<::Stamina> Stamina;
    WeatherViewData WeatherData;
    AssetBundleLoader<Sprite> AssetLoader; // what the draw will show

    void Init() override;
    void StartTutorialPhase() { SetDay(TutorialMasterData::GetDay(CheckPoint)); }
    void SetDay(const TutorialDay& day);
    Stream<const TutorialDay*> OnUpdatePhase() const { return _onUpdatePhase; }
    void SetupHeader(CurrencyHeader* header);

    void ProcessData(const TutorialData& step);
    void AddFoodCount(int foodId, int count);
    void AddShelfCount(int foodId, int count);
    void SetShelf(int index, int foodId, int count);
    void UpdateCheckPoint(TutorialCheckPoint checkPoint); // and keeps it at once
    static Call<bool> RequestTutorialFinish();

    const HomeViewData& GetTutorialViewData();
    StaffCellData GetStaff(int staffId) const; // as they are now; empty for nobody
    std::vector<StaffCellData> GetStaffs(const std::vector<int>& staffIds) const;
    std::vector<StaffCellData> GetStaffList(StaffJobType jobType) const;
    FoodCellData GetFoodData(int foodId) const;
    int ShelfTotalCount() const;
    GachaEventData GetGachaEventData() const;
    TransitionSales GetSalesParameter() const;

private:
    FoodCellData CreateFoodCellData(const TutorialFood& food) const;
    Task<> loadDraw(int staffId);
    std::vector<TutorialStaff> _staffs;
    HomeViewData _homeViewData;
    Subject<const TutorialDay*> _onUpdatePhase;
};
