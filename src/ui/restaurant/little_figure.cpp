/*
 * Loads the named figure after creation and plays the act; one set while the load still waits is
 * only stored, and load plays it at the end.
 */
#include "little_figure.h"
#include "data/asset_bundles.h"

Task<> LittleFigure::load() {
    const auto id = asset.toStdString();
    const auto figure = co_await _figures.LoadAssetAsync(AssetBundleName::SdCharacter(id), id);
    if (!figure) co_return;
    LoadSkeleton(figure);
    Play(_act);
}

void LittleFigure::setAct(const QString& act) {
    _act = act;
    if (IsLoaded()) Play(act);
}

QML_TYPE(LittleFigure)
#include "moc_little_figure.cpp"
