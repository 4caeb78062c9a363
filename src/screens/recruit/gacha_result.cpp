/*
 * Presents the staffs of a draw: a portrait for each, then the stories of those who are new, then
 * all cards at once and a bonus if there is one. Init of the model turns the raw results into
 * Staffs and pushes them, from which the view makes its cards. Meanwhile present leads through the
 * show step by step. SetResult has to supply results and assets before these steps run, and the
 * screen can be closed by tap only after the last of them.
 */
#include "gacha_result.h"
#include "base/log.h"
#include "base/outside.h"
#include "data/data_manager.h"
#include "data/tables/scenarios.h"
#include "data/tables/staffs.h"
#include "engine/templates.h"
#include "player/holdings/item_views.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/shell/canvas.h"
#include "ui/sounds.h"
#include "ui/text.h"

// Story fields are not set here; Init of the model adds them for staffs who joined for the first
// time.
GachaResultStaffData resultStaff(const StaffsMaster& staff, int spirit, bool isFirstJoined) {
    return {.StaffId = staff.id,
            .StaffAssetId = staff.asset_id,
            .StaffName = Word::StaffName(staff.id),
            .CountryType = staff.country,
            .JobType = StaffJobType(staff.job_type),
            .Rarity = staff.initial_rarity,
            .JoinSerif = Word::StaffJoinSerif(staff.id),
            .Spirit = itemView(staff.spirit_item_id, spirit),
            .IsFirstJoined = isFirstJoined};
}

void GachaResultModel::Init() {
    auto& player = UserManager::Instance();
    for (auto& result : GachaResults) {
        auto* row = DataManager::GetStaffsMaster(result.staff_id.value_or(0));
        // Staffs without a master row are dropped, so Staffs can be shorter than GachaResults and
        // their indexes need not match.
        if (!row) continue;
        // The reference holds only within this round, as the next emplace_back may move the
        // elements.
        auto& staff = Staffs.emplace_back(resultStaff(*row, result.spirit, result.first_joined));
        if (!result.first_joined) continue;
        auto* story = DataManager::GetScenariosMaster(player.CheckStaffEpisode(row->id));
        if (!story) continue;
        staff.ScenarioId = story->id;
        staff.ScenarioAsset = story->asset_id;
        // Flagged before the story has been played; RequestReadScenario follows in present, after
        // the stories.
        player.AddReadScenarioFlags({story->id});
    }
    _onInitStaff.push(Staffs);
}

void GachaResultView::Init() {
    _tapToClose->setVisible(false);
    _container->setVisible(false);
}

// One card a frame: all at once would hold up the show.
Task<> GachaResultView::makeCards(std::vector<GachaResultStaffData> staffs) {
    // The list is taken by value because the loop pauses at each card and the pushed one may be
    // gone by then.
    for (auto& staff : staffs) {
        if (auto* card = Templates::make<GachaResultCard>(_resultCard, _container)) {
            card->SetResult(staff);
            _resultCards.push_back(card);
        }
        co_await nextFrame();
    }
}

Task<> GachaResultView::showContainer() {
    // Nothing becomes visible until _made is done, so the loops below do not run over a
    // half-filled list of cards.
    co_await _made;
    _container->setVisible(true);
    playSound(_showResultSe);
    for (auto* card : _resultCards) {
        card->_animator->play("Show");
        // Staggers the cards: of ten, the last starts about 0.9 seconds after the first.
        co_await delay(0.1);
    }
    // The animations overlap, so they are waited for only after all have been started.
    for (auto* card : _resultCards) co_await card->_animator->untilDefault(10);
}

void GachaResultViewController::SetResult(List<Definition::GachaResult> staffs, const ItemViewData& bonus,
                                          std::shared_ptr<JoinAssets> assets, bool skipEffect) {
    // Only stores what Init and present read later, so it has to be called before they run.
    Model->GachaResults = std::move(staffs);
    Model->BonusItem = bonus;
    _assets = std::move(assets);
    _skipEffect = skipEffect;
}

void GachaResultViewController::SubscribeEvent() {
    Model->OnInitStaff().subscribe(
        mine, [this](const std::vector<GachaResultStaffData>& staffs) { View->InitResult(staffs); });
    View->OnClickTapToClose().subscribe(mine, [this] { HideBase(); });
}

void GachaResultViewController::OnStart() { mine.start(present()); }

// Holds references into Model->Staffs across its pauses, so that list must not change while this
// runs.
Task<> GachaResultViewController::present() {
    auto* stack = GlobalCanvas::MainStack();
    size_t next = 0; // whose story comes first: a skip drops those who have been seen
    bool skip = _skipEffect;
    co_await nextFrame(); // this screen has filled one
    // When the animation was already skipped as a whole, no portrait is shown, next stays 0 and
    // every story still plays.
    for (size_t i = 0; i < Model->Staffs.size() && !skip; i++) {
        const auto& staff = Model->Staffs[i];
        // The portrait is pushed only once its own assets are there.
        co_await _assets->ready(staff.StaffAssetId, staff.CountryType);
        auto* portrait =
            stack->Push<StaffJoinPortrait>(Prefab::StaffJoinPortrait, {.fullScreen = true, .hideSound = false});
        portrait->SetStaff(_assets->pictures, _assets->voices, staff);
        if (i + 1 < Model->Staffs.size()) { // whoever comes next is read ahead meanwhile
            const auto& after = Model->Staffs[i + 1];
            _assets->ready(after.StaffAssetId, after.CountryType);
        }
        skip = co_await portrait->ShowAnimation();
        stack->HideTop();
        // A skip at the second of five sets next to 2: the remaining portraits are left out, and
        // the stories start with the third staff.
        if (skip) next = i + 1;
        else co_await nextFrame();
    }
    co_await View->_blackout->PlayInEffectAsync(0.4);
    // The clip is noted before the stories and set again only if nobody skipped.
    const auto music = AudioManager::Instance().CurrentClip();
    co_await playStories(next, !skip);
    if (!skip) AudioManager::Instance().ChangeBgm(music);
    co_await View->_blackout->PlayOutEffectAsync(0.4);

    // Still behind the blackout's fade-out and before the cards, so the tap to close cannot come
    // before the request is done.
    co_await UserManager::Instance().RequestReadScenario();
    co_await View->ShowContainer();
    // Without a bonus the way out opens at once; otherwise it opens when the bonus message has
    // been closed.
    if (Model->BonusItem.ItemCount <= 0) co_return View->ShowTapToClose();
    co_await delay(0.3);
    stack->Push<GachaBonusMessage>(Prefab::GachaBonusMessage, {.onPostHide = [this] { View->ShowTapToClose(); }})
        ->SetItem(Model->BonusItem);
}

Task<> GachaResultViewController::playStories(size_t from, bool keepBgm) {
    // Starts at from, and a ScenarioId of 0 or less means that this staff has no story to play.
    for (size_t i = from; i < Model->Staffs.size(); i++) {
        const auto& staff = Model->Staffs[i];
        try {
            // A story that throws is logged and the next one follows, so present still gets to its
            // end.
            if (staff.ScenarioId > 0) co_await outside.playStory(staff.ScenarioAsset, keepBgm);
        } catch (const std::exception& e) { // nobody leaves this screen before it has come to its end
            logError("story ", staff.ScenarioAsset, ": ", e.what());
        }
        if (keepBgm) co_await nextFrame();
    }
}

void GachaBonusMessage::created() {
    // Cast without a check: the prefab's root has to be a GachaBonusMessageView.
    auto* view = static_cast<GachaBonusMessageView*>(Root);
    view->_close->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}
void GachaBonusMessage::SetItem(const ItemViewData& item) {
    auto* view = static_cast<GachaBonusMessageView*>(Root);
    view->_itemIcon->SetItem(item);
    setText(view->_itemName, Word::ItemName(item.ItemMasterId));
}

PREFAB(GachaResultViewController, "screens/recruit/GachaResult.qml", GachaResultViewController)
PREFAB(GachaBonusMessage, "screens/recruit/GachaBonusMessage.qml", GachaBonusMessage)
#include "moc_gacha_result.cpp"
