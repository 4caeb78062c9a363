#include "local_data.h"
#include "base/files.h"
#include "base/gzip.h"
#include "base/log.h"
#include <cstdio>
#include <map>

static std::string pathOf(const std::string& fileName, const std::string& folder) {
    return LocalSavePath::PersistentSavePath(folder) + "/" + fileName;
}

struct Waiting {
    std::string bytes;
    bool flush;
};
static std::map<std::string, Waiting>& waiting() { // what could not be written, for want of room perhaps
    static std::map<std::string, Waiting> files;
    return files;
}

static bool there(const std::string& path) { return waiting().contains(path) || files::exists(path); }

static bool readFrom(const std::string& path, JsonOut record) {
    const auto newer = waiting().find(path);
    const auto file = newer != waiting().end() ? newer->second.bytes : files::read(path);
    const auto plain = file ? crypto::decrypt(*file) : std::nullopt;
    if (plain && unpack(*plain, record)) return true;
    record.renew(record.data); // what was read before the damage
    return false;
}

// A damaged file is never lost: somebody may still read the player's account out of it.
static std::string aside(const std::string& path, int n) {
    return path + ".damaged" + (n > 1 ? std::to_string(n) : "");
}
static void keepAside(const std::string& path) {
    int n = 1;
    while (files::exists(aside(path, n))) ++n;
    const std::string other = aside(path, n);
    logError(path, " is damaged; it is kept as ", other);
    std::rename(path.c_str(), other.c_str());
}

namespace LocalData {
bool Save(JsonIn record, const std::string& fileName, const std::string& folder, bool flush) {
    const std::string path = pathOf(fileName, folder);
    waiting()[path] = {crypto::encrypt(pack(record)), flush};
    std::erase_if(waiting(),
                  [](auto& file) { return files::write(file.first, file.second.bytes, file.second.flush); });
    const bool saved = !waiting().contains(path);
    if (!saved) logError(path, " could not be written; the next save tries again");
    return saved;
}

bool LoadInto(JsonOut record, const std::string& fileName, const std::string& folder) {
    const std::string path = pathOf(fileName, folder), temporary = path + ".tmp";
    if (there(path) && readFrom(path, record)) return true;
    // A save that was cut off just before its last step left the whole file beside it.
    const bool found = files::exists(temporary) && readFrom(temporary, record);
    if (folder.empty() && files::exists(path)) keepAside(path); // the folders hold what the server sends again
    if (found) std::rename(temporary.c_str(), path.c_str());
    return found;
}

bool Exist(const std::string& fileName) { return there(pathOf(fileName, "")); }
bool Waits(const std::string& fileName) { return waiting().contains(pathOf(fileName, "")); }
bool IsFull() { return !waiting().empty(); }
bool WasDamaged(const std::string& fileName) { return files::exists(aside(pathOf(fileName, ""), 1)); }
void Delete(const std::string& fileName) {
    const std::string path = pathOf(fileName, "");
    waiting().erase(path);
    files::remove(path);
    files::remove(path + ".tmp"); // or the deleted record would come back
    for (int n = 1; files::exists(aside(path, n)); ++n) files::remove(aside(path, n));
}

std::string ToCompressedBase64(JsonIn record) { return crypto::base64(gzip(pack(record))); }
bool FromCompressedBase64(const std::string& text, JsonOut record) {
    const auto compressed = crypto::fromBase64(text);
    const auto plain = compressed ? gunzip(*compressed) : std::nullopt;
    return plain && unpack(*plain, record);
}
} // namespace LocalData
