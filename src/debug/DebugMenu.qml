import QtQuick
import Tarvik
import "../ui"
import "../ui/templates"
import "../ui/widgets"

// Everything a developer wants, on five pages. Plain on purpose.
DebugMenu {
    id: root
    component Go: PushButton { compact: true; kind: "plain"; width: 410; height: 88; size: Theme.small }
    component Said: Rectangle { property alias text: words.text; width: 660; height: words.implicitHeight + 32; radius: 14; color: Theme.paper; Label { id: words; size: Theme.small; x: 20; y: 16 } }
    component Tab: Chip { objectName: text; width: 220; height: 88; on: !interactable }
    anchors.fill: parent
    _back: back; _buttonGroup: tabs; _mainContainer: pages; _uiStack: dialogs; _userInfo: userInfo; _currency: currency
    _testView: test; _deleteUser: deleteUser; _resetDataTable: resetDataTable; _resetAssetBundle: resetAssetBundle
    _resetTos: resetTos; _resetReview: resetReview; _resetNewsPopup: resetNewsPopup; _movieStatus: movieStatus
    _cacheStatus: cacheStatus; _appNotification: appNotification; _skeletonTest: skeletonTest; _decorationTest: decorationTest
    _mediationDebugger: mediationDebugger; _deviceInfo: deviceInfo; _loginBonusDaily: loginBonusDaily
    _loginBonusLimited: loginBonusLimited; _loginBonusComeback: loginBonusComeback; _promotionTest: promotionTest
    _scenarioScroller: scenarios; _tutorialScroller: checkPoints; _homeReport: homeReport; _unlockedContents: unlockedContents
    _salesResult: salesResult; _review: review; _movie: movie; _movieMode: movieMode; _autoPlace30: autoPlace30
    _autoPlace40: autoPlace40; _autoPlace50: autoPlace50; _autoPlaceLog: autoPlaceLog; _wordSearch: wordSearch
    _postToSlack: postToSlack; _postToSlackWithImage: postToSlackWithImage; _postToSlackWithLog: postToSlackWithLog
    _freeComment: freeComment; _reported: reported
    UIBlocker { anchors.fill: parent }
    Rectangle { anchors.fill: parent; color: Theme.sand }
    RoundIcon { id: back; kind: "main"; icon: "mark-back"; iconSize: 88; x: 36; y: 24 }
    UIButtonGroup { id: tabs; x: 180; y: 36; width: 1150; height: 88; Row { spacing: 10; Tab { text: "Test" } Tab { text: "Player" } Tab { text: "Preview" } Tab { text: "Scenario" } Tab { text: "Slack" } } }
    Column {
        anchors { right: parent.right; rightMargin: 40; top: parent.top; topMargin: 32 }
        Label { id: userInfo; size: Theme.small; anchors.right: parent.right }
        Label { id: currency; size: Theme.small; anchors.right: parent.right }
    }
    Item {
        id: pages
        anchors { fill: parent; margins: 40; topMargin: 160 }
        TestTab { id: test; objectName: "Test"; anchors.fill: parent }
        Row {
            objectName: "Player"; spacing: 40
            Column {
                spacing: 14
                Go { id: resetDataTable; text: "Forget tables" }
                Go { id: resetAssetBundle; text: "Forget bundles" }
                Go { id: resetTos; text: "Forget terms" }
                Go { id: resetReview; text: "Forget review" }
                Go { id: resetNewsPopup; text: "Forget news" }
                Go { id: deleteUser; kind: "danger"; text: "Delete player" }
            }
            Column { spacing: 20; Said { id: movieStatus } Said { id: movieMode } }
            Column { spacing: 20; Said { id: deviceInfo } Said { id: cacheStatus } }
        }
        Grid {
            objectName: "Preview"; columns: 4; spacing: 20
            Go { id: loginBonusDaily; text: "Today's treat" }
            Go { id: loginBonusLimited; text: "Treat of an event" }
            Go { id: loginBonusComeback; text: "Welcome back" }
            Go { id: promotionTest; text: "Promotion" }
            Go { id: homeReport; text: "Reports at home" }
            Go { id: unlockedContents; text: "New things" }
            Go { id: salesResult; text: "Day's result" }
            Go { id: appNotification; text: "Banner" }
            Go { id: review; text: "Review" }
            Go { id: movie; text: "Film" }
            Go { id: mediationDebugger; text: "Film service"; interactable: false }
            Go { id: wordSearch; text: "Search dishes" }
            Go { id: skeletonTest; text: "Scene: figures" }
            Go { id: decorationTest; text: "Scene: decorating" }
            Item { width: 1; height: 1 }
            Item { width: 1; height: 1 }
            Go { id: autoPlace30; text: "Team out of 30" }
            Go { id: autoPlace40; text: "Team out of 40" }
            Go { id: autoPlace50; text: "Team out of 50" }
            Label { id: autoPlaceLog; height: 88 }
        }
        Row {
            objectName: "Scenario"; spacing: 40; height: parent.height
            Rows { id: scenarios; width: root.width - 560; height: parent.height }
            Rows { id: checkPoints; width: 400; height: parent.height }
        }
        Column {
            objectName: "Slack"; spacing: 20
            Field { id: freeComment; most: 200; width: 1260; hint: "Comment" }
            Row { spacing: 15; Go { id: postToSlack; text: "Report" } Go { id: postToSlackWithImage; text: "With a picture" } Go { id: postToSlackWithLog; text: "With the log" } }
            Label { id: reported }
        }
    }
    ScreenStack { id: dialogs }
}
