pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../ui"
import "../ui/widgets"

// Days, shelves and tasks, quickly.
DebugTestView {
    id: root
    component Go: PushButton { compact: true; kind: "plain"; width: 380; height: 88; size: Theme.small }
    _skipSales: skipSales
    _skip1Day: skip1Day
    _skip3Day: skip3Day
    _skipUntilBazaar: skipUntilBazaar
    _expandShelf: expandShelf
    _shelfSlider: shelfSlider
    _shelfCount: shelfCount
    _shelfCost: shelfCost
    _refreshChallenge: refreshChallenge
    _skipChallenge: skipChallenge
    _challengeScroller: challenges
    Column {
        spacing: 14
        Label { text: "Days" }
        Go { id: skipSales; text: "1 day, all sold" }
        Go { id: skip1Day; text: "1 day" }
        Go { id: skip3Day; text: "3 days" }
        Go { id: skipUntilBazaar; text: "To the next market" }
        Label { text: "Shelves" }
        Label { id: shelfCount; size: Theme.small }
        UISlider { id: shelfSlider; width: 380 }
        Row { spacing: 20; Label { id: shelfCost; size: Theme.small; width: 160 } PushButton { id: expandShelf; compact: true; kind: "good"; text: "Expand"; width: 200; height: 88 } }
    }
    Column {
        x: 440; spacing: 14
        Row { spacing: 20; Label { text: "Tasks that open a place"; width: 480; height: 88 } PushButton { id: refreshChallenge; compact: true; kind: "plain"; text: "Load"; width: 200; height: 88 } PushButton { id: skipChallenge; compact: true; kind: "good"; text: "Fulfil"; width: 240; height: 88 } }
        ScrollerCellContainer {
            id: challenges
            width: root.width - 440; height: root.height - 102
            _scroller: rows
            _cellSize: 104
            _cellPrefab: Component {
                DebugChallengeCell {
                    width: rows.width
                    _rewardIcon: rewardIcon
                    _progress: progress
                    _rewardText: rewardText
                    _targetIcon: targetIcon
                    Rectangle { anchors { fill: parent; bottomMargin: 8 } radius: 12; color: Theme.paper }
                    UIItemIcon { id: targetIcon; width: 80; height: 80; x: 10; y: 8 }
                    Label { id: progress; size: Theme.small; x: 110; height: 96; width: parent.width - 500 }
                    Label { id: rewardText; size: Theme.small; color: Theme.inkSoft; x: parent.width - 380; height: 96; width: 270 }
                    UIItemIcon { id: rewardIcon; width: 80; height: 80; x: parent.width - 100; y: 8 }
                }
            }
            Scroller { id: rows; anchors { fill: parent; rightMargin: 26 } }
            ScrollMark { list: rows; height: rows.height; anchors.right: parent.right }
        }
    }
}
