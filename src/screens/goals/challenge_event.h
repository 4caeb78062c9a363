/*
 * Shows the tasks of an event as rows: the model supplies them, the view holds the parts and the
 * controller joins the two. One extra row carries the switch, so row and task numbers differ
 * behind it. The shared base class calls the overrides here when a reward is taken or the switch
 * is turned, and announces a reload after the list is rebuilt.
 */
#pragma once
#include "challenge_list.h"
#include "engine/bundles.h"

// The tasks of an event of limited time.

class ChallengeEventModel : public ChallengeListModel {
public:
    std::optional<ChallengeEventData> EventData;         // set before the screen starts
    std::optional<ChallengeEventViewData> EventViewData; // as it is when the screen starts
    Stream<ChallengeEventViewData> OnUpdateView() const { return _onUpdateView; }
    Stream<ScrollerReloadType> OnUpdateChallenge() const { return _onReload; }

    void Init() override;
    // One row more than there are tasks, for the switch: 5 tasks make 6 rows. Without tasks the
    // switch goes too.
    int DataCount() const override { return _challenges.empty() ? 0 : int(_challenges.size()) + 1; }
    // Ask IsPartIndex() first, since the switch has no task. With the switch at row 3, row 2 gives
    // task 2 and row 4 gives task 3.
    const ChallengeCellData& GetData(int index) const override {
        return _challenges[size_t(_partData.GetIndex(index))];
    }
    bool IsPartIndex(int index) const override { return _partData.IsPartDataIndex(index); }

protected:
    const std::vector<ChallengeCellData>& DataList() const override { return _challenges; }
    // Has to leave `_challenges` and the switch's row in agreement, because a reload that reads
    // both follows.
    void UpdateChallengeStatus() override;
    bool mayReceive() const override;

private:
    Task<> LoadData();
    std::vector<ChallengeCellData> _challenges;
    Subject<ChallengeEventViewData> _onUpdateView;
};

class ChallengeEventView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(QQuickItem, _bannerImage)
    PART(QQuickItem, _bannerTitle)
    PART(UIBack, _closeButton)
    PART(QQuickItem, _openContainer)
    PART(QQuickItem, _closeContainer)
    PART(QQuickItem, _openDateText)
    PART(QQuickItem, _closeDateText)
    PART(QQuickItem, _foodsContainer)
    PARTS(UIItemIcon, _foods)
    PART(ScrollerCellContainer, _scroller)
    PART(QQmlComponent, _partCell)
    PART(QQuickItem, _empty)
    PART(UIButton, _noticeButton)
    PART(QQuickItem, _challengeTitle)
    PART(QQuickItem, _challengeBeginnerTitle)
public:
    using BaseView::BaseView;
    void Init() override;
    void InitAssetLoader(const AssetBundleLoader<Sprite>& loader) { _assetLoader.Merge(loader); }
    void SetEventData(const ChallengeEventViewData& data);

private:
    AssetBundleLoader<Sprite> _assetLoader;
};

class ChallengeEventViewController : public ViewController<ChallengeEventModel, ChallengeEventView> {
public:
    // `loader` holds the pictures of the event.
    void SetEvent(const ChallengeEventData& eventData, const AssetBundleLoader<Sprite>& loader);

protected:
    void SubscribeEvent() override;

private:
    void DisplayEventNotice();
    ChallengeList _list;
};

PREFAB_KEYS(ChallengeEventViewController)
