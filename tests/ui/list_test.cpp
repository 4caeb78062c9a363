/*
 * Tries the cells of a list by touch and the grid by its rows. The cell reports taps and long
 * presses with its row, and a button inside it keeps its own taps. The grid asks a delegate for
 * the number of cells and tells it which ones it filled, so the tests can count what was filled,
 * reused, hidden or moved.
 */
#include "interface.h"
#include "ui/controls/list.h"

namespace {
struct Numbers : ICellContainerDelegate { // a list whose cells show nothing but know their row
    int count = 0;
    std::set<int> filled;
    int NumberOfData(Scroller*) override { return count; }
    void CellUpdated(Scroller*, CellView* cell, int index) override {
        EXPECT_EQ(cell->dataIndex, index);
        filled.insert(index);
    }
};
} // namespace

TEST_F(Ui, ACellTellsATapFromALongPressAndFromAFingerThatWandersOff) {
    auto* cell = make<LongTouchCell>("C.LongTouchCell { width: 300; height: 200; C.UIButton { id: inner; objectName: "
                                     "\"inner\"; width: 100; height: 100 } }");
    cell->EnableLongTouch(true);
    cell->dataIndex = 7;
    std::string told;
    cell->OnSelectCell().subscribe(cell->mine, [&](int row) { told += "tap " + std::to_string(row) + " "; });
    cell->OnLongTouch().subscribe(cell->mine, [&](int row) { told += "long " + std::to_string(row) + " "; });
    cell->findChild<UIButton*>("inner")->OnClick().subscribe(cell->mine, [&] { told += "inner "; });
    // The cell stands at 800, 400, so this is 250, 150 within it: on the cell but outside the
    // inner button, which ends at 100, 100.
    finger.touch({1050, 550});
    EXPECT_EQ(std::exchange(told, ""), "tap 7 ");
    cell->setObjectName("cell");
    finger.tap("cell", 0.6); // its middle
    EXPECT_EQ(std::exchange(told, ""), "long 7 ");
    // The finger stays on the cell, which is 300 wide, but 60 pixels of way are enough to make it
    // neither a tap nor a long press.
    finger.drag("cell", {60, 0});
    EXPECT_EQ(std::exchange(told, ""), "");
    EXPECT_EQ(cell->scale(), 1);
    // Now 50, 50 within the cell, on the inner button. The cell must not count this as a tap of
    // its own.
    finger.touch({850, 450});
    EXPECT_EQ(told, "inner ");
}

TEST_F(Ui, AGridFillsItsRowsAndHidesWhatIsLeftOver) {
    auto* grid = make<ScrollerGridCellContainer>(
        "C.ScrollerGridCellContainer { width: 600; height: 400; _scroller: rows; _gridCount: 3; _gridCellSize: "
        "Qt.size(200, 200)\n"
        "_cellPrefab: Component { C.SelectableCell {} } Scroller { id: rows; anchors.fill: parent } }");
    Numbers numbers;
    grid->Delegate = &numbers;
    for (int count : {7, 0, 3, 300}) {
        numbers = {};
        numbers.count = count;
        grid->ReloadScroller(false);
        finger.step(0.05);
        EXPECT_EQ(int(numbers.filled.size()), std::min(count, 6)) << count; // two rows show
        // Rounded up to whole rows of three: 7 cells need 3 rows, 0 need none and 300 need 100.
        EXPECT_EQ(grid->GetNumberOfCells(grid->_scroller), (count + 2) / 3);
    }
    const int made = grid->_scroller->cellsMade();
    // Steps shorter than a row of 200, so that no row is jumped over. Cell 200 is in row 66, which
    // begins at 13200.
    for (int y = 0; y < 15000; y += 150) grid->_scroller->SetScrollPosition(y);
    EXPECT_LE(grid->_scroller->cellsMade(), made + 1); // they are reused
    EXPECT_TRUE(numbers.filled.contains(200));
    numbers.count = 7;
    grid->ReloadScroller(false);
    // Three rows are 600 high and 400 show, so this is the end. The last row holds cell 6 alone,
    // and the places of 7 and 8 are left over.
    grid->_scroller->SetScrollPosition(200);
    EXPECT_TRUE(grid->CellAt(6)->isVisible());
    EXPECT_FALSE(grid->CellAt(7)->isVisible());
}

TEST_F(Ui, AGridTakesTheRoomOfAWiderWindow) {
    auto* grid = make<ScrollerGridCellContainer>(
        "C.ScrollerGridCellContainer { width: 600; height: 400; _scroller: rows; _gridCount: width / 200; _centered: "
        "true; _gridCellSize: Qt.size(200, 200)\n"
        "_cellPrefab: Component { C.SelectableCell {} } Scroller { id: rows; anchors.fill: parent } }");
    Numbers numbers;
    numbers.count = 4;
    grid->Delegate = &numbers;
    grid->ReloadScroller(false);
    const auto place = [&](int i) { return grid->CellAt(i)->mapToItem(grid, QPointF()); };
    EXPECT_EQ(place(3), QPointF(0, 200));
    grid->setWidth(1000);
    finger.step(0.05);
    // Five columns fit now, but four cells fill only 800 of the 1000, so half of the rest, 100,
    // stands before the first.
    EXPECT_EQ(place(0), QPointF(100, 0));
    EXPECT_EQ(place(3), QPointF(700, 0));
    grid->setWidth(400);
    finger.step(0.05);
    EXPECT_EQ(place(3), QPointF(200, 200));
}
