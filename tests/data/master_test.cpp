/*
 * Feeds tables and texts to DataManager and checks lookups, the cache, the texts and the server's
 * clock. An archive is read into RemoteMasterData, Apply takes it over, Save writes it to the
 * folder and LoadFromLocalCache brings it back. Apply works as a whole or not at all: one
 * unreadable part leaves the tables, the texts and UpdatedAt alone. This state is static and
 * shared by the tests, so each begins by applying what it needs.
 */
#include "base/files.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/local_data.h"
#include "data/tables/foods.h"
#include "data/tables/general.h"
#include "data/text_manager.h"
#include "support/archive.h"
#include "support/temporary_folder.h"
#include <gtest/gtest.h>

namespace {
struct Master : testing::Test {
    TemporaryFolder folder;
    void SetUp() override {
        outside.dataFolder = folder.path;
        outside.builtinFolder = folder.path;
        // The first line holds a backslash and an n as two characters, which Load turns into a
        // line break; a tab separates key and text.
        files::write(folder.path + "/text_ja.txt", "def_api_error\t通信に\\n失敗しました。\nui_ok\tはい\n", false);
        TextManager::Load("ja");
    }
    // The unknown table is not even JSON, and Apply must still succeed with it.
    static RemoteMasterData archive(std::string foods) {
        return {.tables = {{"foods", std::move(foods)},
                           {"general", R"({"data":[{"id":1,"max_stamina":20}]})"},
                           {"unknown", "?"}}};
    }
};
const std::string twoFoods =
    R"({"data":[{"id":1,"item_id":101,"price":5},{"id":2,"item_id":101},{"id":1,"item_id":103,"price":9}]})";
} // namespace

TEST_F(Master, AnUpdateReplacesWhatItCarriesAndComesBackFromTheCache) {
    ASSERT_TRUE(DataManager::Apply(archive(twoFoods), 77));
    // This pointer is used again after foods has been replaced, so replaced rows must stay in
    // memory.
    const FoodsMaster* held = DataManager::GetFoodsMaster(1);
    EXPECT_EQ(held->price, 9);                         // of equal ids the last row
    EXPECT_EQ(DataManager::GetFoodIdByItemId(101), 1); // of any other member the first
    ASSERT_TRUE(DataManager::Apply({.tables = {{"items", R"({"data":[{"id":3,"type":3}]})"}}}, 78));
    // The update carried only items, so foods keeps its rows. All three count, although two share
    // an id.
    EXPECT_EQ(DataManager::Master.Foods.size(), 3u);
    ASSERT_TRUE(DataManager::Apply(archive(R"({"data":[]})"), 79));
    EXPECT_EQ(held->price, 9); // a screen may still show it
    ASSERT_TRUE(DataManager::Apply(archive(twoFoods), 80));
    ASSERT_TRUE(DataManager::Save());
    // Clears the memory, so that what follows can only come from the files.
    DataManager::Master = {};
    DataManager::LoadFromLocalCache();
    EXPECT_EQ(DataManager::Master.Foods.size(), 3u);
    EXPECT_EQ(DataManager::General().max_stamina, 20);
}

TEST_F(Master, ARowTellsOfItselfInLogs) {
    EXPECT_EQ(ToString(CensoredWordsMaster{.id = 7, .word = "x", .restrict_level = 2}),
              "CensoredWordsMaster { Id = 7, Word = x, RestrictLevel = 2, Key = 7, DataOpenTimeStamp = 0, "
              "DataCloseTimeStamp = 0, DataPriority = 7, DataVersion = 0 }");
}

TEST_F(Master, AnArchiveIsSortedByTheNamesOfItsFiles) {
    // Folders in the names are ignored, so foods.json replaces master/foods.json, whose "old"
    // would not parse. The Korean file ends up in the English list without its byte order mark,
    // and text_ja.json in neither.
    const std::string texts = R"({"data":{"a":"b"}})", bytes = archiveOf({{"master/foods.json", "old"},
                                                                          {"foods.json", twoFoods},
                                                                          {"text_ui_ja.json", texts},
                                                                          {"x/text_ui_en.json", texts},
                                                                          {"text_ui_ko.json", "\xEF\xBB\xBF" + texts},
                                                                          {"text_ja.json", "?"}},
                                                                         folder.path + "/a.zip");
    RemoteMasterData data;
    ASSERT_TRUE(data.read(bytes));
    EXPECT_EQ(data.japanese, std::vector{texts});
    EXPECT_EQ(data.english, std::vector(2, texts));
    ASSERT_TRUE(DataManager::Apply(data, 1));
    EXPECT_EQ(DataManager::Master.Foods.size(), 3u);

    // A zip ends with its directory, so losing even the last byte must refuse it.
    for (size_t cut : {size_t(0), size_t(10), bytes.size() / 2, bytes.size() - 1})
        EXPECT_FALSE(RemoteMasterData().read(bytes.substr(0, cut)));
    std::string changed = bytes;
    // Finds the text word for word, which needs an entry stored without compression.
    changed[changed.find(texts) + 3] ^= 1; // its checksum tells
    EXPECT_FALSE(RemoteMasterData().read(changed));
}

TEST_F(Master, ADamagedTableChangesNothing) {
    ASSERT_TRUE(DataManager::Apply(archive(twoFoods), 77));
    // items could be read, but the cut foods must keep it from being taken over as well.
    EXPECT_FALSE(DataManager::Apply({.tables = {{"items", R"({"data":[]})"}, {"foods", R"({"data":[{"id":1)"}}}, 78));
    EXPECT_EQ(DataManager::UpdatedAt, 77);
    EXPECT_EQ(DataManager::Master.Foods.size(), 3u);
}

TEST_F(Master, AMissingCacheFileAsksForTheArchiveAgain) {
    ASSERT_TRUE(DataManager::Apply(archive(twoFoods), 77));
    ASSERT_TRUE(DataManager::Save());
    files::remove(folder.path + "/master/" + LocalSavePath::DataTableName("foods"));
    DataManager::LoadFromLocalCache();
    // The time speaks for the complete set of tables, so one lost file resets it to 0 instead of
    // keeping 77.
    EXPECT_EQ(DataManager::UpdatedAt, 0);
}

TEST_F(Master, TextsFallBackToTheBuiltInOnesAndTakeValuesAsTheyAre) {
    EXPECT_EQ(TextManager::Get("def_api_error"), "通信に\n失敗しました。");
    EXPECT_EQ(TextManager::Get("nothing"), "");
    ASSERT_TRUE(DataManager::Apply({}, 5)); // an archive without texts
    EXPECT_EQ(TextManager::Get("ui_ok"), "はい");
    // The first of several files wins for a key, so ui_ok stays OK. A value that is not a text
    // keeps its key but reads as empty, and an empty array is accepted for data.
    ASSERT_TRUE(DataManager::Apply({.japanese = {R"({"data":{"ui_ok":"OK","number":5,"hello":"${name}、${name}"}})",
                                                 R"({"data":{"ui_ok":"second"}})", R"({"data":[]})"}},
                                   6));
    // The second file is broken, so the "new" of the first is not taken either.
    EXPECT_FALSE(DataManager::Apply({.japanese = {R"({"data":{"ui_ok":"new"}})", "{"}}, 7));
    EXPECT_EQ(TextManager::Get("ui_ok"), "OK");
    EXPECT_TRUE(TextManager::HasKey("number"));
    EXPECT_EQ(TextManager::Get("number"), "");
    EXPECT_EQ(TextManager::Get("def_api_error"), "通信に\n失敗しました。");
    // Both places are filled, and what was put in is not searched again: neither $1 nor ${name} is
    // expanded.
    EXPECT_EQ(TextManager::ReplaceWithKey("hello", "name", std::string("$1${name}")), "$1${name}、$1${name}");
}

TEST_F(Master, TheServersTimeGoesOnWithoutTheDevicesClock) {
    double uptime = 10.4;
    outside.uptime = [&] { return uptime; };
    outside.now = [] { return int64_t(5); };
    // Until the server has told its time, the device's clock is used.
    EXPECT_EQ(DateUtil::ServerUnixTime(), 5);
    DateUtil::SetServerTime(1700000000);
    uptime = 101.1;
    // From 10.4 to 101.1 the uptime grew by 90.7 seconds, which counts as 91. The device's clock,
    // still at 5, no longer matters.
    EXPECT_EQ(DateUtil::ServerUnixTime(), 1700000091);
    // A 0 leaves that end of the window open; both ends belong to the window, so 5 is inside up to
    // 5 and from 5.
    struct {
        int64_t from, to, now;
        bool open;
    } windows[] = {{0, 0, 5, true}, {0, 5, 5, true},  {0, 4, 5, false},
                   {5, 0, 5, true}, {6, 0, 5, false}, {1, 9, 10, false}};
    for (auto& w : windows) EXPECT_EQ(DateUtil::IsOpen(w.from, w.to, w.now), w.open) << w.from << " " << w.to;
    EXPECT_EQ(DateUtil::FromHttpDate(DateUtil::HttpDate(1709631000)), 1709631000);
    EXPECT_EQ(DateUtil::HttpDate(1709631000), "Tue, 05 Mar 2024 09:30:00 GMT");
    // In this notation -9 means nine hours ahead of UTC, which makes 09:30 into 18:30. tzset makes
    // the C library take up the change, which holds for the whole process.
    setenv("TZ", "JST-9", 1);
    tzset();
    EXPECT_EQ(DateUtil::FormatDateTime(1709631000, "HH:mm"), "18:30"); // by the player's own clock
}
