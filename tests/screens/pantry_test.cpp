/*
 * Checks the models behind the pantry: composting food for the farm, crafting and placing
 * decorations, and buying food. The fixture provides three foods, two materials and 1000 coins;
 * each test adds its own tables and stock to the same player state. The models are initialised
 * after that state is set, and their results are read from view data, announcements and the bodies
 * of recorded requests.
 */
#include "data/tables/decorations.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/tables/items.h"
#include "player/player_state.h"
#include "screens/pantry/compost_model.h"
#include "screens/pantry/decoration_model.h"
#include "screens/pantry/food_detail.h"

struct Pantry : PlayerState {
    void SetUp() override {
        DataManager::Master.Foods =
            Datatable<FoodsMaster>({{.id = 1, .item_id = 101, .cost = 30, .from_beginning = 1},
                                    {.id = 2, .item_id = 102},
                                    {.id = 3, .item_id = 103}});
        DataManager::Master.Items = Datatable<ItemsMaster>({{.id = 501, .type = int(ItemType::DecorationMaterial)},
                                                            {.id = 502, .type = int(ItemType::DecorationMaterial)}});
        user.Currency.SetCoin(1000);
    }
    // Gives the first request to that path, so a later one to the same path is not seen. Asking
    // before the action is how a test shows that nothing was sent.
    std::string sent(const char* path) const {
        for (auto& request : world.requests)
            if (request.url.ends_with(path)) return request.body;
        return "nothing";
    }
};

// The farm: levels 1, 2, 3 take 10, 30, 60 pieces.
TEST_F(Pantry, TheFarmTellsWhatTheChosenPiecesLeadTo) {
    DataManager::Master.FarmLevels =
        Datatable<FarmLevelsMaster>({{.id = 1, .required_composted_count = 10, .candidate_item_id = 501},
                                     {.id = 2, .required_composted_count = 30, .candidate_item_id = 502},
                                     {.id = 3, .required_composted_count = 60, .candidate_item_id = 501}});
    DataManager::Master.General = Datatable<GeneralMaster>({{.required_sold_count_for_compost = 150}});
    auto& foods = user.FoodInventory;
    foods.UpdateStockAndShelves(
        {{.item_id = 101, .count = 99}, {.item_id = 102, .count = 50}, {.item_id = 103, .count = 0}},
        List<Definition::Item>(), 2);
    // Only food 101 qualifies: 102 is one sale short of 150, and 103 has sold enough but is out of
    // stock.
    foods.SetSoldFoods(
        {{.item_id = 101, .count = 150}, {.item_id = 102, .count = 149}, {.item_id = 103, .count = 999}});
    struct Case {
        int level, before, chosen;
        const char* outlook; // level, remaining, whole percents with and without the chosen, at the top
    };
    // The counts are totals, not pieces per level. With 25 at level 1, the way from 10 to 30 is 15
    // / 20 done, hence 75 percent and 5 remaining. Ten more make 35: level 2, 25 short of 60, and
    // 5 / 30 cut to 16 percent. The 30 beside it matches 15 / 50, the old 25 seen between 10 and
    // 60.
    for (auto& [level, before, chosen, outlook] :
         {Case{1, 25, 0, "1 5 75 75 0 "}, Case{1, 25, 5, "2 30 0 30 0 "}, Case{1, 25, 10, "2 25 16 30 0 "},
          Case{1, 25, 35, "3 0 0 0 0 "}, Case{3, 60, 9, "3 0 0 0 1 "}, Case{0, 0, 5, "0 5 50 0 0 "}}) {
        user.Restaurant.UpdateFarmStatus(level, before);
        CompostModel model;
        model.Init();
        ASSERT_EQ(model.FoodList.DataCount(), 1); // sold often enough, and some are left
        model.ChangeCompostValue(0, chosen);
        const auto& view = model.ViewData;
        // The .001 keeps a product that float leaves just below a whole number from being cut to
        // the number beneath it.
        EXPECT_EQ(line(view.EstimatedFarmLevel, view.RemainingToNextLevel, view.FarmLevelProgress * 100 + .001,
                       view.ProgressCurrent * 100 + .001, view.IsMaxLevel),
                  outlook)
            << chosen;
    }
    // Going from 1 to 3 brings the items of rows 2 and 3, without the one of the level already
    // held.
    const auto gifts = CompostModel::CandidateItems(1, 3); // two levels at once: what both bring
    ASSERT_EQ(gifts.size(), 2u);
    EXPECT_EQ(line(gifts[0].ItemMasterId, gifts[1].ItemMasterId), "502 501 ");
}

// Part 2 costs more than the 1000 coins, part 3 needs 500 and exactly the two pieces held, and
// part 5 starts far in the future, so its type gets no tab.
TEST_F(Pantry, PartsAreCraftedByRowAndPlacedByItem) {
    DataManager::Master.Decorations =
        Datatable<DecorationsMaster>({{.id = 1, .item_id = 331, .decoration_type = 1, .is_default = 1},
                                      {.id = 2, .item_id = 332, .decoration_type = 1, .required_coin = 2000},
                                      {.id = 3,
                                       .item_id = 333,
                                       .decoration_type = 1,
                                       .required_coin = 500,
                                       .material_id1 = 501,
                                       .required_material_count1 = 2},
                                      {.id = 4, .item_id = 334, .decoration_type = 6, .is_default = 1},
                                      {.id = 5, .item_id = 335, .decoration_type = 2, .started_at = 2'000'000'000}});
    user.DecorationInventory.UpdateUnlockedDecorations({{.item_id = 331, .count = 1}, {.item_id = 334, .count = 1}});
    user.DecorationInventory.UpdateSettingDecorations({.restaurant_counter = 331, .figurine = 334});
    Definition::Items held;
    held.decoration_materials = {{.item_id = 501, .count = 2}};
    user.ItemInventory.SetItemResponse(held);
    // The answers are empty, so whatever changes in the model after a request does not come from
    // the server.
    world.answer = [](const HttpRequest&) {
        return HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .body = "{}"};
    };

    DecorationModel model;
    model.Init();
    // Both lists show one type: the single counter owned and the two that can still be crafted,
    // not the figurine.
    EXPECT_EQ(line(model.TypeTabList.size(), model.EditList.size(), model.CraftList.size()), "3 1 2 ");
    EXPECT_FALSE(model.Decorate(0)); // it stands there already
    model.RequestUpdateDecorations();
    // Nothing was changed, so there is nothing to save.
    EXPECT_EQ(sent("/decoration/update"), "nothing");
    model.ToggleMode();
    ASSERT_EQ(model.CraftList[0]->Id(), 3); // what can be made comes first
    EXPECT_TRUE(model.TabCanCrafts[0] && model.TabCanCrafts[1] && !model.TabCanCrafts[6]);
    model.mine.start([](DecorationModel& m) -> Task<> { co_await m.RequestCraft(0); }(model));
    // Crafting sends the id of the table row, 3, while placing below sends the item id, 333.
    EXPECT_EQ(sent("/decoration/craft"), R"({"decoration_id":3})");
    model.ToggleMode();
    ASSERT_EQ(model.EditList.size(), 2u);
    EXPECT_TRUE(model.Decorate(1));
    EXPECT_FALSE(model.EditList[0]->IsSetting);
    model.RequestUpdateDecorations();
    // The whole arrangement is sent, not just the change: the figurine keeps its place and empty
    // places are null.
    EXPECT_EQ(
        sent("/decoration/update"),
        R"({"restaurant_counter":333,"stove":null,"restaurant_table":null,"wall":null,"restaurant_floor":null,"figurine":334,"other_decoration":null})");
}

TEST_F(Pantry, PurchasesStayWithinCoinsAndRoom) {
    auto& foods = user.FoodInventory;
    struct Case {
        int coins, stock, room; // room -1: into the stock
        int most;
    };
    // The stock holds at most 999, so 990 leaves room for 9 though the coins would pay for 33. A
    // stock already above the limit gives 0, not a negative number. For the shelf, its free room
    // counts instead.
    for (auto& [coins, stock, room, most] : {Case{1000, 990, -1, 9}, Case{1000, 999, -1, 0}, Case{1000, 1200, -1, 0},
                                             Case{100, 0, -1, 3}, Case{30000, 0, 20, 20}, Case{30000, 0, 0, 0}}) {
        user.Currency.SetCoin(coins);
        foods.UpdateStockAndShelves({{.item_id = 101, .count = stock}}, {{.item_id = 101, .count = 4}}, 2);
        FoodDetailModel model;
        model.FoodId = 1;
        model.FromShelf = room >= 0;
        model.ShelfCapacity = room;
        // Starts at -1 so that an announced 0 differs from no announcement; subscribing before
        // Init catches one made during it.
        int shown = -1;
        model.OnUpdatePurchaseCount().subscribe(model.mine,
                                                [&](const FoodDetailViewData& data) { shown = data.PurchaseMax; });
        model.Init();
        EXPECT_EQ(shown, most) << coins << " " << stock << " " << room;
    }
    // Onto the shelf, twice: the room that was free when the dialog opened holds for both.
    answer({{"/food/buy", R"({"shelves": [{"item_id": 101, "count": 16}]})"}});
    // Continues with what the last case above left: 30000 coins and four pieces on the shelf.
    // Reordering the cases can change what follows.
    FoodDetailModel model;
    model.FoodId = 1;
    model.FromShelf = true;
    model.ShelfCapacity = 20;
    FoodDetailViewData data;
    model.OnUpdatePurchaseCount().subscribe(model.mine, [&](const FoodDetailViewData& now) { data = now; });
    model.Init();
    model.PurchaseFood(); // nothing is chosen
    EXPECT_EQ(sent("/food/buy"), "nothing");
    model.PurchaseCountChanged(12);
    model.PurchaseFood();
    EXPECT_EQ(sent("/food/buy"), R"({"item_id":101,"count":12,"in_shelf":true})");
    // The room of 20 was already free beside the four pieces, so 12 bought leave 20 - 12. Taking
    // the new shelf count of 16 from it would count the first four twice.
    EXPECT_EQ(line(data.PurchaseMax, data.PurchaseCount, data.StockCount), "8 0 16 ");
}
