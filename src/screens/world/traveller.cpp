/*
 * Shows one staff figure, loading its skeleton in the background and remembering the latest
 * animation for when it arrives.
 */
#include "traveller.h"
#include "data/asset_bundles.h"

void Traveller::Show(const std::string& staffAsset, const QString& animation) {
    setVisible(!staffAsset.empty());
    Play(animation);
    // The same asset only changes its animation; nothing is loaded again.
    if (staffAsset == _asset) return;
    _asset = staffAsset;
    // The former figure must not be seen while the new one loads.
    _figure->setVisible(false);
    if (!staffAsset.empty()) mine.start(load(staffAsset));
}

void Traveller::Play(const QString& animation) {
    _animation = animation;
    _figure->Play(animation); // nothing, as long as nobody is there
}

Task<> Traveller::load(std::string staffAsset) {
    const auto figure = co_await _figures.LoadAssetAsync(AssetBundleName::SdCharacter(staffAsset), staffAsset);
    if (!figure || staffAsset != _asset) co_return; // somebody else was asked for meanwhile
    _figure->LoadSkeleton(figure);
    _figure->Play(_animation);
    _figure->setVisible(true);
}

#include "moc_traveller.cpp"
