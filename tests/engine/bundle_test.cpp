/*
 * Tests the way of an asset bundle from the server to a loaded picture. The fixture stands in for
 * the server: serve() answers from content and counts the requests under way, while offer() puts a
 * bundle there and install() places one on the device as if downloaded. Loaders share bundles
 * through AssetBundleCaching, which looks in the fixture's record of what was downloaded. Loading
 * and downloading are coroutines, so results are there only after frames.test() has let some
 * frames pass.
 */
#include "api/app_environment.h"
#include "base/outside.h"
#include "engine/bundle_cache.h"
#include "engine/bundle_download.h"
#include "engine/bundles.h"
#include "engine/frames.h"
#include <QImage>
#include <QProcess>
#include <QTemporaryDir>
#include <fstream>
#include <gtest/gtest.h>
#include <random>
#include <zlib.h>

namespace fs = std::filesystem;

namespace {
const std::string hashes[] = {std::string(32, 'a'), std::string(32, 'b')};

struct BundleTest : testing::Test {
    Frames frames;
    QTemporaryDir folder;
    std::map<std::string, std::string> content; // what the server delivers, by address
    std::vector<std::string> asked;
    int atOnce = 0, mostAtOnce = 0;
    AssetBundleSave bundles;
    Owner mine;

    BundleTest() {
        outside.dataFolder = folder.filePath("data").toStdString();
        outside.server = "http://content";
        outside.http = [this](HttpRequest request) { return serve(std::move(request)); };
        AssetBundleCaching::Downloaded = &bundles;
    }
    // Waits two frames before it answers, so that requests made together overlap and mostAtOnce
    // can show how many ran side by side. An unknown address gets an empty answer, as if the
    // server could not be reached.
    Task<HttpAnswer> serve(HttpRequest request) {
        asked.push_back(request.url);
        mostAtOnce = std::max(mostAtOnce, ++atOnce);
        co_await frames_(2);
        --atOnce;
        auto found = content.find(request.url);
        if (found == content.end()) co_return {};
        co_return {.kind = HttpAnswer::Answered, .status = 200, .body = found->second};
    }
    // The member named frames hides the global function of that name; this makes it reachable in
    // serve().
    static Task<> frames_(int count) { return ::frames(count); }

    // A bundle of pictures, each as wide as said, in its packed form.
    std::string pack(const std::map<std::string, int>& pictures) {
        QFile list(folder.filePath("list.qrc"));
        EXPECT_TRUE(list.open(QFile::WriteOnly));
        list.write("<RCC><qresource>");
        for (auto& [name, width] : pictures) {
            const QString file = QString::fromStdString(name) + ".png";
            // Pictures differ only in width, which later tells from its size which one was loaded.
            QImage image(width, 10, QImage::Format_RGB32);
            image.fill(Qt::red);
            image.save(folder.filePath(file));
            list.write("<file>" + file.toUtf8() + "</file>");
        }
        list.write("</qresource></RCC>");
        // Closed first, so that the list is completely on disk when rcc reads it.
        list.close();
        const QString packed = folder.filePath("packed");
        // Needs Qt's resource compiler at exactly this path.
        QProcess::execute("/usr/lib/qt6/libexec/rcc", {"--binary", "-o", packed, list.fileName()});
        std::ifstream in(packed.toStdString(), std::ios::binary);
        return {std::istreambuf_iterator<char>(in), {}};
    }
    static std::string address(const std::string& file) { return AppEnvironment::AssetRoot() + "/" + file; }
    static uint32_t crc(const std::string& data) {
        return uint32_t(crc32(0, reinterpret_cast<const Bytef*>(data.data()), uInt(data.size())));
    }
    static AssetBundleInfo info(const std::string& name, const std::string& hash, const std::string& data) {
        return {name, hash, crc(data), {}};
    }
    // On the device, as after a download.
    AssetBundleInfo install(const std::string& name, const std::string& data) {
        const auto bundle = info(name, hashes[0], data);
        EXPECT_TRUE(BundleCache::store(bundle, data));
        bundles.AddDownloadedAssetBundle({bundle});
        return bundle;
    }
    // On the server, with its entry in the manifest.
    AssetBundleManifestInfo offer(const std::string& name, const std::string& data) {
        // A download takes two requests: the information named in the manifest, then the bundle
        // whose hash and checksum that information gives. Both addresses are filled here.
        auto manifest = AssetBundleManifestInfo::from(name + "-" + hashes[0] + "-info", int(data.size()));
        content[address(manifest.FileName)] = "{\"name\":\"" + name + "\",\"assetHash\":\"" + hashes[0] +
                                              "\",\"crc\":" + std::to_string(crc(data)) + ",\"dependency\":[]}";
        content[address(info(name, hashes[0], data).localUri())] = data;
        return manifest;
    }
};
} // namespace

TEST_F(BundleTest, LoadedOnceForEverybodyAndSweptWhenNobodyHoldsIt) {
    install("icons", pack({{"apple", 20}, {"pear", 30}}));
    install("more", pack({{"apple", 40}}));
    auto& cache = AssetBundleCaching::Instance();
    AssetBundleLoader<Sprite> one;
    {
        AssetBundleLoader<Sprite> two;
        one.LoadAllAssetAsync("icons");
        two.LoadAssetAsync("icons", "pear");
        EXPECT_TRUE(cache.IsLoading("icons"));
        frames.test(3);
        // The cache itself holds one and each of the two loaders another.
        EXPECT_EQ(cache.RetainCount("icons"), 3);
        EXPECT_EQ(one.GetAsset("apple").size, QSizeF(20, 10));
        // Cuts "qrc" off an address such as qrc:/..., as QFile wants the path to begin with a
        // colon.
        EXPECT_TRUE(QFile::exists(one.GetAsset("apple").source.mid(3)));
        EXPECT_EQ(two.GetAsset("pear").size, QSizeF(30, 10));
        // This loader asked for the pear only, although the whole bundle is in memory.
        EXPECT_TRUE(two.GetAsset("apple").empty());
    }
    one.LoadAllAssetAsync("more"); // of equal names the first stays
    one.LoadAllAssetAsync("never downloaded");
    frames.test(3);
    EXPECT_EQ(one.GetAsset("apple").size, QSizeF(20, 10));
    cache.RemoveUnusedAssetBundle();
    // The second loader gave up its hold at the end of its block. The cache and the first one
    // remain, so sweeping spares the bundle.
    EXPECT_EQ(cache.RetainCount("icons"), 2);
    one.Release();
    // Only the cache's own hold is left, and that does not keep a bundle from being swept.
    EXPECT_EQ(cache.RetainCount("icons"), 1);
    cache.RemoveUnusedAssetBundle();
    EXPECT_FALSE(cache.IsLoaded("icons"));
}

TEST_F(BundleTest, DamagedOneIsForgottenSoThatItIsFetchedAgain) {
    const auto bundle = install("icons", pack({{"apple", 20}}));
    const auto file = BundleCache::file(bundle.name, bundle.assetHash);
    // Changes one byte after the checksum was recorded. The temporary stream closes at the end of
    // the statement, which writes the byte out before loading starts.
    std::fstream(file, std::ios::in | std::ios::out | std::ios::binary).seekp(200).put('!');
    AssetBundleLoader<Sprite> first, second;
    bool ended = false;
    first.LoadAllAssetAsync("icons");
    // Loader and flag are passed as parameters because this lambda is gone after the statement,
    // while the coroutine still waits. References are enough, since both live until the end of the
    // test.
    mine.start([](auto& loader, bool& ended) -> Task<> {
        EXPECT_TRUE((co_await loader.LoadAssetAsync("icons", "apple")).empty());
        ended = true;
    }(second, ended));
    frames.test(3);
    EXPECT_TRUE(ended); // who waited for the same bundle goes on
    // The record and the file must both go: with either left, the bundle would still pass for
    // downloaded.
    EXPECT_FALSE(bundles.Exist("icons"));
    EXPECT_FALSE(fs::exists(file));
}

TEST_F(BundleTest, TablesThatLeadOutOfTheFileAreNotFollowed) {
    const std::string whole = pack({{"apple", 20}, {"pear", 30}});
    // A fixed seed makes the same 300 damaged files in every run.
    std::mt19937 chance(1);
    int refused = 0;
    for (int i = 0; i < 300; i++) {
        std::string bytes = whole;
        for (int n = 0; n < 3; n++) { // the header and, at the end, names and nodes
            // Hits bytes 4 to 19 or one of the last 120.
            const size_t at = chance() % 2 ? 4 + chance() % 16 : bytes.size() - 1 - chance() % 120;
            bytes[at] = char(chance());
        }
        // The checksum is taken from the altered bytes and therefore matches. So the check of the
        // tables has to refuse the file, not the check of the download.
        install("hostile", bytes);
        AssetBundleLoader<Sprite> loader;
        loader.LoadAllAssetAsync("hostile");
        frames.test(2);
        // A change may also do no harm, so a bundle that loads is no failure; what matters is that
        // reading it stays within the file.
        refused += !AssetBundleCaching::Instance().IsLoaded("hostile");
        loader.Release();
        // All rounds use the same name. Without this, the next one would find the old bundle still
        // in memory.
        AssetBundleCaching::Instance().RemoveUnusedAssetBundle();
    }
    EXPECT_GT(refused, 100);
}

TEST_F(BundleTest, DownloadsThreeAtOnceAndKeepsWhatArrived) {
    std::vector<AssetBundleManifestInfo> wanted;
    for (int i = 0; i < 7; i++) wanted.push_back(offer("bundle" + std::to_string(i), "data " + std::to_string(i)));
    std::string lost = address(info("bundle4", hashes[0], "data 4").localUri());
    // The damaged data is as long as the real one, so only the checksum can tell.
    const std::string whole = std::exchange(content[lost], "data ?"); // damaged on its way

    AssetBundleDownloader downloader(AppEnvironment::AssetRoot());
    std::vector<size_t> batches;
    int complete = 0, failed = 0, count = 0;
    downloader.OnDownloadAssetBundle().subscribe(mine, [&](auto& infos) {
        batches.push_back(infos.size());
        // Keeping the record is left to the subscriber; the second run relies on it to know what
        // is already there.
        bundles.AddDownloadedAssetBundle(infos);
    });
    downloader.OnComplete().subscribe(mine, [&] { complete++; });
    downloader.OnFailedDownloadAssetBundle().subscribe(mine, [&] { failed++; });
    downloader.OnUpdate().subscribe(mine, [&](auto& progress) { count = progress.DownloadedCount; });
    downloader.StartDownload(wanted);
    frames.test(60);
    EXPECT_EQ(mostAtOnce, 3);
    // Bundles are reported in groups of up to three, and the damaged one is missing from the
    // second. The failure ends the run with five of seven done.
    EXPECT_EQ(batches, (std::vector<size_t>{3, 2}));
    EXPECT_EQ(std::tuple(complete, failed, count), std::tuple(0, 1, 5));
    EXPECT_FALSE(bundles.Exist("bundle4"));

    content[lost] = whole;
    asked.clear();
    downloader.StartDownload(wanted); // what is there is not fetched again
    frames.test(90);
    EXPECT_EQ(std::tuple(complete, failed, count), std::tuple(1, 1, 7));
    // The information of all seven is asked for again, but only the two bundles still missing are
    // fetched. The progress nevertheless counts to seven, including those already there.
    EXPECT_EQ(asked.size(), 7 + 2u);
}

TEST_F(BundleTest, WhatCannotBeKeptHasFailed) {
    const struct {
        const char* what;
        std::string information;
        bool full;
    } cases[] = {
        {"no answer", "", false},
        {"no JSON", "<html>", false},
        {"a hash that leads elsewhere", R"({"name":"x","assetHash":"../../../../elsewhere","crc":0})", false},
        {"no room on the disk", "", true}};
    for (auto& c : cases) {
        SCOPED_TRACE(c.what);
        // Offered anew each time, since a case may have cleared or replaced what the server has.
        // The name itself also leads out of the folder.
        auto manifest = offer("../../x", "data");
        // Has to be asked first: this case has no information text either and would otherwise be
        // taken for the missing answer. A plain file in place of the data folder makes storing
        // impossible.
        if (c.full) std::ofstream(outside.dataFolder) << "a file where the folder should be";
        else if (c.information.empty()) content.clear();
        else content[address(manifest.FileName)] = c.information;
        AssetBundleDownloader downloader(AppEnvironment::AssetRoot());
        int failed = 0;
        downloader.OnFailedDownloadAssetBundle().subscribe(mine, [&] { failed++; });
        downloader.StartDownload({manifest});
        frames.test(20);
        // Whatever the cause, the failure is reported exactly once.
        EXPECT_EQ(failed, 1);
    }
}
