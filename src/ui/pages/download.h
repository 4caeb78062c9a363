/*
 * Declares the download page in three parts: a view that draws, a model that runs the download,
 * and a controller that joins them. The caller hands its list to the controller and listens to
 * OnComplete, which passes on the model's stream.
 */
#pragma once
#include "api/app_environment.h"
#include "engine/bundle_download.h"
#include "ui/controls/controls.h"
#include "ui/shell/controllers.h"

class AssetDownloadView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _progressPercent)
    PART(QQuickItem, _progressCount)
    PART(UIProgressBar, _progressBar)
    PART(QQuickItem, _tipsText)
    PART(UIButton, _tipsNext)
    PART(UIButton, _tipsPrevious)
public:
    using BaseView::BaseView;
    void Init() override;
    void UpdateProgress(const AssetDownloadProgress& progress);
};

class AssetDownloadModel : public BaseModel {
public:
    // Has to be filled before the question is asked, since both the size shown and the download
    // come from it.
    std::vector<AssetBundleManifestInfo> ManifestInfos;
    // Fires after the finished download has been saved.
    Stream<> OnCompleteDownload() const { return _onCompleteDownload; }
    Stream<std::string> OnChangeTips() const { return _onChangeTips; }
    Stream<AssetDownloadProgress> OnUpdate() const { return _downloader.OnUpdate(); }
    void Init() override;
    void ChangeTips(int step);

private:
    Task<> confirmAndDownload();
    AssetBundleDownloader _downloader{AppEnvironment::AssetRoot()};
    Subject<> _onCompleteDownload;
    Subject<std::string> _onChangeTips;
    std::vector<std::string> _tipsTexts;
    // Stays within _tipsTexts, because ChangeTips wraps at both ends; without tips it remains 0
    // and is not used.
    int _tipsIndex = 0;
};

// Fetches the content that is missing before the player goes on. There is no way back but its own question.
class AssetDownloadViewController : public ViewController<AssetDownloadModel, AssetDownloadView> {
public:
    void SetAssetList(std::vector<AssetBundleManifestInfo> list) { Model->ManifestInfos = std::move(list); }
    Stream<> OnComplete() const { return Model->OnCompleteDownload(); }
    void OnBackKey() override {}

protected:
    void SubscribeEvent() override;
};

PREFAB_KEYS(AssetDownloadViewController)
