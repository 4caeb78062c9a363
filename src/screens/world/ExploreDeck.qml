pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Who goes. "Auto", then "Set off": that is all.
C.ExploreDeckView {
    id: root
    readonly property real spare: Math.max(0, height - 1200) / 2 // in tall windows the cards keep their shape
    anchors.fill: parent
    _background: background
    _commonDeck: commonDeck
    _explorablePoint: explorablePoint
    _rewards: [r0, r1, r2, r3]
    _cancelButton: cancelButton
    _buildButton: buildButton
    _check: check
    _uiBack: uiBack
    _mind: mind
    _technique: technique
    _power: power
    _uiWeather: uiWeather
    _preparing: preparing
    _departed: departed
    _buildLeast: buildLeast
    _buildMaximum: buildMaximum
    _resetBuild: resetBuild
    component Total: Plate {
        width: (commonDeck.width - 32) / 3; height: 108
    }
    C.UIBlocker { anchors.fill: parent }
    Image { id: background; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    UIBack { id: uiBack; x: 36; y: 28; title: C.Game.text("ui_explore_team") }
    Plate {
        id: card
        width: 560; anchors { left: parent.left; leftMargin: 36; top: parent.top; topMargin: 164 + root.spare; bottom: parent.bottom; bottomMargin: 36 + root.spare }
        ExplorablePoint { id: explorablePoint; width: parent.width - 28; x: 14; y: 14 }
        Tag { id: preparing; text: C.Game.text("ui_explore_preparing"); kind: "good"; size: 32; x: 30; y: 96 }
        Tag { id: departed; kind: "info"; size: 32; x: 30; y: 96 }
        Label { id: head; text: C.Game.text("ui_explore_rewards"); size: 34; color: Theme.inkSoft; x: 28; anchors { top: explorablePoint.bottom; topMargin: 20 } }
        Grid {
            x: 24; anchors { top: head.bottom; topMargin: 12 } columns: 2; columnSpacing: 12; rowSpacing: 14
            ExploreReward { id: r0; width: 244 }
            ExploreReward { id: r1; width: 244 }
            ExploreReward { id: r2; width: 244 }
            ExploreReward { id: r3; width: 244 }
        }
        Row {
            x: 24; anchors { bottom: parent.bottom; bottomMargin: 20 } spacing: 18
            UIWeather { id: uiWeather }
            UICheckBox { id: check; anchors.verticalCenter: parent.verticalCenter; text: C.Game.text("ui_explore_repeat"); width: 360 }
        }
    }
    StaffCommonDeck { id: commonDeck; anchors { left: card.right; leftMargin: 24; right: parent.right; rightMargin: 36; top: card.top; bottom: totals.top; bottomMargin: 20 } spacing: 16 }
    Row {
        id: totals
        anchors { left: commonDeck.left; bottom: parent.bottom; bottomMargin: 182 + root.spare } spacing: 16
        Total { AbilityNeed { id: mind; anchors.centerIn: parent } }
        Total { AbilityNeed { id: technique; anchors.centerIn: parent } }
        Total { AbilityNeed { id: power; anchors.centerIn: parent } }
    }
    Row {
        visible: buildButton.visible
        anchors { left: commonDeck.left; bottom: parent.bottom; bottomMargin: 42 + root.spare } spacing: 16
        PushButton { id: buildLeast; kind: root.filled ? "good" : "main"; text: C.Game.text("ui_auto_select"); icon: "sparkles"; size: 34; width: 310 }
        PushButton { id: buildMaximum; kind: "plain"; text: C.Game.text("ui_explore_strongest"); size: 34; width: 272 }
        PushButton { id: resetBuild; kind: "plain"; icon: "mark-close"; width: 112 }
    }
    PushButton { id: buildButton; icon: "compass"; text: C.Game.text("ui_explore_start"); size: 52; width: 470; height: 126; anchors { right: parent.right; rightMargin: 36; bottom: card.bottom } }
    PushButton { id: cancelButton; kind: "plain"; width: 420; anchors { right: parent.right; rightMargin: 36; bottom: card.bottom } }
}
