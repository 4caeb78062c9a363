/*
 * Answers each request for a picture at once, by building an asset name from an id and looking it
 * up in the loader's cache, or by asking for a built-in file. The getters start no load, so
 * LoadIcon or LoadSequentialAsset must have finished before an icon can be found. Clear empties
 * the cache and gives up the shares in the bundles, after which they may be swept and the icons
 * have to be loaded again.
 */
#pragma once
#include "bundles.h"
#include "data/enums.h"

// The pictures that every screen draws with: built-in ones by value, icons of the bundles by name. What is missing is
// the empty sprite.
class SpriteManager {
public:
    static SpriteManager& Instance();
    static Sprite builtIn(const QString& name);

    const Sprite Empty;
    const Sprite UnknownIcon = builtIn("unknownIcon"), TreasureIcon = builtIn("treasure"),
                 ParameterReward = builtIn("parameterReward"), VoiceIcon = builtIn("voiceIcon"),
                 StoryIcon = builtIn("storyIcon");

    // Every scene loads the icons before its screens start.
    void Clear() { _imageLoader.Release(); }
    // Clear does not stop a load that is under way: it would go on filling the cache afterwards.
    // Loading again without Clear keeps the names already there and takes one more share of each
    // bundle.
    Call<> LoadIcon() { return on(_tasks, loadIcon()); }
    Call<> LoadSequentialAsset(std::string assetBundleName) {
        return on(_tasks, loadSequential(std::move(assetBundleName)));
    }

    // Assets are cached by file name without folder and last ending: id 12 finds icon_food_12.png
    // from whichever bundle brought it.
    Sprite GetFoodsIcon(const std::string& foodId) const { return icon("icon_food_" + foodId); }
    Sprite GetEquipmentIcon(const std::string& assetId) const { return icon("icon_equipment_" + assetId); }
    Sprite GetStaffIcon(const std::string& assetId) const { return icon("sc_" + assetId + "_face_icon"); }
    Sprite GetStaffStand(const std::string& assetId) const { return icon("sc_" + assetId + "_icon"); }
    Sprite GetDecorationIcon(const std::string& assetId) const { return icon("deco_" + assetId + "_icon"); }
    Sprite GetBazaarIcon(const std::string& assetId) const { return icon("icon_" + assetId); }
    // The id is the whole asset name here, without a prefix to keep it apart from names in other
    // bundles.
    Sprite GetCalendarIcon(const std::string& assetId) const { return icon(assetId); }
    Sprite GetItemIcon(int itemId) const { return icon("item_" + std::to_string(itemId)); }
    Sprite GetExplorablePoint(int pointId) const { return icon("explorable_points_bg_" + std::to_string(pointId)); }
    Sprite GetRoadmapBg(const std::string& name) const { return icon("roadmap_bg_" + name); }

    Sprite GetFoodType(FoodType type) const;
    Sprite GetStaffTypeIcon(StaffJobType job) const { return byJob("staff%1", job); }
    Sprite GetStaffFrame(StaffJobType job) const { return byJob("job%1Frame", job); }
    Sprite GetStaffFaceFrame(StaffJobType job) const { return byJob("job%1FaceFrame", job); }
    Sprite GetWeatherIcon(WeatherType weather) const;
    // The season's number serves as the country number, so a season outside 1 to 6 has no icon.
    Sprite GetSeasonIcon(SeasonType season) const { return CountryIcon(int(season)); }
    Sprite CountryIcon(int country) const { return byCountry("country0%1Icon", country); }
    Sprite GetStaffCountryBase(int country) const { return byCountry("country0%1Base", country); }
    Sprite GetStaffFrameImage(int rarity) const;
    Sprite GetStaffFrameEmptyImage() const { return builtIn("staffFrameEmpty"); }
    Sprite GetFoodEventCategoryBase() const { return builtIn("enhanceBaseEvent"); }
    Sprite GetLoginBonusHeader(const std::string& color) const;

private:
    SpriteManager() = default;
    Task<> loadIcon();
    Task<> loadSequential(std::string assetBundleName);
    Sprite icon(const std::string& name) const { return _imageLoader.GetAsset(name); }
    static Sprite byJob(const char* name, StaffJobType job);
    static Sprite byCountry(const char* name, int country);
    AssetBundleLoader<Sprite> _imageLoader;
    // Declared after _imageLoader and therefore destroyed before it, since the tasks use the
    // loader.
    Owner _tasks;
};
