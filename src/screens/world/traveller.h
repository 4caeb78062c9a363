#pragma once
#include "ui/restaurant/figure.h"

// A staff member on the way, at rest or at work somewhere: small, and alive.
class Traveller : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(SdCharacter, _figure)
public:
    using LivingItem::LivingItem;
    void Show(const std::string& staffAsset, const QString& animation); // without an asset: nobody
    void Play(const QString& animation);

private:
    Task<> load(std::string staffAsset);
    AssetBundleLoader<Figure> _figures;
    std::string _asset;
    QString _animation;
};
