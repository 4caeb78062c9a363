/*
 * Filters and sorts staff lists by a setting. SortStaffs turns the setting into a list of tests,
 * drops whoever fails one of them, and sorts the rest with comesBefore. Choices within one group,
 * such as the jobs or the days, widen the result, while separate groups narrow it. The job names
 * at the end are translated both ways through one table.
 */
#include "sort_staff.h"
#include "base/collation.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"

namespace SortStaff {
using Test = std::function<bool(const StaffCellData&)>;

// Skills that work on the chosen days: in one of the weathers, or on one of the weekdays.
static Test skillDays(const SortSetting& setting) {
    std::vector<int> weathers, weekDays;
    for (auto filter : setting.FilterTypes) {
        if (filter == FilterType::SunnyDaySkill) weathers.push_back(int(WeatherType::Sunny));
        if (filter == FilterType::RainyDaySkill) weathers.push_back(int(WeatherType::Rainy));
        if (filter == FilterType::SundaySkill) weekDays.push_back(int(WeekDayType::Sunday));
        // Monday to Saturday must follow one another in both enums, as the distance from Monday is
        // carried over. Sunday is handled on its own above.
        if (filter >= FilterType::MondaySkill && filter <= FilterType::SaturdaySkill)
            weekDays.push_back(int(filter) - int(FilterType::MondaySkill) + int(WeekDayType::Monday));
    }
    // An empty function tells staffFilters that no day was chosen, so no test is added; a test
    // built from two empty lists would turn everyone away.
    if (weathers.empty() && weekDays.empty()) return {};
    // Captured by value, since the test is called after this function and its two lists are gone.
    return [=](const StaffCellData& staff) {
        auto* skill = DataManager::GetSkillsMaster(staff.SkillId);
        auto* condition = skill ? DataManager::GetSkillConditionsMaster(skill->skill_condition_id) : nullptr;
        if (!condition) return false;
        auto anyOf = [&](const std::vector<int>& days) {
            return std::ranges::any_of(days, [&](int day) { return contains(condition->values, day); });
        };
        // Weathers and weekdays are both plain numbers in the condition's values, so the type has
        // to decide which list they are compared with.
        const auto type = SkillConditionsType(condition->condition_type);
        return (type == SkillConditionsType::Weather && anyOf(weathers)) ||
               (type == SkillConditionsType::Day && anyOf(weekDays));
    };
}

static std::vector<Test> staffFilters(const SortSetting& setting) {
    std::vector<Test> tests;
    auto chosen = [&](FilterType filter) { return contains(setting.FilterTypes, filter); };
    // The tab counts as one more chosen job: the Cook tab together with the Seller filter lets
    // both jobs through.
    auto job = [&](FilterType filter) { return chosen(filter) || setting.TabFilter == filter; };
    const bool cook = job(FilterType::Cook), seller = job(FilterType::Seller), explorer = job(FilterType::Explorer);
    if (SortSetting::IsActiveFilters({cook, seller, explorer}))
        tests.push_back([=](auto& staff) {
            return staff.StaffJobType == StaffJobType::Cook     ? cook
                   : staff.StaffJobType == StaffJobType::Seller ? seller
                                                                : explorer;
        });
    if (chosen(FilterType::Skill)) tests.push_back([](auto& staff) { return staff.SkillId > 0; });
    const bool equipped = chosen(FilterType::Equipment), bare = chosen(FilterType::NoEquipment);
    // One comparison serves both choices: if only NoEquipment is chosen, equipped is false and
    // those without equipment match.
    if (SortSetting::IsActiveFilters({equipped, bare}))
        tests.push_back([=](auto& staff) { return staff.HasEquipment() == equipped; });
    if (chosen(FilterType::SkillIsActive)) tests.push_back([](auto& staff) { return staff.IsSkillActive; });
    if (auto days = skillDays(setting)) tests.push_back(days);
    return tests;
}

static int keyOf(const StaffCellData& staff, SortType type) {
    switch (type) {
    // Whole thousandths, cut off: rates of 0.5004 and 0.5009 both give 500 and count as equal,
    // which leaves the order to the greatest health.
    case SortType::Health: return int(staff.HealthRate * 1000);
    case SortType::Rarity: return staff.Rarity;
    case SortType::HealthActualValue: return staff.Health;
    case SortType::Likeability: return staff.LikeValue;
    default:
        if (type < SortType::Japanese || type > SortType::Power) return 0;
        // The sort types from Japanese to Power must stand in the order of the abilities.
        return staff.GetAbility(AbilityType(int(type) - int(SortType::Japanese) + int(AbilityType::Japanese)));
    }
}

static bool comesBefore(const StaffCellData& a, const StaffCellData& b, const SortSetting& setting) {
    const auto type = setting.SortType;
    // Negative puts a first: keys 3 and 5 give 0 - 1 = -1. A descending sort turns the sign, and b
    // with its 5 leads.
    int order = type == SortType::Name ? compareTexts(a.StaffName, b.StaffName, Language::Current)
                                       : (keyOf(a, type) > keyOf(b, type)) - (keyOf(a, type) < keyOf(b, type));
    if (setting.IsDescending) order = -order;
    if (order != 0) return order < 0;
    // Ties are settled after the sign was turned, so the greater maximum leads in both directions.
    if (type == SortType::Health && a.HealthMax != b.HealthMax) return a.HealthMax > b.HealthMax;
    // The id comes last and gives equal staff a fixed order, which the sort itself does not
    // promise. Rarity alone turns it around when descending.
    return type == SortType::Rarity && setting.IsDescending ? a.StaffId > b.StaffId : a.StaffId < b.StaffId;
}

std::vector<StaffCell> SortStaffs(const std::vector<StaffCell>& source, const SortSetting& setting) {
    // Works on a copy, so the caller's list keeps its order and its members.
    std::vector<StaffCell> staffs = source;
    for (auto& test : staffFilters(setting)) std::erase_if(staffs, [&](auto& staff) { return !test(*staff); });
    std::ranges::sort(staffs, [&](auto& a, auto& b) { return comesBefore(*a, *b, setting); });
    return staffs;
}

static const std::pair<const char*, FilterType> jobs[] = {
    {"Cook", FilterType::Cook}, {"Seller", FilterType::Seller}, {"Explorer", FilterType::Explorer}};

FilterType NameToJobFilter(const std::string& jobName) {
    for (auto& [name, filter] : jobs)
        if (name == jobName) return filter;
    return FilterType::None;
}
std::string JobFilterToName(FilterType jobFilter) {
    for (auto& [name, filter] : jobs)
        if (filter == jobFilter) return name;
    // "All" is not in the table, so NameToJobFilter turns it back into None.
    return "All";
}
} // namespace SortStaff
