/*
 * Adds tabs to the shared challenge list: the model overrides the list's questions about rows, so
 * the same ChallengeList can show whichever tab is current. The controller owns that list object
 * and binds it to the model and the view's parts. A tab change is told through the same reload
 * stream that the list model provides.
 */
#pragma once
#include "challenge_list.h"
#include "ui/restaurant/staff_standing.h"

// Tasks: of the day, of the week, those that open something, and all others.

enum class ChallengeTabType { Daily = 1, Weekly = 2, Unlock = 3, Total = 4 };

class ChallengeModel : public ChallengeListModel {
public:
    ChallengeTabType CurrentTabType = ChallengeTabType::Daily;
    // Unix times from the server's answer; at 0, before an answer, both periods count as over.
    int DailyFinishedAt = 0, WeeklyFinishedAt = 0;
    Stream<ScrollerReloadType> OnChangeTab() const { return _onReload; }

    void Init() override;
    // Loads the tasks first if no load has been started yet.
    Task<> SetTab(ChallengeTabType type);
    int DataCount() const override;
    const ChallengeCellData& GetData(int index) const override;
    bool IsPartIndex(int index) const override;

protected:
    const std::vector<ChallengeCellData>& DataList() const override;
    // Must refill the four lists from the source, since the overrides above read nothing else.
    void UpdateChallengeStatus() override;

private:
    Task<> LoadData();
    Task<bool> LoadChallenge();
    std::vector<ChallengeCellData> _dailyChallenges, _weeklyChallenges, _unlockChallenges, _totalChallenges;
    // Says that a load was started, not that it has ended.
    bool _isLoadedChallenge = false;
};

class ChallengeView : public BaseView {
    Q_OBJECT
    QML_ELEMENT
    PART(ScrollerCellContainer, _scrollerCellContainer)
    PART(QQmlComponent, _partCell)
    PART(UIBack, _close)
    PART(UIButtonGroup, _tabGroup)
    PART(QQuickItem, _empty)
    PART(QQuickItem, _weeklyCompleteText)
    PART(QQuickItem, _dailyCompleteText)
    PART(QQuickItem, _challengeTitle)
    PART(QQuickItem, _challengeBeginnerTitle)
    PART(StaffStandingImage, _helper)
public:
    using BaseView::BaseView;
    void Init() override;
    void SetTab(ChallengeTabType tabType, bool isEmpty);
};

class ChallengeViewController : public ViewController<ChallengeModel, ChallengeView> {
protected:
    void SubscribeEvent() override;

private:
    void ClickTab(const std::string& name);
    void ChangeTab(ScrollerReloadType reloadType);
    ChallengeList _list;
};

PREFAB_KEYS(ChallengeViewController)
