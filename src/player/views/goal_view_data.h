#pragma once
#include "item_view_data.h"
#include "player/goals/challenge_event_status.h"

// Tasks and days as the screens show them.

struct ChallengeCellData {
    int ChallengeId = 0;
    std::string ChallengeTitle;
    bool IsBeginnerChallenge = false;
    ServerRewardData RewardItem;
    int RequiredCount = 0;
    int Priority = 0; // among those of the same status
    std::string Hint;
    int ProgressCount = 0;
    ChallengeStatusType Status = ChallengeStatusType::InProgress;
    int FinishedAt = 0; // 0: never

    float ProgressRate() const { return RequiredCount > 0 ? float(ProgressCount) / float(RequiredCount) : 1; }
    bool HasHint() const { return !Hint.empty(); }
    int Order() const { // what can be taken comes first, what was taken last
        return Status == ChallengeStatusType::Achieved     ? 0
               : Status == ChallengeStatusType::InProgress ? 1
               : Status == ChallengeStatusType::Received   ? 2
                                                           : 3;
    }
    void UpdateProgress(int progress, bool isAchieved) {
        ProgressCount = progress;
        Status = isAchieved ? ChallengeStatusType::Achieved : ChallengeStatusType::InProgress;
    }
    void SetRewardReceived() {
        ProgressCount = RequiredCount;
        Status = ChallengeStatusType::Received;
    }
};

struct ChallengeEventViewData {
    ChallengeEventData EventData;
    bool IsOpen = false;
    bool IsOnlyReceive = false; // it is over, but rewards can still be taken
    ChallengeEventViewData(const ChallengeEventData& eventData, int64_t now)
        : EventData(eventData), IsOpen(eventData.IsOpen(now)), IsOnlyReceive(!IsOpen && eventData.IsAvailable(now)) {}
};

struct CalendarEventViewData {
    int CalendarEventId = 0;
    CalendarEventType EventType{};
    std::string EventName, EventDescription, AssetName;
};
struct CalendarDayData {
    ::GameDay GameDay;
    std::vector<CalendarEventViewData> Events;
    int DaysUntil = 0; // below 0: it is over
};
struct CalendarViewData {
    GameDay Today;
    int SelectedDayIndex = -1; // on the page that shows
    bool IsToday(const GameDay& day) const { return day.CalenderId == Today.CalenderId; }
};
