#include "local_data.h"
#include "base/files.h"
#include "base/log.h"
#include <cstdio>

static std::string pathOf(const std::string& fileName, const std::string& folder) {
    return LocalSavePath::PersistentSavePath(folder) + "/" + fileName;
}

static bool readFrom(const std::string& path, JsonOut record) {
    const auto file = files::read(path);
    const auto plain = file ? crypto::decrypt(*file) : std::nullopt;
    return plain && unpack(*plain, record);
}

namespace LocalData {
bool Save(JsonIn record, const std::string& fileName, const std::string& folder, bool flush) {
    const bool saved = files::write(pathOf(fileName, folder), crypto::encrypt(pack(record)), flush);
    if (!saved) logError(fileName, " could not be written");
    return saved;
}

bool LoadInto(JsonOut record, const std::string& fileName, const std::string& folder) {
    const std::string path = pathOf(fileName, folder);
    const bool there = files::exists(path);
    if (there && readFrom(path, record)) return true;
    // A save that was cut off just before its last step left the whole file beside it.
    if (files::exists(path + ".tmp") && readFrom(path + ".tmp", record)) return true;
    if (there) {
        logError(fileName, " is damaged; it is kept as ", fileName, ".damaged");
        std::rename(path.c_str(), (path + ".damaged").c_str());
    }
    return false;
}

bool Exist(const std::string& fileName) { return files::exists(pathOf(fileName, "")); }
void Delete(const std::string& fileName) {
    files::remove(pathOf(fileName, ""));
    files::remove(pathOf(fileName, "") + ".tmp"); // or the deleted record would come back
}
} // namespace LocalData
