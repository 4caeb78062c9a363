/*
 * Times the screen for selling gear with 1,000 pieces in the inventory. fillOnce puts the kinds
 * into the master tables and the pieces into UserManager, and the benchmarks then open the screen,
 * reverse its order, or filter and list the result in a dialog. The last one reverses the order on
 * a bare EquipmentSellModel, so the difference from SortGearOf1000 is what the screen and its
 * frame cost.
 */
#include "api/schema/definition.h"
#include "data/data_manager.h"
#include "data/tables/equipments.h"
#include "screens/staff/equipment_sell.h"
#include "stage.h"
#include <benchmark/benchmark.h>

// A chest of 1,000 pieces: to open its shelf, to turn the order round, and to find with a filter what is sold. The
// yardstick is the same order without the screen.

static void fillOnce() {
    static bool filled = false;
    if (std::exchange(filled, true)) return;
    std::vector<EquipmentsMaster> rows;
    // Nine types, 11 to 13, 21 to 23 and 31 to 33, in five rarities: i = 14 gives 10 + 2 + 11 = 23
    // with rarity 2.
    for (int i = 0; i < 45; i++) // each kind in each rank
        rows.push_back({.id = i + 1,
                        .item_id = 31001 + i,
                        .enhance_type = i % 9 / 3 * 10 + i % 3 + 11,
                        .rarity = i / 9 + 1,
                        .asset = "silver_fork"});
    DataManager::Master.Equipments = Datatable<EquipmentsMaster>(rows);
    std::vector<Definition::Equipment> gear;
    // 7 and 45 have no common divisor, so the pieces go through all 45 kinds before one comes
    // again, and each kind has 22 or 23 pieces.
    for (int i = 1; i <= 1000; i++)
        gear.push_back({.id = i, .item_id = 31001 + i * 7 % 45, .plus_value = i * 13 % 10});
    UserManager::Instance().EquipmentInventory.UpdateEquipmentListByResponse(gear);
}

static EquipmentSellViewController* open() {
    fillOnce();
    return GlobalCanvas::MainStack()->Push<EquipmentSellViewController>(Prefab::EquipmentSellViewController,
                                                                        {.fullScreen = true});
}

static void OpenGearOf1000(benchmark::State& state) { measureOpening(state, open); }
BENCHMARK(OpenGearOf1000)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void SortGearOf1000(benchmark::State& state) {
    auto* shelf = open();
    shown->test(60);
    for (auto _ : state) {
        shelf->Model->DataSource.ChangeSortOrder();
        // The frame belongs to the timing, since the shelf has to show the new order.
        shown->step();
    }
    leaveScreen();
}
BENCHMARK(SortGearOf1000)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void FindGearToSell(benchmark::State& state) {
    auto* shelf = open();
    shown->test(60);
    // In the table above, 18 of the 45 kinds have these two rarities.
    const SortSetting plain{.FilterTypes = {FilterType::EquipmentRarity1, FilterType::EquipmentRarity2}};
    for (auto _ : state) {
        shelf->Model->AutoSellDataSource.SetSortSetting(plain);
        GlobalCanvas::MainStack()
            ->Push<EquipmentSellConfirmListDialog>(Prefab::EquipmentSellConfirmListDialog)
            ->SetData(shelf->Model->AutoSellDataSource.DataList());
        shown->step();
        // Closing the dialog and letting it go is not timed; each round starts from the bare
        // shelf.
        state.PauseTiming();
        GlobalCanvas::MainStack()->HideTop();
        shown->test(30);
        state.ResumeTiming();
    }
    leaveScreen();
}
BENCHMARK(FindGearToSell)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();

static void Sort1000WithoutTheScreen(benchmark::State& state) {
    // Needed here too, as a filter on the command line may run this benchmark alone.
    fillOnce();
    EquipmentSellModel model;
    model.Init();
    for (auto _ : state) model.DataSource.ChangeSortOrder();
}
BENCHMARK(Sort1000WithoutTheScreen)->Unit(benchmark::kMillisecond)->MeasureProcessCPUTime();
