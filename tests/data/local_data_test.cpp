/*
 * Saves records into a temporary folder and reads them back, after clean saves as well as after
 * damage, interrupted writes, failed writes and a kill. Two rules run through it: an unreadable
 * file is put aside rather than lost, and the account has a second copy from which it is restored.
 * The later tests cover the records themselves, namely settings, versions, sort orders, news dates
 * and the list of downloaded bundles. The fixture points outside.dataFolder at its folder before
 * each test.
 */
#include "base/files.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/saves.h"
#include "data/tables/general.h"
#include "support/recorded_outside.h"
#include "support/temporary_folder.h"
#include <atomic>
#include <csignal>
#include <gtest/gtest.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

namespace {
struct LocalFiles : testing::Test {
    // Has to stay above account, which is built from its path; members are initialised in the
    // order they are declared.
    TemporaryFolder folder;
    std::string account = folder.path + "/ac.mb";
    void SetUp() override { outside.dataFolder = folder.path; }
    // Flips four bits of one byte, so the byte is sure to change; doing it twice at the same place
    // would undo it. A place beyond the end wraps around.
    void damage(size_t place) {
        auto bytes = *files::read(account);
        bytes[place % bytes.size()] ^= 0x55;
        ASSERT_TRUE(files::write(account, bytes, false));
    }
};
const AccountSave mocha{"2048813357", "secret"};
} // namespace

TEST_F(LocalFiles, ASavedRecordComesBackAndNoTwoFilesAreEqual) {
    ASSERT_TRUE(LocalData::Save(mocha, "ac.mb", true));
    const auto first = *files::read(account);
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), mocha);
    ASSERT_TRUE(LocalData::Save(mocha, "ac.mb", true));
    // The same record saved twice differs within its first 32 bytes.
    EXPECT_NE(first.substr(0, 32), files::read(account)->substr(0, 32));
    EXPECT_EQ(first.find("secret"), std::string::npos);
}

TEST_F(LocalFiles, ADamagedAccountIsKeptAsideAndNeverOverwritten) {
    ASSERT_TRUE(LocalData::Save(mocha, "ac.mb", true));
    damage(3); // the salt: nothing decrypts any more
    const auto damaged = *files::read(account);
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), AccountSave{});
    // Saving over an unreadable file must first move it to .damaged, which the next line compares
    // byte for byte.
    ASSERT_TRUE(LocalData::Save(AccountSave{"9", "new"}, "ac.mb", true));
    EXPECT_EQ(files::read(account + ".damaged"), damaged);
    damage(3);
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), AccountSave{});
    // The second damaged file does not push out the first, which may be the one that held the real
    // account.
    EXPECT_EQ(files::read(account + ".damaged"), damaged);
}

TEST_F(LocalFiles, ADamagedFileCostsNobodyTheAccount) {
    ASSERT_TRUE(AccountSave{}.InitUserAccount(mocha.Id, mocha.Password));
    damage(3);
    // ac.mb can't be read, so the account comes from ac2.mb, and Load writes ac.mb anew on the
    // way.
    EXPECT_EQ(AccountSave::Load(), mocha);
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), mocha); // whole again
    files::remove(folder.path + "/ac2.mb");
    EXPECT_FALSE(AccountSave::Load().IsLost());
    EXPECT_EQ(LocalData::Load<AccountSave>("ac2.mb"), mocha); // the copy, too
    // With both files unreadable there is nothing to restore from, and only then is the account
    // lost.
    for (const std::string file : {"ac.mb", "ac2.mb"}) files::write(folder.path + "/" + file, "nothing", false);
    EXPECT_TRUE(AccountSave::Load().IsLost()); // the player is asked before a new one begins
}

TEST_F(LocalFiles, ASaveThatWasCutBeforeItsLastStepIsFound) {
    ASSERT_TRUE(LocalData::Save(mocha, "ac.mb", true));
    // Leaves what a kill just before the final rename would leave: a complete .tmp and no file
    // under the real name.
    ASSERT_EQ(std::rename(account.c_str(), (account + ".tmp").c_str()), 0);
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), mocha);
    EXPECT_TRUE(LocalData::Exist("ac.mb"));
    LocalData::Delete("ac.mb");
    // Delete has to take the .tmp along, or the next Load would bring the account back.
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), AccountSave{});
}

TEST_F(LocalFiles, AFailedSaveSaysSoAndIsMadeUpForByTheNext) {
    outside.dataFolder = folder.path + "/room";
    ASSERT_TRUE(files::write(outside.dataFolder, "", false)); // a file where the folder belongs
    // No file can be created below a path that is itself a file.
    EXPECT_FALSE(LocalData::Save(mocha, "ac.mb", true));
    EXPECT_FALSE(mocha.IsKept());
    // The record could not be written but is still held in memory, so Load returns it while IsKept
    // says that the disk lacks it.
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), mocha);
    files::remove(outside.dataFolder);
    // A save of quite another record also writes the account that was left over.
    ASSERT_TRUE(UserSave{}.Save());
    EXPECT_TRUE(mocha.IsKept());
    EXPECT_EQ(LocalData::Load<AccountSave>("ac.mb"), mocha);
}

TEST_F(LocalFiles, AFailedWriteLeavesNothingBehind) {
    const std::string place = folder.path + "/taken";
    ASSERT_TRUE(files::write(place + "/inside", "", false)); // a folder stands where the file belongs
    // The new file can't be renamed over a folder that has something in it.
    EXPECT_FALSE(files::write(place, "new", true));
    EXPECT_FALSE(files::exists(place + ".tmp")); // it would pass for a save that was cut off
    // Writing to /dev/full fails as if the disk were full. The link stands under the temporary
    // name, so the file opens but can't be filled.
    std::filesystem::create_symlink("/dev/full", account + ".tmp");
    EXPECT_FALSE(files::write(account, "no room for it", false));
}

TEST_F(LocalFiles, AKillWhileSavingLeavesTheOldOrTheNewFile) {
    // Shared memory is needed because after fork an ordinary variable would be a separate copy in
    // each process, and the parent would not see the child's progress.
    void* shared = mmap(nullptr, 4096, PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    auto& saved = *new (shared) std::atomic<int>(0);
    for (int round = 0; round < 40; ++round) {
        const int before = saved;
        const pid_t child = fork();
        if (child == 0) {
            for (int n = before + 1;
                 LocalData::Save(AccountSave{std::to_string(n), std::string(2000, 'x')}, "ac.mb", false); ++n)
                saved = n;
            // Leaves without running the parent's destructors and exit handlers in the child.
            _exit(1);
        }
        while (saved == before && waitpid(child, nullptr, WNOHANG) == 0) usleep(50);
        // Moves the kill by 17 microseconds a round, up to 663, so that it hits different moments
        // of a save.
        usleep(useconds_t(round * 17));
        kill(child, SIGKILL);
        // The child must be gone before its file is read.
        waitpid(child, nullptr, 0);
        // An account that could not be loaded has an empty Id, which atoi turns into 0, and that
        // fails the check below.
        const int found = std::atoi(LocalData::Load<AccountSave>("ac.mb").Id.c_str());
        ASSERT_TRUE(found > before && (found == saved || found == saved + 1)) << found << " after " << saved;
        // Catches up if the kill fell between the rename and the store, so the next round starts
        // from the number in the file.
        saved = found;
    }
    EXPECT_FALSE(files::exists(account + ".damaged"));
}

TEST_F(LocalFiles, SettingsBeginWithTheirDefaultsAndKeepTheirSlots) {
    UserSave user;
    EXPECT_TRUE(user.Restaurant.IsOptionEnabled(SettingOptionType::OpenBazaarAfterSales));
    // The first byte is the number of slots, 16, followed by sizes; a 0 marks a slot without
    // content. The length is given because the literal contains zero bytes. Moving a member to
    // another slot would break these lines and the files that players already have.
    EXPECT_EQ(pack(user.Restaurant).substr(0, 3), std::string("\x10\0\0", 3));
    EXPECT_EQ(pack(user.Sort).substr(0, 9), std::string("\x0f\1\1\1\1\1\0\1\0", 9));
    // One member of 12 bytes: the count 2, then 5 and 7 with four bytes each.
    EXPECT_EQ(pack(LikeabilitySave{{5, 7}}), std::string("\1\x0c\2\0\0\0\5\0\0\0\7\0\0\0", 14));
    user.Sort.SetSortSetting(SortSaveType::Explore, {.SortType = SortType::Rarity});
    user.News.UpdateNewsPopupNextShowAt(7, 100);
    // Stored as 100, the upper limit.
    user.Restaurant.SetBgmVolumePercent(150);
    ASSERT_TRUE(user.Save());
    const auto again = LocalData::Load<UserSave>("us.mb");
    EXPECT_EQ(again, user);
    EXPECT_EQ(again.Restaurant.BgmVolumePercent, 100);
    EXPECT_FALSE(again.News.IsNeedShowNewsPopup(7, 100));
    // The popup returns only after the stored time; at exactly 100 it still stays away.
    EXPECT_TRUE(again.News.IsNeedShowNewsPopup(7, 101));
}

TEST_F(LocalFiles, AnOldVersionSwitchesNewOptionsOn) {
    outside.version = "2.0.0";
    struct {
        const char* stored;
        bool updated;
        size_t options;
    } cases[] = {{"", true, 0},      {"1.8.0", true, 1}, {"1.7.12", true, 1},
                 {"1.8.1", true, 0}, {"beta", true, 0},  {"2.0.0", false, 0}};
    for (auto& c : cases) {
        VersionSave version{.SavedAppVersion = c.stored};
        // This call also fills DefaultOptions, so it has to come before the size is checked.
        EXPECT_EQ(version.IsVersionUpdated(), c.updated) << c.stored;
        EXPECT_EQ(version.DefaultOptions.size(), c.options) << c.stored;
    }
}

TEST_F(LocalFiles, ListsOpenAsThePlayerLeftThem) {
    SortSave sort;
    EXPECT_EQ(sort.GetSortSetting(SortSaveType::Explore).FilterTypes,
              (List<FilterType>{FilterType::NormalExplorablePoint}));
    // Cook is the only filter the table offers, so the FridayFood chosen below is dropped for
    // lists that go by this table.
    DataManager::Master.FilterSettings = Datatable<FilterSettingsMaster>({{.type = int(FilterType::Cook)}});
    SortSetting chosen{.SortType = SortType::Rarity, .FilterTypes = {FilterType::FridayFood, FilterType::Cook}};
    for (auto type :
         {SortSaveType::FoodStock, SortSaveType::StaffList, SortSaveType::EquipmentSell, SortSaveType::Explore})
        sort.SetSortSetting(type, chosen);
    EXPECT_EQ(sort.GetSortSetting(SortSaveType::Explore), chosen); // these are its tabs
    chosen.FilterTypes = {FilterType::Cook};                       // the other is no longer offered
    EXPECT_EQ(sort.GetSortSetting(SortSaveType::FoodStock), chosen);
    EXPECT_EQ(sort.GetSortSetting(SortSaveType::StaffList),
              SortSetting{.SortType = SortType::Rarity}); // without filters
    // Not set above, so it shows its own defaults.
    EXPECT_EQ(sort.GetSortSetting(SortSaveType::Franchise),
              (SortSetting{.SortType = SortType::Name, .IsDescending = false}));
}

TEST_F(LocalFiles, TheNewsPageIsAskedWhetherItChanged) {
    RecordedOutside world;
    Owner mine;
    UserSave user;
    const auto fetch = [&](HttpAnswer answer) {
        // The answer is captured by value, since world.answer is kept after fetch has returned.
        world.answer = [=](auto&) { return answer; };
        mine.start(user.FetchNewsUpdate("http://game.test/news"));
    };
    fetch({.kind = HttpAnswer::Answered,
           .status = 200,
           .headers = {{"Last-Modified", "Tue, 05 Mar 2024 09:30:00 GMT"}}});
    EXPECT_EQ(user.News.LastModifiedAt, 1709631000);
    // No date is stored yet, so the first request is sent without a condition.
    EXPECT_TRUE(world.requests[0].headers.empty());
    // No connection, a 304 and an unreadable date each leave the stored time as it was.
    for (auto& nothingNew :
         {HttpAnswer{}, HttpAnswer{.kind = HttpAnswer::Answered, .status = 304},
          HttpAnswer{.kind = HttpAnswer::Answered, .status = 200, .headers = {{"last-modified", "soon"}}}})
        fetch(nothingNew);
    EXPECT_EQ(user.News.LastModifiedAt, 1709631000);
    // The stored seconds turn back into exactly the text that the server sent.
    EXPECT_EQ(world.requests[1].headers[0].second, "Tue, 05 Mar 2024 09:30:00 GMT");
}

TEST_F(LocalFiles, BundlesAreFetchedWhenTheirContentIsNew) {
    struct Offer {
        std::string key;
        int size;
    };
    struct Offers {
        std::vector<Offer> values;
        int updated_at;
    };
    AssetBundleSave bundles;
    // A key holds name, hash and a rest, so food-456-x is the bundle food with hash 456. The later
    // of the two food entries replaces the earlier.
    bundles.UpdateManifest(Offers{{{"food-123-x", 5}, {"shop-9-x", 5}, {"food-456-x", 6}}, 70});
    // An empty offer with time 0 is ignored; the earlier list and its time 70 stay.
    bundles.UpdateManifest(Offers{{}, 0});
    EXPECT_EQ(bundles.UpdatedAt(), 70);
    const auto missing = [&] {
        std::string names;
        for (auto& entry : bundles.GetAssetListNeedToDownload()) names += entry.FileName + " ";
        return names;
    };
    EXPECT_EQ(missing(), "food-456-x shop-9-x ");
    // The food on the device has hash 123 but 456 is offered, so it still has to be fetched; shop
    // matches and drops out.
    bundles.AddDownloadedAssetBundle({{.name = "food", .assetHash = "123"}, {.name = "shop", .assetHash = "9"}});
    EXPECT_EQ(missing(), "food-456-x ");
    ASSERT_TRUE(bundles.Save());
    bundles = LocalData::Load<AssetBundleSave>("ab.kvs");
    EXPECT_EQ(missing(), "food-456-x ");
    // The callback tells whether a bundle is still there; shop is not and is listed again.
    bundles.UpdateAssetCacheStatus([](auto& bundle) { return bundle.name != "shop"; });
    EXPECT_EQ(missing(), "food-456-x shop-9-x ");
}

TEST_F(LocalFiles, ARecordTravelsAsText) {
    for (size_t length : {0, 1, 2, 3, 5000}) {
        const AccountSave record{"1", std::string(length, 'x')};
        const std::string text = LocalData::ToCompressedBase64(record);
        AccountSave again;
        ASSERT_TRUE(LocalData::FromCompressedBase64(text, again));
        EXPECT_EQ(again, record);
        // Even the 5000 equal letters must fit, which needs compression before the Base64.
        EXPECT_LT(text.size(), 150u);
        // Cutting four characters leaves well-formed Base64, so the content has to be checked as
        // well as the alphabet and the length.
        for (auto& damaged :
             {text.substr(4), text.substr(0, text.size() - 4), "!" + text.substr(1), text + "A", std::string()})
            EXPECT_FALSE(LocalData::FromCompressedBase64(damaged, again)) << damaged;
    }
}
