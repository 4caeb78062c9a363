/*
 * Keeps which challenges were received and how far the others are, as last reported.
 */
#pragma once
#include <vector>

namespace Definition {
struct ChallengeProgress;
}

struct ServerChallengeProgress {
    int ChallengeId = 0;
    int Progress = 0;
    // Achieved is not yet finished: IsChallengeFinished asks for the received reward and ignores
    // this flag.
    bool Achieved = false;
};

class ChallengeStatus {
public:
    void UpdateChallenge(std::vector<int> receivedChallenges,
                         const std::vector<Definition::ChallengeProgress>& challengeProgresses);
    bool IsChallengeFinished(int challengeId) const; // its reward was received
    const std::vector<ServerChallengeProgress>& GetChallengeProgresses() const { return _challengeProgresses; }

private:
    std::vector<int> _receivedChallenges;
    std::vector<ServerChallengeProgress> _challengeProgresses;
};
