/*
 * Works out what a staff member can do on the way and what a team's skills add up to. Both public
 * functions rest on one helper, which collects the skills of a member and of the worn equipment
 * that are active for the member's health, the weather, the weekday and the point. A status then
 * adds gear, own skills and companions' party skills to the abilities of the level. Nothing is
 * stored, so each call reads the player and the tables anew.
 */
#include "explorers.h"
#include "base/find.h"
#include "base/numbers.h"
#include "calendar.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "data/tables/staffs.h"
#include "members.h"
#include "player/staff/abilities.h"
#include "player/staff/skill_unit.h"

static const Definition::Equipment* wornBy(const Player& player, int staffId) {
    return findBy(player.equipments, &Definition::Equipment::staff_id, staffId);
}

// Empty when the member is not found or has no row in the tables; explorer relies on this when it
// reads that row without a test.
static std::vector<SkillUnit> workingSkills(const Player& player, int staffId, int point) {
    std::vector<SkillUnit> working;
    auto* staff = joinedStaff(player, staffId);
    auto* row = DataManager::GetStaffsMaster(staffId);
    if (!staff || !row) return working;
    const auto* worn = wornBy(player, staffId);
    const float health = fraction(staff->hp, staff->max_hp);
    const auto today = calendarDay(player).WeekDayType;
    // The id 0 means no gear, or gear without a skill.
    for (int id : {row->skill_id, worn ? worn->skill_id.value_or(0) : 0})
        if (auto skill = SkillHelper::MakeSkillUnit(DataManager::Master, id, staffId);
            skill && skill->IsActiveFor(health, WeatherType(player.day.weather), today, point))
            working.push_back(std::move(*skill));
    return working;
}

Definition::ExplorerStatus explorer(const Player& player, int staffId, int point, const List<int>& companions) {
    auto* staff = joinedStaff(player, staffId);
    if (!staff) return {};
    Definition::ExplorerStatus status{.id = staffId, .hp = staff->hp, .max_hp = staff->max_hp, .level = staff->level};
    const auto* worn = wornBy(player, staffId);
    const auto* kind = worn ? DataManager::GetEquipmentMasterByItemId(worn->item_id.value_or(0)) : nullptr;
    if (worn) status.eq = worn->id;
    const auto own = workingSkills(player, staffId, point);
    for (auto& skill : own)
        if (skill.SkillId == DataManager::GetStaffsMaster(staffId)->skill_id) // the gear's is not the member's own
            status.triggered_skill_ids.push_back(skill.SkillId);
    auto* parameters = DataManager::GetStaffParametersMaster(staffId, staff->level);
    // Without parameters for the level, the status still tells health, gear and skills, but the
    // three abilities keep their defaults.
    if (!parameters) return status;

    std::vector<SkillUnit> ofTeam;
    for (int member : companions) std::ranges::move(workingSkills(player, member, point), std::back_inserter(ofTeam));
    // The gear raises only the ability that its kind enhances. A base of 50 with gear of 5 + 2 +
    // 3, own skills of 4 and party skills of 6 gives 70.
    const auto enhanced = [&](AbilityType type, int points) {
        if (kind && EnhanceType(kind->enhance_type) == enhancing(type))
            points += kind->base_enhanced_value + worn->initial_enhanced_value + worn->plus_value;
        for (auto& skill : own) points += skill.GetAbilityBoost(type);
        for (auto& skill : ofTeam) points += skill.GetPartyAbilityBoost(type);
        return points;
    };
    status.mind = enhanced(AbilityType::Mind, parameters->mind);
    status.technique = enhanced(AbilityType::Technique, parameters->technique);
    status.power = enhanced(AbilityType::Power, parameters->power);
    return status;
}

// Skills of worn gear count too, as workingSkills collects them for each member.
float exploreSkills(const Player& player, const List<int>& team, int point, SkillType type) {
    float sum = 0;
    for (int member : team)
        for (auto& skill : workingSkills(player, member, point))
            if (skill.SkillType == type) sum += skill.EffectRate;
    return sum;
}
