/*
 * Declares the dialogs that present a night's results: exploration, gifts, farm, reserve, break
 * room, branches and the treasure chest. Most of them share one view and one base, ReportDialog,
 * which is also the delegate that tells a scrolling list how many rows it has and fills them. A
 * dialog is given its data through its own setter, keeps it as a member, and answers the list's
 * row requests from that copy. The branch report and the treasure have views of their own and
 * stand outside that hierarchy, and ShowReport runs the whole sequence.
 */
#pragma once
#include "engine/audio_source.h"
#include "player/restaurant/home_report.h"
#include "player/staff/likeability_statuses.h"
#include "ui/controls/reward_cells.h"
#include "ui/instances.h"
#include "ui/motion/animator.h"
#include "ui/restaurant/staff_standing.h"
#include "ui/shell/dialogs.h"

// What happened over night, one dialog after the other.

class ReportView : public BaseView { // a snapshot of the place, who brings it, and the list
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(QQuickItem, _photo)
    PART(StaffStandingImage, _teller)
    OPTIONAL_PART(QQuickItem, _reportTitle)
    OPTIONAL_PART(ScrollerCellContainer, _scrollerCellContainer)
    OPTIONAL_PART(QQmlComponent, _equipmentCellPrefab)
    OPTIONAL_PART(QQuickItem, _disbandedReason)
    OPTIONAL_PART(QQuickItem, _level)
    OPTIONAL_PART(QQuickItem, _recoveredStaffs)
    OPTIONAL_PART(QQuickItem, _faces) // in a row
    OPTIONAL_PART(QQmlComponent, _facePrefab)
    SETTING(double, _equipmentCellHeight, 156)
    SETTING(QString, _place, "") // its picture: bundle/asset
public:
    using BaseView::BaseView;
};

// The delegate base is protected, so a ReportDialog converts to ICellContainerDelegate only inside
// this class and those derived from it. Outside code can't drive the list through the dialog.
class ReportDialog : public DialogOf<ReportView, AsyncDialogBase>, protected ICellContainerDelegate {
public:
    void created() override;
    // The back key ends the dialog with Ok, so whoever waits for the result goes on instead of
    // seeing a cancel.
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }

protected:
    void started() override;
    // Zero rows is the default, which lets a report without a list inherit this pair untouched. A
    // subclass that shows rows must override both, because the empty CellUpdated would leave its
    // cells unfilled.
    int NumberOfData(Scroller*) override { return 0; }
    void CellUpdated(Scroller*, CellView*, int) override {}
    void showPlace(const std::string& bundle, const std::string& asset);

private:
    // Takes its strings by value, unlike showPlace: a coroutine keeps its parameters in its own
    // frame, and references could dangle once the caller has gone on.
    Task<> loadPlace(std::string bundle, std::string asset);
    // A member and not a local of the coroutine, so the loader lives as long as the dialog and not
    // just for one load.
    AssetBundleLoader<Sprite> _pictures;
};

class ExploreReportDialog : public ReportDialog {
public:
    void created() override;
    void SetData(ExploreResult result);

protected:
    // The treasure is counted on top of the rewards, so row numbers and reward indexes differ by
    // one when there is a token. With three rewards and a token there are four rows: row 0 is the
    // treasure, rows 1 to 3 are rewards 0 to 2.
    int NumberOfData(Scroller*) override { return int(_result.Rewards.size()) + _result.HasTreasureToken(); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // Does the shift from row to reward in one place. Test the result for null before reading it.
    const ItemOrEquipmentViewData* reward(int dataIndex) const; // null: the treasure, which leads the list
    ExploreResult _result;
};

class ExploreGiftedEquipmentDialog : public ReportDialog {
public:
    void created() override;
    void SetData(std::vector<ItemOrEquipmentViewData> equipments);

protected:
    int NumberOfData(Scroller*) override { return int(_equipments.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // Held by the dialog because rows are asked for by index after SetData has returned.
    std::vector<ItemOrEquipmentViewData> _equipments;
};

class RewardsReportDialog : public ReportDialog { // a plain list of things
protected:
    // The one way for subclasses to hand over things, since the vector is private. The row count
    // follows its size, so an empty report has no rows.
    void add(const std::vector<ItemViewData>& rewards);
    int NumberOfData(Scroller*) override { return int(_rewards.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    std::vector<ItemViewData> _rewards;
};

class FarmReportDialog : public RewardsReportDialog {
public:
    // The level comes as a separate argument because the list of things doesn't carry it.
    void SetFarmReport(const std::vector<ItemViewData>& rewards, int farmLevel);
};

class ReserveReportDialog : public RewardsReportDialog {
public:
    void SetReserveReport(const std::vector<ItemViewData>& foods) { add(foods); }
};

class AreaExploreReportDialog : public RewardsReportDialog {
public:
    void SetReward(const AreaExploreResult& result);
};

// Derives straight from ReportDialog and keeps its count of zero rows: staff are not shown through
// the scrolling list.
class BreakRoomReportDialog : public ReportDialog {
public:
    void SetStaffs(const std::vector<int>& staffIds);
};

// --- The branches -----------------------------------------------------------------------------

class FranchiseReportDialogRewardCell : public SelectableCell { // two things side by side
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _base)
    PART(QQuickItem, _iconLeft)
    PART(QQuickItem, _countLeft)
    PART(QQuickItem, _iconRight)
    PART(QQuickItem, _countRight)
public:
    using SelectableCell::SelectableCell;
    void SetData(const ItemViewData& itemLeft, const ItemViewData& itemRight);
    void SetBaseVisible(bool visible) { _base->setVisible(visible); }
};

class FranchiseReportDialogRewardBlockCell : public SelectableCell { // one branch
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _franchiseName)
    PART(QQmlComponent, _scrollCellPrefab)
    PART(QQuickItem, _scrollContent)
public:
    using SelectableCell::SelectableCell;
    void SetData(const FranchiseResultData& data);

protected:
    void created() override;

private:
    // Optional because the inherited constructor has nothing to build the list from. It must be
    // given a value before it is dereferenced.
    std::optional<PrefabInstanceList<ReportRewardItemCell>> _cellList;
};

class FranchiseReportView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _ok)
    PART(QQuickItem, _totalProfit)
    PART(QQuickItem, _explorerTitle)
    PART(QQuickItem, _itemRewards)
    PART(QQuickItem, _cookTitle)
    PART(QQuickItem, _soldFoods)
    PART(ScrollerCellContainer, _franchiseRewardsScroller)
    PART(QQmlComponent, _rewardCellPrefab)
    SETTING(double, _rewardBlockBaseHeight, 110)
    SETTING(double, _rewardBlockCellHeight, 52.5)
public:
    using BaseView::BaseView;
};

// The delegate base is private here by the default of class, so only this class itself can pass
// the dialog on as a delegate.
class FranchiseReportDialog : public DialogOf<FranchiseReportView, AsyncDialogBase>, ICellContainerDelegate {
public:
    void created() override;
    void SetData(FranchiseResult result);
    void OnBackKey() override { SetResult(UIDialogResult::Ok); }
    // One row for each branch. The lines within a branch are not counted here, as the block cell
    // holds a list of its own.
    int NumberOfData(Scroller*) override { return int(_result.FranchiseRewards.size()); }
    void CellUpdated(Scroller*, CellView* cell, int dataIndex) override;

private:
    // Title, content and cell list are parameters, so one routine can serve both the item lines
    // and the food lines.
    void fill(QQuickItem* title, QQuickItem* content, PrefabInstanceList<FranchiseReportDialogRewardCell>& cells,
              const std::vector<FranchiseResult::Pair>& lines);
    FranchiseResult _result;
    std::optional<PrefabInstanceList<FranchiseReportDialogRewardCell>> _itemInstanceList, _foodInstanceList;
};

// --- The treasure -----------------------------------------------------------------------------

class TreasureReportView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _open)
    PART(UIButton, _cancel)
    PART(UIButton, _ok)
    PART(UIItemIcon, _item)
    PART(QQuickItem, _itemName)
    PART(QQuickItem, _movieDefault)
    PART(QQuickItem, _movieBypass)
    PART(UIAnimator, _animator)
public:
    using BaseView::BaseView;
};

class TreasureReportDialog : public DialogOf<TreasureReportView, AsyncDialogBase> { // a film opens the chest
public:
    void created() override;
    void SetTreasureToken(int exploreId, std::string treasureToken);
    // Deliberately empty: the back key does nothing here, whereas the other reports end with Ok.
    void OnBackKey() override {}

private:
    Task<> appear();
    Task<> open();
    void rattle();
    AudioSource _audioSource;
    // Stays 0, with an empty token, until SetTreasureToken is called. Both belong to the same
    // chest and are set together.
    int _exploreId = 0;
    std::string _treasureToken;
    bool _opening = false;
};

// Tells all of it, each dialog when the one before is closed. A chest that fails to open leads to the title: what
// explorers brought is taken out once it was told, and the next home goes on from there.
Task<> ShowReport(HomeReportData& reportData, int farmLevel);

// ReportDialog and RewardsReportDialog have no key, as they serve only as bases.
PREFAB_KEYS(ExploreReportDialog, ExploreGiftedEquipmentDialog, FarmReportDialog, ReserveReportDialog,
            BreakRoomReportDialog, AreaExploreReportDialog, FranchiseReportDialog, TreasureReportDialog)
