/*
 * Mounts cached bundle files as Qt resources, finds and reads assets in them and keeps the table
 * of loaded bundles. A request joins a load of the same name that is under way or starts one; the
 * load checks checksum and structure on a worker thread, then mounts the file under a root made of
 * its content hash. Assets are read by paths below that root, so they need the mount. A failed
 * load only logs: whoever waited finds the bundle absent from the table.
 */
#include "bundles.h"
#include "base/files.h"
#include "base/log.h"
#include "bundle_cache.h"
#include "worker.h"
#include <QDir>
#include <QImageReader>
#include <QJsonArray>
#include <QJsonDocument>
#include <QResource>

static QByteArray read(const QString& path) {
    QFile file(path);
    return file.open(QFile::ReadOnly) ? file.readAll() : QByteArray();
}

// Qt follows the tables inside a resource file blindly. This one came from elsewhere: every node, name and content
// has to lie within it before it is mounted.
static bool wellFormed(const std::string& file) {
    const auto number = [&](uint64_t at, int bytes) {
        uint64_t value = 0;
        // Big-endian: the bytes 0, 0, 1, 2 make 258. Past the end of the file each byte reads as
        // 0xff, so a missing offset becomes huge and fails the range checks.
        for (int i = 0; i < bytes; i++) value = value << 8 | (at + i < file.size() ? uint8_t(file[at + i]) : 0xff);
        return value;
    };
    // Subtracts only after the first comparison, so no sum of position and size can overflow.
    const auto fits = [&](uint64_t at, uint64_t size) { return at <= file.size() && size <= file.size() - at; };
    const uint64_t version = number(4, 4), tree = number(8, 4), contents = number(12, 4), names = number(16, 4);
    const uint64_t nodeSize = version >= 2 ? 22 : 14;
    if (!file.starts_with("qres") || version < 1 || version > 3) return false;
    for (uint64_t node = 0, count = 1; node < count; node++) {
        const uint64_t at = tree + node * nodeSize, name = names + number(at, 4);
        // A name is a length in characters, four more bytes and two bytes per character: 5
        // characters take 16 bytes.
        if (!fits(at, nodeSize) || !fits(name, 6) || !fits(name + 6, number(name, 2) * 2)) return false;
        if (number(at + 4, 2) & 2) { // a folder: its children follow all that came before
            const uint64_t children = number(at + 6, 4), first = number(at + 10, 4);
            // Children must begin right at count, so no node is reached twice and no folder can
            // point back to an earlier one. A root with 2 children has them at 1 and 2; if node 1
            // is a folder, its own begin at 3.
            if (children > 0 && first != count) return false;
            count += children;
            if (!fits(tree, count * nodeSize)) return false;
        } else {
            const uint64_t content = contents + number(at + 10, 4);
            if (!fits(content, 4) || !fits(content + 4, number(content, 4))) return false;
        }
    }
    return true;
}

Bundle::Bundle(const QString& file, const QString& root)
    : _file(file), _root(root), _mounted(QResource::registerResource(file, root)),
      _notes(QJsonDocument::fromJson(read(":" + root + "/pictures.json")).object()) {}

Bundle::~Bundle() {
    if (_mounted) QResource::unregisterResource(_file, _root);
}

QString Bundle::find(const std::string& asset, const QStringList& endings) const {
    const QString name = QString::fromStdString(asset);
    if (name.contains("..")) return {};
    for (auto& ending : endings)
        if (const QString path = ":" + _root + "/" + name + "." + ending; QFile::exists(path)) return path;
    return {};
}

QStringList Bundle::all(const QStringList& endings) const {
    QStringList paths;
    // Looks in the top folder alone, sorted by name. Only the last ending counts: "a.b.png" is a
    // "png".
    for (auto& file : QDir(":" + _root).entryList(QDir::Files, QDir::Name))
        if (endings.contains(file.section('.', -1))) paths << ":" + _root + "/" + file;
    return paths;
}

// A picture is as large as its pixels and held in its middle, unless the bundle notes otherwise:
// {"name": {"size": [w, h], "pivot": [x, y]}}
Sprite AssetType<Sprite>::read(const Bundle& bundle, const QString& path, const std::string& name) {
    const auto notes = bundle.notes()[QString::fromStdString(name)].toObject();
    const auto pair = [&](const char* key) {
        const auto values = notes[key].toArray();
        return QPointF(values.at(0).toDouble(), values.at(1).toDouble());
    };
    const QPointF size = pair("size");
    // The path starts with a colon, so this makes a "qrc:" address, while QImageReader below takes
    // the path as it is.
    Sprite sprite{"qrc" + path, QSizeF(size.x(), size.y())};
    if (sprite.size.isEmpty()) sprite.size = QImageReader(path).size();
    if (sprite.size.isEmpty()) return {}; // no picture
    // Asks whether a pivot is noted, not whether it is zero, since (0, 0) is a valid one. A 200 by
    // 100 picture without a note gets (100, 50).
    sprite.pivot = notes.contains("pivot") ? pair("pivot") : QPointF(sprite.size.width(), sprite.size.height()) / 2;
    return sprite;
}

AudioClip AssetType<AudioClip>::read(const Bundle&, const QString& path, const std::string& name) {
    return AudioClip(name, ::read(path));
}

AssetBundleCaching& AssetBundleCaching::Instance() {
    static AssetBundleCaching instance;
    return instance;
}

int AssetBundleCaching::RetainCount(const std::string& name) const {
    auto found = _loadedAssetBundle.find(name);
    return found == _loadedAssetBundle.end() ? 0 : found->second->RetainCount;
}

Task<> AssetBundleCaching::LoadAssetBundle(std::string name) {
    if (IsLoaded(name)) co_return;
    if (!IsLoading(name)) {
        const auto loading = on(_loads, load(name));
        // A load that ended at once has already erased its name; entering it now would leave an
        // entry that nothing removes.
        if (loading.done()) co_return;
        _loadingAssetBundle.emplace(name, loading);
    }
    // A copy, because load erases the table's entry while callers still wait on it.
    auto loading = _loadingAssetBundle.at(name);
    co_await loading;
}

Task<> AssetBundleCaching::load(std::string name) {
    const auto* known = Downloaded->_downloadedAssets.find(name);
    if (!known) co_return;
    // Copied before the wait, as the record may change or vanish while the file is checked.
    const AssetBundleInfo info = *known;
    const auto file = BundleCache::file(name, info.assetHash);
    const bool sound = co_await inBackground([file, crc = info.crc] {
        // The structure is looked at only when the checksum matches.
        return BundleCache::sound(file, crc) && wellFormed(files::read(file).value_or(""));
    });
    BundlePtr bundle;
    if (sound)
        bundle = std::make_shared<Bundle>(QString::fromStdString(file.string()),
                                          "/bundles/" + QString::fromStdString(info.assetHash));
    // Erased whatever the outcome, so that a later request can start a new load.
    _loadingAssetBundle.erase(name);
    if (bundle && bundle->valid()) {
        _loadedAssetBundle[name] = std::make_shared<ReferenceCounter<BundlePtr>>(std::move(bundle));
        co_return;
    }
    logWarning("The bundle \"", name, "\" is damaged or gone; it will be fetched again.");
    // File and record go together; until it is downloaded again, a load of this name ends at the
    // missing record.
    BundleCache::remove(name);
    Downloaded->forget(name);
}

void AssetBundleCaching::RemoveUnusedAssetBundle() {
    // Erasing gives up the table's hold; the file is unmounted when the last pointer to its Bundle
    // goes.
    std::erase_if(_loadedAssetBundle, [](auto& entry) { return entry.second->RetainCount == 1; });
}
