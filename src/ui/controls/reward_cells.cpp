/*
 * Fills reward cells: icon, name and count come from the item's view data, and an equipment cell
 * adds tier colour, rarity and skill. The short SetItem looks up the item's name and hands over to
 * the long one, which also takes a name of the caller's own.
 */
#include "reward_cells.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

std::string RewardCountText(const ItemViewData& item) {
    return item.ItemType() == ItemType::Coin ? Word::FormatNumber(item.ItemCount) + "G" : Word::Count(item.ItemCount);
}

void ReportRewardItemCell::SetItem(const ItemViewData& item) { SetItem(item, Word::ItemName(item.ItemMasterId)); }

void ReportRewardItemCell::SetItem(const ItemViewData& item, const std::string& itemName) {
    setSprite(_itemIcon, iconOf(item));
    setText(_itemName, itemName);
    setText(_itemCount, RewardCountText(item));
}

void ReportRewardItemCell::SetTreasure() {
    setSprite(_itemIcon, SpriteManager::Instance().TreasureIcon);
    setText(_itemName, TextManager::Get("ui_report_treasure_name"));
    setText(_itemCount, Word::Count(1));
}

void ReportRewardEquipmentCell::SetEquipment(const ItemOrEquipmentViewData& equipment) {
    // An empty name means gear without a skill. Each of the three parts is switched both ways,
    // since a reused cell may still show the last row's state.
    const bool skilled = !equipment.EquipmentSkillName.empty();
    _skillName->setVisible(skilled);
    _skillButton->setVisible(skilled);
    _emptySkill->setVisible(!skilled);
    setSprite(_itemIcon, iconOf(equipment.ItemData));
    setText(_itemName, Word::ItemName(equipment.ItemData.ItemMasterId));
    _itemName->setProperty("color", ColorHelper::GetEquipmentSkillTierColor(equipment.EquipmentTier));
    _rarity->SetRarity(equipment.EquipmentRarity);
    setText(_skillName, equipment.EquipmentSkillName);
    setText(_itemCount, RewardCountText(equipment.ItemData));
}

Stream<int> ReportRewardEquipmentCell::OnClickSkill() const {
    // The index is read at the tap, not at subscription, so a reused cell reports the row it holds
    // then.
    return _skillButton->OnClickAsObservableSingle().select([this](const Unit&) { return dataIndex; });
}

#include "moc_reward_cells.cpp"
