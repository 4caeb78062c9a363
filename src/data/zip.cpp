/*
 * Unpacks an archive held in memory into pairs of name and content, and gives up as a whole at the
 * first entry that can't be read in full. Number and declared sizes are checked before memory is
 * taken for the content.
 */
#include "zip.h"
#include <memory>
#include <zip.h>

std::optional<std::vector<std::pair<std::string, std::string>>> unzip(const std::string& archive) {
    constexpr zip_uint64_t most = 256 << 20;
    constexpr zip_int64_t mostFiles = 10000;
    if (archive.empty()) return {}; // the library takes it for an archive without files
    // The 0 leaves the buffer with the caller: the library reads straight from it, so it has to
    // outlive the opened archive.
    zip_source_t* source = zip_source_buffer_create(archive.data(), archive.size(), 0, nullptr);
    if (!source) return {};
    std::unique_ptr<zip_t, decltype(&zip_discard)> zip(
        zip_open_from_source(source, ZIP_RDONLY | ZIP_CHECKCONS, nullptr), zip_discard);
    if (!zip) {
        // Only a successful open takes over the source; after a failure it still has to be freed
        // here.
        zip_source_free(source);
        return {};
    }
    const zip_int64_t count = zip_get_num_entries(zip.get(), 0);
    if (count > mostFiles) return {};
    std::vector<std::pair<std::string, std::string>> entries;
    zip_uint64_t whole = 0;
    for (zip_int64_t i = 0; i < count; ++i) {
        zip_stat_t info;
        constexpr zip_uint64_t needed = ZIP_STAT_NAME | ZIP_STAT_SIZE;
        if (zip_stat_index(zip.get(), zip_uint64_t(i), 0, &info) || (info.valid & needed) != needed) return {};
        // Compared as a remainder because the sum could overflow. The running total never exceeds
        // the limit, so the subtraction can't wrap.
        if (info.size > most - whole) return {};
        whole += info.size;
        std::string text(info.size, '\0');
        std::unique_ptr<zip_file_t, decltype(&zip_fclose)> file(zip_fopen_index(zip.get(), zip_uint64_t(i), 0),
                                                                zip_fclose);
        if (!file || zip_fread(file.get(), text.data(), info.size) != zip_int64_t(info.size)) return {};
        // One more read runs the checksum over what was read.
        char beyond;
        if (zip_fread(file.get(), &beyond, 1) != 0) return {};
        // A UTF-8 byte order mark is dropped, so that parsers get the text from its first real
        // character.
        if (text.starts_with("\xEF\xBB\xBF")) text.erase(0, 3);
        if (const std::string name = info.name; !name.ends_with('/')) entries.emplace_back(name, std::move(text));
    }
    return entries;
}
