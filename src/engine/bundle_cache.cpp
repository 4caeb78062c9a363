/*
 * Keeps one version of each bundle on the disk and checks files by their CRC-32. The path is built
 * in one place from the digest of the name and the content hash, and storing and looking up both
 * go through it.
 */
#include "bundle_cache.h"
#include "base/crypto.h"
#include "base/files.h"
#include "base/log.h"
#include "base/outside.h"
#include <fstream>
#include <vector>
#include <zlib.h>

namespace fs = std::filesystem;

static fs::path folder() { return fs::path(outside.dataFolder) / "bundles"; }
static fs::path folder(const std::string& name) { return folder() / crypto::md5(name + "contentcache1000"); }

fs::path BundleCache::file(const std::string& name, const std::string& hash) {
    // Just 32 hexadecimal digits pass, so a hash can hold neither separators nor dots and cannot
    // lead out of its folder.
    const bool valid = hash.size() == 32 && hash.find_first_not_of("0123456789abcdefABCDEF") == std::string::npos;
    return valid ? folder(name) / hash : fs::path();
}

bool BundleCache::holds(const std::string& name, const std::string& hash) { return files::exists(file(name, hash)); }

bool BundleCache::sound(const fs::path& file, uint32_t crc) {
    std::ifstream in(file, std::ios::binary);
    std::vector<char> piece(1 << 18);
    uLong sum = crc32(0, nullptr, 0);
    // The last read usually fails for want of bytes but still delivers some: 300,000 bytes come as
    // 262,144 and 37,856.
    while (in.read(piece.data(), std::streamsize(piece.size())), in.gcount() > 0)
        sum = crc32(sum, reinterpret_cast<const Bytef*>(piece.data()), uInt(in.gcount()));
    // A file that is missing or breaks off with a read error does not reach its end and is refused
    // whatever the sum.
    return in.eof() && sum == crc;
}

bool BundleCache::store(const AssetBundleInfo& bundle, const std::string& data) {
    const fs::path to = file(bundle.name, bundle.assetHash);
    const uLong sum = crc32_z(0, reinterpret_cast<const Bytef*>(data.data()), data.size());
    if (to.empty() || sum != bundle.crc || !files::write(to, data, false)) return false;
    std::error_code failure;
    // Older versions go after the new one is written, so a failed write leaves them in place.
    for (auto& older : fs::directory_iterator(to.parent_path(), failure))
        if (older.path() != to) fs::remove(older, failure);
    return true;
}

void BundleCache::remove(const std::string& name) {
    std::error_code failure;
    fs::remove_all(folder(name), failure);
}

void BundleCache::clear() {
    std::error_code failure;
    fs::remove_all(folder(), failure);
    if (failure) logWarning("The downloaded bundles cannot be removed: ", failure.message());
}
