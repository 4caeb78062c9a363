/*
 * Opens the page of a challenge event and lists the tasks that belong to it, while it runs and in
 * the time after it when rewards can still be collected. OpenChallengeEvent checks the dates,
 * loads the banner, pushes the page and hands over the event. Init then shows the event at once
 * and asks the server for progress; the answer fills the source, from which UpdateChallengeStatus
 * picks the visible tasks. Whether the event is open is settled once in Init, but the right to
 * receive is checked against the clock again.
 */
#include "challenge_event.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"
#include "data/text_manager.h"
#include "engine/sprite_manager.h"
#include "open.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/title/pages.h"
#include "ui/text.h"

void ChallengeEventModel::Init() {
    // Without an event there is nothing to show or load, and the code below relies on EventData
    // being set.
    if (!EventData) return;
    EventViewData.emplace(*EventData, DateUtil::ServerUnixTime());
    // Pushed before the request, so banner and dates don't wait for the server.
    _onUpdateView.push(*EventViewData);
    mine.start(LoadData());
}

Task<> ChallengeEventModel::LoadData() {
    const auto answer = co_await send<ApiName::ChallengeGet>();
    if (!answer) co_return;
    _challengeSource.clear();
    for (auto& row : DataManager::Master.Challenges) {
        // The reverse of the general task page, which leaves event tasks out.
        if (row.challenge_event_id != EventData->EventId()) continue;
        auto cell = challengeCell(row, Word::ChallengeTitleEventFoods(row, EventData->EventFoods()), *answer);
        cell.Hint = Word::ChallengeHint(row.id);
        // While the event runs the row counts down to its end; afterwards it counts down to the
        // last moment for collecting rewards.
        cell.FinishedAt = EventViewData->IsOpen ? row.finished_at : row.received_finished_at;
        _challengeSource.push_back(std::move(cell));
    }
    readProgress(*answer);
    UpdateChallengeStatus();
    _onReload.push(ScrollerReloadType::KeepPosition);
    // The opening scene is asked for after the list is filled, and not for an event that has
    // already closed.
    if (EventViewData->IsOpen)
        co_await UserManager::Instance().PlayAndRequestScenario(EventData->OpeningScenarioId());
}

void ChallengeEventModel::UpdateChallengeStatus() {
    markReceived();
    _challenges.clear();
    for (auto& challenge : _challengeSource) {
        auto* row = DataManager::GetChallengesMaster(challenge.ChallengeId);
        const bool shown = _partData.DisplayChallenge || challenge.Status != ChallengeStatusType::Received;
        // Once the event has closed, only achieved tasks with a waiting reward remain. A received
        // task then stays hidden even if DisplayChallenge is on, since counts is false for it.
        const bool counts = EventViewData->IsOpen || challenge.Status == ChallengeStatusType::Achieved;
        // The null check has to stand before isUnlocked, which takes the row by reference.
        if (row && shown && counts && isUnlocked(*row)) _challenges.push_back(challenge);
    }
    sort(_challenges);
    _partData.PutBehindUnreceived(_challenges);
    tellPlayerState();
}

// More than a question: when the answer is no, it also shows the player a message.
static bool isAvailable(const ChallengeEventData& event) {
    if (event.IsAvailable(DateUtil::ServerUnixTime())) return true;
    CreateMessage()->SetMessage(TextManager::Get("ui_event_challenge_finished"));
    return false;
}

bool ChallengeEventModel::mayReceive() const { return isAvailable(*EventData); } // it may end while it is looked at

void ChallengeEventView::Init() {
    // Hidden until the first answer, so the page doesn't claim to be empty while it still loads.
    _empty->setVisible(false);
    _noticeButton->setVisible(false);
}

void ChallengeEventView::SetEventData(const ChallengeEventViewData& data) {
    auto& event = data.EventData;
    _openContainer->setVisible(data.IsOpen);
    _closeContainer->setVisible(!data.IsOpen);
    _noticeButton->setVisible(event.HasNoticeUrl());
    if (data.IsOpen)
        setText(_openDateText, TextManager::Replace(TextManager::ReplaceWithKey("ui_challenge_event_dates", "from",
                                                                                event.StartDateString),
                                                    "to", event.FinishDateString));
    else
        setText(_closeDateText, TextManager::ReplaceWithKey("ui_challenge_event_rewards_until", "time",
                                                            event.ReceivedFinishDateString));
    // Takes the banner from the loader without waiting, so the picture must have been loaded
    // before the page opened.
    setSprite(_bannerImage, _assetLoader.GetAsset(event.AssetName()));
    setText(_bannerTitle, Word::EventTitle(event.EventId()));

    const auto& foods = event.EventFoods(); // those that count
    _foodsContainer->setVisible(data.IsOpen && !foods.empty());
    // The slots are fixed in the layout. With five slots and three foods the last two are hidden;
    // foods beyond the last slot are not drawn.
    for (int i = 0; i < _foods.size(); ++i) {
        const bool there = size_t(i) < foods.size();
        _foods[i]->setVisible(there);
        if (there) _foods[i]->SetItemSprite(SpriteManager::Instance().GetFoodsIcon(std::to_string(foods[size_t(i)])));
    }
}

void ChallengeEventViewController::SetEvent(const ChallengeEventData& eventData,
                                            const AssetBundleLoader<Sprite>& loader) {
    // Both values must be set before Init runs: without the event Init returns at once, and the
    // banner is read from this loader.
    View->InitAssetLoader(loader);
    Model->EventData = eventData;
}

void ChallengeEventViewController::SubscribeEvent() {
    _list.bind(mine, *Model, View->_scroller, View->_partCell, View->_challengeTitle, View->_challengeBeginnerTitle,
               100);
    View->_closeButton->OnClickBack().subscribe(mine, [this] { HideBase(); });
    View->_noticeButton->OnClickAsObservableSingle().subscribe(mine, [this] { DisplayEventNotice(); });
    Model->OnUpdateView().subscribe(mine, [this](const ChallengeEventViewData& data) { View->SetEventData(data); });
    Model->OnUpdateChallenge().subscribe(mine, [this](ScrollerReloadType type) {
        // Counted at each reload, because showing or hiding received tasks can empty the list or
        // fill it.
        View->_empty->setVisible(Model->DataCount() == 0);
        _list.Reload(type);
    });
}

void ChallengeEventViewController::DisplayEventNotice() {
    if (Model->EventData->HasNoticeUrl()) OpenEventNotice(Model->EventData->NoticeUrl());
}

// Takes the event by value, so it outlives the caller's copy while the picture loads.
Task<> OpenChallengeEvent(ChallengeEventData event) {
    if (!isAvailable(event)) co_return;
    // Lives until the coroutine ends, so it spans the wait for the picture.
    const ConnectingScope connecting;
    AssetBundleLoader<Sprite> pictures;
    // Awaited before the push, since the page reads the banner directly from the loader.
    co_await pictures.LoadAssetAsync(AssetBundleName::ChallengeEventName(event.AssetName()), event.AssetName());
    GlobalCanvas::MainStack()
        ->Push<ChallengeEventViewController>(Prefab::ChallengeEventViewController)
        ->SetEvent(event, pictures);
}

PREFAB(ChallengeEventViewController, "screens/goals/ChallengeEvent.qml", ChallengeEventViewController)
#include "moc_challenge_event.cpp"
