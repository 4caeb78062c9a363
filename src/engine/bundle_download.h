#pragma once
#include "base/task.h"
#include "data/asset_bundles.h"

struct AssetDownloadProgress {
    int TotalAsset = 0, DownloadedCount = 0;
    float ProgressRate() const { return TotalAsset > 0 ? float(DownloadedCount) / float(TotalAsset) : 0; }
    bool operator==(const AssetDownloadProgress&) const = default;
};

// Fetches bundles into the cache, three at a time. What arrived is told after each batch, also when another of it
// failed; a bundle that is already there whole is not fetched again.
class AssetBundleDownloader {
public:
    static constexpr size_t AtOnce = 3;
    static constexpr int Silence = 20;                // seconds without a byte, then the bundle has failed
    static constexpr int64_t LargestBundle = 1 << 30; // bytes

    Stream<> OnComplete() const { return _onComplete; }
    Stream<AssetDownloadProgress> OnUpdate() const { return _onUpdate; }
    Stream<> OnFailedDownloadAssetBundle() const { return _onFailedDownloadAssetBundle; }
    Stream<std::vector<AssetBundleInfo>> OnDownloadAssetBundle() const { return _onDownloadAssetBundle; }

    explicit AssetBundleDownloader(std::string root) : _root(std::move(root)) {} // where the bundles lie

    void StartDownload(std::vector<AssetBundleManifestInfo> requiredManifests) {
        _tasks.start(download(std::move(requiredManifests)));
    }
    void Cancel() { _tasks.end(); } // nothing more is told; so does the end of this object

    static int64_t TotalSize(const std::vector<AssetBundleManifestInfo>& manifests);

private:
    Task<> download(std::vector<AssetBundleManifestInfo> manifests);
    Task<> fetch(AssetBundleManifestInfo manifest, std::vector<AssetBundleInfo>& arrived);

    std::string _root;
    Subject<> _onComplete, _onFailedDownloadAssetBundle;
    Subject<AssetDownloadProgress> _onUpdate;
    Subject<std::vector<AssetBundleInfo>> _onDownloadAssetBundle;
    AssetDownloadProgress _downloadProgress;
    Owner _tasks;
};
