/*
 * Runs the home screen from its awakening to each return from a screen pushed over it. Awake
 * settles which night report is still to be told, the subscriptions connect the view, the
 * assistant's lines and the main stack to their handlers, and start draws what is already known
 * before it loads the rest from the server. After a successful load the reports, dialogs and news
 * follow one another, each awaited, unless a day that can be resumed takes their place. Two cancel
 * sources, one for the line on show and one for the automatic line still to come, keep speech and
 * screen changes apart.
 */
#include "home_controller.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/local_data.h"
#include "data/tables/general.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "engine/audio.h"
#include "player/data_helper.h"
#include "player/restaurant/sales_day.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "reports.h"
#include "screens/bonds/open.h"
#include "screens/bonus/open.h"
#include "screens/goals/open.h"
#include "screens/recruit/open.h"
#include "screens/title/pages.h"
#include "ui/pages/films.h"
#include "ui/pages/news_popup.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/canvas.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"
#include <QCoreApplication>
#include <algorithm>
#include <map>

// The map lives inside the function, so it is constructed on first use and registrations from
// static initializers work in whatever order the files are initialized. Its keys are views, so the
// characters of a registered name must live as long as the program.
static std::map<std::string_view, HomeOpener>& openers() { // filled before main
    static std::map<std::string_view, HomeOpener> map;
    return map;
}
// The first opener of a name stays: emplace ignores a second one and the result is false.
bool HomeOpeners::Add(const PrefabKey& key, HomeOpener open) { return openers().emplace(key.Name, open).second; }
// A null result is a normal answer; ClickMenu then pushes the prefab itself.
HomeOpener HomeOpeners::Find(const PrefabKey& key) {
    auto at = openers().find(key.Name);
    return at == openers().end() ? nullptr : at->second;
}

// Chooses the night among three sources: the report handed over by a finished sale wins, a night
// still held with ChangeDay set stays as it is, and otherwise KeptHomeReport supplies it. The
// night is a reference into the player's state, where LoadAsync and tellOfTheNight find it later.
void HomeSceneController::OnAwake(TransitionParameter& parameter) {
    auto& night = player().Restaurant.Night;
    if (parameter.Home.IsFinishSales) night = parameter.Home.ReportData;
    else if (!night.ChangeDay) night = KeptHomeReport();
    Model->TransitionFromTitle = parameter.Home.TransitionFromTitle;
    // Raised here and lowered by LoadAsync, on its failing path as well as on the good one.
    parameter.IsSceneLoading = true;
}

void HomeSceneController::SubscribeEvent() {
    GlobalCanvas::RegisterOnBackHandler(mine, [this] { OnBackKey(); });
    View->OnClickStartSales().subscribe(mine, [this] { Model->OpenRestaurant(); });
    View->OnClickMenu().subscribe(mine, [this](HomeButtonType type) { ClickMenu(type); });
    View->OnClickMenuBoard().subscribe(mine, [this] {
        Model->SaveShowMenuBoard(View->ShowingMenuBoard());
        View->UpdateSalesMenuShowStatus();
    });
    View->OnClickSerifPlay().subscribe(mine, [this] { ClickPlaySerif(); });
    // An opened menu ends the line on show and also withdraws the automatic one that is still
    // waiting.
    View->OnShowMenu().subscribe(mine, [this] {
        silence();
        CancelAutoPlaySerif();
    });
    _homeSerifController.OnPlaySerif().subscribe(mine, [this](int serif) {
        Model->SavePlayedSerif(serif);
        // Renewed before the new line starts, so that the wait of the previous line cannot run out
        // and blank the text of this one.
        _saying.renew();
        mine.start(say(serif, _saying.token()));
    });
    _homeSerifController.OnChangeStanding().subscribe(
        mine, [this](const std::string& standing) { View->_staffStandingImage->UpdateBase(standing); });
    _homeSerifController.OnChangeFace().subscribe(
        mine, [this](const std::string& face) { View->_staffStandingImage->UpdateFace(face); });
    View->_gachaEventsBanner->OnClickBanner().subscribe(
        mine, [this](const GachaEventData& event) { mine.start(openGacha(*this, event.EventId)); });
    View->_challengeEventBanner->OnClickBanner().subscribe(mine, [this](const ChallengeEventBannerData& banner) {
        mine.start(OpenChallengeEvent(banner.ChallengeEventData));
    });
    mine.start(tick());

    auto* stack = GlobalCanvas::MainStack();
    // A pushed screen withdraws the waiting line; CanAutoShowSerif then refuses a new one until
    // the stack is empty again.
    stack->OnStackPushed().subscribe(mine, [this] { CancelAutoPlaySerif(); });
    stack->OnStackPopped().subscribe(mine, [this](int left) { OnStackPopped(left); });
    // Headers that pushed screens bring along get the same wiring as the home's own. The cast
    // gives null for a header of another type, which is left alone.
    stack->OnHeaderInstantiated().subscribe(mine, [this](BaseView* header) {
        if (auto* currencies = qobject_cast<CurrencyHeader*>(header)) SetupHeader(currencies);
    });
    player().Roadmap.ProgressId().stream().subscribe(mine, [this](int id) { SetRoadmap(id); });
}

void HomeSceneController::OnStart() {
    // Draws from the player's state as it stands before the server has answered; LoadAsync repeats
    // this with the fresh data.
    View->UpdateHome(Model->GetViewData());
    View->InitSalesMenuShowStatus(Model->GetShowMenuBoard());
    mine.start(loadScene(LoadAsync()));
}

void HomeSceneController::OnPlayBGM() { AudioManager::Instance().ChangeBgm(AudioClip::builtIn("music_home")); }

Task<> HomeSceneController::LoadAsync() {
    const auto status = co_await Model->LoadHomeAsync();
    // A reference to the shared flag, so the assignments below reach whoever watches it.
    auto& covered = TransitionParameter::Instance().IsSceneLoading;
    if (status == HomeModel::HomeLoadStatus::Failed) { // the failed request tells the player and leads to the title
        covered = false;
        View->CreateLoadingView();
        co_return;
    }
    SetupHeader(View->_currencyHeader);
    // A copy on purpose: GetViewData returns the model's one object, which each call rewrites.
    const HomeViewData home = Model->GetViewData();
    View->SetHeader(home);
    View->UpdateHome(home);
    View->SetBackground(home);
    View->_gachaEventsBanner->SetBannerList(home.GachaEvents);
    View->_challengeEventBanner->SetBannerList(home.ChallengeEventBannerDataList);
    // Decorations and assistant are awaited before the flag is lowered, so both are in place when
    // loading counts as finished.
    co_await View->_decorationObjectList->SetDecorations(CreateDecorationObjectDataList());
    co_await View->_staffStandingImage->LoadStaff(Model->AssistantCostumeAsset(), Model->AssistantDefaultStanding());
    covered = false;
    // Must be read before tellOfTheNight, which resets the night and ChangeDay with it.
    if (player().Restaurant.Night.ChangeDay) {
        AnalyticsManager::AfChangeDay();
        if (player().Restaurant.IsUpdateMaxRestaurantLevel)
            AnalyticsManager::AfRestaurantLevel(player().Restaurant.MaxRestaurantLevel);
    }

    // Leaves before the reports, the market, the review and the news. The night is not reset on
    // this path, so OnAwake can still find it in the player's state.
    if (status == HomeModel::HomeLoadStatus::ResumeRestaurant) {
        askToResume();
        co_return;
    }
    co_await tellOfTheNight();
    // The market comes after the reports and replaces review and news for this entry. The
    // assistant's lines are then prepared by OnStackPopped, once the stack is empty again.
    if (Model->ForceShowBazaar) {
        ClickMenu(HomeButtonType::Bazaar);
        co_return;
    }
    UpdateStaffSerif();
    // The review question goes first, and the news are skipped when it was asked. CheckOpenReview
    // stands on the left because it has to run on each entry that gets here, not just on those
    // from the title.
    if (!CheckOpenReview() && Model->TransitionFromTitle) co_await showNews();
}

Task<> HomeSceneController::tellOfTheNight() {
    // Held until the coroutine ends, and so across all the dialogs below.
    const AppNotification::Prevent noBanners;
    auto& restaurant = player().Restaurant;
    if (restaurant.Night.HasReport()) co_await ShowReport(restaurant.Night, restaurant.FarmLevel);
    // Reset only when the report has been closed, since ShowReport is given the night as its
    // argument.
    restaurant.Night = {};
    // The exchange empties the player's list before the first dialog opens, so no entry is told
    // twice, even if new ones are added while the player is reading. The loop runs over the old
    // list, which lives until the loop ends.
    for (auto& [staff, before, after] : std::exchange(restaurant.StaffLikeLevelUpReports, {}))
        co_await showLikeLevelUp(*player().StaffRoom.GetStaffCellData(staff), before, after);
    LocalData::Delete(LocalSavePath::Night); // the bonds that grew belong to it
    for (auto& reward : std::exchange(restaurant.LoginBonuses, {})) co_await OpenLoginBonusDialog(reward);
    // Reads the flag and lowers it in one step, so the message appears once for however many
    // explorations were dissolved.
    if (std::exchange(restaurant.ExploreDissolved, false)) co_await DialogUtil::ShowExploreCancelledDialogAsync();
}

// A day that was cut short goes before everything else that the entry owes.
void HomeSceneController::askToResume() {
    auto* question = CreateConfirmLarge();
    // The player has to choose, because the two answers lead to different ends of the unfinished
    // day.
    question->DisableBackKey = true;
    question->SetMessage(TextManager::Get("ui_restaurant_resume"), TextManager::Get("ui_restaurant_resume_ok"),
                         TextManager::Get("ui_restaurant_resume_cancel"));
    question->OnDialogClosed = [this](UIDialogResult result) {
        // Only Cancel gives up the day; any other result resumes it.
        result == UIDialogResult::Cancel ? Model->DiscardRestaurantToken() : Model->ResumeRestaurant();
    };
}

// Two dialogs in a row: the question, then an answer that depends on the choice. A refusal gets
// its own text. An Ok announces the store where there is one and is a plain thanks where there is
// none.
void OpenReviewPopup() {
    auto* question = CreateConfirm();
    question->SetMessage(TextManager::Get("ui_review_body"), TextManager::Get("ui_review_ok"),
                         TextManager::Get("ui_review_no"));
    question->DisableBackKey = true;
    question->OnDialogClosed = [](UIDialogResult result) {
        auto* thanks = CreateMessage();
        const bool likes = result == UIDialogResult::Ok;
        thanks->SetMessage(TextManager::Get(!likes       ? "ui_review_res_no"
                                            : hasStore() ? "ui_review_res_ok"
                                                         : "ui_review_thanks"));
        // The store opens when the second dialog closes, whatever its result, so the player has
        // seen the text first.
        if (likes && hasStore()) thanks->OnDialogClosed = [](UIDialogResult) { openStore(); };
    };
}

// Asked once, when the first chapter has been read.
bool HomeSceneController::CheckOpenReview() {
    auto& user = player().User;
    // The flag is set as soon as the question is on screen, not when it is answered, so an
    // unanswered question is not repeated. The result tells the caller whether a dialog was
    // opened.
    if (user.Profile.RequestAppReviewDisplayed || !DataHelper::IsReadMainChapter1()) return false;
    OpenReviewPopup();
    user.Profile.RequestAppReviewDisplayed = true;
    user.Save();
    return true;
}

// Shows the popups that are open now, one at a time, and then the news page if it is due. Each
// popup is awaited before the next one is considered.
Task<> HomeSceneController::showNews() {
    const int64_t now = DateUtil::ServerUnixTime();
    auto& news = player().User.News;
    std::vector<const NewsPopupsMaster*> popups;
    for (auto& row : DataManager::Master.NewsPopups)
        if (DateUtil::IsOpen(row.started_at, row.finished_at, now)) popups.push_back(&row);
    // Highest priority first; the stable sort leaves rows of equal priority in table order.
    std::ranges::stable_sort(popups, std::greater{}, &NewsPopupsMaster::priority);

    // The border is given in hours: a date_border of 4 adds 4 * 3600 = 14400 seconds to the
    // beginning of the next day.
    const int64_t tomorrow = DateUtil::UnixTimeAtBeginningOfDay(now, 1) + DataManager::General().date_border * 3600;
    AssetBundleLoader<Sprite> pictures;
    for (auto* row : popups) {
        if (!news.IsNeedShowNewsPopup(row->id, now)) continue;
        const auto picture =
            co_await pictures.LoadAssetAsync(AssetBundleName::NewsPopupName(row->asset_id), row->asset_id);
        // Without its picture a popup is passed over, and its next time is left untouched, so a
        // later entry tries it again.
        if (picture.empty()) continue;
        auto* popup = GlobalCanvas::MainStack()->Push<NewsPopup>(Prefab::NewsPopup);
        popup->SetImage(picture);
        popup->SetText(Word::NewsTitle(row->id), Word::NewsText(row->id));
        // Only Ok puts the popup off until tomorrow; closed in another way, it keeps its present
        // time.
        if (co_await popup->WaitAsync() == UIDialogResult::Ok) news.UpdateNewsPopupNextShowAt(row->id, tomorrow);
    }
    // One save after the loop covers all popups that were put off.
    if (!popups.empty()) player().User.Save();
    if (news.IsNeedShowNews(now)) OpenNews();
}

// Runs once a frame for as long as the screen's tasks do. Stamina is refreshed on frames 30, 60,
// 90 and so on, independent of the assistant, whose check may skip the rest of the round.
Task<> HomeSceneController::tick() {
    for (int frame = 1;; frame++) {
        co_await nextFrame();
        if (frame % 30 == 0) Model->UpdateHomeParameter();
        if (!CanAutoShowSerif()) continue;
        // Set before the wait begins; otherwise the next frame would find the conditions still met
        // and start a second wait.
        _autoPlayed = true;
        _autoPlaySerif.renew();
        mine.start(AutoShowSerif(_autoPlaySerif.token()));
    }
}

// The subscriptions belong to the header and not to the home, since the lambdas hold a bare
// pointer to it and a pushed screen's header can go before the home does.
void HomeSceneController::SetupHeader(CurrencyHeader* header) {
    auto& user = player();
    user.Currency.Coin().stream().subscribe(header->mine, [header](int coin) { header->UpdateCoin(coin); });
    user.Currency.Diamond().stream().subscribe(header->mine, [header](int pearl) { header->UpdatePearl(pearl); });
    user.OnUpdateStamina().subscribe(header->mine,
                                     [header](const Stamina& stamina) { header->UpdateStamina(stamina); });
    // Shows the present stamina at once instead of waiting for the next change.
    header->UpdateStamina(user.Stamina.GetStamina());
    header->OnClickPearl().subscribe(header->mine, [] { OpenShop(ShopType::Diamond); });
    header->OnClickEnergy().subscribe(header->mine, [] { OpenShop(ShopType::Stamina); });
}

// Progress 0 and AllReceived both hide the roadmap, and no title is looked up for them.
void HomeSceneController::SetRoadmap(int roadmapId) {
    const bool shown = roadmapId != 0 && roadmapId != RoadmapStatus::AllReceived;
    View->SetRoadmap(shown, shown ? Word::RoadmapTitle(roadmapId, true) : "");
}

PREFAB_KEYS(AreaViewController, BazaarViewController, BreakRoomViewController, ChallengeViewController,
            CharacterRoomViewController, ExploreViewController, GachaViewController, HomeMenuViewController,
            RoadmapViewController, ShopViewController, StaffDeckViewController, StaffEquipmentListViewController,
            StaffSpiritViewController, StaffViewController, StoreViewController, StoryMenuViewController,
            TrayViewController)

// Where each button leads. The staff button opens its own menu; the news are a page.
static const std::map<HomeButtonType, std::pair<PrefabKey, PushOptions>>& screens() {
    using enum HomeButtonType;
    const PushOptions whole{.fullScreen = true};
    static const std::map<HomeButtonType, std::pair<PrefabKey, PushOptions>> map{
        {Challenge, {Prefab::ChallengeViewController, {}}},
        {Shop, {Prefab::ShopViewController, {}}},
        {Gacha, {Prefab::GachaViewController, whole}},
        {Bazaar, {Prefab::BazaarViewController, {.currencyHeader = true, .fullScreen = true}}},
        {Explore, {Prefab::ExploreViewController, whole}},
        {Store, {Prefab::StoreViewController, whole}},
        {StaffAssign, {Prefab::StaffDeckViewController, whole}},
        {StaffList, {Prefab::StaffViewController, whole}},
        {StaffPromotion, {Prefab::StaffSpiritViewController, whole}},
        {StaffEquipment, {Prefab::StaffEquipmentListViewController, whole}},
        {StaffBreakRoom, {Prefab::BreakRoomViewController, whole}},
        {Tray, {Prefab::TrayViewController, {}}},
        {HomeMenu, {Prefab::HomeMenuViewController, {}}},
        {Roadmap, {Prefab::RoadmapViewController, {}}},
        {Area, {Prefab::AreaViewController, whole}},
        {StoryMenu, {Prefab::StoryMenuViewController, whole}},
        {CharacterRoom, {Prefab::CharacterRoomViewController, whole}}};
    return map;
}

void HomeSceneController::ClickMenu(HomeButtonType type) {
    // Staff and Notification have no entry in screens(), where at() would throw, so both must be
    // handled before the lookup.
    if (type == HomeButtonType::Staff) return View->TapStaffMenu();
    if (type == HomeButtonType::Notification) return OpenNews();
    const auto& [key, options] = screens().at(type);
    // Stands after the lookup and relies on Shop having an entry, although that entry is not used
    // for opening.
    if (type == HomeButtonType::Shop) return OpenShop(ShopType::Limited);
    // A registered opener takes precedence and receives the home as its host; only without one is
    // the prefab pushed with the options of the table.
    if (auto* open = HomeOpeners::Find(key)) mine.start(open(*this));
    else GlobalCanvas::MainStack()->Push(key, options);
}

// Counterpart of Return: the speech stops before the interface is hidden, so no line runs on
// behind another screen.
void HomeSceneController::MakeRoom() {
    silence();
    View->HideCanvasUi();
}

void HomeSceneController::Return() {
    View->ShowCanvasUi();
    View->SetBackground(Model->GetViewData());
}

void HomeSceneController::OnBackKey() {
    auto* confirm = CreateConfirm();
    confirm->SetMessage(TextManager::Get("ui_quit_confirm"), TextManager::Get("ui_quit_ok"),
                        TextManager::Get("ui_quit_cancel"));
    confirm->OnDialogClosed = [](UIDialogResult result) {
        if (result == UIDialogResult::Ok) QCoreApplication::quit();
    };
}

// Acts only when the last screen above the home has gone. With two screens open, the first pop
// reports 1 and changes nothing here.
void HomeSceneController::OnStackPopped(int stackCount) {
    if (stackCount > 0) return;
    View->UpdateHome(Model->GetViewData());
    View->ResetBannersPosition();
    View->_challengeEventBanner->ReloadScroller(); // what was done may have fulfilled a task of theirs
    View->_staffStandingImage->UpdateStaff(Model->AssistantCostumeAsset(), "normal", "normal");
    const auto& lines = _homeSerifController.Selector;
    // The lines are kept while they still fit: same assistant, same bond value, and created within
    // this hour. The early return needs no cancel, because the push already withdrew the waiting
    // line and the tick may schedule a new one.
    if (lines.StaffId == Model->AssistantStaffId() && lines.LikeValue == Model->AssistantStaffLikeValue() &&
        _homeSerifController.IsSerifCreatedThisHour())
        return;
    UpdateStaffSerif();
    CancelAutoPlaySerif();
}

// Blanks the text after the reading time. Whoever renews _saying in the meantime sets the text
// itself: the next line its own, silence an empty one.
Task<> HomeSceneController::say(int serif, CancelToken cancel) {
    View->SetSerif(Word::StaffLikeabilitySerif(serif, false, 0));
    co_await delay(TimeToRead, cancel);
    View->SetSerif("");
}

void HomeSceneController::silence() {
    _homeSerifController.Stop();
    _saying.renew();
    View->SetSerif("");
}

void HomeSceneController::UpdateStaffSerif() {
    // Comes first, so that a line of the former assistant does not stay on show while the data
    // changes.
    silence();
    _homeSerifController.UpdateData(Model->AssistantStaffId(), Model->GetViewData());
    View->_staffStandingImage->LoadStaff(Model->AssistantCostumeAsset(), Model->AssistantDefaultStanding());
}

// True only in a quiet moment: there is a line to say, none is scheduled or playing, the menu
// board is closed and no screen lies over the home.
bool HomeSceneController::CanAutoShowSerif() const {
    return _homeSerifController.Selector.HasSerif() && !_autoPlayed && !_homeSerifController.IsPlaying() &&
           !View->ShowingMenuBoard() && GlobalCanvas::MainStack()->Empty();
}

Task<> HomeSceneController::AutoShowSerif(CancelToken cancel) {
    co_await delay(Model->AutoShowSerifSecond(), cancel);
    // A rewarded movie may have started during the delay; the line then waits for its end, and can
    // still be cancelled while it waits.
    co_await until([] { return RewardedAdManager::Instance().PlayStatus != PlayMovieStatus::Playing; }, cancel);
    _homeSerifController.Play();
}

// Withdraws the waiting line and lets the tick schedule another, which starts its delay anew. With
// a delay of 20 seconds, a cancel after 15 means a full 20 more from the next quiet moment.
void HomeSceneController::CancelAutoPlaySerif() {
    _autoPlaySerif.renew();
    _autoPlayed = false;
}

void HomeSceneController::ClickPlaySerif() {
    // Otherwise the waiting automatic line could come in on top of the one the player asked for.
    CancelAutoPlaySerif();
    _homeSerifController.Play();
}

PREFAB(Home, "screens/home/Home.qml", HomeSceneController)
