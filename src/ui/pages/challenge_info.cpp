/*
 * Fills the cell of a task and works out how tall it must be for its title.
 */
#include "challenge_info.h"
#include "player/word.h"
#include "ui/text.h"

void ChallengeInfoCell::SetData(const ChallengeCellData& data) {
    _itemIcon->SetRewardItem(data.RewardItem);
    setText(_challengeTitle, data.ChallengeTitle);
    _progressBar->SetProgress(data.ProgressRate());
    setText(_progressText, Word::FormatNumber(data.ProgressCount) + "/" + Word::FormatNumber(data.RequiredCount));
    _clear->setVisible(data.Status == ChallengeStatusType::Received);
}

double ChallengeInfoCell::CalcHeight(const std::string& title, QQuickItem* measure) {
    setText(measure, title);
    // Two lines fit into the base height and each further one adds 30, so four lines give 244.2.
    return 184.2 + 30 * std::max(0, measure->property("lineCount").toInt() - 2);
}

#include "moc_challenge_info.cpp"
