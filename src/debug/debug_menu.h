#pragma once
#include "debug_test_view.h"
#include "report.h"
#include "tutorial/script.h"
#include "ui/controls/controls.h"
#include "ui/shell/stack.h"

struct ScenariosMaster;

// The workshop: shows what the game knows, forgets records, previews dialogs, plays stories, enters the first days
// anywhere. It goes with its overlay; what it started goes on.
class DebugMenu : public LivingItem, public ICellContainerDelegate {
    Q_OBJECT
    QML_ELEMENT
    PART(UIButton, _back)
    PART(UIButtonGroup, _buttonGroup)
    PART(QQuickItem, _mainContainer) // its children bear the names of the tabs
    PART(UIStack, _uiStack)
    PART(QQuickItem, _userInfo)
    PART(QQuickItem, _currency)
    PART(DebugTestView, _testView)
    PART(UIButton, _deleteUser)
    PART(UIButton, _resetDataTable)
    PART(UIButton, _resetAssetBundle)
    PART(UIButton, _resetTos)
    PART(UIButton, _resetReview)
    PART(UIButton, _resetNewsPopup)
    PART(QQuickItem, _movieStatus)
    PART(QQuickItem, _cacheStatus)
    PART(UIButton, _appNotification)
    PART(UIButton, _skeletonTest)
    PART(UIButton, _decorationTest)
    PART(UIButton, _mediationDebugger) // of a service that this game does not use
    PART(QQuickItem, _deviceInfo)
    PART(UIButton, _loginBonusDaily)
    PART(UIButton, _loginBonusLimited)
    PART(UIButton, _loginBonusComeback)
    PART(UIButton, _promotionTest)
    PART(ScrollerCellContainer, _scenarioScroller)
    PART(ScrollerCellContainer, _tutorialScroller)
    PART(UIButton, _homeReport)
    PART(UIButton, _unlockedContents)
    PART(UIButton, _salesResult)
    PART(UIButton, _review)
    PART(UIButton, _movie)
    PART(QQuickItem, _movieMode)
    PART(UIButton, _autoPlace30)
    PART(UIButton, _autoPlace40)
    PART(UIButton, _autoPlace50)
    PART(QQuickItem, _autoPlaceLog)
    PART(UIButton, _wordSearch)
    PART(UIButton, _postToSlack)
    PART(UIButton, _postToSlackWithImage)
    PART(UIButton, _postToSlackWithLog)
    PART(QQuickItem, _freeComment)
    PART(QQuickItem, _reported) // what became of the last report
public:
    using LivingItem::LivingItem;
    static inline std::string LastOpenedMenu = "Test"; // the next menu opens on it
    static std::string GetUserDetail();                // goes with every report
    void HideMenu() { close(this); }
    void SetActiveContainer(const std::string& buttonName);
    void StartTutorial(TutorialCheckPoint checkPoint);
    void TestAutomaticBuild(int count, int k);

    int NumberOfData(Scroller* scroller) override;
    void CellUpdated(Scroller* scroller, CellView* cell, int dataIndex) override;

protected:
    void created() override;
    bool eventFilter(QObject* window, QEvent* event) override;

private:
    void wireButtons();
    void showStatus();
    bool lacksTables(); // and says so
    void report(std::function<void(SlackConnect&)> send, const std::string& content, const QImage& picture = {});

    // Previews (previews.cpp): real dialogs with something made up in them.
    void playOverScene(const std::function<Task<>()>& what);
    static Task<> ShowLoginBonus(int loginBonusId, int day);
    static Task<> ShowPromoteDialogs();
    Task<> ShowRewardedAd();
    static Task<> ShowUnlockedContents();
    static Task<> ShowSalesResult();
    static Task<> ShowHomeReport();

    std::vector<const ScenariosMaster*> _scenariosMasters;
    SlackConnect* _slackConnect = nullptr; // the overlay's
};
