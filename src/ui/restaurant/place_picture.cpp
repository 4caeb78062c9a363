/*
 * Loads a place's picture by name and shows it, counting requests so that a slow earlier load
 * cannot replace a later one.
 */
#include "place_picture.h"
#include "data/asset_bundles.h"
#include "ui/controls/icons.h"

Task<> PlacePicture::load(std::string name) {
    const int request = ++_request;
    const Sprite picture = co_await _pictures.LoadAssetAsync(AssetBundleName::BackgroundName(name), name);
    if (request == _request) setSprite(_image, picture); // the place that was asked for last
}

#include "moc_place_picture.cpp"
