#include "base/files.h"
#include "base/outside.h"
#include "data/local_data.h"
#include "filled_tables.h"
#include <benchmark/benchmark.h>
#include <filesystem>
#include <simdjson.h>

static const RemoteMasterData& archive() {
    static const RemoteMasterData archive = filledArchive(100'000);
    return archive;
}

// Reading the 100,000 rows of an archive may take three times as long as merely parsing their JSON.
static void ParseJson(benchmark::State& state) {
    simdjson::dom::parser parser;
    std::vector<simdjson::padded_string> texts;
    for (auto& [name, json] : archive().tables) texts.emplace_back(json);
    for (auto _ : state)
        for (auto& text : texts) benchmark::DoNotOptimize(parser.parse(text).error());
}
BENCHMARK(ParseJson)->Unit(benchmark::kMillisecond);

static void ReadRows(benchmark::State& state) {
    for (auto _ : state) {
        DataTableProperty tables;
        if (!tables.Update(archive())) state.SkipWithError("not read");
    }
}
BENCHMARK(ReadRows)->Unit(benchmark::kMillisecond);

// Loading all tables at the start may take twice as long as merely decrypting their files. A game of some years has
// about 10,000 rows; the larger number shows how it grows.
struct Caches : benchmark::Fixture {
    void SetUp(benchmark::State& state) override {
        outside.dataFolder = std::filesystem::temp_directory_path() / "tarvik-bench-tables";
        if (!DataManager::Apply(filledArchive(size_t(state.range(0))), 1)) state.SkipWithError("no caches");
    }
    void TearDown(benchmark::State&) override { std::filesystem::remove_all(outside.dataFolder); }
};

BENCHMARK_DEFINE_F(Caches, Decrypt)(benchmark::State& state) {
    for (auto _ : state)
        for (auto& file : std::filesystem::directory_iterator(outside.dataFolder + "/master"))
            benchmark::DoNotOptimize(crypto::decrypt(*files::read(file.path())));
}
BENCHMARK_REGISTER_F(Caches, Decrypt)->Arg(10'000)->Arg(100'000)->Unit(benchmark::kMillisecond);

BENCHMARK_DEFINE_F(Caches, LoadTables)(benchmark::State& state) {
    for (auto _ : state) {
        DataManager::LoadFromLocalCache();
        state.PauseTiming();
        DataManager::Master = {}; // a start has none
        state.ResumeTiming();
    }
}
BENCHMARK_REGISTER_F(Caches, LoadTables)->Arg(10'000)->Arg(100'000)->Unit(benchmark::kMillisecond);
