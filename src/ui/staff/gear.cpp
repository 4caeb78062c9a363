/*
 * Fills the widgets for a piece of gear. A list cell hands the data to its card and the card to
 * its effect text, which can then be compared with the worn piece. Setting data drops an earlier
 * comparison, so Compare has to come after SetData.
 */
#include "gear.h"
#include "player/word.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

void EffectText::SetData(const EquipmentCellData& gear) {
    _badge->SetEnhanceType(gear.EnhanceType);
    setText(_name, gear.EnhanceTypeString);
    setText(_value, "+" + std::to_string(gear.EquipmentEnhancedValue()));
    _compared = false;
    emit changed();
}

void EffectText::Compare(const EquipmentCellData& gear, const EquipmentCellData& worn) {
    const bool same = gear.EnhanceType == worn.EnhanceType;
    _otherBadge->SetEnhanceType(worn.EnhanceType);
    _otherBadge->setVisible(!same);
    // With the same ability the difference counts: 12 against a worn 9 gives 3. With another, the
    // worn one is lost whole: 0 - 9 = -9.
    _change = (same ? gear.EquipmentEnhancedValue() : 0) - worn.EquipmentEnhancedValue();
    _compared = true;
    emit changed();
}

void GearCard::SetData(const EquipmentCellData& gear) {
    _uiEquipmentIcon->SetEquipment(gear.Asset, gear.Rarity);
    setText(_nameText, gear.NamePlusValueText());
    _nameText->setProperty("color", ColorHelper::GetEquipmentSkillTierColor(gear.SkillTier));
    _effectText->SetData(gear);
    // Set without a skill, too, so a card used again does not keep the old name.
    setText(_skillNameText, gear.HasSkill() ? gear.SkillName : "");
    setText(_plusValue, gear.PlusValueProgressText());
    _skillButton->setVisible(gear.HasSkill());
}

void EquipmentListCell::SetData(const EquipmentCellData& gear, bool buttonInteractable) {
    _button->SetData(gear);
    _button->setInteractable(buttonInteractable);
}

void EquipmentCount::SetEquipmentCount(int count, int maxCount) {
    setText(_equipmentCount, "(" + std::to_string(count) + "/" + std::to_string(maxCount) + ")");
    _full = count >= maxCount;
    emit fullChanged();
}

#include "moc_gear.cpp"
