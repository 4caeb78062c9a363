/*
 * Holds the marks as observed values that screens can read or follow but not set. Writers pass in
 * reports or the player's state through the Update, Add and Remove functions, and the marks follow
 * from that. Challenge functions refresh their marks themselves; the roadmap needs one more call.
 * Marks of single events are made on demand and live as long as the object.
 */
#pragma once
#include "roadmap_status.h"
#include <map>

class ScenarioStatus;
class StaffRoom;
struct ChallengesMaster;
struct VoiceSave;
namespace Definition {
struct ChallengeProgress;
struct RoadmapProgress;
struct UpdatedChallenge;
} // namespace Definition

// The small marks that say that something new is waiting.
class BadgeStatus {
public:
    const Observed<int>& TrayCount() const { return _trayCount; } // gifts in the gift box
    const Observed<bool>& AchievedDaily() const { return _achievedDaily; }
    const Observed<bool>& AchievedWeekly() const { return _achievedWeekly; }
    const Observed<bool>& AchievedTotal() const { return _achievedTotal; }
    const Observed<bool>& AchievedUnlock() const { return _achievedUnlock; }
    // Computed from the four marks whenever one of them reports. The stream refers to this object,
    // which has to outlive it.
    Stream<bool> AchievedChallenge() const; // any of the four above
    // Not const, because asking for an event that is not known yet adds its mark.
    const Observed<bool>& GetAchievedChallengeEventProperty(int challengeEventId);
    const Observed<bool>& HasEnoughSpirit() const { return _hasEnoughSpirit; } // any of the next three
    const Observed<bool>& CookHasEnoughSpirit() const { return _cookHasEnoughSpirit; }
    const Observed<bool>& SellerHasEnoughSpirit() const { return _sellerHasEnoughSpirit; }
    const Observed<bool>& ExplorerHasEnoughSpirit() const { return _explorerHasEnoughSpirit; }
    const Observed<bool>& AchievedRoadmap() const { return _achievedRoadmap; }
    const Observed<bool>& NewExploreEvent() const { return _newExploreEvent; }
    const Observed<bool>& NewStaffInfo() const { return _newStaffInfo; }

    void UpdateTrayCount(int count) { _trayCount = count; }

    void UpdateChallengeProgress(const std::vector<Definition::ChallengeProgress>& progresses); // all there are
    // Only adds: an entry that is not achieved does not take away an id that is already kept.
    void AddUpdatedChallenges(const std::vector<Definition::UpdatedChallenge>& challenges);
    void AddUpdatedChallenges(const std::vector<Definition::ChallengeProgress>& challenges);
    void AddAchievedChallenges(const std::vector<int>& achieved);
    // Ids that are not in the list are ignored.
    void RemoveReceivedChallenges(const std::vector<int>& received);

    void UpdateRoadmap(const std::vector<Definition::RoadmapProgress>& progresses); // all there are
    void AddAchievedRoadmap(const std::vector<Definition::RoadmapProgress>& progresses);
    // Also moves the limit up to which achieved milestones light the mark.
    void UpdateReceivedRoadmap(const std::vector<int>& received);
    void UpdateRoadmapBadge(); // after each of the three

    // Looks through the whole staff room each time, so a mark goes dark again once nobody has
    // enough.
    void UpdateStaffSpirit(const StaffRoom& staffRoom);
    void UpdateNewExploreEvent(int currentFinishedAt, int lastFinishedAt);
    void UpdateNewStaffInfo(const ScenarioStatus& scenarioStatus, const VoiceSave& userVoice, StaffRoom& staffRoom);

private:
    Observed<int> _trayCount;
    Observed<bool> _achievedDaily, _achievedWeekly, _achievedTotal, _achievedUnlock;
    // References to these marks are handed out and their addresses compared, so the container must
    // not move its elements when it grows.
    std::map<int, Observed<bool>> _achievedChallengeEvents; // by event id
    Observed<bool> _hasEnoughSpirit, _cookHasEnoughSpirit, _sellerHasEnoughSpirit, _explorerHasEnoughSpirit;
    Observed<bool> _achievedRoadmap, _newExploreEvent, _newStaffInfo;

    // Ids of what is achieved and not received yet.
    std::vector<int> _achievedChallenges, _achievedRoadmaps;
    // The highest milestone id that may light the mark; UpdateReceivedRoadmap replaces this first
    // value.
    int _progressRoadmap = RoadmapStatus::AllReceived;

    // Has to run after every change of _achievedChallenges.
    void UpdateChallengeBadge();
    // The one mark that a challenge lights, or null. The address serves to recognise the mark, not
    // to set it.
    const Observed<bool>* markOf(const ChallengesMaster& row);
};
