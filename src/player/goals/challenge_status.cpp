/*
 * Replaces both lists whenever the server's state arrives, and answers from the received ids alone
 * whether a challenge is finished. Nothing is merged: what a new report leaves out is gone.
 */
#include "challenge_status.h"
#include "api/schema/definition.h"
#include "base/find.h"

void ChallengeStatus::UpdateChallenge(std::vector<int> receivedChallenges,
                                      const std::vector<Definition::ChallengeProgress>& challengeProgresses) {
    _receivedChallenges = std::move(receivedChallenges);
    _challengeProgresses.clear();
    for (auto& it : challengeProgresses) _challengeProgresses.push_back({it.id, it.progress, it.achieved});
}

bool ChallengeStatus::IsChallengeFinished(int challengeId) const {
    return contains(_receivedChallenges, challengeId);
}
