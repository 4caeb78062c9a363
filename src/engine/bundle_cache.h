#pragma once
#include <cstdint>
#include <filesystem>
#include <string>

// The downloaded bundles on the disk. A bundle is found by the name of its entry and the hash of its content, each 32
// hexadecimal digits: whatever a server calls its bundles, no name of its making becomes a path.
class BundleCache {
public:
    static std::filesystem::path file(const std::string& name, const std::string& hash); // empty for anything else
    static bool holds(const std::string& name, const std::string& hash);
    static bool sound(const std::filesystem::path& file, uint32_t crc); // whole and unchanged
    static bool store(const std::string& name, const std::string& hash, uint32_t crc, const std::string& data);
    static void remove(const std::string& name); // every version
    static void clear();
};
