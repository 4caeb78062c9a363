#pragma once
#include "player/send.h"
#include "player/views/world_view_data.h"
#include "ui/shell/controllers.h"

namespace Definition {
struct BreakroomStatus;
}

// The five places to rest. The server says who is in them after every change.
class BreakroomModel : public BaseModel {
public:
    struct OperationStatus {
        bool AutoPlacement = false, BulkSuspend = false;
        const char* AutoText = ""; // the key of what the button says: also why nobody can be sent to bed
    };
    RewardedMovieViewData MovieViewData{};

    Stream<> OnUpdateSlot() const { return _onUpdateSlot; }
    Stream<> OnUpdateDeck() const { return _onUpdateDeck; }
    Stream<OperationStatus> OnUpdateOperationStatus() const { return _onUpdateOperationStatus; }
    Stream<int> OnRecover() const { return _onRecover; } // before the bed is empty
    Stream<RewardedMovieViewData> OnUpdateBoosting() const { return _onUpdateBoosting; }
    const std::vector<BreakRoomStaffData>& StaffDataList() const { return _staffDataList; }

    void Init() override;
    void SelectSlot(int slotIndex);
    void LongTouchSlot(int slotIndex);
    void RecoverByDiamond(int index);
    void ExitStaff(int index);
    void AutoPlacement();
    void BulkSuspend();
    void BoostByMovie();

    OperationStatus GetOperationStatus() const;
    static std::vector<int> FatiguedStaffList(); // those that nothing else needs, the weakest first

private:
    int openPlaces() const;
    bool isTaken(int index) const;
    void UpdateStaffStatus(const List<Definition::BreakroomStatus>& statuses);
    template <ApiName api> Task<> change(RequestOf<api> request);
    Task<> RequestUnlockSlot(int conditionsId);
    Task<> RequestRecoverByDiamond(int index);
    Task<> RequestBoostByMovie();

    std::vector<BreakRoomStaffData> _staffDataList;
    Subject<> _onUpdateSlot, _onUpdateDeck;
    Subject<int> _onRecover;
    Subject<OperationStatus> _onUpdateOperationStatus;
    Subject<RewardedMovieViewData> _onUpdateBoosting;
};
