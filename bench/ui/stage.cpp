/*
 * Copies content bundles from the build folder into the game's cache, so that benchmarks find them
 * already downloaded. The bytes are stored before the user's records list the bundle.
 */
#include "stage.h"
#include "base/files.h"
#include "base/json.h"
#include "engine/bundle_cache.h"
#include "player/user_manager.h"
#include <filesystem>

std::vector<std::string> download(const std::string& prefix) {
    const std::string folder = TARVIK_BUILD "/content/bundles/";
    auto& bundles = UserManager::Instance().AssetBundle;
    std::vector<std::string> names;
    for (auto& file : std::filesystem::directory_iterator(folder)) {
        AssetBundleInfo info;
        const std::string name = file.path().filename();
        if (!name.starts_with(prefix) || !name.ends_with("-info") || !fromJson(*files::read(file.path()), info))
            continue;
        names.push_back(info.name);
        // A bundle that the device already has is not stored again, but its name is still
        // returned.
        if (bundles._downloadedAssets.find(info.name)) continue;
        BundleCache::store(info, *files::read(folder + info.localUri()));
        bundles.AddDownloadedAssetBundle({info});
    }
    return names;
}
