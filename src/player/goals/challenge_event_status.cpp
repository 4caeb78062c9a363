/*
 * Picks from the master table the events whose rewards can still be received and keeps them, with
 * their dates as text, until the next update. Questions about the present moment take the time
 * anew, as an event in the list may have finished since.
 */
#include "challenge_event_status.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/text_manager.h"

static std::string dateText(int at) { return DateUtil::FormatDateTime(at, TextManager::Get("ui_date_format")); }

// The texts are made once; a changed date format shows after the next UpdateEvents.
ChallengeEventData::ChallengeEventData(const ChallengeEventsMaster& row)
    : Master(row), StartDateString(dateText(row.started_at)), FinishDateString(dateText(row.finished_at)),
      ReceivedFinishDateString(dateText(row.received_finished_at)) {}

bool ChallengeEventData::IsOpen(int64_t now) const {
    return DateUtil::IsOpen(Master.started_at, Master.finished_at, now);
}
bool ChallengeEventData::IsAvailable(int64_t now) const {
    return DateUtil::IsOpen(Master.started_at, Master.received_finished_at, now);
}

void ChallengeEventStatus::UpdateEvents(int64_t now) {
    // Pointers that GetEvent gave out before are invalid from here on.
    _eventDataList.clear();
    for (auto& row : DataManager::Master.ChallengeEvents)
        if (DateUtil::IsOpen(row.started_at, row.received_finished_at, now)) _eventDataList.emplace_back(row);
}

const ChallengeEventData* ChallengeEventStatus::GetEvent(int eventId) const {
    return findBy(_eventDataList, &ChallengeEventData::EventId, eventId);
}

std::vector<int> ChallengeEventStatus::GetEventFoodList(int64_t now) const {
    std::vector<int> foods;
    for (auto& event : _eventDataList)
        if (event.IsOpen(now)) foods.insert(foods.end(), event.EventFoods().begin(), event.EventFoods().end());
    return foods;
}
