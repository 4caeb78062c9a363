/*
 * Runs the world map, which shows either the large map or the small one over a shared background.
 * Clicks go to the model, which answers through streams: a change stream loads a new picture and
 * rebuilds the points, while an update stream only refreshes the points already there. Leaving
 * goes through CheckHide, so that a pick not yet sent is settled first. The way in is
 * openBranches, which loads the data, pushes the screen and tells it where to start.
 */
#include "area.h"
#include "base/find.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/areas.h"
#include "data/text_manager.h"
#include "explore_unlock.h"
#include "player/user_manager.h"
#include "screens/home/open.h"
#include "screens/story/open.h"
#include "ui/shell/dialogs.h"
#include "ui/text.h"

// Hides these parts until the first map arrives; SetVisibleArea and show bring back what that map
// needs.
void AreaView::Init() {
    for (QQuickItem* part :
         std::initializer_list<QQuickItem*>{_largeArea, _smallArea, _background, _next, _previous,
                                            _largeArea->_largeAreaInfo, _smallArea->_restaurantInfo})
        part->setVisible(false);
}

void AreaView::SetVisibleArea(bool largeArea) {
    // Closed first, so that no info or selection of the old map carries over to the new one.
    ClosePanel();
    _largeArea->setVisible(largeArea);
    _smallArea->setVisible(!largeArea);
    _largeArea->Clear();
    _smallArea->Clear();
}

void AreaView::ClosePanel() {
    _largeArea->_largeAreaInfo->setVisible(false);
    _largeArea->SetSelected(0);
    _smallArea->_restaurantInfo->setVisible(false);
    _smallArea->SetSelected(0);
}

// The strings are taken by value so that they live in the coroutine across the wait. The arrows
// change at once, but picture and title change only after the sprite has been loaded.
Task<> AreaView::show(std::string picture, std::string name, bool arrows) {
    _next->setVisible(arrows);
    _previous->setVisible(arrows);
    const auto sprite =
        co_await _backgroundLoader.LoadAssetAsync(AssetBundleName::AreaBackgroundName(picture), picture);
    for (auto* point : _container->childItems())
        close(point); // they stay on their picture until the next one is here
    setSprite(_background, sprite);
    _background->setVisible(true);
    setText(_titleText, name);
}

Task<> AreaView::changeLarge(LargeAreaViewData data) {
    SetVisibleArea(true);
    // This has to finish before any point is made: show closes whatever stands in _container and
    // would take the new points with it. The arrows need at least two areas to step between.
    co_await show(data.LargeAreaImage, data.LargeAreaName, data.LargeAreaIds.size() > 1);
    _largeArea->LoadArea(data.ProgressList, _container);
    _largeArea->UpdateView(data.ProgressList);
}

Task<> AreaView::changeSmall(SmallAreaViewData data) {
    SetVisibleArea(false);
    co_await show(data.AreaImage, data.AreaName, data.UnlockedSmallAreaCount > 1);
    // The points are made first and filled second, as UpdateData works on points that exist.
    _smallArea->LoadRestaurants(data.FranchiseRestaurants, _container, data.IsLargeAreaUnlocked);
    _smallArea->UpdateData(data.FranchiseRestaurants);
}

// Only stores the starting place in the model; nothing is loaded here.
void AreaViewController::SetArea(int largeAreaId, int smallAreaId) {
    Model->InitialLargeAreaGroupId = largeAreaId;
    Model->InitialSmallAreaId = smallAreaId;
}

void AreaViewController::SubscribeEvent() {
    const auto click = [this](Stream<> clicks, std::function<void()> act) { clicks.subscribe(mine, std::move(act)); };
    const auto chosen = [this](Stream<int> ids, void (AreaModel::*act)(int)) {
        ids.subscribe(mine, [this, act](int id) { (Model.get()->*act)(id); });
    };
    const auto leave = [this] { HideBase(); };
    // With fewer than two entries in the history there is no map to return to, so the button
    // leaves the screen; from two on it pops one. Either way CheckHide comes first.
    click(View->_back->OnClickBack(), [this, leave] {
        if (Model->HistoryCount() < 2) CheckHide(leave);
        else CheckHide([this] { Model->Pop(); });
    });
    click(View->_back->OnClickHome(), [this, leave] { CheckHide(leave); });
    // Closing the panel also drops the pick, without the question that CheckHide asks.
    const auto closePanel = [this] {
        Model->DropPick();
        View->ClosePanel();
    };
    click(View->_closePanel->OnClickAsObservableSingle(), closePanel);
    click(View->_free->OnClick(), closePanel);
    click(View->_next->OnClickAsObservableSingle(), [this] { Model->OpenNext(); });
    click(View->_previous->OnClickAsObservableSingle(), [this] { Model->OpenPrevious(); });

    auto* small = View->_smallArea;
    chosen(small->OnClickRestaurant(), &AreaModel::OpenRestaurantInfo);
    chosen(small->_restaurantInfo->OnClickUnlock(), &AreaModel::UnlockFranchise);
    chosen(small->_restaurantInfo->OnClickStaffSelect(), &AreaModel::AssignFranchiseStaff);
    chosen(small->_restaurantInfo->OnClickStaffCancel(), &AreaModel::CancelFranchiseStaff);
    chosen(small->_restaurantInfo->OnClickSelectExterior(), &AreaModel::OpenSelectExterior);
    click(small->_areaButton->OnClickAsObservableSingle(), [this] { Model->BackToLargeArea(); });
    Model->OnChangeSmallArea().subscribe(
        mine, [this](const SmallAreaViewData& data) { mine.start(LoadRestaurants(data)); });
    // The map stays the same and only its data is new: no picture is loaded, so no coroutine has
    // to be started.
    Model->OnUpdateSmallArea().subscribe(
        mine, [small](const SmallAreaViewData& data) { small->UpdateData(data.FranchiseRestaurants); });
    Model->OnOpenRestaurantInfo().subscribe(mine, [small](const FranchiseViewData& data) {
        small->_restaurantInfo->ShowInfo(data);
        small->SetSelected(data.FranchiseRestaurantId);
    });
    Model->OnUnlockRestaurant().subscribe(mine, [small](int id) { small->Celebrate(id); });
    player().Currency.Coin().stream().subscribe(mine, [small](int coin) { small->SetCoinCount(coin); });

    auto* large = View->_largeArea;
    chosen(large->OnClickArea(), &AreaModel::OpenSmallAreaInfo);
    chosen(large->_largeAreaInfo->OnClickBuildExplore(), &AreaModel::BuildAreaExplore);
    chosen(large->_largeAreaInfo->OnClickCancel(), &AreaModel::CancelAreaExplore);
    chosen(large->_largeAreaInfo->OnClickStaffSelect(), &AreaModel::SelectAreaExploreStaff);
    chosen(large->_largeAreaInfo->OnClickStaffCancel(), &AreaModel::CancelAreaExploreStaff);
    Model->OnChangeLargeArea().subscribe(mine,
                                         [this](const LargeAreaViewData& data) { mine.start(LoadLargeArea(data)); });
    // As with the small map, an update keeps the points and gives them new data.
    Model->OnUpdateLargeArea().subscribe(
        mine, [large](const LargeAreaViewData& data) { large->UpdateView(data.ProgressList); });
    Model->OnUpdateTicketCount().subscribe(mine, [large](int count) { large->SetTicketCount(count); });
    Model->OnOpenSmallAreaInfo().subscribe(mine, [large](const AreaModel::SmallAreaInfo& info) {
        const auto& area = info.Area;
        large->_largeAreaInfo->setVisible(true);
        // Has to come before SetExplorerStatus, which uses the ability requirement that SetArea
        // stores.
        large->_largeAreaInfo->SetArea(area);
        // A staff member picked in the panel goes before the one kept with the area; only an empty
        // pick falls back to the latter.
        large->_largeAreaInfo->SetExplorerStatus(area.AreaStatus, area.RemainingDays,
                                                 info.Staff->IsEmpty() ? *area.StaffCellData : *info.Staff);
        large->SetSelected(area.AreaId);
    });
}

// The first visit of each kind of map begins with its story and ends with its help.
Task<bool> AreaViewController::introduce(InGameTutorialData tutorial) {
    // False tells the callers that nothing was introduced, and they then skip the help.
    if (tutorial.Type == InGameTutorialType::None) co_return false;
    co_await PlayTutorialStoryAsync(tutorial.StoryAsset); // it does not come again
    co_await player().Restaurant.RequestTutorialFinish(tutorial.Type);
    co_return true;
}

// The data is taken by value: the stream lends only a reference, and this coroutine can go on
// after the handler has returned.
Task<> AreaViewController::LoadLargeArea(LargeAreaViewData data) {
    {
        // Held only while the map loads; the inner braces release it before the story and the help
        // begin.
        BlockerScope block;
        co_await View->ChangeLargeArea(data);
    }
    if (co_await introduce(data.TutorialData)) View->_largeArea->ShowHelp();
}

Task<> AreaViewController::LoadRestaurants(SmallAreaViewData data) {
    {
        // Released before the introduction here too, for the same reason as on the large map.
        BlockerScope block;
        co_await View->ChangeSmallArea(data);
    }
    if (co_await introduce(data.TutorialData)) View->_smallArea->ShowHelp();
}

// Somebody was picked and not sent yet: the player decides.
void AreaViewController::CheckHide(std::function<void()> hide) {
    // With nothing pending, hide runs at once and no dialog appears.
    if (!Model->IsSmallAreaEditing()) return hide();
    auto* question = CreateConfirm();
    question->SetMessage(TextManager::Get("ui_explore_back_confirm_1"), TextManager::Get("ui_explore_back_save"),
                         TextManager::Get("ui_explore_back_no_save"));
    question->OnDialogClosed = [this, hide = std::move(hide)](UIDialogResult result) {
        // OK sends the explorer first and leaves only if that succeeds; any other result drops the
        // pick and leaves at once.
        if (result == UIDialogResult::Ok) return mine.start(BuildAreaExplore(hide));
        Model->DropPick();
        hide();
    };
}

Task<> AreaViewController::BuildAreaExplore(std::function<void()> hide) {
    // When the model returns false the screen stays open, with nothing hidden.
    if (co_await Model->BuildAreaExploreAndExit()) hide();
}

// Several steps can stop the opening: without the franchise function the tasks that unlock it are
// shown instead, and a failed request or the lack of a default area ends it before a screen is
// pushed.
static Task<> openBranches(HomeHost&) {
    auto& world = player().LargeArea;
    if (!world.IsFranchiseFunctionUnlocked)
        co_return co_await ShowTasksThatOpen(ChallengeRewardType::UnlcokFranchise);
    if (!co_await world.RequestLoadFranchise(false)) co_return;
    // The status is requested only when the area function is unlocked; without it the screen can
    // still open for the franchises.
    if (world.IsAreaFunctionUnlocked && !co_await world.RequestLoadStatus(false)) co_return;
    auto& areas = DataManager::Master.Areas;
    const auto first = std::ranges::find_if(areas, [](auto& row) { return row.is_default > 0; });
    if (first == areas.end()) co_return;
    auto* screen =
        GlobalCanvas::MainStack()->Push<AreaViewController>(Prefab::AreaViewController, {.fullScreen = true});
    const auto& last = player().User.Restaurant;
    // One stored id is enough to return: large 3 and small 0 give SetArea(3, 0), large 0 and small
    // 7 give SetArea(0, 7). With both at 0 the screen starts at the first default area, as
    // SetArea(0, first->id).
    const bool returns = last.LastDisplayedLargeAreaId != 0 || last.LastDisplayedSmallAreaId != 0;
    screen->SetArea(returns ? last.LastDisplayedLargeAreaId : 0, returns ? last.LastDisplayedSmallAreaId : first->id);
}

PREFAB(AreaViewController, "screens/world/Area.qml", AreaViewController)
HOME_OPENER(AreaViewController, openBranches)
#include "moc_area.cpp"
