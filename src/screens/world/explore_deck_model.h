#pragma once
#include "player/staff/automatic_deck_builder.h"
#include "player/views/world_view_data.h"
#include "ui/shell/controllers.h"

// The team for one place. It is put together here; the server hears of it when it is sent.
class ExploreDeckModel : public BaseModel {
public:
    std::shared_ptr<::ExploreCellData> ExploreCellData;
    bool RestartOnFinished = false;
    bool IsDeckChanged = false; // the server took a change, or the place has closed

    Stream<ExploreDeckViewData> OnUpdateDeck() const { return _onUpdateDeck; }
    Stream<> OnUpdateSlot() const { return _onUpdateSlot; }
    Stream<StaffCell> OnSetStaff() const { return _onSetStaff; } // somebody new

    void SetExploreData(std::shared_ptr<::ExploreCellData> place, std::vector<int> staffsInAllDeck);
    void Init() override;
    void SelectSlot(int slotIndex);
    void SetStaff(int slotIndex, int staffId);
    void ResetDeck();
    void SetRestartOnFinish(bool value) { RestartOnFinished = value; }
    void AutomaticBuildDeck(AutomaticDeckBuilder::Condition condition);
    Task<bool> RequestDeckBuild();
    Task<> RequestCancelExplore();

    ExploreDeckViewData GetDeckViewData() const;
    int AvailableDeckCount() const;
    bool IsBuildEditing() const;
    bool IsEnoughStatus() const;
    bool IsOpen() const;

private:
    StaffListConditions conditions() const;
    List<std::optional<int>> team() const; // as it is sent
    void addEdited(ExploreDeckViewData& view) const;
    void addReported(ExploreDeckViewData& view) const;
    void setTeam(const std::vector<std::optional<int>>& team, bool restart, bool visible);
    void publish() { _onUpdateDeck.push(GetDeckViewData()); }
    Task<> RequestUnlockSlot(int conditionsId);

    std::vector<int> _staffsInOtherDeck, _exploredStaffs;
    Subject<ExploreDeckViewData> _onUpdateDeck;
    Subject<> _onUpdateSlot;
    Subject<StaffCell> _onSetStaff;
};
