/*
 * Holds the behaviour of the player's saved records: account, preferences, list settings, news and
 * small numbers by key. Most methods change only the record in memory, and the change reaches the
 * disk when the record is saved; the account, the played lines and KeyValues write by themselves.
 * The account is written twice, so that either file can restore the other. List settings pass
 * through one lookup from type to slot, and news times go into the record before listeners are
 * told.
 */
#include "saves.h"
#include "base/find.h"
#include "data_manager.h"
#include "date_util.h"
#include "local_data.h"
#include "tables/general.h"
#include "text_manager.h"
#include <algorithm>
#include <array>
#include <cstdio>
#include <unordered_set>

// The second save also tries again whatever still waits, so the first file may get written then.
// That is why the result is asked for after both and not taken from the first call. It speaks for
// the main file, not for the copy.
bool AccountSave::InitUserAccount(const std::string& userId, const std::string& password) {
    Id = userId;
    Password = password;
    LocalData::Save(*this, LocalSavePath::AccountSave, true);
    LocalData::Save(*this, LocalSavePath::AccountCopy, true);
    return IsKept();
}
bool AccountSave::IsKept() const { return !LocalData::Waits(LocalSavePath::AccountSave); }

AccountSave AccountSave::Load() {
    const auto account = LocalData::Load<AccountSave>(LocalSavePath::AccountSave);
    const auto copy = LocalData::Load<AccountSave>(LocalSavePath::AccountCopy);
    if (account == copy) return account;
    // The main file wins when it has an Id, and the other one is rewritten from the winner. Two
    // equal records, such as two empty ones before any account exists, have returned above without
    // a write.
    const bool whole = !account.Id.empty();
    LocalData::Save(whole ? account : copy, whole ? LocalSavePath::AccountCopy : LocalSavePath::AccountSave, true);
    return whole ? account : copy;
}

// An empty Id alone also fits a new player. Only a damaged file kept aside shows that there was an
// account here before.
bool AccountSave::IsLost() const {
    return Id.empty() &&
           (LocalData::WasDamaged(LocalSavePath::AccountSave) || LocalData::WasDamaged(LocalSavePath::AccountCopy));
}

bool LikeabilitySave::IsPlayedSerif(int serifId) const { return contains(PlayedSerifs, serifId); }
void LikeabilitySave::SavePlayedSerif(int serifId) {
    if (addOnce(PlayedSerifs, serifId)) Save();
}
bool LikeabilitySave::Save() const { return LocalData::Save(*this, LocalSavePath::LikeabilitySave, true); }

const std::string& ProfileSave::GetLanguage() {
    if (!::Language::IsValidSuffix(Language)) Language = ::Language::GetDefaultSuffix();
    return Language;
}

static bool knewNoBazaarOption(const std::string& version) { // versions up to 1.8.0
    std::array<int, 4> part{};
    // Parts that are missing stay 0, so "1.8" compares as 1.8.0.0. The numbers are compared in
    // order, not as text: 1.10.0 is later than 1.8.0. Text without two leading numbers does not
    // count as an old version.
    const int parts = std::sscanf(version.c_str(), "%d.%d.%d.%d", &part[0], &part[1], &part[2], &part[3]);
    return parts >= 2 && part <= std::array{1, 8, 0, 0};
}

bool VersionSave::IsCacheExpired(int64_t now) {
    constexpr int64_t delay = 12960000, spare = 432000; // 150 days, and 5 days before that
    // The old date has to be taken out before it is compared, as this launch replaces it. A second
    // call with the same `now` therefore answers false. The limit comes to 145 days, or 12528000
    // seconds, and a date of 0 means no earlier launch.
    OldLastLaunchDate = std::exchange(LastLaunchDate, int32_t(now));
    return OldLastLaunchDate != 0 && now - OldLastLaunchDate > delay - spare;
}

bool VersionSave::IsVersionUpdated() {
    if (SavedAppVersion == outside.version) return false;
    // Has to look at the old version before the next line replaces it. As that happens once for
    // each change, the option is added once.
    if (knewNoBazaarOption(SavedAppVersion)) DefaultOptions.push_back(SettingOptionType::OpenBazaarAfterSales);
    SavedAppVersion = outside.version;
    return true;
}

static int percentage(int percent) { return std::clamp(percent, 0, 100); }
void RestaurantSave::SetBgmVolumePercent(int percent) { BgmVolumePercent = percentage(percent); }
void RestaurantSave::SetSeVolumePercent(int percent) { SeVolumePercent = percentage(percent); }
void RestaurantSave::SetVoiceVolumePercent(int percent) { VoiceVolumePercent = percentage(percent); }
void RestaurantSave::AddScenarioFlag(int scenarioId) { addOnce(ScenarioFlags, scenarioId); }
void RestaurantSave::RemoveScenarioFlag(int scenarioId) { std::erase(ScenarioFlags, scenarioId); }
bool RestaurantSave::IsScenarioFlagged(int scenarioId) const { return contains(ScenarioFlags, scenarioId); }
void RestaurantSave::SetRestaurantScenarios(const std::vector<int>& scenarios) { RestaurantScenarios = scenarios; }
SalesSpeedMode RestaurantSave::GetRestaurantSpeed() const {
    // Any stored number but 1 gives the default speed.
    return RestaurantSpeed == 1 ? SalesSpeedMode::DoubleSpeed : SalesSpeedMode::Default;
}
bool RestaurantSave::IsOptionEnabled(SettingOptionType option) const { return contains(Options, option); }
void RestaurantSave::SetOptionEnabled(SettingOptionType option, bool enabled) {
    if (enabled) addOnce(Options, option);
    else std::erase(Options, option);
}
void RestaurantSave::SetLastDisplayedArea(int largeAreaId, int smallAreaId) {
    LastDisplayedLargeAreaId = largeAreaId;
    LastDisplayedSmallAreaId = smallAreaId;
}

// Gives the slot itself, so callers can change it in place; nullptr for a type without one.
SortSave::Setting* SortSave::find(SortSaveType type) {
    switch (type) {
    case SortSaveType::Compost: return &FoodCompost;
    case SortSaveType::StaffList: return &StaffList;
    case SortSaveType::StaffEquipmentList: return &StaffEquipment;
    case SortSaveType::StaffSpirit: return &StaffSpirit;
    case SortSaveType::StaffSelectDeck: return &StaffSelectDeck;
    case SortSaveType::StaffSelectBreakRoom: return &StaffSelectBreakRoom;
    case SortSaveType::StaffSelectExplore: return &StaffSelectExplore;
    case SortSaveType::Equipment: return &EquipmentList;
    case SortSaveType::Explore: return &ExploreList;
    case SortSaveType::EquipmentEnhance: return &EquipmentEnhance;
    case SortSaveType::LargeArea: return &LargeArea;
    case SortSaveType::Franchise: return &Franchise;
    case SortSaveType::FoodStock: return &FoodStock;
    default: return nullptr;
    }
}

static SortSetting firstSetting(SortSaveType type) {
    const auto by = [](SortType sort, bool descending) {
        return SortSetting{.SortType = sort, .IsDescending = descending};
    };
    switch (type) {
    case SortSaveType::StaffList:
    case SortSaveType::StaffEquipmentList:
    case SortSaveType::StaffSelectDeck:
    case SortSaveType::LargeArea:
    case SortSaveType::Franchise: return by(SortType::Name, false);
    case SortSaveType::StaffSpirit: return by(SortType::Name, true);
    case SortSaveType::StaffSelectBreakRoom: return by(SortType::HealthActualValue, false);
    case SortSaveType::StaffSelectExplore: return by(SortType::Rarity, true);
    case SortSaveType::Equipment: return by(SortType::EnhanceType, true);
    case SortSaveType::EquipmentEnhance: return by(SortType::EnhancedValue, true);
    case SortSaveType::Explore: {
        // The one list that starts with a filter. GetSortSetting also leaves this list's stored
        // filters alone.
        auto setting = by(SortType::DataId, false);
        setting.FilterTypes = {FilterType::NormalExplorablePoint};
        return setting;
    }
    default: return by(SortType::Count, true);
    }
}

// Returns a copy, but cleans the filters of the stored setting on the way, so reading can change
// the record. A slot that is still empty stays empty and the type's first setting is returned.
SortSetting SortSave::GetSortSetting(SortSaveType type) {
    auto* kept = find(type);
    if (!kept) kept = &FoodStock;
    if (*kept && type == SortSaveType::FoodStock) // what its dialog no longer shows could not be taken back
        std::erase_if((*kept)->FilterTypes, [](FilterType filter) {
            return !findBy(DataManager::Master.FilterSettings, &FilterSettingsMaster::type, int(filter));
        });
    else if (*kept && type != SortSaveType::Explore) (*kept)->ClearFilter(true);
    return *kept ? **kept : firstSetting(type);
}

void SortSave::SetSortSetting(SortSaveType type, const SortSetting& setting) {
    if (auto* kept = find(type)) *kept = setting;
}

static Subject<bool>& newsUpdated() { // outlives the record, which is exchanged with the account
    static Subject<bool> subject;
    return subject;
}
Stream<bool> OnNewsUpdated() { return newsUpdated(); }

bool NewsSave::IsNeedShowNewsPopup(int newsId, int64_t now) const {
    // News without an entry is shown. With an entry for 500 it stays hidden at 500 and is shown
    // from 501.
    auto* hiddenUntil = NewsPopupNextShowAt.find(newsId);
    return !hiddenUntil || *hiddenUntil < now;
}
void NewsSave::UpdateLastViewed(int64_t time) {
    // Stored before the push, because IsNewNews is asked about the record as it stands then.
    LastViewedAt = time;
    newsUpdated().push(IsNewNews());
}
void NewsSave::UpdateLastModified(int64_t time) {
    LastModifiedAt = time;
    newsUpdated().push(IsNewNews());
}

void EquipmentDataSave::AddNewEquipmentId(int id) { addOnce(NewEquipments, id); }
void EquipmentDataSave::AddNewEquipmentIds(const std::vector<int>& ids) {
    // A thousand pieces come with every home.
    std::unordered_set<int> known(NewEquipments.begin(), NewEquipments.end());
    // The set grows along with the list, so an id that comes twice in `ids` is added once, and the
    // order of arrival is kept.
    for (int id : ids)
        if (known.insert(id).second) NewEquipments.push_back(id);
}
bool EquipmentDataSave::IsNewEquipment(int id) const { return contains(NewEquipments, id); }

bool VoiceSave::IsPlayedVoice(const std::string& voiceAsset) const { return contains(PlayedVoices, voiceAsset); }
void VoiceSave::AddPlayedVoiced(const std::string& voiceAsset) { addOnce(PlayedVoices, voiceAsset); }

bool UserSave::Save() const { return LocalData::Save(*this, LocalSavePath::UserSave, true); }

// Uses the record again after the wait, so the record must live until the task has ended.
Task<> UserSave::FetchNewsUpdate(std::string newsPage) {
    HttpRequest request{.method = "HEAD", .url = std::move(newsPage)};
    if (News.LastModifiedAt != 0)
        request.headers.emplace_back("If-Modified-Since", DateUtil::HttpDate(News.LastModifiedAt));
    const HttpAnswer answer = co_await outside.http(std::move(request));
    // Only a 200 carries news. An unchanged page answers 304 to the condition above, and the
    // stored time then stays as it is, as it does when the date is missing or cannot be read.
    const std::string* date = answer.status == 200 ? answer.header("last-modified") : nullptr;
    if (const int64_t time = date ? DateUtil::FromHttpDate(*date) : 0) News.UpdateLastModified(time);
}

using Numbers = Dictionary<std::string, int32_t>;
static const std::string keyValueFile = "kv.mb";
// Reads the file at each call and keeps nothing in memory. Numbers that could not be written yet
// are found too, since loading prefers the waiting bytes.
int KeyValues::get(const std::string& key, int otherwise) {
    const auto numbers = LocalData::Load<Numbers>(keyValueFile);
    const int32_t* value = numbers.find(key);
    return value ? *value : otherwise;
}
void KeyValues::set(const std::string& key, int value) {
    // The file holds all keys together, so the others must be loaded first or saving would drop
    // them. An unchanged value ends here without a write.
    auto numbers = LocalData::Load<Numbers>(keyValueFile);
    const int32_t* known = numbers.find(key);
    if (known && *known == value) return;
    numbers[key] = value;
    LocalData::Save(numbers, keyValueFile, false);
}
