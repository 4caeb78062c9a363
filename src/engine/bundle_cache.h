#pragma once
#include "data/asset_bundles.h"
#include <filesystem>

// The downloaded bundles on the disk. Each lies in a folder named after a digest of its name, under the hash of its
// content: whatever a server calls its bundles, no name of its making becomes a path.
namespace BundleCache {
std::filesystem::path file(const std::string& name, const std::string& hash); // empty when this is no hash
bool holds(const std::string& name, const std::string& hash);
bool sound(const std::filesystem::path& file, uint32_t crc); // whole and unchanged
bool store(const AssetBundleInfo& bundle, const std::string& data);
void remove(const std::string& name); // every version
void clear();
} // namespace BundleCache
