/*
 * Fills the icon cache from the bundles, and turns a job, country, weather, rarity or colour into
 * the file name of a built-in picture. Bundles load one after the other; built-in pictures are
 * looked up at their first use and remembered. A value without a picture of its own gets a
 * fallback that differs from method to method.
 */
#include "sprite_manager.h"
#include "base/outside.h"
#include <QImageReader>
#include <map>

SpriteManager& SpriteManager::Instance() {
    static SpriteManager instance;
    return instance;
}

Sprite SpriteManager::builtIn(const QString& name) {
    // Shared by all callers, so a file is measured once per name. The paths keep
    // outside.builtinFolder as it was at the first request, hence it must be set before Instance()
    // builds its member sprites.
    static std::map<QString, Sprite> known;
    auto found = known.find(name);
    if (found != known.end()) return found->second;
    const QString file = QString::fromStdString(outside.builtinFolder) + "/pictures/sprite/" + name + ".png";
    const QSizeF size = QImageReader(file).size();
    // The pivot is the middle: a picture of 64 by 32 gets (32, 16).
    return known[name] = {QUrl::fromLocalFile(file).toString(), size, QPointF(size.width(), size.height()) / 2};
}

Task<> SpriteManager::loadIcon() {
    // Awaiting each in turn fixes the order, which matters because of equal asset names the first
    // one loaded stays.
    for (auto& series : {AssetBundleName::FoodIcon, AssetBundleName::EquipmentIcon, AssetBundleName::CharacterIcon})
        co_await loadSequential(series);
    for (auto& bundle : {AssetBundleName::CalendarIcon, AssetBundleName::ItemIcon, AssetBundleName::ExplorablePoint,
                         AssetBundleName::Roadmap, AssetBundleName::DecorationIcon, AssetBundleName::Exterior})
        co_await _imageLoader.LoadAllAssetAsync(bundle);
}

// A series grows with the content: food_icon, food_icon_1, food_icon_2, … up to the first gap.
Task<> SpriteManager::loadSequential(std::string name) {
    co_await _imageLoader.LoadAllAssetAsync(name);
    for (int n = 1;; n++) {
        const std::string next = name + "_" + std::to_string(n);
        // With _1 and _3 on the device the loop ends at _2, and _3 is not loaded.
        if (!AssetBundleCaching::Downloaded->Exist(next)) co_return;
        co_await _imageLoader.LoadAllAssetAsync(next);
    }
}

Sprite SpriteManager::GetFoodType(FoodType type) const {
    switch (type) {
    case FoodType::Drink: return builtIn("drink");
    case FoodType::Snack: return builtIn("snack");
    case FoodType::SideDish: return builtIn("sideDish");
    case FoodType::Dessert: return builtIn("dessert");
    default: return builtIn("mainDish");
    }
}

Sprite SpriteManager::byJob(const char* name, StaffJobType job) {
    return builtIn(QString(name).arg(job == StaffJobType::Explorer ? "Explorer"
                                     : job == StaffJobType::Seller ? "Seller"
                                                                   : "Cook"));
}

Sprite SpriteManager::byCountry(const char* name, int country) {
    // The 0 in the pattern is literal, so "country0%1Icon" with 3 gives country03Icon.
    return country >= 1 && country <= 6 ? builtIn(QString(name).arg(country)) : Sprite();
}

Sprite SpriteManager::GetWeatherIcon(WeatherType weather) const {
    return weather == WeatherType::Sunny   ? builtIn("sunny")
           : weather == WeatherType::Rainy ? builtIn("rainy")
                                           : Empty;
}

Sprite SpriteManager::GetStaffFrameImage(int rarity) const {
    // A rarity out of range still gets a picture, the empty frame, and not the empty sprite.
    return rarity >= 1 && rarity <= 6 ? builtIn(QString("staffFrameRarity%1").arg(rarity))
                                      : GetStaffFrameEmptyImage();
}

Sprite SpriteManager::GetLoginBonusHeader(const std::string& color) const {
    return color == "gold"    ? builtIn("loginBonusHeaderGold")
           : color == "red"   ? builtIn("loginBonusHeaderRed")
           : color == "green" ? builtIn("loginBonusHeaderGreen")
                              : Empty;
}
