import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"
import "widgets"

// The bond has grown. The plant shoots up, the one it belongs to hops, what it brings pops in.
StaffLikeabilityLevelUpView {
    id: root
    anchors.fill: parent
    _staffStanding: staffStanding
    _levelBefore: levelBefore
    _levelAfter: levelAfter
    _staffName: staffName
    _plant: plant
    _rewardList: rewardList
    _receiveButton: receiveButton
    _animator: clips

    component RewardCell: StaffLikeabilityLevelUpDialogCell {
        width: 720; height: 112
        _icon: icon
        _name: rewardName
        _count: rewardCount
        Appear {
            order: 24; width: 720; height: 112
            Item { anchors { fill: parent; bottomMargin: 8 } Skin { name: "card" } }
            Picture { id: icon; size: 84; x: 20; y: 10 }
            Label { id: rewardName; size: 34; fit: true; x: 126; width: rewardCount.text ? 430 : 570; height: 104 }
            Label { id: rewardCount; size: 40; font.weight: Font.Black; height: 104; anchors { right: parent.right; rightMargin: 28 } }
        }
    }

    UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Show"
            PauseAnimation { duration: 550 }
            ParallelAnimation {
                NumberAnimation { target: light; property: "opacity"; to: .85; duration: 500 }
                NumberAnimation { target: particles; property: "t"; from: 0; to: 1; duration: 1200 }
                NumberAnimation { target: levelAfter; property: "scale"; from: 2.2; to: 1; duration: 420; easing { type: Easing.OutBack; overshoot: 2 } }
                NumberAnimation { target: levelAfter; property: "opacity"; from: 0; to: 1; duration: 160 }
            }
        }
    }
    Rays { id: light; width: 1700; turn: 40000; opacity: .3; x: parent.width / 2 - 450 - width / 2; y: parent.height - 1360 }
    Lively { id: staffStanding; size: 1010; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: -500; bottom: parent.bottom; bottomMargin: -50 } }
    Panel {
        title: Game.text("ui_likeability_level_up")
        width: 810; height: 800; anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: 420; verticalCenter: parent.verticalCenter; verticalCenterOffset: 20 }
        Item {
            width: parent.width; height: 290
            BondPlant { id: plant; size: 306; x: 26; y: -20 }
            Label { id: staffName; size: 44; font.weight: Font.Black; x: 330; y: 10; width: 380; height: 60; fit: true }
            Row {
                x: 330; y: 92; height: 120; spacing: 20
                Label { id: levelBefore; size: 72; font.weight: Font.Black; color: Theme.inkSoft; anchors.verticalCenter: parent.verticalCenter }
                Label { text: "▶"; size: 40; color: Theme.love; anchors.verticalCenter: parent.verticalCenter }
                OutlineText { id: levelAfter; size: 124; opacity: 0; edge: Theme.edge.love; low: "#ffc0d3"; anchors.verticalCenter: parent.verticalCenter }
            }
            Label { text: Game.text("ui_likeability_level"); size: 30; color: Theme.inkSoft; x: 330; y: 216 }
        }
        ScrollerCellContainer {
            id: rewardList
            y: 292; width: parent.width; height: 238
            _scroller: rewards
            _cellSize: 112
            _cellPrefab: Component { RewardCell {} }
            Scroller { id: rewards; anchors.fill: parent }
            ScrollMark { list: rewards; height: parent.height - 8; anchors { right: parent.right; rightMargin: -18 } }
        }
        PushButton { id: receiveButton; text: Game.text("ui_receive"); width: 440; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } }
    }
    Item { x: parent.width / 2 + 210; y: parent.height / 2 - 240; Burst { id: particles; picture: "pink-heart"; count: 18; reach: 430; size: 70; t: 1 } }
}
