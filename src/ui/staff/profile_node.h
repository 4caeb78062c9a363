#pragma once
#include "staff_info.h"

// Who somebody is and all that they can do, in words.
class StaffProfileNode : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _staffName)
    PART(QQuickItem, _jobIcon)
    PART(QQuickItem, _jobName)
    PART(QQuickItem, _countryIcon)
    PART(QQuickItem, _countryName)
    PART(UIProgressBar, _hpBar)
    PART(QQuickItem, _hp)
    PART(UIRarity, _rarity)
    PART(AbilityRow, _abilityA)
    PART(AbilityRow, _abilityB)
    PART(AbilityRow, _abilityC)
    PART(QQuickItem, _skillName)
    PART(QQuickItem, _skillDescription)
    OPTIONAL_PART(QQuickItem, _equipment)
    OPTIONAL_PART(QQuickItem, _equipmentIcon)
    OPTIONAL_PART(QQuickItem, _equipmentName)
    OPTIONAL_PART(QQuickItem, _equipmentSkillName)
    OPTIONAL_PART(QQuickItem, _equipmentSkillDescription)
public:
    using LivingItem::LivingItem;
    void SetStaffCellData(const StaffCellData& staff);
    void SetAbility(AbilityType type, int value, bool isEnhanced);
    // Somebody who has not joined, as they would be at this rank.
    void SetNoJoinAbility(int rarity, int maxHp, const std::array<int, 3>& abilities);

private:
    std::array<AbilityRow*, 3> rows() const { return {_abilityA, _abilityB, _abilityC}; }
    StaffCellData _staff;
};
