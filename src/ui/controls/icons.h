/*
 * Declares the small displays and the free functions that choose their pictures and colours. A
 * screen calls a setter with game data, and the display writes into the parts that its QML
 * template supplies. UIRarity and UITypeIcon expose properties to the template instead, so they
 * need their change signals. UIEquipmentIcon contains a UIRarity and StatusHeader a UITypeIcon,
 * and both hand on part of their data to it. UIBadge is steered by a setting and can follow a
 * stream without further calls.
 */
#pragma once
#include "controls.h"
#include "data/enums.h"
#include "engine/sprite.h"
#include "player/holdings/stamina_status.h"
#include "player/restaurant/game_day.h"
#include "player/views/equipment_cell_data.h"
#include "player/views/food_cell_data.h"
#include "player/views/item_view_data.h"

// Accepts null and then does nothing.
void setSprite(QQuickItem* image, const Sprite& sprite);
Sprite iconOf(const ItemViewData& item); // tickets, tokens and outfits have none here
// Unlike the overload above, a reward type without a case gets a picture for the unknown.
Sprite iconOf(const ServerRewardData& reward);
QColor weekDayColor(WeekDayType day); // on paper

// Small displays: each takes plain values, finds the picture and the words, and shows them.

class UIItemIcon : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _icon)
    OPTIONAL_PART(QQuickItem, _count)
public:
    using LivingItem::LivingItem;
    // Finds a picture even for the kinds that iconOf leaves empty, then goes on through
    // SetRewardItem.
    void SetItem(const ItemViewData& item);
    void SetRewardItem(const ServerRewardData& reward);
    // The other setters for whole items and rewards end here, where picture and count are set
    // together.
    void SetRewardItem(const Sprite& sprite, int count);
    // Changes the picture and leaves the count as it was.
    void SetItemSprite(const Sprite& sprite) { setSprite(_icon, sprite); }
};

class UIRarity : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(int count READ count NOTIFY countChanged)
    Q_PROPERTY(int hidden READ hidden NOTIFY countChanged)
public:
    using LivingItem::LivingItem;
    // Also shows a hidden star again.
    void SetRarity(int rarity);
    void HideStar(int star); // from 1; it keeps its place
    int count() const { return _count; }
    int hidden() const { return _hidden; }

signals:
    void countChanged();

private:
    // With _hidden at 0 no star is left out, since stars count from 1.
    int _count = 0, _hidden = 0;
};

class UIEquipmentIcon : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _mainIcon)
    PART(UIRarity, _rarity)
public:
    using LivingItem::LivingItem;
    // The asset selects the picture, and the rarity goes to the stars.
    void SetEquipment(const std::string& asset, int rarity);
};

class UIFaceIcon : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _faceIcon)
    PART(QQuickItem, _frame)
public:
    using LivingItem::LivingItem;
    void SetData(const Sprite& face, const Sprite& frame);
    // The frame is set in both cases, so an empty place can have a frame of its own.
    void SetEmpty(bool empty, const Sprite& frame);
};

// A coloured badge with one letter: what a dish or an ability belongs to.
class UITypeIcon : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(QString letter MEMBER _letter NOTIFY changed)
    Q_PROPERTY(QColor colour MEMBER _colour NOTIFY changed)
    Q_PROPERTY(QColor outline MEMBER _outline NOTIFY changed)
public:
    using LivingItem::LivingItem;
    // Category 0 hides the badge.
    void SetFoodCategory(FoodCategory category);
    void SetEnhanceType(EnhanceType type);
    // Shows the event letter and colours if the number belongs to an event, otherwise those of its
    // food category.
    void SetCookBookNumber(const CookBookNumber& number);

signals:
    void changed();

private:
    // Common end of the three setters. It does not touch visibility.
    void show(const std::string& letter, const QColor& colour, const QColor& outline);
    QString _letter;
    QColor _colour, _outline;
};

class UIFoodAttribute : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _countryIcon) // the season
    PART(QQuickItem, _weatherIcon)
    PART(QQuickItem, _weekDayText)
public:
    using LivingItem::LivingItem;
    // Shows the one part that fits the type and hides the others.
    void SetData(FoodAttributeConditionsType type, int value);
};

class UIWeather : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _weatherIcon)
    PART(QQuickItem, _weather)
    PART(QQuickItem, _weekDay)
public:
    using LivingItem::LivingItem;
    void Set(const WeatherViewData& data);
};

// The upper left corner of the home: date, weather, and what people want today.
class StatusHeader : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _weatherText)
    PART(QQuickItem, _trendText)
    PART(QQuickItem, _weatherIcon)
    PART(UITypeIcon, _trendIcon)
    PART(QQuickItem, _day)
    PART(QQuickItem, _weekDay)
    PART(QQuickItem, _seasonIcon)
public:
    using LivingItem::LivingItem;
    void SetStatus(WeatherType weather, FoodCategory trend, const GameDay& today);
};

// Follows one mark of the player's badges, or its owner.
class UIBadge : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
public:
    // Chosen in the template through the setting below. A new value also needs a case in source(),
    // or its badge gets an empty stream.
    enum NotificationBadgeType {
        // The default of the setting: the badge waits for UpdateState.
        Manual,
        Notification,
        Challenge,
        ChallengeDaily,
        ChallengeWeekly,
        ChallengeUnlock,
        ChallengeAll,
        Tray,
        Bazaar,
        Explore,
        StaffSpirit,
        StaffSpiritCook,
        StaffSpiritSeller,
        StaffSpiritExplorer,
        Roadmap,
        NewExploreEvent,
        NewStaffInfo
    };
    Q_ENUM(NotificationBadgeType)
    SETTING(UIBadge::NotificationBadgeType, _badgeType, Manual)
public:
    using LivingItem::LivingItem;
    // Public because a badge without a stream is switched by its owner. Subscribed badges are
    // switched through it too.
    void UpdateState(bool on) { setVisible(on); }

protected:
    // Hides the badge before it subscribes, so nothing shows until a true arrives.
    void created() override;

private:
    Stream<bool> source() const;
};

// Coins, pearls and stamina: the upper right corner of every full screen.
class CurrencyHeader : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    OPTIONAL_PART(QQuickItem, _energy)
    OPTIONAL_PART(QQuickItem, _timeToRecover)
    PART(QQuickItem, _coin)
    PART(QQuickItem, _pearl)
    OPTIONAL_PART(UIButton, _energyButton)
    PART(UIButton, _pearlButton)
public:
    using BaseView::BaseView;
    Stream<> OnClickPearl() const { return _pearlButton->OnClickAsObservableSingle(); }
    // Without an energy button this is an empty stream, so callers can subscribe without asking
    // whether the button exists.
    Stream<> OnClickEnergy() const { return _energyButton ? _energyButton->OnClickAsObservableSingle() : Stream<>(); }
    void UpdateCoin(int coin);
    void UpdatePearl(int pearl);
    // Does nothing in a header without _energy.
    void UpdateStamina(const Stamina& stamina);
};

// Offers a reward for watching a short film.
class RewarededMovieButton : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _button)
    PART(QQuickItem, _title)
    OPTIONAL_PART(QQuickItem, _normal) // icons: with a film, and for those who need not watch
    OPTIONAL_PART(QQuickItem, _bypass)
    SETTING(QString, _defaultTitleKey, "")
public:
    using LivingItem::LivingItem;
    Stream<> OnClick() const { return _button->OnClickAsObservableSingle(); }
    // Sets icons, title, visibility and whether the button reacts in one go.
    void SetViewData(const RewardedMovieViewData& data);
};
