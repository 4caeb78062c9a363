/*
 * Runs one tutorial day on the home screen. OnStart asks the model for the day, the model pushes
 * it, and the subscription starts ProcessPhase, which wraps run so that a failing step ends in a
 * message and the title. run brings the model up to the saved check point, plays the remaining
 * steps with this object as their delegate, then leaves for the real home or for sales.
 * OnProcessGuide and OnProcessTutorial answer single steps of that script.
 */
#include "home.h"
#include "base/log.h"
#include "data/text_manager.h"
#include "name_edit.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/home/reports.h"
#include "screens/story/open.h"
#include "screens/story/story_player.h"
#include "ui/shell/app_notification.h"

void TutorialHomeSceneController::OnAwake(TransitionParameter& parameter) {
    parameter.IsSceneLoading = true; // until the first thing to see is ready
    // Headers made later, by screens pushed on the main stack, show the same tutorial purses as
    // the home's own header.
    GlobalCanvas::MainStack()->OnHeaderInstantiated().subscribe(mine, [this](BaseView* header) {
        if (auto* purses = dynamic_cast<CurrencyHeader*>(header)) Model->SetupHeader(purses);
    });
}
void TutorialHomeSceneController::SubscribeEvent() {
    // The day is passed on by reference and read until the end of the run, so it must outlive the
    // coroutine.
    Model->OnUpdatePhase().subscribe(mine, [this](const TutorialDay* day) { mine.start(ProcessPhase(*day)); });
}
void TutorialHomeSceneController::OnStart() {
    Model->SetupHeader(View->_currencyHeader);
    View->InitSalesMenuShowStatus(true); // the guide fills it
    View->_staffStandingImage->Hide();
    View->SetRoadmap(true, Word::RoadmapTitle(10001, true));
    Model->StartTutorialPhase();
}

// A step that fails must not leave a home with dead buttons: the day goes on at its last check point.
Task<> TutorialHomeSceneController::ProcessPhase(const TutorialDay& day) {
    std::string problem;
    // Cancelled passes through untouched: it means the run was stopped on purpose, as PlayOpening
    // does after a refused name, and calls for no second message.
    try {
        co_await run(day);
        co_return;
    } catch (const Cancelled&) { throw; } catch (const std::exception& failure) {
        problem = failure.what();
    }
    logError("the tutorial stops: ", problem);
    // The run may have failed before it lowered this flag itself.
    TransitionParameter::Instance().IsSceneLoading = false;
    outside.systemMessage(TextManager::Get("def_api_error"), [] { outside.toTitle(); });
}

Task<> TutorialHomeSceneController::run(const TutorialDay& day) {
    auto& scenes = SceneTransitionManager::Instance();
    UpdateView();
    co_await View->_decorationObjectList->SetDecorations(TutorialMasterData::Decorations());
    // Index of the first step still to be played.
    size_t next = 0;
    // Without a check point the opening plays and the script starts at step 0. Otherwise
    // ProcessUntilCheckPoint deals with the earlier steps and tells where to go on.
    if (Model->CheckPoint == TutorialCheckPoint::None) co_await PlayOpening();
    else next = ProcessUntilCheckPoint(day.DataList, *Model, Model->CheckPoint);
    // Drawn again, because catching up may have changed the holdings since the first call.
    UpdateView();
    TransitionParameter::Instance().IsSceneLoading = false;
    co_await until([&] { return !scenes.IsTransitioning(); }); // nobody speaks beneath the date of the new day
    AudioManager::Instance().ChangeBgm(AudioManager::DefaultBgm());
    // With next at 4 and ten steps, this holds steps 4 to 9. The copy lives in this coroutine's
    // frame, so it lasts as long as ProcessTutorial is awaited.
    const TutorialSteps rest(day.DataList.begin() + std::ptrdiff_t(next), day.DataList.end());
    co_await ProcessTutorial(rest, *Model, *this);
    co_await nextFrame();
    // The last day goes home only if the finish request succeeds. Another day moves on to sales if
    // it names a restaurant; with 0 the scene stays where it is.
    if (day.IsLastDay) {
        if (co_await TutorialHomeModel::RequestTutorialFinish()) scenes.CheckAssetBundleAndTransitionToHome(true);
    } else if (day.TutorialRestaurantId > 0) {
        auto sales = Model->GetSalesParameter();
        sales.TutorialRestaurantId = day.TutorialRestaurantId;
        scenes.TransitionToSales(std::move(sales));
    }
}

// Two stories, and between them the player's name. The second one is ready before the first one goes.
Task<> TutorialHomeSceneController::PlayOpening() {
    auto& user = UserManager::Instance();
    StoryPlaying second; // beneath the first
    StoryPlaying first;
    co_await first.player->Init("tutorial_opening1", true, false, "");
    TransitionParameter::Instance().IsSceneLoading = false;
    co_await first.player->LoadStoryAsync(true);
    first.player->_storyStage->Clear(); // who asks stands before the dialog
    auto* dialog = GlobalCanvas::StoryStack()->Push<TutorialNameEditDialog>(Prefab::TutorialNameEditDialog);
    dialog->SetName("");
    co_await dialog->WaitAsyncWithoutHide();
    // Copied while the dialog still stands; after HideExternal the name no longer depends on it.
    const std::string name = dialog->InputtedName;
    dialog->HideExternal();
    auto* banners = AppNotification::Instance();
    if (banners) banners->EnableObserve = false;
    co_await user.RequestChangeNickName(name);
    if (banners) banners->EnableObserve = true;
    if (user.Restaurant.UserName != name) throw Cancelled(); // it failed: the player was told and is led to the title
    co_await second.player->Init("tutorial_opening2", true, false, user.Restaurant.UserName);
    // Closed only now, when the second story has finished its Init, so no bare home shows between
    // the two. The pointer is tested because the player may already be gone.
    if (first.player) close(first.player);
    co_await second.player->LoadStoryAsync(true);
}

void TutorialHomeSceneController::UpdateView() {
    auto& data = Model->GetTutorialViewData();
    View->SetHeader(data);
    View->UpdateHome(data);
    View->SetBackground(data);
}

// Each case returns when its guide is over, and that lets the script go on. Kinds that don't
// belong to the home end at once.
Task<> TutorialHomeSceneController::OnProcessGuide(const TutorialData& guideData) {
    using namespace TutorialHelper;
    using enum TutorialUIGuideType;
    switch (guideData.UiGuideType) {
    case HomeStore: co_return co_await ShowTapGuide(View->_store);
    case HomeStaff:
        co_await ShowTapGuide(View->_staff);
        // The staff menu is opened here, after the tap, because the deck and break room guides
        // point at buttons of this menu; they hide it again when they are done.
        View->_staffMenu->Show();
        co_return co_await delay(0.25);
    case HomeStaffDeck:
    case HomeBreakRoom:
        co_await ShowTapGuide(guideData.UiGuideType == HomeStaffDeck ? View->_assign : View->_breakRoom);
        co_return View->_staffMenu->Hide();
    case HomeStartRestaurant: co_return co_await ShowTapGuide(View->_salesButton);
    case HomeExplore: co_return co_await ShowTapGuide(View->_explore);
    case HomeGacha: co_return co_await ShowTapGuide(View->_gacha);
    case HomeStory: co_return co_await ShowInfoGuide(View->_storyMenu);
    case HomeRoadmap: co_return co_await ShowInfoGuide(View->_roadmap);
    case HomeChallenge: co_return co_await ShowInfoGuide(View->_challenge);
    default: co_return;
    }
}

Task<> TutorialHomeSceneController::OnProcessTutorial(const TutorialData& data) {
    // The explore report is the one type played here; others return without doing anything.
    if (data.TutorialType != TutorialType::ExploreReport) co_return;
    // The report is made up from the step's own foods, as no real exploration lies behind it.
    ExploreResult result{.ExploreId = 1, .RestartType = ExploreRestartType::Disbanded};
    for (auto& found : data.Foods)
        result.Rewards.push_back(ToItemOrEquipmentViewData(itemView(found.FoodId, found.Count)));
    auto* report = GlobalCanvas::MainStack()->Push<ExploreReportDialog>(Prefab::ExploreReportDialog);
    report->SetData(std::move(result));
    report->BlockAction = true;
    co_await delay(0.5);
    co_await TutorialHelper::ShowTapGuide(report->View->_ok);
    // The guide only waits for the tap on OK; the dialog is taken down from here.
    report->HideExternal();
}

PREFAB(TutorialHome, "screens/home/Home.qml", TutorialHomeSceneController)
