/*
 * Keeps the day's skills, decides which of them work now, and adds up their rates for a given
 * question. InitConditions comes after the last AddSkill and drops what today's weather or weekday
 * rules out; UpdateSkillState then looks at the rest again as the day goes on.
 * GetAvailableSkillList joins a staff member's own working skills with the prepared list for
 * everybody. The lists hold pointers into _skills, so a change to that vector calls for a new
 * list.
 */
#include "skill_pool.h"
#include "base/find.h"
#include "base/numbers.h"
#include "player/restaurant/game_tick.h"
#include "team.h"

// Rates are added up in double precision and rounded once.
template <class F> static float summed(const std::vector<const SkillUnit*>& skills, F rate) {
    double sum = 0;
    for (auto* skill : skills) sum += double(rate(*skill));
    return float(sum);
}

float AvailableSkillList::sum(SkillType type) const {
    return summed(_skills, [type](auto& skill) { return skill.SkillType == type ? skill.EffectRate : 0; });
}

float AvailableSkillList::GetCookBoost(StaffJobType job) const {
    return summed(_skills, [job](auto& skill) {
        // SupportCook helps whatever job is asked about; PartySupportCook counts only for a cook.
        const bool helps = skill.SkillType == SkillType::SupportCook ||
                           (job == StaffJobType::Cook && skill.SkillType == SkillType::PartySupportCook);
        return helps ? skill.EffectRate : 0;
    });
}

int AvailableSkillList::GetCustomerAttractBoost(CustomerType type) const {
    // The fraction goes before the multiplication: rates that add up to 2.5 give 200, and 0.9
    // gives 0.
    if (type == CustomerType::Elf) return truncated(sum(SkillType::AttractElf)) * 100;
    if (type == CustomerType::Ogre) return truncated(sum(SkillType::AttractOgre)) * 100;
    return 0;
}

int AvailableSkillList::GetAbilityBoost(AbilityType type) const {
    int points = 0;
    for (auto* skill : _skills) points += skill->GetAbilityBoost(type) + skill->GetPartyAbilityBoost(type);
    return points;
}

float AvailableSkillList::GetOrderBoost(FoodCategory category, FoodType type) const {
    return summed(_skills, [&](auto& skill) { return skill.GetOrderBoost(category, type); });
}

const SkillUnit* AvailableSkillList::GetSkill(SkillType type, SkillConditionsType condition) const {
    // The first match in list order wins, and GetAvailableSkillList puts a member's own skills
    // before those for all.
    for (auto* skill : _skills)
        if (skill->SkillType == type && skill->ConditionsType == condition) return skill;
    return nullptr;
}

bool AvailableSkillList::IsSkillActive(int skillId, int staffId) const {
    return std::ranges::any_of(_skills,
                               [&](auto* skill) { return skill->SkillId == skillId && skill->StaffId == staffId; });
}

void SkillPool::InitConditions(WeatherType weather, WeekDayType weekDay) {
    std::erase_if(_skills, [&](auto& skill) {
        return (skill.ConditionsType == SkillConditionsType::Day && !skill.IsActiveWeekDay(weekDay)) ||
               (skill.ConditionsType == SkillConditionsType::Weather && !skill.IsActiveWeather(weather));
    });
    // Erasing moves the skills that stay, so the pointers in _forAll have to be taken anew.
    listForAll();
}

bool SkillPool::UpdateSkillState(const std::vector<TeamStaff*>& staffList, int currentTicks, int maxOrderCount,
                                 int waitingCustomerCount) {
    const int hour = GameTick::CalculateGameHour(currentTicks, _gameSpeed);
    const auto works = [&](const SkillUnit& skill) {
        switch (skill.ConditionsType) {
        case SkillConditionsType::Always:
        case SkillConditionsType::Day:
        // Day and weather were settled in InitConditions; what it left in the pool works all day.
        case SkillConditionsType::Weather: return true;
        case SkillConditionsType::MoreHealth:
        case SkillConditionsType::LessHealth: {
            const auto owner = std::ranges::find(staffList, skill.StaffId, &TeamStaff::StaffId);
            // A skill whose owner is not in staffList keeps the state it had.
            return owner == staffList.end() ? skill.IsActive : skill.IsActiveHealth((*owner)->HealthRate());
        }
        case SkillConditionsType::PopularRestaurant:
        case SkillConditionsType::NotPopularRestaurant: return skill.IsActiveCustomerCount(waitingCustomerCount);
        case SkillConditionsType::TimePeriod: return skill.IsActiveTimePeriod(hour);
        case SkillConditionsType::MultipleOrder: return skill.IsMultipleOrder(maxOrderCount);
        default: return skill.IsActive;
        }
    };
    bool changed = false;
    for (auto& skill : _skills) {
        const bool active = works(skill);
        changed |= active != skill.IsActive;
        skill.IsActive = active;
    }
    // Only a changed state can alter _forAll, so a quiet tick skips the rebuilding.
    if (changed) listForAll();
    return changed;
}

void SkillPool::GetAvailableSkillList(int staffId, FoodCategory category, FoodType type,
                                      AvailableSkillList& result) const {
    // Room for the whole pool is enough: a skill is either Self or Ally, so none is entered twice.
    result.Reset(_skills.size());
    for (auto& skill : _skills)
        if (skill.SkillRange == SkillRangeType::Self && skill.StaffId == staffId &&
            skill.IsSkillActive(category, type))
            result.AddSkill(skill);
    result.AddSkillList(_forAll);
}

void SkillPool::listForAll() {
    _forAll.Reset(_skills.size());
    // Asked with no food, because this list is made once and then serves questions about any food.
    for (auto& skill : _skills)
        if (skill.SkillRange == SkillRangeType::Ally && skill.IsSkillActive(FoodCategory::None, FoodType::None))
            _forAll.AddSkill(skill);
}
