/*
 * Declares the home screen's view and the three controls made for it. The parts are items of the
 * QML side; the code outside works with streams for taps and with setters that take a HomeViewData
 * or a single value. Init sets the starting state, and the setters may then be called again
 * whenever the data changes. The view shows and reports, while what a tap leads to is decided by
 * the subscribers of its streams.
 */
#pragma once
#include "engine/templates.h"
#include "player/views/home_view_data.h"
#include "screens/goals/event_banner.h"
#include "screens/recruit/gacha_banner.h"
#include "ui/controls/home_plates.h"
#include "ui/motion/animator.h"
#include "ui/restaurant/restaurant_scene.h"
#include "ui/restaurant/staff_standing.h"

// What OnClickMenu sends for a tap. A new entry needs its button in HomeView::buttons(), or it is
// not sent from there.
enum class HomeButtonType {
    Challenge,
    Shop,
    Gacha,
    Bazaar,
    Explore,
    Staff,
    Store,
    StaffAssign,
    StaffList,
    StaffPromotion,
    StaffEquipment,
    StaffBreakRoom,
    Tray,
    HomeMenu,
    Notification,
    Roadmap,
    Area,
    StoryMenu,
    CharacterRoom
};

class HomeMainButton : public UIButton { // market and exploration
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _text)
    PART(QQuickItem, _icon)
    PART(QQuickItem, _daysUntilOpen)
    OPTIONAL_PART(QQuickItem, _limitedLabel)
public:
    using UIButton::UIButton;
    // Sets name, icon, label and countdown together, so nothing of an earlier bazaar is left on
    // the button.
    void SetBazaar(int daysUntilOpen, const std::string& name, const std::string& asset, bool isLimited);
    // Does nothing in a view without the optional label.
    void SetLimited(bool isLimited);
    // A positive number also locks the button; 0 or less unlocks it.
    void SetDaysUntilOpen(int days);
};

// A button that keeps an on/off state and flips it itself when clicked. QML follows it through the
// property "on".
class HomeMenuBoardToggle : public UIButton {
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(bool on READ IsOn NOTIFY onChanged)
public:
    using UIButton::UIButton;
    bool IsOn() const { return _isOn; }
    // Signals even if the value is the same as before, so a listener must not take the signal for
    // a flip.
    void SetIsOn(bool isOn);

signals:
    void onChanged();

protected:
    void created() override;

private:
    bool _isOn = false;
};

// A menu that is opened and closed by animation.
class HomeSubMenu : public LivingItem {
    Q_OBJECT
    QML_ELEMENT
    PART(UIAnimator, animator)
public:
    using LivingItem::LivingItem;
    // Starts false to agree with HomeView::Init, which hides the staff menu; TapStaffMenu chooses
    // between Show and Hide by it.
    bool IsShow = false;
    void Show();
    void Hide();
};

class HomeView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(HomeSalesMenu, _homeSalesMenu)
    PART(UIButton, _salesButton)
    PART(QQuickItem, _homeCanvas) // the whole interface of the home; market and decoration hide it
    PART(QQuickItem, _room)       // both of the next; the decoration screen borrows it
    PART(RestaurantBackground, _restaurantBackground)
    PART(DecorationObjectList, _decorationObjectList)
    PART(StaffStandingImage, _staffStandingImage)
    PART(StatusHeader, _statusHeader)
    PART(CurrencyHeader, _currencyHeader)
    PART(QQuickItem, _restaurantLevel)
    PART(UIProgressBar, _restaurantReputation)
    PART(UIButton, _challenge)
    PART(UIButton, _shop)
    PART(UIButton, _gacha)
    PART(UIButton, _roadmap)
    PART(QQuickItem, _roadmapText)
    PART(HomeMainButton, _bazaar)
    PART(HomeMainButton, _explore)
    PART(UIButton, _staff)
    PART(UIButton, _store)
    PART(UIButton, _tray)
    PART(UIButton, _homeMenu)
    PART(UIButton, _notification)
    PART(UIButton, _franchise)
    PART(UIButton, _storyMenu)
    PART(UIBadge, _franchiseBadge)
    PART(UIButton, _franchiseLock) // lies over it and tells what opens it
    PART(HomeMenuBoardToggle, _homeMenuBoardToggle)
    PART(HomeSubMenu, _staffMenu)
    PART(UIButton, _assign)
    PART(UIButton, _promotion)
    PART(UIButton, _characterRoom)
    PART(UIButton, _accessory)
    PART(UIButton, _breakRoom)
    PART(UIButton, _list)
    PART(UIButton, _serifPlay)
    PART(QQuickItem, _serif) // what the host says
    PART(GachaEventsBanner, _gachaEventsBanner)
    PART(ChallengeEventBanner, _challengeEventBanner)
    PART(QQmlComponent, _loadingViewPrefab)
public:
    using BaseView::BaseView;
    void Init() override;

    // Each call builds a new merged stream over the same buttons.
    Stream<HomeButtonType> OnClickMenu() const;
    Stream<> OnClickStartSales() const { return _salesButton->OnClickAsObservableSingle(); }
    // The toggle has flipped itself by the time a later subscriber hears this click, so
    // ShowingMenuBoard() already gives the new state there.
    Stream<> OnClickMenuBoard() const { return _homeMenuBoardToggle->OnClickAsObservableSingle(); }
    Stream<> OnClickSerifPlay() const { return _serifPlay->OnClickAsObservableSingle(); }
    // Fires from UpdateSalesMenuShowStatus when the board is on, not straight from the click.
    Stream<> OnShowMenu() const { return _onShowMenu; }
    bool ShowingMenuBoard() const { return _homeMenuBoardToggle->IsOn(); }

    void TapStaffMenu();
    void SetHeader(const HomeViewData& data);
    void UpdateHome(const HomeViewData& data);
    void SetBackground(const HomeViewData& data);
    void SetBazaarBackground(const std::string& bazaarAsset); // its name ends in the number of its season
    void ShowCanvasUi() { _homeCanvas->setVisible(true); }
    void HideCanvasUi() { _homeCanvas->setVisible(false); }
    // Placed in _homeCanvas, so it is hidden along with the canvas.
    void CreateLoadingView() { Templates::make(_loadingViewPrefab, _homeCanvas); }
    void ResetBannersPosition() {
        _gachaEventsBanner->ResetBannerPosition();
        _challengeEventBanner->ResetBannerPosition();
    }
    // Sets the toggle without a click and then brings the rest of the screen in line with it.
    void InitSalesMenuShowStatus(bool showMenu);
    void UpdateSalesMenuShowStatus();
    void SetSerif(const std::string& line); // empty: silence
    void SetRoadmap(bool shown, const std::string& title);

private:
    const std::vector<std::pair<UIButton*, HomeButtonType>>& buttons() const;
    // Mutable so that the const OnClickMenu can fill it at first use. The pointers are borrowed
    // from the parts above.
    mutable std::vector<std::pair<UIButton*, HomeButtonType>> _buttons;
    Subject<> _onShowMenu;
};
