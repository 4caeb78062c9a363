#pragma once
#include "engine/bundles.h"
#include "ui/living.h"

// A staff member's portrait: a body in one of several standings, with a face laid over it.
class StaffStandingImage : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _baseImage)
    PART(QQuickItem, _faceImage)
    SETTING(bool, _useStaffPivot, true)
    SETTING(QString, _staff, "") // whom a template shows from the start, by the asset
    SETTING(QString, _standing, "normal")
    SETTING(QString, _face, "normal")
public:
    using LivingItem::LivingItem;
    Call<> PreLoad(const std::string& assetId);
    Call<> LoadStaff(std::string assetId, std::string standing = "normal", std::string face = "normal");
    void SetStaff(const std::string& assetId, const std::string& standing,
                  const std::string& face); // its bundle is loaded
    void UpdateStaff(const std::string& assetId, const std::string& standing, const std::string& face);
    void UpdateFace(const std::string& face);
    void UpdateBase(const std::string& standing);
    void SetBaseAndFace(const Sprite& base, const Sprite& face); // of somebody else's loader
    void Hide();
    const std::string& Current() const { return _currentAssetId; }

protected:
    void created() override;

private:
    Task<> load(std::string assetId, std::string standing, std::string face);
    void show(QQuickItem* image, const Sprite& sprite);
    AssetBundleLoader<Sprite> _assetBundleLoader;
    std::string _currentAssetId;
    int _request = 0;
};
