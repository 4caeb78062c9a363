pragma ComponentBehavior: Bound
import QtQuick
import Tarvik
import "../../ui"
import "../../ui/widgets"

// The market: a street of stalls under garlands, one dish each.
BazaarView {
    id: root
    anchors.fill: parent
    _scroller: scroller
    _uiBack: uiBack
    _bazaarIcon: bazaarIcon
    _street: street
    _greeting: greeting
    _empty: empty
    _host: host
    UIBlocker { anchors.fill: parent }
    Rectangle { anchors.fill: parent; color: Theme.night }
    Image { id: street; anchors { fill: parent; leftMargin: -root.width * .08 } fillMode: Image.PreserveAspectCrop }
    Rectangle { anchors.fill: parent; color: Theme.night; opacity: .25; visible: root.garland === "lanterns" }
    ScrollerCellContainer {
        id: scroller
        anchors { fill: parent; leftMargin: 474 + Math.max(0, (root.width - 504 - rows.contentWidth) / 2); topMargin: root.height - 864 }
        _scroller: rows
        _cellSize: 430
        _cellPrefab: Component { Stall { width: 430; height: 800 } }
        Scroller {
            id: rows
            readonly property real gap: 26
            readonly property real step: 430 + gap
            readonly property real rest: contentWidth - width
            anchors.fill: parent; horizontal: true; spacing: gap
            view.rightMargin: Math.ceil((rest + 60) / step) * step - rest // no sliver of a stall is left over
            Connections {
                target: rows.view
                function onMovementEnded() { settle.to = Math.round(rows.view.contentX / rows.step) * rows.step; settle.restart() }
                function onMovementStarted() { settle.stop() }
            }
            NumberAnimation { id: settle; target: rows.view; property: "contentX"; duration: 160; easing.type: Easing.OutQuad }
        }
    }
    Repeater {
        model: 2
        Image {
            id: garland
            required property int index
            source: Game.picture("goals/garland_" + root.garland)
            x: (root.width - width) / 2 + 240 * index; y: 118 - 50 * index; z: -index; transformOrigin: Item.Top
            SequentialAnimation on rotation {      // evening wind
                loops: Animation.Infinite
                NumberAnimation { from: -.35; to: .35; duration: 2600 + 500 * garland.index; easing.type: Easing.InOutSine }
                NumberAnimation { to: -.35; duration: 2600 + 500 * garland.index; easing.type: Easing.InOutSine }
            }
        }
    }
    StaffStandingImage { id: host; size: 660; x: -40; anchors.bottom: parent.bottom; anchors.bottomMargin: -90 }
    Says { id: greeting; x: 24; width: 452; size: 28; y: root.height - 520 - height; visible: !empty.visible }
    Says { id: empty; visible: false; x: 24; width: 452; size: 28; y: root.height - 520 - height; text: Game.text("ui_bazaar_closed") }
    UIBack { id: uiBack; x: 36; y: 28 }
    Image { id: bazaarIcon; width: 96; height: 96; fillMode: Image.PreserveAspectFit; x: uiBack.x + uiBack.implicitWidth - 16; y: 30 }
}
