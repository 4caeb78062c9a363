/*
 * Checks the two orders in which gear is shown: ForStaff for the list of one job and OnShelf for
 * the whole stock. Each case gives a sort setting and the expected pieces as a row of digits. The
 * pieces are few and chosen so that wrong tie-breaking or a filter that lets too much through
 * changes the row.
 */
#include "player/holdings/gear_order.h"
#include <gtest/gtest.h>

namespace {
using enum FilterType;
// The last three numbers are plus value, skill and wearer, where 0 means none. Only piece 9 is
// promoted.
EquipmentCell piece(int id, EnhanceType type, int rarity = 1, int plus = 0, int skill = 0, int wearer = 0) {
    return std::make_shared<EquipmentCellData>(EquipmentCellData{.EquipmentId = id,
                                                                 .Rarity = rarity,
                                                                 .EnhanceType = type,
                                                                 .PlusValue = plus,
                                                                 .SkillId = skill,
                                                                 .StaffId = wearer,
                                                                 .IsPromoted = id == 9});
}
// Ids are joined without a separator, so they must stay single digits to be told apart.
std::string ids(const std::vector<EquipmentCell>& gear) {
    std::string out;
    for (auto& one : gear) out += std::to_string(one->EquipmentId);
    return out;
}
} // namespace

TEST(GearOrder, AStaffMemberSeesTheGearOfTheJob) {
    // The tab decides first which pieces belong to the job: piece 1 is hidden from Cook and is all
    // that Seller sees, and None hides nothing. Turning the direction round reverses the types but
    // not the pieces within one: 2 stands before 5 in both "3254" and "4253".
    const std::vector gear = {piece(5, EnhanceType::Western, 1, 3), piece(4, EnhanceType::Japanese, 1, 3),
                              piece(3, EnhanceType::Oriental, 1, 7), piece(2, EnhanceType::Western, 1, 1),
                              piece(1, EnhanceType::Popularity, 1, 1)};
    const struct {
        SortType sort;
        bool descending;
        FilterType tab;
        List<FilterType> filters;
        std::string shown;
    } cases[] = {{SortType::EnhanceType, true, Cook, {}, "3254"},
                 {SortType::EnhanceType, false, Cook, {}, "4253"},
                 {SortType::EnhancedValue, false, Cook, {}, "2453"}, // equal ones by their number
                 {SortType::Name, false, Cook, {}, "3254"},          // what it cannot sort by
                 {SortType::EnhanceType, true, Seller, {}, "1"},
                 {SortType::EnhanceType, true, Cook, {EnhanceJapanese, EnhanceWestern}, "254"},
                 {SortType::EnhanceType, true, None, {}, "13254"}};
    for (auto& c : cases) {
        SortSetting setting{.SortType = c.sort, .IsDescending = c.descending, .FilterTypes = c.filters};
        setting.TabFilter = c.tab;
        EXPECT_EQ(ids(GearOrder::ForStaff(gear, setting)), c.shown) << int(c.sort) << c.descending;
    }
}

TEST(GearOrder, TheShelfShowsWornPiecesFirstAndNarrowsByGroups) {
    // Piece 5 is the only one worn and leads whenever it is shown. The direction only swaps 3 and
    // 4, which share type and rarity; 2 with its higher rarity stays behind them, and 9 and 1 of
    // other types follow.
    const std::vector gear = {piece(1, EnhanceType::Power, 2, 1),       piece(2, EnhanceType::Japanese, 3, 5),
                              piece(3, EnhanceType::Japanese, 1, 2, 7), piece(4, EnhanceType::Japanese, 1, 4),
                              piece(5, EnhanceType::Power, 5, 0, 7, 8), piece(9, EnhanceType::Mind, 4, 3, 7)};
    // Filters of one group widen the choice, those of different groups narrow it. Rarity 1 or 2
    // gives 4, 3 and 1; Promote together with EquipmentSkill leaves 9 alone. Choosing a whole
    // group hides nothing.
    const struct {
        List<FilterType> filters;
        bool descending;
        std::string shown;
    } cases[] = {
        {{}, true, "543291"},
        {{}, false, "534291"},
        {{EquipmentSkill}, true, "539"},
        {{NoEquipmentSkill}, true, "421"},
        {{EquipmentSkill, NoEquipmentSkill, None}, true, "543291"},
        {{GearOrder::TabToFilter("Power")}, true, "51"},
        {{GearOrder::TabToFilter("Promote"), EquipmentSkill}, true, "9"},
        {{EquipmentRarity1, EquipmentRarity2}, true, "431"},
        {{EquipmentRarity1, EquipmentRarity2, EquipmentRarity3, EquipmentRarity4, EquipmentRarity5}, true, "543291"}};
    for (auto& c : cases)
        EXPECT_EQ(ids(GearOrder::OnShelf(gear, {.IsDescending = c.descending, .FilterTypes = c.filters})), c.shown);
}
