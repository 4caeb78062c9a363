// The first picture out of a bundle that nobody has opened yet: found, checked, mounted, decoded. The yardstick
// merely reads, checks and decodes the same file.
#include "engine/bundles.h"
#include "base/files.h"
#include "base/json.h"
#include "base/outside.h"
#include "engine/bundle_cache.h"
#include "support/headless.h"
#include <QDir>
#include <QImage>
#include <QTemporaryDir>
#include <benchmark/benchmark.h>
#include <zlib.h>

static const std::string asset = "sc_00101_base_normal";
static AssetBundleInfo bundle;

// Cutting off "qrc" leaves ":/…", the form in which QImage and QFile open resources.
static QImage decode(const Sprite& sprite) { return QImage(sprite.source.mid(3)); } // "qrc:/…"

// Runs the event loop until the call is done, sleeping between events instead of spinning.
static Sprite load(AssetBundleLoader<Sprite>& loader) {
    const auto call = loader.LoadAssetAsync(bundle.name, asset);
    while (!call.done()) QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    return call.state->value;
}

static void FirstPicture(benchmark::State& state) {
    for (auto _ : state) {
        AssetBundleLoader<Sprite> loader;
        if (decode(load(loader)).isNull()) return state.SkipWithError("no picture");
        // The clean-up is not timed. The loader lets go first, so that the bundle counts as unused
        // and the next round has to open it again.
        state.PauseTiming();
        loader.Release();
        AssetBundleCaching::Instance().RemoveUnusedAssetBundle();
        state.ResumeTiming();
    }
}
// Real time, because waiting in the event loop uses hardly any processor time.
BENCHMARK(FirstPicture)->Unit(benchmark::kMillisecond)->UseRealTime();

static void MerelyReadCheckAndDecode(benchmark::State& state) {
    // The encoded picture is fetched once through a loader, before the timing. The loop then reads
    // and checks the whole bundle file but decodes these bytes, so no mounting is counted.
    QByteArray picture;
    {
        AssetBundleLoader<Sprite> loader;
        QFile file(load(loader).source.mid(3));
        if (file.open(QFile::ReadOnly)) picture = file.readAll();
    }
    for (auto _ : state) {
        const auto data = files::read(BundleCache::file(bundle.name, bundle.assetHash)).value_or("");
        const bool sound = crc32_z(0, reinterpret_cast<const Bytef*>(data.data()), data.size()) == bundle.crc;
        if (!sound || QImage::fromData(picture).isNull()) return state.SkipWithError("no picture");
    }
}
BENCHMARK(MerelyReadCheckAndDecode)->Unit(benchmark::kMillisecond)->UseRealTime();

int main(int argc, char** argv) {
    HeadlessApplication app(argc, argv);
    benchmark::Initialize(&argc, argv);
    if (benchmark::ReportUnrecognizedArguments(argc, argv)) return 1;
    QTemporaryDir data;
    // Has to be set before the bundle is stored below, so that it goes to the temporary folder.
    outside.dataFolder = data.path().toStdString();
    const QDir content(TARVIK_BUILD "/content/bundles");
    const std::string info = content.filePath(content.entryList({"character_00101-*-info"}).value(0)).toStdString();
    // The order matters: the info file fills bundle, and store needs it. Dropping the five
    // characters of "-info" gives the name of the bundle file itself.
    if (!fromJson(files::read(info).value_or(""), bundle) ||
        !BundleCache::store(bundle, files::read(info.substr(0, info.size() - 5)).value_or("")))
        return std::fputs("The content is missing. Make it with: python3 content/build.py\n", stderr), 1;
    // Static, because Downloaded keeps its address.
    static AssetBundleSave bundles;
    bundles.AddDownloadedAssetBundle({bundle});
    AssetBundleCaching::Downloaded = &bundles;
    benchmark::RunSpecifiedBenchmarks();
}
