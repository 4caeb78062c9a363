/*
 * Draws the road around the chosen milestone and joins it to the model. Buttons, flicks and reward
 * cells ask the model for another milestone; the model pushes the new view data, and the
 * controller hands it to the view, moves the reward row and starts a slide. Taking a reward runs
 * the other way: the model waits for the view to play the serving before it changes its state.
 */
#include "roadmap.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "player/word.h"
#include "ui/pages/rewards.h"
#include "ui/sounds.h"
#include "ui/text.h"

void RoadmapPath::SetReceived(bool received) {
    _reached = received;
    // Writing the member from C++ sends no signal by itself, so QML bindings learn of the change
    // here.
    emit reachedChanged();
}

void RoadmapStand::SetData(const RoadmapData& data, int place) {
    _place = place;
    _ready = data.CanReceive();
    emit changed();
    SetStandStatus(data.Received(), data.CurrentLocation());
    constexpr int house = 32001, dishes[] = {6, 62, 33, 70, 32, 56};
    auto& sprites = SpriteManager::Instance();
    setSprite(_house, sprites.GetItemIcon(house));
    // The left neighbour of place 0 is -1. Adding 6 keeps the remainder from being negative: (-1 +
    // 6) % 6 is 5, which picks 56.
    setSprite(_dish, sprites.GetFoodsIcon(std::to_string(dishes[(place + 6) % 6])));
    _startLabel->setVisible(data.First);
    _storyLabel->setVisible(!data.First && data.StoryLabel);
}
// Puts the stand straight to 0 or 1, with no show in between.
void RoadmapStand::SetStandStatus(bool isReceived, bool currentLocation) {
    _locationMark->setVisible(currentLocation);
    _served = isReceived;
    emit servedChanged();
}
Task<> RoadmapStand::Serve() {
    emit serve();
    playSound("cloche");
    // QML moves `served` after the signal, and the waits follow it past 0.5 and then to 1. The
    // task cannot end before 1 is reached.
    co_await until([this] { return _served > 0.5; });
    playSound("land"); // the guest sits down
    co_await until([this] { return _served >= 1; });
}

void RoadmapRoute::SetData(const RoadmapViewData& data, int place) {
    // A stretch of table shows when the place farther from the centre exists, and is laid when the
    // later one is received. At place 1 there is nothing at -1, so the left stretch is hidden
    // while the centre one shows.
    const auto path = [](RoadmapPath* path, const RoadmapData& outer, const RoadmapData& later) {
        path->setVisible(!outer.IsEmpty());
        path->SetReceived(later.Received());
    };
    path(_leftPath, data.PrevData, data.LeftData);
    path(_centerPath, data.LeftData, data.CenterData);
    path(_rightPath, data.RightData, data.RightData);
    path(_nextPath, data.NextData, data.NextData);
    _leftStand->setVisible(!data.LeftData.IsEmpty());
    _leftStand->SetData(data.LeftData, place - 1);
    _rightStand->setVisible(!data.RightData.IsEmpty());
    _rightStand->SetData(data.RightData, place + 1);
    _centerStand->SetData(data.CenterData, place);
}

void RoadmapRewardCell::SetData(const RoadmapRewardCellData& data) {
    _icon->SetRewardItem(data.RewardData);
    _highlight->setVisible(data.Current);
    _received->setVisible(data.Received);
    _progressBar->SetProgress(data.ProgressRate);
    _progressBar->setVisible(!data.First);
}

void RoadmapView::SetVisible(bool visible) {
    setOpacity(visible);
    // Opacity alone would leave the invisible screen open to clicks, so it is disabled too.
    setEnabled(visible);
}

void RoadmapView::SetData(const RoadmapViewData& data, int place) {
    const auto& center = data.CenterData;
    _roadmapRoute->SetData(data, place);
    setText(_title, center.Title);
    setText(_description, center.Description);
    _prev->setVisible(!center.First);
    _next->setVisible(!center.Last);
    setSprite(_background, SpriteManager::Instance().GetRoadmapBg(center.Background));
    _clearStamp->setVisible(center.Received());
    _receiveButton->setVisible(center.ReceiveButtonVisible());
    _receiveButton->setInteractable(center.CanReceive());
    _rewardIcon->SetRewardItem(center.FirstReward());
    // Bars without a goal are hidden. While the milestone is locked, the other bars stay but their
    // words and numbers do not show.
    for (int i = 0; i < _progressBars.size(); ++i) {
        auto* bar = _progressBars[i];
        const bool there = size_t(i) < center.Progresses.size();
        bar->setVisible(there);
        if (!there) continue;
        if (!center.Unlocked) {
            bar->HideNameAndProgress();
            continue;
        }
        auto& goal = center.Progresses[size_t(i)];
        bar->SetName(Word::RoadmapTargetText(int(center.Type), goal.RoadmapTarget));
        bar->SetProgress(goal.ProgressCount, goal.RequiredCount);
    }
}

Task<> RoadmapView::Serve() {
    // Lives in the coroutine's frame, so the back key stays ignored across the wait until the
    // serving ends.
    const IgnoreBackKeyScope stay;
    _skip->setVisible(true);
    co_await _roadmapRoute->_centerStand->Serve();
    _skip->setVisible(false);
}

void RoadmapViewController::SubscribeEvent() {
    View->_scrollerCellContainer->Delegate = this;
    View->_scrollerCellContainer->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { Model->ChangeRoadmap(index); });
    };
    View->_close->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_prev->OnClickAsObservableSingle().subscribe(mine, [this] { Model->PrevRoadmap(); });
    View->_next->OnClickAsObservableSingle().subscribe(mine, [this] { Model->NextRoadmap(); });
    View->_receiveButton->OnClickAsObservableSingle().subscribe(
        mine, [this] { mine.start(Model->ReceiveRoadmapReward()); });
    View->_rewardButton->OnClickAsObservableSingle().subscribe(mine, [this] { OpenRoadmapRewardDetail(); });
    View->_skip->OnClick().subscribe(mine, [this] { View->_roadmapRoute->_centerStand->FinishServing(); });
    View->_flickComponent->OnFlick = [this](FlickComponent::Direction direction) {
        direction == FlickComponent::Left ? Model->NextRoadmap() : Model->PrevRoadmap();
    };
    Model->ShowReceived = [this] { return View->Serve(); };
    Model->OnChangeRoadmap().subscribe(mine, [this](const RoadmapViewData& data) { ChangeRoadmap(data); });
    Model->OnInitRoadmap().subscribe(mine, [this] {
        // Set first, so that ChangeRoadmap() sees no move: opening at place 3 would otherwise
        // slide and sound, as `_shown` starts at 0.
        _shown = Model->SelectRoadmapIndex;
        ChangeRoadmap(Model->RoadmapViewData);
        View->SetVisible(true);
    });
}

void RoadmapViewController::ChangeRoadmap(const RoadmapViewData& data) {
    const int to = Model->SelectRoadmapIndex;
    View->SetData(data, to);
    View->_scrollerCellContainer->ReloadScroller(true);
    View->_scrollerCellContainer->ReloadScrollerWithIndex(to);
    setText(View->_locationText, Model->RoadmapPositionText());
    // A flick back at the first place, or on at the last, gives the same index again; the screen
    // is then refreshed without slide or sound.
    if (to != _shown) {
        playSound("whoosh");
        emit View->_roadmapRoute->slide(to > _shown ? 1 : -1);
    }
    _shown = to;
}

void RoadmapViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* reward = static_cast<RoadmapRewardCell*>(cell);
    reward->SetData(Model->RoadmapRewards()[size_t(dataIndex)]);
    reward->SetSelect(dataIndex == Model->SelectRoadmapIndex);
}

void RoadmapViewController::OpenRoadmapRewardDetail() {
    GlobalCanvas::MainStack()
        ->Push<ItemRewardDialog>(Prefab::ItemRewardDialog)
        ->SetData(TextManager::Get("ui_roadmap_reward_detail"), Model->RoadmapViewData.CenterData.FirstReward());
}

PREFAB(RoadmapViewController, "screens/goals/Roadmap.qml", RoadmapViewController)
#include "moc_roadmap.cpp"
