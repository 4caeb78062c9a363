/*
 * Builds a ZIP archive with libzip in a temporary file and returns its bytes.
 */
#pragma once
#include "base/files.h"
#include <string>
#include <utility>
#include <vector>
#include <zip.h>

// A ZIP archive in memory; `path` serves while it is made.
inline std::string archiveOf(const std::vector<std::pair<std::string, std::string>>& entries,
                             const std::string& path) {
    zip_t* zip = zip_open(path.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    for (auto& [name, text] : entries)
        zip_file_add(zip, name.c_str(), zip_source_buffer(zip, text.data(), text.size(), 0), ZIP_FL_ENC_UTF_8);
    // libzip reads the texts only now, and does not own them, so the entries must live until here.
    zip_close(zip);
    std::string bytes = files::read(path).value_or("");
    files::remove(path);
    return bytes;
}
