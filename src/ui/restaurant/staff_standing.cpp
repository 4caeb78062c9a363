/*
 * Shows a portrait by loading all pictures of a staff member's bundle and then picking a body and
 * a face from them by name. LoadStaff goes through load, which ends in SetStaff; after that
 * UpdateFace and UpdateBase exchange single pictures without another load. _request counts the
 * loads, so that an outdated one changes nothing when it ends.
 */
#include "staff_standing.h"
#include "data/asset_bundles.h"

void StaffStandingImage::created() {
    if (!_staff.isEmpty()) LoadStaff(_staff.toStdString(), _standing.toStdString(), _face.toStdString());
}

Call<> StaffStandingImage::PreLoad(const std::string& assetId) {
    return _assetBundleLoader.LoadAllAssetAsync(AssetBundleName::ScenarioCharacter(assetId));
}

Call<> StaffStandingImage::LoadStaff(std::string assetId, std::string standing, std::string face) {
    return on(mine, load(std::move(assetId), std::move(standing), std::move(face)));
}

Task<> StaffStandingImage::load(std::string assetId, std::string standing, std::string face) {
    const int request = ++_request;
    co_await PreLoad(assetId);
    if (request == _request) SetStaff(assetId, standing, face); // who was asked for last is shown
}

// A sprite that is missing leaves the one before.
void StaffStandingImage::show(QQuickItem* image, const Sprite& sprite) {
    if (sprite.empty()) return;
    image->setProperty("source", sprite.source);
    image->setProperty("pictureSize", sprite.size);
    if (_useStaffPivot) image->setProperty("pivot", sprite.pivot);
}

void StaffStandingImage::SetStaff(const std::string& assetId, const std::string& standing, const std::string& face) {
    // Must come first, as the two updates build the pictures' names from it: for asset x and
    // "normal" these are sc_x_base_normal and sc_x_normal.
    _currentAssetId = assetId;
    UpdateBase(standing);
    UpdateFace(face);
    _baseImage->setVisible(true);
    _faceImage->setVisible(true);
}

// For the person already shown only the face changes and standing is not used; for anybody else
// everything is loaded.
void StaffStandingImage::UpdateStaff(const std::string& assetId, const std::string& standing,
                                     const std::string& face) {
    if (assetId != _currentAssetId) return (void)LoadStaff(assetId, standing, face);
    ++_request; // nobody who is still loading comes after
    UpdateFace(face);
}

void StaffStandingImage::UpdateFace(const std::string& face) {
    if (!_currentAssetId.empty()) show(_faceImage, _assetBundleLoader.GetAsset("sc_" + _currentAssetId + "_" + face));
}
void StaffStandingImage::UpdateBase(const std::string& standing) {
    if (!_currentAssetId.empty())
        show(_baseImage, _assetBundleLoader.GetAsset("sc_" + _currentAssetId + "_base_" + standing));
}
void StaffStandingImage::SetBaseAndFace(const Sprite& base, const Sprite& face) {
    show(_baseImage, base);
    show(_faceImage, face);
}
// A later SetStaff makes both visible again, while UpdateFace, UpdateBase and SetBaseAndFace only
// exchange the pictures.
void StaffStandingImage::Hide() {
    _baseImage->setVisible(false);
    _faceImage->setVisible(false);
}

#include "moc_staff_standing.cpp"
