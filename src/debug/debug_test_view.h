#pragma once
#include "player/views/item_view_data.h"
#include "ui/controls/controls.h"
#include "ui/controls/icons.h"
#include "ui/controls/list.h"
#include "ui/shell/stack.h"

struct ChallengesMaster;
struct ShelfLevelsMaster;

class DebugChallengeCell : public SelectableCell {
    Q_OBJECT
    QML_ELEMENT
    PART(UIItemIcon, _rewardIcon)
    PART(QQuickItem, _progress)
    PART(QQuickItem, _rewardText)
    PART(UIItemIcon, _targetIcon)
public:
    using SelectableCell::SelectableCell;
};

// Days, shelves and tasks, quickly. What it asks of the server is what every client may ask.
class DebugTestView : public LivingItem, public ICellContainerDelegate {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _skipSales)
    PART(UIButton, _skip1Day)
    PART(UIButton, _skip3Day)
    PART(UIButton, _skipUntilBazaar)
    PART(UIButton, _expandShelf)
    PART(UISlider, _shelfSlider)
    PART(QQuickItem, _shelfCount)
    PART(QQuickItem, _shelfCost)
    PART(UIButton, _refreshChallenge)
    PART(UIButton, _skipChallenge)
    PART(ScrollerCellContainer, _challengeScroller)
public:
    using LivingItem::LivingItem;
    ::UIStack* UIStack = nullptr; // for messages
    Stream<> OnFinishTest() const { return _onFinishTest; }
    void tell(const std::string& message);
    void SetupShelf();
    void UpdateShelfStatus(int capacity);
    int NumberOfData(Scroller*) override { return int(_challengeDataList.size()); }
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void created() override;

private:
    struct DebugChallengeData {
        const ChallengesMaster* Master;
        ItemViewData TargetFood; // with all that the player has of it
        int Progress;
        ServerRewardData PrimaryReward;
        std::string RewardText;
        int RequiredCount() const;
        bool HasEnoughCount() const { return TargetFood.ItemCount >= RequiredCount(); }
    };
    const ShelfLevelsMaster* chosenLevel() const; // the highest one that the slider reaches
    Task<> RequestExpandShelf();
    Task<> RequestChallenge();
    Task<> RequestSkipChallenge();
    Task<> RequestSkipSales(int dayCount);
    Task<> RequestSkipSalesAllFood();
    void skipUntilBazaar();
    void arrive(); // at home, after the days that were skipped
    bool CheckStatus(int count);

    std::vector<const ShelfLevelsMaster*> _shelfLevelMasters; // above the present one, as far as the coins reach
    std::vector<DebugChallengeData> _challengeDataList;
    Subject<> _onFinishTest;
};
