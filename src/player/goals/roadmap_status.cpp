/*
 * Keeps the received roadmap milestones and derives the present one anew with each update.
 */
#include "roadmap_status.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/date_util.h"
#include "data/tables/challenges.h"

int RoadmapStatus::PresentMilestone(const std::vector<int>& received) {
    const int64_t now = DateUtil::ServerUnixTime();
    // The first match in table order wins: with 1, 2 and 3 open and 1 received, the result is 2.
    for (auto& row : DataManager::Master.Roadmaps)
        if (DateUtil::IsOpen(row.started_at, now) && !contains(received, row.id)) return row.id;
    return AllReceived;
}

void RoadmapStatus::UpdateReceivedRoadmap(std::vector<int> receivedRoadmaps) {
    // The next line must read the member, as the parameter has been moved from.
    _receivedRoadmap = std::move(receivedRoadmaps);
    _progressId = PresentMilestone(_receivedRoadmap);
}

bool RoadmapStatus::IsRoadmapReceived(int roadmapId) const { return contains(_receivedRoadmap, roadmapId); }
