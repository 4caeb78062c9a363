/*
 * Checks how gifts are chosen to raise a bond, how a risen bond changes the health of staff, and
 * how a picture is dragged and zoomed by touch. The Gifts fixture fills the global master tables
 * and the inventory in open() and then initialises its model, so a test calls open() first and may
 * call it again for a new start. The health test runs a room model against a prepared server
 * answer. The last test hands plain touch points to the pan and zoom item.
 */
#include "api/schema/definition.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/items.h"
#include "data/tables/staffs.h"
#include "engine/templates.h"
#include "player/player_state.h"
#include "screens/bonds/character_room.h"
#include "screens/bonds/gifts.h"
#include "screens/bonds/pan_zoom.h"
#include <gtest/gtest.h>

namespace {
struct Gifts : testing::Test { // levels at 0, 100 and 300; gifts of 50 and 20
    StaffLikeabilityItemDialogModel model;
    // dear counts the gifts of 50 (item 52), cheap those of 20 (item 51). Init comes last, when
    // the tables, the inventory and the staff are all in place.
    void open(int dear, int cheap, int likes = 0, int level = 1) {
        using Master = DataManager;
        Master::Master.Likeabilities = Datatable<LikeabilitiesMaster>(
            {{.id = 1, .character_id = 1, .likeability_level = 1},
             {.id = 2, .character_id = 1, .likeability_level = 2, .required_value = 100},
             {.id = 3, .character_id = 1, .likeability_level = 3, .required_value = 300}});
        Master::Master.LikeabilityItems = Datatable<LikeabilityItemsMaster>(
            {{.id = 1, .item_id = 51, .value = 20}, {.id = 2, .item_id = 52, .value = 50}});
        Master::Master.Items = Datatable<ItemsMaster>({{.id = 51, .type = int(ItemType::StaffLikeability)},
                                                       {.id = 52, .type = int(ItemType::StaffLikeability)}});
        Definition::Items items;
        items.likeability_items = {{.item_id = 51, .count = cheap}, {.item_id = 52, .count = dear}};
        UserManager::Instance().ItemInventory.SetItemResponse(items);
        model.Staff = std::make_shared<StaffCellData>();
        model.Staff->CharacterId = 1;
        model.Staff->LikeValue = likes;
        model.Staff->LikeLevel = level;
        model.Init();
    }
    // Counts follow the order of ItemList, where the gift of 50 stands first although table and
    // inventory list the one of 20 first.
    std::vector<int> used() const {
        std::vector<int> counts;
        for (auto& item : model.ItemList) counts.push_back(item.UseCount);
        return counts;
    }
};
} // namespace

TEST_F(Gifts, TheDearOnesAreChosenFirstAndNoMoreThanTheLastLevelTakes) {
    open(10, 10);
    model.AutoSelectItem();
    // 6 * 50 is exactly the 300 of level 3, so four dear gifts and all cheap ones stay unused.
    EXPECT_EQ(used(), (std::vector{6, 0}));
    EXPECT_EQ(model.AfterLevel, 3);
    EXPECT_EQ(model.LevelUpProgress, 1);
    EXPECT_EQ(model.LevelUpRemainingValue, 0);
    model.ClearSelectedItems();
    EXPECT_EQ(used(), (std::vector{0, 0}));
    open(4, 10);
    model.AutoSelectItem();
    // Four dear gifts give 200; five of 20 fill the missing 100.
    EXPECT_EQ(used(), (std::vector{4, 5}));
}

TEST_F(Gifts, WhatIsTypedIsHeldWithinBounds) {
    open(10, 10, 180, 2);
    model.SetItemUseCount(0, 99);
    EXPECT_EQ(used(), (std::vector{3, 0})); // 120 are missing
    model.SetItemUseCount(0, -5);
    EXPECT_EQ(used(), (std::vector{0, 0}));
    EXPECT_EQ(model.LevelUpRemainingValue, 120);
    // Level 2 spans 100 to 300, so 180 stands at 80 / 200.
    EXPECT_FLOAT_EQ(model.LevelUpProgress, 0.4f);
    model.SetItemUseCount(1, 99);
    EXPECT_EQ(used(), (std::vector{0, 6}));
}

// Staff 1 and 2 share character 1, so a gift to one raises both; staff 3 belongs to another
// character and must stay at 70 of 100. The 150 points pass the 100 of level 2, whose bonus is 25
// instead of 5. That difference of 20 is added to both current and maximum health: 70 becomes 90,
// 100 becomes 120.
TEST_F(PlayerState, TheHealthThatABondBringsIsThereAtOnce) {
    DataManager::Master.Staffs = Datatable<StaffsMaster>(
        {{.id = 1, .character_id = 1}, {.id = 2, .character_id = 1}, {.id = 3, .character_id = 2}});
    DataManager::Master.Likeabilities =
        Datatable<LikeabilitiesMaster>({{.id = 1, .character_id = 1, .likeability_level = 1},
                                        {.id = 2, .character_id = 1, .likeability_level = 2, .required_value = 100}});
    DataManager::Master.LikeabilityParameters = Datatable<LikeabilityParametersMaster>(
        {{.id = 1, .likeability_level = 1, .max_hp = 5}, {.id = 2, .likeability_level = 2, .max_hp = 25}});
    for (int id : {1, 2, 3}) user.StaffRoom.AddNewStaff({.StaffId = id, .Rarity = 1, .Health = 70, .MaxHealth = 100});
    user.Likeabilities.UpdateStatuses({{.character_id = 1}});
    answer({{"/staff/increase_likeability", R"({"likeability": 150})"}});
    CharacterRoomModel room;
    room.SetStaff(1);
    // The room is passed as a parameter, not captured: the lambda is a temporary, and a capture
    // would be gone if the coroutine resumed after this statement.
    room.mine.start([](CharacterRoomModel& room) -> Task<> { co_await room.RequestUseLikeabilityItems({}); }(room));
    std::string health;
    for (auto& staff : user.StaffRoom.StaffList()) health += line(staff.Health, staff.MaxHealth);
    EXPECT_EQ(health, "90 120 90 120 70 100 ");
    EXPECT_EQ(room.StaffData->HealthMax, 120);
}

TEST(PanZoom, TwoFingersZoomAndOneDragsOnlyAfterAllWereLifted) {
    ImagePanZoom area;
    // Declared after its parent, so it is destroyed first and the area never deletes an object on
    // the stack.
    QQuickItem picture(&area);
    picture.setSize({1000, 1000});
    area._rigRect = area._contentSizeRect = &picture;
    area._viewportRect = &area;
    area.setSize({1000, 600});
    area.ResetToInitialState();
    const auto apart = [&](double distance) { area.Touches({{500 - distance / 2, 100}, {500 + distance / 2, 100}}); };
    area.Begin({500, 300});
    area.Touches({{500, 280}});
    EXPECT_EQ(area.CurrentPosition, QPointF(0, -20)); // as wide as the area: it moves up and down only
    const auto between = picture.mapFromItem(&area, QPointF(500, 100));
    // The first pair of points only sets the distance to compare with; doubling it then doubles
    // the scale, and the spot between the fingers stays where it was.
    apart(100);
    apart(200);
    EXPECT_DOUBLE_EQ(area.CurrentScale(), 2);
    EXPECT_EQ(picture.mapFromItem(&area, QPointF(500, 100)), between);
    apart(400);
    EXPECT_DOUBLE_EQ(area.CurrentScale(), 3); // the limit
    const auto before = area.CurrentPosition;
    area.Touches({{100, 100}}); // one of the two has left
    EXPECT_EQ(area.CurrentPosition, before);
    area.Touches({});
    area.Begin({100, 100});
    area.Touches({{130, 100}});
    EXPECT_EQ(area.CurrentPosition, before + QPointF(30, 0));
    area.Touches({{9000, 100}});
    // At scale 3 the picture is 3000 wide in an area of 1000, which leaves (3000 - 1000) / 2 to
    // either side.
    EXPECT_EQ(area.CurrentPosition.x(), 1000); // no gap at its edge
    area.ResetToInitialState();
    EXPECT_EQ(area.CurrentPosition, QPointF());
    // CurrentPosition counts from the centred place: (600 - 1000) / 2 is -200.
    EXPECT_EQ(picture.position(), QPointF(0, -200));
    area.Zoom({500, 300}, 0.1);
    EXPECT_DOUBLE_EQ(area.CurrentScale(), 0.5);
}
