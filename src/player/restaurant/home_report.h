#pragma once
#include "player/world/day_results.h"

// What a finished sales day leaves for the home to tell.
struct HomeReportData {
    std::vector<ExploreResult> ExploreResults;
    std::vector<ItemViewData> FarmResult, ReserveResult; // received; stocked in the morning
    std::vector<int> FullRecoveredStaffIds;
    std::vector<AreaExploreResult> AreaExploreResults;
    std::vector<ItemOrEquipmentViewData> GiftedEquipments;
    ::FranchiseResult FranchiseResult;
    bool ChangeDay = false;

    bool HasReport() const {
        return !ExploreResults.empty() || !FarmResult.empty() || !ReserveResult.empty() ||
               !FullRecoveredStaffIds.empty() || !AreaExploreResults.empty() ||
               FranchiseResult.HasFranchiseRewards() || !GiftedEquipments.empty();
    }
};

struct TransitionHome { // how the home is entered
    bool TransitionFromTitle = false;
    bool IsFinishSales = false;
    HomeReportData ReportData;
};
