/*
 * Lists the challenges whose rewards open a given thing and tells whether one of them is still to
 * be rewarded. Both entry points build the list from the master table joined with the player's
 * progress; ShowTasksThatOpen asks the server for fresh progress first, while AnotherToCome relies
 * on what is already stored.
 */
#include "explore_unlock.h"
#include "api/schema/progress.h"
#include "base/find.h"
#include "data/data_manager.h"
#include "data/tables/challenges.h"
#include "player/goals/challenge_helper.h"
#include "player/send.h"
#include "player/user_manager.h"
#include "player/word.h"
#include "ui/text.h"

static bool waits(const ChallengeCellData& task) { return task.Status != ChallengeStatusType::Received; }

void ExploreUnlockChallengeDialog::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

// Needs created() to have run, as it fills View. The title is taken from the first task's reward,
// so the tasks are expected to share it; an empty list gives an empty title and hides the note.
void ExploreUnlockChallengeDialog::SetData(std::vector<ChallengeCellData> tasks) {
    _dataList = std::move(tasks);
    setText(View->_title, _dataList.empty() ? "" : Word::RewardName(_dataList.front().RewardItem));
    View->_note->setVisible(std::ranges::any_of(_dataList, waits));
    View->_scroller->ReloadScroller(true);
}

// Keeps the order of the master table; Priority is only handed on. A challenge with several reward
// types is listed if one of them matches.
static std::vector<ChallengeCellData> tasksThatOpen(ChallengeRewardType what) {
    std::vector<ChallengeCellData> tasks;
    auto& known = player().Challenge;
    for (auto& row : DataManager::Master.Challenges) {
        if (!contains(row.challenge_reward_types, int(what))) continue;
        auto& task = tasks.emplace_back(ChallengeCellData{.ChallengeId = row.id,
                                                          .ChallengeTitle = Word::Challenge(row),
                                                          .IsBeginnerChallenge = row.is_beginner > 0,
                                                          .RewardItem = ChallengeHelper::GetPrimaryRewardData(row),
                                                          .RequiredCount = row.challenge_value,
                                                          .Priority = row.priority});
        // A finished challenge is marked as rewarded without a look at its progress. One that is
        // neither finished nor in progress keeps the defaults of its cell data.
        if (known.IsChallengeFinished(row.id)) task.SetRewardReceived();
        else if (auto* one = findBy(known.GetChallengeProgresses(), &ServerChallengeProgress::ChallengeId, row.id))
            task.UpdateProgress(one->Progress, one->Achieved);
    }
    return tasks;
}

Task<> ShowTasksThatOpen(ChallengeRewardType what) {
    const auto answer = co_await send<ApiName::ChallengeGet>(); // much may have been done since the login
    // Without an answer no dialog opens and the stored progress stays as it was.
    if (!answer) co_return;
    player().Challenge.UpdateChallenge(answer->received_challenge_ids, answer->challenge_progresses);
    GlobalCanvas::MainStack()
        ->Push<ExploreUnlockChallengeDialog>(Prefab::ExploreUnlockChallengeDialog)
        ->SetData(tasksThatOpen(what));
}

bool AnotherToCome(ChallengeRewardType what) { return std::ranges::any_of(tasksThatOpen(what), waits); }

PREFAB(ExploreUnlockChallengeDialog, "screens/world/ExploreUnlock.qml", ExploreUnlockChallengeDialog)
#include "moc_explore_unlock.cpp"
