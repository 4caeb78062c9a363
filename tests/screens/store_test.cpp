/*
 * Tests how dishes move between the stock and the shelves before anything is sent to the server.
 * Store fills the tables and the player's inventory, then lets StoreModel work on them. Moves
 * change only the model's own picture of the shelves; RequestUpdateShelf sends the differences in
 * one request, and the answer then becomes the player's inventory. The tests cover the limits of
 * places and room, the content of that request, and what stays selected when the shelves change
 * underneath.
 */
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include "player/player_state.h"
#include "screens/pantry/store_model.h"

// Five dishes; the first two stand on the shelves.
struct Store : PlayerState {
    StoreModel model;
    int refused = 0;

    // Dish n has item 100 + n and costs 10 * n. Dishes 1, 3 and 4 are in stock, 2 stands only on a
    // shelf, and 5 is known from the beginning without any stock, so all five get listed.
    void open(int places = 3, int room = 30) {
        std::vector<FoodsMaster> rows;
        for (int id = 1; id <= 5; id++) rows.push_back({.id = id, .item_id = 100 + id, .price = 10 * id});
        rows[4].from_beginning = 1;
        DataManager::Master.Foods = Datatable<FoodsMaster>(rows);
        DataManager::Master.ShelfLevels = Datatable<ShelfLevelsMaster>({{.id = 1, .max_capacity = room}});
        auto& foods = user.FoodInventory;
        foods.UpdateShelfCapacity(1);
        foods.UpdateStockAndShelves(
            {{.item_id = 101, .count = 10}, {.item_id = 103, .count = 50}, {.item_id = 104, .count = 7}},
            {{.item_id = 101, .count = 5}, {.item_id = 102, .count = 4}}, places);
        foods.UpdateUnlockedFoods({8}); // a recipe of no dish here
        model.OnCancelAddToShelf().subscribe(model.mine, [this](int count) { refused = count; });
        model.Init();
    }
    // Finds the row by dish, because a test should not depend on the order of the stock list. A
    // dish that is not listed leaves the selection as it was.
    void choose(int foodId) {
        auto& list = model.StockDataSource;
        for (int i = 0; i < list.DataCount(); i++)
            if (list[i]->FoodId == foodId) model.SelectCell(i, false);
    }
    std::string shelves() const {
        std::string text;
        for (auto& shelf : model.ShelfDataList())
            text += std::to_string(shelf.FoodId) + "x" + std::to_string(shelf.Count) + " ";
        return text;
    }
};

TEST_F(Store, MovesStayWithinPlacesAndRoom) {
    open();
    EXPECT_EQ(shelves(), "1x5 2x4 0x0 ");
    EXPECT_EQ(model.StockDataSource.DataCount(), 5); // also what only stands on a shelf, and what can be bought
    choose(3);
    model.ToShelf(10);
    choose(4);
    model.ToShelf(1);
    EXPECT_EQ(refused, 1); // no place is left
    choose(1);
    // Takes what there is: ten are in stock, so 5 becomes 15. With 4 and 10 beside it the shelves
    // now hold 29 of 30.
    model.ToShelf(999);
    EXPECT_EQ(shelves(), "1x15 2x4 3x10 ");
    EXPECT_FALSE(model.StoreViewData.IsExistSelectingStock);
    choose(3);
    model.ToShelf(50); // one more, then it is full
    model.ToShelf(50);
    EXPECT_EQ(refused, 50);
    EXPECT_EQ(model.ShelfTotalCount(), 30);
    // Price times count for each shelf: 15 at 10, 8 tens for the 4 at 20, and 11 at 30.
    EXPECT_EQ(model.Takings(), 150 + 80 + 330);

    model.SelectCell(1, true);
    model.ToStock(3);
    model.ToStock(999);
    EXPECT_EQ(shelves(), "1x15 0x0 3x11 ");
    EXPECT_FALSE(model.StoreViewData.IsSelecting());
    // The 3 and the 1 that came back make 4. The argument is the dish, not the row.
    EXPECT_EQ(model.GetStockCellData(2)->Count, 4);
    choose(4);
    model.ToShelf(2); // the first empty place
    model.ResetShelf();
    EXPECT_EQ(shelves(), "0x0 0x0 0x0 ");
    EXPECT_EQ(model.GetSelectedCellIndex(true), -1);
    EXPECT_EQ(model.StockDataSource[model.GetSelectedCellIndex(false)]->FoodId, 4);
    EXPECT_EQ(model.GetStockCellData(1)->Count, 15);
}

TEST_F(Store, MovesAreSentTogetherAndOnlyWhenSomethingChanged) {
    open();
    answer({});
    model.SelectCell(0, true);
    // Takes dish 1 off its place and puts the same number back, so the sum of the moves is zero.
    model.ToStock(5);
    choose(1);
    model.ToShelf(5);
    std::string outcome;
    const auto leave = [&] {
        // The lambda captures nothing and gets references as parameters. Captures would live in
        // the temporary closure, which is gone by the time a suspended coroutine resumes.
        model.mine.start([](StoreModel& m, std::string& out) -> Task<> {
            out += co_await m.RequestUpdateShelf() ? "gone " : "stays ";
        }(model, outcome));
    };
    leave(); // the same again: nothing to send
    EXPECT_EQ(world.requests.size(), 0u);
    choose(3);
    model.ToShelf(20);
    model.SelectCell(1, true);
    model.ToStock(4);
    leave();
    ASSERT_EQ(world.requests.size(), 1u);
    // Differences are counted against the last state the server confirmed. An unchanged dish that
    // stands on a shelf is listed with 0, and one that was removed with its negative count.
    EXPECT_EQ(world.requests[0].body,
              R"({"shelf_foods":[{"item_id":101,"diff":0},{"item_id":102,"diff":-4},{"item_id":103,"diff":20}]})");
    EXPECT_EQ(shelves(), "1x5 0x0 3x20 "); // refused: the moves are kept
    answer({{"/shelf/update",
             R"({"foods": [{"item_id": 103, "count": 30}], "shelves": [{"item_id": 103, "count": 20}]})"}});
    leave();
    EXPECT_EQ(outcome, "gone stays gone ");
    EXPECT_EQ(user.FoodInventory.GetShelfCount(3), 20);
}

TEST_F(Store, TheChosenDishStaysChosenWhereverItStands) {
    open();
    model.SelectCell(1, true);
    // Dish 2 moves from the second place to the first, so an index kept from before would now
    // point to dish 1.
    user.FoodInventory.UpdateShelves({{.item_id = 102, .count = 4}, {.item_id = 101, .count = 9}});
    model.UpdateStockListKeepState(2, 0);
    EXPECT_EQ(model.GetSelectedCellIndex(true), 0);
    user.FoodInventory.UpdateShelves({{.item_id = 101, .count = 9}});
    model.UpdateStockListKeepState(2, 0);
    EXPECT_FALSE(model.StoreViewData.IsSelecting()); // sold out meanwhile
}
