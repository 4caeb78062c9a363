/*
 * Keeps one owned piece of equipment as plain values and derives its labels, its enhancement and
 * its permitted uses from them on request, so nothing derived can go stale. The permissions build
 * on each other: a worn or promoted piece is no material for enhancing, and what is no material
 * can't be sold either.
 */
#pragma once
#include "data/enums.h"
#include <string>

// One piece of equipment that the player owns.
struct EquipmentCellData {
    int ItemId = 0;
    int EquipmentId = 0; // of this piece
    int Rarity = 1;
    int GroupId = 0;
    std::string Name;
    ::EnhanceType EnhanceType = ::EnhanceType::Catering;
    std::string EnhanceTypeString;
    int BaseEnhancedValue = 0, InitialEnhancedValue = 0; // of its kind, and what this piece was born with
    int PlusValue = 0, MaxPlusValue = 0;
    std::string Asset;
    int SkillId = 0;
    std::string SkillName, SkillDescription;
    int SkillTier = 0;
    int StaffId = 0; // who wears it; 0: nobody
    int DetachCost = 0, SellPrice = 0;
    bool IsPromoted = false, IsFavorite = false;

    std::string NamePlusValueText() const {
        // In UTF-8 a last byte below 128 means an ASCII character. "Pan" at plus 3 gets a no-break
        // space before "+3", so the line can't wrap there. The empty test must come first, since
        // back() needs a character.
        const bool latin = !Name.empty() && (unsigned char)Name.back() < 128; // Latin words stand apart
        return Name + (latin ? "\u00A0+" : "+") + std::to_string(PlusValue);
    }
    std::string PlusValueProgressText() const {
        return std::to_string(PlusValue) + "/" + std::to_string(MaxPlusValue);
    }
    std::string EnhancedValueText() const {
        return EnhanceTypeString + "+" + std::to_string(EquipmentEnhancedValue());
    }
    // 10 of the kind, 2 from birth and 3 pluses make 15.
    int EquipmentEnhancedValue() const { return BaseEnhancedValue + InitialEnhancedValue + PlusValue; }
    int NextEquipmentEnhancedValue() const { return EquipmentEnhancedValue() + 1; }
    bool HasSkill() const { return SkillId > 0; }
    bool IsEquipped() const { return StaffId > 0; }
    bool IsMaxPlusValue() const { return PlusValue >= MaxPlusValue; }
    bool CanUseForEnhance() const { return !IsEquipped() && !IsPromoted; }
    bool CanSell() const { return CanUseForEnhance() && !IsFavorite; }
};
