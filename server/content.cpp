#include "content.h"
#include "api/app_environment.h"
#include "base/crypto.h"
#include "base/find.h"
#include "base/json.h"
#include "base/log.h"
#include "data/data_manager.h"
#include "http_server.h"
#include <QDateTime>
#include <QFileInfo>
#include <QLocale>
#include <fstream>
#include <sstream>
#include <stdexcept>

namespace fs = std::filesystem;

RECORD(ArchiveFile, (int, updated_at)) // archive.json

static std::string read(const fs::path& file) {
    std::ifstream in(file, std::ios::binary);
    std::ostringstream text;
    text << in.rdbuf();
    if (!in || !text)
        throw std::runtime_error("The game's content lacks " + file.string() +
                                 ". Make it with: python3 content/build.py");
    return text.str();
}

// The rules read the same tables as the game, from the very archive that it gets.
static void loadTables(const std::string& archive) {
    RemoteMasterData files;
    if (!files.read(archive) || !DataManager::Master.Update(files))
        throw std::runtime_error(
            "The game's archive is damaged. Make the content anew with: python3 content/build.py");
}

static fs::file_time_type lastBuilt(const fs::path& folder) {
    std::error_code missing;
    return std::max(fs::last_write_time(folder / "archive.json", missing),
                    fs::last_write_time(folder / "manifest.json", missing));
}

Content::Content(fs::path folder) : _folder(fs::absolute(folder)), _readAt(lastBuilt(_folder)) {
    ArchiveFile made;
    if (!fromJson(read(_folder / "archive.json"), made) || made.updated_at <= 0)
        throw std::runtime_error((_folder / "archive.json").string() +
                                 " is damaged. Make the content anew with: python3 content/build.py");
    archiveUpdatedAt = made.updated_at;
    archive = read(_folder / "archive.zip");
    archiveHash = crypto::md5(archive);
    loadTables(archive);
    if (fs::exists(_folder / "manifest.json") && !fromJson(read(_folder / "manifest.json"), bundles))
        throw std::runtime_error((_folder / "manifest.json").string() +
                                 " is damaged. Make the content anew with: python3 content/build.py");
}

void Content::refresh() {
    if (lastBuilt(_folder) == _readAt) return;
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
        const fs::path file = fs::canonical(root / path.substr(address.size()), missing);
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

static const char* dateFormat = "ddd, dd MMM yyyy HH:mm:ss 'GMT'"; // of HTTP

Reply Content::file(const Asked& asked) const {
    if (asked.path == "/archive.zip") return {.body = archive, .type = "application/zip"};
    const fs::path file = fileFor(_folder, asked.path);
    if (file.empty()) return {.status = 404, .type = "text/plain"};
    const QDateTime changed = QFileInfo(QString::fromStdString(file.string())).lastModified().toUTC();
    const std::string date = QLocale::c().toString(changed, dateFormat).toStdString();
    if (const std::string* known = asked.header("if-modified-since")) {
        QDateTime since = QLocale::c().toDateTime(QString::fromStdString(*known), dateFormat);
        since.setTimeSpec(Qt::UTC);
        if (since.isValid() && changed.toSecsSinceEpoch() <= since.toSecsSinceEpoch())
            return {.status = 304, .headers = {{"Last-Modified", date}}};
    }
    return {.body = read(file), .type = typeOf(file), .headers = {{"Last-Modified", date}}};
}
