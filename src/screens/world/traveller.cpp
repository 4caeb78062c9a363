#include "traveller.h"
#include "data/asset_bundles.h"

void Traveller::Show(const std::string& staffAsset, const QString& animation) {
    setVisible(!staffAsset.empty());
    _animation = animation;
    if (staffAsset == _asset) {
        if (_figure->IsLoaded()) _figure->Play(animation);
        return;
    }
    _asset = staffAsset;
    _figure->setVisible(false);
    if (!staffAsset.empty()) mine.start(load(staffAsset));
}

Task<> Traveller::load(std::string staffAsset) {
    const auto figure = co_await _figures.LoadAssetAsync(AssetBundleName::SdCharacter(staffAsset), staffAsset);
    if (!figure || staffAsset != _asset) co_return; // somebody else was asked for meanwhile
    _figure->LoadSkeleton(figure);
    _figure->Play(_animation);
    _figure->setVisible(true);
}

QML_TYPE(Traveller)
#include "moc_traveller.cpp"
