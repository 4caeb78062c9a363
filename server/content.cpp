/*
 * Reads what the content builder made and hands it to clients. The constructor loads the archive,
 * its digest and the bundle list into memory and fills the game's global tables from the same
 * bytes; it throws when a needed file is missing or damaged. refresh repeats this when the files'
 * times have changed. Bundles and pages are read from disk for each request, after fileFor has
 * turned the address into a path.
 */
#include "content.h"
#include "api/app_environment.h"
#include "base/crypto.h"
#include "base/files.h"
#include "base/json.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "http_server.h"
#include <chrono>
#include <stdexcept>

namespace fs = std::filesystem;

RECORD(ArchiveFile, (int, updated_at)) // archive.json

static std::string read(const fs::path& file) {
    auto text = files::read(file);
    if (text) return std::move(*text);
    throw std::runtime_error("The game's content lacks " + file.string() +
                             ". Make it with: python3 content/build.py");
}

[[noreturn]] static void damaged(const std::string& what) {
    throw std::runtime_error(what + " is damaged. Make the content anew with: python3 content/build.py");
}

// The rules read the same tables as the game, from the very archive that it gets.
static void loadTables(const std::string& archive) {
    RemoteMasterData files;
    if (!files.read(archive) || !DataManager::Master.Update(files)) damaged("The game's archive");
}

static fs::file_time_type lastBuilt(const fs::path& folder) {
    std::error_code missing;
    // A missing file yields the smallest time there is, so the other one decides.
    return std::max(fs::last_write_time(folder / "archive.json", missing),
                    fs::last_write_time(folder / "manifest.json", missing));
}

// The time is taken before the files are read. If the builder writes in between, the next refresh
// sees a different time and reads again.
Content::Content(fs::path folder) : _folder(fs::absolute(folder)), _readAt(lastBuilt(_folder)) {
    ArchiveFile made;
    // GameServer::play takes 0 in a request to mean that no version is given, so 0 cannot be a
    // version here.
    if (!fromJson(read(_folder / "archive.json"), made) || made.updated_at <= 0)
        damaged((_folder / "archive.json").string());
    archiveUpdatedAt = made.updated_at;
    archive = read(_folder / "archive.zip");
    archiveHash = crypto::md5(archive);
    loadTables(archive);
    // The manifest may be absent; then the list of bundles stays as it was made, empty.
    if (fs::exists(_folder / "manifest.json") && !fromJson(read(_folder / "manifest.json"), bundles))
        damaged((_folder / "manifest.json").string());
}

void Content::refresh() {
    if (lastBuilt(_folder) == _readAt) return;
    // The new object is complete before it is assigned. If its constructor throws, the members
    // here keep their values, and the old _readAt makes the next call try again.
    try {
        *this = Content(_folder);
    } catch (const std::exception& error) { // the builder is still at it
        logWarning("The old content stays: ", error.what());
    }
}

std::string Content::newPlayer() const { return read(_folder / "players/new.json"); }

// Where an address leads. Bundles and pages have folders of their own; the rest of the content is not for clients.
static fs::path fileFor(const fs::path& content, const std::string& path) {
    for (auto& [address, folder] :
         {std::pair(AppEnvironment::AssetRoot() + "/", "bundles"), {AppEnvironment::NoticeRoot() + "/", "pages"}}) {
        if (!path.starts_with(address)) continue;
        std::error_code missing;
        const fs::path root = fs::canonical(content / folder, missing);
        if (missing) continue; // the rest would be looked for in any folder
        // Resolves links and "..", and reports an error for a file that does not exist. A rest
        // that begins with a slash would replace root altogether, which the next line notices.
        const fs::path file = fs::canonical(root / path.substr(address.size()), missing);
        // Compares whole parts of the path, so with the root /c/bundles the file /c/bundles2/x is
        // outside, though its text begins alike.
        const bool inside = std::mismatch(root.begin(), root.end(), file.begin(), file.end()).first == root.end();
        if (!missing && inside && fs::is_regular_file(file, missing)) return file;
    }
    return {};
}

static std::string typeOf(const fs::path& file) {
    const std::string ending = file.extension().string();
    if (ending == ".html") return "text/html; charset=utf-8";
    if (ending == ".txt") return "text/plain; charset=utf-8";
    if (ending == ".svg") return "image/svg+xml";
    if (ending == ".png") return "image/png";
    if (ending == ".jpg") return "image/jpeg";
    return "application/octet-stream";
}

static int64_t changedAt(const fs::path& file) {
    std::error_code missing;
    const auto time = std::chrono::file_clock::to_sys(fs::last_write_time(file, missing));
    // HTTP dates carry whole seconds. A file changed at 10.7 is dated 10, and the client that
    // sends 10 back gets a 304.
    return std::chrono::floor<std::chrono::seconds>(time).time_since_epoch().count();
}

Reply Content::file(const Asked& asked) const {
    // Comes from memory, so it fits archiveHash and archiveUpdatedAt even when the builder has
    // since written a newer one.
    if (asked.path == "/archive.zip") return {.body = archive, .type = "application/zip"};
    const fs::path file = fileFor(_folder, asked.path);
    if (file.empty()) return {.status = 404, .type = "text/plain"};
    const int64_t changed = changedAt(file);
    const std::string date = DateUtil::HttpDate(changed);
    const std::string* known = asked.header("If-Modified-Since");
    if (known && changed <= DateUtil::FromHttpDate(*known))
        return {.status = 304, .headers = {{"Last-Modified", date}}};
    return {.body = read(file), .type = typeOf(file), .headers = {{"Last-Modified", date}}};
}
