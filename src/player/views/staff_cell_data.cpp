/*
 * Fills and refreshes the record of a staff member and answers what their abilities come to. The
 * constructor copies what the master row fixes, and the update methods replace health, abilities,
 * spirit, bond and equipment separately. UpdateActiveSkill then turns health and surroundings into
 * skill boosts, and SetDeckConditions judges the boosted abilities, so it belongs after the
 * others. A record is refreshed many times, which is why the boosts and deck results are cleared
 * before they are set again.
 */
#include "staff_cell_data.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "player/staff/abilities.h"
#include "player/word.h"

// The values go in by position, so this order has to match the declaration of the fields in
// StaffAbilities.
StaffAbilities StaffAbilities::of(const StaffParametersMaster& row) {
    return {row.japanese_food, row.western_food, row.oriental_food, row.hospitality, row.popularity,
            row.catering,      row.mind,         row.technique,     row.power};
}

// The names of the job and its abilities are looked up from the member StaffJobType, not from the
// row. That works because members are initialized in the order of their declaration, and
// StaffJobType is declared before those names.
StaffCellData::StaffCellData(const StaffsMaster& row)
    : StaffId(row.id), CharacterId(row.character_id), StaffJobType(::StaffJobType(row.job_type)),
      StaffName(Word::StaffName(row.id)), StaffJobName(Word::StaffJobName(StaffJobType)), StaffAsset(row.asset_id),
      SkillId(row.skill_id), AbilityNameA(Word::AbilityA(StaffJobType)), AbilityNameB(Word::AbilityB(StaffJobType)),
      AbilityNameC(Word::AbilityC(StaffJobType)), SpiritItemId(row.spirit_item_id), StaffCountryType(row.country),
      StaffCountryName(Word::StaffCountryName(row.country)), StaffCostumeItemId(row.staff_costume_item_id),
      Rarity(row.initial_rarity), InitialRarity(row.initial_rarity) {
    if (!row.default_standing.empty()) StaffDefaultStanding = row.default_standing;
    // Without a skill the texts stay empty and SkillUnit stays null. Whatever applies to all staff
    // must be set above this line.
    if (row.skill_id <= 0) return;
    const auto text = Word::SkillText(row.skill_id);
    SkillName = text.Name;
    SkillDescription = text.Description;
    SkillUnit = SkillHelper::CreateSkillUnit(row.skill_id, row.id);
}

std::string StaffCellData::LikeValueText() const {
    // At the highest level there is no next requirement, so the one of the last level stands in.
    // The value is capped: 130 against 100 shows as 100 of 100.
    const int required = LikeLevelMax() ? LikeMaxLevelRequiredValue : LikeRequiredValue;
    return "(" + Word::FormatNumber(std::min(LikeValue, required)) + "/" + Word::FormatNumber(required) + ")";
}

// Leaves the skill boosts as they were. They depend on HealthRate, so UpdateActiveSkill has to run
// after this.
void StaffCellData::UpdateData(bool isJoined, int rarity, int health, int healthMax, float healthRate,
                               const StaffAbilities& abilities) {
    IsJoined = isJoined;
    Rarity = rarity;
    Health = health;
    HealthMax = healthMax;
    HealthRate = healthRate;
    SetParameters(abilities);
}

void StaffCellData::SetParameters(const StaffAbilities& a) {
    Abilities = a;
    // For a job without abilities the full set is still stored, but A, B and C aren't touched.
    if (!hasAbilities(StaffJobType)) return;
    AbilityA = a[abilityOf(StaffJobType, 0)];
    AbilityB = a[abilityOf(StaffJobType, 1)];
    AbilityC = a[abilityOf(StaffJobType, 2)];
}

void StaffCellData::UpdateSpirit(bool isMaxRarity, int spirit, int requiredSpirit) {
    IsMaxRarity = isMaxRarity;
    Spirit = spirit;
    RequiredSpirit = requiredSpirit;
}

void StaffCellData::UpdateLikeability(int likeValue, int level, int requiredValue, int maxLevelRequiredValue) {
    LikeValue = likeValue;
    LikeLevel = level;
    LikeRequiredValue = requiredValue;
    LikeMaxLevelRequiredValue = maxLevelRequiredValue;
}

// Takes over the piece's texts, its skill and its enhancement. The skill's own boosts follow with
// the next UpdateActiveSkill, as they do after SetEmptyEquipment, where the null unit clears them.
void StaffCellData::SetEquipment(const EquipmentCellData& e, std::shared_ptr<::SkillUnit> skill) {
    EquipmentId = e.EquipmentId;
    EquipmentName = e.Name;
    EquipmentNamePlusValueText = e.NamePlusValueText();
    EquipmentSkillName = e.SkillName;
    EquipmentSkillDescription = e.SkillDescription;
    EquipmentSkillTier = e.SkillTier;
    EquipmentRarity = e.Rarity;
    EquipmentSkillUnit = std::move(skill);
    // Clears the previous piece's boost first, because the new one may fill another place or none.
    _equipment = {};
    // 21 gives place 0 and 23 gives place 2. 20 gives -1 and 25 gives 4, which the range test
    // below turns away.
    const int place = int(e.EnhanceType) % 10 - 1; // 11, 21, 31: the first ability of the job
    if (place >= 0 && place < 3) _equipment[size_t(place)] = e.EquipmentEnhancedValue();
}

void StaffCellData::SetEmptyEquipment() {
    EquipmentId = EquipmentSkillTier = EquipmentRarity = 0;
    EquipmentName = TextManager::Get("ui_equipment_empty");
    EquipmentNamePlusValueText = EquipmentSkillName = EquipmentSkillDescription = "";
    EquipmentSkillUnit = nullptr;
    _equipment = {};
}

// Clears the boosts first, so a missing or inactive skill leaves none behind. An active skill
// returns true even if the job has no abilities to boost.
bool StaffCellData::activate(const std::shared_ptr<::SkillUnit>& unit, Boosts& boosts, WeatherType weather,
                             WeekDayType weekDay, int explorablePointId) const {
    boosts = {};
    const bool active = unit && unit->IsActiveFor(HealthRate, weather, weekDay, explorablePointId);
    if (active && hasAbilities(StaffJobType))
        for (int i = 0; i < 3; ++i) boosts[size_t(i)] = unit->GetAbilityBoost(abilityOf(StaffJobType, i));
    return active;
}

void StaffCellData::UpdateActiveSkill(WeatherType weather, WeekDayType weekDay, int explorablePointId) {
    IsSkillActive = activate(SkillUnit, _skill, weather, weekDay, explorablePointId);
    IsEquipmentSkillActive = activate(EquipmentSkillUnit, _equipmentSkill, weather, weekDay, explorablePointId);
}

// True if the list's restriction applies to this person. Abilities are compared with their boosts:
// 48 plus a boost of 5 meets a required 50.
bool StaffCellData::restricted(const StaffListConditions& c) const {
    switch (c.RestrictType) {
    case StaffRestrictType::InsufficientHp: return Health < c.RestrictValue;
    case StaffRestrictType::FullHp: return Health == HealthMax;
    case StaffRestrictType::RequiredMind: return GetAbility(AbilityType::Mind) < c.RestrictValue;
    case StaffRestrictType::RequiredTechnique: return GetAbility(AbilityType::Technique) < c.RestrictValue;
    case StaffRestrictType::RequiredPower: return GetAbility(AbilityType::Power) < c.RestrictValue;
    default: return false;
    }
}

// Finds where the person already is, then applies the list's restriction on top. The first place
// that matches wins, so somebody in both the explore deck and a franchise is shown in the explore
// deck.
void StaffCellData::SetDeckConditions(const StaffListConditions& c) {
    const auto belongs = [this](StaffSelectDeckType deck, bool selectable) {
        BelongDeckType = deck;
        EnableSelect = selectable;
    };
    // The same record serves one list after another, so the previous list's results must go first.
    belongs(StaffSelectDeckType::None, true);
    RestrictType = StaffRestrictType::None;
    RestrictValue = 0;
    if (c.IsInExploreDeck(StaffId)) belongs(StaffSelectDeckType::ExploreDeck, false);
    else if (c.IsInAreaExplore(StaffId)) belongs(StaffSelectDeckType::AreaExplore, false);
    else if (c.IsInBreakRoom(StaffId)) belongs(StaffSelectDeckType::BreakRoom, c.EnableSelectInBreakRoom);
    else if (c.IsInRestaurantDeck(StaffId))
        belongs(StaffJobType == ::StaffJobType::Cook ? StaffSelectDeckType::CookDeck
                                                     : StaffSelectDeckType::SellerDeck,
                c.EnableSelectInRestaurantDeck);
    else if (c.IsInFranchise(StaffId)) belongs(StaffSelectDeckType::Franchise, c.EnableSelectInFranchise);

    // From here on the restriction overrides the selectability that the place gave, while
    // BelongDeckType stays.
    if (!restricted(c)) return;
    RestrictType = c.RestrictType;
    const bool byHealth =
        RestrictType == StaffRestrictType::InsufficientHp || RestrictType == StaffRestrictType::FullHp;
    // Full health is no threshold, so RestrictValue keeps its 0.
    if (RestrictType != StaffRestrictType::FullHp) RestrictValue = c.RestrictValue;
    // With 20 health required and 15 left, a person placed in the deck stays selectable and others
    // don't. A lack of ability blocks both.
    EnableSelect = byHealth && c.IsPlacedInDeck(StaffId); // who is placed can be taken out again
}

// Counts from the job's first ability, which relies on its three abilities being neighbours in
// AbilityType. If the first is 4, then 6 gives C, while 3 and 7 give 0.
int StaffCellData::GetAbility(AbilityType type) const {
    if (!hasAbilities(StaffJobType)) return 0;
    switch (int(type) - int(abilityOf(StaffJobType, 0))) {
    case 0: return EnhancedAbilityA();
    case 1: return EnhancedAbilityB();
    case 2: return EnhancedAbilityC();
    default: return 0;
    }
}

// Japanese is also the answer for a number outside 1 to 3 or a job without abilities, so it
// doesn't prove that the number was valid.
AbilityType StaffCellData::GetAbilityType(int number) const {
    if (number < 1 || number > 3 || !hasAbilities(StaffJobType)) return AbilityType::Japanese;
    return abilityOf(StaffJobType, number - 1);
}

// Asks the units anew but trusts the flags of the last UpdateActiveSkill. These boosts aren't part
// of what GetAbility returns.
int StaffCellData::GetPartyAbilityBoost(AbilityType type) const {
    return (IsSkillActive && SkillUnit ? SkillUnit->GetPartyAbilityBoost(type) : 0) +
           (IsEquipmentSkillActive && EquipmentSkillUnit ? EquipmentSkillUnit->GetPartyAbilityBoost(type) : 0);
}
