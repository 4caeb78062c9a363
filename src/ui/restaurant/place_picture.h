#pragma once
#include "engine/bundles.h"
#include "ui/living.h"

// A place behind a screen, out of the downloaded pictures. Its template names it, or code does later.
class PlacePicture : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _image)
    SETTING(QString, place, "")
public:
    using LivingItem::LivingItem;
    Call<> Show(std::string name) { return on(mine, load(std::move(name))); }

protected:
    void created() override {
        if (!place.isEmpty()) Show(place.toStdString());
    }

private:
    Task<> load(std::string name);
    AssetBundleLoader<Sprite> _pictures;
    int _request = 0;
};
