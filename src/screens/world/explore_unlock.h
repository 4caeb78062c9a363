#pragma once
#include "ui/pages/challenge_info.h"
#include "ui/shell/dialogs.h"

class ExploreUnlockView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scroller)
    PART(UIButton, _ok)
    PART(QQuickItem, _title)
    PART(QQuickItem, _note) // where the rewards are
public:
    using BaseView::BaseView;
};

// The tasks that open something, such as another exploration team.
class ExploreUnlockChallengeDialog : public DialogOf<ExploreUnlockView, UIStackBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(std::vector<ChallengeCellData> tasks);
    int NumberOfData(Scroller*) override { return int(_dataList.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override {
        static_cast<ChallengeInfoCell*>(cell)->SetData(_dataList[size_t(dataIndex)]);
    }

private:
    std::vector<ChallengeCellData> _dataList;
};

Task<> ShowTasksThatOpen(ChallengeRewardType what);
bool AnotherToCome(ChallengeRewardType what); // not all of them have been rewarded yet

PREFAB_KEYS(ExploreUnlockChallengeDialog)
