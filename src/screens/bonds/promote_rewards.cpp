/*
 * Shows what the ranks of one staff member bring and which of it is already theirs. The model
 * sorts the reward rows into one outfit, one piece of equipment and the remaining things, and the
 * dialog then turns its flags into visible parts, texts and stars. The dialog fills a fresh model
 * on each call, because the model only ever sets its flags and never clears them.
 */
#include "promote_rewards.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/staffs.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/controls/icons.h"
#include "ui/text.h"

void StaffProfilePromoteRewardDialogModel::SetData(const StaffCellData& staff) {
    std::vector<const PromotedStaffRewardsMaster*> items;
    for (auto& row : DataManager::Master.PromotedStaffRewards) {
        if (row.staff_id != staff.StaffId) continue;
        const bool got = staff.Rarity >= row.promoted_level;
        if (row.reward_item_type == int(ItemType::StaffCostume)) {
            auto* costume =
                findBy(DataManager::Master.StaffCostumes, &StaffCostumesMaster::item_id, row.reward_item_id);
            // The first outfit with a known row wins. Later ones are skipped here and do not fall
            // through to the things below; equipment is treated the same way.
            if (HasCostumeReward || !costume) continue;
            HasCostumeReward = true;
            GotCostumeReward = got;
            CostumeRewardRequiredRarity = row.promoted_level;
            CostumeName = Word::StaffCostumeName(costume->id);
            CostumeAsset = costume->asset_id;
        } else if (row.equipment_id > 0) {
            auto* gear = DataManager::GetEquipmentsMaster(row.equipment_id);
            if (HasEquipmentReward || !gear) continue;
            const auto skill = Word::SkillText(row.skill_id);
            HasEquipmentReward = true;
            GotEquipmentReward = got;
            EquipmentRewardRequiredRarity = row.promoted_level;
            EquipmentName = Word::ItemName(gear->item_id);
            EquipmentAsset = gear->asset;
            EquipmentSkillName = skill.Name;
            EquipmentSkillDescription = skill.Description;
        } else items.push_back(&row);
    }
    if (items.empty()) return;
    // The things count as received only when the highest of their ranks is reached, wherever that
    // row stands in the table.
    const int last =
        (*std::ranges::max_element(items, {}, &PromotedStaffRewardsMaster::promoted_level))->promoted_level;
    HasItemReward = true;
    GotAllItemRewards = staff.Rarity >= last;
    // With rows at ranks 3 and 5 this gives 3 and 5; with a single row at 4 it gives 0 and 4,
    // since the comparison then picks index 0. The ranks and the count follow the order of the
    // table.
    ItemRewardRarity1 = items.size() > 1 ? items[0]->promoted_level : 0;
    ItemRewardRarity2 = items[items.size() > 1]->promoted_level;
    ItemRewardCount = items[0]->reward_item_count;
}

// Joins the ranks of outfit and things into at most two numbers. One thing at 5 and an outfit at 3
// give {3, 5}; both at 4 give {0, 4}. With an outfit alone its rank is the second number, and with
// neither both are 0.
std::pair<int, int> StaffProfilePromoteRewardDialogModel::ranksOfReward() const {
    int first = ItemRewardRarity1, last = HasItemReward ? ItemRewardRarity2 : CostumeRewardRequiredRarity;
    if (HasCostumeReward && HasItemReward && first == 0 && CostumeRewardRequiredRarity != last)
        std::tie(first, last) = std::minmax(last, CostumeRewardRequiredRarity);
    return {first, last};
}

void StaffProfilePromoteRewardDialog::created() {
    DialogOf::created();
    View->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// Outfit and thing share one place: the thing lies at the feet of who wears the outfit.
void StaffProfilePromoteRewardDialog::SetData(const StaffCellData& staff) {
    StaffProfilePromoteRewardDialogModel model;
    model.SetData(staff);
    const bool item = model.HasItemReward, costume = model.HasCostumeReward;
    View->_nothing->setVisible(!item && !costume && !model.HasEquipmentReward);
    View->_reward->setVisible(item || costume);
    View->_staffStanding->setVisible(costume);
    // Without an outfit the asset name is empty, so there is nothing to load.
    if (costume) View->_staffStanding->LoadStaff(model.CostumeAsset, "normal", "smile");
    View->_costumeName->setVisible(costume);
    View->_costumeName->setProperty("name", qt(model.CostumeName));
    View->_rewardName->setVisible(item && !costume);
    View->_rewardItem->setVisible(item);
    setText(View->_rewardCount, Word::CountCross(model.ItemRewardCount));
    // A part that is absent does not hold the mark back. With both present, both must have been
    // received.
    View->_rewardGet->setVisible((!item || model.GotAllItemRewards) && (!costume || model.GotCostumeReward));
    const auto [first, last] = model.ranksOfReward();
    View->_rewardRarity->setProperty("first", first);
    View->_rewardRarity->setProperty("value", last);

    View->_equipment->setVisible(model.HasEquipmentReward);
    View->_equipmentGet->setVisible(model.GotEquipmentReward);
    setSprite(View->_equipmentIcon, SpriteManager::Instance().GetEquipmentIcon(model.EquipmentAsset));
    View->_getEquipmentRarity->setProperty("value", model.EquipmentRewardRequiredRarity);
    setText(View->_equipmentName, model.EquipmentName);
    setText(View->_equipmentSkill, model.EquipmentSkillName);
    setText(View->_equipmentDescription, model.EquipmentSkillDescription);
}

PREFAB(StaffProfilePromoteRewardDialog, "screens/bonds/PromoteReward.qml", StaffProfilePromoteRewardDialog)
#include "moc_promote_rewards.cpp"
