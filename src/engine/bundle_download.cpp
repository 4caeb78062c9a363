/*
 * Brings the bundles of a list of manifests into the disk cache, batch by batch, and tells its
 * progress through streams. For each manifest a JSON description comes first; its hash and
 * checksum decide whether the cached file will do or the data has to be fetched. A failed fetch
 * adds nothing to the list of its batch, and the loop recognises the failure by the count, ending
 * the download without completion.
 */
#include "bundle_download.h"
#include "base/json.h"
#include "base/log.h"
#include "base/outside.h"
#include "bundle_cache.h"
#include "worker.h"

int64_t AssetBundleDownloader::TotalSize(const std::vector<AssetBundleManifestInfo>& manifests) {
    int64_t size = 0;
    for (auto& manifest : manifests) size += manifest.AssetSize;
    return size;
}

Task<> AssetBundleDownloader::download(std::vector<AssetBundleManifestInfo> manifests) {
    _downloadProgress = {int(manifests.size())};
    _onUpdate.push(_downloadProgress);
    for (size_t next = 0; next < manifests.size();) {
        // Seven manifests make batches of 3, 3 and 1.
        const size_t end = std::min(next + AtOnce, manifests.size()), wanted = end - next;
        // The fetches of the batch write into this list by reference, so it may not go before all
        // of them have ended.
        std::vector<AssetBundleInfo> arrived;
        std::vector<Task<>> batch;
        for (; next < end; ++next) batch.push_back(fetch(manifests[next], arrived));
        co_await all(std::move(batch));
        _onDownloadAssetBundle.push(arrived);
        if (arrived.size() < wanted) {
            _onFailedDownloadAssetBundle.push();
            co_return;
        }
    }
    co_await delay(0.5);
    _onComplete.push();
}

static Task<std::string> get(std::string url) { // empty when it failed
    const auto answer = co_await outside.http({.url = url,
                                               .timeout = 0,
                                               .silence = AssetBundleDownloader::Silence,
                                               .maxSize = AssetBundleDownloader::LargestBundle});
    if (answer.kind == HttpAnswer::Answered && answer.status == 200) co_return answer.body;
    logWarning("Not fetched: ", url, " (status ", answer.status, ")");
    co_return {};
}

Task<> AssetBundleDownloader::fetch(AssetBundleManifestInfo manifest, std::vector<AssetBundleInfo>& arrived) {
    AssetBundleInfo info;
    if (!fromJson(co_await get(_root + "/" + manifest.FileName), info)) co_return;
    const auto file = BundleCache::file(info.name, info.assetHash);
    // Checking reads the whole file, hence the worker thread.
    if (!co_await inBackground([file, crc = info.crc] { return BundleCache::sound(file, crc); })) {
        std::string data = co_await get(_root + "/" + info.localUri());
        if (!co_await inBackground([info, data = std::move(data)] { return BundleCache::store(info, data); })) {
            logWarning("The bundle \"", info.name, "\" arrived damaged or could not be written.");
            co_return;
        }
    }
    arrived.push_back(std::move(info));
    // Counts bundles found in the cache as well, so the progress reaches the total without any
    // download.
    ++_downloadProgress.DownloadedCount;
    _onUpdate.push(_downloadProgress);
}
