#include "explore_unlock.h"

void ExploreUnlockChallengeDialog::created() {
    DialogOf::created();
    View->_scroller->Delegate = this;
    View->_ok->OnClickAsObservableSingle().subscribe(mine, [this] { HideBase(); });
}

void ExploreUnlockChallengeDialog::SetData(std::vector<ChallengeCellData> tasks) {
    _dataList = std::move(tasks);
    View->_scroller->ReloadScroller(true);
}

QML_TYPE(ExploreUnlockView)
PREFAB(ExploreUnlockChallengeDialog, "screens/world/ExploreUnlock.qml", ExploreUnlockChallengeDialog)
#include "moc_explore_unlock.cpp"
