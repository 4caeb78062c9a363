import QtQuick
import Tarvik as C
import "../../ui"
import "../../ui/widgets"

// A calendar of treats on the picture of its campaign. The first tap stamps today, the second closes.
C.LoginBonusView {
    id: root
    property int columns: 5
    property int rows: 2
    property rect board                            // where the paper of the picture is
    property point ribbon                          // the middle of its ribbon
    property string edge: "love"
    readonly property real gap: columns > 5 ? 12 : 20
    readonly property real cellWidth: (board.width + gap) / columns - gap
    readonly property real cellHeight: (board.height + gap) / rows - gap
    property bool stamped: false
    default property alias days: cells.data
    anchors.fill: parent
    _bg: bg
    _getIconAnimator: getIconAnimator
    _button: button
    Item {
        width: 1920; height: 1080; anchors.centerIn: parent
        scale: Math.max(1, root.width / 2400, root.height / 1440) // beyond the picture's own size
        Image { id: bg; width: 2400; height: 1440; anchors.centerIn: parent } // wide and high screens show more of it
        OutlineText { text: C.Game.text("ui_login_bonus"); size: 58; family: Theme.title; weight: Font.Normal; edge: Theme.edge[root.edge]; x: root.ribbon.x - width / 2; y: root.ribbon.y - height / 2 }
        Item { id: cells; x: root.board.x; y: root.board.y }
        C.UIAnimator {
            id: getIconAnimator
            SequentialAnimation {
                objectName: "Appear"
                PropertyAction { target: root; property: "stamped"; value: true }
                ParallelAnimation { NumberAnimation { target: paw; property: "scale"; from: 4; to: 1; duration: 240; easing.type: Easing.InQuad } NumberAnimation { target: paw; property: "opacity"; from: 0; to: 1; duration: 160 } }
                ScriptAction { script: C.Game.sound("stamp") }
                ParallelAnimation {
                    NumberAnimation { target: crumbs; property: "t"; from: 0; to: 1; duration: 700 }
                    SequentialAnimation { NumberAnimation { target: paw; property: "scale"; to: .85; duration: 60 } NumberAnimation { target: paw; property: "scale"; to: 1; duration: 260; easing { type: Easing.OutBack; overshoot: 4 } } }
                }
            }
            data: [
                Burst { id: crumbs; picture: "star"; count: 14; reach: 330; size: 60; t: 1 },
                Picture { id: paw; name: "paw"; size: root.cellHeight * .56; x: -width / 2; y: -height / 2; rotation: -12; opacity: 0 }
            ]
        }
        UIUpDownAnimation { x: 1606; y: 400; width: 290; height: 110; distance: 8
            Says { width: 290; text: root.stamped ? C.Game.text("ui_login_bonus_done") : C.Game.text("ui_login_bonus_tap") } }
    }
    C.UIButton { id: button; anchors.fill: parent; sound: "" }
}
