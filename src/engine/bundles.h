#pragma once
// Assets out of downloaded bundles, by bundle and asset name. A bundle is loaded once for everybody and stays until
// the title screen sweeps those that nobody holds any more.
//
//   AssetBundleLoader<Sprite> images;                          // a member of whoever shows them
//   co_await images.LoadAllAssetAsync(AssetBundleName::Shop);
//   icon->show(images.GetAsset("chest_small"));                // nothing, when it is not there
#include "audio_source.h"
#include "data/asset_bundles.h"
#include "sprite.h"
#include <QJsonObject>
#include <QString>
#include <map>
#include <string>

class Bundle { // mounted among the resources, as long as it lives
public:
    Bundle(const QString& file, const QString& root);
    ~Bundle();
    Bundle(const Bundle&) = delete;
    Bundle& operator=(const Bundle&) = delete;
    bool valid() const { return _mounted; }

    QString find(const std::string& asset, const QStringList& endings) const; // its path; empty when there is none
    QStringList all(const QStringList& endings) const;
    const QJsonObject& notes() const { return _notes; } // what its pictures.json says about its pictures

private:
    QString _file, _root;
    bool _mounted;
    QJsonObject _notes;
};

template <class T> struct ReferenceCounter { // the maker is its first holder
    T Value;
    int RetainCount = 1;
    void Retain() { ++RetainCount; }
    void Release() { --RetainCount; }
};

template <class T> class SharedReference { // one holder's share
public:
    explicit SharedReference(std::shared_ptr<ReferenceCounter<T>> source) : _source(std::move(source)) {
        _source->Retain();
    }
    SharedReference(SharedReference&&) = default;
    SharedReference& operator=(SharedReference&& other) noexcept {
        std::swap(_source, other._source);
        return *this;
    }
    ~SharedReference() {
        if (_source) _source->Release();
    }
    const T& Value() const { return _source->Value; }

private:
    std::shared_ptr<ReferenceCounter<T>> _source;
};

using BundlePtr = std::shared_ptr<const Bundle>;
using BundleReference = SharedReference<BundlePtr>;

class AssetBundleCaching {
public:
    static AssetBundleCaching& Instance();
    static inline AssetBundleSave Nothing, *Downloaded = &Nothing; // the start hands over what this device holds

    bool IsLoaded(const std::string& name) const { return _loadedAssetBundle.contains(name); }
    bool IsLoading(const std::string& name) const { return _loadingAssetBundle.contains(name); }
    int RetainCount(const std::string& name) const; // 1: nobody but this cache; 0: not loaded
    Task<> LoadAssetBundle(std::string name);       // without a bundle when it was not downloaded or is damaged
    BundleReference RetainReference(const std::string& name) { return BundleReference(_loadedAssetBundle.at(name)); }
    void RemoveUnusedAssetBundle();

private:
    Task<> load(std::string name);
    std::map<std::string, std::shared_ptr<ReferenceCounter<BundlePtr>>> _loadedAssetBundle;
    std::map<std::string, Call<>> _loadingAssetBundle;
    Owner _loads; // not the caller's: others may wait for the same bundle
};

// How a file of a bundle becomes an asset. T is a handle; a default one stands for "nothing". Specialise it beside T:
//   static QStringList endings();
//   static T read(const Bundle& bundle, const QString& path, const std::string& name);
template <class T> struct AssetType;
template <> struct AssetType<Sprite> {
    static QStringList endings() { return {"png", "webp", "jpg", "svg"}; }
    static Sprite read(const Bundle& bundle, const QString& path, const std::string& name);
};
template <> struct AssetType<AudioClip> {
    static QStringList endings() { return {"ogg"}; }
    static AudioClip read(const Bundle& bundle, const QString& path, const std::string& name);
};

template <class T> class AssetBundleLoader {
public:
    // Each takes a share of the bundle until Release. A caller still waiting at Cancel, or when the loader ends, is
    // cancelled.
    Call<T> LoadAssetAsync(std::string assetBundleName, std::string assetName) {
        return on(_single, load(std::move(assetBundleName), std::move(assetName)));
    }
    Call<> LoadAllAssetAsync(std::string assetBundleName) { return on(_all, loadAll(std::move(assetBundleName))); }

    T GetAsset(const std::string& assetName) const {
        auto found = _assetCache.find(assetName);
        return found == _assetCache.end() ? T() : found->second;
    }
    bool IsLoaded(const std::string& assetName) const { return _assetCache.contains(assetName); }
    std::vector<T> GetAllAssets() const {
        std::vector<T> assets;
        for (auto& [name, asset] : _assetCache) assets.push_back(asset);
        return assets;
    }
    void Merge(const AssetBundleLoader& other) {
        _assetCache.insert(other._assetCache.begin(), other._assetCache.end());
    }
    void Cancel() { _single.end(); }
    void Release() {
        _assetCache.clear();
        _references.clear();
    }

private:
    Task<const Bundle*> share(std::string name) {
        auto& bundles = AssetBundleCaching::Instance();
        co_await bundles.LoadAssetBundle(name);
        if (!bundles.IsLoaded(name)) co_return nullptr;
        _references.push_back(bundles.RetainReference(name));
        co_return _references.back().Value().get();
    }
    void add(const Bundle& bundle, const QString& path) { // of equal names, the one loaded first stays
        const std::string name = assetName(path);
        if (IsLoaded(name)) return;
        if (T asset = AssetType<T>::read(bundle, path, name); asset != T())
            _assetCache.emplace(name, std::move(asset));
    }
    Task<T> load(std::string bundleName, std::string assetName) {
        const Bundle* bundle = co_await share(std::move(bundleName));
        if (!bundle) co_return T();
        if (const QString path = bundle->find(assetName, AssetType<T>::endings()); !path.isEmpty())
            add(*bundle, path);
        co_return GetAsset(assetName);
    }
    Task<> loadAll(std::string bundleName) {
        const Bundle* bundle = co_await share(std::move(bundleName));
        if (!bundle) co_return;
        for (const QString& path : bundle->all(AssetType<T>::endings())) add(*bundle, path);
    }
    static std::string assetName(const QString& path) {
        return path.mid(path.lastIndexOf('/') + 1).section('.', 0, -2).toStdString();
    }

    std::vector<BundleReference> _references;
    std::map<std::string, T> _assetCache;
    Owner _single, _all;
};
