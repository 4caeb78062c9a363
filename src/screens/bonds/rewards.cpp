/*
 * Presents what the levels of a bond bring: as icons and cells, as a dialog for one level, and as
 * a dialog for the levels just gained. The type of a reward decides in each place which picture,
 * text and count appear, with pictureOf and gainsOf shared between them. The level-up dialog
 * collects its rewards first, then reloads its list, which asks back for each cell through
 * CellUpdated, while a timed task grows the plant.
 */
#include "rewards.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/data_helper.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/controls/reward_cells.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include <cmath>

// For the assistant at home, asset and standing come from the restaurant, where the chosen outfit
// is kept; for everybody else they come from the staff data.
std::pair<std::string, std::string> outfitOf(const StaffCellData& staff) {
    auto& home = UserManager::Instance().Restaurant;
    if (home.AssistantStaffId != staff.StaffId) return {staff.StaffAsset, staff.StaffDefaultStanding};
    return {home.AssistantStaffCostumeAsset, home.AssistantStaffDefaultStanding};
}

void setPlant(QQuickItem* plant, int level, int levels) {
    constexpr int pictures = 7;
    // Rounds up, so the first level already shows a picture. With 10 levels, level 1 gives 0.7 and
    // so 1, level 5 gives 3.5 and so 4, level 10 gives 7. Without any levels it is 1, which also
    // avoids dividing by zero.
    plant->setProperty("level", levels > 0 ? int(std::ceil(double(pictures) * level / levels)) : 1);
}

struct Gain {
    std::string name;
    int value;
};
// The order is fixed, health and then abilities A, B and C, because the dialog matches these by
// index to the parts of its page.
static std::array<Gain, 4> gainsOf(const StaffCellData& staff, const LikeabilityRewardCellData& reward) {
    return {{{TextManager::Get("ui_hp"), reward.LikeMaxHpDiff},
             {staff.AbilityNameA, reward.LikeAbilityADiff},
             {staff.AbilityNameB, reward.LikeAbilityBDiff},
             {staff.AbilityNameC, reward.LikeAbilityCDiff}}};
}

// Items get the empty sprite here, since callers draw them with their own icon.
static Sprite pictureOf(LikeabilityRewardType type) {
    auto& sprites = SpriteManager::Instance();
    return type == LikeabilityRewardType::Parameter ? sprites.ParameterReward
           : type == LikeabilityRewardType::Voice   ? sprites.VoiceIcon
           : type == LikeabilityRewardType::Story   ? sprites.StoryIcon
                                                    : sprites.Empty;
}

void LikeabilityRewardIcon::SetData(const LikeabilityRewardCellData& data) {
    const auto type = data.GetRewardType();
    const bool item = type == LikeabilityRewardType::Item;
    _rewardIcon->setVisible(item);
    _rewardNoCountIcon->setVisible(!item);
    // The item data is dereferenced only for the item type; the other types are drawn from their
    // kind alone.
    if (item) _rewardIcon->SetItem(*data.ItemViewData);
    else _rewardNoCountIcon->SetItemSprite(pictureOf(type));
}

void CharacterRoomLikeabilityRewardCell::SetData(const LikeabilityRewardCellData& data, int currentLikeabilityLevel,
                                                 bool isNext, bool isLast) {
    setText(_level, std::to_string(data.LikeabilityLevel));
    _rewardIcon->SetData(data);
    // A level counts as reached when it is equalled: at level 5 the cell for 5 is reached, the one
    // for 6 is not.
    reached = currentLikeabilityLevel >= data.LikeabilityLevel;
    next = isNext;
    last = isLast;
    // Plain assignments to the three fields tell the page nothing, so one signal follows when all
    // of them are set.
    emit changed();
}

void CharacterRoomLikeabilityRewardDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void CharacterRoomLikeabilityRewardDialog::SetData(const StaffCellData& staff,
                                                   const LikeabilityRewardCellData& reward) {
    const auto type = reward.GetRewardType();
    // At most one of these four is visible, as each asks for a different type.
    View->_item->setVisible(type == LikeabilityRewardType::Item);
    View->_voiceIcon->setVisible(type == LikeabilityRewardType::Voice);
    View->_storyIcon->setVisible(type == LikeabilityRewardType::Story);
    View->_bonus->setVisible(type == LikeabilityRewardType::Parameter);
    View->_staffStanding->LoadStaff(outfitOf(staff).first, "cheer", "smile");
    if (type == LikeabilityRewardType::Item) {
        auto& item = *reward.ItemViewData;
        setText(View->_itemName, Word::ItemName(item.ItemMasterId));
        setText(View->_itemDescription, Word::ItemDescription(item.ItemMasterId));
        setSprite(View->_itemIcon, iconOf(item));
        setText(View->_itemCount, Word::CountCross(item.ItemCount));
    }
    setText(View->_staffName, staff.StaffName);
    const auto gains = gainsOf(staff, reward);
    // Indexes the four gains by the place of the part, so the page may have no more than four of
    // them. Gains of 0 are hidden.
    for (int i = 0; i < View->_bonuses.size(); i++) {
        auto& [name, value] = gains[size_t(i)];
        View->_bonuses[i]->setVisible(value > 0);
        View->_bonuses[i]->setProperty("name", qt(name));
        setText(View->_bonuses[i], "+" + std::to_string(value));
    }
}

void StaffLikeabilityLevelUpDialogCell::SetData(const StaffCellData& staff, const LikeabilityRewardCellData& data) {
    const auto type = data.GetRewardType();
    // Starts as voice or story, the two kinds without details of their own. Items and parameters
    // replace the name below, and only items have a count.
    std::string name = TextManager::Get(type == LikeabilityRewardType::Voice ? "ui_voice" : "ui_story"), count;
    auto icon = pictureOf(type);
    if (type == LikeabilityRewardType::Item) {
        auto& item = *data.ItemViewData;
        icon = iconOf(item);
        name = Word::ItemName(item.ItemMasterId);
        count = RewardCountText(item);
    } else if (type == LikeabilityRewardType::Parameter) {
        name.clear();
        // Joins the positive gains with two spaces. Gains of 10, 0, 2 and 0 give the first name
        // with +10 and the third with +2.
        for (auto& [what, value] : gainsOf(staff, data))
            if (value > 0) name += (name.empty() ? "" : "  ") + what + " +" + std::to_string(value);
    }
    setSprite(_icon, icon);
    setText(_name, name);
    setText(_count, count);
}

void StaffLikeabilityLevelUpDialog::created() {
    DialogOf::created();
    // Has to be in place before SetData reloads the list, as the list gets its cells through it.
    View->_rewardList->Delegate = this;
    View->_receiveButton->OnClickAsObservableSingle().subscribe(mine, [this] { SetResult(UIDialogResult::Ok); });
}

// Meant to be called once for each dialog: the rewards are appended, and the picture is moved on
// from where it stands.
void StaffLikeabilityLevelUpDialog::SetData(const StaffCellData& staff, int beforeLevel, int afterLevel) {
    _staff = staff;
    for (auto& reward : DataHelper::CreateLikeabilityRewardCellDataList(staff))
        if (reward.LikeabilityLevel > beforeLevel && reward.LikeabilityLevel <= afterLevel)
            _rewards.push_back(reward);
    View->_staffStanding->LoadStaff(outfitOf(staff).first, "normal", "smile");
    if (auto* place = findBy(DataManager::Master.StaffPositions, &StaffPositionsMaster::staff_id, staff.StaffId)) {
        constexpr double unit = 0.01;
        // An offset of 50 and 20 moves the picture by 0.5 to the right and 0.2 up; y grows
        // downwards on the screen, hence the minus.
        View->_staffStanding->_image->setPosition( // the table counts upwards
            View->_staffStanding->_image->position() +
            unit * QPointF(place->likeability_level_up_offset_x, -place->likeability_level_up_offset_y));
    }
    setText(View->_levelBefore, std::to_string(beforeLevel));
    setText(View->_levelAfter, std::to_string(afterLevel));
    setText(View->_staffName, staff.StaffName);
    const int levels = int(LikeabilityHelper::RowsOf(staff.CharacterId).size());
    // The plant starts at the old level; show() changes it to the new one.
    setPlant(View->_plant, beforeLevel, levels);
    View->_rewardList->ReloadScroller(true);
    mine.start(show(afterLevel, levels));
}

// The plant changes 0.55 seconds into the animation, together with its sound, and the star sounds
// 0.2 seconds later.
Task<> StaffLikeabilityLevelUpDialog::show(int afterLevel, int levels) {
    View->_animator->play("Show");
    co_await delay(0.55);
    setPlant(View->_plant, afterLevel, levels);
    playSound("grow");
    co_await delay(0.2);
    playSound("star");
}

void StaffLikeabilityLevelUpDialog::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    // The cast holds only while the list's page builds cells of this type.
    static_cast<StaffLikeabilityLevelUpDialogCell*>(cell)->SetData(_staff, _rewards[size_t(dataIndex)]);
}

PREFAB(CharacterRoomLikeabilityRewardDialog, "screens/bonds/LikeabilityReward.qml",
       CharacterRoomLikeabilityRewardDialog)
PREFAB(StaffLikeabilityLevelUpDialog, "screens/bonds/LikeabilityLevelUp.qml", StaffLikeabilityLevelUpDialog)
#include "moc_rewards.cpp"
