/*
 * Fills a task row and the row that shows or hides received tasks, turning their data into visible
 * parts and QML properties.
 */
#include "challenge_cells.h"
#include "data/date_util.h"
#include "data/text_manager.h"
#include "ui/text.h"

// Buttons follow the status: an achieved task offers its reward, one in progress offers a hint if
// it has one, and a received one offers neither.
void ChallengeCell::SetData(const ChallengeCellData& data) {
    ChallengeInfoCell::SetData(data);
    _beginner->setVisible(data.IsBeginnerChallenge);
    _challengeTitle->setVisible(!data.IsBeginnerChallenge);
    setText(_beginnerTitle, data.ChallengeTitle);
    _receiveButton->setVisible(data.Status == ChallengeStatusType::Achieved);
    _hintButton->setVisible(data.Status == ChallengeStatusType::InProgress && data.HasHint());
    // An end time of 0 means no limit, so the remaining time is hidden.
    _limitedTime->setVisible(data.FinishedAt > 0);
    if (data.FinishedAt > 0)
        setText(_limitedText,
                TextManager::ReplaceWithKey("ui_time_left", "time",
                                            DateUtil::RemainingTimeFromExpiredAt(data.FinishedAt, true)));
    _status = int(data.Status);
    emit statusChanged();
}

void ChallengePartCell::SetIsVisible(bool visible) {
    // The label names what a click will do, so it offers "off" while received tasks are visible.
    setText(_buttonLabel,
            TextManager::Get(visible ? "ui_challenge_display_received_off" : "ui_challenge_display_received_on"));
    _shown = visible;
    emit shownChanged();
}

#include "moc_challenge_cells.cpp"
