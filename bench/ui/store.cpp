/*
 * Fills the master tables and the inventory with 500 made-up dishes, then times the store screen
 * on them. Opening goes through measureOpening, so one untimed opening comes first. Sorting is
 * timed twice: on the open screen with one frame for each change of order, and on a bare
 * StoreModel without frames. Both call ChangeSortOrder on the same stock.
 */
#include "screens/pantry/store.h"
#include "api/schema/definition.h"
#include "data/data_manager.h"
#include "data/tables/foods.h"
#include "data/tables/items.h"
#include "data/tables/restaurant.h"
#include "player/pantry/store_sort.h"
#include "player/user_manager.h"
#include "stage.h"
#include <benchmark/benchmark.h>

// The store with 500 dishes: to open it, and to sort it. The yardstick is the same order without the screen.

static void fillOnce() {
    // The size of the table serves as the mark that all this was done. The tables are global and
    // stay so for benchmarks that run later.
    if (DataManager::Master.Foods.size() == 500) return;
    std::vector<FoodsMaster> foods;
    std::vector<ItemsMaster> items;
    std::vector<Definition::Item> stock;
    for (int i = 1; i <= 500; i++) {
        const int known = 1 + i % 60; // their pictures repeat
        items.push_back({.id = 90000 + i, .type = int(ItemType::Food)});
        // The factor 1000 keeps ids apart although known repeats: dish 1 gets 1002, dish 61 gets
        // 61002. known stays between 1 and 60.
        foods.push_back({.id = 1000 * i + known,
                         .item_id = 90000 + i,
                         .category = 1 + i % 3,
                         .type = 1 + i % 5,
                         .price = i * 7 % 300,
                         .popularity = i * 13 % 200});
        // Since 27 * 37 is 999, the counts repeat every 27 dishes: 37, 74 and so on to 962, then
        // 0. Sorting by count therefore meets many ties.
        stock.push_back({.item_id = 90000 + i, .count = i * 37 % 999});
    }
    DataManager::Master.Items = Datatable<ItemsMaster>(items);
    DataManager::Master.Foods = Datatable<FoodsMaster>(foods);
    DataManager::Master.ShelfLevels = Datatable<ShelfLevelsMaster>({{.id = 1, .max_capacity = 300}});
    auto& inventory = UserManager::Instance().FoodInventory;
    inventory.UpdateShelfCapacity(1);
    inventory.UpdateStockAndShelves(List(stock), {Definition::Item()}, 8);
}

static StoreViewController* open() {
    fillOnce();
    return GlobalCanvas::MainStack()->Push<StoreViewController>(Prefab::StoreViewController, {.fullScreen = true});
}

static void OpenStoreOf500(benchmark::State& state) { measureOpening(state, open); }
BENCHMARK(OpenStoreOf500)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void SortStoreOf500(benchmark::State& state) {
    auto* store = open();
    shown->test(60);
    for (auto _ : state) {
        store->Model->StockDataSource.ChangeSortOrder();
        shown->step();
    }
    leaveScreen();
}
BENCHMARK(SortStoreOf500)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void Sort500WithoutTheScreen(benchmark::State& state) {
    fillOnce();
    StoreModel model;
    model.Init();
    for (auto _ : state) model.StockDataSource.ChangeSortOrder();
}
BENCHMARK(Sort500WithoutTheScreen)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
