/*
 * Opens the bond screens on the main stack and fills them with data right after the push. The
 * album gets the player's played scenarios, and the home screen's opener shows the room of the
 * current assistant.
 */
#include "open.h"
#include "character_room.h"
#include "collection.h"
#include "player/user_manager.h"
#include "screens/home/open.h"
#include "ui/shell/canvas.h"

void openCollectionRoom(std::vector<int> staffIds) {
    constexpr int everydayGuests = 1;
    GlobalCanvas::MainStack()
        ->Push<CollectionRoomViewController>(Prefab::CollectionRoomViewController, {.fullScreen = true})
        ->Setup(everydayGuests, std::move(staffIds), UserManager::Instance().Scenario.PlayedScenarios());
}

void openCharacterRoom(StaffCell staff) {
    GlobalCanvas::MainStack()
        ->Push<CharacterRoomViewController>(Prefab::CharacterRoomViewController, {.fullScreen = true})
        ->SetStaff(std::move(staff));
}

// Finishes when the dialog's WaitAsync does, so a caller can await it before going on. The staff
// data is taken by value and stays valid meanwhile.
Task<> showLikeLevelUp(StaffCellData staff, int beforeLevel, int afterLevel) {
    auto* dialog =
        GlobalCanvas::MainStack()->Push<StaffLikeabilityLevelUpDialog>(Prefab::StaffLikeabilityLevelUpDialog);
    dialog->SetData(staff, beforeLevel, afterLevel);
    co_await dialog->WaitAsync();
}

static Task<> openHostsRoom(HomeHost&) {
    auto& player = UserManager::Instance();
    openCharacterRoom(player.StaffRoom.GetStaffCellData(player.Restaurant.AssistantStaffId));
    // Nothing is awaited here; co_return makes the function a coroutine, as its Task return type
    // needs.
    co_return;
}
HOME_OPENER(CharacterRoomViewController, openHostsRoom)
