/*
 * Describes limited events and keeps the current ones. An event has one start but two ends, for
 * playing and for receiving rewards. The list is filled by UpdateEvents alone and does not shrink
 * by itself as time passes.
 */
#pragma once
#include "data/tables/challenge_events.h"
#include <cstdint>
#include <string>
#include <vector>

class ChallengeEventData { // a challenge event of limited time
public:
    explicit ChallengeEventData(const ChallengeEventsMaster& row);

    // A copy of the row, to which the accessors below refer.
    ChallengeEventsMaster Master;
    std::string StartDateString, FinishDateString, ReceivedFinishDateString;

    int EventId() const { return Master.id; }
    int OpeningScenarioId() const { return Master.opening_scenario_id; }
    int FinishedAt() const { return Master.finished_at; }
    const std::vector<int>& EventFoods() const { return Master.foods; }
    const std::string& AssetName() const { return Master.asset; }
    const std::string& BannerName() const { return Master.banner; }
    const std::string& NoticeUrl() const { return Master.notice_url; }
    bool HasNoticeUrl() const { return !Master.notice_url.empty(); }
    bool HasBanner() const { return !Master.banner.empty(); }

    bool IsOpen(int64_t now) const;      // challenges count
    // With start 100, finish 200 and last receipt 300, an event at 250 is available but no longer
    // open.
    bool IsAvailable(int64_t now) const; // rewards can still be received
};

class ChallengeEventStatus {
public:
    const std::vector<ChallengeEventData>& EventList() const { return _eventDataList; }
    void UpdateEvents(int64_t now);
    const ChallengeEventData* GetEvent(int eventId) const;
    std::vector<int> GetEventFoodList(int64_t now) const;

private:
    std::vector<ChallengeEventData> _eventDataList;
};
