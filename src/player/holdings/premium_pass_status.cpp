/*
 * Finds a pass by its type in a list and stores or reads its end; a type without an entry ignores
 * updates, is unavailable and reports 0 as its end.
 */
#include "premium_pass_status.h"
#include "base/find.h"

void PremiumPassStatus::UpdatePremiumPass(PremiumPassType passType, int bypassFinishedAt) {
    if (auto* pass = findBy(PremiumPassDataList, &PremiumPassData::PassType, passType))
        pass->FinishedAt = bypassFinishedAt;
}

bool PremiumPassStatus::IsAvailable(PremiumPassType passType, int64_t now) const {
    auto* pass = findBy(PremiumPassDataList, &PremiumPassData::PassType, passType);
    return pass && pass->IsAvailable(now);
}

int PremiumPassStatus::GetFinishedAt(PremiumPassType passType) const {
    auto* pass = findBy(PremiumPassDataList, &PremiumPassData::PassType, passType);
    return pass ? pass->FinishedAt : 0;
}
