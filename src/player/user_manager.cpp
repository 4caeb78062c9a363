/*
 * Holds the one player object, loads its local saves and starts it afresh when the account is
 * deleted or moved. Init is the shared path: the constructor runs it, and changeAccount runs it
 * again. It reads the save files, so whoever changes the account has to delete or write files
 * first. Most other methods answer questions by asking the status objects, and a few save or
 * publish a single value.
 */
#include "user_manager.h"
#include "api/schema/home.h"
#include "data/data_manager.h"
#include "data/local_data.h"
#include "data/text_manager.h"
#include "player/send.h"

// Made at the first call, which also runs Init. Nothing that Init does may call Instance() during
// that first run, since entering it again while the object is being made is undefined.
UserManager& UserManager::Instance() {
    static UserManager instance;
    return instance;
}

UserManager::UserManager() { Init(); }

// Either file is enough, the account record or its copy.
bool UserManager::IsUserExist() {
    return LocalData::Exist(LocalSavePath::AccountSave) || LocalData::Exist(LocalSavePath::AccountCopy);
}
bool UserManager::IsValidUser() const { return !Account.Id.empty() && !Account.Password.empty(); }

// Rebuilds each object at the same address, so a reference to a status stays usable, and types
// that cannot be assigned work too. The constructors must not throw, or a destroyed object would
// be left behind.
template <class... T> static void renew(T&... statuses) {
    ((std::destroy_at(&statuses), std::construct_at(&statuses)), ...);
}

void UserManager::Init() {
    // Requests are ended first, as they work on the statuses that are rebuilt below.
    Requests.end();
    Account = AccountSave::Load();
    User = LocalData::Load<UserSave>(LocalSavePath::UserSave);
    if (User.Profile.Language.empty())
        User.Profile.Language = Language::Current; // whoever begins anew reads on in it
    AssetBundle = LocalData::Load<AssetBundleSave>(LocalSavePath::AssetBundle);
    LikeabilitySave = LocalData::Load<::LikeabilitySave>(LocalSavePath::LikeabilitySave);
    // The list is kept by hand. A new status member has to be added here, or it would carry the
    // data of the old account into the next.
    renew(Currency, Calendar, FoodInventory, ItemInventory, EquipmentInventory, DecorationInventory, StaffRoom,
          BreakRoom, Stamina, Restaurant, UnlockedSlot, Scenario, Challenge, Roadmap, RewardedMovie, Badge,
          ChallengeEvent, PremiumPass, LargeArea, Likeabilities);
    StatusInitialized = false;
}

void UserManager::DeleteAssetBundleSave() {
    LocalData::Delete(LocalSavePath::AssetBundle);
    AssetBundle = {};
    if (outside.clearBundles) outside.clearBundles();
}

// Others are told only after Init, so they find the new state when they look.
void UserManager::changeAccount() {
    Init();
    outside.accountChanged();
}

void UserManager::DeleteUser() {
    DeleteAssetBundleSave();
    DataManager::ResetUpdateAt();
    // The files must go before changeAccount, because Init would load the old account from them
    // again. The copy goes too, since IsUserExist accepts it alone.
    for (auto& file : {LocalSavePath::UserSave, LocalSavePath::AccountSave, LocalSavePath::AccountCopy,
                       LocalSavePath::LikeabilitySave, LocalSavePath::Night})
        LocalData::Delete(file);
    changeAccount();
}

bool UserManager::MigrationUser(const std::string& newUserId, const std::string& newPassword) {
    // The new credentials come first: whatever happens after this, the transferred account is not lost.
    if (!Account.InitUserAccount(newUserId, newPassword)) return false;
    // Unlike in DeleteUser, the account files are not in this list: Init is about to load the new
    // credentials.
    for (auto& file : {LocalSavePath::UserSave, LocalSavePath::LikeabilitySave, LocalSavePath::Night})
        LocalData::Delete(file);
    changeAccount();
    // These go into the User that Init has just loaded; set any earlier, they would be lost.
    User.Version.IsVersionUpdated();
    User.Profile.RequestAppReviewDisplayed = true;
    User.Save();
    outside.analyticsUser(newUserId);
    return true;
}

GameDay UserManager::Today() const { return Calendar.GetGameDay(Restaurant.PlayDays); }

// Pearl is checked against Diamond(), PaidPearl against PaidDiamond() alone. An unknown currency
// counts as not held, so nothing can be bought with it.
bool UserManager::HasCurrency(CurrencyType type, int amount) const {
    switch (type) {
    case CurrencyType::Free: return true;
    case CurrencyType::Coin: return Currency.Coin() >= amount;
    case CurrencyType::Pearl: return Currency.Diamond() >= amount;
    case CurrencyType::PaidPearl: return Currency.PaidDiamond() >= amount;
    default: return false;
    }
}

// The itemId matters only for types with several items, such as tickets or glue; a type that is
// not listed counts as 0.
int UserManager::GetShopItemOwnCount(ItemType type, int itemId) const {
    switch (type) {
    case ItemType::Coin: return Currency.Coin();
    case ItemType::Gem: return Currency.Diamond();
    case ItemType::Stamina: return Stamina.GetStamina().Current;
    case ItemType::GachaTicket:
    case ItemType::SpecialGachaTicket: return ItemInventory.GetGachaTicketCount(itemId);
    case ItemType::EquipmentOrb: return ItemInventory.EquipmentOrbCount;
    case ItemType::StaffRecovery: return ItemInventory.RecoverItemCount;
    case ItemType::EquipmentGlue: return ItemInventory.GetGlueCount(itemId);
    case ItemType::PassengerTicket: return ItemInventory.GetPassengerTicketCount(itemId);
    case ItemType::StaffLikeability: return ItemInventory.GetLikeabilityCount(itemId);
    case ItemType::CookingSpeedBooster: return ItemInventory.BoosterItemCount;
    // Food is counted by food id, so the item id is translated first.
    case ItemType::Food: return FoodInventory.GetTotalFoodCount(DataManager::GetFoodIdByItemId(itemId));
    case ItemType::Chip: return ItemInventory.GetChipCount(itemId);
    default: return 0;
    }
}

InGameTutorialData UserManager::GetInGameTutorial(InGameTutorialType type) const {
    return Restaurant.IsFinishedTutorial(type) ? InGameTutorialData{} : Restaurant.GetInGameTutorial(type);
}

WeatherViewData UserManager::GetWeatherViewData() const { return {Restaurant.Weather, Restaurant.Trend, Today()}; }

RewardedMovieViewData UserManager::GetRewardedMovieViewData(RewardedMovieType type, int64_t now) const {
    const bool available = RewardedMovie.IsRewardMovieAvailable(type, now);
    return {.Available = available,
            .AllowBypass = PremiumPass.IsAvailable(PremiumPassType::BypassAd, now),
            .HideButton = !available,
            .CoolDownFinishedAt = RewardedMovie.GetCoolDownFinishedAt(type)};
}

// Only publishes the present value to subscribers and does not change it.
void UserManager::UpdateStamina() { _onUpdateStamina.push(Stamina.GetStamina()); }

void UserManager::SaveLastExploreFinishedAt(int lastExploreFinishedAt) {
    int& saved = User.NotificationSave.LastExploreFinishedAt;
    // Keeps the latest time only: with 200 saved, 150 or 200 is ignored without writing the file,
    // and 250 is stored.
    if (saved >= lastExploreFinishedAt) return;
    saved = lastExploreFinishedAt;
    User.Save();
}

// Takes the name by value, since the coroutine can outlive the caller's string. The local name
// changes only after an answer.
static Task<> changeNickName(std::string newName) {
    const auto answer = co_await send<ApiName::ProfileUpdateNickname>({newName});
    if (answer) player().Restaurant.UserName = newName;
}

Call<> UserManager::RequestChangeNickName(std::string newName) {
    return onPlayer(changeNickName(std::move(newName)));
}
