/*
 * Turns plain game values into pictures, words and colours and writes them into the child items of
 * small displays. The free functions choose: iconOf maps an item or a reward to a sprite, and
 * weekDayColor maps a day to an ink. The setters then push the result into QML properties, so data
 * runs one way, from caller to screen. UIRarity and UITypeIcon instead store what they are given
 * and emit a signal, since their templates read it as properties. UIBadge fetches its own state:
 * once created, it subscribes to the stream that its type selects.
 */
#include "icons.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/prefabs.h"
#include "ui/text.h"
#include "ui/ui_colors.h"

// A null image is skipped, so optional parts can be passed without a check. The property is set by
// name, which lets one function serve different kinds of QML item.
void setSprite(QQuickItem* image, const Sprite& sprite) {
    if (image) image->setProperty("source", sprite.source);
}

// Each kind has its own key: food goes by Id written as text, equipment, decorations and staff by
// AssetId, and the long group below by ItemMasterId. A kind that is not listed gives an empty
// sprite, which SetItem uses as its sign to look elsewhere.
Sprite iconOf(const ItemViewData& item) {
    auto& sprites = SpriteManager::Instance();
    switch (item.ItemType()) {
    case ItemType::Coin: return sprites.builtIn("coin");
    case ItemType::Gem: return sprites.builtIn("pearl");
    case ItemType::Stamina: return sprites.builtIn("stamina");
    case ItemType::Food: return sprites.GetFoodsIcon(std::to_string(item.Id));
    case ItemType::Equipment: return sprites.GetEquipmentIcon(item.AssetId);
    case ItemType::Decoration: return sprites.GetDecorationIcon(item.AssetId);
    case ItemType::Staff: return sprites.GetStaffIcon(item.AssetId);
    case ItemType::EquipmentOrb:
    case ItemType::StaffRecovery:
    case ItemType::EquipmentGlue:
    case ItemType::PassengerTicket:
    case ItemType::StaffLikeability:
    case ItemType::CookingSpeedBooster:
    case ItemType::Exterior:
    case ItemType::DecorationMaterial:
    case ItemType::Spirit:
    case ItemType::AdBlock: return sprites.GetItemIcon(item.ItemMasterId);
    default: return {};
    }
}

// The reward type arrives as a plain int and is cast, so a number without a case ends in the
// default and still gets a picture.
Sprite iconOf(const ServerRewardData& reward) {
    auto& sprites = SpriteManager::Instance();
    switch (ChallengeRewardType(reward.RewardTypeInt)) {
    case ChallengeRewardType::Pearl:
        return sprites.builtIn(reward.ItemViewData.IsPaidPearl() ? "bluePearl" : "pearl");
    case ChallengeRewardType::Item:
    case ChallengeRewardType::Spirit:
    // Here the item inside the reward decides, so the result can be empty when that item's kind
    // has no case in the other overload.
    case ChallengeRewardType::Equipment: return iconOf(reward.ItemViewData);
    case ChallengeRewardType::Staff: return sprites.GetStaffIcon(reward.AssetId);
    case ChallengeRewardType::Stamina: return sprites.builtIn("stamina");
    case ChallengeRewardType::UnlockStory: return sprites.StoryIcon;
    case ChallengeRewardType::UnlockExplore: return sprites.builtIn("rewardExplore");
    case ChallengeRewardType::UnlockExploreTeam: return sprites.builtIn("rewardExploreTeam");
    case ChallengeRewardType::UnlockBazaar: return sprites.builtIn("rewardBazaar");
    case ChallengeRewardType::UnlockAreaExplore: return sprites.builtIn("rewardLargeArea");
    case ChallengeRewardType::UnlcokFranchise: return sprites.builtIn("rewardFranchise");
    default: return sprites.builtIn("rewardUnknown");
    }
}

QColor weekDayColor(WeekDayType day) {
    return day == WeekDayType::Saturday ? UIConstant::FontBlue
           : day == WeekDayType::Sunday ? UIConstant::FontRed
                                        : UIConstant::FontBlack;
}

void UIItemIcon::SetItem(const ItemViewData& item) {
    auto& sprites = SpriteManager::Instance();
    const Sprite own = iconOf(item); // tickets, tokens and outfits are drawn in lists only
    // An empty sprite means that the kind has no case in iconOf, so the picture is looked up by
    // ItemMasterId instead.
    SetRewardItem(own.empty() ? sprites.GetItemIcon(item.ItemMasterId) : own, item.ItemCount);
}
void UIItemIcon::SetRewardItem(const ServerRewardData& reward) { SetRewardItem(iconOf(reward), reward.RewardCount); }
void UIItemIcon::SetRewardItem(const Sprite& sprite, int count) {
    SetItemSprite(sprite);
    setText(_count, Word::CountCross(count));
}

// Clears the hidden star as well, so a display used again does not keep the gap of its last item.
// Call HideStar after this, not before.
void UIRarity::SetRarity(int rarity) {
    _count = rarity;
    _hidden = 0;
    emit countChanged();
}
void UIRarity::HideStar(int star) {
    _hidden = star;
    // Both properties share this signal, so a change of the hidden star alone also makes the
    // template read again.
    emit countChanged();
}

// Passing through SetRarity also brings back a star that was hidden earlier.
void UIEquipmentIcon::SetEquipment(const std::string& asset, int rarity) {
    setSprite(_mainIcon, SpriteManager::Instance().GetEquipmentIcon(asset));
    _rarity->SetRarity(rarity);
}

void UIFaceIcon::SetData(const Sprite& face, const Sprite& frame) {
    setSprite(_faceIcon, face);
    setSprite(_frame, frame);
}
// The face is hidden, not cleared, and keeps its last sprite. SetData does not touch visibility,
// so a hidden face comes back with SetEmpty(false).
void UIFaceIcon::SetEmpty(bool empty, const Sprite& frame) {
    _faceIcon->setVisible(!empty);
    setSprite(_frame, frame);
}

// The three values are stored before the one signal, so bindings that read them again find a
// matching set. Assigning the members directly notifies nobody, hence the emit.
void UITypeIcon::show(const std::string& letter, const QColor& colour, const QColor& outline) {
    _letter = qt(letter);
    _colour = colour;
    _outline = outline;
    emit changed();
}
void UITypeIcon::SetFoodCategory(FoodCategory category) {
    // Category 0 stands for no category: the badge disappears, and the lookups below are not asked
    // about it. A later category other than 0 shows it again.
    setVisible(int(category) != 0);
    if (int(category) != 0)
        show(Word::FoodCategoryLetter(category), ColorHelper::GetFoodCategoryColor(category),
             ColorHelper::GetFoodCategoryOutlineColor(category));
}
// Leaves visibility as it is, unlike the two other setters.
void UITypeIcon::SetEnhanceType(EnhanceType type) {
    show(Word::EnhanceTypeLetter(type), ColorHelper::GetEnhancementTypeColor(type),
         ColorHelper::GetEnhancementTypeOutlineColor(type));
}
void UITypeIcon::SetCookBookNumber(const CookBookNumber& number) {
    // Needed because SetFoodCategory may have hidden this badge before.
    setVisible(true);
    // An event number above 0 wins over the food category, which is then not read.
    if (number.eventId > 0)
        show(Word::FoodEventCategoryLetter(), UIConstant::TypeIconEvent, UIConstant::TypeIconEventOutline);
    else
        show(Word::FoodCategoryLetter(number.FoodCategory), ColorHelper::GetFoodCategoryColor(number.FoodCategory),
             ColorHelper::GetFoodCategoryOutlineColor(number.FoodCategory));
}

// The meaning of value depends on type: the same number is cast to a season, a weekday or a
// weather.
void UIFoodAttribute::SetData(FoodAttributeConditionsType type, int value) {
    // Hiding the three parts first means that at most one is visible afterwards, whatever was
    // shown before. An unlisted type leaves them hidden.
    for (auto* part : {_countryIcon, _weatherIcon, _weekDayText}) part->setVisible(false);
    switch (type) {
    case FoodAttributeConditionsType::Season:
        _countryIcon->setVisible(true);
        setSprite(_countryIcon, SpriteManager::Instance().GetSeasonIcon(SeasonType(value)));
        break;
    case FoodAttributeConditionsType::WeekDay:
        _weekDayText->setVisible(true);
        setText(_weekDayText, Word::WeekdayMedium(WeekDayType(value)));
        break;
    case FoodAttributeConditionsType::Weather:
        _weatherIcon->setVisible(true);
        setSprite(_weatherIcon, SpriteManager::Instance().GetWeatherIcon(WeatherType(value)));
        break;
    default: break;
    }
}

void UIWeather::Set(const WeatherViewData& data) {
    setSprite(_weatherIcon, SpriteManager::Instance().GetWeatherIcon(data.WeatherType));
    setText(_weather, Word::Weather(data.WeatherType));
    setText(_weekDay, Word::WeekdayShort(data.GameDay.WeekDayType));
    _weekDay->setProperty("color", weekDayColor(data.GameDay.WeekDayType));
}

void StatusHeader::SetStatus(WeatherType weather, FoodCategory trend, const GameDay& today) {
    auto& sprites = SpriteManager::Instance();
    setSprite(_weatherIcon, sprites.GetWeatherIcon(weather));
    setText(_weatherText, Word::Weather(weather));
    // Trend 0 hides this icon, while the text beside it is set in either case.
    _trendIcon->SetFoodCategory(trend);
    setText(_trendText, Word::Trend(trend));
    setText(_day, TextManager::ReplaceWithKey("ui_day_count", "day", today.Day));
    setText(_weekDay, Word::WeekdayShort(today.WeekDayType));
    _weekDay->setProperty("color", weekDayColor(today.WeekDayType));
    setSprite(_seasonIcon, sprites.GetSeasonIcon(today.SeasonType));
}

// Translates the badge type set in the template into a stream of on and off. Manual, Bazaar and
// Explore have no case and get the empty stream of the default.
Stream<bool> UIBadge::source() const {
    auto& badges = UserManager::Instance().Badge;
    switch (_badgeType) {
    case Notification: return OnNewsUpdated();
    case Challenge: return badges.AchievedTotal().stream();
    case ChallengeDaily: return badges.AchievedDaily().stream();
    case ChallengeWeekly: return badges.AchievedWeekly().stream();
    case ChallengeUnlock: return badges.AchievedUnlock().stream();
    case ChallengeAll: return badges.AchievedChallenge();
    // The tray gives a count, not a flag: 0 becomes false and 3 becomes true.
    case Tray: return badges.TrayCount().stream().select([](int count) { return count > 0; });
    case StaffSpirit: return badges.HasEnoughSpirit().stream();
    case StaffSpiritCook: return badges.CookHasEnoughSpirit().stream();
    case StaffSpiritSeller: return badges.SellerHasEnoughSpirit().stream();
    case StaffSpiritExplorer: return badges.ExplorerHasEnoughSpirit().stream();
    case Roadmap: return badges.AchievedRoadmap().stream();
    case NewExploreEvent: return badges.NewExploreEvent().stream();
    case NewStaffInfo: return badges.NewStaffInfo().stream();
    default: return {}; // its owner shows it
    }
}

void UIBadge::created() {
    setVisible(false);
    // Read once, at creation. A badge made during the tutorial does not subscribe later, so it
    // stays hidden unless its owner calls UpdateState.
    if (!UserManager::Instance().IsTutorialFinished) return;
    source().subscribe(mine, [this](bool on) { UpdateState(on); });
}

void CurrencyHeader::UpdateCoin(int coin) { setText(_coin, Word::FormatNumber(coin)); }
void CurrencyHeader::UpdatePearl(int pearl) { setText(_pearl, Word::FormatNumber(pearl)); }
void CurrencyHeader::UpdateStamina(const Stamina& stamina) {
    // Some headers have no stamina display, and the parts for it are optional.
    if (!_energy) return;
    setText(_energy, std::to_string(stamina.Current));
    // A countdown needs both stamina below the maximum and a recovery time above 0. Otherwise the
    // empty text wipes the time shown before.
    const bool waits = !stamina.IsMax() && stamina.FullRecoverAt > 0;
    setText(_timeToRecover, waits ? DateUtil::FormatRemainingTimeFromTime(stamina.FullRecoverAt) : "");
}

// AllowBypass picks one of the two icons and the title. Available decides whether the button
// reacts, and HideButton removes the whole display, so a visible button can still be inactive.
void RewarededMovieButton::SetViewData(const RewardedMovieViewData& data) {
    if (_normal) _normal->setVisible(!data.AllowBypass);
    if (_bypass) _bypass->setVisible(data.AllowBypass);
    _button->setInteractable(data.Available);
    setVisible(!data.HideButton);
    // The bypass title has its own key, made by a suffix: a default key of "movie" would become
    // "movie_break".
    setText(_title, TextManager::Get(_defaultTitleKey.toStdString() + (data.AllowBypass ? "_break" : "")));
}

PREFAB_ITEM(CurrencyHeader, "ui/templates/StackHeader.qml")
#include "moc_icons.cpp"
