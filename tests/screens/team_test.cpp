/*
 * Tests the editor in which the player puts staff into places, and the lists to choose staff from.
 * TeamEditor fills tables and player data, then listens to StaffDeckModel: the last published deck
 * and the staff that were set are kept as short texts. SetStaff changes only the model's deck;
 * RequestDeckChange sends cooks and sellers together, and the player's own deck follows from the
 * answer.
 */
#include "data/tables/staffs.h"
#include "player/player_state.h"
#include "screens/staff/staff_deck.h"
#include "screens/staff/staff_equipment_list.h"
#include "screens/staff/staff_list.h"
#include "screens/staff/staff_select.h"

// Three cooks and two waiters; three places to cook and two to serve are open.
struct TeamEditor : PlayerState {
    StaffDeckModel model;
    StaffDeckData shown;
    std::string voices;

    void open() {
        std::vector<StaffsMaster> rows;
        std::vector<Definition::StaffStatus> staffs;
        std::vector<StaffParametersMaster> parameters;
        for (int id = 1; id <= 5; id++) {
            // Staff 1 to 3 are cooks, 4 and 5 are sellers. The comparison gives skill 1 to staff 4
            // and 0, no skill, to the rest.
            rows.push_back({.id = id, .job_type = id < 4 ? 1 : 2, .initial_rarity = 1, .skill_id = id == 4});
            parameters.push_back(
                {.id = id, .staff_id = id, .rarity = 1, .japanese_food = 10 * id, .hospitality = id});
            staffs.push_back({.id = id, .level = 1, .hp = 50, .max_hp = 50});
        }
        DataManager::Master.Staffs = Datatable<StaffsMaster>(rows);
        DataManager::Master.StaffParameters = Datatable<StaffParametersMaster>(parameters);
        DataManager::Master.Skills = Datatable<SkillsMaster>( // of a waiter: all cooks do better
            {{.id = 1, .skill_type = int(SkillType::PartyJapaneseBoost), .effect_value = 3}});
        user.UpdateResponseStaffs(staffs);
        // Three cooks stand in the deck, but the next line opens two places only, so cook 3 is in
        // a closed one. The seller list is shorter than the three places opened for sellers.
        user.StaffRoom.GetDeck().UpdateDeck(1, "", {1, 2, 3, std::nullopt}, {4, std::nullopt});
        user.UnlockedSlot.UpdateCook({}, 2);
        user.UnlockedSlot.UpdateSeller({}, 3);
        // Subscribed before Init, so that the first deck published there is caught as well.
        model.OnUpdateDeck().subscribe(model.mine, [this](auto& deck) { shown = deck; });
        model.OnSetStaff().subscribe(model.mine, [this](auto& s) { voices += std::to_string(s->StaffId) + " "; });
        model.Init();
    }
    // Writes the visible places in order, 0 for an empty one, then the boost that the whole team
    // gives.
    std::string team() const {
        std::string ids;
        for (auto& staff : shown.Staffs) ids += std::to_string(staff->StaffId) + " ";
        return ids + "+" + std::to_string(shown.BoostAbilityA);
    }
    // Reads the result as soon as start returns. This needs an answer that comes without waiting
    // for a frame, which the test world gives.
    bool close() {
        bool sent = false;
        model.mine.start(
            [](auto& deck, bool& done) -> Task<> { done = co_await deck.RequestDeckChange(); }(model, sent));
        return sent;
    }
};

TEST_F(TeamEditor, PlacesAreFilledSwappedAndEmptiedAndBothTeamsAreSentAsOne) {
    open();
    EXPECT_EQ(team(), "1 2 +3"); // who stands in a closed place counts nowhere
    EXPECT_TRUE(close());
    EXPECT_TRUE(world.requests.empty());
    // Staff 2 already stands in the second place, so the two swap. Setting the same one on the
    // place again takes them off. Only setting speaks, which is why voices holds 2 just once.
    model.SetStaff(0, 2);
    EXPECT_EQ(team(), "2 1 +3");
    model.SetStaff(0, 2);
    EXPECT_EQ(team(), "0 1 +3");
    model.SetStaffType(StaffJobType::Seller);
    model.SetStaff(2, 5); // a place that the server's list did not have yet
    EXPECT_EQ(team(), "4 0 5 +0");
    EXPECT_EQ(voices, "2 5 ");

    EXPECT_FALSE(close()); // refused: the player's team is as it was
    EXPECT_EQ(user.StaffRoom.GetDeck().CookStaffs[0], 1);
    answer({{"/deck/build", R"({"deck_id": 1, "deck_cooks": [null, 1], "deck_sellers": [4, null, 5]})"}});
    EXPECT_TRUE(close());
    Request::DeckBuild sent;
    ASSERT_TRUE(fromJson(world.requests.back().body, sent));
    // Cook 3 is not shown but still sent, otherwise saving would throw them out of the closed
    // place. Both lists are filled up to four entries, with null for an empty place.
    EXPECT_EQ(sent.deck_cooks, (List<std::optional<int>>{std::nullopt, 1, 3, std::nullopt}));
    EXPECT_EQ(sent.deck_sellers, (List<std::optional<int>>{4, std::nullopt, 5, std::nullopt}));
    EXPECT_EQ(user.StaffRoom.GetDeck().SellerStaffs, (std::vector{4, 0, 5}));
}

TEST_F(TeamEditor, ANewPlaceOpensAtOnce) {
    open();
    answer({{"/deck/unlock_cook", R"({"current_capacity": 3, "unlocked_condition_ids": []})"}});
    model.mine.start(model.RequestUnlockSlot(7, StaffJobType::Cook));
    // Cook 3 was in the deck all along and appears as soon as the third place opens.
    EXPECT_EQ(team(), "1 2 3 +3");
}

TEST_F(TeamEditor, EveryListOfStaffFindsWhoseSkillWorksToday) {
    open();
    // Takes any list model with Init and a DataSource, even a temporary one. Two sellers pass the
    // tab, but only staff 4 has a skill.
    const auto found = [](auto&& list) {
        list.Init();
        auto setting = list.DataSource.SortSetting();
        setting.TabFilter = FilterType::Seller;
        setting.FilterTypes = {FilterType::SkillIsActive};
        list.DataSource.SetSortSetting(setting);
        return list.DataSource.DataCount();
    };
    EXPECT_EQ(found(StaffModel()), 1);
    EXPECT_EQ(found(StaffEquipmentListModel()), 1);
    EXPECT_EQ(found(StaffSelectModel()), 1);
}
