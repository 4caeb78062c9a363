/*
 * Puts the prepared home data on the screen and turns taps into streams. HomeView spreads a
 * HomeViewData over header, sales menu, bazaar, franchise and background, and merges its many
 * buttons into one stream of button types. Whether the menu board or the staff portrait's line
 * button shows hangs on the board toggle, which UpdateSalesMenuShowStatus reads again at each
 * change of height. The smaller classes keep their own state: a countdown, an on/off flag, an open
 * submenu.
 */
#include "home_view.h"
#include "api/application_status.h"
#include "data/data_manager.h"
#include "data/tables/restaurant.h"
#include "engine/sprite_manager.h"
#include "ui/text.h"

void HomeMainButton::SetBazaar(int daysUntilOpen, const std::string& name, const std::string& asset, bool isLimited) {
    setText(_text, name);
    setSprite(_icon, SpriteManager::Instance().GetCalendarIcon(asset));
    SetLimited(isLimited);
    SetDaysUntilOpen(daysUntilOpen);
}
void HomeMainButton::SetLimited(bool isLimited) {
    if (_limitedLabel) _limitedLabel->setVisible(isLimited);
}
void HomeMainButton::SetDaysUntilOpen(int days) {
    // At 0 days or fewer the button can be pressed and the countdown is hidden; from 1 day on it
    // is the other way round.
    setInteractable(days <= 0);
    _daysUntilOpen->setVisible(days > 0);
    _daysUntilOpen->setProperty("count", days);
}

void HomeMenuBoardToggle::created() {
    // Before the controller listens: it shall find the new state.
    OnClickAsObservableSingle().subscribe(mine, [this] { SetIsOn(!_isOn); });
}
void HomeMenuBoardToggle::SetIsOn(bool isOn) {
    _isOn = isOn;
    emit onChanged();
}

void HomeSubMenu::Show() {
    IsShow = true;
    setVisible(true);
    animator->play("Show");
}
void HomeSubMenu::Hide() {
    // Visibility is left alone here, so IsShow and not isVisible() tells whether the menu is open.
    IsShow = false;
    animator->play("Hide");
}

const std::vector<std::pair<UIButton*, HomeButtonType>>& HomeView::buttons() const {
    using enum HomeButtonType;
    // Filled at the first call and kept. _franchise and _franchiseLock both map to Area, so a tap
    // on the lock arrives like one on the button it covers.
    if (_buttons.empty())
        _buttons = {{_challenge, Challenge},
                    {_shop, Shop},
                    {_gacha, Gacha},
                    {_bazaar, Bazaar},
                    {_explore, Explore},
                    {_staff, Staff},
                    {_store, Store},
                    {_assign, StaffAssign},
                    {_promotion, StaffPromotion},
                    {_characterRoom, CharacterRoom},
                    {_accessory, StaffEquipment},
                    {_list, StaffList},
                    {_tray, Tray},
                    {_breakRoom, StaffBreakRoom},
                    {_homeMenu, HomeMenu},
                    {_notification, Notification},
                    {_roadmap, Roadmap},
                    {_franchise, Area},
                    {_franchiseLock, Area},
                    {_storyMenu, StoryMenu}};
    return _buttons;
}

Stream<HomeButtonType> HomeView::OnClickMenu() const {
    std::vector<Stream<HomeButtonType>> clicks;
    // The type is copied into the lambda, because the click comes long after this loop has ended.
    for (auto& [button, type] : buttons())
        clicks.push_back(button->OnClickAsObservableSingle().select([type = type](const Unit&) { return type; }));
    return merge(std::move(clicks));
}

void HomeView::Init() {
    _staffMenu->setVisible(false);
    _serif->setVisible(false);
    _restaurantReputation->SetProgress(0);
    setText(_restaurantLevel, "0");
    connect(this, &QQuickItem::heightChanged, this, &HomeView::UpdateSalesMenuShowStatus); // the window's shape
}

void HomeView::TapStaffMenu() { _staffMenu->IsShow ? _staffMenu->Hide() : _staffMenu->Show(); }

void HomeView::SetHeader(const HomeViewData& data) {
    _statusHeader->SetStatus(data.WeatherType, data.Trend, data.Today);
    setText(_restaurantLevel, std::to_string(data.RestaurantLevel));
    _restaurantReputation->SetProgress(data.ReputationRate);
}

void HomeView::UpdateHome(const HomeViewData& data) {
    _homeSalesMenu->UpdateMenu(data.MenuList);
    _homeSalesMenu->UpdateTeam(data.CookStaffList, data.SellerStaffList);
    _bazaar->setVisible(data.Bazaar.CalendarEventId > 0);
    if (data.Bazaar.CalendarEventId > 0)
        _bazaar->SetBazaar(data.Bazaar.DaysUntilOpen, data.Bazaar.BazaarName, data.Bazaar.BazaarAsset,
                           data.Bazaar.IsLimited());
    // Exploration shares the button class with the bazaar but has no countdown or limited label
    // here, so both are set to fixed values.
    _explore->SetLimited(false);
    _explore->SetDaysUntilOpen(0);
    // One flag drives all three: the button, its locked look and the lock on top must change
    // together.
    _franchise->setInteractable(data.FranchiseUnlocked);
    _franchise->setProperty("locked", !data.FranchiseUnlocked);
    _franchiseLock->setVisible(!data.FranchiseUnlocked);
    _franchiseBadge->UpdateState(data.FranchiseMark);
}

void HomeView::SetBackground(const HomeViewData& data) {
    _restaurantBackground->SetSeason(data.Today.SeasonType);
    _restaurantBackground->SetWeather(data.WeatherType);
}

void HomeView::SetBazaarBackground(const std::string& bazaarAsset) {
    // The last character picks the season: a name ending in 3 gives season 3. An empty name, or
    // one that does not end in a digit, gives 0.
    const char season = bazaarAsset.empty() ? '0' : bazaarAsset.back();
    _restaurantBackground->SetSeason(SeasonType(season >= '0' && season <= '9' ? season - '0' : 0));
}

void HomeView::InitSalesMenuShowStatus(bool showMenu) {
    // The toggle has to be set first, since the update reads the state back from it.
    _homeMenuBoardToggle->SetIsOn(showMenu);
    UpdateSalesMenuShowStatus();
}

void HomeView::UpdateSalesMenuShowStatus() {
    const bool on = ShowingMenuBoard();
    // Pushed before the menu becomes visible, and again at each change of height while the board
    // is on, so subscribers must bear repeats.
    if (on) _onShowMenu.push();
    _homeSalesMenu->setVisible(on);
    // The table holds the ratio in ten-thousandths: 5625 stands for 0.5625. With the board on, a
    // screen narrower than that hides the portrait; with the board off it is shown at any width.
    const float narrow = float(DataManager::GeneralClient().hide_home_staff_aspect_ratio) / 10000;
    _staffStandingImage->setVisible(!on || ApplicationStatus::ScreenWidthHeightRatio() >= narrow);
    _serifPlay->setVisible(!on);
}

void HomeView::SetSerif(const std::string& line) {
    _serif->setVisible(!line.empty());
    // The old text stays in the hidden item; it is replaced before it can be seen again only by a
    // line that is not empty.
    if (!line.empty()) setText(_serif, line);
}

void HomeView::SetRoadmap(bool shown, const std::string& title) {
    _roadmap->setVisible(shown);
    if (shown) setText(_roadmapText, title);
}

#include "moc_home_view.cpp"
