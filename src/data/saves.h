#pragma once
#include "asset_bundles.h"
#include "base/task.h"
#include "sort_setting.h"

// The player's own files. Slots keep their places for ever: older and newer versions read each other's files.

struct AccountSave { // ac.mb
    RECORD_MEMBERS(AccountSave, (std::string, Id), (std::string, Password))
    static AccountSave Load(); // from the copy when the file is damaged: nothing else can bring an account back
    bool InitUserAccount(const std::string& userId, const std::string& password); // writes it at once; see IsKept
    bool IsKept() const; // false: no room so far; every save of any file tries again, but the player must know
    bool IsLost() const; // there was one, but neither file can be read
};

struct LikeabilitySave { // likeability.mb: lines of the assistant that were heard
    RECORD_MEMBERS(LikeabilitySave, (List<int32_t>, PlayedSerifs))
    bool IsPlayedSerif(int serifId) const;
    void SavePlayedSerif(int serifId);
    bool Save() const;
};

struct ProfileSave {
    RECORD_MEMBERS(ProfileSave, (std::string, Language), (std::string, DeviceToken),
                   (int32_t, SavedTutorialCheckPoint), (bool, RequestAppReviewDisplayed))
    const std::string& GetLanguage(); // an invalid one becomes the default
};

struct VersionSave {
    RECORD_MEMBERS(VersionSave, (std::string, SavedAppVersion), (int32_t, LastLaunchDate),
                   (int32_t, TermsOfServiceAgreementVersion))
    std::vector<SettingOptionType> DefaultOptions; // to switch on because of this change of version
    int32_t OldLastLaunchDate = 0;                 // the launch before this one
    bool IsCacheExpired(int64_t now);              // records the launch; true when the last one was long ago
    bool IsVersionUpdated();                       // records the running version
    bool IsNeedTermsOfServiceAgreement(int version) const { return TermsOfServiceAgreementVersion < version; }
    void UpdateTermsOfServiceAgreementVersion(int version) { TermsOfServiceAgreementVersion = version; }
};

enum class StoryTextSpeedType : int32_t { Slow = 1, Normal = 2, Fast = 3 };
enum class SalesSpeedMode : int32_t { Default = 0, DoubleSpeed = 1 };

struct RestaurantSave {
    RECORD_MEMBERS(RestaurantSave, (Gap, _0), (Gap, _1), (int32_t, BgmVolumePercent, 100),
                   (int32_t, SeVolumePercent, 100), (bool, NotificationStamina, true), (List<int32_t>, ScenarioFlags),
                   (List<int32_t>, RestaurantScenarios), (uint32_t, RestaurantSeed), (int32_t, RestaurantSpeed),
                   (List<SettingOptionType>, Options, SettingOptionType::ResetAutoReserve,
                    SettingOptionType::OpenBazaarAfterSales),
                   (std::string, IgnoreRestaurantToken), (bool, ShowHomeMenu), (int32_t, LastDisplayedLargeAreaId),
                   (int32_t, LastDisplayedSmallAreaId),
                   (::StoryTextSpeedType, StoryTextSpeedType, ::StoryTextSpeedType::Normal),
                   (int32_t, VoiceVolumePercent, 100))
    void SetBgmVolumePercent(int percent);
    void SetSeVolumePercent(int percent);
    void SetVoiceVolumePercent(int percent);
    void AddScenarioFlag(int scenarioId);
    void RemoveScenarioFlag(int scenarioId);
    bool IsScenarioFlagged(int scenarioId) const;
    void SetRestaurantScenarios(const std::vector<int>& scenarios);
    SalesSpeedMode GetRestaurantSpeed() const;
    void SetRestaurantSpeed(SalesSpeedMode speed) { RestaurantSpeed = speed == SalesSpeedMode::DoubleSpeed; }
    bool IsOptionEnabled(SettingOptionType option) const;
    void SetOptionEnabled(SettingOptionType option, bool enabled);
    void SetIgnoreRestaurantToken(const std::string& token) { IgnoreRestaurantToken = token; }
    bool IsValidRestaurantToken(const std::string& token) const {
        return !token.empty() && token != IgnoreRestaurantToken;
    }
    void SetLastDisplayedArea(int largeAreaId, int smallAreaId);
};

struct SortSave {
    using Setting = std::optional<SortSetting>;
    RECORD_MEMBERS(SortSave, (Setting, FoodStock), (Setting, StaffList), (Setting, EquipmentList),
                   (Setting, FoodCompost), (Setting, StaffSpirit), (Gap, _5), (Setting, ExploreList), (Gap, _7),
                   (Setting, StaffSelectBreakRoom), (Setting, StaffSelectExplore), (Setting, StaffSelectDeck),
                   (Setting, EquipmentEnhance), (Setting, StaffEquipment), (Setting, LargeArea), (Setting, Franchise))
    SortSetting GetSortSetting(SortSaveType type);
    void SetSortSetting(SortSaveType type, const SortSetting& setting);

private:
    Setting* find(SortSaveType type);
};

using NewsTimes = Dictionary<int32_t, int64_t>;
struct NewsSave {
    static constexpr int64_t ForceShowInterval = 21600; // six hours
    RECORD_MEMBERS(NewsSave, (int64_t, LastModifiedAt), (int64_t, LastViewedAt), (NewsTimes, NewsPopupNextShowAt))
    bool IsNewNews() const { return LastViewedAt < LastModifiedAt; }
    bool IsNeedShowNews(int64_t now) const { return IsNewNews() || LastViewedAt + ForceShowInterval < now; }
    bool IsNeedShowNewsPopup(int newsId, int64_t now) const;
    void UpdateNewsPopupNextShowAt(int newsId, int64_t nextShowAt) { NewsPopupNextShowAt[newsId] = nextShowAt; }
    void ResetNewsPopup() { NewsPopupNextShowAt = {}; }
    void UpdateLastViewed(int64_t time);
    void UpdateLastModified(int64_t time);
};
Stream<bool> OnNewsUpdated(); // whether there is unread news, at each change of the two times

struct EquipmentDataSave { // pieces that still bear the mark "new", and the kinds that were ever owned
    RECORD_MEMBERS(EquipmentDataSave, (List<int32_t>, NewEquipments), (List<int32_t>, KnownItems))
    void AddNewEquipmentId(int id);
    void AddNewEquipmentIds(const std::vector<int>& ids);
    void ClearNewEquipment() { NewEquipments.clear(); }
    bool IsNewEquipment(int id) const;
};

struct NotificationSave {
    RECORD_MEMBERS(NotificationSave, (int32_t, LastExploreFinishedAt))
};

struct VoiceSave { // heard in the character room
    RECORD_MEMBERS(VoiceSave, (List<std::string>, PlayedVoices))
    bool IsPlayedVoice(const std::string& voiceAsset) const;
    void AddPlayedVoiced(const std::string& voiceAsset);
};

struct UserSave { // us.mb
    RECORD_MEMBERS(UserSave, (ProfileSave, Profile), (VersionSave, Version), (RestaurantSave, Restaurant),
                   (SortSave, Sort), (NewsSave, News), (::EquipmentDataSave, EquipmentDataSave),
                   (::NotificationSave, NotificationSave), (::VoiceSave, VoiceSave))
    bool Save() const;
    void UpdateTutorialCheckPoint(int checkPoint) { Profile.SavedTutorialCheckPoint = checkPoint; }
    Task<> FetchNewsUpdate(std::string newsPage); // asks the server whether its news changed; silent when it fails
};

// Numbers that outlive the player: the last restaurant level, switches of development.
namespace KeyValues {
int get(const std::string& key, int otherwise);
void set(const std::string& key, int value);
} // namespace KeyValues
