/*
 * Connects the draw screen's buttons and event list to the model and runs the show after a draw. A
 * tap goes to the model, which asks, sends and pushes the answer through OnDrawResult;
 * ShowGachaResult then plays the animation, loads the pictures and puts the result screen on top.
 * Selecting an event takes the same round trip, so list and details are redrawn from the model's
 * state. The screen also keeps the music that ran before it and gives it back on leaving.
 */
#include "gacha_controller.h"
#include "base/log.h"
#include "data/asset_bundles.h"
#include "data/data_manager.h"
#include "data/tables/staffs.h"
#include "gacha_result.h"
#include "open.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "ui/shell/dialogs.h"
#include "ui/shell/overlay.h"
#include "ui/text.h"

void GachaViewController::SetGachaEvents(std::vector<GachaEventData> gachaEvents, int startGachaEventId,
                                         const AssetBundleLoader<Sprite>& assetLoader) {
    Model->SetGachaEventDataSource(std::move(gachaEvents), startGachaEventId);
    View->AssetLoader.Merge(assetLoader);
}

void GachaViewController::SubscribeEvent() {
    auto& model = *Model;
    View->_uiBack->OnClickBack().subscribe(mine, [this] { Hide(); });
    View->_infoButton->OnClickAsObservableSingle().subscribe(mine, [&] { model.ShowGachaRate(); });
    View->_pickupInfoButton->OnClickAsObservableSingle().subscribe(mine, [&] { model.ShowGachaPickupInfo(); });
    View->_normalSingleDraw->OnClick().subscribe(mine, [&] { model.DrawSingleGacha(); });
    View->_normalConsecutiveDraw->OnClick().subscribe(mine, [&] { model.DrawConsecutiveGacha(); });
    View->_paidSingleDraw->OnClick().subscribe(mine, [&] { model.DrawPaidSingleGacha(); });
    View->_paidConsecutiveDraw->OnClick().subscribe(mine, [&] { model.DrawPaidConsecutiveGacha(); });
    View->_pearlButton->OnClickAsObservableSingle().subscribe(mine, [] { OpenShop(ShopType::Diamond); });
    UserManager::Instance().Currency.Diamond().subscribe(mine, [this](int pearls) { View->SetPearlCount(pearls); });

    // The scroller asks this controller for its count and its cells, and each cell is subscribed
    // once, when it is made; the index arrives with the selection, so a reused cell still reports
    // the right event.
    View->_scroller->Delegate = this;
    View->_scroller->cellInstantiated = [this](SelectableCell* cell) {
        cell->OnSelectCell().subscribe(mine, [this](int index) { Model->SelectGachaEvent(index); });
    };
    model.OnInit().subscribe(mine, [this] { mine.start(reloadList()); });
    model.OnSelectGachaEvent().subscribe(mine, [this](const GachaEventData& event) {
        // Which cell is marked as selected is worked out in CellUpdated, so the list has to be
        // reloaded for the mark to move.
        View->_scroller->ReloadScroller(true);
        View->UpdateEvent(event);
    });
    model.OnDrawResult().subscribe(
        mine, [this](const Response::GachaDraw& result) { mine.start(ShowGachaResult(result)); });
}

void GachaViewController::OnStart() {
    // Read before the change below, or Hide would bring back this screen's own music.
    _defaultBgm = AudioManager::Instance().CurrentClip();
    AudioManager::Instance().ChangeBgm(AudioClip::builtIn(View->_gachaBgm.toStdString()));
}

Task<> GachaViewController::reloadList() {
    // The scroller gets two frames before it is filled and moved to the selected event.
    co_await frames(2);
    View->_scroller->ReloadScroller(true);
    View->_scroller->ReloadScrollerWithIndex(Model->SelectedGachaEventIndex);
}

void GachaViewController::CellUpdated(Scroller*, CellView* cell, int dataIndex) {
    auto* banner = static_cast<GachaBanner*>(cell);
    banner->SetBanner(Model->GachaEvents[size_t(dataIndex)], View->AssetLoader);
    banner->SelectCell(dataIndex == Model->SelectedGachaEventIndex);
}

void GachaViewController::Hide() {
    AudioManager::Instance().ChangeBgm(_defaultBgm);
    HideBase();
}

void GachaViewController::OnBackKey() {
    // While a result is being shown the back key does nothing, since leaving would pull the screen
    // away from under ShowGachaResult.
    if (!_isShowingResult) Hide();
}

// The best that comes decides; of a single one, exactly three stars.
GachaAnimation::AnimationType animationTypeOf(const List<Definition::GachaResult>& results) {
    // Staffs that the master data does not know are passed over; if none is known, best stays 0
    // and the plainest show is played.
    int best = 0;
    for (auto& result : results)
        if (auto* staff = DataManager::GetStaffsMaster(result.staff_id.value_or(0)))
            best = std::max(best, staff->initial_rarity);
    // A single staff of four stars gets One here, while the same staff among ten gets Three below.
    if (results.size() < 2 && best > 3) return GachaAnimation::One;
    return best >= 3 ? GachaAnimation::Three : best == 2 ? GachaAnimation::Two : GachaAnimation::One;
}

static ItemViewData bonusOf(const std::optional<Definition::ReceivedReward>& reward) {
    // A missing reward, a count of zero or less, or an unknown staff all end in an empty item,
    // which the result screen takes as no bonus.
    if (!reward || reward->count <= 0) return {};
    auto* staff = DataManager::GetStaffsMaster(reward->item_id.value_or(0)); // it names who brings the bonus
    return staff ? itemView(staff->spirit_item_id, reward->count) : ItemViewData();
}

// Takes the answer by value because the coroutine goes on long after the push that started it. The
// order matters: the animation ends, a white overlay covers the change, the result screen is
// pushed beneath it, and only then does the white fade.
Task<> GachaViewController::ShowGachaResult(Response::GachaDraw drawResult) {
    struct Showing { // a flow that fails must not leave a screen that nobody can leave
        bool& on;
        explicit Showing(bool& showing) : on(showing) { on = true; }
        ~Showing() { on = false; }
    } showing(_isShowingResult);
    const AppNotification::Prevent noBanners;
    const auto music = [](const QString& name) {
        AudioManager::Instance().ChangeBgm(AudioClip::builtIn(name.toStdString()));
    };
    music(View->_gachaInBgm);
    co_await View->PrepareGachaResult(animationTypeOf(drawResult.results), int(drawResult.results.size()));
    const bool skipAll = co_await View->ShowGachaResult();

    BlockerScope blocker;
    const Overlay<FadeEffect> white("ui/templates/LoadingWhiteout.qml");
    white->setOpacity(1);
    // The white is already opaque here, so the animation can go without a visible gap.
    View->DestroyAnimationInstances();
    auto assets = std::make_shared<JoinAssets>();
    std::vector<const StaffsMaster*> came;
    for (auto& result : drawResult.results)
        if (auto* staff = DataManager::GetStaffsMaster(result.staff_id.value_or(0))) came.push_back(staff);
    try {
        // The draw has already been made, so a failed load is only logged and the result is shown
        // all the same.
        co_await assets->load(came);
    } catch (const std::exception& e) { logWarning("pictures of a draw: ", e.what()); }
    auto* result = GlobalCanvas::MainStack()->Push<GachaResultViewController>(
        Prefab::GachaResultViewController,
        {.onPostHide = [music, bgm = View->_gachaBgm] { music(bgm); }, .fullScreen = true});
    // The assets are shared with the result screen, which goes on using them after this coroutine
    // has ended.
    result->SetResult(drawResult.results, bonusOf(drawResult.reward_spirit), assets, skipAll);
    co_await white->PlayOutEffectAsync(0.5);
    // The model raised its counts before the show; the list is rebuilt only now, so a used-up
    // event does not vanish in the middle of it.
    Model->UpdateGachaEventsList();
}

PREFAB(GachaViewController, "screens/recruit/Gacha.qml", GachaViewController)
