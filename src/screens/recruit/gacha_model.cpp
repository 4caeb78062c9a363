/*
 * Keeps the events of the draw screen, the selected one among them, and carries a draw from the
 * tap to the server's answer. _dataSource holds everything that was handed in and GachaEvents the
 * part that can still be drawn, rebuilt from it by UpdateGachaEventsList. A draw runs through
 * draw, DrawGacha with its confirmation and RequestDraw, which counts a paid draw in _dataSource
 * and pushes the result. The data source has to be set before Init, which picks the starting event
 * from it.
 */
#include "gacha_model.h"
#include "base/find.h"
#include "data/text_manager.h"
#include "engine/analytics.h"
#include "gacha_confirm.h"
#include "gacha_info.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "screens/bonds/open.h"
#include "ui/shell/canvas.h"
#include <algorithm>

static bool isSingle(GachaDrawType type) {
    return type == GachaDrawType::Single || type == GachaDrawType::PaidSingle;
}
static bool isPaid(GachaDrawType type) {
    return type == GachaDrawType::PaidSingle || type == GachaDrawType::PaidConsecutive;
}

void GachaModel::SetGachaEventDataSource(std::vector<GachaEventData> gachaEvents, int startGachaEventId) {
    _dataSource = std::move(gachaEvents);
    _startGachaEventId = startGachaEventId;
}

std::vector<GachaEventData> GachaModel::CreateGachaEvents() const {
    std::vector<GachaEventData> events;
    std::ranges::copy_if(_dataSource, std::back_inserter(events), &GachaEventData::HasRemainingCount);
    return events;
}

// A negative index turns into a huge one through the cast, so it gives null just like one past the
// end or an empty list.
const GachaEventData* GachaModel::selected() const {
    const auto index = size_t(SelectedGachaEventIndex);
    return index < GachaEvents.size() ? &GachaEvents[index] : nullptr;
}

static int indexOf(const std::vector<GachaEventData>& events, int eventId) {
    auto at = std::ranges::find(events, eventId, &GachaEventData::EventId);
    // An event that is not in the list falls back to the first; for an empty list the 0 is caught
    // by selected.
    return at == events.end() ? 0 : int(at - events.begin());
}

void GachaModel::Init() {
    GachaEvents = CreateGachaEvents();
    SelectedGachaEventIndex = indexOf(GachaEvents, _startGachaEventId);
    // Finds the same event again and, by way of SelectGachaEvent, announces it before _onInit is
    // pushed.
    UpdateGachaEventsList();
    _onInit.push();
}

void GachaModel::UpdateGachaEventsList() {
    const auto* current = selected();
    // The id has to be read before GachaEvents is replaced, because current points into the old
    // list. If the event is used up, the first one left is selected.
    const int id = current ? current->EventId : 0;
    GachaEvents = CreateGachaEvents();
    SelectGachaEvent(indexOf(GachaEvents, id));
}

void GachaModel::SelectGachaEvent(int index) {
    SelectedGachaEventIndex = index;
    // Pushes a copy rather than a reference into GachaEvents, which may be rebuilt. With no events
    // left nothing is pushed.
    if (auto* event = selected()) _onSelectGachaEvent.push(GachaEventData(*event));
}

void GachaModel::ShowGachaRate() {
    if (auto* event = selected()) mine.start(RequestAndShowGachaRate(*event));
}

// The event comes by value, since the list can change while the request is under way.
Task<> GachaModel::RequestAndShowGachaRate(GachaEventData event) {
    if (!_rates.contains(event.EventId)) {
        auto rate = co_await send<ApiName::GachaRate>({.gacha_id = event.EventId});
        // Without an answer no dialog opens and nothing is stored, so the next tap asks again.
        if (!rate) co_return;
        _rates[event.EventId] = std::move(*rate);
    }
    // A paid single cost of 100 with a paid consecutive cost of 0 makes this true, and the dialog
    // then leaves out the rates of the last draw.
    const bool isOnlySingle = event.PaidSingleCost > 0 && event.PaidConsecutiveCost == 0;
    GlobalCanvas::MainStack()
        ->Push<GachaInfoDialog>(Prefab::GachaInfoDialog)
        ->SetGachaRate(_rates[event.EventId], isOnlySingle);
}

void GachaModel::ShowGachaPickupInfo() {
    auto* event = selected();
    if (event && event->IsPickUp()) openStrangerProfile(StaffRoom::CreateDefaultStaffData(event->PickupStaffId));
}

void GachaModel::draw(GachaDrawType type) {
    auto* event = selected();
    if (!event) return;
    const auto& group = event->GroupCount;
    // Only paid draws are held to the group's remaining count here, each by the counter of its own
    // kind; the others go straight to the confirmation.
    if (isPaid(type) && (isSingle(type) ? group.SingleRemainingCount() : group.ConsecutiveRemainingCount()) <= 0)
        return;
    mine.start(DrawGacha(*event, type));
}

Task<> GachaModel::DrawGacha(GachaEventData event, GachaDrawType type) {
    const auto& purse = UserManager::Instance().Currency;
    const auto notice = GachaGroupNoticeText(event, type);
    // Two dialogs with different SetPrice calls, but one common base to wait on.
    AsyncDialogBase* dialog;
    if (isPaid(type)) {
        auto* confirm = GlobalCanvas::MainStack()->Push<GachaConfirmPaidOnly>(Prefab::GachaConfirmPaidOnly);
        confirm->SetPrice(purse.PaidDiamond(), isSingle(type) ? event.PaidSingleCost : event.PaidConsecutiveCost,
                          notice);
        dialog = confirm;
    } else {
        auto* confirm = GlobalCanvas::MainStack()->Push<GachaConfirm>(Prefab::GachaConfirm);
        confirm->SetPrice(purse.FreeDiamond(), purse.PaidDiamond(),
                          isSingle(type) ? event.SingleCost : event.ConsecutiveCost, notice);
        dialog = confirm;
    }
    // Anything other than Ok ends the draw here, before a request is sent.
    if (co_await dialog->WaitAsync() == UIDialogResult::Ok) co_await RequestDraw(event.EventId, type);
}

Task<> GachaModel::RequestDraw(int eventId, GachaDrawType type) {
    const auto answer = co_await send<ApiName::GachaDraw>({.gacha_id = eventId, .gacha_type = int(type)});
    // A failed request leaves counts and list untouched and starts no show.
    if (!answer) co_return;
    AnalyticsManager::AfGacha(type);
    // Counted in _dataSource and not in GachaEvents, which is a filtered copy. The screen calls
    // UpdateGachaEventsList after the show, and only then do the new counts reach the list.
    if (auto* drawn = isPaid(type) ? findBy(_dataSource, &GachaEventData::EventId, eventId) : nullptr) {
        const int group = drawn->GroupCount.GroupId;
        for (auto& event : _dataSource)
            if (event.GroupCount.GroupId == group)
                ++(isSingle(type) ? event.GroupCount.SingleDrawnCount : event.GroupCount.ConsecutiveDrawnCount);
    }
    // Comes after the counting, so whoever handles the result may rebuild the list at once.
    _onDrawResult.push(*answer);
}

std::string GachaModel::GachaGroupNoticeText(const GachaEventData& event, GachaDrawType type) const {
    const auto& group = event.GroupCount;
    if (group.GroupId == 0) return {};
    // With a limit of one, a draw shuts out the other events of the group. In a group of A, B and
    // C, drawing A then names B and C; with a limit of three it names all three.
    const bool once = (isSingle(type) ? group.SingleLimit : group.ConsecutiveLimit) == 1;
    std::vector<std::string> names; // once: of those that can no longer be chosen
    int members = 0;
    for (auto& member : GachaEvents) {
        if (member.GroupCount.GroupId != group.GroupId) continue;
        ++members;
        if (!once || member.EventId != event.EventId) names.push_back(member.EventName);
    }
    // Counts only events that can still be drawn, so a group with a single one left needs no
    // notice.
    if (members == 1) return {};
    // The count before this draw, as the notice is made ahead of the request.
    const int left = isSingle(type) ? group.SingleRemainingCount() : group.ConsecutiveRemainingCount();
    auto text = TextManager::Get(once ? "ui_gacha_notice_group_single" : "ui_gacha_notice_group");
    text = TextManager::Replace(text, "target", event.EventName);
    text = TextManager::Replace(text, "group", Word::JoinWithComma(names));
    return TextManager::Replace(text, "count", left);
}
