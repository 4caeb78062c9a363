pragma ComponentBehavior: Bound
import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// The things fly in, Mocha polishes, and it worked, or not.
C.EquipmentEnhanceShow {
    id: root
    anchors.fill: parent
    _polisher: polisher; _animator: clips; _skip: skip
    readonly property bool done: stage === 2
    Rectangle { id: veil; anchors.fill: parent; color: Theme.night; opacity: 0 }
    Rays { id: rays; width: 1500; turn: 24000; anchors.centerIn: piece; opacity: 0 }
    StaffStandingImage { id: polisher; size: 760; anchors { right: piece.left; rightMargin: -20; bottom: parent.bottom; bottomMargin: -110 } opacity: Math.min(1, veil.opacity * 1.4) }
    Item {
        id: piece
        width: 380; height: 380; anchors { centerIn: parent; horizontalCenterOffset: 130; verticalCenterOffset: -20 }
        scale: 0
        Skin { name: "rarity_" + root.rarity }
        Image { source: root.picture; width: 270; height: 270; sourceSize: Qt.size(540, 540); fillMode: Image.PreserveAspectFit; anchors.centerIn: parent }
    }
    Repeater {
        model: root.used
        Image {
            required property int index
            required property var modelData
            readonly property real way: Math.max(0, Math.min(1, flight.t * (1 + .2 * root.used.length) - .2 * index)) // from the side into the piece
            source: modelData; width: 150; height: 150; sourceSize: Qt.size(300, 300); fillMode: Image.PreserveAspectFit; opacity: way > 0 && way < 1 ? 1 : 0
            x: piece.x + 115 + (1 - way) * (520 + 60 * index); y: piece.y + 115 + (1 - way) * (index - 1) * 200 - 240 * way * (1 - way)
            scale: 1.1 - .7 * way; rotation: 300 * way
        }
    }
    Item { id: flight; property real t: 0 }
    Burst { id: burst; visible: root.worked && t > 0; anchors.centerIn: piece; count: 16; reach: 440; size: 84 }
    OutlineText {
        id: number
        text: !root.done ? "+" + (root.value - (root.worked ? 1 : 0)) : root.worked ? "+" + root.value : C.Game.text("ui_equipment_enhance_hm")
        size: !root.done ? 110 : root.worked ? 170 : 120; low: root.done && root.worked ? Theme.gold : "white"; edge: Theme.edge[root.done && root.worked ? "main" : "wood"]; opacity: piece.scale
        anchors { horizontalCenter: piece.right; horizontalCenterOffset: 30; verticalCenter: piece.bottom; verticalCenterOffset: -20 }
    }
    C.UIAnimator {
        id: clips
        SequentialAnimation {
            objectName: "Show"
            ParallelAnimation {
                NumberAnimation { target: veil; property: "opacity"; to: .76; duration: Theme.fade }
                NumberAnimation { target: piece; property: "scale"; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 2 } }
                NumberAnimation { target: flight; property: "t"; to: 1; duration: 600; easing.type: Easing.InQuad }
            }
            ScriptAction { script: root.stage = 1 }
            SequentialAnimation {                  // rub, rub
                loops: 3
                NumberAnimation { target: piece; property: "rotation"; to: 7; duration: 60 }
                NumberAnimation { target: piece; property: "rotation"; to: -7; duration: 60 }
            }
            ScriptAction { script: root.stage = 2 }
            ParallelAnimation {
                NumberAnimation { target: number; property: "scale"; from: .3; to: 1; duration: Theme.appear; easing { type: Easing.OutBack; overshoot: 3 } }
                NumberAnimation { target: piece; property: "rotation"; to: root.worked ? 0 : -16; duration: 420; easing { type: Easing.OutBack; overshoot: 3 } }
                NumberAnimation { target: piece; property: "scale"; to: root.worked ? 1.16 : .9; duration: 420; easing { type: Easing.OutBack; overshoot: 4 } }
                NumberAnimation { target: rays; property: "opacity"; to: root.worked ? .8 : 0; duration: 160 }
                NumberAnimation { target: burst; property: "t"; from: 0; to: 1; duration: 760 }
            }
        }
    }
    C.UIButton { id: skip; anchors.fill: parent; sound: "" }
}
