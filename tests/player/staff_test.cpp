/*
 * Checks the staff of the player: where they stand, which slots are open to them, what their
 * records show, what a sales day takes from them and how bonds grow. The tests write server
 * records and table rows into the shared UserManager and read the derived values back. Much of
 * that is reckoned from several places at once, such as a staff record, its equipment and its
 * skill. Tests that loop set up their state anew in each round, since the calls under test change
 * it.
 */
#include "data/tables/bonds.h"
#include "data/tables/challenges.h"
#include "data/tables/decorations.h"
#include "data/tables/equipments.h"
#include "data/tables/staffs.h"
#include "player/restaurant/sales_day.h"
#include "player_state.h"

TEST_F(PlayerState, StaffStandInOnePlaceOnly) {
    // Whoever stands in the changed place is taken out of the others. With CookDeck, 1, 2 and 3
    // leave the break room and 2 leaves the franchise. AreaExplore moves 3 out of the break room
    // but leaves the cooks alone. Equipment is no place, so nothing moves.
    const struct {
        StaffSelectDeckType changed;
        // A cook who is taken away leaves a 0 behind, so the others keep their slots; the other
        // two lists get shorter.
        std::string resting, franchise, cooks; // who is still there
    } cases[] = {{StaffSelectDeckType::CookDeck, "4 ", "5 ", "1 2 3 "},
                 {StaffSelectDeckType::ExploreDeck, "1 2 3 ", "2 5 ", "1 2 3 "},
                 {StaffSelectDeckType::BreakRoom, "1 2 3 4 ", "5 ", "0 0 0 "},
                 {StaffSelectDeckType::AreaExplore, "1 2 4 ", "2 5 ", "1 2 3 "},
                 {StaffSelectDeckType::Franchise, "1 3 4 ", "2 5 ", "1 0 3 "},
                 {StaffSelectDeckType::Equipment, "1 2 3 4 ", "2 5 ", "1 2 3 "}};
    auto text = [](const std::vector<int>& ids) {
        std::string all;
        for (int id : ids) all += std::to_string(id) + " ";
        return all;
    };
    for (auto& c : cases) {
        // Places overlap on purpose here: 2 cooks, rests and stands in a franchise. The call below
        // thins them out, so all are filled again each round.
        user.StaffRoom.GetDeck().UpdateDeck(1, "", {1, 2, 3}, {});
        user.BreakRoom.SetRestingStaffs({{.id = 1}, {.id = 2}, {.id = 3}, {.id = 4}});
        user.StaffRoom.UpdateExploreDeck(7, {4, std::nullopt});
        user.LargeArea.UpdateAreaStaffStatus({{.id = 3, .shift = int(StaffShiftType::AreaExplore)},
                                              {.id = 2, .shift = int(StaffShiftType::Franchise)},
                                              {.id = 5, .shift = int(StaffShiftType::Franchise)}});
        user.UpdateStaffDeckStatus(c.changed);
        EXPECT_EQ(text(user.BreakRoom.GetRestingStaffList()), c.resting) << int(c.changed);
        EXPECT_EQ(text(user.LargeArea.FranchiseStaffs()), c.franchise) << int(c.changed);
        EXPECT_EQ(text(user.StaffRoom.GetDeck().CookStaffs), c.cooks) << int(c.changed);
    }
}

TEST_F(PlayerState, LockedPlacesOpenStepByStep) {
    // There are four places. The free ones are the capacity less the unlocked ones, at least 0 and
    // at most what fits: 3 with one unlocked gives two free, 9 fills all four and 0 gives none.
    const struct {
        // A condition can be opened if its priority is at most one above the highest unlocked, or
        // at most 1 at the start. So {1, 1} opens both, {0, 1, 2} opens two, and after 1 a
        // priority of 3 stays locked because 2 is missing.
        std::vector<int> priorities, unlocked;
        int capacity;
        std::string places; // f: free, u: unlocked, o: can be opened, -: locked
    } cases[] = {{{1, 2, 3}, {}, 2, "ffo-"}, {{1, 2, 3}, {1}, 3, "ffuo"}, {{1, 1}, {}, 2, "ffoo"},
                 {{1, 3}, {1}, 3, "ffu-"},   {{}, {}, 2, "ff--"},         {{0, 1, 2}, {}, 1, "foo-"},
                 {{1, 2}, {2}, 3, "ffou"},   {{1, 2}, {1, 2}, 9, "ffff"}, {{1, 2}, {1, 2}, 0, "uu--"}};
    for (auto& c : cases) {
        // The seller's condition must not turn up among the places of the cooks.
        std::vector<UnlockedConditionsMaster> rows{{.id = 99, .condition_type = int(UnlockedConditionType::Seller)}};
        for (size_t i = 0; i < c.priorities.size(); ++i)
            rows.push_back(
                {.id = int(i) + 1, .condition_type = int(UnlockedConditionType::Cook), .priority = c.priorities[i]});
        DataManager::Master.UnlockedConditions = Datatable(rows);
        // Ids were given from 1 in the order of priorities, so the unlocked numbers are positions
        // in that list, not priorities.
        user.UnlockedSlot.UpdateCook(c.unlocked, c.capacity);
        std::string places;
        for (auto& slot : user.UnlockedSlot.CookDeckSlot())
            places += slot.IsAvailable ? (slot.ConditionsId ? 'u' : 'f') : slot.CanUnlock ? 'o' : '-';
        EXPECT_EQ(places, c.places) << "capacity " << c.capacity;
    }
}

// The record of a staff member is used again for later calls, so values from earlier equipment or
// rules must not linger in it.
TEST_F(PlayerState, RecordsOfStaffKeepNothingOfEarlierUses) {
    DataManager::Master.Staffs =
        Datatable<StaffsMaster>({{.id = 1, .job_type = 1, .initial_rarity = 3, .skill_id = 1}});
    DataManager::Master.StaffParameters =
        Datatable<StaffParametersMaster>({{.id = 1, .staff_id = 1, .rarity = 3, .max_hp = 80, .japanese_food = 10}});
    DataManager::Master.Skills = Datatable<SkillsMaster>(
        {{.id = 1, .skill_type = int(SkillType::JapaneseBoost), .effect_value = 7, .skill_condition_id = 1}});
    DataManager::Master.SkillConditions = Datatable<SkillConditionsMaster>(
        {{.id = 1, .values = {4}, .condition_type = int(SkillConditionsType::ExplorablePoint)}});
    DataManager::Master.Equipments =
        Datatable<EquipmentsMaster>({{.id = 1, .item_id = 201, .base_enhanced_value = 5, .enhance_type = 11},
                                     {.id = 2, .item_id = 202, .base_enhanced_value = 3, .enhance_type = 12}});
    EXPECT_EQ(user.StaffRoom.GetStaffCellData(1)->Health, 80); // not owned: at full health
    // Equipment and staff name each other: equipment 5 points to staff 1 and the staff's eq to 5.
    // Without an item both links are taken away.
    auto show = [&](std::optional<int> itemId, const StaffListConditions& rules) {
        user.UpdateEquipmentList(itemId ? List<Definition::Equipment>{{.id = 5, .item_id = itemId, .staff_id = 1}}
                                        : List<Definition::Equipment>{});
        user.UpdateResponseStaffs(
            {{.id = 1, .level = 3, .hp = 20, .max_hp = 80, .eq = itemId ? std::optional(5) : std::nullopt}});
        auto cell = user.StaffRoom.GetStaffCellData(1, rules);
        return line(cell->Health, cell->EnhancedAbilityA(), cell->EnhancedAbilityB(), cell->EnableSelect);
    };
    // Ability A is 10 from the parameters, 7 from the skill and 5 from equipment 201. The skill
    // counts because the point is 4, and resting in the break room makes the staff unselectable.
    EXPECT_EQ(show(201, {.StaffsInBreakRoom = {1}, .ExplorablePointId = 4}), "20 22 0 0 ");
    // Without a point the skill's 7 is gone, and 202 adds its 3 to ability B instead of A.
    EXPECT_EQ(show(202, {}), "20 10 3 1 ");
    EXPECT_EQ(show({}, {}), "20 10 0 1 ");
    // Both calls return the same pointer, so a caller who keeps a cell sees it change with the
    // next call.
    EXPECT_EQ(user.StaffRoom.GetStaffCellData(1), user.StaffRoom.GetStaffCellData(1)); // one shared record
}

// In the hall nobody would see that one of these does nothing.
TEST_F(PlayerState, GearRoomAndWeatherCountOnASalesDay) {
    DataManager::Master.Equipments = Datatable<EquipmentsMaster>({{.id = 1, .item_id = 201}});
    // Bonus 3 asks for nothing and applies; bonus 4 wants a target_value of 1, which is not
    // reached with no decorations given.
    DataManager::Master.DecorationBonuses =
        Datatable<DecorationBonusesMaster>({{.id = 3}, {.id = 4, .target_value = 1}});
    user.UpdateEquipmentList({{.id = 5, .item_id = 201, .staff_id = 1}});
    user.UpdateResponseStaffs({{.id = 1, .level = 1, .eq = 5}});
    user.StaffRoom.GetDeck().UpdateDeck(1, "", {1}, {});
    user.Restaurant.Weather = WeatherType::Rainy;
    // GetSaleParameter takes no arguments and draws on the shared player, so all that it needs
    // must be set before.
    const auto day = GetSaleParameter();
    EXPECT_EQ(day.CookEquipmentList.at(0).EquipmentId, 5);
    EXPECT_EQ(day.DecorationBonusIds, std::vector{3});
    EXPECT_EQ(day.WeatherType, WeatherType::Rainy);
}

TEST_F(PlayerState, BondsGrowWithTheirValue) {
    DataManager::Master.Staffs = Datatable<StaffsMaster>(
        {{.id = 4, .character_id = 1}, {.id = 3, .character_id = 1}, {.id = 5, .character_id = 2}});
    DataManager::Master.Likeabilities = Datatable<LikeabilitiesMaster>(
        {{.id = 1, .character_id = 1, .likeability_level = 1},
         {.id = 2, .character_id = 1, .likeability_level = 2, .required_value = 100, .version = 1},
         {.id = 3, .character_id = 1, .likeability_level = 3, .required_value = 300, .version = 1},
         {.id = 4, .character_id = 2, .likeability_level = 1}});
    // A level is reached at its exact value: 99 is still level 1 and 100 is level 2. required
    // names the value of the next level and is 0 at the top, while the value for the highest level
    // stays 300 throughout.
    const struct {
        int value, level, required;
    } cases[] = {{0, 1, 100}, {99, 1, 100}, {100, 2, 300}, {300, 3, 0}, {5000, 3, 0}};
    for (auto& c : cases) {
        user.Likeabilities.UpdateStatuses({{.character_id = 1, .likeability = c.value}});
        auto& status = user.Likeabilities.GetStatus(1);
        EXPECT_EQ(line(status.Level, status.RequiredValue, status.MaxLevelRequiredValue),
                  line(c.level, c.required, 300))
            << c.value;
    }
    EXPECT_EQ(user.Likeabilities.GetStatus(2).Level, 1); // not in the answer, but on the roster

    answer({{"/likeability/init_by_version",
             R"({"received_rewards": [{"likeability_id": 2}, {"likeability_id": 3}, {"likeability_id": 77}]})"}});
    user.Likeabilities.RequestLikeabilityInitialize({});
    // Rewards 2 and 3 belong to one character and merge into a single result from level 1 to 3; 77
    // has no row and is dropped. Reading the result empties it, so it can be shown just once.
    EXPECT_EQ(user.Likeabilities.GetLikeabilityResultInitByVersion(), (std::vector<StaffLikeLevelResult>{{3, 1, 3}}));
    EXPECT_TRUE(user.Likeabilities.GetLikeabilityResultInitByVersion().empty());
}
