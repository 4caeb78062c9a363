#pragma once
#include "data/enums.h"
#include "engine/bundles.h"
#include "engine/sprite.h"
#include "player/holdings/decoration_object_data.h"
#include "ui/living.h"
#include <map>

// The room itself: home, decoration screen and sales day dress the same pieces.

// One piece of a placed decoration. A part may have several, in different places.
class DecorationObject : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString source READ source NOTIFY sourceChanged)
    SETTING(int, _decorationType, 1)
    SETTING(int, _position, 1)
    SETTING(bool, hideWhenMissing, false)
    SETTING(QString, defaultSprite, "")
public:
    using LivingItem::LivingItem;
    Task<> SetDecoration(std::string assetId); // of two quick placements the later one shows
    QString source() const { return _sprite.source; }

signals:
    void sourceChanged();

private:
    AssetBundleLoader<Sprite> _loader;
    Sprite _sprite;
    int _request = 0;
};

class DecorationObjectList : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
public:
    using LivingItem::LivingItem;
    Task<> SetDecorations(std::vector<DecorationObjectData> list);
    void Decorate(const DecorationObjectData& data);

protected:
    void created() override;

private:
    std::map<int, std::vector<DecorationObject*>> _objects;
};

class RestaurantBackground : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int season READ season NOTIFY changed)
    Q_PROPERTY(bool rain READ rain NOTIFY changed)
public:
    using LivingItem::LivingItem;
    void SetSeason(SeasonType season);
    void SetWeather(WeatherType weather);
    int season() const { return _season; }
    bool rain() const { return _rain; }

signals:
    void changed();

private:
    int _season = 1;
    bool _rain = false;
};
