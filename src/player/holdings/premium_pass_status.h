#pragma once
#include "data/enums.h"
#include <cstdint>
#include <vector>

struct PremiumPassData {
    PremiumPassType PassType = PremiumPassType::None;
    int FinishedAt = 0; // Unix seconds; 0: never bought
    bool IsAvailable(int64_t now) const { return FinishedAt >= now; }
};

class PremiumPassStatus { // while the pass runs, videos are granted without being shown
public:
    std::vector<PremiumPassData> PremiumPassDataList{{PremiumPassType::BypassAd}};

    void UpdatePremiumPass(PremiumPassType passType, int bypassFinishedAt);
    bool IsAvailable(PremiumPassType passType, int64_t now) const;
    int GetFinishedAt(PremiumPassType passType) const;
};
