/*
 * Holds the state of the road and the rules for what a milestone allows. The model keeps the open
 * milestones in one list and two indices into it: the one the player has reached and the one on
 * view. Init() starts the loading, OnInitRoadmap tells when it is done, and OnChangeRoadmap
 * carries later choices with their neighbours.
 */
#pragma once
#include "api/schema/definition.h"
#include "data/tables.h"
#include "player/views/item_view_data.h"
#include "ui/shell/controllers.h"

struct RoadmapData { // one milestone
    struct Progress {
        int RoadmapTarget = 0, ProgressCount = 0, RequiredCount = 0;
    };
    int Id = 0;
    RoadmapType Type = RoadmapType::Explore;
    std::string Title, Description, Background; // the words are hidden while it is locked
    ChallengeStatusType Status = ChallengeStatusType::InProgress;
    bool Unlocked = false;
    bool First = false, Last = false; // of those that are open
    bool StoryLabel = false;
    int StartedAt = 0;
    std::vector<ServerRewardData> Rewards;
    std::vector<Progress> Progresses;
    float ProgressRate = 0;

    RoadmapData() = default;
    // `progress` may be null; the goals then count as 0 unless the milestone is received.
    RoadmapData(const RoadmapsMaster& row, ChallengeStatusType status, bool unlocked,
                const Definition::RoadmapProgress* progress);
    bool CurrentLocation() const { return Unlocked && Status != ChallengeStatusType::Received; }
    bool Received() const { return Unlocked && Status == ChallengeStatusType::Received; }
    // Also true while locked; the button then shows but CanReceive() keeps it off.
    bool ReceiveButtonVisible() const { return !Received(); }
    bool CanReceive() const { return Unlocked && Status == ChallengeStatusType::Achieved; }
    bool IsEmpty() const { return Id <= 0; }
    ServerRewardData FirstReward() const { return Rewards.empty() ? ServerRewardData{} : Rewards.front(); }
    void Unlock();

private:
    void UpdateTitleAndDescription();
    void UpdateProgressRate();
};

struct RoadmapRewardCellData {
    ServerRewardData RewardData;
    bool Current = false, Received = false;
    float ProgressRate = 0;
    bool First = false;
};

struct RoadmapViewData { // the chosen milestone and its neighbours; empty where there is none
    RoadmapData PrevData, LeftData, CenterData, RightData, NextData;
};

// The long road of the restaurant: milestones, one after the other.
class RoadmapModel : public BaseModel {
public:
    ::RoadmapViewData RoadmapViewData;
    // The first is the place reached, the second the one on view; ReceiveRoadmapReward() works on
    // the first.
    int CurrentRoadmapIndex = 0, SelectRoadmapIndex = 0;
    const std::vector<RoadmapData>& Roadmaps() const { return _roadmaps; }
    const std::vector<RoadmapRewardCellData>& RoadmapRewards() const { return _roadmapRewards; }
    std::string RoadmapPositionText() const;
    // The :: reaches the type, because the member of the same name hides it inside the class.
    Stream<::RoadmapViewData> OnChangeRoadmap() const { return _onChangeRoadmap; }
    Stream<> OnInitRoadmap() const { return _onInitRoadmap; }
    // May be left empty; ReceiveRoadmapReward() then goes on without a show.
    std::function<Task<>()> ShowReceived; // runs between the answer and the new state

    void Init() override { mine.start(LoadRoadmap()); }
    void PrevRoadmap() { ChangeRoadmap(std::max(0, SelectRoadmapIndex - 1)); }
    // Stops at the end: with 8 milestones, 7 + 1 is cut back to 7.
    void NextRoadmap() { ChangeRoadmap(std::min(SelectRoadmapIndex + 1, int(_roadmaps.size()) - 1)); }
    void ChangeRoadmap(int dataIndex);
    Task<> ReceiveRoadmapReward();

private:
    Task<> LoadRoadmap();
    void UpdateRoadmap();
    void UpdateViewData(int dataIndex);
    std::vector<RoadmapData> _roadmaps; // those that are open
    // Same order and length as `_roadmaps`, so one index serves both.
    std::vector<RoadmapRewardCellData> _roadmapRewards;
    Subject<::RoadmapViewData> _onChangeRoadmap;
    Subject<> _onInitRoadmap;
};
