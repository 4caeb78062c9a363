/*
 * Keeps the record of offered and downloaded content bundles, and builds the names by which they
 * are asked for. The login's answer goes through UpdateManifest, GetAssetListNeedToDownload then
 * tells what is missing or outdated, and AddDownloadedAssetBundle records what has arrived. These
 * steps work on two dictionaries in memory, and Save has to follow for the changes to last. The
 * functions in AssetBundleName are plain string joins and do not check that a bundle exists.
 */
#pragma once
#include "base/record.h"
#include <string>

// Art, voices and stories come as content bundles. This is what the game knows about them.

struct AssetBundleManifestInfo { // one bundle as the server offers it
    static constexpr bool plainLayout = true;
    // FileName keeps the full text from the server; the name and the hash are cut out of it.
    RECORD_MEMBERS(AssetBundleManifestInfo, (std::string, FileName), (std::string, AssetBundleName),
                   (std::string, AssetHash), (int32_t, AssetSize))
    static AssetBundleManifestInfo from(const std::string& fileName, int32_t size); // food_icon-0a1b-x
};

struct AssetBundleInfo { // one bundle on this device, and the information file beside it on the server
    static constexpr bool plainLayout = true;
    // localUri joins name and hash, as in food_icon-0a1b, so two versions of one bundle get
    // different names.
    RECORD_MEMBERS(AssetBundleInfo, (std::string, name), (std::string, assetHash), (uint32_t, crc),
                   (List<std::string>, dependency))
    std::string localUri() const { return name + "-" + assetHash; }
};

using DownloadedAssets = Dictionary<std::string, AssetBundleInfo>;
using AssetManifests = Dictionary<std::string, AssetBundleManifestInfo>;
struct AssetBundleSave { // "ab.kvs"
    // Both dictionaries use the bundle name without its hash as key, so a new version replaces the
    // old entry instead of standing beside it.
    RECORD_MEMBERS(AssetBundleSave, (DownloadedAssets, _downloadedAssets), (int32_t, _updatedAt),
                   (AssetManifests, _newManifests))
    int32_t UpdatedAt() const { return _updatedAt; }
    // True for an outdated version as well. IsNeedDownloadAssetBundle tells whether it is current.
    bool Exist(const std::string& bundle) const { return _downloadedAssets.find(bundle); }

    // As the login brings it. What a later answer leaves out stays.
    template <class Asset> void UpdateManifest(const Asset& asset) {
        for (auto& value : asset.values) {
            auto entry = AssetBundleManifestInfo::from(value.key, value.size);
            // If one answer names a bundle twice, the later value counts.
            _newManifests[entry.AssetBundleName] = entry;
        }
        // An answer with 0 for its time keeps the earlier stamp, though its values have been taken
        // over.
        if (asset.updated_at != 0) _updatedAt = asset.updated_at;
    }
    // Forgets what the cache no longer holds: it has to be fetched again.
    template <class IsCached> void UpdateAssetCacheStatus(IsCached isCached) {
        // The callback gets the whole AssetBundleInfo, not just a name. The manifests are left
        // alone, so a forgotten bundle that is still offered shows up as missing again.
        std::erase_if(_downloadedAssets.entries, [&](auto& entry) { return !isCached(entry.value); });
    }
    bool IsNeedDownloadAssetBundle(const AssetBundleManifestInfo& entry) const;
    // Builds the whole list to see whether it is empty. Where the list is needed too, fetch it
    // once and test that.
    bool IsNeedDownloadAssetBundle() const { return !GetAssetListNeedToDownload().empty(); }
    // The entries are copies, so they stay good while downloads change the dictionaries.
    std::vector<AssetBundleManifestInfo> GetAssetListNeedToDownload() const;
    void AddDownloadedAssetBundle(const std::vector<AssetBundleInfo>& list);
    // The manifest entry remains, which puts an offered bundle back on the list to download.
    void forget(const std::string& bundle) { _downloadedAssets.erase(bundle); } // it turned out to be damaged
    bool Save() const;
};

// How ids become names of bundles and of the assets in them.
namespace AssetBundleName {
// A bundle name must not contain a dash: the manifest ends the name at the first one, and a lookup
// with a longer name would find nothing.
inline const std::string FoodIcon = "food_icon", EquipmentIcon = "equipment_icon", CharacterIcon = "character_icon",
                         CalendarIcon = "calendar_icon", ItemIcon = "item_icon", ExplorablePoint = "explorable_point",
                         Roadmap = "roadmap", DecorationIcon = "decoration_icon", Exterior = "exterior",
                         Shop = "shop", Scenario = "scenario_data", TutorialScenario = "tutorial_scenario_data",
                         GachaBanner = "gacha_banner", ChallengeEventBanner = "chev_banner",
                         ScenarioDisplay = "scenario_display", ScenarioSe = "scenario_se", DeckVoice = "deck_voice",
                         PromoteVoice = "promote_voice", SalesVoice = "sales_voice";

std::string SdCharacter(std::string id); // lower-cased
// The suffix is added after lower-casing: "AB1" gives "sd_ab1_ui".
inline std::string SdCharacterForUI(const std::string& id) { return SdCharacter(id) + "_ui"; }
inline std::string ScenarioCharacter(const std::string& id) { return "character_" + id; }
inline std::string GachaBannerName(const std::string& id) { return "gacha_banner_" + id; }
inline std::string GachaCreativeName(const std::string& id) { return "gc_" + id; }
inline std::string BackgroundName(const std::string& id) { return "bg_" + id; }
inline std::string ChallengeEventName(const std::string& id) { return "chev_" + id; }
// The position is written without padding: id "12" at position 3 gives "deco_12_3".
inline std::string DecorationAssetName(const std::string& id, int position) {
    return "deco_" + id + "_" + std::to_string(position);
}
// The prefix differs from the one of the assets: "decoration_12" here, "deco_12_3" above.
inline std::string DecorationBundleName(const std::string& id) { return "decoration_" + id; }
inline std::string AreaBackgroundName(const std::string& id) { return "area_" + id; }
inline std::string NewsPopupName(const std::string& id) { return "news_" + id; }
inline std::string StoryMainThumbnailName(const std::string& id) { return "story_main_thumbnail_" + id; }
inline std::string LoginBonusAssetBundleName(const std::string& id) { return "bg_login_bonus_" + id; }
inline std::string LoginBonusAssetName(const std::string& name) { return "login_bonus_" + name; }
// For equal arguments this gives the same string as LoginBonusAssetName and LoginBonusVoiceName,
// so the string alone does not tell which was meant.
inline std::string LoginBonusVoiceBundleName(const std::string& id) { return "login_bonus_" + id; }
inline std::string TitleCallVoiceName(const std::string& id) { return "title_call_" + id; }
// The voice's own name with "voice_" in front, as for the join and bazaar voices. The serif
// bundles have no such prefix.
inline std::string TitleCallVoiceBundleName(const std::string& id) { return "voice_title_call_" + id; }
inline std::string JoinVoiceName(const std::string& id) { return "join_" + id; }
inline std::string JoinVoiceBundleName(const std::string& id) { return "voice_join_" + id; }
inline std::string SerifVoiceBundleName(const std::string& id) { return "serif_" + id; }
inline std::string BazaarVoiceName(const std::string& id) { return "bazaar_" + id; }
inline std::string BazaarVoiceBundleName(const std::string& id) { return "voice_bazaar_" + id; }
inline std::string LoginBonusVoiceName(const std::string& name) { return "login_bonus_" + name; }
// Takes a finished bundle name, not an id: "serif_5" gives "part_voice_serif_5".
inline std::string PartVoiceName(const std::string& bundle) { return "part_voice_" + bundle; }
inline std::string DeckVoiceName(const std::string& id) { return "deck_voice_" + id; }
inline std::string PromoteVoiceName(const std::string& id) { return "promote_voice_" + id; }
// The id stands in the middle here, and the ending tells the three sales voices apart.
inline std::string SalesBeginVoiceName(const std::string& id) { return "sales_voice_" + id + "_begin"; }
inline std::string SalesTiredVoiceName(const std::string& id) { return "sales_voice_" + id + "_tired"; }
inline std::string SalesReportVoiceName(const std::string& id) { return "sales_voice_" + id + "_report"; }
inline std::string ScenarioBgmAssetBundleName(const std::string& asset) { return "scenario_bgm_" + asset; }
} // namespace AssetBundleName
