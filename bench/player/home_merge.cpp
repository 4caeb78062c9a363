// A home answer of a player who has collected for years, merged into the player's state. Reading it from its JSON is
// the yardstick: merging takes at most three times as long.
#include "api/schema/home.h"
#include "base/json.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/bonds.h"
#include "data/tables/equipments.h"
#include "data/tables/foods.h"
#include "data/tables/restaurant.h"
#include "data/tables/staffs.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include <benchmark/benchmark.h>
#include <filesystem>
#include <fstream>

static constexpr int Staffs = 300, Equipments = 1000, Foods = 500, Kinds = 200;

// The ids have to match those of fillTables: pieces use the items 2000 to 2199, foods 5001 to
// 5500, and both ranges have their rows there.
static std::string homeAnswer() {
    Response::HomeGet home{.now = 1'700'000'000, .total_day = 800, .items = Definition::Items{.coin = 123456}};
    for (int i = 1; i <= Staffs; ++i)
        home.staffs.push_back({.id = i, .level = 3 + i % 4, .hp = 50, .max_hp = 100, .spirit = i % 30});
    for (int i = 1; i <= Equipments; ++i)
        home.equipments.push_back(
            {.id = 10000 + i, .item_id = 2000 + i % Kinds, .skill_id = i % 50, .plus_value = i % 5});
    for (int i = 1; i <= Foods; ++i) {
        home.items->foods.push_back({.item_id = 5000 + i, .count = i});
        home.total_sold_foods.push_back({.item_id = 5000 + i, .count = i});
    }
    return toJson(home);
}

// Calls row with 1 to count, so ids start at 1. Row is named at each call, since it cannot be
// deduced from a lambda.
template <class Row> static void fill(Datatable<Row>& table, int count, std::function<Row(int)> row) {
    std::vector<Row> rows;
    for (int i = 1; i <= count; ++i) rows.push_back(row(i));
    table = Datatable<Row>(std::move(rows));
}

// Writes into the tables that the whole process shares.
static void fillTables() {
    auto& tables = DataManager::Master;
    fill<StaffsMaster>(tables.Staffs, Staffs, [](int i) {
        return StaffsMaster{.id = i, .character_id = i, .job_type = 1 + i % 3, .initial_rarity = 3};
    });
    // Four rows for each of the staff, one per rarity from 3 to 6: rows 1 to 4 belong to staff 1
    // with the rarities 4, 5, 6 and 3, row 5 begins staff 2.
    fill<StaffParametersMaster>(tables.StaffParameters, Staffs * 4, [](int i) {
        return StaffParametersMaster{.id = i, .staff_id = (i + 3) / 4, .rarity = 3 + i % 4, .max_hp = 100};
    });
    fill<FoodsMaster>(tables.Foods, Foods, [](int i) { return FoodsMaster{.id = i, .item_id = 5000 + i}; });
    fill<EquipmentsMaster>(tables.Equipments, Kinds, [](int i) {
        return EquipmentsMaster{.id = i, .item_id = 1999 + i, .enhance_type = 11, .rarity = 1 + i % 5};
    });
    // Five levels for each character. Rows 1 to 4 give character 1 the levels 2 to 5 at 100 to
    // 400, and row 5 gives level 1 at 0.
    fill<LikeabilitiesMaster>(tables.Likeabilities, Staffs * 5, [](int i) {
        return LikeabilitiesMaster{
            .id = i, .character_id = (i + 4) / 5, .likeability_level = 1 + i % 5, .required_value = i % 5 * 100};
    });
    // Six seasons of 28 days: row 28 is day 28 of season 1, row 29 is day 1 of season 2.
    fill<CalendarsMaster>(tables.Calendars, 168, [](int i) {
        return CalendarsMaster{.id = i, .season_id = (i + 27) / 28, .day = (i - 1) % 28 + 1};
    });
    fill<RaritiesMaster>(tables.Rarities, 6,
                         [](int i) { return RaritiesMaster{.id = i, .required_promoted_spirit = 40}; });
}

static void fillTexts() { // names and descriptions are looked up for each piece
    std::ofstream file(outside.builtinFolder + "/text_ja.txt");
    for (int i = 1; i <= 10000; ++i)
        file << "item_name_" << i << "\tAn apron of the north\nstaff_skill_name_" << i
             << "\tWarm hands\nstaff_skill_desc_" << i << "\tCooks faster while it rains outside.\n";
    // Closing writes out what is still buffered, before Load reads the file.
    file.close();
    TextManager::Load("ja");
}

// A fresh home in each round, so that no round reads into lists that are already filled.
static void ParseHome(benchmark::State& state) {
    const std::string json = homeAnswer();
    for (auto _ : state) {
        Response::HomeGet home;
        benchmark::DoNotOptimize(fromJson(json, home));
    }
}
BENCHMARK(ParseHome)->Unit(benchmark::kMillisecond);

// The library may call this several times with growing numbers of rounds, so each call sets up
// again the folder that the last one removed. Tables and texts are in place before the first
// merge.
static void MergeHome(benchmark::State& state) {
    outside.dataFolder = std::filesystem::temp_directory_path() / "tarvik-bench";
    // The same moment as now in the answer, so the two clocks agree.
    outside.now = [] { return int64_t(1'700'000'000); };
    outside.uptime = [] { return 0.; };
    outside.builtinFolder = outside.dataFolder;
    // Opening a file for writing does not create its folder, so this comes before fillTexts.
    std::filesystem::create_directories(outside.dataFolder);
    fillTables();
    fillTexts();
    Response::HomeGet home;
    fromJson(homeAnswer(), home);
    // The state is not reset between rounds; from the second on, the answer meets what the first
    // has left.
    for (auto _ : state) UserManager::Instance().UpdateByHomeGet(home);
    std::filesystem::remove_all(outside.dataFolder);
}
BENCHMARK(MergeHome)->Unit(benchmark::kMillisecond);
