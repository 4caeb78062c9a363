/*
 * Holds the dialogs that follow when somebody joins or rises in rank. Each is pushed on the stack
 * and then given its data, and closes itself through its button. The promotion dialog also runs a
 * timed celebration that keeps it open until the end. OpenPromoteRewardDialog turns the rewards of
 * a promotion into further dialogs on the main stack, chosen by the type of item.
 */
#include "promotion.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/audio.h"
#include "engine/sprite_manager.h"
#include "open.h"
#include "player/data_helper.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/pages/rewards.h"
#include "ui/shell/canvas.h"
#include "ui/sounds.h"
#include "ui/text.h"

void StaffJoinDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void StaffJoinDialog::SetStaff(const StaffCellData& staff) {
    View->_staffStanding->LoadStaff(staff.StaffAsset, "cheer", "smile");
    View->_profileNode->SetStaffCellData(staff);
    setText(View->_joinSerif, Word::StaffJoinSerif(staff.StaffId));
    View->_country->Show("country_" + std::to_string(staff.StaffCountryType));
    playSound("jingle_join");
}

void StaffPromoteDialog::created() {
    DialogOf::created();
    // Stays hidden until celebrate() has finished and shows it again.
    View->_close->setVisible(false);
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// Compares the new rank with the one below it. The staff data must already carry the new rank, as
// the old values are looked up at Rarity - 1.
void StaffPromoteDialog::SetStaff(const StaffCellData& staff) {
    _asset = staff.StaffAsset;
    setText(View->_staffName, staff.StaffName);
    setSprite(View->_jobType, SpriteManager::Instance().GetStaffTypeIcon(staff.StaffJobType));
    setText(View->_jobName, staff.StaffJobName);
    View->setProperty("job", qt(UIButtonGroup::StaffTypeToName(staff.StaffJobType)));
    View->_staffImage->LoadStaff(_asset, "normal", "surprise");

    const auto parameters = [&](int rarity) {
        auto* row = DataManager::GetStaffParametersMaster(staff.StaffId, rarity);
        // A rank without a row counts as all zeros, so the comparison still has numbers to show.
        return row ? *row : StaffParametersMaster{};
    };
    const auto old = parameters(staff.Rarity - 1);
    const auto before = DataHelper::GetJobParameters(old, staff.StaffJobType);
    // Only the table's own step is taken off the present health. If the table goes from 100 to 120
    // and the health is now 130, the dialog shows 110 to 130, and the 10 from elsewhere stays in
    // both.
    const int gained =
        parameters(staff.Rarity).max_hp - old.max_hp; // what a bond adds to the health was there before
    View->_hpStatus->SetStatus(TextManager::Get("ui_hp"), staff.HealthMax - gained, staff.HealthMax);
    View->_statusA->SetStatus(staff.GetAbilityType(1), before[0], staff.AbilityA);
    View->_statusB->SetStatus(staff.GetAbilityType(2), before[1], staff.AbilityB);
    View->_statusC->SetStatus(staff.GetAbilityType(3), before[2], staff.AbilityC);

    static constexpr int hidden[] = {0, 0, 1, 3, 3, 5, 5}; // the star that is still to come, by rank
    View->_rarity->SetRarity(staff.Rarity);
    // The range check keeps ranks outside 2 to 6 from hiding a star, and the index inside the
    // table. At rank 4 star 3 is hidden, and celebrate() looks at that to decide whether to play
    // the effect.
    if (staff.Rarity >= 2 && staff.Rarity <= 6) View->_rarity->HideStar(hidden[staff.Rarity]);
}

// Runs from started(). With a hidden star the dialog is held for 0.2 + 0.8 + 1.2 = 2.2 seconds,
// without one only for 0.2.
Task<> StaffPromoteDialog::celebrate() {
    AudioManager::Instance().PlayPromoteVoice(_asset);
    co_await delay(0.2);
    if (View->_rarity->hidden() > 0) {
        View->_promoteEffect->play("Promote");
        playSound("star_rise");
        co_await delay(0.8);
        playSound("jingle_promote");
        View->_staffImage->LoadStaff(_asset, "cheer", "smile");
        View->_staffImage->Cheer();
        co_await delay(1.2);
    }
    // Both ways out open together: the flag frees the back key, the next line brings the button
    // back.
    _isPlayingEffect = false;
    View->_close->setVisible(true);
}

void StaffPromoteDialog::OnBackKey() {
    if (!_isPlayingEffect) HideBase();
}

void StaffPromoteCostumeDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
    View->_toCharacterRoom->OnClickAsObservableSingle().subscribe(mine, [this] {
        // This dialog goes first, then the room opens. The staff data is fetched at the click by
        // id, so it is what the player's staff room holds then, not what SetData was given.
        HideBase();
        openCharacterRoom(UserManager::Instance().StaffRoom.GetStaffCellData(_staffId));
    });
}

void StaffPromoteCostumeDialog::SetData(const StaffCellData& staff, const std::string& costumeName,
                                        const std::string& costumeAsset) {
    auto& sprites = SpriteManager::Instance();
    _staffId = staff.StaffId;
    View->_costumeGetText->setProperty("name", qt(costumeName));
    setText(View->_staffName, Word::CharacterName(staff.CharacterId));
    // Icon and standing figure both use the asset of the new outfit, not the one in the staff
    // data.
    setSprite(View->_staffImage, sprites.GetStaffIcon(costumeAsset));
    setSprite(View->_countryBase, sprites.GetStaffCountryBase(staff.StaffCountryType));
    View->_staffStanding->LoadStaff(costumeAsset, "cheer", "smile");
}

void StaffPromoteEquipmentDialog::created() {
    DialogOf::created();
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void StaffPromoteEquipmentDialog::SetData(const ItemViewData& item, int promotedRarity, bool gifted) {
    View->_equipmentIcon->SetItem(item);
    View->_description->setProperty("value", promotedRarity);
    View->setProperty("gifted", gifted);
}

// Waits for the dialog's answer and drops it, for a dialog whose result nobody needs.
static Task<> hideWhenAnswered(AsyncDialogBase* dialog) { co_await dialog->WaitAsync(); }

void OpenPromoteRewardDialog(const StaffCellData& staff, const List<Definition::ReceivedOrGiftedReward>& rewards) {
    auto* stack = GlobalCanvas::MainStack();
    for (auto& reward : rewards) {
        // The list may hold rewards of other origins; those get no dialog here.
        if (reward.origin != int(OriginType::StaffPromote)) continue;
        const auto item = itemView(reward.item_id.value_or(0), reward.count);
        if (item.ItemType() == ItemType::Equipment)
            stack->Push<StaffPromoteEquipmentDialog>(Prefab::StaffPromoteEquipmentDialog)
                ->SetData(item, staff.Rarity, reward.gifted);
        else if (item.ItemType() == ItemType::StaffCostume) {
            // An outfit without a row in the table is passed over without a dialog.
            if (auto* costume = DataManager::GetStaffCostumesMaster(item.Id))
                stack->Push<StaffPromoteCostumeDialog>(Prefab::StaffPromoteCostumeDialog)
                    ->SetData(staff, Word::StaffCostumeName(costume->id), costume->asset_id);
        } else {
            auto* dialog = stack->Push<ChallengeRewardDialog>(Prefab::ChallengeRewardDialog);
            dialog->SetItem(item);
            dialog->mine.start(hideWhenAnswered(dialog));
        }
    }
}

PREFAB(StaffJoinDialog, "screens/bonds/StaffJoin.qml", StaffJoinDialog)
PREFAB(StaffPromoteDialog, "screens/bonds/StaffPromote.qml", StaffPromoteDialog)
PREFAB(StaffPromoteCostumeDialog, "screens/bonds/PromoteCostume.qml", StaffPromoteCostumeDialog)
PREFAB(StaffPromoteEquipmentDialog, "screens/bonds/PromoteEquipment.qml", StaffPromoteEquipmentDialog)
#include "moc_promotion.cpp"
