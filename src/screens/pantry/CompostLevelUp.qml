pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The earth stirs, a shoot looks out, and what the field will give jumps up. A tap leads to the end.
C.CompostLevelUpView {
    id: root
    property bool grown: false
    anchors.fill: parent
    _beforeLevel: beforeLevel
    _afterLevel: afterLevel
    _itemContainer: harvest
    _itemPrefab: Component { C.UIItemIcon { _icon: gift; width: 220; height: 220; Picture { id: gift; size: 220 } scale: root.grown ? 1 : 0; Behavior on scale { NumberAnimation { duration: 420; easing { type: Easing.OutBack; overshoot: 3 } } } } }
    _close: close
    _farmer: farmer
    _show: show
    farmerAsset: "0304004"
    C.UIBlocker { anchors.fill: parent }
    Image { anchors { fill: parent; margins: -50 } source: Theme.background("farm"); fillMode: Image.PreserveAspectCrop }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .5 }
    Rays { width: 2400; anchors { centerIn: parent; verticalCenterOffset: -20 } opacity: root.grown ? .7 : 0; Behavior on opacity { NumberAnimation { duration: 250 } } }
    Ribbon { text: C.Game.text("ui_compost_level_up"); look: "ribbon_gold"; size: 60; implicitHeight: 118; anchors.horizontalCenter: parent.horizontalCenter; y: 60 }
    Row {
        anchors.horizontalCenter: parent.horizontalCenter; y: 196; height: 140; spacing: 26
        OutlineText { id: beforeLevel; size: 90; anchors.verticalCenter: parent.verticalCenter }
        Picture { name: "mark-right"; size: 72; anchors.verticalCenter: parent.verticalCenter }
        OutlineText { id: afterLevel; size: 130; color: Theme.gold; edge: Theme.edge.good; thick: 12; anchors.verticalCenter: parent.verticalCenter; scale: root.grown ? 1 : 0; Behavior on scale { NumberAnimation { duration: 380; easing { type: Easing.OutBack; overshoot: 3 } } } }
    }
    StaffStandingImage { id: farmer; size: 700; x: root.width / 2 - 900; y: root.grown ? 290 : 330; Behavior on y { NumberAnimation { duration: 500; easing.type: Easing.OutBounce } } }
    Item {
        id: field
        width: 900; height: 400; anchors.horizontalCenter: parent.horizontalCenter; y: 390
        Image { source: Theme.skin("glow"); width: 900; height: 900; anchors { centerIn: parent; verticalCenterOffset: -60 } opacity: root.grown ? 1 : 0 }
        Picture { id: shoot; name: "seedling"; size: 260; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 50 } transformOrigin: Item.Bottom; scale: 0; visible: !root.grown }
        Row { id: harvest; spacing: 60; scale: Math.min(1, 1100 / width); anchors { horizontalCenter: parent.horizontalCenter; horizontalCenterOffset: Math.max(0, width * scale / 2 - 320) } // beside the farmer
            y: root.grown ? 20 : 330; Behavior on y { SequentialAnimation { NumberAnimation { duration: 280; to: -60; easing.type: Easing.OutQuad } NumberAnimation { duration: 420; to: 20; easing.type: Easing.OutBounce } } } }
        Image { id: earth; source: C.Game.picture("pantry/heap"); width: 640; height: 200; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: -50 } transformOrigin: Item.Bottom }
        Picture { name: "worm"; size: 110; x: 620; y: 234 }
        Burst { id: burst; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 160 } picture: "sparkles"; count: 14; reach: 620; size: 80; t: 1 }
    }
    Label { visible: root.grown; text: C.Game.text("ui_compost_level_up_message"); size: 38; color: "white"; anchors { horizontalCenter: field.horizontalCenter; bottom: close.top; bottomMargin: 16 } }
    PushButton { id: close; visible: root.grown; text: C.Game.text("ui_ok"); width: 420; height: 112; size: 50; anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 40 } }
    C.UIButton { visible: !root.grown; anchors.fill: parent; sound: ""; onClicked: show.finish() }
    C.UIAnimator {
        id: show
        SequentialAnimation {
            objectName: "Show"
            PauseAnimation { duration: 200 }
            SequentialAnimation { loops: 4; NumberAnimation { target: earth; property: "rotation"; to: 1.6; duration: 45 } NumberAnimation { target: earth; property: "rotation"; to: -1.6; duration: 45 } }
            PropertyAction { target: earth; property: "rotation"; value: 0 }
            NumberAnimation { target: shoot; property: "scale"; to: 1; duration: 340; easing { type: Easing.OutBack; overshoot: 3 } }
            PauseAnimation { duration: 240 }
            PropertyAction { target: root; property: "grown"; value: true }
            NumberAnimation { target: burst; property: "t"; from: 0; to: 1; duration: 1000 }
        }
    }
}
