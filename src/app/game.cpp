/*
 * Puts the game together and takes it apart again. The constructor first fills the hooks in
 * outside, through which other code reaches clock, network, sound and dialogs, then loads
 * settings, tables and texts, and only then builds the interface on a scaled stage and shows the
 * window. From then on Qt's signals drive it: a new size lays the stage out again, and leaving the
 * application plans a reminder. The destructor goes the other way, with frames stopped first and
 * templates ended last.
 */
#include "game.h"
#include "api/application_status.h"
#include "base/log.h"
#include "base/utf.h"
#include "data/data_manager.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "engine/audio.h"
#include "engine/bundle_cache.h"
#include "engine/device.h"
#include "engine/http.h"
#include "engine/templates.h"
#include "engine/worker.h"
#include "places.h"
#include "player/user_manager.h"
#include "screens/story/open.h"
#include "ui/qml_game.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/scenes.h"
#include "ui/sounds.h"
#include "ui/text.h"
#include <QGuiApplication>
#include <QSysInfo>
#include <QThreadPool>
#include <algorithm>
#include <ctime>
#include <stdexcept>

static double secondsSinceBoot() { // those that the device slept count, too
    timespec time{};
    clock_gettime(CLOCK_BOOTTIME, &time);
    return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

Game::Game(GameOptions options) {
    Templates::root = qt(Places::templates());
    outside.builtinFolder = Places::content() + "/builtin";
    QmlGame::pictures = qt(outside.builtinFolder) + "/pictures";
    outside.dataFolder = options.data;
    outside.server = options.server;
    outside.version = TARVIK_VERSION;
    outside.deviceModel = QSysInfo::currentCpuArchitecture().toStdString();
    outside.systemVersion = QSysInfo::prettyProductName().toStdString();
    // The offset is copied into the lambda and counts in seconds: with 3600 the game lives one
    // hour ahead of the system.
    outside.now = [ahead = options.ahead] { return std::time(nullptr) + ahead; };
    // start is taken once, here, so uptime counts from the making of the game, and setting the
    // system's clock does not disturb it.
    outside.uptime = [start = secondsSinceBoot()] { return secondsSinceBoot() - start; };
    outside.http = httpSend;
    outside.bundleCached = BundleCache::holds;
    outside.clearBundles = BundleCache::clear;
    outside.bundlesUpdatedAt = [] {
        return UserManager::IsUserExist() ? UserManager::Instance().AssetBundle.UpdatedAt() : 0;
    };
    outside.analyticsUser = [](const std::string& id) { AnalyticsManager::Instance().Init(id); };
    outside.discoveredFoods = AnalyticsManager::AfDiscoveredFoodCount;
    outside.achievedBanners = [](const std::vector<int>& challenges) {
        AppNotification::Instance()->AddUpdatedChallenge(challenges);
    };
    // player() is asked at each call, so the volumes are those of the account that is current by
    // then.
    outside.accountChanged = [] {
        AppNotification::Instance()->ResetInAppNotification();
        AudioManager::Instance().SetVolumes(player().User.Restaurant);
    };
    onSound = [](const QString& name) { AudioManager::Instance().PlaySE(AudioClip::builtIn(name.toStdString())); };
    outside.playStory = PlayStoryAsync;
    outside.connecting = [] { return Held(new ConnectingScope); };
    outside.toTitle = [] { SceneTransitionManager::Instance().TransitionToTitle(); };
    outside.systemMessage = [](std::string text, std::function<void()> closed) {
        // Under the cover of a loading scene nobody could close it.
        TransitionParameter::Instance().IsSceneLoading = false;
        auto* dialog = CreateMessage(GlobalCanvas::SystemStack());
        dialog->SetMessage(text);
        // The callback may be empty, and calling an empty std::function would throw.
        dialog->OnDialogClosed = [closed = std::move(closed)](UIDialogResult) {
            if (closed) closed();
        };
    };
    AssetBundleCaching::Downloaded = &UserManager::Instance().AssetBundle;
    load(options.language);
    options.reached("tables and texts");
    // A finger is never quite still: a quarter of a centimetre is not a drag yet.
    QGuiApplication::styleHints()->setStartDragDistance(std::max(1, int(Device::CentimeterToPixel(0.25))));
    window.resize(options.window);
    window.setTitle("Tarvik");
    window.setColor("#ffe9c4");
    _stage = new QQuickItem(window.contentItem());
    _stage->setTransformOrigin(QQuickItem::TopLeft);
    // frames is the context of these connections: when it is destroyed Qt drops them, and no
    // lambda is left with a dead this.
    QObject::connect(&window, &QWindow::widthChanged, &frames, [this] { layOut(); });
    QObject::connect(&window, &QWindow::heightChanged, &frames, [this] { layOut(); });
    // The resize above came before the connections, so the first layout has to be asked for.
    layOut();
    frames.attach(&window);
    _canvas = Templates::make<GlobalCanvas>(QString("ui/templates/GlobalCanvas.qml"), _stage);
    // The lines below use the canvas without asking again.
    if (!_canvas)
        throw std::runtime_error("The templates in " + Places::templates() +
                                 " do not load. Build or install the game anew.");
    Templates::make(QString("ui/templates/AppNotification.qml"), _canvas->_bannerContainer);
    Templates::make(QString("ui/templates/TapEffect.qml"), _canvas);
    // stackBefore works among siblings, so _blocker has to be a child of the canvas, too. The
    // overlay then lies beneath it.
    if (options.debug) Templates::make(QString("debug/DebugOverlay.qml"), _canvas)->stackBefore(_canvas->_blocker);
    options.reached("interface");
    // A report of a fault shall name the last screens.
    GlobalCanvas::MainStack()->OnStackChanged().subscribe(
        _canvas->mine, [](const std::string& change) { DebugLog.Log("ui_stack " + change); });
    QObject::connect(qGuiApp, &QGuiApplication::applicationStateChanged, &frames, [this](Qt::ApplicationState state) {
        // Inactive, hidden and suspended all lead to remind(), perhaps one after another.
        state == Qt::ApplicationActive ? LocalNotifications::CancelAll(window) : remind();
    });
    QObject::connect(&window, &QWindow::windowStateChanged, &frames,
                     [](Qt::WindowState state) { Platform::HoldSound(state == Qt::WindowMinimized); });
    window.show();
    inBackground([] { return phraseEnds("本を読む"); }); // reads its dictionary: no message or draw waits for that
}

Game::~Game() {
    frames.halt();
    SceneTransitionManager::Instance().end();
    close(_canvas);
    // Objects given to deleteLater wait for an event loop, and none may run any more; this deletes
    // them now.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::DeferredDelete);
    AudioManager::End();
    QThreadPool::globalInstance()->waitForDone(); // whatever still holds sounds or files lets go of them
    // Calls that the workers queued for this thread are delivered while the templates still exist.
    QCoreApplication::sendPostedEvents(nullptr, QEvent::MetaCall);
    Templates::end();
}

// What every screen takes for granted: the player's settings, then the tables and texts that they choose.
void Game::load(const std::string& language) {
    auto& user = UserManager::Instance().User;
    // A language given at the start wins over that of the profile. Save is called below only when
    // the version has changed.
    if (!language.empty()) user.Profile.Language = language;
    Language::Current = user.Profile.GetLanguage();
    if (user.Version.IsVersionUpdated()) {
        for (auto option : user.Version.DefaultOptions) user.Restaurant.SetOptionEnabled(option, true);
        DataManager::ResetUpdateAt(); // the tables of another version are fetched anew
        user.Save();
    }
    // Stands after the branch above, which may have switched options in the same settings.
    AudioManager::Instance().SetVolumes(user.Restaurant);
    DataManager::LoadFromLocalCache();
    TextManager::Load(Language::Current);
}

// While the player is elsewhere: when stamina will be full.
void Game::remind() {
    // Clearing first keeps reminders from piling up, and an old one goes even if the checks below
    // plan no new one.
    LocalNotifications::CancelAll(window);
    auto& player = UserManager::Instance();
    if (!player.IsValidUser() || !player.IsTutorialFinished || !player.User.Restaurant.NotificationStamina) return;
    // Nothing is planned when no time remains.
    if (const int seconds = player.Stamina.CalcRemainFullRecoverSeconds(); seconds > 0)
        LocalNotifications::Schedule(window, seconds, TextManager::Get("ui_notification_heart"));
}

void Game::layOut() {
    ApplicationStatus::LoadDeviceResolution(window.width(), window.height(),
                                            {0, 0, float(window.width()), float(window.height())});
    // Upright windows keep quiet bars.
    const int height = std::max(1, std::min(window.height(), window.width() * 3 / 4));
    // The smaller ratio wins, so the stage has at least 1920 by 1080 units. A window of 600 by
    // 1200 gets a height of 450 and the scale 0.3125; the stage then starts at y = 375 and is
    // clipped. At 2560 by 1080 the scale is 1 and the stage is simply wider.
    const double scale = std::min(window.width() / 1920., height / 1080.);
    _stage->setScale(scale);
    const double beyond = scale == 1 ? 0 : 1; // pixels: of a scaled picture the painter may leave out the last row
    // The size is divided by the scale because the stage is measured in its own units: 1280 by 720
    // pixels become 1921.5 by 1081.5, the added pixel included.
    _stage->setSize(QSizeF(window.width() + beyond, height + beyond) / scale);
    _stage->setY((window.height() - height) / 2);
    _stage->setClip(height < window.height());
    QmlGame::Instance().setScale(scale);
}

void Game::open(PrefabKey scene) {
    GlobalCanvas::MainStack()->Clear(); // else it would open below them
    SceneTransitionManager::Instance().Open(scene);
}
