/*
 * Describes a staff member for display, with base abilities kept apart from what enhances them.
 * Equipment, own skill and equipment skill have a boost array each, filled by SetEquipment and
 * UpdateActiveSkill, and the enhanced values are summed from them on each call. SetDeckConditions
 * writes the place, the restriction and the selectability for one list at a time. As the record is
 * shared, these last results describe the list that was prepared most recently.
 */
#pragma once
#include "data/tables.h"
#include "equipment_cell_data.h"
#include "player/staff/skill_unit.h"
#include "player/staff/staff_list_conditions.h"
#include <array>

struct StaffAbilities { // in the order of AbilityType
    int JapaneseFood = 0, WesternFood = 0, OrientalFood = 0, Hospitality = 0, Popularity = 0, Catering = 0, Mind = 0,
        Technique = 0, Power = 0;
    static StaffAbilities of(const StaffParametersMaster& row);
    // Looks an ability up by its number, 1 to 9; Mind is 7. The slot for 0 and numbers out of
    // range give 0, so the array is never read past its end.
    int operator[](AbilityType type) const {
        const int all[] = {0,          JapaneseFood, WesternFood, OrientalFood, Hospitality,
                           Popularity, Catering,     Mind,        Technique,    Power};
        return int(type) > 0 && int(type) < 10 ? all[int(type)] : 0;
    }
};

// A staff member as every list, deck and card shows them. The staff room keeps one record each and refreshes it for
// every list, so whoever keeps one sees it change.
struct StaffCellData {
    // Gives an empty place: StaffId stays 0, which IsEmpty tests.
    StaffCellData() = default;
    explicit StaffCellData(const StaffsMaster& row);

    int StaffId = 0, CharacterId = 0;
    ::StaffJobType StaffJobType{};
    std::string StaffName, StaffJobName, StaffAsset, StaffDefaultStanding = "normal";
    int SkillId = 0;
    std::string SkillName, SkillDescription;
    std::string AbilityNameA, AbilityNameB, AbilityNameC; // of the job's three abilities
    int SpiritItemId = 0;
    int StaffCountryType = 0;
    std::string StaffCountryName;
    int StaffCostumeItemId = 0;
    // Null when there is no such skill; the methods that use these test for it first.
    std::shared_ptr<::SkillUnit> SkillUnit, EquipmentSkillUnit;
    int Health = 0, HealthMax = 0;
    float HealthRate = 0;
    std::string EquipmentName, EquipmentNamePlusValueText, EquipmentSkillName, EquipmentSkillDescription;
    int EquipmentSkillTier = 0, EquipmentRarity = 0;
    int Rarity = 0, InitialRarity = 0;
    int AbilityA = 0, AbilityB = 0, AbilityC = 0; // without what enhances them
    StaffAbilities Abilities;
    int EquipmentId = 0;
    int Spirit = 0, RequiredSpirit = 0;
    bool IsMaxRarity = false, IsJoined = false;
    StaffSelectDeckType BelongDeckType = StaffSelectDeckType::None; // where they are already
    StaffRestrictType RestrictType = StaffRestrictType::None;       // why they may not be picked
    int RestrictValue = 0;
    // Starts as false, so nobody can be picked until SetDeckConditions has run.
    bool EnableSelect = false;
    bool IsSkillActive = false, IsEquipmentSkillActive = false;
    int LikeValue = 0, LikeLevel = 0, LikeRequiredValue = 0, LikeMaxLevelRequiredValue = 0;

    int EnhancedAbilityA() const { return AbilityA + boost(0); }
    int EnhancedAbilityB() const { return AbilityB + boost(1); }
    int EnhancedAbilityC() const { return AbilityC + boost(2); }
    int TotalEnhancedAbility() const { return EnhancedAbilityA() + EnhancedAbilityB() + EnhancedAbilityC(); }
    // Tests the sum of the three boosts, so a gain that is cancelled by an equal loss doesn't
    // count as enhanced.
    bool IsAbilityAEnhanced() const { return boost(0) > 0; }
    bool IsAbilityBEnhanced() const { return boost(1) > 0; }
    bool IsAbilityCEnhanced() const { return boost(2) > 0; }
    bool IsEmpty() const { return StaffId == 0; }
    bool HasEquipment() const { return EquipmentId > 0; }
    bool HasEnoughSpirit() const { return Spirit >= RequiredSpirit; }
    // 30 of 40 gives 0.75. A requirement of 0 gives 1 instead of a division by zero. The rate
    // isn't capped: 60 of 40 gives 1.5.
    float SpiritRate() const { return RequiredSpirit > 0 ? float(Spirit) / float(RequiredSpirit) : 1; }
    // A requirement of 0 means that no level follows. The default is 0 too, so a record reads as
    // complete until UpdateLikeability has run.
    bool LikeLevelMax() const { return LikeRequiredValue == 0; }
    std::string LikeValueText() const;

    void UpdateData(bool isJoined, int rarity, int health, int healthMax, float healthRate,
                    const StaffAbilities& abilities);
    void SetParameters(const StaffAbilities& abilities);
    void UpdateSpirit(bool isMaxRarity, int spirit, int requiredSpirit);
    void UpdateLikeability(int likeValue, int level, int requiredValue, int maxLevelRequiredValue);
    void SetEquipment(const EquipmentCellData& equipment, std::shared_ptr<::SkillUnit> skill);
    void SetEmptyEquipment();
    void UpdateActiveSkill(WeatherType weather, WeekDayType weekDay, int explorablePointId);
    void SetDeckConditions(const StaffListConditions& conditions);

    int GetAbility(AbilityType type) const; // 0 for an ability of another job
    // The number counts from 1, unlike the places in the boost arrays, which count from 0.
    AbilityType GetAbilityType(int number) const;
    int GetPartyAbilityBoost(AbilityType type) const;

private:
    using Boosts = std::array<int, 3>; // for the abilities A, B, C
    // Kept apart so that changing the equipment or rechecking a skill replaces its own share and
    // leaves the others alone.
    Boosts _equipment{}, _skill{}, _equipmentSkill{};
    // The place must be 0, 1 or 2, as the arrays don't check it. 4 from equipment, 2 from the
    // skill and 0 from the equipment's skill add 6.
    int boost(size_t place) const { return _equipment[place] + _skill[place] + _equipmentSkill[place]; }
    bool activate(const std::shared_ptr<::SkillUnit>& unit, Boosts& boosts, WeatherType weather, WeekDayType weekDay,
                  int explorablePointId) const;
    bool restricted(const StaffListConditions& conditions) const;
};
