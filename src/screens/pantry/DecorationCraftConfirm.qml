import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// Three knocks under a cloth, and there it stands. A tap leads to the end.
C.DecorationCraftConfirmView {
    id: root
    property bool done: false
    anchors.fill: parent
    _icon: icon
    _name: name
    _note: note
    _ok: ok
    _show: show
    _maker: maker
    makerAsset: "0404002"
    C.UIBlocker { anchors.fill: parent }
    Rectangle { anchors { fill: parent; margins: -200 } color: Theme.night; opacity: .6 }
    Rays { width: 2400; anchors { centerIn: parent; verticalCenterOffset: -80 } opacity: root.done ? .75 : 0; Behavior on opacity { NumberAnimation { duration: 200 } } }
    Ribbon { text: root.done ? C.Game.text("ui_decoration_craft_done") : C.Game.text("ui_decoration_craft_now"); look: "ribbon_gold"; size: 60; implicitHeight: 118; anchors.horizontalCenter: parent.horizontalCenter; y: 60 }
    Item {
        width: 700; height: 520; anchors.horizontalCenter: parent.horizontalCenter; y: 220
        Image { source: Theme.skin("glow"); width: 1100; height: 1100; anchors.centerIn: parent; opacity: root.done ? 1 : 0 }
        Picture { id: icon; size: 570; anchors { centerIn: parent; verticalCenterOffset: -20 } visible: root.done; scale: root.done ? 1 : .3; Behavior on scale { NumberAnimation { duration: 420; easing { type: Easing.OutBack; overshoot: 2.4 } } } }
        Image { id: cloth; source: C.Game.picture("pantry/cloth"); visible: !root.done; width: 560; height: 440; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom } transformOrigin: Item.Bottom }
        Picture { id: hammer; name: "hammer"; size: 260; x: 500; y: -110; visible: !root.done; transformOrigin: Item.BottomRight }
        Burst { id: burst; anchors.centerIn: parent; picture: "sparkles"; count: 16; reach: 760; size: 90; t: 1 }
    }
    StaffStandingImage { id: maker; size: 700; x: root.width / 2 - 920; y: 330 }
    Column {
        visible: root.done; anchors.horizontalCenter: parent.horizontalCenter; y: 706; spacing: 0
        OutlineText { id: name; size: 72; anchors.horizontalCenter: parent.horizontalCenter }
        Label { id: note; size: 32; color: "white"; width: 820; wrapMode: Text.Wrap; horizontalAlignment: Text.AlignHCenter; anchors.horizontalCenter: parent.horizontalCenter }
    }
    PushButton { id: ok; visible: root.done; text: C.Game.text("ui_ok"); width: 420; height: 112; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 44 } }
    C.UIButton { visible: !root.done; anchors.fill: parent; sound: ""; onClicked: show.finish() }
    C.UIAnimator {
        id: show
        SequentialAnimation {
            objectName: "Show"
            SequentialAnimation {
                loops: 3
                NumberAnimation { target: hammer; property: "rotation"; from: 0; to: 34; duration: 130; easing.type: Easing.OutQuad }
                NumberAnimation { target: hammer; property: "rotation"; to: -42; duration: 90; easing.type: Easing.InQuad }
                ScriptAction { script: C.Game.sound("hammer") }
                ParallelAnimation {
                    NumberAnimation { target: hammer; property: "rotation"; to: 0; duration: 120 }
                    SequentialAnimation { NumberAnimation { target: cloth; property: "scale"; to: .9; duration: 40 } NumberAnimation { target: cloth; property: "scale"; to: 1; duration: 100; easing.type: Easing.OutBack } }
                }
            }
            PropertyAction { target: root; property: "done"; value: true }
            NumberAnimation { target: burst; property: "t"; from: 0; to: 1; duration: 1000 }
        }
    }
}
