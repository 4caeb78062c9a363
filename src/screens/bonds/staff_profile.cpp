/*
 * Fills the profile dialog by one of two routes. Both go through show, which stores the staff and
 * draws what the routes share. SetStaff then adds the bond and room part, while SetStaffNoJoin
 * gathers the parameters of each rank and lets SetRarity switch between them. The two open
 * functions at the end push the dialog first and hand over the staff afterwards.
 */
#include "staff_profile.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "open.h"
#include "player/data_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "promote_rewards.h"
#include "rewards.h"
#include "ui/shell/canvas.h"
#include "ui/text.h"

// The handlers are wired before any staff is set. That works because they read _staff at the tap,
// by which time show has stored it.
void StaffProfileDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_characterRoomButton->OnClickAsObservableSingle().subscribe(mine, [this] { openCharacterRoom(_staff); });
    View->_promoteRewardButton->OnClickAsObservableSingle().subscribe(mine, [this] {
        GlobalCanvas::MainStack()
            ->Push<StaffProfilePromoteRewardDialog>(Prefab::StaffProfilePromoteRewardDialog)
            ->SetData(*_staff);
    });
    View->_rarityTabGroup->OnClick().subscribe(mine, [this](const std::string& tab) { SetRarity(tab); });
}

// The argument is moved into _staff first, so everything below, and both callers after it, must
// read the member and not the parameter.
void StaffProfileDialog::show(StaffCell staff, bool equipped) {
    _staff = std::move(staff);
    auto* node = equipped ? View->_profileNode : View->_profileNoEquipmentNode;
    View->_profileNode->setVisible(equipped);
    View->_profileNoEquipmentNode->setVisible(!equipped);
    View->_rarityTabGroup->setVisible(!equipped);
    node->SetStaffCellData(*_staff);
    setText(View->_staffProfile, Word::StaffDescription(_staff->StaffId));
    const auto [outfit, standing] = outfitOf(*_staff);
    View->_staffStanding->LoadStaff(outfit, standing, _staff->IsJoined ? "smile" : "normal");
    View->_country->Show("country_" + std::to_string(_staff->StaffCountryType));
}

void StaffProfileDialog::SetStaff(StaffCell staff, bool showCharacterRoom) {
    show(std::move(staff), true);
    // Permission from the caller is not enough: somebody who has not joined gets no room. The
    // result is kept because OnUncovered needs it later.
    _inRoomReach = showCharacterRoom && _staff->IsJoined;
    View->_like->setVisible(_inRoomReach);
    setText(View->_likeLevel, std::to_string(_staff->LikeLevel));
    setText(View->_likeValue, _staff->LikeValueText());
    setPlant(View->_plant, _staff->LikeLevel, int(LikeabilityHelper::RowsOf(_staff->CharacterId).size()));
}

void StaffProfileDialog::SetStaffNoJoin(StaffCell staff) {
    show(std::move(staff), false);
    View->_like->setVisible(false);
    // Keeps pointers to the master rows, not copies, so those rows must stay in place while the
    // dialog uses them.
    for (auto& row : DataManager::Master.StaffParameters)
        if (row.staff_id == _staff->StaffId) _staffRarityParameters.emplace(row.rarity, &row);
    // A tab's rank is the last character of its object name, so Rarity5 stays visible only if a
    // row of rank 5 was found.
    for (auto* tab : View->_rarityTabGroup->Buttons())
        tab->setVisible(_staffRarityParameters.contains(tab->objectName().last(1).toInt()));
    SetRarity("Rarity3");
}

void StaffProfileDialog::SetRarity(const std::string& tab) {
    View->_rarityTabGroup->SetActiveButton(tab);
    // Subtracting '0' turns the digit into a number: "Rarity4" ends in '4' and gives 4. The name
    // must not be empty, and ranks must have one digit.
    const int rarity = tab.back() - '0';
    auto row = _staffRarityParameters.find(rarity);
    if (row == _staffRarityParameters.end()) return;
    View->_profileNoEquipmentNode->SetNoJoinAbility(rarity, row->second->max_hp,
                                                    DataHelper::GetJobParameters(*row->second, _staff->StaffJobType));
}

// Fetches the cell anew by id, since the bond may have grown in the room. The route for strangers
// never sets the flag, so their rank view is not replaced by the equipped one.
void StaffProfileDialog::OnUncovered() {
    if (_inRoomReach) SetStaff(UserManager::Instance().StaffRoom.GetStaffCellData(_staff->StaffId), true);
}

static StaffProfileDialog* profile() {
    return GlobalCanvas::MainStack()->Push<StaffProfileDialog>(Prefab::StaffProfileDialog);
}
void openStaffProfile(StaffCell staff, bool inRoomReach) { profile()->SetStaff(std::move(staff), inRoomReach); }
void openStrangerProfile(StaffCell staff) { profile()->SetStaffNoJoin(std::move(staff)); }

PREFAB(StaffProfileDialog, "screens/bonds/StaffProfile.qml", StaffProfileDialog)
#include "moc_staff_profile.cpp"
