/*
 * Dresses a room by giving each decoration's asset to the pieces of its type. The list gathers its
 * pieces into a map when it is created, and both ways of decorating look them up there; a type
 * without pieces changes nothing. The background only keeps season and rain for its template and
 * signals a change.
 */
#include "restaurant_scene.h"
#include "data/asset_bundles.h"

Task<> DecorationObject::SetDecoration(std::string assetId) {
    const int request = ++_request;
    Sprite sprite = co_await _loader.LoadAssetAsync(AssetBundleName::DecorationBundleName(assetId),
                                                    AssetBundleName::DecorationAssetName(assetId, _position));
    if (request != _request) co_return; // a later one was placed meanwhile
    setVisible(!hideWhenMissing || !sprite.empty());
    if (sprite.empty()) sprite.source = defaultSprite;
    _sprite = sprite;
    emit sourceChanged();
}

// Searches the whole tree below this item, at any depth. Pieces added afterwards are not in the
// map.
void DecorationObjectList::created() {
    std::function<void(QQuickItem*)> collect = [&](QQuickItem* item) {
        if (auto* object = qobject_cast<DecorationObject*>(item)) _objects[object->_decorationType].push_back(object);
        for (auto* child : item->childItems()) collect(child);
    };
    collect(this);
}

Task<> DecorationObjectList::SetDecorations(std::vector<DecorationObjectData> list) {
    std::vector<Call<>> loads;
    for (auto& data : list)
        for (auto* object : _objects[data.DecorationType])
            loads.push_back(on(object->mine, object->SetDecoration(data.AssetId)));
    // All loads are handed out before the first is awaited, so they need not wait for one another.
    for (auto& load : loads) co_await load;
}

void DecorationObjectList::Decorate(const DecorationObjectData& data) {
    for (auto* object : _objects[data.DecorationType]) object->mine.start(object->SetDecoration(data.AssetId));
}

void RestaurantBackground::SetSeason(SeasonType season) {
    // Seasons 2 to 6 are kept and all others become 1, so 0 and 7 both give 1.
    _season = int(season) >= 2 && int(season) <= 6 ? int(season) : 1;
    emit changed();
}
void RestaurantBackground::SetWeather(WeatherType weather) {
    _rain = weather == WeatherType::Rainy;
    emit changed();
}

#include "moc_restaurant_scene.cpp"
