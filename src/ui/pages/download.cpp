/*
 * Asks the player whether to fetch content, downloads it, and keeps a record of what has arrived.
 * The model owns the downloader and the tips and pushes both to streams; the controller ties these
 * to the view and leads the tip buttons back to the model. The manifests must be in place when
 * confirmAndDownload runs, as it reads them for the size and again for the start.
 */
#include "download.h"
#include "data/text_manager.h"
#include "player/user_manager.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"
#include <filesystem>

void AssetDownloadView::Init() {
    setText(_progressPercent, "");
    setText(_progressCount, "");
    _progressBar->SetProgress(0);
}

void AssetDownloadView::UpdateProgress(const AssetDownloadProgress& progress) {
    setText(_progressCount, std::to_string(progress.DownloadedCount) + "/" + std::to_string(progress.TotalAsset));
    setText(_progressPercent, QString::number(progress.ProgressRate() * 100, 'f', 1).toStdString() + "%");
    _progressBar->SetProgress(progress.ProgressRate());
}

static bool hasRoomFor(const std::vector<AssetBundleManifestInfo>& manifests) {
    std::error_code failure;
    const auto room = std::filesystem::space(outside.dataFolder, failure);
    // When the free space cannot be read, the answer is yes, so the player sees the general error
    // and not the one about room.
    return failure || room.available >= uintmax_t(AssetBundleDownloader::TotalSize(manifests));
}

void AssetDownloadModel::Init() {
    auto& bundles = UserManager::Instance().AssetBundle;
    _downloader.OnDownloadAssetBundle().subscribe(mine, [&, saved = tasks::seconds](const auto& arrived) mutable {
        bundles.AddDownloadedAssetBundle(arrived);
        // Saves at most once a second. What arrives in between is recorded in memory and reaches
        // the disk with the next save, at the latest when the download fails or completes.
        if (tasks::seconds < saved + 1) return;
        saved = tasks::seconds;
        bundles.Save(); // for a game that is ended meanwhile
    });
    _downloader.OnFailedDownloadAssetBundle().subscribe(mine, [&] {
        bundles.Save(); // what arrived is not fetched again
        // Measured after the arrivals were recorded, so only what is still missing has to fit.
        const bool room = hasRoomFor(bundles.GetAssetListNeedToDownload());
        outside.systemMessage(TextManager::Get(room ? "def_api_error" : "def_no_room"), [] { outside.toTitle(); });
    });
    _downloader.OnComplete().subscribe(mine, [this, &bundles] {
        // Saved before the push, so whoever goes on from here finds the record complete.
        bundles.Save();
        _onCompleteDownload.push();
    });
    for (int n = 1; n < 99; n++) {
        const auto tip = TextManager::Get("tips_" + std::to_string(n));
        // The first missing text ends the search: a gap at tips_4 leaves three tips, whatever
        // follows it.
        if (tip.empty()) break;
        _tipsTexts.push_back(tip);
    }
    mine.start(confirmAndDownload());
    ChangeTips(0);
}

Task<> AssetDownloadModel::confirmAndDownload() {
    // Bytes to mebibytes: 3145728 becomes "3.00".
    const double mebibytes = double(AssetBundleDownloader::TotalSize(ManifestInfos)) / (1 << 20);
    const auto size = QString::number(mebibytes, 'f', 2).toStdString();
    auto* dialog = GlobalCanvas::MainStack()->Push<AsyncConfirmDialog>(Prefab::AsyncConfirmDialog);
    // The question must be answered with one of its buttons, because the flow below depends on the
    // result.
    dialog->DisableBackKey = true;
    dialog->SetMessage(TextManager::ReplaceWithKey("ui_asset_confirm_body", "size", size),
                       TextManager::Get("ui_asset_confirm_ok"), TextManager::Get("ui_asset_confirm_cancel"));
    if (co_await dialog->WaitAsync() == UIDialogResult::Cancel)
        SceneTransitionManager::Instance().TransitionToTitle();
    else _downloader.StartDownload(ManifestInfos);
}

void AssetDownloadModel::ChangeTips(int step) {
    const int count = int(_tipsTexts.size());
    // Adding the count keeps a step back from going below zero: with five tips, index 0 and step
    // -1 give 4. A step of 0 just sends the current tip again.
    if (count > 0) _tipsIndex = (_tipsIndex + step + count) % count;
    _onChangeTips.push(count > 0 ? _tipsTexts[size_t(_tipsIndex)] : "");
}

void AssetDownloadViewController::SubscribeEvent() {
    Model->OnUpdate().subscribe(mine,
                                [this](const AssetDownloadProgress& progress) { View->UpdateProgress(progress); });
    Model->OnChangeTips().subscribe(mine, [this](const std::string& tip) { setText(View->_tipsText, tip); });
    View->_tipsNext->OnClickAsObservableSingle().subscribe(mine, [this] { Model->ChangeTips(1); });
    View->_tipsPrevious->OnClickAsObservableSingle().subscribe(mine, [this] { Model->ChangeTips(-1); });
}

PREFAB(AssetDownloadViewController, "ui/templates/AssetDownload.qml", AssetDownloadViewController)
#include "moc_download.cpp"
