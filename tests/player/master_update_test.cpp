/*
 * Runs the download of new master tables against a recorded server and checks what is taken over.
 * The update asks for metadata, fetches the archive it names, checks its hash, unpacks it and
 * moves DataManager::UpdatedAt on. The fixture keeps the parts of both answers as members, so a
 * test spoils one of them and calls update() again. UpdatedAt tells the outcomes apart: 5 is
 * untouched, 77 is taken over and 0 is a failed write.
 */
#include "base/crypto.h"
#include "base/files.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/tables/items.h"
#include "player/master_update.h"
#include "support/archive.h"
#include "support/recorded_outside.h"
#include <filesystem>
#include <gtest/gtest.h>

namespace {
// Members are initialized in the order they are declared, so archive must stay above hash and
// download, which are made from it.
struct MasterUpdate : testing::Test {
    RecordedOutside world;
    Owner mine;
    std::string archive =
        archiveOf({{"items.json", R"({"data":[{"id":3,"type":3}]})"}}, outside.dataFolder + "/a.zip");
    // updated is spliced into the JSON without quotes, so it has to be the text of a bare true or
    // false.
    std::string hash = crypto::md5(archive), updated = "true";
    HttpAnswer download{.kind = HttpAnswer::Answered, .status = 200, .body = archive};

    void SetUp() override {
        outside.builtinFolder = outside.dataFolder;
        DataManager::UpdatedAt = 5;
        DataManager::Master = {};
    }
    // The answer reads the members when a request comes in, so changes made between two calls take
    // effect. No frames are run: the call has to be done at once, with the connecting count back
    // at 0 on success and failure alike.
    bool update() {
        world.answer = [this](const HttpRequest& request) {
            if (request.url == "http://files.test/a.zip") return download;
            return HttpAnswer{.kind = HttpAnswer::Answered,
                              .status = 200,
                              .body =
                                  R"({"updated":)" + updated +
                                  R"(,"updated_at":77,"download_url":"http://files.test/a.zip","hashed_value":")" +
                                  hash + "\"}"};
        };
        auto call = on(mine, UpdateFromRemoteResource());
        EXPECT_TRUE(call.done());
        EXPECT_EQ(world.connecting, 0);
        return call.await_resume();
    }
};
} // namespace

TEST_F(MasterUpdate, FetchesWhatIsNew) {
    EXPECT_TRUE(update());
    EXPECT_EQ(world.requests[0].url, "http://game.test/resource/metadata?suffix=ja");
    EXPECT_EQ(DataManager::UpdatedAt, 77);
    EXPECT_TRUE(DataManager::GetItemsMaster(3));
    updated = "false";
    EXPECT_TRUE(update());
    // Metadata and archive make two requests, and the second update stops after its metadata,
    // which makes three.
    EXPECT_EQ(world.requests.size(), 3u);
}

TEST_F(MasterUpdate, TakesNothingFromADownloadThatIsNotWhole) {
    const HttpAnswer cut{.kind = HttpAnswer::Answered, .status = 200, .body = archive.substr(0, 60)};
    // The 404 carries a perfect archive, so the status alone must reject it; the cut one comes
    // with status 200 and fails on its hash.
    for (auto& answer :
         {HttpAnswer{}, HttpAnswer{.kind = HttpAnswer::Answered, .status = 404, .body = archive}, cut}) {
        download = answer;
        EXPECT_FALSE(update());
        EXPECT_EQ(DataManager::UpdatedAt, 5);
        EXPECT_TRUE(DataManager::Master.Items.empty());
    }
    EXPECT_EQ(world.messages.size(), 3u);
    // download still holds the cut bytes from the last round. The hash now fits them, so unpacking
    // is the step that has to fail.
    hash = crypto::md5(cut.body); // whole, but no archive
    EXPECT_FALSE(update());
    EXPECT_EQ(DataManager::UpdatedAt, 5);
}

TEST_F(MasterUpdate, IsFetchedAgainWhenThereWasNoRoomForIt) {
    files::write(outside.dataFolder + "/text_ja.txt", "def_disk_full\tno room\n", false);
    // A folder with something in it stands where the temporary file should go, so the table cannot
    // be written.
    const auto inTheWay = outside.dataFolder + "/master/" + LocalSavePath::DataTableName("items") + ".tmp";
    std::filesystem::create_directories(inTheWay + "/x");
    EXPECT_FALSE(update());
    EXPECT_EQ(world.messages, std::vector<std::string>{"no room"});
    // Unlike a bad download, which leaves 5, a failed write sets the stamp to 0.
    EXPECT_EQ(DataManager::UpdatedAt, 0);
    std::filesystem::remove_all(inTheWay);
    EXPECT_TRUE(update());
    EXPECT_EQ(DataManager::UpdatedAt, 77);
}
