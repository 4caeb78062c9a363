/*
 * Puts a small list of staff through SortableDataSource with different settings and compares the
 * ids that come out, then tries the text search on kana and Latin letters. The cells are built by
 * hand, while the skill filters look up their conditions in DataManager::Master. These are plain
 * tests without a fixture, so the sorting test has to clear the tables itself.
 */
#include "base/collation.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "player/sortable_data_source.h"
#include "player/staff/sort_staff.h"
#include <gtest/gtest.h>

// The health rate is worked out here from the two numbers, so most must not be 0.
static StaffCell staff(int id, StaffJobType job, std::string name, int health, int most, int rarity, int skill = 0,
                       int equipment = 0) {
    auto cell = std::make_shared<StaffCellData>();
    cell->StaffId = id;
    cell->StaffJobType = job;
    cell->StaffName = std::move(name);
    cell->SkillId = skill;
    cell->EquipmentId = equipment;
    cell->UpdateData(true, rarity, health, most, float(health) / float(most), {});
    return cell;
}

TEST(SortStaff, OrdersAndFilters) {
    // Skill 1 leads to the condition that the rainy day filter finds and skill 2 to the one for
    // Sunday. Staff 1 has no skill and passes neither.
    DataManager::Master.Skills =
        Datatable<SkillsMaster>({{.id = 1, .skill_condition_id = 1}, {.id = 2, .skill_condition_id = 2}});
    DataManager::Master.SkillConditions = Datatable<SkillConditionsMaster>(
        {{.id = 1, .values = {2}, .condition_type = 2}, {.id = 2, .values = {7}, .condition_type = 1}});
    using enum StaffJobType;
    const std::vector<StaffCell> all{staff(3, Cook, "ケイ", 50, 100, 4, 1, 9), staff(1, Seller, "あん", 25, 50, 4),
                                     staff(2, Explorer, "カイ", 90, 100, 3, 2)};
    using Filters = std::vector<FilterType>;
    // Date gives ascending ids whichever way it is turned. Descending rarity puts 3 before 1 at
    // equal rarity, and ascending reverses that tie as well. Job filters and the tab add up, so
    // Seller under the Cook tab yields both jobs; opposite filters such as Equipment and
    // NoEquipment let all pass.
    const struct {
        SortType sort;
        bool descending;
        Filters filters;
        FilterType tab;
        std::vector<int> ids;
    } cases[] = {
        {SortType::Date, true, {}, FilterType::None, {1, 2, 3}},
        {SortType::Name, false, {}, FilterType::None, {1, 2, 3}},
        {SortType::Name, true, {}, FilterType::None, {3, 2, 1}},
        {SortType::Rarity, true, {}, FilterType::None, {3, 1, 2}},
        {SortType::Rarity, false, {}, FilterType::None, {2, 1, 3}},
        {SortType::Health, false, {}, FilterType::None, {3, 1, 2}}, // of equal rates the larger health first
        {SortType::Date, false, {FilterType::Seller}, FilterType::Cook, {1, 3}},
        {SortType::Date, false, {FilterType::Seller, FilterType::Explorer}, FilterType::Cook, {1, 2, 3}},
        {SortType::Date, false, {FilterType::Equipment, FilterType::NoEquipment}, FilterType::None, {1, 2, 3}},
        {SortType::Date, false, {FilterType::NoEquipment}, FilterType::None, {1, 2}},
        {SortType::Date, false, {FilterType::SundaySkill}, FilterType::None, {2}},
        {SortType::Date, false, {FilterType::RainyDaySkill, FilterType::MondaySkill}, FilterType::None, {3}},
    };
    for (auto& c : cases) {
        // A new source for each case keeps the filters of one from reaching the next.
        SortableDataSource<StaffCell> source(SortGroupType::Staff, SortStaff::SortStaffs, SortSaveType::StaffList);
        source.SetDataSource(all);
        SortSetting setting{.SortType = c.sort, .IsDescending = c.descending};
        setting.FilterTypes = c.filters;
        setting.TabFilter = c.tab;
        source.SetSortSetting(setting);
        std::vector<int> ids;
        for (auto& cell : source.DataList()) ids.push_back(cell->StaffId);
        EXPECT_EQ(ids, c.ids) << "sort " << int(c.sort) << ", " << c.filters.size() << " filters";
    }
    // The tables are global and would otherwise be seen by whatever test runs next in this
    // process.
    DataManager::Master = {};
}

TEST(Collation, FindsInEitherKana) {
    EXPECT_TRUE(containsText("森のパンケーキ", "ぱん"));
    // Hiragana matches katakana, but the sound marks still count: ba is not pa. Latin letters
    // match in either case.
    EXPECT_FALSE(containsText("森のパンケーキ", "ばん"));
    EXPECT_TRUE(containsText("Forest Pancake", "pan"));
}
