pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// Goals: a long table in the open. Every goal reached lays one more place, and a guest sits down.
RoadmapView {
    id: root
    anchors.fill: parent
    _title: title
    _close: close
    _prev: prev
    _next: next
    _roadmapRoute: roadmapRoute
    _background: background
    _scrollerCellContainer: rewards
    _locationText: locationText
    _flickComponent: flickComponent
    _rewardIcon: rewardIcon
    _rewardButton: rewardButton
    _receiveButton: receiveButton
    _description: description
    _clearStamp: clearStamp
    _progressBars: [bar1, bar2, bar3]
    _skip: skip
    readonly property string tint: clearStamp.visible || receiveButton.interactable ? "green" : "amber"

    UIBlocker { anchors.fill: parent }
    Image { id: background; anchors.fill: parent; fillMode: Image.PreserveAspectCrop }
    FlickComponent { id: flickComponent; anchors { fill: parent; topMargin: 190; bottomMargin: 290 } }
    RoadmapRoute {
        id: roadmapRoute
        x: root.width / 2; y: 600 + (root.height - 1080) * .6
        _leftPath: leftPath
        _leftStand: leftStand
        _centerPath: centerPath
        _centerStand: centerStand
        _rightPath: rightPath
        _rightStand: rightStand
        _nextPath: nextPath
        onSlide: way => { walk.from = 560 * way; walk.restart() }
        transform: Translate { id: step }
        NumberAnimation { id: walk; target: step; property: "x"; to: 0; duration: 340; easing.type: Easing.OutCubic }
        Table { id: leftPath; x: -1750; width: 980 }
        Table { id: centerPath; x: -350; width: 140 }
        Table { id: rightPath; x: 210; width: 140 }
        Table { id: nextPath; x: 770; width: 980 }
        Seat { id: leftStand; x: -560 }
        Seat { id: rightStand; x: 560 }
        Seat { id: centerStand }
    }
    UIBack { id: close; x: 36; y: 28; title: Game.text("ui_roadmap") }
    Plate {
        anchors { right: parent.right; top: parent.top; margins: 28 }
        width: 4 * 268 + 116 + 60; height: 156
        BannerFree { anchors.fill: parent }
        ScrollerCellContainer {                    // the first has no bar before it
            id: rewards
            anchors { fill: parent; leftMargin: 14; rightMargin: 16 }
            clip: true
            _scroller: beads
            _cellSize: 268
            _cellPrefab: Component {
                RoadmapRewardCell {
                    width: 268; height: 156
                    _touchArea: touch
                    _selectFrame: chosen
                    _icon: icon
                    _highlight: highlight
                    _received: received
                    _progressBar: progressBar
                    UIProgressBar { id: progressBar; tints: ["amber"]; width: 120; height: 26; x: 16; anchors.verticalCenter: parent.verticalCenter }
                    Pressable {
                        id: touch; width: 116; height: 116; anchors { right: parent.right; verticalCenter: parent.verticalCenter }
                        Item { id: highlight; anchors { fill: parent; margins: -14 } Skin { name: "card_on" } }
                        UIItemIcon { id: icon; anchors.fill: parent }
                        Rectangle { id: chosen; width: 60; height: 8; radius: 4; color: Theme.main; anchors { horizontalCenter: parent.horizontalCenter; top: parent.bottom; topMargin: 8 } }
                        Picture { id: received; name: "check-mark-button"; size: 52; anchors { right: parent.right; top: parent.top; topMargin: -4; rightMargin: -12 } }
                    }
                }
            }
            Scroller { id: beads; x: -150; width: parent.width + 150; height: parent.height; horizontal: true; padding: 14 } // for the frame of the last
        }
    }
    RoundIcon { id: prev; icon: "mark-left"; kind: "main"; width: 120; height: 120; anchors { left: parent.left; leftMargin: 28 } y: 320 }
    RoundIcon { id: next; icon: "mark-right"; kind: "main"; width: 120; height: 120; anchors { right: parent.right; rightMargin: 28 } y: 320 }

    Plate {
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 28 }
        height: 262
        Column {
            x: 44; anchors.verticalCenter: parent.verticalCenter; spacing: 10
            Row {
                spacing: 22
                Label { id: title; size: 52; font.weight: Font.Black }
                Label { id: locationText; size: Theme.body; color: Theme.inkSoft; anchors.baseline: title.baseline }
            }
            Message { id: description; flushLeft: true; size: 34; color: Theme.inkSoft; width: 870; height: implicitHeight }
        }
        Column {
            id: goals
            anchors { left: parent.left; leftMargin: 950; right: reward.left; rightMargin: 44; verticalCenter: parent.verticalCenter }
            component Goal: UIDetailProgressBar { width: goals.width; tint: root.tint }
            Goal { id: bar1 }
            Goal { id: bar2 }
            Goal { id: bar3 }
        }
        Row {
            id: reward
            anchors { right: parent.right; rightMargin: 40; verticalCenter: parent.verticalCenter }
            spacing: 24
            Pressable { id: rewardButton; width: 156; height: 156; UIItemIcon { id: rewardIcon; anchors.fill: parent } }
            Item {
                width: 310; height: 180
                PushButton { id: receiveButton; text: Game.text("ui_receive"); width: 310; height: 132; size: 52; anchors.verticalCenter: parent.verticalCenter }
                Paw { id: clearStamp; size: 190; anchors.centerIn: parent }
            }
        }
    }
    UIButton { id: skip; anchors.fill: parent; visible: false; sound: "" }
}
