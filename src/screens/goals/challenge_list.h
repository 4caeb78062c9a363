#pragma once
#include "api/schema/progress.h"
#include "challenge_cells.h"
#include "ui/shell/controllers.h"

// What the tasks and the events share: a list whose last rows, behind a switch, are the tasks that were taken.

enum class ScrollerReloadType { ResetPosition, KeepPosition, KeepPositionIndex, KeepPositionNextIndex };

struct ChallengePartCellData { // the row with the switch
    bool DisplayChallenge = false;
    int PartDataIndex = -1; // none
    bool IsPartDataIndex(int index) const { return index == PartDataIndex; }
    int GetIndex(int index) const { return PartDataIndex != -1 && index >= PartDataIndex ? index - 1 : index; }
    void PutBehindUnreceived(const std::vector<ChallengeCellData>& sorted);
};

class ChallengeListModel : public BaseModel {
public:
    virtual int DataCount() const = 0;
    virtual const ChallengeCellData& GetData(int index) const = 0;
    virtual bool IsPartIndex(int index) const = 0;
    int JustReceived() const { return _justReceived; } // its paw comes down before the player's eyes
    bool DisplayReceivedChallenges() const { return _partData.DisplayChallenge; }
    void ReceiveReward(int dataIndex);
    void DisplayHint(int dataIndex);
    void ChangeDisplayChallenges();

protected:
    virtual const std::vector<ChallengeCellData>& DataList() const = 0;
    virtual void UpdateChallengeStatus() = 0;
    virtual bool mayReceive() const { return true; } // tells the player why not

    void readProgress(const Response::ChallengeGet& answer);
    void markReceived();
    void tellPlayerState() const;
    bool isUnlocked(const ChallengesMaster& row) const;
    static void sort(std::vector<ChallengeCellData>& challenges);

    std::vector<ChallengeCellData> _challengeSource; // in the order of the table
    std::vector<int> _unlockedConditionsIdList, _receivedChallengeIdList;
    std::vector<Definition::ChallengeProgress> _challengeProgressList;
    ChallengePartCellData _partData;
    Subject<ScrollerReloadType> _onReload;

private:
    Task<> RequestReceiveReward(int challengeId);
    int _justReceived = 0;
};

// The row of a table as a task; the progress is the server's.
ChallengeCellData challengeCell(const ChallengesMaster& row, std::string title, const Response::ChallengeGet& answer);

// Binds a list of tasks to its model. Rows are as high as their titles need.
class ChallengeList : public ICellContainerDelegate {
public:
    void bind(Owner& mine, ChallengeListModel& model, ScrollerCellContainer* scroller, QQmlComponent* partCell,
              QQuickItem* title, QQuickItem* beginnerTitle, double partCellHeight);
    void Reload(ScrollerReloadType type);
    int NumberOfData(Scroller*) override { return _model->DataCount(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    void OpenChallengeRewardDetail(int dataIndex);
    ChallengeListModel* _model = nullptr;
    ScrollerCellContainer* _scroller = nullptr;
};

PREFAB_KEYS(ChallengeHintDialog)
