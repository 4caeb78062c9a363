/*
 * Runs the debug menu, a set of pages over the game for previews, resets, tutorial jumps, a timing
 * run and problem reports. On creation it wires the buttons, both lists and the back key, then
 * opens a page. Previews go through playOverScene, which starts them on the scene below and hides
 * the menu; reports go through report, which uses the chat service or else writes a file. The menu
 * is also the delegate of both scrollers, so a row index leads into _scenariosMasters or
 * checkPoints, depending on which one asks.
 */
#include "debug_menu.h"
#include "api/application_status.h"
#include "base/find.h"
#include "base/log.h"
#include "data/build_manifest.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/general.h"
#include "data/tables/scenarios.h"
#include "engine/templates.h"
#include "food_search.h"
#include "overlay.h"
#include "player/staff/automatic_deck_builder.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/home/open.h"
#include "ui/controls/labels.h"
#include "ui/pages/films.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"
#include <chrono>

// The position here is the row in the tutorial list: the label is drawn from it and a click looks
// up the check point by the same index. A new row needs no other change in this file.
static constexpr std::pair<TutorialCheckPoint, const char*> checkPoints[] = {
    {TutorialCheckPoint::None, "None"},
    {TutorialCheckPoint::Day1, "Day1"},
    {TutorialCheckPoint::Day1Staff, "Day1Staff"},
    {TutorialCheckPoint::Day1Restaurant, "Day1Restaurant"},
    {TutorialCheckPoint::Day2, "Day2"},
    {TutorialCheckPoint::Day2Store, "Day2Store"},
    {TutorialCheckPoint::Day2Restaurant, "Day2Restaurant"},
    {TutorialCheckPoint::Day3, "Day3"},
    {TutorialCheckPoint::Day3BreakRoom, "Day3BreakRoom"},
    {TutorialCheckPoint::Day3Gacha, "Day3Gacha"},
};

PREFAB_KEYS(DecorationTestScene, SkeletonTest)

void DebugMenu::created() {
    _testView->UIStack = _uiStack;
    _testView->OnFinishTest().subscribe(mine, [this] { HideMenu(); });
    _back->OnClick().subscribe(mine, [this] { HideMenu(); });
    _buttonGroup->OnClick().subscribe(mine, [this](const std::string& name) { SetActiveContainer(name); });
    // Rows are held by pointer into the master table, in table order, and the cell index counts in
    // this list.
    for (auto& row : DataManager::Master.Scenarios) _scenariosMasters.push_back(&row);
    // The menu has to be a direct child of the DebugOverlay for this cast to hold. A null Chat is
    // allowed: report then falls back to a file.
    _slackConnect = static_cast<DebugOverlay*>(parentItem())->Chat.get();
    if (_slackConnect)
        _slackConnect->OnPostMessage().subscribe(mine, [this](bool taken) {
            setText(_reported,
                    taken ? "The chat service has it." : "The chat service did not take it. The log tells why.");
        });
    wireButtons();
    // Installed on the window, the filter sees a key before the window itself handles it,
    // whichever item has the focus.
    window()->installEventFilter(this);

    _scenarioScroller->Delegate = _tutorialScroller->Delegate = this;
    _scenarioScroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) {
            playOverScene([&] { return outside.playStory(_scenariosMasters[size_t(index)]->asset_id, false); });
        });
    };
    _tutorialScroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { StartTutorial(checkPoints[index].first); });
    };
    // The check points are fixed, so this list is loaded once here. The scenario list is loaded by
    // SetActiveContainer whenever its page is opened.
    _tutorialScroller->ReloadScroller(true);

    setText(_userInfo, "UserID: " + UserManager::Instance().Account.Id);
    UserManager::Instance().Currency.Coin().subscribe(
        mine, [this](int coin) { setText(_currency, str("所持G: ", coin, "G")); });
    // LastOpenedMenu is kept up by SetActiveContainer and StartTutorial.
    SetActiveContainer(LastOpenedMenu);
    showStatus();
}

// Nothing below the workshop hears the back key.
bool DebugMenu::eventFilter(QObject*, QEvent* event) {
    // A hidden menu lets the key pass. When shown, an open dialog gets it first, and only without
    // one does the menu close; while touch is disabled neither happens.
    return isVisible() && onBackKey(event, [this] {
               if (!EnableTouchEvent()) return;
               if (auto* dialog = _uiStack->Top()) dialog->OnBackKey();
               else HideMenu();
           });
}

void DebugMenu::wireButtons() {
    // A reference to the singleton, so the handlers below may keep it after this method has
    // returned. The local helper openScene is copied into them instead.
    auto& user = UserManager::Instance();
    const auto click = [this](UIButton* button, std::function<void()> what) {
        button->OnClickAsObservableSingle().subscribe(mine, std::move(what));
    };
    const auto openScene = [this](PrefabKey scene) {
        SceneTransitionManager::Instance().TransitionToScene(scene);
        HideMenu();
    };
    click(_deleteUser, [=, this, &user] {
        auto* question = _uiStack->Push<ConfirmDialog>(Prefab::ConfirmDialog);
        question->SetMessage("delete user?");
        // Nothing is deleted until the dialog closes with Ok; the title scene follows because the
        // account behind the current scene is gone.
        question->OnDialogClosed = [=, &user](UIDialogResult result) {
            if (result != UIDialogResult::Ok) return;
            user.DeleteUser();
            openScene(Prefab::Title);
        };
    });
    click(_resetDataTable, [] { DataManager::ResetUpdateAt(); });
    click(_resetAssetBundle, [=, &user] {
        user.DeleteAssetBundleSave();
        openScene(Prefab::Title); // which fetches them anew
    });
    click(_resetTos, [&user] { user.User.Version.UpdateTermsOfServiceAgreementVersion(0); });
    click(_resetReview, [&user] { user.User.Profile.RequestAppReviewDisplayed = false; });
    click(_resetNewsPopup, [&user] { user.User.News.ResetNewsPopup(); });
    click(_appNotification,
          [] { AppNotification::Instance()->AddNotification(AppNotificationType::Challenge, "テスト通知"); });
    click(_skeletonTest, [=] { openScene(Prefab::SkeletonTest); });
    click(_decorationTest, [=] { openScene(Prefab::DecorationTestScene); });
    click(_review, [this] {
        OpenReviewPopup();
        HideMenu();
    });

    // The outer lambda may capture by reference, since it is called only while this method runs.
    // The handler it stores outlives the call and so owns its copy of show.
    const auto preview = [&](UIButton* button, std::function<Task<>()> show) {
        click(button, [this, show = std::move(show)] { playOverScene(show); });
    };
    preview(_loginBonusDaily, [] { return ShowLoginBonus(1, 2); });
    preview(_loginBonusLimited, [] { return ShowLoginBonus(2, 3); });
    preview(_loginBonusComeback, [] { return ShowLoginBonus(2, 1); });
    preview(_promotionTest, ShowPromoteDialogs);
    preview(_unlockedContents, ShowUnlockedContents);
    preview(_salesResult, ShowSalesResult);
    preview(_homeReport, ShowHomeReport);
    // Unlike the previews this one runs in the menu's own scope, so the menu stays open and the
    // tables are not asked for.
    click(_movie, [this] { mine.start(ShowRewardedAd()); });

    for (auto [button, count] : {std::pair{_autoPlace30, 30}, {_autoPlace40, 40}, {_autoPlace50, 50}})
        click(button, [this, count = count] { TestAutomaticBuild(count, 4); });
    click(_wordSearch, [this] { _uiStack->Push<DebugFilterTextDialog>(Prefab::DebugFilterTextDialog); });

    // Joined at the moment of the click, so the report holds the lines logged up to then.
    const auto all = [] {
        std::string lines;
        for (auto& line : DebugLog.Logs()) lines += line + "\n";
        return lines;
    };
    click(_postToSlack, [this] { report([](SlackConnect& to) { to.SendMessage(GetUserDetail()); }, {}); });
    click(_postToSlackWithLog, [this, all] {
        // The log is passed on both ways: the lambda hands it to the chat service, the second
        // argument is for the file.
        report([this, all](SlackConnect& to) { to.SendFile(GetUserDetail(), all(), textOf(_freeComment)); }, all());
    });
    click(_postToSlackWithImage, [this] {
        setVisible(false); // the picture is of the game
        const QImage picture = window()->grabWindow();
        // Visible again before report is called, because the outcome is told inside the menu.
        setVisible(true);
        report([&](SlackConnect& to) { to.SendMessageAndImage(GetUserDetail(), picture, textOf(_freeComment)); }, {},
               picture);
    });
}

bool DebugMenu::lacksTables() {
    // The food table stands for them all: when it is empty, the master data counts as not loaded.
    const bool lacks = DataManager::Master.Foods.empty();
    if (lacks) _testView->tell("There are no tables yet. Log in first.");
    return lacks;
}

// What is shown in the game belongs to the scene below, and the menu makes way for it.
void DebugMenu::playOverScene(const std::function<Task<>()>& what) {
    // The check comes before what() is called, so a preview never starts without tables and need
    // not look for itself.
    if (lacksTables()) return;
    SceneTransitionManager::Instance().Scene()->mine.start(what());
    HideMenu();
}

// send is called, if at all, before this returns, which is why callers may capture a local picture
// by reference.
void DebugMenu::report(std::function<void(SlackConnect&)> send, const std::string& content, const QImage& picture) {
    if (_slackConnect) {
        // This text stands until OnPostMessage answers; the subscription in created then replaces
        // it.
        setText(_reported, "Sending...");
        return send(*_slackConnect);
    }
    // An empty path means that writing failed.
    const auto file = WriteReport(GetUserDetail(), content, textOf(_freeComment), picture);
    _testView->tell(file.empty() ? "The report could not be written."
                                 : "No chat service is set. The report lies in\n" + file);
}

static const char* labelOf(RewardedMovieType type) {
    // An unknown type gets an empty label, but its line with counts and time is still shown.
    switch (int(type)) {
    case 1: return "保養所";
    case 2: return "スタミナ";
    case 3: return "探索";
    case 4: return "ホーム報酬";
    case 5: return "営業加速";
    default: return "";
    }
}

void DebugMenu::showStatus() {
    auto& user = UserManager::Instance();
    std::string movies;
    for (auto& one : user.RewardedMovie.GetCoolDownList())
        movies += str(labelOf(one.RewardedMovieType), " ", one.WatchedCount, "/", one.MaxCount, " ",
                      DateUtil::FormatDateTime(one.CoolDownFinishedAt, "yyyy/MM/dd HH:mm:ss"), "\n");
    setText(_movieStatus, str(movies, "Home: ", user.RewardedMovie.DailyHomeMovieRewardedCount, "/",
                              DataManager::General().max_movie_home_count_per_day));
    // Only Ready is looked up, and it is True whenever no movie is playing; the two lines before
    // it are fixed text.
    setText(_movieMode, str("TestDevice: False\nDevMode: False\nReady: ",
                            RewardedAdManager::Instance().PlayStatus != PlayMovieStatus::Playing ? "True" : "False"));

    const int64_t last = user.User.Version.OldLastLaunchDate, now = DateUtil::UnixTimeNow();
    setText(_cacheStatus, str("ExpirationDelay: none\nLastLaunchDate: ", last, "(", now,
                              ")\nDiff: ", DateUtil::RemainingTimeToString(now - last, false)));

    using Status = ApplicationStatus;
    const auto& safe = Status::SafeArea;
    // Written as two corners, not as corner and size: x 0, y 40, width 400 and height 800 give (0,
    // 40), (400, 840).
    const std::string area =
        str("(", safe.x, ", ", safe.y, "), (", safe.x + safe.width, ", ", safe.y + safe.height, ")");
    const int width = window() ? window()->width() : 0, height = window() ? window()->height() : 0;
    setText(_deviceInfo, str("Screen: ", width, "x", height, "\nSafeArea: ", area, "\nCached Screen: ",
                             Status::ScreenWidth, "x", Status::ScreenHeight, "\nCached SafeArea: ", area, "\n"));
}

void DebugMenu::SetActiveContainer(const std::string& buttonName) {
    _buttonGroup->SetActiveButton(buttonName);
    // Pages are found by object name, which has to equal the name of their button. A name without
    // a page leaves the container blank.
    for (auto* page : _mainContainer->childItems()) page->setVisible(page->objectName().toStdString() == buttonName);
    if (buttonName == "Scenario") _scenarioScroller->ReloadScroller(true);
    LastOpenedMenu = buttonName;
}

void DebugMenu::StartTutorial(TutorialCheckPoint checkPoint) {
    // Comes first, so that without tables the user's tutorial state stays untouched.
    if (lacksTables()) return;
    auto& user = UserManager::Instance();
    auto& scenes = SceneTransitionManager::Instance();
    // The flags and the check point are set before the transition, so the next scene starts with
    // them in place. None begins at the opening; the other check points go to the home scene.
    scenes.IsTutorial = true;
    user.IsTutorialFinished = false;
    user.User.UpdateTutorialCheckPoint(int(checkPoint));
    if (checkPoint == TutorialCheckPoint::None) scenes.TransitionToOpening();
    else scenes.CheckAssetBundleAndTransitionToHome(true);
    LastOpenedMenu = "Test";
    HideMenu();
}

void DebugMenu::TestAutomaticBuild(int count, int k) {
    AutomaticDeckBuilder builder;
    // Made-up units with three values from 1 to 7, the same on every run, so that timings can be
    // compared. Unit 5 gets 15 % 7 + 1 = 2, 10 % 7 + 1 = 4 and 20 % 7 + 1 = 7.
    for (int i = 0; i < count; ++i) builder.AddUnit(i, 3 * i % 7 + 1, 2 * i % 7 + 1, 4 * i % 7 + 1, false, 0, 0, 0);
    // The clock starts after the units are added: it covers the combinations for 1 to k, the
    // sorting and the choice of a deck.
    const auto begun = std::chrono::steady_clock::now();
    for (int j = 1; j <= k; ++j) builder.UpdateCombinations(j);
    builder.Sort(AutomaticDeckBuilder::SortType::AbilityA);
    builder.CalculateDeck(AutomaticDeckBuilder::Condition::Least, 12, 14, 9);
    const auto took = std::chrono::steady_clock::now() - begun;
    // The cast cuts off fractions, so 1.9 ms reads as 1 and anything under a millisecond as 0.
    setText(_autoPlaceLog, str("DeckBuild (", count, ", ", k,
                               "): ", std::chrono::duration_cast<std::chrono::milliseconds>(took).count(), "ms"));
}

std::string DebugMenu::GetUserDetail() {
    auto& user = UserManager::Instance();
    const auto device = ApplicationStatus::ApiDeviceInfo(user.User.Profile.DeviceToken);
    std::string detail = str("ID ", user.Account.Id, ", お店レベル ", user.Restaurant.RestaurantLevel, ",Ver ",
                             device.application_version, ", ", device.os_version, ", ", device.model, "\n");
    // The build line is left out when the manifest is empty, and the detail is then a single line.
    if (const auto& build = BuildManifest::LoadManifest(); !build.IsEmpty())
        detail += str("Build ", build.buildNumber, ", Commit ", build.commitHash, ", View ",
                      GlobalCanvas::MainStack()->TopViewName().toStdString(), "\n");
    return detail;
}

// The two lists

int DebugMenu::NumberOfData(Scroller* scroller) {
    // Whatever is not the scenario scroller is taken for the tutorial list; CellUpdated decides in
    // the same way, and the two must agree or an index could run past its list.
    return scroller == _scenarioScroller->_scroller ? int(_scenariosMasters.size()) : int(std::size(checkPoints));
}

static std::string triggerText(const ScenarioTriggersMaster& trigger) {
    // Staff and food appear by name, the next two kinds as a letter and the bare number: kind 3
    // with value 12 gives s12. Other kinds give an empty text.
    switch (int(trigger.trigger_type)) {
    case 1: return Word::StaffName(trigger.trigger_value);
    case 2: return Word::FoodNameByItemID(trigger.trigger_value);
    case 3: return str("s", trigger.trigger_value);
    case 4: return str("c", trigger.trigger_value);
    default: return "";
    }
}

static std::string scenarioText(const ScenariosMaster& row) {
    std::string text = str(row.id, ":", row.asset_id);
    constexpr int opensRestaurant = 2;
    // Other scenarios show only id and asset, such as 7:abc; those that open a restaurant get
    // their triggers after a space.
    if (int(row.usage) != opensRestaurant) return text;
    std::vector<std::string> triggers;
    // An id without a row in the trigger table is passed over.
    for (int id : row.scenario_trigger_ids)
        if (auto* trigger = DataManager::GetScenarioTriggersMaster(id)) triggers.push_back(triggerText(*trigger));
    return text + " " + Word::JoinWithComma(triggers);
}

void DebugMenu::CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) {
    // Both scrollers have to be set up with TextCell as their cell, since the cast does not check
    // it.
    static_cast<TextCell*>(cell)->SetText(scroller == _scenarioScroller->_scroller
                                              ? scenarioText(*_scenariosMasters[size_t(dataIndex)])
                                              : checkPoints[dataIndex].second);
}

#include "moc_debug_menu.cpp"
