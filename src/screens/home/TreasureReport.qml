import QtQuick
import Tarvik as C
import "../../ui/widgets"

// A chest came home with the explorers; a short film opens it.
C.TreasureReportView {
    id: root
    property real lid: 0
    property string line
    readonly property bool opened: lid > 0
    readonly property real more: (height - 1080) / 2   // above and below, in a high window
    anchors.fill: parent
    _open: open
    _cancel: cancel
    _ok: ok
    _item: item
    _itemName: itemName
    _movieDefault: movieDefault
    _movieBypass: movieBypass
    _animator: clips
    Rays { width: 2600; anchors { centerIn: parent; verticalCenterOffset: -40 } opacity: .15 + .6 * root.lid }
    StaffStandingImage { id: pepper; size: 720; x: root.width / 2 - 930; y: 330 + root.more; _staff: "0304003"; _standing: "cheer"; _face: "smile" }
    Says { text: root.line; size: 34; width: 560; x: root.width / 2 - 900; y: 300 + root.more - height }
    Item {
        id: place
        width: 600; height: 520; x: root.width / 2 - 240; y: -500
        Chest { open: root.lid }
        Burst { x: 300; y: 160; picture: "gold-coin"; count: 18; reach: 560; size: 70; t: root.lid }
        C.UIItemIcon {
            id: item
            _icon: thing
            width: 300; height: 300; x: 150; y: 150 - 290 * root.lid; opacity: Math.min(1, 3 * root.lid); scale: .4 + .6 * root.lid
            Image { id: thing; anchors.fill: parent; sourceSize: Qt.size(600, 600); fillMode: Image.PreserveAspectFit }
            Item { id: count; property string text }
            _count: count
        }
    }
    Ribbon { text: root.opened ? C.Game.text("ui_report_treasure_inside") : C.Game.text("ui_report_treasure_name"); look: "ribbon_gold"; anchors.horizontalCenter: parent.horizontalCenter; anchors.horizontalCenterOffset: 60; y: 60 + root.more }
    Row {
        visible: root.opened; opacity: Math.min(1, root.lid); spacing: 20; x: root.width / 2 + 60 - width / 2; y: 812 + root.more
        OutlineText { id: itemName; size: 60; thick: 8 }
        OutlineText { text: count.text; size: 60; thick: 8 }
    }
    Row {                                          // comes when the chest has landed: who taps fast starts no film by mistake
        id: choice
        visible: false
        x: root.width / 2 + 60 - width / 2; anchors { bottom: parent.bottom; bottomMargin: 56 + root.more } spacing: 40
        PushButton { id: cancel; visible: !root.opened; text: C.Game.text("ui_report_treasure_cancel"); kind: "plain"; width: 380; height: 112 }
        PushButton {
            id: open
            Item { id: movieDefault }
            Item { id: movieBypass }
            visible: !root.opened; text: C.Game.text("ui_report_treasure_open"); kind: "main"; icon: movieBypass.visible ? "ticket" : "clapper-board"; width: 460; height: 112; size: 50
        }
        PushButton { id: ok; visible: root.opened; text: C.Game.text("ui_ok"); width: 420; height: 112; size: 50 }
    }
    C.UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Appear"
            NumberAnimation { target: place; property: "y"; from: -500; to: 296 + root.more; duration: 620; easing.type: Easing.OutBounce }
            PauseAnimation { duration: 130 }
            PropertyAction { target: choice; property: "visible"; value: true }
        }
        NumberAnimation { objectName: "Open"; target: root; property: "lid"; to: 1; duration: 700; easing { type: Easing.OutBack; overshoot: 1.2 } }
    }
}
