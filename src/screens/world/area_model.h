#pragma once
#include "player/send.h"
#include "player/views/world_view_data.h"
#include "ui/shell/controllers.h"

// The world map: a large map with its countries, or the map of one country with our branches there.
class AreaModel : public BaseModel {
public:
    struct AreaHistory {
        int Id;
        bool IsLargeArea;
    };
    struct SmallAreaInfo {
        SmallAreaProgressViewData Area;
        StaffCell Staff; // picked, not sent yet; an empty record: whoever is on the way
    };
    int InitialLargeAreaGroupId = 0, InitialSmallAreaId = 0; // what shows first

    Stream<LargeAreaViewData> OnChangeLargeArea() const { return _onChangeLargeArea; } // another map
    Stream<LargeAreaViewData> OnUpdateLargeArea() const { return _onUpdateLargeArea; } // the same one
    Stream<SmallAreaInfo> OnOpenSmallAreaInfo() const { return _onOpenSmallAreaInfo; }
    Stream<SmallAreaViewData> OnChangeSmallArea() const { return _onChangeSmallArea; }
    Stream<SmallAreaViewData> OnUpdateSmallArea() const { return _onUpdateSmallArea; }
    Stream<FranchiseViewData> OnOpenRestaurantInfo() const { return _onOpenRestaurantInfo; }
    Stream<int> OnUpdateTicketCount() const { return _onUpdateTicketCount; }
    Stream<int> OnUnlockRestaurant() const { return _onUnlockRestaurant; } // just now

    void Init() override;
    int HistoryCount() const { return int(_areaHistory.size()); }
    void ChangeLargeArea(int largeAreaId);
    void ChangeSmallArea(int smallAreaId);
    void BackToLargeArea() { ChangeLargeArea(_smallAreaViewData.ParentLargeAreaId); }
    void Pop();
    void OpenNext() { turn(1); }
    void OpenPrevious() { turn(-1); }

    // Countries: one explorer opens one.
    void OpenSmallAreaInfo(int areaId);
    void SelectAreaExploreStaff(int areaId);
    void CancelAreaExploreStaff(int areaId);
    void DropPick() { _temporaryStaffId = 0; } // the player thought better of it
    void BuildAreaExplore(int areaId);
    void CancelAreaExplore(int areaId);
    Task<bool> BuildAreaExploreAndExit(); // true: the screen may close
    bool IsSmallAreaEditing() const { return _currentLargeAreaGroupId != 0 && _temporaryStaffId != 0; }
    int PassengerTicketCount(int itemId) const; // that no journey of this map needs

    // Branches.
    void OpenRestaurantInfo(int restaurantId);
    void UnlockFranchise(int restaurantId);
    void AssignFranchiseStaff(int restaurantId);
    void CancelFranchiseStaff(int restaurantId);
    void OpenSelectExterior(int restaurantId);

private:
    void turn(int step);
    void AddHistory(int id, bool isLargeArea);
    void UpdateLargeAreaViewData();
    void UpdateSmallAreaViewData();
    void ReloadLargeArea(int areaId);
    void ReloadSmallArea(int restaurantId);
    bool canBuild(const SmallAreaProgressViewData& area) const;
    Task<bool> RequestBuild(int areaId);
    Task<> buildAndReload(int areaId);
    template <ApiName api> Task<> RequestCancel(int areaId);
    Task<> RequestUnlockFranchise(int restaurantId);
    Task<> RequestUpdateStaff(int restaurantId, std::optional<int> staffId);
    Task<> RequestUpdateExterior(int restaurantId, int itemId);

    LargeAreaViewData _largeAreaViewData;
    SmallAreaViewData _smallAreaViewData;
    int _currentLargeAreaGroupId = 0, _currentSmallAreaId = 0; // one of them
    int _temporaryStaffId = 0;                                 // picked for the chosen country, not sent yet
    std::vector<AreaHistory> _areaHistory;
    Subject<LargeAreaViewData> _onChangeLargeArea, _onUpdateLargeArea;
    Subject<SmallAreaInfo> _onOpenSmallAreaInfo;
    Subject<SmallAreaViewData> _onChangeSmallArea, _onUpdateSmallArea;
    Subject<FranchiseViewData> _onOpenRestaurantInfo;
    Subject<int> _onUpdateTicketCount, _onUnlockRestaurant;
};
