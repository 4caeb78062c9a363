/*
 * Reads and replaces whole files, reporting failure by an empty result or false instead of
 * throwing file system errors. write() lets put() fill a temporary file and then renames it over
 * the target, so readers see one complete version or the other.
 */
#include "files.h"
#include <cstdio>
#include <fcntl.h>
#include <filesystem>
#include <unistd.h>

namespace fs = std::filesystem;

namespace files {
bool exists(const std::string& path) {
    std::error_code ignored;
    return fs::is_regular_file(path, ignored);
}

std::optional<std::string> read(const std::string& path) {
    std::FILE* file = std::fopen(path.c_str(), "rb");
    if (!file) return {};
    std::string bytes;
    char part[65536];
    for (size_t n; (n = std::fread(part, 1, sizeof part, file)) > 0;) bytes.append(part, n);
    // A read error also ends the loop, as the end of the file does; without this check a part
    // would pass for the whole.
    const bool whole = !std::ferror(file);
    std::fclose(file);
    return whole ? std::optional(std::move(bytes)) : std::nullopt;
}

static bool put(const std::string& path, const std::string& bytes, bool flush) {
    // Only the owner may read or write a newly created file.
    const int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    if (file < 0) return false;
    size_t done = 0;
    // One call may take fewer bytes than asked, so the rest is offered again.
    while (done < bytes.size()) {
        const ssize_t n = ::write(file, bytes.data() + done, bytes.size() - done);
        if (n <= 0) break;
        done += size_t(n);
    }
    const bool flushed = !flush || ::fsync(file) == 0;
    // close() stands first so that it runs whatever else failed.
    return ::close(file) == 0 && flushed && done == bytes.size();
}

bool write(const std::string& path, const std::string& bytes, bool flush) {
    const fs::path folder = fs::path(path).parent_path();
    std::error_code fault;
    // The fault needs no check: without the folder, put() cannot open its file and reports it.
    if (!folder.empty()) fs::create_directories(folder, fault);
    // In the same folder, hence on the same file system, as rename() requires.
    const std::string temporary = path + ".tmp";
    if (!put(temporary, bytes, flush) || std::rename(temporary.c_str(), path.c_str()) != 0) {
        remove(temporary); // a full disk needs the room
        return false;
    }
    if (flush) { // the name, too, has to reach the disk
        if (const int f = ::open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC); f >= 0) {
            ::fsync(f);
            ::close(f);
        }
    }
    return true;
}

void remove(const std::string& path) {
    std::error_code ignored;
    fs::remove(path, ignored);
}
} // namespace files
