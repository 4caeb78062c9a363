/*
 * Decides which content bundles have to be fetched, by comparing what the server offers with what
 * is on the device. Names from the server are split into bundle and hash, and a bundle counts as
 * current when both sides have the same hash.
 */
#include "asset_bundles.h"
#include "local_data.h"

AssetBundleManifestInfo AssetBundleManifestInfo::from(const std::string& fileName, int32_t size) {
    AssetBundleManifestInfo info{.FileName = fileName, .AssetSize = size};
    // "food_icon-0a1b-x" has dashes at 9 and 14, which gives the name food_icon and the hash 0a1b.
    // Without a second dash the hash stays empty, without a first one the name does too.
    const size_t first = fileName.find('-');
    if (first == std::string::npos) return info;
    info.AssetBundleName = fileName.substr(0, first);
    const size_t second = fileName.find('-', first + 1);
    if (second != std::string::npos) info.AssetHash = fileName.substr(first + 1, second - first - 1);
    return info;
}

bool AssetBundleSave::IsNeedDownloadAssetBundle(const AssetBundleManifestInfo& entry) const {
    auto* downloaded = _downloadedAssets.find(entry.AssetBundleName);
    // Hashes have no order, so a difference in either direction means a download.
    return !downloaded || downloaded->assetHash != entry.AssetHash;
}

std::vector<AssetBundleManifestInfo> AssetBundleSave::GetAssetListNeedToDownload() const {
    std::vector<AssetBundleManifestInfo> missing;
    for (auto& [name, entry] : _newManifests)
        if (IsNeedDownloadAssetBundle(entry)) missing.push_back(entry);
    return missing;
}

void AssetBundleSave::AddDownloadedAssetBundle(const std::vector<AssetBundleInfo>& list) {
    // An older entry of the same name is overwritten. Its hash then matches the manifest and the
    // bundle leaves the list of missing ones. This changes memory only, until Save.
    for (auto& info : list) _downloadedAssets[info.name] = info;
}

bool AssetBundleSave::Save() const { return LocalData::Save(*this, LocalSavePath::AssetBundle, false); }

std::string AssetBundleName::SdCharacter(std::string id) {
    // Shifts ASCII capitals alone, whatever the locale: "Ab01" becomes "sd_ab01".
    for (char& c : id)
        if (c >= 'A' && c <= 'Z') c = char(c + 32);
    return "sd_" + id;
}
