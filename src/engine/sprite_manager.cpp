#include "sprite_manager.h"
#include "base/outside.h"
#include "player/user_manager.h"
#include "player/views/item_view_data.h"
#include <QImageReader>
#include <map>

SpriteManager& SpriteManager::Instance() {
    static SpriteManager instance;
    return instance;
}

Sprite SpriteManager::builtIn(const QString& name) {
    static std::map<QString, Sprite> known;
    auto found = known.find(name);
    if (found != known.end()) return found->second;
    const QString file = QString::fromStdString(outside.builtinFolder) + "/pictures/sprite/" + name + ".png";
    const QSizeF size = QImageReader(file).size();
    return known[name] = {QUrl::fromLocalFile(file).toString(), size, QPointF(size.width(), size.height()) / 2};
}

Task<> SpriteManager::loadIcon() {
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
        if (!UserManager::Instance().AssetBundle.Exist(next)) co_return;
        co_await _imageLoader.LoadAllAssetAsync(next);
    }
}

Sprite SpriteManager::GetItemIcon(const ItemViewData& item) const {
    switch (item.ItemType()) {
    case ItemType::Coin: return builtIn("coin");
    case ItemType::Gem: return builtIn("pearl");
    case ItemType::Stamina: return builtIn("stamina");
    case ItemType::Food: return GetFoodsIcon(std::to_string(item.Id));
    case ItemType::Equipment: return GetEquipmentIcon(item.AssetId);
    case ItemType::Decoration: return GetDecorationIcon(item.AssetId);
    case ItemType::Staff: return GetStaffIcon(item.AssetId);
    case ItemType::EquipmentOrb:
    case ItemType::StaffRecovery:
    case ItemType::EquipmentGlue:
    case ItemType::PassengerTicket:
    case ItemType::StaffLikeability:
    case ItemType::CookingSpeedBooster:
    case ItemType::Exterior:
    case ItemType::DecorationMaterial:
    case ItemType::Spirit:
    case ItemType::AdBlock: return GetItemIcon(item.ItemMasterId);
    default: return Empty;
    }
}

Sprite SpriteManager::GetRewardIcon(const ServerRewardData& reward) const {
    switch (ChallengeRewardType(reward.RewardTypeInt)) {
    case ChallengeRewardType::Pearl: return builtIn("pearl");
    case ChallengeRewardType::Item:
    case ChallengeRewardType::Spirit:
    case ChallengeRewardType::Equipment: return GetItemIcon(reward.ItemViewData);
    case ChallengeRewardType::Staff: return GetStaffIcon(reward.AssetId);
    case ChallengeRewardType::Stamina: return builtIn("stamina");
    case ChallengeRewardType::UnlockStory: return StoryIcon;
    case ChallengeRewardType::UnlockExplore: return builtIn("rewardExplore");
    case ChallengeRewardType::UnlockExploreTeam: return builtIn("rewardExploreTeam");
    case ChallengeRewardType::UnlockBazaar: return builtIn("rewardBazaar");
    case ChallengeRewardType::UnlockAreaExplore: return builtIn("rewardLargeArea");
    case ChallengeRewardType::UnlcokFranchise: return builtIn("rewardFranchise");
    default: return builtIn("rewardUnknown");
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
    return country >= 1 && country <= 6 ? builtIn(QString(name).arg(country)) : Sprite();
}

Sprite SpriteManager::GetWeatherIcon(WeatherType weather) const {
    return weather == WeatherType::Sunny   ? builtIn("sunny")
           : weather == WeatherType::Rainy ? builtIn("rainy")
                                           : Empty;
}

Sprite SpriteManager::GetStaffFrameImage(int rarity) const {
    return rarity >= 1 && rarity <= 6 ? builtIn(QString("staffFrameRarity%1").arg(rarity))
                                      : GetStaffFrameEmptyImage();
}

Sprite SpriteManager::GetLoginBonusHeader(const std::string& color) const {
    return color == "gold"    ? builtIn("loginBonusHeaderGold")
           : color == "red"   ? builtIn("loginBonusHeaderRed")
           : color == "green" ? builtIn("loginBonusHeaderGreen")
                              : Empty;
}
