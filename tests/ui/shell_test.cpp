/*
 * Tries what lies around the screens: the banners of the notifications, a scene that fails to
 * load, the header with the purse, films that pay, and the standstill of a minimised window. Most
 * of it runs on game time that the finger steps forward; only the last test lets real time pass.
 */
#include "api/application_status.h"
#include "interface.h"
#include "ui/controls/icons.h"
#include "ui/pages/films.h"
#include "ui/shell/app_notification.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/scenes.h"
#include "ui/text.h"

TEST_F(Ui, ABannerWaitsForTheOneThatASwitchOfScenesLeftBehind) {
    auto* banners = AppNotification::Instance();
    banners->EnableObserve = true;
    banners->AddNotification(AppNotificationType::Challenge, "Sell ten soups");
    finger.step(1);
    // The first banner is still up when the queue stops, so the second must wait for it: 0.7
    // seconds later the first still shows, and after 1.5 more the second.
    banners->StopObserverQueue(); // a switch begins
    banners->AddNotification(AppNotificationType::Challenge, "Hire a cook");
    finger.step(0.7);
    EXPECT_EQ(textOf(banners->_body), "Sell ten soups");
    finger.step(1.5);
    EXPECT_EQ(textOf(banners->_body), "Hire a cook");
    finger.step(3);
    EXPECT_FALSE(banners->_container->isVisible());
}

TEST_F(Ui, ABannerGivesWayToATitleAndComesAgain) {
    auto* banners = AppNotification::Instance();
    banners->EnableObserve = true;
    banners->AddNotification(AppNotificationType::Challenge, "Sell ten soups");
    finger.step(1);
    EXPECT_TRUE(banners->_container->isVisible());
    // The title hides the banner just by being on the stack. Once it is deleted the same banner
    // returns with its text, so it was put off and not dropped.
    auto* title = new BannerFree(stack);
    title->setSize({1920, 100});
    finger.step(0.6);
    EXPECT_FALSE(banners->_container->isVisible());
    delete title;
    finger.step(1.5);
    EXPECT_TRUE(banners->_container->isVisible());
    EXPECT_EQ(textOf(banners->_body), "Sell ten soups");
}

static Task<> breaks() {
    co_await delay(0.1);
    throw std::runtime_error("no room");
}

TEST_F(Ui, ASceneThatCannotLoadTellsAndLeadsToTheTitle) {
    bool title = false;
    // Caught here, so that the way to the title only sets a flag.
    outside.toTitle = [&] { title = true; };
    TransitionParameter::Instance().IsSceneLoading = true;
    Owner scene;
    scene.start(loadScene(breaks()));
    // Covers the 0.1 seconds before the throw and the coming of the message. Loading must be over
    // by now, or the game would still count as switching scenes.
    finger.step(0.8);
    EXPECT_FALSE(TransitionParameter::Instance().IsSceneLoading);
    finger.tap("MessageDialogView._button");
    finger.step(0.5);
    EXPECT_TRUE(title);
}

TEST_F(Ui, AFullScreenCarriesThePurseWhenAsked) {
    CurrencyHeader* purse = nullptr;
    auto made = stack->OnHeaderInstantiated().subscribe(
        [&](BaseView* header) { purse = qobject_cast<CurrencyHeader*>(header); });
    CreateMessage();
    // A plain message makes no such header; only the option in the next line does.
    EXPECT_FALSE(purse);
    stack->Push(Prefab::MessageDialog, {.currencyHeader = true, .fullScreen = true});
    ASSERT_TRUE(purse);
    purse->UpdateCoin(1234567);
    EXPECT_TRUE(finger.shows("1,234,567"));
}

TEST_F(Ui, ANotchCutsNoPurseOff) {
    // 96 pixels are cut off on either side: 96 + 1728 + 96 = 1920. The parent of the purse must
    // fill just what remains.
    ApplicationStatus::LoadDeviceResolution(1920, 1080, {96, 0, 1728, 1080}); // at both ends
    BaseView* purse = nullptr;
    auto made = stack->OnHeaderInstantiated().subscribe([&](BaseView* header) { purse = header; });
    stack->Push(Prefab::MessageDialog, {.currencyHeader = true, .fullScreen = true});
    finger.step(0.5);
    ASSERT_TRUE(purse);
    EXPECT_EQ(purse->parentItem()->mapRectToScene(purse->parentItem()->boundingRect()), QRectF(96, 0, 1728, 1080));
}

static Task<> watch(std::string& told) {
    told += co_await RewardedAdManager::Instance().ShowRewardedAdAsync(false) ? "paid " : "left ";
}

TEST_F(Ui, AFilmPaysOnlyWhenItIsSeenToItsEnd) {
    std::string told;
    Owner home;
    home.start(watch(told));
    finger.step(1);
    finger.tap("FilmView._close");
    {
        // When this owner goes, its task ends with it and the film must close. It adds no word to
        // what was told, so in the end only the first and the third film are there.
        Owner dialog; // it closes during the film
        dialog.start(watch(told));
        finger.step(1);
    }
    EXPECT_EQ(GlobalCanvas::counts(), GlobalCanvas::Counts());
    home.start(watch(told));
    finger.step(7);
    EXPECT_EQ(told, "left paid ");
    EXPECT_FALSE(finger.shows("FilmView._close"));
}

TEST_F(Ui, AMinimisedGameStandsStill) {
    const auto steps = [this] {
        const auto before = game.frames.count();
        // A loop of its own lets 200 milliseconds of real time pass, in which the running game
        // makes its frames by itself.
        QEventLoop moment;
        QTimer::singleShot(200, &moment, &QEventLoop::quit);
        moment.exec();
        return game.frames.count() - before;
    };
    game.run();
    EXPECT_GT(steps(), 0);
    game.window.setWindowState(Qt::WindowMinimized);
    EXPECT_EQ(steps(), 0);
    game.window.setWindowState(Qt::WindowNoState);
    EXPECT_GT(steps(), 0);
}
