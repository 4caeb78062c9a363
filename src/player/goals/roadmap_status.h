#pragma once
#include "base/stream.h"
#include <climits>
#include <vector>

class RoadmapStatus {
public:
    static constexpr int AllReceived = INT_MAX;
    bool RoadmapActive = true;

    const Observed<int>& ProgressId() const { return _progressId; } // the present milestone; 0: not known yet
    void UpdateReceivedRoadmap(std::vector<int> receivedRoadmaps);
    bool IsRoadmapReceived(int roadmapId) const;

    // The first milestone that has started and was not received, or AllReceived.
    static int PresentMilestone(const std::vector<int>& received);

private:
    std::vector<int> _receivedRoadmap;
    Observed<int> _progressId;
};
