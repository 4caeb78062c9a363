#include "bundle_cache.h"
#include "base/log.h"
#include "base/outside.h"
#include <algorithm>
#include <fstream>
#include <vector>
#include <zlib.h>

namespace fs = std::filesystem;

static fs::path folder() { return fs::path(outside.dataFolder) / "bundles"; }

static bool isHash(const std::string& text) {
    return text.size() == 32 && text.find_first_not_of("0123456789abcdefABCDEF") == std::string::npos;
}

fs::path BundleCache::file(const std::string& name, const std::string& hash) {
    return isHash(name) && isHash(hash) ? folder() / name / hash : fs::path();
}

bool BundleCache::holds(const std::string& name, const std::string& hash) {
    std::error_code none;
    return fs::is_regular_file(file(name, hash), none);
}

bool BundleCache::sound(const fs::path& file, uint32_t crc) {
    std::ifstream in(file, std::ios::binary);
    std::vector<char> piece(1 << 18);
    uLong sum = crc32(0, nullptr, 0);
    while (in.read(piece.data(), std::streamsize(piece.size())), in.gcount() > 0)
        sum = crc32(sum, reinterpret_cast<const Bytef*>(piece.data()), uInt(in.gcount()));
    return in.eof() && sum == crc;
}

bool BundleCache::store(const std::string& name, const std::string& hash, uint32_t crc, const std::string& data) {
    const fs::path to = file(name, hash), unfinished = fs::path(to) += ".new";
    if (to.empty()) return false;
    std::error_code failure;
    fs::create_directories(to.parent_path(), failure);
    bool written = false;
    {
        std::ofstream out(unfinished, std::ios::binary);
        written = bool(out.write(data.data(), std::streamsize(data.size())).flush());
    }
    written = written && sound(unfinished, crc);
    if (written) fs::rename(unfinished, to, failure);
    if (written && !failure) return true;
    fs::remove(unfinished, failure);
    return false;
}

void BundleCache::remove(const std::string& name) {
    std::error_code failure;
    if (isHash(name)) fs::remove_all(folder() / name, failure);
}

void BundleCache::clear() {
    std::error_code failure;
    fs::remove_all(folder(), failure);
    if (failure) logWarning("The downloaded bundles cannot be removed: ", failure.message());
}
