/*
 * Shows one member of staff with job, country, health, abilities, skill and gear. SetStaffCellData
 * fills it all and keeps a copy; the other two setters replace single parts and look up the
 * ability types in that copy, so it has to come first.
 */
#include "profile_node.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

// 30 and 50 give "30/50".
static std::string outOf(int value, int most) { return std::to_string(value) + "/" + std::to_string(most); }

void StaffProfileNode::SetStaffCellData(const StaffCellData& staff) {
    auto& sprites = SpriteManager::Instance();
    _staff = staff;
    setText(_staffName, staff.StaffName);
    setSprite(_jobIcon, sprites.GetStaffTypeIcon(staff.StaffJobType));
    setText(_jobName, staff.StaffJobName);
    setSprite(_countryIcon, sprites.CountryIcon(staff.StaffCountryType));
    setText(_countryName, staff.StaffCountryName);
    _hpBar->SetProgress(staff.HealthRate);
    setText(_hp, outOf(staff.Health, staff.HealthMax));
    _rarity->SetRarity(staff.Rarity);
    _abilityA->Set(staff.GetAbilityType(1), staff.EnhancedAbilityA(), staff.IsAbilityAEnhanced());
    _abilityB->Set(staff.GetAbilityType(2), staff.EnhancedAbilityB(), staff.IsAbilityBEnhanced());
    _abilityC->Set(staff.GetAbilityType(3), staff.EnhancedAbilityC(), staff.IsAbilityCEnhanced());
    setText(_skillName, staff.SkillName);
    setText(_skillDescription, staff.SkillDescription);
    if (_equipment) _equipment->setVisible(staff.HasEquipment());
    // The gear parts are checked because a template may lack them.
    if (_equipmentIcon)
        setSprite(_equipmentIcon,
                  sprites.GetEquipmentIcon(
                      UserManager::Instance().EquipmentInventory.GetStaffEquipmentCellData(staff.StaffId).Asset));
    setText(_equipmentName, staff.EquipmentName);
    setText(_equipmentSkillName, staff.EquipmentSkillName);
    setText(_equipmentSkillDescription, staff.EquipmentSkillDescription);
}

void StaffProfileNode::SetAbility(AbilityType type, int value, bool isEnhanced) {
    // Abilities count from 1 and rows from 0: a type found as number 2 goes to row 1. None is
    // passed over, so empty slots never match, and a type the staff does not have changes nothing.
    for (int number : {1, 2, 3})
        if (type != AbilityType::None && _staff.GetAbilityType(number) == type)
            rows()[size_t(number - 1)]->Set(type, value, isEnhanced);
}

void StaffProfileNode::SetNoJoinAbility(int rarity, int maxHp, const std::array<int, 3>& abilities) {
    _hpBar->SetProgress(1);
    setText(_hp, outOf(maxHp, maxHp));
    // The types come from the kept staff and the values from the caller, in the same order:
    // abilities[0] belongs to type number 1. None is shown as enhanced.
    for (size_t i = 0; i < 3; i++) rows()[i]->Set(_staff.GetAbilityType(int(i) + 1), abilities[i], false);
    _rarity->SetRarity(rarity);
}

#include "moc_profile_node.cpp"
